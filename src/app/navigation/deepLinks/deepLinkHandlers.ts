/*
 * Carries out what an opened link asks for, as store tasks that take parts already parsed. The
 * links for validation, a changed e-mail and a forgotten password end the current session and go
 * to the main tabs before their own step; the sign-in by mail keeps the session until the new one
 * is confirmed and, for another account, agreed to. Where a link resumes a flow, its service is
 * looked up in the catalogue. The remaining links start a feature task or open a screen, and
 * either tell the visitor or stay quiet when something they need is missing.
 */
import { ownWords } from '@/constants/ownWords';
import { completeSignIn } from '@/features/userAuth/store/completeSignIn';
import { executeCallbackFromMain } from '@/features/userAuth/store/executeCallback';
import { pendingUserToken } from '@/features/userAuth/store/pendingUserToken';
import { userSession } from '@/features/userAuth/store/userSession';
import { userService } from '@/features/userAuth/services/userService';
import { deepLinkParsers } from '@/navigation/deepLinks/deepLinkParsers';
import type { LinkCallbackParams, UserLink } from '@/navigation/deepLinks/deepLinkParsers';
import { extractLocationIdAndActionFromLink } from '@/navigation/deepLinks/linkParts';
import type { LinkParts } from '@/navigation/deepLinks/linkParts';
import { runFeatureTask } from '@/navigation/featureTasks';
import {
  navigateBookBabyStrollerOnboarding,
  navigateGenericErrors,
  navigateGiftCardLandingPage,
  navigateMain,
  navigateQUVAAuthLogin,
  navigateScanReceiptsForm,
  navigateStoreCarLocationOnboarding,
  navigateStoreCarLocationSaveLocation,
  navigateUserAuthLogin,
  navigateUserAuthMobileRegister,
  navigateUserResetPassword,
} from '@/navigation/navigate';
import type { NavigationCallbackKey } from '@/navigation/navigationCallback';
import { navigationService } from '@/navigation/navigationService';
import { settle } from '@/navigation/settle';
import { checkNetworkConnection } from '@/notices/checkNetworkConnection';
import { hideDialog, showErrorDialog, showGenericErrorDialog, showMessageDialog } from '@/notices/dialogs';
import { underLoading } from '@/notices/underLoading';
import { isSameId } from '@/services/texts';
import { getText } from '@/services/useText';
import type { StoreTask } from '@/store/appStore';
import { BaseModalActions } from '@/store/baseModal/baseModalSlice';
import { ConfigSelectors } from '@/store/config/configSlice';
import { QUVAConfigType } from '@/store/config/configTypes';
import { LocalStorage } from '@/store/storage/LocalStorage';
import { UserSelectors } from '@/store/user/userSlice';

/** How long the main tabs take to settle before the next screen may open. */
const SETTLING_TIME = 500;

/**
 * A link names the service that its flow is about, but the record itself comes from the centre's catalogue: a foreign
 * one could lead the visitor anywhere. A flow whose service is unknown goes on without it.
 */
const withCatalogueService =
  (params: LinkCallbackParams): StoreTask<Promise<LinkCallbackParams>> =>
  async (dispatch) => {
    const named = params.extraData?.data as { id?: string | number } | undefined;
    if (!named) {
      return params;
    }
    // Ids are compared as text, so 7 in the link finds '7' in the catalogue. The check for
    // undefined keeps a record without an id from being compared as the text 'undefined'.
    const findIn = (services?: { id: string | number }[] | null) =>
      named.id === undefined ? undefined : services?.find(({ id }) => String(id) === String(named.id));
    // The stored list is asked first; the fetch runs when that gives no match, for instance for a
    // service added since the list was stored.
    const data =
      findIn(await LocalStorage.getShoppingServicesData()) ??
      findIn((await dispatch(runFeatureTask('fetchShoppingServices', false)))?.data);
    // `data` is overwritten even when nothing was found: `{ id: 7, discount: '50%' }` becomes the
    // catalogue's own record 7 or undefined, so the discount in the link gets no further.
    return { ...params, extraData: { ...params.extraData, data } };
  };

