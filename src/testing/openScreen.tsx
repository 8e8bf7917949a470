/*
 * Renders the app's navigation with the screens under test and brings it to the place that a test
 * starts from. Every route name is registered, so a screen may navigate to one that the test did
 * not supply.
 */
import { NavigationContainer } from '@react-navigation/native';
import { createNativeStackNavigator } from '@react-navigation/native-stack';
import { act, render } from '@testing-library/react-native';
import type { ComponentType } from 'react';

import { navigationService } from '@/navigation/navigationService';
import { ROUTE_NAMES, type RouteName } from '@/navigation/routeNames';

import { Phone } from './Phone';

const Stack = createNativeStackNavigator();
const Nothing = () => null;

/** The app's stack with these screens in it, all others empty, after a way that starts at the main tabs. */
export const openScreen = async (screens: Partial<Record<RouteName, ComponentType>>, navigate: () => void) => {
  await render(
    <Phone>
      <NavigationContainer ref={navigationService.ref}>
        <Stack.Navigator screenOptions={{ headerShown: false }}>
          {ROUTE_NAMES.map((name) => (
            <Stack.Screen key={name} name={name} component={screens[name] ?? Nothing} />
          ))}
        </Stack.Navigator>
      </NavigationContainer>
    </Phone>,
  );
  // Only possible after rendering, when the container has filled the ref. It leaves `Main` as the
  // sole entry, so going back from the tested screen leads there.
  await act(async () => navigationService.reset({ index: 0, routes: [{ name: 'Main' }] }));
  // A step of its own, so that the reset is rendered before the way begins.
  await act(async () => navigate());
};
