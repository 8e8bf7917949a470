import { AuthFlowResultType, AuthFlowType, type AuthFlow } from '@/constants/authFlowTypes';
import { getServiceGroup, isConsultantKind } from '@/features/booking/services/serviceGroups';
import { findEventBooking } from '@/features/booking/store/fetchSpecialEventUnit';
import { checkAskExtraInfoAfterSignIn } from '@/navigation/askExtraInfo';
import { runFeatureTask } from '@/navigation/featureTasks';
import {
  _withAnalytics,
  navigateBookBabyStrollerCamera,
  navigateGiftCard,
  navigateMain,
  navigateQUVABookingZones,
  navigateQUVAZonesList,
  navigateRewardsTab,
  navigateRovantaAssociateCard,
  navigateScanReceiptsForm,
  navigateShoppingServicesListDetails,
  navigateTarzioLandingPage,
  navigateWebView,
} from '@/navigation/navigate';
import type {
  NavigationCallback,
  NavigationCallbackKey,
  NavigationCallbackParams,
} from '@/navigation/navigationCallback';
import { navigationService } from '@/navigation/navigationService';
import type { RouteName } from '@/navigation/routeNames';
import { settle } from '@/navigation/settle';
import { showGenericErrorDialog } from '@/notices/dialogs';
import { underLoading } from '@/notices/underLoading';
import type { RootState, StoreTask } from '@/store/appStore';
import { ConfigSelectors } from '@/store/config/configSlice';
import type { ScanReceiptsFlow } from '@/store/data/receiptRecords';
import type { User } from '@/store/user/userRecords';
import { UserSelectors } from '@/store/user/userSlice';

import { getExtraData } from './authFlow';

/** A flow that has ended: its record, and who was signed in at that moment. */
interface EndedFlow {
  params: NavigationCallbackParams;
  startKey?: string | null;
  user?: User;
  isSignedIn: boolean;
  hasJustSignedIn: boolean;
}

type Resume = (flow: EndedFlow) => StoreTask<Promise<void>>;

/** Back to where the flow started; when that screen is gone, the main tabs. */
const standardFlowEndingNavigation = (startKey?: string | null) => {
  if (!startKey || !navigationService.navigateKey(startKey)) navigateMain();
};

/** Opens a screen right above the one that the flow started from; without that one, above the main tabs. */
const openAboveStart = async <Params extends object>(
  startKey: string | null | undefined,
  route: RouteName,
  params: Params,
  open: (params: Params) => void,
) => {
  const { ref, findNavigationRootRouteIndex, reset } = navigationService;
  const routes = (ref.isReady() && ref.getRootState()?.routes) || [];
  const start = startKey ? findNavigationRootRouteIndex(routes, startKey) : -1;
  if (start < 0) {
    navigateMain();
    await settle(500);
    open(params);
    return;
  }
  reset({ index: start + 1, routes: [...routes.slice(0, start + 1), { name: route, params }] });
};

const openAboveMain = (route: RouteName, params: object) =>
  navigationService.reset({
    index: 1,
    routes: [
      { name: 'Main', params: _withAnalytics(['main']) },
      { name: route, params },
    ],
  });

/** Most flows end like this: `go` moves on, and who has just signed in may be asked for missing data meanwhile. */
const thenAsk =
  (go: (flow: EndedFlow) => StoreTask<unknown>): Resume =>
  (flow) =>
  async (dispatch) => {
    await dispatch(go(flow));
    if (flow.hasJustSignedIn) void dispatch(checkAskExtraInfoAfterSignIn(flow.user));
  };

const goOnFromStart = thenAsk(
  ({ startKey }) =>
    () =>
      standardFlowEndingNavigation(startKey),
);

const goToMain: Resume = () => async () => navigateMain();

/** Back to the start, and from there to a screen that is only for signed-in visitors. */
const backAndOpen =
  (open: (flow: EndedFlow) => StoreTask<unknown>) =>
  ({ startKey, ...flow }: EndedFlow): StoreTask<Promise<void>> =>
  async (dispatch) => {
    standardFlowEndingNavigation(startKey);
    await settle(200);
    if (flow.isSignedIn) dispatch(open({ startKey, ...flow }));
  };

const navigateQueue: Resume = backAndOpen(({ params, user }) => (dispatch) => {
  const { data } = getExtraData(params);
  if (!data?.link) return;
  const phone = encodeURIComponent(`${user?.countryCode ?? ''}${user?.phoneNumber ?? ''}`);
  dispatch(navigateWebView({ url: `${data.link}${phone}`, title: data.serviceTitle }));
});

