import type { ReactNode } from 'react';
import { type StyleProp, StyleSheet, View, type ViewStyle } from 'react-native';
import { useSafeAreaInsets } from 'react-native-safe-area-context';

import { ScreenColors } from '@/constants/Colors';

interface PanelContentProps {
  /** Kept free below the content, on top of what the phone itself needs there. */
  bottomSpace?: number;
  style?: StyleProp<ViewStyle>;
  children: ReactNode;
}

/** The body of a panel, with its margins. */
export const PanelContent = ({ bottomSpace = 10, style, children }: PanelContentProps) => {
  const insets = useSafeAreaInsets();
  return <View style={[styles.content, { paddingBottom: insets.bottom + bottomSpace }, style]}>{children}</View>;
};

const styles = StyleSheet.create({
  content: {
    // Two edges that meet between pixels would let the screen behind shine through.
    marginTop: -0.5,
    paddingTop: 8,
    paddingHorizontal: 20,
    backgroundColor: ScreenColors.main,
  },
});
