import { useState } from 'react';

import { biometrics } from '@/platform/biometrics';
import { getText } from '@/services/useText';
import { useAppDispatch } from '@/store/hooks';
import type { StoreTask } from '@/store/appStore';
import { UserSelectors } from '@/store/user/userSlice';

import { confirmVerificationCode, resendVerificationCode, sendVerificationCode } from '../store/verifyMobile';

/** Whether the screen itself shows, or the question for a code that was sent by SMS. */
export const VerificationStatus = { BIOMETRICS: 'BIOMETRICS', VERIFY_MOBILE: 'VERIFY_MOBILE' } as const;

/** Asks the phone who holds it; nothing when it cannot tell. */
const askPhone = (): StoreTask<Promise<boolean | undefined>> => async (_dispatch, getState) => {
  const isAvailable = await biometrics.isAvailable();
  if (!isAvailable && UserSelectors.user(getState())) return undefined;
  const text = (key: string) => getText(getState(), key);
  return biometrics.ask(text('biometric_prompt_label'), text('general_list_cancel_button') || undefined);
};

/**
 * The gate before what only the account's owner may change: by finger or face, or by a code where the phone has neither.
 * `onCodeConfirmed` runs after a right code and may close the question for it. While `isAskingForCode`, the screen shows `VerificationPanel` in its place.
 */
export const useVerificationGate = (onCodeConfirmed: (close: () => void) => void) => {
  const dispatch = useAppDispatch();
  const [status, setStatus] = useState<keyof typeof VerificationStatus>(VerificationStatus.BIOMETRICS);
  const [code, setCode] = useState('');

  /** True when the visitor may pass at once; false when not, or not yet. */
  const handleBiometricAuth = async (): Promise<boolean> => {
    try {
      const answer = await dispatch(askPhone());
      if (answer !== undefined) return answer;
      setCode('');
      setStatus(VerificationStatus.VERIFY_MOBILE);
      await dispatch(sendVerificationCode());
    } catch {
      // A phone that fails at the question has not said yes.
    }
    return false;
  };

  /** Back to the screen. */
  const close = () => setStatus(VerificationStatus.BIOMETRICS);

  const onMobileVerificationPress = async () => {
    if (await dispatch(confirmVerificationCode(code))) onCodeConfirmed(close);
  };

  return {
    isAskingForCode: status === VerificationStatus.VERIFY_MOBILE,
    code,
    setCode,
    handleBiometricAuth,
    onMobileVerificationPress,
    onResendCodePress: () => void dispatch(resendVerificationCode()),
    close,
  };
};
