/*
 * Runs the search screen: a text field, two chips that choose between stores and products, and the
 * results below. Typing changes the query, an effect waits for a pause and dispatches the search,
 * and the search reports back in partial results that are merged into the state. Once results are
 * settled, a second effect reconciles the filter with the one remembered on the device. What shows
 * below the chips (list, placeholder or loading cover) is derived from query, results and filter
 * on each render.
 */
import { useEffect, useState } from 'react';
import { StyleSheet, View } from 'react-native';

import { Loading } from '@/components/loading/Loading';
import { NoResultsPlaceholder } from '@/components/placeholders/NoResultsPlaceholder';
import { NothingToShow } from '@/components/placeholders/NothingToShow';
import { HeaderBarButton } from '@/components/screen/HeaderBarButton';
import { ScreenStatusBar } from '@/components/screen/ScreenStatusBar';
import { useLoyaltyBannerState } from '@/components/screen/useLoyaltyBannerState';
import { Colors, ScreenColors } from '@/constants/Colors';
import { Images } from '@/constants/Images';
import { loadingPlaceholderStyle } from '@/constants/sizes';
import { PressesKeepFocus } from '@/features/stores/components/PressesKeepFocus';
import { useStores } from '@/features/stores/components/useStores';
import { navigationService } from '@/navigation/navigationService';
import { textForCount } from '@/services/textForCount';
import { useText } from '@/services/useText';
import { useAppDispatch } from '@/store/hooks';
import { LocalStorage } from '@/store/storage/LocalStorage';

import { GlobalSearchBar } from '../components/GlobalSearchBar';
import { GlobalSearchResultsList } from '../components/GlobalSearchResultsList';
import { SearchFilterChip } from '../components/SearchFilterChip';
import { chooseFilter, FilterSelected, type SelectedFilter } from '../services/FilterSelected';
import { searchStoresAndProducts } from '../store/searchStoresAndProducts';
import type { GlobalSearchResults } from '../store/searchStoresAndProducts';

/**
 * Milliseconds of rest after the last keystroke before a search starts. The product request waits
 * another 200 inside the search, so it goes out 500 ms after the last keystroke at the earliest.
 */
const searchDelay = 300;

/**
 * The empty query in here means that nothing has been searched yet, which keeps the "nothing
 * found" placeholder away until a first search reports.
 */
const noResults: GlobalSearchResults = {
  query: '',
  stores: [],
  products: [],
  searchUrl: '',
  isWaitingForProducts: false,
  haveProductsFailed: false,
};

