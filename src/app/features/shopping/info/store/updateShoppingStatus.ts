import type { Dayjs } from 'dayjs';

import { reportFailure } from '@/platform/reportFailure';
import { dayjs } from '@/services/dates';
import type { StoreTask } from '@/store/appStore';
import { ShoppingActions, ShoppingSelectors } from '@/store/shopping/shoppingSlice';

import { getHoursEntries, getShoppingOpeningHours, getShoppingStatus } from '../shoppingStatus';

/** On a day without hours those of the day before stay; only the status says that the centre is closed. */
const updateState =
  (entry: Parameters<typeof getShoppingOpeningHours>[0], now: Dayjs): StoreTask =>
  (dispatch) => {
    const hours = getShoppingOpeningHours(entry);
    if (hours) dispatch(ShoppingActions.setOpeningHours(hours));
    dispatch(ShoppingActions.setStatus(getShoppingStatus(hours, now)));
  };

/** Tells by the centre's information whether it is open now. Where several entries name today, the last one counts. */
export const updateShoppingStatus = (): StoreTask => (dispatch, getState) => {
  const info = ShoppingSelectors.info(getState());
  if (!info) return;
  const now = dayjs();
  try {
    getHoursEntries(info, now).forEach((entry) => dispatch(updateState(entry, now)));
  } catch (error) {
    // The record may come from an older version of the app: the status stays until the site answers.
    reportFailure('Reading the opening hours', error);
  }
};
