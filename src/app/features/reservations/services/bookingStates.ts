import { Colors } from '@/constants/Colors';
import { BookingStatus } from '@/features/booking/services/quvaRecords';

interface BookingStateLook {
  labelKey: string;
  /** In a list. */
  color: string;
  /** Of the pill on a booking that is over. */
  pillColor?: string;
}

/** How the list of bookings names their states. Those that are still to come need no word. */
export const bookingStates: Partial<Record<string, BookingStateLook>> = {
  [BookingStatus.STARTED]: { labelKey: 'quva_booking_history_screen_active_item', color: Colors.green60 },
  [BookingStatus.FINISHED]: {
    labelKey: 'quva_booking_history_screen_terminated_item',
    color: Colors.gray80,
    pillColor: Colors.gray20,
  },
  [BookingStatus.CANCELED]: {
    labelKey: 'quva_booking_history_screen_canceled_item',
    color: Colors.pink60,
    pillColor: Colors.pink20,
  },
};

/** Nothing is left to be done about such a booking. */
export const isOver = (state: string): boolean => bookingStates[state]?.pillColor !== undefined;
