/*
 * Keeps the visitor company while a payment is pending, showing a countdown, the phone number in
 * use and what to do in MB WAY. The waiting itself is left to a hook, which supplies the minutes
 * and seconds and closes the sheet through onCancelPress when it ends. A free booking goes through
 * the same wait but sees only a spinner. On mounting, the page reports that it is shown and takes
 * over the focus.
 */
import { useContext, useEffect, useEffectEvent, useRef } from 'react';
import { StyleSheet, View } from 'react-native';

import { FormInput } from '@/components/form/borderedField';
import { AppImage } from '@/components/image/AppImage';
import { Loading } from '@/components/loading/Loading';
import { HeadingsContext } from '@/components/overlay/headings';
import { AppText } from '@/components/text/AppText';
import { ActiveParkingTimer } from '@/components/timer/ActiveParkingTimer';
import { ScreenColors } from '@/constants/Colors';
import type { Country } from '@/constants/Countries';
import { Images } from '@/constants/Images';
import { gaps } from '@/constants/spacing';
import { textStyles } from '@/constants/textStyles';
import type { NavigationCallbackParams } from '@/navigation/navigationCallback';
import { focus } from '@/platform/focus';
import { useText } from '@/services/useText';
import type { QUVAConfigType } from '@/store/config/configTypes';

import { useBookingPaymentWait } from './useBookingPaymentWait';

interface QUVABookingMBWayFormProps {
  /** Closes the payment sheet. */
  onCancelPress: () => void;
  /**
   * Called after the first render is on screen, not again when the parent passes a new function.
   */
  onShow: () => void;
  quvaConfigType?: QUVAConfigType;
  bookingId: string;
  bookingName?: string;
  /** Nothing to approve: the confirmation only has to arrive. */
  isFree: boolean;
  /**
   * Display only: the field that shows it is not editable and has no change callback.
   */
  mbWayPhone: string;
  selectedCountry?: Country;
  navigationCallbackParams: NavigationCallbackParams;
}

/** The page of the payment sheet that waits for the visitor's approval in MB WAY. */
export const QUVABookingMBWayForm = ({
  onCancelPress,
  onShow,
  isFree,
  mbWayPhone,
  selectedCountry,
  ...booking
}: QUVABookingMBWayFormProps) => {
  const text = useText();
  const headings = useContext(HeadingsContext);
  // Stays null for a free booking, since the spinner's branch does not attach it; focus.enter then
  // receives null.
  const page = useRef<View>(null);
  // Stands before the branch for free bookings, so they are waited for as well. The rest props
  // hand over quvaConfigType, bookingId, bookingName and navigationCallbackParams; a prop added to
  // the interface and not taken out above would reach the hook too.
  const { minutes, seconds } = useBookingPaymentWait({
    ...booking,
    navigationCallbackKey: 'QUVA',
    onEnd: onCancelPress,
  });

  // The effect event reads the latest onShow, so the effect below can keep an empty dependency
  // list. With onShow as a dependency, each new function from the parent would report the page as
  // shown again.
  const tellShown = useEffectEvent(onShow);
  useEffect(() => tellShown(), []);
  // The button that had the focus has gone with the form before.
  useEffect(() => focus.enter(page.current, headings?.getTitle()?.text?.current), [headings]);

  // Has to come after all the hooks, or their order would change if isFree did.
  if (isFree) {
    return (
      <View style={styles.spinner}>
        <Loading handleAndroidBackPress={false} show style={styles.spinnerGround} />
      </View>
    );
  }
  return (
    <View ref={page} style={styles.page}>
      <AppImage source={Images.imgMBWay} style={styles.logo} />
      <ActiveParkingTimer minutes={minutes} seconds={seconds} />
      <AppText accessibilityRole="header" style={styles.title}>
        {text('quva_booking_mb_way_screen_title_label')}
      </AppText>
      <AppText style={styles.text}>{text('quva_booking_mb_way_screen_description_1_label')}</AppText>
      <FormInput
        countryCode={selectedCountry}
        editable={false}
        hint={text('login_screen_mobile_number_input_hint')}
        style={styles.phone}
        value={mbWayPhone}
      />
      <AppText style={styles.text}>{text('quva_booking_mb_way_screen_description_2_label')}</AppText>
    </View>
  );
};

/**
 * The spinner's ground is positioned absolutely and adds no height to its parent, so the fixed 240
 * is what gives the sheet room for it.
 */
const styles = StyleSheet.create({
  spinner: { height: 240 },
  spinnerGround: {
    ...StyleSheet.absoluteFill,
    alignItems: 'center',
    justifyContent: 'center',
    backgroundColor: ScreenColors.main,
  },
  page: { alignItems: 'center', gap: gaps.normal, paddingBottom: gaps.normal },
  logo: { width: 56, height: 67 },
  title: { ...textStyles.heading, textAlign: 'center' },
  text: { ...textStyles.body, textAlign: 'center' },
  phone: { alignSelf: 'stretch' },
});
