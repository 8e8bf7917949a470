/*
 * Leads a visitor to the web page of an event's queue. A guest is sent to log in first when the
 * service demands it, with a callback that carries the service; otherwise the service's link opens
 * in a web view. The kind decides the callback and the title.
 */
import { navigateQUVAAuthLogin, navigateWebView } from '@/navigation/navigate';
import { navigationCallbackTo } from '@/navigation/navigationCallback';
import { getText } from '@/services/useText';
import type { StoreTask } from '@/store/appStore';
import { QUVAConfigType } from '@/store/config/configTypes';
import type { ShoppingService } from '@/store/shopping/shoppingRecords';
import { UserSelectors } from '@/store/user/userSlice';

/** Opens the page where a visitor joins an event's queue. The page is told the number of who is signed in. */
export const openEventQueue =
  (
    service: ShoppingService,
    kind: QUVAConfigType.QUEUE_CHRISTMAS | QUVAConfigType.QUEUE_HOSPITAL_TEDDORA,
  ): StoreTask<void> =>
  (dispatch, getState) => {
    const state = getState();
    const isChristmas = kind === QUVAConfigType.QUEUE_CHRISTMAS;
    const isUserLogged = UserSelectors.isUserLogged(state);
    // Tested before the link, so a guest who must log in is sent there even when the service has
    // no link.
    if (!isUserLogged && service.loginActive) {
      const flowType = isChristmas ? 'christmas_queue' : 'hospital_teddora_queue';
      navigateQUVAAuthLogin(navigationCallbackTo(flowType, { extraData: { data: service } }));
      return;
    }
    if (!service.link) return;
    const user = UserSelectors.user(state);
    // Encoding matters because a country code may hold a plus sign: '+48' and '123' become
    // '%2B48123'. The result is joined to the link with nothing between them, so the link must end
    // where the number belongs. For a guest it is empty and the link stays as it is.
    const phone = isUserLogged ? encodeURIComponent(`${user?.countryCode ?? ''}${user?.phoneNumber ?? ''}`) : '';
    const title = isChristmas ? service.serviceTitle : getText(state, 'quva_hospital_teddora_service_tile');
    dispatch(navigateWebView({ url: `${service.link}${phone}`, title }));
  };
