/*
 * Lays out a booking in a bordered box: the unit with its picture and an optional button for
 * directions, then a dashed line, then the facts. The config type chooses among three
 * arrangements, for events, for OBRU and for all other services, which differ in where the time
 * stands and whether a price appears. Texts, colours and picture are derived from the booking and
 * the type at each render; the box keeps no state.
 */
import { StyleSheet, View } from 'react-native';

import { PressArea } from '@/components/buttons/PressArea';
import { AppImage } from '@/components/image/AppImage';
import { AppText } from '@/components/text/AppText';
import { Colors } from '@/constants/Colors';
import { Images } from '@/constants/Images';
import { gaps } from '@/constants/spacing';
import { textStyles } from '@/constants/textStyles';
import { DashedLine } from '@/features/booking/components/DashedLine';
import { QUVAPaymentType } from '@/features/booking/services/quvaRecords';
import { getServiceGroup } from '@/features/booking/services/serviceGroups';
import { getServiceKind } from '@/features/booking/services/serviceKinds';
import { getDateHourFormatted, ISO8601_COMPLETE_DATE_LOCAL_2_FORMAT, TIME_24H_1_FORMAT } from '@/services/dates';
import { useText } from '@/services/useText';
import { QUVAConfigType } from '@/store/config/configTypes';
import type { QUVABooking } from '@/store/quva/bookingRecords';

import { BookingFact } from './BookingFact';
import { BookingPictureBox } from './BookingPictureBox';
import { useBookingPicture } from './useBookingPicture';

interface BookingDetailsBoxProps {
  quvaConfigType?: QUVAConfigType;
  booking: QUVABooking;
  /** Left out where the unit has no place on the map. */
  onDirectionsPress?: () => void;
}

/** What is booked, where, when, and for how much. */
export const BookingDetailsBox = ({ quvaConfigType, booking, onDirectionsPress }: BookingDetailsBoxProps) => {
  const text = useText();
  const { unit, startDate, endDate, amount } = booking;
  const { accentColor } = getServiceKind(quvaConfigType);
  const { large } = useBookingPicture(quvaConfigType, unit);
  const isEvent = getServiceGroup(quvaConfigType) === 'event';
  const isObru = quvaConfigType === QUVAConfigType.OBRU;
  // Whether something is free is set on the service to which the unit's zone belongs, not on the
  // booking. A booking without an amount is therefore not taken to be free.
  const isFree = unit.zone.service.paymentType === QUVAPaymentType.FREE;
  const startTime = getDateHourFormatted(startDate, TIME_24H_1_FORMAT);
  // If the format gives 10:00 and 11:30, this reads "10:00 : 11:30". The day is not part of it; it
  // has a fact of its own, taken from the start.
  const span = `${startTime} : ${getDateHourFormatted(endDate, TIME_24H_1_FORMAT)}`;
  // For this type a fixed label replaces the name of the unit.
  const name =
    quvaConfigType === QUVAConfigType.HOSPITAL_TEDDORA ? text('quva_hospital_teddora_calendar_label') : unit.name;

  // Not called for events, which show their span in this place. A free service gets the word for
  // free, except OBRU, which shows nothing.
  const renderPrice = () => {
    if (isFree) {
      return isObru ? null : <BookingFact icon={Images.icEuro} label={text('booking_service_list_item_free_label')} />;
    }
    // The amount is shown as it comes, with neither rounding nor a currency sign, since the icon
    // stands for the euro: 12.5 gives "12.5". A missing amount leaves the label blank where String
    // alone would write "undefined" or "null".
    return <BookingFact icon={Images.icEuro} label={String(amount ?? '')} />;
  };

  // An event has its day and span side by side in the accent colour. OBRU has its day, its start
  // time and, if it is paid, its price, with the zone's name under the unit in place of a picture.
  // Other services have day and price, and the span on a line below. A change to one of these
  // conditions must keep the span from appearing twice.
  return (
    <View style={styles.box}>
      <View style={styles.unit}>
        {!isObru && <BookingPictureBox picture={large} quvaConfigType={quvaConfigType} />}
        <View style={styles.names}>
          <AppText numberOfLines={2} style={textStyles.subject}>
            {name}
          </AppText>
          {isObru && <AppText style={textStyles.caption}>{unit.zone.name}</AppText>}
        </View>
        {onDirectionsPress && (
          <PressArea
            accessibilityLabel={text('open_gate_dialog_button_label')}
            onPress={onDirectionsPress}
            style={[styles.directions, { backgroundColor: accentColor }]}
          >
            <AppImage source={Images.icDirections} style={styles.directionsIcon} tintColor={Colors.gray0} />
          </PressArea>
        )}
      </View>
      <DashedLine />
      <View style={styles.facts}>
        <BookingFact
          icon={Images.icCalendar}
          label={getDateHourFormatted(startDate, ISO8601_COMPLETE_DATE_LOCAL_2_FORMAT)}
          tintColor={accentColor}
        />
        {isObru && <BookingFact icon={Images.icClock} label={startTime} />}
        {isEvent ? <BookingFact icon={Images.icClock} label={span} tintColor={accentColor} /> : renderPrice()}
      </View>
      {!isEvent && !isObru && <BookingFact icon={Images.icClock} label={span} />}
    </View>
  );
};

/**
 * The names take the width that is left, which pushes the directions button to the right edge. The
 * facts wrap to a new line when the box is too narrow for them.
 */
const styles = StyleSheet.create({
  box: { gap: gaps.normal, padding: gaps.normal, borderWidth: 1, borderColor: Colors.gray20, borderRadius: 12 },
  unit: { flexDirection: 'row', alignItems: 'center', gap: gaps.near },
  names: { flex: 1 },
  directions: { width: 44, height: 44, alignItems: 'center', justifyContent: 'center', borderRadius: 22 },
  directionsIcon: { width: 24, height: 24 },
  facts: { flexDirection: 'row', flexWrap: 'wrap', columnGap: gaps.wide, rowGap: gaps.near },
});
