import { CommonActions, createNavigationContainerRef, StackActions, TabActions } from '@react-navigation/native';
import type { NavigationAction, NavigationState, ParamListBase, PartialState, Route } from '@react-navigation/native';

type AnyNavigationState = NavigationState | PartialState<NavigationState>;

/** A route as the navigation state holds it; a screen that holds a navigator of its own has a `state`. */
interface StateRoute {
  key?: string;
  name: string;
  params?: object;
  state?: AnyNavigationState;
}

/** The app's only navigation container. Nothing moves before it is mounted. */
const ref = createNavigationContainerRef<ParamListBase>();

const dispatch = (action: NavigationAction) => {
  if (ref.isReady()) {
    ref.dispatch(action);
  }
};

/** The routes that lead to the one with this key, from the root stack down; empty when it is not open. */
const findRoutePath = (
  state: AnyNavigationState | undefined,
  key: string,
): { route: StateRoute; stateKey?: string }[] => {
  for (const route of (state?.routes ?? []) as StateRoute[]) {
    if (route.key === key) {
      return [{ route, stateKey: state?.key }];
    }
    const below = findRoutePath(route.state, key);
    if (below.length > 0) {
      return [{ route, stateKey: state?.key }, ...below];
    }
  }
  return [];
};

/** Goes back to an open route, closing what lies above it; says whether there was one. */
const returnToRoute = (key: string, params: object | undefined, merge: boolean): boolean => {
  const rootState = ref.isReady() ? ref.getRootState() : undefined;
  const [root, ...nested] = findRoutePath(rootState, key);
  if (!rootState || !root) {
    return false;
  }
  const screensAbove = rootState.index - rootState.routes.findIndex((route) => route.key === root.route.key);
  if (screensAbove > 0) {
    dispatch({ ...StackActions.pop(screensAbove), target: rootState.key });
  }
  nested.forEach(({ route, stateKey }) => dispatch({ ...TabActions.jumpTo(route.name), target: stateKey }));
  if (params) {
    const change = merge ? CommonActions.setParams(params) : CommonActions.replaceParams(params);
    dispatch({ ...change, source: key });
  }
  return true;
};

/**
 * Goes to the open route with this key; without one, opens a new screen when a name is given. Says whether the route was
 * open.
 */
const navigateKey = (key: string, name?: string, params?: object, merge = true): boolean => {
  const isOpen = returnToRoute(key, params, merge);
  if (!isOpen && name) {
    push(name, params);
  }
  return isOpen;
};

/**
 * Goes back to the open screen of this name, closes what lies above and adds the parameters to those it has;
 * opens the screen when there is none. Reaches a tab by its name from everywhere.
 */
const navigate = (name: string, params?: object, key?: string, merge = true) => {
  if (key) {
    navigateKey(key, name, params, merge);
    return;
  }
  dispatch(CommonActions.navigate(name, params, { pop: true, merge }));
};

/** Opens a new screen, also when one of this name is open. */
const push = (name: string, params?: object) => dispatch(StackActions.push(name, params));

/** Replaces all open screens. */
const reset = (state: { index: number; routes: { name: string; params?: object }[] }) => {
  // Addressed to the root stack: the navigator that has the focus may know some of the names too.
  dispatch({ ...CommonActions.reset(state), target: ref.isReady() ? ref.getRootState()?.key : undefined });
};

/**
 * What was open before each visit to a tab, the latest last: what is opened from the tab can lead there once more. It
 * lasts until the visitor changes the tab.
 */
let visit: { before: NavigationState[]; tab: string; end: () => void } | undefined;

const findTabInView = (): string | undefined => {
  const tabs = ref.isReady() ? ref.getRootState()?.routes.find(({ state }) => state)?.state : undefined;
  return tabs?.routes[tabs.index ?? 0]?.key;
};

/**
 * Goes to a tab by its name to look something up there. That closes the screens above the tabs; going back from the tab
 * opens them again.
 */
const visitTab = (name: string) => {
  const before = ref.isReady() ? ref.getRootState() : undefined;
  const origin = getCurrentRoute()?.key;
  navigate(name);
  const tab = getCurrentRoute()?.key;
  if (!before || !tab || tab === origin) return;
  if (visit?.tab === tab) {
    visit.before.push(before);
    return;
  }
  visit?.end();
  const stopListening = ref.addListener('state', () => findTabInView() !== tab && visit?.end());
  visit = {
    before: [before],
    tab,
    end: () => {
      stopListening();
      visit = undefined;
    },
  };
};

const goBack = () => {
  const before = visit && getCurrentRoute()?.key === visit.tab ? visit.before.pop() : undefined;
  if (before) {
    if (visit?.before.length === 0) visit.end();
    dispatch({ ...CommonActions.reset(before), target: before.key });
  } else {
    dispatch(CommonActions.goBack());
  }
};

/**
 * Closes the screen with this key, wherever it lies by now: a link or a notification may have opened others above it,
 * which stay.
 */
const close = (key: string | undefined) => {
  if (key !== undefined && getCurrentRoute()?.key === key) {
    goBack();
    return;
  }
  const state = ref.isReady() ? ref.getRootState() : undefined;
  const routes = state?.routes.filter((route) => route.key !== key) ?? [];
  if (!state || routes.length === state.routes.length) return;
  dispatch({ ...CommonActions.reset({ ...state, index: routes.length - 1, routes }), target: state.key });
};

const canGoBack = (): boolean =>
  ref.isReady() && (ref.canGoBack() || (visit !== undefined && getCurrentRoute()?.key === visit.tab));

/** Whether a screen of the root stack has this name, in view or below others. */
const isInStack = (name: string): boolean =>
  ref.isReady() && Boolean(ref.getRootState()?.routes.some((route) => route.name === name));

const getCurrentRoute = (): Route<string> | undefined => (ref.isReady() ? ref.getCurrentRoute() : undefined);

/** Whether the screen with this key is in view, covered by another one or another tab, or closed. */
const getPlace = (key: string): 'inView' | 'covered' | 'closed' => {
  const path = findRoutePath(ref.isReady() ? ref.getRootState() : undefined, key);
  if (path.length === 0) return 'closed';
  let state: AnyNavigationState | undefined = ref.getRootState();
  const isInView = path.every(({ route }) => {
    const shown = state?.routes[state.index ?? 0];
    state = shown?.state;
    return shown?.key === route.key;
  });
  return isInView ? 'inView' : 'covered';
};

/**
 * Position of the screen that is, or holds, the route with this key; -1 when there is none.
 * A screen that holds others is found by their keys only.
 */
const findNavigationRootRouteIndex = (routes: readonly StateRoute[], key: string): number =>
  routes.findIndex((route) =>
    route.state ? findNavigationRootRouteIndex(route.state.routes as StateRoute[], key) !== -1 : route.key === key,
  );

/** Moves between screens from anywhere in the app, also from code that is no screen. */
export const navigationService = {
  ref,
  navigate,
  navigateKey,
  visitTab,
  push,
  reset,
  goBack,
  close,
  canGoBack,
  isInStack,
  getCurrentRoute,
  getPlace,
  findNavigationRootRouteIndex,
};
