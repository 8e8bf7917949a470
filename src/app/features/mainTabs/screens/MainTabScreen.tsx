/*
 * Serves all bottom tabs with one component that tells them apart by route name. The name leads to
 * the tab's configuration, and the shape of its content decides the rest: an array becomes a list
 * of sections behind the network gate, an object becomes a single screen.
 */
import { useRoute } from '@react-navigation/native';
import { StyleSheet, View } from 'react-native';

import { ScreenStatusBar } from '@/components/screen/ScreenStatusBar';
import { ScreenColors } from '@/constants/Colors';
import { getTabConfigByRouteName } from '@/navigation/routeNames';
import { ConfigSelectors } from '@/store/config/configSlice';
import { useAppSelector } from '@/store/hooks';

import { MainTabSections } from '../components/MainTabSections';
import { MainTabSingleScreen } from '../components/MainTabSingleScreen';
import { NetworkRequiredComponent } from '../components/NetworkRequiredComponent';

/** Every bottom tab: a list of sections or one screen, as the configuration says for the tab's route. */
const MainTabScreen = () => {
  const { name } = useRoute();
  // Stays undefined when no tab belongs to the route; then only the status bar and the background
  // are drawn.
  const content = useAppSelector((state) => getTabConfigByRouteName(ConfigSelectors.mainTabs(state), name)?.content);

  return (
    <View style={styles.screen}>
      <ScreenStatusBar />
      {Array.isArray(content) ? (
        <NetworkRequiredComponent>
          <MainTabSections content={content} />
        </NetworkRequiredComponent>
      ) : (
        content && <MainTabSingleScreen content={content} />
      )}
    </View>
  );
};

export default MainTabScreen;

const styles = StyleSheet.create({
  screen: { flex: 1, backgroundColor: ScreenColors.main },
});
