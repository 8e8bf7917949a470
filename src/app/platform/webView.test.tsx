/*
 * Renders the phone's web view and plays the native side, which asks before each load. Every press
 * is judged by two things: the answer given back to the native module, and whether `Linking` was
 * told to open the address.
 */
import { fireEvent, render, screen } from '@testing-library/react-native';
import { Linking } from 'react-native';

import { PlatformWebView } from './webView';

/**
 * Jest lifts the mock below above the imports, so the factory may only name variables that begin
 * with `mock`, and the arrow function reads this one no earlier than the first call.
 */
const mockDecide = jest.fn();
jest.mock('react-native-webview/lib/NativeRNCWebViewModule', () => ({
  __esModule: true,
  default: { shouldStartLoadWithLockIdentifier: (...answer: unknown[]) => mockDecide(...answer) },
}));

const press = (url: string) =>
  fireEvent(screen.getByTestId('page'), 'shouldStartLoadWithRequest', { nativeEvent: { url, lockIdentifier: 7 } });

test('pages load in place; numbers and mail addresses open their apps, also where the system will not name any', async () => {
  const open = jest.spyOn(Linking, 'openURL').mockResolvedValue(true);
  // The system denies knowing any app, and the links must open all the same.
  jest.spyOn(Linking, 'canOpenURL').mockResolvedValue(false);
  await render(<PlatformWebView testID="page" source={{ uri: 'https://centre.test' }} />);

  await press('https://centre.test/contacts');
  expect(mockDecide).toHaveBeenLastCalledWith(true, 7);
  expect(open).not.toHaveBeenCalled();

  for (const link of ['tel:+351210000000', 'mailto:info@centre.test']) {
    await press(link);
    expect(mockDecide).toHaveBeenLastCalledWith(false, 7);
    expect(open).toHaveBeenLastCalledWith(link);
  }
});

test('what a screen keeps from loading opens nowhere else', async () => {
  // The spy may still be the one from the test before, with its calls, so they are cleared first.
  const open = jest.spyOn(Linking, 'openURL').mockClear();
  await render(<PlatformWebView testID="page" onShouldStartLoadWithRequest={() => false} />);
  await press('tel:+351210000000');
  expect(mockDecide).toHaveBeenLastCalledWith(false, 7);
  expect(open).not.toHaveBeenCalled();
});
