import { useRef, useState } from 'react';
import { type StyleProp, StyleSheet, View, type ViewStyle } from 'react-native';

import { Loading } from '@/components/loading/Loading';
import { AppWebView, type AppWebViewHandle, type AppWebViewProps } from '@/components/webView/AppWebView';
import { openLink } from '@/services/links';

const leastHeight = 200;
const tellHeight = 'window.ReactNativeWebView.postMessage(String(document.body.scrollHeight)); true;';

interface WordPressContentWebViewProps {
  contentUrl?: string;
  style?: StyleProp<ViewStyle>;
  loadingStyle?: StyleProp<ViewStyle>;
}

/** A page of the content site within a screen that scrolls: as high as its content, its links leave the app. */
export const WordPressContentWebView = ({ contentUrl, style, loadingStyle }: WordPressContentWebViewProps) => {
  const view = useRef<AppWebViewHandle>(null);
  const [isLoaded, setLoaded] = useState(false);
  const [hasFailed, setFailed] = useState(false);
  const [height, setHeight] = useState(leastHeight);

  const measure = () => {
    setLoaded(true);
    view.current?.injectJavaScript(tellHeight);
  };

  const takeHeight: AppWebViewProps['onMessage'] = ({ nativeEvent: { data } }) => {
    const told = parseFloat(data);
    if (Number.isFinite(told)) setHeight(Math.max(told, leastHeight));
  };

  const staysInPlace: AppWebViewProps['onShouldStartLoadWithRequest'] = ({ url, isTopFrame }) => {
    // iOS also asks about what is embedded in the page.
    if (!isLoaded || isTopFrame === false || !/^(https?:\/\/|tel:)/.test(url)) return true;
    void openLink(url);
    return false;
  };

  return (
    <View style={{ height: hasFailed ? leastHeight : height }} testID="deal-page-frame">
      {/* In place of a page that cannot load, both systems and the library would show words of their own. */}
      {!!contentUrl && !hasFailed && (
        <AppWebView
          ref={view}
          onError={() => setFailed(true)}
          onLoadEnd={measure}
          onMessage={takeHeight}
          onShouldStartLoadWithRequest={staysInPlace}
          scrollEnabled={false}
          source={{ uri: contentUrl }}
          style={style}
          testID="deal-page"
        />
      )}
      <Loading
        show={!!contentUrl && !isLoaded && !hasFailed}
        animateShowing={false}
        handleAndroidBackPress={false}
        style={[styles.loading, loadingStyle]}
      />
    </View>
  );
};

const styles = StyleSheet.create({
  loading: { ...StyleSheet.absoluteFill },
});
