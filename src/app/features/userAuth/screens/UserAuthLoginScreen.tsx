import { useScreenParams } from '@/navigation/useScreenParams';

import { SignIn, type SignInKind } from '../components/SignIn';
import { AuthFlowResultType } from '../store/authFlow';
import { storeSignInExpiry } from '../store/completeSignIn';

const accountSignIn: SignInKind = {
  texts: 'login_screen',
  storePasswordExpiry: storeSignInExpiry,
  storeCodeExpiry: storeSignInExpiry,
  endFlow: (params) => ({ ...params, flowResultType: AuthFlowResultType.LOGIN }),
};

/** The visitor's sign-in. */
const UserAuthLoginScreen = () => <SignIn kind={accountSignIn} {...useScreenParams<'UserAuthLogin'>()} />;

export default UserAuthLoginScreen;
