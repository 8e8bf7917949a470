/*
 * Confirms the opening of a lock with a code typed in by the visitor. If the route asks for it,
 * the code is requested as soon as the screen appears, and a spinner stands in for the input until
 * the answer is there. Pressing the button sends the code and moves on to the result screen,
 * whatever the outcome. The callback parameters are just passed through, so that the result screen
 * can offer another try.
 */
import { useEffect, useEffectEvent, useRef, useState } from 'react';
import { StyleSheet, View } from 'react-native';

import { MainButton } from '@/components/buttons/MainButton';
import { FormScreen } from '@/components/form/FormScreen';
import { OtpTextInput } from '@/components/form/OtpTextInput';
import { UserAuthDescription } from '@/components/form/UserAuthDescription';
import { UserAuthTitle } from '@/components/form/UserAuthTitle';
import { ProgressCircle } from '@/components/loading/ProgressCircle';
import { AndroidBackHandlerWithNavigationListener } from '@/components/screen/AndroidBackHandlerWithNavigationListener';
import { Colors } from '@/constants/Colors';
import { ownWords } from '@/constants/ownWords';
import { gaps } from '@/constants/spacing';
import { quvaService } from '@/features/booking/services/quvaService';
import { navigateQUVABookingOpenGateResult } from '@/navigation/navigate';
import { useScreenParams } from '@/navigation/useScreenParams';
import { showGenericErrorDialog } from '@/notices/dialogs';
import { keyboard } from '@/platform/keyboard';
import { fillPlaceholders, hidePhoneNumber } from '@/services/texts';
import { useText } from '@/services/useText';
import { useAppDispatch, useAppSelector } from '@/store/hooks';
import { UserSelectors } from '@/store/user/userSlice';

/**
 * Sets both the number of input boxes and the length at which the button becomes active, so the
 * two cannot drift apart.
 */
const CODE_LENGTH = 4;

/** Takes the code that the visitor gets by SMS, and opens the lock with it. */
const QUVABookingOpenGateScreen = () => {
  const { booking, openLock, navigationCallbackKey, navigationCallbackParams } =
    useScreenParams<'QUVABookingOpenGate'>();
  const dispatch = useAppDispatch();
  const text = useText();
  const phoneNumber = useAppSelector((state) => UserSelectors.user(state)?.phoneNumber) ?? '';
  const [otp, setOtp] = useState('');
  // Starts as true when a request is about to go out. The effect runs after the first render, and
  // the input would otherwise flash up and take the focus before the spinner.
  const [isWaiting, setIsWaiting] = useState(openLock === true);
  const isConfirming = useRef(false);
  const title = text('quva_confirm_open_lock_dialog_title_label');

  // An effect event, so the effect depends on `openLock` alone and a new booking object does not
  // request a second code.
  const requestCode = useEffectEvent(async () => {
    setIsWaiting(true);
    const { isSuccessful } = await quvaService.requestOpenLock(booking.uuid);
    // Set back before the result is looked at: after a failed request the dialog comes up and the
    // input is there too.
    setIsWaiting(false);
    if (!isSuccessful) dispatch(showGenericErrorDialog());
  });
  useEffect(() => {
    if (openLock === true) void requestCode();
  }, [openLock]);

  const confirm = async () => {
    // A code counts once: a second press would turn an open lock into an error.
    if (isConfirming.current) return;
    // Set before the first await, so a second press in the same render already finds it. A state
    // value would not have changed for that press yet.
    isConfirming.current = true;
    keyboard.dismiss();
    const { isSuccessful } = await quvaService.confirmOpenLock(booking.uuid, otp);
    // Released once the answer is in, whether good or bad. Someone who returns to this screen
    // after an error can confirm again.
    isConfirming.current = false;
    navigateQUVABookingOpenGateResult({ navigationCallbackKey, navigationCallbackParams, success: isSuccessful });
  };

  // The Android back button is swallowed here: the handler returns true and does nothing else. The
  // button in the footer ignores codes shorter than four characters.
  return (
    <FormScreen
      footer={
        <MainButton isEnabled={otp.length === CODE_LENGTH} label={ownWords.next} onPress={() => void confirm()} />
      }
      title={text('open_gate_dialog_title_label')}
    >
      <AndroidBackHandlerWithNavigationListener onBackPress={() => true} />
      <UserAuthTitle>{title}</UserAuthTitle>
      <UserAuthDescription style={styles.description}>
        {fillPlaceholders(text('quva_confirm_open_lock_dialog_description_label'), {
          number: hidePhoneNumber(phoneNumber),
        })}
      </UserAuthDescription>
      <View style={styles.code}>
        {isWaiting ? (
          <View style={styles.spinner}>
            <ProgressCircle size={56} />
          </View>
        ) : (
          <OtpTextInput
            accessibilityLabel={title}
            autoFocus
            inputCount={CODE_LENGTH}
            otp={otp}
            setOtp={setOtp}
            style={styles.boxes}
          />
        )}
      </View>
    </FormScreen>
  );
};

/**
 * The minimum height of 64 exceeds the 56 of the spinner, so the area is at least that high both
 * while waiting and while typing.
 */
const styles = StyleSheet.create({
  description: { marginTop: gaps.tight },
  code: { minHeight: 64, justifyContent: 'center', marginTop: gaps.wide },
  // The last box ends where the button does.
  boxes: { marginRight: -8, backgroundColor: Colors.transparent },
  spinner: { alignItems: 'center' },
});

export default QUVABookingOpenGateScreen;
