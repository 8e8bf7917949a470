import type { ReactNode } from 'react';
import { StyleSheet } from 'react-native';
import { GestureHandlerRootView } from 'react-native-gesture-handler';

/** Everything that recognises gestures has to stand inside it. */
export const GestureRoot = ({ children }: { children: ReactNode }) => (
  <GestureHandlerRootView style={styles.whole}>{children}</GestureHandlerRootView>
);

const styles = StyleSheet.create({
  whole: { flex: 1 },
});
