import { use, useSyncExternalStore } from 'react';
import type { ReactNode } from 'react';
import { Platform, StyleSheet, View } from 'react-native';
import { SafeAreaInsetsContext } from 'react-native-safe-area-context';

import { statusBarColor } from '@/components/screen/statusBarColor';
import { softInputMode } from '@/platform/softInputMode';

interface ScreenAreaProps {
  /** What the keyboard covers of the window; screens that ask for it are laid out above. */
  keyboardHeight: number;
  children: ReactNode;
}

/**
 * Where the screens are drawn. Android's window reaches under the status bar, which shows nothing but its signs there:
 * the screens begin below it, and the strip behind it takes the colour that the screen wishes.
 */
export const ScreenArea = ({ keyboardHeight, children }: ScreenAreaProps) => {
  const insets = use(SafeAreaInsetsContext);
  const color = useSyncExternalStore(statusBarColor.subscribe, statusBarColor.get, statusBarColor.get);
  const mode = useSyncExternalStore(softInputMode.subscribe, softInputMode.get, softInputMode.get);

  if (Platform.OS !== 'android' || !insets) {
    return <View style={styles.whole}>{children}</View>;
  }
  return (
    <View
      style={[
        styles.whole,
        { paddingTop: insets.top, paddingBottom: mode === 'resize' ? keyboardHeight : 0, backgroundColor: color },
      ]}
    >
      <SafeAreaInsetsContext value={{ ...insets, top: 0 }}>{children}</SafeAreaInsetsContext>
    </View>
  );
};

const styles = StyleSheet.create({
  whole: { flex: 1 },
});
