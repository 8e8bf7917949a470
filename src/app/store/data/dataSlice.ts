/*
 * Keeps the lists that the app loads about the centre, such as stores, categories, opening hours,
 * parking codes and banners, and counts how often the app was opened. Actions carry a whole list
 * each, the reducer puts it in its field, and selectors read it under the `data` key. The stores
 * are the exception: storing them also derives the list of those that take bookings.
 */
import { DataTypes } from '@/store/data/dataTypes';
import type { WordPressBanner } from '@/store/data/bannerRecords';
import type { Category, Store, StoreOpeningHours } from '@/store/data/storeRecords';
import type { ParkingQRCode } from '@/store/storeCarLocation/carLocationRecords';
import { replaceField } from '@/store/replaceField';
import { sliceReducer } from '@/store/sliceReducer';

export type FootfallFlag = 'GRAY' | 'GREEN' | 'ORANGE' | 'RED';

interface DataState {
  /** Unset until the first list arrives. */
  stores?: Store[];
  /**
   * Derived from `stores` and without an action of its own, so that the two cannot drift apart.
   */
  storesWithBooking: Store[];
  storeCategories: Category[];
  storesOpeningHours: StoreOpeningHours[];
  vantorHubDealCategories: Category[];
  parkingQRCodes: ParkingQRCode[];
  wordPressBanners: WordPressBanner[];
  appOpenedCount: number;
}

type Root = { data: DataState };

export const DataActions = {
  setStores: (stores: Store[] | undefined) => ({ type: DataTypes.SET_STORES, payload: stores }),
  setStoreCategories: (categories: Category[]) => ({ type: DataTypes.SET_STORE_CATEGORIES, payload: categories }),
  setStoresOpeningHours: (openingHours: StoreOpeningHours[]) => ({
    type: DataTypes.SET_STORES_OPENING_HOURS,
    payload: openingHours,
  }),
  setVantorHubDealCategories: (categories: Category[]) => ({
    type: DataTypes.SET_VANTOR_HUB_DEAL_CATEGORIES,
    payload: categories,
  }),
  setParkingQRCodes: (codes: ParkingQRCode[]) => ({ type: DataTypes.SET_PARKING_QR_CODES, payload: codes }),
  setWordPressBanners: (banners: WordPressBanner[]) => ({ type: DataTypes.SET_WORDPRESS_BANNERS, payload: banners }),
  setAppOpenedCount: (count: number) => ({ type: DataTypes.SET_APP_OPENED_COUNT, payload: count }),
  // Carries no number, as the reducer adds one to what the state holds. A count restored with
  // `setAppOpenedCount` has to be set first, since setting it afterwards overwrites the increment.
  incrementAppOpenedCount: () => ({ type: DataTypes.INCREMENT_APP_OPENED_COUNT }),
};

export const DataSelectors = {
  state: (state: Root) => state.data,
  // Undefined before the first list and again after `setStores(undefined)`; an empty list is one
  // that did arrive.
  stores: (state: Root) => state.data.stores,
  storesWithBooking: (state: Root) => state.data.storesWithBooking,
  storeCategories: (state: Root) => state.data.storeCategories,
  storeOpeningHours: (state: Root) => state.data.storesOpeningHours,
  vantorHubDealCategories: (state: Root) => state.data.vantorHubDealCategories,
  parkingQRCodes: (state: Root) => state.data.parkingQRCodes,
  wordPressBanners: (state: Root) => state.data.wordPressBanners,
  appOpenedCount: (state: Root) => state.data.appOpenedCount,
  // No back end reports the current footfall, so its readers always show that there is no data.
  footfallPeopleData: (_state: Root): undefined => undefined,
  // Typed as the whole flag and not as 'GRAY' alone, so readers are compiled against all four
  // values.
  footfallPeopleFlag: (_state: Root): FootfallFlag => 'GRAY',
  footfallCarsFlag: (_state: Root): FootfallFlag => 'GRAY',
};

const initialState: DataState = {
  stores: undefined,
  storesWithBooking: [],
  storeCategories: [],
  storesOpeningHours: [],
  vantorHubDealCategories: [],
  parkingQRCodes: [],
  wordPressBanners: [],
  appOpenedCount: 0,
};

export default sliceReducer<DataState, typeof DataActions>(initialState, {
  [DataTypes.SET_STORES]: (state, { payload }) => {
    const next = replaceField(state, 'stores', payload);
    // The filter below builds a new array on each run. Leaving early when the stores did not
    // change keeps the old `storesWithBooking` reference, so its readers see no change either.
    if (next === state) return state;
    // Only a literal true counts: of three stores with `withBooking` true, false and unset, just
    // the first is kept. An undefined payload gives an empty list, so this field is always an
    // array.
    return { ...next, storesWithBooking: payload?.filter((store) => store.withBooking === true) ?? [] };
  },
  [DataTypes.SET_STORE_CATEGORIES]: 'storeCategories',
  [DataTypes.SET_STORES_OPENING_HOURS]: 'storesOpeningHours',
  [DataTypes.SET_VANTOR_HUB_DEAL_CATEGORIES]: 'vantorHubDealCategories',
  [DataTypes.SET_PARKING_QR_CODES]: 'parkingQRCodes',
  [DataTypes.SET_WORDPRESS_BANNERS]: 'wordPressBanners',
  [DataTypes.SET_APP_OPENED_COUNT]: 'appOpenedCount',
  // Works on the current state, so two of these in a row from 0 give 2.
  [DataTypes.INCREMENT_APP_OPENED_COUNT]: (state) => ({ ...state, appOpenedCount: state.appOpenedCount + 1 }),
});
