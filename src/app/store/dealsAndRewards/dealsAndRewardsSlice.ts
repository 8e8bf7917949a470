/*
 * Holds what the deals and rewards screens know about the current visitor: rewards, level,
 * mission, promotions, a generated coupon and a reward about to expire. Setter actions each fill
 * one field and leave the others alone, so whoever loads related data has to send every action
 * that belongs to it. Selectors read the fields under the `dealsAndRewards` key. Two clearing
 * actions undo this, one for the whole state and one for the chosen reward only.
 */
import { DealsAndRewardsTypes } from '@/store/dealsAndRewards/dealsAndRewardsTypes';
import type {
  AccumulatorLevel,
  ExpiringReward,
  GeneratedCoupon,
  UserAccumulator,
  UserReward,
} from '@/store/dealsAndRewards/rewardRecords';
import { sliceReducer } from '@/store/sliceReducer';

interface DealsAndRewardsState {
  /**
   * Undefined means that no rewards were set since the start or the last full clearing; an empty
   * list is a result without rewards.
   */
  allUserRewards?: UserReward[];
  currentUserReward?: UserReward;
  /**
   * The elements are untyped here, so a reader has to narrow them before using their fields.
   */
  currentUserPromotionsStore: unknown[];
  currentUserLevel?: AccumulatorLevel;
  currentUserMission?: UserAccumulator;
  /** The missions could not be loaded when they were asked for last. */
  hasMissionFailure: boolean;
  couponGenerated?: GeneratedCoupon;
  /**
   * Independent of `couponGenerated`: setting or emptying the coupon does not move this flag, and
   * the flag does not touch the coupon.
   */
  activeCoupon: boolean;
  expiringReward: ExpiringReward;
}

type Root = { dealsAndRewards: DealsAndRewardsState };

export const DealsAndRewardsActions = {
  setAllUserRewards: (rewards: UserReward[]) => ({
    type: DealsAndRewardsTypes.SET_ALL_USER_REWARDS,
    payload: rewards,
  }),
  // Undefined is accepted and empties the field, with the same outcome as
  // `clearCurrentUserReward`.
  setCurrentUserReward: (reward: UserReward | undefined) => ({
    type: DealsAndRewardsTypes.SET_CURRENT_USER_REWARD,
    payload: reward,
  }),
  setCurrentUserPromotionsStore: (promotions: unknown[]) => ({
    type: DealsAndRewardsTypes.SET_CURRENT_USER_PROMOTIONS_STORE,
    payload: promotions,
  }),
  setCurrentUserLevel: (level: AccumulatorLevel | undefined) => ({
    type: DealsAndRewardsTypes.SET_CURRENT_USER_LEVEL,
    payload: level,
  }),
  setCurrentUserMission: (mission: UserAccumulator | undefined) => ({
    type: DealsAndRewardsTypes.SET_CURRENT_USER_MISSION,
    payload: mission,
  }),
  // Storing a mission does not reset this flag. After a failed load, a successful one has to send
  // false as well, or the state holds a mission and a failure at once.
  setMissionFailure: (hasFailed: boolean) => ({
    type: DealsAndRewardsTypes.SET_MISSION_FAILURE,
    payload: hasFailed,
  }),
  setCouponGenerated: (coupon: GeneratedCoupon | undefined) => ({
    type: DealsAndRewardsTypes.SET_COUPON_GENERATED,
    payload: coupon,
  }),
  setActiveCoupon: (isActive: boolean) => ({ type: DealsAndRewardsTypes.SET_ACTIVE_COUPON, payload: isActive }),
  setExpiringReward: (reward: ExpiringReward) => ({ type: DealsAndRewardsTypes.SET_EXPIRING_REWARD, payload: reward }),
  clearDealsAndRewards: () => ({ type: DealsAndRewardsTypes.CLEAR_DEALS_AND_REWARDS }),
  clearCurrentUserReward: () => ({ type: DealsAndRewardsTypes.CLEAR_CURRENT_USER_REWARD }),
};

export const DealsAndRewardsSelectors = {
  state: (state: Root) => state.dealsAndRewards,
  userRewards: (state: Root) => state.dealsAndRewards.allUserRewards,
  currentUserReward: (state: Root) => state.dealsAndRewards.currentUserReward,
  currentUserPromotionsStore: (state: Root) => state.dealsAndRewards.currentUserPromotionsStore,
  currentUserLevel: (state: Root) => state.dealsAndRewards.currentUserLevel,
  currentUserMission: (state: Root) => state.dealsAndRewards.currentUserMission,
  hasMissionFailure: (state: Root) => state.dealsAndRewards.hasMissionFailure,
  couponGenerated: (state: Root) => state.dealsAndRewards.couponGenerated,
  activeCoupon: (state: Root) => state.dealsAndRewards.activeCoupon,
  // Always an object, even with no reward expiring, so a reader has to test its texts and not
  // whether it is there.
  expiringReward: (state: Root) => state.dealsAndRewards.expiringReward,
};

/**
 * Also the state that a full clearing returns to, so a field added here with its starting value is
 * covered by that clearing too.
 */
const initialState: DealsAndRewardsState = {
  allUserRewards: undefined,
  currentUserReward: undefined,
  currentUserPromotionsStore: [],
  currentUserLevel: undefined,
  currentUserMission: undefined,
  hasMissionFailure: false,
  couponGenerated: undefined,
  activeCoupon: false,
  expiringReward: { endDate: '', userEmail: '' },
};

/**
 * A string names the field that takes the payload; the two clearing actions carry none and need
 * functions.
 */
export default sliceReducer<DealsAndRewardsState, typeof DealsAndRewardsActions>(initialState, {
  [DealsAndRewardsTypes.SET_ALL_USER_REWARDS]: 'allUserRewards',
  [DealsAndRewardsTypes.SET_CURRENT_USER_REWARD]: 'currentUserReward',
  [DealsAndRewardsTypes.SET_CURRENT_USER_PROMOTIONS_STORE]: 'currentUserPromotionsStore',
  [DealsAndRewardsTypes.SET_CURRENT_USER_LEVEL]: 'currentUserLevel',
  [DealsAndRewardsTypes.SET_CURRENT_USER_MISSION]: 'currentUserMission',
  [DealsAndRewardsTypes.SET_MISSION_FAILURE]: 'hasMissionFailure',
  [DealsAndRewardsTypes.SET_COUPON_GENERATED]: 'couponGenerated',
  [DealsAndRewardsTypes.SET_ACTIVE_COUPON]: 'activeCoupon',
  [DealsAndRewardsTypes.SET_EXPIRING_REWARD]: 'expiringReward',
  // Drops everything, the failure flag and the coupon included. It returns the same object each
  // time, so clearing an already cleared state changes no reference.
  [DealsAndRewardsTypes.CLEAR_DEALS_AND_REWARDS]: () => initialState,
  // The spread keeps `allUserRewards` and the rest, so another reward can be chosen without
  // loading the list again.
  [DealsAndRewardsTypes.CLEAR_CURRENT_USER_REWARD]: (state) => ({ ...state, currentUserReward: undefined }),
});
