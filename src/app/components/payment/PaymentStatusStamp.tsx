/*
 * Looks up a payment state in a fixed table and draws a pill with the label and colours found
 * there. A state that the table lacks gets the free stamp, so a pill is drawn whatever comes in.
 * The table holds keys, not words; the text is fetched at each render.
 */
import { StyleSheet, View, type StyleProp, type ViewStyle } from 'react-native';

import { AppText } from '@/components/text/AppText';
import { Colors } from '@/constants/Colors';
import { fonts } from '@/constants/fonts';
import { textStyles } from '@/constants/textStyles';
import { useText } from '@/services/useText';
import { PaymentState } from '@/store/quva/paymentTypes';

interface Stamp {
  labelKey: string;
  color: string;
  backgroundColor: string;
}

/**
 * Has the colours of the paid stamp, so only the label tells the two apart.
 */
const freeStamp: Stamp = {
  labelKey: 'booking_service_list_item_free_label',
  color: Colors.gray80,
  backgroundColor: Colors.green20,
};

/**
 * Keyed by `unknown` so that `get` accepts any string, null or undefined without a cast; null, for
 * example, simply misses.
 */
const stamps = new Map<unknown, Stamp>([
  [
    PaymentState.PAID,
    { labelKey: 'smart_parking_payment_state_paid', color: Colors.gray80, backgroundColor: Colors.green20 },
  ],
  [
    PaymentState.PENDING,
    { labelKey: 'smart_parking_payment_state_pending', color: Colors.white1, backgroundColor: Colors.yellow50 },
  ],
  [
    PaymentState.FAILED,
    { labelKey: 'smart_parking_payment_state_failed', color: Colors.pink80, backgroundColor: Colors.pink20 },
  ],
  [
    PaymentState.REFUNDED,
    { labelKey: 'smart_parking_payment_state_refunded', color: Colors.gray80, backgroundColor: Colors.gray20 },
  ],
]);

interface PaymentStatusStampProps {
  /** Any state without a stamp of its own counts as free. */
  state?: PaymentState | string | null;
  /**
   * Goes to the outer row: it can place the pill but not recolour it.
   */
  style?: StyleProp<ViewStyle>;
}

/** A pill that names the state of a payment. */
export const PaymentStatusStamp = ({ state, style }: PaymentStatusStampProps) => {
  const text = useText();
  const { labelKey, color, backgroundColor } = stamps.get(state) ?? freeStamp;
  return (
    <View style={[styles.row, style]}>
      <View style={[styles.pill, { backgroundColor }]}>
        <AppText numberOfLines={1} style={[styles.label, { color }]}>
          {text(labelKey)}
        </AppText>
      </View>
    </View>
  );
};

/**
 * In a row the pill is as wide as its label; in a column it would stretch.
 */
const styles = StyleSheet.create({
  row: { flexDirection: 'row' },
  pill: { minHeight: 24, justifyContent: 'center', paddingHorizontal: 12, borderRadius: 12 },
  label: { ...textStyles.caption, ...fonts.lato.medium },
});
