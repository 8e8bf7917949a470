/*
 * Declares one call that uses path, query, body, headers and a list of good statuses, then
 * compares the request that leaves and the answer that comes back. The configuration lives in the
 * store and is read at each call, so `configure` between two calls changes where the next one
 * goes. Whatever goes wrong, the promise resolves with an unsuccessful answer.
 */
import axios from 'axios';

import { wire } from '~/src/testing/wire';
import { appStore } from '@/store/appStore';
import { ConfigActions } from '@/store/config/configSlice';
import type { RemoteConfiguration } from '@/store/config/remoteConfiguration';
import { callsOf, readBodyAndStatus } from './runCall';
import { getWordPressAPIService } from './serviceRegistry';

/**
 * The base address has a path of its own, so the wire sees `/api` in front of each endpoint. The
 * short timeout lets the silent back end below fail quickly.
 */
const configure = (endpoints: object) =>
  appStore.dispatch(
    ConfigActions.setFirebaseConfig({
      _general: { services: { word_press: { base_url: 'http://site.test/api', endpoints, timeout: 50 } } },
    } as unknown as RemoteConfiguration),
  );

const call = callsOf({
  http: axios.create(),
  getService: getWordPressAPIService,
  // Receives the service's configuration entry. A header whose value is undefined must be left
  // out, not sent as text.
  getHeaders: ({ timeout }) => ({ 'x-api-key': 'key', 'x-absent': undefined, 'x-from-entry': String(timeout) }),
});

const editStore = call<[id: number, name?: string]>({
  endpoint: 'edit_store',
  method: 'DELETE',
  path: (id) => ({ id }),
  // Search parameters rather than a plain object, because a key may occur twice: for id 7 this
  // gives `tag=a&tag=b7`.
  query: (id) =>
    new URLSearchParams([
      ['tag', 'a'],
      ['tag', `b${id}`],
    ]),
  // Without a name the field is undefined and vanishes from the JSON, which leaves `{ isOpen:
  // false }`.
  body: (_id, name) => ({ name, isOpen: false }),
  headers: () => ({ 'accept-language': 'PT-pt' }),
  success: [200, 204],
});

beforeEach(() => configure({ edit_store: { url: '/stores/{id}' } }));

it('builds the request from the configuration that holds now', async () => {
  wire.on('DELETE', '/api/stores/7', { body: { done: true } });
  await expect(editStore(7)).resolves.toEqual({ isSuccessful: true, data: { done: true } });

  const [request] = wire.requests();
  expect(request.url).toBe('http://site.test/api/stores/7?tag=a&tag=b7');
  expect(request.body).toEqual({ isOpen: false });
  expect(request.headers).toMatchObject({
    'x-api-key': 'key',
    'x-from-entry': '50',
    'accept-language': 'PT-pt',
    'content-type': 'application/json',
  });
  expect(request.headers).not.toHaveProperty('x-absent');

  // The call was declared before this change and still has to use the new address. 204 is in its
  // list of good statuses, so an answer without a body succeeds.
  configure({ edit_store: { url: '/v2/stores/{id}' } });
  wire.on('DELETE', '/api/v2/stores/7', { status: 204 });
  await expect(editStore(7)).resolves.toMatchObject({ isSuccessful: true });
});

// The call accepts 200 and 204 only, so even 201 fails. As it sets no `read`, neither status nor
// error body is handed on.
it.each([
  ['a status outside the list, though a good one', { status: 201, body: { id: 1 } }],
  ['an error status', { status: 500, body: { error: 'x' } }],
  ['a broken connection', { none: true }],
  ['a back end that stays silent', { after: new Promise(() => undefined) }],
])('ends unsuccessfully on %s', async (_name, answer) => {
  wire.on('DELETE', '/api/stores/7', answer);
  await expect(editStore(7, 'x')).resolves.toEqual({ isSuccessful: false });
});

// First the endpoint is missing from the service, then the whole service; both end before a
// request is made.
it('sends nothing without an address, and never throws', async () => {
  configure({});
  await expect(editStore(7)).resolves.toEqual({ isSuccessful: false });
  appStore.dispatch(ConfigActions.setFirebaseConfig({}));
  await expect(editStore(7)).resolves.toEqual({ isSuccessful: false });
  expect(wire.requests()).toEqual([]);
});

// With `readBodyAndStatus` a caller can tell an ended session (401) or a refusal from a lost
// answer, which has no status.
it('keeps error body and status for clients that read them', async () => {
  const fetchStore = call<[], { name: string }>({ endpoint: 'edit_store', method: 'GET', read: readBodyAndStatus });
  wire.on('GET', /stores/, { status: 401, body: { value: [{ errorCode: '10000' }] } }, { body: { name: 'Loja' } });

  await expect(fetchStore()).resolves.toEqual({
    isSuccessful: false,
    status: 401,
    data: { value: [{ errorCode: '10000' }] },
  });
  await expect(fetchStore()).resolves.toEqual({ isSuccessful: true, status: 200, data: { name: 'Loja' } });
});
