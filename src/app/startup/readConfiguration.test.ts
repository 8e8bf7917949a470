import { readConfiguration } from './readConfiguration';

const read = (document: object) => readConfiguration(JSON.stringify(document));

test.each([
  ['an empty entry', [null, { id: 'home', content: [null, { type: 'space' }] }], ['home']],
  ['a number as id', [{ id: 7, content: [{ type: 'space' }] }], ['7']],
  ['one id twice', [{ id: 'home', content: [{ type: 'space' }] }, { id: 'home' }, { id: 'menu' }], ['home', 'menu']],
])('tabs with %s still open', (_, tabs, ids) => {
  const document = read({ tabs });
  expect(document.tabs?.map(({ id }) => id)).toEqual(ids);
  expect(document.tabs?.[0].content).toEqual([{ type: 'space' }]);
});

test('a colour that the theme leaves out is the built-in one', () => {
  expect(read({ theme: { action_color: '#0A0', secondary_color: null } }).theme).toMatchObject({
    action_color: '#0A0',
    secondary_color: '#FFFFFF',
  });
});

test('what is no list counts as an empty one', () => {
  expect(read({ tabs: { id: 'home' }, main_menu: 'Stores', walkthrough: { pages: null } })).toEqual({
    tabs: [],
    main_menu: [],
    walkthrough: { pages: [] },
  });
});
