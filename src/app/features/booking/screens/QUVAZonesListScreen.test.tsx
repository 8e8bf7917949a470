/*
 * Tests the list of workshops against scripted answers on the wire, from zones through units and
 * days to free slots. The shared setup describes a working service, and individual tests then
 * script failing answers for some paths before opening the screen.
 */
import { fireEvent, screen, waitFor } from '@testing-library/react-native';

import { configureBookings, unitDTO, zoneDTO } from '~/src/testing/bookings';
import { openScreen } from '~/src/testing/openScreen';
import { accepted } from '~/src/testing/parking';
import { wire } from '~/src/testing/wire';
import { navigateQUVAZonesList } from '@/navigation/navigate';
import { navigationService } from '@/navigation/navigationService';
import { QUVAConfigType as Kind } from '@/store/config/configTypes';

import QUVAZonesListScreen from './QUVAZonesListScreen';

/**
 * The same id appears in the configuration, the zone and the units; it is what ties them together.
 */
const service = { id: 40 };
/**
 * Two of the four should be listed: the third is out of service and the fourth is inactive.
 */
const units = [
  unitDTO(1, { name: 'Clay', service }),
  unitDTO(2, { name: 'Bread', service }),
  unitDTO(3, { name: 'Closed', service, in_service: false }),
  unitDTO(4, { name: 'Given up', service, status: 'inactive' }),
];
const texts = {
  no_internet_placeholder_button: 'Try again',
  quva_personal_shopper_workshop_form_screen_available_bookings: '{available_bookings} places',
  quva_personal_shopper_workshop_form_screen_unavailable_bookings: 'Full',
};
/**
 * The lists differ on purpose: 4 May has slots but none free, so mixing up the two would show.
 */
const days = { free: ['2026-05-06'], all: ['2026-05-04', '2026-05-06'] };

beforeEach(() => {
  configureBookings({
    translations: texts,
    obru: { quva_service_id: 40, booking_zones: { show_unavailable_units: true } } as never,
    personal_shopper: { max_date: '2026-12-31' } as never,
  });
  wire.on('GET', '/fetch_service_zones/40', accepted([zoneDTO(11, service)]));
  wire.on('GET', '/fetch_zone_units/11', accepted(units));
  // Unit 1 gets the list that matches the asked availability; for any other unit the call fails,
  // which is how 'Bread' ends up without known days.
  wire.on('GET', '/fetch_dates_with_slots/11', ({ query }) =>
    query.unit_id === '1' ? accepted(query.availability_type === 'free' ? days.free : days.all) : { status: 500 },
  );
  wire.on(
    'GET',
    '/fetch_unit_free_slots/1',
    accepted([{ slot_start: '10:00:00', duration: 60, available_bookings: 3 }]),
  );
});

const open = () =>
  openScreen({ QUVAZonesList: QUVAZonesListScreen }, () => navigateQUVAZonesList({ quvaConfigType: Kind.OBRU }));

it('lists the workshops in service with their places, and books one with its own days', async () => {
  await open();
  await waitFor(() => expect(screen.getByText('Clay')).toBeTruthy());
  // Nobody knows when there is bread, which is no reason to hide it.
  expect(screen.getAllByText(/Clay|Bread|Closed|Given up|places|Full/).map(({ props }) => props.children)).toEqual([
    'Clay',
    '3 places',
    'Bread',
    'Full',
  ]);
  // One request in all: 6 May is the only free day, so slots are asked for neither on 4 May nor
  // for the unit whose days failed.
  expect(wire.requests('/fetch_unit_free_slots/1').map(({ query }) => query.ask_date)).toEqual(days.free);

  await fireEvent.press(screen.getByText('Clay'));
  // Both day lists arrive as two entries, with ids 0 and 1, that hold the same dates of the
  // pressed workshop.
  expect(navigationService.getCurrentRoute()).toMatchObject({
    name: 'QUVABookingZones',
    params: {
      unit: { id: 1 },
      unitsFreeDays: [0, 1].map((id) => ({ id, dates: days.free })),
      unitsAllDays: [0, 1].map((id) => ({ id, dates: days.all })),
    },
  });
});

it('a workshop with free places shows them although its calls fail once', async () => {
  const slots = accepted([{ slot_start: '10:00:00', duration: 60, available_bookings: 3 }]);
  wire.on('GET', '/fetch_zone_units/11', accepted(units.slice(0, 1)));
  // The free days and all days are separate calls on this path, so two failures are scripted
  // before the days come through.
  wire.on('GET', '/fetch_dates_with_slots/11', { status: 502 }, { none: true }, accepted(days.free));
  wire.on('GET', '/fetch_unit_free_slots/1', { none: true }, slots);
  await open();
  // Waits for the text to turn up, since the places appear only after the failed calls have been
  // repeated.
  expect(await screen.findByText('3 places')).toBeTruthy();
});

it('a list that could not be loaded is no empty one: it can be asked for again', async () => {
  // The first load fails and the second succeeds, so 'Clay' can appear only if pressing the button
  // really asks again.
  wire.on('GET', '/fetch_zone_units/11', { status: 500 }, accepted(units));
  await open();
  await fireEvent.press(await screen.findByText('Try again'));
  await waitFor(() => expect(screen.getByText('Clay')).toBeTruthy());
});
