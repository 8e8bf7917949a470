/**
 * Adds the ExclusiveContent route, with its optional channelId, to the shared RouteParams.
 */
declare module '@/navigation/routeParams' {
  interface RouteParams {
    ExclusiveContent: { channelId?: string | number };
  }
}

/**
 * Makes this a module; without it the block above would declare the other module instead of
 * extending it.
 */
export {};
