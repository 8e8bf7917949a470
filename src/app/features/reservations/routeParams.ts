import type { NavigationCallback } from '@/navigation/navigationCallback';
import type { QUVAConfigType } from '@/store/config/configTypes';
import type { QUVABooking } from '@/store/quva/bookingRecords';

interface ReservationParams extends NavigationCallback {
  quvaConfigType?: QUVAConfigType;
}

interface BookingParams extends ReservationParams {
  booking: QUVABooking;
}

declare module '@/navigation/routeParams' {
  interface RouteParams {
    QUVABookingHistory: ReservationParams;
    QUVABookingDetails: BookingParams & {
      canExtendBooking?: boolean;
      /** The visitor has just made this booking: nothing below the screen is worth going back to. */
      fromBooking?: boolean;
    };
    QUVABookingDetailsCancel: BookingParams;
    /** `openLock` asks for a code. */
    QUVABookingOpenGate: BookingParams & { openLock?: boolean };
    QUVABookingOpenGateCamera: BookingParams;
    QUVABookingOpenGateResult: NavigationCallback & { success?: boolean };
    /** `documentData` is a PDF document in Base64. */
    QUVABookingInvoice: { quvaConfigType?: QUVAConfigType; documentData?: string };
  }
}
