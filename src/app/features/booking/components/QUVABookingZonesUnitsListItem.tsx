/*
 * Draws one row for a unit: its picture and name form a radio-style press area, and a directions
 * button sits beside them when the unit has a `mapId`. The row keeps no choice of its own;
 * `isSelected` comes in from the parent, and a press hands the whole unit back to it. A unit that
 * is not available stays readable but reacts to neither press.
 */
import { memo } from 'react';
import { StyleSheet, View } from 'react-native';

import { IconButton } from '@/components/buttons/IconButton';
import { PressArea } from '@/components/buttons/PressArea';
import { AppImage } from '@/components/image/AppImage';
import { AppText } from '@/components/text/AppText';
import { Colors } from '@/constants/Colors';
import { fonts } from '@/constants/fonts';
import { Images } from '@/constants/Images';
import { textStyles } from '@/constants/textStyles';
import { useText } from '@/services/useText';
import type { QUVAConfigType } from '@/store/config/configTypes';
import type { QUVAUnit } from '@/store/quva/bookingRecords';

import { getServiceKind } from '../services/serviceKinds';
import { useCyclingHubPicture } from './useCyclingHubPicture';
import { useServicePattern } from './useServicePattern';

interface QUVABookingZonesUnitsListItemProps {
  quvaConfigType?: QUVAConfigType;
  item: QUVAUnit;
  isSelected: boolean;
  /**
   * `memo` compares both callbacks by identity, so a parent that passes new functions on each
   * render makes the row render again as well.
   */
  onPress: (unit: QUVAUnit) => void;
  onMapPress: (unit: QUVAUnit) => void;
}

/** A unit that can be booked, or a pale one that is taken, with the way to it on the map. */
export const QUVABookingZonesUnitsListItem = memo(function QUVABookingZonesUnitsListItem({
  quvaConfigType,
  item,
  isSelected,
  onPress,
  onMapPress,
}: QUVABookingZonesUnitsListItemProps) {
  const text = useText();
  const readPattern = useServicePattern();
  const kind = getServiceKind(quvaConfigType);
  // Asked for even when the kind brings its own picture, because hooks must run in the same order
  // on each render.
  const zonePicture = useCyclingHubPicture(item.zone);
  // The kind's own picture goes before the zone's. With neither, the square is drawn empty and the
  // name keeps its place.
  const picture = kind.unitPicture ?? zonePicture;
  const unitName = readPattern(kind.unitName, { unit: item.name });
  // Goes on the name and the map button, not on the square or the frame.
  const fading = { opacity: item.isAvailable ? 1 : 0.25 };

  // The dark frame needs both selection and availability. The map button is barred twice:
  // `pointerEvents` stops touches, and the check inside its `onPress` also holds for a press that
  // does not start as a touch.
  return (
    <View style={[styles.frame, isSelected && item.isAvailable && styles.selectedFrame]}>
      <PressArea
        accessibilityRole="radio"
        aria-checked={isSelected}
        disabled={!item.isAvailable}
        onPress={() => onPress(item)}
        style={styles.unit}
      >
        <View style={[styles.square, isSelected && styles.selectedSquare]}>
          {picture && (
            <AppImage source={picture} style={styles.picture} tintColor={isSelected ? Colors.gray0 : Colors.gray100} />
          )}
        </View>
        <AppText numberOfLines={1} style={[styles.name, isSelected && styles.selectedName, fading]}>
          {unitName}
        </AppText>
      </PressArea>
      {!!item.mapId && (
        <View style={[styles.map, fading]} pointerEvents={item.isAvailable ? 'auto' : 'none'}>
          <IconButton
            accessibilityLabel={`${unitName}: ${text('other_shopping_services_modal_directions_label')}`}
            icon={Images.icDirections}
            onPress={() => item.isAvailable && onMapPress(item)}
            size={24}
            color={Colors.gray100}
          />
        </View>
      )}
    </View>
  );
});

/**
 * `unit` and `name` both take the free width, so the directions button keeps to the right edge and
 * a long name is cut to one line.
 */
const styles = StyleSheet.create({
  frame: {
    flexDirection: 'row',
    alignItems: 'center',
    borderWidth: 1,
    borderColor: Colors.gray20,
    borderRadius: 8,
    backgroundColor: Colors.gray0,
  },
  selectedFrame: { borderColor: Colors.gray100 },
  unit: { flex: 1, flexDirection: 'row', alignItems: 'center', gap: 12, padding: 8 },
  square: {
    width: 48,
    height: 48,
    alignItems: 'center',
    justifyContent: 'center',
    borderRadius: 4,
    backgroundColor: Colors.gray10,
  },
  selectedSquare: { backgroundColor: Colors.gray100 },
  picture: { width: 28, height: 28 },
  name: { ...textStyles.row, flex: 1 },
  selectedName: { ...fonts.lato.bold },
  map: { paddingHorizontal: 16 },
});
