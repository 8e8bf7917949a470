/*
 * Runs the components that follow a screen's focus inside a real stack navigator, and checks what
 * they do as screens are pushed, covered and closed. renderScreens mounts the navigator with two
 * screens and ties it to navigationService, through which the cases move; go makes a move and lets
 * fake time pass. What the listeners tell is gathered in one array that the cases share.
 */
import { NavigationContainer } from '@react-navigation/native';
import { createNativeStackNavigator } from '@react-navigation/native-stack';
import { act, render, screen } from '@testing-library/react-native';
import { lazy, Suspense } from 'react';
import { Keyboard, Platform, Text } from 'react-native';

import { wire } from '~/src/testing/wire';
import { AndroidBackHandlerWithNavigationListener } from '@/components/screen/AndroidBackHandlerWithNavigationListener';
import { AndroidSoftInputModeHandler } from '@/components/screen/AndroidSoftInputModeHandler';
import { NavigationAwareIOSKeyboardSpacer } from '@/components/screen/NavigationAwareIOSKeyboardSpacer';
import { NavigationEventsListener } from '@/components/screen/NavigationEventsListener';
import { ScreenTimeAnalyticsTracker } from '@/components/screen/ScreenTimeAnalyticsTracker';
import { navigationService } from '@/navigation/navigationService';
import { backButton } from '@/platform/backButton';
import { softInputMode } from '@/platform/softInputMode';
import { appStore } from '@/store/appStore';
import { ConfigActions } from '@/store/config/configSlice';
import type { RemoteConfiguration } from '@/store/config/remoteConfiguration';

const Stack = createNativeStackNavigator();

const events: string[] = [];
const Listener = ({ screenName }: { screenName: string }) => (
  <>
    <NavigationEventsListener
      onFocus={() => events.push(`${screenName} focus`)}
      onBlur={() => events.push(`${screenName} blur`)}
    />
    <AndroidBackHandlerWithNavigationListener
      onBackPress={() => {
        events.push(`${screenName} back`);
        // True marks the press as handled, and backButton.press hands that back to the first case.
        return true;
      }}
    />
  </>
);

/**
 * Loads in 100 ms, well within the 500 ms that go waits. The listener thus mounts after the
 * navigator's focus event has passed, and learns of the focus only because useNavigationEvents
 * also asks for it once.
 */
const LateListener = lazy(async () => {
  await new Promise((resolve) => setTimeout(resolve, 100));
  return { default: Listener };
});

const renderScreens = (first: () => React.ReactNode, second: () => React.ReactNode) =>
  render(
    <NavigationContainer ref={navigationService.ref}>
      <Stack.Navigator>
        <Stack.Screen name="First">{() => <Suspense>{first()}</Suspense>}</Stack.Screen>
        <Stack.Screen name="Second">{() => <Suspense>{second()}</Suspense>}</Stack.Screen>
      </Stack.Navigator>
    </NavigationContainer>,
  );

/**
 * Two separate acts: the move is rendered first, and only then do the timers of transitions and
 * late loading run. With an empty move it just lets the first screen settle.
 */
const go = async (move: () => void) => {
  await act(async () => move());
  await act(async () => jest.advanceTimersByTimeAsync(500));
};

beforeEach(() => {
  jest.useFakeTimers();
  // Emptied in place, since Listener pushes to this very array.
  events.length = 0;
});
afterEach(() => jest.useRealTimers());

it('tells a screen once when it gains and loses the focus, also a screen that was loaded late', async () => {
  await renderScreens(
    () => <Listener screenName="first" />,
    () => <LateListener screenName="second" />,
  );
  await go(() => undefined);
  expect(events).toEqual(['first focus']);

  await go(() => navigationService.push('Second'));
  expect(events).toEqual(['first focus', 'first blur', 'second focus']);
  // The first screen is still mounted below, with its own back handler, yet the press has to reach
  // the one in front.
  expect(backButton.press()).toBe(true);
  expect(events.at(-1)).toBe('second back');

  await go(navigationService.goBack);
  expect(events.at(-1)).toBe('first focus');
  backButton.press();
  expect(events.at(-1)).toBe('first back');
});

