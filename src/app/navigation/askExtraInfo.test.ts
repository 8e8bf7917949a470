/*
 * Checks when a visitor is asked for missing personal details, at a start of the app and after a
 * sign-in. Each step sets the clock, runs one check against the real store and storage and looks
 * whether the modal opened. The steps within a test build on the records that earlier ones left
 * behind.
 */
import { checkAskExtraInfoAfterSignIn, checkAskExtraInfoAtStart } from '@/navigation/askExtraInfo';
import { appStore } from '@/store/appStore';
import { BaseModalActions, BaseModalSelectors } from '@/store/baseModal/baseModalSlice';
import type { User } from '@/store/user/userRecords';
import { LocalStorage } from '@/store/storage/LocalStorage';
import { UserActions } from '@/store/user/userSlice';

/**
 * Has a gender but no date of birth, so there is something left to ask.
 */
const ana = { id: 'ana', gender: 'Female' } as User;

/** Runs a check on the given day and says whether the visitor was asked. */
const isAskedOn = async (date: string, check: () => ReturnType<typeof checkAskExtraInfoAtStart>) => {
  jest.setSystemTime(new Date(date));
  // Closes what an earlier check opened; otherwise its modal would count as the answer to this
  // one.
  appStore.dispatch(BaseModalActions.hideBaseModal());
  await appStore.dispatch(check());
  return BaseModalSelectors.baseModalType(appStore.getState()) === 'ASK_INFO';
};
const atStart = (date: string) => isAskedOn(date, checkAskExtraInfoAtStart);
const atSignIn = (date: string, user = ana) => isAskedOn(date, () => checkAskExtraInfoAfterSignIn(user));

beforeEach(async () => {
  // In effect the clock is faked while the listed timers stay real, so that awaited storage work
  // can still finish.
  jest.useFakeTimers({ doNotFake: ['setTimeout', 'setImmediate', 'queueMicrotask', 'nextTick', 'performance'] });
  await LocalStorage.storeUserAskInfo([]);
  appStore.dispatch(UserActions.login({ id: 'ana', token: 't' }, ana));
});
afterEach(() => jest.useRealTimers());

// The limit is exact to the minute: 31 days after 1 June 12:00 is 2 July 12:00, and a minute
// earlier nobody is asked.
it('asks a visitor who stays signed in from the second start on, and then every 31 days', async () => {
  expect(await atStart('2025-06-01T10:00:00Z')).toBe(false);
  expect(await atStart('2025-06-01T12:00:00Z')).toBe(true);
  expect(await atStart('2025-07-02T11:59:00Z')).toBe(false);
  expect(await atStart('2025-07-02T12:00:00Z')).toBe(true);
});

it('asks from the second sign-in on; a start asks 31 days after the first one', async () => {
  expect(await atSignIn('2025-06-01T10:00:00Z')).toBe(false);
  expect(await atStart('2025-07-02T09:59:00Z')).toBe(false);
  // A second account has a count of its own: rui, first seen on 2 June, is asked on 3 July, when
  // ana, asked the day before, is not.
  expect(await atSignIn('2025-06-02T10:00:00Z', { ...ana, id: 'rui' })).toBe(false);
  expect(await atStart('2025-07-02T10:00:00Z')).toBe(true);
  expect(await atSignIn('2025-07-03T10:00:00Z')).toBe(false);
  expect(await atSignIn('2025-07-03T10:00:00Z', { ...ana, id: 'rui' })).toBe(true);
  expect((await LocalStorage.getUserAskInfo())?.map(({ id }) => id)).toEqual(['ana', 'rui']);
});

// All checks change one stored list, so overlapping reads and writes could drop an entry.
it('forgets nobody when two checks run at once', async () => {
  await Promise.all(['rui', 'eva', 'ana'].map((id) => appStore.dispatch(checkAskExtraInfoAfterSignIn({ ...ana, id }))));
  expect((await LocalStorage.getUserAskInfo())?.map(({ id }) => id)).toEqual(['rui', 'eva', 'ana']);
});

it('leaves those alone who have told everything', async () => {
  const complete = { ...ana, dateOfBirth: '1990-01-01' };
  expect(await atSignIn('2025-06-01T10:00:00Z', complete)).toBe(false);
  expect(await LocalStorage.getUserAskInfo()).toEqual([]);
});
