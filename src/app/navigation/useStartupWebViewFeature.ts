import { useEffect } from 'react';

import { navigationService } from '@/navigation/navigationService';
import { getMainTabScreenRouteName } from '@/navigation/routeNames';
import { showWebViewDialog } from '@/notices/dialogs';
import type { StoreTask } from '@/store/appStore';
import { BaseModalSelectors } from '@/store/baseModal/baseModalSlice';
import { useAppDispatch, useAppSelector } from '@/store/hooks';
import { ConfigSelectors } from '@/store/config/configSlice';
import { DataSelectors } from '@/store/data/dataSlice';
import { DialogSelectors } from '@/store/dialog/dialogSlice';
import { NavSelectors } from '@/store/nav/navSlice';

const lookAgainAfter = 1000;

/** Neither another screen nor a notice covers it. */
const isFirstTabInView = (): StoreTask<boolean> => (_dispatch, getState) => {
  const state = getState();
  const [firstTab] = ConfigSelectors.mainTabs(state);
  return (
    navigationService.getCurrentRoute()?.name === getMainTabScreenRouteName(firstTab?.id) &&
    !DialogSelectors.isShowingDialog(state) &&
    !BaseModalSelectors.isShowingBaseModal(state)
  );
};

/**
 * Shows the centre's page some time after the app has opened, once the visitor has opened it often enough. It waits for
 * the first tab: elsewhere it would come over what somebody types.
 */
export const useStartupWebViewFeature = (): void => {
  const dispatch = useAppDispatch();
  const page = useAppSelector(ConfigSelectors.startupWebViewConfig);
  const appOpenedCount = useAppSelector(DataSelectors.appOpenedCount);
  const isWalkthroughShown = useAppSelector(NavSelectors.isWalkthroughShown);

  useEffect(() => {
    if (!page || !(appOpenedCount >= page.show_after_app_opened_count) || isWalkthroughShown !== true) {
      return undefined;
    }
    const show = () => {
      if (dispatch(isFirstTabInView())) dispatch(showWebViewDialog(page.url, page.header_image_url));
      // A way from one screen to the next can lead past the tab, so the page doesn't come as soon as it is there.
      else timer = setTimeout(show, lookAgainAfter);
    };
    let timer = setTimeout(show, page.show_after_seconds * 1000);
    return () => clearTimeout(timer);
  }, [dispatch, page, appOpenedCount, isWalkthroughShown]);
};
