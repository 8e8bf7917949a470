/*
 * Shows the running stay: the time since it began, a discount button if the configuration asks for
 * one, and a box with the number plate, billing profile and payment method. The data come from the
 * store, and the screen loads none of it itself. When the store has no ongoing session and the
 * screen has focus, it gives way to the dashboard. The ticking clock is a component of its own
 * below.
 */
import { useRoute } from '@react-navigation/native';
import { useEffect } from 'react';
import { ScrollView, StyleSheet, View } from 'react-native';
import { useSafeAreaInsets } from 'react-native-safe-area-context';

import { AppImage } from '@/components/image/AppImage';
import { HeaderBar } from '@/components/screen/HeaderBar';
import { ScreenStatusBar } from '@/components/screen/ScreenStatusBar';
import { useHasFocus } from '@/components/screen/useHasFocus';
import { AppText } from '@/components/text/AppText';
import { ActiveParkingTimer } from '@/components/timer/ActiveParkingTimer';
import { Colors, ScreenColors } from '@/constants/Colors';
import { Images } from '@/constants/Images';
import { gaps } from '@/constants/spacing';
import { textStyles } from '@/constants/textStyles';
import { navigateSmartParkingDashboard, navigateSmartParkingReadDiscountCodeCamera } from '@/navigation/navigate';
import { navigationService } from '@/navigation/navigationService';
import { useScreenParams } from '@/navigation/useScreenParams';
import { useNow } from '@/services/useNow';
import { useText } from '@/services/useText';
import { ConfigSelectors } from '@/store/config/configSlice';
import { useAppDispatch, useAppSelector } from '@/store/hooks';
import { PaymentMethodType, ProfileType } from '@/store/quva/paymentTypes';
import { QUVASelectors } from '@/store/quva/quvaSlice';
import type { ParkingSession } from '@/store/smartParking/parkingRecords';
import { SmartParkingSelectors } from '@/store/smartParking/smartParkingSlice';

import { ActiveParkingDiscountButton } from '../components/ActiveParkingDiscountButton';
import { ActiveParkingInfoBox } from '../components/ActiveParkingInfoBox';
import { useBusy } from '../components/useBusy';
import { getElapsed } from '../services/parkingClock';
import { changeBillingProfile } from '../store/changeBillingProfile';

