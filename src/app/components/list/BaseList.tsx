/*
 * Puts a header bar, chips for the active filter, a list and a filter view into one screen. The
 * caller owns the active filter; here only the copy of its reference taken at opening is kept, and
 * its presence means that the view is open. A saved choice or a removed chip goes out through
 * `onSearchChanged` and takes effect once the caller passes it back as `checkedCategories`.
 */
import { memo, useRef, useState } from 'react';
import type { ReactNode } from 'react';
import { StyleSheet, View } from 'react-native';
import { useSafeAreaInsets } from 'react-native-safe-area-context';

import { BaseListActiveCategoryFilterList } from '@/components/list/BaseListActiveCategoryFilterList';
import { BaseListCategoryFilterView } from '@/components/list/BaseListCategoryFilterView';
import { ScrollToTopOnTabPress } from '@/components/list/ScrollToTopOnTabPress';
import { Loading } from '@/components/loading/Loading';
import { NothingToShow } from '@/components/placeholders/NothingToShow';
import { HeaderBar } from '@/components/screen/HeaderBar';
import { ScreenStatusBar } from '@/components/screen/ScreenStatusBar';
import { Colors, ScreenColors } from '@/constants/Colors';
import { Images } from '@/constants/Images';
import { CONTENT_LIST_RESULTS_PER_PAGE } from '@/constants/content';
import { loadingPlaceholderStyle } from '@/constants/sizes';
import { FlashList, type FlashListProps, type FlashListRef } from '@/platform/FlashList';
import { unreachable } from '@/platform/unreachable';
import { useText } from '@/services/useText';
import type { Category } from '@/store/data/storeRecords';

/**
 * Left out of the accepted inputs because the component sets them after spreading the caller's, so
 * a passed value would be lost.
 */
type FixedListProps = 'onEndReachedThreshold' | 'overrideProps' | 'ListEmptyComponent';

/** All inputs of the list view pass through, but those that are fixed here. Rows are measured: they need no layout. */
interface BaseListProps<Item> extends Omit<FlashListProps<Item>, FixedListProps> {
  withNavHeaderBar?: boolean;
  /** Title of the header bar. */
  header?: string;
  /** The active filter. It belongs to the caller, who gives back what `onSearchChanged` reports. */
  checkedCategories: Category[];
  /** Every category that can be chosen, in display order. */
  searchCategories?: Category[];
  isLoadingCategories?: boolean;
  /**
   * While this is true an empty list shows no message, as it is not yet known whether anything
   * will come.
   */
  isLoadingData?: boolean;
  /** The list is empty because it could not be loaded. */
  hasFailed?: boolean;
  /** Loads again after a failure. */
  onRetry?: () => void;
  /** Replaces the standard loading overlay of the list. */
  renderListLoading?: (isLoadingData: boolean) => ReactNode;
  /**
   * Gets the complete new filter, not the difference; an empty array means no filter.
   */
  onSearchChanged: (categories: Category[]) => void;
  onSearchVisibilityChange?: (isVisible: boolean) => void;
}

/**
 * The comma in `<Item,>` keeps the TSX parser from reading the type parameter as a tag.
 */
