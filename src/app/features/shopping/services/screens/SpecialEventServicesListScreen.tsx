/*
 * Shows the bookable services and the queues of one seasonal event, chosen by the isChristmas
 * route parameter. Two loads run side by side: the service catalogue, which is filtered and sorted
 * on each render, and a search for the event's unit and days, whose result is held in selection.
 * ServicesCard gets the narrowed list and a placeholder that stays in its waiting state until both
 * have ended. A press on a queue kind hands over to openEventQueue; other kinds lead to the
 * service's details together with the selection.
 */
import { useEffect, useState } from 'react';
import { Dimensions, ScrollView, StyleSheet, View } from 'react-native';
import { useSafeAreaInsets } from 'react-native-safe-area-context';

import { AppImage } from '@/components/image/AppImage';
import { useStorageUrl } from '@/components/image/useStorageUrl';
import { Loading } from '@/components/loading/Loading';
import { NothingToShow } from '@/components/placeholders/NothingToShow';
import { HeaderBar } from '@/components/screen/HeaderBar';
import { ScreenStatusBar } from '@/components/screen/ScreenStatusBar';
import { useSectionLoad } from '@/components/section/useSectionLoad';
import { AppText } from '@/components/text/AppText';
import { Colors } from '@/constants/Colors';
import { Images } from '@/constants/Images';
import { fonts } from '@/constants/fonts';
import { IS_IOS } from '@/constants/platform';
import { type EventSelection, fetchSpecialEventUnit } from '@/features/booking/store/fetchSpecialEventUnit';
import { navigateShoppingServicesListDetails } from '@/navigation/navigate';
import { useScreenParams } from '@/navigation/useScreenParams';
import { useText } from '@/services/useText';
import { QUVAConfigType } from '@/store/config/configTypes';
import { useAppDispatch } from '@/store/hooks';
import { LoadingTypes } from '@/store/loading/loadingTypes';
import type { ShoppingService } from '@/store/shopping/shoppingRecords';

import { ServicesCard } from '../components/ServicesCard';
import { shoppingService } from '../shoppingService';
import { openEventQueue } from '../store/openEventQueue';

/**
 * Read once, when the module loads. The sizes worked out from it here and in the styles therefore
 * don't follow a later rotation or resize.
 */
const window = Dimensions.get('window');
// In a low window too, the picture takes the full width.
const christmasPictureHeight = Math.max(0.75 * window.height, 1.623 * window.width);

/**
 * Both events' kinds stand here whichever event is open, because the services handed to the card
 * are already narrowed to one event. Kept outside the component so that the array is the same one
 * on each render.
 */
const rowKinds = [
  QUVAConfigType.CHRISTMAS,
  QUVAConfigType.QUEUE_CHRISTMAS,
  QUVAConfigType.HOSPITAL_TEDDORA,
  QUVAConfigType.QUEUE_HOSPITAL_TEDDORA,
] as const;

