import type { NavigationCallback } from '@/navigation/navigationCallback';

/** An account whose e-mail still has to be confirmed, and the flow that waits for it. */
export interface UnconfirmedSignUp extends NavigationCallback {
  email: string;
  token: string;
}

declare module '@/navigation/routeParams' {
  interface RouteParams {
    GenericErrors: {
      description?: string;
      /** Offers another confirmation mail. */
      data?: UnconfirmedSignUp;
      useTwoFactorToken?: boolean;
    };
    UserAuthLogin: NavigationCallback & { fromOnboarding?: boolean };
    UserAuthSignUp: NavigationCallback & { fromOnboarding?: boolean };
    UserAuthSignUpConfirmation: NavigationCallback & { email?: string; success?: boolean };
    UserAuthSignUpEmailCodeConfirmation: NavigationCallback & { email?: string; unlockTime?: string };
    UserAuthForgotPassword: NavigationCallback & { email?: string };
    UserAuthForgotPasswordConfirmation: NavigationCallback & { email?: string };
    UserAuthMobileRegister: NavigationCallback & {
      type?: string;
      unlockTime?: string;
      tokenUser?: string;
      /** Of an account that is not signed in yet, where it is known. */
      email?: string;
      notRegist?: boolean;
    };
    UserAuthMobileVerificationCode: NavigationCallback & {
      mobileNumber?: string;
      countryCode?: string;
      unlockTime?: string;
    };
    UserSetPin: NavigationCallback & { login?: boolean; countryCode?: string; phoneNumber?: string };
    UserSetPinConfirmation: NavigationCallback;
    UserResetPassword: { email?: string; token?: string };
    QUVAAuthLogin: NavigationCallback;
  }
}
