import { StyleSheet, View } from 'react-native';
import type { ColorValue, StyleProp, ViewStyle } from 'react-native';
import { Path, Svg } from 'react-native-svg';

import { zigZagPath } from '@/components/sheet/zigZagPath';

/** Height that callers give the band. */
export const ZIGZAG_LINES_HEIGHT = 7;

interface ZigZagLinesProps {
  /** Width that the teeth are computed for; a narrower place cuts them off. */
  width: number;
  height: number;
  /** That of the body which the teeth extend. */
  color: ColorValue;
  backgroundColor?: ColorValue;
  /** "top" for an edge above a body; otherwise the teeth point down. */
  position?: string;
  style?: StyleProp<ViewStyle>;
}

/** Gives a body the edge of a torn ticket. */
export const ZigZagLines = ({ width, height, color, backgroundColor, position, style }: ZigZagLinesProps) => (
  <View style={[styles.band, { height, backgroundColor }, position === 'top' && styles.pointingUp, style]}>
    <Svg width={width} height={height}>
      <Path d={zigZagPath(width, height)} fill={color} />
    </Svg>
  </View>
);

const styles = StyleSheet.create({
  band: { overflow: 'hidden' },
  pointingUp: { transform: [{ rotate: '180deg' }] },
});
