declare module '@/navigation/routeParams' {
  interface RouteParams {
    StoreCarLocationOnboarding: { skipCamera?: boolean; QRCodeId?: string };
    StoreCarLocationSaveLocation: { selectedParkingQRCode: object };
  }
}

export {};
