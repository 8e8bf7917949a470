import type { MapFloor, MapLocation } from '@/platform/indoorMap/mapRecords';
import { dayjs } from '@/services/dates';
import { fillPlaceholders } from '@/services/texts';

export const getSdkV4MapLocationPositionsInfo = (template: string | undefined, count: number): string =>
  fillPlaceholders(template, { locations: count });

/** Where a place is: its floor, or in how many spots it can be found. Shapes count before points. */
export const getSdkV4MapLocationPositions = (
  template: string | undefined,
  { polygons, nodes }: Pick<MapLocation, 'polygons' | 'nodes'>,
  maps: MapFloor[],
): string => {
  const positions = polygons?.length ? polygons : (nodes ?? []);
  if (positions.length > 1) return getSdkV4MapLocationPositionsInfo(template, positions.length);
  const [position] = positions;
  return (position && maps.find(({ id }) => id === position.map.id)?.name) ?? '';
};

const readTime = (time: string | undefined) => (time ?? '').split(':').map(Number);

/**
 * Whether a store is open at this time, in the words given. Only today's first entry counts: what stays open past
 * midnight reads as closed after it. Weekdays are English in whatever language the app speaks.
 */
export const getSdkV4MapTenantOpeningHoursInfo = (
  openText: string,
  closedText: string,
  { operationHours }: Pick<MapLocation, 'operationHours'>,
  now = Date.now(),
): string => {
  const today = dayjs(now);
  const weekday = today.locale('en').format('dddd');
  const entry = operationHours?.find(({ dayOfWeek }) => dayOfWeek?.includes(weekday));
  if (!entry) return closedText;
  const [openHour, openMinute] = readTime(entry.opens);
  const [closeHour, closeMinute] = readTime(entry.closes);
  const at = (hour: number, minute: number) => today.startOf('day').hour(hour).minute(minute).valueOf();
  const end = at(closeHour < openHour ? closeHour + 24 : closeHour, closeMinute);
  return now >= at(openHour, openMinute) && now <= end ? openText : closedText;
};
