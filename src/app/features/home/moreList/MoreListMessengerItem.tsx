/*
 * Shows a row that leads to a conversation outside the app, in steps that each wait for the one
 * before. A press starts the network check, its callback shows a dialog, and the dialog's button
 * opens the link. Each step is handed on as a function, so a press on the row alone opens nothing.
 */
import { StyleSheet } from 'react-native';

import { Colors } from '@/constants/Colors';
import { TrackingEventActions, TrackingEventCategories, trackEvent } from '@/navigation/analytics';
import { checkNetworkConnection } from '@/notices/checkNetworkConnection';
import { hideDialog, showMessageDialog } from '@/notices/dialogs';
import { openLink } from '@/services/links';
import { getText } from '@/services/useText';
import type { StoreTask } from '@/store/appStore';
import { useAppDispatch } from '@/store/hooks';

import { MoreListRow } from './MoreListRow';
import type { MessengerItem } from './moreListItem';

/** The conversation lies outside the app, so the visitor is asked first. */
const offerConversation =
  (link: string): StoreTask<void> =>
  (dispatch, getState) => {
    // Reads the state at the time of the call, so the dialog gets the texts that hold when it is
    // built.
    const text = (key: string) => getText(getState(), key);
    // Tracked here and not on the row's press, so a visitor who turns the dialog down is not
    // counted.
    const openConversation = () => {
      trackEvent({ eventCategory: TrackingEventCategories.MESSENGER, eventAction: TrackingEventActions.CLICK });
      dispatch(hideDialog());
      void openLink(link);
    };
    dispatch(
      checkNetworkConnection(() =>
        dispatch(
          showMessageDialog(
            text('facebook_messenger_dialog_title_label'),
            text('facebook_messenger_dialog_description_label'),
            text('facebook_messenger_dialog_button'),
            openConversation,
          ),
        ),
      ),
    );
  };

export const MoreListMessengerItem = ({ item }: { item: MessengerItem }) => {
  const dispatch = useAppDispatch();
  const open = () => {
    // Without a link, or with an empty one, the row still shows but a press does nothing.
    if (item.content?.messenger_link) dispatch(offerConversation(item.content.messenger_link));
  };

  return <MoreListRow item={item} onPress={open} style={styles.row} />;
};

const styles = StyleSheet.create({
  row: { marginVertical: 16, paddingVertical: 14, borderRadius: 10, backgroundColor: Colors.azureRadiance },
});
