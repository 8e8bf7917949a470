/*
 * Shows the floors in a sheet, marks the selected one and passes a press on a row to the caller.
 * The selection is not kept here, so the mark moves only when a new `selectedMap` comes in.
 */
import { FlatList, type StyleProp, StyleSheet, useWindowDimensions, type ViewStyle } from 'react-native';

import { measureListItemLayout } from '@/components/list/measureListItemLayout';
import { ScreenColors } from '@/constants/Colors';
import type { MapFloor } from '@/platform/indoorMap/mapRecords';
import { useText } from '@/services/useText';

import { SDK_V4_MAP_FLOOR_SHEET_LIST_ITEM_HEIGHT, SHEET_LIST_RATIO } from './mapRowStyles';
import { SdkV4MapBaseSheet } from './SdkV4MapBaseSheet';
import { SdkV4MapFloorSheetListItem } from './SdkV4MapFloorSheetListItem';

interface SdkV4MapFloorSheetProps {
  style?: StyleProp<ViewStyle>;
  /**
   * May come in any order. A copy is sorted, because `sort` works in place and would reorder the
   * caller's array; elevations 0, 2 and -1 come out as 2, 0, -1.
   */
  maps: MapFloor[];
  /**
   * Compared by id, so another object for the same floor still marks its row. As `extraData` it
   * tells the list that the rows depend on more than `data`.
   */
  selectedMap?: MapFloor;
  onItemPress: (floor: MapFloor) => void;
  onBackPress?: () => void;
  onClosePress?: () => void;
}

/** The floors from the top of the building down. */
export const SdkV4MapFloorSheet = ({
  style,
  maps,
  selectedMap,
  onItemPress,
  onBackPress,
  onClosePress,
}: SdkV4MapFloorSheetProps) => {
  const text = useText();
  // The list's height is this width times `SHEET_LIST_RATIO`, so it follows the window when that
  // changes.
  const { width } = useWindowDimensions();
  return (
    <SdkV4MapBaseSheet
      headerLabel={text('map_screen_select_floor_label')}
      onBackPress={onBackPress}
      onClosePress={onClosePress}
      style={style}
    >
      <FlatList
        contentContainerStyle={styles.rows}
        data={[...maps].sort((one, other) => other.elevation - one.elevation)}
        extraData={selectedMap}
        getItemLayout={(_data, index) => measureListItemLayout(SDK_V4_MAP_FLOOR_SHEET_LIST_ITEM_HEIGHT, 0, index)}
        keyExtractor={({ id }) => id}
        renderItem={({ item }) => (
          <SdkV4MapFloorSheetListItem item={item} isSelected={item.id === selectedMap?.id} onPress={onItemPress} />
        )}
        style={[styles.list, { height: width * SHEET_LIST_RATIO }]}
      />
    </SdkV4MapBaseSheet>
  );
};

const styles = StyleSheet.create({
  list: { backgroundColor: ScreenColors.main },
  rows: { paddingVertical: 11 },
});
