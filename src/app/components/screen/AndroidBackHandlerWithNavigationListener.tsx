import { useEffect } from 'react';

import { useBackPressSubscription } from '@/components/screen/useBackPressSubscription';
import { useHasFocus } from '@/components/screen/useHasFocus';

interface AndroidBackHandlerWithNavigationListenerProps {
  /** Answers true when it has handled the press, false to let it go on. */
  onBackPress: () => boolean;
}

/** Takes the hardware back button while its screen has the focus. */
export const AndroidBackHandlerWithNavigationListener = ({
  onBackPress,
}: AndroidBackHandlerWithNavigationListenerProps) => {
  const subscribe = useBackPressSubscription();
  const hasFocus = useHasFocus();

  useEffect(() => (hasFocus ? subscribe(onBackPress) : undefined), [hasFocus, subscribe, onBackPress]);

  return null;
};
