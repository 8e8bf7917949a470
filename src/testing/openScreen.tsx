import { NavigationContainer } from '@react-navigation/native';
import { createNativeStackNavigator } from '@react-navigation/native-stack';
import { act, render } from '@testing-library/react-native';
import type { ComponentType } from 'react';
import { SafeAreaProvider } from 'react-native-safe-area-context';
import { Provider } from 'react-redux';

import { navigationService } from '@/navigation/navigationService';
import { ROUTE_NAMES, type RouteName } from '@/navigation/routeNames';
import { appStore } from '@/store/appStore';

const Stack = createNativeStackNavigator();
const Nothing = () => null;
const insets = { top: 0, left: 0, right: 0, bottom: 0 };
const metrics = { frame: { x: 0, y: 0, width: 390, height: 844 }, insets };

/** The app's stack with these screens in it, all others empty, after a way that starts at the main tabs. */
export const openScreen = async (screens: Partial<Record<RouteName, ComponentType>>, navigate: () => void) => {
  await render(
    <Provider store={appStore}>
      <SafeAreaProvider initialMetrics={metrics}>
        <NavigationContainer ref={navigationService.ref}>
          <Stack.Navigator screenOptions={{ headerShown: false }}>
            {ROUTE_NAMES.map((name) => (
              <Stack.Screen key={name} name={name} component={screens[name] ?? Nothing} />
            ))}
          </Stack.Navigator>
        </NavigationContainer>
      </SafeAreaProvider>
    </Provider>,
  );
  await act(async () => navigationService.reset({ index: 0, routes: [{ name: 'Main' }] }));
  await act(async () => navigate());
};
