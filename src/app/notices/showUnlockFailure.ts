import { type APIResponse, isAnswerLost } from '@/services/apiResponse';
import { getText } from '@/services/useText';
import type { StoreTask } from '@/store/appStore';

import { showErrorDialog } from './dialogs';

/**
 * Tells that a pushchair could not be borrowed. Unless the code was refused, its lock may be open all the same: only a look
 * at it can tell, as nothing can be asked about a trip whose number never came.
 */
export const showUnlockFailure =
  (answer: APIResponse): StoreTask<void> =>
  (dispatch, getState) => {
    const mayBeOpen = answer.isSuccessful || isAnswerLost(answer);
    const warning = mayBeOpen && getText(getState(), 'book_baby_stroller_lock_unknown_description_label');
    dispatch(showErrorDialog(null, warning || null));
  };
