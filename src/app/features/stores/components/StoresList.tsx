import { NavigationRouteContext } from '@react-navigation/native';
import { use, useEffect, useRef, useState } from 'react';
import { type BlurEvent, type HostInstance, StyleSheet, View } from 'react-native';
import { useSafeAreaInsets } from 'react-native-safe-area-context';

import { ScrollToTopOnTabPress } from '@/components/list/ScrollToTopOnTabPress';
import { Loading } from '@/components/loading/Loading';
import { NothingToShow } from '@/components/placeholders/NothingToShow';
import { AndroidSoftInputModeHandler } from '@/components/screen/AndroidSoftInputModeHandler';
import { HeaderBar } from '@/components/screen/HeaderBar';
import { NavigationAwareIOSKeyboardSpacer } from '@/components/screen/NavigationAwareIOSKeyboardSpacer';
import { ScreenStatusBar } from '@/components/screen/ScreenStatusBar';
import { Colors, ScreenColors } from '@/constants/Colors';
import { Images } from '@/constants/Images';
import { loadingPlaceholderStyle } from '@/constants/sizes';
import { FlashList, type FlashListRef } from '@/platform/FlashList';
import { useText } from '@/services/useText';
import type { Store } from '@/store/data/storeRecords';

import { filterStores, getStoreFilterEntries, sortByName } from '../services/storeFilter';
import type { StoreFilterEntry } from '../services/storeFilter';
import { FilterCategoryList } from './FilterCategoryList';
import { PressesKeepFocus } from './PressesKeepFocus';
import { StoreListItem } from './StoreListItem';
import { storeListItemKeyExtractor } from './storeListItemKeyExtractor';
import { StoresListChips } from './StoresListChips';
import { StoresSearchRow } from './StoresSearchRow';
import { useStores } from './useStores';

/** What the visitor is at: reading the list, choosing categories or searching by name. */
const StoresListMode = { NONE: 'NONE', CATEGORIES: 'CATEGORIES', STORES: 'STORES' } as const;

interface StoresListProps {
  /** Without it, as in a tab, there is neither search nor filter. */
  withNavHeaderBar: boolean;
  /** Only the stores where something can be booked. */
  withBooking: boolean;
}

/**
 * What was chosen in each list, and how far it was read, by the parameters of its route. A look at the map closes the
 * list, and the way back opens it with the same ones.
 */
const choices = new WeakMap<object, { appliedEntries: StoreFilterEntry[]; isAscending: boolean }>();
const offsets = new WeakMap<object, number>();

