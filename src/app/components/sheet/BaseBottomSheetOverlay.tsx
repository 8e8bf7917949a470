/*
 * Draws a black layer whose opacity follows the sheet's progress up to 0.5, so at progress 0.5 it
 * is 0.25, and passes taps on.
 */
import { useId } from 'react';
import { Animated, Pressable, StyleSheet } from 'react-native';

import { isStrayTap } from '@/components/buttons/strayTap';
import { Colors } from '@/constants/Colors';

interface BaseBottomSheetOverlayProps {
  /** Progress of the sheet: 0 closed, 1 open. */
  anim: Animated.Value;
  onPress: () => void;
}

/** Dims what lies under an open sheet. */
export const BaseBottomSheetOverlay = ({ anim, onPress }: BaseBottomSheetOverlayProps) => {
  const id = useId();

  return (
    <Animated.View
      style={[
        StyleSheet.absoluteFill,
        styles.backdrop,
        { opacity: anim.interpolate({ inputRange: [0, 1], outputRange: [0, 0.5] }) },
      ]}
    >
      <Pressable
        accessible={false}
        onPress={(event) => {
          // The tap that opened the sheet may be the first of two, and the second then lands here;
          // it must not close the sheet.
          if (!isStrayTap(id, event)) onPress();
        }}
        style={styles.touchArea}
        tabIndex={-1}
        testID="sheet-backdrop"
      />
    </Animated.View>
  );
};

const styles = StyleSheet.create({
  backdrop: { backgroundColor: Colors.black },
  touchArea: { flex: 1 },
});
