/*
 * Chooses between two layouts by the config type. One type gets a photograph across the full
 * width, whose address comes from storage; every other, a missing type included, gets a round
 * badge with the service's large picture in its accent colour. Both hooks run in either case, and
 * only then does the code branch.
 */
import { StyleSheet, View } from 'react-native';

import { AppImage } from '@/components/image/AppImage';
import { useStorageUrl } from '@/components/image/useStorageUrl';
import { Colors } from '@/constants/Colors';
import { Images } from '@/constants/Images';
import { getServiceKind } from '@/features/booking/services/serviceKinds';
import { QUVAConfigType } from '@/store/config/configTypes';
import type { QUVAUnit } from '@/store/quva/bookingRecords';

import { useBookingPicture } from './useBookingPicture';

interface BookingHeadProps {
  quvaConfigType?: QUVAConfigType;
  unit: QUVAUnit;
}

/** What stands on top of a booking's details: a photograph of the event, or the service's picture on a curve. */
export const BookingHead = ({ quvaConfigType, unit }: BookingHeadProps) => {
  const isTeddora = quvaConfigType === QUVAConfigType.HOSPITAL_TEDDORA;
  // Hooks must run in the same order at each render, so this one is called for all types and gets
  // no path where no photograph is needed.
  const photograph = useStorageUrl(isTeddora ? 'public/assets/hospital_teddora.png' : undefined);
  const { large } = useBookingPicture(quvaConfigType, unit);

  if (isTeddora) {
    // Faces stand above the middle of a picture.
    const contentPosition = { top: '35%', left: '50%' } as const;
    return (
      <AppImage contentPosition={contentPosition} fit="cover" source={{ uri: photograph }} style={styles.photograph} />
    );
  }
  // The curve comes first so that the badge is drawn over it. Without a picture the empty badge
  // stays, and the head keeps its shape.
  return (
    <View style={styles.head}>
      <AppImage fit="cover" source={Images.icElipse} style={styles.curve} tintColor={Colors.gray50} />
      <View style={styles.badge}>
        {large && (
          <AppImage source={large} style={styles.picture} tintColor={getServiceKind(quvaConfigType).accentColor} />
        )}
      </View>
    </View>
  );
};

/**
 * The badge sits at the bottom of the head and is 70 high, so the curve's lower edge at 35 runs
 * behind its middle. The curve is 150 high in a head of 110 and thus reaches 75 above it (35 + 150
 * - 110). Change these numbers together.
 */
const styles = StyleSheet.create({
  photograph: { width: '100%', height: 160 },
  head: { height: 110, alignItems: 'center', justifyContent: 'flex-end' },
  curve: { position: 'absolute', right: 0, bottom: 35, left: 0, height: 150 },
  badge: {
    width: 70,
    height: 70,
    alignItems: 'center',
    justifyContent: 'center',
    borderRadius: 35,
    backgroundColor: Colors.gray20,
  },
  picture: { width: 36, height: 36 },
});