/** The stores of the centre as the device holds them, in the order of the alphabet. */
export const StoresList = ({ withNavHeaderBar, withBooking }: StoresListProps) => {
  const text = useText();
  const insets = useSafeAreaInsets();
  const list = useRef<FlashListRef<Store>>(null);
  const { stores, isMissing, isLoading, reload } = useStores(withBooking);
  const isWaiting = isLoading && stores.length === 0;

  const [mode, setMode] = useState<keyof typeof StoresListMode>(StoresListMode.NONE);
  const routeParams = use(NavigationRouteContext)?.params;
  const [chosen] = useState(() => routeParams && choices.get(routeParams));
  const startOffset = useRef(routeParams && offsets.get(routeParams));
  const [appliedEntries, setAppliedEntries] = useState<StoreFilterEntry[]>(chosen?.appliedEntries ?? []);
  const [searchText, setSearchText] = useState('');
  const [isAscending, setAscending] = useState(chosen?.isAscending ?? true);

  useEffect(() => {
    if (routeParams) choices.set(routeParams, { appliedEntries, isAscending });
  }, [routeParams, appliedEntries, isAscending]);

  // Sorting is the slow part, so what the visitor types and taps works on a list that stands sorted already.
  const sortedStores = sortByName(stores);
  const storesInOrder = isAscending ? sortedStores : [...sortedStores].reverse();
  const shownStores = filterStores(storesInOrder, appliedEntries, searchText);
  const whyEmpty = appliedEntries.length || searchText ? 'nothingFound' : 'nothingThere';

  // A newer list of the stores leaves who reads it where they are.
  useEffect(() => {
    list.current?.scrollToOffset({ offset: 0, animated: false });
  }, [appliedEntries, searchText, isAscending]);

  const notePlace = (offset: number) => {
    // What was searched for is not there on the way back.
    if (routeParams) offsets.set(routeParams, searchText ? 0 : offset);
  };

  const returnToPlace = () => {
    const offset = startOffset.current ?? 0;
    startOffset.current = 0;
    if (offset) list.current?.scrollToOffset({ offset, animated: false });
    // Behind the choice of categories the list begins at its top, and tells of no scroll.
    notePlace(offset);
  };

  const closeSearch = () => {
    setMode(StoresListMode.NONE);
    setSearchText('');
  };

  /** The field has lost the focus. In a browser the Tab key moves it on to what was found, which is no way out. */
  const leaveSearch = ({ currentTarget, relatedTarget }: BlurEvent & { relatedTarget?: HostInstance | null }) => {
    if (!relatedTarget || !currentTarget.contains(relatedTarget)) closeSearch();
  };

  const applyFilter = (entries: StoreFilterEntry[]) => {
    setAppliedEntries(entries);
    setMode(StoresListMode.NONE);
  };

  if (mode === StoresListMode.CATEGORIES) {
    const { categories, subCategories } = getStoreFilterEntries(stores);
    return (
      <FilterCategoryList
        categories={categories}
        subCategories={subCategories}
        checkedCategories={appliedEntries}
        stores={stores}
        saveSearchLabel={text('general_list_save_button')}
        onSavePress={applyFilter}
        clearFilter={() => applyFilter([])}
        onGoBack={() => setMode(StoresListMode.NONE)}
      />
    );
  }

  return (
    <PressesKeepFocus
      onBlur={mode === StoresListMode.STORES ? leaveSearch : undefined}
      style={[styles.screen, !withNavHeaderBar && { paddingTop: insets.top }]}
    >
      <ScreenStatusBar />
      <ScrollToTopOnTabPress list={list} />
      {withNavHeaderBar && mode === StoresListMode.NONE && (
        <HeaderBar
          title={text('stores_list_screen_header_label')}
          backgroundColor={ScreenColors.main}
          rightIcon={Images.icSearch}
          rightIconTintColor={Colors.gray100}
          onIconPress={() => setMode(StoresListMode.STORES)}
          rightIcon2={Images.icFilter}
          rightIconTintColor2={Colors.gray100}
          onRightIconPress2={() => setMode(StoresListMode.CATEGORIES)}
          filterStyle={appliedEntries.length > 0 && styles.filterMark}
        />
      )}
      {mode === StoresListMode.STORES && (
        <>
          <AndroidSoftInputModeHandler />
          <StoresSearchRow searchText={searchText} onSearchTextChange={setSearchText} onClose={closeSearch} />
        </>
      )}
      <StoresListChips
        isAscending={isAscending}
        onSortPress={() => setAscending(!isAscending)}
        filterCount={appliedEntries.length}
        onClearFilterPress={() => setAppliedEntries([])}
      />
      <View style={styles.list}>
        <FlashList
          ref={list}
          data={shownStores}
          keyExtractor={storeListItemKeyExtractor}
          renderItem={renderStore}
          overrideProps={firstDrawing}
          // The list begins anew with every change; nothing is to stay where it was.
          maintainVisibleContentPosition={notMaintained}
          onLoad={returnToPlace}
          onScroll={({ nativeEvent }) => notePlace(nativeEvent.contentOffset.y)}
          keyboardShouldPersistTaps="handled"
          contentContainerStyle={[styles.listContent, withNavHeaderBar && { paddingBottom: insets.bottom }]}
        />
        {shownStores.length === 0 && !isWaiting && (
          <NothingToShow reason={isMissing ? 'notLoaded' : whyEmpty} onRetry={reload} style={styles.empty} />
        )}
        <Loading
          show={isWaiting}
          style={[loadingPlaceholderStyle, styles.loading]}
          animateShowing={false}
          handleAndroidBackPress={false}
        />
      </View>
      {mode === StoresListMode.STORES && <NavigationAwareIOSKeyboardSpacer />}
    </PressesKeepFocus>
  );
};

const renderStore = ({ item }: { item: Store }) => <StoreListItem item={item} />;

const firstDrawing = { initialDrawBatchSize: 15 };
const notMaintained = { disabled: true };

const styles = StyleSheet.create({
  screen: { flex: 1, backgroundColor: ScreenColors.main },
  list: { flex: 1 },
  // Room for a badge over the first card.
  listContent: { paddingTop: 16 },
  empty: { ...StyleSheet.absoluteFill, backgroundColor: ScreenColors.main },
  loading: { backgroundColor: Colors.alabaster },
  filterMark: { backgroundColor: Colors.pink50 },
});