/** Goes on to the sign-in, or to the mobile number when the link has brought a session. */
export const _navigateLoginAfterUserValidation =
  (
    navigationCallbackKey: NavigationCallbackKey | undefined,
    navigationCallbackParams: LinkCallbackParams,
    tokenUser?: string,
  ): StoreTask<void> =>
  (dispatch) => {
    // Comes before the check below, because the dialogs call this from their buttons: with a key
    // other than 'USER_AUTH', closing the dialog is all that happens.
    dispatch(hideDialog());
    if (navigationCallbackKey !== 'USER_AUTH') {
      return;
    }
    // A booking takes the key of the route that is current now, or null, in place of the one in
    // the link; other flows keep the link's value.
    const isBooking = navigationCallbackParams.flowType === 'quva';
    const callback = {
      navigationCallbackKey,
      navigationCallbackParams: isBooking
        ? { ...navigationCallbackParams, initialNavigationRouteKey: navigationService.getCurrentRoute()?.key ?? null }
        : navigationCallbackParams,
    };
    // The token is looked at first, so a booking that has one goes to the mobile number too, not
    // to the QUVA login.
    if (tokenUser) {
      navigateUserAuthMobileRegister({ ...callback, tokenUser, type: 'register', unlockTime: '' });
    } else if (isBooking) {
      navigateQUVAAuthLogin(callback);
    } else {
      navigateUserAuthLogin(callback);
    }
  };

const handleStoreCarLocation =
  (codeId: string): StoreTask<void> =>
  (dispatch) => {
    const openCode = async () => {
      if (!(await LocalStorage.getStoreCarLocationOnboardingShownState())) {
        navigateStoreCarLocationOnboarding({ skipCamera: true, QRCodeId: codeId });
        return;
      }
      // The code must match exactly: 'P2-A14' does not find 'p2-a14'. A failed fetch and an
      // unknown code both leave no selected code and end in the same error dialog.
      const result = await dispatch(runFeatureTask('fetchParkingQRCodes'));
      const selectedParkingQRCode = result?.isSuccessful
        ? result.data?.find(({ QRCodeId }) => QRCodeId === codeId)
        : undefined;
      if (selectedParkingQRCode) {
        navigateStoreCarLocationSaveLocation({ selectedParkingQRCode });
      } else {
        dispatch(showGenericErrorDialog());
      }
    };
    dispatch(checkNetworkConnection(openCode));
  };

/**
 * The hash gives a pair, spread into two arguments: '#/directions/to/s-12' becomes 's-12' and
 * 'DIRECTIONS_TO'. With an unknown hash both are undefined, and the map task still runs.
 */
const handleNavigateMap = (link: Pick<LinkParts, 'hash'>): StoreTask<Promise<unknown>> =>
  runFeatureTask('navigateMap', ...extractLocationIdAndActionFromLink(link));

const handleChangeUserEmail =
  ({
    newEmail,
    token,
  }: ReturnType<typeof deepLinkParsers.parseChangeUserEmailRouteDeepLink>): StoreTask<Promise<void>> =>
  async (dispatch, getState) => {
    // Read before the logout starts: the confirmation below is made with the token of the session
    // that is being ended.
    const tokenUser = UserSelectors.auth(getState())?.token ?? '';
    void dispatch(userSession.logoutUser());
    navigateMain();
    await settle(SETTLING_TIME);
    const result = await dispatch(underLoading(userService.confirmChangeEmail(tokenUser, newEmail, token)));
    const text = (key: string) => getText(getState(), key);
    if (!result.isSuccessful) {
      dispatch(showErrorDialog(null, text('confirm_change_email_validate_user_error_dialog_description_label')));
      return;
    }
    const signIn = () =>
      dispatch(
        _navigateLoginAfterUserValidation('USER_AUTH', {
          initialNavigationRouteKey: null,
          flowType: 'standard',
          extraData: { email: newEmail },
        }),
      );
    dispatch(
      showMessageDialog(
        text('confirm_change_email_validate_user_success_dialog_title_label'),
        text('confirm_change_email_validate_user_success_dialog_description_label'),
        text('confirm_change_email_validate_user_success_dialog_button'),
        signIn,
        null,
        null,
        signIn,
      ),
    );
  };

