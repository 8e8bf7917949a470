import { type ReactNode, use, useState } from 'react';
import { Animated, StyleSheet, useWindowDimensions } from 'react-native';
import type { StyleProp, ViewStyle } from 'react-native';
import { SafeAreaInsetsContext } from 'react-native-safe-area-context';

import { DialogBox } from '@/components/overlay/DialogBox';
import { Overlay } from '@/components/overlay/Overlay';
import { AndroidBackHandlerWithoutNavigationListener } from '@/components/screen/AndroidBackHandlerWithoutNavigationListener';
import { IOSKeyboardSpacer } from '@/components/screen/IOSKeyboardSpacer';
import { BaseBottomSheetOverlay } from '@/components/sheet/BaseBottomSheetOverlay';
import { useSlide } from '@/components/sheet/useSlide';

const SLIDE_DURATION = 300;

interface BottomModalProps {
  isVisible: boolean;
  onBackdropPress?: () => void;
  /** The hardware back button never reaches the screen below, also without this action. */
  onBackPress?: () => void;
  /** Laid over the full-width column at the bottom edge that holds the children. */
  style?: StyleProp<ViewStyle>;
  children?: ReactNode;
}

/**
 * Content that slides up over the dimmed window and stands above the keyboard. It exists only while it shows, so each
 * opening starts afresh. Sliding out, it stays as it was: the caller may already have forgotten what it was about.
 */
export const BottomModal = ({ isVisible, onBackdropPress, onBackPress, style, children }: BottomModalProps) => {
  const { height } = useWindowDimensions();
  const { progress, isDrawn } = useSlide(isVisible, SLIDE_DURATION);
  const [shown, setShown] = useState(children);
  const [wasVisible, setWasVisible] = useState(isVisible);
  /** Also tells the content of an opening from that of the one before, which may still be sliding out. */
  const [openings, setOpenings] = useState(0);

  if (isVisible && shown !== children) {
    setShown(children);
  }
  if (isVisible !== wasVisible) {
    setWasVisible(isVisible);
    if (isVisible) setOpenings(openings + 1);
  }

  if (!isDrawn) {
    return null;
  }

  const translateY = progress.interpolate({ inputRange: [0, 1], outputRange: [height, 0] });

  return (
    <Overlay isOpen={isVisible}>
      <AndroidBackHandlerWithoutNavigationListener
        onBackPress={() => {
          onBackPress?.();
          return true;
        }}
      />
      <BaseBottomSheetOverlay anim={progress} onPress={() => onBackdropPress?.()} />
      <Animated.View style={[styles.whole, { transform: [{ translateY }] }]} pointerEvents="box-none">
        <Column key={openings} style={style}>
          {shown}
        </Column>
      </Animated.View>
    </Overlay>
  );
};

/** As high as a sheet can become: from the status bar down to the keyboard. */
const Column = ({ style, children }: Pick<BottomModalProps, 'style' | 'children'>) => {
  const insets = use(SafeAreaInsetsContext);
  return (
    <DialogBox style={[styles.column, { marginTop: insets?.top }, style]} pointerEvents="box-none">
      {children}
      <IOSKeyboardSpacer />
    </DialogBox>
  );
};

const styles = StyleSheet.create({
  whole: { flex: 1 },
  column: { flex: 1, justifyContent: 'flex-end' },
});
