import { decodeHTML } from 'entities';

export const htmlReferences = {
  /** "caf&eacute; &#38; ch&#xE1;" as "café & chá"; tags stay. */
  decode: (text: string): string => decodeHTML(text),
};
