import type { ReactNode } from 'react';

import { useNavigationEvents, type NavigationEventHandlers } from '@/components/screen/useNavigationEvents';

interface NavigationEventsListenerProps extends NavigationEventHandlers {
  children?: ReactNode;
}

/** Tells when its screen gains and loses the focus. */
export const NavigationEventsListener = ({ onFocus, onBlur, children }: NavigationEventsListenerProps) => {
  useNavigationEvents({ onFocus, onBlur });
  return children;
};
