import { Platform, Share } from 'react-native';

export interface ShareOutcome {
  /** Where the visitor sent it, as far as the system tells. */
  message: string;
  /** The visitor closed the sheet again. */
  isDismissed?: boolean;
  /** There was no sheet: the link lies in the clipboard now. */
  isCopied?: boolean;
}

export const shareSheet = {
  share: async (link: string): Promise<ShareOutcome> => {
    // As an address iOS offers more than for a text; Android knows only texts.
    const outcome = await Share.share(Platform.OS === 'ios' ? { url: link } : { message: link });
    return {
      message: outcome.activityType ?? outcome.action,
      isDismissed: outcome.action === Share.dismissedAction,
    };
  },
};
