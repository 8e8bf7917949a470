/*
 * Shows a centred message that the coupon has been validated, and below it a button that leads
 * back to the screen before.
 */
import { StyleSheet, View } from 'react-native';

import { AppText } from '@/components/text/AppText';
import { gaps } from '@/constants/spacing';
import { textStyles } from '@/constants/textStyles';
import { navigationService } from '@/navigation/navigationService';
import { useText } from '@/services/useText';

import { LoyaltyActionButton } from './LoyaltyActionButton';

/** For a coupon that the shop has taken. */
export const LoyaltyCouponDetailsValidatedView = () => {
  const text = useText();

  // goBack is handed over as a bare function, so it has to work without being called on
  // navigationService.
  return (
    <View style={styles.place}>
      <AppText style={styles.label}>{text('loyalty_coupon_details_screen_validated_label')}</AppText>
      <LoyaltyActionButton
        label={text('loyalty_coupon_details_screen_validated_button')}
        onPress={navigationService.goBack}
      />
    </View>
  );
};

const styles = StyleSheet.create({
  place: { gap: gaps.normal },
  label: { ...textStyles.subject, textAlign: 'center' },
});
