import { useEffect, useState } from 'react';

import { NavigationEventsListener } from '@/components/screen/NavigationEventsListener';
import { useBackPressSubscription } from '@/components/screen/useBackPressSubscription';

interface AndroidBackHandlerWithNavigationListenerProps {
  /** Answers true when it has handled the press, false to let it go on. */
  onBackPress: () => boolean;
}

/** Takes the hardware back button while its screen has the focus. */
export const AndroidBackHandlerWithNavigationListener = ({
  onBackPress,
}: AndroidBackHandlerWithNavigationListenerProps) => {
  const subscribe = useBackPressSubscription();
  const [hasFocus, setHasFocus] = useState(false);

  useEffect(() => (hasFocus ? subscribe(onBackPress) : undefined), [hasFocus, subscribe, onBackPress]);

  return <NavigationEventsListener onFocus={() => setHasFocus(true)} onBlur={() => setHasFocus(false)} />;
};
