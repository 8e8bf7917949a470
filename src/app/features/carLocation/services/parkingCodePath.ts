/** The code of a pillar in the car park is the path of the link on it, whichever slashes stand around it. */
export const extractStoreCarLocationQRCodeLinkFromPath = (path: string): string => path.replace(/^\/+|\/+$/g, '');

/** The code in a link that was read from a pillar: only its path counts. Nothing for a text that is no link. */
export const readParkingCodeLink = (link: string): string | undefined => {
  try {
    return extractStoreCarLocationQRCodeLinkFromPath(new URL(link).pathname);
  } catch {
    return undefined;
  }
};
