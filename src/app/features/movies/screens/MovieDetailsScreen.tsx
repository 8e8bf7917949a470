/*
 * Shows a film's page: the poster with the title block over its foot, the sections of information,
 * a row of films and, if there is a link, a button for tickets. The film and the list come ready
 * in the route parameters; nothing is loaded here. One animated scroll offset drives the page: it
 * fades the poster, and its listener turns the header bar from transparent to black at the same
 * point, `limit`. The poster, the head and `limit` are all measured from the window's width, so
 * they have to change together.
 */
import { useState } from 'react';
import { Animated, Platform, StyleSheet, useWindowDimensions, View } from 'react-native';
import type { NativeScrollEvent, NativeSyntheticEvent } from 'react-native';
import { useSafeAreaInsets } from 'react-native-safe-area-context';

import { ActionButton } from '@/components/buttons/ActionButton';
import { IconButton } from '@/components/buttons/IconButton';
import { PressArea } from '@/components/buttons/PressArea';
import { AppImage } from '@/components/image/AppImage';
import { HeaderBar } from '@/components/screen/HeaderBar';
import { ScreenStatusBar } from '@/components/screen/ScreenStatusBar';
import { ScreenTimeAnalyticsTracker } from '@/components/screen/ScreenTimeAnalyticsTracker';
import { AppText } from '@/components/text/AppText';
import { Colors } from '@/constants/Colors';
import { fonts } from '@/constants/fonts';
import { Images } from '@/constants/Images';
import { defaultActionButtonHeight, headerBarHeight } from '@/constants/sizes';
import { SIDE_MARGIN } from '@/constants/spacing';
import { TrackingEventCategories } from '@/navigation/analytics';
import { navigationHelpers } from '@/navigation/navigationHelpers';
import { useScreenParams } from '@/navigation/useScreenParams';
import { checkNetworkConnection } from '@/notices/checkNetworkConnection';
import { openLink, shareLink } from '@/services/links';
import { sanitizeHTMLEncodedText } from '@/services/texts';
import { useText } from '@/services/useText';
import { ConfigSelectors } from '@/store/config/configSlice';
import { useAppDispatch, useAppSelector } from '@/store/hooks';

import { MovieCardRow } from '../components/MovieCardRow';
import { MovieDetailsCategoryItem } from '../components/MovieDetailsCategoryItem';
import { MovieDetailsHeaderImage } from '../components/MovieDetailsHeaderImage';
import { MovieDetailsInfoItem } from '../components/MovieDetailsInfoItem';

/** Part of the poster over which the head of the page begins. */
const HEAD_OVERLAP = 155;

