/*
 * Holds the visitor's profile, session, coupons and accumulators, and settles which time of use a
 * coupon shows. Times that this phone noted stay in `couponUses`, apart from the coupons, so that
 * they can be laid over each list that arrives later. A new list first drops the notes of coupons
 * that are valid again, then takes on the remaining ones. Signing in and signing out both start
 * from the initial state, which holds no notes.
 */
import type { UserAccumulator } from '@/store/dealsAndRewards/rewardRecords';
import {
  CouponStatus,
  type LoginUserResponse,
  type User,
  type UserAuth,
  type UserCoupon,
  type UserLoyaltyCoupon,
  type UserSlice,
} from '@/store/user/userRecords';
import { replaceField } from '@/store/replaceField';
import { sliceReducer } from '@/store/sliceReducer';
import { UserTypes } from '@/store/user/userTypes';

type Root = { user: UserSlice };

type SignInResult = Pick<LoginUserResponse, 'id' | 'token'>;

export const UserActions = {
  hydrate: (slice: UserSlice) => ({ type: UserTypes.HYDRATE, payload: slice }),
  update: (fields: Partial<User>) => ({ type: UserTypes.UPDATE, payload: fields }),
  setCoupons: (coupons: UserCoupon[]) => ({ type: UserTypes.SET_COUPONS, payload: coupons }),
  /** `time` is the phone's, as `couponUses` tells. */
  noteCouponUse: (code: string, time: string) => ({ type: UserTypes.NOTE_COUPON_USE, payload: { code, time } }),
  setLoyaltyRewards: (coupons: UserLoyaltyCoupon[]) => ({ type: UserTypes.SET_LOYALTY_COUPONS, payload: coupons }),
  setAccumulators: (accumulators: UserAccumulator[]) => ({ type: UserTypes.SET_ACCUMULATORS, payload: accumulators }),
  login: (loginResponse: SignInResult, user: User) => ({ type: UserTypes.LOGIN, payload: { loginResponse, user } }),
  setUserToken: (token: string) => ({ type: UserTypes.USER_TOKEN, payload: token }),
  loginMobile: (auth: SignInResult) => ({ type: UserTypes.LOGIN_MOBILE, payload: auth }),
  logout: () => ({ type: UserTypes.LOGOUT }),
  delete: (user: User) => ({ type: UserTypes.DELETE, payload: { user } }),
};

export const UserSelectors = {
  state: (state: Root) => state.user,
  user: (state: Root) => state.user.user,
  auth: (state: Root) => state.user.auth,
  coupons: (state: Root) => state.user.coupons,
  loyaltyCoupons: (state: Root) => state.user.loyaltyCoupons,
  accumulators: (state: Root) => state.user.accumulators,
  /** The same list: a receipt campaign finds its own accumulator in it by `type`. */
  scanReceiptsAccumulators: (state: Root) => state.user.accumulators,
  // Both parts are needed: `loginMobile` sets the session without a profile, and `update` can set
  // a profile without a session.
  isUserLogged: (state: Root) => Boolean(state.user.user && state.user.auth),
};

const initialState: UserSlice = {
  user: undefined,
  auth: undefined,
  coupons: [],
  loyaltyCoupons: [],
  accumulators: [],
};

/** The time of a use is the back end's, unless the phone has noted its own. */
const countByOwnClock = (coupons: UserCoupon[], uses: UserSlice['couponUses'] = {}): UserCoupon[] =>
  coupons.map((coupon) => {
    // Only a used coupon takes the noted time. If the back end says 10:00 and the note for its
    // code says 10:02, it shows 10:02; while its status is another one, it keeps what was sent.
    const time = coupon.status === CouponStatus.USED ? uses[coupon.code ?? ''] : undefined;
    return time ? { ...coupon, useRewardDateTime: time } : coupon;
  });

/** A use whose answer was lost may have come to nothing: its time must not count for the next one. */
const dropVainUses = (coupons: UserCoupon[], uses: UserSlice['couponUses']): UserSlice['couponUses'] => {
  // Keys of a record are strings, so the code is made one too; a code that arrives as a number
  // still matches. A note whose coupon is absent from the list is kept, as only a coupon seen as
  // valid disproves the use.
  const isUnused = (code: string) =>
    coupons.some((coupon) => coupon.status === CouponStatus.VALID && String(coupon.code) === code);
  return uses && Object.fromEntries(Object.entries(uses).filter(([code]) => !isUnused(code)));
};

/**
 * Picks the two fields, so that whatever else a sign-in response carries stays out of the session.
 */
const authOf = ({ id, token }: SignInResult): UserAuth => ({ id, token });

export default sliceReducer<UserSlice, typeof UserActions>(initialState, {
  // Replaces the whole slice; nothing of the state before is merged in.
  [UserTypes.HYDRATE]: (_state, { payload }) => payload,
  // Fields that the payload does not name keep their value. Without a profile the payload alone
  // becomes one, hence the cast.
  [UserTypes.UPDATE]: (state, { payload }) => replaceField(state, 'user', { ...state.user, ...payload } as User),
  // The notes have to be cleared before they are applied. With notes for A and B and a new list in
  // which A is valid and B used, A's note goes and B shows the noted time.
  [UserTypes.SET_COUPONS]: (state, { payload }) => {
    const next = replaceField(state, 'couponUses', dropVainUses(payload, state.couponUses));
    return replaceField(next, 'coupons', countByOwnClock(payload, next.couponUses));
  },
  // The note is kept even if the coupon is not yet marked as used here; it then takes effect with
  // a later list that says so.
  [UserTypes.NOTE_COUPON_USE]: (state, { payload: { code, time } }) => {
    const couponUses = { ...state.couponUses, [code]: time };
    return { ...state, couponUses, coupons: countByOwnClock(state.coupons, couponUses) };
  },
  [UserTypes.SET_LOYALTY_COUPONS]: 'loyaltyCoupons',
  [UserTypes.SET_ACCUMULATORS]: (state, { payload }) => replaceField(state, 'accumulators', payload),
  // Whole and new: nothing of an earlier visitor survives a sign-in.
  [UserTypes.LOGIN]: (_state, { payload: { loginResponse, user } }) => ({
    ...initialState,
    auth: authOf(loginResponse),
    user,
  }),
  // Renews the token and keeps the account id.
  [UserTypes.USER_TOKEN]: (state, { payload }) => ({ ...state, auth: { ...state.auth, token: payload } }),
  // Unlike `LOGIN`, this leaves the profile, coupons and accumulators as they are.
  [UserTypes.LOGIN_MOBILE]: (state, { payload }) => ({ ...state, auth: authOf(payload) }),
  [UserTypes.LOGOUT]: () => initialState,
  [UserTypes.DELETE]: (state) => state,
});
