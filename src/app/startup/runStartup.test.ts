/*
 * Runs start-up from nothing for each case and checks the error it ends with, the order of its
 * steps, the store and what the device keeps. `start` clears the loaded modules, fills storage and
 * keychain, sets the network answers on `wire`, dispatches `runStartup` and then waits a little
 * for the work behind the first screen. App modules are required after that clearing, because one
 * loaded earlier would belong to another start. A second start takes over values only when the
 * test passes `stored` on.
 */
import { type WireAnswer, wire } from '~/src/testing/wire';

/* eslint-disable @typescript-eslint/no-require-imports -- every start is a new process, so all modules load anew */

let mockBuildValues: object | undefined;
// The getter reads the variable at each access, so a value set by a case before `start` counts.
// Jest lifts this call above the imports and lets the factory use outer variables only if their
// names begin with `mock`.
jest.mock('@/platform/buildValues', () => ({
  get buildValues() {
    return mockBuildValues;
  },
}));

// The accounts are a feature of their own; start-up only has to call them in time.
let mockSignOutEnds: Promise<unknown> = Promise.resolve();
jest.mock('@/features/userAuth/store/userSession', () => ({
  userSession: {
    logoutUser: () => async () => {
      // The kept visitor is removed only after this promise ends, so a start-up that did not wait
      // for the sign-out would still find them.
      await mockSignOutEnds;
      // Required at the call, to reach the storage of the current start.
      await require('@/store/storage/LocalStorage').LocalStorage.removeUserState();
    },
    fetchUserData: () => async () => undefined,
  },
}));

/**
 * Version 3.10 has to count as newer than the minimum 3.9 below: parts are compared as numbers,
 * where a decimal reading would put 3.10 first.
 */
const buildValues = {
  FIREBASE_REMOTE_CONFIG_KEY: 'the_centre',
  APP_VERSION: '3.10',
  APP_CUSTOM_SCHEME: 'centre',
  OUTSIDE_SERVICES: 'demo',
  DEMO_CENTRE_URL: 'http://centre.test',
};

/**
 * `general` replaces whole sections and merges nothing: `{ services: {} }` also takes the push
 * service away. The network has no `pinning_domains`, which `setupPinning` bears without failing.
 */
const configuration = (general: object = {}) => ({
  _general: {
    min_android_version: '3.9',
    min_ios_version: '3.9',
    network: { access_id: 'id', access_key: 'xyzkey', access_name: 'the-secret' },
    services: { one_signal: { app_id: 'push-app', endpoints: {} } },
    ...general,
  },
  deeplinks: {},
  tabs: [
    { id: 'home', firebase_storage_icon_url: 'icons/home.png' },
    { id: 'deals', firebase_storage_icon_url: 'icons/deals.png' },
  ],
});

const configurationPath = '/outside/remote-configuration/the_centre';
const secretPath = '/outside/secrets/the-secret';
const user = { id: '7', email: 'Maria@centro.pt' };
const userState = { user, auth: { id: '7', token: 't' }, coupons: [], loyaltyCoupons: [], accumulators: [] };

interface Device {
  /**
   * Raw texts by key, so that a case can store broken JSON.
   */
  storage?: Record<string, string>;
  keychain?: Record<string, object>;
  /** Null: the configuration service answers as the test has told it. */
  document?: unknown;
  /**
   * When left out, the secrets store answers with one token.
   */
  secret?: WireAnswer;
}