/**
 * The route passes the whole link as stationCode, and the feature task decodes it. A result
 * without data counts as a failure, because the onboarding needs its lockId.
 */
const handleBookBabyStroller =
  (stationCode: string): StoreTask<void> =>
  (dispatch) => {
    const decodeStation = async () => {
      const result = await dispatch(runFeatureTask('decodeBookBabyStrollerQRCode', stationCode));
      if (result?.isSuccessful && result.data) {
        navigateBookBabyStrollerOnboarding({ lockId: result.data.lockId });
      } else {
        dispatch(showGenericErrorDialog());
      }
    };
    dispatch(checkNetworkConnection(decodeStation));
  };

const handleValidateUser =
  (link: UserLink): StoreTask<Promise<void>> =>
  async (dispatch, getState) => {
    void dispatch(userSession.logoutUser());
    navigateMain();
    // Both calls run side by side under one loading state, and what follows waits for both. The
    // lookup is needed even if the confirmation fails, since the error screen is given its params
    // as well.
    const [result, navigationCallbackParams] = await dispatch(
      underLoading(() =>
        Promise.all([
          dispatch(userService.confirmSignUp(link.token)),
          dispatch(withCatalogueService(link.navigationCallbackParams)),
        ]),
      ),
    );
    const text = (key: string) => getText(getState(), key);
    if (!result.isSuccessful) {
      navigateGenericErrors({
        description: text('validate_user_error_dialog_description_label'),
        data: { ...link, navigationCallbackParams },
        useTwoFactorToken: true,
      });
      return;
    }
    // Awaited before the dialog opens, so the owner of the token is stored by the time goOn can
    // lead to the mobile number. Without a token nothing is stored, and goOn leads to a login
    // screen at most.
    if (result.data?.token) {
      await pendingUserToken.storeOwner(link.email);
    }
    const goOn = () =>
      dispatch(
        _navigateLoginAfterUserValidation(link.navigationCallbackKey, navigationCallbackParams, result.data?.token),
      );
    dispatch(
      showMessageDialog(
        text('validate_user_success_dialog_title_label'),
        text('validate_user_success_dialog_description_label'),
        text('validate_user_success_dialog_continue_button'),
        goOn,
        null,
        null,
        goOn,
      ),
    );
  };

const handleScanReceipts = (): StoreTask<Promise<void>> => async (dispatch, getState) => {
  // A centre without this section ends the link quietly; a section whose list of campaigns is
  // empty gets the error dialog. Of several campaigns the first is used.
  const section = ConfigSelectors.scanReceiptsConfig(getState());
  if (!section) {
    return;
  }
  const campaign = section.campaigns?.[0];
  if (!campaign) {
    dispatch(showGenericErrorDialog());
    return;
  }
  const campaignId = campaign.id ?? campaign.campaign_id;
  await dispatch(underLoading(runFeatureTask('startScanReceiptsFlow', campaignId, false, navigateScanReceiptsForm)));
};

/** Starts the booking of a service that the centre has. */
const bookingHandler = (quvaConfigType: QUVAConfigType) => (): StoreTask<void> => (dispatch, getState) => {
  // Without a configuration of this type the link ends without a message. The flow is not awaited,
  // so this task returns while it goes on.
  if (ConfigSelectors.quvaConfig(getState(), quvaConfigType)) {
    void dispatch(runFeatureTask('startQUVAFlow', quvaConfigType, true));
  }
};

