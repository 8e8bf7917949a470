/*
 * Gives each feature task a loader that imports the task's module on demand and resolves to the
 * task function without running it. At load time only a type is taken from elsewhere, so this
 * table pulls in no feature code by itself. A caller awaits the loader, calls the function it gets
 * with the task's arguments and dispatches the result. A failed import rejects the loader's
 * promise, as nothing here catches it.
 */
import type { FeatureTaskLoaders } from '@/navigation/featureTasks';

/**
 * Shared by the three loaders that take a task from the session object. The module is evaluated
 * once, so later calls resolve to the same object.
 */
const userSession = async () => (await import('@/features/userAuth/store/userSession')).userSession;

/** Where the tasks come from that start-up, links, tabs and banners run. */
export const featureTaskLoaders: FeatureTaskLoaders = {
  // The import has to be awaited inside the parentheses: it resolves to the module, and the export
  // is read from that.
  associateRetailCard: async () =>
    (await import('@/features/retailCard/store/associateRetailCard')).associateRetailCard,
  completeProfile: async () => (await import('@/features/userAuth/store/completeProfile')).completeProfile,
  // The service method is no store task, so it is wrapped: the outer function takes the arguments,
  // the inner one ignores the store and makes the call when dispatched. Its result goes back to
  // whoever dispatched it.
  confirmPin: async () => {
    const { automatedLocksService } = await import('@/features/babyStroller/services/automatedLocksService');
    return (lockId, phone, pin) => () => automatedLocksService.confirmPin(lockId, phone, pin);
  },
  decodeBookBabyStrollerQRCode: async () =>
    (await import('@/features/babyStroller/store/bookBabyStrollerActions')).decodeBookBabyStrollerQRCode,
  // The export here is an object that groups several tasks, hence one more property after it;
  // fetchVisitor is read the same way.
  fetchParkingQRCodes: async () =>
    (await import('@/features/carLocation/store/storeCarLocationThunks')).storeCarLocationThunks.fetchParkingQRCodes,
  // Wrapped like confirmPin. Calling the loaded function with exclusiveOnly fetches nothing yet;
  // the request is made when the inner function is dispatched.
  fetchShoppingServices: async () => {
    const { shoppingService } = await import('@/features/shopping/services/shoppingService');
    return (exclusiveOnly) => () => shoppingService.fetchShoppingServices(exclusiveOnly);
  },
  fetchQUVAVisitorReservations: async () =>
    (await import('@/features/booking/store/fetchQUVAVisitorReservations')).fetchQUVAVisitorReservations,
  fetchUserCoupons: async () => (await userSession()).fetchUserCoupons,
  fetchUserData: async () => (await userSession()).fetchUserData,
  fetchVisitor: async () => (await import('@/features/booking/store/quvaThunks')).quvaThunks.fetchVisitor,
  // This task, fetchVisitorPaymentMethods and refreshParkingSessions come from one module, so the
  // first of them to be asked for loads it for the other two.
  fetchVisitorLicensePlates: async () =>
    (await import('@/features/smartParking/store/fetchParkingData')).fetchVisitorLicensePlates,
  fetchVisitorPaymentMethods: async () =>
    (await import('@/features/smartParking/store/fetchParkingData')).fetchVisitorPaymentMethods,
  fetchWordPressBanners: async () =>
    (await import('@/features/content/store/fetchWordPressBanners')).fetchWordPressBanners,
  getAndFetchShoppingInfo: async () =>
    (await import('@/features/shopping/info/store/getAndFetchShoppingInfo')).getAndFetchShoppingInfo,
  getAndFetchStoreCategories: async () =>
    (await import('@/features/stores/store/getAndFetchStoreCategories')).getAndFetchStoreCategories,
  getAndFetchStores: async () => (await import('@/features/stores/store/getAndFetchStores')).getAndFetchStores,
  getAndFetchStoresOpeningHours: async () =>
    (await import('@/features/stores/store/getAndFetchStoresOpeningHours')).getAndFetchStoresOpeningHours,
  handleSmartParkingNavigation: async () =>
    (await import('@/features/smartParking/store/handleSmartParkingNavigation')).handleSmartParkingNavigation,
  logoutUser: async () => (await userSession()).logoutUser,
  // Lives in the same module as startQUVAFlow, so loading either brings in both.
  navigateCyclingHubHistory: async () =>
    (await import('@/features/booking/store/startQUVAFlow')).navigateCyclingHubHistory,
  navigateMap: async () => (await import('@/features/indoorMap/store/navigateMap')).navigateMap,
  refreshParkingSessions: async () =>
    (await import('@/features/smartParking/store/fetchParkingData')).refreshParkingSessions,
  openFestivalPage: async () => (await import('@/features/festival/store/openFestivalPage')).openFestivalPage,
  showCarLocation: async () => (await import('@/features/carLocation/store/storeCarLocationActions')).showCarLocation,
  showRegisterForExclusiveContentDialog: async () =>
    (await import('@/features/exclusiveContent/store/showRegisterForExclusiveContentDialog'))
      .showRegisterForExclusiveContentDialog,
  silentSignIn: async () => (await import('@/features/userAuth/store/silentSignIn')).silentSignIn,
  startQUVAFlow: async () => (await import('@/features/booking/store/startQUVAFlow')).startQUVAFlow,
  updateBookedBabyStrollersState: async () =>
    (await import('@/features/babyStroller/store/updateBookedBabyStrollersState')).updateBookedBabyStrollersState,
  startScanReceiptsFlow: async () =>
    (await import('@/features/scanReceipts/store/startScanReceiptsFlow')).startScanReceiptsFlow,
};
