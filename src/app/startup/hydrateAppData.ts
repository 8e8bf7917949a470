import { runUnseenFeatureTask } from '@/navigation/featureTasks';
import { appState } from '@/platform/appState';
import { keyPinning, type PinnedDomain } from '@/platform/keyPinning';
import { requireSecrets } from '@/services/secretsDocument';
import { isSameEmail } from '@/services/texts';
import type { StoreTask } from '@/store/appStore';
import { AutomatedLocksActions } from '@/store/automatedLocks/automatedLocksSlice';
import { ConfigSelectors } from '@/store/config/configSlice';
import type { PinningDomainConfig, RemoteConfiguration } from '@/store/config/remoteConfiguration';
import { DataActions, DataSelectors } from '@/store/data/dataSlice';
import { LoyaltyActions } from '@/store/loyalty/loyaltySlice';
import { NavActions } from '@/store/nav/navSlice';
import { QUVAActions } from '@/store/quva/quvaSlice';
import { LocalStorage } from '@/store/storage/LocalStorage';
import { SecureStorage } from '@/store/storage/SecureStorage';
import { attempt } from '@/store/storage/storedValues';
import { StoreCarLocationActions } from '@/store/storeCarLocation/storeCarLocationSlice';
import { UserActions, UserSelectors } from '@/store/user/userSlice';
import { VantorHubActions } from '@/store/vantorHub/vantorHubSlice';
import { forceOnboarding } from './startupTasks';

/** Never fails: without pinning the app still starts. */
export const setupPinning =
  (entries?: PinningDomainConfig[]): StoreTask<Promise<void>> =>
  async () => {
    try {
      const domains = Object.fromEntries(
        entries!.map(({ domain, pins, expirationDate }): [string, PinnedDomain] => [
          domain,
          { includeSubdomains: true, publicKeyHashes: pins, expirationDate },
        ]),
      );
      if (Object.keys(domains).length > 0) await keyPinning.apply(domains);
    } catch {
      // No list, a broken one, or a system that refuses it.
    }
  };

const _hydrateVantorHubAuthTokenData = (): StoreTask<Promise<void>> => async (dispatch) => {
  const dealsToken = await SecureStorage.getVantorHubAuthTokenData();
  if (dealsToken) dispatch(VantorHubActions.setAuthTokenData(dealsToken));
  const accountsToken = await SecureStorage.getVantorHubPlazanetAuthTokenData();
  if (accountsToken) dispatch(VantorHubActions.setPlazanetAuthTokenData(accountsToken));
};

/** The first start of an installation restores nobody: a keychain can outlive the app that filled it. */
const _hydrateUserState = (): StoreTask<Promise<void>> => async (dispatch, getState) => {
  if (await LocalStorage.getLatestFirebaseConfigKey()) {
    const userState = await LocalStorage.getUserState();
    if (userState) {
      // An earlier version may have kept fewer lists.
      dispatch(UserActions.hydrate({ ...UserSelectors.state(getState()), ...userState }));
      void dispatch(runUnseenFeatureTask('fetchUserData'));
    }
  }
  const key = ConfigSelectors.envConfig(getState())?.FIREBASE_REMOTE_CONFIG_KEY;
  if (key) void attempt(LocalStorage.storeLatestFirebaseConfigKey(key));
};

const _hydrateWalkthroughShownState = (): StoreTask<Promise<void>> => async (dispatch) => {
  const isShown = await LocalStorage.getWalkthroughShownState();
  const isForced = await dispatch(forceOnboarding());
  dispatch(NavActions.setWalkthroughShownState(isShown && !isForced));
};

const _hydrateAppOpenedCountState = (): StoreTask<Promise<void>> => async (dispatch, getState) => {
  const count = await LocalStorage.getAppOpenedCount();
  // A broken text reads as no number and would stay one for ever.
  if (count !== null && !Number.isNaN(count)) dispatch(DataActions.setAppOpenedCount(count));
  dispatch(DataActions.incrementAppOpenedCount());
  await attempt(LocalStorage.storeAppOpenedCount(DataSelectors.appOpenedCount(getState())));
};

/** Only the bookings of who is signed in now: the device may have changed hands since. */
const _hydrateQUVALastBookingVisitorData = (): StoreTask<Promise<void>> => async (dispatch, getState) => {
  const visitor = await LocalStorage.getQUVALastBookingVisitorData();
  const email = UserSelectors.isUserLogged(getState()) && UserSelectors.user(getState())?.email;
  if (visitor && isSameEmail(visitor.email, email)) dispatch(QUVAActions.setVisitor(visitor));
};

const _hydrateLoyaltyShopkeeperState = (): StoreTask<Promise<void>> => async (dispatch) => {
  const shopkeeper = await LocalStorage.getLoyaltyShopkeeper();
  if (shopkeeper) dispatch(LoyaltyActions.hydrateShopkeeper(shopkeeper));
};

const _hydrateCarLocationState = (): StoreTask<Promise<void>> => async (dispatch) => {
  const carLocation = await LocalStorage.getCarLocation();
  if (carLocation) dispatch(StoreCarLocationActions.set(carLocation));
};

/** The poll of the lent strollers waits for the mark that the list is complete, stored list or not. */
const _hydrateBabyStrollerLocksState = (): StoreTask<Promise<void>> => async (dispatch) => {
  const trips = await LocalStorage.getBabyStrollerTrips();
  if (trips) dispatch(AutomatedLocksActions.setBabyStrollers(trips));
  dispatch(AutomatedLocksActions.setBabyStrollersLoaded(true));
};

/**
 * Pinning, secrets and what the device remembers. `signOut` is the forced sign-out that may still be running: restoring
 * the visitor before its end would bring them back.
 */
export const hydrateAppData =
  (document: RemoteConfiguration, signOut?: Promise<void>): StoreTask<Promise<void>> =>
  async (dispatch) => {
    await dispatch(setupPinning(document._general!.network.pinning_domains));
    await requireSecrets();
    // The app can stay open for days: each return makes good what is still missing.
    appState.subscribe((phase) => {
      if (phase === 'active') void requireSecrets();
    });
    await dispatch(_hydrateVantorHubAuthTokenData());
    await signOut;
    await dispatch(_hydrateUserState());
    await dispatch(_hydrateWalkthroughShownState());
    await dispatch(_hydrateAppOpenedCountState());

    void dispatch(_hydrateQUVALastBookingVisitorData());
    void dispatch(_hydrateLoyaltyShopkeeperState());
    void dispatch(_hydrateCarLocationState());
    void dispatch(_hydrateBabyStrollerLocksState());
  };
