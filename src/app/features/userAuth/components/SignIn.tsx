/*
 * Runs the sign-in form in two stages: first an email or a mobile number, then, for an email, the
 * password. A press passes the network check, then a validation whose findings land in `hints` and
 * colour the fields. An accepted password completes the session and either ends the interrupted
 * flow or leads on to registering a mobile number; a mobile number goes to the SMS task instead.
 * The callback key and its params are handed along on these ways, so that the flow that asked for
 * the sign-in can go on.
 */
import { useState } from 'react';

import { usePhoneCountry } from '@/components/form/usePhoneCountry';
import { AuthFlowResultType, AuthFlowType } from '@/constants/authFlowTypes';
import { navigateMain, navigateUserAuthForgotPassword, navigateUserAuthSignUp } from '@/navigation/navigate';
import type { NavigationCallback, NavigationCallbackParams } from '@/navigation/navigationCallback';
import { checkNetworkConnection } from '@/notices/checkNetworkConnection';
import { showGenericErrorDialog } from '@/notices/dialogs';
import { underLoading } from '@/notices/underLoading';
import { keyboard } from '@/platform/keyboard';
import { useText } from '@/services/useText';
import { useAppDispatch } from '@/store/hooks';
import type { User } from '@/store/user/userRecords';

import { AccountError, getSignInErrorCode } from '../services/accountErrors';
import {
  forgotPasswordValidateForm,
  LoginStatus,
  type LoginStatusValue,
  type SignInHints,
  type SignInTexts,
  validateEmailOrMobileForm,
  validateForm,
} from '../services/signInForm';
import { userService } from '../services/userService';
import { getExtraData } from '../store/authFlow';
import { completeSignIn } from '../store/completeSignIn';
import { executeCallback } from '../store/executeCallback';
import { savedSignIn } from '../store/savedSignIn';
import { completeAccount, registerMobileOf, requestSignInLink, signInByMobile, trackSignIn } from '../store/signIn';
import { UserAuthLogin } from './UserAuthLogin';

/** What tells one sign-in screen from the other. */
export interface SignInKind {
  /**
   * Also the prefix of the text keys: the form looks up `${texts}_title_label` and its like, so a
   * new kind needs that whole set of texts.
   */
  texts: SignInTexts;
  showCountrySearch?: boolean;
  /** Notes until when the sign-in counts: after an accepted password, and when an SMS code is on its way. */
  storePasswordExpiry: () => Promise<void>;
  storeCodeExpiry?: () => Promise<void>;
  /** What the interrupted flow gets back. */
  endFlow: (params: NavigationCallbackParams | undefined, user: User) => NavigationCallbackParams;
}

interface SignInProps extends NavigationCallback {
  kind: SignInKind;
  /** The walkthrough is not returned to. */
  fromOnboarding?: boolean;
}

/**
 * Null alone counts as valid. A string turns its field red and names the text to show beneath it.
 */
const noHints: SignInHints = { email: null, password: null };

