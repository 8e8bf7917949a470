import { playsOutsideServices } from '@/platform/demoCentre';
import { longestWait } from '@/platform/fetchInTime';

export interface RemoteConfiguration {
  /** Asks the service for new values; rejects when it has none and no fresh enough copy is at hand. */
  fetch: (parameter: string) => Promise<void>;
  /** Makes the fetched values the current ones. */
  activate: () => Promise<void>;
  /** The text of a parameter, empty when there is none. */
  getString: (parameter: string) => Promise<string>;
}

const vendor = () => import('@react-native-firebase/remote-config');

const vendorForm: RemoteConfiguration = {
  fetch: async () => {
    const { fetchConfig, getRemoteConfig } = await vendor();
    const configuration = getRemoteConfig();
    const { minimumFetchIntervalMillis } = configuration.settings;
    configuration.settings = { minimumFetchIntervalMillis, fetchTimeoutMillis: longestWait };
    // The settings go to the phone a moment later, and the fetch has to come after them.
    await Promise.resolve();
    await fetchConfig(configuration);
  },
  activate: async () => {
    const { activate, getRemoteConfig } = await vendor();
    await activate(getRemoteConfig());
  },
  getString: async (parameter) => {
    const { getRemoteConfig, getString } = await vendor();
    return getString(getRemoteConfig(), parameter);
  },
};

const chosen = async () =>
  playsOutsideServices() ? (await import('./remoteConfiguration.web')).remoteConfiguration : vendorForm;

export const remoteConfiguration: RemoteConfiguration = {
  fetch: async (parameter) => (await chosen()).fetch(parameter),
  activate: async () => (await chosen()).activate(),
  getString: async (parameter) => (await chosen()).getString(parameter),
};
