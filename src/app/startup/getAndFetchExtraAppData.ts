import { requestShoppingInfo } from '@/features/shopping/info/store/requestShoppingInfo';
import { runUnseenFeatureTask } from '@/navigation/featureTasks';
import { whenIdle } from '@/platform/idle';
import type { StoreTask } from '@/store/appStore';
import { DataSelectors } from '@/store/data/dataSlice';
import {
  _getAndFetchHorizontalHeaderLogoUrl,
  _getAndFetchMainHeaderLogoUrl,
  _getAndFetchMoreListImages,
  _getAndFetchTabImages,
  _getAndFetchWalkthtoughPageImages,
} from './startupPictures';

/**
 * Refreshes content and pictures behind the first screen, and whenever the app comes back on another day. Each fails
 * alone and leaves what was there.
 */
export const getAndFetchExtraAppData = (): StoreTask => (dispatch, getState) => {
  const hadStores = Boolean(DataSelectors.stores(getState()));
  const run = (task: StoreTask<Promise<void>>) => void dispatch(task).catch(() => undefined);

  void dispatch(requestShoppingInfo());
  run(_getAndFetchTabImages());
  run(_getAndFetchWalkthtoughPageImages());
  run(_getAndFetchMainHeaderLogoUrl());
  run(_getAndFetchHorizontalHeaderLogoUrl());

  // What the first screen does not show may not hold it back.
  void whenIdle().then(() => {
    // A first tab that shows the stores has asked for them already.
    if (hadStores || !DataSelectors.stores(getState())) run(runUnseenFeatureTask('getAndFetchStores', true));
    run(runUnseenFeatureTask('getAndFetchStoreCategories', true));
    run(runUnseenFeatureTask('getAndFetchStoresOpeningHours', true));
    run(_getAndFetchMoreListImages());
    run(runUnseenFeatureTask('fetchWordPressBanners'));
  });
};
