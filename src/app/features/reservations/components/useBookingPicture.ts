import type { ImageRequireSource } from 'react-native';

import { Images } from '@/constants/Images';
import { useCyclingHubPicture } from '@/features/booking/components/useCyclingHubPicture';
import { getServiceKind } from '@/features/booking/services/serviceKinds';
import { QUVAConfigType } from '@/store/config/configTypes';
import type { QUVAUnit } from '@/store/quva/bookingRecords';

/** Pictures that are drawn anew where there is room for more of them. */
const largePictures = new Map<ImageRequireSource | undefined, ImageRequireSource>([
  [Images.imgParkingSpotBookingIcon, Images.imgParkingSpotBookingDetails],
  [Images.imgCyclingHubBookingZonesBicycle, Images.imgCyclingHubBookingDetailsBicycle],
  [Images.imgCyclingHubBookingZonesScooter, Images.imgCyclingHubBookingDetailsScooter],
]);

/** What a booking is of, as a picture; a kind that nobody knows has none. */
export const useBookingPicture = (kind: QUVAConfigType | undefined, unit?: QUVAUnit) => {
  const cyclingHubPicture = useCyclingHubPicture(unit?.zone);
  const small = kind === QUVAConfigType.CYCLING_HUB ? cyclingHubPicture : getServiceKind(kind).payment.picture;
  return { small, large: largePictures.get(small) ?? small };
};
