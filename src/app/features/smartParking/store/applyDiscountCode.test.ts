/*
 * Checks which notice follows a discount code, with the real store and a faked network. The answer
 * to the code does not settle it alone: the stay is fetched again and compared with the one in the
 * store, so a refused or lost call can still turn out to have worked.
 */
import { accepted, configureParking, refused, signInToParking } from '~/src/testing/parking';
import { wire } from '~/src/testing/wire';
import { navigationService } from '@/navigation/navigationService';
import { appStore } from '@/store/appStore';
import { DialogActions, DialogSelectors } from '@/store/dialog/dialogSlice';
import { NetInfoActions } from '@/store/netInfo/netInfoSlice';
import type { ParkingSession } from '@/store/smartParking/parkingRecords';
import { SmartParkingActions } from '@/store/smartParking/smartParkingSlice';
import { SnackbarSelectors } from '@/store/snackbar/snackbarSlice';

import { applyDiscountCode, showDiscountResult } from './applyDiscountCode';

const { dispatch, getState } = appStore;
const stay: ParkingSession = { uuid: 's1', state: 'ongoing', amount: '1.20' };
const path = '/apply_discount_code/s1';
/**
 * Changes are given in the back end's spelling, since they pass through the mapping of sessions.
 */
const stayIs = (changes: object) => wire.on('GET', '/fetch_parking_sessions', accepted([{ ...stay, ...changes }]));

beforeEach(() => {
  const toast = 'smart_parking_discount_code_screen_toast';
  configureParking({
    translations: {
      [`${toast}_success_label`]: 'It counts',
      [`${toast}_error_label`]: 'Not valid',
      [`${toast}_unknown_label`]: 'It may count',
    },
  });
  signInToParking();
  // The store is shared by the tests, and the last one asks whether a dialog is showing, so none
  // may be left over.
  dispatch(DialogActions.hideDialog());
  // The stay before the code, at 1.20, against which the fetched one is compared.
  dispatch(SmartParkingActions.setParkingSession([stay]));
  jest.spyOn(navigationService, 'navigate').mockImplementation(() => undefined);
});

// A running stay without a discount can only grow dearer. From 1.20 to 1.80 thus shows no
// discount, whereas a fall to 0.20 or a new discount of 1 proves one. If neither an answer nor the
// stay tells, the notice leaves it open.
test.each([
  ['is accepted', accepted(), {}, 'It counts'],
  ['is refused', refused, { amount: '1.80' }, 'Not valid'],
  ['is refused as used, which it was by a call whose answer was lost', refused, { amount: '0.20' }, 'It counts'],
  ['gets no answer, but the stay shows it', { none: true }, { rovanta_loyalty_card_discount_amount: 1 }, 'It counts'],
  ['gets no answer, and the stay shows none', { status: 504 }, { amount: '1.80' }, 'It may count'],
])('a discount that %s', async (_name, answer, changes, notice) => {
  wire.on('POST', path, answer);
  stayIs(changes);
  dispatch(showDiscountResult((await dispatch(applyDiscountCode('560')))!));
  expect(SnackbarSelectors.message(getState())).toBe(notice);
});

// `undefined` means that there is no result to show as a notice; a dialog appears instead.
test('without a network no code is sent, and nothing is said about it', async () => {
  dispatch(NetInfoActions.update({ isConnected: false }));
  await expect(dispatch(applyDiscountCode('560'))).resolves.toBeUndefined();
  // Restored ahead of the remaining checks, so that a failure in those does not leave the shared
  // store offline.
  dispatch(NetInfoActions.update({ isConnected: true }));
  expect(wire.requests(path)).toEqual([]);
  expect(DialogSelectors.isShowingDialog(getState())).toBe(true);
});
