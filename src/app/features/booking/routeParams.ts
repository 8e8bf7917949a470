import type { NavigationCallback } from '@/navigation/navigationCallback';

interface BookingFlowParams extends NavigationCallback {
  quvaConfigType?: string;
}

declare module '@/navigation/routeParams' {
  interface RouteParams {
    QUVAOnboarding: BookingFlowParams & { bookNow?: boolean; data?: object };
    QUVABookingZones: BookingFlowParams & {
      email?: string;
      bookNow?: boolean;
      data?: object;
      unit?: object;
      unitsAllDays?: object;
      unitsFreeDays?: object;
    };
    QUVAZonesList: BookingFlowParams & { email?: string; bookNow?: boolean; data?: object };
    QUVABookingForm: BookingFlowParams & {
      email?: string;
      startTime?: string;
      endTime?: string;
      unit?: object;
    };
    QUVABookingMBWay: BookingFlowParams & { phone?: string; bookingId?: string };
    QUVABookingCreditCard: BookingFlowParams & {
      paymentMethodResponse?: object;
      parkingSessionUuid?: string;
      itemData?: object;
    };
    QUVABookingResult: BookingFlowParams & { type?: string; reason?: string; bookingId?: string; bookingName?: string };
  }
}
