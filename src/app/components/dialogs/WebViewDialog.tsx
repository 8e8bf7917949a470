import { useEffect, useRef, useState } from 'react';
import { StyleSheet, useWindowDimensions, View } from 'react-native';

import { AppImage } from '@/components/image/AppImage';
import { usePictureRatio } from '@/components/image/usePictureRatio';
import { Loading } from '@/components/loading/Loading';
import { useUnseenTitle } from '@/components/overlay/headings';
import { useNoticeProps } from '@/components/overlay/useNoticeProps';
import { AppWebView, type AppWebViewHandle } from '@/components/webView/AppWebView';
import { Colors } from '@/constants/Colors';
import { ownWords } from '@/constants/ownWords';
import { loadingPlaceholderStyle } from '@/constants/sizes';
import type { WebViewDialogProps } from '@/notices/dialogProps';

import { BaseDialog } from './BaseDialog';
import { BaseDialogScrollView } from './BaseDialogScrollView';

const reportHeightScript = 'window.ReactNativeWebView.postMessage(String(document.body.scrollHeight)); true;';

/** A page that has loaded tells its height at once, unless nothing can be asked of it: the browser shields other sites. */
const longestSilence = 500;

/** A web page with an optional picture above it; both scroll together as part of the dialog. */
export const WebViewDialog = () => {
  const { url = '', headerImageUrl, onDismiss } = useNoticeProps<WebViewDialogProps>();
  const { height: windowHeight } = useWindowDimensions();
  const page = useRef<AppWebViewHandle>(null);
  // Square as long as its size is unknown.
  const pictureRatio = usePictureRatio(headerImageUrl ?? undefined) || 1;
  const [isLoading, setIsLoading] = useState(true);
  const [width, setWidth] = useState(0);
  const [pageHeight, setPageHeight] = useState(0);

  const [isSilent, setIsSilent] = useState(false);
  const bodyHeight = windowHeight * 0.7;
  useUnseenTitle(ownWords.news);

  useEffect(() => {
    if (isLoading) return undefined;
    const timer = setTimeout(() => setIsSilent(true), longestSilence);
    return () => clearTimeout(timer);
  }, [isLoading]);
  /** As high as the dialog's body, it scrolls by itself. */
  const scrollsItself = isSilent && pageHeight === 0;

  const handleLoadEnd = () => {
    page.current?.injectJavaScript(reportHeightScript);
    setIsLoading(false);
  };

  // The page's own scripts may post other messages than its height.
  const handleMessage = (message: string) => {
    const height = Number(message);
    if (Number.isFinite(height) && height > 0) {
      setPageHeight(height);
    }
  };

  return (
    <BaseDialog onClosePress={onDismiss}>
      <BaseDialogScrollView
        style={{ height: bodyHeight }}
        onLayout={({ nativeEvent }) => setWidth(nativeEvent.layout.width)}
      >
        {!!headerImageUrl && (
          <AppImage source={{ uri: headerImageUrl }} style={{ width, height: width * pictureRatio }} priority="high" />
        )}
        <View style={{ height: scrollsItself ? bodyHeight : pageHeight }} testID="web-view-dialog-page">
          <AppWebView
            ref={page}
            testID="web-view-dialog-web"
            source={{ uri: url }}
            scrollEnabled={scrollsItself}
            startInLoadingState
            onLoadEnd={handleLoadEnd}
            onMessage={({ nativeEvent }) => handleMessage(nativeEvent.data)}
          />
        </View>
      </BaseDialogScrollView>
      <Loading show={isLoading} style={styles.loading} animateShowing={false} handleAndroidBackPress={false} />
    </BaseDialog>
  );
};

const styles = StyleSheet.create({
  loading: {
    ...loadingPlaceholderStyle,
    backgroundColor: Colors.white1,
  },
});
