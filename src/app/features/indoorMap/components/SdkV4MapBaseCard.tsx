/*
 * Frames the content of a card with rounded upper corners, a shadow and a cross in the corner. The
 * cross and the hardware back button lead to the same callback, but the hardware button counts
 * only while the screen has the focus.
 */
import type { ReactNode } from 'react';
import { type StyleProp, StyleSheet, View, type ViewStyle } from 'react-native';

import { AndroidBackHandlerWithoutNavigationListener } from '@/components/screen/AndroidBackHandlerWithoutNavigationListener';
import { HeaderBar } from '@/components/screen/HeaderBar';
import { useHasFocus } from '@/components/screen/useHasFocus';
import { ScreenColors } from '@/constants/Colors';
import { Images } from '@/constants/Images';
import { Shadows } from '@/constants/Shadows';
import { headerBarHeight } from '@/constants/sizes';

import { useFootInset } from './useFootInset';

interface SdkV4MapBaseCardProps {
  style?: StyleProp<ViewStyle>;
  children?: ReactNode;
  /** Closes the card: its cross and the hardware back button. */
  onBackPress?: () => void;
}

/** The frame of the cards that rise from the foot of the map. */
export const SdkV4MapBaseCard = ({ style, children, onBackPress }: SdkV4MapBaseCardProps) => {
  const hasFocus = useHasFocus();
  const footInset = useFootInset();
  // The result tells whether the press was used up. With the focus it is, even if no callback was
  // given; without it, the press is left to other handlers.
  const handleBackPress = () => {
    if (hasFocus) onBackPress?.();
    return hasFocus;
  };

  // The cross comes after the children, so it lies above them. The caller's style follows the foot
  // inset and can replace that padding.
  return (
    <AndroidBackHandlerWithoutNavigationListener onBackPress={handleBackPress}>
      <View style={[styles.card, { paddingBottom: footInset }, style]} testID="map-card">
        {children}
        <View style={styles.corner}>
          <HeaderBar title="" backIcon={Images.icClose} onBackPress={() => onBackPress?.()} style={styles.header} />
        </View>
      </View>
    </AndroidBackHandlerWithoutNavigationListener>
  );
};

/**
 * The header is cut to a square's width, enough for its button, and drops the top padding and the
 * border that it would have as a screen's header.
 */
const styles = StyleSheet.create({
  card: {
    flexShrink: 1,
    borderTopLeftRadius: 12,
    borderTopRightRadius: 12,
    backgroundColor: ScreenColors.main,
    ...Shadows.dp8,
  },
  // The cross stands in the corner, beside what the card holds.
  corner: { position: 'absolute', top: 0, right: 0 },
  header: { width: headerBarHeight, paddingTop: 0, borderBottomWidth: 0 },
});