/** One start of the app on a device that holds these values. Gives what came of it and in which order. */
const start = async ({ storage = {}, keychain = {}, document = configuration(), secret }: Device = {}) => {
  // Without this the second start within a test would go on with the store and storage of the
  // first.
  jest.resetModules();
  // It brings a network of its own.
  require('expo');
  wire.install();
  const asyncStorage = require('@react-native-async-storage/async-storage');
  await asyncStorage.multiSet(Object.entries(storage));
  const secureStorage = require('@/platform/keychain').keychain;
  for (const [key, value] of Object.entries(keychain)) {
    await secureStorage.setGenericPassword(key, 'VALUE', JSON.stringify(value));
  }

  // A string is sent as it stands, which lets a case send malformed JSON; anything else is
  // serialised.
  if (document !== null) {
    wire.on('GET', configurationPath, {
      body: { value: typeof document === 'string' ? document : JSON.stringify(document) },
    });
  }
  const steps: string[] = [];
  const note = (step: string, answer: WireAnswer) => () => {
    steps.push(step);
    return answer;
  };
  // The request is noted in the same list as the store changes, which gives its place among them.
  wire.on('GET', secretPath, note('ask secrets', secret ?? { body: { value: '{"token":"shared"}' } }));

  const { appStore } = require('@/store/appStore') as typeof import('@/store/appStore');
  let before: Record<string, object> = appStore.getState();
  appStore.subscribe(() => {
    const now: Record<string, object> = appStore.getState();
    // Reducers return the same object when nothing changes, so another object means a changed
    // slice. A dispatch that changes two slices adds two names, one that changes none adds
    // nothing.
    steps.push(...Object.keys(now).filter((key) => now[key] !== before[key]));
    before = now;
  });
  const { setUp } = require('./setUp') as typeof import('./setUp');
  setUp();
  const { runStartup } = require('./runStartup') as typeof import('./runStartup');
  const error = await appStore.dispatch(runStartup());
  // Everything noted after this mark happened without start-up waiting for it.
  steps.push('shown');
  // What start-up does not wait for.
  await new Promise((resolve) => setTimeout(resolve, 50));

  const stored: Record<string, string> = {};
  for (const key of await asyncStorage.getAllKeys()) stored[key] = await asyncStorage.getItem(key);
  return { error, steps, stored, state: appStore.getState() };
};

// Some cases change these two variables, and the next one must not inherit that.
beforeEach(() => {
  mockBuildValues = buildValues;
  mockSignOutEnds = Promise.resolve();
});

it('takes its steps in order and shows the app without waiting for content and pictures', async () => {
  wire.on('GET', '/outside/storage/address', ({ query }) =>
    query.path === 'icons/home.png' ? { body: { url: 'http://pictures.test/new-home.png' } } : { status: 404 },
  );
  const { error, steps, stored, state } = await start({
    storage: {
      LATEST_FIREBASE_CONFIG_KEY: 'any',
      IS_WALKTHROUGH_SHOWN: 'true',
      APP_OPENED_COUNT: '4',
      TAB_IMAGES: '{"home":"http://pictures.test/home.png","deals":"http://pictures.test/deals.png"}',
      CAR_LOCATION: '{"floor":"-1"}',
    },
    keychain: { USER_STATE: userState, VANTOR_HUB_PLAZANET_AUTH_TOKEN_DATA: { accessToken: 'platform' } },
  });

  expect(error).toBeUndefined();
  // After the secrets are asked for, `config` is their arrival. `nav` is the walkthrough mark, and
  // the two `data` steps are the stored count 4 being set and then raised to 5. The car location
  // and the strollers are missing here because nothing waits for them.
  expect(steps.slice(0, steps.indexOf('shown'))).toEqual([
    'config',
    'config',
    'ask secrets',
    'config',
    'vantorHub',
    'user',
    'nav',
    'data',
    'data',
    // The centre's information is on its way.
    'loading',
  ]);
  expect(wire.requests(secretPath)[0].headers).toMatchObject({ 'x-access-id': 'id', 'x-access-key': 'key' });
  expect(state.config.awsSecretKeys).toEqual({ token: 'shared' });
  expect(state.user).toEqual(userState);
  expect(state.nav.isWalkthroughShown).toBe(true);
  expect(state.storeCarLocation.carLocation).toEqual({ floor: '-1' });
  expect(state.automatedLocks.babyStrollersLoaded).toBe(true);
  expect(stored.APP_OPENED_COUNT).toBe('5');
  // An icon that the storage does not know keeps its old address.
  const icons = { home: 'http://pictures.test/new-home.png', deals: 'http://pictures.test/deals.png' };
  expect(state.nav.tabImages).toEqual(icons);
  expect(JSON.parse(stored.TAB_IMAGES)).toEqual(icons);
});

