/*
 * Offers the programme's actions to the store tasks, in the app's own records. Confirming a pin,
 * validating shop staff and validating a coupon pass through mapData with a mapper; sending a pin,
 * redeeming and mailing go straight to kuporaAPI. A swap gets its date here, so callers hand over
 * only the id and the two codes.
 */
import type { APIResponse } from '@/services/apiResponse';
import { dayjs, ISO8601_COMPLETE_DATE_FORMAT } from '@/services/dates';
import { mapData } from '@/services/mapData';
import { getText } from '@/services/useText';
import { appStore } from '@/store/appStore';
import type { UserLoyaltyCoupon } from '@/store/user/userRecords';

import { kuporaAPI } from './kuporaAPI';
import {
  mapConfirmLoyaltyShopkeeperLoginPinResponse,
  mapValidateLoyaltyShopkeeperResponse,
  mapValidateUserLoyaltyCouponResponse,
} from './kuporaMappers';

export interface LoyaltyReward {
  image: string;
  title: string;
  endDate: string;
}

/** The programme has no list for visitors yet. */
const withoutList = async <Entry>(): Promise<APIResponse<Entry[]>> => ({ isSuccessful: false, data: [] });

/** Coupons of the loyalty-coupon programme, and the shop staff who take them. */
export const kuporaService = {
  sendLoyaltyShopkeeperLoginPin: kuporaAPI.sendLoyaltyShopkeeperLoginPin,
  confirmLoyaltyShopkeeperLoginPin: (pin: string) =>
    mapData(kuporaAPI.confirmLoyaltyShopkeeperLoginPin(pin), mapConfirmLoyaltyShopkeeperLoginPinResponse),
  validateLoyaltyShopkeeper: (shopkeeperId: string) =>
    mapData(kuporaAPI.validateLoyaltyShopkeeper(shopkeeperId), mapValidateLoyaltyShopkeeperResponse),
  // The mapper knows nothing of the store. It gets a lookup that reads the state at the moment a
  // message is needed.
  validateUserLoyaltyCoupon: (shopkeeperId: string, couponCode: string) =>
    mapData(kuporaAPI.validateUserLoyaltyCoupon(shopkeeperId, couponCode), (answer) =>
      mapValidateUserLoyaltyCouponResponse(answer, (key) => getText(appStore.getState(), key)),
    ),
  redeemUserLoyaltyCoupon: kuporaAPI.redeemUserLoyaltyCoupon,
  // The day is that of UTC, not of the device: at 01:30 in a zone two hours ahead it is still
  // yesterday's date.
  swapUserLoyaltyCoupon: (shopkeeperId: string, couponCode: string, additionalCode: string) =>
    kuporaAPI.swapUserLoyaltyCoupon(
      shopkeeperId,
      couponCode,
      additionalCode,
      dayjs.utc().format(ISO8601_COMPLETE_DATE_FORMAT),
    ),
  sendUserLoyaltyCouponCodeToEmail: kuporaAPI.sendUserLoyaltyCouponCodeToEmail,
  // No request is made. The empty list comes with isSuccessful false, so a caller must look at
  // that flag to tell this from a visitor without coupons.
  fetchUserLoyaltyCoupons: () => withoutList<UserLoyaltyCoupon>(),
  fetchLoyaltyRewards: () => withoutList<LoyaltyReward>(),
};
