/*
 * Drives the web view through a failed load, a retry and a second failure. The texts come from a
 * configuration that is put into the store, and the failure is a simulated native event, so no
 * network is involved. Each step builds on the state that the step before it has left.
 */
import { fireEvent, render, screen } from '@testing-library/react-native';

import { appStore } from '@/store/appStore';
import { ConfigActions } from '@/store/config/configSlice';
import type { RemoteConfiguration } from '@/store/config/remoteConfiguration';
import { Phone } from '~/src/testing/Phone';

import { AppWebView } from './AppWebView';

// Jest runs without native code, so an empty object takes the place of the native module.
// `__esModule` makes a default import yield that object and not its wrapper.
jest.mock('react-native-webview/lib/NativeRNCWebViewModule', () => ({ __esModule: true, default: {} }));

test("a page that cannot load says so in the centre's words, and can be asked for again", async () => {
  const translations = { general_not_loaded_title_label: 'Not loaded', no_internet_placeholder_button: 'Retry' };
  appStore.dispatch(ConfigActions.setFirebaseConfig({ translations } as unknown as RemoteConfiguration));
  await render(
    <Phone>
      <AppWebView onError={() => undefined} source={{ uri: 'https://centre.test' }} testID="page" />
    </Phone>,
  );

  // Looks the page up at each call, because a retry mounts a new view under another key and an
  // element found earlier would belong to the old one.
  const fail = () =>
    fireEvent(screen.getByTestId('page'), 'loadingError', {
      nativeEvent: { domain: 'NSURLErrorDomain', code: -1009, description: 'The connection appears to be offline.' },
      isDefaultPrevented: () => false,
      persist: () => undefined,
    });
  await fail();
  expect(screen.getByText('Not loaded')).toBeTruthy();
  // The system's own error text must not reach the user.
  expect(screen.queryByText(/NSURLErrorDomain/)).toBeNull();

  // Raises the attempt from 1 to 2; the new key discards the failed view together with its
  // placeholder.
  await fireEvent.press(screen.getByText('Retry'));
  expect(screen.queryByText('Not loaded')).toBeNull();
  await fail();
  expect(screen.getByText('Not loaded')).toBeTruthy();
});
