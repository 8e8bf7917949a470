/*
 * Holds the rows of the active services sheet and the count of started bookings that decides
 * whether two of them appear. Each row gives the shared item its colours, icon, label and press,
 * and a component for its right end that reads the store by itself. Every press goes through one
 * wrapper, which hides the sheet and then runs the row's own task. The booking rows share one task
 * that opens the history for their kind.
 */
import { StyleSheet } from 'react-native';

import { PressArea } from '@/components/buttons/PressArea';
import { AppImage } from '@/components/image/AppImage';
import { Colors } from '@/constants/Colors';
import { Images } from '@/constants/Images';
import { startBookBabyStrollerFlowFromInside } from '@/features/babyStroller/store/bookBabyStrollerActions';
import { BookingStatus } from '@/features/booking/services/quvaRecords';
import { clearCarLocation, showCarLocation } from '@/features/carLocation/store/storeCarLocationActions';
import { navigateQUVABookingHistory } from '@/navigation/navigate';
import { returnHere } from '@/navigation/returnHere';
import { useText } from '@/services/useText';
import type { RootState, StoreTask } from '@/store/appStore';
import { AutomatedLocksSelectors } from '@/store/automatedLocks/automatedLocksSlice';
import { BottomSheetActions } from '@/store/bottomSheet/bottomSheetSlice';
import { ConfigSelectors } from '@/store/config/configSlice';
import { QUVAConfigType } from '@/store/config/configTypes';
import { useAppDispatch, useAppSelector } from '@/store/hooks';
import { QUVASelectors } from '@/store/quva/quvaSlice';
import { UserSelectors } from '@/store/user/userSlice';

import { ACTIVE_SERVICES_ITEM_HEIGHT, ActiveServicesItem } from './ActiveServicesItem';
import { ActiveServicesItemCountIndicator } from './ActiveServicesItemCountIndicator';

/** Every row leads away from the sheet. */
const closeAnd =
  (task: StoreTask<unknown>): StoreTask<void> =>
  (dispatch) => {
    // The sheet is hidden before the task is dispatched, so that whatever the task opens does not
    // start with the sheet still marked as shown. The task's result is dropped: nothing here waits
    // for it or reports its failure.
    dispatch(BottomSheetActions.hideActiveServicesBottomSheet());
    dispatch(task);
  };

/**
 * The history is opened only for a known email address: the signed-in user's, or else the one of
 * the stored visitor. The state is read at the time of the press, not when the row was drawn. With
 * neither address, the sheet still closes but no navigation follows.
 */
const openHistory =
  (quvaConfigType: QUVAConfigType): StoreTask<void> =>
  (_dispatch, getState) => {
    const email = UserSelectors.user(getState())?.email ?? QUVASelectors.visitor(getState())?.email;
    if (email) navigateQUVABookingHistory({ ...returnHere(), quvaConfigType });
  };

/**
 * Bookings that are not loaded count as none. With the states STARTED, FINISHED and STARTED the
 * result is 2. Returning a number and not the filtered array matters to the selectors that call
 * this: equal numbers cause no new render, while a fresh array would at each change of the store.
 */
export const countStartedBookings = (state: RootState, kind: QUVAConfigType): number =>
  (QUVASelectors.quvaVisitorReservations(state, kind) ?? []).filter((one) => one.state === BookingStatus.STARTED)
    .length;

/**
 * The item takes a pair of gradient colours; the same colour twice gives a plain ground. The
 * constant keeps it a tuple of two and the same object at each render.
 */
const white = [Colors.white1, Colors.white1] as const;

/**
 * Takes the place where other rows have their count, and has a press of its own: it clears the
 * stored location, while the rest of the row shows it. The button has only an icon, so the label
 * is what a screen reader says.
 */
const DeleteCarLocationButton = () => {
  const dispatch = useAppDispatch();
  const text = useText();
  return (
    <PressArea
      accessibilityLabel={text('clear_store_car_location_dialog_button')}
      onPress={() => dispatch(closeAnd(clearCarLocation()))}
      style={styles.delete}
    >
      <AppImage source={Images.icActiveServicesStoreCarLocationDelete} style={styles.deleteIcon} />
    </PressArea>
  );
};

