import type { ReactNode } from 'react';
import { StyleSheet, TouchableOpacity, useWindowDimensions, View } from 'react-native';
import { useSafeAreaInsets } from 'react-native-safe-area-context';

import { AppImage } from '@/components/image/AppImage';
import { AndroidBackHandlerWithoutNavigationListener } from '@/components/screen/AndroidBackHandlerWithoutNavigationListener';
import { Colors, hexToRgbA, ScreenColors } from '@/constants/Colors';
import { Images } from '@/constants/Images';
import { Shadows } from '@/constants/Shadows';
import { defaultActionButtonActiveOpacity, headerBarHeight } from '@/constants/sizes';

import { IOSKeyboardSpacer } from './IOSKeyboardSpacer';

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

  const handleBackPress = () => {
    onClosePress?.();
    return true;
  };

  return (
    <View style={[styles.overlay, { paddingTop: top, paddingBottom: bottom }]}>
      <AndroidBackHandlerWithoutNavigationListener onBackPress={handleBackPress} />
      <View style={[styles.box, { maxHeight: height - top - bottom }]} role="dialog" aria-modal accessibilityViewIsModal>
        <View style={styles.header}>
          <TouchableOpacity
            style={styles.closeButton}
            activeOpacity={defaultActionButtonActiveOpacity}
            onPress={() => onClosePress?.()}
            accessibilityRole="button"
            testID="dialog-close"
          >
            <AppImage source={Images.icClose} style={styles.closeIcon} tintColor={Colors.gray100} />
          </TouchableOpacity>
        </View>
        <View style={styles.content}>{children}</View>
      </View>
      <IOSKeyboardSpacer />
    </View>
  );
};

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
  closeButton: {
    width: headerBarHeight,
    height: headerBarHeight,
    justifyContent: 'center',
    alignItems: 'center',
  },
  closeIcon: {
    width: 18,
    height: 18,
  },
  content: {
    flexShrink: 1,
    marginHorizontal: 20,
    marginBottom: 30,
  },
});