/** One text for the stores of the centre and for what they sell. */
const GlobalSearchScreen = () => {
  const text = useText();
  const dispatch = useAppDispatch();
  const { statusBarColor, headerTopPadding } = useLoyaltyBannerState();
  const { isMissing: hasNoStores, isLoading: isLoadingStores, reload: reloadStores } = useStores();
  const [query, setQuery] = useState('');
  const [results, setResults] = useState(noResults);
  // Its value has no meaning of its own: raising it makes the search effect run again for an
  // unchanged query.
  const [attempt, setAttempt] = useState(0);
  const [filter, setFilter] = useState<SelectedFilter>(FilterSelected.STORES);

  // The search effect skips an empty query, so the old results have to be dropped here, or they
  // would stay under the cleared field.
  const changeQuery = (nextQuery: string) => {
    setQuery(nextQuery);
    if (nextQuery === '') setResults(noResults);
  };

  // Each change of query cancels the timer of the one before: "c", "ca" and "cas" typed within 300
  // ms lead to one search, for "cas". A search that has already started runs on, but its reports
  // are ignored.
  useEffect(() => {
    if (query === '') return undefined;
    let isCurrent = true;
    // Merging matters because the first report carries no products: those already shown stay in
    // place until the final report replaces them.
    const show = (found: Partial<GlobalSearchResults>) => {
      // The visitor may have typed on, or cleared the field.
      if (isCurrent) setResults((shown) => ({ ...shown, ...found }));
    };
    const timer = setTimeout(() => void dispatch(searchStoresAndProducts(query, show)), searchDelay);
    return () => {
      isCurrent = false;
      clearTimeout(timer);
    };
    // Stores that arrive late are searched too.
  }, [dispatch, query, hasNoStores, attempt]);

  // The waiting flag is set here already, so that the loading cover replaces the placeholder
  // during the delay before the search itself reports.
  const searchAgain = () => {
    setResults({ ...results, isWaitingForProducts: true });
    setAttempt(attempt + 1);
  };

  // The choice is also stored because the effect below reads the storage after each settled search
  // and would otherwise bring the earlier filter back.
  const selectFilter = (nextFilter: SelectedFilter) => {
    void LocalStorage.setGlobalSearchFilter(nextFilter);
    setFilter(nextFilter);
  };

  // Also runs on mount, where it restores the remembered filter. While products are awaited it
  // does nothing, since those in the state may belong to an earlier query and would lead to a
  // wrong choice.
  useEffect(() => {
    if (results.isWaitingForProducts) return undefined;
    let isCurrent = true;
    const selectStorageFilter = async () => {
      const stored = await LocalStorage.getGlobalSearchFilter();
      // Newer results may have come in during the storage read; their own run decides then.
      if (!isCurrent) return;
      // With "STORES" stored, 0 stores and 3 products, the filter moves to products and that is
      // stored. With nothing stored and some stores found, selected is undefined, so the filter on
      // screen stays as it is.
      const { selected, toStore } = chooseFilter(stored, results.stores.length > 0, results.products.length > 0);
      if (toStore) void LocalStorage.setGlobalSearchFilter(toStore);
      if (selected) setFilter(selected);
    };
    void selectStorageFilter();
    return () => {
      isCurrent = false;
    };
  }, [results]);

  const areStoresChosen = filter === FilterSelected.STORES;
  // Emptiness is judged for the chosen kind alone: 0 stores and 5 products still count as empty
  // while stores are chosen.
  const found = areStoresChosen ? results.stores : results.products;
  // Without a store, the products decide which kind shows.
  const isWaiting = areStoresChosen
    ? !found.length && (results.isWaitingForProducts || isLoadingStores)
    : results.isWaitingForProducts;
  // Here the retry has to reload the stores, as searching again would go through the same missing
  // list. A change of hasNoStores then starts the search effect by itself.
  const lacksStores = areStoresChosen && hasNoStores;

  return (
    <View style={styles.screen}>
      <ScreenStatusBar backgroundColor={statusBarColor} />
      <PressesKeepFocus style={[styles.searchRow, { marginTop: headerTopPadding }]}>
        <HeaderBarButton icon={Images.icArrowBack} iconColor={Colors.gray100} onPress={navigationService.goBack} />
        <GlobalSearchBar
          value={query}
          onChangeText={changeQuery}
          onClosePress={() => changeQuery('')}
          placeholder={text('global_search_screen_store_products_placeholder')}
        />
      </PressesKeepFocus>
      {query !== '' && (
        <View style={styles.chips}>
          <SearchFilterChip
            count={results.stores.length}
            label={textForCount(text, 'global_search_screen_stores_label', results.stores.length)}
            isSelected={areStoresChosen}
            onPress={() => selectFilter(FilterSelected.STORES)}
          />
          <SearchFilterChip
            count={results.totalProducts}
            label={textForCount(text, 'global_search_screen_products_label', results.totalProducts)}
            isSelected={!areStoresChosen}
            onPress={() => selectFilter(FilterSelected.PRODUCTS)}
          />
        </View>
      )}
      <View style={styles.results}>
        {results.query !== '' && !found.length && !isWaiting ? (
          <NothingToShow
            reason={lacksStores || results.haveProductsFailed ? 'notLoaded' : 'nothingFound'}
            // "Nothing found" would deny the stores that were.
            title={results.stores.length ? `0 ${text('global_search_screen_products_label')}` : undefined}
            onRetry={lacksStores ? reloadStores : searchAgain}
          />
        ) : (
          <GlobalSearchResultsList results={results} filter={filter} />
        )}
        {query === '' && (
          <NoResultsPlaceholder
            style={StyleSheet.absoluteFill}
            title={text('global_search_screen_empty_input_label')}
          />
        )}
        <Loading
          // What a cleared field had asked for is no longer waited for.
          show={isWaiting && query !== ''}
          style={[loadingPlaceholderStyle, styles.loading]}
          handleAndroidBackPress={false}
        />
      </View>
    </View>
  );
};

export default GlobalSearchScreen;

const styles = StyleSheet.create({
  screen: { flex: 1, backgroundColor: ScreenColors.main },
  searchRow: {
    minHeight: 60,
    flexDirection: 'row',
    alignItems: 'center',
    paddingRight: 20,
    borderBottomWidth: 1,
    borderBottomColor: Colors.gray20,
  },
  results: { flex: 1 },
  chips: { flexDirection: 'row', gap: 8, paddingTop: 12, paddingHorizontal: 20 },
  loading: { backgroundColor: ScreenColors.main },
});
