/*
 * Turns the start, end and unit of a booking into labels for display. Dates and times come from
 * dayjs formats, the place from a text pattern of the service kind, filled with the zone and unit
 * names.
 */
import {
  dayjs,
  ISO8601_COMPLETE_DATE_LOCAL_1_FORMAT,
  ISO8601_COMPLETE_DATE_LOCAL_2_FORMAT,
  TIME_24H_1_FORMAT,
} from '@/services/dates';
import { fillPlaceholders, type PlaceholderValues } from '@/services/texts';
import { getText } from '@/services/useText';
import type { RootState, StoreTask } from '@/store/appStore';
import type { QUVAConfigType } from '@/store/config/configTypes';
import type { QUVAUnit } from '@/store/quva/bookingRecords';

import { getServiceKind, type TextPattern } from '../services/serviceKinds';

/** A text of the table of services, with the names put in. */
export const readPattern = (
  text: (key: string) => string,
  pattern: TextPattern | undefined,
  values: PlaceholderValues,
): string => {
  // A kind without a pattern yields an empty label, not an error.
  if (!pattern) return '';
  return fillPlaceholders('key' in pattern ? text(pattern.key) : pattern.fixed, values);
};

/**
 * Without a unit both names are undefined, and the pattern is still filled.
 */
const getPlaceLabel = (state: RootState, kind: QUVAConfigType | undefined, unit?: QUVAUnit) =>
  readPattern((key) => getText(state, key), getServiceKind(kind).place, { zone: unit?.zone?.name, unit: unit?.name });

/** When and where a booking is, in words; on the phone's clock. */
export const formatQUVABookingDetails =
  (quvaConfigType: QUVAConfigType | undefined, startTime: string, endTime: string, unit?: QUVAUnit) =>
  (...[, getState]: Parameters<StoreTask>) => {
    // Read on the phone's clock: 11:00 UTC shows as 13:00 where the phone is two hours ahead. Both
    // date labels follow the start, even when the booking ends on another day.
    const start = dayjs(startTime);
    return {
      dateLocal1Label: start.format(ISO8601_COMPLETE_DATE_LOCAL_1_FORMAT),
      dateLocal2Label: start.format(ISO8601_COMPLETE_DATE_LOCAL_2_FORMAT),
      startTimeLabel: start.format(TIME_24H_1_FORMAT),
      endTimeLabel: dayjs(endTime).format(TIME_24H_1_FORMAT),
      placeLabel: getPlaceLabel(getState(), quvaConfigType, unit),
    };
  };
