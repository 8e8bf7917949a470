/*
 * Serves two tasks with one four-box input: signing in with a PIN, or choosing one. The login
 * param decides which. A sign-in checks the PIN with the service, completes the session and runs
 * the callback. Choosing goes through two steps, PIN and PIN_CONFIRMATION, keeps both entries in
 * the component and saves only when they match. Each press passes through the network check to
 * goOn, which picks the action for the current step.
 */
import { useState } from 'react';
import { StyleSheet, View } from 'react-native';

import { MainButton } from '@/components/buttons/MainButton';
import { FormErrorHint } from '@/components/form/FormErrorHint';
import { FormScreen } from '@/components/form/FormScreen';
import { OtpTextInput } from '@/components/form/OtpTextInput';
import { UserAuthDescription } from '@/components/form/UserAuthDescription';
import { UserAuthTitle } from '@/components/form/UserAuthTitle';
import { AppImage } from '@/components/image/AppImage';
import { AppText } from '@/components/text/AppText';
import { Colors } from '@/constants/Colors';
import { Images } from '@/constants/Images';
import { textStyles } from '@/constants/textStyles';
import { navigateUserSetPinConfirmation } from '@/navigation/navigate';
import { navigationService } from '@/navigation/navigationService';
import { useScreenParams } from '@/navigation/useScreenParams';
import { checkNetworkConnection } from '@/notices/checkNetworkConnection';
import { showGenericErrorDialog } from '@/notices/dialogs';
import { underLoading } from '@/notices/underLoading';
import { keyboard } from '@/platform/keyboard';
import { useText } from '@/services/useText';
import { useAppDispatch, useAppSelector } from '@/store/hooks';
import { UserSelectors } from '@/store/user/userSlice';

import { userService } from '../services/userService';
import { afterBookingSignIn } from '../store/authFlow';
import { completeSignIn, storeSignInExpiry } from '../store/completeSignIn';
import { executeCallback } from '../store/executeCallback';
import { userSession } from '../store/userSession';

/**
 * Sets both the number of boxes and the length at which the button is enabled, so the two cannot
 * drift apart.
 */
const PIN_LENGTH = 4;

/** The step of the screen: signing in with the PIN, or choosing a new one by typing it twice. */
const SetPinStatus = { LOGIN: 'LOGIN', PIN: 'PIN', PIN_CONFIRMATION: 'PIN_CONFIRMATION' } as const;

/**
 * Looked up by status without a fallback, so each status needs an entry here.
 */
const textKeys = {
  [SetPinStatus.LOGIN]: {
    title: 'login_screen_title_label',
    description: 'login_pin_screen_description',
    button: 'login_pin_screen__button_label',
  },
  [SetPinStatus.PIN]: {
    title: 'user_set_pin_screen_title',
    description: 'user_set_pin_screen_description',
    button: 'user_set_pin_screen_button_label',
  },
  [SetPinStatus.PIN_CONFIRMATION]: {
    title: 'user_set_pin_screen_confirmation_title',
    description: 'user_set_pin_screen_confirmation_description',
    button: 'user_set_pin_screen_confirmationbutton_label',
  },
};

