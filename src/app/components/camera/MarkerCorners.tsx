import { StyleSheet, View } from 'react-native';
import type { ColorValue } from 'react-native';

const CORNER_RADIUS = 10;

interface MarkerCornersProps {
  width: number;
  height: number;
  stroke: number;
  color: ColorValue;
  /** How far the lower corners stand below the box. */
  drop?: number;
}

/** The four corner brackets of a camera frame, along the outer edges of the box that holds them. */
export const MarkerCorners = ({ width, height, stroke, color, drop = 0 }: MarkerCornersProps) => {
  const size = { position: 'absolute', width, height, borderColor: color } as const;
  const top = { top: 0, borderTopWidth: stroke };
  const bottom = { bottom: -drop, borderBottomWidth: stroke };
  const left = { left: 0, borderLeftWidth: stroke };
  const right = { right: 0, borderRightWidth: stroke };

  return (
    <View style={StyleSheet.absoluteFill} pointerEvents="none">
      <View style={[size, top, left, { borderTopLeftRadius: CORNER_RADIUS }]} />
      <View style={[size, top, right, { borderTopRightRadius: CORNER_RADIUS }]} />
      <View style={[size, bottom, left, { borderBottomLeftRadius: CORNER_RADIUS }]} />
      <View style={[size, bottom, right, { borderBottomRightRadius: CORNER_RADIUS }]} />
    </View>
  );
};
