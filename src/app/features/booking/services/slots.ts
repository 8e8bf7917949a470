import { dayjs } from '@/services/dates';

import { startOfUtcDay } from './bookingTimes';
import type { QUVAUnitSlot, QUVAUnitSlotOfUnit } from './quvaRecords';

/** Hours from 01 to 24: the hour after midnight reads 24. */
const SLOT_TIME_FORMAT = 'kk[:]mm';
const MINUTE = 60_000;

const toTimeOfDay = (startDate: string): number => {
  const [hours = 0, minutes = 0, seconds = 0] = startDate.split(':').map(Number);
  return ((hours * 60 + minutes) * 60 + seconds) * 1000;
};

/** When a slot begins on the UTC day that holds an instant. */
export const getSlotStart = (date: number, slot: QUVAUnitSlot): number =>
  startOfUtcDay(date) + toTimeOfDay(slot.startDate);

export const getSlotEnd = (date: number, slot: QUVAUnitSlot): number =>
  getSlotStart(date, slot) + slot.duration * MINUTE;

export const getFutureSlots = <Slot extends QUVAUnitSlot>(slots: Slot[], date: number, now: number): Slot[] =>
  slots.filter((slot) => getSlotStart(date, slot) > now);

export const isSameSlot = (one?: QUVAUnitSlotOfUnit, other?: QUVAUnitSlotOfUnit): boolean =>
  one !== undefined && one.id === other?.id && one.startDate === other.startDate && one.duration === other.duration;

/** On the phone's clock. */
export const formatSlotTime = (instant: number): string => dayjs(instant).format(SLOT_TIME_FORMAT);

/** As the back end sends it, in UTC. */
export const formatUtcSlotTime = (slot: QUVAUnitSlot): string =>
  dayjs.utc(toTimeOfDay(slot.startDate)).format(SLOT_TIME_FORMAT);
