import { Images } from '@/constants/Images';
import type { QUVAZone } from '@/store/quva/bookingRecords';
import { useAppSelector } from '@/store/hooks';

import { isQUVACyclingHubBicycleZone, isQUVACyclingHubScooterZone } from '../store/bookingSections';

/** A bicycle or a scooter, by what a zone of the cycling hub parks; nothing for any other zone. */
export const useCyclingHubPicture = (zone?: Pick<QUVAZone, 'id'>) =>
  useAppSelector((state) => {
    if (isQUVACyclingHubBicycleZone(state, zone)) return Images.imgCyclingHubBookingZonesBicycle;
    return isQUVACyclingHubScooterZone(state, zone) ? Images.imgCyclingHubBookingZonesScooter : undefined;
  });
