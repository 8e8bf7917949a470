/*
 * Draws one film as a pressable card of fixed width: poster on top, then a line of categories and
 * up to two lines of title. A press dispatches the navigation to the film's details and hands over
 * both the film and the list it stands in. The card is memoised, so it is spared a new render only
 * while its props keep the same references; a list or style object built anew on each render would
 * defeat that.
 */
import { memo } from 'react';
import { StyleSheet, View, type ColorValue, type StyleProp, type TextStyle } from 'react-native';

import { PressArea } from '@/components/buttons/PressArea';
import { AppImage } from '@/components/image/AppImage';
import { AppText } from '@/components/text/AppText';
import { Colors } from '@/constants/Colors';
import { textStyles } from '@/constants/textStyles';
import { useAppDispatch } from '@/store/hooks';

import type { Movie } from '../services/movieRecords';
import { movieActions } from '../store/movieActions';
import {
  MOVIE_CARD_LIST_ITEM_CONTENT_CONTAINER_HEIGHT,
  MOVIE_CARD_LIST_ITEM_IMAGE_HEIGHT_RATIO,
  MOVIE_CARD_LIST_ITEM_WIDTH,
} from './movieSizes';

interface MovieCardListItemProps {
  item: Movie;
  /** The films among which this card stands. */
  movies: Movie[];
  /**
   * Lies behind the poster; white unless given.
   */
  imageBackgroundColor?: ColorValue;
  /**
   * Applied after the card's own title style, so it wins where both set a value. The categories
   * line keeps its colour.
   */
  titleStyle?: StyleProp<TextStyle>;
}

/** A film's poster with its title. */
export const MovieCardListItem = memo(
  ({ item, movies, imageBackgroundColor = Colors.white1, titleStyle }: MovieCardListItemProps) => {
    const dispatch = useAppDispatch();

    return (
      <PressArea onPress={() => dispatch(movieActions.navigateMovieDetails(item, movies))} style={styles.card}>
        <AppImage source={item.image} style={[styles.poster, { backgroundColor: imageBackgroundColor }]} />
        <View style={styles.texts}>
          <AppText numberOfLines={1} ellipsizeMode="tail" style={styles.categories}>
            {item.categories.join(', ')}
          </AppText>
          <AppText numberOfLines={2} ellipsizeMode="tail" style={[styles.title, titleStyle]}>
            {item.title}
          </AppText>
        </View>
      </PressArea>
    );
  },
);

/**
 * The poster's height follows from the card width and the ratio. The text block has a fixed
 * height, so cards stay equally tall whether a title takes one line or two.
 */
const styles = StyleSheet.create({
  card: { width: MOVIE_CARD_LIST_ITEM_WIDTH },
  poster: {
    width: MOVIE_CARD_LIST_ITEM_WIDTH,
    height: MOVIE_CARD_LIST_ITEM_WIDTH * MOVIE_CARD_LIST_ITEM_IMAGE_HEIGHT_RATIO,
    borderRadius: 8,
  },
  texts: { height: MOVIE_CARD_LIST_ITEM_CONTENT_CONTAINER_HEIGHT, paddingTop: 10, gap: 6 },
  categories: { ...textStyles.badge, textTransform: 'uppercase', color: Colors.gray70 },
  title: textStyles.subject,
});
