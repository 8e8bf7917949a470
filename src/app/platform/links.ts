import { Linking, Platform } from 'react-native';

export interface LinkEvent {
  url: string;
}

/**
 * A push that starts an iPhone app brings its link as an event shortly after the launch, long before anybody subscribes.
 * Not on Android: there this file outlives the window, and an old link would be followed again.
 */
let earlyLink: string | undefined;
const earlyLinks =
  Platform.OS === 'ios'
    ? Linking.addEventListener('url', ({ url }) => {
        earlyLink = url;
      })
    : undefined;

/** An iPhone may take a link with blanks in it for the name of a file. */
const toAddress = (url: string) => (Platform.OS === 'ios' ? url.replace(/[^!-~]+/g, encodeURIComponent) : url);

export const links = {
  /** The link that opened the app, if one did. */
  getInitialLink: async (): Promise<string | null> => {
    const openingLink = await Linking.getInitialURL();
    earlyLinks?.remove();
    return earlyLink ?? openingLink;
  },
  /** Links that reach the running app. */
  subscribe: (listener: (event: LinkEvent) => void): (() => void) => {
    const subscription = Linking.addEventListener('url', listener);
    return () => subscription.remove();
  },
  /** Hands a link to whatever app takes it; rejects when none does. */
  open: async (url: string): Promise<void> => {
    await Linking.openURL(toAddress(url));
  },
  canOpen: (url: string): Promise<boolean> => Linking.canOpenURL(toAddress(url)),
};
