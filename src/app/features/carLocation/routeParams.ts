/*
 * Adds the parameters of three car location screens to the app's shared route types, so that
 * navigating to them is type-checked.
 */
import type { ParkingQRCode } from '@/store/storeCarLocation/carLocationRecords';

declare module '@/navigation/routeParams' {
  interface RouteParams {
    StoreCarLocationOnboarding: { skipCamera?: boolean; QRCodeId?: string };
    StoreCarLocationSaveLocation: { selectedParkingQRCode: ParkingQRCode };
    StoreCarLocationSendSMS: { selectedParkingQRCode: ParkingQRCode };
  }
}

export {};
