/*
 * Shows the present address, takes a new one and sends both off as a request for the change.
 * Pressing the button closes the keyboard and runs the network check, which is handed the request
 * as its callback. The outcome appears in a dialog: success leads away from the form, while
 * failure leaves it open with what was typed.
 */
import { useState } from 'react';

import { MainButton } from '@/components/buttons/MainButton';
import { FormInput } from '@/components/form/borderedField';
import { FormScreen } from '@/components/form/FormScreen';
import { UserAuthTitle } from '@/components/form/UserAuthTitle';
import { validateEmailField } from '@/features/userAuth/services/formValidators';
import { navigateMain } from '@/navigation/navigate';
import { checkNetworkConnection } from '@/notices/checkNetworkConnection';
import { hideDialog, showErrorDialog, showMessageDialog } from '@/notices/dialogs';
import { keyboard } from '@/platform/keyboard';
import { useText } from '@/services/useText';
import { useAppDispatch, useAppSelector } from '@/store/hooks';
import { UserSelectors } from '@/store/user/userSlice';

import { requestEmailChange } from '../store/changeCredentials';
import { credentialStyles } from './credentialStyles';

/** Asks for another address; the account follows when the link that is mailed there has been opened. */
export const ChangeEmailForm = () => {
  const dispatch = useAppDispatch();
  const text = useText();
  // Without a user this is empty, which keeps the button disabled.
  const email = useAppSelector(UserSelectors.user)?.email ?? '';
  // The state takes its value at the first render only, so the form keeps the address it was
  // opened with even if the user in the store changes meanwhile.
  const [currentEmail] = useState(email.trim());
  const [typedEmail, setTypedEmail] = useState('');
  // The field shows the text as typed, while the comparison, the validation and the request use
  // the trimmed form. A current address typed again with a space after it therefore still counts
  // as unchanged.
  const newEmail = typedEmail.trim();

  // Closes the dialog before moving on, so that it does not stay open over the main screen.
  const leave = () => {
    dispatch(hideDialog());
    navigateMain();
  };

  const changeEmail = async () => {
    // Waits for the result, as it decides which dialog follows.
    const isSent = await dispatch(requestEmailChange(currentEmail, newEmail));
    dispatch(
      isSent
        ? showMessageDialog(
            text('change_email_success_dialog_title_label'),
            text('change_email_success_dialog_description_label'),
            text('change_email_success_dialog_button'),
            leave,
            null,
            null,
            leave,
          )
        : showErrorDialog(null, text('change_email_error_dialog_description_label')),
    );
  };

  const submit = () => {
    keyboard.dismiss();
    // `void` drops the promise, as nothing here waits for the request; `changeEmail` reports its
    // own outcome.
    dispatch(checkNetworkConnection(() => void changeEmail()));
  };

  // The button needs a known current address, a new one that differs from it and a valid form. The
  // keyboard's done key merely closes the keyboard, so sending takes a press of the button.
  return (
    <FormScreen
      footer={
        <MainButton
          isEnabled={currentEmail !== '' && newEmail !== currentEmail && validateEmailField(newEmail)}
          label={text('change_email_screen_submit_button')}
          onPress={submit}
        />
      }
    >
      <UserAuthTitle>{text('change_email_screen_header_bar')}</UserAuthTitle>
      <FormInput
        editable={false}
        hint={text('change_email_screen_current_email_input_hint')}
        style={credentialStyles.field}
        value={currentEmail}
      />
      <FormInput
        autoCapitalize="none"
        autoComplete="email"
        hint={text('change_email_screen_new_email_input_hint')}
        keyboardType="email-address"
        onChangeText={setTypedEmail}
        onSubmitEditing={keyboard.dismiss}
        returnKeyType="done"
        style={credentialStyles.field}
        textContentType="emailAddress"
        value={typedEmail}
      />
    </FormScreen>
  );
};
