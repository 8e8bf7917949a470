import type { NavigationState, PartialState } from '@react-navigation/native';

/**
 * Names under which the screen in view is reported: those that its navigate function gave it, otherwise its route's.
 * A route with other parameters but without names has none.
 */
export const getScreenPath = (
  state: NavigationState | PartialState<NavigationState> | undefined,
): readonly string[] | undefined => {
  const route = state?.routes[state.index ?? state.routes.length - 1];
  if (!route) {
    return undefined;
  }
  if (route.state) {
    return getScreenPath(route.state);
  }
  return route.params
    ? (route.params as { analyticsScreenPath?: readonly string[] }).analyticsScreenPath
    : [route.name.toLowerCase()];
};
