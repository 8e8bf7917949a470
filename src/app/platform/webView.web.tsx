import { useEffect, useEffectEvent, useImperativeHandle, useRef, useState, type SyntheticEvent } from 'react';
import { ActivityIndicator, StyleSheet, View } from 'react-native';
import type { WebViewNavigation } from 'react-native-webview';

import type { PlatformWebViewProps } from '@/platform/webViewTypes';

/** Gives a page the way back to the app that it has on a phone. */
const bridgeScript =
  "window.ReactNativeWebView = { postMessage: (data) => window.parent.postMessage(String(data), '*') };";

/** The frame's document; none for a page of another origin, which the browser keeps closed. */
const getDocument = (frame: HTMLIFrameElement | null): Document | null => {
  try {
    return frame?.contentDocument ?? null;
  } catch {
    return null;
  }
};

const runScript = (page: Document | null, script: string) => {
  const element = page?.createElement('script');
  if (page && element) {
    element.textContent = script;
    page.documentElement.append(element);
    element.remove();
  }
};

/**
 * The phone's web view as a frame. Pages of the app's own origin, and documents given as `html`, behave as on a phone:
 * scripts, messages, decisions about links, addresses. `html` runs with the rights of the app, so it must be the app's
 * own. Of any other page the browser tells only that a load has ended: scripts are not run in it, its links are its own,
 * and it reaches `onMessage` only by posting a text to its parent window. Sites that forbid framing stay blank.
 */
export const PlatformWebView = ({
  ref,
  source,
  style,
  containerStyle,
  scrollEnabled = true,
  startInLoadingState,
  renderLoading,
  injectedJavaScriptBeforeContentLoaded,
  injectedJavaScript,
  onShouldStartLoadWithRequest,
  onLoadStart,
  onLoad,
  onLoadEnd,
  onNavigationStateChange,
  onMessage,
  accessibilityLabel,
  testID,
}: PlatformWebViewProps) => {
  const frame = useRef<HTMLIFrameElement>(null);
  const [hasLoaded, setHasLoaded] = useState(false);
  const html = source && 'html' in source ? source.html : undefined;
  const uri = source && 'uri' in source ? source.uri : undefined;
  /** A load that was announced when its address was given. */
  const announced = useRef<string | undefined>(undefined);
  /** The page keeps its listener for as long as it shows: what decides by then is another function. */
  const decide = useRef(onShouldStartLoadWithRequest);
  useEffect(() => {
    decide.current = onShouldStartLoadWithRequest;
  });

  useImperativeHandle(ref, () => ({
    injectJavaScript: (script) => runScript(getDocument(frame.current), script),
    reload: () => {
      const page = getDocument(frame.current);
      if (page) {
        page.location.reload();
      } else if (frame.current) {
        frame.current.src = frame.current.src;
      }
    },
    goBack: () => getDocument(frame.current)?.defaultView?.history.back(),
  }));

  const describe = (url: string, loading: boolean): WebViewNavigation => ({
    url,
    loading,
    title: getDocument(frame.current)?.title ?? '',
    canGoBack: false,
    canGoForward: false,
    lockIdentifier: 0,
    navigationType: 'other',
  });

  // Callers read only `nativeEvent`; a frame has no native rest to give.
  const event = <Details,>(nativeEvent: Details) => ({ nativeEvent }) as unknown as never;

  const announceLoad = useEffectEvent((address: string) => {
    onLoadStart?.(event(describe(address, true)));
    onNavigationStateChange?.(describe(address, true));
  });

  useEffect(() => {
    announced.current = uri ?? 'about:srcdoc';
    announceLoad(announced.current);
  }, [uri, html]);

  const receiveMessage = useEffectEvent((message: MessageEvent) => {
    if (message.source && message.source === frame.current?.contentWindow && typeof message.data === 'string') {
      const address = getDocument(frame.current)?.location.href ?? message.origin;
      onMessage?.(event({ ...describe(address, false), data: message.data }));
    }
  });

  useEffect(() => {
    const listener = (message: MessageEvent) => receiveMessage(message);
    window.addEventListener('message', listener);
    return () => window.removeEventListener('message', listener);
  }, []);

  const handleLinkPress = (press: MouseEvent) => {
    const link = (press.target as Element | null)?.closest?.('a[href]') as HTMLAnchorElement | null;
    if (!link || press.defaultPrevented) return;
    const isAllowed =
      decide.current?.({ ...describe(link.href, false), navigationType: 'click', isTopFrame: true }) ?? true;
    const isPage = /^https?:/.test(link.href) && !link.hasAttribute('download');
    if (!isAllowed || isPage) press.preventDefault();
    // In place, also where the link asks for a window of its own, and without an entry in the browser's history: its
    // Back is the app's, and would first have to go back through all pages that were followed.
    if (isAllowed && isPage) link.ownerDocument.location.replace(link.href);
  };

  const handleLoad = (loaded: SyntheticEvent<HTMLIFrameElement>) => {
    const page = getDocument(loaded.currentTarget);
    const address = page?.location.href ?? announced.current ?? '';
    if (announced.current === undefined || (page && !isSameAddress(address, announced.current))) {
      onLoadStart?.(event(describe(address, true)));
    }
    announced.current = undefined;

    if (page) {
      page.addEventListener('click', handleLinkPress);
      runScript(page, bridgeScript);
      [injectedJavaScriptBeforeContentLoaded, injectedJavaScript].forEach(
        (script) => script && runScript(page, script),
      );
    }

    setHasLoaded(true);
    onLoad?.(event(describe(address, false)));
    onLoadEnd?.(event(describe(address, false)));
    onNavigationStateChange?.(describe(address, false));
  };

  return (
    <View style={[styles.container, containerStyle]}>
      <View style={[styles.page, style]} testID={testID}>
        {(html !== undefined || !!uri) && (
          <iframe
            allow="autoplay; fullscreen; encrypted-media"
            onLoad={handleLoad}
            ref={frame}
            scrolling={scrollEnabled ? 'auto' : 'no'}
            src={html === undefined ? uri : undefined}
            srcDoc={html === undefined ? undefined : withBridge(html)}
            style={frameStyle}
            title={accessibilityLabel ?? 'web'}
          />
        )}
      </View>
      {startInLoadingState && !hasLoaded && (
        <View style={styles.loading}>{renderLoading?.() ?? <ActivityIndicator />}</View>
      )}
    </View>
  );
};

/** Inside the head, so that the document type stays first. */
const withBridge = (html: string) => {
  const script = `<script>${bridgeScript}</script>`;
  return /<head[^>]*>/i.test(html) ? html.replace(/<head[^>]*>/i, (head) => head + script) : script + html;
};

const isSameAddress = (one: string, other: string) => one === new URL(other, window.location.href).href;

const frameStyle = { position: 'absolute', top: 0, left: 0, width: '100%', height: '100%', border: 0 } as const;

const styles = StyleSheet.create({
  container: { flex: 1, overflow: 'hidden' },
  page: { flex: 1 },
  loading: { ...StyleSheet.absoluteFill, alignItems: 'center', justifyContent: 'center' },
});
