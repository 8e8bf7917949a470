/*
 * Draws an event as a row: picture, dates and title form one press area that opens the details,
 * and two buttons lie over its top right corner. They put the event into the calendar and share
 * its link. The height of the row follows from the size of the picture. The date line keeps clear
 * of the buttons by a margin worked out from their own measures, so a change to those moves both.
 */
import { memo } from 'react';
import { StyleSheet, View, type StyleProp, type ViewStyle } from 'react-native';

import { IconButton } from '@/components/buttons/IconButton';
import { PressArea } from '@/components/buttons/PressArea';
import { AppImage } from '@/components/image/AppImage';
import { AppText } from '@/components/text/AppText';
import { Colors } from '@/constants/Colors';
import { Images } from '@/constants/Images';
import { ownWords } from '@/constants/ownWords';
import { textStyles } from '@/constants/textStyles';
import { ExclusiveContentIcon } from '@/features/exclusiveContent/components/ExclusiveContentIcon';
import { shareLink } from '@/services/links';
import { useAppDispatch } from '@/store/hooks';

import type { Event } from '../services/eventRecords';
import { eventActions } from '../store/eventActions';

export const EVENT_LIST_ITEM_IMAGE_WIDTH = 100;
export const EVENT_LIST_ITEM_IMAGE_HEIGHT_RATIO = 1.5;
/**
 * 100 × 1.5 = 150. The row and its picture both take this height, so it doesn't depend on the
 * length of the texts.
 */
export const EVENT_LIST_ITEM_HEIGHT = EVENT_LIST_ITEM_IMAGE_WIDTH * EVENT_LIST_ITEM_IMAGE_HEIGHT_RATIO;

/** Two dates break between them, never within one. */
const keepDatesWhole = (dates: string) =>
  dates
    .split('> ')
    .map((date) => date.replaceAll(' ', '\u00a0'))
    .join('> ');

interface EventListItemProps {
  item: Event;
  style?: StyleProp<ViewStyle>;
}

/** An event's row, with the ways into the calendar and to friends. */
export const EventListItem = memo(({ item, style }: EventListItemProps) => {
  // memo compares the item and the style by reference, so a parent that builds a new style at each
  // render makes the row draw again.
  const dispatch = useAppDispatch();

  // In "28 DEC 2024 > 03 JAN 2025" only the space after ">" stays an ordinary one, so a narrow
  // line breaks there. An event without a picture has an empty image, which goes to AppImage as
  // undefined. A failed share is dropped without a message.
  return (
    <View style={style}>
      <PressArea onPress={() => dispatch(eventActions.navigateEventDetails(item))} style={styles.row}>
        <View>
          <AppImage source={item.image || undefined} fit="cover" recyclingKey={item.id} style={styles.picture} />
          {item.isExclusive && <ExclusiveContentIcon style={styles.crown} />}
        </View>
        <View style={styles.texts}>
          <AppText numberOfLines={2} ellipsizeMode="tail" style={styles.date}>
            {keepDatesWhole(item.formattedDate)}
          </AppText>
          <AppText numberOfLines={2} ellipsizeMode="tail" style={textStyles.subject}>
            {item.title}
          </AppText>
        </View>
      </PressArea>
      {/* Beside the row and not in it: a screen reader takes a button and all that it holds as one thing. */}
      <View style={styles.buttons}>
        <IconButton
          accessibilityLabel={`${item.title}: ${ownWords.addToCalendar}`}
          gapX={BUTTON_GAP}
          icon={Images.icAddEventToCalendar}
          size={16}
          color={Colors.gray100}
          onPress={() => void dispatch(eventActions.addEventArticleToCalendar(item))}
          style={styles.button}
        />
        <IconButton
          accessibilityLabel={`${item.title}: ${ownWords.shareThis}`}
          gapX={BUTTON_GAP}
          icon={Images.icShare}
          size={16}
          color={Colors.gray100}
          onPress={() => void shareLink(item.shareLink).catch(() => undefined)}
          style={styles.button}
        />
      </View>
    </View>
  );
});

/**
 * These measures and the styles stand below the component. That works because it reads them only
 * when it renders, after the module has loaded.
 */
const BUTTON_SIZE = 28;
const BUTTON_GAP = 16;

/**
 * The date's right margin is 2 × 28 + 2 × 16 = 88: two buttons, the gap between them and one more
 * to the text. Its minimum height equals a button's, so the title begins below the buttons and may
 * use the full width.
 */
const styles = StyleSheet.create({
  row: { flexDirection: 'row', height: EVENT_LIST_ITEM_HEIGHT },
  picture: {
    width: EVENT_LIST_ITEM_IMAGE_WIDTH,
    height: EVENT_LIST_ITEM_HEIGHT,
    borderRadius: 8,
    backgroundColor: Colors.gray10,
  },
  crown: { position: 'absolute', top: 8, left: 8 },
  texts: { flex: 1, marginLeft: 16, gap: 8 },
  // Leaves the room of the buttons free.
  date: { ...textStyles.caption, minHeight: BUTTON_SIZE, marginRight: 2 * BUTTON_SIZE + 2 * BUTTON_GAP, paddingTop: 6 },
  buttons: { position: 'absolute', top: 0, right: 0, flexDirection: 'row', gap: BUTTON_GAP },
  button: { width: BUTTON_SIZE, height: BUTTON_SIZE, alignItems: 'center', justifyContent: 'center' },
});
