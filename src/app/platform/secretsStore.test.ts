/*
 * Checks the signed form of the secrets store against answers that `wire` hands out in order. One
 * test looks at the request itself and at a refusal, the other at the second signature after a
 * refusal that shows another time.
 */
import { wire } from '~/src/testing/wire';

import { secretsStore } from './secretsStore';

// With this value the store signs its own request instead of asking the demo centre.
jest.mock('@/platform/buildValues', () => ({ buildValues: { OUTSIDE_SERVICES: 'vendor' } }));

const access = { region: 'eu-west-1', accessId: 'visitor-app', accessKey: 'key' };

test('a secret is read with one signed request; a refusal is an error', async () => {
  wire.on('POST', '/', { body: { SecretString: '{"token":"1"}' } }, { status: 400, body: { message: 'no such key' } });
  await expect(secretsStore.getSecret('centre', access)).resolves.toBe('{"token":"1"}');

  const [{ url, headers, body }] = wire.requests();
  expect(url).toBe('https://secretsmanager.eu-west-1.amazonaws.com/');
  expect(body).toEqual({ SecretId: 'centre' });
  // What was signed has to arrive as it was.
  expect(headers).toMatchObject({
    'content-type': 'application/x-amz-json-1.1',
    'x-amz-target': 'secretsmanager.GetSecretValue',
    authorization: expect.stringMatching(/ Credential=visitor-app\/\d{8}\/eu-west-1\/secretsmanager\/aws4_request, /),
  });

  await expect(secretsStore.getSecret('centre', access)).rejects.toThrow();
});

test('a phone whose clock is off signs once more, with the time of the service', async () => {
  // Twenty minutes are 1,200,000 ms, far beyond the 60,000 that the store tolerates, so it asks
  // again.
  const serverTime = new Date(Date.now() - 20 * 60000);
  const refused = { status: 400, headers: { Date: serverTime.toUTCString() } };
  wire.on('POST', '/', refused, { body: { SecretString: '{}' } });
  await expect(secretsStore.getSecret('centre', access)).resolves.toBe('{}');

  const signed = wire.requests().map(({ headers }) => headers['x-amz-date']);
  // Brings the time into the form of the signed header: 2024-05-01T10:20:30.000Z becomes
  // 20240501T102030Z.
  const stamp = serverTime.toISOString().replace(/[-:]|\.\d+/g, '');
  expect(signed).toEqual([expect.not.stringMatching(stamp), stamp]);
});
