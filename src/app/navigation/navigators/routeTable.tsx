/*
 * Turns the list of route names into the pairs of name and component that the root stack
 * registers. The table maps a name to a function that imports its screen, componentOf picks the
 * component for a name, and the exported list runs it over all names once, when this module is
 * loaded. The tabs are the exception: they are imported directly and have no loader. The order of
 * the list is that of ROUTE_NAMES, not that of the table.
 */
import type { ComponentType } from 'react';

import { lateScreen } from '@/components/screen/screenLoading';
import type { ScreenLoader } from '@/components/screen/screenLoading';
import { MainTabNavigator } from '@/navigation/navigators/MainTabNavigator';
import { ROUTE_NAMES } from '@/navigation/routeNames';
import type { RouteName } from '@/navigation/routeNames';

/** Where each screen comes from. A screen is loaded when it is first opened. */
const screens: Record<Exclude<RouteName, 'Main'>, ScreenLoader | undefined> = {
  // The record type asks for a key for each route name but Main, so a new name without an entry
  // here does not compile, and neither does an entry for an unknown name. A route whose screen
  // does not exist yet is entered as undefined and gets the placeholder. Each import stands inside
  // an arrow function, so building the table loads nothing, and its path is written out in full
  // because bundlers need a literal to find the module.
  Walkthrough: () => import('@/features/walkthrough/screens/WalkthroughScreen'),
  GlobalSearch: () => import('@/features/globalSearch/screens/GlobalSearchScreen'),
  UserAuthLogin: () => import('@/features/userAuth/screens/UserAuthLoginScreen'),
  UserAuthSignUp: () => import('@/features/userAuth/screens/UserAuthSignUpScreen'),
  UserAuthSignUpConfirmation: () => import('@/features/userAuth/screens/UserAuthSignUpConfirmationScreen'),
  UserAuthForgotPassword: () => import('@/features/userAuth/screens/UserAuthForgotPasswordScreen'),
  UserAuthSignUpEmailCodeConfirmation: () =>
    import('@/features/userAuth/screens/UserAuthSignUpEmailCodeConfirmationScreen'),
  UserAuthForgotPasswordConfirmation: () =>
    import('@/features/userAuth/screens/UserAuthForgotPasswordConfirmationScreen'),
  UserAuthMobileRegister: () => import('@/features/userAuth/screens/UserAuthMobileRegisterScreen'),
  UserAuthMobileVerificationCode: () => import('@/features/userAuth/screens/UserAuthMobileVerificationCodeScreen'),
  UserSetPin: () => import('@/features/userAuth/screens/UserSetPinScreen'),
  UserSetPinConfirmation: () => import('@/features/userAuth/screens/UserSetPinConfirmationScreen'),
  LifestyleArticlesList: () => import('@/features/articles/screens/LifestyleArticlesListScreen'),
  FashionArticlesList: () => import('@/features/articles/screens/FashionArticlesListScreen'),
  ArticleDetails: () => import('@/features/articles/screens/ArticleDetailsScreen'),
  EventsList: () => import('@/features/events/screens/EventsListScreen'),
  EventDetails: () => import('@/features/events/screens/EventDetailsScreen'),
  MovieDetails: () => import('@/features/movies/screens/MovieDetailsScreen'),
  // Deals come in two families, this one and the WordPress one further down, each with its own
  // list and details screen. They share a folder but not a route, so a link to a deal has to name
  // the right family.
  VantorHubDealsList: () => import('@/features/deals/screens/VantorHubDealsListScreen'),
  VantorHubDealDetails: () => import('@/features/deals/screens/VantorHubDealDetailsScreen'),
  // Its folder, shopping/info, also holds the Contacts screen, which is entered much further down.
  ShoppingInfo: () => import('@/features/shopping/info/screens/ShoppingInfoScreen'),
  ShoppingServicesList: () => import('@/features/shopping/services/screens/ShoppingServicesListScreen'),
  ShoppingServicesListDetails: () => import('@/features/shopping/services/screens/ShoppingServicesListDetailsScreen'),
  SpecialEventServicesList: () => import('@/features/shopping/services/screens/SpecialEventServicesListScreen'),
  PersonalShopperServicesList: () => import('@/features/shopping/services/screens/PersonalShopperServicesListScreen'),
  PersonalShopperOnboarding: () => import('@/features/shopping/services/screens/PersonalShopperOnboardingScreen'),
  ShoppingServicesShortList: () => import('@/features/shopping/services/screens/ShoppingServicesShortListScreen'),
  OtherShoppingServicesList: () => import('@/features/shopping/services/screens/OtherShoppingServicesListScreen'),
  StoresList: () => import('@/features/stores/screens/StoresListScreen'),
  StoreDetails: () => import('@/features/stores/screens/StoreDetailsScreen'),
  WordPressDealsList: () => import('@/features/deals/screens/WordPressDealsListScreen'),
  WordPressDealDetails: () => import('@/features/deals/screens/WordPressDealDetailsScreen'),
  // The profile itself has a folder of its own, while the screens that edit it come from the
  // account folder.
  UserProfile: () => import('@/features/profile/screens/UserProfileScreen'),
  UserEditProfile: () => import('@/features/account/screens/UserEditProfileScreen'),
  UserEditData: () => import('@/features/account/screens/UserEditDataScreen'),
  UserEditNotifications: () => import('@/features/account/screens/UserEditNotificationsScreen'),
  UserChangeEmailPassword: () => import('@/features/account/screens/UserChangeEmailPasswordScreen'),
  // Stands among the account entries but is loaded from userAuth, like the sign-in and forgotten
  // password screens above.
  UserResetPassword: () => import('@/features/userAuth/screens/UserResetPasswordScreen'),
  // The shopkeeper screens live in the loyaltyCoupons folder, together with LoyaltyCouponDetails
  // at the end of the table.
  LoyaltyShopkeeperAuthLogin: () => import('@/features/loyaltyCoupons/screens/LoyaltyShopkeeperAuthLoginScreen'),
  LoyaltyShopkeeperArea: () => import('@/features/loyaltyCoupons/screens/LoyaltyShopkeeperAreaScreen'),
  LoyaltyShopkeeperRedeemCamera: () => import('@/features/loyaltyCoupons/screens/LoyaltyShopkeeperRedeemCameraScreen'),
  LoyaltyShopkeeperSwapCamera: () => import('@/features/loyaltyCoupons/screens/LoyaltyShopkeeperSwapCameraScreen'),
  LoyaltyShopkeeperEnterQRCode: () => import('@/features/loyaltyCoupons/screens/LoyaltyShopkeeperEnterQRCodeScreen'),
  LoyaltyShopkeeperResult: () => import('@/features/loyaltyCoupons/screens/LoyaltyShopkeeperResultScreen'),
  StoreCarLocationOnboarding: () => import('@/features/carLocation/screens/StoreCarLocationOnboardingScreen'),
  StoreCarLocationCamera: () => import('@/features/carLocation/screens/StoreCarLocationCameraScreen'),
  StoreCarLocationSaveLocation: () => import('@/features/carLocation/screens/StoreCarLocationSaveLocationScreen'),
  StoreCarLocationSavedLocation: () => import('@/features/carLocation/screens/StoreCarLocationSavedLocationScreen'),
  StoreCarLocationSendSMS: () => import('@/features/carLocation/screens/StoreCarLocationSendSMSScreen'),
  StoreCarLocationSentSMS: () => import('@/features/carLocation/screens/StoreCarLocationSentSMSScreen'),
  WebView: () => import('@/features/webView/screens/WebViewScreen'),
  PlanYourVisitDetails: () => import('@/features/planYourVisit/screens/PlanYourVisitDetailsScreen'),
  BookBabyStrollerOnboarding: () => import('@/features/babyStroller/screens/BookBabyStrollerOnboardingScreen'),
  BookBabyStrollerCamera: () => import('@/features/babyStroller/screens/BookBabyStrollerCameraScreen'),
  BookBabyStrollerForm: () => import('@/features/babyStroller/screens/BookBabyStrollerFormScreen'),
  BookBabyStrollerFormCode: () => import('@/features/babyStroller/screens/BookBabyStrollerFormCodeScreen'),
  BookBabyStrollerConfirm: () => import('@/features/babyStroller/screens/BookBabyStrollerConfirmScreen'),
  BookBabyStrollerSuccess: () => import('@/features/babyStroller/screens/BookBabyStrollerSuccessScreen'),
  ScanReceiptsOnboarding: () => import('@/features/scanReceipts/screens/ScanReceiptsOnboardingScreen'),
  ScanReceiptsForm: () => import('@/features/scanReceipts/screens/ScanReceiptsFormScreen'),
  ScanReceiptsCamera: () => import('@/features/scanReceipts/screens/ScanReceiptsCameraScreen'),
  ScanReceiptsResult: () => import('@/features/scanReceipts/screens/ScanReceiptsResultScreen'),
  ScanReceiptsSubmitted: () => import('@/features/scanReceipts/screens/ScanReceiptsSubmittedScreen'),
  ScanReceiptsLevelsCampaign: () => import('@/features/scanReceipts/screens/ScanReceiptsLevelsCampaignScreen'),
  ScanReceiptsLevelsPrizesList: () => import('@/features/scanReceipts/screens/ScanReceiptsLevelsPrizesListScreen'),
  ScanReceiptsHistory: () => import('@/features/scanReceipts/screens/ScanReceiptsHistoryScreen'),
  ExclusiveContent: () => import('@/features/exclusiveContent/screens/ExclusiveContentScreen'),
  // Routes that begin with QUVA are spread over four folders: booking, reservations, userAuth and
  // smartParking. The prefix therefore does not tell where a screen is; look at the path.
  QUVAOnboarding: () => import('@/features/booking/screens/QUVAOnboardingScreen'),
  QUVABookingHistory: () => import('@/features/reservations/screens/QUVABookingHistoryScreen'),
  // A separate route from UserAuthLogin with a screen of its own, though both modules are in
  // userAuth.
  QUVAAuthLogin: () => import('@/features/userAuth/screens/QUVAAuthLoginScreen'),
  QUVABookingZones: () => import('@/features/booking/screens/QUVABookingZonesScreen'),
  QUVAZonesList: () => import('@/features/booking/screens/QUVAZonesListScreen'),
  QUVABookingZonesCalendar: () => import('@/features/booking/screens/QUVABookingZonesCalendarScreen'),
  QUVABookingForm: () => import('@/features/booking/screens/QUVABookingFormScreen'),
  QUVABookingMBWay: () => import('@/features/booking/screens/QUVABookingMBWayScreen'),
  QUVABookingResult: () => import('@/features/booking/screens/QUVABookingResultScreen'),
  // From here to the invoice the screens come from reservations, as does the booking history
  // above; the steps of making a booking come from booking.
  QUVABookingDetails: () => import('@/features/reservations/screens/QUVABookingDetailsScreen'),
  QUVABookingDetailsCancel: () => import('@/features/reservations/screens/QUVABookingDetailsCancelScreen'),
  QUVABookingOpenGate: () => import('@/features/reservations/screens/QUVABookingOpenGateScreen'),
  QUVABookingOpenGateResult: () => import('@/features/reservations/screens/QUVABookingOpenGateResultScreen'),
  QUVABookingOpenGateCamera: () => import('@/features/reservations/screens/QUVABookingOpenGateCameraScreen'),
  QUVABookingInvoice: () => import('@/features/reservations/screens/QUVABookingInvoiceScreen'),
  // The one QUVA screen that is loaded from smartParking, so a change to that feature can reach
  // the booking routes too.
  QUVABookingCreditCard: () => import('@/features/smartParking/screens/QUVABookingCreditCardScreen'),
  UserPromotionsWallet: () => import('@/features/rewards/screens/UserPromotionsWalletScreen'),
  PromotionDetails: () => import('@/features/rewards/screens/PromotionDetailsScreen'),
  PromotionQRCodeScan: () => import('@/features/rewards/screens/PromotionQRCodeScanScreen'),
  LevelUp: () => import('@/features/rewards/screens/LevelUpScreen'),
  MissionFinished: () => import('@/features/rewards/screens/MissionFinishedScreen'),
  Contacts: () => import('@/features/shopping/info/screens/ContactsScreen'),
  SubMenu: () => import('@/features/account/screens/SubMenuScreen'),
  // The Rovanta routes load from retailCard; RovantaAssociateCard belongs with them, though it
  // stands among the parking entries.
  RovantaCode: () => import('@/features/retailCard/screens/RovantaCodeScreen'),
  RovantaAssociationResult: () => import('@/features/retailCard/screens/RovantaAssociationResultScreen'),
  RovantaLandingPage: () => import('@/features/retailCard/screens/RovantaLandingPageScreen'),
  // Comes from the festival folder, not from retailCard like the entries around it.
  TarzioLandingPage: () => import('@/features/festival/screens/TarzioLandingPageScreen'),
  RovantaPromotionResult: () => import('@/features/retailCard/screens/RovantaPromotionResultScreen'),
  // Despite the first word of its name, this one loads from rewards and not from deals.
  DealsAndRewardsLandingPage: () => import('@/features/rewards/screens/DealsAndRewardsLandingPageScreen'),
  GiftCardLandingPage: () => import('@/features/giftCard/screens/GiftCardLandingPageScreen'),
  GiftCard: () => import('@/features/giftCard/screens/GiftCardScreen'),
  GiftCardShippingMethods: () => import('@/features/giftCard/screens/GiftCardShippingMethodsScreen'),
  GiftCardShoppingCart: () => import('@/features/giftCard/screens/GiftCardShoppingCartScreen'),
  GiftCardPaymentsMethods: () => import('@/features/giftCard/screens/GiftCardPaymentsMethodsScreen'),
  GiftCardPayment: () => import('@/features/giftCard/screens/GiftCardPaymentScreen'),
  GiftCardSuccess: () => import('@/features/giftCard/screens/GiftCardSuccessScreen'),
  SmartParkingOnboarding: () => import('@/features/smartParking/screens/SmartParkingOnboardingScreen'),
  SmartParkingRegisterData: () => import('@/features/smartParking/screens/SmartParkingRegisterDataScreen'),
  SmartParkingRegisterDataSuccess: () =>
    import('@/features/smartParking/screens/SmartParkingRegisterDataSuccessScreen'),
  SmartParkingDashboard: () => import('@/features/smartParking/screens/SmartParkingDashboardScreen'),
  SmartParkingMBWay: () => import('@/features/smartParking/screens/SmartParkingMBWayScreen'),
  SmartParkingPaymentMethodSuccess: () =>
    import('@/features/smartParking/screens/SmartParkingPaymentMethodSuccessScreen'),
  SmartParkingRefreshPaymentMethod: () =>
    import('@/features/smartParking/screens/SmartParkingRefreshPaymentMethodScreen'),
  SmartParkingCreditCardPayment: () => import('@/features/smartParking/screens/SmartParkingCreditCardPaymentScreen'),
  SmartParkingAddPayment: () => import('@/features/smartParking/screens/SmartParkingAddPaymentScreen'),
  RovantaAssociateCard: () => import('@/features/retailCard/screens/RovantaAssociateCardScreen'),
  SmartParkingBillingData: () => import('@/features/smartParking/screens/SmartParkingBillingDataScreen'),
  SmartParkingHistory: () => import('@/features/smartParking/screens/SmartParkingHistoryScreen'),
  SmartParkingPaymentMethod: () => import('@/features/smartParking/screens/SmartParkingPaymentMethodScreen'),
  SmartParkingActiveParking: () => import('@/features/smartParking/screens/SmartParkingActiveParkingScreen'),
  SmartParkingReadDiscountCodeCamera: () =>
    import('@/features/smartParking/screens/SmartParkingReadDiscountCodeCameraScreen'),
  // Loaded from userAuth, although the name ties it to no feature.
  GenericErrors: () => import('@/features/userAuth/screens/GenericErrorsScreen'),
  // The only entry whose file is not called after the route with Screen added. A search for
  // MapScreen finds nothing here, so keep this in mind when matching routes to files.
  Map: () => import('@/features/indoorMap/screens/SdkV4Map'),
  MovieDetailsTrailer: () => import('@/features/movies/screens/MovieDetailsTrailerScreen'),
  LoyaltyCouponDetails: () => import('@/features/loyaltyCoupons/screens/LoyaltyCouponDetailsScreen'),
};