/** Four digits in place of an SMS code. */
const UserSetPinScreen = () => {
  const dispatch = useAppDispatch();
  const text = useText();
  // The country code and number matter for the sign-in only; choosing a PIN relies on the token
  // from the store.
  const { navigationCallbackKey, navigationCallbackParams, login, countryCode, phoneNumber } =
    useScreenParams<'UserSetPin'>();
  const user = useAppSelector(UserSelectors.user);
  const tokenUser = useAppSelector((state) => UserSelectors.auth(state)?.token) ?? '';
  // With login set, the status starts as LOGIN and stays there, since the steps below move only
  // between the other two.
  const [status, setStatus] = useState<keyof typeof SetPinStatus>(login ? SetPinStatus.LOGIN : SetPinStatus.PIN);
  const [pin, setPin] = useState('');
  const [confirmation, setConfirmation] = useState('');
  const [hasError, setHasError] = useState(false);
  const [isBusy, setIsBusy] = useState(false);

  const isConfirming = status === SetPinStatus.PIN_CONFIRMATION;
  // What the boxes show and the button measures. The first PIN is kept apart from its repetition,
  // so that savePin can compare them.
  const entry = isConfirming ? confirmation : pin;
  const keys = textKeys[status];

  // Tells three outcomes apart: no answer, a refusal and a login. Only the last goes on; the first
  // two leave the screen open with the PIN still typed.
  const signIn = async (prefix: string, mobileNumber: string) => {
    const answer = await dispatch(underLoading(userService.loginPin(prefix, mobileNumber, pin)));
    // Has to be tested before isSuccessful, or a lost connection would be shown as a wrong PIN.
    if (answer.status === undefined) {
      // Nobody answered: the PIN may well be right.
      dispatch(showGenericErrorDialog());
      return;
    }
    // An answer without data counts as a refusal too, because completeSignIn has nothing to work
    // with.
    if (!answer.isSuccessful || !answer.data) {
      setHasError(true);
      return;
    }
    // Takes over from underLoading, which covered the request alone.
    setIsBusy(true);
    // Awaited, so that storing the expiry is finished before the sign-in is completed.
    await storeSignInExpiry();
    const outcome = await dispatch(completeSignIn(answer.data));
    setIsBusy(false);
    // The address is taken from the outcome, because the user selected above is still the one from
    // the render in which the button was pressed.
    if (outcome.user) {
      dispatch(
        executeCallback(navigationCallbackKey, afterBookingSignIn(navigationCallbackParams, outcome.user.email)),
      );
    }
  };

  // Compares the entries before anything is sent. With 1234 first and 1243 second, only the
  // repetition is emptied and marked; the 1234 stays, so the visitor types just the second one
  // again.
  const savePin = async () => {
    if (confirmation !== pin) {
      setConfirmation('');
      setHasError(true);
      return;
    }
    const { isSuccessful } = await dispatch(underLoading(userService.setPin(pin, tokenUser)));
    if (!isSuccessful) {
      dispatch(showGenericErrorDialog());
      return;
    }
    // Not awaited: the user data is fetched while the confirmation already opens.
    void dispatch(userSession.fetchUserData());
    navigateUserSetPinConfirmation({ navigationCallbackKey, navigationCallbackParams });
  };

  // For a new PIN the first press only moves on to the repetition and sends nothing; the second
  // one saves. With login set, the first press already signs in.
  const goOn = () => {
    if (!pin) return;
    if (login) {
      if (countryCode && phoneNumber) void signIn(countryCode, phoneNumber);
    } else if (isConfirming) {
      void savePin();
    } else {
      setStatus(SetPinStatus.PIN_CONFIRMATION);
    }
  };

  const onButtonPress = () => {
    keyboard.dismiss();
    dispatch(checkNetworkConnection(goOn));
  };

  // From the repetition, back means the first step and not the previous screen. In the other two
  // states it leaves the screen.
  const goBack = () => {
    if (!isConfirming) {
      navigationService.goBack();
      return;
    }
    // Both entries go, so the PIN is chosen afresh, and a mismatch mark does not carry over to the
    // first step.
    setPin('');
    setConfirmation('');
    setHasError(false);
    setStatus(SetPinStatus.PIN);
  };

  // The status as key makes React mount a new input for each step, so autoFocus takes effect again
  // for the repetition. The address is inserted through a function, because replace would read a
  // sequence such as $& in a plain string as a pattern.
  return (
    <FormScreen
      isBusy={isBusy}
      onBackPress={goBack}
      takesBackButton
      footer={
        <MainButton isLow isEnabled={entry.length === PIN_LENGTH} label={text(keys.button)} onPress={onButtonPress} />
      }
    >
      <UserAuthTitle>{text(keys.title)}</UserAuthTitle>
      <UserAuthDescription style={styles.description}>
        {text(keys.description).replace('{email}', () => user?.email ?? '')}
      </UserAuthDescription>
      <View style={styles.label}>
        <AppImage source={Images.icLocked} style={styles.lock} tintColor={Colors.gray100} />
        <AppText style={styles.labelText}>{text('user_set_pin_screen_pin_label')}</AppText>
      </View>
      <OtpTextInput
        accessibilityLabel={text('user_set_pin_screen_pin_label')}
        autoFocus
        error={hasError}
        errorText={hasError ? text('user_set_pin_screen_pin_error_label') : undefined}
        inputCount={PIN_LENGTH}
        key={status}
        otp={entry}
        secureTextEntry
        setOtp={isConfirming ? setConfirmation : setPin}
        style={styles.code}
      />
      {hasError && <FormErrorHint style={styles.error}>{text('user_set_pin_screen_pin_error_label')}</FormErrorHint>}
    </FormScreen>
  );
};

export default UserSetPinScreen;

const styles = StyleSheet.create({
  description: { marginTop: 12 },
  label: { flexDirection: 'row', alignItems: 'center', gap: 8, marginTop: 32, marginBottom: 12 },
  lock: { width: 17, height: 17 },
  labelText: { ...textStyles.name, textTransform: 'uppercase' },
  // The last box ends where the button does.
  code: { marginRight: -8, backgroundColor: Colors.transparent },
  error: { marginTop: 8 },
});