// `JSON.stringify` leaves out undefined fields, so `network: undefined` sends a document without
// that section. The empty list passes as an object in `readConfiguration`, but has no `_general`.
it.each<[string, unknown]>([
  ['no JSON', '{ "tabs": '],
  ['an empty text', ''],
  ['null', 'null'],
  ['a number', '42'],
  ['a text', '"tabs"'],
  ['a list', []],
  ['no general section', {}],
  ['no network section', configuration({ network: undefined })],
  ['no push service', configuration({ services: {} })],
  ['no deep links', { ...configuration(), deeplinks: undefined }],
])('stops when the configuration holds %s', async (_name, document) => {
  expect((await start({ document })).error).toBe('CRITICAL');
});

it.each<[string, WireAnswer]>([
  ['answers with an error', { status: 500 }],
  ['cannot be reached', { none: true }],
])('stops when the configuration service %s, unless its last answer is recent', async (_name, answer) => {
  // A good start comes first, to obtain a real copy of the configuration; the service then fails
  // for all later starts.
  const first = await start();
  wire.reset();
  wire.on('GET', configurationPath, answer);
  expect((await start({ document: null })).error).toBe('CRITICAL');

  const copy = JSON.parse(first.stored.REMOTE_CONFIGURATION_COPY);
  // Only the age of the copy is altered, at 3600000 ms an hour. Eleven hours are accepted and
  // thirteen are not, so the limit lies between them.
  const startWithCopyOf = (hours: number) =>
    start({
      document: null,
      storage: { REMOTE_CONFIGURATION_COPY: JSON.stringify({ ...copy, time: Date.now() - hours * 3600000 }) },
    });
  expect((await startWithCopyOf(11)).error).toBeUndefined();
  expect((await startWithCopyOf(13)).error).toBe('CRITICAL');
});

it('stops without build values', async () => {
  mockBuildValues = undefined;
  expect((await start()).error).toBe('CRITICAL');
});

it('stops an outdated build before it signs out, restores or counts anything', async () => {
  const { error, stored, steps } = await start({
    document: configuration({ min_ios_version: '3.10.1', min_app_version_to_force_logout: '1.0.0' }),
  });
  expect(error).toBe('OUTDATED_VERSION');
  // No `ask secrets` and no `data`: the version check ends the start before secrets are requested
  // or the opening is counted.
  expect(steps).toEqual(['config', 'config', 'shown']);
  expect(Object.keys(stored)).toEqual(['REMOTE_CONFIGURATION_COPY']);
});

// `hydrateAppData` waits for the secrets, so none of these answers may become a rejection, which
// would end the start.
it.each<[string, WireAnswer]>([
  ['refuses', { status: 403 }],
  ['breaks off', { none: true }],
  ['gives no JSON', { body: { value: 'secret' } }],
  ['holds nothing', { body: {} }],
])('starts without addresses when the secrets store %s', async (_name, secret) => {
  const { error, state } = await start({ secret });
  expect(error).toBeUndefined();
  expect(state.config.awsSecretKeys).toBeUndefined();
});

// The count `many` reads as no number and is ignored, so counting begins again and gives 1. The
// configuration key is present so that the broken visitor is really looked for.
it('starts with whatever the device can still read', async () => {
  const { error, state, stored } = await start({
    storage: {
      LATEST_FIREBASE_CONFIG_KEY: 'any',
      APP_OPENED_COUNT: 'many',
      TAB_IMAGES: '{',
      CAR_LOCATION: 'no JSON',
      BABY_STROLLER_LOCK_TRIPS: '[',
      QUVA_LAST_BOOKING_VISITOR_DATA: 'null',
      USER_STATE: 'broken',
    },
  });
  expect(error).toBeUndefined();
  expect(stored.APP_OPENED_COUNT).toBe('1');
  expect(state.user.user).toBeUndefined();
});

