/*
 * Draws the top of the profile: a row of icons, the visitor's name and a column of account
 * actions. The name and the theme colour come from the store. Most actions only navigate, while
 * signing out and deleting the account are dispatched to the store. The icon group and the action
 * button are exported so that other headers can use them too.
 */
import type { ReactNode } from 'react';
import { StyleSheet, View } from 'react-native';
import type { StyleProp, ViewStyle } from 'react-native';
import { useSafeAreaInsets } from 'react-native-safe-area-context';

import { IconButton } from '@/components/buttons/IconButton';
import { PressArea } from '@/components/buttons/PressArea';
import { AppImage } from '@/components/image/AppImage';
import { HeaderBarButton } from '@/components/screen/HeaderBarButton';
import { AppText } from '@/components/text/AppText';
import { Colors } from '@/constants/Colors';
import { fonts } from '@/constants/fonts';
import { Images } from '@/constants/Images';
import { ownWords } from '@/constants/ownWords';
import { gaps, SIDE_MARGIN } from '@/constants/spacing';
import { offerAccountDeletion } from '@/features/account/store/deleteAccount';
import { userSession } from '@/features/userAuth/store/userSession';
import { navigateUserChangeEmail, navigateUserEditNotifications, navigateUserEditProfile } from '@/navigation/navigate';
import { navigationService } from '@/navigation/navigationService';
import { fillPlaceholders } from '@/services/texts';
import { useText } from '@/services/useText';
import { ConfigSelectors } from '@/store/config/configSlice';
import { useAppDispatch, useAppSelector } from '@/store/hooks';
import { UserSelectors } from '@/store/user/userSlice';

/**
 * Used for the space between the header icons and as the gapX of the sign-out button, so both
 * follow one number.
 */
const ICON_GAP = 25;
/**
 * The same pairing for the column of actions: the space between them and the gapY of each.
 */
const ACTION_GAP = 14;

/** Half-way to white: centres choose their colour for light grounds. White for one that is missing or told otherwise. */
const lighten = (color?: string) =>
  /^#[\da-f]{6}$/i.test(color ?? '')
    ? `rgb(${[1, 3, 5].map((start) => Math.round((parseInt(color!.slice(start, start + 2), 16) + 255) / 2)).join(', ')})`
    : Colors.white1;

/** Icons side by side at the end of a header. */
export const HeaderBarButtonGroup = ({ style, children }: { style?: StyleProp<ViewStyle>; children: ReactNode }) => (
  <View style={[styles.buttonGroup, style]}>{children}</View>
);

/**
 * A text-only button with a label cut off after one line. Its colour is worked out from the theme,
 * because the header's ground is dark.
 */
export const UserProfileHeaderBarActionButton = ({ label, onPress }: { label: string; onPress: () => void }) => {
  // Each colour channel is moved halfway to 255 and rounded: '#204060' has 32, 64 and 96, which
  // become 144, 160 and 176, so the label is rgb(144, 160, 176). The shorthand '#abc' does not
  // match the six-digit pattern and gives white. Working this out inside the selector costs no
  // extra renders, since equal strings compare as equal.
  const color = useAppSelector((state) => lighten(ConfigSelectors.themeConfig(state).action_color));
  return (
    <PressArea gapY={ACTION_GAP} onPress={onPress} style={styles.action}>
      <AppText ellipsizeMode="tail" numberOfLines={1} style={[styles.actionLabel, { color }]}>
        {label}
      </AppText>
    </PressArea>
  );
};

/** Who is signed in, and what they can do about their account. */
export const UserProfileHeaderBar = () => {
  const dispatch = useAppDispatch();
  const text = useText();
  const { top } = useSafeAreaInsets();
  // The user can be absent, for instance while the screen is still closing after signing out, so
  // the name may be undefined here.
  const name = useAppSelector(UserSelectors.user)?.fullName;

  // The screen is left at once, without waiting for the sign-out to finish; `void` marks the
  // promise as deliberately not awaited. Code added after goBack must therefore not assume that
  // the session has already ended.
  const signOut = () => {
    void dispatch(userSession.logoutUser());
    navigationService.goBack();
  };

  // The top inset is padding on the header itself, so its background reaches up behind the status
  // bar while the buttons stay below it. The label for deleting the account comes from ownWords
  // and not from the texts the other labels are looked up in.
  return (
    <View style={[styles.header, { paddingTop: top }]}>
      <View style={styles.buttons}>
        <HeaderBarButton
          icon={Images.icBackBlack}
          iconColor={Colors.white1}
          onPress={() => navigationService.goBack()}
          testID="header-back"
        />
        <HeaderBarButtonGroup>
          {/* Favourites have no page yet. */}
          <AppImage source={Images.icProfileFavorites} style={styles.icon} tintColor={Colors.white1} />
          <IconButton
            accessibilityLabel={text('main_menu_screen_logout_button_label')}
            color={Colors.white1}
            gapX={ICON_GAP}
            icon={Images.icLogout}
            onPress={signOut}
            size={24}
          />
        </HeaderBarButtonGroup>
      </View>
      <AppText accessibilityRole="header" ellipsizeMode="tail" numberOfLines={2} style={styles.name}>
        {fillPlaceholders(text('user_profile_screen_name_label'), { name })}
      </AppText>
      <View style={styles.actions}>
        <UserProfileHeaderBarActionButton
          label={text('user_profile_screen_edit_profile_button')}
          onPress={navigateUserEditProfile}
        />
        <UserProfileHeaderBarActionButton
          label={text('user_profile_screen_change_email_button')}
          onPress={() => navigateUserChangeEmail({ isEmail: true })}
        />
        <UserProfileHeaderBarActionButton
          label={text('user_profile_screen_edit_notifications_button')}
          onPress={navigateUserEditNotifications}
        />
        <UserProfileHeaderBarActionButton
          label={ownWords.deleteAccount}
          onPress={() => dispatch(offerAccountDeletion())}
        />
      </View>
    </View>
  );
};

/**
 * `icon` is 24 by 24 to match the size given to the sign-out IconButton beside it; change both
 * together or the two icons will differ in size.
 */
const styles = StyleSheet.create({
  header: { backgroundColor: Colors.tuna },
  buttons: { flexDirection: 'row', justifyContent: 'space-between' },
  buttonGroup: { flexDirection: 'row', alignItems: 'center', gap: ICON_GAP, paddingHorizontal: SIDE_MARGIN },
  icon: { width: 24, height: 24 },
  name: {
    ...fonts.lato.bold,
    marginHorizontal: SIDE_MARGIN,
    fontSize: 25,
    lineHeight: 30,
    color: Colors.white1,
    textAlign: 'center',
  },
  actions: { alignItems: 'center', gap: ACTION_GAP, paddingVertical: gaps.normal },
  action: { height: 30, justifyContent: 'center', paddingHorizontal: 30 },
  actionLabel: { ...fonts.lato.regular, fontSize: 13, lineHeight: 18 },
});
