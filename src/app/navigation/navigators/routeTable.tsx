import type { ComponentType } from 'react';

import { lateScreen } from '@/components/screen/screenLoading';
import type { ScreenLoader } from '@/components/screen/screenLoading';
import { MainTabNavigator } from '@/navigation/navigators/MainTabNavigator';
import { ROUTE_NAMES } from '@/navigation/routeNames';
import type { RouteName } from '@/navigation/routeNames';

/** Where each screen comes from. A screen is loaded when it is first opened. */
const screens: Partial<Record<RouteName, ScreenLoader>> = {
  GenericErrors: () => import('@/features/userAuth/screens/GenericErrorsScreen'),
  GlobalSearch: () => import('@/features/globalSearch/screens/GlobalSearchScreen'),
  QUVAAuthLogin: () => import('@/features/userAuth/screens/QUVAAuthLoginScreen'),
  StoresList: () => import('@/features/stores/screens/StoresListScreen'),
  UserAuthForgotPassword: () => import('@/features/userAuth/screens/UserAuthForgotPasswordScreen'),
  UserAuthForgotPasswordConfirmation: () =>
    import('@/features/userAuth/screens/UserAuthForgotPasswordConfirmationScreen'),
  UserAuthLogin: () => import('@/features/userAuth/screens/UserAuthLoginScreen'),
  UserAuthMobileRegister: () => import('@/features/userAuth/screens/UserAuthMobileRegisterScreen'),
  UserAuthMobileVerificationCode: () => import('@/features/userAuth/screens/UserAuthMobileVerificationCodeScreen'),
  UserAuthSignUp: () => import('@/features/userAuth/screens/UserAuthSignUpScreen'),
  UserAuthSignUpConfirmation: () => import('@/features/userAuth/screens/UserAuthSignUpConfirmationScreen'),
  UserAuthSignUpEmailCodeConfirmation: () =>
    import('@/features/userAuth/screens/UserAuthSignUpEmailCodeConfirmationScreen'),
  UserResetPassword: () => import('@/features/userAuth/screens/UserResetPasswordScreen'),
  UserSetPin: () => import('@/features/userAuth/screens/UserSetPinScreen'),
  UserSetPinConfirmation: () => import('@/features/userAuth/screens/UserSetPinConfirmationScreen'),
  Walkthrough: () => import('@/features/walkthrough/screens/WalkthroughScreen'),
  WebView: () => import('@/features/webView/screens/WebViewScreen'),
};

const ComingScreen = lateScreen(() => import('@/navigation/navigators/ComingScreen'));

const componentOf = (name: RouteName): ComponentType => {
  // The tabs are the first thing that most visitors see, and the first screen is never reported: nothing may be late.
  if (name === 'Main') {
    return MainTabNavigator;
  }
  const load = screens[name];
  return load ? lateScreen(load) : ComingScreen;
};

export const routes = ROUTE_NAMES.map((name) => ({ name, component: componentOf(name) }));
