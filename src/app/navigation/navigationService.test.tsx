/*
 * Runs the navigation service against a real container: a root stack whose first screen holds
 * three tabs. Each test moves with steps handed to `go`, then compares the names in the root stack
 * and the route in focus with what it expects. Keys are read from the focused route between two
 * `go` calls, because they exist only once a screen is open. The container ref belongs to the
 * service's module and is shared by the tests, so the case without screens renders nothing, while
 * the others mount the app first.
 */
import { createBottomTabNavigator } from '@react-navigation/bottom-tabs';
import { NavigationContainer } from '@react-navigation/native';
import { createNativeStackNavigator } from '@react-navigation/native-stack';
import { act, fireEvent, render, screen } from '@testing-library/react-native';

import { navigationService } from '@/navigation/navigationService';

const Stack = createNativeStackNavigator();
/**
 * The service dispatches through this very ref; until a container takes it and is ready, its calls
 * are dropped.
 */
const { ref: containerRef } = navigationService;
const Tab = createBottomTabNavigator();

const Screen = () => null;

const Tabs = () => (
  <Tab.Navigator screenOptions={{ headerShown: false }}>
    <Tab.Screen name="MAIN_home_TAB" component={Screen} options={{ tabBarLabel: 'Home' }} />
    <Tab.Screen name="MAIN_stores_TAB" component={Screen} options={{ tabBarLabel: 'Stores' }} />
    <Tab.Screen name="MAIN_menu_TAB" component={Screen} options={{ tabBarLabel: 'Menu' }} />
  </Tab.Navigator>
);

/**
 * `navigationInChildEnabled` lets `navigate` reach a tab by its bare name while a screen of the
 * root stack is in focus. Without it the navigator inside `Main` would not be searched.
 */
const App = () => (
  <NavigationContainer ref={containerRef} navigationInChildEnabled>
    <Stack.Navigator initialRouteName="Main">
      <Stack.Screen name="Main" component={Tabs} />
      <Stack.Screen name="List" component={Screen} />
      <Stack.Screen name="Details" component={Screen} />
      <Stack.Screen name="SignIn" component={Screen} />
    </Stack.Navigator>
  </NavigationContainer>
);

/**
 * Steps run one after the other inside a single awaited `act`, so rendering and effects have
 * settled before the next expectation.
 */
const go = (...steps: (() => void)[]) => act(async () => steps.forEach((step) => step()));
/**
 * Names of the root stack only: whichever tab is open, it counts as `Main`.
 */
const stack = () => containerRef.getRootState()?.routes.map(({ name }) => name);
/**
 * The deepest route in focus, so with the tabs in view it is a tab and not `Main`.
 */
const current = () => navigationService.getCurrentRoute();

it('does nothing before there are screens', () => {
  expect(() => {
    navigationService.navigate('List');
    navigationService.navigateKey('List-1');
    navigationService.push('List');
    navigationService.reset({ index: 0, routes: [{ name: 'List' }] });
    navigationService.goBack();
  }).not.toThrow();
  expect(navigationService.getCurrentRoute()).toBeUndefined();
});

