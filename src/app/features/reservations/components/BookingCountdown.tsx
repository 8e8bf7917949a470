/*
 * Counts down to the next turning point of a booking and reports when it gets there. The seconds
 * left are worked out once on mount, the countdown hook runs them down, and the zero hook watches
 * the result for the step to 0. That hook also serves other components with a countdown of their
 * own.
 */
import { useEffect, useEffectEvent, useRef, useState } from 'react';
import { StyleSheet, View } from 'react-native';

import { useHasFocus } from '@/components/screen/useHasFocus';
import { AppText } from '@/components/text/AppText';
import { ActiveParkingTimer } from '@/components/timer/ActiveParkingTimer';
import { useCountdown } from '@/components/timer/useCountdown';
import { Colors } from '@/constants/Colors';
import { gaps } from '@/constants/spacing';
import { textStyles } from '@/constants/textStyles';
import { BookingStatus } from '@/features/booking/services/quvaRecords';
import { useText } from '@/services/useText';
import type { QUVABooking } from '@/store/quva/bookingRecords';

import { secondsUntil } from '../services/bookingWindow';

/** Calls when a countdown that has run arrives at 0; under another screen, when the visitor comes back from there. */
export const useZero = (remaining: number, onZero: () => void) => {
  const hasFocus = useHasFocus();
  const former = useRef(remaining);
  // Lets the effect call the newest callback without listing it as a dependency, so a new function
  // from the parent does not run the effect again.
  const tellZero = useEffectEvent(onZero);
  // The former value is stored only while the screen has focus. If the visitor leaves at 5 and the
  // countdown ends meanwhile, the return finds 5 before and 0 now, and the call is made then.
  // Afterwards the former value is 0, so it is not repeated; a countdown that begins at 0 never
  // calls.
  useEffect(() => {
    if (!hasFocus) return;
    const hasArrived = former.current > 0 && remaining === 0;
    former.current = remaining;
    if (hasArrived) tellZero();
  }, [hasFocus, remaining]);
};

interface BookingCountdownProps {
  /** Another booking, or another state of it, needs a new `key`. */
  booking: QUVABooking;
  onZero: () => void;
}

/** To the start of a booking, and from then on to its end. */
export const BookingCountdown = ({ booking, onZero }: BookingCountdownProps) => {
  const text = useText();
  const hasStarted = booking.state === BookingStatus.STARTED;
  // The clock is read in the initializer, so later renders do not move the starting point.
  const [start] = useState(() => secondsUntil(hasStarted ? booking.endDate : booking.startDate, Date.now()));
  const [remaining, hours, minutes, seconds] = useCountdown(start, []);
  useZero(remaining, onZero);

  return (
    <View style={styles.countdown}>
      <AppText accessibilityRole="header" style={styles.title}>
        {text(
          hasStarted ? 'quva_booking_history_item_already_started' : 'quva_booking_history_item_available_in_label',
        )}
      </AppText>
      <ActiveParkingTimer
        color={hasStarted ? Colors.pink60 : undefined}
        hours={hours}
        minutes={minutes}
        seconds={seconds}
      />
    </View>
  );
};

const styles = StyleSheet.create({
  countdown: { gap: gaps.tight, paddingVertical: gaps.wide },
  title: { ...textStyles.heading, textAlign: 'center' },
});
