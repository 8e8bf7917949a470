import { TrackingEventActions, TrackingEventCategories, TrackingScreens, trackEvent } from '@/navigation/analytics';
import type { TrackingScreen } from '@/navigation/analytics';
import { runFeatureTask } from '@/navigation/featureTasks';
import type { NavigationCallback } from '@/navigation/navigationCallback';
import { navigationService } from '@/navigation/navigationService';
import { getMainTabScreenRouteName } from '@/navigation/routeNames';
import type { RouteName } from '@/navigation/routeNames';
import { checkNetworkConnection } from '@/notices/checkNetworkConnection';
import { showGenericErrorDialog } from '@/notices/dialogs';
import { underLoading } from '@/notices/underLoading';
import type { RootState, StoreTask } from '@/store/appStore';
import { ConfigSelectors } from '@/store/config/configSlice';
import { UserSelectors } from '@/store/user/userSlice';

/** Adds the name under which the screen is reported. Every call gives a new list: a new list is a new screen view. */
export const _withAnalytics = <Params extends object>(
  analyticsScreenPath: string[],
  params?: Params,
): Params & { analyticsScreenPath: string[] } => ({ ...(params as Params), analyticsScreenPath });

/** `QUVABookingMBWay` is reported as "quva_booking_mb_way". */
const screenNameOf = (route: RouteName): string =>
  route
    .replace(/([a-z\d])([A-Z])/g, '$1_$2')
    .replace(/([A-Z])([A-Z][a-z])/g, '$1_$2')
    .toLowerCase();

type Opener<Params extends object> = (params?: Params) => void;
type GatedOpener<Params extends object> = (params?: Params) => StoreTask<void>;

/** Opens a screen, or goes back to it when it is open. */
const opener =
  <Params extends object>(route: RouteName, screen: string = screenNameOf(route)): Opener<Params> =>
  (params) =>
    navigationService.navigate(route, _withAnalytics([screen], params));

/** The same for a screen that takes nothing: what a button passes to its handler never gets there. */
const bareOpener = (route: RouteName, screen?: TrackingScreen) => {
  const open = opener(route, screen);
  return (): void => open();
};

/** Puts a new copy of the screen on top, also above one of its kind. */
const pushingOpener =
  <Params extends object>(route: RouteName): Opener<Params> =>
  (params) =>
    navigationService.push(route, _withAnalytics([screenNameOf(route)], params));

/** Opens a screen that cannot do without the network; offline the visitor is told so. */
const gatedOpener = <Params extends object>(route: RouteName, screen?: TrackingScreen): GatedOpener<Params> => {
  const open = opener<Params>(route, screen);
  return (params) => (dispatch) => {
    dispatch(checkNetworkConnection(() => open(params)));
  };
};

const bareGatedOpener = (route: RouteName, screen?: TrackingScreen) => {
  const open = gatedOpener(route, screen);
  return (): StoreTask<void> => open();
};

/** Goes to any route, a tab too, without a name for the screen view. */
export const navigateAny = (name: string, params?: object, key?: string, merge?: boolean): void =>
  navigationService.navigate(name, params, key, merge);

export const navigateStoresList = (params: { withBooking: boolean }): void =>
  navigationService.navigate(
    'StoresList',
    _withAnalytics(
      [params.withBooking ? TrackingScreens.STORES_WITH_BOOKING_LIST : TrackingScreens.STORES_LIST],
      params,
    ),
  );

/** Goes to the main tabs; with `resetStack` no earlier screen can be returned to. */
export const navigateMain = (resetStack?: boolean): void => {
  const params = _withAnalytics([TrackingScreens.MAIN]);
  if (resetStack === true) {
    navigationService.reset({ index: 0, routes: [{ name: 'Main', params }] });
  } else {
    navigationService.navigate('Main', params);
  }
};

/** The first configured tab that shows one of these screens. */
const findTab = (state: RootState, contentTypes: string[]) =>
  ConfigSelectors.mainTabs(state).find(
    ({ content }) => content && !Array.isArray(content) && contentTypes.includes(content.type),
  );

