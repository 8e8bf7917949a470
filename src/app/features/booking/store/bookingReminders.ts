import { dayjs } from '@/services/dates';
import { oneSignalService } from '@/services/push';
import { getText } from '@/services/useText';
import type { StoreTask } from '@/store/appStore';
import { QUVAConfigType } from '@/store/config/configTypes';
import type { QUVABooking, QUVANotificationsMap, QUVAReminderNote } from '@/store/quva/bookingRecords';
import { QUVASelectors } from '@/store/quva/quvaSlice';
import { LocalStorage } from '@/store/storage/LocalStorage';
import { inOrder } from '@/store/storage/storageQueue';

import { BookingStatus } from '../services/quvaRecords';
import { getServiceKind, type ReminderMoment } from '../services/serviceKinds';
import { getBookingSection } from './bookingSections';

const reminders = [
  { moment: 'reminder_start', at: 'startDate', field: 'minutes_before_show_booking_reminder_start_notification' },
  { moment: 'will_start', at: 'startDate', field: 'minutes_before_show_booking_will_start_notification' },
  { moment: 'will_end', at: 'endDate', field: 'minutes_before_show_booking_will_end_notification' },
] as const satisfies readonly { moment: ReminderMoment; at: keyof QUVABooking; field: string }[];

const paidStates: string[] = [BookingStatus.PAID, BookingStatus.LOCKED, BookingStatus.STARTED];

const isPaid = ({ state }: QUVABooking): boolean => paidStates.includes(state);

const hasBegun = ({ state, startDate }: QUVABooking): boolean =>
  state === BookingStatus.STARTED || dayjs().isAfter(startDate);

/** Whether a visitor simply stays where they are when one booking ends and the other begins. */
const goesOnFrom = (first: QUVABooking, next: QUVABooking): boolean =>
  first.unit.id === next.unit.id && dayjs(next.startDate).isSame(first.endDate);

/**
 * Bookings and notifications with which the push service did not do what it was asked for. It may be out of reach, or the
 * visitor has not allowed notifications yet: the next start of the app asks again.
 */
const refused = new Set<string>();

/** Gives the notification's id; an empty one when there is nothing to remind of, and none when it was refused. */
const schedule =
  (
    kind: QUVAConfigType,
    booking: QUVABooking,
    { moment, at, field }: (typeof reminders)[number],
  ): StoreTask<Promise<string | undefined>> =>
  async (_dispatch, getState) => {
    const state = getState();
    const minutes = getBookingSection(state, kind)?.notifications?.[field];
    const texts = getServiceKind(kind).reminders?.[moment];
    if (minutes === undefined || minutes === null || !texts) return '';
    const due = dayjs(booking[at]).subtract(minutes, 'minute');
    if (!dayjs().isBefore(due)) return '';

    const result = await oneSignalService.sendNotification(
      getText(state, texts.titleKey),
      getText(state, texts.descriptionKey),
      due.toISOString(),
    );
    const notificationId = result.isSuccessful && result.data?.notificationId;
    if (!notificationId) return undefined;
    await LocalStorage.updateQUVANotificationsMap(kind, (map) => ({ ...map, [notificationId]: booking.uuid }));
    return notificationId;
  };

/** Plans what a booking lacks; one that another goes over into needs no word about its start. */
const scheduleMissing =
  (
    kind: QUVAConfigType,
    booking: QUVABooking,
    { planned }: QUVAReminderNote,
    isContinuation: boolean,
  ): StoreTask<Promise<void>> =>
  async (dispatch) => {
    const isMissing = ({ moment }: (typeof reminders)[number]) =>
      planned[moment] === undefined && (moment === 'will_end' || !isContinuation);
    const plan = async (reminder: (typeof reminders)[number]) => {
      const notificationId = await dispatch(schedule(kind, booking, reminder));
      if (notificationId === undefined) {
        refused.add(booking.uuid);
        return;
      }
      await LocalStorage.updateQUVAReminderNotes((notes) => {
        const note = notes?.[booking.uuid];
        if (!note) return notes;
        return {
          ...notes,
          [booking.uuid]: { ...note, planned: { ...note.planned, [reminder.moment]: notificationId } },
        };
      });
    };
    await Promise.allSettled(reminders.filter(isMissing).map(plan));
  };

