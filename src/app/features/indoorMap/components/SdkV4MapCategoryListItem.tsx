/*
 * Renders one row of the category list: the name, and below it a line built from the number of
 * matching tenants. The number is not stored but counted from `tenants` at each render, and a
 * press hands the whole category back to the caller.
 */
import { memo } from 'react';
import { StyleSheet } from 'react-native';

import { PressArea } from '@/components/buttons/PressArea';
import { AppText } from '@/components/text/AppText';
import { SIDE_MARGIN } from '@/constants/spacing';
import type { MapCategory, MapLocation } from '@/platform/indoorMap/mapRecords';
import { useText } from '@/services/useText';

import { getSdkV4MapLocationPositionsInfo } from '../services/mapLocationInfo';
import {
  SDK_V4_MAP_AMENITY_SHEET_LIST_ITEM_HEIGHT,
  sdkV4MapBaseSheetCommonStyles as commonStyles,
} from './mapRowStyles';

interface SdkV4MapCategoryListItemProps {
  item: MapCategory;
  /**
   * `memo` compares by reference, so a new array makes the row render and count again.
   */
  tenants: MapLocation[];
  onItemPress: (category: MapCategory) => void;
}

/** A category with the number of stores that stand under it themselves. */
export const SdkV4MapCategoryListItem = memo(({ item, tenants, onItemPress }: SdkV4MapCategoryListItemProps) => {
  const text = useText();
  // Only the tenant's own category ids are compared. For tenants under [a], [a, b] and no
  // categories at all, category a gives 2: the missing list yields undefined, which the filter
  // drops.
  const count = tenants.filter(({ categories }) => categories?.some(({ id }) => id === item.id)).length;
  return (
    <PressArea onPress={() => onItemPress(item)} style={styles.row}>
      <AppText numberOfLines={1} ellipsizeMode="tail" style={[commonStyles.itemName, styles.name]}>
        {item.name}
      </AppText>
      <AppText numberOfLines={1} ellipsizeMode="tail" style={commonStyles.itemInfo}>
        {getSdkV4MapLocationPositionsInfo(text('map_screen_locations_label'), count)}
      </AppText>
    </PressArea>
  );
});

const styles = StyleSheet.create({
  row: {
    height: SDK_V4_MAP_AMENITY_SHEET_LIST_ITEM_HEIGHT,
    justifyContent: 'center',
    marginHorizontal: SIDE_MARGIN,
  },
  name: { marginBottom: 8 },
});
