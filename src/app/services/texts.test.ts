import {
  hideEmail,
  hidePhoneNumber,
  isSameEmail,
  removeHTMLFromText,
  renderStringWithEmbeddedLinks,
  sanitizeHTMLEncodedText,
  sanitizeSpacesTabsAndNewLines,
  trimSpacesTabsAndNewLines,
} from './texts';

it.each<[name: string, clean: (text: string) => string, text: string, expected: string]>([
  ['trim keeps blanks', trimSpacesTabsAndNewLines, '\r\n\t  um\ndois \n', '  um\ndois '],
  ['paragraphs end up on one line', sanitizeSpacesTabsAndNewLines, '\n  um\r\n\r\n\tdois\n', '  um dois'],
  [
    'references of any form',
    sanitizeHTMLEncodedText,
    'P&atilde;o &amp; caf&#233; &#x2013; 5&euro;\n',
    'Pão & café – 5€',
  ],
  ['tags over line ends', removeHTMLFromText, 'a<br\n/>b<>c < d > e', 'ab<>c  e'],
  ['name of five characters', hideEmail, 'maria@centro.pt', 'm****a@centro.pt'],
  ['name of one character', hideEmail, 'a@centro.pt', 'aa@centro.pt'],
  ['no name, two signs', hideEmail, '@centro.pt@x', '@centro.pt'],
  ['nine digits', hidePhoneNumber, '912345678', '******678'],
  ['short numbers', hidePhoneNumber, '12', '12'],
  ['no number', hidePhoneNumber, '', ''],
])('%s', (_name, clean, text, expected) => {
  expect(clean(text)).toBe(expected);
});

it('gives no text for no HTML', () => {
  expect(removeHTMLFromText(undefined)).toBe('');
});

describe('renderStringWithEmbeddedLinks', () => {
  it('puts what each token stands for in its place and tells equal tokens apart', () => {
    const keys = new Set<string>();
    const pieces = renderStringWithEmbeddedLinks('{date}: {{terms}} e {nada} {}{date}', (key, token) => {
      keys.add(key);
      return token === 'nada' ? undefined : `[${token}]`;
    });
    expect(pieces).toEqual(['[date]', ': ', '[terms]', '} e ', ' ', '[]', '[date]']);
    expect(keys.size).toBe(5);
  });

  it('makes nothing of an absent text', () => {
    expect(renderStringWithEmbeddedLinks(undefined, String)).toEqual([]);
  });

  it('leaves a text without tokens alone, also when braces stand on two lines', () => {
    expect(renderStringWithEmbeddedLinks('um {\n} dois', String)).toEqual(['um {\n} dois']);
  });
});

it('takes e-mail addresses for the same whatever their capitals and blanks, but never two missing ones', () => {
  expect(isSameEmail(' Maria@Centro.pt', 'maria@centro.pt ')).toBe(true);
  expect(isSameEmail('maria@centro.pt', 'rui@centro.pt')).toBe(false);
  expect(isSameEmail('', undefined)).toBe(false);
  expect(isSameEmail(undefined, undefined)).toBe(false);
});
