/*
 * Collects the descriptions of all pictures in one table, then draws those whose name contains the
 * command's argument. An entry holds either SVG markup with its size, which becomes a PNG, or an
 * icon or vector, which becomes an SVG file of 24 by 24. The entries come from fixed designs, from
 * the data of stores, products and services, and from the modules in subjects. The writing loop
 * must stay last, because it sees just what was added before it.
 */
import { Resvg } from '@resvg/resvg-js';
import fs from 'node:fs';
import path from 'node:path';
import { fileURLToPath, pathToFileURL } from 'node:url';

import { mark } from '../../assets/drawing/mark.mjs';
import { pngOf } from '../../assets/drawing/png.mjs';
import { products } from '../data/products.mjs';
import { services } from '../data/services.mjs';
import { stores } from '../data/stores.mjs';
import { looks, poster, scenes, shopFront } from './scenes.mjs';
import {
  boat,
  circle,
  colours,
  fontFiles,
  hall,
  houses,
  rect,
  sign,
  stars,
  stillLife,
  thing,
  waves,
  words,
} from './shapes.mjs';

/**
 * Draws the pictures of the storage anew: `node demo-centre/pictures/draw.mjs [part of a name]`.
 * Further pictures are asked for in the files of `subjects/`: a name and the things on it.
 */

const storage = path.join(path.dirname(path.dirname(fileURLToPath(import.meta.url))), 'storage', 'public');
const c = colours;
const pictures = {};
/**
 * The name is also the path of the file below the storage folder, without its ending. A second
 * entry of the same name replaces the first.
 */
const add = (name, width, height, body) => {
  pictures[name] = { width, height, body };
};

add('app/logo', 144, 144, mark(8, 8, 128, c.ink, c.water));
add(
  'app/logo-horizontal',
  296,
  144,
  words('CENTRO DA', 4, 52, 38, c.water, { spacing: 5 }) + words('RIBEIRA', 2, 128, 78, c.ink, { spacing: 4 }),
);

/**
 * Layers are painted from the back to the front: sky, sun, far hills, houses, hall, water, boat.
 * Sizes hang on the shorter side and heights on the water line. At 1170 by 585 with horizon 0.74
 * the line lies at 432.9, and the sun's centre at 432.9 - 585 × 0.34 = 234.
 */
const riverside = (width, height, { sky, sun, horizon = 0.62, water = [c.water, c.river], far = '#F3C9A5', sail }) => {
  const line = height * horizon;
  const unit = Math.min(width, height);
  return (
    rect(0, 0, width, height, sky) +
    circle(width * 0.76, line - unit * 0.34, unit * 0.15, sun) +
    `<path d="M 0 ${line} V ${line - unit * 0.16} Q ${width * 0.25} ${line - unit * 0.34} ${width * 0.5} ${line - unit * 0.15} T ${width} ${line - unit * 0.2} V ${line} Z" fill="${far}"/>` +
    houses(-unit * 0.04, width * 0.4, line, unit * 0.36) +
    hall(width * 0.42, line, Math.min(width * 0.55, unit * 0.95)) +
    waves(width, height, line, water) +
    boat(width * 0.16, line + (height - line) * 0.42, unit * 0.16, sail)
  );
};

add('app/centre', 1170, 585, riverside(1170, 585, { sky: '#BFE6EC', sun: c.cream, horizon: 0.74 }));

// First run: the grounds are those of the status bar above each page.
const firstRun = (name, ground, lines, text, body) => {
  // A body is drawn around the point 390, 560; the transform moves that point to 390, 490 and
  // shrinks the rest to 0.8. A disc of radius 318 thus shows with 254.4, inside the two pale rings
  // of 280 and 304.
  const width = 780;
  const height = 1688;
  add(
    `walkthrough/${name}`,
    width,
    height,
    rect(0, 0, width, height, ground) +
      `<g fill="#FFFFFF"><circle cx="390" cy="490" r="304" opacity=".2"/><circle cx="390" cy="490" r="280" opacity=".35"/></g>` +
      `<g transform="translate(390 490) scale(.8) translate(-390 -560)">${body(width)}</g>` +
      words(lines, width / 2, 888, 72, c.ink, { anchor: 'middle' }) +
      words(text, width / 2, 1042, 33, c.ink, { family: 'Lato', weight: 400, anchor: 'middle', leading: 1.4 }),
  );
};
/**
 * Cuts the body to a disc without moving it. The id has to be unique within the drawing, since the
 * group finds its cut by it.
 */
