/*
 * Asks for the current password and for a new one typed twice, and sends the change once the new
 * pair passes the local checks. The typed texts and one validity flag for each field live in this
 * component's state. A press of the button runs submit, which judges the two new entries and hands
 * change to the network check; change then waits for the store's outcome. A refused current
 * password comes back as an error under its own field, while success and other failures are told
 * in a dialog.
 */
import { useRoute } from '@react-navigation/native';
import { useState } from 'react';

import { MainButton } from '@/components/buttons/MainButton';
import { FormInput, type FormInputProps } from '@/components/form/borderedField';
import { FormScreen } from '@/components/form/FormScreen';
import { useFormInputs } from '@/components/form/useFormInputs';
import { UserAuthTitle } from '@/components/form/UserAuthTitle';
import { AppText } from '@/components/text/AppText';
import { validateConfirmPasswordField, validatePasswordField } from '@/features/userAuth/services/formValidators';
import { navigationService } from '@/navigation/navigationService';
import { checkNetworkConnection } from '@/notices/checkNetworkConnection';
import { hideDialog, showGenericErrorDialog, showMessageDialog } from '@/notices/dialogs';
import { keyboard } from '@/platform/keyboard';
import { useText } from '@/services/useText';
import { useAppDispatch } from '@/store/hooks';

import { changePassword } from '../store/changeCredentials';
import { credentialStyles } from './credentialStyles';

/**
 * Spread before a field's own props, so whatever a field sets for itself wins over these.
 */
const passwordField: Partial<FormInputProps> = {
  autoCapitalize: 'none',
  autoCorrect: false,
  isPasswordField: true,
  style: credentialStyles.field,
  textContentType: 'password',
};

export const ChangePasswordForm = () => {
  // The key names this one route instance, so leave closes this form's own screen and not merely
  // whichever is on top when the dialog is answered.
  const routeKey = useRoute().key;
  const dispatch = useAppDispatch();
  const text = useText();
  const { subscribeInput, focusInput } = useFormInputs();
  const [currentPassword, setCurrentPassword] = useState('');
  const [password, setPassword] = useState('');
  const [confirmation, setConfirmation] = useState('');
  // The three flags start as true so that an untouched form shows no errors; they are judged on
  // submit, not while typing.
  const [isCurrentPasswordValid, setIsCurrentPasswordValid] = useState(true);
  const [isPasswordValid, setIsPasswordValid] = useState(true);
  const [isConfirmationValid, setIsConfirmationValid] = useState(true);

  // Serves the success dialog in two of its callback places, so both lead away from the form. The
  // dialog is hidden before the route is closed.
  const leave = () => {
    dispatch(hideDialog());
    navigationService.close(routeKey);
  };

  // Tells three outcomes apart: 'wrongPassword' marks the first field and opens no dialog,
  // 'changed' shows the success message, and whatever else comes back ends in the generic error.
  const change = async () => {
    const outcome = await dispatch(changePassword(currentPassword, password));
    if (outcome === 'wrongPassword') {
      setIsCurrentPasswordValid(false);
      return;
    }
    dispatch(
      outcome === 'changed'
        ? showMessageDialog(
            text('change_password_screen_success'),
            null,
            text('edit_profile_success_dialog_button'),
            leave,
            null,
            null,
            leave,
          )
        : showGenericErrorDialog(),
    );
  };

  // Both checks run before either result is stored, so a short password with a differing
  // confirmation shows both errors at once. The current password is not judged here; only the
  // answer to the change can tell whether it is right.
  const submit = () => {
    keyboard.dismiss();
    const isValid = validatePasswordField(password);
    const isConfirmed = validateConfirmPasswordField(password, confirmation);
    setIsPasswordValid(isValid);
    setIsConfirmationValid(isConfirmed);
    // The change is handed over as a callback, so it starts only if the network check calls it,
    // and it sends the texts as they stood at the press.
    if (isValid && isConfirmed) dispatch(checkNetworkConnection(() => void change()));
  };

  // The button stays disabled while one of the three texts is empty. The refKey values must match
  // the names given to focusInput, as that is how the keyboard's next key finds the following
  // field.
  return (
    <FormScreen
      footer={
        <MainButton
          isEnabled={[currentPassword, password, confirmation].every((typed) => typed !== '')}
          label={text('change_password_screen_submit_button')}
          onPress={submit}
        />
      }
    >
      <UserAuthTitle>{text('user_reset_password_screen_header_bar')}</UserAuthTitle>
      <FormInput
        {...passwordField}
        autoComplete="current-password"
        errorText={text('sign_up_screen_current_password_input_error')}
        hint={text('change_password_screen_current_password_input_hint')}
        isInvalid={!isCurrentPasswordValid}
        onChangeText={setCurrentPassword}
        onSubmitEditing={focusInput('password')}
        returnKeyType="next"
        value={currentPassword}
      />
      <FormInput
        {...passwordField}
        autoComplete="new-password"
        errorText={text('edit_profile_screen_password_input_invalid_error')}
        hint={text('change_password_screen_new_password_input_hint')}
        isInvalid={!isPasswordValid}
        onChangeText={setPassword}
        onRef={subscribeInput}
        onSubmitEditing={focusInput('confirmation')}
        refKey="password"
        returnKeyType="next"
        value={password}
      />
      <FormInput
        {...passwordField}
        autoComplete="new-password"
        errorText={text('sign_up_screen_confirm_password_input_no_match_error')}
        hint={text('change_password_screen_confirm_new_password_input_hint')}
        isInvalid={!isConfirmationValid}
        onChangeText={setConfirmation}
        onRef={subscribeInput}
        onSubmitEditing={keyboard.dismiss}
        refKey="confirmation"
        returnKeyType="done"
        value={confirmation}
      />
      <AppText style={credentialStyles.instructions}>{text('user_password_instructions_label')}</AppText>
    </FormScreen>
  );
};
