import type { NavigationCallback } from '@/navigation/navigationCallback';
import type { PaymentMethodType } from '@/store/quva/paymentTypes';

/** The registration for parking that the card is added to; with both fields the way ends there. */
interface ParkingRegistration {
  licensePlate?: string;
  paymentMethod?: `${PaymentMethodType}`;
}

declare module '@/navigation/routeParams' {
  interface RouteParams {
    RovantaAssociateCard: ParkingRegistration;
    RovantaCode: NavigationCallback &
      ParkingRegistration & {
        cardNumber?: string;
        /** Belongs to the code that was sent. */
        nonceToken?: string;
        /** Where it was sent. */
        contact?: string;
      };
    /** `remove` after a card was taken off the account. */
    RovantaAssociationResult: NavigationCallback & { remove?: boolean };
  }
}