const inDisc = (id, x, y, radius, body) =>
  `<clipPath id="${id}"><circle cx="${x}" cy="${y}" r="${radius}"/></clipPath><g clip-path="url(#${id})">${body}</g>`;

// The shifted scene covers x 60 to 720 and y 242 to 878, just enough for a disc that spans 72 to
// 708 and 242 to 878.
firstRun('welcome', '#FFE000', ['O SEU DIA', 'À BEIRA-RIO'], ['Lojas, sabores e cultura', 'num só lugar.'], (width) =>
  inDisc(
    'view',
    width / 2,
    560,
    318,
    `<g transform="translate(60 242)">${riverside(660, 636, { sky: '#FFF4C2', sun: c.coral, horizon: 0.66, far: '#FFD27A', sail: c.yellow })}</g>`,
  ),
);
firstRun(
  'stores',
  '#0CD7F2',
  ['MAIS DE', '40 LOJAS'],
  ['Encontre a que procura', 'pelo nome ou por categoria.'],
  (width) =>
    circle(width / 2, 560, 318, '#E7FBFE') +
    thing('shopping-bags', 250, 400, 290) +
    thing('running-shoe', 88, 590, 170, -10) +
    thing('croissant', 130, 300, 140, -8) +
    thing('headphone', 520, 290, 150, 8) +
    thing('potted-plant', 560, 540, 180) +
    thing('sunglasses', 330, 720, 150, 4),
);
firstRun(
  'account',
  '#22E522',
  ['FEITO', 'PARA SI'],
  ['Crie a sua conta e guarde', 'vantagens, reservas e favoritos.'],
  (width) =>
    circle(width / 2, 560, 318, '#E9FCE9') +
    thing('wrapped-gift', 255, 410, 280) +
    thing('ticket', 100, 330, 160, -14) +
    thing('glowing-star', 530, 300, 140, 10) +
    thing('hot-beverage', 560, 570, 160) +
    thing('bicycle', 90, 600, 170) +
    thing('confetti-ball', 330, 250, 120, 6),
);

// Icons of one colour, for the places that tint them, and white ones for the dark list.
const icons = {
  'tab-home': 'home-outline-rounded',
  'tab-stores': 'storefront-outline-rounded',
  'tab-map': 'map-outline-rounded',
  'tab-rewards': 'award-star-outline-rounded',
  'tab-search': 'search-rounded',
  'tab-menu': 'menu-rounded',
  'tab-more': 'apps-rounded',
  'more-products': 'local-mall-outline-rounded',
  'more-gift-card': 'redeem',
  'more-card': 'credit-card-outline',
  'more-chat': 'chat-outline-rounded',
  'more-christmas': 'featured-seasonal-and-gifts',
  'more-teddy': 'stethoscope-outline',
  'more-workshops': 'palette-outline',
};
for (const [name, icon] of Object.entries(icons)) {
  add(`icons/${name}`, 96, 96, sign(icon, 0, 0, 96, name.startsWith('tab') ? '#000000' : '#FFFFFF'));
}

// Logos: an icon or the initials, in the pair of colours that the store chose.
const pairs = {
  river: [c.river, c.foam],
  sand: [c.cream, c.wood],
  ink: [c.ink, c.cream],
  sun: [c.sun, c.ink],
  coral: [c.coral, c.cream],
  rose: [c.petal, c.rose],
  leaf: [c.mint, c.leaf],
  night: [c.night, c.dusk],
};
/**
 * Takes the first letters of at most two capitalised words, so Centro da Ribeira gives CR. The
 * Unicode class also accepts accented capitals such as Ó. A name without a capitalised word gives
 * no letters.
 */
const initialsOf = (name) =>
  name
    .split(' ')
    .filter((word) => /^\p{Lu}/u.test(word))
    .map((word) => word[0])
    .slice(0, 2)
    .join('');
stores.forEach(({ id, name, colours: pair, icon }) => {
  // The store's colours must be a key of pairs; for another key this destructuring throws and
  // nothing gets written.
  const [ground, ink] = pairs[pair];
  // An icon of 68 has margins of 38 on each side of the 144. Initials swap the pair: a disc in the
  // ink, letters in the ground.
  const body = icon
    ? sign(icon, 38, 38, 68, ink)
    : circle(72, 72, 50, ink) + words(initialsOf(name), 72, 88, 44, ground, { family: 'Montserrat', anchor: 'middle' });
  add(`stores/${id}`, 144, 144, rect(0, 0, 144, 144, ground) + body);
});

