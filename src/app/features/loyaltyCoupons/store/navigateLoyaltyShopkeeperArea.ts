/*
 * Decides whether shop staff get into their area or to the sign-in. With nobody in the store the
 * sign-in opens without a request; otherwise the programme is asked about the session first.
 */
import {
  navigateLoyaltyShopkeeperArea as openArea,
  navigateLoyaltyShopkeeperAuthLogin as openSignIn,
} from '@/navigation/navigate';
import { checkNetworkConnection } from '@/notices/checkNetworkConnection';
import { underLoading } from '@/notices/underLoading';
import type { StoreTask } from '@/store/appStore';
import { LoyaltyActions, LoyaltySelectors } from '@/store/loyalty/loyaltySlice';

import { kuporaService } from '../services/kuporaService';

/** Opens the area of a signed-in member of shop staff, as far as their session still counts; otherwise the sign-in. */
const openWithSession = (): StoreTask<Promise<void>> => async (dispatch, getState) => {
  const shopkeeper = LoyaltySelectors.shopkeeper(getState());
  if (!shopkeeper) {
    openSignIn();
    return;
  }
  const { isSuccessful, data } = await dispatch(
    underLoading(() => kuporaService.validateLoyaltyShopkeeper(shopkeeper.id)),
  );
  if (isSuccessful && data && !data.isExpired) {
    // The fresh name and store are saved before the area opens, so its first view can already use
    // them.
    dispatch(LoyaltyActions.updateShopkeeperAfterValidation(data));
    openArea();
    return;
  }
  // Only a session known to have ended is removed. After a failed request the stored one stays, so
  // a later try can still succeed without a new pin.
  if (data?.isExpired) dispatch(LoyaltyActions.logoutShopkeeper());
  openSignIn();
};

export const navigateLoyaltyShopkeeperArea = (): StoreTask<void> => (dispatch) => {
  dispatch(checkNetworkConnection(() => dispatch(openWithSession())));
};
