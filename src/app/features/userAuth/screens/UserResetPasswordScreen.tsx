/*
 * Sets a new password for the address and token that came with the route. A press checks both
 * entries, and only if both pass does resetPassword run, from inside the network check. The answer
 * ends in one of two dialogs: after a success the visitor is led out by leave, after a failure the
 * screen stays with what was typed.
 */
import { useRoute } from '@react-navigation/native';
import { useState } from 'react';
import { StyleSheet } from 'react-native';

import { MainButton } from '@/components/buttons/MainButton';
import { FormInput, type FormInputProps } from '@/components/form/borderedField';
import { FormScreen } from '@/components/form/FormScreen';
import { useFormInputs } from '@/components/form/useFormInputs';
import { useOpeningFocus } from '@/components/form/useOpeningFocus';
import { UserAuthTitle } from '@/components/form/UserAuthTitle';
import { navigationService } from '@/navigation/navigationService';
import { useScreenParams } from '@/navigation/useScreenParams';
import { checkNetworkConnection } from '@/notices/checkNetworkConnection';
import { hideDialog, showGenericErrorDialog, showMessageDialog } from '@/notices/dialogs';
import { underLoading } from '@/notices/underLoading';
import { keyboard } from '@/platform/keyboard';
import { useText } from '@/services/useText';
import { useAppDispatch } from '@/store/hooks';

import { validateConfirmPasswordField, validatePasswordField } from '../services/formValidators';
import { userService } from '../services/userService';

/**
 * Shared by both fields and spread first, so that whatever a field sets after it takes precedence.
 */
const passwordField: Partial<FormInputProps> = {
  autoCapitalize: 'none',
  autoComplete: 'new-password',
  autoCorrect: false,
  isPasswordField: true,
  textContentType: 'password',
};

/** Sets the new password that a mailed link was asked for. */
const UserResetPasswordScreen = () => {
  const dispatch = useAppDispatch();
  const text = useText();
  const { email = '', token = '' } = useScreenParams<'UserResetPassword'>();
  // Identifies this very entry of the navigation, so that leave can name the screen to close
  // instead of going back from whichever is on top.
  const routeKey = useRoute().key;
  const { subscribeInput, focusInput } = useFormInputs();
  const [password, setPassword] = useState('');
  // Both flags start as true, so no field shows an error before the first press.
  const [passwordValid, setPasswordValid] = useState(true);
  const [confirmPassword, setConfirmPassword] = useState('');
  const [confirmPasswordValid, setConfirmPasswordValid] = useState(true);

  // The initialiser of the state runs once, so useOpeningFocus gets the same function on every
  // render. Calling focusInput directly in the body could hand it a new one each time.
  const [focusPassword] = useState(() => focusInput('password'));
  useOpeningFocus(focusPassword);

  // The dialog belongs to the store and not to this route, so it is hidden separately from closing
  // the screen.
  const leave = () => {
    dispatch(hideDialog());
    navigationService.close(routeKey);
  };

  const resetPassword = async () => {
    const { isSuccessful } = await dispatch(underLoading(userService.resetUserPassword(email, password, token)));
    // On success, leave is passed in two places, so both ways out of the dialog close the screen
    // as well.
    dispatch(
      isSuccessful
        ? showMessageDialog(
            text('user_reset_password_success_dialog_title_label'),
            text('user_reset_password_success_dialog_description_label'),
            text('user_reset_password_success_dialog_button'),
            leave,
            null,
            null,
            leave,
          )
        : showGenericErrorDialog(),
    );
  };

  const onSubmitPress = () => {
    keyboard.dismiss();
    // Both checks run before either result is used. If the password breaks the rules and the
    // repetition differs from it, both fields are marked at once, and not one after the other on
    // two presses.
    const isValid = validatePasswordField(password);
    const isConfirmed = validateConfirmPasswordField(password, confirmPassword);
    setPasswordValid(isValid);
    setConfirmPasswordValid(isConfirmed);
    if (isValid && isConfirmed) {
      // The marks are already set here, so those of an earlier press have gone before the request
      // starts.
      dispatch(checkNetworkConnection(() => void resetPassword()));
    }
  };

  // The button asks only that neither field is empty; whether the contents will do is decided on
  // the press.
  return (
    <FormScreen
      footer={
        <MainButton
          isLow
          isEnabled={password !== '' && confirmPassword !== ''}
          label={text('user_reset_password_screen_submit_button')}
          onPress={onSubmitPress}
        />
      }
    >
      <UserAuthTitle>{text('forgot_password_screen_title')}</UserAuthTitle>
      <FormInput
        {...passwordField}
        errorText={text('user_password_instructions_label')}
        hint={text('sign_up_screen_password_input_hint')}
        isInvalid={!passwordValid}
        onChangeText={setPassword}
        onRef={subscribeInput}
        onSubmitEditing={focusInput('confirmPassword')}
        refKey="password"
        returnKeyType="next"
        style={styles.field}
        value={password}
      />
      <FormInput
        {...passwordField}
        errorText={text('user_reset_password_screen_confirm_password_input_no_match_error')}
        hint={text('sign_up_screen_confirm_password_input_hint')}
        isInvalid={!confirmPasswordValid}
        onChangeText={setConfirmPassword}
        onRef={subscribeInput}
        onSubmitEditing={keyboard.dismiss}
        refKey="confirmPassword"
        returnKeyType="done"
        style={styles.field}
        value={confirmPassword}
      />
    </FormScreen>
  );
};

export default UserResetPasswordScreen;

const styles = StyleSheet.create({
  field: { marginTop: 24 },
});
