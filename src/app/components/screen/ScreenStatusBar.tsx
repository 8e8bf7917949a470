import { useEffect } from 'react';
import { StatusBar } from 'react-native';
import type { StatusBarStyle } from 'react-native';

import { statusBarColor } from '@/components/screen/statusBarColor';
import { useHasFocus } from '@/components/screen/useHasFocus';
import { ScreenColors } from '@/constants/Colors';

interface ScreenStatusBarProps {
  /** Shown behind the status bar on Android; on iOS the screen itself reaches up there. */
  backgroundColor?: string;
  barStyle?: StatusBarStyle;
}

/** Look of the system's status bar while this screen has the focus. */
export const ScreenStatusBar = ({
  backgroundColor = ScreenColors.main,
  barStyle = 'dark-content',
}: ScreenStatusBarProps) => {
  const hasFocus = useHasFocus();

  useEffect(() => (hasFocus ? statusBarColor.ask(backgroundColor) : undefined), [hasFocus, backgroundColor]);

  return hasFocus && <StatusBar barStyle={barStyle} />;
};
