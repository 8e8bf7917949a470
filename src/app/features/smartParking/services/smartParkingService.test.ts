/*
 * Runs the real service against a faked network and looks at both ends: what is sent, and what the
 * caller gets back. Sessions and billing profiles show the renaming in each direction. The
 * remaining cases show that a failure arrives as a result with `isSuccessful: false` and not as a
 * rejected promise.
 */
import { accepted, configureParking, signInToParking } from '~/src/testing/parking';
import { wire } from '~/src/testing/wire';
import { appStore } from '@/store/appStore';
import { ConfigActions } from '@/store/config/configSlice';

import { smartParkingService } from './smartParkingService';

// Configuration and sign-in are set anew for each test, which also undoes the emptied
// configuration of the last one.
beforeEach(() => {
  configureParking();
  signInToParking();
});

// The list starts with null, and three entries come back as two: an entry that is no record is
// dropped and does not break the mapping.
test('a session comes in the words of the app, with its values as they were sent', async () => {
  wire.on(
    'GET',
    '/fetch_parking_sessions',
    accepted([
      null,
      {
        uuid: 's1',
        state: 'finished',
        license_plate: 'AA-00-AA',
        started_at: '2026-05-05T10:00:00',
        amount: '2.40',
        rovanta_loyalty_card_discount_amount: '0.50',
        update_at: 'now',
        billing_profile: { uuid: 'b1', profile_type: 'business', vat_number: '501' },
      },
      { uuid: 's2', state: 'ongoing', billing_profile: null },
    ]),
  );
  const { data } = await smartParkingService.getParkingSessions({ serviceId: '', visitorId: 'v1' });
  // '2.40' stays a text, as nothing is parsed on the way, and a billing profile of null becomes
  // `undefined`.
  expect(data).toEqual([
    expect.objectContaining({
      uuid: 's1',
      licensePlate: 'AA-00-AA',
      amount: '2.40',
      rovantaDiscountAmount: '0.50',
      updatedAt: 'now',
      billingProfile: expect.objectContaining({ profileType: 'business', vatNumber: '501' }),
    }),
    expect.objectContaining({ uuid: 's2', billingProfile: undefined }),
  ]);
  // Destructuring takes the first request; its headers carry the key and app id of the
  // configuration and the session of the signed-in user.
  const [{ query, headers }] = wire.requests();
  expect(query).toEqual({ service_uuid: '', visitor_uuid: 'v1' });
  expect(headers).toMatchObject({
    'x-api-key': 'quva-key',
    'app-id': 'app',
    tokenuser: 'session-1',
    authorization: 'Basic abc',
  });
});

// `toEqual` on the body would reveal extra keys holding values: email, for one, was not given and
// does not appear, while the null address does.
test('a profile is sent without what is not set, and with null for what was emptied', async () => {
  wire.on('PUT', '/edit_visitor_billing_profiles/v1/b1', accepted());
  const data = { name: 'Ana', vatNumber: '1', address: null, profileType: 'personal' as const };
  await smartParkingService.editVisitorBillingProfiles({ visitorId: 'v1', uuid: 'b1', data });
  expect(wire.requests()[0].body).toEqual({ name: 'Ana', vat_number: '1', address: null, profile_type: 'personal' });
});

// Success takes a good status and the number 0 as the code. The text '0' is not enough, nor is a 0
// that comes with status 500, whereas missing data does no harm.
test.each<[string, object, object]>([
  ['success without data', { body: { error_code: 0, data: null } }, { isSuccessful: true }],
  ['a code that is a text', { body: { error_code: '0', data: {} } }, { isSuccessful: false }],
  ['another status', { status: 500, body: { error_code: 0, data: {} } }, { isSuccessful: false }],
  ['no network', { none: true }, { isSuccessful: false }],
])('%s', async (_name, answer, expected) => {
  wire.on('DELETE', '/edit_visitor_license_plates/v1/p1', answer);
  await expect(smartParkingService.deleteVisitorLicensePlate({ visitorId: 'v1', uuid: 'p1' })).resolves.toMatchObject(
    expected,
  );
});

// Without configured endpoints the call fails before the network is reached, so no request is
// recorded.
test('without its address a call asks nobody', async () => {
  appStore.dispatch(ConfigActions.setFirebaseConfig({}));
  await expect(smartParkingService.fetchPaymentMethods({ visitorId: 'v1' })).resolves.toEqual({ isSuccessful: false });
  expect(wire.requests()).toEqual([]);
});
