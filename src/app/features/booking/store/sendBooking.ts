import { isAnswerLost } from '@/services/apiResponse';
import { askRepeatedly } from '@/services/askRepeatedly';
import type { RootState, StoreTask } from '@/store/appStore';
import { QUVAConfigType } from '@/store/config/configTypes';
import type { QUVABooking } from '@/store/quva/bookingRecords';
import { QUVASelectors } from '@/store/quva/quvaSlice';

import { BookingStatus, type QUVABookingRequest } from '../services/quvaRecords';
import { quvaService } from '../services/quvaService';
import { getServiceGroup } from '../services/serviceGroups';
import { getBookingSection } from './bookingSections';
import { isOfService } from './fetchQUVAVisitorReservations';
import { isPaid } from './readBookingPayment';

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
  isMeant: (booking: QUVABooking) => boolean,
): Promise<QUVABooking | undefined> => {
  const { isSuccessful, data } = await quvaService.fetchVisitorReservations(visitorId);
  if (!isSuccessful) return undefined;
  return data?.find(
    (booking) =>
      booking.state !== BookingStatus.CANCELED &&
      booking.unit.id === unitId &&
      Date.parse(booking.startDate) === Date.parse(start) &&
      Date.parse(booking.endDate) === Date.parse(end) &&
      isMeant(booking),
  );
};

const unitTaken = 'unit already has a booking';

/** Refusals whose reason may be the very booking that was asked for. */
const selfRefusals: (string | undefined)[] = ['previous unpaid booking exists', unitTaken];

/** One that was to be paid otherwise, or has no such invoice, is an earlier booking, which the visitor has to hear of. */
const isAskedAlike = (
  { payment_params: asked, invoice_vat_number: taxNumber }: QUVABookingRequest,
  { paymentParams, invoiceVat }: QUVABooking,
) => {
  const { phone_number: phoneNumber, coupon_code: couponCode }: NonNullable<QUVABooking['paymentParams']> = asked;
  return (
    paymentParams?.phone_number === phoneNumber &&
    paymentParams?.coupon_code === couponCode &&
    (taxNumber === undefined || invoiceVat === taxNumber)
  );
};

/** Whether a visitor may want a second place at the same hour, which the first one must not pass for. */
const hasSeveralPlaces = (state: RootState, booking: QUVABooking) =>
  Object.values(QUVAConfigType).some(
    (kind) =>
      ['workshop', 'event'].includes(getServiceGroup(kind) ?? '') &&
      isOfService(booking, getBookingSection(state, kind)?.quva_service_id),
  );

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
    const isNew = ({ uuid }: QUVABooking) => !known.has(uuid);
    const result = await quvaService.book(request);
    const { isSuccessful, data, message } = result;
    if (isSuccessful && data) return { booking: data };

    // An acceptance that does not say what was booked leaves as much open as no answer.
    if (isSuccessful || isAnswerLost(result)) {
      const booking = await askRepeatedly(
        () => findBooking(request, isNew),
        (found) => found !== undefined,
      );
      return { booking, isUnconfirmed: !booking };
    }

    if (!selfRefusals.includes(message)) return { message };
    // When a connection breaks, browsers send a request a second time by themselves: the first one's booking refuses it.
    // So does one whose answer was lost, and which may be paid and known by now.
    const own = await findBooking(
      request,
      (booking) =>
        (isNew(booking) && isAskedAlike(request, booking)) ||
        (message === unitTaken && isPaid(booking) && !hasSeveralPlaces(getState(), booking)),
    );
    return own ? { booking: own } : { message };
  };
