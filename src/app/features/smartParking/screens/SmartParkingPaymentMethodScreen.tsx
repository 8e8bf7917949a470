/*
 * Lists the visitor's payment methods and lets them add one, choose the default or delete one. The
 * methods come from the store, and a first load is made when they are still undefined. Edit mode
 * shows the means to delete and opens only after an identity check, while an ongoing stay keeps it
 * from being opened. Adding a card, choosing and deleting run through one shared busy state, which
 * covers the screen meanwhile.
 */
import { useState } from 'react';
import { FlatList, StyleSheet, View } from 'react-native';
import { useSafeAreaInsets } from 'react-native-safe-area-context';

import { AppImage } from '@/components/image/AppImage';
import { Loading } from '@/components/loading/Loading';
import { NothingToShow } from '@/components/placeholders/NothingToShow';
import { HeaderBar } from '@/components/screen/HeaderBar';
import { ScreenStatusBar } from '@/components/screen/ScreenStatusBar';
import { AppText } from '@/components/text/AppText';
import { Colors, ScreenColors } from '@/constants/Colors';
import { Images } from '@/constants/Images';
import { loadingPlaceholderStyle } from '@/constants/sizes';
import { gaps, SIDE_MARGIN } from '@/constants/spacing';
import { textStyles } from '@/constants/textStyles';
import { useVerificationGate } from '@/features/userAuth/components/useVerificationGate';
import { VerificationPanel } from '@/features/userAuth/components/VerificationPanel';
import { navigateSmartParkingAddPayment } from '@/navigation/navigate';
import { useText } from '@/services/useText';
import { useAppDispatch, useAppSelector } from '@/store/hooks';
import { PaymentMethodState, PaymentMethodType } from '@/store/quva/paymentTypes';
import type { VisitorPaymentMethod } from '@/store/smartParking/parkingRecords';
import { SmartParkingSelectors } from '@/store/smartParking/smartParkingSlice';
import { UserSelectors } from '@/store/user/userSlice';

import { AddPaymentMethodItem } from '../components/AddPaymentMethodItem';
import { BusyCover } from '../components/BusyCover';
import { EmptyListItem } from '../components/EmptyListItem';
import { PaymentMethodItem } from '../components/PaymentMethodItem';
import { useBusy } from '../components/useBusy';
import { useFirstLoad } from '../components/useFirstLoad';
import { isActive, isOngoing } from '../services/paymentMethods';
import { fetchVisitorPaymentMethods } from '../store/fetchParkingData';
import { addCard, chooseDefaultMethod, deleteMethod, showReactivateMessage } from '../store/managePaymentMethods';

/**
 * Suspended methods stay in the list, but can't be edited or chosen; they are offered for
 * reactivation instead.
 */
const isSuspended = ({ state }: VisitorPaymentMethod) => state === PaymentMethodState.SUSPENDED;

