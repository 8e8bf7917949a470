import type { Ref } from 'react';
import { WebView } from 'react-native-webview';

import type { PlatformWebViewProps } from '@/platform/webViewTypes';

export const PlatformWebView = ({ ref, ...rest }: PlatformWebViewProps) => (
  <WebView {...rest} ref={ref as Ref<WebView>} />
);
