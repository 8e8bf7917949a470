import { QUVAConfigType } from '@/store/config/configTypes';

/**
 * How a kind of service is booked: "zone" by unit and span of time, "consultation" with a person, "workshop" on its date,
 * "event" by the slot.
 */
export type ServiceGroup = 'zone' | 'consultation' | 'workshop' | 'event';

const groups: Partial<Record<string, ServiceGroup>> = {
  [QUVAConfigType.PARKING_SPOT]: 'zone',
  [QUVAConfigType.MEETING_PODS]: 'zone',
  [QUVAConfigType.CO_WORKING]: 'zone',
  [QUVAConfigType.CYCLING_HUB]: 'zone',
  [QUVAConfigType.PERSONAL_SHOPPER_IMAGE_QUERY]: 'consultation',
  [QUVAConfigType.PERSONAL_SHOPPER_PREMIUM]: 'consultation',
  [QUVAConfigType.PERSONAL_SHOPPER_COLORING]: 'consultation',
  [QUVAConfigType.PERSONAL_SHOPPER_IMAGE_QUERY_ONLINE]: 'consultation',
  [QUVAConfigType.PERSONAL_SHOPPER_WORKSHOPS]: 'workshop',
  [QUVAConfigType.OBRU]: 'workshop',
  [QUVAConfigType.CHRISTMAS]: 'event',
  [QUVAConfigType.HOSPITAL_TEDDORA]: 'event',
};

export const getServiceGroup = (kind?: string): ServiceGroup | undefined => groups[kind ?? ''];

/** Consultations and workshops: whom or what to book is chosen from a list first. */
export const isConsultantKind = (kind?: string): boolean =>
  ['consultation', 'workshop'].includes(getServiceGroup(kind) ?? '');

export const isPersonalShopperKind = (kind?: string): boolean => isConsultantKind(kind) && kind !== QUVAConfigType.OBRU;
