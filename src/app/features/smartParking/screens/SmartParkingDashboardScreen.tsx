/*
 * Shows the home of a visitor who parks by licence plate: cars, latest finished stays, an optional
 * card offer and links to billing data and payment methods. Everything shown comes from the store,
 * which the load on mount fills and which is loaded again when the user or visitor changes.
 * Finished and ongoing stays are both derived from the same session list, and the results steer
 * the history, the banner, the bottom padding and the removal sheet. A single sheet state decides
 * which of the three bottom sheets is open, so opening one replaces another. Taking part ends here
 * too, and the visitor leaves for the main screen once that has succeeded.
 */
import { useEffect, useState } from 'react';
import { FlatList, StyleSheet, View } from 'react-native';
import { useSafeAreaInsets } from 'react-native-safe-area-context';

import { MainButton } from '@/components/buttons/MainButton';
import { PressArea } from '@/components/buttons/PressArea';
import { AppImage } from '@/components/image/AppImage';
import { AndroidBackHandlerWithNavigationListener } from '@/components/screen/AndroidBackHandlerWithNavigationListener';
import { HeaderBar } from '@/components/screen/HeaderBar';
import { ScreenStatusBar } from '@/components/screen/ScreenStatusBar';
import { BottomSheet } from '@/components/sheet/BottomSheet';
import { AppText } from '@/components/text/AppText';
import { Colors, ScreenColors } from '@/constants/Colors';
import { Images } from '@/constants/Images';
import { gaps } from '@/constants/spacing';
import { textStyles } from '@/constants/textStyles';
import { ShoppingServiceBanner } from '@/features/reservations/components/ShoppingServiceBanner';
import { isRetailCardOffered } from '@/features/retailCard/services/isRetailCardOffered';
import {
  navigateMain,
  navigateRovantaAssociateCard,
  navigateSmartParkingBillingData,
  navigateSmartParkingHistory,
  navigateSmartParkingPaymentMethods,
} from '@/navigation/navigate';
import { useScreenParams } from '@/navigation/useScreenParams';
import { useText } from '@/services/useText';
import { useAppDispatch, useAppSelector } from '@/store/hooks';
import { QUVASelectors } from '@/store/quva/quvaSlice';
import type { ParkingSession, VisitorLicensePlate } from '@/store/smartParking/parkingRecords';
import { SmartParkingSelectors } from '@/store/smartParking/smartParkingSlice';
import { UserSelectors } from '@/store/user/userSlice';

import { AddEditVehicle } from '../components/AddEditVehicle';
import { AddRovantaCard } from '../components/AddRovantaCard';
import { BottomOption } from '../components/BottomOption';
import { HistoryList } from '../components/HistoryList';
import { ItemDetails } from '../components/ItemDetails';
import { RemoveAdhesion } from '../components/RemoveAdhesion';
import { VehicleList } from '../components/VehicleList';
import { findUsableMethod, isOngoing, isOver } from '../services/paymentMethods';
import { loadDashboard } from '../store/fetchParkingData';
import { leaveSmartParking } from '../store/leaveSmartParking';
import { startPayment } from '../store/paySession';

/** The sheet that is open, with what it is about. */
type Sheet =
  | { kind: 'vehicle'; vehicle?: VisitorLicensePlate }
  | { kind: 'session'; session: ParkingSession }
  | { kind: 'removal' };

/**
 * Upper limit for the history row: with seven finished stays the first five are shown, and the
 * rest are reached through the link to the full history.
 */
const mostTiles = 5;

/** Past the registration that led here, which is done with. */
const leaveToMain = () => {
  // Returning true tells Android's back handling that the press was dealt with, so the default
  // step back to the registration does not follow.
  navigateMain(true);
  return true;
};

