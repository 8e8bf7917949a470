import { Component, memo, Suspense, useEffect, useState, useSyncExternalStore } from 'react';
import type { ReactNode } from 'react';
import { StyleSheet, View } from 'react-native';

import { OverlayKeyContext, OverlayRegistryContext } from '@/components/overlay/overlayContexts';
import { createOverlayRegistry } from '@/components/overlay/overlayRegistry';
import type { OverlayEntry } from '@/components/overlay/overlayRegistry';
import { ScreenArea } from '@/components/screen/ScreenArea';
import { useCoveredByKeyboard } from '@/components/screen/useCoveredByKeyboard';
import { backButton } from '@/platform/backButton';

interface OverlayHostProps {
  /** The navigator and the hosts of dialogs, modals and notices: everything that may open an overlay. */
  children: ReactNode;
}

/** Draws the app's screens and, above them, every open overlay. */
export const OverlayHost = ({ children }: OverlayHostProps) => {
  const [registry] = useState(createOverlayRegistry);
  const entries = useSyncExternalStore(registry.subscribe, registry.getEntries, registry.getEntries);
  const topWindow = entries.findLastIndex(({ isOpen, level }) => isOpen && level !== 'notice');

  const keyboardHeight = useCoveredByKeyboard();

  useEffect(() => backButton.subscribe(registry.handleBackPress, 'overlay'), [registry]);

  return (
    <OverlayRegistryContext value={registry}>
      <View style={styles.whole}>
        <View style={styles.whole} aria-hidden={topWindow >= 0}>
          <ScreenArea keyboardHeight={keyboardHeight}>{children}</ScreenArea>
        </View>
        {entries.map((entry, index) => (
          <OverlayLayer key={entry.key} entry={entry} isCovered={index < topWindow} keyboardHeight={keyboardHeight} />
        ))}
      </View>
    </OverlayRegistryContext>
  );
};

interface OverlayLayerProps {
  entry: OverlayEntry;
  /** Screen readers pass over what lies under an open overlay. */
  isCovered: boolean;
  keyboardHeight: number;
}

const OverlayLayer = memo(({ entry, isCovered, keyboardHeight }: OverlayLayerProps) => (
  <View
    style={[StyleSheet.absoluteFill, { bottom: keyboardHeight }]}
    pointerEvents={entry.isOpen ? 'box-none' : 'none'}
    aria-hidden={isCovered}
  >
    <OverlayKeyContext value={entry.key}>
      <OverlayErrorBoundary onError={entry.onError}>
        <Suspense>{entry.content}</Suspense>
      </OverlayErrorBoundary>
    </OverlayKeyContext>
  </View>
));

interface OverlayErrorBoundaryProps {
  onError: (error: unknown) => void;
  children: ReactNode;
}

class OverlayErrorBoundary extends Component<OverlayErrorBoundaryProps, { hasFailed: boolean }> {
  static getDerivedStateFromError = () => ({ hasFailed: true });

  state = { hasFailed: false };

  componentDidCatch(error: unknown) {
    this.props.onError(error);
  }

  render() {
    return this.state.hasFailed ? null : this.props.children;
  }
}

const styles = StyleSheet.create({
  whole: { flex: 1 },
});
