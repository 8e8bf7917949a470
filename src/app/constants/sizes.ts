import type { ViewStyle } from 'react-native';

import { Colors } from '@/constants/Colors';

export const defaultActionButtonHeight = 55;

/** Opacity of a pressable element while it is pressed. */
export const defaultActionButtonActiveOpacity = 0.8;

/** Also the side of the header's square buttons and the top offset of content under a floating header. */
export const headerBarHeight = 56;

/** Backdrop of the tutorial dialogs. */
export const defaultTutorialBackgroundColor = Colors.black_90Pct;

/** Covers its parent completely; loading indicators are laid on it. */
export const loadingPlaceholderStyle: ViewStyle = {
  position: 'absolute',
  top: 0,
  right: 0,
  bottom: 0,
  left: 0,
  flex: 1,
  justifyContent: 'center',
  alignItems: 'center',
  backgroundColor: Colors.gray0,
};
