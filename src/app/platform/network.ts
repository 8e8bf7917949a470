import NetInfo from '@react-native-community/netinfo';

/** Only whether there is a connection is asked, so nothing pings a server to find out more. */
NetInfo.configure({ reachabilityShouldRun: () => false });

export interface NetworkReport {
  /** Empty while the phone does not know. */
  isConnected?: boolean | null;
}

export const network = {
  getState: (): Promise<NetworkReport> => NetInfo.fetch(),
  subscribe: (listener: (report: NetworkReport) => void): (() => void) => NetInfo.addEventListener(listener),
};
