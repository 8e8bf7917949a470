/*
 * Draws one day of the month as a round, pressable radio button. The mark picks the colours from a
 * table, while `isDisabled` decides apart from it whether a press counts. The day stays a string
 * throughout: "2031-03-05" shows as 5, and its spoken label is formatted in UTC, so the phone's
 * time zone can't shift it.
 */
import { StyleSheet, View } from 'react-native';

import { PressArea } from '@/components/buttons/PressArea';
import { AppText } from '@/components/text/AppText';
import { Colors } from '@/constants/Colors';
import { textStyles } from '@/constants/textStyles';
import { dayjs } from '@/services/dates';

import type { DayMark } from '../services/bookingCalendar';

/**
 * An `inactive` day has no ground, so only its pale number shows.
 */
const looks: Record<DayMark, { ground?: string; text: string }> = {
  available: { ground: Colors.green70, text: Colors.gray0 },
  chosen: { ground: Colors.gray100, text: Colors.gray0 },
  unavailable: { ground: Colors.gray20, text: Colors.gray60 },
  inactive: { text: Colors.gray30 },
};

interface BookingCalendarDayProps {
  /** "YYYY-MM-DD" */
  day: string;
  mark?: DayMark;
  /** Not to be picked, whatever its look. */
  isDisabled: boolean;
  onPress: () => void;
}

/** A day in the booking calendar: a circle that says by its colour what is free. */
export const BookingCalendarDay = ({ day, mark, isDisabled, onPress }: BookingCalendarDayProps) => {
  const { ground, text } = mark ? looks[mark] : { ground: undefined, text: Colors.gray90 };
  // Days with a ground of their own for being chosen or unavailable keep their text colour; any
  // other disabled day gets a pale number, even an `available` one.
  const isPale = isDisabled && mark !== 'chosen' && mark !== 'unavailable';
  return (
    <PressArea
      accessibilityLabel={dayjs.utc(day).format('D [de] MMMM [de] YYYY')}
      accessibilityRole="radio"
      aria-checked={mark === 'chosen'}
      disabled={isDisabled}
      onPress={onPress}
      style={styles.day}
    >
      <View style={[styles.circle, { backgroundColor: ground }]}>
        <AppText style={[styles.number, { color: isPale ? Colors.gray30 : text }]}>{Number(day.slice(8))}</AppText>
      </View>
    </PressArea>
  );
};

/**
 * The pressable area is larger than the circle, whose radius of 17 is half its width of 34.
 */
const styles = StyleSheet.create({
  day: { width: 44, height: 40, alignItems: 'center', justifyContent: 'center' },
  circle: { width: 34, height: 34, alignItems: 'center', justifyContent: 'center', borderRadius: 17 },
  number: { ...textStyles.row, fontVariant: ['tabular-nums'] },
});
