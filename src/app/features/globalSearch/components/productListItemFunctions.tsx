/*
 * Gives the product list its row keys, taken from the product id, and its 16-point gaps.
 */
import { StyleSheet, View } from 'react-native';

import type { Product } from '../services/productRecords';

export const productListItemKeyExtractor = ({ id }: Product): string => String(id);

export const renderProductListItemSeparator = () => <View style={styles.separator} />;

const styles = StyleSheet.create({
  separator: { height: 16 },
});
