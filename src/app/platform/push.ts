import { playsOutsideServices } from '@/platform/demoCentre';

export interface Push {
  /** Registers this device with the push service. Its full log names the visitor, so only developers get it. */
  initialize: (appId: string) => Promise<void>;
  /** Asks the visitor to allow notifications, falling back to the system's settings after an earlier refusal. */
  requestPermission: (fallbackToSettings: boolean) => Promise<boolean>;
  /** The service's id of this device; nothing until it is registered. */
  getDeviceId: () => Promise<string | null>;
  addTag: (key: string, value: string) => Promise<void>;
  login: (externalId: string) => Promise<void>;
}

const vendor = () => import('react-native-onesignal');

const vendorForm: Push = {
  initialize: async (appId) => {
    const { LogLevel, OneSignal } = await vendor();
    if (__DEV__) OneSignal.Debug.setLogLevel(LogLevel.Verbose);
    OneSignal.initialize(appId);
  },
  requestPermission: async (fallbackToSettings) =>
    (await vendor()).OneSignal.Notifications.requestPermission(fallbackToSettings),
  getDeviceId: async () => (await vendor()).OneSignal.User.getOnesignalId(),
  addTag: async (key, value) => (await vendor()).OneSignal.User.addTag(key, value),
  login: async (externalId) => (await vendor()).OneSignal.login(externalId),
};

const chosen = async () => (playsOutsideServices() ? (await import('./push.web')).push : vendorForm);

export const push: Push = {
  initialize: async (appId) => (await chosen()).initialize(appId),
  requestPermission: async (fallbackToSettings) => (await chosen()).requestPermission(fallbackToSettings),
  getDeviceId: async () => (await chosen()).getDeviceId(),
  addTag: async (key, value) => (await chosen()).addTag(key, value),
  login: async (externalId) => (await chosen()).login(externalId),
};
