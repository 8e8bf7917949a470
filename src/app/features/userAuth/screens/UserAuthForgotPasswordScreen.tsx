/*
 * Collects the e-mail address for a password reset, checks it and moves on to the confirmation
 * screen. A press on the button closes the keyboard, passes through the network check, then the
 * field check, and only then requests the link. Errors are kept as a text key next to the address,
 * and any typing clears them.
 */
import { useState } from 'react';
import { StyleSheet } from 'react-native';

import { MainButton } from '@/components/buttons/MainButton';
import { FormInput } from '@/components/form/borderedField';
import { FormScreen } from '@/components/form/FormScreen';
import { UserAuthDescription } from '@/components/form/UserAuthDescription';
import { UserAuthTitle } from '@/components/form/UserAuthTitle';
import { navigateUserAuthForgotPasswordConfirmation } from '@/navigation/navigate';
import { useScreenParams } from '@/navigation/useScreenParams';
import { checkNetworkConnection } from '@/notices/checkNetworkConnection';
import { keyboard } from '@/platform/keyboard';
import { useText } from '@/services/useText';
import { useAppDispatch } from '@/store/hooks';

import { validateEmailField } from '../services/formValidators';
import { requestPasswordLink } from '../store/requestPasswordLink';

/** Asks which account the new password is for. */
const UserAuthForgotPasswordScreen = () => {
  const dispatch = useAppDispatch();
  const text = useText();
  // The address from the sign-in is only a starting value; everything else on the route is the
  // flow's callback, handed on later.
  const { email: givenEmail = '', ...callback } = useScreenParams<'UserAuthForgotPassword'>();
  const [email, setEmail] = useState(givenEmail.trim());
  // The key of the error text, not the text itself. An empty key means no error, and the field's
  // invalid state is derived from that.
  const [errorKey, setErrorKey] = useState('');

  // Waits for the request before navigating, but does not read its result: the confirmation screen
  // follows whenever the dispatch resolves.
  const requestLink = async () => {
    await dispatch(requestPasswordLink(email));
    navigateUserAuthForgotPasswordConfirmation({
      navigationCallbackKey: callback.navigationCallbackKey,
      navigationCallbackParams: callback.navigationCallbackParams,
      email,
    });
  };

  // The empty check comes first, so that a blank field gets its own message and not the one about
  // a malformed address.
  const checkEmail = () => {
    if (!email) {
      setErrorKey('quva_auth_login_screen_email_input_empty_error');
    } else if (!validateEmailField(email)) {
      setErrorKey('login_screen_email_input_invalid_error');
    } else {
      void requestLink();
    }
  };

  const onSubmitPress = () => {
    keyboard.dismiss();
    // The check is handed over as a callback, so the network task decides whether and when it
    // runs.
    dispatch(checkNetworkConnection(checkEmail));
  };

  return (
    <FormScreen
      footer={<MainButton isLow label={text('forgot_password_screen_button_label')} onPress={onSubmitPress} />}
    >
      <UserAuthTitle>{text('forgot_password_screen_title')}</UserAuthTitle>
      <FormInput
        autoCapitalize="none"
        autoComplete="email"
        autoCorrect={false}
        errorText={text(errorKey)}
        hint={text('sign_up_screen_email_input_hint')}
        isInvalid={errorKey !== ''}
        keyboardType="email-address"
        onChangeText={(typed) => {
          setErrorKey('');
          setEmail(typed.trim());
        }}
        onSubmitEditing={keyboard.dismiss}
        returnKeyType="done"
        style={styles.field}
        textContentType="emailAddress"
        value={email}
      />
      <UserAuthDescription style={styles.description}>{text('forgot_password_screen_description')}</UserAuthDescription>
    </FormScreen>
  );
};

export default UserAuthForgotPasswordScreen;

const styles = StyleSheet.create({
  field: { marginTop: 24 },
  description: { marginTop: 16, fontSize: 14, lineHeight: 21 },
});
