/*
 * Shows the newsletter choice and saves it as soon as the switch is pressed. The text of the
 * choice comes from the remote configuration, its state from the signed-in user in the store. The
 * screen holds no copy of that state: a press dispatches setNewsletter, and the switch turns only
 * when the user in the store changes.
 */
import { FlatList, StyleSheet, View } from 'react-native';
import { useSafeAreaInsets } from 'react-native-safe-area-context';

import { HeaderBar } from '@/components/screen/HeaderBar';
import { ScreenStatusBar } from '@/components/screen/ScreenStatusBar';
import { Colors, ScreenColors } from '@/constants/Colors';
import { useText } from '@/services/useText';
import { ConfigSelectors } from '@/store/config/configSlice';
import { useAppDispatch, useAppSelector } from '@/store/hooks';
import { UserSelectors } from '@/store/user/userSlice';

import { UserEditNotificationsListItem } from '../components/UserEditNotificationsListItem';
import { setNewsletter } from '../store/setNewsletter';

const Line = () => <View style={styles.line} />;

/** What the visitor wants to be told about. A switch counts at once. */
const UserEditNotificationsScreen = () => {
  const dispatch = useAppDispatch();
  const text = useText();
  const { bottom } = useSafeAreaInsets();
  // Compared with true, so a missing user or an unset value shows the switch as off.
  const newsletter = useAppSelector(UserSelectors.user)?.newsletter === true;
  // Undefined when a part of the configuration is missing; the list below is then empty instead of
  // failing.
  const option = useAppSelector(ConfigSelectors.vantorHubUserConfig)?.edit_notifications
    ?.newsletter_notification_option;

  // The list holds one option at most, so the separator is not drawn yet, and value and onPress
  // are the newsletter's for whichever item is rendered. A further option would need its own value
  // and action.
  return (
    <View style={styles.screen}>
      <ScreenStatusBar backgroundColor={Colors.mineShaft1} barStyle="light-content" />
      <HeaderBar
        backgroundColor={Colors.mineShaft1}
        backIconTintColor={Colors.white1}
        title={text('user_edit_notifications_screen_header_bar')}
        titleColor={Colors.white1}
      />
      <FlatList
        contentContainerStyle={{ paddingBottom: bottom }}
        data={option ? [option] : []}
        ItemSeparatorComponent={Line}
        renderItem={({ item }) => (
          <UserEditNotificationsListItem
            item={item}
            onPress={(isWanted) => void dispatch(setNewsletter(isWanted))}
            value={newsletter}
          />
        )}
      />
    </View>
  );
};

export default UserEditNotificationsScreen;

const styles = StyleSheet.create({
  screen: { flex: 1, backgroundColor: ScreenColors.main },
  line: { height: 1, backgroundColor: Colors.gray20 },
});
