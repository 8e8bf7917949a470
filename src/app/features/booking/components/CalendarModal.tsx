/*
 * Shows a month in which one day can be picked, and hands that day back as a timestamp after
 * closing. `getCalendarDays` turns the group, the unit and the two day lists into marks and
 * bounds; `canBePicked` decides from these which days react, and `BookingCalendarDay` draws them.
 * Days are compared and looked up as "YYYY-MM-DD" strings, and only the way in and out goes
 * through `toDay` and `fromDay`. The header with its arrows and the legend are drawn here too.
 */
import { StyleSheet, View } from 'react-native';
import Calendar from 'react-native-calendars/src/calendar';
import type { DateData } from 'react-native-calendars/src/types';
import { useSafeAreaInsets } from 'react-native-safe-area-context';

import { IconButton } from '@/components/buttons/IconButton';
import { AppImage } from '@/components/image/AppImage';
import { AppText } from '@/components/text/AppText';
import { Colors, ScreenColors } from '@/constants/Colors';
import { Images } from '@/constants/Images';
import { ownWords } from '@/constants/ownWords';
import { gaps, SIDE_MARGIN } from '@/constants/spacing';
import { textStyles } from '@/constants/textStyles';
import { useText } from '@/services/useText';
import type { QUVAUnit } from '@/store/quva/bookingRecords';

import { getCalendarDays } from '../services/bookingCalendar';
import { fromDay, toDay } from '../services/bookingTimes';
import type { QUVAUnitDays } from '../services/quvaRecords';
import type { ServiceGroup } from '../services/serviceGroups';
import { BookingCalendarDay } from './BookingCalendarDay';
import { calendarWords, setCalendarWords } from './calendarLocale';

interface CalendarModalProps {
  closeModal: () => void;
  /** With 00:00 UTC of the picked day. */
  onDateSelected: (day: number) => void;
  /** Today on the phone's clock, "YYYY-MM-DD". */
  minDate: string;
  /** An instant of the chosen day. */
  date: number;
  group: ServiceGroup;
  /**
   * Without a unit, `getCalendarDays` gets an undefined `unitId`.
   */
  selectedUnit?: QUVAUnit;
  unitsAllDays?: QUVAUnitDays[];
  unitsFreeDays?: QUVAUnitDays[];
}

/**
 * Start of the text keys used below; '_available_label', for example, is added to it for the first
 * legend entry.
 */
const LEGEND_KEY = 'quva_personal_shoppper_zones_calendar_screen_legend';

/** A month of days to choose from, marked by what is free on them. */
export const CalendarModal = ({
  closeModal,
  onDateSelected,
  minDate: today,
  date,
  group,
  selectedUnit,
  unitsAllDays,
  unitsFreeDays,
}: CalendarModalProps) => {
  const text = useText();
  const { bottom } = useSafeAreaInsets();
  setCalendarWords();
  // `date` may be any instant of the day, while the marks and the calendar need the day's string.
  const chosenDay = toDay(date);
  // `marks` is keyed by day string, and a day may be missing from it. The bounds can differ from
  // `today`, which is only an input here.
  const { marks, minDate, maxDate } = getCalendarDays({
    group,
    chosenDay,
    today,
    unitId: selectedUnit?.id,
    unitsFreeDays,
    unitsAllDays,
  });
  // Governs two things: whether the legend is shown, and whether the day already chosen can be
  // picked again.
  const isBySlots = group !== 'zone';

  // `Calendar` isn't given the bounds, so this check alone keeps days outside them from being
  // picked.
  const canBePicked = (day: string) => {
    const mark = marks[day];
    // Zero-padded days sort as text just as they do in time: '2031-02-28' < '2031-03-01'. Both
    // bounds can be picked themselves, and a missing bound limits nothing.
    if ((minDate && day < minDate) || (maxDate && day > maxDate)) return false;
    // A day without a mark counts as free to pick. `unavailable` and `inactive` days never are,
    // and in the `zone` group neither is the chosen one.
    return mark === undefined || mark === 'available' || (mark === 'chosen' && isBySlots);
  };

  // Closes first and reports afterwards, so the caller's handler runs when the closing has already
  // been asked for.
  const pick = (day: string) => {
    closeModal();
    onDateSelected(fromDay(day));
  };

  return (
    <View style={[styles.sheet, { paddingBottom: bottom + gaps.normal }]}>
      <Calendar
        current={chosenDay}
        customHeader={MonthHeader}
        dayComponent={({ date: shownDate }: { date?: DateData }) =>
          shownDate ? (
            <BookingCalendarDay
              day={shownDate.dateString}
              isDisabled={!canBePicked(shownDate.dateString)}
              mark={marks[shownDate.dateString]}
              onPress={() => pick(shownDate.dateString)}
            />
          ) : null
        }
        firstDay={1}
        hideExtraDays
        style={styles.calendar}
        theme={{ calendarBackground: ScreenColors.main }}
      />
      {isBySlots && (
        <View style={styles.legend}>
          <LegendEntry color={Colors.green70} label={text(`${LEGEND_KEY}_available_label`)} />
          <LegendEntry color={Colors.gray100} label={text(`${LEGEND_KEY}_selected_label`)} />
          <LegendEntry color={Colors.gray20} label={text(`${LEGEND_KEY}_unavailable_label`)} />
        </View>
      )}
      {(group === 'consultation' || group === 'workshop') && (
        <View style={styles.note}>
          <AppImage source={Images.icInfo} style={styles.noteIcon} tintColor={Colors.gray80} />
          <AppText style={styles.noteText}>{text(`${LEGEND_KEY}_dates_alert`)}</AppText>
        </View>
      )}
    </View>
  );
};

