declare module '@/navigation/routeParams' {
  interface RouteParams {
    /** One of `FirebaseVantorHubUserProfileTab`; without it, or when it is not there, the first tab opens. */
    UserProfile: { navigateToTab?: string };
  }
}

export {};
