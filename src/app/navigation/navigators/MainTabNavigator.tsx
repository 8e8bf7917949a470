import { createBottomTabNavigator } from '@react-navigation/bottom-tabs';

import { ScreenFrame } from '@/components/screen/screenLoading';
import MainTabScreen from '@/features/mainTabs/screens/MainTabScreen';
import { getMainTabScreenRouteName } from '@/navigation/routeNames';
import { TabBar } from '@/navigation/navigators/TabBar';
import { StartupErrorPlaceholder } from '@/startup/AppInitializationErrorPlaceholder';
import { ConfigSelectors } from '@/store/config/configSlice';
import { useAppSelector } from '@/store/hooks';

const Tab = createBottomTabNavigator();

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
      screenLayout={({ children }) => <ScreenFrame>{children}</ScreenFrame>}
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
