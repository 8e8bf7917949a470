import type { StoreTask } from '@/store/appStore';
import type { AlertType } from '@/store/dealsAndRewards/dealsAndRewardsTypes';
import { SnackbarActions } from '@/store/snackbar/snackbarSlice';

import type { Optional } from './dialogProps';

export const SNACKBAR_STAY_MS = 4000;
export const SNACKBAR_SLIDE_MS = 300;
const SNACKBAR_CYCLE_MS = SNACKBAR_SLIDE_MS + SNACKBAR_STAY_MS + SNACKBAR_SLIDE_MS;

/** Counts the app-wide notices, so that what was scheduled for one never ends a later one. */
let latestNotice = 0;

export const currentNotice = (): number => latestNotice;

export const hideSnackbar = (): StoreTask<void> => (dispatch) => {
  dispatch(SnackbarActions.setIsVisible(false));
};

/** Ends the given notice: hides it and clears the title, unless a later notice has taken its place. */
export const endNotice =
  (notice: number): StoreTask<void> =>
  (dispatch) => {
    if (notice !== latestNotice) {
      return;
    }
    dispatch(hideSnackbar());
    dispatch(SnackbarActions.setTitle(''));
  };

/** Shows the app-wide notice at the foot of the screen; resolves when its time is over. Callers do not wait for it. */
export const showSnackbar =
  (
    message: string,
    type: AlertType,
    automaticHide: boolean,
    action?: Optional<() => void>,
    isPressDisable?: boolean,
    title?: Optional<string>,
  ): StoreTask<Promise<void>> =>
  async (dispatch) => {
    latestNotice += 1;
    const notice = latestNotice;
    dispatch(SnackbarActions.setMessage(message));
    dispatch(SnackbarActions.setType(type));
    dispatch(SnackbarActions.setIsVisible(true));
    dispatch(SnackbarActions.setAutomaticHide(automaticHide));
    dispatch(SnackbarActions.setAction(action ?? undefined));
    dispatch(SnackbarActions.setIsPressDisable(isPressDisable ?? true));
    if (title !== null && title !== undefined) {
      dispatch(SnackbarActions.setTitle(title));
    }
    if (automaticHide) {
      await new Promise((resolve) => setTimeout(resolve, SNACKBAR_STAY_MS));
      dispatch(endNotice(notice));
    } else {
      // Such a notice ends too, a little later: after the time of a whole slide in, stay and slide out.
      setTimeout(() => dispatch(endNotice(notice)), SNACKBAR_CYCLE_MS);
    }
  };
