import { useState } from 'react';
import { type LayoutChangeEvent, StyleSheet, View } from 'react-native';

import { FINGER_SIZE, type PressReachProps } from '@/components/buttons/pressReachSize';

const getInset = (size: number, gap = FINGER_SIZE) => -Math.min(Math.max(0, (FINGER_SIZE - size) / 2), gap / 2);

/**
 * Takes the touches around a small thing to press, which it is drawn in. A view and not a `hitSlop`: Android finds no
 * slop that reaches out of the parent.
 */
export const PressReach = ({ gapX, gapY }: PressReachProps) => {
  const [size, setSize] = useState({ width: FINGER_SIZE, height: FINGER_SIZE });
  const x = getInset(size.width, gapX);
  const y = getInset(size.height, gapY);

  const measure = ({ nativeEvent: { layout } }: LayoutChangeEvent) => {
    if (layout.width !== size.width || layout.height !== size.height) {
      setSize({ width: layout.width, height: layout.height });
    }
  };

  return (
    <View style={StyleSheet.absoluteFill} onLayout={measure} pointerEvents="box-none">
      {(x < 0 || y < 0) && (
        <View collapsable={false} style={{ position: 'absolute', left: x, right: x, top: y, bottom: y }} />
      )}
    </View>
  );
};
