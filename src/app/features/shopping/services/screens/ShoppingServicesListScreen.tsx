/*
 * Shows services as a row of cards with the details of the selected one below, under a picture
 * that fades as the page scrolls. The selection is read from the navigation params and not changed
 * here; a new id makes useServiceDetails fetch again. Scrolling feeds a single animated value,
 * from which the opacity of the picture and the colours of the header are derived. While details
 * load, a placeholder takes their place, and the booking button stays at the foot of the screen.
 */
import { useEffect, useState } from 'react';
import { Animated, Dimensions, StyleSheet, View } from 'react-native';
import { useSafeAreaInsets } from 'react-native-safe-area-context';

import { AppImage } from '@/components/image/AppImage';
import { useStorageUrl } from '@/components/image/useStorageUrl';
import { CardRow } from '@/components/list/CardRow';
import { Loading } from '@/components/loading/Loading';
import { HeaderBar } from '@/components/screen/HeaderBar';
import { ScreenStatusBar } from '@/components/screen/ScreenStatusBar';
import { AppText } from '@/components/text/AppText';
import { Colors } from '@/constants/Colors';
import { defaultActionButtonHeight, headerBarHeight } from '@/constants/sizes';
import { textStyles } from '@/constants/textStyles';
import { useScreenParams } from '@/navigation/useScreenParams';
import { useText } from '@/services/useText';
import { ConfigSelectors } from '@/store/config/configSlice';
import { useAppDispatch, useAppSelector } from '@/store/hooks';
import { LoadingActions, LoadingSelectors } from '@/store/loading/loadingSlice';
import { LoadingTypes } from '@/store/loading/loadingTypes';
import type { ShoppingService } from '@/store/shopping/shoppingRecords';

import {
  SHOPPING_SERVICE_CARD_LIST_ITEM_SEPARATOR_WIDTH,
  SHOPPING_SERVICE_CARD_LIST_ITEM_WIDTH,
  shoppingServiceCardListItemKeyExtractor,
} from '../components/shoppingServiceCardSizes';
import { ShoppingServiceCardListItem } from '../components/ShoppingServiceCardListItem';
import { ShoppingServicesListBottomButtons } from '../components/ShoppingServicesListBottomButtons';
import { ShoppingServicesListDetails } from '../components/ShoppingServicesListDetails';
import { shoppingService } from '../shoppingService';

/**
 * Taken once at module load, since the picture height, the styles and getScrollYLimit are all
 * computed from it outside a component.
 */
const windowWidth = Dimensions.get('window').width;
/**
 * A window 375 wide gives a picture about 221 high.
 */
const pictureHeight = 0.58933333333 * windowWidth;

/**
 * A constant outside the component, so that a missing list is the same array on each render; a
 * literal default would create a new one every time.
 */
const noServices: ShoppingService[] = [];

/** How far the picture has to scroll until only the header is left of it. */
export const getScrollYLimit = (topInset: number): number => pictureHeight - headerBarHeight - topInset;

/**
 * The details of the selected service, or what the list tells of it when they cannot be had; the answer for an earlier
 * selection is dropped.
 */
const useServiceDetails = (selectedServiceId?: number, listed?: ShoppingService) => {
  const dispatch = useAppDispatch();
  // The id is stored next to the answer so that the result can be matched with the current
  // selection. An entry without a service means that the request for this id ended without
  // success.
  const [found, setFound] = useState<{ id: number; service?: ShoppingService }>();

  useEffect(() => {
    // Compared with undefined and not by truthiness, so an id of 0 is still fetched.
    if (selectedServiceId === undefined) return undefined;
    // Belongs to this run of the effect. Select 5 and then 7: the cleanup sets the flag of run 5
    // to false, and if answer 5 arrives after answer 7 it is ignored and does not replace it.
    let isCurrent = true;
    const request = shoppingService.fetchShoppingServiceDetails(selectedServiceId);
    // Each request has a mark of its own, so that the indicator stays until the last one has ended.
    void dispatch(
      LoadingActions.load(LoadingTypes.FETCH_SHOPPING_SERVICE_DETAILS, request, String(Math.random())),
    ).then(({ value: { isSuccessful, data } }) => {
      if (isCurrent) setFound({ id: selectedServiceId, service: isSuccessful ? data : undefined });
    });
    // Runs before the next selection is fetched and on unmount. The request is not cancelled; it
    // goes on to its end, just without a say in the state.
    return () => {
      isCurrent = false;
    };
  }, [dispatch, selectedServiceId]);

  // Between a new selection and its answer the ids differ, so the result is undefined and the old
  // details are not shown under the new card. After a failure the ids match but the service is
  // missing, and the listed one steps in. With no selection and nothing found yet both sides are
  // undefined, which also gives the listed one.
  return found?.id === selectedServiceId ? (found?.service ?? listed) : undefined;
};

