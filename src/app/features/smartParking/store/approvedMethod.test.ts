/*
 * Drives what follows an approved payment method through the app's own store, with the back end's
 * answers scripted for each test. `completeApprovedMethod` registers the car and hands over the
 * tax data, or pays a stay again; `showApprovedMethod` then reads from the store whether the car
 * got in. Part of that work goes on after the returned promise has ended, so requests are waited
 * for or the clock is moved on before store, storage and requests are compared.
 */
import { waitFor } from '@testing-library/react-native';

import { accepted, configureParking, refused, signInToParking } from '~/src/testing/parking';
import { maria } from '~/src/testing/userAccounts';
import { wire, type WireRequest } from '~/src/testing/wire';
import { appStore } from '@/store/appStore';
import { DialogActions, DialogSelectors } from '@/store/dialog/dialogSlice';
import type { VisitorPaymentMethod } from '@/store/smartParking/parkingRecords';
import { SmartParkingActions, SmartParkingSelectors } from '@/store/smartParking/smartParkingSlice';
import { LocalStorage } from '@/store/storage/LocalStorage';
import { UserActions } from '@/store/user/userSlice';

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

// A plate left in the list by an earlier test would make the car count as registered, and the
// refusal test would see no dialog. The draft is written anew because a successful registration
// removes it.
beforeEach(async () => {
  configureParking();
  signInToParking();
  dispatch(SmartParkingActions.clearSmartParking());
  dispatch(DialogActions.hideDialog());
  await LocalStorage.setUserSmartParkingDataRegister(saved);
});

const car = accepted({ uuid: 'p1', plate_number: 'AA-00-AA' });
const billingPath = '/visitor_billing_profiles/v1';

test('a first registration registers the car, then who gets its invoices; nobody waits for those', async () => {
  jest.useFakeTimers();
  let answer = () => {};
  const after = new Promise<void>((resolve) => (answer = resolve));
  wire.on('POST', '/visitor_license_plates/v1', car);
  // This answer is held back until `answer` is called. If the registration waited for the tax
  // data, the awaited dispatch below would hang and the test would time out.
  wire.on('POST', billingPath, { ...accepted(), after });
  await dispatch(completeApprovedMethod(registration));
  await waitFor(() =>
    expect(
      wire
        .requests(/visitor_/)
        .filter(({ method }) => method === 'POST')
        .map(({ path }) => path),
    ).toEqual(['/visitor_license_plates/v1', billingPath]),
  );
  answer();
  jest.useRealTimers();
  await expect(LocalStorage.getUserSmartParkingDataRegister()).resolves.toBeNull();
  await expect(LocalStorage.getUserRegisterSmartParkingState()).resolves.toEqual({
    userEmail: maria.email,
    isRegistered: true,
  });
});

// The last column is how many copies of the tax data the back end ends up with. In the first row a
// blind second sending would make it 2; in the second row a missing one would make it 0.
test.each([
  ['are not sent again when only the answer was lost', true, false, 1],
  ['are sent again when they did not arrive', false, false, 1],
  ['are not sent for who has left meanwhile', false, true, 0],
])('tax data %s', async (_case, hasArrived, isLeaving, count) => {
  jest.useFakeTimers();
  const kept: unknown[] = [];
  const keep = ({ body }: WireRequest) => accepted(kept.push(body));
  // The sender gets the same 502 in either case, so it cannot tell a lost answer from a lost
  // request without reading the profiles.
  const fail = (request: WireRequest) => {
    if (hasArrived) keep(request);
    return { status: 502 };
  };
  wire.on('POST', '/visitor_license_plates/v1', car);
  wire.on('POST', billingPath, fail, keep);
  // The first read fails as well. Later ones copy `kept` at the moment they are asked, so they
  // show what has arrived by then and do not change with a later push.
  wire.on('GET', billingPath, { status: 503 }, () => accepted([...kept]));
  await dispatch(completeApprovedMethod(registration));
  if (isLeaving) dispatch(UserActions.logout());
  // Moves the fake clock on by 12 seconds, letting promises settle between timers, so that delayed
  // attempts run without a real wait.
  await jest.advanceTimersByTimeAsync(12_000);
  jest.useRealTimers();
  expect(kept).toHaveLength(count);
  expect(SmartParkingSelectors.billingData(getState()) ?? []).toHaveLength(count);
});

test('a car that is refused is told, and what was typed is kept', async () => {
  wire.on('POST', '/visitor_license_plates/v1', refused);
  await dispatch(completeApprovedMethod(registration));
  await dispatch(showApprovedMethod('mbway', registration));
  expect(DialogSelectors.isShowingDialog(getState())).toBe(true);
  // The list of profiles is read at the end of a refresh that nobody awaits, hence the wait. A
  // lone GET shows that no tax data were sent for a car that was refused.
  await waitFor(() =>
    expect(wire.requests('/visitor_billing_profiles/v1').map(({ method }) => method)).toEqual(['GET']),
  );
  await expect(LocalStorage.getUserSmartParkingDataRegister()).resolves.toEqual(saved);
});

test('a method that replaces another one pays for the stay, once while the request runs', async () => {
  const replacement: VisitorPaymentMethod = { uuid: 'm1', payment_method_type: 'cc', state: 'active' };
  const approved = completeApprovedMethod({ parkingSessionUuid: 's1', replacement });
  wire.on('POST', '/retry_payment/s1', accepted());
  // Both runs start before either payment is answered, so the second has to notice the first one
  // under way.
  await Promise.all([dispatch(approved), dispatch(approved)]);
  await waitFor(() => expect(wire.requests('/retry_payment/s1')).toHaveLength(1));
  expect(wire.requests('/retry_payment/s1')[0].body).toEqual({ payment_method_uuid: 'm1' });
  // Without `fromRegister` no car is posted; the two reads come from the refresh that follows each
  // run.
  expect(wire.requests(/visitor_license_plates/).map(({ method }) => method)).toEqual(['GET', 'GET']);
});

// A draft without an address still counts as hers; one that carries another visitor's address
// comes back as null.
test.each([
  [undefined, true],
  [maria.email, true],
  ['rui@example.com', false],
])('what %s typed comes back to Maria: %p', async (userEmail, isHers) => {
  await LocalStorage.setUserSmartParkingDataRegister({ ...saved, userEmail });
  const restored = await dispatch(readSavedRegistration());
  expect(restored !== null).toBe(isHers);
});
