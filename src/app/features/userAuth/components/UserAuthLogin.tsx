/*
 * Draws both steps of the sign-in form and keeps no typed values itself: each value, validity flag
 * and handler comes in through the props, and edits go back out through the change callbacks. The
 * status picks the step: EMAIL_PASSWORD gives e-mail and password together, any other value gives
 * the choice between e-mail and mobile number. Both steps share the frame, the title, the primary
 * button and the e-mail field, while the account link and the footnote swap places between them.
 * Since one primary button serves both steps, the owner has to decide from the status what a press
 * means.
 */
import type { ComponentProps } from 'react';
import { StyleSheet, View } from 'react-native';

import { MainButton } from '@/components/buttons/MainButton';
import { TextLink } from '@/components/buttons/TextLink';
import { FormInput } from '@/components/form/borderedField';
import { FormScreen } from '@/components/form/FormScreen';
import { PhoneNumberInput } from '@/components/form/PhoneNumberInput';
import { useFormInputs } from '@/components/form/useFormInputs';
import { UserAuthDescription } from '@/components/form/UserAuthDescription';
import { UserAuthTitle } from '@/components/form/UserAuthTitle';
import { AppText } from '@/components/text/AppText';
import { Colors } from '@/constants/Colors';
import { textStyles } from '@/constants/textStyles';
import { keyboard } from '@/platform/keyboard';
import { useText } from '@/services/useText';

import { LoginStatus, type LoginStatusValue } from '../services/signInForm';

interface UserAuthLoginProps {
  titleLabel: string;
  emailInputHint: string;
  passwordInputHint: string;
  primaryButtonLabel: string;
  status: LoginStatusValue;
  /** Shows a loading indicator in place of the form. */
  isBusy?: boolean;

  email: string;
  onEmailChange: (email: string) => void;
  emailIsValid: boolean;
  emailErrorHint?: string | null;
  password: string;
  onPasswordChange: (password: string) => void;
  /** Also of the mobile number. */
  passwordIsValid: boolean;
  passwordErrorHint?: string | null;
  mobileNumber: string;
  onMobileNumberChange: (mobileNumber: string) => void;
  /**
   * Taken from the props of PhoneNumberInput, so the two types cannot drift apart.
   */
  phoneCountry: ComponentProps<typeof PhoneNumberInput>['phoneCountry'];

  onPrimaryButtonPress: () => void;
  onCreateProfilePress: () => void;
  onForgotPasswordPress: () => void;
  onLoginWithoutPassword: () => void;
  onAndroidBackPress: () => void;
}