/** The home of who parks without a ticket. */
const SmartParkingDashboardScreen = () => {
  // When set, both the header's back button and Android's back press go to the main screen;
  // otherwise the header gets no handler of its own and the Android listener is not mounted.
  const { fromRegister } = useScreenParams<'SmartParkingDashboard'>();
  const dispatch = useAppDispatch();
  const text = useText();
  const { bottom } = useSafeAreaInsets();
  const user = useAppSelector(UserSelectors.user);
  const visitor = useAppSelector(QUVASelectors.visitor);
  const plates = useAppSelector(SmartParkingSelectors.licensePlates);
  const profiles = useAppSelector(SmartParkingSelectors.billingData);
  // The list can be undefined in the store. The empty array lets the filter and the search below
  // run regardless, giving no history and no active stay.
  const sessions = useAppSelector(SmartParkingSelectors.parkingSession) ?? [];
  const methods = useAppSelector(SmartParkingSelectors.paymentMethods);
  const isCardOffered = useAppSelector(isRetailCardOffered);
  // Undefined means that no sheet is open. The kind and its data sit in one value, so a session
  // sheet can't be open without its session; a vehicle sheet without a vehicle is the one for
  // adding a car.
  const [sheet, setSheet] = useState<Sheet>();
  const [isRefreshing, setIsRefreshing] = useState(false);
  // Tells "no answer yet" from "no cars", since the plates may be undefined in both cases. It is
  // never set back, so a later reload does not bring the placeholder back.
  const [hasAskedForCars, setHasAskedForCars] = useState(false);

  // Feeds both the history row and the removal sheet, which gets the full list rather than the
  // five shown.
  const finishedParkingSessions = sessions.filter(isOver);
  const hasActiveServices = sessions.some(isOngoing);
  // The warning appears when the first profile still carries the default VAT number, which is kept
  // among the texts. With no profile at all the first check is false, so no warning is shown;
  // further profiles are not looked at.
  const lacksBillingData =
    profiles?.[0] !== undefined && profiles[0].vatNumber === text('smart_parking_default_billing_data_vat_number');

  // Runs on mount and again when the user changes or the visitor gets another uuid. Depending on
  // the uuid rather than on the visitor object avoids a new load each time that object is merely
  // replaced. The flag is set after the load, so the empty box can't flash up before the first
  // answer.
  useEffect(() => {
    void dispatch(loadDashboard()).then(() => setHasAskedForCars(true));
  }, [dispatch, user, visitor?.uuid]);

  const refresh = () => {
    setIsRefreshing(true);
    void dispatch(loadDashboard());
    setIsRefreshing(false);
  };

  // Closes whatever is open. The vehicle form does not use this for its own close, because it may
  // report back after another sheet has been opened.
  const closeModal = () => setSheet(undefined);

  // Closes the details before the payment is started, and does not wait for the payment's outcome.
  const onPaymentPress = (parkingSessionUuid: string, session: ParkingSession) => {
    closeModal();
    void dispatch(startPayment(parkingSessionUuid, session));
  };

  // Passed to the removal sheet as its confirming action.
  const deleteAllData = async () => {
    // On a falsy result the sheet stays open and the visitor remains on this screen, so the choice
    // can be made again. Only a truthy result closes the sheet and goes to the main screen.
    if (!(await dispatch(leaveSmartParking()))) return;
    closeModal();
    navigateMain();
  };

  // Picks one of three views. Undefined plates before the first load has ended give a blank block,
  // which keeps the content below from jumping. At least one plate gives the list, where pressing
  // a car opens the form with it and adding opens the form without one. An empty array, or plates
  // still undefined after the load, gives the box that invites adding a car.
  const vehicles =
    !plates && !hasAskedForCars ? (
      <View style={styles.coming} />
    ) : plates?.length ? (
      <VehicleList
        data={plates}
        onAddVehiclePress={() => setSheet({ kind: 'vehicle' })}
        onVehiclePress={(vehicle) => setSheet({ kind: 'vehicle', vehicle })}
      />
    ) : (
      <View style={styles.emptyBox}>
        <View style={styles.circle}>
          <AppImage source={Images.icCar} style={styles.car} tintColor={Colors.gray100} />
        </View>
        <AppText style={styles.emptyText}>{text('smart_parking_dashboard_screen_add_vehicle_box_title')}</AppText>
        <MainButton
          icon={Images.icAdd}
          isLow
          label={text('smart_parking_dashboard_screen_add_vehicle_box_description')}
          look="outlined"
          onPress={() => setSheet({ kind: 'vehicle' })}
          style={styles.emptyButton}
        />
      </View>
    );

  // Comparing the length with zero yields false for an empty list, which React renders as nothing;
  // a bare length would yield the number 0, which React Native can't render outside a text. The
  // slice keeps the order of the store, as nothing is sorted here.
  const history = finishedParkingSessions.length > 0 && (
    <View style={styles.history}>
      <View style={styles.historyTitle}>
        <AppText accessibilityRole="header" style={textStyles.sectionTitle}>
          {text('smart_parking_dashboard_screen_title_history')}
        </AppText>
        <PressArea accessibilityRole="link" onPress={() => navigateSmartParkingHistory({})}>
          <AppText style={textStyles.link}>{text('smart_parking_dashboard_screen_see_all')}</AppText>
        </PressArea>
      </View>
      <HistoryList
        data={finishedParkingSessions.slice(0, mostTiles)}
        onPress={(session) => setSheet({ kind: 'session', session })}
      />
    </View>
  );

  // The bottom padding depends on whether a stay is ongoing: 110 with one, as the banner is told
  // of it too, otherwise the safe area plus 10, so an inset of 34 gives 44. The payment warning
  // shows as long as no usable method is found among the stored ones.
  const page = (
    <>
      <View style={styles.block}>{vehicles}</View>
      {history}
      {isCardOffered && <AddRovantaCard onPress={() => navigateRovantaAssociateCard({})} style={styles.block} />}
      <View style={styles.separator} />
      <View style={[styles.options, { paddingBottom: hasActiveServices ? 110 : bottom + 10 }]}>
        <BottomOption
          icon={Images.icArticle}
          label={text('smart_parking_dashboard_screen_option_billing_data')}
          onPress={navigateSmartParkingBillingData}
          warninglabel={lacksBillingData ? text('smart_parking_dashboard_screen_add_billing_data') : undefined}
        />
        <BottomOption
          icon={Images.icCreditCard}
          label={text('smart_parking_dashboard_screen_option_paymen_method')}
          onPress={navigateSmartParkingPaymentMethods}
          warninglabel={
            findUsableMethod(methods) ? undefined : text('smart_parking_dashboard_screen_add_payment_method')
          }
        />
        <PressArea accessibilityRole="link" onPress={() => setSheet({ kind: 'removal' })} style={styles.removal}>
          <AppText style={styles.removalLabel}>{text('smart_parking_dashboard_screen_remove_adhesion')}</AppText>
        </PressArea>
      </View>
    </>
  );

  // The list has no rows: the whole page is its header, which gives scrolling and pull-to-refresh
  // without nesting another vertical list, and so no row renderer is needed. The vehicle and
  // session sheets build their content only while their kind is open, which lets TypeScript narrow
  // the sheet to the right data and gives the vehicle form fresh state at each opening. The
  // removal content is handed over at all times, as it needs nothing from the sheet state.
  return (
    <View style={styles.screen}>
      <ScreenStatusBar />
      {fromRegister && <AndroidBackHandlerWithNavigationListener onBackPress={leaveToMain} />}
      <HeaderBar
        backgroundColor={Colors.transparent}
        miniTitle={text('smart_parking_register_data_screen_mini_title')}
        onBackPress={fromRegister ? leaveToMain : undefined}
        title={text('smart_parking_dashboard_screen_title_vehicle')}
      />
      <FlatList
        data={[]}
        ListHeaderComponent={page}
        onRefresh={refresh}
        refreshing={isRefreshing}
        renderItem={null}
        showsVerticalScrollIndicator={false}
      />
      <ShoppingServiceBanner hasActiveServices={hasActiveServices} smartParkingDashboard />

      <BottomSheet
        isVisible={sheet?.kind === 'vehicle'}
        onClosePress={closeModal}
        title={text(
          sheet?.kind === 'vehicle' && sheet.vehicle
            ? 'smart_parking_dashboard_edit_vehicle'
            : 'smart_parking_dashboard_add_vehicle',
        )}
      >
        {sheet?.kind === 'vehicle' && (
          <AddEditVehicle
            addVehicle={!sheet.vehicle}
            // A car that is saved late closes no other sheet.
            onClosePress={() => setSheet((open) => (open === sheet ? undefined : open))}
            vehicle={sheet.vehicle}
            visitor={visitor ?? undefined}
          />
        )}
      </BottomSheet>
      <BottomSheet isVisible={sheet?.kind === 'session'} onClosePress={closeModal}>
        {sheet?.kind === 'session' && <ItemDetails item={sheet.session} onPayment={onPaymentPress} />}
      </BottomSheet>
      <BottomSheet isVisible={sheet?.kind === 'removal'} onClosePress={closeModal}>
        <RemoveAdhesion
          deleteAllData={deleteAllData}
          finishedParkingSessions={finishedParkingSessions}
          hasActiveServices={hasActiveServices}
          onClosePress={closeModal}
        />
      </BottomSheet>
    </View>
  );
};

