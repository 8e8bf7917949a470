/*
 * Lays up to two equally wide pills over the map, the stores at the start and the floor at the
 * end. The chosen floor lives with the caller: this component shows its name and reports presses,
 * nothing more.
 */
import { Dimensions, type StyleProp, StyleSheet, View, type ViewStyle } from 'react-native';

import { PressArea } from '@/components/buttons/PressArea';
import { AppImage } from '@/components/image/AppImage';
import { AppText } from '@/components/text/AppText';
import { Colors } from '@/constants/Colors';
import { fonts } from '@/constants/fonts';
import { Images } from '@/constants/Images';
import type { MapFloor } from '@/platform/indoorMap/mapRecords';
import { useText } from '@/services/useText';

interface SdkV4MapFloorSelectionButtonProps {
  /** Of both pills. */
  style?: StyleProp<ViewStyle>;
  /**
   * Without a floor the pill shows a dash. Because of `??`, a name that is an empty string would
   * be shown as it is.
   */
  selectedMap?: MapFloor;
  onPress?: () => void;
  /** Without it only the floor's pill shows. */
  onStoresPress?: () => void;
}

/** The pills over the map: one leads to the list of stores, one names the floor and changes it. */
export const SdkV4MapFloorSelectionButton = ({
  style,
  selectedMap,
  onPress,
  onStoresPress,
}: SdkV4MapFloorSelectionButtonProps) => {
  // On the row below, `box-none` lets touches between the pills reach the map, while the pills
  // still take their own.
  const text = useText();
  return (
    <View style={[styles.row, !onStoresPress && styles.atEnd]} pointerEvents="box-none">
      {onStoresPress && (
        <PressArea onPress={onStoresPress} style={[styles.pill, style]}>
          <AppImage source={Images.icStore} style={styles.storeIcon} tintColor={Colors.white1} />
          <AppText numberOfLines={1} ellipsizeMode="tail" style={styles.label}>
            {text('stores_list_screen_header_label')}
          </AppText>
        </PressArea>
      )}
      <PressArea onPress={onPress} style={[styles.pill, style]}>
        <AppText numberOfLines={1} ellipsizeMode="tail" style={styles.label}>
          {selectedMap?.name ?? '-'}
        </AppText>
        <AppImage source={Images.icArrowDown} style={styles.arrow} tintColor={Colors.white1} />
      </PressArea>
    </View>
  );
};

/**
 * Two pills together leave 62 of the window's width free: a width of 390 gives (390 - 62) / 2 =
 * 164 for each. It is worked out once, when the module loads, and both pills share it.
 */
const pillWidth = (Dimensions.get('window').width - 62) / 2;

/**
 * `atEnd` is needed when the floor's pill stands alone: `space-between` puts a single child at the
 * start, so the pill would jump to the other side. The label may shrink, so a long floor name is
 * cut before it pushes the arrow out.
 */
const styles = StyleSheet.create({
  row: { flexDirection: 'row', justifyContent: 'space-between' },
  atEnd: { justifyContent: 'flex-end' },
  pill: {
    width: pillWidth,
    flexDirection: 'row',
    alignItems: 'center',
    justifyContent: 'center',
    gap: 8,
    paddingVertical: 10,
    paddingHorizontal: 14,
    borderRadius: 58,
    backgroundColor: Colors.gray100,
  },
  storeIcon: { width: 20, height: 20 },
  arrow: { width: 12, height: 12 },
  label: { ...fonts.lato.semiBold, fontSize: 14, lineHeight: 20, color: Colors.gray0, flexShrink: 1 },
});
