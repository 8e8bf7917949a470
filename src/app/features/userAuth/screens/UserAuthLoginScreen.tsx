import { AuthFlowResultType, AuthFlowType } from '@/constants/authFlowTypes';
import { useScreenParams } from '@/navigation/useScreenParams';

import { SignIn, type SignInKind } from '../components/SignIn';
import { afterBookingSignIn } from '../store/authFlow';
import { storeSignInExpiry } from '../store/completeSignIn';

const accountSignIn: SignInKind = {
  texts: 'login_screen',
  storePasswordExpiry: storeSignInExpiry,
  storeCodeExpiry: storeSignInExpiry,
  // Who wants to book gets here from the sign-up, on finding that the account exists.
  endFlow: (params, { email }) =>
    params?.flowType === AuthFlowType.QUVA
      ? afterBookingSignIn(params, email)
      : { ...params, flowResultType: AuthFlowResultType.LOGIN },
};

/** The visitor's sign-in. */
const UserAuthLoginScreen = () => <SignIn kind={accountSignIn} {...useScreenParams<'UserAuthLogin'>()} />;

export default UserAuthLoginScreen;
