import { Component, memo, Suspense, useEffect, useRef, useState, useSyncExternalStore } from 'react';
import type { ReactNode } from 'react';
import { Platform, StyleSheet, View } from 'react-native';

import { createHeadings, HeadingsContext } from '@/components/overlay/headings';
import { OverlayKeyContext, OverlayRegistryContext } from '@/components/overlay/overlayContexts';
import { createOverlayRegistry } from '@/components/overlay/overlayRegistry';
import type { OverlayEntry } from '@/components/overlay/overlayRegistry';
import { useOverlayKeys } from '@/components/overlay/useOverlayKeys';
import { ScreenArea } from '@/components/screen/ScreenArea';
import { useCoveredByKeyboard } from '@/components/screen/useCoveredByKeyboard';
import { backButton } from '@/platform/backButton';
import { focus } from '@/platform/focus';
import { unreachable } from '@/platform/unreachable';

interface OverlayHostProps {
  /** The navigator and the hosts of dialogs, modals and notices: everything that may open an overlay. */
  children: ReactNode;
}

/**
 * Draws the app's screens and, above them, every open overlay. What lies under an open sheet, panel or dialog is out of
 * reach, and the focus is in what was opened last.
 */
export const OverlayHost = ({ children }: OverlayHostProps) => {
  const [registry] = useState(createOverlayRegistry);
  const entries = useSyncExternalStore(registry.subscribe, registry.getEntries, registry.getEntries);
  const topWindow = entries.findLastIndex(({ isOpen, level }) => isOpen && level === 'window');
  const hasWindow = topWindow >= 0;
  const isLoading = entries.some(({ isOpen, level }) => isOpen && level === 'loading');
  // The browser would take the focus away from what it cannot reach; there the loading overlay stops the keys instead.
  const isHeldByLoading = isLoading && Platform.OS !== 'web';
  const screens = useRef<View>(null);

  const keyboardHeight = useCoveredByKeyboard();

  useEffect(() => backButton.subscribe(registry.handleBackPress, 'overlay'), [registry]);
  useOverlayKeys({ hasWindow, isLoading });
  useEffect(() => {
    if (!hasWindow) focus.comeBack(screens.current);
  }, [hasWindow]);

  return (
    <OverlayRegistryContext value={registry}>
      <View style={styles.whole}>
        {/* A view that came into being with an overlay would take the screens off the phone's window and put them back. */}
        <View ref={screens} collapsable={false} style={styles.whole} {...unreachable(hasWindow || isHeldByLoading)}>
          <ScreenArea keyboardHeight={keyboardHeight}>{children}</ScreenArea>
        </View>
        {entries.map((entry, index) => (
          <OverlayLayer
            key={entry.key}
            entry={entry}
            isCovered={index < topWindow || (isHeldByLoading && entry.level !== 'loading')}
            isTopWindow={index === topWindow}
            keyboardHeight={keyboardHeight}
          />
        ))}
      </View>
    </OverlayRegistryContext>
  );
};

interface OverlayLayerProps {
  entry: OverlayEntry;
  isCovered: boolean;
  isTopWindow: boolean;
  keyboardHeight: number;
}

const OverlayLayer = memo(({ entry, isCovered, isTopWindow, keyboardHeight }: OverlayLayerProps) => {
  const layer = useRef<View>(null);
  const enteredOpening = useRef<number>(undefined);
  const [headings] = useState(createHeadings);

  useEffect(() => {
    // The screen that covers it has taken the focus away for good.
    if (entry.isAway) enteredOpening.current = undefined;
    if (!isTopWindow) return;
    if (enteredOpening.current === entry.opening) {
      focus.comeBack(layer.current);
    } else {
      enteredOpening.current = entry.opening;
      focus.enter(layer.current, headings.getTitle()?.text?.current);
    }
  }, [headings, isTopWindow, entry.opening, entry.isAway]);

  return (
    <View
      ref={layer}
      collapsable={false}
      style={[StyleSheet.absoluteFill, { bottom: keyboardHeight }, entry.isAway && styles.away]}
      pointerEvents={entry.isOpen ? 'box-none' : 'none'}
      {...unreachable(isCovered || !entry.isOpen)}
    >
      <OverlayKeyContext value={entry.key}>
        <OverlayErrorBoundary onError={entry.onError}>
          <HeadingsContext value={headings}>
            <Suspense>{entry.content}</Suspense>
          </HeadingsContext>
        </OverlayErrorBoundary>
      </OverlayKeyContext>
    </View>
  );
});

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
  away: { display: 'none' },
});
