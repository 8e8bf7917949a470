import { type StyleProp, StyleSheet, useWindowDimensions, View, type ViewStyle } from 'react-native';

import { PressArea } from '@/components/buttons/PressArea';
import { AppImage } from '@/components/image/AppImage';
import { AppText } from '@/components/text/AppText';
import { Colors } from '@/constants/Colors';
import { Images } from '@/constants/Images';
import { Shadows } from '@/constants/Shadows';
import { textStyles } from '@/constants/textStyles';
import { useText } from '@/services/useText';
import type { VisitorLicensePlate } from '@/store/smartParking/parkingRecords';

interface VehicleListItemProps {
  /** Without one, the tile adds a car. */
  vehicle?: VisitorLicensePlate;
  onPress: (vehicle?: VisitorLicensePlate) => void;
  style?: StyleProp<ViewStyle>;
}

/** A car of the visitor, or the way to another one. */
export const VehicleListItem = ({ vehicle, onPress, style }: VehicleListItemProps) => {
  const text = useText();
  const { width } = useWindowDimensions();
  const size = { width: width / 2 - 22, height: width / 2 - 37 };

  if (!vehicle) {
    return (
      <PressArea
        accessibilityLabel={text('smart_parking_dashboard_add_vehicle')}
        onPress={() => onPress()}
        style={[styles.tile, styles.centred, size, style]}
      >
        <View style={[styles.circle, styles.greyCircle]}>
          <AppImage source={Images.icAdd} style={styles.icon} tintColor={Colors.gray100} />
        </View>
      </PressArea>
    );
  }
  return (
    <PressArea onPress={() => onPress(vehicle)} style={[styles.tile, size, style]}>
      <View style={[styles.band, styles.centred]}>
        <View style={styles.circle}>
          <AppImage source={Images.icCar} style={styles.icon} tintColor={Colors.gray100} />
        </View>
      </View>
      <View style={[styles.texts, styles.centred]}>
        <AppText numberOfLines={1} style={textStyles.subject}>
          {vehicle.name}
        </AppText>
        <AppText numberOfLines={1} style={styles.plate}>
          {vehicle.plateNumber}
        </AppText>
      </View>
    </PressArea>
  );
};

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
  circle: {
    width: 52,
    height: 52,
    alignItems: 'center',
    justifyContent: 'center',
    borderRadius: 26,
    backgroundColor: Colors.white1,
  },
  greyCircle: { backgroundColor: Colors.gray10 },
  icon: { width: 28, height: 28 },
  texts: { flex: 47, gap: 4, paddingHorizontal: 8 },
  plate: {
    ...textStyles.name,
    paddingHorizontal: 12,
    paddingVertical: 2,
    borderRadius: 12,
    overflow: 'hidden',
    backgroundColor: Colors.gray100,
    color: Colors.gray0,
    textTransform: 'uppercase',
  },
});
