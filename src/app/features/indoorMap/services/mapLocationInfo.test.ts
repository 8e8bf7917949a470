/*
 * Checks the two lines told about a place on the map: where it is, and whether it is open.
 * Positions are tried with shapes, points, both and neither. Opening hours are tried to the second
 * around their limits, at a fixed time on a Tuesday that is passed in, so the real clock plays no
 * part.
 */
import type { MapFloor, MapLocation } from '@/platform/indoorMap/mapRecords';
import { setDateLocale } from '@/services/dates';

import { getSdkV4MapLocationPositions, getSdkV4MapTenantOpeningHoursInfo } from './mapLocationInfo';

const maps = [
  { id: '0', name: 'Piso 0', elevation: 0 },
  { id: '1', name: 'Piso 1', elevation: 1 },
];
/**
 * Makes one spot per id, with no more of its floor than the id by which the name is looked up.
 */
const on = (...ids: string[]) => ids.map((id) => ({ id: `on-${id}`, map: { id } as MapFloor }));

it.each<[string, string, Pick<MapLocation, 'polygons' | 'nodes'>]>([
  ['Piso 1', 'one shape, whatever points there are', { polygons: on('1'), nodes: on('0', '0', '0') }],
  ['2 places, {locations}', 'several shapes', { polygons: on('0', '1') }],
  ['Piso 0', 'one point', { polygons: [], nodes: on('0') }],
  ['3 places, {locations}', 'several points', { nodes: on('0', '0', '1') }],
  ['', 'a floor that there is not', { polygons: on('9') }],
  ['', 'neither shapes nor points', {}],
])('says "%s" for %s', (expected, _what, location) => {
  // The placeholder stands twice in the template, and the expected texts show that just the first
  // one is filled.
  expect(getSdkV4MapLocationPositions('{locations} places, {locations}', location, maps)).toBe(expected);
});

// 2031-03-04 is a Tuesday.
const at = (time: string) => new Date(`2031-03-04T${time}`).getTime();
const day = { dayOfWeek: ['Monday', 'Tuesday'], opens: '10:00', closes: '22:00' };
/**
 * Closing before opening means the next day: 02:00 counts as 26:00, so 23:30 is still open.
 */
const late = { ...day, closes: '02:00' };

// Both limits belong to the opening hours: 22:00:00 is open, one second later is closed. Weekdays
// may come as a list or as one string.
it.each([
  ['09:59:59', 'closed', [day]],
  ['10:00:00', 'open', [day]],
  ['22:00:00', 'open', [day]],
  ['22:00:01', 'closed', [day]],
  ['23:30:00', 'open', [late]],
  // Only the entry of the day itself counts.
  ['01:00:00', 'closed', [late]],
  ['11:00:00', 'closed', [{ ...day, opens: '12:00' }, day]],
  ['11:00:00', 'closed', [{ ...day, dayOfWeek: 'Wednesday' }]],
  ['11:00:00', 'open', [{ ...day, dayOfWeek: 'Monday, Tuesday' }]],
  ['11:00:00', 'closed', undefined],
])('at %s a store is %s', (time, expected, operationHours) => {
  // With Portuguese dates the rows pass only if the weekday is still looked up by its English
  // name.
  setDateLocale('pt');
  expect(getSdkV4MapTenantOpeningHoursInfo('open', 'closed', { operationHours }, at(time))).toBe(expected);
});