const trackTab = (name: string) =>
  trackEvent({
    eventCategory: TrackingEventCategories.TABS,
    eventAction: TrackingEventActions.CLICK,
    eventName: name,
  });

/** Goes to the tab that shows one of these screens. */
const tabSwitcher = (contentTypes: string[], openWithoutTab?: () => void) => (): StoreTask<void> => (_, getState) => {
  const tab = findTab(getState(), contentTypes);
  if (tab) {
    trackTab(tab.name);
    navigateAny(getMainTabScreenRouteName(tab.id));
  } else {
    openWithoutTab?.();
  }
};

interface ExclusiveContentParams {
  channelId?: string | number;
}

const openExclusiveContent = opener<ExclusiveContentParams>('ExclusiveContent');

export const navigateExclusiveContent =
  (params?: ExclusiveContentParams): StoreTask<void> =>
  (dispatch, getState) => {
    dispatch(
      checkNetworkConnection(() => {
        if (UserSelectors.isUserLogged(getState())) {
          openExclusiveContent(params);
        } else {
          dispatch(runFeatureTask('showRegisterForExclusiveContentDialog'));
        }
      }),
    );
  };

export const navigateExclusiveContentTab =
  (params?: ExclusiveContentParams): StoreTask<void> =>
  (dispatch, getState) => {
    const tab = findTab(getState(), ['exclusive_content']);
    if (!tab) {
      dispatch(navigateExclusiveContent(params));
      return;
    }
    const isUserLogged = UserSelectors.isUserLogged(getState());
    trackTab(tab.name);
    dispatch(
      checkNetworkConnection(() => {
        if (isUserLogged) {
          navigateAny(getMainTabScreenRouteName(tab.id));
        } else {
          dispatch(runFeatureTask('showRegisterForExclusiveContentDialog'));
        }
      }),
    );
  };

interface ShoppingInfoParams {
  /** For example "contacts". */
  scrollToSection?: string;
}

const openShoppingInfo = opener<ShoppingInfoParams>('ShoppingInfo');

export const navigateShoppingInfo =
  (params?: ShoppingInfoParams): StoreTask<Promise<void>> =>
  async (dispatch) => {
    const result = await dispatch(underLoading(runFeatureTask('getAndFetchShoppingInfo')));
    if (result?.isSuccessful) {
      openShoppingInfo(params);
    } else {
      dispatch(showGenericErrorDialog());
    }
  };

interface QUVABookingResultParams extends NavigationCallback {
  quvaConfigType?: string;
  type?: string;
  reason?: string;
  bookingId?: string;
  bookingName?: string;
}

export const navigateQUVABookingResult = (params: QUVABookingResultParams): void =>
  navigationService.navigate(
    'QUVABookingResult',
    _withAnalytics(
      [
        params.type === 'success'
          ? TrackingScreens.QUVA_BOOKING_RESULT_SUCCESS
          : TrackingScreens.QUVA_BOOKING_RESULT_ERROR,
      ],
      params,
    ),
  );

interface ExclusiveChannelParams {
  exclusiveChannelId?: string | number;
}

interface ShopkeeperCameraParams {
  couponCode?: string;
  /** A code read before comes under the name that the flow gave it. */
  [codeName: string]: unknown;
}

interface GiftCardDeliveryParams {
  cartItems?: object[];
  sendOtherAddress?: boolean;
  otherAddress?: { city?: string; street?: string; zipCode?: string };
  shippingName?: string;
  shippingEmail?: string;
  shippingNif?: string;
  shippingMobilePhone?: string;
}

interface BookingFlowParams extends NavigationCallback {
  quvaConfigType?: string;
}

interface ScanReceiptsParams {
  campaignConfig?: object;
  filledForm?: object;
}

interface ScanReceiptsLevelsParams {
  campaignConfig?: object;
  userAccumulator?: object;
}

/**
 * One function for each destination. Those made by `gatedOpener`, the tab switchers and the three with a rule of their
 * own (`navigateExclusiveContent`, `navigateExclusiveContentTab`, `navigateShoppingInfo`) give a task to dispatch; all
 * others act at once.
 */