// The fronts of the shops, with what they sell in the window.
const window = {
  Mulher: 'dress handbag high-heeled-shoe',
  Homem: 'necktie mans-shoe t-shirt',
  Acessórios: 'womans-hat watch sunglasses',
  Criança: 't-shirt teddy-bear shorts',
  Calçado: 'running-shoe womans-sandal womans-boot',
  Decoração: 'couch-and-lamp candle framed-picture',
  Cozinha: 'teapot pot-of-food cooking',
  Jardim: 'potted-plant tulip cactus',
  Quarto: 'bed teddy-bear',
  Cafetaria: 'hot-beverage croissant shortcake',
  Restaurantes: 'fork-and-knife-with-plate wine-glass pot-of-food',
  Gelataria: 'ice-cream soft-ice-cream cherries',
  Mercearia: 'honey-pot cheese-wedge baguette-bread',
  Hipermercado: 'red-apple carrot glass-of-milk',
  Telemóveis: 'mobile-phone laptop headphone',
  'Som e imagem': 'television headphone radio',
  Fotografia: 'camera framed-picture film-frames',
  Perfumaria: 'lotion-bottle lipstick soap',
  Cabeleireiro: 'scissors hair-pick mirror',
  Ótica: 'glasses sunglasses',
  Livros: 'books open-book',
  Brinquedos: 'teddy-bear kite game-die',
  Desporto: 'soccer-ball running-shoe hiking-boot',
  Cinema: 'popcorn clapper-board',
  Papelaria: 'notebook pencil artist-palette',
  Saúde: 'pill lotion-bottle thermometer',
  Arranjos: 'thread mans-shoe t-shirt',
  Viagens: 'luggage globe-showing-europe-africa airplane',
};
/**
 * Keyed by the id of the store. An entry here sets the whole window: it replaces both the store's
 * products and the usual things of its category.
 */
const ownWindow = {
  118: 'fish shallow-pan-of-food wine-glass',
  119: 'green-salad avocado carrot',
  120: 'pizza tomato cheese-wedge',
  122: 'cooked-rice shrimp chopsticks',
  137: 'bicycle',
  124: 'teapot teacup-without-handle cookie',
  123: 'tropical-drink tangerine pineapple',
};
stores.forEach(({ id, name, colours: pair, categories }) => {
  const own = products.filter(({ storeId }) => storeId === id).map(({ picture }) => picture);
  // The second element of the first category lists names, and the first of them is the key into
  // window. A store with neither an entry there nor one in ownWindow makes split throw.
  const usual = (ownWindow[id] ?? window[categories[0][1][0]]).split(' ');
  // The store's own products come first, and the Set drops repeats before the cut to three. Own
  // handbag with the usual dress, handbag and high-heeled-shoe gives handbag, dress,
  // high-heeled-shoe. The first one becomes the large thing in the middle of the window.
  const things = ownWindow[id] ? usual : [...new Set([...own, ...usual])].slice(0, 3);
  add(`shop-fronts/${id}`, 960, 578, shopFront(960, 578, pairs[pair], things, name));
});

// Products may share a picture, so the Set draws each just once. Both sizes centre the thing: 26 +
// 104 + 26 = 156, and 280 + 400 + 280 = 960.
for (const name of new Set(products.map(({ picture }) => picture))) {
  add(`products/${name}`, 156, 156, rect(0, 0, 156, 156, '#F2F6F6') + thing(name, 26, 26, 104));
  add(`products/wide/${name}`, 960, 578, rect(0, 0, 960, 578, '#F2F6F6') + thing(name, 280, 89, 400));
}

// Has no size or body: the writing loop turns the icon itself into an SVG.
for (const { icon } of services) pictures[`services/${icon}`] = { icon };