/** Signs a visitor in by password, or leads on to the PIN, the SMS code or the mailed link. */
export const SignIn = ({ kind, navigationCallbackKey, navigationCallbackParams, fromOnboarding }: SignInProps) => {
  const dispatch = useAppDispatch();
  const text = useText();
  // Kept as typed, so that the field does not change under the visitor's fingers; the checks and
  // the login take the trimmed `email` below. A flow that already knows the address fills it in.
  const [typedEmail, setTypedEmail] = useState(getExtraData(navigationCallbackParams).email ?? '');
  const [password, setPassword] = useState('');
  const [mobileNumber, setMobileNumber] = useState('');
  const [hints, setHints] = useState(noHints);
  const [status, setStatus] = useState<LoginStatusValue>(LoginStatus.EMAIL_OR_MOBILE);
  const [isBusy, setIsBusy] = useState(false);
  const phoneCountry = usePhoneCountry({ showSearch: kind.showCountrySearch });

  const callback = { navigationCallbackKey, navigationCallbackParams };
  const email = typedEmail.trim();

  /** Shows what a check found; true when it found nothing wrong. */
  const accept = (found: Partial<SignInHints>) => {
    // Only the fields that the check reports are replaced; a hint on the other one stays. A check
    // that reports no field passes.
    setHints({ ...hints, ...found });
    return Object.values(found).every((hint) => hint === null);
  };

  /** Typing takes the red away: whether the new text is right shows at the next press. */
  const change = (set: (value: string) => void) => (value: string) => {
    setHints(noHints);
    set(value);
  };

  // Neither hint is null, so both fields turn red, while the words go under the password.
  const refuse = (hint: string) => setHints({ email: '', password: hint });

  const handleErrorLogin = (code: string | undefined) => {
    // No code means no known cause, hence the general dialog. The two refusals below keep the
    // visitor on the form; any other code goes to `completeAccount`, which gets the callback to
    // carry on with.
    if (code === undefined) {
      dispatch(showGenericErrorDialog());
    } else if (code === AccountError.NOT_SIGNED_IN || code === AccountError.WRONG_CREDENTIALS) {
      refuse('login_screen_sign_in_error');
    } else {
      void dispatch(completeAccount(code, typedEmail, callback));
    }
  };

  const signInByPassword = async () => {
    const answer = await dispatch(underLoading(userService.login(email, password)));
    if (!answer.isSuccessful || !answer.data) {
      handleErrorLogin(getSignInErrorCode(answer));
      return;
    }
    // `underLoading` covers the login request alone; the steps from here on need a busy mark of
    // their own.
    setIsBusy(true);
    await kind.storePasswordExpiry();
    await savedSignIn.write(email, password);
    const ending = {
      needsMobileNumber: true,
      onAccount: () => trackSignIn(email, navigationCallbackParams?.flowType),
    };
    // This has three ends: no user is a failure, a signed-in user ends the flow, and a user who is
    // not signed in yet goes on to register a mobile number with the token of the login answer.
    const { user, isSignedIn } = await dispatch(completeSignIn(answer.data, ending));
    setIsBusy(false);
    if (!user) {
      dispatch(showGenericErrorDialog());
      return;
    }
    setHints(noHints);
    if (isSignedIn) {
      dispatch(executeCallback(navigationCallbackKey, kind.endFlow(navigationCallbackParams, user)));
    } else {
      await registerMobileOf(email, answer.data.token, callback);
    }
  };

  const goOn = () => {
    // One button serves both stages, so `status` decides what a press means.
    if (status === LoginStatus.EMAIL_PASSWORD) {
      if (accept(validateForm(email, password, kind.texts))) void signInByPassword();
      return;
    }
    // Each field hides the other: a phone that fills in both at once would leave nothing to mend.
    if (!accept(validateEmailOrMobileForm(email, email ? '' : mobileNumber, phoneCountry.country.code))) return;
    // An email asks nothing of the back end yet; it only opens the password stage.
    if (email) {
      setStatus(LoginStatus.EMAIL_PASSWORD);
      return;
    }
    const storeExpiry = kind.storeCodeExpiry;
    const { prefix } = phoneCountry;
    // Asking for another code runs `login` again, with its network check and validation. It is the
    // `login` of this render, so it uses the number and the country as they were at the press.
    void dispatch(signInByMobile({ prefix, mobileNumber, callback, storeExpiry, onResendCodePress: login }));
  };

  const login = () => {
    keyboard.dismiss();
    dispatch(checkNetworkConnection(goOn));
  };

  const loginWithoutPassword = () => {
    const requestLink = () => {
      // This way in needs no password, so none is given to the check.
      if (accept(validateForm(email, undefined, kind.texts))) void dispatch(requestSignInLink(email, callback));
    };
    dispatch(checkNetworkConnection(requestLink));
  };

  const forgotPassword = () => {
    const openForm = () => {
      if (!accept(forgotPasswordValidateForm(email))) return;
      // The mark for a forgotten password goes into a copy of the params; whatever else the
      // interrupted flow put there is kept.
      navigateUserAuthForgotPassword({
        navigationCallbackKey,
        navigationCallbackParams: { ...navigationCallbackParams, flowResultType: AuthFlowResultType.FORGOT_PASSWORD },
        email: typedEmail,
      });
    };
    keyboard.dismiss();
    dispatch(checkNetworkConnection(openForm));
  };

  const navigateSignUp = () => navigateUserAuthSignUp(callback);

  const exitFlow = () => {
    // There is no return here: the steps below run for this flow too.
    if (navigationCallbackParams?.flowType === AuthFlowType.SCAN_RECEIPTS) navigateMain();
    if (status === LoginStatus.EMAIL_OR_MOBILE) {
      dispatch(executeCallback(navigationCallbackKey, navigationCallbackParams));
      return;
    }
    // From the password stage, back leads to the first stage and not out of the screen. The email
    // stays; the password is dropped.
    setHints(noHints);
    setPassword('');
    setStatus(LoginStatus.EMAIL_OR_MOBILE);
  };

  // A visitor from the walkthrough goes back to the main screen from either stage, and the
  // callback is not run.
  return (
    <UserAuthLogin
      titleLabel={text(`${kind.texts}_title_label`)}
      emailInputHint={text(`${kind.texts}_email_input_hint`)}
      passwordInputHint={text(`${kind.texts}_password_input_hint`)}
      primaryButtonLabel={text(`${kind.texts}_sign_in_button`)}
      status={status}
      isBusy={isBusy}
      email={typedEmail}
      onEmailChange={change(setTypedEmail)}
      emailIsValid={hints.email === null}
      emailErrorHint={hints.email && text(hints.email)}
      password={password}
      onPasswordChange={change(setPassword)}
      passwordIsValid={hints.password === null}
      passwordErrorHint={hints.password && text(hints.password)}
      mobileNumber={mobileNumber}
      onMobileNumberChange={change(setMobileNumber)}
      phoneCountry={phoneCountry}
      onPrimaryButtonPress={login}
      onLoginWithoutPassword={loginWithoutPassword}
      onForgotPasswordPress={forgotPassword}
      onCreateProfilePress={navigateSignUp}
      onAndroidBackPress={fromOnboarding ? () => navigateMain() : exitFlow}
    />
  );
};
