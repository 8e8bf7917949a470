import { decodeOrKeep } from '@/services/texts';

/**
 * The code of a pillar in the car park is the path of the link on it, whichever slashes stand around it. Links hold
 * blanks and accents encoded, the site's list may not.
 */
export const extractStoreCarLocationQRCodeLinkFromPath = (path: string): string =>
  decodeOrKeep(path.replace(/^\/+|\/+$/g, ''));

/** The code in a link that was read from a pillar: only its path counts. Nothing for a text that is no link. */
export const readParkingCodeLink = (link: string): string | undefined => {
  try {
    return extractStoreCarLocationQRCodeLinkFromPath(new URL(link).pathname);
  } catch {
    return undefined;
  }
};
