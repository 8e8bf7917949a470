/*
 * Exchanges an SMS code for a login and then completes the sign-in with it. The two steps are
 * separate calls: confirmSmsCode gets the code alone, and completeSmsSignIn gets the login
 * together with the callback params of the route. The countdown starts from the unlock time in the
 * route and is restarted by each resending.
 */
import { useState } from 'react';

import { CodeForm } from '@/components/form/CodeForm';
import { useCodeCountdown } from '@/components/timer/useCodeCountdown';
import { Colors } from '@/constants/Colors';
import { DEFAULT_COUNTRY_PREFIX } from '@/constants/Countries';
import { useScreenParams } from '@/navigation/useScreenParams';
import { useText } from '@/services/useText';
import { useAppDispatch } from '@/store/hooks';

import { useConfirmedCode } from '../components/useConfirmedCode';
import { completeSmsSignIn, confirmSmsCode, resendSmsCode } from '../store/smsSignIn';

/** Signs a visitor in with the code that was sent to the mobile number. */
const UserAuthMobileVerificationCodeScreen = () => {
  // The number and country code serve the resending only. A route without a country code falls
  // back on the default prefix.
  const {
    mobileNumber = '',
    countryCode = DEFAULT_COUNTRY_PREFIX,
    unlockTime,
    ...callback
  } = useScreenParams<'UserAuthMobileVerificationCode'>();
  const dispatch = useAppDispatch();
  const text = useText();
  const [code, setCode] = useState('');
  const [isBusy, setIsBusy] = useState(false);
  const countdown = useCodeCountdown(unlockTime);
  const confirmCode = useConfirmedCode((typed) => dispatch(confirmSmsCode(typed)));

  const onMobileSignUpPress = async () => {
    const login = await confirmCode(code);
    // No login means that there is nothing to complete, so the form stays open for another try.
    if (!login) return;
    setIsBusy(true);
    await dispatch(completeSmsSignIn(login, callback));
    // The indicator goes off once the completion resolves, whatever it resolves to.
    setIsBusy(false);
  };

  // The resending has to finish first, because its result is the time from which the countdown
  // restarts.
  const onResendVerificationCodePress = async () =>
    countdown.restart(await dispatch(resendSmsCode(countryCode, mobileNumber)));

  return (
    <CodeForm
      heading={text('mobile_verification_code_screen_title')}
      description={text('mobile_verification_code_screen_description')}
      code={code}
      onCodeChange={setCode}
      countdown={countdown}
      onResendPress={onResendVerificationCodePress}
      hasLinkAtFoot
      buttonLabel={text('mobile_verification_code_screen_button_label')}
      disabledButtonColor={Colors.alto1}
      isBusy={isBusy}
      onConfirm={onMobileSignUpPress}
    />
  );
};

export default UserAuthMobileVerificationCodeScreen;
