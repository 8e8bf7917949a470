/*
 * Lists the entries handed over in the route's parameters and opens the one that is pressed. Most
 * of the logic concerns the profile entry, which has to pass the verification gate first; other
 * entries go straight to openSubMenuItem. While the gate asks for a code, its panel takes the
 * place of the whole list under the same header.
 */
import { ScrollView, StyleSheet, View } from 'react-native';
import { useSafeAreaInsets } from 'react-native-safe-area-context';

import { HeaderBar } from '@/components/screen/HeaderBar';
import { ScreenStatusBar } from '@/components/screen/ScreenStatusBar';
import { Colors, ScreenColors } from '@/constants/Colors';
import { gaps, SIDE_MARGIN } from '@/constants/spacing';
import { useVerificationGate } from '@/features/userAuth/components/useVerificationGate';
import { VerificationPanel } from '@/features/userAuth/components/VerificationPanel';
import { navigateUserEditProfile } from '@/navigation/navigate';
import { useScreenParams } from '@/navigation/useScreenParams';
import { useText } from '@/services/useText';
import { useAppDispatch, useAppSelector } from '@/store/hooks';
import { UserSelectors } from '@/store/user/userSlice';

import { AccountRow } from '../components/AccountRow';
import { getSubMenuItemIcon, openSubMenuItem, SubMenuItemType } from '../store/subMenuItems';

/** What a menu entry leads to: the visitor's account, or the benefits. */
const SubMenuScreen = () => {
  // Both parameters may be missing: the screen then carries the benefits title and an empty list.
  const { myAccount = false, subItems = [] } = useScreenParams<'SubMenu'>();
  const dispatch = useAppDispatch();
  const text = useText();
  const { bottom } = useSafeAreaInsets();
  const isUserLogged = useAppSelector(UserSelectors.isUserLogged);
  // This callback is the way on after the code panel. It closes the panel before navigating, so
  // the gate is told to finish before the profile opens.
  const gate = useVerificationGate((close) => {
    close();
    navigateUserEditProfile();
  });

  // The way on without a code: a signed-out visitor gets nowhere, and a biometric check that does
  // not succeed does not navigate from here.
  const editProfile = async () => {
    if (isUserLogged && (await gate.handleBiometricAuth())) navigateUserEditProfile();
  };

  const header = {
    title: text(`sub_menu_screen_header_bar_${myAccount ? 'my_account' : 'benefits'}_label`),
    miniTitle: text('main_menu_screen_header_bar_label'),
  };
  // This return has to stay below the hooks above, as React needs them called in the same order on
  // each render.
  if (gate.isAskingForCode) return <VerificationPanel {...header} gate={gate} />;

  // Rows are keyed by type, so a type may occur only once in the list. The dividing line is drawn
  // above each row but the first.
  return (
    <View style={styles.screen}>
      <ScreenStatusBar />
      <HeaderBar {...header} />
      <ScrollView
        bounces={false}
        contentContainerStyle={[styles.list, { paddingBottom: bottom + gaps.far }]}
        showsVerticalScrollIndicator={false}
      >
        {subItems.map(({ name, type }, index) => (
          <View key={type} style={index > 0 && styles.line}>
            <AccountRow
              icon={getSubMenuItemIcon(type)}
              label={name}
              onPress={() =>
                void (type === SubMenuItemType.EDIT_PROFILE ? editProfile() : dispatch(openSubMenuItem(type)))
              }
            />
          </View>
        ))}
      </ScrollView>
    </View>
  );
};

export default SubMenuScreen;

const styles = StyleSheet.create({
  screen: { flex: 1, backgroundColor: ScreenColors.main },
  list: { paddingTop: gaps.wide, paddingHorizontal: SIDE_MARGIN },
  line: { borderTopWidth: 1, borderTopColor: Colors.gray20 },
});
