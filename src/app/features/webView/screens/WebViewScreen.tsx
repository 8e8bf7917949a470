/*
 * Shows an address under the app's header, either in the document viewer or in the web view. The
 * viewer is chosen only on Android and only for the PDF type; when it fails, the screen remembers
 * the address and renders the web view for it instead.
 */
import { useState } from 'react';
import { StyleSheet, View } from 'react-native';

import { Loading } from '@/components/loading/Loading';
import { AndroidSoftInputModeHandler } from '@/components/screen/AndroidSoftInputModeHandler';
import { HeaderBar } from '@/components/screen/HeaderBar';
import { ScreenStatusBar } from '@/components/screen/ScreenStatusBar';
import { AppWebView } from '@/components/webView/AppWebView';
import { ScreenColors } from '@/constants/Colors';
import { IS_ANDROID } from '@/constants/platform';
import { loadingPlaceholderStyle } from '@/constants/sizes';
import { useScreenParams } from '@/navigation/useScreenParams';
import { DocumentViewer } from '@/platform/documentViewer';

/**
 * Shared by both views. It may use styles, declared further down, because it runs only at
 * rendering, when the whole module has been evaluated.
 */
const renderLoading = () => (
  <Loading show animateShowing={false} handleAndroidBackPress={false} style={[loadingPlaceholderStyle, styles.page]} />
);

/** A web page or document under the app's own header. */
const WebViewScreen = () => {
  const { url, title, typeUri, onBackPress } = useScreenParams<'WebView'>();
  /** Goes to the web view, which says what is wrong, or shows what turns out to be a page. */
  const [unreadableUrl, setUnreadableUrl] = useState<string>();

  // The failed address is kept instead of a plain flag, so a failure counts for that address
  // alone: after A fails, A goes to the web view, but a change of the parameter to B tries the
  // viewer again.
  return (
    <View style={styles.screen}>
      <ScreenStatusBar />
      <AndroidSoftInputModeHandler />
      <HeaderBar title={title} backgroundColor={ScreenColors.main} onBackPress={onBackPress} />
      {IS_ANDROID && typeUri === 'application/pdf' && url !== unreadableUrl ? (
        <DocumentViewer
          uri={url}
          renderLoading={renderLoading}
          onFailure={() => setUnreadableUrl(url)}
          style={styles.document}
        />
      ) : (
        <AppWebView source={{ uri: url }} startInLoadingState renderLoading={renderLoading} style={styles.page} />
      )}
    </View>
  );
};

export default WebViewScreen;

const styles = StyleSheet.create({
  screen: { flex: 1, backgroundColor: ScreenColors.main },
  document: { flex: 1 },
  page: { backgroundColor: ScreenColors.main },
});
