import type { ShareOutcome } from './shareSheet';

export type { ShareOutcome };

/** For browsers without a share sheet. */
const copy = async (link: string): Promise<ShareOutcome> => {
  try {
    await navigator.clipboard.writeText(link);
    return { message: 'copiedAction', isCopied: true };
  } catch {
    // The page may not write there: the link shows selected, ready to be copied by hand.
    const isDismissed = window.prompt(document.title, link) === null;
    return { message: isDismissed ? 'dismissedAction' : 'sharedAction', isDismissed };
  }
};

export const shareSheet = {
  share: async (link: string): Promise<ShareOutcome> => {
    if (!navigator.share) return copy(link);
    try {
      await navigator.share({ url: link });
      return { message: 'sharedAction' };
    } catch (error) {
      if ((error as Error).name === 'AbortError') return { message: 'dismissedAction', isDismissed: true };
      throw error;
    }
  },
};
