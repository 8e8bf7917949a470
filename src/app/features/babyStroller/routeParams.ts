/**
 * Merges the parameters that the pushchair screens take into the shared RouteParams interface.
 */
declare module '@/navigation/routeParams' {
  interface RouteParams {
    BookBabyStrollerOnboarding: { lockId?: string };
    BookBabyStrollerForm: { lockId: string };
    BookBabyStrollerFormCode: { lockId: string; phone: string };
    BookBabyStrollerConfirm: { lockId: string; phone: string; pin: string };
  }
}

/**
 * Makes the file a module; otherwise the block above would declare a new module instead of
 * extending the existing one.
 */
export {};
