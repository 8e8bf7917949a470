/*
 * Lets a visitor pick a unit and a time, then hands the result to one of three ways on: signing
 * in, changing the unit of a booking, or paying. The choice hook supplies zones, units, slots,
 * times and price, and the lists and forms report back through its setters. The screen itself
 * holds just what lies over that choice: the payment sheet, the booking being paid and the
 * dismissed benefit card. A refused payment runs back the other way, closing the sheet and loading
 * the choice again.
 */
import { useRoute } from '@react-navigation/native';
import { useState } from 'react';
import { ScrollView, StyleSheet, View } from 'react-native';
import { useSafeAreaInsets } from 'react-native-safe-area-context';

import { MainButton } from '@/components/buttons/MainButton';
import { Loading } from '@/components/loading/Loading';
import { NothingToShow } from '@/components/placeholders/NothingToShow';
import { AndroidBackHandlerWithNavigationListener } from '@/components/screen/AndroidBackHandlerWithNavigationListener';
import { HeaderBar } from '@/components/screen/HeaderBar';
import { ScreenStatusBar } from '@/components/screen/ScreenStatusBar';
import { BottomSheet } from '@/components/sheet/BottomSheet';
import { AppText } from '@/components/text/AppText';
import { Colors, ScreenColors } from '@/constants/Colors';
import { gaps, SIDE_MARGIN } from '@/constants/spacing';
import { textStyles } from '@/constants/textStyles';
import { QUVABookingMapBottomSheet } from '@/features/indoorMap/bookingMap/QUVABookingMapBottomSheet';
import { useQUVABookingMapBottomSheet } from '@/features/indoorMap/bookingMap/useQUVABookingMapBottomSheet';
import { executeCallback } from '@/features/userAuth/store/executeCallback';
import { navigateQUVAAuthLogin } from '@/navigation/navigate';
import { navigationCallbackTo } from '@/navigation/navigationCallback';
import { useScreenParams } from '@/navigation/useScreenParams';
import { showSnackbar } from '@/notices/snackbar';
import { unreachable } from '@/platform/unreachable';
import { useText } from '@/services/useText';
import { QUVAConfigType } from '@/store/config/configTypes';
import { AlertType } from '@/store/dealsAndRewards/dealsAndRewardsTypes';
import { useAppDispatch, useAppSelector } from '@/store/hooks';
import type { QUVAUnit } from '@/store/quva/bookingRecords';
import { UserSelectors } from '@/store/user/userSlice';

import { getQUVABookingZonesListItemHeight } from '../components/bookingZonesListSizes';
import { NewBenefitsQUVACard } from '../components/NewBenefitsQUVACard';
import { PaymentModal } from '../components/PaymentModal';
import { QUVABookingWorkshopForm } from '../components/QUVABookingWorkshopForm';
import { QUVABookingZonesForm } from '../components/QUVABookingZonesForm';
import { QUVABookingZonesList } from '../components/QUVABookingZonesList';
import { QUVABookingZonesUnitsList } from '../components/QUVABookingZonesUnitsList';
import { useBookingChoice } from '../components/useBookingChoice';
import type { ChosenBooking } from '../components/useCostEstimate';
import { usePaymentForm } from '../components/usePaymentForm';
import { startAnew } from '../components/startAnew';
import { getServiceKind } from '../services/serviceKinds';
import { changeBookingUnit } from '../store/changeBookingUnit';
import { findBenefitCoupon } from '../store/fetchZonesAndUnits';

