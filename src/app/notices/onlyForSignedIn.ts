import type { StoreTask } from '@/store/appStore';
import { UserSelectors } from '@/store/user/userSlice';

import { checkNetworkConnection } from './checkNetworkConnection';

/** Runs an action that needs the network and a signed-in visitor; a guest gets the invitation instead. */
export const onlyForSignedIn =
  (action: () => unknown, invitation: StoreTask<unknown>): StoreTask<void> =>
  (dispatch, getState) => {
    dispatch(checkNetworkConnection(() => (UserSelectors.isUserLogged(getState()) ? action() : dispatch(invitation))));
  };
