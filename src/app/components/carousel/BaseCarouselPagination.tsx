/*
 * Draws one dot per page and dims those that are not current; it keeps no state, so the owner
 * passes a new index at each turn.
 */
import { memo } from 'react';
import { StyleSheet, View, type ColorValue, type StyleProp, type ViewStyle } from 'react-native';

export const PAGINATION_DOT_SIZE = 5;

/**
 * Without a colour the dots have no background and cannot be seen.
 */
interface BaseCarouselPaginationProps {
  dataLength: number;
  currentItemIndex: number;
  dotColor?: ColorValue;
  style?: StyleProp<ViewStyle>;
}

/** The row of dots that shows which page of a carousel is in view. */
export const BaseCarouselPagination = memo(function BaseCarouselPagination({
  dataLength,
  currentItemIndex,
  dotColor,
  style,
}: BaseCarouselPaginationProps) {
  // For length 3 and index 1 the opacities are 0.3, 1 and 0.3; an index outside the range leaves
  // every dot dim.
  return (
    <View style={[styles.row, style]}>
      {Array.from({ length: dataLength }, (_, index) => (
        <View
          key={index}
          style={[styles.dot, { backgroundColor: dotColor }, index !== currentItemIndex && styles.inactive]}
        />
      ))}
    </View>
  );
});

/**
 * With its margins a dot takes 5 + 2 × 1.5 = 8, so three dots make a row of 24.
 */
const styles = StyleSheet.create({
  row: { flexDirection: 'row', alignItems: 'center', justifyContent: 'center' },
  dot: {
    width: PAGINATION_DOT_SIZE,
    height: PAGINATION_DOT_SIZE,
    borderRadius: PAGINATION_DOT_SIZE / 2,
    marginHorizontal: 1.5,
  },
  inactive: { opacity: 0.3 },
});
