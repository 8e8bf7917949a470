/*
 * Draws a category as a check list row and moves it to the right if it has a parent. The row keeps
 * no state; `value` comes from outside, and a press returns the whole category, not just its id.
 */
import { memo } from 'react';
import type { StyleProp, ViewStyle } from 'react-native';

import {
  BASE_CHECK_LIST_ITEM_CHECKBOX_SIZE,
  BASE_CHECK_LIST_ITEM_LABEL_LEFT_MARGIN,
  BaseCheckListItem,
} from '@/components/list/BaseCheckListItem';
import type { Category } from '@/store/data/storeRecords';

interface BaseListCategoryListItemProps {
  /**
   * Comes after the indent, so a `marginLeft` given here replaces it.
   */
  style?: StyleProp<ViewStyle>;
  item: Category;
  value: boolean;
  onItemPress: (item: Category) => void;
}

/** A category's row; children stand under the label of their parent. */
export const BaseListCategoryListItem = memo(({ style, item, value, onItemPress }: BaseListCategoryListItemProps) => (
  <BaseCheckListItem
    style={[{ marginLeft: item.parentCategoryId ? CHILD_INDENT : 0 }, style]}
    id={item.id}
    label={item.name}
    value={value}
    onItemPress={() => onItemPress(item)}
  />
));

/**
 * Checkbox plus label margin: with a box of 24 and a margin of 12, a child's row would start at
 * 36, where its parent's label does.
 */
const CHILD_INDENT = BASE_CHECK_LIST_ITEM_CHECKBOX_SIZE + BASE_CHECK_LIST_ITEM_LABEL_LEFT_MARGIN;
