import { underLoading } from '@/notices/underLoading';
import { getText } from '@/services/useText';
import type { StoreTask } from '@/store/appStore';
import { QUVAActions, QUVASelectors } from '@/store/quva/quvaSlice';
import { LocalStorage } from '@/store/storage/LocalStorage';
import { UserSelectors } from '@/store/user/userSlice';

import type { QUVABookingRequest } from '../services/quvaRecords';
import { noteBookingToRemindOf } from './bookingReminders';
import { quvaThunks } from './quvaThunks';
import { type SentBooking, sendBooking } from './sendBooking';

const closedKey = 'quva_booking_outside_working_hours_error_dialog_description_label';

/** What to tell a visitor whose booking was refused, by the back end's reason. */
const refusalKeys: Partial<Record<string, string>> = {
  'outside of working hours': closedKey,
  'outside of working hours exception': closedKey,
  'previous unpaid booking exists': 'quva_booking_previous_unpaid_booking_exists_error_dialog_description_label',
  'unit already has a booking': 'quva_booking_previous_unit_already_has_booking_error_dialog_description_label',
};

/** A text that is left empty is not sent. */
export const defaultValueToStringOrUndefined = (value: string): string | undefined => value.trim() || undefined;

interface Outcome extends SentBooking {
  errorText?: string;
}

/** Books for the visitor who is signed in, under the app's loading overlay, and remembers who booked. */
export const bookUnit =
  (request: Omit<QUVABookingRequest, 'visitor_uuid'>, wantsNewsletter = false): StoreTask<Promise<Outcome>> =>
  (dispatch) =>
    dispatch(
      underLoading(async (_dispatch, getState) => {
        const fail = (message?: string): Outcome => ({
          message,
          errorText: getText(getState(), refusalKeys[message ?? ''] ?? 'generic_error_dialog_description_label'),
        });
        // The record comes with the account; without it a payment would be asked for that nobody can be shown.
        if (!QUVASelectors.visitor(getState())) await dispatch(quvaThunks.fetchVisitor(UserSelectors.user(getState())));
        const known = QUVASelectors.visitor(getState());
        if (!known) return fail();

        const ownRequest = { visitor_uuid: known.uuid, ...request };
        const { booking, isUnconfirmed, message } = await dispatch(sendBooking(ownRequest));
        const visitor = wantsNewsletter ? { ...known, newsletter: true } : known;
        if (!booking) {
          if (wantsNewsletter) dispatch(QUVAActions.setVisitor(visitor));
          return { ...fail(message), isUnconfirmed };
        }
        void LocalStorage.storeQUVALastBookingVisitorData(visitor);
        await noteBookingToRemindOf(booking);
        // A new record of the same visitor: whoever follows it loads the bookings anew.
        dispatch(QUVAActions.setVisitor({ ...visitor }));
        return { booking };
      }),
    );

/** The invoice of this booking, ready to be filled in next time. */
export const storeInvoiceData = (request: Partial<QUVABookingRequest>): void => {
  void LocalStorage.storeQUVAInvoiceData({
    name: request.invoice_name ?? '',
    vat: request.invoice_vat_number ?? '',
    address: request.invoice_address ?? '',
    postalCode: request.invoice_postal_code ?? '',
    city: request.invoice_locality ?? '',
    country: request.invoice_country_code ?? '',
  });
};
