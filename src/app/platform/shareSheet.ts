import { Share } from 'react-native';

export interface ShareOutcome {
  /** Where the visitor sent it, as far as the system tells. */
  message: string;
}

export const shareSheet = {
  share: async (link: string): Promise<ShareOutcome> => {
    const outcome = await Share.share({ message: link });
    return { message: outcome.activityType ?? outcome.action };
  },
};
