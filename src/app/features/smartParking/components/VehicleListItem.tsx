/*
 * Draws a tile in one of two forms, depending on whether `vehicle` is given: a lone plus sign, or
 * a yellow band with a car above its name and plate. Both forms share size and frame, so they line
 * up in a grid.
 */
import { type StyleProp, StyleSheet, useWindowDimensions, View, type ViewStyle } from 'react-native';

import { PressArea } from '@/components/buttons/PressArea';
import { AppText } from '@/components/text/AppText';
import { Colors } from '@/constants/Colors';
import { Images } from '@/constants/Images';
import { Shadows } from '@/constants/Shadows';
import { textStyles } from '@/constants/textStyles';
import { useText } from '@/services/useText';
import type { VisitorLicensePlate } from '@/store/smartParking/parkingRecords';

import { CarCircle, PlatePill } from './carParts';

interface VehicleListItemProps {
  /** Without one, the tile adds a car. */
  vehicle?: VisitorLicensePlate;
  /**
   * Gets the car of the tile, or no argument from the tile that adds one.
   */
  onPress: (vehicle?: VisitorLicensePlate) => void;
  style?: StyleProp<ViewStyle>;
}

/** A car of the visitor, or the way to another one. */
export const VehicleListItem = ({ vehicle, onPress, style }: VehicleListItemProps) => {
  const text = useText();
  const { width } = useWindowDimensions();
  // At a width of 390 a tile is 173 by 158, so two take 346 and leave 44 for margins and the gap.
  const size = { width: width / 2 - 22, height: width / 2 - 37 };

  // Placed after the hooks, which have to run in the same order for both forms.
  if (!vehicle) {
    return (
      <PressArea
        accessibilityLabel={text('smart_parking_dashboard_add_vehicle')}
        onPress={() => onPress()}
        style={[styles.tile, styles.centred, size, style]}
      >
        <CarCircle icon={Images.icAdd} isGrey />
      </PressArea>
    );
  }
  return (
    <PressArea onPress={() => onPress(vehicle)} style={[styles.tile, size, style]}>
      <View style={[styles.band, styles.centred]}>
        <CarCircle />
      </View>
      <View style={[styles.texts, styles.centred]}>
        <AppText numberOfLines={1} style={textStyles.subject}>
          {vehicle.name}
        </AppText>
        <PlatePill plate={vehicle.plateNumber} />
      </View>
    </PressArea>
  );
};

/**
 * The band's upper corners use one less, 11, because it lies inside a border 1 wide and should
 * follow its inner curve.
 */
const radius = 12;

const styles = StyleSheet.create({
  tile: {
    borderWidth: 1,
    borderColor: Colors.gray20,
    borderRadius: radius,
    backgroundColor: Colors.white1,
    ...Shadows.dp2,
  },
  centred: { alignItems: 'center', justifyContent: 'center' },
  band: {
    flex: 53,
    borderTopLeftRadius: radius - 1,
    borderTopRightRadius: radius - 1,
    backgroundColor: Colors.yellow50,
  },
  texts: { flex: 47, gap: 4, paddingHorizontal: 8 },
});
