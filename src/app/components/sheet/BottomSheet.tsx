import type { ReactNode } from 'react';
import { StyleSheet } from 'react-native';
import type { StyleProp, ViewStyle } from 'react-native';

import { HeaderBar } from '@/components/screen/HeaderBar';
import { BottomModal } from '@/components/sheet/BottomModal';
import { ScreenColors } from '@/constants/Colors';
import { Images } from '@/constants/Images';

interface BottomSheetProps {
  isVisible: boolean;
  title?: string;
  /** Runs on the close icon and on the dimmed backdrop; the sheet stays until `isVisible` turns false. */
  onClosePress?: () => void;
  /** False hides the close icon, and the hardware back button then does nothing. */
  hasIcon?: boolean;
  /** Laid over the column that the sheet stands in: a top margin limits its height. */
  style?: StyleProp<ViewStyle>;
  /** They bring their own background. */
  children?: ReactNode;
}

/** Sheet at the bottom edge under a title row with a close icon. */
export const BottomSheet = ({ isVisible, title, onClosePress, hasIcon, style, children }: BottomSheetProps) => (
  <BottomModal
    isVisible={isVisible}
    onBackdropPress={onClosePress}
    onBackPress={hasIcon === false ? undefined : onClosePress}
    style={style}
  >
    <HeaderBar
      title={title}
      backgroundColor={ScreenColors.main}
      style={styles.header}
      backIcon={Images.icClose}
      hasIcon={hasIcon}
      onBackPress={onClosePress}
    />
    {children}
  </BottomModal>
);

const styles = StyleSheet.create({
  header: {
    paddingTop: 0,
    borderTopLeftRadius: 12,
    borderTopRightRadius: 12,
  },
});
