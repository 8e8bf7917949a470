import { navigateUserAuthLogin } from '@/navigation/navigate';
import { hideDialog, showMessageDialog } from '@/notices/dialogs';
import { getText } from '@/services/useText';
import type { StoreTask } from '@/store/appStore';
import { ConfigSelectors } from '@/store/config/configSlice';

/**
 * What a guest gets in place of content that is kept for signed-in visitors. After the sign-in the visitor is back on
 * the route with the key, or on the main screen without one.
 */
export const showRegisterForExclusiveContentDialog =
  (routeKey?: string): StoreTask<void> =>
  (dispatch, getState) => {
    const features = ConfigSelectors.featuresConfig(getState());
    const canSignIn = features?.promotional_platform === true && features.promotional_platform_user === true;
    const text = (name: string) =>
      getText(getState(), `register_for_exclusive_content_dialog_${canSignIn ? '' : 'vantor_hub_disabled_'}${name}`);

    const goOn = () => {
      dispatch(hideDialog());
      if (!canSignIn) return;
      navigateUserAuthLogin({
        navigationCallbackKey: 'USER_AUTH',
        navigationCallbackParams: { initialNavigationRouteKey: routeKey ?? null, flowType: 'standard' },
      });
    };
    dispatch(showMessageDialog(text('title_label'), text('description_label'), text('button'), goOn));
  };
