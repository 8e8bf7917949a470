/*
 * Tests the locks service through the app's store and a stubbed wire, so that the reading of the
 * envelope, the mapping and the request are checked together. Each test queues answers for a
 * method and path, calls the service and compares the result, and in places the request too. The
 * configuration set before each test supplies the paths, the base address and the keys.
 */
import { appStore } from '@/store/appStore';
import { ConfigActions } from '@/store/config/configSlice';
import type { RemoteConfiguration } from '@/store/config/remoteConfiguration';
import { wire } from '~/src/testing/wire';

import { automatedLocksService } from './automatedLocksService';

/**
 * The names must match the endpoints in automatedLocksAPI, and the placeholders the keys of its
 * path records, such as lock_id.
 */
const paths = {
  decode_qr_code: '/codes',
  request_unlock: '/locks/{lock_id}/unlock',
  check_pin: '/locks/{lock_id}/pin',
  confirm_pin: '/locks/{lock_id}/open',
  get_state: '/locks/{lock_id}/trips/{trip_id}',
};

beforeEach(() => {
  const endpoints = Object.fromEntries(Object.entries(paths).map(([name, url]) => [name, { url }]));
  const document = { _general: { network: { access_name: 'app' }, services: { automated_locks: { endpoints } } } };
  appStore.dispatch(ConfigActions.setFirebaseConfig(document as unknown as RemoteConfiguration));
  appStore.dispatch(
    ConfigActions.setAwsSecretKeysConfig({ locks_api: 'http://locks.test', locks_api_key: 'k', token: 'shared' }),
  );
});

it('hands a scanned text on as it is, whatever stands in it', async () => {
  const code = 'https://centre.test/b?lock=1&x=a b';
  // The answers are used up in order, one for each call: a tag, a refusal with code 4, and a
  // success whose tag is null, which the mapper turns down by throwing.
  wire.on(
    'GET',
    '/codes',
    { body: { error_code: 0, data: { tag: 'B1' } } },
    { body: { error_code: 4, data: null } },
    { body: { error_code: 0, data: { tag: null } } },
  );
  expect(await automatedLocksService.decodeQRCode(code)).toMatchObject({ isSuccessful: true, data: { lockId: 'B1' } });
  expect((await automatedLocksService.decodeQRCode(code)).isSuccessful).toBe(false);
  expect((await automatedLocksService.decodeQRCode(code)).isSuccessful).toBe(false);
  expect(wire.requests()[0]).toMatchObject({
    query: { qrcode: code },
    headers: { 'x-api-key': 'k', 'app-id': 'app', tokenuser: 'shared' },
  });
});

it('takes a PIN only from an answer that says so', async () => {
  wire.on('POST', '/locks/B1/pin', { body: { error_code: 0 } }, { body: { error_code: 2 } }, { none: true });
  const check = () => automatedLocksService.checkPin('B1', '+351912345678', '1234');
  expect(await check()).toEqual({ isSuccessful: true, data: true, status: 200 });
  expect(await check()).toEqual({ isSuccessful: false, data: false, status: 200 });
  // Without a status nobody knows what came of it.
  expect(await check()).toEqual({ isSuccessful: false, data: false });
  expect(wire.requests()[0].body).toEqual({ phone: '+351912345678', pin: '1234' });
});

// Only code 0 with exactly "o" or "r" is open: a capital "O", or an "o" next to code 1, gives
// CLOSED. The state stays undefined when the HTTP call fails or brings no answer.
it.each([
  ['OPEN', { body: { error_code: 0, data: { state: 'o' } } }],
  ['OPEN', { body: { error_code: 0, data: { state: 'r' } } }],
  ['CLOSED', { body: { error_code: 0, data: { state: 'O' } } }],
  ['CLOSED', { body: { error_code: 1, data: { state: 'o' } } }],
  ['CLOSED', { body: { error_code: 0 } }],
  [undefined, { status: 500, body: { error_code: 1 } }],
  [undefined, { none: true }],
])('a lock is %s after %j', async (state, answer) => {
  wire.on('GET', '/locks/B1/trips/V7', answer);
  // The call counts as successful in every row, even without an answer; the missing state alone
  // tells that nothing is known.
  expect(await automatedLocksService.getState('B1', 'V7')).toEqual({ isSuccessful: true, data: { state } });
});
