import { startActivityAsync } from 'expo-intent-launcher';
import { Linking } from 'react-native';

import { IS_IOS } from '@/constants/platform';

/** Lets the e-mail app keep a window of its own, so that the visitor can come back here while it is open. */
const FLAG_ACTIVITY_NEW_TASK = 0x10000000;

export const emailApp = {
  /** Opens the phone's e-mail app at its inbox; rejects when there is none. */
  openInbox: async (): Promise<void> => {
    if (IS_IOS) {
      await Linking.openURL('message://');
      return;
    }
    await startActivityAsync('android.intent.action.MAIN', {
      category: 'android.intent.category.APP_EMAIL',
      flags: FLAG_ACTIVITY_NEW_TASK,
    });
  },
};
