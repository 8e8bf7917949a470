import axios from 'axios';

import { wire } from '~/src/testing/wire';
import { appStore } from '@/store/appStore';
import { ConfigActions } from '@/store/config/configSlice';
import type { RemoteConfiguration } from '@/store/config/remoteConfiguration';
import { callsOf } from './runCall';
import { getQUVAAPI, getQUVAAPIService, getWordPressAPIService } from './serviceRegistry';

jest.mock('@/platform/buildValues', () => ({
  buildValues: { OUTSIDE_SERVICES: 'demo', DEMO_CENTRE_URL: 'http://centre.test' },
}));

const endpoints = { fetch: { url: '/things' } };
const row = { endpoint: 'fetch', method: 'GET' } as const;
const fetchThings = callsOf({ http: axios.create(), getService: getQUVAAPIService, getBase: getQUVAAPI })(row);
const fetchArticles = callsOf({ http: axios.create(), getService: getWordPressAPIService })(row);

const secrets = '/outside/secrets/the-secret';
const found = { body: { value: '{"quva_api":"http://bookings.test"}' } };

it('makes good a failed start with one request for all calls that wait, and not at once after a failure', async () => {
  appStore.dispatch(
    ConfigActions.setFirebaseConfig({
      _general: {
        network: { access_id: 'id', access_key: 'xyzkey', access_name: 'the-secret' },
        services: { quva: { endpoints }, word_press: { base_url: 'http://site.test', endpoints } },
      },
    } as unknown as RemoteConfiguration),
  );
  wire.on('GET', secrets, { status: 503 }, found);
  wire.on('GET', '/things', { body: 'here' });

  jest.useFakeTimers();
  await expect(fetchThings()).resolves.toEqual({ isSuccessful: false });
  const waiting = Promise.all([fetchThings(), fetchThings()]);
  // What needs no key goes on meanwhile.
  await expect(fetchArticles()).resolves.toMatchObject({ isSuccessful: true });
  expect(wire.requests(secrets)).toHaveLength(1);

  await jest.advanceTimersByTimeAsync(5000);
  await expect(waiting).resolves.toMatchObject([{ isSuccessful: true }, { isSuccessful: true }]);
  await fetchThings();
  expect(wire.requests(secrets)).toHaveLength(2);
});

afterEach(() => jest.useRealTimers());
