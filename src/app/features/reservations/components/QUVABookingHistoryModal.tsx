/*
 * Lays out a booking in a modal panel: a title with a coloured state pill, then the picture and
 * name beside date, times and price. All of it is derived from the two props while rendering, with
 * labels from a dispatched formatter and the state's look from a lookup table. The kind of service
 * decides the name, the `isDark` setting of the picture and whether there is a price at all.
 */
import { memo } from 'react';
import { StyleSheet, View } from 'react-native';

import { PanelContent } from '@/components/baseModals/PanelContent';
import { AppText } from '@/components/text/AppText';
import { Colors } from '@/constants/Colors';
import { Images } from '@/constants/Images';
import { gaps } from '@/constants/spacing';
import { textStyles } from '@/constants/textStyles';
import { DashedLine } from '@/features/booking/components/DashedLine';
import { QUVAPaymentType } from '@/features/booking/services/quvaRecords';
import { getServiceGroup, isPersonalShopperKind } from '@/features/booking/services/serviceGroups';
import { getServiceKind } from '@/features/booking/services/serviceKinds';
import { formatQUVABookingDetails } from '@/features/booking/store/formatQUVABookingDetails';
import { useText } from '@/services/useText';
import { QUVAConfigType } from '@/store/config/configTypes';
import { useAppDispatch } from '@/store/hooks';
import type { QUVABooking } from '@/store/quva/bookingRecords';

import { bookingStates } from '../services/bookingStates';
import { BookingFact } from './BookingFact';
import { BookingPictureBox } from './BookingPictureBox';
import { useBookingPicture } from './useBookingPicture';

interface QUVABookingHistoryModalProps {
  /**
   * Compared by reference because of `memo`: a booking changed in place would not by itself cause
   * a new render, so pass a new object.
   */
  booking: QUVABooking;
  quvaConfigType?: QUVAConfigType;
}

/** What was booked, for a booking that is over. */
export const QUVABookingHistoryModal = memo(function QUVABookingHistoryModal({
  booking,
  quvaConfigType,
}: QUVABookingHistoryModalProps) {
  const dispatch = useAppDispatch();
  const text = useText();
  const { unit, startDate, endDate, amount, state } = booking;
  // For the cycling hub the picture follows from the unit's zone, for other kinds from the kind
  // alone.
  const { small } = useBookingPicture(quvaConfigType, unit);
  // Unlike the row in the list, the panel needs the start and end labels too. It joins them with a
  // colon, so labels of `10:00` and `11:30` would read `10:00 : 11:30`.
  const times = dispatch(formatQUVABookingDetails(quvaConfigType, startDate, endDate, unit));
  const { accentColor } = getServiceKind(quvaConfigType);
  const isEvent = getServiceGroup(quvaConfigType) === 'event';
  const isPersonalShopper = isPersonalShopperKind(quvaConfigType);
  const isTeddora = quvaConfigType === QUVAConfigType.HOSPITAL_TEDDORA;
  // The payment type belongs to the service, reached through the unit's zone; the whole chain must
  // be present, or rendering throws.
  const isFree = unit.zone.service.paymentType === QUVAPaymentType.FREE;
  // Undefined for a state that has no entry, in which case the title stands without a pill.
  const look = bookingStates[state];

  // The fixed text for `HOSPITAL_TEDDORA` is checked first and wins. After that a personal shopper
  // is named by the zone, and any other kind by the unit.
  const getName = () => {
    if (isTeddora) return text('quva_booking_history_screen_modal_hospital_teddora');
    return isPersonalShopper ? unit.zone.name : unit.name;
  };

  // Events show no price, whether free or not. Otherwise a free service shows the free label even
  // when `amount` is set, and a paid one the bare value: 12.5 becomes `12.5`, 0 becomes `0`
  // because `??` replaces only null and undefined, and a missing amount leaves the label empty
  // beside its icon.
  return (
    <PanelContent style={styles.content}>
      <View style={styles.titleRow}>
        <AppText accessibilityRole="header" style={styles.title}>
          {text('quva_booking_history_screen_details_modal')}
        </AppText>
        {look && (
          <View style={[styles.pill, { backgroundColor: look.pillColor }]}>
            <AppText style={styles.pillLabel}>{text(look.labelKey)}</AppText>
          </View>
        )}
      </View>
      <DashedLine />
      <View style={styles.columns}>
        <View style={styles.subject}>
          <BookingPictureBox isDark={!isPersonalShopper} picture={small} quvaConfigType={quvaConfigType} />
          <AppText style={isTeddora ? styles.plainName : styles.name}>{getName()}</AppText>
        </View>
        <View style={styles.facts}>
          <BookingFact icon={Images.icCalendar} label={times.dateLocal2Label} tintColor={accentColor} />
          <BookingFact
            icon={Images.icClock}
            label={`${times.startTimeLabel} : ${times.endTimeLabel}`}
            tintColor={accentColor}
          />
          {!isEvent && (
            <BookingFact
              icon={Images.icEuro}
              label={isFree ? text('booking_service_list_item_free_label') : String(amount ?? '')}
            />
          )}
        </View>
      </View>
    </PanelContent>
  );
});

/**
 * Both columns have `flex: 1` and so share the width equally. The pill's radius of 18 is just over
 * half its height of 35, which rounds its ends fully; its width is fixed and does not grow with a
 * longer label.
 */
const styles = StyleSheet.create({
  content: { gap: gaps.normal },
  titleRow: { flexDirection: 'row', alignItems: 'center', justifyContent: 'space-between', gap: gaps.near },
  title: { ...textStyles.heading, flexShrink: 1 },
  pill: { width: 100, height: 35, alignItems: 'center', justifyContent: 'center', borderRadius: 18 },
  pillLabel: { ...textStyles.label, color: Colors.pink80 },
  columns: { flexDirection: 'row', alignItems: 'center', gap: gaps.wide, paddingBottom: gaps.normal },
  subject: { flex: 1, alignItems: 'center', gap: gaps.tight },
  name: { ...textStyles.name, textAlign: 'center' },
  plainName: { ...textStyles.label, textAlign: 'center' },
  facts: { flex: 1, gap: gaps.near },
});
