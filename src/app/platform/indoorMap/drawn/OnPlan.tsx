import type { ReactNode } from 'react';
import { StyleSheet, View } from 'react-native';

import { planScale } from './FloorDrawing';
import type { Camera } from './mapCamera';
import type { Point } from './venueDocument';

interface OnPlanProps {
  at: Point;
  /** How large and how far turned the plan is seen. */
  view: Pick<Camera, 'scale' | 'turn'>;
  children: ReactNode;
}

/** Something that stands on a point of the plan with its middle, upright and in its own size. */
export const OnPlan = ({ at: [x, y], view: { scale, turn }, children }: OnPlanProps) => (
  <View
    pointerEvents="none"
    style={[
      styles.point,
      {
        left: x * planScale,
        top: y * planScale,
        transform: [{ rotate: `${-turn}rad` }, { scale: planScale / scale }],
      },
    ]}
  >
    {children}
  </View>
);

const styles = StyleSheet.create({
  point: { position: 'absolute', width: 0, height: 0, alignItems: 'center', justifyContent: 'center' },
});