export const navigationHelpers = {
  navigateAny,

  // Start, menus and shared screens
  navigateWalkthrough: bareOpener('Walkthrough'),
  navigateMain,
  navigateWebView: gatedOpener<{
    url: string;
    title?: string;
    /** Runs in place of going back when the header's arrow is pressed. */
    onBackPress?: (goBack: () => void) => void;
    /** "application/pdf" for documents. */
    typeUri?: string;
  }>('WebView'),
  navigateSubMenu: opener<{ subItems?: object[]; myAccount?: boolean }>('SubMenu'),
  navigateContacts: bareOpener('Contacts'),
  navigateGenericErrors: opener<{ description?: string; data?: object; useTwoFactorToken?: boolean }>('GenericErrors'),

  // Sign-in and account
  navigateUserAuthLogin: opener<NavigationCallback & { fromOnboarding?: boolean }>(
    'UserAuthLogin',
    TrackingScreens.USER_AUTH_LOGIN,
  ),
  navigateUserAuthSignUp: opener<NavigationCallback & { fromOnboarding?: boolean }>(
    'UserAuthSignUp',
    TrackingScreens.USER_AUTH_SIGN_UP,
  ),
  navigateUserAuthSignUpConfirmation: opener<NavigationCallback & { email?: string; success?: boolean }>(
    'UserAuthSignUpConfirmation',
    TrackingScreens.USER_AUTH_SIGN_UP_CONFIRMATION,
  ),
  navigateUserAuthSignUpEmailCodeConfirmation: opener<NavigationCallback & { email?: string; unlockTime?: string }>(
    'UserAuthSignUpEmailCodeConfirmation',
    TrackingScreens.USER_AUTH_SIGN_UP_EMAIL_CODE_CONFIRMATION,
  ),
  navigateUserAuthForgotPassword: opener<NavigationCallback & { email?: string }>(
    'UserAuthForgotPassword',
    TrackingScreens.USER_AUTH_FORGOT_PASSWORD,
  ),
  navigateUserAuthForgotPasswordConfirmation: opener<NavigationCallback & { email?: string }>(
    'UserAuthForgotPasswordConfirmation',
    TrackingScreens.USER_AUTH_FORGOT_PASSWORD_CONFIRMATION,
  ),
  navigateUserAuthMobileRegister: opener<
    NavigationCallback & {
      type?: string;
      unlockTime?: string;
      tokenUser?: string;
      notRegist?: boolean;
    }
  >('UserAuthMobileRegister', TrackingScreens.USER_AUTH_MOBILE_SIGN_UP),
  navigateUserAuthMobileVerificationCode: opener<
    NavigationCallback & {
      mobileNumber?: string;
      countryCode?: string;
      unlockTime?: string;
    }
  >('UserAuthMobileVerificationCode', TrackingScreens.USER_AUTH_MOBILE_VERIFICATION_CODE),
  navigateUserSetPin: opener<NavigationCallback & { login?: boolean; countryCode?: string; phoneNumber?: string }>(
    'UserSetPin',
  ),
  navigateUserSetPinConfirmation: opener<NavigationCallback>('UserSetPinConfirmation'),
  navigateUserProfile: opener<{ navigateToTab?: string }>('UserProfile'),
  navigateUserEditProfile: bareOpener('UserEditProfile'),
  navigateUserEditData: bareOpener('UserEditData'),
  navigateUserEditNotifications: bareOpener('UserEditNotifications'),
  /** `isEmail` true changes the e-mail, false the password. */
  navigateUserChangeEmail: opener<{ isEmail: boolean }>('UserChangeEmailPassword', TrackingScreens.USER_CHANGE_EMAIL),
  navigateUserResetPassword: opener<{ email?: string; token?: string }>('UserResetPassword'),

  // Loyalty rewards, coupons and retail card
  navigateLoyaltyCouponDetails: opener<{ data: object }>('LoyaltyCouponDetails'),
  navigateLoyaltyShopkeeperAuthLogin: bareOpener('LoyaltyShopkeeperAuthLogin'),
  navigateLoyaltyShopkeeperArea: bareOpener('LoyaltyShopkeeperArea'),
  navigateLoyaltyShopkeeperRedeemCamera: opener<ShopkeeperCameraParams>('LoyaltyShopkeeperRedeemCamera'),
  navigateLoyaltyShopkeeperSwapCamera: opener<ShopkeeperCameraParams>('LoyaltyShopkeeperSwapCamera'),
  navigateLoyaltyShopkeeperEnterQRCode: opener<{
    navRouteAfterFlow?: string;
    navRouteParamAfterFlow?: string;
    firstCouponCode?: string;
  }>('LoyaltyShopkeeperEnterQRCode'),
  navigateLoyaltyShopkeeperResult: opener<{ image: 'redeem_success' | 'swap_success' | 'error'; title?: string }>(
    'LoyaltyShopkeeperResult',
  ),
  navigateRewardsTab: tabSwitcher(['user_rewards']),
  navigateUserPromotionsWallet: opener<{ tab?: string | number }>('UserPromotionsWallet'),
  navigatePromotionDetails: opener<{
    promotionId?: string | number;
    fromWallet?: boolean;
    missionId?: string | number;
    rewardId?: string | number;
    isRovanta?: boolean;
    emissionDate?: string;
  }>('PromotionDetails'),
  navigatePromotionQRCodeScan: opener<{
    data?: object;
    code?: string;
    externalCode?: string;
    externalCouponImage?: string;
    useRewardDateTime?: string;
  }>('PromotionQRCodeScan'),
  navigateLevelUp: opener<{ level?: string | number | object }>('LevelUp'),
  navigateMissionFinished: bareOpener('MissionFinished'),
  navigateDealsAndRewardsLandingPage: bareOpener('DealsAndRewardsLandingPage', TrackingScreens.GIFT_CARD_LANDING_PAGE),
  navigateRovantaLandingPage: bareOpener('RovantaLandingPage'),
  navigateRovantaAssociateCard: opener<{ licensePlate?: string | object; paymentMethod?: string | object }>(
    'RovantaAssociateCard',
  ),
  navigateRovantaCode: opener<
    NavigationCallback & {
      cardNumber?: string;
      nonceToken?: string;
      contact?: string;
      licensePlate?: string | object;
      paymentMethod?: string | object;
    }
  >('RovantaCode'),
  navigateRovantaAssociationResult: opener<NavigationCallback & { remove?: boolean }>(
    'RovantaAssociationResult',
    TrackingScreens.ROVANTA_RESULT,
  ),
  navigateRovantaPromotionResult: bareOpener('RovantaPromotionResult'),

  // Deals and editorial content
  navigateVantorHubDealsList: gatedOpener<ExclusiveChannelParams>('VantorHubDealsList'),
  navigateVantorHubDealDetails: opener<{ data: object; userCouponData?: object }>('VantorHubDealDetails'),
  navigateWordPressDealsList: bareGatedOpener('WordPressDealsList', TrackingScreens.WORDPRESS_DEALS_LIST),
  navigateWordPressDealDetails: opener<{ data: object }>(
    'WordPressDealDetails',
    TrackingScreens.WORDPRESS_DEAL_DETAILS,
  ),
  navigateLifestyleArticlesList: gatedOpener<ExclusiveChannelParams>('LifestyleArticlesList'),
  navigateFashionArticlesList: gatedOpener<ExclusiveChannelParams>('FashionArticlesList'),
  navigateArticleDetails: pushingOpener<{ type: string; data: object }>('ArticleDetails'),
  navigateEventsList: gatedOpener<ExclusiveChannelParams>('EventsList'),
  navigateEventDetails: opener<{ data: object }>('EventDetails'),
  navigateMovieDetails: pushingOpener<{ data: object; movies?: object[] }>('MovieDetails'),
  navigateMovieDetailsTrailer: pushingOpener<{ trailerType?: string; trailerId?: string }>('MovieDetailsTrailer'),
  navigateExclusiveContent,
  navigateExclusiveContentTab,
  navigateTarzioLandingPage: bareOpener('TarzioLandingPage'),

  // Stores, map and search
  navigateStoresTab: tabSwitcher(['stores_list'], () => navigateStoresList({ withBooking: false })),
  navigateStoreTab: tabSwitcher(['stores_list']),
  navigateStoresList,
  navigateStoreDetails: opener<{ id: string }>('StoreDetails'),
  navigateGlobalSearch: bareOpener('GlobalSearch'),
  navigateMapTab: tabSwitcher(['web_map', 'sdk_map', 'sdk_v4_map'], () => navigationService.navigate('Map')),

  // Centre information and shopping services
  navigateShoppingInfo,
  navigatePlanYourVisitDetails: opener<{ dailyChartData?: object; weeklyChartData?: object; yearlyChartData?: object }>(
    'PlanYourVisitDetails',
  ),
  navigateShoppingServicesList: gatedOpener<{
    data?: object;
    selectedServiceId?: string | number;
    selectedServiceTitle?: string;
  }>('ShoppingServicesList'),
  navigateShoppingServicesListDetails: gatedOpener<{
    data?: object;
    unit?: object;
    unitsAllDays?: object;
    unitsFreeDays?: object;
  }>('ShoppingServicesListDetails', TrackingScreens.SHOPPING_SERVICES_LIST),
  navigateShoppingServicesShortList: gatedOpener<{
    data?: object;
    otherServicesData?: object;
    personalShopperData?: object;
    mainPersonalShopperData?: object;
    highlightedData?: object;
    personalShopperBanner?: object;
  }>('ShoppingServicesShortList', TrackingScreens.SHOPPING_SERVICES_LIST),
  navigateOtherShoppingServicesList: gatedOpener<{ otherServicesData?: object }>('OtherShoppingServicesList'),
  navigatePersonalShopperServicesList: gatedOpener<{
    data?: object;
    servicesData?: object;
    personalShopperData?: object;
    service?: object;
  }>('PersonalShopperServicesList', TrackingScreens.SHOPPING_SERVICES_LIST),
  navigatePersonalShopperOnboarding: gatedOpener<{ data?: object; servicesData?: object }>(
    'PersonalShopperOnboarding',
    TrackingScreens.SHOPPING_SERVICES_LIST,
  ),
  navigateSpecialEventServicesList: gatedOpener<{ isChristmas: boolean; isHospitalTeddora: boolean }>(
    'SpecialEventServicesList',
    TrackingScreens.SHOPPING_SERVICES_LIST,
  ),

  // Reservable services
  navigateQUVAOnboarding: opener<BookingFlowParams & { bookNow?: boolean; data?: object }>('QUVAOnboarding'),
  navigateQUVAAuthLogin: opener<NavigationCallback>('QUVAAuthLogin'),
  navigateQUVABookingHistory: opener<BookingFlowParams>('QUVABookingHistory'),
  navigateQUVABookingZones: opener<
    BookingFlowParams & {
      email?: string;
      bookNow?: boolean;
      data?: object;
      unit?: object;
      unitsAllDays?: object;
      unitsFreeDays?: object;
    }
  >('QUVABookingZones'),
  navigateQUVAZonesList: opener<BookingFlowParams & { email?: string; bookNow?: boolean; data?: object }>(
    'QUVAZonesList',
    TrackingScreens.QUVA_BOOKING_ZONES_LIST,
  ),
  navigateQUVABookingZonesCalendar: opener('QUVABookingZonesCalendar'),
  navigateQUVABookingForm: opener<
    BookingFlowParams & {
      email?: string;
      startTime?: string;
      endTime?: string;
      unit?: object;
    }
  >('QUVABookingForm'),
  navigateQUVABookingMBWay: opener<BookingFlowParams & { phone?: string; bookingId?: string }>('QUVABookingMBWay'),
  navigateQUVABookingCreditCard: opener<
    BookingFlowParams & {
      paymentMethodResponse?: object;
      parkingSessionUuid?: string;
      itemData?: object;
    }
  >('QUVABookingCreditCard'),
  navigateQUVABookingResult,
  navigateQUVABookingDetails: opener<
    BookingFlowParams & {
      booking?: object;
      canExtendBooking?: boolean;
      fromBooking?: boolean;
    }
  >('QUVABookingDetails'),
  navigateQUVABookingDetailsCancel: opener('QUVABookingDetailsCancel'),
  navigateQUVABookingOpenGate: opener<BookingFlowParams & { booking?: object; openLock?: boolean }>(
    'QUVABookingOpenGate',
  ),
  navigateQUVABookingOpenGateCamera: opener<BookingFlowParams & { booking?: object }>('QUVABookingOpenGateCamera'),
  navigateQUVABookingOpenGateResult: opener<NavigationCallback & { success?: boolean }>(
    'QUVABookingOpenGateResult',
    TrackingScreens.QUVA_BOOKING_OPEN_GATE,
  ),
  navigateQUVABookingInvoice: opener('QUVABookingInvoice'),

  // Smart parking
  navigateSmartParkingOnboarding: gatedOpener<{ data?: object; servicesData?: object }>('SmartParkingOnboarding'),
  navigateSmartParkingDashboard: opener<{ fromRegister?: boolean }>('SmartParkingDashboard'),
  navigateSmartParkingHistory: opener<{ item?: object }>('SmartParkingHistory'),
  navigateSmartParkingRegisterData: bareOpener('SmartParkingRegisterData'),
  navigateSmartParkingRegisterDataSuccess: opener<{
    licensePlate?: string | object;
    paymentMethod?: string | object;
    rovantaCard?: string | object;
  }>('SmartParkingRegisterDataSuccess'),
  navigateSmartParkingActiveParking: opener<{ discountApplied?: boolean }>('SmartParkingActiveParking'),
  navigateSmartParkingBillingData: bareOpener('SmartParkingBillingData'),
  navigateSmartParkingPaymentMethods: bareOpener('SmartParkingPaymentMethod'),
  navigateSmartParkingAddPayment: bareOpener(
    'SmartParkingAddPayment',
    TrackingScreens.SMART_PARKING_ADD_PAYMENT_METHOD,
  ),
  navigateSmartParkingPaymentMethodSuccess: opener<
    BookingFlowParams & {
      success?: boolean;
      refreshPayment?: boolean;
      retryPayment?: boolean;
      paymentMethodName?: string;
      fromRegister?: boolean;
    }
  >('SmartParkingPaymentMethodSuccess'),
  navigateSmartParkingCreditCardPayment: opener<
    NavigationCallback & {
      formContext?: string | object;
      transactionId?: string;
      uuid?: string;
      fromRegister?: boolean;
      refreshPayment?: boolean;
      parkingSessionUuid?: string;
      paymentMethodResponse?: object;
      licensePlateData?: object;
      billingData?: object;
    }
  >('SmartParkingCreditCardPayment'),
  navigateSmartParkingRefreshPaymentMethod: opener<{ parkingSessionUuid?: string; item?: object }>(
    'SmartParkingRefreshPaymentMethod',
  ),
  navigateSmartParkingReadDiscountCodeCamera: bareOpener(
    'SmartParkingReadDiscountCodeCamera',
    TrackingScreens.SMART_PARKING_READ_DISCOUNT_CAMERA,
  ),
  navigateSmartParkingMBWay: opener<
    BookingFlowParams & {
      phone?: string;
      paymentMethodResponse?: object;
      fromRegister?: boolean;
      parkingSessionUuid?: string;
      retryPayment?: boolean;
      itemData?: object;
      refreshMethodPayment?: boolean;
      licensePlateData?: object;
      billingData?: object;
    }
  >('SmartParkingMBWay'),

  // Baby-stroller lending and car location
  navigateBookBabyStrollerOnboarding: opener<{ lockId?: string }>('BookBabyStrollerOnboarding'),
  navigateBookBabyStrollerCamera: bareOpener('BookBabyStrollerCamera'),
  navigateBookBabyStrollerForm: opener<{ lockId: string }>('BookBabyStrollerForm'),
  navigateBookBabyStrollerFormCode: opener<{ lockId: string; phone: string }>('BookBabyStrollerFormCode'),
  navigateBookBabyStrollerConfirm: opener('BookBabyStrollerConfirm'),
  navigateBookBabyStrollerSuccess: bareOpener('BookBabyStrollerSuccess'),
  navigateStoreCarLocationOnboarding: opener<{ skipCamera?: boolean; QRCodeId?: string }>('StoreCarLocationOnboarding'),
  navigateStoreCarLocationCamera: bareOpener('StoreCarLocationCamera'),
  navigateStoreCarLocationSaveLocation: opener<{ selectedParkingQRCode: object }>('StoreCarLocationSaveLocation'),
  navigateStoreCarLocationSavedLocation: bareOpener('StoreCarLocationSavedLocation'),
  navigateStoreCarLocationSendSMS: opener('StoreCarLocationSendSMS'),
  navigateStoreCarLocationSentSMS: bareOpener('StoreCarLocationSentSMS'),

  // Receipt-scanning campaigns
  navigateScanReceiptsOnboarding: opener<ScanReceiptsParams>('ScanReceiptsOnboarding'),
  navigateScanReceiptsForm: opener<ScanReceiptsParams>('ScanReceiptsForm'),
  navigateScanReceiptsFormFromCamera: opener<{ pictureUri: string; type?: string }>('ScanReceiptsForm'),
  navigateScanReceiptsCamera: bareOpener('ScanReceiptsCamera'),
  navigateScanReceiptsResult: opener<{ type: 'success' | 'success_to_validade' | 'error' }>('ScanReceiptsResult'),
  navigateScanReceiptsSubmitted: bareOpener('ScanReceiptsSubmitted'),
  navigateScanReceiptsLevelsCampaign: opener<ScanReceiptsLevelsParams>('ScanReceiptsLevelsCampaign'),
  navigateScanReceiptsLevelsPrizesList: opener<ScanReceiptsLevelsParams>('ScanReceiptsLevelsPrizesList'),
  navigateScanReceiptsHistory: opener<{ campaignConfig?: object }>('ScanReceiptsHistory'),

  // Gift cards
  navigateGiftCardLandingPage: bareOpener('GiftCardLandingPage'),
  navigateGiftCard: bareOpener('GiftCard'),
  navigateGiftCardShippingMethods: opener<{ cartItems?: object[] }>('GiftCardShippingMethods'),
  navigateGiftCardShoppingCart: opener<GiftCardDeliveryParams>('GiftCardShoppingCart'),
  navigateGiftCardPaymentsMethods: opener<GiftCardDeliveryParams>(
    'GiftCardPaymentsMethods',
    TrackingScreens.GIFT_CARD_PAYMENT_METHODS,
  ),
  navigateGiftCardPayment: opener<{
    data?: object;
    mbWayPhoneNumber?: string;
    mbWayPrefixPhoneNumber?: string;
    mbWayPaymentMethod?: boolean;
    giftCardCost?: number;
  }>('GiftCardPayment'),
  navigateGiftCardSuccess: bareOpener('GiftCardSuccess'),
};

