/*
 * Keeps the saved car location in the store, where one field holds either the whole pillar or
 * nothing. Setting it changes the state alone, while clearing it also starts the removal of the
 * stored copy from within the reducer.
 */
import type { ParkingQRCode } from '@/store/storeCarLocation/carLocationRecords';
import { sliceReducer } from '@/store/sliceReducer';
import { LocalStorage } from '@/store/storage/LocalStorage';
import { attempt } from '@/store/storage/storedValues';
import { StoreCarLocationTypes } from '@/store/storeCarLocation/storeCarLocationTypes';

interface StoreCarLocationState {
  carLocation?: ParkingQRCode;
}

type Root = { storeCarLocation: StoreCarLocationState };

export const StoreCarLocationActions = {
  set: (location: ParkingQRCode) => ({ type: StoreCarLocationTypes.SET, payload: location }),
  clear: () => ({ type: StoreCarLocationTypes.CLEAR }),
};

export const StoreCarLocationSelectors = {
  state: (state: Root) => state.storeCarLocation,
  carLocation: (state: Root) => state.storeCarLocation.carLocation,
  hasCarLocation: (state: Root) => Boolean(state.storeCarLocation.carLocation),
};

const initialState: StoreCarLocationState = { carLocation: undefined };

export default sliceReducer<StoreCarLocationState, typeof StoreCarLocationActions>(initialState, {
  // The saving flow stores the location itself, before it shows it.
  [StoreCarLocationTypes.SET]: 'carLocation',
  [StoreCarLocationTypes.CLEAR]: () => {
    // Not awaited, because a reducer has to return its state at once. `attempt` swallows a failed
    // removal, so it causes no unhandled rejection and the state is emptied either way.
    void attempt(LocalStorage.removeCarLocation());
    return initialState;
  },
});