describe('with screens', () => {
  beforeEach(async () => {
    await render(<App />);
  });

  it('goes back to an open screen by its name, closes what lies above and merges the parameters', async () => {
    await go(() => navigationService.navigate('List', { filter: 'shoes', page: 1 }));
    const key = current()?.key;
    await go(
      () => navigationService.navigate('Details'),
      () => navigationService.navigate('SignIn'),
    );
    // Pops `Details` and `SignIn` instead of opening a second `List`. Page 2 replaces page 1,
    // while `filter` stays from the first call.
    await go(() => navigationService.navigate('List', { page: 2 }));

    expect(stack()).toEqual(['Main', 'List']);
    expect(current()).toMatchObject({ key, params: { filter: 'shoes', page: 2 } });

    // With `merge` false the old parameters are dropped, so `filter` is gone.
    await go(() => navigationService.navigate('List', { page: 3 }, undefined, false));
    expect(current()?.params).toEqual({ page: 3 });
  });

  it('goes back to the very screen that a flow started from, by its key alone', async () => {
    await go(() => navigationService.push('Details', { id: '1' }));
    const key = current()!.key;
    // A second `Details` goes on top, so the name alone could not tell which one the flow started
    // from.
    await go(
      () => navigationService.push('Details', { id: '2' }),
      () => navigationService.push('SignIn'),
    );
    expect(stack()).toEqual(['Main', 'Details', 'Details', 'SignIn']);

    // The key lies at index 1 of 0 to 3, so two screens are popped. No parameters are given, and
    // `id` stays '1'.
    await go(() => navigationService.navigateKey(key));
    expect(stack()).toEqual(['Main', 'Details']);
    expect(current()).toMatchObject({ key, params: { id: '1' } });

    // A key that is not open, given without a name, opens nothing.
    await go(() => navigationService.navigateKey('gone'));
    expect(current()?.key).toBe(key);
  });

  it('goes back to a tab by its key, also when another tab was opened since', async () => {
    await go(() => navigationService.navigate('MAIN_stores_TAB'));
    const key = current()!.key;
    await go(
      () => navigationService.navigate('MAIN_menu_TAB'),
      () => navigationService.navigate('SignIn'),
    );
    // The path to the key is `Main`, then the tab: first `SignIn` is popped, then the tabs jump
    // from menu back to stores, and last the parameters are set on that route by its key.
    await go(() => navigationService.navigateKey(key, undefined, { from: 'sign-in' }));

    expect(stack()).toEqual(['Main']);
    expect(current()).toMatchObject({ key, name: 'MAIN_stores_TAB', params: { from: 'sign-in' } });
  });

  it('reaches a tab by its name from a screen above the tabs, and leaves the tab bar working', async () => {
    await go(
      () => navigationService.navigate('List'),
      () => navigationService.navigate('Details'),
    );
    await go(() => navigationService.navigate('MAIN_stores_TAB'));
    expect(stack()).toEqual(['Main']);
    expect(current()?.name).toBe('MAIN_stores_TAB');

    await fireEvent.press(screen.getByText('Menu'));
    await go(() => navigationService.navigate('List'));
    // Returning to `Main` by name keeps the tab that was pressed last, here the menu.
    await go(() => navigationService.navigate('Main'));
    expect(current()?.name).toBe('MAIN_menu_TAB');
  });

  it('opens what a visit to a tab closed when going back from it, unless the tab was changed since', async () => {
    await go(
      () => navigationService.navigate('MAIN_stores_TAB'),
      () => navigationService.push('Details', { id: '1' }),
    );
    const key = current()!.key;
    const visit = () => navigationService.visitTab('MAIN_menu_TAB');
    await go(visit);
    expect(stack()).toEqual(['Main']);
    // What is opened from there closes first.
    await go(
      () => navigationService.navigate('List'),
      () => navigationService.goBack(),
    );
    expect(current()?.name).toBe('MAIN_menu_TAB');
    // `List` was closed by an ordinary step back, as it was not the visited tab. Now that tab is
    // in focus, so the stack saved before the visit is restored, with the same `Details` key.
    await go(() => navigationService.goBack());
    expect(current()).toMatchObject({ key, params: { id: '1' } });
    // The saved stack is used up, so this closes `Details` and uncovers the stores tab below it.
    await go(() => navigationService.goBack());
    expect(current()?.name).toBe('MAIN_stores_TAB');

    await go(() => navigationService.push('Details'), visit);
    // Leaving the visited tab ends the visit through the state listener. Opening the menu again
    // does not revive it, so going back follows the tabs' own rule and lands on the first tab
    // instead of `Details`.
    await fireEvent.press(screen.getByText('Stores'));
    await fireEvent.press(screen.getByText('Menu'));
    await go(() => navigationService.goBack());
    expect(current()?.name).toBe('MAIN_home_TAB');
  });

  it('finds the way back also when a screen that was opened from the tab has led there once more', async () => {
    const visit = () => navigationService.visitTab('MAIN_menu_TAB');
    const names: (string | undefined)[] = [];
    await go(() => navigationService.push('List'), visit);
    // The second visit starts from `Details` above the same tab, so its stack is added to the
    // saved ones. Going back restores `Details`, then closes it to show the menu, then restores
    // `List` from the first visit.
    await go(() => navigationService.push('Details'), visit);
    for (let press = 0; press < 3; press += 1) {
      await go(navigationService.goBack);
      names.push(current()?.name);
    }
    expect(names).toEqual(['Details', 'MAIN_menu_TAB', 'List']);
  });

  it('closes a screen in view or below others, which stay', async () => {
    await go(() => navigationService.push('List'));
    const list = current()?.key;
    await go(() => navigationService.push('Details'));
    const details = current()?.key;
    // `List` lies below `Details`, so it is taken out of the routes and `Details` keeps its key.
    await go(() => navigationService.close(list));
    expect(stack()).toEqual(['Main', 'Details']);
    expect(current()?.key).toBe(details);
    // Closing a key that is already gone changes nothing; `details` is in view, so closing it is a
    // step back.
    await go(() => navigationService.close(list));
    await go(() => navigationService.close(details));
    expect(stack()).toEqual(['Main']);
  });

  it('replaces all screens, and goes back one', async () => {
    await go(
      () => navigationService.navigate('List'),
      () => navigationService.navigate('MAIN_menu_TAB'),
    );
    // The new routes carry no keys, so `Main` is created afresh and its tabs start at home,
    // although the menu was open before.
    await go(() =>
      navigationService.reset({ index: 1, routes: [{ name: 'Main' }, { name: 'Details', params: { id: '7' } }] }),
    );
    expect(stack()).toEqual(['Main', 'Details']);
    expect(current()?.params).toEqual({ id: '7' });

    await go(() => navigationService.goBack());
    expect(current()?.name).toBe('MAIN_home_TAB');
  });

  it('finds the root screen that is, or holds, a route', async () => {
    await go(() => navigationService.navigate('MAIN_stores_TAB'));
    const tabKey = current()!.key;
    await go(() => navigationService.navigate('List'));
    const { routes } = containerRef.getRootState()!;

    const indexOf = (key: string) => navigationService.findNavigationRootRouteIndex(routes, key);
    // The tab is found inside `Main`, at 0, and `List` at 1. `Main` holds a navigator, so only the
    // keys inside it are compared and its own key gives -1, like an unknown one.
    expect([indexOf(tabKey), indexOf(current()!.key), indexOf(routes[0].key), indexOf('gone')]).toEqual([0, 1, -1, -1]);
  });
});
