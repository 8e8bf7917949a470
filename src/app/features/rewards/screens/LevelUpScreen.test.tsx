/*
 * Opens the two celebration screens against a prepared store and a faked server. The first test
 * follows a promotion from the reward's response to the details screen, the second checks where
 * the finished mission takes its texts from. Accounts, store records and responses have to be in
 * place before openScreen, because the screens read them as they mount.
 */
import { fireEvent, screen, waitFor } from '@testing-library/react-native';

import { openScreen } from '~/src/testing/openScreen';
import { configureUserAccounts, signIn } from '~/src/testing/userAccounts';
import { wire } from '~/src/testing/wire';
import { navigateLevelUp, navigateMissionFinished } from '@/navigation/navigate';
import { navigationService } from '@/navigation/navigationService';
import { appStore } from '@/store/appStore';
import { DealsAndRewardsActions } from '@/store/dealsAndRewards/dealsAndRewardsSlice';
import type { UserAccumulator } from '@/store/dealsAndRewards/rewardRecords';
import { UserActions } from '@/store/user/userSlice';

import LevelUpScreen from './LevelUpScreen';
import MissionFinishedScreen from './MissionFinishedScreen';

const { dispatch } = appStore;
/**
 * Level 1 is the first entry of the mission's levels, so the screen finds reward R1 at index 0 and
 * asks for /get_reward/R1.
 */
const level = { level: 1, image: '', title: '', description: '', limit: 300, rewardId: 'R1' };
const coupon = { status: 'Used', useRewardId: 'R1', emissionDate: '2026-05-01T12:00:00' } as const;

test('a promotion that was chosen in an earlier mission can be chosen again, one of this mission is there', async () => {
  configureUserAccounts({
    translations: {
      deals_and_rewards_screen_reward_available_label: 'To choose',
      deals_and_rewards_promotion_card_claimed_at: 'Chosen on {claimed_at}',
    },
  });
  signIn();
  // Mission 2 is the current one. C1 belongs to mission 1 and must not count; C2 does count,
  // although its mission id is the text '2' and not a number.
  dispatch(DealsAndRewardsActions.setCurrentUserMission({ id: 2, levels: [level] } as UserAccumulator));
  dispatch(
    UserActions.setCoupons([
      { ...coupon, couponId: 'C1', promotionId: 'P1', missionIdExternal: 1 },
      { ...coupon, couponId: 'C2', promotionId: 'P2', missionIdExternal: '2' },
    ]),
  );
  const promotions = [
    { promotionId: 'P1', promotionTitle: 'Coffee' },
    { promotionId: 'P2', promotionTitle: 'Ice cream' },
  ];
  wire.on('POST', '/get_reward/R1', { body: { rewardId: 'R1', promotions } });
  await openScreen({ LevelUp: LevelUpScreen }, () => navigateLevelUp({ level }));

  await waitFor(() => expect(screen.getByText('To choose')).toBeTruthy());
  // getByText fails on a second match, so the two checks together prove that one card is open and
  // one is taken.
  expect(screen.getByText('Chosen on 01/05/2026')).toBeTruthy();
  await fireEvent.press(screen.getByText('Coffee'));
  const { name, params } = navigationService.getCurrentRoute()!;
  // toMatchObject lets the route carry further params, such as the reward's id.
  expect([name, params]).toMatchObject(['PromotionDetails', { promotionId: 'P1', missionId: 2, fromWallet: false }]);
});

test("a finished mission has words of its own, or those that an older centre's document holds", async () => {
  // The title exists under both names and the screen's own must win; the button exists only under
  // the dialog's name, which forces the fallback.
  const translations = {
    deals_and_rewards_mission_finished_screen_title_label: 'Mission accomplished',
    cool_off_period_error_dialog_title_label: 'Too soon',
    cool_off_period_error_dialog_button_label: 'My rewards',
  };
  configureUserAccounts({ translations });
  await openScreen({ MissionFinished: MissionFinishedScreen }, navigateMissionFinished);
  expect(screen.getByRole('header')).toHaveTextContent('Mission accomplished');
  expect(screen.getByText('My rewards')).toBeTruthy();
});
