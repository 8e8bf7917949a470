import type { StoreTask } from '@/store/appStore';
import { AutomatedLocksActions } from '@/store/automatedLocks/automatedLocksSlice';
import type { BabyStrollerFeedbackRecord, BabyStrollerTrip } from '@/store/automatedLocks/strollerRecords';
import { LocalStorage } from '@/store/storage/LocalStorage';
import { UserSelectors } from '@/store/user/userSlice';

import { automatedLocksService, AutomatedLockState } from '../services/automatedLocksService';

const isSameTrip = (one: BabyStrollerTrip) => (other: BabyStrollerTrip) =>
  one.lockId === other.lockId && one.tripId === other.tripId;

/** Takes the pushchairs whose lock is closed again off the list, and notes that feedback can be asked for. */
export const updateBookedBabyStrollersState =
  (trips: readonly BabyStrollerTrip[]): StoreTask<Promise<void>> =>
  async (dispatch, getState) => {
    const answers = await Promise.all(
      trips.map(({ lockId, tripId }) => automatedLocksService.getState(lockId, tripId)),
    );
    const returned = trips.filter((_, index) => answers[index].data?.state === AutomatedLockState.CLOSED);
    if (returned.length === 0) return;

    const userId = UserSelectors.user(getState())?.id;
    returned.forEach((trip) => dispatch(AutomatedLocksActions.removeBabyStroller(trip)));
    if (userId === undefined) return;

    const date = new Date().toISOString();
    const records = returned.map(({ lockId, tripId }): BabyStrollerFeedbackRecord => {
      return { lockId, tripId, userId, date, asked: false };
    });
    // Read and written in one step: a question may be marked as asked meanwhile, and two updates may overlap.
    await LocalStorage.updateBabyStrollersDate((stored) => {
      const kept = Array.isArray(stored) ? stored : [];
      return [...kept, ...records.filter((record) => !kept.some(isSameTrip(record)))];
    });
  };
