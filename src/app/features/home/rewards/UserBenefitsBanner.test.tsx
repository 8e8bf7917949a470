/*
 * Checks the benefits banner on a real screen with the app's own store and scripted server
 * answers. The first test goes from a failed load of the missions to a successful retry, the
 * second leaves the banner and comes back to it. Each waits for one state before scripting the
 * next answer, so that the later state can be told from the earlier one.
 */
import { act, fireEvent, screen, waitFor } from '@testing-library/react-native';

import { openScreen } from '~/src/testing/openScreen';
import { configureUserAccounts, signIn } from '~/src/testing/userAccounts';
import { wire } from '~/src/testing/wire';
import { navigationService } from '@/navigation/navigationService';
import { appStore } from '@/store/appStore';
import { ConfigActions, ConfigSelectors } from '@/store/config/configSlice';
import { UserSelectors } from '@/store/user/userSlice';

import { UserBenefitsBanner } from './UserBenefitsBanner';

test('missions that could not be loaded say so in place of a level, and come with a retry', async () => {
  const endpoints = { fetch_user_accumulator: { url: '/accumulators' } };
  const loyal = { accumulator_type: 'receipts', endpoints };
  // The level label ends in a space because the number is put straight after it, which gives the
  // 'Level 1' expected below.
  configureUserAccounts({
    _general: { network: { access_id: '', access_key: '', access_name: 'app' }, services: { loyal } },
    translations: {
      general_not_loaded_title_label: 'Not loaded',
      no_internet_placeholder_button: 'Again',
      user_benefits_card_level_label: 'Level ',
    },
  });
  // The existing entries are spread in again, since the action takes the whole set and only the
  // loyal_api address should differ.
  const secrets = ConfigSelectors.awsSecretKeys(appStore.getState());
  appStore.dispatch(ConfigActions.setAwsSecretKeysConfig({ ...secrets, loyal_api: 'http://loyal.test' }));
  signIn();
  wire.on('GET', '/accumulators', { status: 500 });
  await openScreen({ Main: UserBenefitsBanner }, () => undefined);

  await waitFor(() => expect(screen.getByText('Not loaded')).toBeTruthy());
  // Looked at only after the failure is on the screen; earlier, the absence of a level would prove
  // nothing.
  expect(screen.queryByText(/Level/)).toBeNull();
  // There is one level, reached at 300. The balance of 500 is past it, so the retry must end at
  // level 1.
  const traits = { LEVELS: 1, 'LEVEL-1-VALUE': '300' };
  wire.on('GET', '/accumulators', { body: [{ id: 1, type: 'receipts', balance: 500, traits }] });
  await fireEvent.press(screen.getByText('Again'));
  await waitFor(() => expect(screen.getByText('Level 1')).toBeTruthy());
  expect(screen.queryByText('Not loaded')).toBeNull();
});

test('a coupon that the shop has taken meanwhile is known as taken by whoever comes back', async () => {
  configureUserAccounts();
  signIn();
  // A function, so that each poll of waitFor reads the store afresh; a constant would keep the
  // first status.
  const stateOfCoupon = () => UserSelectors.coupons(appStore.getState())[0]?.status;
  wire.on('POST', '/fetch_user_coupons', { body: [{ couponId: 'C', status: 'Used' }] });
  // The wallet is opened over the banner, so that going back gives the banner the focus again.
  await openScreen({ Main: UserBenefitsBanner }, () => navigationService.navigate('UserPromotionsWallet'));
  await waitFor(() => expect(stateOfCoupon()).toBe('Used'));
  // Scripted only after 'Used' has reached the store, so the change to 'Redeemed' shows that the
  // coupons were fetched again.
  wire.on('POST', '/fetch_user_coupons', { body: [{ couponId: 'C', status: 'Redeemed' }] });
  await act(async () => navigationService.goBack());
  await waitFor(() => expect(stateOfCoupon()).toBe('Redeemed'));
});
