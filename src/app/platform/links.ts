import { Linking, Platform } from 'react-native';

export interface LinkEvent {
  url: string;
}

/** An iPhone may take a link with blanks in it for the name of a file. */
const toAddress = (url: string) => (Platform.OS === 'ios' ? url.replace(/[^!-~]+/g, encodeURIComponent) : url);

export const links = {
  /** The link that opened the app, if one did. */
  getInitialLink: (): Promise<string | null> => Linking.getInitialURL(),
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
