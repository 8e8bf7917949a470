/*
 * Runs the mission and reward tasks against the real store, with wire answering for the back end.
 * The tests look at what is left in the store when answers fail, arrive in another order than they
 * were asked for, or come after the visitor has changed. The setup has to fill in the endpoints
 * and keys before a task is dispatched, as the requests are built from them.
 */
import { configureUserAccounts, maria, signIn } from '~/src/testing/userAccounts';
import { wire } from '~/src/testing/wire';
import { appStore } from '@/store/appStore';
import { ConfigActions } from '@/store/config/configSlice';
import { DealsAndRewardsActions, DealsAndRewardsSelectors } from '@/store/dealsAndRewards/dealsAndRewardsSlice';
import { LoadingTypes } from '@/store/loading/loadingTypes';
import { UserActions, UserSelectors } from '@/store/user/userSlice';
import { VantorHubActions } from '@/store/vantorHub/vantorHubSlice';

import { fetchUserAccumulators, getUserCurrentMission } from './missionTasks';
import { dropCurrentReward, fetchReward, getRewardById } from './rewardTasks';

const { dispatch, getState } = appStore;
const key = LoadingTypes.FETCH_USER_ACCUMULATORS;
const fetchMissions = (email = maria.email) => dispatch(fetchUserAccumulators(email, key));
const idsOfMissions = () => UserSelectors.accumulators(getState()).map(({ id }) => id);

/**
 * A balance of 500 exceeds the 300 that level 1 asks for, so a visitor with this mission has
 * reached level 1.
 */
const mission = (id: number, date_start: string, type = 'receipts') => ({
  id,
  type,
  date_start,
  balance: 500,
  traits: { LEVELS: 1, 'LEVEL-1-VALUE': '300', 'LEVEL-1-PROMO': 'R1' },
});

beforeEach(() => {
  const endpoints = {
    fetch_user_accumulator: { url: '/{shopping_center_id}/accumulators?email={user_email}' },
    fetch_accumulator_type: { url: '/types/{identifier}' },
  };
  // The accumulator_type picks the missions of the programme: those of type other are left out.
  // The shopping_center_id fills the placeholder in the address, giving /ribeira/accumulators.
  const loyal = { shopping_center_id: 'ribeira', accumulator_type: 'receipts', endpoints };
  configureUserAccounts({
    _general: { network: { access_id: '', access_key: '', access_name: 'app' }, services: { loyal } },
  });
  dispatch(
    ConfigActions.setAwsSecretKeysConfig({
      loyal_api: 'http://loyal.test',
      loyal_api_key: 'k',
      vantorhub_api: 'http://accounts.test',
      promotional_api: 'http://tokens.test',
    }),
  );
  signIn();
});

it('keeps the missions of the programme in order, and makes the newest the current one', async () => {
  // Neither sorted nor all of the programme: by date_start, 1 comes before 2, and 9 drops out for
  // its type.
  wire.on('GET', '/ribeira/accumulators', {
    body: [mission(2, '2024-03-01'), mission(9, '2024-04-01', 'other'), mission(1, '2024-01-10')],
  });
  // The plus, ampersand and equals signs have to be encoded. Otherwise the plus could be read as a
  // space and x=1 as a parameter of its own.
  await fetchMissions('maria+card&x=1@example.com');
  expect(idsOfMissions()).toEqual([1, 2]);
  const [{ query, headers }] = wire.requests('/ribeira/accumulators');
  expect(query).toEqual({ email: 'maria+card&x=1@example.com' });
  expect(headers).toMatchObject({ 'x-api-key': 'k', 'app-id': 'app', tokenuser: 'session-1' });

  // Held on to so that the same array, not just an equal one, can be expected after the mission is
  // chosen.
  const list = UserSelectors.accumulators(getState());
  dispatch(getUserCurrentMission(list));
  expect(DealsAndRewardsSelectors.currentUserMission(getState())?.id).toBe(2);
  expect(DealsAndRewardsSelectors.currentUserLevel(getState())?.level).toBe(1);
  // Another list would start all that follow it anew, and them this task.
  expect(UserSelectors.accumulators(getState())).toBe(list);
});