/** Where a visitor chooses what to book and when; the payment sheet over it does the rest. */
const QUVABookingZonesScreen = () => {
  const params = useScreenParams<'QUVABookingZones'>();
  // Identifies this very entry in the navigation stack. It travels with the payment's callback
  // params, since the route name alone could not tell two open copies of the screen apart.
  const { key: initialNavigationRouteKey } = useRoute();
  const { quvaConfigType, navigationCallbackKey, navigationCallbackParams, data, unitsFreeDays, unitsAllDays } = params;
  const dispatch = useAppDispatch();
  const text = useText();
  const { bottom } = useSafeAreaInsets();
  const coupons = useAppSelector(UserSelectors.coupons);
  const isSignedIn = useAppSelector(UserSelectors.isUserLogged);
  // Lives in the component, so a dismissed card stays away until the screen is mounted anew.
  const [isBenefitHidden, setIsBenefitHidden] = useState(false);
  const [isPaymentShown, setIsPaymentShown] = useState(false);
  /** Kept as it was when the sheet opened: time goes on, and a payment takes its time. */
  const [paidBooking, setPaidBooking] = useState<ChosenBooking>();
  // Reported by the payment content and used by the sheet around it, which drops its icon while
  // that page is shown.
  const [isMbWayPageShown, setIsMbWayPageShown] = useState(false);

  const choice = useBookingChoice(params, isPaymentShown);
  const { group, times, booking, price } = choice;
  const map = useQUVABookingMapBottomSheet(quvaConfigType);
  // Called on each render, with the sheet open or closed, because hooks must keep their order.
  // There may be no booking yet, hence the optional unit.
  const paymentForm = usePaymentForm({
    quvaConfigType,
    unit: booking?.unit,
    price,
    isOpen: isPaymentShown,
    initialEmail: params.email,
  });

  const isWorkshop = group === 'workshop';
  const { titleKey, nextKey, buttonColor, buttonLabelColor } = getServiceKind(quvaConfigType);
  // Looks for a coupon that fits the loaded zones, so the card can appear only after they arrive,
  // and changes with the visitor's coupons.
  const benefit = findBenefitCoupon(choice.zones, coupons);

  // The header's back button and Android's share this way out. It runs the callback the flow was
  // opened with instead of just popping the screen.
  const exitFlow = () => dispatch(executeCallback(navigationCallbackKey, navigationCallbackParams));
  const closePayment = () => setIsPaymentShown(false);

  // The order of the checks matters: without a session neither a unit change nor a payment is
  // started, whatever was chosen. A change of unit comes next and never opens the payment sheet;
  // the remaining case is a new booking.
  const onNextPress = () => {
    if (!isSignedIn) {
      // The session may end while the visitor chooses.
      navigateQUVAAuthLogin(navigationCallbackTo('standard'));
    } else if (params.changeBookingUnitData) {
      // The params carry the booking to be changed, and the choice supplies the unit to put in its
      // place.
      void dispatch(changeBookingUnit(params, choice.selectedUnit));
    } else {
      // The price is asked for again at each opening. The booking is copied before the sheet is
      // shown, as the sheet renders its content only when there is one. Resetting the page flag
      // brings back the icon if an earlier payment was left on the MB Way page.
      choice.retryPrice();
      setPaidBooking(booking);
      setIsMbWayPageShown(false);
      setIsPaymentShown(true);
    }
  };

  // Handed to the payment content as its way to report a refusal. Closing only hides the sheet:
  // the copied booking stays in state until the next press replaces it, while the reload renews
  // the choice beneath.
  const showSnackbarError = (message: string) => {
    closePayment();
    void dispatch(showSnackbar(message, AlertType.ERROR, true, undefined, true, ''));
    // What was refused may be taken by now.
    choice.reload();
  };

  // The group decides the layout. A workshop has its unit from the params and shows a single form.
  // Otherwise the first list receives both zones and units, except that 'event' blanks the zones
  // and 'zone' blanks the units. The map sheet is mounted for 'zone' alone, and while the map is
  // up both the scrolled content and the footer are marked unreachable. Payment takes its unit and
  // times from the copied booking, but its price from the live choice, so a retried price still
  // arrives.
  return (
    <View style={styles.screen}>
      <ScreenStatusBar />
      <AndroidBackHandlerWithNavigationListener
        onBackPress={() => {
          // With the map open, the first press closes the map and a second one leaves the flow.
          if (map.isMapBottomSheetShown) map.hideMapBottomSheet();
          else exitFlow();
          // Tells Android that the press is dealt with; otherwise its default back action would
          // run as well.
          return true;
        }}
      />
      <HeaderBar
        backgroundColor={ScreenColors.main}
        miniTitle={isWorkshop || group === 'event' ? undefined : data?.serviceTitle}
        onBackPress={exitFlow}
        title={text(titleKey)}
      />
      <ScrollView
        contentContainerStyle={styles.content}
        showsVerticalScrollIndicator={false}
        {...unreachable(map.isMapBottomSheetShown)}
      >
        {isWorkshop ? (
          <QUVABookingWorkshopForm
            availableBookings={choice.availableBookings}
            date={times.date}
            isLoading={choice.areSlotsLoading}
            price={price === undefined ? undefined : String(price)}
            quvaConfigType={quvaConfigType}
            selectedUnit={params.unit}
            slot={choice.slotSelected}
          />
        ) : (
          <>
            {benefit && !isBenefitHidden && (
              <NewBenefitsQUVACard
                buttonText={text('new_benefits_card_button_text')}
                description={text('new_benefits_card_description')}
                onClosePress={() => setIsBenefitHidden(true)}
                onPress={() => setIsBenefitHidden(true)}
                title={text('new_benefits_card_title')}
              />
            )}
            <QUVABookingZonesList
              data={group === 'event' ? [] : choice.zones}
              onUnitPress={choice.chooseUnit}
              onZonePress={choice.selectZone}
              quvaConfigType={quvaConfigType}
              selectedUnit={choice.selectedUnit}
              selectedZone={choice.selectedZone}
              units={group === 'zone' ? [] : choice.units}
            />
            <QUVABookingZonesForm
              {...times}
              onDateSelected={choice.setDateAndTimes}
              onEndTimeSelected={choice.setEndTime}
              onStartTimeSelected={choice.setTimes}
              quvaConfigType={quvaConfigType}
              selectedUnit={choice.selectedUnit}
              unitsAllDays={unitsAllDays}
              unitsFreeDays={unitsFreeDays}
            />
            <View style={styles.divider} />
            <UnitsBox
              choice={choice}
              onMapPress={(unit) => void map.showMapBottomSheet(unit)}
              quvaConfigType={quvaConfigType}
            />
          </>
        )}
      </ScrollView>
      <View style={[styles.footer, { paddingBottom: bottom + 10 }]} {...unreachable(map.isMapBottomSheetShown)}>
        <MainButton
          contentColor={buttonLabelColor}
          groundColor={buttonColor}
          isEnabled={choice.isNextEnabled}
          label={text(nextKey)}
          onPress={onNextPress}
        />
        {quvaConfigType === QUVAConfigType.CHRISTMAS && (
          <AppText style={styles.footnote}>{text('quva_christmas_booking_zones_screen_bottom_label')}</AppText>
        )}
      </View>

      <BottomSheet hasIcon={!isMbWayPageShown} isVisible={isPaymentShown} onClosePress={closePayment} title="">
        {paidBooking && (
          <PaymentModal
            {...paymentForm}
            endTime={paidBooking.endTime}
            missingPrice={choice.missingPrice}
            navigationCallbackParams={{ initialNavigationRouteKey }}
            onCancelPress={closePayment}
            onMbwayPageChange={setIsMbWayPageShown}
            onPriceRetry={choice.retryPrice}
            price={price}
            quvaConfigType={quvaConfigType}
            selectedUnit={paidBooking.unit}
            showSnackbarError={showSnackbarError}
            startTime={paidBooking.startTime}
          />
        )}
      </BottomSheet>
      {group === 'zone' && (
        <QUVABookingMapBottomSheet
          locationId={map.mapLocationId}
          onDismiss={map.hideMapBottomSheet}
          quvaConfigType={quvaConfigType}
          show={map.isMapBottomSheetShown}
          unitName={map.mapUnitName}
          updateKey={map.mapUpdateKey}
        />
      )}
    </View>
  );
};

