import { type ReactNode, useRef } from 'react';
import { type FocusEvent, StyleSheet, View, type ViewStyle } from 'react-native';

import { useNavigationEvents } from '@/components/screen/useNavigationEvents';
import { focus } from '@/platform/focus';

/** Who goes on with the keys starts at the top of a new screen, and where they left off on one that comes back. */
export const ScreenFocus = ({ children }: { children: ReactNode }) => {
  const screen = useRef<View>(null);
  const last = useRef<FocusEvent['target']>(undefined);
  useNavigationEvents({ onFocus: () => focus.goOn(screen.current, last.current) });

  return (
    <View
      onFocus={(event) => {
        last.current = event.target;
      }}
      ref={screen}
      role="main"
      style={styles.screen}
    >
      {children}
    </View>
  );
};

const styles = StyleSheet.create({
  screen: { flex: 1, outlineStyle: 'none' } as unknown as ViewStyle,
});
