import { type ReactNode, useEffect, useLayoutEffect, useRef, useState } from 'react';
import { Animated, StyleSheet, View } from 'react-native';

import { DialogBox } from '@/components/overlay/DialogBox';
import { createHeadings, HeadingsContext } from '@/components/overlay/headings';
import { HeaderBarButton } from '@/components/screen/HeaderBarButton';
import { BaseBottomSheetOverlay } from '@/components/sheet/BaseBottomSheetOverlay';
import { useSlide } from '@/components/sheet/useSlide';
import { Colors } from '@/constants/Colors';
import { Images } from '@/constants/Images';
import { headerBarHeight } from '@/constants/sizes';
import { focus } from '@/platform/focus';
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
 * screen: whatever opens above the screen covers it, and the screen answers the hardware back button. The screen also
 * makes `unreachable` what the sheet covers; what shows beside it stays in reach.
 */
export const BaseBottomSheet = ({ show, height, onDismiss, children }: BaseBottomSheetProps) => {
  const { progress, isDrawn } = useSlide(show, SLIDE_DURATION);
  const sheet = useRef<View>(null);
  const [headings] = useState(createHeadings);
  const translateY = progress.interpolate({ inputRange: [0, 1], outputRange: [height, 0] });

  useLayoutEffect(() => {
    if (show) focus.leave();
  }, [show]);
  useEffect(() => {
    if (!show) return undefined;
    focus.enter(sheet.current, headings.getTitle()?.text?.current);
    return () => focus.comeBack();
  }, [show, headings]);

  return (
    <View style={styles.clip} pointerEvents="box-none">
      {isDrawn && <BaseBottomSheetOverlay anim={progress} onPress={() => onDismiss()} />}
      <Animated.View
        style={[styles.sheet, { height, maxHeight: height, transform: [{ translateY }] }]}
        {...unreachable(!show)}
      >
        <HeadingsContext value={headings}>
          <DialogBox accessibilityViewIsModal={false} aria-modal={false} ref={sheet} style={styles.content}>
            <View style={styles.closeRow}>
              <HeaderBarButton icon={Images.icClose} iconSize={14} onPress={onDismiss} testID="sheet-close" />
            </View>
            {children}
          </DialogBox>
        </HeadingsContext>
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
  content: { flex: 1 },
  closeRow: {
    height: headerBarHeight,
    flexDirection: 'row',
    justifyContent: 'flex-end',
  },
});
