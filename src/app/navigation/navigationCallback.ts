/**
 * How a flow that was interrupted, mostly by a sign-in, goes on when it ends. Every screen of the flow hands the pair
 * on to the next one.
 */
export interface NavigationCallbackParams {
  /** Key of the screen that the flow started from; null means none. */
  initialNavigationRouteKey?: string | null;
  /** Which feature waits for the sign-in. */
  flowType?: string;
  /** How the flow ended; absent when the visitor left it without a result. */
  flowResultType?: string;
  /** What the feature wants back. */
  extraData?: object;
  rovantaData?: object;
}

export interface NavigationCallback {
  /** "USER_AUTH" or "QUVA". */
  navigationCallbackKey?: string;
  navigationCallbackParams?: NavigationCallbackParams;
}
