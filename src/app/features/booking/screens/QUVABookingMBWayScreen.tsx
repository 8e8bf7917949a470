/*
 * Shows which phone has to approve the payment and how much of the time for it has passed. The
 * booking part of the route's parameters goes to useBookingPaymentWait, which gives back the time
 * that remains; this screen only draws it, as figures and as a ring. It has no button, and the
 * back key of Android is swallowed while it is open.
 */
import { StyleSheet, View } from 'react-native';

import { AppImage } from '@/components/image/AppImage';
import { PaymentWaitRing } from '@/components/payment/PaymentWaitRing';
import { AndroidBackHandlerWithNavigationListener } from '@/components/screen/AndroidBackHandlerWithNavigationListener';
import { ScreenStatusBar } from '@/components/screen/ScreenStatusBar';
import { AppText } from '@/components/text/AppText';
import { Colors } from '@/constants/Colors';
import { Images } from '@/constants/Images';
import { gaps, SIDE_MARGIN } from '@/constants/spacing';
import { textStyles } from '@/constants/textStyles';
import { useScreenParams } from '@/navigation/useScreenParams';
import { useText } from '@/services/useText';
import { ConfigSelectors } from '@/store/config/configSlice';
import { useAppSelector } from '@/store/hooks';

import { PAYMENT_SECONDS, useBookingPaymentWait } from '../components/useBookingPaymentWait';

/** Waits for the approval in MB WAY of a booking that the older form has made. */
const QUVABookingMBWayScreen = () => {
  // The phone is only displayed, so it is split off; the booking id, the kind and the callback go
  // to the hook together.
  const { phone, ...booking } = useScreenParams<'QUVABookingMBWay'>();
  const text = useText();
  const actionColor = useAppSelector((state) => ConfigSelectors.themeConfig(state).action_color);
  const { remaining, minutes, seconds } = useBookingPaymentWait(booking);

  // The ring takes the share that has passed, not the one that is left: with all of
  // PAYMENT_SECONDS remaining it is 0, with a quarter remaining 0.75, at the end 1. Returning true
  // from onBackPress tells Android that the press was handled, so the visitor does not leave a
  // payment that is still open.
  return (
    <View style={styles.screen}>
      <ScreenStatusBar backgroundColor={Colors.alabaster} />
      <AndroidBackHandlerWithNavigationListener onBackPress={() => true} />
      <AppImage source={Images.imgMBWay} style={styles.logo} />
      <PaymentWaitRing
        color={actionColor}
        minutes={minutes}
        passedColor={Colors.alto2}
        seconds={seconds}
        share={1 - remaining / PAYMENT_SECONDS}
        size={115}
      />
      <AppText style={styles.text}>{text('quva_booking_mb_way_screen_description_1_label')}</AppText>
      <AppText style={styles.phone}>{phone}</AppText>
      <AppText style={styles.text}>{text('quva_booking_mb_way_screen_description_2_label')}</AppText>
    </View>
  );
};

const styles = StyleSheet.create({
  screen: {
    flex: 1,
    alignItems: 'center',
    justifyContent: 'center',
    gap: gaps.wide,
    paddingHorizontal: SIDE_MARGIN,
    backgroundColor: Colors.alabaster,
  },
  logo: { width: 56, height: 67 },
  text: { ...textStyles.lead, textAlign: 'center' },
  phone: { ...textStyles.notice, textAlign: 'center' },
});

export default QUVABookingMBWayScreen;
