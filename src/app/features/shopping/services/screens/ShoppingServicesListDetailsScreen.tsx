/*
 * Shows one service in a layout chosen by the feature that is found for it in the store. The
 * feature yields a kind, used to look up the visitor's bookings, and a layout, which supplies text
 * keys, tint and the name that decides which sections appear. Rows lead to the map, to the booking
 * history or to one of two bottom sheets, whose visibility is kept here. The service comes from
 * the navigation params, and the button at the foot receives it together with its id.
 */
import { useState } from 'react';
import { ScrollView, StyleSheet, useWindowDimensions, View } from 'react-native';

import { AppImage } from '@/components/image/AppImage';
import { Loading } from '@/components/loading/Loading';
import { HeaderBar } from '@/components/screen/HeaderBar';
import { ScreenStatusBar } from '@/components/screen/ScreenStatusBar';
import { BottomSheet } from '@/components/sheet/BottomSheet';
import { AppText } from '@/components/text/AppText';
import { Colors, ScreenColors } from '@/constants/Colors';
import { Images } from '@/constants/Images';
import { loadingPlaceholderStyle } from '@/constants/sizes';
import { textStyles } from '@/constants/textStyles';
import { PlaceOnMap } from '@/features/indoorMap/components/PlaceOnMap';
import { runFeatureTask } from '@/navigation/featureTasks';
import { navigateMain, navigateQUVABookingHistory } from '@/navigation/navigate';
import { returnHere } from '@/navigation/returnHere';
import { useScreenParams } from '@/navigation/useScreenParams';
import { useText } from '@/services/useText';
import { QUVAConfigType } from '@/store/config/configTypes';
import { useAppDispatch, useAppSelector } from '@/store/hooks';
import { LoadingSelectors } from '@/store/loading/loadingSlice';
import { LoadingTypes } from '@/store/loading/loadingTypes';
import { MapStateActionType } from '@/store/map/mapTypes';
import { QUVASelectors } from '@/store/quva/quvaSlice';

import { isPlace } from '../additionalInfos';
import { ChristmasPicturePriceModal } from '../components/ChristmasPicturePriceModal';
import { DetailsRow } from '../components/DetailsRow';
import { ServiceInfoChips } from '../components/ServiceInfoChips';
import { ShoppingServicesListBottomButtons } from '../components/ShoppingServicesListBottomButtons';
import { type EventInfoSection, SpecialEventBookingModal } from '../components/SpecialEventBookingModal';
import { findServiceFeature } from '../findServiceFeature';
import { detailsOrder, getDetailsKind, getDetailsLayout } from '../serviceDetailsLayout';
import { useTextList } from '../useTextList';

/**
 * One paragraph of the event layout, which shows a list of these in place of the service
 * description. Both fields may be missing, but the subtitle is used as React key, so it should
 * differ within one list.
 */
interface EventElement {
  subtitle?: string;
  description?: string;
}

