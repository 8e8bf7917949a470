import { useState } from 'react';
import { Platform, StyleSheet } from 'react-native';

import { NothingToShow } from '@/components/placeholders/NothingToShow';
import { ScreenColors } from '@/constants/Colors';
import { PlatformWebView } from '@/platform/webView';
import type { PlatformWebViewProps, WebViewHandle } from '@/platform/webViewTypes';

export type AppWebViewProps = PlatformWebViewProps;
export type AppWebViewHandle = WebViewHandle;

/** From Android 9 on, a fully opaque web view can crash the app while screens change. */
const needsOpacity = Platform.OS === 'android' && Number(Platform.Version) >= 28;

/** The app's web view: links that would open a window load in place, and a page that cannot load says so. */
export const AppWebView = ({ style, ...rest }: AppWebViewProps) => {
  /** Each has a view of its own: the one that has failed keeps saying so. */
  const [attempt, setAttempt] = useState(1);

  return (
    <PlatformWebView
      key={attempt}
      renderError={() => (
        <NothingToShow reason="notLoaded" onRetry={() => setAttempt(attempt + 1)} style={styles.failure} />
      )}
      {...rest}
      setSupportMultipleWindows={false}
      style={needsOpacity ? [style, { opacity: 0.99 }] : style}
    />
  );
};

const styles = StyleSheet.create({
  failure: { ...StyleSheet.absoluteFill, backgroundColor: ScreenColors.main },
});
