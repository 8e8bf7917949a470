import { useScreenParams } from '@/navigation/useScreenParams';
import { dayjs } from '@/services/dates';
import { LocalStorage } from '@/store/storage/LocalStorage';

import { SignIn, type SignInKind } from '../components/SignIn';
import { afterBookingSignIn } from '../store/authFlow';

/** The sign-in itself counts as its expiry, so the coupons of a visitor who books are asked for every minute. */
const storeSignInTime = async () => {
  void LocalStorage.storeUserTokenExpireDate(dayjs().locale('en').format('ddd MMM DD YYYY HH:mm:ss [GMT]ZZ'));
};

const bookingSignIn: SignInKind = {
  texts: 'quva_auth_login_screen',
  showCountrySearch: true,
  storePasswordExpiry: storeSignInTime,
  endFlow: (params, { email }) => afterBookingSignIn(params, email),
};

/** The sign-in of visitors who want to book a service or to join a queue. */
const QUVAAuthLoginScreen = () => <SignIn kind={bookingSignIn} {...useScreenParams<'QUVAAuthLogin'>()} />;

export default QUVAAuthLoginScreen;
