/*
 * Draws one event as a square picture with a line of days and up to two lines of title below it.
 * The caller sets the side of the square, which clips the image to its round corners. A press
 * hands the whole event to the details action, so nothing is looked up by id here. Just the
 * picture reacts to a press, since both texts lie outside the press area.
 */
import { memo } from 'react';
import { StyleSheet, View } from 'react-native';

import { PressArea } from '@/components/buttons/PressArea';
import { AppImage } from '@/components/image/AppImage';
import { AppText } from '@/components/text/AppText';
import { Colors } from '@/constants/Colors';
import { fonts } from '@/constants/fonts';
import type { Event } from '@/features/events/services/eventRecords';
import { eventActions } from '@/features/events/store/eventActions';
import { useAppDispatch } from '@/store/hooks';

interface EventCardListItemProps {
  /**
   * Compared by reference in `memo`: an event changed in place would not be drawn again.
   */
  item: Event;
  /** Side of the picture. */
  size: number;
}

/** An event's picture, with its days and its title below. */
export const EventCardListItem = memo(({ item, size }: EventCardListItemProps) => {
  const dispatch = useAppDispatch();

  // `||` turns an empty address into no source at all; the grey ground of the square lies behind
  // whatever the image draws.
  return (
    <View>
      <PressArea
        accessibilityLabel={item.title}
        onPress={() => dispatch(eventActions.navigateEventDetails(item))}
        style={[styles.picture, { width: size, height: size }]}
      >
        <AppImage source={item.image || undefined} fit="cover" style={StyleSheet.absoluteFill} />
      </PressArea>
      <AppText numberOfLines={1} ellipsizeMode="tail" style={styles.date}>
        {item.formattedDate}
      </AppText>
      <AppText numberOfLines={2} ellipsizeMode="tail" style={styles.title}>
        {item.title}
      </AppText>
    </View>
  );
});

const styles = StyleSheet.create({
  picture: { borderRadius: 12, overflow: 'hidden', backgroundColor: Colors.gray10 },
  // Two days with their years fit under the picture on a small phone, too.
  date: {
    ...fonts.lato.medium,
    marginTop: 4,
    fontSize: 11,
    lineHeight: 14,
    letterSpacing: -0.3,
    color: Colors.gray70,
  },
  title: { ...fonts.lato.medium, marginTop: 2, fontSize: 12, lineHeight: 16, color: Colors.gray90 },
});
