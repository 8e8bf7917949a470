import { useState } from 'react';
import { StyleSheet, View } from 'react-native';
import { useSafeAreaInsets } from 'react-native-safe-area-context';

import { MainButton } from '@/components/buttons/MainButton';
import { AppImage } from '@/components/image/AppImage';
import { AppText } from '@/components/text/AppText';
import { Colors, ScreenColors } from '@/constants/Colors';
import { fonts } from '@/constants/fonts';
import { Images } from '@/constants/Images';
import { gaps, SIDE_MARGIN } from '@/constants/spacing';
import { textStyles } from '@/constants/textStyles';
import { useText } from '@/services/useText';
import { PaymentState } from '@/store/quva/paymentTypes';
import type { ParkingSession } from '@/store/smartParking/parkingRecords';

import { BusyCover } from './BusyCover';
import { useBusy } from './useBusy';

interface RemoveAdhesionProps {
  onClosePress: () => void;
  /** True while a car is parked. */
  hasActiveServices: boolean;
  finishedParkingSessions: ParkingSession[];
  deleteAllData: () => Promise<unknown>;
}

const openStates: (string | undefined)[] = [
  PaymentState.PENDING,
  PaymentState.FAILED,
  PaymentState.PENDING_REFOUND,
  PaymentState.CANCELED,
];

const views = {
  normal: {
    picture: Images.icReport,
    color: Colors.yellow50,
    title: 'smart_parking_remove_adhesion_title',
    texts: ['smart_parking_remove_adhesion_subtitle1', 'smart_parking_remove_adhesion_subtitle2'],
    buttons: ['smart_parking_remove_adhesion_button_label1', 'smart_parking_remove_adhesion_button_label2'],
  },
  refused: {
    picture: Images.icDanger,
    color: Colors.pink60,
    title: 'smart_parking_remove_adhesion_title_error',
    texts: ['smart_parking_remove_adhesion_subtitle_error1', 'smart_parking_remove_adhesion_subtitle_error2'],
    buttons: ['smart_parking_remove_adhesion_button_error_label1', 'smart_parking_remove_adhesion_button_error_label2'],
  },
};

/** Asks once more before a visitor leaves smart parking, which takes that everything is paid. */
export const RemoveAdhesion = ({
  onClosePress,
  hasActiveServices,
  finishedParkingSessions,
  deleteAllData,
}: RemoveAdhesionProps) => {
  const text = useText();
  const { bottom } = useSafeAreaInsets();
  const [isRefused, setIsRefused] = useState(false);
  const [isBusy, run] = useBusy();
  const isPaymentPending = finishedParkingSessions.some(({ payment }) => openStates.includes(payment?.state));
  const view = isRefused ? views.refused : views.normal;

  const deleteData = () => {
    if (hasActiveServices || isPaymentPending) setIsRefused(true);
    else void run(deleteAllData);
  };

  return (
    <View style={[styles.sheet, { paddingBottom: bottom + gaps.normal }]}>
      <AppImage source={view.picture} style={styles.picture} tintColor={view.color} />
      <AppText accessibilityRole="header" style={styles.title}>
        {text(view.title)}
      </AppText>
      <View style={styles.texts}>
        <AppText style={styles.text}>{text(view.texts[0])}</AppText>
        <AppText style={[styles.text, fonts.lato.bold]}>{text(view.texts[1])}</AppText>
      </View>
      <MainButton label={text(view.buttons[0])} onPress={deleteData} style={styles.button} />
      <MainButton label={text(view.buttons[1])} look="outlined" onPress={onClosePress} style={styles.button} />
      <BusyCover isBusy={isBusy} />
    </View>
  );
};

const styles = StyleSheet.create({
  sheet: {
    alignItems: 'center',
    gap: gaps.normal,
    paddingTop: gaps.normal,
    paddingHorizontal: SIDE_MARGIN,
    backgroundColor: ScreenColors.main,
  },
  picture: { width: 72, height: 72 },
  title: { ...textStyles.heading, textAlign: 'center' },
  texts: { marginBottom: gaps.tight },
  text: { ...textStyles.lead, textAlign: 'center' },
  button: { alignSelf: 'stretch', height: 48 },
});