/**
 * Made once and shared by every route whose loader is undefined. It is loaded late too, so the
 * placeholder costs nothing at start-up beyond this wrapper.
 */
const ComingScreen = lateScreen(() => import('@/navigation/navigators/ComingScreen'));

/**
 * Chooses among three cases: the tabs directly, a late wrapper around the route's own loader, or
 * the shared placeholder. For example, Map is not Main and has a loader, so it gets a wrapper that
 * will import SdkV4Map; a name entered as undefined would get ComingScreen.
 */
const componentOf = (name: RouteName): ComponentType => {
  // The tabs are the first thing that most visitors see, and the first screen is never reported: nothing may be late.
  if (name === 'Main') {
    // Imported at the top of the module, so it is ready as soon as the table is. Because the
    // record type leaves Main out, nobody can give it a late loader by mistake.
    return MainTabNavigator;
  }
  // The check above has narrowed the name to the keys of the table; without that early return this
  // lookup would not compile.
  const load = screens[name];
  // Each call makes a new component, so it must run once per route and never during a render:
  // React treats another component type as another screen and would mount it afresh, losing its
  // state.
  return load ? lateScreen(load) : ComingScreen;
};

/**
 * Runs at module load, which keeps each component the same for the life of the app. It must stay
 * below screens and ComingScreen, since componentOf reads both and a const cannot be read before
 * its line has run. The names must be unique: the root navigator uses them as React keys and as
 * screen names.
 */
export const routes = ROUTE_NAMES.map((name) => ({ name, component: componentOf(name) }));
