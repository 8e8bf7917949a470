/*
 * Checks in which order a visitor's plates and payment method are deleted, and what stays when one
 * deletion fails. Each test starts from two plates, two active methods and a device note that says
 * registered. The recorded DELETE requests show what was asked for, while the store and the device
 * note show whether the clean-up that follows a full success has run.
 */
import { accepted, configureParking, refused, signInToParking } from '~/src/testing/parking';
import { wire } from '~/src/testing/wire';
import { appStore } from '@/store/appStore';
import type { VisitorPaymentMethod } from '@/store/smartParking/parkingRecords';
import { SmartParkingActions, SmartParkingSelectors } from '@/store/smartParking/smartParkingSlice';
import { LocalStorage } from '@/store/storage/LocalStorage';

import { leaveSmartParking } from './leaveSmartParking';

const { dispatch, getState } = appStore;
const method = (uuid: string, isDefault: boolean): VisitorPaymentMethod => ({
  uuid,
  payment_method_type: 'cc',
  state: 'active',
  default: isDefault,
});

const deletions = () =>
  wire
    .requests()
    .filter((request) => request.method === 'DELETE')
    .map(({ path }) => path);

beforeEach(async () => {
  configureParking();
  signInToParking();
  dispatch(
    SmartParkingActions.setLicensePlates([
      { uuid: 'p1', plateNumber: 'A' },
      { uuid: 'p2', plateNumber: 'B' },
    ]),
  );
  // Only `m1` is both active and default, so it alone passes the filter in `leaveSmartParking`;
  // `m2` must not turn up among the deletions.
  dispatch(SmartParkingActions.setPaymentMethods([method('m1', true), method('m2', false)]));
  await LocalStorage.setUserRegisterSmartParkingState({ userEmail: 'x', isRegistered: true });
});

test('takes out the cars, then what pays for them, and forgets the visitor', async () => {
  wire.on('DELETE', /./, accepted());
  await expect(dispatch(leaveSmartParking())).resolves.toBe(true);
  expect(deletions()).toEqual([
    '/edit_visitor_license_plates/v1/p1',
    '/edit_visitor_license_plates/v1/p2',
    '/delete_payment_method/v1/m1',
  ]);
  // An empty list would fail here: the store has to be cleared, not just hold no plates.
  expect(SmartParkingSelectors.licensePlates(getState())).toBeUndefined();
  await expect(LocalStorage.getUserRegisterSmartParkingState()).resolves.toMatchObject({ isRegistered: false });
});

test('a car that stays keeps all the rest', async () => {
  wire.on('DELETE', /./, accepted());
  // Both plates are asked for at once, so `p1` is accepted while `p2` is refused. That one refusal
  // is enough to skip the payment method and the clean-up, which is why the store still lists two
  // plates.
  wire.on('DELETE', '/edit_visitor_license_plates/v1/p2', refused);
  await expect(dispatch(leaveSmartParking())).resolves.toBe(false);
  expect(deletions()).not.toContainEqual(expect.stringContaining('payment'));
  expect(SmartParkingSelectors.licensePlates(getState())).toHaveLength(2);
  await expect(LocalStorage.getUserRegisterSmartParkingState()).resolves.toMatchObject({ isRegistered: true });
});

test('a second attempt leaves alone what the first one has taken out', async () => {
  // First attempt: the refused GET leaves `p1` and `p2` in the store, both are deleted, then the
  // payment method is refused, which gives false. Second attempt: the GET answers with no plates,
  // so only the method is deleted. Asking for a plate again would meet the third answer, a
  // refusal, and give false.
  wire.on('GET', '/visitor_license_plates/v1', refused, accepted([]));
  wire.on('DELETE', /license_plates/, accepted(), accepted(), refused);
  wire.on('DELETE', /payment/, refused, accepted());
  await expect(dispatch(leaveSmartParking())).resolves.toBe(false);
  await expect(dispatch(leaveSmartParking())).resolves.toBe(true);
});