export default SmartParkingDashboardScreen;

/**
 * Declared after the component that reads it, which works because the component's body runs only
 * once the whole module has been evaluated. The circle's radius is half its side, 32 of 64, and
 * has to change along with it.
 */
const styles = StyleSheet.create({
  screen: { flex: 1, backgroundColor: ScreenColors.main },
  block: { marginTop: gaps.normal, marginHorizontal: 16 },
  // As high as a row of cars.
  coming: { height: 158 },
  emptyBox: {
    alignItems: 'center',
    gap: gaps.near,
    padding: gaps.wide,
    borderWidth: 1,
    borderColor: Colors.gray20,
    borderRadius: 16,
  },
  circle: {
    width: 64,
    height: 64,
    alignItems: 'center',
    justifyContent: 'center',
    borderRadius: 32,
    backgroundColor: Colors.yellow50,
  },
  car: { width: 32, height: 32 },
  emptyText: { ...textStyles.lead, textAlign: 'center' },
  emptyButton: { paddingHorizontal: gaps.wide },
  history: { marginTop: gaps.wide },
  historyTitle: {
    flexDirection: 'row',
    alignItems: 'center',
    justifyContent: 'space-between',
    marginHorizontal: 16,
  },
  separator: { height: 8, marginTop: gaps.wide, backgroundColor: Colors.gray10 },
  options: { gap: gaps.near, paddingTop: gaps.wide, paddingHorizontal: 16 },
  removal: {
    alignSelf: 'center',
    marginVertical: gaps.near,
    borderBottomWidth: 1,
    borderStyle: 'dotted',
    borderColor: Colors.pink60,
  },
  removalLabel: { ...textStyles.label, color: Colors.pink60 },
});
