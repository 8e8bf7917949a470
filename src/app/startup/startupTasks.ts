import { IS_IOS } from '@/constants/platform';
import { setDateLocale } from '@/services/dates';
import { oneSignalService } from '@/services/push';
import type { RootState, StoreTask } from '@/store/appStore';
import { ConfigActions, ConfigSelectors } from '@/store/config/configSlice';
import type { RemoteConfiguration } from '@/store/config/remoteConfiguration';
import { LocalStorage } from '@/store/storage/LocalStorage';
import { hasReachedThreshold, isRecentEnough } from './versions';

/** Start-up cannot go on without this section: reading a field of a missing one stops it. */
const general = (state: RootState) => ConfigSelectors.generalConfig(state)!;

const appVersion = (state: RootState) => ConfigSelectors.envConfig(state)?.APP_VERSION;

export const setFirebaseConfig =
  (document: RemoteConfiguration): StoreTask =>
  (dispatch) => {
    dispatch(ConfigActions.setFirebaseConfig(document));
  };

/** True as well when the configuration names no usable minimum. */
export const isAppOutdated = (): StoreTask<boolean> => (_dispatch, getState) => {
  const state = getState();
  const { min_ios_version: ios, min_android_version: android } = general(state);
  return !isRecentEnough(appVersion(state), IS_IOS ? ios : android);
};

/** Answers true at most once an installation: the marker is set before the versions are compared. */
const onceFromThreshold =
  (isMarked: () => Promise<boolean>, mark: (value: boolean) => Promise<void>) =>
  (): StoreTask<Promise<boolean>> =>
  async (_dispatch, getState) => {
    if (await isMarked()) return false;
    void mark(true);
    return hasReachedThreshold(appVersion(getState()), general(getState()).min_app_version_to_force_logout);
  };

/** Whether the visitor is to be signed out now. */
export const forceUserLogout = onceFromThreshold(LocalStorage.getForceUserLogout, LocalStorage.storeForceUserLogout);

/** Whether the walkthrough is to be shown again. */
export const forceOnboarding = onceFromThreshold(LocalStorage.getForceOnboarding, LocalStorage.storeForceOnboarding);

export const configMomentLocale = (): StoreTask => (_dispatch, getState) => {
  setDateLocale(general(getState()).moment_date_locale);
};

export const configOneSignal = (): StoreTask => () => {
  oneSignalService.initializeOneSignal();
};
