/*
 * Fills the screen while a payment is awaited: a picture, a box with the time left, and a button
 * to cancel. It runs no clock of its own but draws what the caller's `usePaymentWait` returns, so
 * it moves on only when the caller renders it again. Nothing happens here when the time is up;
 * acting on that, as on `onCancel`, is up to the caller. Back presses on Android are swallowed.
 */
import type { ReactNode } from 'react';
import { type ColorValue, type ImageRequireSource, ScrollView, StyleSheet, View } from 'react-native';
import { useSafeAreaInsets } from 'react-native-safe-area-context';

import { ActionButton } from '@/components/buttons/ActionButton';
import { AppImage } from '@/components/image/AppImage';
import { PaymentWaitRing } from '@/components/payment/PaymentWaitRing';
import type { usePaymentWait } from '@/components/payment/usePaymentWait';
import { AndroidBackHandlerWithNavigationListener } from '@/components/screen/AndroidBackHandlerWithNavigationListener';
import { ScreenStatusBar } from '@/components/screen/ScreenStatusBar';
import { AppText } from '@/components/text/AppText';
import { Colors, ScreenColors } from '@/constants/Colors';
import { defaultActionButtonHeight } from '@/constants/sizes';
import { gaps, SIDE_MARGIN } from '@/constants/spacing';
import { textStyles } from '@/constants/textStyles';
import { useText } from '@/services/useText';

interface ParkingPaymentWaitProps {
  picture: ImageRequireSource;
  /**
   * Used directly as the style of the picture, so it sets the size on screen, not that of the
   * source.
   */
  pictureSize: { width: number; height: number };
  title?: string;
  /**
   * The whole result of the hook is passed in, though only `remaining`, `minutes` and `seconds`
   * are read.
   */
  wait: ReturnType<typeof usePaymentWait>;
  /** Seconds that the visitor has. */
  total: number;
  /** Stands under the time, in one box with it. */
  children: ReactNode;
  /** Stands under the box. */
  note?: string;
  cancelColor?: ColorValue;
  onCancel: () => void;
}

/**
 * In React Native's back handling, true means that the press has been dealt with, so the default
 * step back doesn't follow.
 */
const takeBackPress = () => true;

/** What a visitor sees until a payment is through. It is left by its button alone. */
export const ParkingPaymentWait = ({
  picture,
  pictureSize,
  title,
  wait: { remaining, minutes, seconds },
  total,
  children,
  note,
  cancelColor = Colors.gray100,
  onCancel,
}: ParkingPaymentWaitProps) => {
  const text = useText();
  const { top, bottom } = useSafeAreaInsets();

  // The ring gets the share of time that has passed: with a total of 240 and 60 remaining, 1 - 60
  // / 240 = 0.75. It runs from 0 at the start to 1 at the end, provided that `remaining` is in
  // seconds like `total` and that `total` isn't 0.
  return (
    <View style={[styles.screen, { paddingTop: top, paddingBottom: bottom + gaps.near }]}>
      <ScreenStatusBar />
      <AndroidBackHandlerWithNavigationListener onBackPress={takeBackPress} />
      <ScrollView bounces={false} contentContainerStyle={styles.content}>
        <AppImage source={picture} style={pictureSize} />
        {!!title && (
          <AppText accessibilityRole="header" style={styles.title}>
            {title}
          </AppText>
        )}
        <View style={styles.box}>
          <PaymentWaitRing minutes={minutes} seconds={seconds} share={1 - remaining / total} size={100} />
          {children}
        </View>
        {!!note && <AppText style={styles.note}>{note}</AppText>}
      </ScrollView>
      <ActionButton
        color={cancelColor}
        label={text('general_list_cancel_button')}
        onPress={onCancel}
        style={styles.button}
      />
    </View>
  );
};

const styles = StyleSheet.create({
  screen: { flex: 1, paddingHorizontal: SIDE_MARGIN, backgroundColor: ScreenColors.main },
  content: { flexGrow: 1, alignItems: 'center', justifyContent: 'center', paddingVertical: gaps.wide },
  title: { ...textStyles.heading, marginTop: gaps.near, textAlign: 'center' },
  box: {
    alignSelf: 'stretch',
    alignItems: 'center',
    gap: gaps.normal,
    marginTop: gaps.far,
    padding: gaps.wide,
    borderWidth: 1,
    borderColor: Colors.gray20,
    borderRadius: 16,
  },
  note: { ...textStyles.lead, marginTop: gaps.wide, textAlign: 'center' },
  button: { height: defaultActionButtonHeight, paddingVertical: 0 },
});
