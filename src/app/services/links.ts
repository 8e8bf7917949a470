import { IS_IOS } from '@/constants/platform';
import { links } from '@/platform/links';
import { reportFailure } from '@/platform/reportFailure';
import { shareSheet } from '@/platform/shareSheet';

const chatAddress = 'https://wa.me/';

/** Hands a link to whatever app takes it; a link that none takes does nothing. */
export const openLink = async (link: string): Promise<void> => {
  try {
    await links.open(link);
  } catch (error) {
    // Nothing on this phone opens it; there is nothing to do about that.
    reportFailure('Opening a link', error);
  }
};

export const openEmailLink = (email: string) => openLink(`mailto:${email}`);

export const openPhoneLink = (phoneNumber: string) => openLink(`tel:${phoneNumber}`);

export const openWhatsappLink = (phoneNumber: string) =>
  openLink(`${chatAddress}${phoneNumber.replace(/^[\s+]+|[\s+]+$/g, '')}`);

const canOpen = async (link: string) => {
  try {
    return await links.canOpen(link);
  } catch {
    return false;
  }
};

/** On iOS in the maps app of the visitor's choice, when it is installed. */
export const openMapLink = async (latitude: number | string, longitude: number | string, searchQuery: string) => {
  const place = `${latitude},${longitude}?q=${searchQuery}`;
  if (!IS_IOS) return openLink(`geo:${place}`);
  const chosenApp = `comgooglemaps://?q=${searchQuery}&center=${latitude},${longitude}`;
  return openLink((await canOpen(chosenApp)) ? chosenApp : `maps:${place}`);
};

let tellOfCopy: (() => unknown) | undefined;

/** How the visitor is told that a link was copied, which leaves no trace on the screen. */
export const setCopyNotice = (notice: () => unknown) => {
  tellOfCopy = notice;
};

/** Opens the share sheet. The outcome tells where the link went, for the analytics; rejects when there was no sheet. */
export const shareLink = async (link: string) => {
  const outcome = await shareSheet.share(link);
  if (outcome.isCopied) tellOfCopy?.();
  return outcome;
};
