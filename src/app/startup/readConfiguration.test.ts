/*
 * Feeds hand-made documents to `readConfiguration` and checks what it repairs, drops or leaves
 * alone.
 */
import { readConfiguration } from './readConfiguration';

/**
 * Passes through real JSON text, since the tidying happens while `JSON.parse` runs.
 */
const read = (document: object) => readConfiguration(JSON.stringify(document));

// In the third row the ids 1 and 3 are taken, so the first tab moves from place 1 to 1 + 4 = 5 and
// the third from 3 to 7, four being the number of tabs.
test.each([
  ['an empty entry', [null, { id: 'home', content: [null, { type: 'space' }] }], ['home']],
  ['no id', [{ content: [{ type: 'space' }] }, { name: 'Lojas' }], ['1', '2']],
  [
    'no id, where others have its place as theirs',
    [{ content: [{ type: 'space' }] }, { id: 1 }, {}, { id: '3' }],
    ['5', '1', '7', '3'],
  ],
  ['a number as id', [{ id: 7, content: [{ type: 'space' }] }], ['7']],
  ['one id twice', [{ id: 'home', content: [{ type: 'space' }] }, { id: 'home' }, { id: 'menu' }], ['home', 'menu']],
])('tabs with %s still open', (_, tabs, ids) => {
  const document = read({ tabs });
  expect(document.tabs?.map(({ id }) => id)).toEqual(ids);
  // For the doubled id this also shows that the first of the two tabs is kept.
  expect(document.tabs?.[0].content).toEqual([{ type: 'space' }]);
});

test('a colour that the theme leaves out is the built-in one', () => {
  expect(read({ theme: { action_color: '#0A0', secondary_color: null } }).theme).toMatchObject({
    action_color: '#0A0',
    secondary_color: '#FFFFFF',
  });
});

// The nested `text_color` shows that colours are mended at any depth.
test('a colour without its sign gets it, other forms stay', () => {
  const document = read({
    theme: { action_color: '10a5F0', secondary_color: 'white' },
    tabs: [{ content: { text_color: 'FFF' } }],
  });
  expect(document.theme).toMatchObject({ action_color: '#10a5F0', secondary_color: 'white' });
  expect(document.tabs?.[0].content).toEqual({ text_color: '#FFF' });
});

test.each([
  ['https://centro.example/natal', true],
  ['centro.example/natal', false],
  [7, false],
  [undefined, false],
])('a start-up page at %s shows: %s', (url, isShown) => {
  const page = { url, show_after_app_opened_count: 1, show_after_seconds: 3 };
  expect(Boolean(read({ startup_web_view: page }).startup_web_view)).toBe(isShown);
});

// `toEqual` passes over fields that are undefined, such as the absent theme.
test('what is no list counts as an empty one', () => {
  expect(
    read({
      tabs: { id: 'home' },
      main_menu: 'Stores',
      walkthrough: { pages: null },
      scan_receipts: { campaigns: { id: 1 } },
    }),
  ).toEqual({
    tabs: [],
    main_menu: [],
    walkthrough: { pages: [] },
    scan_receipts: { campaigns: [] },
  });
});
