import { StyleSheet, View } from 'react-native';
import QRCode from 'react-native-qrcode-svg';

import { AppText } from '@/components/text/AppText';
import { Colors } from '@/constants/Colors';
import { gaps } from '@/constants/spacing';
import { textStyles } from '@/constants/textStyles';

/** The coupon's code for the shop to read, and to type where it cannot be read. */
export const LoyaltyCouponDetailsQRCode = ({ couponCode }: { couponCode: string }) => (
  <View style={styles.place}>
    {couponCode !== '' && (
      <QRCode backgroundColor={Colors.alabaster} color={Colors.mineShaft1} size={180} value={couponCode} />
    )}
    <AppText selectable style={styles.code}>
      {couponCode}
    </AppText>
  </View>
);

const styles = StyleSheet.create({
  place: { alignItems: 'center', gap: gaps.near },
  code: { ...textStyles.subject, textAlign: 'center' },
});
