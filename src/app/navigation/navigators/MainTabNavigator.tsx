import { createBottomTabNavigator } from '@react-navigation/bottom-tabs';
import { useNavigationState } from '@react-navigation/native';
import type { ReactNode } from 'react';
import { Platform, StyleSheet, View, type ViewStyle } from 'react-native';

import { ScreenFrame } from '@/components/screen/screenLoading';
import MainTabScreen from '@/features/mainTabs/screens/MainTabScreen';
import { getMainTabScreenRouteName } from '@/navigation/routeNames';
import { TabBar } from '@/navigation/navigators/TabBar';
import { unreachable } from '@/platform/unreachable';
import { StartupErrorPlaceholder } from '@/startup/AppInitializationErrorPlaceholder';
import { ConfigSelectors } from '@/store/config/configSlice';
import { useAppSelector } from '@/store/hooks';

const Tab = createBottomTabNavigator();

/** A tab that is not open keeps all that it holds, but is out of reach, and the browser does not lay it out. */
const TabFrame = ({ routeKey, children }: { routeKey: string; children: ReactNode }) => {
  const isOpen = useNavigationState(({ routes, index }) => routes[index]?.key === routeKey);
  return (
    <View style={[styles.tab, !isOpen && styles.closedTab]} {...unreachable(!isOpen)}>
      <ScreenFrame>{children}</ScreenFrame>
    </View>
  );
};

/** The tabs of the configuration; all show the same screen, which finds its content by the name of its route. */
export const MainTabNavigator = () => {
  const tabs = useAppSelector(ConfigSelectors.mainTabs);

  // A navigator cannot be without screens, and an app without tabs has nothing to show.
  if (tabs.length === 0) {
    return <StartupErrorPlaceholder />;
  }
  return (
    <Tab.Navigator
      tabBar={(props) => <TabBar {...props} />}
      screenLayout={({ route, children }) => <TabFrame routeKey={route.key}>{children}</TabFrame>}
      screenOptions={{ headerShown: false }}
    >
      {tabs.map(({ id, name }) => (
        <Tab.Screen
          key={id}
          name={getMainTabScreenRouteName(id)}
          component={MainTabScreen}
          options={{ tabBarLabel: name }}
        />
      ))}
    </Tab.Navigator>
  );
};

const styles = StyleSheet.create({
  tab: { flex: 1 },
  closedTab: Platform.OS === 'web' ? ({ contentVisibility: 'hidden' } as ViewStyle) : {},
});
