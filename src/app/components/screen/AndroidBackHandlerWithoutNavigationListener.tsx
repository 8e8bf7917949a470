import { useEffect, useEffectEvent } from 'react';
import type { ReactNode } from 'react';

import { useBackPressSubscription } from '@/components/screen/useBackPressSubscription';

interface AndroidBackHandlerWithoutNavigationListenerProps {
  /** Answers true when it has handled the press, false to let it go on. */
  onBackPress: () => boolean;
  children?: ReactNode;
}

/** Takes the hardware back button for as long as it is mounted: for modals, dialogs and other content without focus. */
export const AndroidBackHandlerWithoutNavigationListener = ({
  onBackPress,
  children,
}: AndroidBackHandlerWithoutNavigationListenerProps) => {
  const subscribe = useBackPressSubscription();
  const handleBackPress = useEffectEvent(() => onBackPress());

  useEffect(() => subscribe(() => handleBackPress()), [subscribe]);

  return children;
};
