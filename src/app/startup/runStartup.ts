/*
 * Fills the store in a fixed order: build values first, then the remote configuration document,
 * then the checks and tasks that depend on them. The result is undefined after a complete run. A
 * missing build configuration, an outdated version and a thrown error each end the sequence early
 * with a value for the caller.
 */
import { buildValues } from '@/platform/buildValues';
import { remoteConfiguration } from '@/platform/remoteConfiguration';
import { reportFailure } from '@/platform/reportFailure';
import type { StoreTask } from '@/store/appStore';
import { ConfigActions } from '@/store/config/configSlice';
import type { RemoteConfiguration } from '@/store/config/remoteConfiguration';
import { configDeepLinkingNavigationManager } from '@/navigation/deepLinks/configDeepLinkingNavigationManager';
import { runUnseenFeatureTask } from '@/navigation/featureTasks';
import { forgetFormerInstallation } from '@/store/storage/forgetFormerInstallation';
import { AppInitializationError } from './AppInitializationError';
import { getAndFetchExtraAppData } from './getAndFetchExtraAppData';
import { hydrateAppData } from './hydrateAppData';
import { readConfiguration } from './readConfiguration';
import { configMomentLocale, configOneSignal, forceUserLogout, isAppOutdated, setFirebaseConfig } from './startupTasks';

const fetchDocument = async (parameter: string): Promise<RemoteConfiguration> => {
  // Stands outside the try: a failed fetch reaches the caller and ends start-up, while a failed
  // activation does not.
  await remoteConfiguration.fetch(parameter);
  try {
    await remoteConfiguration.activate();
  } catch {
    // The values that were active before still count.
  }
  return readConfiguration(await remoteConfiguration.getString(parameter));
};

/**
 * Everything between the splash screen and the first screen, in its order; gives the reason when start-up has to stop.
 * Whatever a step throws stops it: without its configuration the app has nothing to show.
 */
export const runStartup = (): StoreTask<Promise<AppInitializationError | undefined>> => async (dispatch) => {
  try {
    if (!buildValues) return AppInitializationError.CRITICAL;
    await forgetFormerInstallation();
    dispatch(ConfigActions.setEnvConfig(buildValues));

    const document = await fetchDocument(buildValues.FIREBASE_REMOTE_CONFIG_KEY);
    dispatch(setFirebaseConfig(document));
    // Compares the app version from the build values with the minimum from the document, so both
    // must already be in the state.
    if (dispatch(isAppOutdated())) return AppInitializationError.OUTDATED_VERSION;

    // Only the decision is awaited. The sign-out itself may still be running when its result is
    // handed to hydrateAppData.
    const signOut = (await dispatch(forceUserLogout())) ? dispatch(runUnseenFeatureTask('logoutUser')) : undefined;
    dispatch(configMomentLocale());
    dispatch(configDeepLinkingNavigationManager());
    dispatch(configOneSignal());
    await dispatch(hydrateAppData(document, signOut));
    // Not awaited, so start-up reports success without waiting for any asynchronous part of this.
    dispatch(getAndFetchExtraAppData());
    return undefined;
  } catch (error) {
    reportFailure('Starting', error);
    return AppInitializationError.CRITICAL;
  }
};
