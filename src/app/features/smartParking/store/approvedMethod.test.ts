import { waitFor } from '@testing-library/react-native';

import { accepted, configureParking, refused, signInToParking } from '~/src/testing/parking';
import { maria } from '~/src/testing/userAccounts';
import { wire } from '~/src/testing/wire';
import { appStore } from '@/store/appStore';
import { DialogActions, DialogSelectors } from '@/store/dialog/dialogSlice';
import type { VisitorPaymentMethod } from '@/store/smartParking/parkingRecords';
import { SmartParkingActions } from '@/store/smartParking/smartParkingSlice';
import { LocalStorage } from '@/store/storage/LocalStorage';

import { completeApprovedMethod, showApprovedMethod } from './approvedMethod';
import { readSavedRegistration } from './registration';

const { dispatch, getState } = appStore;
const saved = { licensePlate: { name: 'Carro', plateNumber: 'AA-00-AA' } };
const registration = {
  fromRegister: true,
  licensePlateData: { uuid: 'v1', name: 'Carro', plateNumber: 'AA-00-AA', countryCode: 'PT' },
  billingData: {
    uuid: 'v1',
    name: 'Maria Reis',
    email: maria.email,
    vatNumber: '999999990',
    countryCode: 'PT',
    profileType: 'personal' as const,
  },
};

beforeEach(async () => {
  configureParking();
  signInToParking();
  dispatch(SmartParkingActions.clearSmartParking());
  dispatch(DialogActions.hideDialog());
  await LocalStorage.setUserSmartParkingDataRegister(saved);
});

test('a first registration registers the car, then who gets its invoices', async () => {
  wire.on('POST', '/visitor_license_plates/v1', accepted({ uuid: 'p1', plate_number: 'AA-00-AA' }));
  await dispatch(completeApprovedMethod(registration));
  await waitFor(() =>
    expect(wire.requests(/visitor_/).map(({ method, path }) => `${method} ${path}`)).toEqual([
      'POST /visitor_license_plates/v1',
      'POST /visitor_billing_profiles/v1',
      'GET /visitor_license_plates/v1',
      'GET /visitor_billing_profiles/v1',
    ]),
  );
  await expect(LocalStorage.getUserSmartParkingDataRegister()).resolves.toBeNull();
  await expect(LocalStorage.getUserRegisterSmartParkingState()).resolves.toEqual({
    userEmail: maria.email,
    isRegistered: true,
  });
});

test('a car that is refused is told, and what was typed is kept', async () => {
  wire.on('POST', '/visitor_license_plates/v1', refused);
  await dispatch(completeApprovedMethod(registration));
  await dispatch(showApprovedMethod('mbway', registration));
  expect(DialogSelectors.isShowingDialog(getState())).toBe(true);
  await waitFor(() =>
    expect(wire.requests('/visitor_billing_profiles/v1').map(({ method }) => method)).toEqual(['GET']),
  );
  await expect(LocalStorage.getUserSmartParkingDataRegister()).resolves.toEqual(saved);
});

test('a method that replaces another one pays for the stay, once while the request runs', async () => {
  const replacement: VisitorPaymentMethod = { uuid: 'm1', payment_method_type: 'cc', state: 'active' };
  const approved = completeApprovedMethod({ parkingSessionUuid: 's1', replacement });
  wire.on('POST', '/retry_payment/s1', accepted());
  await Promise.all([dispatch(approved), dispatch(approved)]);
  await waitFor(() => expect(wire.requests('/retry_payment/s1')).toHaveLength(1));
  expect(wire.requests('/retry_payment/s1')[0].body).toEqual({ payment_method_uuid: 'm1' });
  expect(wire.requests(/visitor_license_plates/).map(({ method }) => method)).toEqual(['GET', 'GET']);
});

test.each([
  [undefined, true],
  [maria.email, true],
  ['rui@example.com', false],
])('what %s typed comes back to Maria: %p', async (userEmail, isHers) => {
  await LocalStorage.setUserSmartParkingDataRegister({ ...saved, userEmail });
  const restored = await dispatch(readSavedRegistration());
  expect(restored !== null).toBe(isHers);
});
