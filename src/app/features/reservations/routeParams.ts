import type { NavigationCallback } from '@/navigation/navigationCallback';

interface BookingFlowParams extends NavigationCallback {
  quvaConfigType?: string;
}

declare module '@/navigation/routeParams' {
  interface RouteParams {
    QUVABookingHistory: BookingFlowParams;
    QUVABookingDetails: BookingFlowParams & {
      booking?: object;
      canExtendBooking?: boolean;
      fromBooking?: boolean;
    };
    QUVABookingOpenGate: BookingFlowParams & { booking?: object; openLock?: boolean };
    QUVABookingOpenGateCamera: BookingFlowParams & { booking?: object };
    QUVABookingOpenGateResult: NavigationCallback & { success?: boolean };
  }
}
