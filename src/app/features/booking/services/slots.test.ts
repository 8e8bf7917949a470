/*
 * Pins down how a slot's clock time in UTC becomes a moment on a given day, which slots are still
 * offered, when two count as one, and how a start is written.
 */
import { fromDay } from './bookingTimes';
import { formatUtcSlotTime, getFutureSlots, getSlotEnd, getSlotStart, isSameSlot } from './slots';

const slot = { id: 1, startDate: '10:00:00', duration: 45, availableBookings: 2 };
const noon = Date.parse('2026-05-04T12:00:00Z');

it('a slot stands on the day in UTC, also when the day is held as the present moment', () => {
  expect(new Date(getSlotStart(noon, slot)).toISOString()).toBe('2026-05-04T10:00:00.000Z');
  expect(new Date(getSlotEnd(noon, slot)).toISOString()).toBe('2026-05-04T10:45:00.000Z');
});

it('only slots that have not begun are offered', () => {
  const later = { ...slot, startDate: '12:00:01' };
  const now = { ...slot, startDate: '12:00:00' };
  // The limit is strict: at noon the slot of 12:00:00 has begun, the one of 12:00:01 has not.
  expect(getFutureSlots([slot, now, later], noon, noon)).toEqual([later]);
  // On the next day the slot of 10:00 is open again, although today's has passed.
  expect(getFutureSlots([slot], fromDay('2026-05-05'), noon)).toEqual([slot]);
});

it('two slots are one when unit, start and length agree', () => {
  expect(isSameSlot(slot, { ...slot, availableBookings: 1 })).toBe(true);
  expect(isSameSlot(slot, { ...slot, id: 2 })).toBe(false);
  // Two missing slots are not a match.
  expect(isSameSlot(undefined, undefined)).toBe(false);
});

it('the hour after midnight reads 24', () => {
  expect(formatUtcSlotTime({ ...slot, startDate: '00:15:00' })).toBe('24:15');
});
