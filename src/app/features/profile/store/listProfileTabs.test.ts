/*
 * Checks which tabs are listed for a configuration and a set of accumulators, and in which order.
 * Each case goes through the real store: `listKeys` dispatches both inputs and then the task under
 * test, and gives back only the keys, so titles play no part.
 */
import { appStore } from '@/store/appStore';
import { ConfigActions } from '@/store/config/configSlice';
import type { RemoteConfiguration } from '@/store/config/remoteConfiguration';
import type { UserAccumulator } from '@/store/dealsAndRewards/rewardRecords';
import { UserActions } from '@/store/user/userSlice';

import { listProfileTabs } from './listProfileTabs';

const listKeys = (configuration: RemoteConfiguration, accumulatorTypes: string[] = []) => {
  // The cases share one store, so each sets the configuration and the accumulators before it
  // lists.
  appStore.dispatch(ConfigActions.setFirebaseConfig(configuration));
  appStore.dispatch(UserActions.setAccumulators(accumulatorTypes.map((type) => ({ type }) as UserAccumulator)));
  return appStore.dispatch(listProfileTabs()).map(({ key }) => key);
};

/**
 * Two entries are no tabs. `toString` is there because every plain object inherits it: a check
 * that looked beyond own keys would let it through.
 */
const tabs = ['scan_receipts_levels_campaign', 'nothing', 'loyalty_coupons', 'user_coupons', 'toString'];
const vantor_hub_user = { profile: { tabs: [...tabs, 'scan_receipts_accumulators'] } };
/**
 * The two campaigns name different accumulators, so the types given in a case decide which one the
 * visitor takes part in: "a" for levels, "b" for the other.
 */
const levels = { campaign_id: 'l', type: 'levels', accumulator: 'a' };
const collecting = { campaign_id: 'd', type: 'default', login_required: true, accumulator: 'b' };

test.each<[string, RemoteConfiguration, string[], string[]]>([
  ['no configuration', {}, [], []],
  ['nothing but the list', { vantor_hub_user }, [], ['user_coupons']],
  [
    'a programme and a campaign, the visitor takes no part in the one with levels',
    {
      vantor_hub_user,
      features: { promotional_platform_loyalty_coupons: true },
      scan_receipts: { campaigns: [levels, collecting] },
    },
    ['b'],
    ['loyalty_coupons', 'user_coupons', 'scan_receipts_accumulators'],
  ],
  [
    'a visitor in the campaign with levels',
    { vantor_hub_user, scan_receipts: { campaigns: [levels, { ...collecting, login_required: false }] } },
    ['a'],
    ['scan_receipts_levels_campaign', 'user_coupons'],
  ],
])('%s', (_name, configuration, accumulatorTypes, expected) => {
  // Compares the order too: what remains must stand as in the configured list.
  expect(listKeys(configuration, accumulatorTypes)).toEqual(expected);
});