/** Takes the reminders that are to go out of a kind's map and calls them off; nobody waits for that. */
const callOff = async (
  kind: QUVAConfigType,
  isConcerned: (bookingUuid: string, notificationId: string) => boolean,
): Promise<void> => {
  let concerned: [notificationId: string, bookingUuid: string][] = [];
  await LocalStorage.updateQUVANotificationsMap(kind, (map) => {
    const entries = Object.entries(map ?? {});
    concerned = entries.filter(([id, uuid]) => !refused.has(id) && isConcerned(uuid, id));
    if (concerned.length === 0) return map;
    const kept = entries.filter((entry) => !concerned.includes(entry));
    return kept.length > 0 ? (Object.fromEntries(kept) as QUVANotificationsMap) : null;
  });
  const cancel = async ([id, uuid]: (typeof concerned)[number]) => {
    const { isSuccessful } = await oneSignalService.cancelNotification(id);
    if (isSuccessful) return;
    refused.add(id);
    await LocalStorage.updateQUVANotificationsMap(kind, (map) => ({ ...map, [id]: uuid }));
  };
  void Promise.all(concerned.map(cancel));
};

/**
 * Keeps in mind that a booking was made on this phone, which is then the one to remind of it. To be called before its
 * payment: whoever closes the app meanwhile is reminded all the same.
 */
export const noteBookingToRemindOf = ({ uuid, endDate }: QUVABooking): Promise<void> =>
  LocalStorage.updateQUVAReminderNotes((notes) => {
    if (notes?.[uuid]) return notes;
    const ahead = Object.entries(notes ?? {}).filter(([, note]) => dayjs().isBefore(note.endDate));
    return { ...Object.fromEntries(ahead), [uuid]: { endDate, planned: {} } };
  });

/**
 * Brings the reminders in line with a visitor's bookings of a service, however those came about: plans them for what was
 * booked on this phone and is paid by now, and calls off what no longer holds. A booking that is missing in the list
 * changes nothing.
 */
export const followBookings =
  (kind: QUVAConfigType, bookings: readonly QUVABooking[]): StoreTask<Promise<void>> =>
  async (dispatch) => {
    const ahead = bookings.filter(({ endDate }) => dayjs().isBefore(endDate));
    if (ahead.length === 0) return;
    // One after another, or two loads would both plan the same.
    await inOrder('booking reminders', async () => {
      const canceled = ahead.filter(({ state }) => state === BookingStatus.CANCELED);
      const paid = ahead.filter(isPaid);
      const begun = paid.filter(hasBegun);
      const continued = begun.filter((first) => paid.some((next) => goesOnFrom(first, next)));
      const continuations = paid.filter((next) => begun.some((first) => goesOnFrom(first, next)));

      const notes = (await LocalStorage.getQUVAReminderNotes()) ?? {};
      const needless = new Set([...canceled, ...continued].map(({ uuid }) => uuid));
      const needlessStarts = continuations.flatMap(({ uuid }) => {
        const { reminder_start, will_start } = notes[uuid]?.planned ?? {};
        return [reminder_start, will_start];
      });
      await callOff(kind, (uuid, id) => needless.has(uuid) || needlessStarts.includes(id));
      // Whoever cancels the next booking has to hear of the first one's end after all.
      const awaited = continued.filter(({ uuid }) => notes[uuid]?.planned.will_end !== undefined);
      for (const { uuid } of awaited) {
        await LocalStorage.updateQUVAReminderNotes((known) => {
          const note = known?.[uuid];
          return note ? { ...known, [uuid]: { ...note, planned: { ...note.planned, will_end: undefined } } } : known;
        });
      }

      for (const booking of paid) {
        const note = notes[booking.uuid];
        if (!note || needless.has(booking.uuid) || refused.has(booking.uuid)) continue;
        await dispatch(scheduleMissing(kind, booking, note, continuations.includes(booking)));
      }
    });
  };

/**
 * Plans a push before the start and the end of a booking that has just been paid, as far as the centre wishes it and the
 * time is still ahead. The push service sends them even when the app is closed, so the device remembers which belong to
 * which booking.
 */
export const scheduleQUVABookingNotifications =
  (kind: QUVAConfigType, booking: QUVABooking): StoreTask<Promise<void>> =>
  async (dispatch, getState) => {
    await noteBookingToRemindOf(booking);
    const others = (QUVASelectors.quvaVisitorReservations(getState(), kind) ?? []).filter(
      ({ uuid }) => uuid !== booking.uuid,
    );
    // What the booking was told with may be from before its payment.
    await dispatch(followBookings(kind, [...others, { ...booking, state: BookingStatus.PAID }]));
  };

export const cancelQUVABookingNotification =
  (kind: QUVAConfigType, bookingUuid: string): StoreTask<Promise<void>> =>
  () =>
    callOff(kind, (uuid) => uuid === bookingUuid);

/** Every reminder of every service. Does not wait for its work. */
export const cancelQUVABookingNotifications = (): StoreTask<void> => () => {
  for (const kind of Object.values(QUVAConfigType)) void callOff(kind, () => true);
};
