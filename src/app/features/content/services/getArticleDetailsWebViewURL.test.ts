/*
 * Checks that only `no_login` changes in an address: it is added before the fragment or replaced
 * in its place, and neither `no_logins` nor a fragment is taken for it.
 */
import { getArticleDetailsWebViewURL } from './getArticleDetailsWebViewURL';

it.each([
  ['https://a.pt/x', true, 'https://a.pt/x?no_login=true'],
  ['https://a.pt/x?a=1%20b#top', false, 'https://a.pt/x?a=1%20b&no_login=false#top'],
  ['https://a.pt/x?no_login=false&a=&b', true, 'https://a.pt/x?no_login=true&a=&b'],
  ['https://a.pt/x?no_logins=1#?no_login=0', true, 'https://a.pt/x?no_logins=1&no_login=true#?no_login=0'],
])('%s (%s)', (address, isExclusive, expected) => {
  expect(getArticleDetailsWebViewURL(address, isExclusive)).toBe(expected);
});
