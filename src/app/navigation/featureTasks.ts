import { showGenericErrorDialog } from '@/notices/dialogs';
import { reportFailure } from '@/platform/reportFailure';
import type { APIResponse } from '@/services/apiResponse';
import type { StoreTask } from '@/store/appStore';
import type { BabyStrollerTrip } from '@/store/automatedLocks/strollerRecords';
import type { QUVAConfigType } from '@/store/config/configTypes';
import type { ScanReceiptsFlow } from '@/store/data/receiptRecords';
import type { LoadingKey } from '@/store/loading/loadingTypes';
import type { MapStateActionType } from '@/store/map/mapTypes';
import type { QUVAUnit } from '@/store/quva/bookingRecords';
import type { ShoppingService } from '@/store/shopping/shoppingRecords';
import type { ParkingQRCode } from '@/store/storeCarLocation/carLocationRecords';
import type { User } from '@/store/user/userRecords';

/**
 * Tasks of features that start-up, links, tabs and banners run: what each is given and what it answers. They are loaded
 * when first needed, so that the first screen waits for none of them and this room knows no feature.
 */
export interface FeatureTasks {
  getAndFetchShoppingInfo: { given: []; answer: APIResponse };
  /** Adds what the visitor's account lacks. */
  completeProfile: { given: [answers: Pick<User, 'gender' | 'dateOfBirth'>]; answer: APIResponse };
  showRegisterForExclusiveContentDialog: { given: [routeKey?: string]; answer: unknown };
  navigateMap: { given: [placeId?: string | number, action?: MapStateActionType]; answer: unknown };
  startQUVAFlow: {
    given: [
      quvaConfigType: QUVAConfigType,
      bookNow: boolean,
      data?: Partial<ShoppingService>,
      showsDetailsFirst?: boolean,
      /** What an event is booked with. */
      selection?: { unit?: QUVAUnit; unitsAllDays?: string[]; unitsFreeDays?: string[] },
    ];
    answer: unknown;
  };
  openFestivalPage: { given: []; answer: unknown };
  navigateCyclingHubHistory: { given: []; answer: unknown };
  handleSmartParkingNavigation: { given: []; answer: unknown };
  startScanReceiptsFlow: {
    given: [campaignId: string, showOnboarding: boolean, onReady: (flow: ScanReceiptsFlow) => void];
    answer: unknown;
  };
  fetchParkingQRCodes: { given: []; answer: APIResponse<ParkingQRCode[]> };
  decodeBookBabyStrollerQRCode: { given: [code: string]; answer: APIResponse<{ lockId: string }> };
  /** Opens a stroller's lock with the code that it has accepted before. */
  confirmPin: { given: [lockId: string, phone: string, pin: string]; answer: APIResponse<{ tripId: string }> };
  updateBookedBabyStrollersState: { given: [trips: readonly BabyStrollerTrip[]]; answer: unknown };
  showCarLocation: { given: []; answer: unknown };
  fetchShoppingServices: { given: [exclusiveOnly: boolean]; answer: APIResponse<ShoppingService[]> };
  /** What the reservable services know of the visitor: asked anew with the account. */
  fetchVisitor: { given: [user: User, makesKnown?: boolean]; answer: unknown };
  /** Offers to add a retail card after a first registration for parking; true when its screen is open. */
  associateRetailCard: {
    given: [registration: { licensePlate?: string; paymentMethod: 'mbway' | 'cc' }];
    answer: boolean;
  };
  fetchQUVAVisitorReservations: { given: [visitorUuid: string, loadingKey: LoadingKey]; answer: unknown };
  fetchVisitorLicensePlates: { given: []; answer: unknown };
  fetchVisitorPaymentMethods: { given: []; answer: unknown };
  refreshParkingSessions: { given: []; answer: unknown };
  logoutUser: { given: []; answer: unknown };
  /** Signs the visitor in again with what the device keeps, when a call finds the session ended. */
  silentSignIn: { given: []; answer: unknown };
  fetchUserData: { given: []; answer: unknown };
  fetchUserCoupons: { given: []; answer: unknown };
  fetchWordPressBanners: { given: []; answer: unknown };
  getAndFetchStores: { given: [refreshes: boolean]; answer: unknown };
  getAndFetchStoreCategories: { given: [refreshes: boolean]; answer: unknown };
  getAndFetchStoresOpeningHours: { given: [refreshes: boolean]; answer: unknown };
}

type FeatureTask<Name extends keyof FeatureTasks> = (
  ...given: FeatureTasks[Name]['given']
) => StoreTask<FeatureTasks[Name]['answer'] | Promise<FeatureTasks[Name]['answer']>>;

export type FeatureTaskLoaders = {
  [Name in keyof FeatureTasks]: () => Promise<FeatureTask<Name>>;
};

let loaders: Partial<FeatureTaskLoaders> = {};

export const setFeatureTaskLoaders = (featureTaskLoaders: Partial<FeatureTaskLoaders>): void => {
  loaders = featureTaskLoaders;
};

/** Runs a feature's task; answers nothing when it cannot be loaded. */
export const runFeatureTask =
  <Name extends keyof FeatureTasks>(
    name: Name,
    ...given: FeatureTasks[Name]['given']
  ): StoreTask<Promise<FeatureTasks[Name]['answer'] | undefined>> =>
  async (dispatch) => {
    const load = loaders[name];
    if (!load) {
      return undefined;
    }
    const makeTask = await load().catch((error: unknown) => reportFailure(`Loading ${name}`, error));
    if (!makeTask) {
      // In the browser the feature's file may be out of reach.
      dispatch(showGenericErrorDialog());
      return undefined;
    }
    return dispatch(makeTask(...given));
  };

/** The same behind the visitor's back: nobody waits for it, so nobody is told when it fails. */
export const runUnseenFeatureTask =
  <Name extends keyof FeatureTasks>(name: Name, ...given: FeatureTasks[Name]['given']): StoreTask<Promise<void>> =>
  async (dispatch) => {
    try {
      const makeTask = await loaders[name]?.();
      if (makeTask) await dispatch(makeTask(...given));
    } catch (error) {
      // What the device holds stays.
      reportFailure(`Running ${name}`, error);
    }
  };
