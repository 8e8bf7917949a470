/*
 * Runs the saving of a coupon against the app's store, with network answers scripted on the wire
 * and navigation replaced by a spy. The outcome is read from the dialog in the store, because
 * applyCoupon returns nothing to wait for. The tests share that store, so the dialog, the
 * connection and the spy are reset before each one.
 */
import { configureHubDeals } from '~/src/testing/hubDeals';
import { configureUserAccounts, signIn } from '~/src/testing/userAccounts';
import { wire } from '~/src/testing/wire';
import { navigationService } from '@/navigation/navigationService';
import { appStore } from '@/store/appStore';
import { DialogActions, DialogSelectors } from '@/store/dialog/dialogSlice';
import { NetInfoActions } from '@/store/netInfo/netInfoSlice';
import { UserActions, UserSelectors } from '@/store/user/userSlice';

import type { VantorHubDeal } from '../services/dealRecords';
import { vantorHubDealActions } from './vantorHubDealActions';

const { dispatch, getState } = appStore;
const deal = { promotionId: 'P1', title: 'Tea', type: 'Exclusive', isExclusive: false } satisfies VantorHubDeal;
const texts = {
  register_for_apply_coupon_dialog_title_label: 'Sign in first',
  apply_coupon_dialog_success_title_label: 'Saved',
  generic_error_dialog_title_label: 'Failed',
  deal_list_item_sold_out_label: 'Sold out',
};

const dialog = () => DialogSelectors.dialogProps(getState()) as Record<string, any> | undefined;
/**
 * Polls the store until a dialog shows. If none ever opens, the test fails by its time limit and
 * not by an expectation.
 */
const dialogOpens = async () => {
  while (!DialogSelectors.isShowingDialog(getState())) await new Promise((resolve) => setTimeout(resolve, 1));
  return dialog()?.title;
};
const navigate = jest.spyOn(navigationService, 'navigate').mockReturnValue(undefined);

beforeEach(() => {
  configureUserAccounts({ translations: texts });
  configureHubDeals();
  // saveCoupon runs only as the callback of the network check, so the store has to say that there
  // is a connection.
  dispatch(NetInfoActions.update({ isConnected: true }));
  dispatch(DialogActions.hideDialog());
  navigate.mockClear();
});

it('sends a guest to the sign-in and back to where the deal stands', () => {
  dispatch(UserActions.logout());
  dispatch(vantorHubDealActions.applyCoupon('VantorHubDealDetails-1', deal));
  expect(dialog()?.title).toBe('Sign in first');
  dialog()?.onActionButtonPress();
  expect(navigate).toHaveBeenCalledWith(
    'UserAuthLogin',
    expect.objectContaining({
      navigationCallbackKey: 'USER_AUTH',
      navigationCallbackParams: { initialNavigationRouteKey: 'VantorHubDealDetails-1', flowType: 'apply_coupon' },
    }),
  );
});

// The second press comes before the first save has its answer, so isSaving turns it away and the
// wire sees one request.
it('saves one coupon however often the button is pressed, and leads to it', async () => {
  signIn();
  wire.on('POST', '/apply_coupon', { status: 201, body: { couponId: 'C1' } });
  wire.on('POST', '/fetch_user_coupons', { body: [{ couponId: 'C1' }] });
  dispatch(vantorHubDealActions.applyCoupon('Main-1', deal));
  dispatch(vantorHubDealActions.applyCoupon('Main-1', deal));
  await expect(dialogOpens()).resolves.toBe('Saved');
  expect(wire.requests('/apply_coupon').map(({ body }) => body)).toEqual([
    { promotionId: 'P1', tokenUser: 'session-1' },
  ]);
  // On success the dialog does not wait for the list of coupons, so the list may reach the store
  // after the dialog has opened.
  while (!UserSelectors.coupons(getState()).length) await new Promise((resolve) => setTimeout(resolve, 1));

  dialog()?.onActionButtonPress();
  expect(navigate).toHaveBeenCalledWith('UserProfile', expect.objectContaining({ navigateToTab: 'user_coupons' }));
});

// The third row has a coupon for this deal that is used, the fourth a valid one for P2. Neither
// passes the check in makeCoupon, so both end as failures.
it.each([
  ['without a coupon, in general words', undefined, 'Failed'],
  ['with the coupon that has come about all the same', { status: 'Valid' }, 'Saved'],
  ['with a coupon that is used', { status: 'Used' }, 'Failed'],
  ['with another coupon', { status: 'Valid', promotionId: 'P2' }, 'Failed'],
])('tells of a failure %s', async (_name, coupon, title) => {
  wire.on('POST', '/fetch_user_coupons', { body: coupon ? [{ couponId: 'C1', promotionId: 'P1', ...coupon }] : [] });
  // Each row goes through a refusal, a success without a coupon in it, and no answer, and has to
  // end in the same title each time.
  for (const answer of [{ status: 400, body: { errors: ['No'] } }, { status: 200 }, { none: true }]) {
    signIn();
    // The dialog of the round before has to go, or dialogOpens would return its title at once.
    dispatch(DialogActions.hideDialog());
    wire.on('POST', '/apply_coupon', answer);
    dispatch(vantorHubDealActions.applyCoupon('Main-1', deal));
    await expect(dialogOpens()).resolves.toBe(title);
  }
});

it('says of a sold-out deal that it is', async () => {
  signIn();
  wire.on('POST', '/apply_coupon', { status: 400, body: { errors: ['No'] } });
  wire.on('POST', '/fetch_user_coupons', { body: [] });
  // The wording follows the deal's own soldOut flag. The hub's answer is the same as for a plain
  // refusal.
  dispatch(vantorHubDealActions.applyCoupon('Main-1', { ...deal, soldOut: true }));
  await dialogOpens();
  expect(dialog()?.description).toBe('Sold out');
});