const MovieDetailsScreen = () => {
  const text = useText();
  const dispatch = useAppDispatch();
  // The top inset goes into `limit`; the bottom one keeps the ticket button and the end of the
  // page clear of the screen's edge.
  const insets = useSafeAreaInsets();
  const window = useWindowDimensions();
  const { data, movies } = useScreenParams<'MovieDetails'>();
  const { action_color: actionColor } = useAppSelector(ConfigSelectors.themeConfig);
  // The initialiser runs once, so the same animated value lasts through all renders. A new one
  // each time would lose the scroll position.
  const [scrollOffset] = useState(() => new Animated.Value(0));
  // Changes only when the scroll crosses `limit`; setting the value it already has does not redraw
  // the page for each scroll event.
  const [isHeaderSolid, setHeaderSolid] = useState(false);

  // A window 400 wide gives a poster 600 high; the head then begins at 600 - 155 = 445.
  const imageHeight = window.width * 1.5;
  /** Where the poster has faded and the head reaches the header bar. */
  const limit = imageHeight - HEAD_OVERLAP - headerBarHeight - insets.top;
  // Opaque at the top, half faded at half of `limit`, gone from there on. Clamping keeps the
  // opacity between 0 and 1 when the offset leaves the range. The input range must not descend, so
  // `limit` must not fall below 0.
  const imageOpacity = scrollOffset.interpolate({ inputRange: [0, limit], outputRange: [1, 0], extrapolate: 'clamp' });

  // Turns an action into a press handler that hands it to `checkNetworkConnection` instead of
  // running it directly. The trailer and the tickets go this way; sharing does not.
  const whenOnline = (action: () => unknown) => () => dispatch(checkNetworkConnection(action));
  const playTrailer = whenOnline(() =>
    navigationHelpers.navigateMovieDetailsTrailer({ trailerType: data.trailerType, trailerId: data.trailerId }),
  );
  // The fallback satisfies the type: the button that calls this is drawn only when there is a
  // link.
  const buyTickets = whenOnline(() => openLink(data.buyTicketsLink ?? ''));

  // Each pair holds a name and its text, in the order shown on the page. The name also forms the
  // translation key, so `actors` reads `movie_details_screen_actors_label`; renaming one needs a
  // matching text. Pairs whose text is empty or only spaces drop out, so a film without actors
  // gets no empty heading.
  const information = [
    ['synopsis', sanitizeHTMLEncodedText(data.synopsis)],
    ['actors', data.actors.join(', ')],
    ['country', data.countries.join(', ')],
    ['director', data.directors.join(', ')],
    ['original_title', data.originalTitle],
  ].filter(([, description]) => description.trim());

  // The ticket button and the header bar come after the scroll view because they are laid over it
  // and must be drawn on top. As the button covers the foot of the page, the content's bottom
  // padding grows by the button's height when there is a link. The poster is positioned absolutely
  // inside the scrolling content and takes up no room there, so the head's top margin has to make
  // that room.
  return (
    <View style={styles.screen}>
      <ScreenStatusBar backgroundColor={Colors.black} barStyle="light-content" />
      <ScreenTimeAnalyticsTracker eventCategory={TrackingEventCategories.MOVIES} eventName={data.id} />
      <Animated.ScrollView
        contentContainerStyle={{
          paddingBottom: 20 + insets.bottom + (data.buyTicketsLink ? defaultActionButtonHeight : 0),
        }}
        onScroll={Animated.event([{ nativeEvent: { contentOffset: { y: scrollOffset } } }], {
          useNativeDriver: Platform.OS !== 'web',
          // With the native driver the offset moves without running this component, so the
          // header's colour needs a listener that sets state. It uses the same `limit` as the
          // fade: the bar turns black just when the poster is gone.
          listener: ({ nativeEvent }: NativeSyntheticEvent<NativeScrollEvent>) =>
            setHeaderSolid(nativeEvent.contentOffset.y >= limit),
        })}
        overScrollMode="never"
        scrollEventThrottle={16}
      >
        <MovieDetailsHeaderImage data={data} imageHeight={imageHeight} imageOpacity={imageOpacity} />
        <View style={[styles.head, { marginTop: imageHeight - HEAD_OVERLAP }]}>
          {data.trailerId !== '' && (
            <PressArea onPress={playTrailer} style={styles.trailer}>
              <View style={[styles.playCircle, { backgroundColor: actionColor }]}>
                <AppImage source={Images.icPlay} style={styles.playIcon} tintColor={Colors.white1} />
              </View>
              <AppText numberOfLines={1} ellipsizeMode="tail" style={styles.trailerLabel}>
                {text('movie_details_screen_play_trailer_button')}
              </AppText>
            </PressArea>
          )}
          <View style={styles.titleRow}>
            <AppText accessibilityRole="header" style={styles.title}>
              {data.title}
            </AppText>
            <IconButton
              icon={Images.icShare}
              size={24}
              color={actionColor}
              onPress={() => void shareLink(data.shareLink).catch(() => undefined)}
              style={styles.share}
            />
          </View>
          <View style={styles.pills}>
            {data.categories.map((category) => (
              <MovieDetailsCategoryItem key={category} label={category} />
            ))}
            {data.duration !== '' && (
              <MovieDetailsCategoryItem
                label={data.duration}
                style={styles.durationPill}
                labelStyle={styles.durationLabel}
              />
            )}
          </View>
        </View>
        {information.map(([name, description]) => (
          <MovieDetailsInfoItem
            key={name}
            title={text(`movie_details_screen_${name}_label`)}
            titleStyle={name === 'synopsis' && styles.firstTitle}
            description={description}
          />
        ))}
        <MovieDetailsInfoItem title={text('movie_details_screen_in_theaters_label')} />
        <MovieCardRow movies={movies} imageBackgroundColor={Colors.black} titleStyle={styles.cardTitle} />
      </Animated.ScrollView>
      {data.buyTicketsLink && (
        <ActionButton
          color={actionColor}
          label={text('movie_details_screen_buy_tickets_button')}
          onPress={buyTickets}
          style={[
            styles.buyTickets,
            { height: defaultActionButtonHeight + insets.bottom, paddingBottom: insets.bottom },
          ]}
        />
      )}
      <HeaderBar
        title={text('movie_details_screen_header_bar')}
        titleColor={Colors.white1}
        backgroundColor={isHeaderSolid ? Colors.black : Colors.transparent}
        backIconTintColor={Colors.white1}
        style={styles.header}
      />
    </View>
  );
};

export default MovieDetailsScreen;

/**
 * The head's minimum height equals the overlap, so the sections after it never start on the
 * poster. At a width of 400 the head begins at 445 and ends at 600 or lower, where the poster
 * ends.
 */
const styles = StyleSheet.create({
  screen: { flex: 1, backgroundColor: Colors.black },
  header: { position: 'absolute', top: 0, left: 0, right: 0, borderBottomWidth: 0 },
  head: { minHeight: HEAD_OVERLAP, paddingHorizontal: SIDE_MARGIN },
  trailer: { flexDirection: 'row', alignItems: 'center', alignSelf: 'flex-start', gap: 12 },
  playCircle: { width: 48, height: 48, borderRadius: 24, alignItems: 'center', justifyContent: 'center' },
  playIcon: { width: 20, height: 20 },
  trailerLabel: { ...fonts.lato.bold, flexShrink: 1, fontSize: 14, color: Colors.white1 },
  titleRow: { flexDirection: 'row', alignItems: 'center', gap: 12, marginTop: 12 },
  title: { ...fonts.oswald.light, flex: 1, fontSize: 34, lineHeight: 44, color: Colors.white1 },
  share: { width: 49, height: 49, alignItems: 'center', justifyContent: 'center' },
  pills: { flexDirection: 'row', flexWrap: 'wrap', gap: 8, marginTop: 12 },
  durationPill: { backgroundColor: Colors.black },
  durationLabel: { color: Colors.gray50 },
  firstTitle: { marginTop: 20 },
  cardTitle: { color: Colors.white1 },
  buyTickets: { position: 'absolute', left: 0, right: 0, bottom: 0, borderRadius: 0, paddingVertical: 0 },
});