interface UnitsBoxProps {
  /**
   * Typed from the hook's own result, so a changed field in the hook shows up here as a type
   * error.
   */
  choice: ReturnType<typeof useBookingChoice>;
  quvaConfigType?: QUVAConfigType;
  onMapPress: (unit: QUVAUnit) => void;
}

/** What is free at the chosen time. It keeps its room, so that nothing below jumps when the list arrives. */
const UnitsBox = ({ choice, quvaConfigType, onMapPress }: UnitsBoxProps) => {
  const text = useText();
  const { group, times, units, selectedZone, allSlots } = choice;
  // A zone is booked for a span of time and lists its units; the other groups list slots. Loading,
  // failure and emptiness are therefore each read from a different source.
  const isBySlots = group !== 'zone';
  const isLoading = isBySlots ? choice.areSlotsLoading : choice.areUnitsLoading;
  // In the slot case a failure to load the units counts too, so that an empty list is not reported
  // as nothing free when it was never loaded.
  const hasFailed = isBySlots ? choice.haveSlotsFailed || choice.hasUnitsFailed : choice.hasUnitsFailed;
  // Units wait for a complete span, and then only those of the selected zone remain. With units in
  // zones 11 and 12 and zone 11 selected, those of 12 drop out.
  const shownUnits = isBySlots || !choice.hasSpan ? [] : units.filter(({ zone }) => zone.id === selectedZone?.id);
  const isEmpty = isBySlots ? allSlots.length === 0 : shownUnits.length === 0;
  // May be undefined for a service, in which case the box gets no minimum height.
  const itemHeight = getQUVABookingZonesListItemHeight(quvaConfigType);

  // While loading, the list stays mounted even when empty, so the placeholder does not flash up
  // before the answer is there. Once loading ends with nothing to show, the reason separates a
  // failed load from a real absence, and the retry reloads the choice.
  return (
    <View style={[styles.units, itemHeight !== undefined && { minHeight: itemHeight + 84 }]}>
      {isEmpty && !isLoading ? (
        <NothingToShow
          description={text('quva_booking_nothing_free_description_label')}
          onRetry={choice.reload}
          reason={hasFailed ? 'notLoaded' : 'nothingThere'}
          title={text('quva_booking_nothing_free_title_label')}
        />
      ) : (
        <QUVABookingZonesUnitsList
          allSlots={allSlots}
          data={shownUnits}
          daySelected={times.date}
          isChristmas={quvaConfigType === QUVAConfigType.CHRISTMAS}
          isHospitalTeddora={quvaConfigType === QUVAConfigType.HOSPITAL_TEDDORA}
          isPersonalShopper={group === 'consultation'}
          onItemMapPress={onMapPress}
          onItemPress={choice.chooseUnit}
          quvaConfigType={quvaConfigType}
          selectedUnit={choice.selectedUnit}
          setSlotSelected={choice.chooseSlot}
          slotSelected={choice.slotSelected}
        />
      )}
      <Loading handleAndroidBackPress={false} show={isLoading} style={styles.loading} />
    </View>
  );
};

/**
 * The loading style fills the units box and paints it in the screen's colour, so it lies over the
 * list without taking room of its own.
 */
const styles = StyleSheet.create({
  screen: { flex: 1, backgroundColor: ScreenColors.main },
  content: { paddingBottom: gaps.wide },
  divider: { height: 8, marginTop: gaps.wide, backgroundColor: Colors.gray10 },
  units: { marginTop: gaps.normal, paddingHorizontal: SIDE_MARGIN },
  loading: {
    ...StyleSheet.absoluteFill,
    alignItems: 'center',
    justifyContent: 'center',
    backgroundColor: ScreenColors.main,
  },
  footer: { paddingHorizontal: SIDE_MARGIN, paddingTop: 10 },
  footnote: { ...textStyles.caption, marginTop: gaps.tight, textAlign: 'center' },
});

export default startAnew(QUVABookingZonesScreen);