// Signs of the places on the indoor map.
const mapSigns = {
  info: ['info-i', c.river],
  styling: ['styler', c.rose],
  toilets: ['wc', c.river],
  baby: ['baby-changing-station', c.river],
  playground: ['toys-and-games', c.coral],
  club: ['weekend', c.rose],
  terrace: ['deck', c.leaf],
  event: ['celebration', c.coral],
  food: ['restaurant', c.coral],
  lift: ['elevator', c.night],
  stairs: ['stairs-2', c.night],
  escalator: ['escalator', c.night],
  cash: ['payments', c.leaf],
  defibrillator: ['ecg-heart', c.coral],
  entrance: ['door-open', c.night],
  metro: ['directions-subway', c.night],
  bicycle: ['pedal-bike', c.leaf],
  scooter: ['electric-scooter', c.leaf],
  desk: ['laptop-mac', c.river],
  meeting: ['meeting-room', c.river],
  parking: ['local-parking', c.night],
};
// Drawn for the 24 by 24 box of the SVG files: the disc fills it, and the icon of 14 keeps 5 free
// on each side.
for (const [name, [icon, ground]] of Object.entries(mapSigns)) {
  pictures[`map/${name}`] = { vector: circle(12, 12, 12, ground) + sign(icon, 5, 5, 14, '#FFFFFF') };
}

// What the site publishes.
const still = (name, width, height, options) =>
  add(`content/${name}`, width, height, stillLife(width, height, options));
/**
 * The options are spread last, so a picture can set its own from and to.
 */
const wide = (name, options) => still(name, 960, 578, { from: 0.58, to: 1, ...options });
const orange = { ground: '#F9A98F', disc: c.blush, table: '#A8452E' };
const yellow = { ground: c.sun, disc: c.cream, table: '#B5762A' };

add(
  'content/hero-terrace',
  960,
  578,
  riverside(960, 578, {
    sky: '#F7B08A',
    sun: '#FFE3A3',
    horizon: 0.72,
    far: '#D97F66',
    water: ['#C9654F', '#7E3B4A'],
    sail: c.sun,
  }),
);
wide('hero-season', {
  ...orange,
  items: [
    ['coat', 0.44],
    ['handbag', 0.22],
  ],
});
wide('hero-breakfast', {
  ...yellow,
  items: [
    ['croissant', 0.3],
    ['hot-beverage', 0.34],
  ],
});
// The numbers hang together: the white screen ends at 96 + 246 = 342, where its post begins, and
// the post ends at 342 + 108 = 450, where the floor begins. Moving one means moving the others.
add(
  'content/hero-cinema',
  960,
  578,
  rect(0, 0, 960, 578, c.night) +
    stars(960, 330, 44) +
    rect(500, 96, 410, 246, '#FFFFFF', 10) +
    rect(514, 110, 382, 218, '#FFE3A3', 4) +
    thing('sailboat', 626, 134, 160) +
    rect(697, 342, 16, 108, '#182040') +
    rect(0, 450, 960, 128, '#182040') +
    thing('popcorn', 600, 424, 110) +
    thing('chair', 780, 410, 120),
);

// Banners: words on the left, things on the right.
const banner = (
  name,
  width,
  height,
  look,
  lines,
  items,
  { size = height * 0.17, from = 0.55, ink = c.ink, radius = width > 600 ? 36 : 30, line = 0.34 } = {},
) =>
  add(
    name,
    width,
    height,
    `<clipPath id="edge"><rect width="${width}" height="${height}" rx="${radius}"/></clipPath><g clip-path="url(#edge)">` +
      stillLife(width, height, { ...look, items, from, to: 1, line: 0.86 }) +
      words(lines, width * 0.055, height * line, size, ink, { leading: 1.25 }) +
      '</g>',
  );
