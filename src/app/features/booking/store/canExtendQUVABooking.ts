/*
 * Asks the back end for the units that are free in the interval right after a booking and looks
 * for the booking's own among them.
 */
import { dayjs } from '@/services/dates';
import type { StoreTask } from '@/store/appStore';
import type { QUVAConfigType } from '@/store/config/configTypes';
import type { QUVABooking } from '@/store/quva/bookingRecords';

import { quvaService } from '../services/quvaService';
import { getBookingSection } from './bookingSections';

/** Whether the unit of a booking is still free right after it, for the shortest time that can be booked. */
export const canExtendQUVABooking =
  (kind: QUVAConfigType, booking: QUVABooking): StoreTask<Promise<boolean>> =>
  async (_dispatch, getState) => {
    const section = getBookingSection(getState(), kind);
    const minutes = section?.booking_zones?.end_time_input_interval_minutes;
    // An interval of 0 would ask about no time at all, so it counts as not extendable.
    if (!section?.booking_details?.can_extend_booking || !minutes) return false;
    const { unit, endDate } = booking;
    // A booking until 14:00 with an interval of 30 is checked from 14:00 to 14:30.
    const nextEnd = dayjs(endDate).add(minutes, 'minute').toISOString();
    const { isSuccessful, data } = await quvaService.fetchServiceFreeUnits(unit.zone.service.id, endDate, nextEnd);
    // A failed request also reads as not extendable.
    return isSuccessful && Boolean(data?.some(({ id }) => id === unit.id));
  };
