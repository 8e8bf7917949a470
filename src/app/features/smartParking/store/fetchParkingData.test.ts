/*
 * Checks when an answer from the car park may replace a list in the store and when it has to be
 * dropped. Requests run through the real fetchers, while scripted answers fail, arrive late or
 * come back empty. The last test follows the session on screen, which lives in another slice and
 * depends on the fetched sessions.
 */
import { accepted, configureParking, refused, signInToParking } from '~/src/testing/parking';
import { wire } from '~/src/testing/wire';
import { appStore } from '@/store/appStore';
import { QUVAActions, QUVASelectors } from '@/store/quva/quvaSlice';
import { SmartParkingActions, SmartParkingSelectors } from '@/store/smartParking/smartParkingSlice';
import { UserActions } from '@/store/user/userSlice';

import { fetchVisitorLicensePlates, refreshParkingSessions } from './fetchParkingData';

const { dispatch, getState } = appStore;
const platesPath = '/visitor_license_plates/v1';
const plate = (number: string) => ({ uuid: number, plate_number: number });
const shownPlates = () => SmartParkingSelectors.licensePlates(getState())?.map(({ plateNumber }) => plateNumber);

beforeEach(() => {
  configureParking();
  signInToParking();
  dispatch(SmartParkingActions.clearSmartParking());
});

test('a list replaces the one before, a failure leaves it', async () => {
  // Three answers in turn. The empty list counts as data and clears the plates, whereas the
  // refusal leaves `A` in place.
  wire.on('GET', platesPath, accepted([plate('A')]), refused, accepted([]));
  await dispatch(fetchVisitorLicensePlates());
  expect(shownPlates()).toEqual(['A']);
  await dispatch(fetchVisitorLicensePlates());
  expect(shownPlates()).toEqual(['A']);
  await dispatch(fetchVisitorLicensePlates());
  expect(shownPlates()).toEqual([]);
});

test('nothing is asked for a guest, and nothing is kept for who has left', async () => {
  let answer = () => {};
  const after = new Promise<void>((resolve) => (answer = resolve));
  wire.on('GET', platesPath, { ...accepted([plate('A')]), after });
  const fetching = dispatch(fetchVisitorLicensePlates());
  // The visitor's id is compared again once the answer is there; after the logout it no longer
  // matches, so the plates are dropped.
  dispatch(UserActions.logout());
  answer();
  await fetching;
  expect(shownPlates()).toBeUndefined();
  await dispatch(fetchVisitorLicensePlates());
  // Still one request: the second fetch ended before asking, as a guest has no visitor id.
  expect(wire.requests()).toHaveLength(1);
});

test('an answer that a later one has overtaken is dropped', async () => {
  let answer = () => {};
  const after = new Promise<void>((resolve) => (answer = resolve));
  // If the slow request is number 4, the quick one is number 5 and lands first. Then 4 >= 5 fails,
  // and the old list does not overwrite the new one.
  wire.on('GET', platesPath, { ...accepted([plate('old')]), after }, accepted([plate('old'), plate('new')]));
  const slow = dispatch(fetchVisitorLicensePlates());
  await dispatch(fetchVisitorLicensePlates());
  answer();
  await slow;
  expect(shownPlates()).toEqual(['old', 'new']);
});

test('the session that is shown ends with the last parked car', async () => {
  const shown = { uuid: 's1', state: 'ongoing' as const };
  dispatch(QUVAActions.setOngoingParking(shown));
  const path = '/fetch_parking_sessions';
  // The first answer does not contain `s1`, yet the shown session stays, because some car is still
  // parked. The second has no ongoing session at all, which ends it.
  wire.on('GET', path, accepted([{ uuid: 's2', state: 'ongoing' }]), accepted([{ uuid: 's1', state: 'finished' }]));
  await dispatch(refreshParkingSessions());
  expect(QUVASelectors.visitorOngoingParking(getState())).toBe(shown);
  await dispatch(refreshParkingSessions());
  expect(QUVASelectors.visitorOngoingParking(getState())).toBeNull();
  expect(wire.requests(path)[0].query).toEqual({ service_uuid: 'park', visitor_uuid: 'v1' });
});
