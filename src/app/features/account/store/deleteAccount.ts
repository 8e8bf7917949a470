import { userSession } from '@/features/userAuth/store/userSession';
import { navigateMain } from '@/navigation/navigate';
import { hideDialog, showDeleteAccountDialog, showGenericErrorDialog } from '@/notices/dialogs';
import { underLoading } from '@/notices/underLoading';
import { getText } from '@/services/useText';
import type { StoreTask } from '@/store/appStore';

/** Signs the visitor out in any case, and says so when the account is still there. */
const deleteAccount = (): StoreTask<Promise<void>> => async (dispatch) => {
  const isGone = await dispatch(underLoading(userSession.deleteUser()));
  dispatch(hideDialog());
  navigateMain();
  if (!isGone) dispatch(showGenericErrorDialog());
};

/** Deletes the account, once the visitor has said yes. */
export const offerAccountDeletion = (): StoreTask<void> => (dispatch, getState) => {
  const text = (key: string) => getText(getState(), `user_profile_screen_delete_account${key}`);
  let isConfirmed = false;
  dispatch(
    showDeleteAccountDialog(text(''), text('_dialog_description_label'), text('_dialog_button_label'), () => {
      // A second request would find no account and look like a failure.
      if (isConfirmed) return;
      isConfirmed = true;
      void dispatch(deleteAccount());
    }),
  );
};