/** All services side by side, and what the selected one is. */
const ShoppingServicesListScreen = () => {
  const {
    data: services = noServices,
    selectedServiceId,
    selectedServiceTitle,
  } = useScreenParams<'ShoppingServicesList'>();
  const text = useText();
  const { top, bottom } = useSafeAreaInsets();
  const picturePath = useAppSelector((state) => ConfigSelectors.generalConfig(state)?.shopping_storage_image_url);
  const picture = useStorageUrl(picturePath);
  // A missing config hides the title, as only an explicit true counts. The title is taken from the
  // params and so does not have to wait for the details.
  const showsTitle = useAppSelector(ConfigSelectors.shoppingServicesConfig)?.show_item_title_in_details_screen === true;
  // While this is true the details are unmounted and the area is fixed at 120 high, which leaves
  // room for the indicator.
  const isLoading = useAppSelector((state) =>
    LoadingSelectors.isLoading(state, LoadingTypes.FETCH_SHOPPING_SERVICE_DETAILS),
  );
  // Gives -1 when the selected service is not in the list. Reading services at -1 yields
  // undefined, which the details hook and the buttons receive, and the card row then starts at
  // index 0.
  const selectedIndex = services.findIndex(({ id }) => id === selectedServiceId);
  const selectedService = useServiceDetails(selectedServiceId, services[selectedIndex]);
  // The initializer function runs on the first render alone, so one value lives as long as the
  // screen. A new one per render would lose the scroll position that onScroll writes into it.
  const [scrollY] = useState(() => new Animated.Value(0));

  // Must be above 0.01, because the input ranges below have to ascend from 0 to it. With a picture
  // of 221, a header of 50 and an inset of 40 it would be 131.
  const limit = getScrollYLimit(top);
  // Runs evenly from the first value to the second and stays there beyond the limit. With a limit
  // of 131 and a scroll of 65.5 the picture has an opacity of 0.5. It takes numbers for the
  // opacity and strings for the colour of the back icon.
  const fade = <Value extends number | string>(from: Value, to: Value) =>
    scrollY.interpolate({
      inputRange: [0, limit],
      outputRange: [from, to] as number[] | string[],
      extrapolate: 'clamp',
    });
  // At the limit, all at once.
  const headerColor = scrollY.interpolate({
    inputRange: [0, limit - 0.01, limit],
    outputRange: [Colors.alabaster_0Pct, Colors.alabaster_0Pct, Colors.alabaster],
    extrapolate: 'clamp',
  });

  // The header and the foot come after the scroll view so that they lie above it. The bottom
  // padding of the content adds button height and inset, which lets the last lines scroll clear of
  // the foot. The foot itself passes touches through where it has no button.
  return (
    <View style={styles.screen}>
      <ScreenStatusBar />
      <Animated.ScrollView
        bounces={false}
        contentContainerStyle={{ paddingBottom: 20 + defaultActionButtonHeight + bottom }}
        onScroll={Animated.event([{ nativeEvent: { contentOffset: { y: scrollY } } }], { useNativeDriver: false })}
        overScrollMode="never"
        scrollEventThrottle={16}
      >
        <Animated.View style={[styles.picture, { opacity: fade(1, 0) }]}>
          {picture && <AppImage fit="cover" source={{ uri: picture }} style={StyleSheet.absoluteFill} />}
          <View style={[StyleSheet.absoluteFill, styles.overlay]} />
          <AppText ellipsizeMode="tail" numberOfLines={2} style={styles.title}>
            {text('shopping_services_list_screen_title_label')}
          </AppText>
        </Animated.View>
        <CardRow
          cardWidth={SHOPPING_SERVICE_CARD_LIST_ITEM_WIDTH}
          contentContainerStyle={styles.cards}
          data={services}
          gap={SHOPPING_SERVICE_CARD_LIST_ITEM_SEPARATOR_WIDTH}
          keyExtractor={shoppingServiceCardListItemKeyExtractor}
          renderItem={(item) => (
            <ShoppingServiceCardListItem data={services} isSelected={item.id === selectedServiceId} item={item} />
          )}
          startIndex={services.length > 0 ? Math.max(selectedIndex, 0) : undefined}
        />
        {showsTitle && <AppText style={styles.serviceTitle}>{selectedServiceTitle}</AppText>}
        <View style={isLoading && styles.loading}>
          {!isLoading && <ShoppingServicesListDetails selectedService={selectedService} />}
          <Loading animateShowing={false} handleAndroidBackPress={false} show={isLoading} style={styles.loading} />
        </View>
      </Animated.ScrollView>
      <View pointerEvents="box-none" style={styles.foot}>
        <ShoppingServicesListBottomButtons selectedServiceId={selectedServiceId} service={services[selectedIndex]} />
      </View>
      <HeaderBar
        backIconTintColor={fade(Colors.white1 as string, Colors.black as string)}
        backgroundColor={headerColor}
        style={styles.header}
      />
    </View>
  );
};

/**
 * The header is positioned absolutely and takes no space, so the picture begins at the top edge
 * behind it. This is what getScrollYLimit counts on when it subtracts the header and the inset
 * from the picture height.
 */
const styles = StyleSheet.create({
  screen: { flex: 1, backgroundColor: Colors.alabaster },
  header: { position: 'absolute', top: 0, right: 0, left: 0, borderBottomWidth: 0 },
  picture: { width: windowWidth, height: pictureHeight, alignItems: 'center', justifyContent: 'center' },
  overlay: { backgroundColor: Colors.black, opacity: 0.5 },
  title: { ...textStyles.title, marginHorizontal: 40, textAlign: 'center', color: Colors.white1 },
  cards: { paddingVertical: 40 },
  serviceTitle: { ...textStyles.heading, marginHorizontal: 20, marginBottom: 12 },
  loading: { height: 120, alignItems: 'center', justifyContent: 'center' },
  // What scrolls ends above the button instead of showing around it.
  foot: { position: 'absolute', right: 0, bottom: 0, left: 0, backgroundColor: Colors.alabaster },
});

export default ShoppingServicesListScreen;