const navigateToSpecialService = (isChristmas: boolean) =>
  openAboveMain('SpecialEventServicesList', { isChristmas, isHospitalTeddora: !isChristmas });

const navigateSmartParkingAfterUserAuthLogin: Resume =
  ({ user, isSignedIn }) =>
  async (dispatch) => {
    await dispatch(runFeatureTask('fetchVisitorLicensePlates'));
    await dispatch(runFeatureTask('fetchVisitorPaymentMethods'));
    navigateMain();
    // Who has left without signing in would only be invited once more.
    if (!isSignedIn) return;
    await settle(50);
    void dispatch(runFeatureTask('handleSmartParkingNavigation'));
    void dispatch(checkAskExtraInfoAfterSignIn(user));
  };

const navigateBenefitAfterRovantaCardAssociation: Resume =
  ({ params }) =>
  async () => {
    const { promotionId = '', missionId = 0, rewardId = '' } = (params.rovantaData ?? {}) as Record<string, unknown>;
    openAboveMain('PromotionDetails', { promotionId, fromWallet: false, missionId, rewardId, isRovanta: true });
  };

/** Back to the festival's page, and from there to the one on the web. */
const openFestival: Resume =
  ({ startKey }) =>
  async (dispatch) => {
    standardFlowEndingNavigation(startKey);
    navigateTarzioLandingPage();
    await settle(200);
    await dispatch(runFeatureTask('openFestivalPage'));
  };

const navigateScanReceiptsFormAfterUserAuthLogin: Resume =
  ({ startKey, user }) =>
  async (dispatch, getState) => {
    const campaign = ConfigSelectors.scanReceiptsConfig(getState())?.campaigns?.[0];
    if (!campaign) {
      dispatch(showGenericErrorDialog());
      return;
    }
    const openForm = async (flow: ScanReceiptsFlow) => {
      await openAboveStart(startKey, 'ScanReceiptsForm', flow, navigateScanReceiptsForm);
      void dispatch(checkAskExtraInfoAfterSignIn(user));
    };
    const start = runFeatureTask('startScanReceiptsFlow', campaign.campaign_id, false, (flow) => void openForm(flow));
    await dispatch(underLoading(start));
  };

const navigateBookBabyStrollerFormAfterUserAuthLogin: Resume =
  ({ user }) =>
  async (dispatch) => {
    navigateMain();
    await settle(300);
    navigateBookBabyStrollerCamera();
    void dispatch(checkAskExtraInfoAfterSignIn(user));
  };

const bookingCallback = (startKey?: string | null): NavigationCallback => ({
  navigationCallbackKey: 'QUVA',
  navigationCallbackParams: { initialNavigationRouteKey: startKey },
});

const resumeBooking: Resume =
  ({ params, startKey, user, isSignedIn, hasJustSignedIn }) =>
  async (dispatch) => {
    const { quvaConfigType, bookNow = true, data, unit, unitsAllDays, unitsFreeDays } = getExtraData(params);
    // A new account ends its sign-up with the mobile number: then the record names no e-mail.
    const email = getExtraData(params).email || user?.email;
    if (!hasJustSignedIn || !isSignedIn || !quvaConfigType || !email) {
      standardFlowEndingNavigation(startKey);
      return;
    }
    // An event cannot be booked without its unit, and a mailed link brings none along.
    const needsUnit = !unit && getServiceGroup(quvaConfigType) === 'event';
    const chosen = needsUnit ? await dispatch(findEventBooking(quvaConfigType)) : { unit, unitsAllDays, unitsFreeDays };
    if (!chosen) {
      standardFlowEndingNavigation(startKey);
      return;
    }
    const booking = { ...bookingCallback(startKey), quvaConfigType, email, bookNow, data };
    await (isConsultantKind(quvaConfigType)
      ? openAboveStart(startKey, 'QUVAZonesList', booking, navigateQUVAZonesList)
      : openAboveStart(startKey, 'QUVABookingZones', { ...booking, ...chosen }, navigateQUVABookingZones));
    void dispatch(checkAskExtraInfoAfterSignIn(user));
  };

/** Left without a sign-in, the flow ends where it started. */
const afterSignIn =
  (resume: Resume): Resume =>
  (flow) =>
    flow.hasJustSignedIn ? resume(flow) : async () => standardFlowEndingNavigation(flow.startKey);

