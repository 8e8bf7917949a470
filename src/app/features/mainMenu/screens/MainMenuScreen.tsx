/*
 * Draws the menu tab: a header bar above a scrolling list with the menu header, a row for each
 * configured entry and, for a signed-in visitor, a logout row. The entries come from the store. An
 * entry's `type` picks its icon through getMenuItemIcon, and a press dispatches openMenuItem with
 * the whole entry, so the screen knows no destination of its own apart from where logging out
 * leads.
 */
import { ScrollView, StyleSheet, View } from 'react-native';

import { AppImage } from '@/components/image/AppImage';
import { HeaderBar } from '@/components/screen/HeaderBar';
import { ScreenStatusBar } from '@/components/screen/ScreenStatusBar';
import { useLoyaltyBannerState } from '@/components/screen/useLoyaltyBannerState';
import { Colors, ScreenColors } from '@/constants/Colors';
import { Images } from '@/constants/Images';
import { userSession } from '@/features/userAuth/store/userSession';
import { navigateMain } from '@/navigation/navigate';
import { isProductDiscoveryOffered } from '@/navigation/productDiscovery';
import { useText } from '@/services/useText';
import { ConfigSelectors } from '@/store/config/configSlice';
import { useAppDispatch, useAppSelector } from '@/store/hooks';
import { UserSelectors } from '@/store/user/userSlice';

import { MenuHeader } from '../components/MenuHeader';
import { MenuRow } from '../components/MenuRow';
import { RetailCardBanner } from '../components/RetailCardBanner';
import { getMenuItemIcon, openMenuItem } from '../store/openMenuItem';

/** The tab that leads to the visitor's account and to the places that the configuration names. */
const MainMenuScreen = () => {
  const dispatch = useAppDispatch();
  const text = useText();
  const hasProducts = useAppSelector(isProductDiscoveryOffered);
  // Products entries go while product discovery is not offered; other types pass, even ones that
  // openMenuItem does not know. From stores, products and map, stores and map would remain, and
  // map is then index 1.
  const items = useAppSelector(ConfigSelectors.mainMenu).filter(({ type }) => type !== 'products' || hasProducts);
  const isUserLogged = useAppSelector(UserSelectors.isUserLogged);
  const { headerTopPadding, statusBarColor } = useLoyaltyBannerState();

  // The main screen is asked for once the logout's promise has resolved, not while the logout is
  // still running.
  const logOut = async () => {
    await dispatch(userSession.logoutUser());
    navigateMain(true);
  };

  // Rows are keyed by position, as nothing ensures that a type or name occurs once. The row at
  // index 0 gets no thin line, since the thick line already stands above it.
  return (
    <View style={styles.screen}>
      <ScreenStatusBar backgroundColor={statusBarColor} />
      <HeaderBar
        title={text('main_menu_screen_header_bar_label')}
        backgroundColor={ScreenColors.main}
        style={{ paddingTop: headerTopPadding }}
      />
      <ScrollView bounces={false} showsVerticalScrollIndicator={false} contentContainerStyle={styles.content}>
        <MenuHeader />
        <View style={styles.thickLine} />
        <RetailCardBanner>
          {items.map((item, index) => (
            <View key={index} style={index > 0 && styles.thinLine}>
              <MenuRow icon={getMenuItemIcon(item.type)} label={item.name} onPress={() => dispatch(openMenuItem(item))}>
                <AppImage source={Images.icArrowForward} tintColor={Colors.gray100} style={styles.arrow} />
              </MenuRow>
            </View>
          ))}
          {isUserLogged && (
            <>
              <View style={styles.thickLine} />
              <MenuRow
                icon="icLogout"
                label={text('main_menu_screen_logout_button_label')}
                color={Colors.pink60}
                onPress={() => void logOut()}
              />
            </>
          )}
        </RetailCardBanner>
      </ScrollView>
    </View>
  );
};

export default MainMenuScreen;

const styles = StyleSheet.create({
  screen: { flex: 1, backgroundColor: ScreenColors.main },
  content: { paddingBottom: 140 },
  thickLine: { height: 4, backgroundColor: Colors.gray20 },
  thinLine: { borderTopWidth: 1, borderTopColor: Colors.gray20 },
  arrow: { width: 18, height: 18 },
});
