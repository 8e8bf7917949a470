import type { Ref } from 'react';
import type { WebViewProps } from 'react-native-webview';

/** What callers do with a shown page. */
export interface WebViewHandle {
  /** Runs a script in the page; `window.ReactNativeWebView.postMessage` in it reaches `onMessage`. */
  injectJavaScript: (script: string) => void;
  reload: () => void;
  goBack: () => void;
}

export type PlatformWebViewProps = WebViewProps & { ref?: Ref<WebViewHandle> };
