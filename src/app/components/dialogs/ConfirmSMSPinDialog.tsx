/*
 * Draws one box per expected digit, fills the boxes from the app's own keypad and gives the typed
 * text to the caller's callback when the button is pressed. A single state string feeds
 * everything: key presses add to or shorten its end, and each box shows the character at its own
 * position. Texts, length and callbacks come from the notice's props. Pressing the button neither
 * clears the digits nor calls onDismiss.
 */
import { useState } from 'react';
import { StyleSheet, View } from 'react-native';

import { MainButton } from '@/components/buttons/MainButton';
import { useNoticeProps } from '@/components/overlay/useNoticeProps';
import { AppText } from '@/components/text/AppText';
import { Colors } from '@/constants/Colors';
import { fonts } from '@/constants/fonts';
import type { ConfirmSMSPinDialogProps } from '@/notices/dialogProps';

import { BaseDialog } from './BaseDialog';
import { BaseDialogScrollView } from './BaseDialogScrollView';
import { CustomNumericKeyboard } from './CustomNumericKeyboard';
import { dialogStyles } from './dialogStyles';

/** Collects the digits of a code that came by SMS and hands them to its caller, who checks them. */
export const ConfirmSMSPinDialog = () => {
  // With no pinLength the default of 0 draws no boxes, and every digit pressed is ignored.
  const {
    title,
    description,
    actionButtonLabel,
    pinLength = 0,
    onActionButtonPress,
    onDismiss,
  } = useNoticeProps<ConfirmSMSPinDialogProps>();
  // Digits fill the boxes from the left without a gap, so one text holds them all.
  const [pin, setPin] = useState('');

  // The updater form lets quick presses build on each other's result. With a length of 4, "123"
  // and a 4 give "1234", and a further digit leaves that text as it is.
  const handleNumericKeyPress = (digit: number) =>
    setPin((typed) => (typed.length < pinLength ? `${typed}${digit}` : typed));
  // On an empty text the slice is empty again, so deleting needs no check.
  const handleDelete = () => setPin((typed) => typed.slice(0, -1));
  // The text goes out as it stands, leading zeros included. With two of four boxes filled the
  // caller receives just those two digits.
  const onPressAction = () => onActionButtonPress?.(pin);

  // The darker border marks the box that the next digit will fill: after "12" that is position 2,
  // the third box. Once the text is full, no position equals its length and no box is marked.
  return (
    <BaseDialog onClosePress={onDismiss}>
      <AppText accessibilityRole="header" style={styles.title}>
        {title}
      </AppText>
      <BaseDialogScrollView style={styles.body}>
        <AppText style={dialogStyles.description}>{description}</AppText>
        <View style={styles.boxes}>
          {Array.from({ length: pinLength }, (_, position) => (
            <View
              key={`otp-${position}`}
              style={[styles.box, position === pin.length && styles.nextBox]}
              testID={`otp-${position}`}
            >
              <AppText style={styles.digit}>{pin[position] ?? ''}</AppText>
            </View>
          ))}
        </View>
      </BaseDialogScrollView>
      <MainButton style={styles.button} label={actionButtonLabel ?? undefined} onPress={onPressAction} />
      <CustomNumericKeyboard onPress={handleNumericKeyPress} onDelete={handleDelete} />
    </BaseDialog>
  );
};

const styles = StyleSheet.create({
  title: {
    ...fonts.lato.medium,
    fontSize: 20,
    lineHeight: 26,
    color: Colors.gray100,
    textAlign: 'center',
  },
  body: {
    marginTop: 12,
  },
  boxes: {
    flexDirection: 'row',
    gap: 7,
    marginTop: 24,
  },
  box: {
    flex: 1,
    height: 50,
    justifyContent: 'center',
    alignItems: 'center',
    borderWidth: 1,
    borderRadius: 12,
    borderColor: Colors.gray30,
  },
  nextBox: {
    borderColor: Colors.gray100,
  },
  digit: {
    ...fonts.lato.bold,
    fontSize: 26,
    color: Colors.gray100,
    textAlign: 'center',
  },
  button: {
    marginTop: 20,
  },
});
