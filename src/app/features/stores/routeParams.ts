/**
 * Adds the two store routes and their parameters to the navigation types.
 */
declare module '@/navigation/routeParams' {
  interface RouteParams {
    StoreDetails: { id: string };
    StoresList: { withBooking: boolean };
  }
}

export {};
