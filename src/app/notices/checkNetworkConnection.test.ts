/*
 * Checks against the real store that `checkNetworkConnection` picks between the action and the
 * offline path by the stored network state.
 */
import { appStore } from '@/store/appStore';
import { ConfigActions } from '@/store/config/configSlice';
import { DialogSelectors } from '@/store/dialog/dialogSlice';
import { NetInfoActions } from '@/store/netInfo/netInfoSlice';
import { checkNetworkConnection } from './checkNetworkConnection';

it('runs the action unless the network is known to be gone', () => {
  appStore.dispatch(
    ConfigActions.setFirebaseConfig({ translations: { no_internet_dialog_description_label: 'Sem internet' } }),
  );
  const steps: string[] = [];
  const press = () =>
    appStore.dispatch(
      checkNetworkConnection(
        () => steps.push('action'),
        () => steps.push(`offline, dialog shown: ${DialogSelectors.isShowingDialog(appStore.getState())}`),
      ),
    );

  // Nothing has reported a network state yet in this test, and that counts as connected.
  press();
  // Null means not known, which must not block the action either.
  appStore.dispatch(NetInfoActions.update({ isConnected: null }));
  press();
  expect(steps).toEqual(['action', 'action']);

  appStore.dispatch(NetInfoActions.update({ isConnected: false }));
  press();
  // Drops the two earlier steps. The false shows that `onOffline` runs before the dialog opens.
  expect(steps.slice(2)).toEqual(['offline, dialog shown: false']);
  expect(DialogSelectors.dialogProps(appStore.getState())).toMatchObject({ description: 'Sem internet' });
});
