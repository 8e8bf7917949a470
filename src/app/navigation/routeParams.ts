import type { RouteName } from '@/navigation/routeNames';

/**
 * What each route takes. A feature declares its own in a `routeParams.ts` in its folder; a route that nobody declares
 * takes nothing.
 */
export interface RouteParams {
  Main: { analyticsScreenPath?: string[] };
}

export type ParamsOf<Name extends RouteName> = Name extends keyof RouteParams ? RouteParams[Name] : object;
