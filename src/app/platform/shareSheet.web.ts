import type { ShareOutcome } from './shareSheet';

export type { ShareOutcome };

export const shareSheet = {
  share: async (link: string): Promise<ShareOutcome> => {
    if (!navigator.share) {
      // Browsers without a share sheet: the link shows selected, ready to be copied.
      return { message: window.prompt(document.title, link) === null ? 'dismissedAction' : 'sharedAction' };
    }
    try {
      await navigator.share({ url: link });
      return { message: 'sharedAction' };
    } catch (error) {
      if ((error as Error).name === 'AbortError') return { message: 'dismissedAction' };
      throw error;
    }
  },
};
