/*
 * Draws one store as a pressable row with its picture, name and opening state, and hands the whole
 * record back when pressed. The time and the texts come from hooks inside the row, so the parent
 * passes only the store and the handler.
 */
import { memo } from 'react';
import { StyleSheet, View } from 'react-native';

import { PressArea } from '@/components/buttons/PressArea';
import { AppText } from '@/components/text/AppText';
import { SIDE_MARGIN } from '@/constants/spacing';
import type { MapLocation } from '@/platform/indoorMap/mapRecords';
import { useNow } from '@/services/useNow';
import { useText } from '@/services/useText';

import { getSdkV4MapTenantOpeningHoursInfo } from '../services/mapLocationInfo';
import { renderSdkV4MapTenantImage } from './mapLocationImages';
import {
  SDK_V4_MAP_AMENITY_SHEET_LIST_ITEM_HEIGHT,
  sdkV4MapBaseSheetCommonStyles as commonStyles,
} from './mapRowStyles';

interface SdkV4MapTenantSheetListItemProps {
  item: MapLocation;
  onItemPress: (tenant: MapLocation) => void;
}

/**
 * The memo skips a render only while both props keep their identity; a handler made anew by the
 * parent draws the row again.
 */
export const SdkV4MapTenantSheetListItem = memo(({ item, onItemPress }: SdkV4MapTenantSheetListItemProps) => {
  const text = useText();
  const now = useNow();
  return (
    <PressArea onPress={() => onItemPress(item)} style={styles.row}>
      {renderSdkV4MapTenantImage(item)}
      <View style={styles.texts}>
        <AppText numberOfLines={1} ellipsizeMode="tail" style={[commonStyles.itemName, styles.name]}>
          {item.name}
        </AppText>
        <AppText numberOfLines={1} ellipsizeMode="tail" style={commonStyles.itemInfo}>
          {getSdkV4MapTenantOpeningHoursInfo(text('map_screen_open_label'), text('map_screen_closed_label'), item, now)}
        </AppText>
      </View>
    </PressArea>
  );
});

/**
 * A height of 68 around the picture of 56 leaves 6 above and below it.
 */
const styles = StyleSheet.create({
  row: {
    height: SDK_V4_MAP_AMENITY_SHEET_LIST_ITEM_HEIGHT,
    flexDirection: 'row',
    alignItems: 'center',
    marginHorizontal: SIDE_MARGIN,
  },
  texts: { flex: 1, marginLeft: 14 },
  name: { marginBottom: 8 },
});
