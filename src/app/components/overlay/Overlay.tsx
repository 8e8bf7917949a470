import {
  NavigationContainerRefContext,
  NavigationContext,
  NavigationHelpersContext,
  NavigationRouteContext,
  ThemeContext,
} from '@react-navigation/native';
import { useContext, useId, useLayoutEffect, useState } from 'react';
import type { ReactNode } from 'react';
import { StyleSheet, View } from 'react-native';

import {
  OverlayAwayContext,
  OverlayOpeningContext,
  OverlayRegistryContext,
} from '@/components/overlay/overlayContexts';
import type { OverlayLevel } from '@/components/overlay/overlayRegistry';
import { useNavigationEvents } from '@/components/screen/useNavigationEvents';
import { focus } from '@/platform/focus';

interface OverlayProps {
  /** Drawn over the whole window; it brings its own backdrop and lets touches through where it draws nothing. */
  children: ReactNode;
  /** False while a closing animation runs: the content stays, but takes neither touches nor the back button. */
  isOpen?: boolean;
  /** "notice" lies under all other overlays and "loading" above them. */
  level?: OverlayLevel;
}

/**
 * Draws its children above the navigator for as long as it is mounted, and out of sight while another screen covers the
 * one that they were written in, as when a link opens it. They see the navigation of their screen. Inside them,
 * `AndroidBackHandlerWithoutNavigationListener` takes the hardware back button.
 */
export const Overlay = ({ children, isOpen: isWanted = true, level = 'window' }: OverlayProps) => {
  const registry = useContext(OverlayRegistryContext);
  const opening = useContext(OverlayOpeningContext);
  const key = useId();
  const [failure, setFailure] = useState<{ error: unknown }>();

  const container = useContext(NavigationContainerRefContext);
  const helpers = useContext(NavigationHelpersContext);
  const navigation = useContext(NavigationContext);
  const route = useContext(NavigationRouteContext);
  const theme = useContext(ThemeContext);

  const [isCovered, setIsCovered] = useState(() => navigation?.isFocused() === false);
  useNavigationEvents({ onFocus: () => setIsCovered(false), onBlur: () => setIsCovered(true) });
  const isAway = useContext(OverlayAwayContext) || isCovered;
  const isOpen = isWanted && !isAway;

  useLayoutEffect(() => {
    // Before the content is drawn, which may give the focus to a field of its own.
    if (isOpen && level === 'window') {
      focus.leave();
    }
  }, [isOpen, level, opening]);

  useLayoutEffect(() => {
    const content = (
      <NavigationContainerRefContext value={container}>
        <NavigationHelpersContext value={helpers}>
          <ThemeContext value={theme}>
            <NavigationRouteContext value={route}>
              <NavigationContext value={navigation}>{children}</NavigationContext>
            </NavigationRouteContext>
          </ThemeContext>
        </NavigationHelpersContext>
      </NavigationContainerRefContext>
    );
    registry?.put({ key, content, isOpen, isAway, level, opening, onError: (error) => setFailure({ error }) });
  }, [registry, key, isOpen, isAway, level, opening, children, container, helpers, navigation, route, theme]);

  useLayoutEffect(() => () => registry?.remove(key), [registry, key]);

  // What fails in an overlay is the concern of the screen that opened it, not of the whole app.
  if (failure) {
    throw failure.error;
  }

  // A piece that is drawn by itself, without the app around it, still shows.
  return registry ? null : (
    <View style={StyleSheet.absoluteFill} pointerEvents={isOpen ? 'box-none' : 'none'}>
      {children}
    </View>
  );
};
