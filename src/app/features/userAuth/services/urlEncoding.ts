/** Percent-encodes all but letters, digits and - . _ ~ */
export const encodeUrlText = (text: string): string =>
  encodeURIComponent(text).replace(/[!'()*]/g, (sign) => `%${sign.charCodeAt(0).toString(16).toUpperCase()}`);

/** An e-mail within a web address: "@" and "+" stay readable, what could change the address does not stay. */
export const encodeUrlEmail = (email: string): string => encodeUrlText(email).replace(/%40/g, '@').replace(/%2B/g, '+');

type QueryValue = string | number | undefined;

/** Pairs in their order, a list as its key repeated; those without a value are left out. Serves as query and as form. */
export const encodeQuery = (pairs: Record<string, QueryValue | readonly QueryValue[]>): string =>
  Object.entries(pairs)
    .flatMap(([key, value]) => [value].flat().map((one) => [key, one] as const))
    .filter(([, value]) => value !== undefined)
    .map(([key, value]) => `${encodeUrlText(key)}=${encodeUrlText(String(value))}`)
    .join('&');

/** Base64 of the text in UTF-8: a pasted phone number can hold signs that nobody sees. */
export const toBase64 = (text: string): string => btoa(String.fromCharCode(...new TextEncoder().encode(text)));