interface MonthHeaderProps {
  /**
   * Only these two getters of the month are needed, so a plain `Date` would fit as well.
   */
  month?: { getFullYear: () => number; getMonth: () => number };
  addMonth?: (count: number) => void;
}

/**
 * Moves the first name to the end, to match `firstDay={1}`, which starts the rows on Monday;
 * change one and the columns no longer stand under their names. This runs once, when the module
 * loads. The names also serve as React keys below, so they have to differ from each other.
 */
const weekDays = [...calendarWords.dayNamesShort.slice(1), calendarWords.dayNamesShort[0]];

/**
 * Takes the place of the library's own header, so the arrows and the weekday names have to be
 * drawn here. `getMonth` counts from 0, which fits the index of `monthNames`. The arrows know no
 * bounds: a month beyond them can be opened, but its days stay disabled.
 */
const MonthHeader = ({ month, addMonth }: MonthHeaderProps) => (
  <View>
    <View style={styles.monthRow}>
      <IconButton
        accessibilityLabel={ownWords.previousMonth}
        icon={Images.icArrowBack}
        onPress={() => addMonth?.(-1)}
        size={14}
      />
      <AppText accessibilityRole="header" style={styles.month}>
        {month && `${calendarWords.monthNames[month.getMonth()]} ${month.getFullYear()}`}
      </AppText>
      <IconButton
        accessibilityLabel={ownWords.nextMonth}
        icon={Images.icArrowForward}
        onPress={() => addMonth?.(1)}
        size={14}
      />
    </View>
    <View style={styles.weekDays}>
      {weekDays.map((name) => (
        <AppText key={name} style={styles.weekDay}>
          {name}
        </AppText>
      ))}
    </View>
  </View>
);

/**
 * Takes the colour as it is given, so it has to be kept equal to the ground of the same mark in
 * `BookingCalendarDay`.
 */
const LegendEntry = ({ color, label }: { color: string; label: string }) => (
  <View style={styles.legendEntry}>
    <View style={[styles.legendDot, { backgroundColor: color }]} />
    <AppText style={styles.legendLabel}>{label}</AppText>
  </View>
);

/**
 * `calendar` sets the side padding to 0, as the sheet already brings the margin.
 */
const styles = StyleSheet.create({
  sheet: { paddingTop: gaps.normal, paddingHorizontal: SIDE_MARGIN, backgroundColor: ScreenColors.main },
  calendar: { paddingLeft: 0, paddingRight: 0 },
  monthRow: { flexDirection: 'row', alignItems: 'center', justifyContent: 'space-between', paddingHorizontal: 16 },
  month: { ...textStyles.subject },
  weekDays: { flexDirection: 'row', marginTop: gaps.normal, marginBottom: gaps.tight },
  weekDay: { ...textStyles.caption, flex: 1, color: Colors.gray60, textAlign: 'center' },
  legend: { flexDirection: 'row', flexWrap: 'wrap', justifyContent: 'center', gap: gaps.normal, marginTop: gaps.near },
  legendEntry: { flexDirection: 'row', alignItems: 'center', gap: 6 },
  legendDot: { width: 10, height: 10, borderRadius: 5 },
  legendLabel: { ...textStyles.caption },
  note: {
    flexDirection: 'row',
    alignItems: 'center',
    gap: gaps.near,
    marginTop: gaps.normal,
    padding: gaps.near,
    borderRadius: 8,
    backgroundColor: Colors.blue10,
  },
  noteIcon: { width: 20, height: 20 },
  noteText: { ...textStyles.caption, flex: 1 },
});
