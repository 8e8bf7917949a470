import { userService } from '@/features/userAuth/services/userService';
import { userSession } from '@/features/userAuth/store/userSession';
import { showGenericErrorDialog } from '@/notices/dialogs';
import { underLoading } from '@/notices/underLoading';
import type { StoreTask } from '@/store/appStore';
import { UserSelectors } from '@/store/user/userSlice';

const sendChoice =
  (isWanted: boolean): StoreTask<Promise<boolean>> =>
  async (dispatch, getState) => {
    const session = UserSelectors.auth(getState())?.token ?? '';
    const { isSuccessful } = await dispatch(userService.setUserNewsletter(session, isWanted));
    await dispatch(userSession.fetchUser());
    return isSuccessful;
  };

/** Asks for the newsletter, or no longer. The account is read again in any case: it shows what counts. */
export const setNewsletter =
  (isWanted: boolean): StoreTask<Promise<void>> =>
  async (dispatch) => {
    if (!(await dispatch(underLoading(sendChoice(isWanted))))) dispatch(showGenericErrorDialog());
  };
