import { StyleSheet, View } from 'react-native';

import { Loading } from '@/components/loading/Loading';
import { HeaderBar } from '@/components/screen/HeaderBar';
import { ScreenStatusBar } from '@/components/screen/ScreenStatusBar';
import { AppWebView } from '@/components/webView/AppWebView';
import { ScreenColors } from '@/constants/Colors';
import { loadingPlaceholderStyle } from '@/constants/sizes';
import { useScreenParams } from '@/features/userAuth/components/useScreenParams';
import type { navigateWebView } from '@/navigation/navigate';

const renderLoading = () => (
  <Loading show animateShowing={false} handleAndroidBackPress={false} style={[loadingPlaceholderStyle, styles.page]} />
);

/** A web page or document under the app's own header. */
const WebViewScreen = () => {
  const { url, title, onBackPress } = useScreenParams<typeof navigateWebView>();

  return (
    <View style={styles.screen}>
      <ScreenStatusBar />
      <HeaderBar title={title} backgroundColor={ScreenColors.main} onBackPress={onBackPress} />
      <AppWebView source={{ uri: url }} startInLoadingState renderLoading={renderLoading} style={styles.page} />
    </View>
  );
};

export default WebViewScreen;

const styles = StyleSheet.create({
  screen: { flex: 1, backgroundColor: ScreenColors.main },
  page: { backgroundColor: ScreenColors.main },
});
