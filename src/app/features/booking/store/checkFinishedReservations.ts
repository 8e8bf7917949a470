import { feedbackAddressKeys } from '@/notices/feedbackAddressKeys';
import { dayjs } from '@/services/dates';
import { paymentsUnderWay } from '@/services/paymentsUnderWay';
import { isSameId } from '@/services/texts';
import { getText } from '@/services/useText';
import type { RootState, StoreTask } from '@/store/appStore';
import { BaseModalActions } from '@/store/baseModal/baseModalSlice';
import { QUVAConfigType } from '@/store/config/configTypes';
import type { AskedReservation, QUVABooking } from '@/store/quva/bookingRecords';
import { LocalStorage } from '@/store/storage/LocalStorage';
import { UserSelectors } from '@/store/user/userSlice';

import { BookingStatus } from '../services/quvaRecords';
import { getBookingSection } from './bookingSections';

const MINUTE = 60_000;
const DAY = 24 * 60 * MINUTE;

/** A visitor is asked for a while after a service has ended; both bounds are open. */
const isBetween = (date: string, opensAfter: number, closesAfter: number): boolean => {
  const passed = Date.now() - dayjs(date).valueOf();
  return passed > opensAfter && passed < closesAfter;
};

type UpdateAsked = typeof LocalStorage.updateFinishedReservationsAsked;

/**
 * Writes down which of these bookings the visitor is now asked about and tells how many: the first one on a device that
 * has never asked, else all that are new.
 */
const recordAsked = async (update: UpdateAsked, bookings: QUVABooking[]): Promise<number> => {
  let count = 0;
  await update((list) => {
    const asked: AskedReservation[] = Array.isArray(list) ? list : [];
    const isNew = ({ uuid }: QUVABooking) => !asked.some((entry) => entry.uuid === uuid);
    const added = asked.length > 0 ? bookings.filter(isNew) : bookings.slice(0, 1);
    count = added.length;
    return count > 0 ? [...asked, ...added.map(({ uuid }) => ({ uuid }))] : list;
  });
  return count;
};

interface DatedEntry {
  date: string;
  asked: boolean;
  userId?: string | number;
}

/** The same for what the device itself remembers of a visitor: marks the first entry that is due. */
const recordFirstDue = async <Entry extends DatedEntry>(
  update: (change: (list: Entry[] | null) => Entry[] | null) => Promise<void>,
  userId?: string,
): Promise<boolean> => {
  let isDue = false;
  await update((list) => {
    if (!Array.isArray(list)) return list;
    const due = list.find(
      (entry) => entry.asked === false && isSameId(entry.userId, userId) && isBetween(entry.date, DAY, 7 * DAY),
    );
    isDue = due !== undefined;
    return due ? list.map((entry) => (entry === due ? { ...entry, asked: true } : entry)) : list;
  });
  return isDue;
};

const hasFeedbackForm = (state: RootState, kind: keyof typeof feedbackAddressKeys): boolean => {
  const key = feedbackAddressKeys[kind];
  return key !== undefined && getText(state, key) !== '';
};

const askAboutBooking =
  (finished: QUVABooking[]): StoreTask<Promise<boolean>> =>
  async (dispatch, getState) => {
    for (const kind of Object.values(QUVAConfigType)) {
      const serviceId = getBookingSection(getState(), kind)?.quva_service_id;
      const due = finished.filter(
        ({ endDate, unit }) => unit.zone.service.id === serviceId && isBetween(endDate, 15 * MINUTE, 7 * DAY),
      );
      if (serviceId === undefined || due.length === 0 || !hasFeedbackForm(getState(), kind)) continue;
      if ((await recordAsked(LocalStorage.updateFinishedReservationsFeedbackAsked, due)) > 0) {
        dispatch(BaseModalActions.showFeedbackModal({ quvaConfigType: kind }));
        return true;
      }
    }
    return false;
  };

const askAboutEntry =
  (quvaConfigType: 'CAR_LOCATION' | 'BABY_STROLLER', recordDue: () => Promise<boolean>): StoreTask<Promise<boolean>> =>
  async (dispatch, getState) => {
    if (!hasFeedbackForm(getState(), quvaConfigType) || !(await recordDue())) return false;
    dispatch(BaseModalActions.showFeedbackModal({ quvaConfigType }));
    return true;
  };

const inviteToRegisterInvoice =
  (finished: QUVABooking[]): StoreTask<Promise<void>> =>
  async (dispatch) => {
    const due = finished.filter(({ endDate }) => isBetween(endDate, 2 * MINUTE, DAY));
    if (due.length > 0 && (await recordAsked(LocalStorage.updateFinishedReservationsAsked, due)) > 0) {
      dispatch(BaseModalActions.showInvoiceRegistrationModal());
    }
  };

/**
 * After a service has ended the visitor may be asked how it was, or to register the invoice: one thing at a time, and not
 * while they pay for something. The next load of the bookings asks then.
 */
export const checkFinishedReservations =
  (bookings: QUVABooking[]): StoreTask<Promise<void>> =>
  async (dispatch, getState) => {
    if (paymentsUnderWay.areThere()) return;
    const finished = bookings.filter(({ state }) => state === BookingStatus.FINISHED);
    const userId = UserSelectors.user(getState())?.id;
    if (await dispatch(askAboutBooking(finished))) return;
    const recordCar = () => recordFirstDue(LocalStorage.updateCarLocationsStartDate, userId);
    if (await dispatch(askAboutEntry('CAR_LOCATION', recordCar))) return;
    const recordStroller = () => recordFirstDue(LocalStorage.updateBabyStrollersDate, userId);
    if (await dispatch(askAboutEntry('BABY_STROLLER', recordStroller))) return;
    await dispatch(inviteToRegisterInvoice(finished));
  };
