import type { Ref } from 'react';
import { WebView } from 'react-native-webview';

import { links } from '@/platform/links';
import type { PlatformWebViewProps } from '@/platform/webViewTypes';

const everyAddress = ['*'];
const isPage = (address: string) => /^(https?|about):/i.test(address);

/**
 * Telephone numbers and all else that is no page go to the app that takes them. The library would first ask whether
 * there is one, and to that question both systems answer "no" for kinds of links that the build does not list.
 */
export const PlatformWebView = ({ ref, onShouldStartLoadWithRequest, ...rest }: PlatformWebViewProps) => (
  <WebView
    {...rest}
    ref={ref as Ref<WebView>}
    originWhitelist={everyAddress}
    onShouldStartLoadWithRequest={(request) => {
      const isWanted = onShouldStartLoadWithRequest?.(request) ?? true;
      if (!isWanted || isPage(request.url)) return isWanted;
      void links.open(request.url).catch(() => undefined);
      return false;
    }}
  />
);
