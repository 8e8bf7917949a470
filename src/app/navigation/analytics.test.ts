/*
 * Checks tracking from the call down to the outgoing requests, for both the configured server and
 * the vendor's kit. Each test starts with the server configured, fires events that return nothing
 * to wait for, lets a short real delay pass and then compares the recorded requests.
 */
import { wire } from '~/src/testing/wire';
import { trackEvent, trackScreenView } from '@/navigation/analytics';
import { appStore } from '@/store/appStore';
import { ConfigActions } from '@/store/config/configSlice';
import type { RemoteConfiguration } from '@/store/config/remoteConfiguration';

// A phone whose outside services the demo centre plays: what the vendor's kit is given is seen at the wire.
jest.mock('expo-constants', () => ({
  expoConfig: { extra: { OUTSIDE_SERVICES: 'demo', DEMO_CENTRE_URL: 'http://centre.test' } },
}));

/**
 * Only the general services section is filled in, hence the cast; an empty object leaves the app
 * without a tracking server.
 */
const configure = (services: object) =>
  appStore.dispatch(ConfigActions.setFirebaseConfig({ _general: { services } } as unknown as RemoteConfiguration));

const piwik = { base_url: 'http://hits.test/', endpoints: { track: { url: 'piwik.php' } }, site_id: 12, timeout: 900 };

/**
 * The tracking functions return void, so the tests can only give the requests time to reach the
 * wire.
 */
const settle = () => new Promise((resolve) => setTimeout(resolve, 30));
const hits = () => wire.requests('/piwik.php').map(({ query }) => query);
const vendorEvents = () => wire.requests(/analytics/).map(({ body }) => body);

beforeEach(() => configure({ piwik }));

it('sends screen views and events to both back ends', async () => {
  wire.on('GET', '/piwik.php', {});
  wire.on('POST', /analytics/, { body: {} });
  trackScreenView({ screenPath: ['stores_list'] });
  trackScreenView({ screenPath: ['main', 'home'] });
  trackScreenView({});
  trackEvent({ eventCategory: 'movies', eventAction: 'screen_time', eventName: 31, eventValue: 0 });
  trackEvent({ eventCategory: 'messenger', eventAction: 'click' });
  await settle();

  // Numbers arrive as text in a query: site 12 is compared as '12'. The random part is matched by
  // its shape here and for being different in all five hits below.
  const common = { idsite: '12', rec: '1', apiv: '1', rand: expect.stringMatching(/^0(\.\d+(e-\d+)?)?$/) };
  expect(hits()).toEqual([
    { ...common, action_name: 'stores_list' },
    { ...common, action_name: 'main/home' },
    { ...common, action_name: '' },
    { ...common, e_c: 'movies', e_a: 'screen_time', e_n: '31', e_v: '0' },
    { ...common, e_c: 'messenger', e_a: 'click' },
  ]);
  expect(new Set(hits().map(({ rand }) => rand)).size).toBe(5);
  expect(vendorEvents()).toEqual([
    { event_name: 'screen_view', parameters: { screen_name: 'stores_list', screen_class: 'stores_list' } },
    { event_name: 'screen_view', parameters: { screen_name: 'main/home', screen_class: 'main/home' } },
    { event_name: 'screen_view', parameters: { screen_name: '', screen_class: '' } },
    { event_name: 'movies', parameters: { action: 'screen_time', name: 31, value: 0 } },
    { event_name: 'messenger', parameters: { action: 'click' } },
  ]);
});

it('never disturbs the caller, and does without the own server when the centre has none', async () => {
  trackEvent({ eventCategory: 'tabs' });
  // The first event has already picked up its server, since the lookup runs before anything is
  // awaited. Only the second finds none, which gives one hit but two vendor events.
  configure({});
  trackEvent({ eventCategory: 'tabs' });
  await settle();
  expect(hits()).toHaveLength(1);
  expect(vendorEvents()).toHaveLength(2);
});
