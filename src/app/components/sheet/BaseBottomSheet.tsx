import type { ReactNode } from 'react';
import { Animated, StyleSheet, View } from 'react-native';

import { HeaderBarButton } from '@/components/screen/HeaderBarButton';
import { BaseBottomSheetOverlay } from '@/components/sheet/BaseBottomSheetOverlay';
import { useSlide } from '@/components/sheet/useSlide';
import { Colors } from '@/constants/Colors';
import { Images } from '@/constants/Images';
import { headerBarHeight } from '@/constants/sizes';
import { unreachable } from '@/platform/unreachable';

const SLIDE_DURATION = 500;

interface BaseBottomSheetProps {
  show: boolean;
  /** Less than the window's height. */
  height: number;
  /** Runs on the close button and on the dimmed backdrop; the sheet stays until `show` turns false. */
  onDismiss: () => void;
  /** Stay mounted while the sheet is closed. */
  children?: ReactNode;
}

/**
 * Sheet of a fixed height over the screen that holds it, for content that is costly to build anew. It belongs to its
 * screen: whatever opens above the screen covers it, and the screen answers the hardware back button.
 */
export const BaseBottomSheet = ({ show, height, onDismiss, children }: BaseBottomSheetProps) => {
  const { progress, isDrawn } = useSlide(show, SLIDE_DURATION);
  const translateY = progress.interpolate({ inputRange: [0, 1], outputRange: [height, 0] });

  return (
    <View style={styles.clip} pointerEvents="box-none">
      {isDrawn && <BaseBottomSheetOverlay anim={progress} onPress={() => onDismiss()} />}
      <Animated.View
        style={[styles.sheet, { height, maxHeight: height, transform: [{ translateY }] }]}
        {...unreachable(!show)}
      >
        <View style={styles.closeRow}>
          <HeaderBarButton icon={Images.icClose} iconSize={14} onPress={onDismiss} testID="sheet-close" />
        </View>
        {children}
      </Animated.View>
    </View>
  );
};

const styles = StyleSheet.create({
  clip: {
    ...StyleSheet.absoluteFill,
    overflow: 'hidden',
  },
  sheet: {
    position: 'absolute',
    right: 0,
    bottom: 0,
    left: 0,
    borderTopLeftRadius: 14,
    borderTopRightRadius: 14,
    backgroundColor: Colors.white1,
  },
  closeRow: {
    height: headerBarHeight,
    flexDirection: 'row',
    justifyContent: 'flex-end',
  },
});
