import type { StoreTask } from '@/store/appStore';
import type { SmartParkingRegisterState } from '@/store/smartParking/parkingRecords';
import { attempt } from '@/store/storage/storedValues';
import { LocalStorage } from '@/store/storage/LocalStorage';
import type { User } from '@/store/user/userRecords';
import { UserSelectors } from '@/store/user/userSlice';

/** Notes on the device whether who is signed in takes part in smart parking. Nobody waits for it. */
export const storeRegisterState =
  (isRegistered: boolean): StoreTask<void> =>
  (_dispatch, getState) => {
    const userEmail = UserSelectors.user(getState())?.email ?? '';
    void attempt(LocalStorage.setUserRegisterSmartParkingState({ userEmail, isRegistered }));
  };

/** What is noted counts only for the visitor who was signed in then. */
export const isRegisteredHere = (state: SmartParkingRegisterState | null, user: User | undefined): boolean =>
  state?.isRegistered === true && state.userEmail === user?.email;
