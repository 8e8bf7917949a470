import type { ReactNode } from 'react';
import { SafeAreaProvider } from 'react-native-safe-area-context';
import { Provider } from 'react-redux';

import { appStore } from '@/store/appStore';

interface PhoneProps {
  /** Height of the status bar. */
  top?: number;
  children?: ReactNode;
}

/** What every screen and component of the app finds around it: the store, and the edges of a phone. */
export const Phone = ({ top = 0, children }: PhoneProps) => (
  <Provider store={appStore}>
    <SafeAreaProvider
      initialMetrics={{
        frame: { x: 0, y: 0, width: 390, height: 844 },
        insets: { top, right: 0, bottom: 0, left: 0 },
      }}
    >
      {children}
    </SafeAreaProvider>
  </Provider>
);
