/*
 * Loads the categories of the deals' filter, opens a deal and saves one as a coupon. A save starts
 * in applyCoupon, which invites a guest to sign in and takes others through the network check to
 * saveCoupon. That lets one save run at a time and shows the outcome, while makeCoupon sends the
 * request and decides whether there is a coupon. Screens learn the result from dialogs, since
 * applyCoupon returns nothing. The flag isSaving is the one piece of state kept here outside the
 * store.
 */
import { openDetails } from '@/features/content/store/openDetails';
import { isCouponUsable } from '@/features/rewards/services/couponRules';
import { categoriesService } from '@/features/stores/services/categoriesService';
import { userSession } from '@/features/userAuth/store/userSession';
import { trackEvent, TrackingEventActions, TrackingEventCategories } from '@/navigation/analytics';
import { navigateUserAuthLogin, navigateUserProfile } from '@/navigation/navigate';
import { navigationCallbackTo } from '@/navigation/navigationCallback';
import { navigationHelpers } from '@/navigation/navigationHelpers';
import { navigationService } from '@/navigation/navigationService';
import { checkNetworkConnection } from '@/notices/checkNetworkConnection';
import { hideDialog, showErrorDialog, showGenericErrorDialog, showMessageDialog } from '@/notices/dialogs';
import { underLoading } from '@/notices/underLoading';
import { isAnswerLost } from '@/services/apiResponse';
import { isSameId } from '@/services/texts';
import { getText } from '@/services/useText';
import type { StoreTask } from '@/store/appStore';
import { DataActions, DataSelectors } from '@/store/data/dataSlice';
import type { Category } from '@/store/data/storeRecords';
import { LoadingActions } from '@/store/loading/loadingSlice';
import { LoadingTypes } from '@/store/loading/loadingTypes';
import { UserSelectors } from '@/store/user/userSlice';

import { type DealOrCoupon, FirebaseVantorHubUserProfileTab, type VantorHubDeal } from '../services/dealRecords';
import { isVantorHubDealItem } from '../services/dealRules';
import { dealsService } from '../services/dealsService';

/** What the filter of the deals offers. Without an answer the old categories stay. */
const fetchVantorHubDealCategories = (): StoreTask<Promise<Category[]>> => async (dispatch, getState) => {
  const { value } = await dispatch(
    LoadingActions.load(
      LoadingTypes.FETCH_VANTOR_HUB_DEAL_CATEGORIES,
      categoriesService.fetchVantorHubDealCategories(),
    ),
  );
  // An empty list counts as an answer and replaces the old categories, since an empty array is
  // truthy.
  if (value.isSuccessful && value.data) dispatch(DataActions.setVantorHubDealCategories(value.data));
  return DataSelectors.vantorHubDealCategories(getState());
};

/** Opens a deal as it stands at the hub now. */
const navigateVantorHubDealDetails =
  (item: DealOrCoupon): StoreTask<void> =>
  (dispatch) => {
    const id = item.promotionId ?? '';
    // A coupon never counts as exclusive here, and a deal does so only while there is a current
    // route.
    dispatch(
      openDetails({
        id,
        isExclusive: isVantorHubDealItem(item) && item.isExclusive && Boolean(navigationService.getCurrentRoute()),
        fetchDetails: dealsService.fetchVantorHubDealDetails(id),
        open: (data) => navigationHelpers.navigateVantorHubDealDetails({ data }),
        eventCategory: TrackingEventCategories.VANTOR_HUB_DEALS,
        onFailure: () => dispatch(showGenericErrorDialog()),
      }),
    );
  };

/** A guest comes back to the route with the key after the sign-in, and presses once more. */
const inviteToSaveCoupon =
  (routeKey: string): StoreTask<void> =>
  (dispatch, getState) => {
    // The dialog's keys share a prefix: 'title_label' reads
    // register_for_apply_coupon_dialog_title_label.
    const text = (name: string) => getText(getState(), `register_for_apply_coupon_dialog_${name}`);
    const signIn = () => {
      dispatch(hideDialog());
      // Only the key of the route travels with the callback, not the deal, which is why the
      // visitor has to press again.
      navigateUserAuthLogin(navigationCallbackTo('apply_coupon', { initialNavigationRouteKey: routeKey }));
    };
    dispatch(showMessageDialog(text('title_label'), text('description_label'), text('button'), signIn));
  };

