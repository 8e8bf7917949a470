import type { FeatureTaskLoaders } from '@/navigation/featureTasks';
import { notBuilt } from '@/navigation/notBuilt';

const userSession = async () => (await import('@/features/userAuth/store/userSession')).userSession;

/** Where the tasks come from that start-up, links, tabs and banners run. */
export const featureTaskLoaders: FeatureTaskLoaders = {
  completeProfile: async () => (await import('@/features/userAuth/store/completeProfile')).completeProfile,
  confirmPin: notBuilt,
  decodeBookBabyStrollerQRCode: notBuilt,
  fetchParkingQRCodes: notBuilt,
  fetchShoppingServices: async () => {
    const { shoppingService } = await import('@/features/shopping/services/shoppingService');
    return (exclusiveOnly) => () => shoppingService.fetchShoppingServices(exclusiveOnly);
  },
  fetchUserCoupons: async () => (await userSession()).fetchUserCoupons,
  fetchUserData: async () => (await userSession()).fetchUserData,
  fetchVisitor: notBuilt,
  fetchVisitorLicensePlates: notBuilt,
  fetchVisitorPaymentMethods: notBuilt,
  fetchWordPressBanners: async () =>
    (await import('@/features/content/store/fetchWordPressBanners')).fetchWordPressBanners,
  getAndFetchShoppingInfo: async () =>
    (await import('@/features/shopping/info/store/getAndFetchShoppingInfo')).getAndFetchShoppingInfo,
  getAndFetchStoreCategories: async () =>
    (await import('@/features/stores/store/getAndFetchStoreCategories')).getAndFetchStoreCategories,
  getAndFetchStores: async () => (await import('@/features/stores/store/getAndFetchStores')).getAndFetchStores,
  getAndFetchStoresOpeningHours: async () =>
    (await import('@/features/stores/store/getAndFetchStoresOpeningHours')).getAndFetchStoresOpeningHours,
  handleSmartParkingNavigation: notBuilt,
  logoutUser: async () => (await userSession()).logoutUser,
  navigateCyclingHubHistory: notBuilt,
  navigateMap: async () => (await import('@/features/indoorMap/store/navigateMap')).navigateMap,
  showCarLocation: notBuilt,
  showRegisterForExclusiveContentDialog: async () =>
    (await import('@/features/exclusiveContent/store/showRegisterForExclusiveContentDialog'))
      .showRegisterForExclusiveContentDialog,
  startQUVAFlow: notBuilt,
  startScanReceiptsFlow: notBuilt,
};
