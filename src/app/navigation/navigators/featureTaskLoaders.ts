import type { FeatureTaskLoaders } from '@/navigation/featureTasks';

/** Where the tasks that links, tabs and banners start come from. */
export const featureTaskLoaders: FeatureTaskLoaders = {
  completeProfile: async () => (await import('@/features/userAuth/store/completeProfile')).completeProfile,
  fetchShoppingServices: async () => {
    const { shoppingService } = await import('@/features/shopping/services/shoppingService');
    return (exclusiveOnly) => () => shoppingService.fetchShoppingServices(exclusiveOnly);
  },
  getAndFetchShoppingInfo: async () =>
    (await import('@/features/shopping/info/store/getAndFetchShoppingInfo')).getAndFetchShoppingInfo,
  navigateMap: async () => (await import('@/features/indoorMap/store/navigateMap')).navigateMap,
  showRegisterForExclusiveContentDialog: async () =>
    (await import('@/features/exclusiveContent/store/showRegisterForExclusiveContentDialog'))
      .showRegisterForExclusiveContentDialog,
};
