import { StyleSheet, View } from 'react-native';

import { AppText } from '@/components/text/AppText';
import { Colors } from '@/constants/Colors';
import { textStyles } from '@/constants/textStyles';
import { useText } from '@/services/useText';

/** Tells what comes next when a card is chosen; `retryPayment`: a stay is charged to it at once. */
export const CreditCardMessageItem = ({ retryPayment }: { retryPayment: boolean }) => {
  const text = useText();
  return (
    <View style={styles.banner}>
      <AppText style={styles.message}>
        {text(retryPayment ? 'smart_parking_credit_card_retry_payment_message' : 'smart_parking_credit_card_message')}
      </AppText>
    </View>
  );
};

const styles = StyleSheet.create({
  banner: { padding: 16, borderRadius: 12, backgroundColor: Colors.pink10 },
  message: { ...textStyles.label, color: Colors.gray90 },
});
