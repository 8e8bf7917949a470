import { StyleSheet, TouchableOpacity, View } from 'react-native';

import { ActionButton } from '@/components/buttons/ActionButton';
import { AppImage } from '@/components/image/AppImage';
import { AppText } from '@/components/text/AppText';
import { Colors } from '@/constants/Colors';
import { Images } from '@/constants/Images';
import { fonts } from '@/constants/fonts';
import { defaultActionButtonActiveOpacity } from '@/constants/sizes';
import { navigateUserAuthLogin, navigateUserAuthSignUp } from '@/navigation/navigate';
import { navigationService } from '@/navigation/navigationService';
import { useText } from '@/services/useText';
import { useAppDispatch, useAppSelector } from '@/store/hooks';
import { UserSelectors } from '@/store/user/userSlice';

import { openMyAccount } from '../store/openMyAccount';

/** Brings the visitor back to the menu after signing in or up. */
const returnToMenu = () => ({
  navigationCallbackKey: 'USER_AUTH',
  navigationCallbackParams: {
    initialNavigationRouteKey: navigationService.getCurrentRoute()?.key ?? '',
    flowType: 'standard',
  },
});

const VisitorHeader = () => {
  const dispatch = useAppDispatch();
  const text = useText();
  const fullName = useAppSelector(UserSelectors.user)?.fullName;

  return (
    <View style={[styles.header, styles.visitor]}>
      <AppText numberOfLines={2} ellipsizeMode="tail" style={[styles.title, styles.name]}>
        {fullName}
      </AppText>
      <TouchableOpacity
        accessibilityRole="button"
        activeOpacity={defaultActionButtonActiveOpacity}
        hitSlop={14}
        onPress={() => dispatch(openMyAccount())}
        style={styles.account}
      >
        <AppText style={styles.accountLabel}>{text('main_menu_screen_my_account_label')}</AppText>
        <AppImage source={Images.icArrowForward} tintColor={Colors.gray100} style={styles.arrow} />
      </TouchableOpacity>
    </View>
  );
};

const GuestHeader = () => {
  const text = useText();

  return (
    <View style={styles.header}>
      <AppText style={styles.title}>{text('main_menu_screen_welcome_label')}</AppText>
      <View style={styles.buttons}>
        <ActionButton
          label={text('main_menu_screen_login_label')}
          color={Colors.gray100}
          onPress={() => navigateUserAuthLogin(returnToMenu())}
          style={styles.button}
        />
        <ActionButton
          label={text('main_menu_screen_sign_up_label')}
          onPress={() => navigateUserAuthSignUp(returnToMenu())}
          style={[styles.button, styles.outlined]}
          labelStyle={styles.outlinedLabel}
        />
      </View>
    </View>
  );
};

/** Greets the visitor, or invites a guest to have an account. */
export const MenuHeader = () => (useAppSelector(UserSelectors.isUserLogged) ? <VisitorHeader /> : <GuestHeader />);

const styles = StyleSheet.create({
  header: { gap: 20, paddingVertical: 24, paddingHorizontal: 16 },
  visitor: { flexDirection: 'row', alignItems: 'center' },
  title: { ...fonts.oswald.bold, fontSize: 24, lineHeight: 32, textTransform: 'uppercase', color: Colors.gray100 },
  name: { flex: 1 },
  account: { flexDirection: 'row', alignItems: 'center', gap: 6 },
  accountLabel: { ...fonts.lato.semiBold, fontSize: 14, textDecorationLine: 'underline', color: Colors.gray100 },
  arrow: { width: 16, height: 16 },
  buttons: { flexDirection: 'row', gap: 12 },
  button: { flex: 1, borderWidth: 1, borderColor: Colors.gray100 },
  outlined: { backgroundColor: Colors.transparent },
  outlinedLabel: { color: Colors.gray100 },
});
