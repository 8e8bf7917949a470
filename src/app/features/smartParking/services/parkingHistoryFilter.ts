import { dayjs, ISO8601_COMPLETE_DATE_FORMAT, ISO8601_COMPLETE_DATE_LOCAL_1_FORMAT } from '@/services/dates';
import { ParkingSessionState, PaymentState, type ProfileType } from '@/store/quva/paymentTypes';
import type { ParkingSession } from '@/store/smartParking/parkingRecords';

/** What the visitor wants to see of the stays that are over. An empty field lets all pass. */
export interface ParkingHistoryFilter {
  /** Plate numbers */
  vehicles: string[];
  /** DD/MM/YYYY */
  start_date: string;
  end_date: string;
  profiles: `${ProfileType}`[];
  /** The chip that is pressed */
  state?: `${PaymentState}`;
}

export const emptyFilter: ParkingHistoryFilter = { vehicles: [], start_date: '', end_date: '', profiles: [] };

/** Whether the sheet's own fields hold anything; a chip shows by itself. */
export const hasFilterFields = ({ vehicles, start_date, end_date, profiles }: ParkingHistoryFilter): boolean =>
  start_date !== '' || end_date !== '' || vehicles.length > 0 || profiles.length > 0;

/** The day that a time names, as a text that sorts. */
const dayOf = (time?: string): string => (time ?? '').split('T')[0] ?? '';

const toSortable = (date: string): string =>
  dayjs(date, ISO8601_COMPLETE_DATE_LOCAL_1_FORMAT).format(ISO8601_COMPLETE_DATE_FORMAT);

const unpaid: string[] = [PaymentState.PENDING, PaymentState.FAILED];

const passesChip = ({ payment, state }: ParkingSession, chip: string): boolean => {
  // What cost nothing counts as paid; what is still to be charged may end in any way.
  if (!payment || payment.state === PaymentState.FREE) {
    return state !== ParkingSessionState.FINNISHED || chip === PaymentState.PAID;
  }
  return chip === PaymentState.PENDING ? unpaid.includes(payment.state) : payment.state === chip;
};

export const filterParkingTransactions = (
  sessions: ParkingSession[],
  filter: ParkingHistoryFilter | undefined,
): ParkingSession[] => {
  if (!filter) return sessions;
  const { vehicles, start_date: start, end_date: end, profiles, state } = filter;
  return sessions.filter(
    (session) =>
      (!vehicles.length || vehicles.includes(session.licensePlate ?? '')) &&
      (!end || dayOf(session.endedAt) <= toSortable(end)) &&
      (!start || dayOf(session.startedAt) >= toSortable(start)) &&
      (!profiles.length || profiles.some((profile) => profile === session.billingProfile?.profileType)) &&
      (!state || passesChip(session, state)),
  );
};

/** Presses a chip; pressed again, it lets go. */
export const filterParkingByPaymentState = (
  filter: ParkingHistoryFilter = emptyFilter,
  state: `${PaymentState}`,
): ParkingHistoryFilter => ({ ...filter, state: filter.state === state ? undefined : state });
