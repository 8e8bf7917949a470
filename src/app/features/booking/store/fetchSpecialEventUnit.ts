import type { ParamsOf } from '@/navigation/routeParams';
import { showErrorDialog, showGenericErrorDialog } from '@/notices/dialogs';
import { underLoading } from '@/notices/underLoading';
import type { APIResponse } from '@/services/apiResponse';
import { dayjs, ISO8601_COMPLETE_DATE_FORMAT } from '@/services/dates';
import { getText } from '@/services/useText';
import type { StoreTask } from '@/store/appStore';
import type { QUVAConfigType } from '@/store/config/configTypes';
import type { QUVASection } from '@/store/config/remoteConfiguration';
import { LoadingActions } from '@/store/loading/loadingSlice';
import { LoadingTypes } from '@/store/loading/loadingTypes';
import type { QUVAUnit } from '@/store/quva/bookingRecords';

import { AvailabilityType } from '../services/quvaRecords';
import { quvaService } from '../services/quvaService';
import { getBookingSection } from './bookingSections';
import { fetchUnitsOfZones } from './fetchZonesAndUnits';

/** What an event is booked with: its unit, with the days that have slots and those with free ones. */
export interface EventSelection {
  unit?: QUVAUnit;
  unitsAllDays?: string[];
  unitsFreeDays?: string[];
}

/** All units of an event in their order; nothing when one zone cannot be asked: half a list could hide the free ones. */
const fetchUnits = async (section?: QUVASection): Promise<QUVAUnit[] | undefined> => {
  if (section?.quva_service_id === undefined || section.booking_zones?.show_unavailable_units !== true) return [];
  const { isSuccessful, data } = await quvaService.fetchServiceZones(section.quva_service_id);
  return isSuccessful && data ? fetchUnitsOfZones(data) : undefined;
};

/** Looks up the first unit of an event that is in service, and its days. An event without one is answered with nothing. */
export const fetchSpecialEventUnit =
  (kind: QUVAConfigType): StoreTask<Promise<APIResponse<EventSelection>>> =>
  async (dispatch, getState) => {
    const section = getBookingSection(getState(), kind);
    const { value: units } = await dispatch(
      LoadingActions.load(LoadingTypes.FETCH_QUVA_ZONES_AND_UNITS_LIST, fetchUnits(section)),
    );
    const unit = units?.find(({ inService, status }) => inService && status === 'active');
    if (!unit) return { isSuccessful: units !== undefined };

    const fetchDays = async (type: AvailabilityType) => {
      const today = dayjs().format(ISO8601_COMPLETE_DATE_FORMAT);
      const lastDay = section?.max_date ?? '';
      const { isSuccessful, data } = await quvaService.fetchDatesWithSlots(unit.zone.id, today, lastDay, unit.id, type);
      return isSuccessful && data ? data : [];
    };
    const unitsFreeDays = await fetchDays(AvailabilityType.FREE);
    const unitsAllDays = await fetchDays(AvailabilityType.ALL);
    return { isSuccessful: true, data: { unit, unitsFreeDays, unitsAllDays } };
  };

/** What the booking screen of an event is opened with. */
export type EventBookingParams = Required<
  Pick<ParamsOf<'QUVABookingZones'>, 'unit' | 'unitsAllDays' | 'unitsFreeDays'>
>;

/**
 * For whoever is about to open the booking screen of an event. What was chosen before is taken as it is; without it the
 * event's unit is looked up, while the visitor waits. Nothing when it cannot be booked now: the visitor knows why then.
 */
export const findEventBooking =
  (kind: QUVAConfigType, chosen?: EventSelection): StoreTask<Promise<EventBookingParams | undefined>> =>
  async (dispatch, getState) => {
    const { isSuccessful, data } = chosen?.unit
      ? { isSuccessful: true, data: chosen }
      : await dispatch(underLoading(fetchSpecialEventUnit(kind)));
    if (data?.unit) {
      const { unit, unitsAllDays = [], unitsFreeDays = [] } = data;
      return {
        unit,
        unitsAllDays: [{ id: unit.id, dates: unitsAllDays }],
        unitsFreeDays: [{ id: unit.id, dates: unitsFreeDays }],
      };
    }
    const read = (part: string) => getText(getState(), `quva_event_nothing_bookable_${part}_label`) || null;
    dispatch(isSuccessful ? showErrorDialog(read('title'), read('description')) : showGenericErrorDialog());
    return undefined;
  };
