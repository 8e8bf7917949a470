import { userService } from '@/features/userAuth/services/userService';
import { userSession } from '@/features/userAuth/store/userSession';
import { TrackingEventActions, TrackingEventCategories, trackEvent } from '@/navigation/analytics';
import { navigationService } from '@/navigation/navigationService';
import { checkNetworkConnection } from '@/notices/checkNetworkConnection';
import { hideDialog, showGenericErrorDialog, showMessageDialog } from '@/notices/dialogs';
import { underLoading } from '@/notices/underLoading';
import type { APIResponse } from '@/services/apiResponse';
import { getText } from '@/services/useText';
import type { StoreTask } from '@/store/appStore';
import type { User } from '@/store/user/userRecords';
import { UserSelectors } from '@/store/user/userSlice';

/** Gives what closes the form in view later on, with the dialog that lies above it by then. */
const leaveForm = (): StoreTask<() => void> => (dispatch) => {
  const form = navigationService.getCurrentRoute()?.key;
  return () => {
    dispatch(hideDialog());
    navigationService.close(form);
  };
};

/** The whole account goes out: what was changed on another phone since the app's start has to be in it. */
const sendOver = (stored: User, changes: Partial<User>): StoreTask<Promise<APIResponse>> =>
  underLoading(async (dispatch, getState) => {
    const session = () => UserSelectors.auth(getState())?.token ?? '';
    const { isSuccessful, data } = await dispatch(userService.fetchUser(session()));
    const account = isSuccessful && data?.id ? data : stored;
    // Asked for again: the call above may have renewed it.
    return dispatch(userService.editUser({ ...account, ...changes, tokenUser: session() }));
  });

const sendAccount =
  (changes: Partial<User>, leave: () => void): StoreTask<Promise<void>> =>
  async (dispatch, getState) => {
    const user = UserSelectors.user(getState());
    if (!user) return;
    const { isSuccessful } = await dispatch(sendOver(user, changes));
    if (!isSuccessful) {
      dispatch(showGenericErrorDialog());
      return;
    }
    trackEvent({
      eventCategory: TrackingEventCategories.EDIT_PROFILE,
      eventAction: TrackingEventActions.EDIT,
      eventName: user.email,
    });
    void dispatch(userSession.fetchUser());
    const text = (key: string) => getText(getState(), key);
    dispatch(
      showMessageDialog(
        text('edit_profile_success_dialog_title_label'),
        text('edit_profile_success_dialog_description_label'),
        text('edit_profile_success_dialog_button'),
        leave,
        null,
        null,
        leave,
      ),
    );
  };

/** Sends the account with what the visitor has changed. When it is saved, the screen closes with the message about it. */
export const saveAccount =
  (changes: Partial<User>): StoreTask<void> =>
  (dispatch, getState) => {
    if (!UserSelectors.user(getState())) return;
    const leave = dispatch(leaveForm());
    dispatch(checkNetworkConnection(() => void dispatch(sendAccount(changes, leave))));
  };

/** The way back out of a form with changes in it. */
export const askBeforeLeaving =
  (save: () => void): StoreTask<void> =>
  (dispatch, getState) => {
    const text = (key: string) => getText(getState(), `leaving_screen_dialog_${key}`);
    dispatch(
      showMessageDialog(
        text('title_label'),
        text('description_label'),
        text('save_changes_button'),
        () => {
          dispatch(hideDialog());
          save();
        },
        text('leave_button'),
        dispatch(leaveForm()),
      ),
    );
  };
