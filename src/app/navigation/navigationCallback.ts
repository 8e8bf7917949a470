import type { AuthFlow, AuthFlowResult } from '@/constants/authFlowTypes';
import { navigationService } from '@/navigation/navigationService';

/**
 * How a flow that was interrupted, mostly by a sign-in, goes on when it ends. Every screen of the flow hands the pair
 * on to the next one.
 */
export interface NavigationCallbackParams {
  /** Key of the screen that the flow started from; null means none. */
  initialNavigationRouteKey?: string | null;
  /** Which feature waits for the sign-in. */
  flowType?: AuthFlow;
  /** How the flow ended; absent when the visitor left it without a result. */
  flowResultType?: AuthFlowResult;
  /** What the feature wants back. */
  extraData?: object;
  rovantaData?: object;
}

/** Who goes on: the feature that waited for the account, or the booking and payment screens. */
export type NavigationCallbackKey = 'USER_AUTH' | 'QUVA';

export interface NavigationCallback {
  navigationCallbackKey?: NavigationCallbackKey;
  navigationCallbackParams?: NavigationCallbackParams;
}

/** What a sign-in is opened with, so that the feature goes on after it. It starts from the screen in view unless told. */
export const navigationCallbackTo = (
  flowType: AuthFlow,
  more?: Pick<NavigationCallbackParams, 'initialNavigationRouteKey' | 'extraData' | 'rovantaData'>,
): Required<NavigationCallback> => ({
  navigationCallbackKey: 'USER_AUTH',
  navigationCallbackParams: {
    initialNavigationRouteKey: navigationService.getCurrentRoute()?.key ?? null,
    flowType,
    ...more,
  },
});
