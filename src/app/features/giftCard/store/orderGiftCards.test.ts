/*
 * Checks when a visitor is asked before ordering again. Orders run through the real store against
 * faked answers, and beforeOrder is then tried to see whether it starts the next order or opens a
 * dialog. What is known of open orders lives both in the device's storage and in a variable of the
 * tested module.
 */
import AsyncStorage from '@react-native-async-storage/async-storage';

import { configureUserAccounts, maria, signIn } from '~/src/testing/userAccounts';
import { wire, type WireAnswer } from '~/src/testing/wire';
import { appStore } from '@/store/appStore';
import { ConfigActions } from '@/store/config/configSlice';
import { DialogActions, DialogSelectors } from '@/store/dialog/dialogSlice';
import { LocalStorage } from '@/store/storage/LocalStorage';

import type { GiftCardOrderRequest } from '../services/giftCardRecords';
import { beforeOrder, orderGiftCards } from './orderGiftCards';

const { dispatch, getState } = appStore;

const accepted: WireAnswer = { body: { success: true, data: { referenceMultiBanco: '2' } } };
const refused: WireAnswer = { status: 400, body: { success: false, errors: ['NIF'] } };
const lost: WireAnswer = { status: 502 };

beforeEach(async () => {
  configureUserAccounts({
    _general: { services: { gift_card: { endpoints: { create_new_order: { url: '/orders' } } } } } as never,
  });
  dispatch(ConfigActions.setAwsSecretKeysConfig({ giftcardstore_api: 'http://cards.test' }));
  signIn();
  // This empties only the stored list. The module's own record lasts from case to case, until an
  // accepted order of the same account clears it.
  await LocalStorage.updateOpenGiftCardOrders(() => null);
});

const order = () => dispatch(orderGiftCards({} as GiftCardOrderRequest));

/**
 * A dialog left from before would pass for the question, so it is hidden first. Exactly one thing
 * may then happen: the order starts or the dialog shows.
 */
const isAskedFirst = async () => {
  dispatch(DialogActions.hideDialog());
  const start = jest.fn();
  await dispatch(beforeOrder(start));
  expect(DialogSelectors.isShowingDialog(getState())).toBe(start.mock.calls.length === 0);
  return start.mock.calls.length === 0;
};

// A refusal settles only its own order, so the lost one before it still raises the question. A
// success settles that account's earlier orders too.
test.each([
  ['one that went through', [accepted], false],
  ['one that was refused', [refused], false],
  ['one whose answer was lost', [lost], true],
  ['a lost one and a refused one', [lost, refused], true],
  ['a lost one and one that went through', [lost, accepted], false],
])('after %s, the next order is asked about: %#', async (_name, answers, isAsked) => {
  wire.on('POST', '/orders', ...answers);
  // Each order is awaited, so its outcome is noted before the next one starts.
  for (let count = 0; count < answers.length; count += 1) await order();
  expect(await isAskedFirst()).toBe(isAsked);
});

test('an order on its way is asked about until its answer closes the question; another visitor is not asked', async () => {
  let answer!: () => void;
  // The answer is held back until answer() is called. The promise assigns that function at once,
  // before the order is sent.
  wire.on('POST', '/orders', { ...accepted, after: new Promise<void>((resolve) => (answer = resolve)) });
  const end = order();
  // Open orders are compared by account, so this visitor's order starts without a question.
  signIn({ ...maria, id: '8' });
  expect(await isAskedFirst()).toBe(false);
  signIn();
  expect(await isAskedFirst()).toBe(true);
  // Whoever starts the app anew is asked too.
  expect(Object.values((await LocalStorage.getOpenGiftCardOrders())!)).toEqual([maria.id]);
  // The question from the last check is still open here. The arriving answer has to close it,
  // which happens before the order's promise resolves.
  answer();
  await end;
  expect(DialogSelectors.isShowingDialog(getState())).toBe(false);
  expect(await isAskedFirst()).toBe(false);
});

test('a device that keeps nothing asks all the same', async () => {
  // With writing to the device failing, only the module's own record can still know of the lost
  // order.
  const write = jest.spyOn(AsyncStorage, 'setItem').mockRejectedValue(new Error('The storage is full.'));
  wire.on('POST', '/orders', lost);
  await order();
  write.mockRestore();
  expect(await isAskedFirst()).toBe(true);
});
