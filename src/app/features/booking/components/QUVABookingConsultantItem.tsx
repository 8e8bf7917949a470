/*
 * Draws the rows of a list in which the visitor picks whom or what to book: one row for a bookable
 * unit and one for having no preference. The unit supplies the name, while the optional consultant
 * data adds picture, date, type and price where present. A press on a unit's row passes on both
 * records and the resolved picture address, so the receiver need not resolve it again. Both rows
 * share one style sheet, which keeps them aligned in the same list.
 */
import { memo } from 'react';
import { StyleSheet, View } from 'react-native';

import { PressArea } from '@/components/buttons/PressArea';
import { AppImage } from '@/components/image/AppImage';
import { useStorageUrl } from '@/components/image/useStorageUrl';
import { AppText } from '@/components/text/AppText';
import { Colors } from '@/constants/Colors';
import { Images } from '@/constants/Images';
import { textStyles } from '@/constants/textStyles';
import type { QUVAConfigType } from '@/store/config/configTypes';
import type { QUVAUnit } from '@/store/quva/bookingRecords';

import type { QUVAConsultant } from '../configSections';
import { getServiceGroup } from '../services/serviceGroups';
import { hasPlacesLeft, WorkshopPrice } from './WorkshopPrice';

interface QUVABookingConsultantItemProps {
  data: QUVAUnit;
  /**
   * May be missing: the row then shows the unit's name on its own, beside an empty picture box.
   */
  consultantData?: QUVAConsultant;
  /** With the address of the picture, or an empty text. */
  onCardPress: (unit: QUVAUnit, consultant: QUVAConsultant | undefined, image: string) => void;
  /**
   * Decides whether the row is a workshop, which brings the larger picture, the price line and the
   * fading.
   */
  quvaConfigType?: QUVAConfigType;
  /** Places that are left in a workshop. */
  availableBookings?: number;
}

/** A person who can be booked, or a workshop. */
export const QUVABookingConsultantItem = memo(function QUVABookingConsultantItem({
  data,
  consultantData,
  onCardPress,
  quvaConfigType,
  availableBookings,
}: QUVABookingConsultantItemProps) {
  // Called even without consultant data, as a hook may not be skipped. While it yields no address,
  // the picture gets no source and the press handler passes an empty text.
  const image = useStorageUrl(consultantData?.picture);
  const isWorkshop = getServiceGroup(quvaConfigType) === 'workshop';
  // Applies to workshops only, so a person is drawn at full strength whatever availableBookings
  // holds. The fading changes the look alone: the row still answers a press. It is set on picture,
  // texts and arrow separately.
  const fading = { opacity: isWorkshop && !hasPlacesLeft(availableBookings) ? 0.3 : 1 };

  return (
    <PressArea onPress={() => onCardPress(data, consultantData, image ?? '')} style={styles.row}>
      <AppImage
        fit="cover"
        source={image ? { uri: image } : undefined}
        style={[styles.picture, isWorkshop && styles.largePicture, fading]}
      />
      <View style={[styles.texts, fading]}>
        {!!consultantData?.dateTime && (
          <AppText numberOfLines={1} style={styles.dateTime}>
            {consultantData.dateTime}
          </AppText>
        )}
        <AppText numberOfLines={1} style={textStyles.subject}>
          {data.name}
        </AppText>
        {!!consultantData?.type && (
          <AppText numberOfLines={1} style={textStyles.caption}>
            {consultantData.type}
          </AppText>
        )}
        {isWorkshop && <WorkshopPrice availableBookings={availableBookings} price={consultantData?.price} />}
      </View>
      <AppImage source={Images.icArrowForward} style={[styles.arrow, fading]} tintColor={Colors.gray100} />
    </PressArea>
  );
});

/**
 * Needs no unit or consultant, so its callback carries no arguments and the caller has to know
 * what the choice means.
 */
interface QUVABookingNoPreferenceItemProps {
  label: string;
  onCardPress: () => void;
}

/** Stands for whoever is free. */
export const QUVABookingNoPreferenceItem = ({ label, onCardPress }: QUVABookingNoPreferenceItemProps) => (
  <PressArea onPress={onCardPress} style={styles.row}>
    <View style={[styles.picture, styles.people]}>
      <AppImage source={Images.icPeople} style={styles.peopleIcon} tintColor={Colors.gray80} />
    </View>
    <AppText style={[textStyles.subject, styles.texts]}>{label}</AppText>
    <AppImage source={Images.icArrowForward} style={styles.arrow} tintColor={Colors.gray100} />
  </PressArea>
);

/**
 * Order matters where these are combined: largePicture comes after picture and replaces only its
 * width and height, 48 by 56, while the rounded corners and the grey ground remain. That ground is
 * what shows when there is no image.
 */
const styles = StyleSheet.create({
  row: { flexDirection: 'row', alignItems: 'center', gap: 12, minHeight: 48 },
  picture: { width: 48, height: 48, borderRadius: 4, backgroundColor: Colors.gray20 },
  largePicture: { width: 56, height: 56 },
  people: { alignItems: 'center', justifyContent: 'center' },
  peopleIcon: { width: 24, height: 24 },
  texts: { flex: 1, gap: 2 },
  dateTime: { ...textStyles.caption, color: Colors.gray60 },
  arrow: { width: 20, height: 20 },
});
