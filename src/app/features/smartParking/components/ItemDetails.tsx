/*
 * Shows one stay in a sheet: title and payment stamp, then car and facts, then either the price or
 * a button to pay. Which of the two appears hangs on `isPaymentPending`, worked out from the
 * payment state, so they never show together. The texts come from the same describing functions as
 * the tiles of the history, which keeps both in step. Paying isn't done here: the button passes
 * the session and its uuid to `onPayment`.
 */
import { type ImageRequireSource, StyleSheet, View } from 'react-native';
import { useSafeAreaInsets } from 'react-native-safe-area-context';

import { MainButton } from '@/components/buttons/MainButton';
import { AppImage } from '@/components/image/AppImage';
import { PaymentStatusStamp } from '@/components/payment/PaymentStatusStamp';
import { AppText } from '@/components/text/AppText';
import { speakPrices, SpokenAsOne } from '@/components/text/SpokenAsOne';
import { Colors, ScreenColors } from '@/constants/Colors';
import { Images } from '@/constants/Images';
import { gaps, SIDE_MARGIN } from '@/constants/spacing';
import { textStyles } from '@/constants/textStyles';
import { useText } from '@/services/useText';
import { PaymentMethodType, PaymentState, ProfileType } from '@/store/quva/paymentTypes';
import type { ParkingSession } from '@/store/smartParking/parkingRecords';

import { describeAmount, describeDay, describeDuration, describeFullPrice } from '../services/sessionTexts';
import { CarCircle, PlatePill } from './carParts';

interface ItemDetailsProps {
  /**
   * May be missing, for instance before a stay has been picked; nothing is drawn then.
   */
  item?: ParkingSession;
  onPayment: (parkingSessionUuid: string, session: ParkingSession) => void;
}

/**
 * The key type admits undefined, so a stay without a billing profile can be looked up too. It
 * finds nothing, and the row for the profile is left out.
 */
const profileKeys = new Map<string | undefined, string>([
  [ProfileType.PERSONAL, 'smart_parking_register_data_screen_billing_data_type_personal'],
  [ProfileType.BUSINESS, 'smart_parking_register_data_screen_billing_data_type_business'],
]);

/**
 * A pending payment isn't in this list, so it gets no button here, although `FilterBox` gives it
 * the look of a failed one.
 */
const unpaidStates: (string | undefined)[] = [PaymentState.CANCELED, PaymentState.FAILED];

/** All about a stay that is over; one that could not be charged can be paid from here. */
export const ItemDetails = ({ item, onPayment }: ItemDetailsProps) => {
  const text = useText();
  const { bottom } = useSafeAreaInsets();
  // Has to come after the hooks: React needs the same hooks in the same order at each render, and
  // `item` may come and go while this is mounted.
  if (!item) return null;

  const { payment, billingProfile } = item;
  // Steers three places. For CANCELED it is true: the stamp gets FAILED, the price row is hidden
  // and the button appears. For PAID it is false: the stamp gets PAID, and the price shows if the
  // payment has a method. Without a payment it is false as well, and neither price nor button
  // appears.
  const isPaymentPending = unpaidStates.includes(payment?.state);
  const profileKey = profileKeys.get(billingProfile?.profileType);
  const fullPrice = describeFullPrice(item);

  // The price row shows the card icon for a credit card and the MB WAY picture for any other
  // method, so a third kind would need a branch of its own. Its label joins the heading and the
  // price with a comma, to be spoken as one phrase.
  return (
    <View style={[styles.sheet, { paddingBottom: bottom + 10 }]}>
      <View style={styles.titleRow}>
        <AppText accessibilityRole="header" style={styles.title}>
          {text('smart_parking_dashboard_modal_title')}
        </AppText>
        <PaymentStatusStamp state={isPaymentPending ? PaymentState.FAILED : payment?.state} />
      </View>
      <View style={styles.rule} />
      <View style={styles.details}>
        <View style={styles.car}>
          <CarCircle />
          <PlatePill plate={item.licensePlate} />
        </View>
        <View style={styles.facts}>
          <Fact icon={Images.icCalendar} label={describeDay(item)} />
          <Fact icon={Images.icTime} label={describeDuration(item)} />
          {profileKey && <Fact icon={Images.icBusiness} label={text(profileKey)} />}
        </View>
      </View>
      <View style={styles.rule} />
      {payment?.payment_method && !isPaymentPending && (
        <SpokenAsOne
          label={[
            text('smart_parking_dashboard_modal_detail_row_price'),
            fullPrice ? speakPrices(fullPrice, describeAmount(item)) : describeAmount(item),
          ].join(', ')}
          style={styles.priceRow}
        >
          <AppText style={styles.priceLabel}>{text('smart_parking_dashboard_modal_detail_row_price')}</AppText>
          {payment.payment_method.payment_method_type === PaymentMethodType.CREDIT_CARD ? (
            <AppImage source={Images.icCreditCard} style={styles.method} tintColor={Colors.gray100} />
          ) : (
            <AppImage source={Images.imgMBWayAuthorized} style={styles.wideMethod} />
          )}
          {!!fullPrice && <AppText style={styles.fullPrice}>{fullPrice}</AppText>}
          <AppText style={textStyles.subject}>{describeAmount(item)}</AppText>
        </SpokenAsOne>
      )}
      {isPaymentPending && (
        <MainButton
          label={text('smart_parking_dashboard_modal_solve_payment')}
          onPress={() => onPayment(item.uuid, item)}
        />
      )}
    </View>
  );
};

/**
 * Can stand below the component that uses it, since it is needed only at rendering, when the whole
 * module has been evaluated.
 */
const Fact = ({ icon, label }: { icon: ImageRequireSource; label: string }) => (
  <View style={styles.fact}>
    <AppImage source={icon} style={styles.factIcon} tintColor={Colors.gray80} />
    <AppText style={styles.factLabel}>{label}</AppText>
  </View>
);

/**
 * `capitalize` on the facts changes how the words are drawn, not the strings that the describing
 * functions return.
 */
const styles = StyleSheet.create({
  sheet: {
    gap: gaps.normal,
    paddingTop: gaps.tight,
    paddingHorizontal: SIDE_MARGIN,
    backgroundColor: ScreenColors.main,
  },
  titleRow: { flexDirection: 'row', alignItems: 'center', justifyContent: 'space-between' },
  title: textStyles.heading,
  rule: { height: 0, borderTopWidth: 1, borderStyle: 'dashed', borderColor: Colors.gray30 },
  details: { flexDirection: 'row', gap: gaps.wide },
  car: {
    width: 132,
    height: 120,
    alignItems: 'center',
    justifyContent: 'center',
    gap: 10,
    borderRadius: 12,
    backgroundColor: Colors.yellow50,
  },
  facts: { flex: 1, justifyContent: 'space-evenly' },
  fact: { flexDirection: 'row', alignItems: 'center', gap: 12 },
  factIcon: { width: 20, height: 20 },
  factLabel: { ...textStyles.row, flex: 1, textTransform: 'capitalize' },
  priceRow: { flexDirection: 'row', alignItems: 'center', gap: 10 },
  priceLabel: { ...textStyles.subject, flex: 1 },
  method: { width: 28, height: 28 },
  wideMethod: { width: 56, height: 28 },
  fullPrice: { ...textStyles.label, color: Colors.gray50, textDecorationLine: 'line-through' },
});