const showSavedCouponDialog = (): StoreTask<void> => (dispatch, getState) => {
  const text = (name: string) => getText(getState(), `apply_coupon_dialog_success_${name}`);
  const showCoupons = () => {
    dispatch(hideDialog());
    navigateUserProfile({ navigateToTab: FirebaseVantorHubUserProfileTab.USER_COUPONS });
  };
  dispatch(showMessageDialog(text('title_label'), text('description_label'), text('button'), showCoupons));
};

/** Makes the coupon, and tells whether the visitor has one. */
const makeCoupon =
  (promotionId: string | number, token: string, isSecondTry = false): StoreTask<Promise<boolean>> =>
  async (dispatch, getState) => {
    const answer = await dispatch(dealsService.applyCoupon(promotionId, token));
    // Asked for after the hub has answered, so that the list can already hold the new coupon. On
    // success nothing here waits for it; otherwise it decides the outcome.
    const coupons = dispatch(userSession.fetchUserCoupons(true));
    if (answer.isSuccessful && answer.data) return true;
    // It may be there all the same, with its answer lost.
    await coupons;
    // The coupon has to be for this deal and usable now. One that was used earlier must not turn a
    // failure into a success.
    const isThere = UserSelectors.coupons(getState()).some(
      (coupon) => isSameId(coupon.promotionId, promotionId) && isCouponUsable(coupon, Date.now()),
    );
    // After a success without data or a lost answer the hub may have made a coupon that the list
    // doesn't show, so asking again could make a second one. A second try ends here too, whatever
    // its answer.
    if (isThere || isSecondTry || answer.isSuccessful || isAnswerLost(answer)) return isThere;
    // The hub also refuses a session that has ended, which the call for the coupons has renewed by now.
    const newToken = UserSelectors.auth(getState())?.token;
    // Only a changed token is worth another request. If token A was refused and the store now
    // holds B, makeCoupon runs once more with B, and isSecondTry stops it from going round again.
    return newToken && newToken !== token ? dispatch(makeCoupon(promotionId, newToken, true)) : false;
  };

/**
 * Shared by the whole module, so while one deal is being saved a press on another deal is dropped
 * as well, without a message.
 */
let isSaving = false;

/** One coupon at a time: a second press would take another one. */
const saveCoupon =
  ({ promotionId, title, soldOut }: VantorHubDeal, token: string): StoreTask<Promise<void>> =>
  async (dispatch, getState) => {
    if (isSaving) return;
    // Set before the first await, so no other call can slip in between the check and the flag.
    isSaving = true;
    dispatch(hideDialog());
    // The flag is released even if the save rejects; otherwise no coupon could be saved until the
    // app starts anew. A rejection still passes on to the caller, and nothing below runs then.
    const isSaved = await dispatch(underLoading(makeCoupon(promotionId, token))).finally(() => {
      isSaving = false;
    });
    if (!isSaved) {
      dispatch(showErrorDialog(null, soldOut ? getText(getState(), 'deal_list_item_sold_out_label') : null));
      return;
    }
    // Reached also when the request failed but the coupon was found in the list, so that case is
    // tracked as a saved coupon too.
    trackEvent({
      eventCategory: TrackingEventCategories.COUPONS,
      eventAction: TrackingEventActions.APPLY,
      eventName: title,
    });
    dispatch(showSavedCouponDialog());
  };

/** Saves a deal as a coupon of the visitor. */
const applyCoupon =
  (routeKey: string, deal: VantorHubDeal): StoreTask<void> =>
  (dispatch, getState) => {
    // False for a guest and undefined for a signed-in visitor without a token. Both lead to the
    // invitation to sign in.
    const token = UserSelectors.isUserLogged(getState()) && UserSelectors.auth(getState())?.token;
    dispatch(
      token ? checkNetworkConnection(() => void dispatch(saveCoupon(deal, token))) : inviteToSaveCoupon(routeKey),
    );
  };

export const vantorHubDealActions = {
  fetchVantorHubDealCategories,
  navigateVantorHubDealDetails,
  applyCoupon,
  /** For rows and cards: a guest comes back to the screen in view. */
  applyCouponHere:
    (deal: VantorHubDeal): StoreTask<void> =>
    (dispatch) => {
      const routeKey = navigationService.getCurrentRoute()?.key;
      // Without a current route the press does nothing, since applyCoupon needs its key to bring a
      // guest back.
      if (routeKey) dispatch(applyCoupon(routeKey, deal));
    },
};
