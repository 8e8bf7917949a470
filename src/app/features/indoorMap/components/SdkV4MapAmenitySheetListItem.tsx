/*
 * Draws one row of the amenity list, with image, name and positions, and hands its place to the
 * owner on a press.
 */
import { memo } from 'react';
import { StyleSheet } from 'react-native';

import { PressArea } from '@/components/buttons/PressArea';
import { AppText } from '@/components/text/AppText';
import { SIDE_MARGIN } from '@/constants/spacing';
import type { MapFloor, MapLocation } from '@/platform/indoorMap/mapRecords';
import { useText } from '@/services/useText';

import { getSdkV4MapLocationPositions } from '../services/mapLocationInfo';
import { renderSdkV4MapAmenityImage } from './mapLocationImages';
import {
  SDK_V4_MAP_AMENITY_SHEET_LIST_ITEM_HEIGHT,
  sdkV4MapBaseSheetCommonStyles as commonStyles,
} from './mapRowStyles';

interface SdkV4MapAmenitySheetListItemProps {
  item: MapLocation;
  maps: MapFloor[];
  onItemPress: (amenity: MapLocation) => void;
}

/**
 * memo skips the render while item, maps and onItemPress are the same references as before. An
 * owner that passes a new function each time loses that benefit.
 */
export const SdkV4MapAmenitySheetListItem = memo(({ item, maps, onItemPress }: SdkV4MapAmenitySheetListItemProps) => {
  const text = useText();
  return (
    <PressArea onPress={() => onItemPress(item)} style={styles.row}>
      {renderSdkV4MapAmenityImage(item)}
      <AppText numberOfLines={1} ellipsizeMode="tail" style={[commonStyles.itemName, styles.name]}>
        {item.name}
      </AppText>
      <AppText numberOfLines={1} style={commonStyles.itemInfo}>
        {getSdkV4MapLocationPositions(text('map_screen_locations_label'), item, maps)}
      </AppText>
    </PressArea>
  );
});

/**
 * The list computes its offsets from the same constant, so the height must not depend on the
 * content. The name takes the width that is left and is cut at its end, which keeps room for the
 * positions.
 */
const styles = StyleSheet.create({
  row: {
    height: SDK_V4_MAP_AMENITY_SHEET_LIST_ITEM_HEIGHT,
    flexDirection: 'row',
    alignItems: 'center',
    marginHorizontal: SIDE_MARGIN,
  },
  name: { flex: 1, marginHorizontal: 12 },
});
