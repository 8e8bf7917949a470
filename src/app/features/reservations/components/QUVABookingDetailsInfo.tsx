/*
 * Draws a booking as a card with torn edges and offers the actions that its state allows. Two
 * clocks run beside it: a countdown to the start, which brings up the button for opening and asks
 * the parent for fresh data, and a timer that asks again after the end. The component does not
 * change the booking itself; cancelling, opening and extending go to callbacks, and a new state
 * arrives through the props.
 */
import { useEffect, useEffectEvent, useState } from 'react';
import { StyleSheet, useWindowDimensions, View } from 'react-native';

import { MainButton } from '@/components/buttons/MainButton';
import { useHasFocus } from '@/components/screen/useHasFocus';
import { ZIGZAG_LINES_HEIGHT, ZigZagLines } from '@/components/sheet/ZigZagLines';
import { AppText } from '@/components/text/AppText';
import { SpokenAsOne } from '@/components/text/SpokenAsOne';
import { useCountdown } from '@/components/timer/useCountdown';
import { Colors } from '@/constants/Colors';
import { gaps, SIDE_MARGIN } from '@/constants/spacing';
import { textStyles } from '@/constants/textStyles';
import { BookingStatus } from '@/features/booking/services/quvaRecords';
import { formatQUVABookingDetails } from '@/features/booking/store/formatQUVABookingDetails';
import { renderStringWithEmbeddedLinks } from '@/services/texts';
import { useText } from '@/services/useText';
import type { QUVAConfigType } from '@/store/config/configTypes';
import { useAppDispatch } from '@/store/hooks';
import type { QUVABooking } from '@/store/quva/bookingRecords';

import { secondsUntil } from '../services/bookingWindow';
import { getZoneTextKey, isOlderConsultation } from '../services/serviceTexts';
import { useZero } from './BookingCountdown';

interface QUVABookingDetailsInfoProps {
  quvaConfigType?: QUVAConfigType;
  /** Another booking needs a new `key`. */
  booking: QUVABooking;
  type: 'details' | 'cancel';
  navigateCancel: () => void;
  /** Runs when the booking starts, and again and again once it has ended. */
  refresh?: () => void;
  /**
   * Belongs to the button for opening, which appears only once the start has come.
   */
  onPress?: () => void;
  canExtendBooking?: boolean;
  extendBooking?: () => void;
}

/**
 * Older consultations are asked about first, because they name a consultant where other kinds name
 * a place. The other kinds look up the text of their zone.
 */
const getPlaceKey = (kind?: QUVAConfigType): string =>
  (isOlderConsultation(kind)
    ? 'quva_personal_shopper_booking_history_item_consultant_label'
    : getZoneTextKey(kind, 'history_item_place_label')) ?? '';

