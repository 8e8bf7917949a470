import { useEffect } from 'react';

import { showWebViewDialog } from '@/notices/dialogs';
import { useAppDispatch, useAppSelector } from '@/store/hooks';
import { ConfigSelectors } from '@/store/config/configSlice';
import { DataSelectors } from '@/store/data/dataSlice';
import { NavSelectors } from '@/store/nav/navSlice';

/** Shows the centre's page some time after the app has opened, once the visitor has opened it often enough. */
export const useStartupWebViewFeature = (): void => {
  const dispatch = useAppDispatch();
  const page = useAppSelector(ConfigSelectors.startupWebViewConfig);
  const appOpenedCount = useAppSelector(DataSelectors.appOpenedCount);
  const isWalkthroughShown = useAppSelector(NavSelectors.isWalkthroughShown);

  useEffect(() => {
    if (!page || !(appOpenedCount >= page.show_after_app_opened_count) || isWalkthroughShown !== true) {
      return undefined;
    }
    const timer = setTimeout(
      () => dispatch(showWebViewDialog(page.url, page.header_image_url)),
      page.show_after_seconds * 1000,
    );
    return () => clearTimeout(timer);
  }, [dispatch, page, appOpenedCount, isWalkthroughShown]);
};
