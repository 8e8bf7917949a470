/*
 * Checks `tintSvg` on small pieces of SVG text, each paired with the text expected back.
 */
import { tintSvg } from './tintSvg';

// `#0EC5DE80` and `#abcd` stay: the closing quote must follow exactly three or six digits.
test.each([
  ['<path fill="#0EC5DE" stroke="#abc"/>', '<path fill="#171717" stroke="#171717"/>'],
  ['<g fill="#000"><g fill="#FFFFFF"/></g>', '<g fill="#171717"><g fill="#171717"/></g>'],
  ['<path fill="none" stroke="red"/>', '<path fill="none" stroke="red"/>'],
  ['<path fill="url(#a)"/>', '<path fill="url(#a)"/>'],
  ['<path fill="#0EC5DE80" stroke="#abcd"/>', '<path fill="#0EC5DE80" stroke="#abcd"/>'],
  ['<path fill=\'#000000\' style="fill:#000000"/>', '<path fill=\'#000000\' style="fill:#000000"/>'],
])('%s', (xml, tinted) => {
  expect(tintSvg(xml, '#171717')).toBe(tinted);
});
