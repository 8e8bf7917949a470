import type { NavigationCallback } from '@/navigation/navigationCallback';
import { navigationService } from '@/navigation/navigationService';

/** What the booking and payment screens are opened with, so that leaving them leads back to the screen in view. */
export const returnHere = (): Required<NavigationCallback> => ({
  navigationCallbackKey: 'QUVA',
  navigationCallbackParams: { initialNavigationRouteKey: navigationService.getCurrentRoute()?.key ?? null },
});
