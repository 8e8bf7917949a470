/*
 * Gathers the zones and units of a service for a span of time and marks what is free. The service
 * id comes from the configuration; zones are asked for first, because the units are fetched zone
 * by zone when taken ones are shown as well. A failure in any of these calls fails the whole load,
 * so callers never get half a list. Units that are out of service are removed before the free ones
 * are counted for each zone.
 */
import type { APIResponse } from '@/services/apiResponse';
import type { StoreTask } from '@/store/appStore';
import { QUVAConfigType } from '@/store/config/configTypes';
import type { QUVAUnit, QUVAZone } from '@/store/quva/bookingRecords';
import type { UserCoupon } from '@/store/user/userRecords';

import { quvaService } from '../services/quvaService';
import { getBookingSection, isQUVACyclingHubBicycleZone, isQUVACyclingHubScooterZone } from './bookingSections';

export interface ZonesAndUnits {
  zones: QUVAZone[];
  /**
   * Bookable units of the whole service, including those in zones that are not shown.
   */
  units: QUVAUnit[];
}

/**
 * The never type lets this one value serve as the failed answer for any kind of data.
 */
const failed: APIResponse<never> = { isSuccessful: false };

/**
 * Compares with true, so a unit whose inService is missing counts as not bookable.
 */
const isBookable = ({ inService, status }: QUVAUnit): boolean => inService === true && status === 'active';

/** The units of all zones, in the order of the zones; nothing when one zone does not answer. */
export const fetchUnitsOfZones = async (zones: QUVAZone[]): Promise<QUVAUnit[] | undefined> => {
  // The zones are asked at the same time, and Promise.all keeps their order. Without zones the
  // result is an empty list, not a failure.
  const answers = await Promise.all(zones.map(({ id }) => quvaService.fetchZoneUnits(id)));
  return answers.every(({ isSuccessful }) => isSuccessful) ? answers.flatMap(({ data }) => data ?? []) : undefined;
};

/**
 * Without showsTaken the free units are returned as the back end sends them. With it all units
 * come back, each with isAvailable set here.
 */
const fetchUnits = async (
  serviceId: number,
  zones: QUVAZone[],
  [start, end]: [start: string, end: string],
  showsTaken?: boolean,
): Promise<QUVAUnit[] | undefined> => {
  // Started before the branch, so that it runs alongside the zone calls below.
  const freeCall = quvaService.fetchServiceFreeUnits(serviceId, start, end);
  if (!showsTaken) {
    const { isSuccessful, data } = await freeCall;
    return isSuccessful ? (data ?? []) : undefined;
  }
  const [free, all] = await Promise.all([freeCall, fetchUnitsOfZones(zones)]);
  if (!free.isSuccessful || !all) return undefined;
  // A successful answer without data gives an empty set, which marks all units as taken.
  const freeIds = new Set(free.data?.map(({ id }) => id));
  return all.map((unit) => ({ ...unit, isAvailable: freeIds.has(unit.id) }));
};

/**
 * What can be booked of a service, and what of it is free in a span of time. Either everything is known, or the load has
 * failed.
 */
export const fetchZonesAndUnits =
  (kind: QUVAConfigType, start: number, end: number): StoreTask<Promise<APIResponse<ZonesAndUnits>>> =>
  async (_dispatch, getState) => {
    const section = getBookingSection(getState(), kind);
    const serviceId = section?.quva_service_id;
    if (serviceId === undefined) return failed;
    const zonesAnswer = await quvaService.fetchServiceZones(serviceId);
    if (!zonesAnswer.isSuccessful) return failed;
    const allZones = zonesAnswer.data ?? [];

    // Turns the millisecond times into UTC texts; an invalid number would throw here.
    const span: [string, string] = [new Date(start).toISOString(), new Date(end).toISOString()];
    const allUnits = await fetchUnits(serviceId, allZones, span, section?.booking_zones?.show_unavailable_units);
    if (!allUnits) return failed;

    const units = allUnits.filter(isBookable);
    const state = getState();
    // Only the cycling hub hides zones: those that are neither for bicycles nor for scooters.
    const isShown = (zone: QUVAZone) =>
      kind !== QUVAConfigType.CYCLING_HUB ||
      isQUVACyclingHubBicycleZone(state, zone) ||
      isQUVACyclingHubScooterZone(state, zone);
    // A zone with three bookable units, one of them taken, gets availableUnits 2.
    const zones = allZones.filter(isShown).map((zone) => ({
      ...zone,
      availableUnits: units.filter((unit) => unit.zone.id === zone.id && unit.isAvailable).length,
    }));
    return { isSuccessful: true, data: { zones, units } };
  };

/** A valid coupon of the visitor that belongs to the service; a service without a channel has none. */
export const findBenefitCoupon = (zones: QUVAZone[], coupons: readonly UserCoupon[] = []): UserCoupon | undefined =>
  zones
    .map(({ service }) => service.exclusiveChannelId)
    .filter((channelId) => channelId !== undefined && channelId !== '')
    .flatMap((channelId) =>
      coupons.filter(({ exclusiveChanelId, status }) => exclusiveChanelId === channelId && status === 'Valid'),
    )[0];
