import { useRef, useState } from 'react';

import { Snackbar } from '@/components/snackbar/Snackbar';
import { useText } from '@/services/useText';
import type { QUVAConfigType } from '@/store/config/configTypes';
import { AlertType } from '@/store/dealsAndRewards/dealsAndRewardsTypes';
import { useAppDispatch } from '@/store/hooks';
import type { QUVABooking } from '@/store/quva/bookingRecords';

import { addBookingToCalendar } from '../store/addBookingToCalendar';

/** Saves a booking in the visitor's calendar; each attempt gets a notice of its own. */
export const useCalendarEntry = (quvaConfigType?: QUVAConfigType) => {
  const dispatch = useAppDispatch();
  const text = useText();
  const [outcome, setOutcome] = useState<{ attempt: number; isSaved: boolean }>();
  const lastPress = useRef(-Infinity);

  const addToCalendar = async (booking: QUVABooking) => {
    // Who taps twice wants one entry.
    if (Date.now() - lastPress.current < 1000) return;
    lastPress.current = Date.now();
    const isSaved = await dispatch(addBookingToCalendar(quvaConfigType, booking));
    setOutcome((former) => ({ attempt: (former?.attempt ?? 0) + 1, isSaved }));
  };

  const notice = outcome && (
    <Snackbar
      customIsPressDisable
      customMessage={text(
        outcome.isSaved ? 'quva_booking_add_to_calendar_success_label' : 'quva_booking_add_to_calendar_error_label',
      )}
      customType={outcome.isSaved ? AlertType.SUCCESS : AlertType.ERROR}
      key={outcome.attempt}
    />
  );
  /** For a screen that is about to draw itself anew: what it has told once must not come again. */
  const dropNotice = () => setOutcome(undefined);
  return { addToCalendar, notice, dropNotice };
};