const soft = {
  blue: { ground: c.foam, disc: '#FFFFFF', table: '#9AD4DE' },
  yellow: { ground: '#FFEFB8', disc: '#FFFFFF', table: '#FFD56B' },
  pink: { ground: c.petal, disc: '#FFFFFF', table: '#EFA3B5' },
  green: { ground: c.mint, disc: '#FFFFFF', table: '#8FCBA8' },
};
// Without options the measures follow from the size: letters of 402 × 0.17 = 68.34, the first line
// at y 136.68, the left edge at 59.07, and corners of 36 because the width is over 600.
banner(
  'banners/products',
  1074,
  402,
  soft.blue,
  ['NOVIDADES', 'DAS LOJAS'],
  [
    ['handbag', 0.4],
    ['headphone', 0.32],
    ['running-shoe', 0.3],
  ],
);
banner(
  'banners/fashion',
  1074,
  432,
  soft.pink,
  ['O SEU ESTILO,', 'COM AJUDA'],
  [
    ['dress', 0.42],
    ['womans-hat', 0.3],
    ['high-heeled-shoe', 0.28],
  ],
);
banner(
  'content/service-parking-highlight',
  1074,
  420,
  soft.yellow,
  ['ENTRE SEM BILHETE,', 'PAGUE NA APP'],
  [
    ['automobile', 0.52],
    ['mobile-phone', 0.3],
  ],
  { from: 0.58 },
);
banner(
  'banners/startup',
  1074,
  402,
  soft.yellow,
  ['O TERRAÇO', 'JÁ ABRIU'],
  [
    ['tropical-drink', 0.46],
    ['fork-and-knife-with-plate', 0.42],
  ],
);
// The dark ground needs white ink, and size 62 replaces the default of 68.34 for a line of 18
// characters.
banner(
  'banners/festival',
  1074,
  402,
  { ground: '#3B2A5E', disc: '#5A4390', table: '#2A1D45' },
  ['TÁRZIO, O FESTIVAL', 'DA RIBEIRA'],
  [
    ['mirror-ball', 0.42],
    ['woman-dancing', 0.46],
  ],
  { from: 0.58, ink: '#FFFFFF', size: 62 },
);
banner('banners/gift-card', 513, 380, soft.pink, ['CARTÃO-', 'PRESENTE'], [['wrapped-gift', 0.42]], {
  size: 46,
  from: 0.5,
});
banner('banners/card', 513, 380, soft.green, ['CARTÃO', 'ROVANTA'], [['credit-card', 0.42, -8]], {
  size: 46,
  from: 0.5,
});
banner(
  'assets/banner_rovanta',
  1074,
  330,
  soft.green,
  ['CARTÃO ROVANTA', 'CADA VISITA CONTA'],
  [
    ['credit-card', 0.5, -8],
    ['glowing-star', 0.34],
  ],
  { size: 52, from: 0.58 },
);
banner(
  'content/banner-gift',
  1170,
  585,
  soft.pink,
  ['OFEREÇA UM', 'DIA BOM'],
  [
    ['wrapped-gift', 0.46],
    ['balloon', 0.4],
  ],
  { size: 84, radius: 0 },
);
banner(
  'banners/rewards',
  1170,
  585,
  soft.yellow,
  ['CADA VISITA', 'VALE MAIS'],
  [
    ['wrapped-gift', 0.42],
    ['trophy', 0.42],
  ],
  // Fills the head of a screen from side to side; the way back lies over its upper corner.
  { size: 72, radius: 0, line: 0.66 },
);
banner('content/banner-parking', 1170, 585, soft.yellow, ['DUAS HORAS', 'DE PARQUE GRÁTIS'], [['automobile', 0.5]], {
  size: 74,
  from: 0.6,
  radius: 0,
});
banner(
  'content/banner-market',
  1170,
  585,
  soft.green,
  ['MERCADO', 'DE FLORES'],
  [
    ['tulip', 0.36],
    ['bouquet', 0.4],
  ],
  { size: 84, radius: 0 },
);
// For places as high as wide.
banner('content/square-morning', 780, 780, soft.yellow, ['MANHÃS CALMAS,', 'CAFÉ QUENTE'], [['croissant', 0.4]], {
  size: 74,
  from: 0.2,
  radius: 0,
});
// The size is set because the default follows the height: 780 × 0.17 would give letters of 132.6.
banner('content/square-parking', 780, 780, soft.blue, ['DUAS HORAS', 'DE PARQUE GRÁTIS'], [['automobile', 0.42]], {
  size: 74,
  from: 0.2,
  radius: 0,
});

// Heads the list of the personal shoppers; light words lie on its upper half.
add(
  'assets/personal_shopper',
  780,
  726,
  rect(0, 0, 780, 726, c.night) +
    circle(390, 640, 330, '#3E4F8A') +
    thing('womans-hat', 130, 390, 120, -8) +
    thing('dress', 265, 370, 140) +
    thing('handbag', 405, 385, 125) +
    thing('high-heeled-shoe', 545, 400, 110),
);

// The clinic for soft toys: its screens lay a card over the lower half.
add(
  'assets/hospital_teddora',
  780,
  894,
  rect(0, 0, 780, 894, '#F7E6D8') +
    circle(390, 400, 290, '#FFFFFF') +
    [
      [110, 150],
      [670, 130],
      [700, 640],
      [90, 600],
    ]
      .map(([x, y]) => rect(x - 11, y - 36, 22, 72, '#E9C4AC', 8) + rect(x - 36, y - 11, 72, 22, '#E9C4AC', 8))
      .join('') +
    thing('teddy-bear', 190, 190, 400) +
    thing('stethoscope', 500, 470, 170, 10) +
    thing('adhesive-bandage', 440, 210, 90, 10),
);

