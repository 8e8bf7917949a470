import { useEffect } from 'react';
import { AccessibilityInfo } from 'react-native';

import { IS_IOS } from '@/constants/platform';

/**
 * Has an iPhone say a text when it comes up. It finishes first what it is saying, such as the name of the button that
 * brought the text. Everything else watches the element with the text by its `accessibilityLiveRegion`.
 */
export const useAnnouncement = (text?: string): void => {
  useEffect(() => {
    if (IS_IOS && text) AccessibilityInfo.announceForAccessibilityWithOptions(text, { queue: true });
  }, [text]);
};
