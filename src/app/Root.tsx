/*
 * Wraps the app in what it needs from above: gestures, the store, the safe area and the host for
 * overlays. The setup runs when this module is loaded, so before the first drawing.
 */
import { LogBox } from 'react-native';
import { initialWindowMetrics, SafeAreaProvider } from 'react-native-safe-area-context';
import { Provider } from 'react-redux';

import { App } from '@/App';
import { OverlayHost } from '@/components/overlay/OverlayHost';
import { GestureRoot } from '@/platform/GestureRoot';
import { setUp } from '@/startup/setUp';
import { appStore } from '@/store/appStore';

LogBox.ignoreLogs(['Setting a timer']);
setUp();

export const Root = () => (
  <GestureRoot>
    <Provider store={appStore}>
      <SafeAreaProvider initialMetrics={initialWindowMetrics}>
        <OverlayHost>
          <App />
        </OverlayHost>
      </SafeAreaProvider>
    </Provider>
  </GestureRoot>
);
