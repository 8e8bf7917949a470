/*
 * Starts the whole app from its root with the network played by a fake wire, and checks what a
 * visitor sees first. The outcome hangs on two answers: the remote configuration, which each test
 * supplies as a text, and the network state, which a test can hold back. From these come an error
 * page, the way to the store, or the tabs. Only after a good start are links followed.
 */
import NetInfo from '@react-native-community/netinfo';
import { act, fireEvent, render, screen } from '@testing-library/react-native';
import { Linking, Platform } from 'react-native';

import { wire } from '~/src/testing/wire';
import { deepLinkRouter } from '@/navigation/deepLinks/deepLinkRouter';
import { Root } from '@/Root';
import { appStore } from '@/store/appStore';
import { NetInfoSelectors } from '@/store/netInfo/netInfoSlice';
import { LocalStorage } from '@/store/storage/LocalStorage';

jest.mock(
  'react-native-safe-area-context',
  () => jest.requireActual('react-native-safe-area-context/jest/mock').default,
);
// The version here is what the minimum of the configuration is measured against: 2.0.0 passes for
// a minimum of 2.0.0 and is outdated for 2.0.1.
jest.mock('@/platform/buildValues', () => ({
  buildValues: {
    FIREBASE_REMOTE_CONFIG_KEY: 'the_centre',
    APP_VERSION: '2.0.0',
    APP_CUSTOM_SCHEME: 'centre',
    OUTSIDE_SERVICES: 'demo',
    DEMO_CENTRE_URL: 'http://centre.test',
  },
}));

const configuration = (minimum: string) => ({
  _general: {
    min_android_version: minimum,
    min_ios_version: minimum,
    android_play_store_link: 'https://play.test/app',
    ios_app_store_link: 'https://apps.test/app',
    network: { access_id: 'id', access_key: 'xyzkey', access_name: 'the-secret' },
    services: { one_signal: { app_id: 'push-app', endpoints: {} } },
  },
  deeplinks: {},
  tabs: [{ id: 'home', name: 'Início' }],
  translations: { outdated_version_placeholder_button: 'Atualizar' },
});

/**
 * The configuration travels as a text inside the answer, so a test can send one that does not
 * parse.
 */
const answerConfiguration = (value: string) =>
  wire.on('GET', '/outside/remote-configuration/the_centre', { body: { value } });

/**
 * Real time passes inside act, so that state changes made by timers meanwhile are drawn before the
 * test goes on.
 */
const pause = (duration: number) => act(() => new Promise<void>((resolve) => setTimeout(resolve, duration)));

const networkReport = jest.mocked(NetInfo.fetch);
const openUrl = jest.spyOn(Linking, 'openURL').mockResolvedValue(true as never);

it('shows that it cannot start at once, without waiting for the network state and without any texts', async () => {
  // This promise never settles: the error has to appear although the network state stays unknown.
  // The lone brace is no valid JSON, so no translations arrive and the text must come from the app
  // itself.
  networkReport.mockReturnValueOnce(new Promise(() => undefined));
  answerConfiguration('{');
  await render(<Root />);
  expect(await screen.findByText('Ocorreu um erro :(\nPor favor tente novamente mais tarde.')).toBeOnTheScreen();
  expect(screen.queryByRole('button')).toBeNull();
});

it('sends the visitor of an outdated build to the store of their phone', async () => {
  answerConfiguration(JSON.stringify(configuration('2.0.1')));
  await render(<Root />);
  await fireEvent.press(await screen.findByText('Atualizar'));
  expect(openUrl).toHaveBeenCalledWith(Platform.OS === 'ios' ? 'https://apps.test/app' : 'https://play.test/app');
});

it('shows the screens once the network state is known too, and then follows links, one a second', async () => {
  const evaluate = jest.spyOn(deepLinkRouter, 'evaluate').mockReturnValue();
  jest.spyOn(Linking, 'getInitialURL').mockResolvedValue('centre://opening');
  const addListener = jest.spyOn(Linking, 'addEventListener');
  let reportNetwork: (report: object) => void = () => undefined;
  // Keeps the resolve function, so that the test decides when the network state becomes known.
  networkReport.mockReturnValueOnce(new Promise((resolve) => (reportNetwork = resolve as typeof reportNetwork)));
  answerConfiguration(JSON.stringify(configuration('2.0.0')));
  await LocalStorage.storeWalkthroughShownState(true);

  await render(<Root />);
  await pause(100);
  expect(screen.queryByText('Início')).toBeNull();
  expect(evaluate).not.toHaveBeenCalled();

  // Being offline is an answer too: the screens open on any report, and the store takes over what
  // it says.
  await act(async () => reportNetwork({ isConnected: false }));
  expect(await screen.findByText('Início')).toBeOnTheScreen();
  expect(NetInfoSelectors.isNetworkConnected(appStore.getState())).toBe(false);

  await pause(50);
  // Hands an address to the listeners that the app registered for "url", as the system would while
  // the app is open.
  const follow = (event: { url: string }) =>
    addListener.mock.calls.forEach(
      ([name, listener]) => name === 'url' && (listener as (sent: typeof event) => void)(event),
    );
  // The opening link was evaluated a moment ago, so the same address 50 ms later adds no second
  // call. After a further 1000 ms the next link gets through.
  follow({ url: 'centre://opening' });
  expect(evaluate.mock.calls).toEqual([['centre://opening']]);
  await pause(1000);
  follow({ url: 'centre://later' });
  expect(evaluate.mock.calls[1]).toEqual(['centre://later']);
});

it.each([
  ['no tabs', []],
  ['tabs that are no list', { home: {} }],
])('shows that it cannot start instead of an empty page with %s', async (_name, tabs) => {
  // This configuration parses and its minimum version is met, so the tabs alone stop the start.
  answerConfiguration(JSON.stringify({ ...configuration('2.0.0'), tabs }));
  await LocalStorage.storeWalkthroughShownState(true);
  await render(<Root />);
  // The start before has just asked for the keys in vain, and some seconds lie between two such requests.
  expect(await screen.findByText(/^Ocorreu um erro/, {}, { timeout: 5000 })).toBeOnTheScreen();
});
