import type { StoreTask } from '@/store/appStore';
import { ConfigSelectors } from '@/store/config/configSlice';
import { DataActions } from '@/store/data/dataSlice';
import { LoadingActions } from '@/store/loading/loadingSlice';
import { LoadingTypes } from '@/store/loading/loadingTypes';

import { wordPressBannersService } from '../services/wordPressBannersService';

/** Asks for the banners when a tab has a place for them. Without an answer the old ones stay. */
export const fetchWordPressBanners = (): StoreTask<Promise<void>> => async (dispatch, getState) => {
  const hasBannerSlider = ConfigSelectors.mainTabs(getState()).some(
    ({ content }) => Array.isArray(content) && content.some(({ type }) => type === 'wordpress_banner_slider'),
  );
  if (!hasBannerSlider) return;

  const { value: result } = await dispatch(
    LoadingActions.load(LoadingTypes.FETCH_WORDPRESS_BANNERS, wordPressBannersService.fetchWordPressBanners()),
  );
  if (result.isSuccessful) dispatch(DataActions.setWordPressBanners(result.data || []));
};
