/*
 * Sends orders through the real service against a faked connection and checks how the shop's
 * answers are read. Address, keys and endpoint are set up first, since the call takes them from
 * the configuration.
 */
import { appStore } from '@/store/appStore';
import { ConfigActions } from '@/store/config/configSlice';
import { configureUserAccounts } from '~/src/testing/userAccounts';
import { wire } from '~/src/testing/wire';

import type { GiftCardOrderRequest } from './giftCardRecords';
import { giftCardService } from './giftCardService';

const data = { entityMultiBanco: '1', referenceMultiBanco: '2' };

// Status 200 alone is no success: the flag has to be exactly true, so the text 'true' fails, and
// the list of errors has to be empty or absent. An error that is not a text leaves the message
// undefined.
test.each([
  ['accepted', 200, { success: true, errors: [], data }, { isSuccessful: true, data }],
  ['accepted without a list of errors', 200, { success: true, data }, { isSuccessful: true, data }],
  ['refused', 200, { success: true, errors: ['NIF'], data }, { isSuccessful: false, message: 'NIF' }],
  [
    'refused with an error status',
    400,
    { success: false, errors: ['MbWay'] },
    { isSuccessful: false, message: 'MbWay' },
  ],
  ['answered with a text for the flag', 200, { success: 'true', data }, { isSuccessful: false }],
  ['refused without a text', 200, { errors: [{ code: 1 }] }, { isSuccessful: false, message: undefined }],
  ['answered with nothing', 200, undefined, { isSuccessful: false }],
])('an order that is %s', async (_name, status, body, result) => {
  configureUserAccounts({
    _general: { services: { gift_card: { endpoints: { create_new_order: { url: '/orders' } } } } } as never,
  });
  appStore.dispatch(
    ConfigActions.setAwsSecretKeysConfig({
      giftcardstore_api: 'http://cards.test',
      giftcardstore_api_key: 'key',
      giftcardstore_api_key_direct_order: 'order-key',
    }),
  );
  wire.on('POST', '/orders', { status, body });
  expect(await giftCardService.createOrder({} as GiftCardOrderRequest)).toMatchObject(result);
  // Header names are compared in lower case, though the call sets them as apiKey and
  // apiKeyDirectOrder.
  expect(wire.requests('/orders')[0].headers).toMatchObject({ apikey: 'key', apikeydirectorder: 'order-key' });
});