/** The form of the sign-in screens: first who, by e-mail or mobile number, then the password. */
export const UserAuthLogin = (props: UserAuthLoginProps) => {
  const text = useText();
  // The password field registers itself through subscribeInput under its refKey, and focusInput
  // finds it by the same key; the two strings must stay equal or the jump from the e-mail field
  // has no target.
  const { subscribeInput, focusInput } = useFormInputs();
  const isPasswordStep = props.status === LoginStatus.EMAIL_PASSWORD;

  // Bold and left-aligned at the top of the password step, plain and centred as the footnote of
  // the first one. When bold, the style is false, which React Native ignores.
  const createAccount = (isBold: boolean) => (
    <TextLink
      lead={text('login_screen_no_account_yet')}
      label={text('login_screen_create_new_account')}
      isBold={isBold}
      onPress={props.onCreateProfilePress}
      style={!isBold && styles.centred}
    />
  );

  // Shared by both steps but behaving differently in each. Beside a password it carries the
  // autofill hints and its return key moves on to the password; alone it has no hints and the
  // return key does the same as the primary button.
  const emailField = (
    <FormInput
      autoCapitalize="none"
      autoComplete={isPasswordStep ? 'email' : undefined}
      autoCorrect={false}
      errorText={props.emailErrorHint}
      hint={props.emailInputHint}
      isInvalid={!props.emailIsValid}
      keyboardType="email-address"
      onChangeText={props.onEmailChange}
      onSubmitEditing={isPasswordStep ? focusInput('password') : props.onPrimaryButtonPress}
      returnKeyType="next"
      style={styles.field}
      textContentType={isPasswordStep ? 'emailAddress' : undefined}
      value={props.email}
    />
  );

  // The password takes the focus as this step appears, because the e-mail is normally filled in by
  // then; it stays editable above. Return on the password only closes the keyboard, so signing in
  // still takes a press on the primary button.
  const passwordStep = (
    <>
      {createAccount(true)}
      {emailField}
      <FormInput
        autoCapitalize="none"
        autoComplete="current-password"
        autoFocus
        autoCorrect={false}
        errorText={props.passwordErrorHint}
        hint={props.passwordInputHint}
        isInvalid={!props.passwordIsValid}
        isPasswordField
        onChangeText={props.onPasswordChange}
        onRef={subscribeInput}
        onSubmitEditing={keyboard.dismiss}
        refKey="password"
        returnKeyType="done"
        style={styles.field}
        textContentType="password"
        value={props.password}
      />
      <TextLink
        isBold
        label={text('login_screen_forgot_password_button')}
        onPress={props.onForgotPasswordPress}
        style={styles.forgotPassword}
      />
    </>
  );

  // The two fields exclude each other. With both values empty, both fields show with the divider
  // between them; one typed letter in the e-mail removes the divider and the phone field, and
  // clearing it brings them back. The owner must keep at most one value filled, since with both
  // set neither field would render.
  const firstStep = (
    <>
      <UserAuthDescription>{text('login_screen_description')}</UserAuthDescription>
      {!props.mobileNumber && emailField}
      {!props.mobileNumber && !props.email && <OrDivider label={text('login_screen_or_label')} />}
      {!props.email && (
        <PhoneNumberInput
          errorText={props.passwordErrorHint}
          isInvalid={!props.passwordIsValid}
          onChangeText={props.onMobileNumberChange}
          phoneCountry={props.phoneCountry}
          style={styles.field}
          value={props.mobileNumber}
        />
      )}
    </>
  );

  return (
    <FormScreen
      isBusy={props.isBusy}
      onBackPress={props.onAndroidBackPress}
      takesBackButton
      footer={<MainButton isLow label={props.primaryButtonLabel} onPress={props.onPrimaryButtonPress} />}
      footnote={
        isPasswordStep ? (
          <TextLink
            isBold
            label={text('login_screen_without_password_button')}
            onPress={props.onLoginWithoutPassword}
            style={styles.centred}
          />
        ) : (
          createAccount(false)
        )
      }
    >
      <UserAuthTitle style={styles.title}>{props.titleLabel}</UserAuthTitle>
      {isPasswordStep ? passwordStep : firstStep}
    </FormScreen>
  );
};

const OrDivider = ({ label }: { label: string }) => (
  <View style={styles.divider}>
    <Dashes />
    <AppText style={styles.or}>{label}</AppText>
    <Dashes />
  </View>
);

/**
 * Sixteen equal strips stand in for a dashed line and stretch with the space left beside the
 * label. With gaps of 4, a width of 124 leaves 124 - 15 * 4 = 64, so each dash is 4 wide. The list
 * never changes, so the index is good enough as key.
 */
const Dashes = () => (
  <View style={styles.dashes}>
    {Array.from({ length: 16 }, (_, index) => (
      <View key={index} style={styles.dash} />
    ))}
  </View>
);

const styles = StyleSheet.create({
  title: { marginBottom: 12 },
  field: { marginTop: 24 },
  forgotPassword: { marginTop: 24 },
  centred: { justifyContent: 'center' },
  divider: { flexDirection: 'row', alignItems: 'center', marginTop: 24 },
  dashes: { flex: 1, flexDirection: 'row', gap: 4 },
  dash: { flex: 1, height: 1, backgroundColor: Colors.gray50 },
  or: { ...textStyles.label, marginHorizontal: 12, color: Colors.gray70 },
});
