/*
 * Checks how `createPaymentMethod` tells a newly made MB WAY method from older ones when the
 * answer to its request is lost. Three calls in a row get three different answers, and they build
 * on each other: the first leaves an id behind that the second must pass over.
 */
import { accepted, configureParking, refused, signInToParking } from '~/src/testing/parking';
import { wire } from '~/src/testing/wire';
import { appStore } from '@/store/appStore';
import type { VisitorPaymentMethod } from '@/store/smartParking/parkingRecords';
import { SmartParkingActions } from '@/store/smartParking/smartParkingSlice';

import { createPaymentMethod } from './newPaymentMethod';

const { dispatch } = appStore;
const number = '913000111';
const method = (uuid: string, rest: Partial<VisitorPaymentMethod> = {}): VisitorPaymentMethod => ({
  uuid,
  payment_method_type: 'mbway',
  state: 'pending',
  params: { phone_number: number, country_code: '+351' },
  ...rest,
});
const create = () =>
  dispatch(createPaymentMethod({ visitorId: 'v1', type: 'mbway', countryCode: '+351', phoneNumber: number }));

beforeEach(() => {
  configureParking();
  signInToParking();
});

test('a method whose answer is lost is found among the others; one that is refused is not looked for', async () => {
  dispatch(SmartParkingActions.setPaymentMethods([method('listed')]));
  wire.on('POST', '/create_payment_method_mbway/v1', accepted(method('left')), { status: 502 }, refused);
  // Each of these fails one condition of the search: `listed` is in the store, `left` was made by
  // the first call, `over` is canceled and `other` has another number. Only `new` is unknown,
  // pending and has the right number.
  const others = [
    method('listed'),
    method('left'),
    method('over', { state: 'canceled' }),
    method('other', { params: { phone_number: '913000222' } }),
  ];
  wire.on('GET', '/fetch_payment_method/v1', accepted([...others, method('new')]));
  await expect(create()).resolves.toMatchObject({ uuid: 'left' });
  await expect(create()).resolves.toMatchObject({ uuid: 'new' });
  await expect(create()).resolves.toBeUndefined();
  // The single fetch belongs to the second call, after the 502. The first had its answer, and the
  // refused third must not search, or it could take an older method for its own.
  expect(wire.requests('/fetch_payment_method/v1')).toHaveLength(1);
});
