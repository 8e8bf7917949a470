import { getServiceGroup } from '@/features/booking/services/serviceGroups';
import { QUVAConfigType } from '@/store/config/configTypes';

/** Whether what is booked has a barrier or a lock. A kind that nobody knows may have one. */
export const hasGate = (kind?: string): boolean => ['zone', undefined].includes(getServiceGroup(kind));

/** A text that each service with zones has for itself, by the end of its key; none for other services. */
export const getZoneTextKey = (kind: string | undefined, name: string): string | undefined =>
  getServiceGroup(kind) === 'zone' ? `quva_${kind?.toLowerCase()}_booking_${name}` : undefined;

/** The consultations that the older screens know. */
const olderConsultations: (string | undefined)[] = [
  QUVAConfigType.PERSONAL_SHOPPER_IMAGE_QUERY,
  QUVAConfigType.PERSONAL_SHOPPER_PREMIUM,
  QUVAConfigType.PERSONAL_SHOPPER_COLORING,
];

export const isOlderConsultation = (kind?: string): boolean => olderConsultations.includes(kind);
