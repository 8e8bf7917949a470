import { requestShoppingInfo } from '@/features/shopping/info/store/requestShoppingInfo';
import { runUnseenFeatureTask } from '@/navigation/featureTasks';
import type { StoreTask } from '@/store/appStore';
import {
  _getAndFetchHorizontalHeaderLogoUrl,
  _getAndFetchMainHeaderLogoUrl,
  _getAndFetchMoreListImages,
  _getAndFetchTabImages,
  _getAndFetchWalkthtoughPageImages,
} from './startupPictures';

/** Refreshes content and pictures behind the first screen. Each fails alone and leaves what the cache held. */
export const getAndFetchExtraAppData = (): StoreTask => (dispatch) => {
  const run = (task: StoreTask<Promise<void>>) => void dispatch(task).catch(() => undefined);

  void dispatch(requestShoppingInfo());
  run(runUnseenFeatureTask('getAndFetchStores', true));
  run(runUnseenFeatureTask('getAndFetchStoreCategories', true));
  run(runUnseenFeatureTask('getAndFetchStoresOpeningHours', true));
  run(_getAndFetchTabImages());
  run(_getAndFetchWalkthtoughPageImages());
  run(_getAndFetchMainHeaderLogoUrl());
  run(_getAndFetchHorizontalHeaderLogoUrl());
  run(_getAndFetchMoreListImages());
  run(runUnseenFeatureTask('fetchWordPressBanners'));
};
