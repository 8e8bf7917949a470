/*
 * Lists places by name in a sheet over the map and reports the one that is pressed. The arrow in
 * the header and the hardware back button have separate callbacks, which go on to the base sheet.
 */
import { Dimensions, FlatList, type StyleProp, StyleSheet, type ViewStyle } from 'react-native';

import { measureListItemLayout } from '@/components/list/measureListItemLayout';
import type { MapFloor, MapLocation } from '@/platform/indoorMap/mapRecords';
import { useText } from '@/services/useText';

import { sortByName } from '../services/sortByName';
import { SDK_V4_MAP_AMENITY_SHEET_LIST_ITEM_HEIGHT, SHEET_LIST_RATIO } from './mapRowStyles';
import { RowRule } from './RowRule';
import { SdkV4MapAmenitySheetListItem } from './SdkV4MapAmenitySheetListItem';
import { SdkV4MapBaseSheet } from './SdkV4MapBaseSheet';

interface SdkV4MapAmenitySheetProps {
  style?: StyleProp<ViewStyle>;
  maps: MapFloor[];
  amenities: MapLocation[];
  onItemPress: (amenity: MapLocation) => void;
  onBackPress?: () => void;
  onClosePress?: () => void;
}

/** The services of the centre that have a place on the map. */
export const SdkV4MapAmenitySheet = ({
  style,
  maps,
  amenities,
  onItemPress,
  onBackPress,
  onClosePress,
}: SdkV4MapAmenitySheetProps) => {
  const text = useText();
  // getItemLayout spares the list from measuring its rows, but its numbers must match what is
  // drawn: the fixed row height and the one point of RowRule. The row at index 3 begins three row
  // heights and 3 points down. A row of another height would put the later ones at wrong offsets.
  return (
    <SdkV4MapBaseSheet
      headerLabel={text('map_screen_services_label')}
      onBackPress={onBackPress}
      onClosePress={onClosePress}
      style={style}
    >
      <FlatList
        data={sortByName(amenities)}
        getItemLayout={(_data, index) => measureListItemLayout(SDK_V4_MAP_AMENITY_SHEET_LIST_ITEM_HEIGHT, 1, index)}
        ItemSeparatorComponent={RowRule}
        keyExtractor={({ id }) => id}
        renderItem={({ item }) => <SdkV4MapAmenitySheetListItem item={item} maps={maps} onItemPress={onItemPress} />}
        style={styles.list}
      />
    </SdkV4MapBaseSheet>
  );
};

/**
 * The window's width is read once, when the module loads, so the list keeps its height if the
 * window changes later.
 */
const styles = StyleSheet.create({
  list: { height: Dimensions.get('window').width * SHEET_LIST_RATIO },
});
