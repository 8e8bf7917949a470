/** Grounds of gift cards, by occasion. */
export default {
  folder: 'gift-cards',
  size: [720, 456],
  scenes: ['rays', 'flat', 'garden', 'window'],
  pictures: {
    classic: 'wrapped-gift ribbon',
    birthday: 'birthday-cake balloon',
    spring: 'tulip butterfly',
    love: 'heart-with-ribbon rose',
    thanks: 'bouquet love-letter',
    baby: 'teddy-bear baby-bottle',
    christmas: 'christmas-tree snowman',
    wedding: 'ring clinking-glasses',
    graduation: 'graduation-cap bottle-with-popping-cork',
    home: 'house-with-garden key',
  },
};
