/*
 * Lays a dimmed layer over the window and centres a box in it, with a close button above whatever
 * the caller passes in. The close button and the hardware back button share one handler, and the
 * frame does not close itself: the caller's handler has to do that. The safe area and the window's
 * height limit the box, and a spacer below it takes up the room of the iOS keyboard.
 */
import type { ReactNode } from 'react';
import { StyleSheet, useWindowDimensions, View } from 'react-native';
import { useSafeAreaInsets } from 'react-native-safe-area-context';

import { DialogBox } from '@/components/overlay/DialogBox';
import { AndroidBackHandlerWithoutNavigationListener } from '@/components/screen/AndroidBackHandlerWithoutNavigationListener';
import { HeaderBarButton } from '@/components/screen/HeaderBarButton';
import { IOSKeyboardSpacer } from '@/components/screen/IOSKeyboardSpacer';
import { Colors, hexToRgbA, ScreenColors } from '@/constants/Colors';
import { Images } from '@/constants/Images';
import { Shadows } from '@/constants/Shadows';
import { headerBarHeight } from '@/constants/sizes';

/**
 * Kept free above and below the box, on top of the safe area.
 */
const WINDOW_GAP = 20;

interface BaseDialogProps {
  /** Runs on the close button and on the hardware back button, which is taken in any case. */
  onClosePress?: () => void;
  children?: ReactNode;
}

/** The frame of most dialogs: a box with a close button over the dimmed window. Long bodies scroll inside it. */
export const BaseDialog = ({ onClosePress, children }: BaseDialogProps) => {
  const insets = useSafeAreaInsets();
  const { height } = useWindowDimensions();
  const top = insets.top + WINDOW_GAP;
  const bottom = insets.bottom + WINDOW_GAP;

  // Returns true even without a handler, so that the press does not go on to the screen behind.
  const handleBackPress = () => {
    onClosePress?.();
    return true;
  };

  // In a window 800 high with insets of 40 and 20, the paddings are 60 and 40 and the box may be
  // at most 700 high.
  return (
    <View style={[styles.overlay, { paddingTop: top, paddingBottom: bottom }]}>
      <AndroidBackHandlerWithoutNavigationListener onBackPress={handleBackPress} />
      <DialogBox style={[styles.box, { maxHeight: height - top - bottom }]}>
        <View style={styles.header}>
          <HeaderBarButton
            icon={Images.icClose}
            iconColor={Colors.gray100}
            iconSize={18}
            onPress={onClosePress}
            testID="dialog-close"
          />
        </View>
        <View style={styles.content}>{children}</View>
      </DialogBox>
      <IOSKeyboardSpacer />
    </View>
  );
};

/**
 * Box and content may both shrink while the header has a fixed height, so when room gets short, as
 * when the keyboard spacer grows, the body gives way and the close button stays whole.
 */
const styles = StyleSheet.create({
  overlay: {
    ...StyleSheet.absoluteFill,
    justifyContent: 'center',
    alignItems: 'stretch',
    backgroundColor: hexToRgbA(Colors.transparent, 0.8),
  },
  box: {
    flexShrink: 1,
    marginHorizontal: 20,
    borderRadius: 8,
    backgroundColor: ScreenColors.main,
    ...Shadows.dp8,
  },
  header: {
    flexDirection: 'row',
    justifyContent: 'flex-end',
    height: headerBarHeight,
  },
  content: {
    flexShrink: 1,
    marginHorizontal: 20,
    marginBottom: 30,
  },
});
