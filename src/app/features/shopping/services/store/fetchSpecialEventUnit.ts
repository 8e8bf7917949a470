/*
 * Finds what a seasonal event can be booked with. The configured section gives the service, the
 * service its zones and the zones their units; the first active unit in service is taken, and its
 * days with slots are then asked for. Trouble along the way gives a smaller result: without a unit
 * it is empty, and days that couldn't be fetched are an empty list.
 */
import { AvailabilityType } from '@/features/booking/services/quvaRecords';
import { quvaService } from '@/features/booking/services/quvaService';
import { getBookingSection } from '@/features/booking/store/bookingSections';
import { dayjs } from '@/services/dates';
import type { StoreTask } from '@/store/appStore';
import type { QUVAConfigType } from '@/store/config/configTypes';
import type { QUVASection } from '@/store/config/remoteConfiguration';
import { LoadingActions } from '@/store/loading/loadingSlice';
import { LoadingTypes } from '@/store/loading/loadingTypes';
import type { QUVAUnit } from '@/store/quva/bookingRecords';

import type { EventSelection } from './getQUVAShoppingServicesListBottomButtons';

/** All units of an event in their order; none when one zone cannot be asked: half a list could hide the free ones. */
const fetchUnits = async (section?: QUVASection): Promise<QUVAUnit[]> => {
  // Without a configured service there is nothing to ask, so no request is sent.
  if (section?.quva_service_id === undefined) return [];
  const zones = await quvaService.fetchServiceZones(section.quva_service_id);
  // The units are asked for only when the section's flag is exactly true; a missing flag counts as
  // no.
  if (!zones.isSuccessful || !zones.data || section.booking_zones?.show_unavailable_units !== true) return [];
  // The zones are asked at the same time, but Promise.all keeps the answers in the order of the
  // zones, whichever comes first. The choice of the first unit relies on that.
  const answers = await Promise.all(zones.data.map(({ id }) => quvaService.fetchZoneUnits(id)));
  return answers.every(({ isSuccessful }) => isSuccessful) ? answers.flatMap(({ data }) => data ?? []) : [];
};

/** What an event is booked with: its first unit in service, the days with free slots and those with any. */
export const fetchSpecialEventUnit =
  (kind: QUVAConfigType): StoreTask<Promise<EventSelection>> =>
  async (dispatch, getState) => {
    const section = getBookingSection(getState(), kind);
    // Only the search for units runs under this loading type; the requests for days come after it.
    const { value: units } = await dispatch(
      LoadingActions.load(LoadingTypes.FETCH_QUVA_ZONES_AND_UNITS_LIST, fetchUnits(section)),
    );
    // Both conditions must hold. If the first unit is out of service and the second is active and
    // in service, the second is taken.
    const unit = units.find(({ inService, status }) => inService && status === 'active');
    if (!unit) return {};

    const fetchDays = async (type: AvailabilityType) => {
      const today = dayjs().format('YYYY-MM-DD');
      const { isSuccessful, data } = await quvaService.fetchDatesWithSlots(
        unit.zone.id,
        today,
        section?.max_date ?? '',
        unit.id,
        type,
      );
      // A failed answer reads as no days, so the unit is still returned.
      return isSuccessful && data ? data : [];
    };
    // The two requests run one after the other, both for the same unit and zone.
    const unitsFreeDays = await fetchDays(AvailabilityType.FREE);
    const unitsAllDays = await fetchDays(AvailabilityType.ALL);
    return { unit, unitsFreeDays, unitsAllDays };
  };
