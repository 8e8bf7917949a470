import type { StoreTask } from '@/store/appStore';
import { LoadingActions } from '@/store/loading/loadingSlice';
import { LoadingTypes } from '@/store/loading/loadingTypes';

import { fromDay } from '../services/bookingTimes';
import type { QUVAUnitSlotOfUnit } from '../services/quvaRecords';
import { quvaService } from '../services/quvaService';
import { getFutureSlots } from '../services/slots';

/**
 * The slots of these units on a day, "YYYY-MM-DD", that are still ahead, earliest first. Units that do not answer are
 * left out; nothing when none of them does.
 */
export const fetchSlots =
  (unitIds: number[], day: string): StoreTask<Promise<QUVAUnitSlotOfUnit[] | undefined>> =>
  async (dispatch) => {
    const calls = unitIds.map(async (id) => {
      const { isSuccessful, data } = await quvaService.fetchUnitFreeSlots(id, day);
      return isSuccessful && data ? data.map((slot) => ({ ...slot, id })) : undefined;
    });
    const { value } = await dispatch(LoadingActions.load(LoadingTypes.FETCH_UNITS_SLOTS, Promise.all(calls)));
    const answers = value.filter((slots) => slots !== undefined);
    if (answers.length === 0) return undefined;
    const slots = getFutureSlots(answers.flat(), fromDay(day), Date.now());
    return slots.sort((one, other) => one.startDate.localeCompare(other.startDate));
  };
