/*
 * Runs the update task against the app store itself, with the lock answers supplied through `wire`
 * and the feedback records read back from `LocalStorage`. Before each test the config and three
 * trips are put in; a test then sets the answers, dispatches the task and compares both the list
 * and the records. The store outlives a single test, so the trips have to be set anew each time.
 */
import { appStore } from '@/store/appStore';
import { AutomatedLocksActions, AutomatedLocksSelectors } from '@/store/automatedLocks/automatedLocksSlice';
import { ConfigActions } from '@/store/config/configSlice';
import type { RemoteConfiguration } from '@/store/config/remoteConfiguration';
import { LocalStorage } from '@/store/storage/LocalStorage';
import { UserActions } from '@/store/user/userSlice';
import { maria, signIn } from '~/src/testing/userAccounts';
import { wire } from '~/src/testing/wire';

import { updateBookedBabyStrollersState } from './updateBookedBabyStrollersState';

const trips = ['1', '2', '3'].map((id) => ({ lockId: `B${id}`, tripId: `V${id}` }));
/**
 * Reads the store at the moment of the call, so it has to be called after the update has settled.
 */
const borrowed = () => AutomatedLocksSelectors.babyStrollers(appStore.getState());
/**
 * `lock` is the bare digit: '1' answers GET /locks/B1, the `lockId` of the first trip.
 */
const answerWith = (lock: string, answer: object) => wire.on('GET', `/locks/B${lock}`, answer);
const state = (letter: string) => ({ body: { error_code: 0, data: { state: letter } } });

beforeEach(() => {
  const document = {
    _general: { services: { automated_locks: { endpoints: { get_state: { url: '/locks/{lock_id}' } } } } },
  };
  appStore.dispatch(ConfigActions.setFirebaseConfig(document as unknown as RemoteConfiguration));
  appStore.dispatch(ConfigActions.setAwsSecretKeysConfig({ locks_api: 'http://locks.test' }));
  appStore.dispatch(AutomatedLocksActions.setBabyStrollers(trips));
});

it('takes off what was given back and notes it once, beside what was noted meanwhile', async () => {
  signIn(maria);
  answerWith('1', state('c'));
  // No closed state comes back for B2, so its trip has to stay in the list.
  answerWith('2', { none: true });
  answerWith('3', state('c'));
  // Shares neither lock nor trip with the three above, so no new record can be taken for it.
  const earlier = { lockId: 'B9', tripId: 'V0', userId: '7', date: '2031-01-01T10:00:00.000Z', asked: false };
  await LocalStorage.storeBabyStrollersDate([earlier]);

  // Two updates overlap, and the earlier question is asked while they wait.
  const updates = [1, 2].map(() => appStore.dispatch(updateBookedBabyStrollersState(trips)));
  await LocalStorage.storeBabyStrollersDate([{ ...earlier, asked: true }]);
  await Promise.all(updates);

  expect(borrowed()).toEqual([trips[1]]);
  const noted = { userId: '7', asked: false, date: expect.stringMatching(/^\d{4}-.*T.*\.\d{3}Z$/) };
  // Two new records and not four: the second update finds both trips already stored and adds
  // nothing.
  expect(await LocalStorage.getBabyStrollersDate()).toEqual([
    { ...earlier, asked: true },
    { ...trips[0], ...noted },
    { ...trips[2], ...noted },
  ]);
});

it('asks nobody about a pushchair that came back after the sign-out', async () => {
  // Without a user the trip still leaves the list, but the task ends before it writes a record.
  appStore.dispatch(UserActions.logout());
  await LocalStorage.storeBabyStrollersDate([]);
  answerWith('1', state('c'));
  await appStore.dispatch(updateBookedBabyStrollersState([trips[0]]));
  expect(borrowed()).toEqual(trips.slice(1));
  expect(await LocalStorage.getBabyStrollersDate()).toEqual([]);
});
