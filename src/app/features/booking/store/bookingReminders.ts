import { dayjs } from '@/services/dates';
import { oneSignalService } from '@/services/push';
import { getText } from '@/services/useText';
import type { StoreTask } from '@/store/appStore';
import { QUVAConfigType } from '@/store/config/configTypes';
import type { QUVABooking, QUVANotificationsMap } from '@/store/quva/bookingRecords';
import { LocalStorage } from '@/store/storage/LocalStorage';

import { getServiceKind, type ReminderMoment } from '../services/serviceKinds';
import { getBookingSection } from './bookingSections';

const reminders = [
  { moment: 'reminder_start', at: 'startDate', field: 'minutes_before_show_booking_reminder_start_notification' },
  { moment: 'will_start', at: 'startDate', field: 'minutes_before_show_booking_will_start_notification' },
  { moment: 'will_end', at: 'endDate', field: 'minutes_before_show_booking_will_end_notification' },
] as const satisfies readonly { moment: ReminderMoment; at: keyof QUVABooking; field: string }[];

const schedule =
  (
    kind: QUVAConfigType,
    booking: QUVABooking,
    { moment, at, field }: (typeof reminders)[number],
  ): StoreTask<Promise<void>> =>
  async (_dispatch, getState) => {
    const state = getState();
    const minutes = getBookingSection(state, kind)?.notifications?.[field];
    const texts = getServiceKind(kind).reminders?.[moment];
    if (minutes === undefined || minutes === null || !texts) return;
    const due = dayjs(booking[at]).subtract(minutes, 'minute');
    if (!dayjs().isBefore(due)) return;

    const result = await oneSignalService.sendNotification(
      getText(state, texts.titleKey),
      getText(state, texts.descriptionKey),
      due.toISOString(),
    );
    const notificationId = result.isSuccessful && result.data?.notificationId;
    if (!notificationId) return;
    await LocalStorage.updateQUVANotificationsMap(kind, (map) => ({ ...map, [notificationId]: booking.uuid }));
  };

/**
 * Plans a push before the start and the end of a booking, as far as the centre wishes it and the time is still ahead. The
 * push service sends them even when the app is closed, so the device remembers which belong to which booking.
 */
export const scheduleQUVABookingNotifications =
  (kind: QUVAConfigType, booking: QUVABooking): StoreTask<Promise<void>> =>
  async (dispatch) => {
    await Promise.allSettled(reminders.map((reminder) => dispatch(schedule(kind, booking, reminder))));
  };

/** Takes the reminders that are to go out of a kind's map and calls them off; nobody waits for that. */
const callOff = async (kind: QUVAConfigType, isConcerned: (bookingUuid: string) => boolean): Promise<void> => {
  let notificationIds: string[] = [];
  await LocalStorage.updateQUVANotificationsMap(kind, (map) => {
    const entries = Object.entries(map ?? {});
    const kept = entries.filter(([, uuid]) => !isConcerned(uuid));
    notificationIds = entries.filter(([, uuid]) => isConcerned(uuid)).map(([id]) => id);
    if (notificationIds.length === 0) return map;
    return kept.length > 0 ? (Object.fromEntries(kept) as QUVANotificationsMap) : null;
  });
  for (const id of notificationIds) void oneSignalService.cancelNotification(id);
};

export const cancelQUVABookingNotification =
  (kind: QUVAConfigType, bookingUuid: string): StoreTask<Promise<void>> =>
  () =>
    callOff(kind, (uuid) => uuid === bookingUuid);

/** Every reminder of every service. Does not wait for its work. */
export const cancelQUVABookingNotifications = (): StoreTask<void> => () => {
  for (const kind of Object.values(QUVAConfigType)) void callOff(kind, () => true);
};
