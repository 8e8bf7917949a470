/*
 * Draws the search results of one kind, stores or products, in a scrolling list. The caller passes
 * both kinds and the filter; the filter picks the data, the row, the key function and the spacing,
 * while scroll and keyboard behaviour are shared. The product list can end in a link that opens
 * the page at searchUrl in the web view, titled with the query.
 */
import { StyleSheet } from 'react-native';

import { PressArea } from '@/components/buttons/PressArea';
import { AppText } from '@/components/text/AppText';
import { textStyles } from '@/constants/textStyles';
import { StoreListItem } from '@/features/stores/components/StoreListItem';
import { storeListItemKeyExtractor } from '@/features/stores/components/storeListItemKeyExtractor';
import { navigateWebView } from '@/navigation/navigate';
import { FlashList } from '@/platform/FlashList';
import { useText } from '@/services/useText';
import { useAppDispatch } from '@/store/hooks';
import type { Store } from '@/store/data/storeRecords';

import { FilterSelected, type SelectedFilter } from '../services/FilterSelected';
import type { Product } from '../services/productRecords';
import type { GlobalSearchResults } from '../store/searchStoresAndProducts';
import { ProductListItem } from './ProductListItem';
import { productListItemKeyExtractor, renderProductListItemSeparator } from './productListItemFunctions';

interface GlobalSearchResultsListProps {
  results: GlobalSearchResults;
  /**
   * Doubles as the React key of the list, so a change of kind mounts a fresh list instead of
   * carrying rows and scroll position over from the other one.
   */
  filter: SelectedFilter;
}

/** The results of the chosen kind. */
export const GlobalSearchResultsList = ({ results, filter }: GlobalSearchResultsListProps) =>
  filter === FilterSelected.STORES ? (
    <FlashList
      {...listProps}
      key={filter}
      data={results.stores}
      keyExtractor={storeListItemKeyExtractor}
      renderItem={renderStore}
      contentContainerStyle={styles.stores}
    />
  ) : (
    <FlashList
      {...listProps}
      key={filter}
      data={results.products}
      keyExtractor={productListItemKeyExtractor}
      renderItem={renderProduct}
      ItemSeparatorComponent={renderProductListItemSeparator}
      ListFooterComponent={results.products.length > 0 && results.searchUrl ? <SeeAllLink results={results} /> : null}
      contentContainerStyle={styles.products}
    />
  );

/**
 * Footer of the product list, there when at least one product is shown and searchUrl is not empty.
 */
const SeeAllLink = ({ results: { searchUrl, query } }: Pick<GlobalSearchResultsListProps, 'results'>) => {
  const text = useText();
  const dispatch = useAppDispatch();
  return (
    <PressArea
      accessibilityRole="link"
      onPress={() => dispatch(navigateWebView({ url: searchUrl, title: query }))}
      style={styles.link}
    >
      <AppText style={styles.linkLabel}>{text('global_search_screen_see_all_label')}</AppText>
    </PressArea>
  );
};

/**
 * Both row functions live outside the component, so their identity stays the same from render to
 * render.
 */
const renderStore = ({ item }: { item: Store }) => <StoreListItem item={item} />;
const renderProduct = ({ item }: { item: Product }) => <ProductListItem item={item} />;

/**
 * A drag puts the keyboard away, while a tap with the keyboard open still reaches the row. The
 * literal types from "as const" keep the spread assignable to the list's props.
 */
const listProps = {
  keyboardDismissMode: 'on-drag',
  keyboardShouldPersistTaps: 'handled',
  maintainVisibleContentPosition: { disabled: true },
} as const;

const styles = StyleSheet.create({
  // Room for a badge over the first card.
  stores: { paddingTop: 16 },
  products: { paddingTop: 16, paddingHorizontal: 20, paddingBottom: 16 },
  link: { alignSelf: 'center', minHeight: 44, justifyContent: 'center', marginTop: 8, paddingHorizontal: 12 },
  linkLabel: textStyles.link,
});
