import { QUVAConfigType } from '@/store/config/configTypes';

import { getServiceGroup } from '../services/serviceGroups';

/** Between two items of the strip. */
export const QUVA_BOOKING_ZONES_LIST_SEPARATOR_WIDTH = 8;

const SIDE_MARGINS = 40;

const heights: Partial<Record<string, number>> = {
  [QUVAConfigType.PARKING_SPOT]: 86,
  [QUVAConfigType.MEETING_PODS]: 86,
  [QUVAConfigType.CO_WORKING]: 86,
  [QUVAConfigType.PERSONAL_SHOPPER_IMAGE_QUERY]: 86,
  [QUVAConfigType.PERSONAL_SHOPPER_PREMIUM]: 86,
  [QUVAConfigType.PERSONAL_SHOPPER_COLORING]: 86,
  [QUVAConfigType.PERSONAL_SHOPPER_IMAGE_QUERY_ONLINE]: 86,
  [QUVAConfigType.HOSPITAL_TEDDORA]: 86,
  [QUVAConfigType.CHRISTMAS]: 86,
  [QUVAConfigType.CYCLING_HUB]: 126,
};

/** Two zones share a narrow phone's width. Kinds without a strip have no size. */
export const getQUVABookingZonesListItemWidth = (kind: string | undefined, zoneCount: number, windowWidth: number) => {
  if (heights[kind ?? ''] === undefined) return undefined;
  return getServiceGroup(kind) === 'zone' && zoneCount === 2 && windowWidth < 408
    ? (windowWidth - SIDE_MARGINS - QUVA_BOOKING_ZONES_LIST_SEPARATOR_WIDTH) / 2
    : 180;
};

/** Also tells how much room the list under the strip keeps at least. */
export const getQUVABookingZonesListItemHeight = (kind: string | undefined) => heights[kind ?? ''];
