import { htmlReferences } from '@/platform/htmlReferences';

/** Without line ends and tabs at both ends; blanks stay. */
export const trimSpacesTabsAndNewLines = (text: string): string => text.replace(/^[\r\n\t]+|[\r\n\t]+$/g, '');

/** On one line: tabs go, line ends become blanks. */
export const sanitizeSpacesTabsAndNewLines = (text: string): string =>
  trimSpacesTabsAndNewLines(text)
    .replace(/[\t\r]+/g, '')
    .replace(/\n+/g, ' ');

/** A text of the content site as it is meant to be read. */
export const sanitizeHTMLEncodedText = (text: string): string =>
  htmlReferences.decode(sanitizeSpacesTabsAndNewLines(text));

export const removeHTMLFromText = (text?: string | null): string => (text ?? '').replace(/<[^>]+>/g, '');

/**
 * Puts values or pressable links into a text: each {token} becomes what `renderToken` gives for it, and disappears when
 * that is nothing. The key tells the tokens of one text apart. An absent text counts as empty.
 */
export const renderStringWithEmbeddedLinks = <Piece>(
  text: string | undefined,
  renderToken: (key: string, token: string) => Piece,
): (string | NonNullable<Piece>)[] =>
  (text ?? '')
    .split(/(\{.*?\})/)
    .map((piece, index) =>
      // The pattern stands in parentheses, so every second piece is a token.
      index % 2 === 0 ? piece : renderToken(String(index), piece.replace(/^\{+|\}+$/g, '')),
    )
    .filter((piece): piece is string | NonNullable<Piece> => piece !== undefined && piece !== null && piece !== '');

/** A part of an address as it is meant to be read; one that is not properly encoded stays as it is. */
export const decodeOrKeep = (text: string): string => {
  try {
    return decodeURIComponent(text);
  } catch {
    return text;
  }
};

export type PlaceholderValues = Record<string, string | number | boolean | null | undefined>;

/** Puts each value in place of the first {name} of its text; an absent value or text counts as empty. */
export const fillPlaceholders = (text: string | undefined, values: PlaceholderValues): string =>
  Object.entries(values).reduce(
    // A function as replacement, because "$" has a meaning in a text.
    (filled, [name, value]) => filled.replace(`{${name}}`, () => String(value ?? '')),
    text ?? '',
  );

/** "maria@x.pt" as "m****a@x.pt": one character longer than the name, so that its length does not show. */
export const hideEmail = (email: string): string => {
  const [name = '', domain = ''] = email.split('@');
  return `${name.slice(0, 1)}${'*'.repeat(Math.max(name.length - 1, 0))}${name.slice(-1)}@${domain}`;
};

export const hidePhoneNumber = (phoneNumber: string): string =>
  `${'*'.repeat(Math.max(phoneNumber.length - 3, 0))}${phoneNumber.slice(-3)}`;

/** Back ends give the same id as a number here and as a text there. */
export const isSameId = (one?: string | number | null, other?: string | number | null): boolean =>
  String(one ?? '') !== '' && String(one) === String(other ?? '');

/** Visitors write their address in many ways: blanks around it and capitals do not tell two apart. */
export const isSameEmail = (one?: string | null | false, other?: string | null | false): boolean =>
  Boolean(one) && Boolean(other) && String(one).trim().toLowerCase() === String(other).trim().toLowerCase();
