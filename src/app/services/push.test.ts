/*
 * Drives the push service through the real store and client, with `wire` giving scripted answers
 * and recording the requests. The build is set to demo services, so device registration and tags
 * go out as requests too; the last test switches to the vendor's library, which is mocked.
 * Address, key and app id come from the store's configuration, which has to be set before anything
 * is sent.
 */
import { wire } from '~/src/testing/wire';
import { buildValues } from '@/platform/buildValues';
import { push } from '@/platform/push';
import { appStore } from '@/store/appStore';
import { ConfigActions } from '@/store/config/configSlice';
import { addPushTag, oneSignalService } from './push';

jest.mock('@/platform/buildValues', () => ({
  buildValues: { OUTSIDE_SERVICES: 'demo', DEMO_CENTRE_URL: 'http://centre.test' },
}));

/**
 * The name has to start with "mock": Jest moves `jest.mock` above the other code and refuses
 * factories that use outside variables named otherwise.
 */
const mockVendor = { Debug: { setLogLevel: jest.fn() }, initialize: jest.fn() };
jest.mock('react-native-onesignal', () => ({ LogLevel: { Verbose: 6 }, OneSignal: mockVendor }));

// Also puts back properties changed with `replaceProperty`, such as the switch to the vendor's
// library.
afterEach(() => jest.restoreAllMocks());

/**
 * Initializing and tagging return before their requests are through, and give no promise to wait
 * for; this pause lets them finish.
 */
const settled = () => new Promise((resolve) => setTimeout(resolve, 20));

// Set anew for every test, because one of them empties the configuration.
beforeEach(() => {
  appStore.dispatch(
    ConfigActions.setFirebaseConfig({
      _general: {
        services: {
          one_signal: {
            app_id: 'the-app',
            timeout: 1000,
            endpoints: {
              send_notification: { url: '/notifications' },
              cancel_notification: { url: '/notifications/{id}' },
            },
          },
        },
        network: { access_id: '', access_key: '', access_name: '' },
      },
    }),
  );
  appStore.dispatch(
    ConfigActions.setAwsSecretKeysConfig({ onesignal_api: 'http://push.test', onesignal_api_key: 'rest-key' }),
  );
});

const time = '2024-05-01T09:30:00.000Z';

// No test has initialized the service yet, so there is no device id and the call ends before any
// request.
it('schedules nothing before the device has an id', async () => {
  await expect(oneSignalService.sendNotification('Título', 'Texto', time)).resolves.toEqual({ isSuccessful: false });
  expect(wire.requests()).toEqual([]);
});

it('schedules a push to this device and cancels it', async () => {
  wire.on('POST', '/outside/push/devices', { body: { id: 'device-1' } });
  // Used up in turn by the three sends below: an answer with an id, one without, and a refusal. A
  // missing id is still a success; the caller just gets no `notificationId`. The error body of the
  // refusal is not passed on.
  wire.on('POST', '/notifications', { body: { id: 'n-1' } }, { body: {} }, { status: 400, body: { errors: ['x'] } });
  wire.on('DELETE', '/notifications/n-1', { status: 200, body: { success: true } }, { none: true });
  oneSignalService.initializeOneSignal();
  await settled();

  const send = () => oneSignalService.sendNotification('Título', 'Texto', time);
  await expect(send()).resolves.toEqual({ isSuccessful: true, data: { notificationId: 'n-1' } });
  await expect(send()).resolves.toEqual({ isSuccessful: true, data: {} });
  await expect(send()).resolves.toEqual({ isSuccessful: false });
  const [request] = wire.requests('/notifications');
  expect(request.headers.authorization).toBe('Basic rest-key');
  expect(request.body).toEqual({
    app_id: 'the-app',
    include_aliases: { onesignal_id: ['device-1'] },
    headings: { en: 'Título' },
    contents: { en: 'Texto' },
    send_after: time,
    target_channel: 'push',
  });

  // The back end's own body is dropped here; callers learn only whether it worked. The second
  // cancellation meets a broken connection and resolves all the same.
  await expect(oneSignalService.cancelNotification('n-1')).resolves.toEqual({ isSuccessful: true });
  await expect(oneSignalService.cancelNotification('n-1')).resolves.toEqual({ isSuccessful: false });
  expect(wire.requests('/notifications/n-1')[0]).toMatchObject({
    query: { app_id: 'the-app' },
    headers: { authorization: 'Basic rest-key' },
  });
});

it('tags the device with whole seconds', async () => {
  // Ends in 999 milliseconds, so rounding instead of cutting off would give 1714555801. The clock
  // can be restored right after the call, as the tag reads it before returning.
  const now = jest.spyOn(Date, 'now').mockReturnValue(1714555800999);
  wire.on('POST', '/outside/push/tags', { body: {} });
  addPushTag('login');
  now.mockRestore();
  await settled();
  expect(wire.requests('/outside/push/tags')[0].body).toMatchObject({ key: 'login', value: '1714555800' });
});

// The app id is read before any promise starts, so the error reaches the caller directly and is
// not swallowed by the `catch` behind the initialization.
it('stops start-up when the configuration has no push service', () => {
  appStore.dispatch(ConfigActions.setFirebaseConfig({}));
  expect(() => oneSignalService.initializeOneSignal()).toThrow();
});

it("writes the push service's full log for developers only, as it names the visitor", async () => {
  const build = globalThis as unknown as { __DEV__: boolean };
  jest.replaceProperty(buildValues!, 'OUTSIDE_SERVICES', 'vendor');
  await push.initialize('the-app');
  expect(mockVendor.Debug.setLogLevel).toHaveBeenCalledTimes(1);

  // Outside development the library is still initialized, hence two calls, but the log level stays
  // untouched, hence one.
  const forStores = jest.replaceProperty(build, '__DEV__', false);
  await push.initialize('the-app');
  forStores.restore();
  expect(mockVendor.initialize).toHaveBeenCalledTimes(2);
  expect(mockVendor.Debug.setLogLevel).toHaveBeenCalledTimes(1);
});
