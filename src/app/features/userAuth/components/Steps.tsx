/*
 * Draws a row of equally wide bars, the first `step` of them green and the others grey, which
 * assistive technology meets as a single progress bar. Step 2 of 4 colours the bars with index 0
 * and 1. At step 0 the row is empty, yet it keeps its label.
 */
import { StyleSheet, View } from 'react-native';

import { Colors } from '@/constants/Colors';
import { ownWords } from '@/constants/ownWords';

interface StepsProps {
  /** Counted from 1. */
  step: number;
  totalSteps: number;
}

/** How far the visitor has come on the way to an account. */
export const Steps = ({ step, totalSteps }: StepsProps) => (
  <View
    accessibilityLabel={ownWords.step(step, totalSteps)}
    accessibilityRole="progressbar"
    accessible
    aria-valuemax={totalSteps}
    aria-valuemin={0}
    aria-valuenow={step}
    style={styles.row}
  >
    {step > 0 &&
      Array.from({ length: Math.max(totalSteps, 0) }, (_, index) => (
        <View
          key={index}
          style={[styles.bar, { backgroundColor: index < step ? Colors.green70 : Colors.gray20 }]}
          testID={index < step ? 'step-active' : 'step'}
        />
      ))}
  </View>
);

const styles = StyleSheet.create({
  row: { flexDirection: 'row', gap: 4 },
  bar: { flex: 1, height: 4 },
});
