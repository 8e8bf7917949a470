import { BottomTabBarHeightContext } from '@react-navigation/bottom-tabs';
import { use } from 'react';
import { useSafeAreaInsets } from 'react-native-safe-area-context';

/** What the phone's lower edge takes of the map. In a tab, the bar of the tabs already keeps clear of it. */
export const useFootInset = (): number => {
  const { bottom } = useSafeAreaInsets();
  return use(BottomTabBarHeightContext) === undefined ? bottom : 0;
};