export const {
  navigateWalkthrough,
  navigateWebView,
  navigateSubMenu,
  navigateContacts,
  navigateGenericErrors,
  navigateUserAuthLogin,
  navigateUserAuthSignUp,
  navigateUserAuthSignUpConfirmation,
  navigateUserAuthSignUpEmailCodeConfirmation,
  navigateUserAuthForgotPassword,
  navigateUserAuthForgotPasswordConfirmation,
  navigateUserAuthMobileRegister,
  navigateUserAuthMobileVerificationCode,
  navigateUserSetPin,
  navigateUserSetPinConfirmation,
  navigateUserProfile,
  navigateUserEditProfile,
  navigateUserEditData,
  navigateUserEditNotifications,
  navigateUserChangeEmail,
  navigateUserResetPassword,
  navigateLoyaltyCouponDetails,
  navigateLoyaltyShopkeeperAuthLogin,
  navigateLoyaltyShopkeeperArea,
  navigateLoyaltyShopkeeperRedeemCamera,
  navigateLoyaltyShopkeeperSwapCamera,
  navigateLoyaltyShopkeeperEnterQRCode,
  navigateLoyaltyShopkeeperResult,
  navigateRewardsTab,
  navigateUserPromotionsWallet,
  navigatePromotionDetails,
  navigatePromotionQRCodeScan,
  navigateLevelUp,
  navigateMissionFinished,
  navigateDealsAndRewardsLandingPage,
  navigateRovantaLandingPage,
  navigateRovantaAssociateCard,
  navigateRovantaCode,
  navigateRovantaAssociationResult,
  navigateRovantaPromotionResult,
  navigateVantorHubDealsList,
  navigateVantorHubDealDetails,
  navigateWordPressDealsList,
  navigateWordPressDealDetails,
  navigateLifestyleArticlesList,
  navigateFashionArticlesList,
  navigateArticleDetails,
  navigateEventsList,
  navigateEventDetails,
  navigateMovieDetails,
  navigateMovieDetailsTrailer,
  navigateTarzioLandingPage,
  navigateStoresTab,
  navigateStoreTab,
  navigateStoreDetails,
  navigateGlobalSearch,
  navigateMapTab,
  navigatePlanYourVisitDetails,
  navigateShoppingServicesList,
  navigateShoppingServicesListDetails,
  navigateShoppingServicesShortList,
  navigateOtherShoppingServicesList,
  navigatePersonalShopperServicesList,
  navigatePersonalShopperOnboarding,
  navigateSpecialEventServicesList,
  navigateQUVAOnboarding,
  navigateQUVAAuthLogin,
  navigateQUVABookingHistory,
  navigateQUVABookingZones,
  navigateQUVAZonesList,
  navigateQUVABookingZonesCalendar,
  navigateQUVABookingForm,
  navigateQUVABookingMBWay,
  navigateQUVABookingCreditCard,
  navigateQUVABookingDetails,
  navigateQUVABookingDetailsCancel,
  navigateQUVABookingOpenGate,
  navigateQUVABookingOpenGateCamera,
  navigateQUVABookingOpenGateResult,
  navigateQUVABookingInvoice,
  navigateSmartParkingOnboarding,
  navigateSmartParkingDashboard,
  navigateSmartParkingHistory,
  navigateSmartParkingRegisterData,
  navigateSmartParkingRegisterDataSuccess,
  navigateSmartParkingActiveParking,
  navigateSmartParkingBillingData,
  navigateSmartParkingPaymentMethods,
  navigateSmartParkingAddPayment,
  navigateSmartParkingPaymentMethodSuccess,
  navigateSmartParkingCreditCardPayment,
  navigateSmartParkingRefreshPaymentMethod,
  navigateSmartParkingReadDiscountCodeCamera,
  navigateSmartParkingMBWay,
  navigateBookBabyStrollerOnboarding,
  navigateBookBabyStrollerCamera,
  navigateBookBabyStrollerForm,
  navigateBookBabyStrollerFormCode,
  navigateBookBabyStrollerConfirm,
  navigateBookBabyStrollerSuccess,
  navigateStoreCarLocationOnboarding,
  navigateStoreCarLocationCamera,
  navigateStoreCarLocationSaveLocation,
  navigateStoreCarLocationSavedLocation,
  navigateStoreCarLocationSendSMS,
  navigateStoreCarLocationSentSMS,
  navigateScanReceiptsOnboarding,
  navigateScanReceiptsForm,
  navigateScanReceiptsFormFromCamera,
  navigateScanReceiptsCamera,
  navigateScanReceiptsResult,
  navigateScanReceiptsSubmitted,
  navigateScanReceiptsLevelsCampaign,
  navigateScanReceiptsLevelsPrizesList,
  navigateScanReceiptsHistory,
  navigateGiftCardLandingPage,
  navigateGiftCard,
  navigateGiftCardShippingMethods,
  navigateGiftCardShoppingCart,
  navigateGiftCardPaymentsMethods,
  navigateGiftCardPayment,
  navigateGiftCardSuccess,
} = navigationHelpers;
