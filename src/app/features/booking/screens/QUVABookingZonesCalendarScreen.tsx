/*
 * Shows one day with a row of times for each unit passed in, and opens the older form once an
 * available unit has a start and an end. The route's params fill the choice when the screen
 * mounts; after that the choice lives in local state. The rows share one selected unit and one
 * pair of times, so choosing in one row replaces what was chosen in another. Instants are kept as
 * milliseconds and turned into ISO strings on the way to the form.
 */
import { useState } from 'react';
import { ScrollView, StyleSheet, View } from 'react-native';
import { useSafeAreaInsets } from 'react-native-safe-area-context';

import { ActionButton } from '@/components/buttons/ActionButton';
import { FormInput } from '@/components/form/underlinedField';
import { HeaderBar } from '@/components/screen/HeaderBar';
import { ScreenStatusBar } from '@/components/screen/ScreenStatusBar';
import { Colors, ScreenColors } from '@/constants/Colors';
import { defaultActionButtonHeight } from '@/constants/sizes';
import { gaps, SIDE_MARGIN } from '@/constants/spacing';
import { navigateQUVABookingForm } from '@/navigation/navigate';
import { useScreenParams } from '@/navigation/useScreenParams';
import { dayjs, ISO8601_COMPLETE_DATE_FORMAT, ISO8601_COMPLETE_DATE_LOCAL_1_FORMAT } from '@/services/dates';
import { useText } from '@/services/useText';
import { ConfigSelectors } from '@/store/config/configSlice';
import { useAppSelector } from '@/store/hooks';

import { QUVABookingZonesCalendarLegend } from '../components/QUVABookingZonesCalendarSlotIndicator';
import { QUVABookingZonesCalendarSlotsList } from '../components/QUVABookingZonesCalendarSlotsList';
import { QUVAHeaderLabel } from '../components/QUVAHeaderLabel';
import { fromDay, startOfUtcDay } from '../services/bookingTimes';
import { getServiceKind } from '../services/serviceKinds';

/**
 * Gives milliseconds, and keeps undefined as it is so that callers can tell a missing value from
 * the valid instant 0.
 */
const toInstant = (value?: string | number | Date) => (value === undefined ? undefined : dayjs(value).valueOf());

/** The day that the visitor's calendar shows at an instant, as picked days travel: 00:00 UTC. */
const toPickedDay = (instant: number) =>
  instant === startOfUtcDay(instant) ? instant : fromDay(dayjs(instant).format(ISO8601_COMPLETE_DATE_FORMAT));

/** The older view of a day: each unit with its times, and the way to the older form. */
const QUVABookingZonesCalendarScreen = () => {
  const params = useScreenParams<'QUVABookingZonesCalendar'>();
  const { quvaConfigType, email, units = [], navigationCallbackKey, navigationCallbackParams } = params;
  const text = useText();
  const { bottom } = useSafeAreaInsets();
  const actionColor = useAppSelector((state) => ConfigSelectors.themeConfig(state).action_color);
  // React calls the initialiser once, so a screen left open past midnight does not move to another
  // day.
  const [openedAt] = useState(Date.now);
  // A plain '2026-05-05' is parsed as local midnight, which at UTC+2 is 22:00 UTC on 4 May.
  // Reading the day back from the local calendar gives 5 May again, now as 00:00 UTC.
  const date = toPickedDay(toInstant(params.date) ?? openedAt);
  const [selectedUnit, setSelectedUnit] = useState(params.selectedUnit);
  const [times, setTimes] = useState({ startTime: toInstant(params.startTime), endTime: toInstant(params.endTime) });
  const { startTime, endTime } = times;
  // An availability that is not known counts as not available. The times are compared with
  // undefined, not tested for truth, because 0 is an instant as well.
  const canGoOn = selectedUnit?.isAvailable === true && startTime !== undefined && endTime !== undefined;

  const navigateForm = () => {
    // Also narrows the types: below this line the unit and both times are known to be set. An
    // undefined time would make toISOString throw.
    if (!canGoOn) return;
    navigateQUVABookingForm({
      navigationCallbackKey,
      navigationCallbackParams,
      quvaConfigType,
      email,
      startTime: new Date(startTime).toISOString(),
      endTime: new Date(endTime).toISOString(),
      unit: selectedUnit,
    });
  };

  // The date field only displays the day. It formats in UTC because the day is held as 00:00 UTC;
  // local formatting west of Greenwich would show the day before. The button is made taller by the
  // bottom inset and padded by the same amount, so its label stays above the system's bar.
  return (
    <View style={styles.screen}>
      <ScreenStatusBar />
      <HeaderBar
        backgroundColor={ScreenColors.main}
        title={text(getServiceKind(quvaConfigType).older?.calendarTitleKey ?? '')}
      />
      <ScrollView contentContainerStyle={{ paddingBottom: bottom + gaps.wide }}>
        <QUVAHeaderLabel style={styles.heading}>
          {text('quva_booking_zones_calendar_screen_header_label')}
        </QUVAHeaderLabel>
        <QUVABookingZonesCalendarLegend />
        <View style={styles.rows}>
          <FormInput
            editable={false}
            hint={text('quva_booking_zones_calendar_screen_date_label')}
            value={dayjs.utc(date).format(ISO8601_COMPLETE_DATE_LOCAL_1_FORMAT)}
          />
          {units.map((unit) => (
            <View key={unit.id} style={styles.row}>
              <QUVABookingZonesCalendarSlotsList
                date={date}
                endTime={endTime}
                quvaConfigType={quvaConfigType}
                selectedUnit={selectedUnit}
                setSelectedUnit={setSelectedUnit}
                startTime={startTime}
                unit={unit}
                updateStartTime={setTimes}
              />
            </View>
          ))}
        </View>
      </ScrollView>
      {canGoOn && (
        <ActionButton
          color={actionColor}
          label={text('quva_booking_zones_calendar_screen_next_button')}
          onPress={navigateForm}
          style={[styles.next, { height: defaultActionButtonHeight + bottom, paddingTop: 0, paddingBottom: bottom }]}
        />
      )}
    </View>
  );
};

const styles = StyleSheet.create({
  screen: { flex: 1, backgroundColor: ScreenColors.main },
  heading: { color: Colors.gray100 },
  rows: { marginTop: gaps.wide, paddingHorizontal: SIDE_MARGIN },
  row: { borderBottomWidth: 1, borderBottomColor: Colors.gray20 },
  next: { borderRadius: 0 },
});

export default QUVABookingZonesCalendarScreen;
