import { TrackingEventActions, TrackingEventCategories, TrackingScreens, trackEvent } from '@/navigation/analytics';
import type { TrackingScreen } from '@/navigation/analytics';
import { runFeatureTask } from '@/navigation/featureTasks';
import type { NavigationCallback } from '@/navigation/navigationCallback';
import { navigationService } from '@/navigation/navigationService';
import { getMainTabScreenRouteName } from '@/navigation/routeNames';
import type { RouteName } from '@/navigation/routeNames';
import type { ParamsOf } from '@/navigation/routeParams';
import { checkNetworkConnection } from '@/notices/checkNetworkConnection';
import { showGenericErrorDialog } from '@/notices/dialogs';
import { onlyForSignedIn } from '@/notices/onlyForSignedIn';
import { underLoading } from '@/notices/underLoading';
import type { RootState, StoreTask } from '@/store/appStore';
import { ConfigSelectors } from '@/store/config/configSlice';

/*
 * One function for each destination. Those made by `gatedOpener`, the tab switchers and the three with a rule of their
 * own (`navigateExclusiveContent`, `navigateExclusiveContentTab`, `navigateShoppingInfo`) give a task to dispatch; all
 * others act at once.
 */

/** Adds the name under which the screen is reported. Every call gives a new list: a new list is a new screen view. */
export const _withAnalytics = <Params extends object>(
  analyticsScreenPath: string[],
  params?: Params,
): Params & { analyticsScreenPath: string[] } => ({ ...(params as Params), analyticsScreenPath });

/** `QUVABookingMBWay` is reported as "quva_booking_mb_way". */
const screenNameOf = (route: string): string =>
  route
    .replace(/([a-z\d])([A-Z])/g, '$1_$2')
    .replace(/([A-Z])([A-Z][a-z])/g, '$1_$2')
    .toLowerCase();

type Joined<Name extends string> = Name extends `${infer Start}_${infer Rest}` ? `${Start}${Joined<Rest>}` : Name;

/** A route whose screen analytics knows by the route's own name or by the one that is given for it. */
type Reported<Name extends RouteName, Screen> = Screen extends TrackingScreen
  ? Name
  : Lowercase<Name> extends Joined<TrackingScreen>
    ? Name
    : `${Name} needs a line in TrackingScreens (analytics.ts)`;

/** Only a screen that can do without its parameters opens without them. */
type Given<Name extends RouteName> =
  object extends ParamsOf<Name> ? [params?: ParamsOf<Name>] : [params: ParamsOf<Name>];
type Opener<Name extends RouteName> = (...given: Given<Name>) => void;
type GatedOpener<Name extends RouteName> = (...given: Given<Name>) => StoreTask<void>;

const findStart = (params: object | undefined) => (params as NavigationCallback | undefined)?.navigationCallbackParams;

/**
 * A flow that begins while its first screen is in view, by a link or a second press, opens that screen anew in its place.
 * It keeps the way back that it had: the new one would lead to itself, and nobody could leave.
 */
const keepWayBack = <Params extends object>(route: string, params?: Params): Params | undefined => {
  const current = navigationService.getCurrentRoute();
  const start = findStart(params);
  if (!start?.initialNavigationRouteKey || current?.name !== route || start.initialNavigationRouteKey !== current.key) {
    return params;
  }
  const initialNavigationRouteKey = findStart(current.params)?.initialNavigationRouteKey ?? null;
  return { ...params!, navigationCallbackParams: { ...start, initialNavigationRouteKey } };
};

const openScreen = (route: string, screen = screenNameOf(route), params?: object): void =>
  navigationService.navigate(route, _withAnalytics([screen], keepWayBack(route, params)));

/** Opens a screen, or goes back to it when it is open. */
const opener =
  <Name extends RouteName, Screen extends TrackingScreen | undefined = undefined>(
    route: Reported<Name, Screen>,
    screen?: Screen,
  ): Opener<Name> =>
  (...[params]) =>
    openScreen(route, screen, params);

/** For a screen that takes nothing: what a button passes to its handler never gets there. */
const bare =
  <Answer>(open: () => Answer) =>
  (): Answer =>
    open();

/** Puts a new copy of the screen on top, also above one of its kind. */
const pushingOpener =
  <Name extends RouteName>(route: Reported<Name, undefined>): Opener<Name> =>
  (...[params]) =>
    navigationService.push(route, _withAnalytics([screenNameOf(route)], params));