// Only the stored opening count tells the two devices apart. `VALUE` is the user name that `start`
// gives each keychain entry.
it.each([
  ['installed anew forgets who used the phone before', {}, null],
  ['updated keeps its visitor', { APP_OPENED_COUNT: '4' }, 'VALUE'],
])('an app that was %s', async (_name, storage, username) => {
  const names = ['USER_STATE', 'user_login', 'USER_TOKEN', 'VISITOR_DATA_ASIDE', 'VANTOR_HUB_AUTH_TOKEN_DATA'];
  await start({ storage, keychain: Object.fromEntries(names.map((name) => [name, userState])) });
  // Taken after `start`, so that it is the keychain which that start has used.
  const { keychain } = require('@/platform/keychain') as typeof import('@/platform/keychain');
  const entries = await Promise.all(names.map((name) => keychain.getGenericPassword(name)));
  expect(entries.map((entry) => entry && entry.username)).toEqual(names.map(() => username));
});

// The first start finds no `LATEST_FIREBASE_CONFIG_KEY` and skips the visitor, but stores the key
// at its end. With that storage the second start restores them.
it('restores nobody at the first start of an installation, and the visitor from the next one on', async () => {
  const keychain = { USER_STATE: userState };
  const first = await start({ keychain });
  expect(first.state.user.user).toBeUndefined();
  expect(first.stored.LATEST_FIREBASE_CONFIG_KEY).toBe('the_centre');
  const second = await start({ keychain, storage: first.stored });
  expect(second.state.user.user).toEqual(user);
  expect(second.stored.APP_OPENED_COUNT).toBe('2');
});

it('completes a visitor that an earlier version kept with fewer lists', async () => {
  const { state } = await start({
    storage: { LATEST_FIREBASE_CONFIG_KEY: 'any' },
    keychain: { USER_STATE: { user, auth: userState.auth } },
  });
  // The missing lists come from the slice's own state, over which the stored values are laid.
  expect(state.user).toEqual(userState);
});

it('forces one sign-out and one walkthrough an installation, and restores nobody while the sign-out runs', async () => {
  const device = {
    document: configuration({ min_app_version_to_force_logout: '3.10.0' }),
    keychain: { USER_STATE: userState },
  };
  const storage = { LATEST_FIREBASE_CONFIG_KEY: 'any', IS_WALKTHROUGH_SHOWN: 'true' };
  // Long enough to outlast the other steps: restoring before the sign-out ends would bring the
  // visitor back and fail the test.
  mockSignOutEnds = new Promise((resolve) => setTimeout(resolve, 100));

  const first = await start({ ...device, storage });
  expect(first.state.user.user).toBeUndefined();
  expect(first.state.nav.isWalkthroughShown).toBe(false);

  // The marks in `first.stored` prevent a second reset, so the visitor, put in the keychain again,
  // is restored.
  const second = await start({ ...device, storage: first.stored });
  expect(second.state.user.user).toEqual(user);
  expect(second.state.nav.isWalkthroughShown).toBe(true);
});

it('sets the marks of the one-time resets also when the threshold is no full version', async () => {
  const { stored, state } = await start({
    document: configuration({ min_app_version_to_force_logout: '3.2' }),
    storage: { IS_WALKTHROUGH_SHOWN: 'true' },
  });
  expect(stored).toMatchObject({ FORCE_USER_LOGOUT: 'true', FORCE_ONBOARDING: 'true' });
  // Setting the mark does not force anything here: the walkthrough still counts as shown.
  expect(state.nav.isWalkthroughShown).toBe(true);
});

// The first address differs from the visitor's only in capitals and outer spaces, which the
// comparison ignores.
it.each([
  ['of the signed-in visitor', ' maria@CENTRO.pt ', userState, true],
  ['of another visitor', 'rui@centro.pt', userState, false],
  ['while nobody is signed in', 'maria@centro.pt', undefined, false],
])('brings the booking data back only %s', async (_name, email, stateOfUser, isRestored) => {
  const { state } = await start({
    storage: {
      LATEST_FIREBASE_CONFIG_KEY: 'any',
      QUVA_LAST_BOOKING_VISITOR_DATA: JSON.stringify({ email, uuid: 'v' }),
    },
    keychain: stateOfUser ? { USER_STATE: stateOfUser } : {},
  });
  // Start-up does not wait for the booking data; the pause at the end of `start` gives it time to
  // arrive.
  expect(state.quva.visitor?.uuid).toBe(isRestored ? 'v' : undefined);
});
