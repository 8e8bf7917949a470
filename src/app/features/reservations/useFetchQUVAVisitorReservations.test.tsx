/*
 * Drives the hook through a whole life of the visitor's record, with fake timers and loaders that
 * only note their names in the shared list `asked`. The steps build on one another: nobody there,
 * record stored, stored again, cleared, signed in without a record, record found. Each step
 * changes the store or lets time pass and then compares the list, order included.
 */
import { act, renderHook } from '@testing-library/react-native';

import { Phone } from '~/src/testing/Phone';
import { signIn } from '~/src/testing/userAccounts';
import { type FeatureTaskLoaders, setFeatureTaskLoaders } from '@/navigation/featureTasks';
import { appStore } from '@/store/appStore';
import { QUVAActions } from '@/store/quva/quvaSlice';

import { useFetchQUVAVisitorReservations } from './useFetchQUVAVisitorReservations';

const names = [
  'fetchQUVAVisitorReservations',
  'refreshParkingSessions',
  'fetchVisitorLicensePlates',
  'fetchVisitorPaymentMethods',
] as const;
/**
 * The part that the hook repeats each minute; the other two names are asked once per stored
 * record.
 */
const polled = names.slice(0, 2);
let asked: string[] = [];

/**
 * Empties the list after comparing, so each call sees just what was asked since the one before.
 * Zero seconds still lets the asynchronous loaders finish.
 */
const expectAsked = async (expected: readonly string[], seconds = 0) => {
  await act(async () => jest.advanceTimersByTimeAsync(seconds * 1000));
  expect(asked).toEqual(expected);
  asked = [];
};
const store = (visitor: Parameters<typeof QUVAActions.setVisitor>[0]) =>
  act(async () => appStore.dispatch(QUVAActions.setVisitor(visitor)));

it('the poll follows the record of the visitor', async () => {
  jest.useFakeTimers();
  const loaders = names.map((name) => [name, async () => () => () => void asked.push(name)]);
  setFeatureTaskLoaders({
    ...(Object.fromEntries(loaders) as Partial<FeatureTaskLoaders>),
    fetchVisitor: async () => (_user, makesKnown) => () =>
      void asked.push(makesKnown === false ? 'looked up' : 'made known'),
  });
  await renderHook(() => useFetchQUVAVisitorReservations(), { wrapper: Phone });
  await expectAsked([], 120);

  await store({ uuid: 'v1', email: 'maria@example.com' });
  await expectAsked(names);
  await expectAsked([], 59);
  await expectAsked(polled, 1);

  // Stored anew, also unchanged: everything is asked, and the minute starts again.
  await expectAsked([], 30);
  await store({ uuid: 'v1', email: 'maria@example.com' });
  await expectAsked(names);
  await expectAsked([], 59);
  await expectAsked(polled, 1);

  await store(null);
  await expectAsked([], 120);

  // The start could not load who is signed in here: the record is looked up until it is there, more and more seldom, but
  // not less often than all else.
  await act(async () => signIn());
  // Look-ups fall at 15, 45, 105, 165, 225, 285 and 345 seconds after signing in; the checks stand
  // at 16, 44, 46 and 346, which leaves five for the last stretch.
  await expectAsked(['looked up'], 16);
  await expectAsked([], 28);
  await expectAsked(['looked up'], 2);
  await expectAsked(Array(5).fill('looked up'), 300);
  await store({ uuid: 'v1', email: 'maria@example.com' });
  await expectAsked(names);
  await expectAsked([], 59);
  jest.useRealTimers();
});
