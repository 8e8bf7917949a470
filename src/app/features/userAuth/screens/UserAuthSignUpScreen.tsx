/*
 * Collects name, address, password and consents, and starts the sign-up with them. The fields
 * table drives the form: its order is the order on screen, of the next key and of the search for
 * the first invalid field. Checking happens twice: isFilled merely enables the button while
 * typing, and findInvalidFields judges the contents on the press. If nothing is invalid, signUp
 * gets the form, the newsletter choice and the callback params, from inside the network check.
 */
import { type ComponentProps, useState } from 'react';
import { StyleSheet, View } from 'react-native';

import { MainButton } from '@/components/buttons/MainButton';
import { TextLink } from '@/components/buttons/TextLink';
import { FormInput } from '@/components/form/borderedField';
import { ConsentCheckBox } from '@/components/form/ConsentCheckBox';
import { FormScreen } from '@/components/form/FormScreen';
import { useFieldScroll } from '@/components/form/useFieldScroll';
import { useFormInputs } from '@/components/form/useFormInputs';
import { UserAuthTitle } from '@/components/form/UserAuthTitle';
import { Colors } from '@/constants/Colors';
import { AuthFlowType } from '@/constants/authFlowTypes';
import { navigateMain, navigateUserAuthLogin } from '@/navigation/navigate';
import { navigationService } from '@/navigation/navigationService';
import { useScreenParams } from '@/navigation/useScreenParams';
import { checkNetworkConnection } from '@/notices/checkNetworkConnection';
import { underLoading } from '@/notices/underLoading';
import { keyboard } from '@/platform/keyboard';
import { useText } from '@/services/useText';
import { useAppDispatch } from '@/store/hooks';

import { Steps } from '../components/Steps';
import { useSignUpConsents } from '../components/useSignUpConsents';
import { validateConfirmPasswordField, validateEmailField, validatePasswordField } from '../services/formValidators';
import { signUp } from '../store/signUp';

/**
 * Both the starting values and the source of FieldKey. A key added here is accepted as a field
 * key, but shows up only once it has an entry in fields.
 */
const emptyForm = { firstName: '', lastName: '', email: '', password: '', confirmPassword: '' };

type FieldKey = keyof typeof emptyForm;

/**
 * The picked props are spread onto FormInput as they are, so an entry can set these and no others.
 * The key and the texts are taken out before.
 */
interface Field extends Pick<
  ComponentProps<typeof FormInput>,
  'autoComplete' | 'autoCorrect' | 'isPasswordField' | 'keyboardType' | 'textContentType'
> {
  key: FieldKey;
  /** Keys of its texts. */
  hint: string;
  /**
   * Missing for the two names, which findInvalidFields does not check and which are therefore
   * never marked.
   */
  error?: string;
}

/** In the order in which the keyboard's next key goes through them. */
const fields: readonly Field[] = [
  {
    key: 'firstName',
    hint: 'sign_up_screen_first_name_input_hint',
    autoComplete: 'given-name',
    textContentType: 'givenName',
  },
  {
    key: 'lastName',
    hint: 'sign_up_screen_last_name_input_hint',
    autoComplete: 'family-name',
    textContentType: 'familyName',
  },
  {
    key: 'email',
    hint: 'sign_up_screen_email_input_hint',
    error: 'login_screen_email_input_invalid_error',
    autoComplete: 'email',
    autoCorrect: false,
    keyboardType: 'email-address',
    textContentType: 'emailAddress',
  },
  {
    key: 'password',
    hint: 'sign_up_screen_password_input_hint',
    error: 'user_password_instructions_label',
    autoComplete: 'new-password',
    autoCorrect: false,
    isPasswordField: true,
    textContentType: 'newPassword',
  },
  {
    key: 'confirmPassword',
    hint: 'sign_up_screen_confirm_password_input_hint',
    error: 'sign_up_screen_confirm_password_input_no_match_error',
    autoComplete: 'new-password',
    autoCorrect: false,
    isPasswordField: true,
    textContentType: 'newPassword',
  },
];

/**
 * Gives the keys of the fields that fail, from top to bottom. If the address is malformed and the
 * repeated password differs, the result is email, then confirmPassword, and the screen scrolls to
 * email.
 */
const findInvalidFields = ({ email, password, confirmPassword }: typeof emptyForm): FieldKey[] => {
  // The address is trimmed for the check, so a space at either end does not make it invalid.
  // Passwords are judged exactly as typed, since a space in them counts.
  const isValid: Partial<Record<FieldKey, boolean>> = {
    email: validateEmailField(email.trim()),
    password: validatePasswordField(password),
    confirmPassword: validateConfirmPasswordField(password, confirmPassword),
  };
  // Compares with false on purpose: the names have no entry in isValid and give undefined, which a
  // plain negation would take for invalid.
  return fields.map(({ key }) => key).filter((key) => isValid[key] === false);
};

