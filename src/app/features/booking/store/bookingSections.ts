import type { RootState } from '@/store/appStore';
import { ConfigSelectors } from '@/store/config/configSlice';
import type { QUVAConfigType } from '@/store/config/configTypes';
import type { QUVASection } from '@/store/config/remoteConfiguration';
import type { QUVAZone } from '@/store/quva/bookingRecords';

/** How a kind of service is booked at this centre; nothing when the centre doesn't offer it. */
export const getBookingSection = (state: RootState, kind?: QUVAConfigType): QUVASection | undefined =>
  ConfigSelectors.quvaConfig(state, kind) as QUVASection | undefined;

/** The cycling hub parks bicycles and scooters, each in a zone of its own. A number is not the same as its figures. */
const isCyclingHubZone =
  (field: 'bicycle_zone_id' | 'scooter_zone_id') =>
  (state: RootState, zone?: Pick<QUVAZone, 'id'> | null): boolean => {
    const zoneId = ConfigSelectors.cyclingHubConfig(state)?.booking_zones?.[field];
    return zoneId !== undefined && zoneId === zone?.id;
  };

export const isQUVACyclingHubBicycleZone = isCyclingHubZone('bicycle_zone_id');
export const isQUVACyclingHubScooterZone = isCyclingHubZone('scooter_zone_id');
