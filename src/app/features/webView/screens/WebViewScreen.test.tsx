import { act, screen } from '@testing-library/react-native';
import { Text } from 'react-native';
import Pdf from 'react-native-pdf';

import { openScreen } from '~/src/testing/openScreen';
import { IS_ANDROID } from '@/constants/platform';
import { navigateWebView } from '@/navigation/navigate';
import { appStore } from '@/store/appStore';

import WebViewScreen from './WebViewScreen';

/**
 * Jest lifts the mock calls above the imports and lets their factories use outside variables only
 * if the names begin with "mock".
 */
const mockView = (name: string) => <Text>{name}</Text>;
jest.mock('react-native-webview', () => ({ WebView: () => mockView('web view') }));
jest.mock('react-native-pdf', () => jest.fn(() => mockView('document')));
const viewer = jest.mocked(Pdf as unknown as (props: { onError: () => void }) => unknown);

test('Android has a viewer for documents; what it cannot read goes to the web view', async () => {
  await openScreen({ WebView: WebViewScreen }, () =>
    appStore.dispatch(navigateWebView({ url: 'https://site.test/terms', typeUri: 'application/pdf' })),
  );
  expect(screen.getByText(IS_ANDROID ? 'document' : 'web view')).toBeTruthy();

  // Where the PDF component was never rendered, lastCall is undefined and the optional chain skips
  // the whole call.
  await act(async () => viewer.mock.lastCall?.[0].onError());
  expect(screen.getByText('web view')).toBeTruthy();
});
