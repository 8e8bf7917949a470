import '@testing-library/react-native';
import 'react-native-gesture-handler/jestSetup';

// What the phones' native modules keep, kept in memory: tests reach storage and keychain through the app's own code.
jest.mock('@react-native-async-storage/async-storage', () =>
  jest.requireActual('@react-native-async-storage/async-storage/jest/async-storage-mock'),
);
jest.mock('@react-native-community/netinfo', () =>
  jest.requireActual('@react-native-community/netinfo/jest/netinfo-mock'),
);
jest.mock('react-native-keychain', () => {
  const entries = new Map<string, object>();
  return {
    setGenericPassword: jest.fn(async (username: string, password: string, { service }: { service: string }) => {
      entries.set(service, { username, password, service });
      return { service };
    }),
    getGenericPassword: jest.fn(async ({ service }: { service: string }) => entries.get(service) ?? false),
    resetGenericPassword: jest.fn(async ({ service }: { service: string }) => entries.delete(service)),
  };
});

// Tests make things fail on purpose; the traces of it would hide what matters.
jest.mock('@/platform/reportFailure', () => ({ reportFailure: () => undefined, reportMissing: () => undefined }));

// The vendor's indoor map draws in a web page, which tests do not have, and its megabytes take long to read.
jest.mock('@mappedin/react-native-sdk', () => ({
  getVenue: () => Promise.reject(new Error('There is no indoor map here.')),
  MiMapView: () => null,
  MiMiniMap: () => null,
}));
