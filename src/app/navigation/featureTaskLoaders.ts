import type { FeatureTaskLoaders } from '@/navigation/featureTasks';

/** Where the tasks that links, tabs and banners start come from. */
export const featureTaskLoaders: FeatureTaskLoaders = {
  // Nothing to fetch before the page of the centre information is here; its own task takes this place.
  getAndFetchShoppingInfo: async () => () => async () => ({ isSuccessful: true }),
};
