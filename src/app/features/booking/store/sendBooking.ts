import { isAnswerLost } from '@/services/apiResponse';
import { askRepeatedly } from '@/services/askRepeatedly';
import type { RootState, StoreTask } from '@/store/appStore';
import { QUVAConfigType } from '@/store/config/configTypes';
import type { QUVABooking } from '@/store/quva/bookingRecords';
import { QUVASelectors } from '@/store/quva/quvaSlice';

import { BookingStatus, type QUVABookingRequest } from '../services/quvaRecords';
import { quvaService } from '../services/quvaService';

/** Ids of the visitor's bookings that the app has loaded, of all services. */
const listKnownBookings = (state: RootState): Set<string> =>
  new Set(
    Object.values(QUVAConfigType).flatMap((kind) =>
      (QUVASelectors.quvaVisitorReservations(state, kind) ?? []).map(({ uuid }) => uuid),
    ),
  );

/** Looks for what a request has booked. The store would not do: it leaves out what is still to be paid. */
const findBooking = async (
  { visitor_uuid: visitorId, unit_id: unitId, start_date: start, end_date: end }: QUVABookingRequest,
  known: Set<string>,
): Promise<QUVABooking | undefined> => {
  const { isSuccessful, data } = await quvaService.fetchVisitorReservations(visitorId);
  if (!isSuccessful) return undefined;
  return data?.find(
    ({ uuid, unit, startDate, endDate, state }) =>
      !known.has(uuid) &&
      state !== BookingStatus.CANCELED &&
      unit.id === unitId &&
      Date.parse(startDate) === Date.parse(start) &&
      Date.parse(endDate) === Date.parse(end),
  );
};

/** Refusals whose reason may be the very booking that was asked for. */
const selfRefusals: (string | undefined)[] = ['previous unpaid booking exists', 'unit already has a booking'];

/** One whose payment was asked of another phone is an earlier booking, which the visitor has to hear of. */
const isPaidAs = (asked: NonNullable<QUVABooking['paymentParams']>, { paymentParams: own }: QUVABooking) =>
  own?.phone_number === asked.phone_number && own?.coupon_code === asked.coupon_code;

export interface SentBooking {
  /** Absent when nothing was booked, as far as anybody knows. */
  booking?: QUVABooking;
  /** The answer was lost and no booking found: it may have been made all the same, and money may be asked for. */
  isUnconfirmed?: boolean;
  /** The back end's own words. */
  message?: string;
}

/**
 * Sends a booking off and finds out what came of it, also when its answer is lost: whoever hears that it failed books and
 * pays once more.
 */
export const sendBooking =
  (request: QUVABookingRequest): StoreTask<Promise<SentBooking>> =>
  async (_dispatch, getState) => {
    const known = listKnownBookings(getState());
    const result = await quvaService.book(request);
    const { isSuccessful, data, message } = result;
    if (isSuccessful && data) return { booking: data };

    // An acceptance that does not say what was booked leaves as much open as no answer.
    if (isSuccessful || isAnswerLost(result)) {
      const booking = await askRepeatedly(
        () => findBooking(request, known),
        (found) => found !== undefined,
      );
      return { booking, isUnconfirmed: !booking };
    }

    // When a connection breaks, browsers send a request a second time by themselves: the first one's booking refuses it.
    const own = selfRefusals.includes(message) ? await findBooking(request, known) : undefined;
    return own && isPaidAs(request.payment_params, own) ? { booking: own } : { message };
  };
