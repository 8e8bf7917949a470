import { useEffect, useRef, useState } from 'react';
import { Image, StyleSheet, useWindowDimensions, View } from 'react-native';

import { AppImage } from '@/components/image/AppImage';
import { Loading } from '@/components/loading/Loading';
import { AppWebView, type AppWebViewHandle } from '@/components/webView/AppWebView';
import { Colors } from '@/constants/Colors';
import { loadingPlaceholderStyle } from '@/constants/sizes';
import type { WebViewDialogProps } from '@/notices/dialogProps';

import { BaseDialog } from './BaseDialog';
import { BaseDialogScrollView } from './BaseDialogScrollView';
import { useDialogProps } from './useDialogProps';

const reportHeightScript = 'window.ReactNativeWebView.postMessage(String(document.body.scrollHeight)); true;';

/** Width divided by height of the picture; 1 until it is known and when it cannot be read. */
const usePictureRatio = (url: string | null | undefined): number => {
  const [measured, setMeasured] = useState<{ url: string; ratio: number }>();

  useEffect(() => {
    if (!url) {
      return undefined;
    }
    let isWanted = true;
    Image.getSize(
      url,
      (width, height) => isWanted && width > 0 && height > 0 && setMeasured({ url, ratio: width / height }),
      () => undefined,
    );
    return () => {
      isWanted = false;
    };
  }, [url]);

  return measured && measured.url === url ? measured.ratio : 1;
};

/** A web page with an optional picture above it; both scroll together as part of the dialog. */
export const WebViewDialog = () => {
  const { url = '', headerImageUrl, onDismiss } = useDialogProps<WebViewDialogProps>();
  const { height: windowHeight } = useWindowDimensions();
  const page = useRef<AppWebViewHandle>(null);
  const pictureRatio = usePictureRatio(headerImageUrl);
  const [isLoading, setIsLoading] = useState(true);
  const [width, setWidth] = useState(0);
  const [pageHeight, setPageHeight] = useState(0);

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
        style={{ height: windowHeight * 0.7 }}
        onLayout={({ nativeEvent }) => setWidth(nativeEvent.layout.width)}
      >
        {!!headerImageUrl && (
          <AppImage source={{ uri: headerImageUrl }} style={{ width, aspectRatio: pictureRatio }} priority="high" />
        )}
        <View style={{ height: pageHeight }} testID="web-view-dialog-page">
          <AppWebView
            ref={page}
            testID="web-view-dialog-web"
            source={{ uri: url }}
            scrollEnabled={false}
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
