import { StyleSheet, View } from 'react-native';

import { measureListItemLayout } from '@/components/list/measureListItemLayout';
import type { ShoppingService } from '@/store/shopping/shoppingRecords';

/** Of the cards that stand side by side. */
export const SHOPPING_SERVICE_CARD_LIST_ITEM_WIDTH = 90;
export const SHOPPING_SERVICE_CARD_LIST_ITEM_CARD_HEIGHT = 100;
/** Height of one line of a card's title. */
export const SHOPPING_SERVICE_CARD_LIST_ITEM_TEXT_SIZE = 16;
export const SHOPPING_SERVICE_CARD_LIST_ITEM_SEPARATOR_WIDTH = 20;

/** Above and below the line between two rows. */
export const SHOPPING_SERVICE_CARD_VERTICAL_LIST_ITEM_SEPARATOR_HEIGHT = 12;

export const shoppingServiceCardListItemKeyExtractor = ({ id }: Pick<ShoppingService, 'id'>): string => String(id);

export const renderShoppingServiceCardListItemSeparator = () => <View style={styles.separator} />;

export const shoppingServiceCardListItemLayout = (_data: unknown, index: number) =>
  measureListItemLayout(SHOPPING_SERVICE_CARD_LIST_ITEM_WIDTH, SHOPPING_SERVICE_CARD_LIST_ITEM_SEPARATOR_WIDTH, index);

const styles = StyleSheet.create({
  separator: { width: SHOPPING_SERVICE_CARD_LIST_ITEM_SEPARATOR_WIDTH },
});
