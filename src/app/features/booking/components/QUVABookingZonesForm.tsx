/*
 * Shows the chosen day and times in fields that cannot be typed into, and opens a bottom sheet for
 * changing them. The values and the lists of options come from the parent, and each choice goes
 * back to it through a callback. The only state kept here is which sheet is open. The service's
 * group decides whether there is a time field and is also handed to the calendar.
 */
import { useState } from 'react';
import { StyleSheet, View } from 'react-native';

import { FormInput } from '@/components/form/underlinedField';
import { AppImage } from '@/components/image/AppImage';
import { BottomSheet } from '@/components/sheet/BottomSheet';
import { Colors } from '@/constants/Colors';
import { Images } from '@/constants/Images';
import { ownWords } from '@/constants/ownWords';
import { gaps, SIDE_MARGIN } from '@/constants/spacing';
import { textStyles } from '@/constants/textStyles';
import { dayjs, ISO8601_COMPLETE_DATE_FORMAT } from '@/services/dates';
import { useNow } from '@/services/useNow';
import { useText } from '@/services/useText';
import type { QUVAConfigType } from '@/store/config/configTypes';
import type { QUVAUnit } from '@/store/quva/bookingRecords';

import { type BookingTimes, formatBookingDay, formatBookingTime } from '../services/bookingTimes';
import type { QUVAUnitDays } from '../services/quvaRecords';
import { getServiceGroup } from '../services/serviceGroups';
import { getServiceKind } from '../services/serviceKinds';
import { CalendarModal } from './CalendarModal';
import { QUVABookingZonesSectionLabel } from './QUVABookingZonesSectionLabel';
import { TimeModal } from './TimeModal';

/**
 * Takes day, times and their options over from BookingTimes, so the parent can hand on its booking
 * times as they are.
 */
interface QUVABookingZonesFormProps extends BookingTimes {
  quvaConfigType?: QUVAConfigType;
  /**
   * The three callbacks are passed on to the sheets untouched; nothing is checked or stored on the
   * way.
   */
  onDateSelected: (day: number) => void;
  onStartTimeSelected: (instant: number) => void;
  onEndTimeSelected: (instant: number) => void;
  selectedUnit?: QUVAUnit;
  unitsAllDays?: QUVAUnitDays[];
  unitsFreeDays?: QUVAUnitDays[];
}

/** When a service is booked: the day and, unless its slots bring their own, the time. */
export const QUVABookingZonesForm = ({
  quvaConfigType,
  date,
  startTime,
  endTime,
  startTimeOptions,
  endTimeOptions,
  onDateSelected,
  onStartTimeSelected,
  onEndTimeSelected,
  selectedUnit,
  unitsAllDays,
  unitsFreeDays,
}: QUVABookingZonesFormProps) => {
  const text = useText();
  // Used twice below: its day is the earliest one the calendar offers, and start times must lie
  // after it. At 14:10 an option for 14:00 is gone and 14:30 stays; one that equals now is dropped
  // too. End times are passed on unfiltered.
  const now = useNow();
  // One value for both sheets, so they can never be open at the same time; undefined means that
  // both are closed.
  const [openSheet, setOpenSheet] = useState<'calendar' | 'times'>();
  // Given to the sheet and to its content, so that the close button and the modal inside end in
  // the same state.
  const closeModal = () => setOpenSheet(undefined);

  // A service without a group is treated as a zone and therefore gets the time field as well. Each
  // other group shows the day alone.
  const group = getServiceGroup(quvaConfigType) ?? 'zone';
  const { timesLabelKey, accentColor } = getServiceKind(quvaConfigType);
  // Only events tint the calendar icon with the colour of their service.
  const dateIconColor = group === 'event' ? accentColor : Colors.gray80;

  // Both sheets stay mounted in the tree and are steered by isVisible alone. The time sheet is
  // there for each group, but only the time field of a zone can open it.
  return (
    <View style={styles.block}>
      <QUVABookingZonesSectionLabel color={Colors.gray100}>
        {timesLabelKey && text(timesLabelKey)}
      </QUVABookingZonesSectionLabel>
      <View style={styles.fields}>
        <FormInput
          editable={false}
          hint={ownWords.date}
          inputStyle={styles.value}
          onPress={() => setOpenSheet('calendar')}
          RightComponent={<AppImage source={Images.icAddCalendar} style={styles.icon} tintColor={dateIconColor} />}
          style={styles.field}
          value={formatBookingDay(date)}
        />
        {group === 'zone' && (
          <FormInput
            editable={false}
            hint={ownWords.time}
            inputStyle={styles.value}
            onPress={() => setOpenSheet('times')}
            RightComponent={<AppImage source={Images.icClock} style={styles.icon} tintColor={Colors.gray80} />}
            style={styles.times}
            value={`${formatBookingTime(startTime)} - ${formatBookingTime(endTime)}`}
          />
        )}
      </View>

      <BottomSheet isVisible={openSheet === 'calendar'} onClosePress={closeModal} title="">
        <CalendarModal
          closeModal={closeModal}
          date={date}
          group={group}
          minDate={dayjs(now).format(ISO8601_COMPLETE_DATE_FORMAT)}
          onDateSelected={onDateSelected}
          selectedUnit={selectedUnit}
          unitsAllDays={unitsAllDays}
          unitsFreeDays={unitsFreeDays}
        />
      </BottomSheet>
      <BottomSheet isVisible={openSheet === 'times'} onClosePress={closeModal} title="">
        <TimeModal
          closeModal={closeModal}
          endTime={endTime}
          endTimeOptions={endTimeOptions}
          onEndTimeSelected={onEndTimeSelected}
          onStartTimeSelected={onStartTimeSelected}
          startTime={startTime}
          // Time goes on while the screen is open.
          startTimeOptions={startTimeOptions.filter(({ id }) => Date.parse(id) > now)}
        />
      </BottomSheet>
    </View>
  );
};

/**
 * The two fields need 146 + 154 = 300 plus the gap to share a line. Below that the times wrap, and
 * flexGrow lets each field fill its own line.
 */
const styles = StyleSheet.create({
  block: { paddingHorizontal: SIDE_MARGIN },
  // Side by side where day and times fit whole beside their icons, else one below the other.
  fields: { flexDirection: 'row', flexWrap: 'wrap', gap: gaps.near, marginTop: gaps.near },
  field: { flexGrow: 1, flexBasis: 146 },
  times: { flexGrow: 1, flexBasis: 154 },
  value: { ...textStyles.row, fontSize: 14 },
  icon: { width: 20, height: 20 },
});