/** Opens a screen that cannot do without the network; offline the visitor is told so. */
const gatedOpener =
  <Name extends RouteName, Screen extends TrackingScreen | undefined = undefined>(
    route: Reported<Name, Screen>,
    screen?: Screen,
  ): GatedOpener<Name> =>
  (...[params]) =>
    checkNetworkConnection(() => openScreen(route, screen, params));

/** Goes to any route, a tab too, without a name for the screen view. */
export const navigateAny = (name: string, params?: object, key?: string, merge?: boolean): void =>
  navigationService.navigate(name, params, key, merge);

export const navigateStoresList = (params: ParamsOf<'StoresList'>): void =>
  navigationService.navigate(
    'StoresList',
    _withAnalytics(
      [params.withBooking ? TrackingScreens.STORES_WITH_BOOKING_LIST : TrackingScreens.STORES_LIST],
      params,
    ),
  );

/**
 * Goes to the main tabs; with `resetStack` no earlier screen can be returned to. So it is after the first start too, where
 * the walkthrough lies below all screens.
 */
export const navigateMain = (resetStack?: boolean): void => {
  const params = _withAnalytics([TrackingScreens.MAIN]);
  if (resetStack === true || !navigationService.isInStack('Main')) {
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

/**
 * Goes to a main tab. A link can open the app's first start, where the introduction stands in place of the tabs: they
 * open at this one then.
 */
const openMainTab = (route: string, open: (route: string) => void = navigateAny) => {
  if (!navigationService.getCurrentRoute() || navigationService.isInStack('Main')) {
    open(route);
    return;
  }
  const main = { name: 'Main', params: _withAnalytics([TrackingScreens.MAIN]), state: { routes: [{ name: route }] } };
  navigationService.reset({ index: 0, routes: [main] });
};

/** Goes to the tab that shows one of these screens. */
const tabSwitcher =
  (contentTypes: string[], openWithoutTab?: () => void, openTab?: (name: string) => void) =>
  (): StoreTask<void> =>
  (_, getState) => {
    const tab = findTab(getState(), contentTypes);
    if (tab) {
      trackTab(tab.name);
      openMainTab(getMainTabScreenRouteName(tab.id), openTab);
    } else {
      openWithoutTab?.();
    }
  };

const openExclusiveContent = opener('ExclusiveContent');

export const navigateExclusiveContent = (params?: ParamsOf<'ExclusiveContent'>): StoreTask<void> =>
  onlyForSignedIn(() => openExclusiveContent(params), runFeatureTask('showRegisterForExclusiveContentDialog'));

export const navigateExclusiveContentTab =
  (params?: ParamsOf<'ExclusiveContent'>): StoreTask<void> =>
  (dispatch, getState) => {
    const tab = findTab(getState(), ['exclusive_content']);
    if (!tab) {
      dispatch(navigateExclusiveContent(params));
      return;
    }
    trackTab(tab.name);
    dispatch(
      onlyForSignedIn(
        () => openMainTab(getMainTabScreenRouteName(tab.id)),
        runFeatureTask('showRegisterForExclusiveContentDialog'),
      ),
    );
  };

const openShoppingInfo = opener('ShoppingInfo');

export const navigateShoppingInfo =
  (params?: ParamsOf<'ShoppingInfo'>): StoreTask<Promise<void>> =>
  async (dispatch) => {
    const result = await dispatch(underLoading(runFeatureTask('getAndFetchShoppingInfo')));
    if (result?.isSuccessful) {
      openShoppingInfo(params);
    } else {
      dispatch(showGenericErrorDialog());
    }
  };

export const navigateQUVABookingResult = (params: ParamsOf<'QUVABookingResult'>): void =>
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

// Start, menus and shared screens
export const navigateWalkthrough = bare(opener('Walkthrough'));
const openWebView = gatedOpener('WebView');
/** Always tells all that a page can have: an open one would keep the title and the way back of the page before. */
export const navigateWebView: typeof openWebView = (params) =>
  openWebView({ title: undefined, typeUri: undefined, onBackPress: undefined, ...params });
export const navigateSubMenu = opener('SubMenu');
export const navigateContacts = bare(opener('Contacts'));
export const navigateGenericErrors = opener('GenericErrors');

// Sign-in and account
export const navigateUserAuthLogin = opener('UserAuthLogin', TrackingScreens.USER_AUTH_LOGIN);
export const navigateUserAuthSignUp = opener('UserAuthSignUp', TrackingScreens.USER_AUTH_SIGN_UP);
export const navigateUserAuthSignUpConfirmation = opener(
  'UserAuthSignUpConfirmation',
  TrackingScreens.USER_AUTH_SIGN_UP_CONFIRMATION,
);
export const navigateUserAuthSignUpEmailCodeConfirmation = opener(
  'UserAuthSignUpEmailCodeConfirmation',
  TrackingScreens.USER_AUTH_SIGN_UP_EMAIL_CODE_CONFIRMATION,
);
export const navigateUserAuthForgotPassword = opener(
  'UserAuthForgotPassword',
  TrackingScreens.USER_AUTH_FORGOT_PASSWORD,
);
export const navigateUserAuthForgotPasswordConfirmation = opener(
  'UserAuthForgotPasswordConfirmation',
  TrackingScreens.USER_AUTH_FORGOT_PASSWORD_CONFIRMATION,
);
export const navigateUserAuthMobileRegister = opener(
  'UserAuthMobileRegister',
  TrackingScreens.USER_AUTH_MOBILE_SIGN_UP,
);
export const navigateUserAuthMobileVerificationCode = opener(
  'UserAuthMobileVerificationCode',
  TrackingScreens.USER_AUTH_MOBILE_VERIFICATION_CODE,
);
export const navigateUserSetPin = opener('UserSetPin');
export const navigateUserSetPinConfirmation = opener('UserSetPinConfirmation');
export const navigateUserProfile = opener('UserProfile');
export const navigateUserEditProfile = bare(opener('UserEditProfile'));
export const navigateUserEditData = bare(opener('UserEditData'));
export const navigateUserEditNotifications = bare(opener('UserEditNotifications'));
/** `isEmail` true changes the e-mail, false the password. */
export const navigateUserChangeEmail = opener('UserChangeEmailPassword', TrackingScreens.USER_CHANGE_EMAIL);
export const navigateUserResetPassword = opener('UserResetPassword');

// Loyalty rewards, coupons and retail card
export const navigateLoyaltyCouponDetails = opener('LoyaltyCouponDetails');
export const navigateLoyaltyShopkeeperAuthLogin = bare(opener('LoyaltyShopkeeperAuthLogin'));
export const navigateLoyaltyShopkeeperArea = bare(opener('LoyaltyShopkeeperArea'));
export const navigateLoyaltyShopkeeperRedeemCamera = opener('LoyaltyShopkeeperRedeemCamera');
export const navigateLoyaltyShopkeeperSwapCamera = opener('LoyaltyShopkeeperSwapCamera');
export const navigateLoyaltyShopkeeperEnterQRCode = opener('LoyaltyShopkeeperEnterQRCode');
export const navigateLoyaltyShopkeeperResult = opener('LoyaltyShopkeeperResult');
export const navigateRewardsTab = tabSwitcher(['user_rewards']);
export const navigateUserPromotionsWallet = opener('UserPromotionsWallet');
export const navigatePromotionDetails = opener('PromotionDetails');
export const navigatePromotionQRCodeScan = opener('PromotionQRCodeScan');
export const navigateLevelUp = opener('LevelUp');
export const navigateMissionFinished = bare(opener('MissionFinished'));
export const navigateDealsAndRewardsLandingPage = bare(
  opener('DealsAndRewardsLandingPage', TrackingScreens.GIFT_CARD_LANDING_PAGE),
);
export const navigateRovantaLandingPage = bare(opener('RovantaLandingPage'));
const openAssociateCard = opener('RovantaAssociateCard');
/** Always tells of a registration for parking or that there is none: an open screen would keep what it was told before. */
export const navigateRovantaAssociateCard: typeof openAssociateCard = (params) =>
  openAssociateCard({ licensePlate: undefined, paymentMethod: undefined, ...params });
export const navigateRovantaCode = opener('RovantaCode');
export const navigateRovantaAssociationResult = opener('RovantaAssociationResult', TrackingScreens.ROVANTA_RESULT);
export const navigateRovantaPromotionResult = bare(opener('RovantaPromotionResult'));

// Deals and editorial content
export const navigateVantorHubDealsList = gatedOpener('VantorHubDealsList');
export const navigateVantorHubDealDetails = pushingOpener('VantorHubDealDetails');
export const navigateWordPressDealsList = bare(gatedOpener('WordPressDealsList', TrackingScreens.WORDPRESS_DEALS_LIST));
export const navigateWordPressDealDetails = opener('WordPressDealDetails', TrackingScreens.WORDPRESS_DEAL_DETAILS);
export const navigateLifestyleArticlesList = gatedOpener('LifestyleArticlesList');
export const navigateFashionArticlesList = gatedOpener('FashionArticlesList');
export const navigateArticleDetails = pushingOpener('ArticleDetails');
export const navigateEventsList = gatedOpener('EventsList');
export const navigateEventDetails = opener('EventDetails');
export const navigateMovieDetails = pushingOpener('MovieDetails');
export const navigateMovieDetailsTrailer = pushingOpener('MovieDetailsTrailer');
export const navigateTarzioLandingPage = bare(opener('TarzioLandingPage'));

// Stores, map and search
export const navigateStoresTab = tabSwitcher(['stores_list'], () => navigateStoresList({ withBooking: false }));
export const navigateStoreTab = tabSwitcher(['stores_list']);
export const navigateStoreDetails = opener('StoreDetails');
export const navigateGlobalSearch = bare(opener('GlobalSearch'));
/** Who looks up a place on the map goes back to where they found it. */
export const navigateMapTab = tabSwitcher(
  ['web_map', 'sdk_map', 'sdk_v4_map'],
  () => navigationService.navigate('Map'),
  (name) => navigationService.visitTab(name),
);

// Centre information and shopping services
export const navigatePlanYourVisitDetails = opener('PlanYourVisitDetails');
export const navigateShoppingServicesList = gatedOpener('ShoppingServicesList');
export const navigateShoppingServicesListDetails = gatedOpener(
  'ShoppingServicesListDetails',
  TrackingScreens.SHOPPING_SERVICES_LIST,
);
export const navigateShoppingServicesShortList = gatedOpener(
  'ShoppingServicesShortList',
  TrackingScreens.SHOPPING_SERVICES_LIST,
);
export const navigateOtherShoppingServicesList = gatedOpener('OtherShoppingServicesList');
export const navigatePersonalShopperServicesList = gatedOpener(
  'PersonalShopperServicesList',
  TrackingScreens.SHOPPING_SERVICES_LIST,
);
export const navigatePersonalShopperOnboarding = gatedOpener(
  'PersonalShopperOnboarding',
  TrackingScreens.SHOPPING_SERVICES_LIST,
);
export const navigateSpecialEventServicesList = gatedOpener(
  'SpecialEventServicesList',
  TrackingScreens.SHOPPING_SERVICES_LIST,
);

// Reservable services
export const navigateQUVAOnboarding = opener('QUVAOnboarding');
export const navigateQUVAAuthLogin = opener('QUVAAuthLogin');
export const navigateQUVABookingHistory = opener('QUVABookingHistory');
export const navigateQUVABookingZones = opener('QUVABookingZones');
export const navigateQUVAZonesList = opener('QUVAZonesList', TrackingScreens.QUVA_BOOKING_ZONES_LIST);
export const navigateQUVABookingZonesCalendar = opener('QUVABookingZonesCalendar');
export const navigateQUVABookingForm = opener('QUVABookingForm');
export const navigateQUVABookingMBWay = opener('QUVABookingMBWay');
export const navigateQUVABookingCreditCard = opener('QUVABookingCreditCard');
export const navigateQUVABookingDetails = opener('QUVABookingDetails');
/** Leaves the list of bookings open below, to come back to. */
export const navigateQUVABookingDetailsFromHistory = pushingOpener('QUVABookingDetails');
export const navigateQUVABookingDetailsCancel = opener('QUVABookingDetailsCancel');
export const navigateQUVABookingOpenGate = opener('QUVABookingOpenGate');
export const navigateQUVABookingOpenGateCamera = opener('QUVABookingOpenGateCamera');
export const navigateQUVABookingOpenGateResult = opener(
  'QUVABookingOpenGateResult',
  TrackingScreens.QUVA_BOOKING_OPEN_GATE,
);
export const navigateQUVABookingInvoice = opener('QUVABookingInvoice');

// Smart parking
export const navigateSmartParkingOnboarding = gatedOpener('SmartParkingOnboarding');
export const navigateSmartParkingDashboard = opener('SmartParkingDashboard');
export const navigateSmartParkingHistory = opener('SmartParkingHistory');
export const navigateSmartParkingRegisterData = bare(opener('SmartParkingRegisterData'));
export const navigateSmartParkingRegisterDataSuccess = opener('SmartParkingRegisterDataSuccess');
const openActiveParking = opener('SmartParkingActiveParking');
/** Always tells whether a discount counts: an open screen would keep what it was told for the session before. */
export const navigateSmartParkingActiveParking: typeof openActiveParking = (params) =>
  openActiveParking({ discountApplied: false, ...params });
export const navigateSmartParkingBillingData = bare(opener('SmartParkingBillingData'));
export const navigateSmartParkingPaymentMethods = bare(opener('SmartParkingPaymentMethod'));
export const navigateSmartParkingAddPayment = bare(
  opener('SmartParkingAddPayment', TrackingScreens.SMART_PARKING_ADD_PAYMENT_METHOD),
);
export const navigateSmartParkingPaymentMethodSuccess = opener('SmartParkingPaymentMethodSuccess');
export const navigateSmartParkingCreditCardPayment = opener('SmartParkingCreditCardPayment');
export const navigateSmartParkingRefreshPaymentMethod = opener('SmartParkingRefreshPaymentMethod');
export const navigateSmartParkingReadDiscountCodeCamera = bare(
  opener('SmartParkingReadDiscountCodeCamera', TrackingScreens.SMART_PARKING_READ_DISCOUNT_CAMERA),
);
export const navigateSmartParkingMBWay = opener('SmartParkingMBWay');

// Baby-stroller lending and car location
export const navigateBookBabyStrollerOnboarding = opener('BookBabyStrollerOnboarding');
export const navigateBookBabyStrollerCamera = bare(opener('BookBabyStrollerCamera'));
export const navigateBookBabyStrollerForm = opener('BookBabyStrollerForm');
export const navigateBookBabyStrollerFormCode = opener('BookBabyStrollerFormCode');
export const navigateBookBabyStrollerConfirm = opener('BookBabyStrollerConfirm');
export const navigateBookBabyStrollerSuccess = bare(opener('BookBabyStrollerSuccess'));
export const navigateStoreCarLocationOnboarding = opener('StoreCarLocationOnboarding');
export const navigateStoreCarLocationCamera = bare(opener('StoreCarLocationCamera'));
export const navigateStoreCarLocationSaveLocation = opener('StoreCarLocationSaveLocation');
export const navigateStoreCarLocationSavedLocation = bare(opener('StoreCarLocationSavedLocation'));
export const navigateStoreCarLocationSendSMS = opener('StoreCarLocationSendSMS');
export const navigateStoreCarLocationSentSMS = bare(opener('StoreCarLocationSentSMS'));

// Receipt-scanning campaigns
export const navigateScanReceiptsOnboarding = opener('ScanReceiptsOnboarding');
const openScanReceiptsForm = opener('ScanReceiptsForm');
/** An open form begins anew: it would keep the receipt before. */
export const navigateScanReceiptsForm: typeof openScanReceiptsForm = (params) =>
  openScanReceiptsForm({ pictureUri: undefined, type: undefined, ...params });
/** Always tells the kind of file: an open form would keep that of the receipt before. */
export const navigateScanReceiptsFormFromCamera: typeof openScanReceiptsForm = (params) =>
  openScanReceiptsForm({ type: undefined, ...params });
export const navigateScanReceiptsCamera = opener('ScanReceiptsCamera');
export const navigateScanReceiptsResult = opener('ScanReceiptsResult');
export const navigateScanReceiptsSubmitted = bare(opener('ScanReceiptsSubmitted'));
export const navigateScanReceiptsLevelsCampaign = opener('ScanReceiptsLevelsCampaign');
export const navigateScanReceiptsLevelsPrizesList = opener('ScanReceiptsLevelsPrizesList');
export const navigateScanReceiptsHistory = opener('ScanReceiptsHistory');

// Gift cards
export const navigateGiftCardLandingPage = bare(opener('GiftCardLandingPage'));
export const navigateGiftCard = bare(opener('GiftCard'));
export const navigateGiftCardShippingMethods = opener('GiftCardShippingMethods');
export const navigateGiftCardShoppingCart = opener('GiftCardShoppingCart');
export const navigateGiftCardPaymentsMethods = opener(
  'GiftCardPaymentsMethods',
  TrackingScreens.GIFT_CARD_PAYMENT_METHODS,
);
export const navigateGiftCardPayment = opener('GiftCardPayment');
export const navigateGiftCardSuccess = bare(opener('GiftCardSuccess'));
