import type { NavigationCallback } from '@/navigation/navigationCallback';

declare module '@/navigation/routeParams' {
  interface RouteParams {
    RovantaAssociateCard: { licensePlate?: string | object; paymentMethod?: string | object };
    RovantaCode: NavigationCallback & {
      cardNumber?: string;
      nonceToken?: string;
      contact?: string;
      licensePlate?: string | object;
      paymentMethod?: string | object;
    };
    RovantaAssociationResult: NavigationCallback & { remove?: boolean };
  }
}