/** One service: what it is, where it is, what the visitor has booked of it, and the button that books it. */
const ShoppingServicesListDetailsScreen = () => {
  // An empty object replaces a missing service, so the property reads below work and give
  // undefined. The unit and the two day values are not used on this screen; they go to the bottom
  // buttons, and only in the event layout.
  const { data: service = {}, unit, unitsAllDays, unitsFreeDays } = useScreenParams<'ShoppingServicesListDetails'>();
  const dispatch = useAppDispatch();
  const text = useText();
  const { width } = useWindowDimensions();
  // Everything that varies by service follows from this one value: kind and layout are both
  // derived from it during render, so they cannot disagree about which feature is meant.
  const feature = useAppSelector((state) => findServiceFeature(state, service.id, detailsOrder));
  const kind = getDetailsKind(feature);
  const layout = getDetailsLayout(feature);
  const isStandard = layout.name === 'standard';
  const isEvent = layout.name === 'event';

  // Reduces the reservations to a yes or no inside the selector, since just the presence of a
  // booking matters here. A list that is missing counts as no bookings.
  const hasBookings = useAppSelector(
    (state) => (QUVASelectors.quvaVisitorReservations(state, kind ?? QUVAConfigType.MEETING_PODS) ?? []).length > 0,
  );
  // The request itself is not started here. The flag covers the history area in the consultant
  // layout and has no effect in the others.
  const isLoadingBookings = useAppSelector((state) =>
    LoadingSelectors.isLoading(state, LoadingTypes.FETCH_QUVA_HISTORY),
  );
  // Both lists are requested for each layout because hooks must run in the same order on every
  // render. They are used for events alone: the first in the page, the second in the sheet that
  // the info row opens.
  const additionalDescription = useTextList<EventElement>(layout.elementsKey);
  const info = useTextList<EventInfoSection>(layout.infoKey);
  const [isInfoShown, setInfoShown] = useState(false);
  const [arePricesShown, setPricesShown] = useState(false);
  // Shared by both sheets. Resetting the one that is already closed changes nothing, so neither
  // sheet needs a handler of its own.
  const closeSheets = () => {
    setInfoShown(false);
    setPricesShown(false);
  };

  const { additionalInfos = [] } = service;
  // The consultant layout gives each place a row unless hidesPlaces is set. The standard layout
  // puts the first one on the map and leaves the others out of it, so the order of additionalInfos
  // matters.
  const places = additionalInfos.filter(isPlace);
  // The one way to the map for chips, rows and the map preview. The result of the dispatch is
  // dropped, so nothing on this screen waits for the navigation.
  const showOnMap = (placeId?: string) =>
    void dispatch(runFeatureTask('navigateMap', placeId, MapStateActionType.SET_LOCATION));

  // Becomes false without bookings, and the two branches below rely on that: the consultant layout
  // then falls through to its empty state, the others render nothing. returnHere is called on
  // press and its result travels along in the params of the history.
  const historyRow = hasBookings && (
    <DetailsRow
      icon={Images.icMenuBook}
      label={text(layout.historyKey)}
      onPress={() =>
        navigateQUVABookingHistory({ ...returnHere(), quvaConfigType: kind ?? QUVAConfigType.PARKING_SPOT })
      }
      tint={layout.tint}
    />
  );

  // Going back leads to the main screen, whichever screen came before. The double negation of
  // image and description turns an empty string into false, because React Native does not accept a
  // bare string inside a View. The picture height follows the current width: 400 wide gives 160
  // high. The sheets stand outside the scroll view, next to the bottom buttons.
  return (
    <View style={styles.screen}>
      <ScreenStatusBar />
      <HeaderBar
        backgroundColor={Colors.transparent}
        onBackPress={() => navigateMain()}
        title={layout.titleKey ? text(layout.titleKey) : service.serviceTitle}
      />
      <ScrollView bounces={false} contentContainerStyle={styles.content} showsVerticalScrollIndicator={false}>
        {!!service.image && (
          <AppImage fit="cover" source={{ uri: service.image }} style={{ width, height: 0.4 * width }} />
        )}
        {isStandard && <ServiceInfoChips additionalInfos={additionalInfos} onPlacePress={showOnMap} />}
        {isEvent
          ? additionalDescription.map(({ subtitle, description }) => (
              <View key={subtitle} style={styles.element}>
                <AppText style={styles.subtitle}>{subtitle}</AppText>
                <AppText style={styles.text}>{description}</AppText>
              </View>
            ))
          : !!service.description && <AppText style={[styles.text, styles.description]}>{service.description}</AppText>}
        <View style={styles.separator} />

        {layout.name === 'consultant' ? (
          <>
            {!layout.hidesPlaces &&
              places.map(({ label, mappedinLocationId }, index) => (
                <DetailsRow
                  icon={Images.icLocation}
                  key={index}
                  label={label}
                  onPress={() => showOnMap(mappedinLocationId)}
                />
              ))}
            <View>
              {historyRow || (
                <View style={styles.empty}>
                  <AppImage source={Images.icFind} style={styles.emptyIcon} tintColor={Colors.gray50} />
                  <AppText style={styles.emptyText}>{text('smart_parking_history_card_empty_state_title')}</AppText>
                </View>
              )}
              <Loading
                animateShowing={false}
                handleAndroidBackPress={false}
                show={isLoadingBookings}
                style={loadingPlaceholderStyle}
              />
            </View>
          </>
        ) : (
          <>
            {isEvent && (
              <DetailsRow
                icon={Images.icInfo}
                label={text(layout.infoRowKey)}
                onPress={() => setInfoShown(true)}
                tint={layout.tint}
              />
            )}
            {layout.pricesRowKey && (
              <DetailsRow
                icon={Images.icEuro}
                label={text(layout.pricesRowKey)}
                onPress={() => setPricesShown(true)}
                tint={layout.tint}
              />
            )}
            {historyRow}
            {isStandard && places.length > 0 && (
              <View style={styles.map}>
                <PlaceOnMap
                  buttonLabel={text('other_shopping_services_modal_directions_label')}
                  onPress={() => showOnMap(places[0].mappedinLocationId)}
                  placeId={places[0].mappedinLocationId ?? ''}
                  title={service.serviceTitle ?? ''}
                />
              </View>
            )}
          </>
        )}
      </ScrollView>
      <ShoppingServicesListBottomButtons
        extraData={isEvent ? { unit, unitsAllDays, unitsFreeDays } : undefined}
        selectedServiceId={service.id}
        service={service}
      />
      <BottomSheet isVisible={isInfoShown} onClosePress={closeSheets} title="">
        <SpecialEventBookingModal info={info} />
      </BottomSheet>
      <BottomSheet isVisible={arePricesShown} onClosePress={closeSheets} title="">
        <ChristmasPicturePriceModal />
      </BottomSheet>
    </View>
  );
};

const styles = StyleSheet.create({
  screen: { flex: 1, backgroundColor: ScreenColors.main },
  content: { paddingBottom: 20 },
  text: { ...textStyles.lead, lineHeight: 24 },
  description: { marginTop: 16, marginHorizontal: 20 },
  element: { marginTop: 20, marginHorizontal: 20 },
  subtitle: { ...textStyles.sectionTitle, marginBottom: 4 },
  separator: { height: 4, marginTop: 24, marginBottom: 4, backgroundColor: Colors.gray20 },
  empty: { alignItems: 'center', gap: 12, paddingVertical: 32, paddingHorizontal: 40 },
  emptyIcon: { width: 40, height: 40 },
  emptyText: { ...textStyles.body, textAlign: 'center' },
  map: { marginTop: 20 },
});

export default ShoppingServicesListDetailsScreen;