/** How each feature goes on. A feature that waits for a sign-in adds its line. */
const flows = new Map<string | undefined, Resume>(
  Object.entries({
    [AuthFlowType.STANDARD]: goOnFromStart,
    [AuthFlowType.APPLY_COUPON]: goOnFromStart,
    [AuthFlowType.ONBOARDING]: goToMain,
    [AuthFlowType.MAIN]: goToMain,
    [AuthFlowType.DEAL_AND_REWARDS]: thenAsk(() => navigateRewardsTab()),
    [AuthFlowType.SMART_PARKING]: navigateSmartParkingAfterUserAuthLogin,
    [AuthFlowType.ROVANTA]: navigateBenefitAfterRovantaCardAssociation,
    [AuthFlowType.ROVANTA_ASSOCIATE_CARD]: thenAsk(backAndOpen(() => () => navigateRovantaAssociateCard({}))),
    [AuthFlowType.CHRISTMAS]: () => async () => navigateToSpecialService(true),
    [AuthFlowType.HOSPITAL_TEDDORA]:
      ({ isSignedIn, startKey }) =>
      async () =>
        isSignedIn ? navigateToSpecialService(false) : standardFlowEndingNavigation(startKey),
    [AuthFlowType.CHRISTMAS_QUEUE]: navigateQueue,
    [AuthFlowType.HOSPITAL_TEDDORA_QUEUE]: navigateQueue,
    [AuthFlowType.TARZIO]: openFestival,
    [AuthFlowType.GIFT_CARD]: thenAsk(backAndOpen(() => () => navigateGiftCard())),
    [AuthFlowType.SCAN_RECEIPTS]: afterSignIn(navigateScanReceiptsFormAfterUserAuthLogin),
    [AuthFlowType.BABY_STROLLER]: afterSignIn(navigateBookBabyStrollerFormAfterUserAuthLogin),
    [AuthFlowType.QUVA]: resumeBooking,
  } satisfies Record<AuthFlow, Resume>),
);

const readEndedFlow = (params: NavigationCallbackParams, state: RootState): EndedFlow => ({
  params,
  startKey: params.initialNavigationRouteKey,
  user: UserSelectors.user(state),
  isSignedIn: UserSelectors.isUserLogged(state),
  hasJustSignedIn: params.flowResultType === AuthFlowResultType.LOGIN,
});

const userAuthCallback =
  (params: NavigationCallbackParams): StoreTask<void> =>
  (dispatch, getState) => {
    const resume = flows.get(params.flowType) ?? goToMain;
    void dispatch(resume(readEndedFlow(params, getState())));
  };

/** The booking and payment screens end here. */
const quvaCallback =
  ({ initialNavigationRouteKey: startKey, flowResultType, extraData }: NavigationCallbackParams): StoreTask<void> =>
  () => {
    const { quvaConfigType } = getExtraData({ extraData });
    if (flowResultType !== AuthFlowResultType.NEW_BOOKING || !quvaConfigType) {
      standardFlowEndingNavigation(startKey);
      return;
    }
    const booking = { ...bookingCallback(startKey), quvaConfigType, bookNow: true };
    void openAboveStart(startKey, 'QUVABookingZones', booking, navigateQUVABookingZones);
  };

const callbacks = new Map([
  ['USER_AUTH', userAuthCallback],
  ['QUVA', quvaCallback],
]);

/**
 * Goes on where a flow was interrupted. Whichever screen ends it hands over the pair that it was given, with how it
 * ended. A pair that nobody knows, as a link can carry it, leads to the main tabs: whoever calls this wants to leave.
 */
export const executeCallback =
  (
    navigationCallbackKey?: NavigationCallbackKey,
    navigationCallbackParams: NavigationCallbackParams = {},
  ): StoreTask<void> =>
  (dispatch) => {
    const callback = callbacks.get(navigationCallbackKey ?? '');
    if (callback) dispatch(callback(navigationCallbackParams));
    else navigateMain();
  };

/** The same from the main tabs, after a sign-in by mail or to a new account: a booking shows its service again first. */
export const executeCallbackFromMain =
  (navigationCallbackKey?: NavigationCallbackKey, params?: NavigationCallbackParams): StoreTask<void> =>
  (dispatch) => {
    const { data } = getExtraData(params);
    dispatch(
      params?.flowType === AuthFlowType.QUVA && data
        ? navigateShoppingServicesListDetails({ data })
        : executeCallback(navigationCallbackKey, { ...params, flowResultType: AuthFlowResultType.LOGIN }),
    );
  };
