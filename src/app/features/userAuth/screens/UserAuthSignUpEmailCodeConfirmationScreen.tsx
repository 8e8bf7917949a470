/*
 * Checks the code mailed to a new address and moves the sign-up on. The confirmation does not hand
 * back data but a function: confirmEmailCode runs through confirmCode, and what comes out is the
 * step to take next. The screen calls that function itself, so checking the code and leaving the
 * screen stay two separate moments.
 */
import { useState } from 'react';

import { CodeForm } from '@/components/form/CodeForm';
import { AppText } from '@/components/text/AppText';
import { useCodeCountdown } from '@/components/timer/useCodeCountdown';
import { Colors } from '@/constants/Colors';
import { Images } from '@/constants/Images';
import { fonts } from '@/constants/fonts';
import { useScreenParams } from '@/navigation/useScreenParams';
import { hideEmail } from '@/services/texts';
import { useText } from '@/services/useText';
import { useAppDispatch } from '@/store/hooks';

import { Steps } from '../components/Steps';
import { useConfirmedCode } from '../components/useConfirmedCode';
import { confirmEmailCode, resendEmailCode } from '../store/signUp';

/** Second step of the sign-up: the code that was mailed to the new address. */
const UserAuthSignUpEmailCodeConfirmationScreen = () => {
  // The address is shown masked, but goes in full to the confirming and the resending. The
  // remaining params travel with both calls as callback.
  const { email = '', unlockTime, ...callback } = useScreenParams<'UserAuthSignUpEmailCodeConfirmation'>();
  const dispatch = useAppDispatch();
  const text = useText();
  const [code, setCode] = useState('');
  const countdown = useCodeCountdown(unlockTime);
  // Closes over the address and callback of the current render; only the typed code is passed in
  // at the time of the press.
  const confirmCode = useConfirmedCode((typed) => dispatch(confirmEmailCode(typed, email, callback)));

  // Waits for the check before anything moves. A code that is not accepted gives no function, and
  // the visitor stays on this form.
  const confirm = async () => {
    const goOn = await confirmCode(code);
    // The optional call covers that case: with undefined it does nothing, so no separate branch is
    // needed.
    goOn?.();
  };

  return (
    <CodeForm
      title={text('sign_up_confirmation_screen_email_code_verification_title_header')}
      miniTitle={text('sign_up_confirmation_screen_email_code_verification_miniTitle_header')}
      lead={<Steps step={2} totalSteps={4} />}
      picture={Images.imgEmailVerification}
      heading={text('sign_up_confirmation_screen_email_code_verification_title')}
      description={
        <>
          {text('sign_up_confirmation_screen_email_code_verification_label1')}
          <AppText style={fonts.lato.bold}>{hideEmail(email)}</AppText>
          {text('sign_up_confirmation_screen_email_code_verification_label2')}
        </>
      }
      code={code}
      onCodeChange={setCode}
      countdown={countdown}
      onResendPress={() => void dispatch(resendEmailCode(email, callback))}
      buttonLabel={text('mobile_verification_code_screen_button_label')}
      disabledButtonColor={Colors.alto1}
      onConfirm={() => void confirm()}
    />
  );
};

export default UserAuthSignUpEmailCodeConfirmationScreen;
