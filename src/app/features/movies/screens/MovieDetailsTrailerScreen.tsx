/*
 * Shows a trailer in a web view on a black screen with a close button. The route parameters give
 * the service and the id, from which `getTrailerUrl` builds the page's address. The web view is
 * mounted only while the screen has focus, the app is active and there is an address; when one of
 * these fails it is unmounted, and on return the page loads anew.
 */
import { useEffect, useState } from 'react';
import { StyleSheet, View } from 'react-native';
import { useSafeAreaInsets } from 'react-native-safe-area-context';

import { HeaderBar } from '@/components/screen/HeaderBar';
import { ScreenStatusBar } from '@/components/screen/ScreenStatusBar';
import { useHasFocus } from '@/components/screen/useHasFocus';
import { AppWebView } from '@/components/webView/AppWebView';
import { Colors } from '@/constants/Colors';
import { Images } from '@/constants/Images';
import { useScreenParams } from '@/navigation/useScreenParams';
import { appState } from '@/platform/appState';
import { getWordPressAPIService } from '@/services/serviceRegistry';

import { getTrailerUrl } from '../services/getTrailerUrl';

const useIsAppActive = (): boolean => {
  // `getCurrent` is passed uncalled, so React calls it once, for the first render.
  const [state, setState] = useState(appState.getCurrent);
  // What `subscribe` returns becomes the effect's cleanup, which ends the subscription when the
  // screen goes.
  useEffect(() => appState.subscribe(setState), []);
  // Every state other than `active` counts as not active.
  return state === 'active';
};

/**
 * Covers the web view in black while it loads, in keeping with the screen around it.
 */
const renderLoading = () => <View style={styles.cover} />;

/** Plays a film's trailer for as long as it can be seen: the player is taken away when the app or another screen covers it. */
const MovieDetailsTrailerScreen = () => {
  const insets = useSafeAreaInsets();
  const { trailerType, trailerId } = useScreenParams<'MovieDetailsTrailer'>();
  const hasFocus = useHasFocus();
  const isAppActive = useIsAppActive();
  // Undefined for an unknown service; the screen then shows only its header bar.
  const uri = getTrailerUrl(trailerType, trailerId);
  // The players refuse a page that does not say where it is shown.
  const site = getWordPressAPIService()?.base_url;

  // `mediaPlaybackRequiresUserAction` is off so that the page may start the video without another
  // tap. Without a site address no headers are sent at all.
  return (
    <View style={styles.screen}>
      <ScreenStatusBar backgroundColor={Colors.black} barStyle="light-content" />
      <HeaderBar
        backgroundColor={Colors.black}
        backIcon={Images.icClose}
        backIconTintColor={Colors.white1}
        style={styles.header}
      />
      {hasFocus && isAppActive && uri && (
        <AppWebView
          allowsInlineMediaPlayback
          containerStyle={{ marginBottom: insets.bottom }}
          javaScriptEnabled
          mediaPlaybackRequiresUserAction={false}
          renderLoading={renderLoading}
          source={{ uri, headers: site ? { Referer: site } : undefined }}
          startInLoadingState
          style={styles.page}
        />
      )}
    </View>
  );
};

export default MovieDetailsTrailerScreen;

const styles = StyleSheet.create({
  screen: { flex: 1, backgroundColor: Colors.black },
  header: { borderBottomWidth: 0 },
  page: { backgroundColor: Colors.black },
  cover: { ...StyleSheet.absoluteFill, backgroundColor: Colors.black },
});
