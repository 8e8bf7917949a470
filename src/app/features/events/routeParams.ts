declare module '@/navigation/routeParams' {
  interface RouteParams {
    EventsList: { exclusiveChannelId?: string | number };
    EventDetails: { data: object };
  }
}

export {};
