/*
 * Sums up the payment of a booking: the method, a field for a coupon and the total after discount.
 * The coupon's text, its error and the discount all come from the parent, which hears of each edit
 * and of the moment the field is left. Only the subtraction for the total is done here.
 */
import { StyleSheet, View } from 'react-native';

import { FormInput } from '@/components/form/borderedField';
import { AppText } from '@/components/text/AppText';
import { Colors } from '@/constants/Colors';
import { fonts } from '@/constants/fonts';
import { textStyles } from '@/constants/textStyles';
import { useText } from '@/services/useText';

import { QUVABookingFormCard } from './QUVABookingFormCard';

interface QUVABookingFormPriceCardProps {
  /**
   * Undefined leaves the total blank. The check is against undefined and not for truthiness, so a
   * price of 0 still reads "€ 0".
   */
  price?: number;
  /**
   * An amount in the same unit as the price, not a percentage: 25 with a discount of 5 shows "€
   * 20". Without one, 0 is taken off.
   */
  discount?: number;
  couponCode: string;
  onCouponCodeChange: (code: string) => void;
  /**
   * Anything but undefined marks the field as invalid, so the owner must reset it to undefined to
   * clear the error.
   */
  couponCodeErrorHint?: string;
  /**
   * Tells the owner that the visitor has left the field, which spares it from acting on a
   * half-typed code at each onCouponCodeChange.
   */
  onCouponCodeInputBlur: () => void;
}

/** What a booking costs, and the coupon that may pay it. */
export const QUVABookingFormPriceCard = ({
  price,
  discount,
  couponCode,
  onCouponCodeChange,
  couponCodeErrorHint,
  onCouponCodeInputBlur,
}: QUVABookingFormPriceCardProps) => {
  const text = useText();
  return (
    <QUVABookingFormCard style={styles.card}>
      <AppText numberOfLines={2} style={styles.heading}>
        {text('quva_booking_details_screen_book_your_spot_label')}
      </AppText>
      <View style={styles.rule} />
      <View>
        <AppText style={textStyles.caption}>{text('quva_booking_details_screen_payment_method_label')}</AppText>
        <AppText style={textStyles.name}>{text('quva_booking_form_screen_payment_method_mb_way_label')}</AppText>
      </View>
      <View style={styles.rule} />
      <FormInput
        autoCapitalize="none"
        errorText={couponCodeErrorHint}
        hint={text('quva_booking_details_screen_insert_cupon_label')}
        isInvalid={couponCodeErrorHint !== undefined}
        onBlur={onCouponCodeInputBlur}
        onChangeText={onCouponCodeChange}
        value={couponCode}
      />
      <View style={styles.rule} />
      <View style={styles.total}>
        <AppText style={styles.warning}>{text('quva_booking_details_screen_warning_label')}</AppText>
        <View>
          <AppText style={textStyles.caption}>{text('quva_booking_details_screen_total_label')}</AppText>
          <AppText style={styles.amount}>{price !== undefined && `€ ${price - (discount ?? 0)}`}</AppText>
        </View>
      </View>
    </QUVABookingFormCard>
  );
};

/**
 * The minimum width and height of the amount keep its place while the price is still unknown, so
 * the card does not jump when it arrives.
 */
const styles = StyleSheet.create({
  card: { gap: 16 },
  heading: { ...fonts.lato.medium, fontSize: 18, color: Colors.gray100 },
  rule: { height: 1, backgroundColor: Colors.gray20 },
  total: { flexDirection: 'row', alignItems: 'center', gap: 16 },
  warning: { ...textStyles.caption, flex: 1 },
  amount: { ...fonts.lato.bold, minWidth: 56, minHeight: 26, fontSize: 20, lineHeight: 26, color: Colors.gray100 },
});
