declare module '@/navigation/routeParams' {
  interface RouteParams {
    UserChangeEmailPassword: { isEmail: boolean };
  }
}

export {};
