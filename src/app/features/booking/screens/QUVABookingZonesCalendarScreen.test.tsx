/*
 * Walks the older day view from opening to the booking form, with the clock held at 20:00 UTC on 4
 * May 2026 and two free slots on 5 May. The fake clock, the configuration and the wire's answer
 * must be in place before the screen opens, because the screen reads them from then on.
 */
import { act, fireEvent, screen } from '@testing-library/react-native';

import { configureBookings, unitDTO } from '~/src/testing/bookings';
import { openScreen } from '~/src/testing/openScreen';
import { accepted } from '~/src/testing/parking';
import { wire } from '~/src/testing/wire';
import { navigateQUVABookingZonesCalendar } from '@/navigation/navigate';
import { navigationService } from '@/navigation/navigationService';
import { QUVAConfigType } from '@/store/config/configTypes';

import { mapUnitResponse } from '../services/quvaMappers';
import QUVABookingZonesCalendarScreen from './QUVABookingZonesCalendarScreen';

// Runs after a failed assertion too, so the fake clock cannot leak into a later test.
afterEach(() => jest.useRealTimers());

it('in the evening the next morning can still be chosen, and leads to the form', async () => {
  jest.useFakeTimers({ now: Date.parse('2026-05-04T20:00:00Z') });
  configureBookings({
    translations: { quva_booking_zones_calendar_screen_next_button: 'Next' },
    personal_shopper: { image_query: { quva_service_id: 1, booking_zones_calendar: { show_slot_minutes: true } } },
  });
  const slot = (start: string) => ({ slot_start: start, duration: 60, available_bookings: 1 });
  wire.on('GET', '/fetch_unit_free_slots/1', accepted([slot('09:30:00'), slot('11:00:00')]));
  const unit = { ...mapUnitResponse(unitDTO(1) as never), name: 'Ana' };
  await openScreen({ QUVABookingZonesCalendar: QUVABookingZonesCalendarScreen }, () =>
    navigateQUVABookingZonesCalendar({
      quvaConfigType: QUVAConfigType.PERSONAL_SHOPPER_IMAGE_QUERY,
      date: '2026-05-05',
      units: [unit],
    }),
  );
  // Nothing on the fake clock moves by itself; each call runs 500 ms of timers and lets the
  // resulting state updates render.
  const settle = () => act(async () => jest.advanceTimersByTimeAsync(500));
  await settle();
  expect(screen.getByDisplayValue('05/05/2026')).toBeTruthy();
  expect(screen.queryByText('Next')).toBeNull();

  await fireEvent.press(screen.getByText('Ana'));
  await settle();
  expect(wire.requests('/fetch_unit_free_slots/1')[0]?.query).toEqual({ ask_date: '2026-05-05' });
  // The hour is left open, and of the two starts the half-hour one fits, not 11:00.
  await fireEvent.press(screen.getByText(/h30$/));
  await fireEvent.press(screen.getByText('Next'));
  await settle();
  // The start at 09:30 plus its 60 minutes gives an end at 10:30, both on the picked day in UTC.
  expect(navigationService.getCurrentRoute()).toMatchObject({
    name: 'QUVABookingForm',
    params: { startTime: '2026-05-05T09:30:00.000Z', endTime: '2026-05-05T10:30:00.000Z', unit: { id: 1 } },
  });
});