/** How a visitor pays for parking. Taking a method out asks first whose phone it is. */
const SmartParkingPaymentMethodScreen = () => {
  const dispatch = useAppDispatch();
  const text = useText();
  const { bottom } = useSafeAreaInsets();
  const isSignedIn = useAppSelector(UserSelectors.isUserLogged);
  const methods = useAppSelector(SmartParkingSelectors.paymentMethods);
  // Comparing with true turns a session list that is not loaded into false, so unknown sessions
  // count as not parked.
  const isParked = useAppSelector(SmartParkingSelectors.parkingSession)?.some(isOngoing) === true;
  const [isEditing, setIsEditing] = useState(false);
  const [isRefreshing, setIsRefreshing] = useState(false);
  const [isBusy, run] = useBusy();

  // The account menu leads here too, maybe before anything was loaded.
  const { isLoading, reload } = useFirstLoad(methods === undefined, fetchVisitorPaymentMethods);

  // Methods in other states are left out of the list. While nothing is loaded this is an empty
  // array, which hides the edit icon as well.
  const listed = methods?.filter((method) => isActive(method) || isSuspended(method)) ?? [];
  // Editing needs at least one listed method and no ongoing stay.
  const canEdit = listed.length > 0 && !isParked;

  // Runs when the gate's own check has been passed. Whether editing is allowed is asked here too,
  // so passing the check does not open edit mode during a stay; the panel is closed either way.
  const gate = useVerificationGate((close) => {
    if (canEdit) setIsEditing(true);
    close();
  });

  // Without a signed-in user the press does nothing. Leaving edit mode needs no check, while
  // entering it waits for the biometric one; if that is not passed, edit mode is not opened here
  // and can still be opened through the gate's callback.
  const onEditPress = async () => {
    if (!isSignedIn) return;
    if (isEditing) setIsEditing(!canEdit);
    else if ((await gate.handleBiometricAuth()) && canEdit) setIsEditing(true);
  };

  // A suspended method only brings up the message about reactivating it, even during a stay. For
  // the others the default can't be changed while parked, and the press then has no effect.
  const onCheckBoxPress = (uuid: string, state: VisitorPaymentMethod['state']) => {
    if (state === PaymentMethodState.SUSPENDED) dispatch(showReactivateMessage());
    else if (!isParked) void run(() => dispatch(chooseDefaultMethod(uuid)));
  };

  const refresh = () => {
    setIsRefreshing(true);
    void dispatch(fetchVisitorPaymentMethods());
    setIsRefreshing(false);
  };

  const title = text('smart_parking_dashboard_screen_option_paymen_method');
  // Returns only after all hooks have run, since React needs the same hooks in the same order at
  // each render. The code panel replaces the whole screen, while the state kept here survives
  // beneath it.
  if (gate.isAskingForCode) return <VerificationPanel gate={gate} title={title} />;

  // The middle part depends on the load: undefined methods with no load running give the retry
  // view, loaded ones the list, even when it is empty. MB WAY is offered only when no stored
  // method has that type, and this looks at all methods rather than the listed ones: one that is
  // hidden for its state still counts. The cover comes last so that it is drawn above the rest.
  return (
    <View style={styles.screen}>
      <ScreenStatusBar />
      <HeaderBar
        onIconPress={() => void onEditPress()}
        rightIcon={listed.length > 0 ? Images.icEditOutline : undefined}
        title={title}
      />
      <View style={styles.list}>
        {!methods && !isLoading && <NothingToShow onRetry={reload} reason="notLoaded" />}
        {methods && (
          <FlatList
            contentContainerStyle={styles.content}
            data={listed}
            keyExtractor={({ uuid }) => uuid}
            ListEmptyComponent={
              <EmptyListItem
                icon={Images.icCreditCardOff}
                subtitle={text('smart_parking_payment_method_screen_warning_description')}
                title={text('smart_parking_payment_method_screen_warning_title')}
              />
            }
            ListHeaderComponent={isParked ? <ParkedWarning /> : null}
            onRefresh={refresh}
            refreshing={isRefreshing}
            renderItem={({ item }) => (
              <PaymentMethodItem
                edit={isEditing && !isSuspended(item)}
                item={item}
                onCheckBoxPress={onCheckBoxPress}
                onTrashIconPress={(uuid) => void run(() => dispatch(deleteMethod(uuid)))}
                reactivate={isSuspended(item)}
              />
            )}
          />
        )}
        <Loading animateShowing={false} show={isLoading} style={[loadingPlaceholderStyle, styles.loading]} />
      </View>
      <View style={[styles.footer, { paddingBottom: bottom + 10 }]}>
        <AddPaymentMethodItem
          mbwayPaymentMethod={!methods?.some(({ payment_method_type: type }) => type === PaymentMethodType.MBWAY)}
          onAddCreditCardPress={() => void run(() => dispatch(addCard()))}
          onAddMBWayPress={navigateSmartParkingAddPayment}
        />
      </View>
      <BusyCover isBusy={isBusy} />
    </View>
  );
};

/**
 * Stands at the head of the list during an ongoing stay and explains why editing and choosing are
 * held back.
 */
const ParkedWarning = () => {
  const text = useText();
  return (
    <View style={styles.warning}>
      <AppImage source={Images.icInfo} style={styles.warningIcon} tintColor={Colors.gray100} />
      <AppText style={styles.warningText}>
        {text('smart_parking_payment_method_screen_active_parking_warning_label')}
      </AppText>
    </View>
  );
};

export default SmartParkingPaymentMethodScreen;

/**
 * The growing content lets the empty message use the full height of the list, and the flexible
 * warning text wraps beside its icon instead of running out of the box.
 */
const styles = StyleSheet.create({
  screen: { flex: 1, backgroundColor: ScreenColors.main },
  list: { flex: 1 },
  loading: { backgroundColor: ScreenColors.main },
  content: { flexGrow: 1, gap: gaps.near, padding: SIDE_MARGIN },
  footer: { paddingTop: 10, paddingHorizontal: SIDE_MARGIN },
  warning: {
    flexDirection: 'row',
    alignItems: 'center',
    gap: gaps.near,
    padding: gaps.normal,
    borderRadius: 12,
    backgroundColor: Colors.yellow20,
  },
  warningIcon: { width: 24, height: 24 },
  warningText: { ...textStyles.label, flex: 1 },
});
