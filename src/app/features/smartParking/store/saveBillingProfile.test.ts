/*
 * Checks two things about saving billing data: which profile, if any, becomes the default for the
 * next invoices, and that a save whose answer was lost does not create a second profile. The
 * outcome is read from the requests sent: POST creates a profile, PUT edits one, and a separate
 * path makes one the default.
 */
import { accepted, configureParking, signInToParking } from '~/src/testing/parking';
import { wire } from '~/src/testing/wire';
import { appStore } from '@/store/appStore';
import { DialogSelectors } from '@/store/dialog/dialogSlice';
import { SmartParkingActions } from '@/store/smartParking/smartParkingSlice';

import { toBillingForm } from '../services/billingForm';
import { saveBillingProfile } from './saveBillingProfile';

const { dispatch } = appStore;
const personal = { uuid: 'me', profileType: 'personal' as const, name: 'Maria', default: true };
const business = { uuid: 'firm', profileType: 'business' as const, name: 'Reis, Lda.', default: false };

// The default is changed only if the box is ticked and the saved profile is not the default yet.
// So the existing firm is set by its own id and the new one by the id that the POST returns, while
// `personal`, already the default, needs no request.
test.each([
  [
    'the firm that is there already',
    [personal, business],
    'business',
    true,
    ['/default_visitor_billing_profiles/v1/firm'],
  ],
  ['a firm that is new', [personal], 'business', true, ['/default_visitor_billing_profiles/v1/new']],
  ['nobody else without a tick', [personal, business], 'business', false, []],
  ['nobody else when the usual one is saved', [personal, business], 'personal', true, []],
] as const)('the next invoices go to %s', async (_name, profiles, type, isDefault, expected) => {
  configureParking();
  signInToParking();
  dispatch(SmartParkingActions.setBillingData([...profiles]));
  wire.on('POST', '/visitor_billing_profiles/v1', accepted({ uuid: 'new' }));
  wire.on('PUT', /edit_visitor_billing_profiles/, accepted());
  // For the new firm `find` yields undefined, so the form starts without a profile. The tick is
  // set last, to override what the profile itself says.
  const form = { ...toBillingForm(profiles.find(({ profileType }) => profileType === type)), isDefault };
  await expect(dispatch(saveBillingProfile(form, type))).resolves.toBe(true);
  expect(wire.requests(/default_visitor/).map(({ path }) => path)).toEqual(expected);
});

test('billing data that were kept without an answer are not kept twice', async () => {
  configureParking();
  signInToParking();
  dispatch(SmartParkingActions.setBillingData([]));
  // The POST gets no answer, yet the GET lists the profile `new`, as if it had been stored all the
  // same.
  wire.on('POST', '/visitor_billing_profiles/v1', { none: true });
  wire.on('GET', '/visitor_billing_profiles/v1', accepted([{ uuid: 'new', profile_type: 'personal' }]));
  wire.on('PUT', '/edit_visitor_billing_profiles/v1/new', accepted());
  const save = () => dispatch(saveBillingProfile(toBillingForm(), 'personal'));
  await expect(save()).resolves.toBe(false);
  expect(DialogSelectors.isShowingDialog(appStore.getState())).toBe(true);
  await expect(save()).resolves.toBe(true);
  // The array has to match in length too: one POST from the first save and one PUT to `new` from
  // the second. A second POST would mean a duplicate.
  expect(wire.requests().filter(({ method }) => method !== 'GET')).toMatchObject([
    { method: 'POST' },
    { method: 'PUT' },
  ]);
});
