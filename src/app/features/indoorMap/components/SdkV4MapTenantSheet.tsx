/*
 * Lets the user walk down the tree of categories to a store, showing one level in a single list.
 * The ids in the history are the only state: the last one decides which categories and stores
 * become rows and which name heads the sheet. Pressing a category adds its id, going back removes
 * one, and pressing a store hands it to the parent.
 */
import { useEffect, useRef, useState } from 'react';
import { Dimensions, FlatList, type StyleProp, StyleSheet, type ViewStyle } from 'react-native';

import type { MapCategory, MapLocation } from '@/platform/indoorMap/mapRecords';
import { useText } from '@/services/useText';

import { sortByName } from '../services/sortByName';
import { SHEET_LIST_RATIO } from './mapRowStyles';
import { RowRule } from './RowRule';
import { SdkV4MapBaseSheet } from './SdkV4MapBaseSheet';
import { SdkV4MapCategoryListItem } from './SdkV4MapCategoryListItem';
import { SdkV4MapTenantSheetListItem } from './SdkV4MapTenantSheetListItem';

interface SdkV4MapTenantSheetProps {
  style?: StyleProp<ViewStyle>;
  categories: MapCategory[];
  tenants: MapLocation[];
  onItemPress: (tenant: MapLocation) => void;
  onBackPress?: () => void;
  onClosePress?: () => void;
}

/**
 * The two kinds are told apart by whether the key "category" is there, so a store row must never
 * carry it.
 */
type Row = { category: MapCategory } | { tenant: MapLocation };

/** The stores by category, one level at a time: first its subcategories, then its own stores. */
export const SdkV4MapTenantSheet = ({
  style,
  categories,
  tenants,
  onItemPress,
  onBackPress,
  onClosePress,
}: SdkV4MapTenantSheetProps) => {
  const text = useText();
  /** The categories on the way down, the one shown now last. */
  const [history, setHistory] = useState<string[]>([]);
  const list = useRef<FlatList<Row>>(null);
  const level = history.at(-1);

  // At the top, only entries without any parent or category belong; below it, those that list the
  // current id. A store with the ids a and b therefore shows under both, and one with none shows
  // at the top.
  const isOnLevel = (ids: string[] = []) => (level === undefined ? !ids.length : ids.includes(level));
  const rows: Row[] = [
    ...sortByName(categories.filter(({ parents }) => isOnLevel(parents))).map((category) => ({ category })),
    ...sortByName(tenants.filter((tenant) => isOnLevel(tenant.categories?.map(({ id }) => id)))).map((tenant) => ({
      tenant,
    })),
  ];

  // Each step down or back changes the length by one, so the new level starts at its first row
  // instead of at the former offset.
  useEffect(() => {
    list.current?.scrollToOffset({ offset: 0, animated: false });
  }, [history.length]);

  const shownCategory = categories.find(({ id }) => id === level);
  const openCategory = ({ id }: MapCategory) => setHistory((way) => [...way, id]);
  // From [a, b] it goes to [a], then to []; only the next press leaves the sheet through the
  // parent.
  const goBack = () => {
    if (history.length) setHistory(history.slice(0, -1));
    else onBackPress?.();
  };

  return (
    <SdkV4MapBaseSheet
      headerLabel={shownCategory ? shownCategory.name : text('map_screen_categories_label')}
      onBackPress={goBack}
      onClosePress={onClosePress}
      style={style}
    >
      <FlatList
        ref={list}
        data={rows}
        ItemSeparatorComponent={RowRule}
        ListFooterComponent={rows.length ? RowRule : null}
        ListHeaderComponent={rows.length ? RowRule : null}
        keyExtractor={(row) => ('category' in row ? `category-${row.category.id}` : row.tenant.id)}
        renderItem={({ item: row }) =>
          'category' in row ? (
            <SdkV4MapCategoryListItem item={row.category} tenants={tenants} onItemPress={openCategory} />
          ) : (
            <SdkV4MapTenantSheetListItem item={row.tenant} onItemPress={onItemPress} />
          )
        }
        style={styles.list}
      />
    </SdkV4MapBaseSheet>
  );
};

/**
 * The window's width is read once, when the module loads: at 375 the list is 256 high.
 */
const styles = StyleSheet.create({
  list: { height: Dimensions.get('window').width * SHEET_LIST_RATIO },
});
