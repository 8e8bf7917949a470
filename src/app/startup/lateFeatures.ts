import type { StoreTask } from '@/store/appStore';

/** What start-up asks of features. Each is loaded when it runs, so that the first screen waits for none of them. */
const tasks = {
  logoutUser: async () => (await import('@/features/userAuth/store/userSession')).userSession.logoutUser(),
  fetchUserData: async () => (await import('@/features/userAuth/store/userSession')).userSession.fetchUserData(),
  fetchUserCoupons: async () => (await import('@/features/userAuth/store/userSession')).userSession.fetchUserCoupons(),
  getAndFetchShoppingInfo: async () =>
    (await import('@/features/shopping/info/store/getAndFetchShoppingInfo')).getAndFetchShoppingInfo(),
  fetchWordPressBanners: async () =>
    (await import('@/features/content/store/fetchWordPressBanners')).fetchWordPressBanners(),
  getAndFetchStores: async () => (await import('@/features/stores/store/getAndFetchStores')).getAndFetchStores(true),
  getAndFetchStoreCategories: async () =>
    (await import('@/features/stores/store/getAndFetchStoreCategories')).getAndFetchStoreCategories(true),
  getAndFetchStoresOpeningHours: async () =>
    (await import('@/features/stores/store/getAndFetchStoresOpeningHours')).getAndFetchStoresOpeningHours(true),
} satisfies Record<string, () => Promise<StoreTask<unknown>>>;

/** Never rejects: a feature that fails leaves what the device holds. */
export const runLateFeature =
  (name: keyof typeof tasks): StoreTask<Promise<void>> =>
  async (dispatch) => {
    try {
      const task: StoreTask<unknown> = await tasks[name]();
      await dispatch(task);
    } catch {
      // See above.
    }
  };