const handleCyclingHubReservations = (): StoreTask<void> => (dispatch, getState) => {
  if (ConfigSelectors.cyclingHubConfig(getState())) {
    void dispatch(runFeatureTask('navigateCyclingHubHistory'));
  }
};

const handleForgotUserPassword =
  (link: ReturnType<typeof deepLinkParsers.parseForgotUserPasswordRouteDeepLink>): StoreTask<Promise<void>> =>
  async (dispatch) => {
    void dispatch(userSession.logoutUser());
    navigateMain();
    await settle(SETTLING_TIME);
    navigateUserResetPassword(link);
  };

/** Whoever sent the link, nobody loses their session, and what they do next to another's account, by opening it. */
const askToChangeAccount =
  (onChange: () => void): StoreTask<void> =>
  (dispatch, getState) => {
    // `||` and not `??`: an empty text falls back to the app's own words as well. The part
    // 'title_label' is read as 'login_email_other_account_dialog_title_label'.
    const text = (part: string) => getText(getState(), `login_email_other_account_dialog_${part}`);
    dispatch(
      showMessageDialog(
        text('title_label') || ownWords.changeAccountTitle,
        text('description_label') || ownWords.changeAccountReason,
        text('change_button') || ownWords.changeAccount,
        () => {
          // Hidden before the change begins, so that an error dialog shown by a failed sign-in is
          // not closed with it.
          dispatch(hideDialog());
          onChange();
        },
        text('stay_button') || ownWords.keepAccount,
      ),
    );
  };

const handleLoginByEmail =
  (link: UserLink): StoreTask<Promise<void>> =>
  async (dispatch, getState) => {
    navigateMain();
    await settle(SETTLING_TIME);
    // Confirmed before the question about accounts, because the answer carries the id to compare.
    // This handler does not log the current session out itself.
    const login = await dispatch(underLoading(userService.loginConfirmation(link.token)));
    if (!login.isSuccessful || !login.data) {
      dispatch(showErrorDialog(null, ownWords.signInFailed));
      return;
    }
    const { data } = login;
    const signIn = async () => {
      const { isSignedIn } = await dispatch(completeSignIn(data, { isFromLink: true }));
      if (!isSignedIn) {
        dispatch(showErrorDialog(null, ownWords.signInFailed));
        return;
      }
      const params = await dispatch(withCatalogueService(link.navigationCallbackParams));
      dispatch(executeCallbackFromMain(link.navigationCallbackKey, params));
    };
    // Read after the confirmation, so the session of this moment counts. With no session, or the
    // same account, the sign-in follows at once; with another account this task ends at the
    // dialog, and signIn runs if the visitor agrees.
    const current = UserSelectors.auth(getState());
    if (current && !isSameId(current.id, data.id)) {
      dispatch(askToChangeAccount(() => void signIn()));
    } else {
      await signIn();
    }
  };

/** What each link does. */
export const deepLinkHandlers = {
  handleStoreCarLocation,
  handleNavigateMap,
  handleChangeUserEmail,
  handleBookBabyStroller,
  handleValidateUser,
  handleScanReceipts,
  handleParkingSpot: bookingHandler(QUVAConfigType.PARKING_SPOT),
  handleMeetingPods: bookingHandler(QUVAConfigType.MEETING_PODS),
  handleCoWorking: bookingHandler(QUVAConfigType.CO_WORKING),
  handleCyclingHub: bookingHandler(QUVAConfigType.CYCLING_HUB),
  handleCyclingHubReservations,
  handleForgotUserPassword,
  handleLoginByEmail,
  handleGiftCard: (): StoreTask<void> => () => navigateGiftCardLandingPage(),
  handleFeedbackFashion: () =>
    BaseModalActions.showFeedbackModal({ quvaConfigType: QUVAConfigType.PERSONAL_SHOPPER_IMAGE_QUERY }),
  handleFeedbackHospitalTeddora: () =>
    BaseModalActions.showFeedbackModal({ quvaConfigType: QUVAConfigType.HOSPITAL_TEDDORA }),
};
