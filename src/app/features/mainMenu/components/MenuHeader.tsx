/*
 * Shows the top of the main menu in one of two forms, chosen by whether the store has a logged-in
 * user. A logged-in visitor sees their name and a link to their account; a guest sees a welcome
 * with buttons for login and sign-up. Both forms share one style sheet and take their texts from
 * the translations. Since the choice is read through a selector, the header changes by itself
 * after a login or logout.
 */
import { StyleSheet, View } from 'react-native';

import { MainButton } from '@/components/buttons/MainButton';
import { PressArea } from '@/components/buttons/PressArea';
import { AppImage } from '@/components/image/AppImage';
import { AppText } from '@/components/text/AppText';
import { Colors } from '@/constants/Colors';
import { Images } from '@/constants/Images';
import { textStyles } from '@/constants/textStyles';
import { navigateUserAuthLogin, navigateUserAuthSignUp } from '@/navigation/navigate';
import { navigationCallbackTo } from '@/navigation/navigationCallback';
import { useText } from '@/services/useText';
import { useAppDispatch, useAppSelector } from '@/store/hooks';
import { UserSelectors } from '@/store/user/userSlice';

import { openMyAccount } from '../store/openMyAccount';

/** Brings the visitor back to the menu after signing in or up. */
const returnToMenu = () => navigationCallbackTo('standard');

/**
 * The name may take two lines and is then cut with dots at its end, so a long one cannot push the
 * account link off the row.
 */
const VisitorHeader = () => {
  const dispatch = useAppDispatch();
  const text = useText();
  // The user record may be absent; the name is then undefined and the text stays empty instead of
  // failing.
  const fullName = useAppSelector(UserSelectors.user)?.fullName;

  return (
    <View style={[styles.header, styles.visitor]}>
      <AppText numberOfLines={2} ellipsizeMode="tail" style={[styles.title, styles.name]}>
        {fullName}
      </AppText>
      <PressArea onPress={() => dispatch(openMyAccount())} style={styles.account}>
        <AppText style={styles.accountLabel}>{text('main_menu_screen_my_account_label')}</AppText>
        <AppImage source={Images.icArrowForward} tintColor={Colors.gray100} style={styles.arrow} />
      </PressArea>
    </View>
  );
};

/**
 * The callback that leads back to the menu is made inside each press handler, so every press hands
 * over a new one and drawing the header makes none.
 */
const GuestHeader = () => {
  const text = useText();

  return (
    <View style={styles.header}>
      <AppText style={styles.title}>{text('main_menu_screen_welcome_label')}</AppText>
      <View style={styles.buttons}>
        <MainButton
          isLow
          label={text('main_menu_screen_login_label')}
          onPress={() => navigateUserAuthLogin(returnToMenu())}
          style={styles.button}
        />
        <MainButton
          isLow
          label={text('main_menu_screen_sign_up_label')}
          look="outlined"
          onPress={() => navigateUserAuthSignUp(returnToMenu())}
          style={styles.button}
        />
      </View>
    </View>
  );
};

/** Greets the visitor, or invites a guest to have an account. */
export const MenuHeader = () => (useAppSelector(UserSelectors.isUserLogged) ? <VisitorHeader /> : <GuestHeader />);

/**
 * The visitor style is laid over the header style and turns the column into a row. In it the name
 * takes the width that the account link leaves. The flex of the buttons gives login and sign-up
 * equal widths, whatever the length of their labels.
 */
const styles = StyleSheet.create({
  header: { gap: 20, paddingVertical: 24, paddingHorizontal: 16 },
  visitor: { flexDirection: 'row', alignItems: 'center' },
  title: textStyles.heading,
  name: { flex: 1 },
  account: { flexDirection: 'row', alignItems: 'center', gap: 6 },
  accountLabel: textStyles.link,
  arrow: { width: 16, height: 16 },
  buttons: { flexDirection: 'row', gap: 12 },
  button: { flex: 1 },
});
