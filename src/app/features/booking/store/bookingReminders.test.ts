import { waitFor } from '@testing-library/react-native';

import { configureBookings } from '~/src/testing/bookings';
import { wire } from '~/src/testing/wire';
import { push } from '@/platform/push';
import { appStore } from '@/store/appStore';
import { QUVAConfigType as Kind } from '@/store/config/configTypes';
import type { QUVABooking } from '@/store/quva/bookingRecords';
import { LocalStorage } from '@/store/storage/LocalStorage';

import {
  cancelQUVABookingNotification,
  cancelQUVABookingNotifications,
  scheduleQUVABookingNotifications,
} from './bookingReminders';

const { dispatch } = appStore;
const notifications = {
  minutes_before_show_booking_reminder_start_notification: 1440,
  minutes_before_show_booking_will_start_notification: 15,
  minutes_before_show_booking_will_end_notification: 10,
};
const inHours = (hours: number) => new Date(Date.now() + hours * 3_600_000).toISOString();
const booking = (uuid: string, from = 2) =>
  ({ uuid, startDate: inHours(from), endDate: inHours(from + 1) }) as QUVABooking;

let lastId = 0;

beforeEach(async () => {
  jest.spyOn(push, 'getDeviceId').mockResolvedValue('device');
  configureBookings({
    parking_spot: { notifications },
    obru: { notifications },
    personal_shopper: { workshops: { notifications } },
    translations: { quva_personal_shopper_booking_reminder_start_notification_title_label: 'Soon' },
  });
  wire.on('POST', '/notifications', () => ({ body: { id: `n${(lastId += 1)}` } }));
  wire.on('DELETE', /notifications/, { body: {} });
  for (const kind of Object.values(Kind)) await LocalStorage.removeQUVANotificationsMap(kind);
});

const planned = () =>
  wire
    .requests('/notifications')
    .map(({ body }) => body as Record<string, any>)
    .sort((one, other) => one.send_after.localeCompare(other.send_after));

it('plans what is still ahead and remembers whose it is', async () => {
  const soon = booking('b1');
  await dispatch(scheduleQUVABookingNotifications(Kind.PARKING_SPOT, soon));
  const before = (date: string, minutes: number) => new Date(Date.parse(date) - minutes * 60_000).toISOString();
  expect(planned().map(({ send_after }) => send_after)).toEqual([before(soon.startDate, 15), before(soon.endDate, 10)]);
  expect(Object.values((await LocalStorage.getQUVANotificationsMap(Kind.PARKING_SPOT)) ?? {})).toEqual(['b1', 'b1']);
});

it('three answers at once lose none, and a workshop borrows a title', async () => {
  await dispatch(scheduleQUVABookingNotifications(Kind.PERSONAL_SHOPPER_WORKSHOPS, booking('b1', 48)));
  expect(planned().map(({ headings }) => headings.en)).toEqual(['Soon', 'Soon', '']);
  const map = await LocalStorage.getQUVANotificationsMap(Kind.PERSONAL_SHOPPER_WORKSHOPS);
  expect(Object.keys(map ?? {})).toHaveLength(3);
});

it('a service without texts or times reminds of nothing', async () => {
  await dispatch(scheduleQUVABookingNotifications(Kind.OBRU, booking('b1', 48)));
  await dispatch(scheduleQUVABookingNotifications(Kind.MEETING_PODS, booking('b1', 48)));
  expect(wire.requests()).toEqual([]);
});

it('a canceled booking takes its own reminders along, and the last one the map', async () => {
  await LocalStorage.storeQUVANotificationsMap(Kind.PARKING_SPOT, { a: 'b1', b: 'b2', c: 'b1' });
  await dispatch(cancelQUVABookingNotification(Kind.PARKING_SPOT, 'b1'));
  await expect(LocalStorage.getQUVANotificationsMap(Kind.PARKING_SPOT)).resolves.toEqual({ b: 'b2' });
  await dispatch(cancelQUVABookingNotification(Kind.PARKING_SPOT, 'b3'));
  await dispatch(cancelQUVABookingNotification(Kind.PARKING_SPOT, 'b2'));
  await expect(LocalStorage.getQUVANotificationsMap(Kind.PARKING_SPOT)).resolves.toBeNull();
  const called = () => wire.requests().map(({ method, path }) => `${method} ${path}`);
  await waitFor(() => expect(called()).toEqual(['a', 'c', 'b'].map((id) => `DELETE /notifications/${id}`)));
});

it('all reminders of all services can be called off at once', async () => {
  await LocalStorage.storeQUVANotificationsMap(Kind.PARKING_SPOT, { a: 'b1' });
  await LocalStorage.storeQUVANotificationsMap(Kind.CO_WORKING, { b: 'b2' });
  dispatch(cancelQUVABookingNotifications());
  await waitFor(() => expect(wire.requests()).toHaveLength(2));
  await expect(LocalStorage.getQUVANotificationsMap(Kind.CO_WORKING)).resolves.toBeNull();
});
