/*
 * Holds the signed-in shopkeeper and mirrors changes to local storage. Login and validation go
 * through `keep`, which writes the record and returns the new state, while logout removes the
 * stored record. Hydration is paired with the state field alone and starts no write here.
 */
import { LoyaltyTypes } from '@/store/loyalty/loyaltyTypes';
import type { LoyaltyShopkeeper, LoyaltyShopkeeperValidation } from '@/store/loyalty/shopkeeperRecords';
import { sliceReducer } from '@/store/sliceReducer';
import { LocalStorage } from '@/store/storage/LocalStorage';
import { attempt } from '@/store/storage/storedValues';

/** The signed-in member of shop staff: a sign-in of its own, which the visitor's sign-out leaves alone. */
interface LoyaltyState {
  shopkeeper?: LoyaltyShopkeeper;
}

type Root = { loyalty: LoyaltyState };

export const LoyaltyActions = {
  hydrateShopkeeper: (shopkeeper: LoyaltyShopkeeper) => ({
    type: LoyaltyTypes.SHOPKEEPER_HYDRATE,
    payload: shopkeeper,
  }),
  loginShopkeeper: (shopkeeper: LoyaltyShopkeeper) => ({ type: LoyaltyTypes.SHOPKEEPER_LOGIN, payload: shopkeeper }),
  updateShopkeeperAfterValidation: (validation: LoyaltyShopkeeperValidation) => ({
    type: LoyaltyTypes.SHOPKEEPER_UPDATE_AFTER_VALIDATION,
    payload: validation,
  }),
  logoutShopkeeper: () => ({ type: LoyaltyTypes.SHOPKEEPER_LOGOUT }),
};

export const LoyaltySelectors = {
  state: (state: Root) => state.loyalty,
  shopkeeper: (state: Root) => state.loyalty.shopkeeper,
  isShopkeeperLogged: (state: Root) => Boolean(state.loyalty.shopkeeper),
};

const initialState: LoyaltyState = { shopkeeper: undefined };

/**
 * The write is started but not awaited, so the new state does not wait for storage. Since this
 * runs inside the reducer, handling the same action again writes again.
 */
const keep = (shopkeeper: LoyaltyShopkeeper): LoyaltyState => {
  void attempt(LocalStorage.storeLoyaltyShopkeeper(shopkeeper));
  return { shopkeeper };
};

export default sliceReducer<LoyaltyState, typeof LoyaltyActions>(initialState, {
  [LoyaltyTypes.SHOPKEEPER_HYDRATE]: 'shopkeeper',
  [LoyaltyTypes.SHOPKEEPER_LOGIN]: (_state, { payload }) => keep(payload),
  // Overwrites only `name` and `store`; the id and the token's expiry date stay as they were at
  // login. `isExpired` is not picked from the payload, so it reaches neither state nor storage.
  [LoyaltyTypes.SHOPKEEPER_UPDATE_AFTER_VALIDATION]: ({ shopkeeper }, { payload: { name, store } }) =>
    keep({ ...shopkeeper, name, store } as LoyaltyShopkeeper),
  [LoyaltyTypes.SHOPKEEPER_LOGOUT]: () => {
    void attempt(LocalStorage.removeLoyaltyShopkeeper());
    return initialState;
  },
});
