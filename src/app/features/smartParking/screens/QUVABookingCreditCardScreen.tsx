/*
 * Shows the wait while a parking session is charged to a card. The route parameters go whole into
 * useSessionPayment, which sends the charge once the screen is mounted and gives back the check
 * and the endings. usePaymentWait follows these within the time limit, and ParkingPaymentWait
 * draws where things stand. Cancelling hands the same parameters to endFlow.
 */
import { StyleSheet } from 'react-native';

import { usePaymentWait } from '@/components/payment/usePaymentWait';
import { AppText } from '@/components/text/AppText';
import { Images } from '@/constants/Images';
import { textStyles } from '@/constants/textStyles';
import { useScreenParams } from '@/navigation/useScreenParams';
import { useText } from '@/services/useText';
import { ConfigSelectors } from '@/store/config/configSlice';
import { useAppDispatch, useAppSelector } from '@/store/hooks';

import { ParkingPaymentWait } from '../components/ParkingPaymentWait';
import { useSessionPayment } from '../components/useSessionPayment';
import { endFlow } from '../store/endFlow';

/**
 * In seconds, so five minutes. The wait and its drawing both take it from here, as they must agree
 * on the full length.
 */
const total = 300;

const failureKeys = {
  title: 'quva_booking_credit_card_screen_error_title',
  description: 'quva_booking_credit_card_screen_error_description',
  again: 'quva_booking_credit_card_screen_error_button_label',
  otherMethod: 'quva_booking_credit_card_screen_error_second_button_label',
};

/** Pays a stay in the car park by card. */
const QUVABookingCreditCardScreen = () => {
  const params = useScreenParams<'QUVABookingCreditCard'>();
  const dispatch = useAppDispatch();
  const text = useText();
  const { action_color: actionColor } = useAppSelector(ConfigSelectors.themeConfig);
  // The route has no isWanted, so its default of true holds. Without a paymentMethodResponse
  // nothing is charged, and the check answers 'open' until the time is up.
  const wait = usePaymentWait({ seconds: total, ...useSessionPayment({ ...params, failureKeys }) });

  return (
    <ParkingPaymentWait
      cancelColor={actionColor}
      onCancel={() => dispatch(endFlow(params))}
      picture={Images.icCreditCard}
      pictureSize={styles.picture}
      title={text('quva_booking_form_screen_payment_method_credit_card_label')}
      total={total}
      wait={wait}
    >
      <AppText style={styles.description}>{text('smart_parking_credit_card_description_label')}</AppText>
    </ParkingPaymentWait>
  );
};

export default QUVABookingCreditCardScreen;

const styles = StyleSheet.create({
  picture: { width: 70, height: 70 },
  description: { ...textStyles.lead, textAlign: 'center' },
});
