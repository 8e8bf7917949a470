import { userSession } from '@/features/userAuth/store/userSession';
import type { APIResponse } from '@/services/apiResponse';
import { isSameId } from '@/services/texts';
import type { RootState, StoreTask } from '@/store/appStore';
import { ConfigSelectors } from '@/store/config/configSlice';
import { LoadingActions } from '@/store/loading/loadingSlice';
import type { LoadingKey } from '@/store/loading/loadingTypes';
import { LoadingTypes } from '@/store/loading/loadingTypes';
import type { UserCoupon } from '@/store/user/userRecords';
import { UserSelectors } from '@/store/user/userSlice';

import { loyaltyService } from '../services/loyaltyService';
import { findClaim } from '../services/rewardStatusRules';

/** A promotion, and the reward of which mission it is chosen from. */
export interface BenefitChoice {
  promotionId?: string | number;
  missionId?: string | number;
  rewardId?: string | number;
}

/** What the shop is shown. */
export interface CouponCodes {
  code?: string;
  externalCode?: string;
  externalCouponImage?: string;
}

export interface UsedCoupon extends CouponCodes {
  useRewardDateTime?: string;
}

/** `refusal` is what the back end says to it. */
type Outcome<Done extends object> = Done | { refusal: unknown };

const tokenOf = (state: RootState) => UserSelectors.auth(state)?.token ?? '';

export const codesOf = ({ code, externalCode, externalCodeImageUrl }: UserCoupon): CouponCodes => ({
  code,
  externalCode,
  externalCouponImage: externalCodeImageUrl,
});

/** What was asked for may have been done all the same. */
const isAnswerLost = ({ status }: APIResponse) => status === undefined || status >= 500;

let isSpending = false;

/**
 * Generates or uses one coupon at a time. What is pressed meanwhile, on whatever screen, does nothing and gives nothing:
 * it would spend another one.
 */
const oneAtATime =
  <Value>(task: StoreTask<Promise<Value>>): StoreTask<Promise<Value | undefined>> =>
  async (dispatch) => {
    if (isSpending) return undefined;
    isSpending = true;
    try {
      return await dispatch(task);
    } finally {
      isSpending = false;
    }
  };

const generate =
  (choice: BenefitChoice, key: LoadingKey): StoreTask<Promise<Outcome<{ coupon: CouponCodes }>>> =>
  async (dispatch, getState) => {
    const { promotionId, missionId, rewardId } = choice;
    const request = loyaltyService.generateCoupon({
      promotionId,
      tokenUser: tokenOf(getState()),
      uri: ConfigSelectors.envConfig(getState())?.COUPON_REDIRECT_URL,
      missionIdExternal: missionId,
      useRewardId: rewardId,
    });
    const { value: answer } = await dispatch(LoadingActions.load(key, dispatch(request)));
    const { isSuccessful, data } = answer;
    if (isSuccessful && data) {
      void dispatch(userSession.fetchUserCoupons());
      return {
        coupon: {
          code: data.code,
          externalCode: data.externalCouponCode,
          externalCouponImage: data.extenalCouponImage,
        },
      };
    }
    if (!isAnswerLost(answer)) return { refusal: data };
    await dispatch(userSession.fetchUserCoupons());
    const claim = findClaim(UserSelectors.coupons(getState()), promotionId, missionId, rewardId);
    return claim ? { coupon: codesOf(claim) } : { refusal: data };
  };

const markAsUsed =
  (coupon: CouponCodes): StoreTask<Promise<Outcome<{ used: UsedCoupon }>>> =>
  async (dispatch, getState) => {
    const request = loyaltyService.markCouponAsUsed(tokenOf(getState()), coupon.code ?? '');
    const { value: answer } = await dispatch(LoadingActions.load(LoadingTypes.GET_BENEFIT, dispatch(request)));
    const { isSuccessful, data } = answer;
    if (isSuccessful && data) {
      void dispatch(userSession.fetchUserCoupons());
      return { used: { ...coupon, useRewardDateTime: data.useRewardDateTime } };
    }
    if (!isAnswerLost(answer)) return { refusal: data };
    await dispatch(userSession.fetchUserCoupons());
    const kept = UserSelectors.coupons(getState()).find(({ code }) => isSameId(code, coupon.code));
    return kept?.status === 'Used'
      ? { used: { ...coupon, useRewardDateTime: kept.useRewardDateTime } }
      : { refusal: data };
  };

/** Puts a promotion into the visitor's wallet. */
export const saveBenefit = (choice: BenefitChoice) => oneAtATime(generate(choice, LoadingTypes.APP));

/** What has come about: the promotion may be in the wallet now although it could not be used. */
export type UseOutcome = { coupon?: CouponCodes } & Outcome<{ used: UsedCoupon }>;

/** Starts the minutes in which a coupon counts in the shop. A promotion that is in no wallet yet is put there first. */
export const spendBenefit = (choice: BenefitChoice, owned?: CouponCodes): StoreTask<Promise<UseOutcome | undefined>> =>
  oneAtATime(async (dispatch) => {
    if (owned) return dispatch(markAsUsed(owned));
    const generated = await dispatch(generate(choice, LoadingTypes.GET_BENEFIT));
    if ('refusal' in generated) return generated;
    return { ...generated, ...(await dispatch(markAsUsed(generated.coupon))) };
  });
