import { useEffect, useState } from 'react';
import { StyleSheet, View } from 'react-native';

import { Loading } from '@/components/loading/Loading';
import { NoResultsPlaceholder } from '@/components/placeholders/NoResultsPlaceholder';
import { HeaderBarButton } from '@/components/screen/HeaderBarButton';
import { ScreenStatusBar } from '@/components/screen/ScreenStatusBar';
import { useLoyaltyBannerState } from '@/components/screen/useLoyaltyBannerState';
import { Colors, ScreenColors } from '@/constants/Colors';
import { Images } from '@/constants/Images';
import { loadingPlaceholderStyle } from '@/constants/sizes';
import { PressesKeepFocus } from '@/features/stores/components/PressesKeepFocus';
import { navigationService } from '@/navigation/navigationService';
import { useText } from '@/services/useText';
import { useAppDispatch, useAppSelector } from '@/store/hooks';
import { LoadingSelectors } from '@/store/loading/loadingSlice';
import { LoadingTypes } from '@/store/loading/loadingTypes';
import { LocalStorage } from '@/store/storage/LocalStorage';

import { GlobalSearchBar } from '../components/GlobalSearchBar';
import { GlobalSearchResultsList } from '../components/GlobalSearchResultsList';
import { SearchFilterChip } from '../components/SearchFilterChip';
import { chooseFilter, FilterSelected, type SelectedFilter } from '../services/FilterSelected';
import { searchStoresAndProducts } from '../store/searchStoresAndProducts';
import type { GlobalSearchResults } from '../store/searchStoresAndProducts';

const searchDelay = 300;

const noResults: GlobalSearchResults = { query: '', stores: [], products: [], searchUrl: '' };

/** One text for the stores of the centre and for what they sell. */
const GlobalSearchScreen = () => {
  const text = useText();
  const dispatch = useAppDispatch();
  const { statusBarColor, headerTopPadding } = useLoyaltyBannerState();
  const isLoading = useAppSelector((state) => LoadingSelectors.isLoading(state, LoadingTypes.GLOBAL_SEARCH));
  const [query, setQuery] = useState('');
  const [results, setResults] = useState(noResults);
  const [filter, setFilter] = useState<SelectedFilter>(FilterSelected.STORES);

  const changeQuery = (nextQuery: string) => {
    setQuery(nextQuery);
    if (nextQuery === '') setResults(noResults);
  };

  useEffect(() => {
    if (query === '') return undefined;
    let isCurrent = true;
    const search = async () => {
      const nextResults = await dispatch(searchStoresAndProducts(query));
      // The visitor may have typed on, or cleared the field.
      if (isCurrent) setResults(nextResults);
    };
    const timer = setTimeout(() => void search(), searchDelay);
    return () => {
      isCurrent = false;
      clearTimeout(timer);
    };
  }, [dispatch, query]);

  const selectFilter = (nextFilter: SelectedFilter) => {
    void LocalStorage.setGlobalSearchFilter(nextFilter);
    setFilter(nextFilter);
  };

  useEffect(() => {
    let isCurrent = true;
    const selectStorageFilter = async () => {
      const stored = await LocalStorage.getGlobalSearchFilter();
      if (!isCurrent) return;
      const { selected, toStore } = chooseFilter(stored, results.stores.length > 0, results.products.length > 0);
      if (toStore) void LocalStorage.setGlobalSearchFilter(toStore);
      if (selected) setFilter(selected);
    };
    void selectStorageFilter();
    return () => {
      isCurrent = false;
    };
  }, [results]);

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
      <View style={styles.results}>
        {query !== '' && (
          <View style={styles.chips}>
            <SearchFilterChip
              count={results.stores.length}
              label={text('global_search_screen_stores_label')}
              isSelected={filter === FilterSelected.STORES}
              onPress={() => selectFilter(FilterSelected.STORES)}
            />
            <SearchFilterChip
              count={results.totalProducts}
              label={text('global_search_screen_products_label')}
              isSelected={filter === FilterSelected.PRODUCTS}
              onPress={() => selectFilter(FilterSelected.PRODUCTS)}
            />
          </View>
        )}
        {query !== '' && query === results.query && !results.stores.length && !results.products.length ? (
          <NoResultsPlaceholder
            title={text('general_list_empty_title_label')}
            description={text('general_list_empty_description_label')}
            style={styles.empty}
          />
        ) : (
          <GlobalSearchResultsList results={results} filter={filter} />
        )}
        <Loading
          // What a cleared field had asked for is no longer waited for.
          show={isLoading && query !== ''}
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
  empty: { paddingHorizontal: 20 },
  loading: { backgroundColor: ScreenColors.main },
});
