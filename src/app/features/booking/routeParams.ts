import type { NavigationCallback } from '@/navigation/navigationCallback';
import type { QUVAConfigType } from '@/store/config/configTypes';
import type { QUVAUnit } from '@/store/quva/bookingRecords';
import type { ShoppingService } from '@/store/shopping/shoppingRecords';

import type { QUVAUnitDays } from './services/quvaRecords';

interface BookingFlowParams extends NavigationCallback {
  quvaConfigType?: QUVAConfigType;
}

interface BookingStartParams extends BookingFlowParams {
  email?: string;
  bookNow?: boolean;
  /** The catalogue entry that the booking started from. */
  data?: Partial<ShoppingService>;
}

export type QUVABookingResultReason =
  | 'booking_confirmed'
  | 'booking_canceled'
  | 'booking_canceled_error'
  | 'booking_payment_error'
  /** Nobody could tell whether the booking was made or paid: it may show later among the visitor's bookings. */
  | 'booking_unconfirmed';

declare module '@/navigation/routeParams' {
  interface RouteParams {
    QUVAOnboarding: BookingStartParams;
    QUVAZonesList: BookingStartParams;
    QUVABookingZones: BookingStartParams & {
      /** The consultant, workshop or event that was chosen before. */
      unit?: QUVAUnit;
      unitsAllDays?: QUVAUnitDays[];
      unitsFreeDays?: QUVAUnitDays[];
      /** Moves this booking to another unit instead of making a new one. */
      changeBookingUnitData?: { bookingId: string; visitorId: string };
    };
    QUVABookingZonesCalendar: BookingFlowParams & {
      email?: string;
      date?: string | number | Date;
      units?: QUVAUnit[];
      selectedUnit?: QUVAUnit;
      startTime?: string | number | Date;
      endTime?: string | number | Date;
    };
    QUVABookingForm: BookingFlowParams & {
      email?: string;
      startTime?: string;
      endTime?: string;
      unit?: QUVAUnit;
      extendBookingData?: { userPhone?: string; mbWayPhone?: string };
    };
    /** `phone` with its dialling prefix. */
    QUVABookingMBWay: BookingFlowParams & { phone?: string; bookingId?: string };
    QUVABookingResult: BookingFlowParams & {
      type?: 'success' | 'error';
      reason?: QUVABookingResultReason;
      bookingId?: string;
      bookingName?: string;
    };
  }
}
