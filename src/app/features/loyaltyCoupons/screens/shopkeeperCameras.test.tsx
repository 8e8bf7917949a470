import { act, fireEvent, screen } from '@testing-library/react-native';

import { openScreen } from '~/src/testing/openScreen';
import { configureUserAccounts } from '~/src/testing/userAccounts';
import { wire, type WireRequest } from '~/src/testing/wire';
import { navigateLoyaltyShopkeeperRedeemCamera, navigateLoyaltyShopkeeperSwapCamera } from '@/navigation/navigate';
import { navigationService } from '@/navigation/navigationService';
import { appStore } from '@/store/appStore';
import { DialogActions, DialogSelectors } from '@/store/dialog/dialogSlice';
import { LoyaltyActions } from '@/store/loyalty/loyaltySlice';

import LoyaltyShopkeeperEnterQRCodeScreen from './LoyaltyShopkeeperEnterQRCodeScreen';
import LoyaltyShopkeeperRedeemCameraScreen from './LoyaltyShopkeeperRedeemCameraScreen';
import LoyaltyShopkeeperSwapCameraScreen from './LoyaltyShopkeeperSwapCameraScreen';

jest.mock('expo-camera', () => {
  // Required inside the factory because Jest lifts the mock above the imports, where the module's
  // own imports are not ready for use.
  const { View } = jest.requireActual('react-native');
  const React = jest.requireActual('react');
  return {
    Camera: { getCameraPermissionsAsync: async () => ({ granted: true }) },
    // All props are passed on to the view, so fireEvent finds the scan handler there by the
    // testID.
    CameraView: (props: object) => React.createElement(View, { ...props, testID: 'picture' }),
  };
});

const screens = {
  LoyaltyShopkeeperRedeemCamera: LoyaltyShopkeeperRedeemCameraScreen,
  LoyaltyShopkeeperSwapCamera: LoyaltyShopkeeperSwapCameraScreen,
  LoyaltyShopkeeperEnterQRCode: LoyaltyShopkeeperEnterQRCodeScreen,
};
/**
 * Gives any endpoint a path equal to its name, so asking for validate_user_loyalty_coupon yields
 * /validate_user_loyalty_coupon, which the tests can match.
 */
const endpoints = new Proxy({}, { get: (_, name: string) => ({ url: `/${name}` }) });
/**
 * Decodes a form-encoded body: coupon_code=A&api_key=k becomes an object with those two fields.
 */
const fields = ({ body }: WireRequest) => Object.fromEntries(new URLSearchParams(String(body)));
/**
 * One answer that lets a coupon pass for redeeming and for swapping alike, with an expiry date far
 * ahead.
 */
const good = {
  body: {
    error: 'false',
    result: { redeem_loyalty: '1', code_additional_permission_loyalty: '1', expire_date: '2099-01-01 00:00:00' },
  },
};

/**
 * The async form lets promises settle between the timers, and act applies the state updates they
 * cause before the test goes on.
 */
const wait = (milliseconds: number) => act(() => jest.advanceTimersByTimeAsync(milliseconds));
const read = async (data: string) => {
  await fireEvent(screen.getByTestId('picture'), 'barcodeScanned', { type: 'qr', data });
  await wait(1500);
};
/**
 * Takes the last match, since a label can occur more than once when an earlier screen is still
 * mounted beneath.
 */
const press = async (label: string) => {
  await fireEvent.press(screen.getAllByText(label).at(-1)!);
  await wait(800);
};
/**
 * Lists the codes in the order of their requests; a code turned down before the check leaves no
 * entry.
 */
const checkedCodes = () => wire.requests('/validate_user_loyalty_coupon').map((request) => fields(request).coupon_code);

