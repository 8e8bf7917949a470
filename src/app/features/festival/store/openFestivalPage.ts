import { encodeUrlEmail } from '@/features/userAuth/services/urlEncoding';
import { navigateTarzioLandingPage, navigateWebView } from '@/navigation/navigate';
import { getText } from '@/services/useText';
import type { StoreTask } from '@/store/appStore';
import { UserSelectors } from '@/store/user/userSlice';

/** Opens the festival's own page for the signed-in visitor; does nothing for one without an e-mail address. */
export const openFestivalPage = (): StoreTask<void> => (dispatch, getState) => {
  const state = getState();
  const address = getText(state, 'tarzio_webview_url');
  const email = UserSelectors.isUserLogged(state) ? UserSelectors.user(state)?.email : undefined;
  if (!address || !email) return;
  dispatch(
    navigateWebView({ url: `${address}${encodeUrlEmail(email)}`, onBackPress: () => navigateTarzioLandingPage() }),
  );
};
