/*
 * Presents one booking that arrives through the route parameters and offers the actions its state
 * allows: calendar and cancellation before the start, extension and gate once it runs. A single
 * `sheet` value decides which of the three bottom sheets is visible, and `closeModal` is the
 * common way back to none. The countdown calls the refresh hook when it reaches zero. That hook
 * gets callbacks which clear open sheets and notices before a refresh and leave the screen when
 * the booking is finished. All ways out run through `exitFlow`, which acts once per mounted
 * screen.
 */
import { useRoute } from '@react-navigation/native';
import { useEffect, useEffectEvent, useRef, useState } from 'react';
import { ScrollView, StyleSheet, View } from 'react-native';
import { useSafeAreaInsets } from 'react-native-safe-area-context';

import { MainButton } from '@/components/buttons/MainButton';
import { PressArea } from '@/components/buttons/PressArea';
import { AppImage } from '@/components/image/AppImage';
import { Loading } from '@/components/loading/Loading';
import { AndroidBackHandlerWithNavigationListener } from '@/components/screen/AndroidBackHandlerWithNavigationListener';
import { HeaderBar } from '@/components/screen/HeaderBar';
import { ScreenStatusBar } from '@/components/screen/ScreenStatusBar';
import { BottomSheet } from '@/components/sheet/BottomSheet';
import { Swipe } from '@/components/swipe/Swipe';
import { AppText } from '@/components/text/AppText';
import { Colors, ScreenColors } from '@/constants/Colors';
import { Images } from '@/constants/Images';
import { loadingPlaceholderStyle } from '@/constants/sizes';
import { gaps, SIDE_MARGIN } from '@/constants/spacing';
import { textStyles } from '@/constants/textStyles';
import { useCalendarEntry } from '@/features/booking/components/useCalendarEntry';
import { usePhonePrefix } from '@/features/booking/components/usePhonePrefix';
import { BookingStatus } from '@/features/booking/services/quvaRecords';
import { getServiceGroup } from '@/features/booking/services/serviceGroups';
import { getServiceKind } from '@/features/booking/services/serviceKinds';
import { fetchQUVAVisitorReservations } from '@/features/booking/store/fetchQUVAVisitorReservations';
import { findUnitPlace } from '@/features/indoorMap/bookingMap/useQUVABookingMapBottomSheet';
import { navigateMap } from '@/features/indoorMap/store/navigateMap';
import { navigateMain, navigateQUVABookingHistory } from '@/navigation/navigate';
import { navigationService } from '@/navigation/navigationService';
import { returnHere } from '@/navigation/returnHere';
import { useScreenParams } from '@/navigation/useScreenParams';
import { showSnackbar } from '@/notices/snackbar';
import { useText } from '@/services/useText';
import { QUVAConfigType } from '@/store/config/configTypes';
import { AlertType } from '@/store/dealsAndRewards/dealsAndRewardsTypes';
import { useAppDispatch } from '@/store/hooks';
import { LoadingTypes } from '@/store/loading/loadingTypes';
import { MapStateActionType } from '@/store/map/mapTypes';

import { BookingCountdown } from '../components/BookingCountdown';
import { BookingDetailsBox } from '../components/BookingDetailsBox';
import { BookingHead } from '../components/BookingHead';
import { CancelBookingModal } from '../components/CancelBookingModal';
import { ExtendBookingModal } from '../components/ExtendBookingModal';
import { OpenGateModal } from '../components/OpenGateModal';
import { useBookingRefresh } from '../components/useBookingRefresh';
import { getZoneTextKey, hasGate } from '../services/serviceTexts';
import { cancelFreshBooking } from '../store/cancelBooking';
import { openGate } from '../store/openGate';

