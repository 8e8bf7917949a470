import type { NavigationCallback } from '@/navigation/navigationCallback';
import type { PaymentMethodType, ProfileType } from '@/store/quva/paymentTypes';
import type { ParkingSession, VisitorPaymentMethod } from '@/store/smartParking/parkingRecords';

/** A car that is registered as soon as its payment method is approved. */
export interface LicensePlateData {
  /** The visitor's */
  uuid: string;
  name: string;
  plateNumber: string;
  countryCode: string;
}

/** Who gets the invoices of that car. */
export interface BillingData {
  /** The visitor's */
  uuid: string;
  name: string;
  email: string;
  vatNumber: string;
  countryCode: string;
  profileType: `${ProfileType}`;
}

/** What a new payment method is for; without any of it, it is only added. */
export interface PaymentMethodPurpose {
  fromRegister?: boolean;
  licensePlateData?: LicensePlateData;
  billingData?: BillingData;
  /** The session that is charged again. */
  parkingSessionUuid?: string;
}

declare module '@/navigation/routeParams' {
  interface RouteParams {
    SmartParkingOnboarding: { data?: object; servicesData?: object };
    SmartParkingDashboard: { fromRegister?: boolean };
    SmartParkingHistory: object;
    SmartParkingRegisterDataSuccess: {
      licensePlate?: string;
      paymentMethod?: `${PaymentMethodType}`;
      /** Whether a retail card was added on the way. */
      rovantaCard?: boolean;
    };
    SmartParkingActiveParking: { discountApplied?: boolean };
    SmartParkingPaymentMethodSuccess: NavigationCallback & {
      quvaConfigType?: string;
      success?: boolean;
      /** Nobody could tell: the method may turn out approved. */
      isUnconfirmed?: boolean;
      refreshPayment?: boolean;
      retryPayment?: boolean;
      paymentMethodName?: `${PaymentMethodType}`;
      fromRegister?: boolean;
    };
    SmartParkingCreditCardPayment: NavigationCallback &
      PaymentMethodPurpose & {
        formContext?: string;
        transactionId?: string;
        /** The new method's */
        uuid?: string;
        /** True when the card takes the place of a method that failed. */
        refreshPayment?: boolean;
        paymentMethodResponse?: VisitorPaymentMethod;
      };
    QUVABookingCreditCard: NavigationCallback & {
      quvaConfigType?: string;
      /** The card that the session is paid with. */
      paymentMethodResponse?: VisitorPaymentMethod;
      parkingSessionUuid?: string;
      itemData?: ParkingSession;
    };
    SmartParkingRefreshPaymentMethod: { parkingSessionUuid?: string; item?: ParkingSession };
    SmartParkingMBWay: NavigationCallback &
      PaymentMethodPurpose & {
        quvaConfigType?: string;
        /** As it is shown */
        phone?: string;
        /** The method that is approved, or that a session is paid with. */
        paymentMethodResponse?: VisitorPaymentMethod;
        /** True when a session is paid, false when the method itself is approved. */
        retryPayment?: boolean;
        itemData?: ParkingSession;
        /** True when the method takes the place of one that failed. */
        refreshMethodPayment?: boolean;
      };
  }
}
