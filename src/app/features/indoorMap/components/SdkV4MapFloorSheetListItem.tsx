/*
 * Renders one floor as a pressable row with its name, a check mark if it is selected, and a dashed
 * rule along its foot.
 */
import { memo } from 'react';
import { StyleSheet, useWindowDimensions, View } from 'react-native';

import { PressArea } from '@/components/buttons/PressArea';
import { AppImage } from '@/components/image/AppImage';
import { AppText } from '@/components/text/AppText';
import { Colors, ScreenColors } from '@/constants/Colors';
import { fonts } from '@/constants/fonts';
import { Images } from '@/constants/Images';
import type { MapFloor } from '@/platform/indoorMap/mapRecords';

import { DashedRule } from './DashedRule';
import { SDK_V4_MAP_FLOOR_SHEET_LIST_ITEM_HEIGHT } from './mapRowStyles';

interface SdkV4MapFloorSheetListItemProps {
  item: MapFloor;
  /**
   * Comes as a finished boolean and not as the selected floor, so with `memo` a new choice need
   * not render rows whose flag stays the same. It also sets `aria-selected`, which tells screen
   * readers what the check mark shows.
   */
  isSelected: boolean;
  onPress: (floor: MapFloor) => void;
}

export const SdkV4MapFloorSheetListItem = memo(({ item, isSelected, onPress }: SdkV4MapFloorSheetListItemProps) => {
  // Gives the rule the full width of the window. The hook renders the row again on a resize even
  // if its props are unchanged.
  const { width } = useWindowDimensions();
  return (
    <PressArea aria-selected={isSelected} onPress={() => onPress(item)} style={styles.row}>
      <View style={styles.content}>
        <AppText numberOfLines={1} ellipsizeMode="tail" style={styles.name}>
          {item.name}
        </AppText>
        {isSelected && <AppImage source={Images.icCheck} style={styles.check} tintColor={Colors.green70} />}
      </View>
      <DashedRule color={Colors.gray20} length={width} />
    </PressArea>
  );
});

/**
 * The row must keep exactly this height: the floor sheet gives the same constant to
 * `getItemLayout`, and the list would otherwise scroll to wrong offsets.
 */
const styles = StyleSheet.create({
  row: { height: SDK_V4_MAP_FLOOR_SHEET_LIST_ITEM_HEIGHT, backgroundColor: ScreenColors.main },
  content: { flex: 1, flexDirection: 'row', alignItems: 'center', paddingHorizontal: 36 },
  name: { ...fonts.lato.regular, flex: 1, fontSize: 16, lineHeight: 24, color: Colors.gray90 },
  check: { width: 20, height: 20 },
});
