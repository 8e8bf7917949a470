import type { APIResponse } from '@/services/apiResponse';
import { dayjs, ISO8601_COMPLETE_DATE_FORMAT } from '@/services/dates';
import type { StoreTask } from '@/store/appStore';
import { ConfigSelectors } from '@/store/config/configSlice';
import type { QUVAConfigType } from '@/store/config/configTypes';
import type { QUVAUnit } from '@/store/quva/bookingRecords';

import { AvailabilityType, type QUVAUnitDays } from '../services/quvaRecords';
import { quvaService } from '../services/quvaService';
import { getServiceGroup } from '../services/serviceGroups';
import { getBookingSection } from './bookingSections';
import { fetchUnitsOfZones } from './fetchZonesAndUnits';

export interface Consultants {
  units: QUVAUnit[];
  /** The first entry of both lists, with id 0, holds the days of all units together. */
  unitsFreeDays: QUVAUnitDays[];
  unitsAllDays: QUVAUnitDays[];
  /** Places that are left in the next workshop, by unit. */
  places: Record<number, number>;
}

const withAllTogether = (list: QUVAUnitDays[]): QUVAUnitDays[] => [
  { id: 0, dates: list.flatMap(({ dates }) => dates) },
  ...list,
];

/** Asks a second time at once when the first call fails: without its days or places a workshop reads as full. */
const askTwice = async <Data>(ask: () => Promise<APIResponse<Data>>): Promise<APIResponse<Data>> => {
  const answer = await ask();
  return answer.isSuccessful ? answer : ask();
};

const fetchPlaces = async ({ id, dates: [firstDay] }: QUVAUnitDays): Promise<[number, number][]> => {
  if (!firstDay) return [];
  const { isSuccessful, data } = await askTwice(() => quvaService.fetchUnitFreeSlots(id, firstDay));
  const slot = isSuccessful ? data?.[0] : undefined;
  return slot ? [[id, slot.availableBookings ?? 0]] : [];
};

/**
 * The people or workshops of a service with the days on which they can be booked. A unit whose days cannot be told is
 * listed all the same.
 */
export const fetchConsultants =
  (kind?: QUVAConfigType): StoreTask<Promise<APIResponse<Consultants>>> =>
  async (_dispatch, getState) => {
    const section = getBookingSection(getState(), kind);
    const serviceId = section?.quva_service_id;
    const zonesAnswer = serviceId === undefined ? undefined : await quvaService.fetchServiceZones(serviceId);
    if (!zonesAnswer?.isSuccessful) return { isSuccessful: false };
    const zones = section?.booking_zones?.show_unavailable_units ? (zonesAnswer.data ?? []) : [];
    const allUnits = await fetchUnitsOfZones(zones);
    if (!allUnits) return { isSuccessful: false };
    const units = allUnits.filter(({ inService, status }) => inService === true && status === 'active');

    const today = dayjs().format(ISO8601_COMPLETE_DATE_FORMAT);
    const lastDay = ConfigSelectors.personalShopperConfig(getState())?.max_date ?? '';
    const fetchDays = async (type: AvailabilityType): Promise<QUVAUnitDays[]> => {
      const answers = await Promise.all(
        units.map(async ({ id }): Promise<QUVAUnitDays[]> => {
          // The first zone answers for all units of the service.
          const { isSuccessful, data } = await askTwice(() =>
            quvaService.fetchDatesWithSlots(zones[0]!.id, today, lastDay, id, type),
          );
          return isSuccessful && Array.isArray(data) ? [{ id, dates: data }] : [];
        }),
      );
      return answers.flat();
    };
    const [freeDays, allDays] = await Promise.all([fetchDays(AvailabilityType.FREE), fetchDays(AvailabilityType.ALL)]);
    const places = getServiceGroup(kind) === 'workshop' ? await Promise.all(freeDays.map(fetchPlaces)) : [];
    return {
      isSuccessful: true,
      data: {
        units,
        unitsFreeDays: withAllTogether(freeDays),
        unitsAllDays: withAllTogether(allDays),
        places: Object.fromEntries(places.flat()),
      },
    };
  };
