declare module '@/navigation/routeParams' {
  interface RouteParams {
    UserProfile: { navigateToTab?: string };
  }
}

export {};
