import { Platform, StyleSheet } from 'react-native';
import MapView, { Marker } from 'react-native-maps';

import { buildValues } from './buildValues';
import { DrawnMap } from './DrawnMap';

export interface StaticMapProps {
  latitude: number;
  longitude: number;
}

/** Degrees of latitude and longitude in view. */
const span = 0.005;

/** Android's map ends the app when the build carries no key for it. */
const hasMap = Platform.OS === 'ios' || buildValues?.HAS_ANDROID_MAPS === true;

/** A map that fills its parent, with a marker in its middle. It only shows: whoever puts it there decides about presses. */
export const StaticMap = ({ latitude, longitude }: StaticMapProps) => {
  if (!hasMap) return <DrawnMap />;
  return (
    <MapView
      pitchEnabled={false}
      pointerEvents="none"
      region={{ latitude, longitude, latitudeDelta: span, longitudeDelta: span }}
      rotateEnabled={false}
      scrollEnabled={false}
      showsBuildings
      showsIndoors={false}
      showsPointsOfInterests
      showsUserLocation={false}
      style={StyleSheet.absoluteFill}
      toolbarEnabled={false}
      zoomEnabled={false}
    >
      <Marker coordinate={{ latitude, longitude }} />
    </MapView>
  );
};
