/*
 * Lays out a tile for each car in a wrapping grid, ends it with a tile without a car, and passes
 * presses on to the caller.
 */
import { StyleSheet, View } from 'react-native';

import type { VisitorLicensePlate } from '@/store/smartParking/parkingRecords';

import { VehicleListItem } from './VehicleListItem';

interface VehicleListProps {
  /**
   * Undefined draws nothing at all, not even the tile for adding; an empty list draws that tile
   * alone.
   */
  data?: VisitorLicensePlate[];
  onAddVehiclePress: () => void;
  onVehiclePress: (vehicle: VisitorLicensePlate) => void;
}

/** The visitor's cars two by two, and the way to another one behind them. */
export const VehicleList = ({ data, onAddVehiclePress, onVehiclePress }: VehicleListProps) =>
  data && (
    <View style={styles.grid}>
      {data.map((vehicle, index) => (
        <VehicleListItem key={String(index)} onPress={() => onVehiclePress(vehicle)} vehicle={vehicle} />
      ))}
      <VehicleListItem onPress={onAddVehiclePress} />
    </View>
  );

const styles = StyleSheet.create({
  grid: { flexDirection: 'row', flexWrap: 'wrap', justifyContent: 'space-between', rowGap: 12 },
});