/** The services of a season's event: what can be booked, and the queue for today. */
const SpecialEventServicesListScreen = () => {
  // This one flag picks the picture, the header, the filter for the services and the kind of unit
  // searched for, so the two looks of the screen can't mix.
  const { isChristmas } = useScreenParams<'SpecialEventServicesList'>();
  const dispatch = useAppDispatch();
  const text = useText();
  const { bottom } = useSafeAreaInsets();
  // Hooks must run in the same order on each render, so this one is called for Christmas too, with
  // undefined in place of a path. The picture is drawn only once there is an address.
  const teddoraPicture = useStorageUrl(isChristmas ? undefined : 'public/assets/hospital_teddora.png');
  // Nothing until the search for the event's unit has ended, whichever way: the queues need none.
  const [selection, setSelection] = useState<EventSelection>();

  // The false asks for all services, not just the exclusive ones. The empty default lets the
  // filter below run before the first answer and after a failure.
  const {
    data: allServices = [],
    isLoading,
    hasFailed,
    reload,
  } = useSectionLoad(
    () => shoppingService.fetchShoppingServices(false),
    LoadingTypes.FETCH_SHOPPING_SERVICES_CARD_LIST,
  );
  // The filter makes a new array, so the sort, which works in place, leaves the loaded data
  // untouched. A service without an order counts as 0: orders 2, none and 1 come out as none, 1,
  // 2. Equal orders keep the order of the catalogue.
  const services = allServices
    .filter(({ christmasCategory, hospitalTeddoraCategory }) =>
      isChristmas ? christmasCategory : hospitalTeddoraCategory,
    )
    .sort((one, other) => (one.mobileOrder ?? 0) - (other.mobileOrder ?? 0));

  // Searches again whenever the event changes. It doesn't wait for the catalogue, and neither load
  // stops the other.
  useEffect(() => {
    // Belongs to this run of the effect alone; the cleanup turns it off, so a late answer for an
    // earlier event can't replace the selection of the current one.
    let isCurrent = true;
    const kind = isChristmas ? QUVAConfigType.CHRISTMAS : QUVAConfigType.HOSPITAL_TEDDORA;
    // The catch stands before the then, so a rejected search arrives as undefined and still sets
    // an empty selection. Without that, selection would stay undefined and the card would keep its
    // loading placeholder.
    void dispatch(fetchSpecialEventUnit(kind))
      .catch(() => undefined)
      .then((found) => isCurrent && setSelection(found?.data ?? {}));
    // Runs on leaving the screen and before the next search. It doesn't cancel the request, it
    // only makes its answer be ignored.
    return () => {
      isCurrent = false;
    };
  }, [dispatch, isChristmas]);

  const open = (service: ShoppingService, kind: QUVAConfigType) => {
    // Comparing with both queue kinds also narrows the type to what openEventQueue accepts. A
    // queue needs no unit or days, so the selection isn't passed on.
    if (kind === QUVAConfigType.QUEUE_CHRISTMAS || kind === QUVAConfigType.QUEUE_HOSPITAL_TEDDORA) {
      dispatch(openEventQueue(service, kind));
    } else {
      // The unit and days travel beside the service. An empty or undefined selection spreads to
      // nothing, so the details then get the service alone.
      dispatch(navigateShoppingServicesListDetails({ data: service, ...selection }));
    }
  };

  // The picture comes first and is positioned absolutely, so the header and the scrolled content
  // are drawn over it. In the placeholder, waiting is tested before failure: a failed catalogue
  // shows its retry only after the unit search has ended as well. Retry reloads the catalogue and
  // leaves the selection as it is.
  return (
    <View style={[styles.screen, isChristmas && styles.christmasScreen]}>
      {isChristmas ? (
        <AppImage source={Images.imgChristmas} style={styles.christmasPicture} />
      ) : (
        teddoraPicture && <AppImage fit="cover" source={{ uri: teddoraPicture }} style={styles.teddoraPicture} />
      )}
      <ScreenStatusBar
        backgroundColor={isChristmas ? Colors.transparent : Colors.white1}
        barStyle={isChristmas && IS_IOS ? 'light-content' : 'dark-content'}
      />
      {isChristmas ? (
        <HeaderBar backIconTintColor={Colors.gray0} backgroundColor={Colors.transparent} style={styles.header} />
      ) : (
        <HeaderBar backgroundColor={Colors.white1} title={text('quva_hospital_teddora_service_tile')} />
      )}
      <ScrollView
        bounces={false}
        contentContainerStyle={[styles.content, { paddingBottom: bottom + 32 }]}
        showsVerticalScrollIndicator={false}
      >
        {isChristmas && (
          <View style={styles.texts}>
            <AppImage source={Images.icChristmasHat} style={styles.hat} tintColor={Colors.white1} />
            <AppText style={styles.title}>{text('quva_christmas_list_screen_title_label')}</AppText>
            <AppText style={styles.description}>{text('quva_christmas_list_screen_description_label')}</AppText>
          </View>
        )}
        <ServicesCard
          kinds={rowKinds}
          onPress={open}
          otherKind={QUVAConfigType.HOSPITAL_TEDDORA}
          placeholder={
            !selection || isLoading ? (
              <View style={styles.waiting}>
                <Loading animateShowing={false} handleAndroidBackPress={false} show style={styles.waiting} />
              </View>
            ) : hasFailed ? (
              <NothingToShow onRetry={reload} reason="notLoaded" style={styles.nothing} />
            ) : undefined
          }
          services={services}
          style={isChristmas ? styles.christmasCard : styles.teddoraCard}
        />
      </ScrollView>
    </View>
  );
};

/**
 * Positions follow the window's size so that the content lines up with the picture behind it. In a
 * window of 400 by 800, the Christmas picture is max(600, 649.2) = 649.2 high and its texts take
 * at least 398 of that. The other picture runs from 40 to 464, while its card starts 320 below the
 * top of the scrolled content and so overlaps the picture's lower part.
 */
const styles = StyleSheet.create({
  screen: { flex: 1, backgroundColor: Colors.white1 },
  christmasScreen: { backgroundColor: Colors.pink10 },
  christmasPicture: {
    position: 'absolute',
    top: -0.01 * window.height,
    width: window.width,
    height: christmasPictureHeight,
  },
  teddoraPicture: {
    position: 'absolute',
    top: 0.05 * window.height,
    width: window.width,
    height: 0.53 * window.height,
  },
  header: { borderBottomWidth: 0 },
  content: { flexGrow: 1 },
  // The texts end where the picture's trees begin.
  texts: {
    minHeight: 0.613 * christmasPictureHeight,
    justifyContent: 'flex-end',
    alignItems: 'center',
    paddingHorizontal: 32,
  },
  hat: { width: 80, height: 80 },
  title: {
    ...fonts.oswald.bold,
    fontSize: 32,
    lineHeight: 44,
    textAlign: 'center',
    textTransform: 'uppercase',
    color: Colors.white1,
  },
  description: { ...fonts.lato.medium, fontSize: 15, lineHeight: 21, textAlign: 'center', color: Colors.white1 },
  christmasCard: { marginTop: 0.02 * window.height },
  teddoraCard: { marginTop: 0.4 * window.height },
  waiting: { height: 100, alignItems: 'center', justifyContent: 'center' },
  // As high as its words.
  nothing: { flex: 0, flexBasis: 'auto' },
});

export default SpecialEventServicesListScreen;
