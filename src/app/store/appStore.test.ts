/*
 * Exercises the app's own store instead of a copy: dispatching tasks, ignoring unknown actions,
 * keeping action types distinct and following promises. State carries over from one test to the
 * next, so each promise test ends what it starts and leaves its key idle.
 */
import { appStore } from '@/store/appStore';
import { AutomatedLocksTypes } from '@/store/automatedLocks/automatedLocksTypes';
import { BaseModalTypes } from '@/store/baseModal/baseModalTypes';
import { BottomSheetTypes } from '@/store/bottomSheet/bottomSheetTypes';
import { ConfigTypes } from '@/store/config/configTypes';
import { DataTypes } from '@/store/data/dataTypes';
import { DealsAndRewardsTypes } from '@/store/dealsAndRewards/dealsAndRewardsTypes';
import { DialogTypes } from '@/store/dialog/dialogTypes';
import { LoadingActions, LoadingSelectors } from '@/store/loading/loadingSlice';
import { LoadingTypes } from '@/store/loading/loadingTypes';
import { LoyaltyTypes } from '@/store/loyalty/loyaltyTypes';
import { MapTypes } from '@/store/map/mapTypes';
import { NavTypes } from '@/store/nav/navTypes';
import { NetInfoTypes } from '@/store/netInfo/netInfoTypes';
import { PromisePhases } from '@/store/promiseMiddleware';
import { QUVATypes } from '@/store/quva/quvaTypes';
import { ShoppingTypes } from '@/store/shopping/shoppingTypes';
import { SmartParkingTypes } from '@/store/smartParking/smartParkingTypes';
import { SnackbarTypes } from '@/store/snackbar/snackbarTypes';
import { StoreCarLocationTypes } from '@/store/storeCarLocation/storeCarLocationTypes';
import { UserTypes } from '@/store/user/userTypes';
import { VantorHubTypes } from '@/store/vantorHub/vantorHubTypes';

const { dispatch, getState } = appStore;

/**
 * Reads the state anew at each call, so the same question can be asked before and after a promise
 * ends.
 */
const isLoading = (key: Parameters<typeof LoadingSelectors.isLoading>[1], meta?: string) =>
  LoadingSelectors.isLoading(getState(), key, meta);

/** A promise that the test ends. */
const pending = <Value>() => {
  let resolve!: (value: Value) => void;
  let reject!: (reason: unknown) => void;
  // The executor runs at once, so both functions are assigned before they are returned.
  const promise = new Promise<Value>((onResolve, onReject) => {
    resolve = onResolve;
    reject = onReject;
  });
  return { promise, resolve, reject };
};

test('a task gets the store and its result goes back to whoever dispatched it', async () => {
  // Counts the top-level parts of the state; adding a slice to the root reducer or removing one
  // changes this number.
  expect(dispatch((_dispatch, read) => Object.keys(read()).length)).toBe(19);
  await expect(dispatch(async (send) => send({ type: 'UNKNOWN' }).type)).resolves.toBe('UNKNOWN');
  // The task throws inside dispatch itself, not in a promise, so the call is wrapped in a function
  // for the matcher to catch it.
  expect(() =>
    dispatch(() => {
      throw new Error('refused');
    }),
  ).toThrow('refused');
});

test('an action that nobody handles leaves the whole state as it is', () => {
  const before = getState();
  dispatch({ type: 'UNKNOWN' });
  // Compares identity, not content: a reducer that returned a fresh copy for an unknown action
  // would fail here, and would make subscribers see a change where there is none.
  expect(getState()).toBe(before);
});

test('no two actions share a type, and none can be taken for a report about a promise', () => {
  const types = [
    AutomatedLocksTypes,
    BaseModalTypes,
    BottomSheetTypes,
    ConfigTypes,
    DataTypes,
    DealsAndRewardsTypes,
    DialogTypes,
    LoyaltyTypes,
    MapTypes,
    NavTypes,
    NetInfoTypes,
    QUVATypes,
    ShoppingTypes,
    SmartParkingTypes,
    SnackbarTypes,
    StoreCarLocationTypes,
    UserTypes,
    VantorHubTypes,
  ].flatMap((table) => Object.values<string>(table));

  // A set drops repeats, so its size falls below the length of the list as soon as two tables
  // share a type.
  expect(types).toHaveLength(new Set(types).size);
  const phases = Object.values(PromisePhases);
  // Comparing the filtered list with an empty one makes a failure name the offending types.
  expect(types.filter((type) => phases.some((phase) => type.endsWith(`_${phase}`)))).toEqual([]);
});

describe('following promises', () => {
  test('a key is busy until its promise ends, well or badly, and the caller gets the outcome', async () => {
    const good = pending<{ isSuccessful: boolean }>();
    const answer = dispatch(LoadingActions.load(LoadingTypes.APP, good.promise));
    // Nothing has been awaited yet: the key has to be busy as soon as dispatch returns.
    expect(isLoading(LoadingTypes.APP)).toBe(true);
    expect(isLoading(LoadingTypes.FETCH_STORES)).toBe(false);
    good.resolve({ isSuccessful: true });
    expect((await answer).value).toEqual({ isSuccessful: true });
    expect(isLoading(LoadingTypes.APP)).toBe(false);

    // Uses the same key again, which also shows that a finished key can become busy once more.
    const bad = pending<never>();
    const failure = dispatch(LoadingActions.load(LoadingTypes.APP, bad.promise));
    expect(isLoading(LoadingTypes.APP)).toBe(true);
    const reason = new Error('no answer');
    bad.reject(reason);
    // The caller gets the very same error object, not a wrapped one.
    await expect(failure).rejects.toBe(reason);
    expect(isLoading(LoadingTypes.APP)).toBe(false);
  });

  test('runs with sub-keys are told apart, and any of them makes the key busy', async () => {
    const key = LoadingTypes.FETCH_QUVA_UNIT_FREE_SLOTS;
    const [first, second] = [pending<void>(), pending<void>()];
    // Page requests use random numbers: the point is part of the name.
    const firstRun = dispatch(LoadingActions.load(key, first.promise, '0.25'));
    const secondRun = dispatch(LoadingActions.load(key, second.promise, '7'));
    // '8' was never started and stays idle, while the question without a sub-key is answered by
    // the two runs in progress.
    expect([isLoading(key, '0.25'), isLoading(key, '7'), isLoading(key, '8'), isLoading(key)]).toEqual([
      true,
      true,
      false,
      true,
    ]);

    first.resolve();
    await firstRun;
    // The first run frees its own sub-key alone; '7' still holds the key.
    expect([isLoading(key, '0.25'), isLoading(key)]).toEqual([false, true]);

    second.resolve();
    await secondRun;
    expect(isLoading(key)).toBe(false);
    // No entry such as '0.25': false may be left behind. With random page numbers as sub-keys,
    // such leftovers would pile up for as long as the app runs.
    expect(getState().loading[key]).toEqual({ _: false });
  });
});
