/*
 * Drives the web view through the native events it would receive: load requests, messages, the end
 * of a load and an error. The native module is mocked, since the answer to a load request is given
 * to it and not returned by the event.
 */
import { fireEvent, render, screen } from '@testing-library/react-native';
import { Linking } from 'react-native';

import { Phone } from '~/src/testing/Phone';

import { WordPressContentWebView } from './WordPressContentWebView';

/**
 * The `mock` prefix is required: jest lifts `jest.mock` above the imports and lets its factory use
 * only outer variables named so. The arrow function reads it late, once it has been set.
 */
const mockDecide = jest.fn();
jest.mock('react-native-webview/lib/NativeRNCWebViewModule', () => ({
  __esModule: true,
  default: { shouldStartLoadWithLockIdentifier: (isAllowed: boolean) => mockDecide(isAllowed) },
}));

const page = () => screen.getByTestId('deal-page');
const ask = async (url: string, isTopFrame = true) => {
  await fireEvent(page(), 'shouldStartLoadWithRequest', { nativeEvent: { url, isTopFrame, lockIdentifier: 7 } });
  return mockDecide.mock.lastCall[0];
};
const tell = (data: string) => fireEvent(page(), 'message', { nativeEvent: { data } });
const height = () => screen.getByTestId('deal-page-frame').props.style.height;

it('is as high as its page, and lets links out only once the page has come', async () => {
  const open = jest.spyOn(Linking, 'openURL').mockResolvedValue(true);
  await render(
    <Phone>
      <WordPressContentWebView contentUrl="https://site.test/deal" />
    </Phone>,
  );
  // Before the page has finished loading, a move to another address counts as part of the load.
  await expect(ask('https://site.test/moved')).resolves.toBe(true);
  await fireEvent(page(), 'loadingFinish', { nativeEvent: { url: 'https://site.test/deal' } });

  // The order matters: 'high' is no number and keeps the 1500 of the step before, while 120 is
  // raised to the least height of 200.
  for (const [told, expected] of [
    ['1500', 1500],
    ['high', 1500],
    ['120', 200],
  ] as const) {
    await tell(told);
    expect(height()).toBe(expected);
  }

  await expect(ask('https://maps.test/embedded', false)).resolves.toBe(true);
  expect(open).not.toHaveBeenCalled();
  await expect(ask('https://shop.test')).resolves.toBe(false);
  await expect(ask('tel:+351220000118')).resolves.toBe(false);
  expect(open.mock.calls).toEqual([['https://shop.test'], ['tel:+351220000118']]);
});

it('shows nothing in place of a page that cannot load', async () => {
  await render(
    <Phone>
      <WordPressContentWebView contentUrl="https://site.test/deal" />
    </Phone>,
  );
  const nativeEvent = { domain: 'NSURLErrorDomain', code: -1009 };
  await fireEvent(page(), 'loadingError', { nativeEvent, persist: () => undefined, isDefaultPrevented: () => false });
  expect(screen.queryByTestId('deal-page')).toBeNull();
  expect(screen.queryByText(/error/i)).toBeNull();
});
