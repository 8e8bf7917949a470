/*
 * Lays a looping confetti animation behind its children in an area 240 high. The animation comes
 * first, so the children are drawn over it, and it ignores touches so that it cannot catch a
 * press.
 */
import type { ReactNode } from 'react';
import { StyleSheet, View } from 'react-native';

import { LoopingAnimation } from '@/components/animation/LoopingAnimation';
import { Animations } from '@/constants/Animations';

/** Confetti that rain around what is celebrated. */
export const Celebration = ({ children }: { children: ReactNode }) => (
  <View style={styles.area}>
    <View pointerEvents="none" style={StyleSheet.absoluteFill}>
      <LoopingAnimation source={Animations.confetti} style={styles.confetti} />
    </View>
    {children}
  </View>
);

const styles = StyleSheet.create({
  area: { alignItems: 'center', justifyContent: 'center', height: 240 },
  confetti: { width: '100%', height: '100%' },
});
