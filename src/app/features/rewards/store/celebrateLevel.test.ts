/*
 * Checks which celebration opens when a level is compared with the one kept in LocalStorage.
 * Navigation is replaced by a list of screen names, and the kept level starts at 1 for maria, so
 * level 2 is a rise.
 */
import { configureUserAccounts, maria, signIn } from '~/src/testing/userAccounts';
import { navigationService } from '@/navigation/navigationService';
import { appStore } from '@/store/appStore';
import type { AccumulatorLevel } from '@/store/dealsAndRewards/rewardRecords';
import { LocalStorage } from '@/store/storage/LocalStorage';

import { celebrateLevel } from './celebrateLevel';

const { dispatch } = appStore;
const level = (number: number): AccumulatorLevel => ({
  level: number,
  image: '',
  title: '',
  description: '',
  limit: 0,
  rewardId: '',
});
/**
 * Level 4 is the last one here, so reaching it finishes the mission.
 */
const shown = { levelCount: 4, isNewestMission: true };
const known = async () => (await LocalStorage.getUserCurrentLevel())?.level;

let opened: string[];

beforeEach(async () => {
  configureUserAccounts();
  signIn();
  await LocalStorage.storeUserCurrentLevel({ ...level(1), id: maria.id });
  opened = [];
  jest.spyOn(navigationService, 'navigate').mockImplementation((name) => void opened.push(name));
});
afterEach(() => jest.restoreAllMocks());

it('celebrates a rise once, although both tabs notice it', async () => {
  // The comparisons run one after the other: the second already finds level 2 kept and sees no
  // rise.
  await Promise.all([dispatch(celebrateLevel(level(2), { shown })), dispatch(celebrateLevel(level(2)))]);
  expect(opened).toEqual(['LevelUp']);
  await dispatch(celebrateLevel(level(4), { shown }));
  expect(opened).toEqual(['LevelUp', 'MissionFinished']);
  expect(await known()).toBe(4);
});

it("takes another visitor's level for none, and one of an earlier version for this visitor's", async () => {
  // The kept level belongs to another id and is ignored, so 3 is stored without a celebration.
  signIn({ ...maria, id: '8' });
  await dispatch(celebrateLevel(level(3), { shown }));
  expect(opened).toEqual([]);
  expect(await known()).toBe(3);

  // A kept level without an id counts as this visitor's, which makes 2 a rise.
  await LocalStorage.storeUserCurrentLevel(level(1));
  await dispatch(celebrateLevel(level(2), { shown }));
  expect(opened).toEqual(['LevelUp']);
});

it('interrupts nothing that covers the tabs, and celebrates later', async () => {
  const { ref } = navigationService;
  const routes = [{ name: 'Main' }, { name: 'SmartParkingDashboard' }];
  jest.spyOn(ref, 'isReady').mockReturnValue(true);
  // Index 1 puts another screen over Main. The task then returns before storing anything, so level
  // 1 stays known and the same call can celebrate later.
  const state = jest.spyOn(ref, 'getRootState').mockReturnValue({ index: 1, routes } as never);
  await dispatch(celebrateLevel(level(2), { shown }));
  expect(opened).toEqual([]);

  state.mockReturnValue({ index: 0, routes } as never);
  await dispatch(celebrateLevel(level(2), { shown }));
  expect(opened).toEqual(['LevelUp']);
});
