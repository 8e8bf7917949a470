/*
 * Checks which address counts as the end of entering a card, and that values put into the page's
 * script cannot break out of it.
 */
import { isRedirect, makeCardPage } from './cardPage';

const site = 'https://centre.test';

// The address has to begin with the redirect address, so a bank's page that carries it as a
// parameter does not count. The closing slash may be missing.
test.each([
  [`${site}/pagar-parque-mobileapp/?id=1`, true],
  [`${site}/pagar-parque-mobileapp`, true],
  [`https://bank.test/confirm?return=${site}/pagar-parque-mobileapp/`, false],
  ['about:blank', false],
])('the card is entered when %s opens: %p', (address, isEnd) => expect(isRedirect(address, site)).toBe(isEnd));

test('without a website no page is the end', () => expect(isRedirect('/pagar-parque-mobileapp/', '')).toBe(false));

test('what the gateway gave cannot end the script of the page', () => {
  const formContext = '</script><script>alert("1")//';
  const page = makeCardPage({
    formContext,
    transactionId: 'a&b',
    websiteUrl: site,
    scriptUrl: 'https://gateway.test/w.js',
  });
  // The one match is the page's own closing tag. Parsing the literal then gives the same text
  // back, so the escaping loses nothing.
  expect(page.match(/<\/script>/g)).toHaveLength(1);
  const [, literal] = /'spg-context', (".*")\);/.exec(page) ?? [];
  expect(JSON.parse(literal)).toBe(formContext);
});
