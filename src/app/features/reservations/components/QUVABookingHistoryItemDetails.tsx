/*
 * Draws one booking as a pressable row: a picture, its names, then the date and the time with the
 * booking's state. The kind of service steers nearly everything, since it selects the picture, the
 * caption, the icon colour, the name and whether a start or a duration is shown. The date text
 * comes from a dispatched formatter, the state's word and colour from a lookup table. The row
 * keeps no state of its own and hands the whole booking back through `onPress`.
 */
import { StyleSheet, View } from 'react-native';

import { PressArea } from '@/components/buttons/PressArea';
import { AppImage } from '@/components/image/AppImage';
import { AppText } from '@/components/text/AppText';
import { Colors } from '@/constants/Colors';
import { Images } from '@/constants/Images';
import { gaps } from '@/constants/spacing';
import { textStyles } from '@/constants/textStyles';
import { getServiceGroup, isConsultantKind } from '@/features/booking/services/serviceGroups';
import { getServiceKind } from '@/features/booking/services/serviceKinds';
import { formatQUVABookingDetails } from '@/features/booking/store/formatQUVABookingDetails';
import { useText } from '@/services/useText';
import { QUVAConfigType } from '@/store/config/configTypes';
import { useAppDispatch } from '@/store/hooks';
import type { QUVABooking } from '@/store/quva/bookingRecords';

import { bookingStates } from '../services/bookingStates';
import { formatDuration, formatStart } from '../services/bookingWindow';
import { BookingPictureBox } from './BookingPictureBox';
import { useBookingPicture } from './useBookingPicture';

interface QUVABookingHistoryItemDetailsProps {
  quvaConfigType?: QUVAConfigType;
  item: QUVABooking;
  /**
   * Without a handler the row is disabled, so it can also serve as plain display.
   */
  onPress?: (booking: QUVABooking) => void;
}

/** Words over the name, where the name alone does not say enough. */
const captions: Partial<Record<string, string>> = {
  [QUVAConfigType.MEETING_PODS]: 'Individual',
  [QUVAConfigType.CO_WORKING]: 'Cowork',
};

/** What is booked and when, in one row. */
export const QUVABookingHistoryItemDetails = ({
  quvaConfigType,
  item,
  onPress,
}: QUVABookingHistoryItemDetailsProps) => {
  const dispatch = useAppDispatch();
  const text = useText();
  const { small } = useBookingPicture(quvaConfigType, item.unit);
  // Dispatching gives back the labels themselves, which are read in this same render. The
  // formatter must therefore stay synchronous: a promise would have no `dateLocal2Label`.
  const { dateLocal2Label } = dispatch(
    formatQUVABookingDetails(quvaConfigType, item.startDate, item.endDate, item.unit),
  );
  const isEvent = getServiceGroup(quvaConfigType) === 'event';
  const { accentColor } = getServiceKind(quvaConfigType);
  // Events carry their accent colour on both fact icons; all other kinds share one grey.
  const iconColor = isEvent ? accentColor : Colors.gray70;
  // Undefined for a kind that is not in the table, and the line over the name is then left out.
  const caption = captions[quvaConfigType ?? ''];
  // A state without an entry gives undefined, which drops both the separator and the state's label
  // and leaves the time alone.
  const state = bookingStates[item.state];
  const name =
    quvaConfigType === QUVAConfigType.HOSPITAL_TEDDORA
      ? text('quva_hospital_teddora_booking_history_item_details')
      : item.unit.name;

  // The state is a text nested in the time's text, so both share one line and are cut off together
  // where the column is too narrow. Events and `OBRU` show when they start, all other kinds how
  // long they last. Consultants get the zone's name as a further line under the unit's.
  return (
    <PressArea disabled={!onPress} onPress={() => onPress?.(item)} style={styles.row}>
      <BookingPictureBox picture={small} quvaConfigType={quvaConfigType} />
      <View style={styles.names}>
        {caption && <AppText style={textStyles.caption}>{caption}</AppText>}
        <AppText numberOfLines={2} style={textStyles.name}>
          {name}
        </AppText>
        {isConsultantKind(quvaConfigType) && (
          <AppText numberOfLines={1} style={textStyles.caption}>
            {item.unit.zone.name}
          </AppText>
        )}
      </View>
      <View style={styles.facts}>
        <View style={styles.fact}>
          <AppImage source={Images.icCalendar} style={styles.icon} tintColor={iconColor} />
          <AppText style={styles.factLabel}>{dateLocal2Label}</AppText>
        </View>
        <View style={styles.fact}>
          <AppImage source={Images.icClock} style={styles.icon} tintColor={iconColor} />
          <AppText numberOfLines={1} style={styles.factLabel}>
            {isEvent || quvaConfigType === QUVAConfigType.OBRU ? formatStart(item) : formatDuration(item)}
            {state && text('quva_booking_history_screen_text_seperator')}
            {state && <AppText style={{ color: state.color }}>{text(state.labelKey)}</AppText>}
          </AppText>
        </View>
      </View>
      <AppImage source={Images.icArrowNext} style={styles.icon} tintColor={Colors.gray100} />
    </PressArea>
  );
};

/**
 * `names` takes the width that the fixed `facts` column leaves. `flexShrink` lets a long label
 * give way beside its icon instead of running past the column.
 */
const styles = StyleSheet.create({
  row: { minHeight: 80, flexDirection: 'row', alignItems: 'center', gap: gaps.near, paddingVertical: gaps.near },
  names: { flex: 1 },
  facts: { width: 140, gap: 4 },
  fact: { flexDirection: 'row', alignItems: 'center', gap: 4 },
  icon: { width: 16, height: 16 },
  factLabel: { ...textStyles.caption, flexShrink: 1, textTransform: 'capitalize' },
});
