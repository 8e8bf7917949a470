/*
 * Lays film cards out through `CardRow`, giving each card its own film and the whole list, so that
 * a press can pass on the films around it.
 */
import type { ColorValue, StyleProp, TextStyle } from 'react-native';

import { CardRow } from '@/components/list/CardRow';

import type { Movie } from '../services/movieRecords';
import { MovieCardListItem } from './MovieCardListItem';
import {
  MOVIE_CARD_LIST_ITEM_LIST_PADDING,
  MOVIE_CARD_LIST_ITEM_SEPARATOR_WIDTH,
  MOVIE_CARD_LIST_ITEM_WIDTH,
} from './movieSizes';

interface MovieCardRowProps {
  /**
   * The ids serve as list keys, so a film must not appear twice.
   */
  movies: Movie[];
  /**
   * Goes to each card unchanged along with `titleStyle`; when left out, the card's default
   * applies.
   */
  imageBackgroundColor?: ColorValue;
  titleStyle?: StyleProp<TextStyle>;
}

/** All films side by side. */
export const MovieCardRow = ({ movies, ...look }: MovieCardRowProps) => (
  <CardRow
    data={movies}
    keyExtractor={({ id }) => id}
    renderItem={(item) => <MovieCardListItem item={item} movies={movies} {...look} />}
    cardWidth={MOVIE_CARD_LIST_ITEM_WIDTH}
    gap={MOVIE_CARD_LIST_ITEM_SEPARATOR_WIDTH}
    inset={MOVIE_CARD_LIST_ITEM_LIST_PADDING}
    contentContainerStyle={{ paddingVertical: MOVIE_CARD_LIST_ITEM_LIST_PADDING }}
  />
);