it('reports how long a screen was looked at, when another covers it and when it is closed', async () => {
  // The tracked events are sent to this address, where wire answers them and keeps their queries
  // for the check at the end.
  const piwik = { base_url: 'http://hits.test', endpoints: { track: { url: '/hit' } } };
  const configuration = { _general: { services: { piwik } } } as unknown as RemoteConfiguration;
  appStore.dispatch(ConfigActions.setFirebaseConfig(configuration));
  wire.on('GET', '/hit', {});
  const look = (seconds: number) => act(async () => jest.advanceTimersByTimeAsync(seconds * 1000));

  await renderScreens(
    () => <Text>films</Text>,
    () => <ScreenTimeAnalyticsTracker eventCategory="movies" eventName={31} />,
  );
  await go(() => navigationService.push('Second'));
  await look(20);
  // Puts another First on top, so that Second is covered but stays mounted. The next goBack
  // uncovers it, and the last one closes it.
  await go(() => navigationService.push('First'));
  await look(60);
  await go(navigationService.goBack);
  await look(10);
  await go(navigationService.goBack);
  // Dividing by ten swallows the half seconds that go adds. The first look lasts a little over 20
  // s and gives 2, the 60 s under the other screen count nowhere, and the last look of a little
  // over 10 s gives 1.
  expect(
    wire.requests('/hit').map(({ query }) => [query.e_c, query.e_a, query.e_n, Math.floor(+query.e_v / 10)]),
  ).toEqual([
    ['movies', 'screen_time', '31', 2],
    ['movies', 'screen_time', '31', 1],
  ]);
});

it('makes room for the Android keyboard only while the screen that asks for it is in front', async () => {
  await renderScreens(
    () => <Text>stores</Text>,
    () => <AndroidSoftInputModeHandler />,
  );
  // The first screen has no handler, so this is the mode that must also return once Second is
  // closed.
  expect(softInputMode.get()).toBe('nothing');
  await go(() => navigationService.push('Second'));
  expect(softInputMode.get()).toBe('resize');
  await go(navigationService.goBack);
  expect(softInputMode.get()).toBe('nothing');
});

it('grows with the iOS keyboard and takes no room on Android', async () => {
  // Holds one listener for each event name: calling an entry plays that event, and remove deletes
  // it. An empty object therefore means that everything has been unsubscribed.
  const listeners: Record<string, (event: object) => void> = {};
  jest.spyOn(Keyboard, 'addListener').mockImplementation((name, listener) => {
    listeners[name] = listener as (event: object) => void;
    return { remove: () => delete listeners[name] } as never;
  });
  await renderScreens(
    () => <NavigationAwareIOSKeyboardSpacer />,
    () => null,
  );
  await go(() => undefined);
  // Elsewhere the spacer renders null, so nothing may have been subscribed.
  if (Platform.OS !== 'ios') {
    expect(listeners).toEqual({});
    return;
  }
  // Hidden elements count too, because at the end the spacer is looked up on a screen that another
  // one covers.
  const height = () => screen.getByTestId('ios-keyboard-spacer', { includeHiddenElements: true }).props.style.height;
  const showKeyboard = () =>
    act(async () =>
      listeners.keyboardWillShow({ duration: 250, easing: 'keyboard', endCoordinates: { screenY: 1000 } }),
    );
  expect(height()).toBe(0);
  await showKeyboard();
  // The test window is 1334 high and the keyboard's top edge is at 1000, which leaves 334.
  expect(height()).toBe(334);
  await act(async () => listeners.keyboardWillHide({ duration: 250, easing: 'keyboard' }));
  expect(height()).toBe(0);

  // The keyboard often goes only when the next screen is there: it leaves no gap behind.
  await showKeyboard();
  // No hide event is played here: losing the focus alone must clear the height and remove both
  // listeners.
  await go(() => navigationService.push('Second'));
  expect(height()).toBe(0);
  expect(listeners).toEqual({});
});