beforeEach(() => {
  jest.useFakeTimers();
  configureUserAccounts({
    _general: {
      network: { access_id: '', access_key: '', access_name: '' },
      services: { kupora: { base_url: 'http://coupons.test', api_key: 'k', endpoints } },
    },
    translations: {
      loyalty_shopkeeper_camera_screen_next_button: 'Next',
      loyalty_shopkeeper_camera_screen_enter_qr_code_button: 'Type it',
      loyalty_shopkeeper_enter_qr_code_screen_qr_code_input_hint: 'Code',
      loyalty_shopkeeper_enter_qr_code_screen_next_button: 'Check',
    },
  });
  // This id is what the redemption request is expected to carry as backoffice_id.
  appStore.dispatch(LoyaltyActions.loginShopkeeper({ id: '42', tokenExpiryDate: '' }));
  // The tests share appStore, and useCouponCheck ignores reads while a dialog shows, so one left
  // open would stop the next test's scans.
  appStore.dispatch(DialogActions.hideDialog());
  wire.on('POST', '/validate_user_loyalty_coupon', good);
  wire.on('POST', /redeem_|swap_/, { body: { error: 'false' } });
});
// Puts the real timers back so that the fake ones do not outlast the test.
afterEach(() => jest.useRealTimers());

test('one coupon at a time is checked, and only that one is redeemed, once', async () => {
  // The promise's executor runs at once and fills this in, so it can be called later to release
  // the held answer.
  let answer!: () => void;
  wire.on('POST', '/validate_user_loyalty_coupon', {
    ...good,
    after: new Promise<void>((resolve) => (answer = resolve)),
  });
  await openScreen(screens, () => navigateLoyaltyShopkeeperRedeemCamera());
  await wait(800);
  await read('A');
  // The check of A has no answer yet, so this read is dropped because a check is running.
  await read('B');
  answer();
  await wait(10);
  // Now A has been accepted and the scanning has stopped, so this read is dropped for that reason.
  await read('C');
  expect(checkedCodes()).toEqual(['A']);

  let redeemed!: () => void;
  const after = new Promise<void>((resolve) => (redeemed = resolve));
  wire.on('POST', '/redeem_user_loyalty_coupon', { body: { error: 'false' }, after });
  const next = screen.getByText('Next');
  await fireEvent.press(next);
  // The second press comes while the first request is still held back, and it must not lead to a
  // second redemption.
  await fireEvent.press(next);
  redeemed();
  await wait(100);
  expect(wire.requests('/redeem_user_loyalty_coupon').map(fields)).toEqual([
    { backoffice_id: '42', coupon_code: 'A', api_key: 'k' },
  ]);
  expect(navigationService.getCurrentRoute()).toMatchObject({
    name: 'LoyaltyShopkeeperResult',
    params: { image: 'redeem_success' },
  });
});

test('swaps a coupon for another one, never for itself, whether their codes are read or typed', async () => {
  await openScreen(screens, () => navigateLoyaltyShopkeeperSwapCamera());
  await wait(800);
  await press('Type it');
  await fireEvent.changeText(screen.getByLabelText('Code'), 'A');
  await press('Check');
  await press('Next');

  // A is already the first code, so it opens a dialog without a check and the list of checked
  // codes stays at one.
  await read('A');
  expect(checkedCodes()).toEqual(['A']);
  expect(DialogSelectors.isShowingDialog(appStore.getState())).toBe(true);
  // B would be a fit second code, but the open dialog keeps it from being checked.
  await read('B');
  expect(checkedCodes()).toEqual(['A']);

  await act(async () => appStore.dispatch(DialogActions.hideDialog()));
  // With A as the first code, typing now counts for the second one, and the next button sends both
  // instead of resuming the scan.
  await press('Type it');
  await fireEvent.changeText(screen.getByLabelText('Code'), 'B');
  await press('Check');
  await press('Next');
  // Only the named fields are compared here, but the length of the list still proves that a single
  // swap was sent, with A as the coupon and B as the additional code.
  expect(wire.requests('/swap_user_loyalty_coupon').map(fields)).toMatchObject([
    { coupon_code: 'A', code_additional: 'B' },
  ]);
});