it('shows what could be begun to whom has begun nothing, and keeps the missions when that fails', async () => {
  wire.on('GET', '/ribeira/accumulators', { body: [mission(9, '', 'other')] });
  // The answers are given in turn: the first request for the type succeeds and the second fails.
  wire.on('GET', '/types/receipts', { body: { identifier: 'receipts', traits: {} } }, { status: 500 });
  await fetchMissions();
  expect(UserSelectors.accumulators(getState())).toMatchObject([
    { id: 0, accumulatorValidator: 'without_accumulator' },
  ]);

  // The changed id tells the cases apart: a list built anew would show 0 and a cleared one
  // nothing, so 5 means that the missions were kept.
  dispatch(UserActions.setAccumulators([{ ...UserSelectors.accumulators(getState())[0], id: 5 }]));
  await fetchMissions();
  expect(idsOfMissions()).toEqual([5]);
});

it('drops the missions of a visitor who has left', async () => {
  let answer!: () => void;
  const after = new Promise<void>((resolve) => (answer = resolve));
  wire.on('GET', '/ribeira/accumulators', { body: [mission(1, '')], after });
  const fetching = fetchMissions();
  // Another visitor signs in while the request is still open, so maria's missions must not reach
  // their list.
  signIn({ ...maria, id: '8' });
  answer();
  await fetching;
  expect(idsOfMissions()).toEqual([]);
});

it('leaves the reward that was asked for last, and none after it was dropped', async () => {
  // Keeps a resolver for each reward, so that the test decides which answer comes first. They are
  // filled in as the answers are set up, before anything is asked.
  const answers: Record<string, () => void> = {};
  const waitFor = (id: string) => new Promise<void>((resolve) => (answers[id] = resolve));
  for (const id of ['R1', 'R2']) {
    wire.on('POST', `/get_reward/${id}`, { body: { rewardId: id }, after: waitFor(id) });
  }
  const ask = (id: string) => dispatch(getRewardById(id, LoadingTypes.FETCH_CURRENT_USER_REWARD));
  const current = () => DealsAndRewardsSelectors.currentUserReward(getState())?.rewardId;

  // R2 is asked for last but answered first. The late answer for R1 must not replace it.
  const asked = [ask('R1'), ask('R2')];
  answers.R2();
  await asked[1];
  answers.R1();
  await asked[0];
  expect(current()).toBe('R2');

  // The drop comes while the request is under way, so its answer has to be ignored although no
  // other reward was asked for.
  const late = ask('R1');
  dispatch(dropCurrentReward());
  await late;
  expect(current()).toBeUndefined();

  // R2 serves as a marker: after the logout, an answer for R1 must leave it untouched.
  dispatch(DealsAndRewardsActions.setCurrentUserReward({ rewardId: 'R2' }));
  dispatch(UserActions.logout());
  await ask('R1');
  expect(current()).toBe('R2');
});

it('shares a reward that is on its way, but not one that may be refused for an old token', async () => {
  wire.on('POST', '/get_reward/R1', { body: { rewardId: 'R1' } });
  // Neither call waits for the other, so both get the answer of one request. The new token then
  // makes the third call send its own: two requests for three answers.
  const answers = [dispatch(fetchReward('R1')), dispatch(fetchReward('R1'))];
  dispatch(VantorHubActions.setPlazanetAuthTokenData({ accessToken: 'renewed' }));
  answers.push(dispatch(fetchReward('R1')));
  expect((await Promise.all(answers)).map(({ data }) => data?.rewardId)).toEqual(['R1', 'R1', 'R1']);
  expect(wire.requests('/get_reward/R1')).toHaveLength(2);
  // Sharing ends with the answer. Nothing is kept for later calls, so this one sends a third
  // request.
  await dispatch(fetchReward('R1'));
  expect(wire.requests('/get_reward/R1')).toHaveLength(3);
});

it('gets a reward that is refused once, as the token of the platform has run out', async () => {
  // The value of expiresIn is a moment, not a duration: 1e6 milliseconds, or 16 minutes 40
  // seconds, from now.
  wire.on('POST', '/request_token', { body: { accessToken: 'new', expiresIn: Date.now() + 1e6 } });
  // The first try is refused with 401 and the second succeeds, so the caller gets the reward
  // without seeing the refusal.
  wire.on('POST', '/get_reward/R1', { status: 401 }, { body: { rewardId: 'R1' } });
  await expect(dispatch(fetchReward('R1'))).resolves.toMatchObject({ data: { rewardId: 'R1' } });
});