/** A booking from the moment when it is paid until its end, with everything that the visitor can do about it. */
const QUVABookingDetailsScreen = () => {
  const params = useScreenParams<'QUVABookingDetails'>();
  // What is left after the named parameters goes into `callback`, from which the next line picks
  // the two navigation values. `params` stays whole as well, because the refresh hook takes all of
  // it.
  const { quvaConfigType, booking, canExtendBooking, fromBooking, ...callback } = params;
  const { navigationCallbackKey, navigationCallbackParams } = callback;
  // Handed to the extension sheet as the route to return to, so that a payment started there can
  // lead back to exactly this screen.
  const { key: routeKey } = useRoute();
  const dispatch = useAppDispatch();
  const text = useText();
  const { bottom } = useSafeAreaInsets();
  const phone = usePhonePrefix();
  const { addToCalendar, notice, dropNotice } = useCalendarEntry(quvaConfigType);
  // Undefined means that no sheet is open. One value instead of three flags rules out two sheets
  // at the same time.
  const [sheet, setSheet] = useState<'cancel' | 'gate' | 'extension'>();
  const [isMbWayPageShown, setIsMbWayPageShown] = useState(false);
  /** A swipe that led to nothing must not spoil the next one. */
  const [swipes, setSwipes] = useState(0);
  // A ref, because its new value counts at once. With state, a second call from the same render
  // would still read false and leave twice.
  const hasLeft = useRef(false);

  // Used by the sheets, by the actions started from them and by the refresh. The gate sheet is the
  // special case: it was opened by a swipe, so closing it also renews the swipe control.
  const closeModal = () => {
    // The counter is the `key` of the swipe control. Going from 0 to 1 makes React drop the used
    // control and mount one with fresh state.
    if (sheet === 'gate') setSwipes(swipes + 1);
    setSheet(undefined);
  };

  // Reached from the header, the Android back button and a finished refresh. If a visitor presses
  // back just as the refresh ends, the second call stops at the flag instead of taking another
  // screen off the stack.
  const exitFlow = () => {
    if (hasLeft.current) return;
    hasLeft.current = true;
    if (fromBooking) navigateMain(true);
    else navigationService.goBack();
  };

  // The refresh is held back while the extension sheet is open, so a booking whose time runs out
  // does not pull the sheet away from someone who is paying for more.
  const { isRefreshing, refresh } = useBookingRefresh({
    params,
    isHeldBack: sheet === 'extension',
    // `sheet` belongs to this component and outlives the loading placeholder. Without closing it
    // here, the old sheet would open again over the refreshed booking, and so would the notice.
    onStart: () => {
      closeModal();
      dropNotice();
    },
    onFinished: exitFlow,
  });

  const visitorUuid = booking.visitor.uuid;
  // As an effect event it can use the current `dispatch` and visitor without either function
  // becoming a dependency of the effect below.
  const loadReservations = useEffectEvent(() => {
    void dispatch(fetchQUVAVisitorReservations(visitorUuid, LoadingTypes.FETCH_QUVA_HISTORY));
  });
  // Runs on mount and when the visitor or the service changes. A refresh that brings a new booking
  // object for the same visitor does not load the list again, since the uuid is compared and not
  // the object.
  useEffect(() => loadReservations(), [visitorUuid, quvaConfigType]);

  const flow = { navigationCallbackKey, navigationCallbackParams, quvaConfigType, booking };

  const onCancelBookingButtonPress = () => {
    closeModal();
    void dispatch(cancelFreshBooking(flow));
  };

  // The lookup can come back without a place. In that case the unit's own `mapId` is used as the
  // location, so the map still gets a target.
  const navigateToMap = async () => {
    closeModal();
    const { mapId } = booking.unit;
    const place = (await dispatch(findUnitPlace(quvaConfigType, mapId))) ?? mapId;
    dispatch(navigateMap(place, MapStateActionType.SET_LOCATION));
  };
  // A unit without `mapId` yields undefined instead of a function. The details box and the gate
  // sheet both receive this value and can tell from it that there is no way to show.
  const directions = booking.unit.mapId ? () => void navigateToMap() : undefined;

  const showSnackbarError = (message: string) => {
    closeModal();
    void dispatch(showSnackbar(message, AlertType.ERROR, true, undefined, true, ''));
  };

  // This return must stay below all hooks: a hook after it would be skipped during a refresh, and
  // React requires the same hooks in each render. The state above survives the placeholder, while
  // the countdown and the sheets are unmounted.
  if (isRefreshing) {
    return <Loading animateShowing={false} handleAndroidBackPress={false} show style={loadingPlaceholderStyle} />;
  }

  const { accentColor, buttonColor, buttonLabelColor } = getServiceKind(quvaConfigType);
  const isEvent = getServiceGroup(quvaConfigType) === 'event';
  const hasStarted = booking.state === BookingStatus.STARTED;
  // Defined by exclusion: whatever is neither started nor finished counts as ahead. A paid booking
  // therefore shows the calendar and cancel buttons, a started one shows extension and gate, and a
  // finished one shows no buttons.
  const isAhead = !hasStarted && booking.state !== BookingStatus.FINISHED;

  // The countdown's key joins uuid, state and both dates. When one of them changes, a new
  // countdown is mounted instead of one that has already reached zero for the earlier times.
  return (
    <View style={styles.screen}>
      <ScreenStatusBar />
      <AndroidBackHandlerWithNavigationListener
        onBackPress={() => {
          exitFlow();
          // True tells React Native that the press is dealt with. Otherwise the default back
          // action would follow `exitFlow` and go one screen too far.
          return true;
        }}
      />
      <HeaderBar backgroundColor={ScreenColors.main} onBackPress={exitFlow} />
      <ScrollView bounces={false} showsVerticalScrollIndicator={false}>
        <BookingHead quvaConfigType={quvaConfigType} unit={booking.unit} />
        <BookingCountdown
          booking={booking}
          key={[booking.uuid, booking.state, booking.startDate, booking.endDate].join()}
          onZero={refresh}
        />
        <View style={styles.band} />
        <View style={styles.details}>
          <BookingDetailsBox booking={booking} onDirectionsPress={directions} quvaConfigType={quvaConfigType} />
          {quvaConfigType !== QUVAConfigType.OBRU && (
            <PressArea
              onPress={() =>
                navigateQUVABookingHistory({
                  ...returnHere(),
                  quvaConfigType: quvaConfigType ?? QUVAConfigType.PARKING_SPOT,
                })
              }
              style={styles.history}
            >
              <AppText style={textStyles.name}>{text('quva_booking_details_screen_see_history')}</AppText>
              <AppImage source={Images.icArrowNext} style={styles.arrow} tintColor={Colors.gray100} />
            </PressArea>
          )}
        </View>
      </ScrollView>
      <View style={[styles.controls, { marginBottom: bottom + 10 }]}>
        {isAhead && (
          <>
            <MainButton
              contentColor={buttonLabelColor}
              groundColor={buttonColor}
              iconAtEnd={Images.icAddCalendar}
              label={text('quva_booking_add_to_calendar_label')}
              onPress={() => void addToCalendar(booking)}
            />
            <MainButton
              contentColor={isEvent ? Colors.christmasRed10 : accentColor}
              label={text('quva_booking_details_screen_cancel_button')}
              look="plain"
              onPress={() => setSheet('cancel')}
            />
          </>
        )}
        {hasStarted && !isEvent && canExtendBooking && (
          <MainButton
            iconAtEnd={Images.icExtendBooking}
            label={text('quva_booking_details_screen_extend_button')}
            look="outlined"
            onPress={() => {
              // An earlier visit to the sheet may have ended on the MB WAY page with the flag
              // still set, which would hide the sheet's icon on the next opening.
              setIsMbWayPageShown(false);
              setSheet('extension');
            }}
          />
        )}
        {hasStarted && hasGate(quvaConfigType) && (
          <Swipe
            backgrounColor={Colors.gray100}
            color={Colors.yellow50}
            handleSwipe={() => setSheet('gate')}
            iconColor={Colors.gray100}
            key={swipes}
            label={text(getZoneTextKey(quvaConfigType, 'history_item_open_gate_button') ?? '')}
            startTextColor={Colors.white1}
            swipeableColor={Colors.gray0}
            textColor={Colors.gray100}
          />
        )}
      </View>

      <BottomSheet isVisible={sheet === 'cancel'} onClosePress={closeModal} title="">
        <CancelBookingModal
          isChristmas={quvaConfigType === QUVAConfigType.CHRISTMAS}
          isHospitalTeddora={quvaConfigType === QUVAConfigType.HOSPITAL_TEDDORA}
          isOBRU={quvaConfigType === QUVAConfigType.OBRU}
          onButtonPress={onCancelBookingButtonPress}
        />
      </BottomSheet>
      <BottomSheet isVisible={sheet === 'gate'} onClosePress={closeModal} title="">
        <OpenGateModal
          onDirectionsButton={directions}
          onReadQRCodeButton={() => {
            // The sheet closes just when `openGate` returns something truthy. Otherwise it stays
            // open and the visitor can choose again.
            if (dispatch(openGate(flow))) closeModal();
          }}
          quvaConfigType={quvaConfigType}
        />
      </BottomSheet>
      <BottomSheet hasIcon={!isMbWayPageShown} isVisible={sheet === 'extension'} onClosePress={closeModal} title="">
        <ExtendBookingModal
          {...phone}
          booking={booking}
          navigationCallbackParams={{ initialNavigationRouteKey: routeKey }}
          onCancelPress={closeModal}
          onMbwayPageChange={setIsMbWayPageShown}
          quvaConfigType={quvaConfigType}
          showSnackbarError={showSnackbarError}
        />
      </BottomSheet>
      {notice}
    </View>
  );
};

/**
 * The bottom margin of `controls` is missing here because it depends on the device: it is the safe
 * area inset plus 10, so an inset of 34 gives 44.
 */
const styles = StyleSheet.create({
  screen: { flex: 1, backgroundColor: ScreenColors.main },
  band: { height: 4, backgroundColor: Colors.gray10 },
  details: { gap: gaps.normal, paddingVertical: gaps.wide, paddingHorizontal: SIDE_MARGIN },
  history: {
    flexDirection: 'row',
    alignItems: 'center',
    justifyContent: 'space-between',
    minHeight: 48,
    paddingHorizontal: gaps.normal,
    borderRadius: 12,
    backgroundColor: Colors.gray10,
  },
  arrow: { width: 20, height: 20 },
  controls: { gap: gaps.tight, paddingTop: gaps.tight, paddingHorizontal: SIDE_MARGIN },
});

export default QUVABookingDetailsScreen;
