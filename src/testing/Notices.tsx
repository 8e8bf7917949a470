import { act, render } from '@testing-library/react-native';
import { View } from 'react-native';
import { SafeAreaProvider } from 'react-native-safe-area-context';
import { Provider } from 'react-redux';

import { AppBaseModal } from '@/components/baseModals/AppBaseModal';
import { AppDialog } from '@/components/dialogs/AppDialog';
import { OverlayHost } from '@/components/overlay/OverlayHost';
import { appStore, type StoreTask } from '@/store/appStore';
import { BaseModalActions } from '@/store/baseModal/baseModalSlice';
import { DialogActions } from '@/store/dialog/dialogSlice';

const metrics = { frame: { x: 0, y: 0, width: 390, height: 844 }, insets: { top: 0, left: 0, right: 0, bottom: 0 } };

/** The hosts of dialogs and panels as the app mounts them, with nothing open. */
export const renderNotices = () => {
  appStore.dispatch(DialogActions.hideDialog());
  appStore.dispatch(BaseModalActions.hideBaseModal());
  return render(
    <Provider store={appStore}>
      <SafeAreaProvider initialMetrics={metrics}>
        <OverlayHost>
          <View />
          <AppDialog />
          <AppBaseModal />
        </OverlayHost>
      </SafeAreaProvider>
    </Provider>,
  );
};

/** Dispatches and lets what it opens load. */
export const run = (step: StoreTask<unknown> | { type: string }) =>
  act(async () => {
    appStore.dispatch(step as { type: string });
    for (let turn = 0; turn < 10; turn += 1) await Promise.resolve();
  });