/**
 * Lies on the theme's gradient and not on white, which is why its icon and label are white here.
 */
export const StoreCarLocationActiveServicesItem = () => {
  const dispatch = useAppDispatch();
  const text = useText();
  const theme = useAppSelector(ConfigSelectors.themeConfig);
  return (
    <ActiveServicesItem
      backgroundColors={[theme.gradient_top_color, theme.gradient_bottom_color]}
      icon={Images.icActiveServicesStoreCarLocation}
      iconTintColor={Colors.white1}
      label={text('store_car_location_active_services_item_label')}
      labelStyle={styles.whiteLabel}
      onPress={() => dispatch(closeAnd(showCarLocation()))}
      RightComponent={DeleteCarLocationButton}
    />
  );
};

/**
 * Counts every entry of the list, without looking at a state as the bookings do. The right ends
 * are components at module level on purpose: one created inside a row would be a new type at each
 * render, and React would mount it anew each time.
 */
const StrollerCount = () => (
  <ActiveServicesItemCountIndicator value={useAppSelector(AutomatedLocksSelectors.babyStrollers).length} />
);

/**
 * The row is shown while the stroller list has entries, and its press starts the booking flow for
 * strollers; it opens no history.
 */
export const BookBabyStrollerActiveServicesItem = () => {
  const dispatch = useAppDispatch();
  const text = useText();
  return (
    <ActiveServicesItem
      backgroundColors={white}
      icon={Images.icActiveServicesBookBabyStroller}
      iconTintColor={Colors.gray100}
      label={text('book_baby_stroller_active_services_item_label')}
      onPress={() => dispatch(closeAnd(startBookBabyStrollerFlowFromInside()))}
      RightComponent={StrollerCount}
    />
  );
};

const MeetingPodsCount = () => (
  <ActiveServicesItemCountIndicator
    value={useAppSelector((state) => countStartedBookings(state, QUVAConfigType.MEETING_PODS))}
  />
);

/**
 * The kind must be the same in three places: the test in the sheet's table, the count at the right
 * end, and the history that the press opens. A mismatch would show a number that does not fit the
 * list behind it.
 */
export const QUVAMeetingPodsActiveServicesItem = () => {
  const dispatch = useAppDispatch();
  const text = useText();
  return (
    <ActiveServicesItem
      backgroundColors={white}
      icon={Images.icActiveServicesMeetingPods}
      iconTintColor={Colors.gray100}
      label={text('quva_meeting_pods_active_services_item_label')}
      onPress={() => dispatch(closeAnd(openHistory(QUVAConfigType.MEETING_PODS)))}
      RightComponent={MeetingPodsCount}
    />
  );
};

const ParkingSpotCount = () => (
  <ActiveServicesItemCountIndicator
    value={useAppSelector((state) => countStartedBookings(state, QUVAConfigType.PARKING_SPOT))}
  />
);

/**
 * Differs from the meeting pods row only in its kind, icon and label, so a change to one usually
 * belongs in both.
 */
export const QUVAParkingSpotActiveServicesItem = () => {
  const dispatch = useAppDispatch();
  const text = useText();
  return (
    <ActiveServicesItem
      backgroundColors={white}
      icon={Images.icActiveServicesParkingSpot}
      iconTintColor={Colors.gray100}
      label={text('quva_parking_spot_active_services_item_label')}
      onPress={() => dispatch(closeAnd(openHistory(QUVAConfigType.PARKING_SPOT)))}
      RightComponent={ParkingSpotCount}
    />
  );
};

/**
 * The delete button is 56 wide and a full row high, like the block of the count indicator. That
 * lines up the right ends of the rows and gives an icon of 20 a much larger area to press.
 */
const styles = StyleSheet.create({
  whiteLabel: { color: Colors.white1 },
  delete: { width: 56, height: ACTIVE_SERVICES_ITEM_HEIGHT, alignItems: 'center', justifyContent: 'center' },
  deleteIcon: { width: 20, height: 20 },
});
