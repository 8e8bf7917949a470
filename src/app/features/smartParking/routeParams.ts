import type { NavigationCallback } from '@/navigation/navigationCallback';

interface BookingFlowParams extends NavigationCallback {
  quvaConfigType?: string;
}

declare module '@/navigation/routeParams' {
  interface RouteParams {
    SmartParkingOnboarding: { data?: object; servicesData?: object };
    SmartParkingDashboard: { fromRegister?: boolean };
    SmartParkingHistory: { item?: object };
    SmartParkingRegisterDataSuccess: {
      licensePlate?: string | object;
      paymentMethod?: string | object;
      rovantaCard?: string | object;
    };
    SmartParkingActiveParking: { discountApplied?: boolean };
    SmartParkingPaymentMethodSuccess: BookingFlowParams & {
      success?: boolean;
      refreshPayment?: boolean;
      retryPayment?: boolean;
      paymentMethodName?: string;
      fromRegister?: boolean;
    };
    SmartParkingCreditCardPayment: NavigationCallback & {
      formContext?: string | object;
      transactionId?: string;
      uuid?: string;
      fromRegister?: boolean;
      refreshPayment?: boolean;
      parkingSessionUuid?: string;
      paymentMethodResponse?: object;
      licensePlateData?: object;
      billingData?: object;
    };
    SmartParkingRefreshPaymentMethod: { parkingSessionUuid?: string; item?: object };
    SmartParkingMBWay: BookingFlowParams & {
      phone?: string;
      paymentMethodResponse?: object;
      fromRegister?: boolean;
      parkingSessionUuid?: string;
      retryPayment?: boolean;
      itemData?: object;
      refreshMethodPayment?: boolean;
      licensePlateData?: object;
      billingData?: object;
    };
  }
}
