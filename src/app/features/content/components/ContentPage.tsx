/*
 * Shows a header bar and, below it, a page of the site in a web view, or a notice when there is no
 * address. The address first passes through `getArticleDetailsWebViewURL`, which writes the
 * `no_login` parameter into it. An empty `url` must be caught before that, as the function would
 * turn it into a mere query.
 */
import { StyleSheet, View } from 'react-native';

import { Loading } from '@/components/loading/Loading';
import { NothingToShow } from '@/components/placeholders/NothingToShow';
import { HeaderBar } from '@/components/screen/HeaderBar';
import { ScreenStatusBar } from '@/components/screen/ScreenStatusBar';
import { AppWebView } from '@/components/webView/AppWebView';
import { ScreenColors } from '@/constants/Colors';
import { loadingPlaceholderStyle } from '@/constants/sizes';

import { getArticleDetailsWebViewURL } from '../services/getArticleDetailsWebViewURL';

interface ContentPageProps {
  title: string;
  /** The page as the site names it. */
  url: string;
  /**
   * Ends up in the address as `no_login=true` or `no_login=false`.
   */
  isExclusive: boolean;
}

/**
 * Stands outside the component, so the web view gets the same function at each render.
 */
const renderLoading = () => (
  <Loading show animateShowing={false} handleAndroidBackPress={false} style={[loadingPlaceholderStyle, styles.page]} />
);

/** A page of the content site as a screen of the app. */
export const ContentPage = ({ title, url, isExclusive }: ContentPageProps) => (
  <View style={styles.screen}>
    <ScreenStatusBar />
    <HeaderBar title={title} backgroundColor={ScreenColors.main} />
    {url ? (
      <AppWebView
        source={{ uri: getArticleDetailsWebViewURL(url, isExclusive) }}
        startInLoadingState
        renderLoading={renderLoading}
        style={styles.page}
      />
    ) : (
      <NothingToShow reason="nothingThere" />
    )}
  </View>
);

/**
 * Screen, loading sign and web view share one colour, so that none other flashes up as one gives
 * way to the next.
 */
const styles = StyleSheet.create({
  screen: { flex: 1, backgroundColor: ScreenColors.main },
  page: { backgroundColor: ScreenColors.main },
});