const BaseListView = <Item,>({
  withNavHeaderBar = false,
  header,
  checkedCategories,
  searchCategories,
  isLoadingCategories = false,
  isLoadingData = false,
  hasFailed = false,
  onRetry,
  renderListLoading,
  onSearchChanged,
  onSearchVisibilityChange,
  contentContainerStyle,
  ...listProps
}: BaseListProps<Item>) => {
  const text = useText();
  const insets = useSafeAreaInsets();
  const list = useRef<FlashListRef<Item>>(null);
  // The active filter as it was when the filter view opened; none while the view is closed.
  const [openedFilter, setOpenedFilter] = useState<Category[]>();
  const hasFilter = checkedCategories.length > 0;
  // Used only when loading did not fail: `hasFailed` comes first and gives `notLoaded`, with or
  // without a filter.
  const whyEmpty = hasFilter ? 'nothingFound' : 'nothingThere';

  const closeFilter = () => {
    setOpenedFilter(undefined);
    onSearchVisibilityChange?.(false);
  };

  const toggleSearch = () => {
    // An empty array is truthy, so a view opened without any active filter still counts as open.
    if (openedFilter) {
      // Closing by the icon reports nothing, so the unsaved choice is dropped.
      closeFilter();
    } else {
      // Keeps the array itself, not a copy, because saving compares by identity.
      setOpenedFilter(checkedCategories);
      onSearchVisibilityChange?.(true);
    }
  };

  const filterByCategories = (selection: Category[]) => {
    // An untouched view hands back the very array it was given, and nothing is reported. Clear
    // followed by Save gives another array, so `[]` is reported even if the filter was empty
    // before. Comparing contents would lose that report.
    if (selection !== openedFilter) {
      onSearchChanged(selection);
    }
    // Runs in both cases: Save closes the view even when nothing was changed.
    closeFilter();
  };

  // Removes exactly one category by its `id`. Taking the parent out of a filter of parent and
  // child leaves the child active.
  const removeCategoryFromFilter = (category: Category) =>
    onSearchChanged(checkedCategories.filter(({ id }) => id !== category.id));

  // The list stays mounted under the open filter view and is only marked as unreachable, so it is
  // not built anew on closing. `listProps` is spread first so that the fixed inputs after it win;
  // `contentContainerStyle` is taken out of it beforehand and merged, which keeps `flexGrow` for
  // the empty message.
  return (
    <View style={[styles.screen, !withNavHeaderBar && { paddingTop: insets.top }]}>
      <ScreenStatusBar />
      <ScrollToTopOnTabPress list={list} />
      {withNavHeaderBar && (
        <HeaderBar
          title={header}
          backgroundColor={Colors.transparent}
          backIconTintColor={Colors.gray100}
          rightIcon={Images.icFilter}
          onIconPress={toggleSearch}
          filterStyle={hasFilter && styles.filterMark}
        />
      )}
      <View style={styles.content}>
        <View style={styles.content} {...unreachable(openedFilter !== undefined)}>
          {hasFilter && (
            <BaseListActiveCategoryFilterList data={checkedCategories} onItemPress={removeCategoryFromFilter} />
          )}
          <View style={styles.list}>
            <FlashList
              {...listProps}
              ref={list}
              onEndReachedThreshold={0.1}
              overrideProps={firstDrawing}
              contentContainerStyle={[styles.listContent, contentContainerStyle]}
              ListEmptyComponent={
                isLoadingData ? null : <NothingToShow reason={hasFailed ? 'notLoaded' : whyEmpty} onRetry={onRetry} />
              }
            />
            {renderListLoading ? (
              renderListLoading(isLoadingData)
            ) : (
              <Loading
                show={isLoadingData}
                style={[loadingPlaceholderStyle, styles.loading]}
                animateShowing={false}
                handleAndroidBackPress={false}
              />
            )}
          </View>
        </View>
        {openedFilter && (
          <BaseListCategoryFilterView
            categories={searchCategories}
            checkedCategories={openedFilter}
            saveSearchLabel={text('general_list_save_button')}
            cleanSearchLabel={text('general_list_clear_filters_button')}
            onSavePress={filterByCategories}
            isLoading={isLoadingCategories}
            addBottomSafeAreaInsets={withNavHeaderBar}
          />
        )}
      </View>
    </View>
  );
};

/** Frame of the paged content lists, with a filter by category. It holds neither the rows nor the active filter. */
export const BaseList = memo(BaseListView) as typeof BaseListView;

/**
 * Kept outside the component so that each drawing passes the same object.
 */
const firstDrawing = { initialDrawBatchSize: CONTENT_LIST_RESULTS_PER_PAGE };

const styles = StyleSheet.create({
  screen: { flex: 1, backgroundColor: ScreenColors.main },
  content: { flex: 1 },
  list: { flex: 1 },
  listContent: { flexGrow: 1 },
  loading: { backgroundColor: ScreenColors.main },
  filterMark: { backgroundColor: Colors.gray100 },
});