/** First step to an account: who the visitor is, and what they agree to. */
const UserAuthSignUpScreen = () => {
  // Taking fromOnboarding out keeps it from travelling on to the sign-up or the sign-in screen
  // with the rest.
  const { fromOnboarding, ...callback } = useScreenParams<'UserAuthSignUp'>();
  const dispatch = useAppDispatch();
  const text = useText();
  const { subscribeInput, focusInput } = useFormInputs();
  const { scrollRef, placeField, showField } = useFieldScroll();
  const [form, setForm] = useState(emptyForm);
  // Changes only on a press of the button, so a mark stays while the visitor corrects the field
  // and goes at the next press.
  const [invalidFields, setInvalidFields] = useState<FieldKey[]>([]);
  // Kept apart from the consents because it is optional: isFilled does not look at it.
  const [newsletter, setNewsletter] = useState(false);
  const consents = useSignUpConsents();

  const isBooking = callback.navigationCallbackParams?.flowType === AuthFlowType.QUVA;
  // In a booking, address, both passwords and ticked consents are enough, even with empty names.
  // Otherwise a first name of a single space trims to nothing and keeps the button disabled.
  const isFilled =
    [form.email, form.password, form.confirmPassword].every((value) => value !== '') &&
    // Who wants to book gives the name there.
    (isBooking || [form.firstName, form.lastName].every((name) => name.trim() !== '')) &&
    consents.areAllTicked;

  const onSignUpPress = () => {
    keyboard.dismiss();
    const invalid = findInvalidFields(form);
    // Set even when the list is empty, which clears the marks left by an earlier press.
    setInvalidFields(invalid);
    if (invalid.length > 0) {
      // On a small phone the fields have left the screen by the time the button is pressed.
      showField(invalid[0]);
      return;
    }
    // The request is built inside the callback, so it does not start before the network check
    // calls it.
    dispatch(checkNetworkConnection(() => dispatch(underLoading(signUp({ ...form, newsletter }, callback)))));
  };

  // Whoever came from the onboarding goes to the main screen; everybody else returns to the screen
  // before.
  const goBack = () => (fromOnboarding ? navigateMain(true) : navigationService.goBack());

  return (
    <FormScreen
      title={text('sign_up_screen_title_label')}
      onBackPress={goBack}
      takesBackButton
      scrollRef={scrollRef}
      footer={
        <>
          <MainButton
            isLow
            disabledColor={Colors.alto1}
            isEnabled={isFilled}
            label={text('sign_up_screen_sign_up_button')}
            onPress={onSignUpPress}
          />
          <TextLink
            lead={text('sign_up_screen_already_has_account')}
            label={text('sign_up_screen_login_account')}
            onPress={() => navigateUserAuthLogin(callback)}
            style={styles.signIn}
          />
        </>
      }
    >
      <Steps step={1} totalSteps={4} />
      <UserAuthTitle style={styles.title}>{text('sign_up_screen_title_label')}</UserAuthTitle>
      {fields.map(({ key, hint, error, ...input }, index) => {
        // Undefined for the last field: at index 4, at(5) finds nothing. That field gets the done
        // key and closes the keyboard, while the others pass the focus on and keep it open.
        const next = fields.at(index + 1)?.key;
        // The layout is reported under the same key that showField gets after a failed check. The
        // form is updated from its current value, so two fields changed in quick succession, as by
        // autofill, do not overwrite each other.
        return (
          <View key={key} onLayout={placeField(key)} style={styles.field}>
            <FormInput
              {...input}
              autoCapitalize="none"
              errorText={error && text(error)}
              hint={text(hint)}
              isInvalid={invalidFields.includes(key)}
              onChangeText={(value) => setForm((current) => ({ ...current, [key]: value }))}
              onRef={subscribeInput}
              onSubmitEditing={next ? focusInput(next) : () => keyboard.dismiss()}
              refKey={key}
              returnKeyType={next ? 'next' : 'done'}
              submitBehavior={next ? 'submit' : 'blurAndSubmit'}
              value={form[key]}
            />
          </View>
        );
      })}
      <View style={styles.consents}>
        {consents.items.map((item) => (
          <ConsentCheckBox
            isSquare
            isTicked={consents.ticked[item.id]}
            item={item}
            key={item.id}
            onPress={consents.toggle}
          />
        ))}
        {consents.newsletterItem && (
          <ConsentCheckBox
            isSquare
            isTicked={newsletter}
            item={consents.newsletterItem}
            onPress={() => setNewsletter(!newsletter)}
          />
        )}
      </View>
    </FormScreen>
  );
};

export default UserAuthSignUpScreen;

const styles = StyleSheet.create({
  title: { marginTop: 24, marginBottom: 8 },
  field: { marginTop: 16 },
  consents: { marginTop: 24, gap: 16 },
  signIn: { justifyContent: 'center', marginTop: 16 },
});