/** A booking as a ticket, with what can be done about it. */
export const QUVABookingDetailsInfo = ({
  quvaConfigType,
  booking,
  navigateCancel,
  refresh,
  onPress,
  canExtendBooking,
  extendBooking,
}: QUVABookingDetailsInfoProps) => {
  const dispatch = useAppDispatch();
  const text = useText();
  const { width } = useWindowDimensions();
  const hasFocus = useHasFocus();
  const { unit, startDate, endDate, state, amount } = booking;
  // Worked out once, on mount, and then run down by the hook; a later change of the start date
  // does not reach it.
  const [secondsToStart] = useState(() => secondsUntil(startDate, Date.now()));
  const [remaining] = useCountdown(secondsToStart, []);
  // The countdown goes on under another screen, but the refresh waits until the visitor is back.
  // The arrow function allows for a parent that gives no refresh.
  useZero(remaining, () => refresh?.());

  // Reads the newest end date and callback at each tick, so neither has to restart the timer. If
  // an extension moves the end from 11:00 to 11:30, the ticks after 11:00 stop asking as soon as
  // the new booking is in the props.
  const refreshAfterEnd = useEffectEvent(() => {
    if (Date.now() >= Date.parse(endDate)) refresh?.();
  });
  // Ticks once a second, and only while the screen has focus. The cleanup stops the timer when the
  // focus goes or the card is unmounted; without it, each return to the screen would add another
  // timer.
  useEffect(() => {
    if (!hasFocus) return undefined;
    const timer = setInterval(() => refreshAfterEnd(), 1000);
    return () => clearInterval(timer);
  }, [hasFocus]);

  // Dispatched for the labels that it returns, and during the render. It must therefore not change
  // the store, as React expects rendering to have no side effects.
  const labels = dispatch(formatQUVABookingDetails(quvaConfigType, startDate, endDate, unit));
  const isFinished = state === BookingStatus.FINISHED;
  // Only the token named "place" is filled in here. The pieces are joined into a plain string
  // because they go into a label of a single line.
  const place = renderStringWithEmbeddedLinks(text(getPlaceKey(quvaConfigType)), (_key, token) =>
    token === 'place' ? labels.placeLabel : undefined,
  ).join('');
  // Not every kind has a text for opening; without one the button is left out, even after the
  // start.
  const openKey = getZoneTextKey(quvaConfigType, 'history_item_open_gate_button');
  // Shared by the upper and the lower edge. It is as wide as the window, wider than the card with
  // its side margins, and the card cuts off what stands out.
  const edge = { width, height: ZIGZAG_LINES_HEIGHT, color: Colors.white1, backgroundColor: Colors.transparent };

  // Before the start there is only the button to cancel. From the countdown's 0 on, the one for
  // opening joins it if the kind has a text for that. Extending needs the state STARTED, the
  // parent's leave and a kind that is not an older consultation. A finished booking has no buttons
  // at all, whatever the countdown says.
  return (
    <View style={styles.card}>
      <ZigZagLines {...edge} position="top" />
      <View style={styles.body}>
        <View style={styles.head}>
          <View style={styles.pill}>
            <AppText style={textStyles.name}>{unit.name}</AppText>
          </View>
          <AppText numberOfLines={2} style={styles.state}>
            {text(
              isFinished
                ? 'quva_booking_details_screen_book_finished_label'
                : 'quva_booking_details_screen_book_active_label',
            )}
          </AppText>
        </View>
        <View style={styles.separator} />
        <SpokenAsOne>
          <AppText numberOfLines={1} style={textStyles.label}>{`${place} `}</AppText>
          <AppText style={textStyles.name}>{unit.name}</AppText>
        </SpokenAsOne>
        <View style={styles.separator} />
        <View style={styles.times}>
          {[
            ['quva_booking_form_screen_start_button', labels.startTimeLabel],
            ['quva_booking_form_screen_end_button', labels.endTimeLabel],
            ['quva_booking_details_screen_date_label', labels.dateLocal1Label],
          ].map(([key, value]) => (
            <SpokenAsOne key={key}>
              <AppText style={textStyles.caption}>{text(key ?? '')}</AppText>
              <AppText style={textStyles.name}>{value}</AppText>
            </SpokenAsOne>
          ))}
        </View>
        <View style={styles.separator} />
        <AppText style={styles.price}>{`${amount ?? ''} €`}</AppText>
        {!isFinished && remaining === 0 && openKey && <MainButton label={text(openKey)} onPress={onPress} />}
        {!isFinished && (
          <MainButton
            label={text('quva_booking_details_screen_cancel_button')}
            look="outlined"
            onPress={navigateCancel}
          />
        )}
        {state === BookingStatus.STARTED && canExtendBooking && !isOlderConsultation(quvaConfigType) && (
          <MainButton
            label={text('quva_booking_details_screen_extend_button')}
            look="outlined"
            onPress={extendBooking}
          />
        )}
      </View>
      <ZigZagLines {...edge} position="bottom" />
    </View>
  );
};

/**
 * The hidden overflow on the card is what trims the zigzag edges to its width.
 */
const styles = StyleSheet.create({
  card: { marginHorizontal: SIDE_MARGIN, overflow: 'hidden' },
  body: { gap: gaps.normal, padding: 20, backgroundColor: Colors.white1 },
  head: { flexDirection: 'row', alignItems: 'center', gap: gaps.near },
  pill: { paddingVertical: 6, paddingHorizontal: gaps.normal, borderRadius: 16, backgroundColor: Colors.gray10 },
  state: { ...textStyles.subject, flex: 1 },
  separator: { height: 1, backgroundColor: Colors.gray20 },
  times: { flexDirection: 'row', justifyContent: 'space-between' },
  price: { ...textStyles.notice, textAlign: 'center' },
});
