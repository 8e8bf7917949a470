import { userSession } from '@/features/userAuth/store/userSession';
import { underLoading } from '@/notices/underLoading';
import { isAnswerLost } from '@/services/apiResponse';
import { isSameId } from '@/services/texts';
import type { RootState, StoreTask } from '@/store/appStore';
import { ConfigSelectors } from '@/store/config/configSlice';
import { LoadingTypes } from '@/store/loading/loadingTypes';
import type { UserCoupon } from '@/store/user/userRecords';
import { UserActions, UserSelectors } from '@/store/user/userSlice';

import { isCouponRunning, isCouponUsable } from '../services/couponRules';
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
  ({ promotionId, missionId, rewardId }: BenefitChoice): StoreTask<Promise<Outcome<{ coupon: CouponCodes }>>> =>
  async (dispatch, getState) => {
    const request = loyaltyService.generateCoupon({
      promotionId,
      tokenUser: tokenOf(getState()),
      uri: ConfigSelectors.envConfig(getState())?.COUPON_REDIRECT_URL,
      missionIdExternal: missionId,
      useRewardId: rewardId,
    });
    const { isSuccessful, data } = await dispatch(request);
    if (isSuccessful && data) {
      void dispatch(userSession.fetchUserCoupons(true));
      return {
        coupon: {
          code: data.code,
          externalCode: data.externalCouponCode,
          externalCouponImage: data.extenalCouponImage,
        },
      };
    }
    // The coupon may be there all the same: made at this try or an earlier one, with its answer lost, or by another phone.
    await dispatch(userSession.fetchUserCoupons(true));
    const usable = UserSelectors.coupons(getState()).filter((coupon) => isCouponUsable(coupon, Date.now()));
    const claim = findClaim(usable, promotionId, missionId, rewardId);
    return claim ? { coupon: codesOf(claim) } : { refusal: data };
  };

const markAsUsed =
  (coupon: CouponCodes): StoreTask<Promise<Outcome<{ used: UsedCoupon }>>> =>
  async (dispatch, getState) => {
    const { code = '' } = coupon;
    const noteUse = (time: string) => {
      dispatch(UserActions.noteCouponUse(code, time));
      void dispatch(userSession.persistUserState());
    };
    const startTime = new Date().toISOString();
    const answer = await dispatch(loyaltyService.markCouponAsUsed(tokenOf(getState()), code));
    if (answer.isSuccessful && answer.data) {
      const useRewardDateTime = new Date().toISOString();
      noteUse(useRewardDateTime);
      void dispatch(userSession.fetchUserCoupons(true));
      return { used: { ...coupon, useRewardDateTime } };
    }
    if (isAnswerLost(answer)) noteUse(startTime);
    // It may be in use all the same: since this try or an earlier one, or on another phone.
    await dispatch(userSession.fetchUserCoupons(true));
    const kept = UserSelectors.coupons(getState()).find((one) => isSameId(one.code, code));
    return kept && isCouponRunning(kept, Date.now())
      ? { used: { ...coupon, useRewardDateTime: kept.useRewardDateTime } }
      : { refusal: answer.data };
  };

/** Puts a promotion into the visitor's wallet. */
export const saveBenefit = (choice: BenefitChoice) => oneAtATime(underLoading(generate(choice)));

/** What has come about: the promotion may be in the wallet now although it could not be used. */
export type UseOutcome = { coupon?: CouponCodes } & Outcome<{ used: UsedCoupon }>;

const spend =
  (choice: BenefitChoice, owned?: CouponCodes): StoreTask<Promise<UseOutcome>> =>
  async (dispatch, getState) => {
    if (owned) return dispatch(markAsUsed(owned));
    const generated = await dispatch(generate(choice));
    if ('refusal' in generated) {
      // It may be in use already, on another phone.
      const running = UserSelectors.coupons(getState()).filter((coupon) => isCouponRunning(coupon, Date.now()));
      const claim = findClaim(running, choice.promotionId, choice.missionId, choice.rewardId);
      return claim ? { used: { ...codesOf(claim), useRewardDateTime: claim.useRewardDateTime } } : generated;
    }
    return { ...generated, ...(await dispatch(markAsUsed(generated.coupon))) };
  };

/** Starts the minutes in which a coupon counts in the shop. A promotion that is in no wallet yet is put there first. */
export const spendBenefit = (choice: BenefitChoice, owned?: CouponCodes): StoreTask<Promise<UseOutcome | undefined>> =>
  oneAtATime(underLoading(spend(choice, owned), LoadingTypes.GET_BENEFIT));
