import { DEEP_LINK_KEYS, deepLinkRouter } from '@/navigation/deepLinks/deepLinkRouter';
import type { DeepLinkKey } from '@/navigation/deepLinks/deepLinkRouter';
import type { LinkParts } from '@/navigation/deepLinks/linkParts';
import { reportFailure } from '@/platform/reportFailure';
import type { StoreTask } from '@/store/appStore';
import { ConfigSelectors } from '@/store/config/configSlice';

/** What links do is loaded with the first of them: most starts of the app see none. */
const runRoute =
  (key: DeepLinkKey, link: LinkParts): StoreTask<Promise<void>> =>
  async (dispatch) => {
    try {
      const { deepLinkRoutes } = await import('@/navigation/deepLinks/deepLinkRoutes');
      const handler = deepLinkRoutes[key](link);
      await (typeof handler === 'function' ? dispatch(handler) : dispatch(handler));
    } catch (error) {
      // A broken link does nothing, and keeps no other route from its own.
      reportFailure(`Following the link ${key}`, error);
    }
  };

/** Sets the links up at start-up. Fails when the configuration has no section for them. */
export const configDeepLinkingNavigationManager = (): StoreTask => (dispatch, getState) => {
  const section = ConfigSelectors.firebaseConfig(getState())?.deeplinks;
  if (!section) {
    throw new Error('The configuration names no links');
  }
  deepLinkRouter.reset();
  DEEP_LINK_KEYS.forEach((key) =>
    deepLinkRouter.addRoute(section[key], ({ parsedUrl }) => void dispatch(runRoute(key, parsedUrl))),
  );
};