// How busy the centre is now, as the first slide of the home.
const busy = (name, look, lines, items) => {
  // The words are white in each case, so a look needs a dark ground on the left.
  const body = stillLife(960, 578, { ...look, items, from: 0.46, to: 1 });
  add(`footfall/${name}`, 960, 578, body + words(lines, 46, 250, 62, '#FFFFFF', { leading: 1.25 }));
};
busy(
  'green',
  { ground: '#2F7D57', disc: '#8FCBA8', table: '#1F5A3D' },
  ['BOA ALTURA', 'PARA VIR'],
  [['shopping-bags', 0.46]],
);
busy(
  'orange',
  { ground: '#B5622A', disc: '#F7BE7E', table: '#7F4119' },
  ['ALGUM', 'MOVIMENTO'],
  [
    ['shopping-bags', 0.36],
    ['shopping-cart', 0.4],
  ],
);
busy(
  'red',
  { ground: '#A33A32', disc: '#F2A097', table: '#702620' },
  ['MUITO', 'MOVIMENTO'],
  [
    ['shopping-cart', 0.27],
    ['shopping-bags', 0.27],
    ['shopping-cart', 0.27],
  ],
);

// What the features ask for: scenes and looks take turns, so that neighbours in a list differ.
const subjects = path.join(import.meta.dirname, 'subjects');
// Each entry of the folder is imported, so it may hold nothing but modules whose default export
// has folder, size, scenes and pictures.
for (const file of fs.readdirSync(subjects)) {
  // An absolute path has to become a file URL, as import does not take a Windows path with a drive
  // letter.
  const { default: subject } = await import(pathToFileURL(path.join(subjects, file)));
  const [width, height] = subject.size;
  // Eight looks remain without dark, which a picture gets just by asking. Steps of 3 through 8
  // visit each look before one returns: 0, 3, 6, 1, 4, 7, 2, 5. With a number of looks divisible
  // by 3, some would never come up.
  const lightLooks = Object.keys(looks).filter((look) => look !== 'dark');
  // The index counts each picture of the subject, also those with a look or scene of their own. A
  // name put in between therefore changes the defaults of the pictures after it.
  Object.entries(subject.pictures).forEach(([name, wish], index) => {
    const {
      things,
      title,
      look = lightLooks[(index * 3) % lightLooks.length],
      scene = subject.scenes[index % subject.scenes.length],
    } = typeof wish === 'string' ? { things: wish } : wish;
    // A title makes a poster and leaves the scene unused. The order of the things matters: the
    // first is the subject.
    const draw = title ? poster : scenes[scene];
    add(`${subject.folder}/${name}`, width, height, draw(width, height, looks[look], things.split(' '), title));
  });
}

const wanted = process.argv[2] ?? '';
let bytes = 0;
// The default of vector reads icon, so icon must stand before it in the pattern. An entry with
// just a body leaves vector undefined and becomes a PNG.
for (const [name, { width, height, body, icon, vector = icon && sign(icon, 0, 0, 24, c.ink) }] of Object.entries(
  pictures,
)) {
  // The argument matches anywhere in the name, with case: parking takes content/banner-parking and
  // map/parking alike.
  if (!name.includes(wanted)) continue;
  const file = path.join(storage, `${name}.${vector ? 'svg' : 'png'}`);
  fs.mkdirSync(path.dirname(file), { recursive: true });
  // With system fonts off, letters come from fontFiles alone, so the result does not hang on what
  // is installed on the machine.
  const content = vector
    ? `<svg xmlns="http://www.w3.org/2000/svg" width="24" height="24" viewBox="0 0 24 24">${vector}</svg>\n`
    : pngOf(
        new Resvg(
          `<svg xmlns="http://www.w3.org/2000/svg" width="${width}" height="${height}" viewBox="0 0 ${width} ${height}">${body}</svg>`,
          { font: { fontFiles, loadSystemFonts: false, defaultFontFamily: 'Lato' } },
        ).render(),
      );
  fs.writeFileSync(file, content);
  bytes += content.length;
}
console.log(`${Math.round(bytes / 1000)} kB`);
