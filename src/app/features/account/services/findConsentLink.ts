import type { ConsentItem, ConsentLink } from '@/store/config/remoteConfiguration';

/** A list of links serves as well as a map: its keys are the positions. */
export const findConsentLink = (consent: Pick<ConsentItem, 'links'> | undefined, key: string) =>
  (consent?.links as Readonly<Record<string, ConsentLink | undefined>> | undefined)?.[key];
