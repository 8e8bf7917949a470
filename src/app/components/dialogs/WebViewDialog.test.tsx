/*
 * Checks how the web view dialog sets its page's height, by opening it through the real notice
 * path and firing web view events by hand. One test covers pages that report a height, the other a
 * page that stays silent.
 */
import { act, fireEvent, screen } from '@testing-library/react-native';
import { StyleSheet } from 'react-native';

import { renderNotices, run } from '~/src/testing/Notices';
import { showWebViewDialog } from '@/notices/dialogs';

// Jest hoists this call above the imports, so the factory fetches React itself. The dialog calls
// injectJavaScript through a ref when loading ends, hence a class with that method.
jest.mock('react-native-webview', () => {
  const { Component, createElement } = jest.requireActual('react');
  return {
    WebView: class extends Component {
      injectJavaScript = () => undefined;
      render = () => createElement('WebView', this.props);
    },
  };
});

test('the page grows to each height that it reports and ignores every other message', async () => {
  await renderNotices();
  await run(showWebViewDialog('https://centre.test/news'));
  const pageHeight = () => StyleSheet.flatten(screen.getByTestId('web-view-dialog-page').props.style).height;
  const heights = [];
  // Text and JSON become NaN, the empty string becomes 0, and -5 and Infinity fail the range
  // checks, so 900 stays until 1200.5 arrives.
  for (const data of ['900', 'ready', '', '-5', '{"height":3}', 'Infinity', '1200.5']) {
    await fireEvent(screen.getByTestId('web-view-dialog-web'), 'message', { nativeEvent: { data } });
    heights.push(pageHeight());
  }
  expect(heights).toEqual([900, 900, 900, 900, 900, 900, 1200.5]);
});

test('a page that tells no height is as high as the dialog and scrolls by itself', async () => {
  jest.useFakeTimers();
  await renderNotices();
  await run(showWebViewDialog('https://elsewhere.test'));
  const page = () => screen.getByTestId('web-view-dialog-page');
  expect(StyleSheet.flatten(page().props.style).height).toBe(0);
  await fireEvent(screen.getByTestId('web-view-dialog-web'), 'loadEnd');
  // Passes the 500 ms that the dialog waits for a height.
  await act(async () => jest.advanceTimersByTime(600));
  expect(StyleSheet.flatten(page().props.style).height).toBeGreaterThan(300);
  expect(screen.getByTestId('web-view-dialog-web').props.scrollEnabled).toBe(true);
  jest.useRealTimers();
});
