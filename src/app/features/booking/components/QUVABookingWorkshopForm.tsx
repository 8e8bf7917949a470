/*
 * Draws one workshop from two sources. The name comes from the selected unit handed in by the
 * parent, while picture, type, bio and a fallback time come from the config record in the store
 * with the same id. Price and number of free bookings are passed straight on to WorkshopPrice. The
 * form keeps no state of its own.
 */
import { StyleSheet, useWindowDimensions, View } from 'react-native';

import { AppImage } from '@/components/image/AppImage';
import { useStorageUrl } from '@/components/image/useStorageUrl';
import { Loading } from '@/components/loading/Loading';
import { AppText } from '@/components/text/AppText';
import { Colors, ScreenColors } from '@/constants/Colors';
import { gaps, SIDE_MARGIN } from '@/constants/spacing';
import { textStyles } from '@/constants/textStyles';
import type { QUVAConfigType } from '@/store/config/configTypes';
import { useAppSelector } from '@/store/hooks';
import type { QUVAUnit } from '@/store/quva/bookingRecords';

import { formatBookingDay } from '../services/bookingTimes';
import type { QUVAUnitSlot } from '../services/quvaRecords';
import { formatSlotTime, getSlotStart } from '../services/slots';
import { getBookingSection } from '../store/bookingSections';
import { WorkshopPrice } from './WorkshopPrice';

interface QUVABookingWorkshopFormProps {
  /** An instant of the workshop's day. */
  date: number;
  slot?: QUVAUnitSlot;
  selectedUnit?: QUVAUnit;
  price?: string;
  isLoading: boolean;
  availableBookings?: number;
  quvaConfigType?: QUVAConfigType;
}

/** All about the workshop that is about to be booked. */
export const QUVABookingWorkshopForm = ({
  date,
  slot,
  selectedUnit,
  price,
  isLoading,
  availableBookings,
  quvaConfigType,
}: QUVABookingWorkshopFormProps) => {
  const { width } = useWindowDimensions();
  // Without a section, a consultants list or a matching id this is undefined, and the parts below
  // that read it stay empty instead of failing.
  const workshop = useAppSelector((state) =>
    getBookingSection(state, quvaConfigType)?.consultants?.find(({ id }) => id === selectedUnit?.id),
  );
  // Called even without a workshop, because hooks must run in the same order on each render. While
  // it gives nothing, the grey background of the image holds the place, 40% of the window width
  // high: 160 on a window of 400.
  const image = useStorageUrl(workshop?.picture);
  // A slot needs the day in date to become an instant. Without a slot, the ready-made text of the
  // config record is shown.
  const when = slot ? `${formatBookingDay(date)} - ${formatSlotTime(getSlotStart(date, slot))}` : workshop?.dateTime;

  return (
    <View style={styles.form}>
      <AppImage
        fit="cover"
        source={image ? { uri: image } : undefined}
        style={[styles.image, { height: width * 0.4 }]}
      />
      <View style={styles.texts}>
        <AppText style={styles.when}>{when}</AppText>
        <AppText accessibilityRole="header" style={textStyles.heading}>
          {selectedUnit?.name}
        </AppText>
        {!!workshop?.type && <AppText style={textStyles.label}>{workshop.type}</AppText>}
        <WorkshopPrice availableBookings={availableBookings} price={price} />
        <AppText style={styles.bio}>{workshop?.bio}</AppText>
      </View>
      <Loading handleAndroidBackPress={false} show={isLoading} style={styles.loading} />
    </View>
  );
};

/**
 * The minimum height leaves the covering loading layer some room while the texts are still empty.
 */
const styles = StyleSheet.create({
  form: { minHeight: 360 },
  image: { width: '100%', backgroundColor: Colors.gray20 },
  texts: { gap: gaps.tight, paddingHorizontal: SIDE_MARGIN, paddingTop: gaps.normal },
  when: { ...textStyles.name, color: Colors.gray70 },
  bio: { ...textStyles.body, marginTop: gaps.tight },
  loading: {
    ...StyleSheet.absoluteFill,
    alignItems: 'center',
    justifyContent: 'center',
    backgroundColor: ScreenColors.main,
  },
});
