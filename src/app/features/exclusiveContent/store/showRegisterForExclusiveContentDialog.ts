import { navigateUserAuthLogin } from '@/navigation/navigate';
import { navigationCallbackTo } from '@/navigation/navigationCallback';
import { hideDialog, showMessageDialog } from '@/notices/dialogs';
import type { StoreTask } from '@/store/appStore';

import { getExclusiveContentInvitation } from '../services/exclusiveContentInvitation';

/**
 * What a guest gets in place of content that is kept for signed-in visitors. After the sign-in the visitor is back on
 * the route with the key, or on the main screen without one.
 */
export const showRegisterForExclusiveContentDialog =
  (routeKey?: string): StoreTask<void> =>
  (dispatch, getState) => {
    const { canSignIn, title, description, button } = getExclusiveContentInvitation(getState());
    const goOn = () => {
      dispatch(hideDialog());
      if (!canSignIn) return;
      navigateUserAuthLogin(navigationCallbackTo('standard', { initialNavigationRouteKey: routeKey ?? null }));
    };
    dispatch(showMessageDialog(title, description, button, goOn));
  };