/** The stay of a car that is in the car park now. */
const SmartParkingActiveParkingScreen = () => {
  const { discountApplied } = useScreenParams<'SmartParkingActiveParking'>();
  const { key: routeKey } = useRoute();
  const dispatch = useAppDispatch();
  const text = useText();
  const { top, bottom } = useSafeAreaInsets();
  const hasFocus = useHasFocus();
  const session = useAppSelector(QUVASelectors.visitorOngoingParking);
  // Needed here only for their number: with no profiles or just one there is nothing to change to,
  // so the button in the info box stays off.
  const profiles = useAppSelector(SmartParkingSelectors.billingData);
  // Undefined as long as there are no methods in the store, which works like false: the info box
  // then gets an empty payment method instead of a label.
  const hasDefaultMethod = useAppSelector(SmartParkingSelectors.paymentMethods)?.some((method) => method.default);
  // Compared with true itself, so that a missing configuration or a missing flag hides the button.
  const hasDiscounts = useAppSelector(ConfigSelectors.footfallConfig)?.show_smart_parking_discount_button === true;
  const [, run] = useBusy();

  // Runs again whenever focus or session changes. A stay that ends under another screen is
  // therefore acted on when the visitor returns, not lost.
  useEffect(() => {
    // Whoever reads a code or looks at the card meanwhile is left there until they come back.
    if (!hasFocus || session) return;
    // The dashboard is opened first, and this route is then closed by its key, because by that
    // time it need not be the one on top any more.
    navigateSmartParkingDashboard({});
    // The way back from there would lead here, and from here to the dashboard again.
    navigationService.close(routeKey);
  }, [hasFocus, routeKey, session]);

  const method = session?.paymentMethod;
  // Whatever is not MB WAY is called a credit card, a missing method included. A further type of
  // method would need a case here, or it would be shown under the wrong name.
  const methodKey =
    method?.payment_method_type === PaymentMethodType.MBWAY
      ? 'smart_parking_dashboard_modal_payment_mbway'
      : 'smart_parking_register_data_screen_credit_card';
  // The same pattern: only PERSONAL is told apart, and a session without a billing profile reads
  // as business.
  const profileKey =
    session?.billingProfile?.profileType === ProfileType.PERSONAL
      ? 'smart_parking_register_data_screen_billing_data_type_personal'
      : 'smart_parking_register_data_screen_billing_data_type_business';

  return (
    <View style={styles.screen}>
      <ScreenStatusBar backgroundColor={Colors.yellow20} />
      <ScrollView bounces={false} contentContainerStyle={{ paddingBottom: bottom + gaps.wide }}>
        <View style={[styles.ellipse, { top: top - 260 }]} />
        <HeaderBar backgroundColor={Colors.transparent} style={styles.header} />
        <View style={styles.circle}>
          <AppImage source={Images.icCar} style={styles.car} tintColor={Colors.gray100} />
        </View>
        <AppText accessibilityRole="header" style={styles.label}>
          {text('smart_parking_active_parking_label')}
        </AppText>
        <Clock session={session} />
        {hasDiscounts && (
          <View style={styles.discount}>
            <ActiveParkingDiscountButton
              discountApplied={discountApplied}
              onReadDiscountButtonPress={navigateSmartParkingReadDiscountCodeCamera}
            />
          </View>
        )}
        {session && (
          <View style={[styles.info, { marginTop: hasDiscounts ? 20 : 40 }]}>
            <ActiveParkingInfoBox
              billingProfile={text(profileKey)}
              changeButtonEnable={(profiles?.length ?? 0) > 1}
              displayHint={String(method?.display_hints?.display_name ?? '')}
              numberPlate={session.licensePlate}
              onChangeButtonPress={() => void run(() => dispatch(changeBillingProfile()))}
              paymentMethod={hasDefaultMethod ? text(methodKey) : ''}
            />
          </View>
        )}
      </ScrollView>
    </View>
  );
};

/**
 * Fills up but never cuts: 5 becomes "05", while 125 hours stay "125".
 */
const twoDigits = (number: number) => String(number).padStart(2, '0');

/** Apart from the screen, which would otherwise draw itself every second. */
const Clock = ({ session }: { session: ParkingSession | null }) => {
  const now = useNow(1000);
  // Worked out anew from the current time at each tick rather than counted up, so a late or
  // skipped tick leaves no lasting error. Between the end of a session and the move to the
  // dashboard there is none to pass on, so getElapsed has to cope with an empty object.
  const { hours, minutes, seconds } = getElapsed(session ?? {}, now);
  return <ActiveParkingTimer hours={twoDigits(hours)} minutes={twoDigits(minutes)} seconds={twoDigits(seconds)} />;
};

export default SmartParkingActiveParkingScreen;

/**
 * The ellipse is half as wide again as the screen, and only its lower part is seen. It starts at
 * top - 260 and is 400 high, so its edge lies 140 below the safe area: with an inset of 47 it runs
 * from -213 to 187. Changing the height or the 260 alone moves that edge.
 */
const styles = StyleSheet.create({
  screen: { flex: 1, backgroundColor: ScreenColors.main },
  ellipse: {
    position: 'absolute',
    right: '-25%',
    left: '-25%',
    height: 400,
    borderBottomLeftRadius: 300,
    borderBottomRightRadius: 300,
    backgroundColor: Colors.yellow20,
  },
  header: { borderBottomWidth: 0 },
  circle: {
    width: 70,
    height: 70,
    alignItems: 'center',
    justifyContent: 'center',
    alignSelf: 'center',
    marginTop: 40,
    borderRadius: 35,
    backgroundColor: Colors.yellow50,
  },
  car: { width: 36, height: 36 },
  label: { ...textStyles.sectionTitle, marginTop: gaps.normal, textAlign: 'center' },
  discount: { marginTop: gaps.wide, marginHorizontal: 16 },
  info: { alignItems: 'center' },
});
