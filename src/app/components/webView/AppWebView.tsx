import { Platform } from 'react-native';

import { PlatformWebView } from '@/platform/webView';
import type { PlatformWebViewProps, WebViewHandle } from '@/platform/webViewTypes';

export type AppWebViewProps = PlatformWebViewProps;
export type AppWebViewHandle = WebViewHandle;

/** From Android 9 on, a fully opaque web view can crash the app while screens change. */
const needsOpacity = Platform.OS === 'android' && Number(Platform.Version) >= 28;

/** The app's web view: links that would open a window load in place. */
export const AppWebView = ({ style, ...rest }: AppWebViewProps) => (
  <PlatformWebView
    {...rest}
    setSupportMultipleWindows={false}
    style={needsOpacity ? [style, { opacity: 0.99 }] : style}
  />
);
