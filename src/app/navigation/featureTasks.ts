import { showGenericErrorDialog } from '@/notices/dialogs';
import type { APIResponse } from '@/services/apiResponse';
import type { StoreTask } from '@/store/appStore';
import type { MapStateActionType } from '@/store/map/mapTypes';
import type { User } from '@/store/user/userRecords';

/**
 * Tasks of features that links, tabs and banners start: what each is given and what it answers. They are loaded when
 * first needed, so that the first screen waits for none of them and this room knows no feature.
 */
export interface FeatureTasks {
  getAndFetchShoppingInfo: { given: []; answer: APIResponse };
  /** Adds what the visitor's account lacks. */
  completeProfile: { given: [answers: Pick<User, 'gender' | 'dateOfBirth'>]; answer: APIResponse };
  showRegisterForExclusiveContentDialog: { given: [routeKey?: string]; answer: unknown };
  navigateMap: { given: [placeId?: string | number, action?: MapStateActionType]; answer: unknown };
  startQUVAFlow: {
    given: [quvaConfigType: string, bookNow: boolean, data?: object, showDetailsFirst?: boolean];
    answer: unknown;
  };
  navigateCyclingHubHistory: { given: []; answer: unknown };
  handleSmartParkingNavigation: { given: []; answer: unknown };
  startScanReceiptsFlow: {
    given: [
      campaignId: string,
      showOnboarding: boolean,
      onReady: (flow: { campaignConfig: object; filledForm: object }) => void,
    ];
    answer: unknown;
  };
  fetchParkingQRCodes: { given: []; answer: APIResponse<{ QRCodeId: string }[]> };
  decodeBookBabyStrollerQRCode: { given: [code: string]; answer: APIResponse<{ lockId: string }> };
  /** Opens a stroller's lock with the code that it has accepted before. */
  confirmPin: { given: [lockId: string, phone: string, pin: string]; answer: APIResponse<{ tripId: string }> };
  showCarLocation: { given: []; answer: unknown };
  fetchShoppingServices: { given: [exclusiveOnly: boolean]; answer: APIResponse<{ id: string | number }[]> };
  /** What the reservable services know of the visitor: asked anew with the account. */
  fetchVisitor: { given: [user: User]; answer: unknown };
  fetchVisitorLicensePlates: { given: []; answer: unknown };
  fetchVisitorPaymentMethods: { given: []; answer: unknown };
}

export type FeatureTaskLoaders = {
  [Name in keyof FeatureTasks]?: () => Promise<
    (
      ...given: FeatureTasks[Name]['given']
    ) => StoreTask<FeatureTasks[Name]['answer'] | Promise<FeatureTasks[Name]['answer']>>
  >;
};

let loaders: FeatureTaskLoaders = {};

export const setFeatureTaskLoaders = (featureTaskLoaders: FeatureTaskLoaders): void => {
  loaders = featureTaskLoaders;
};

/** These run behind the visitor's back: nobody waits for them, so nobody is told when they fail. */
const unseenTasks: (keyof FeatureTasks)[] = ['fetchVisitor', 'fetchVisitorLicensePlates', 'fetchVisitorPaymentMethods'];

/** Runs a feature's task; answers nothing when this build has no such feature. */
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
    const makeTask = await load().catch(() => undefined);
    if (!makeTask) {
      // In the browser the feature's file may be out of reach.
      if (!unseenTasks.includes(name)) {
        dispatch(showGenericErrorDialog());
      }
      return undefined;
    }
    return dispatch(makeTask(...given));
  };
