import { dayjs } from '@/services/dates';
import type { ParkingSession } from '@/store/smartParking/parkingRecords';

const SECOND = 1000;
const MINUTE = 60 * SECOND;
const HOUR = 60 * MINUTE;

/**
 * How long a car has been parked, in whole units; days count as hours. A time without an offset is one of UTC. A phone
 * whose clock is behind shows nothing yet.
 */
export const getElapsed = ({ startedAt }: Pick<ParkingSession, 'startedAt'>, now: number) => {
  const elapsed = startedAt ? now - dayjs.utc(startedAt).valueOf() : 0;
  const time = elapsed > 0 ? elapsed : 0;
  return {
    hours: Math.floor(time / HOUR),
    minutes: Math.floor((time % HOUR) / MINUTE),
    seconds: Math.floor((time % MINUTE) / SECOND),
  };
};
