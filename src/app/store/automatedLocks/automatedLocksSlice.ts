/*
 * Holds the borrowed strollers in the state and mirrors each change of the list to the device. The
 * actions carry plain payloads, and the reducer at the end computes the new list and starts the
 * write in the same step. The state does not wait for that write.
 */
import { AutomatedLocksTypes } from '@/store/automatedLocks/automatedLocksTypes';
import type { BabyStrollerTrip } from '@/store/automatedLocks/strollerRecords';
import { sliceReducer } from '@/store/sliceReducer';
import { LocalStorage } from '@/store/storage/LocalStorage';
import { attempt } from '@/store/storage/storedValues';

/** The baby strollers that the visitor has borrowed. The device keeps the same list, so that a restart loses none. */
interface AutomatedLocksState {
  /** Whether the stored list has been restored. */
  babyStrollersLoaded: boolean;
  babyStrollers: BabyStrollerTrip[];
}

/**
 * Names just the part of the state that is read here, so the selectors need no import of the
 * store's own type.
 */
type Root = { automatedLocks: AutomatedLocksState };

export const AutomatedLocksActions = {
  setBabyStrollersLoaded: (areLoaded: boolean) => ({
    type: AutomatedLocksTypes.SET_BABY_STROLLERS_LOADED,
    payload: areLoaded,
  }),
  setBabyStrollers: (trips: BabyStrollerTrip[]) => ({ type: AutomatedLocksTypes.SET_BABY_STROLLERS, payload: trips }),
  addBabyStroller: (trip: BabyStrollerTrip) => ({ type: AutomatedLocksTypes.ADD_BABY_STROLLER, payload: trip }),
  // The lock's id is enough to remove a trip, so callers need not hold the whole record.
  removeBabyStroller: (trip: Pick<BabyStrollerTrip, 'lockId'>) => ({
    type: AutomatedLocksTypes.REMOVE_BABY_STROLLER,
    payload: trip,
  }),
  clearBabyStrollers: () => ({ type: AutomatedLocksTypes.CLEAR_BABY_STROLLERS }),
};

export const AutomatedLocksSelectors = {
  state: (state: Root) => state.automatedLocks,
  isBabyStrollersLoaded: (state: Root) => state.automatedLocks.babyStrollersLoaded,
  babyStrollers: (state: Root) => state.automatedLocks.babyStrollers,
};

const initialState: AutomatedLocksState = { babyStrollersLoaded: false, babyStrollers: [] };

/**
 * Changes to the list go through here, apart from clearing. The whole list is written each time,
 * not the difference, so the stored copy does not depend on earlier writes.
 */
const keep = (state: AutomatedLocksState, babyStrollers: BabyStrollerTrip[]): AutomatedLocksState => {
  void attempt(LocalStorage.storeBabyStrollerTrips(babyStrollers));
  return { ...state, babyStrollers };
};

export default sliceReducer<AutomatedLocksState, typeof AutomatedLocksActions>(initialState, {
  [AutomatedLocksTypes.SET_BABY_STROLLERS_LOADED]: 'babyStrollersLoaded',
  [AutomatedLocksTypes.SET_BABY_STROLLERS]: (state, { payload }) => keep(state, payload),
  // Does not look for an existing trip with the same lock: adding one twice gives two entries, and
  // removing that lock drops both.
  [AutomatedLocksTypes.ADD_BABY_STROLLER]: (state, { payload }) => keep(state, [...state.babyStrollers, payload]),
  [AutomatedLocksTypes.REMOVE_BABY_STROLLER]: (state, { payload }) =>
    keep(
      state,
      state.babyStrollers.filter(({ lockId }) => lockId !== payload.lockId),
    ),
  // Removes the stored entry instead of writing an empty list, hence no call of keep.
  [AutomatedLocksTypes.CLEAR_BABY_STROLLERS]: (state) => {
    void attempt(LocalStorage.removeBabyStrollerTrips());
    return { ...state, babyStrollers: initialState.babyStrollers };
  },
});
