/*
 * Logs screen views and events either with Firebase Analytics or through the demo centre. Each
 * call first waits for the choice between the two, then hands its arguments on unchanged; a
 * failure rejects the caller's promise.
 */
import { playsOutsideServices } from '@/platform/demoCentre';

export interface AnalyticsEventParameters {
  action?: string;
  name?: string | number;
  value?: number;
}

export interface Analytics {
  logScreenView: (screenName: string) => Promise<void>;
  logEvent: (eventName: string, parameters: AnalyticsEventParameters) => Promise<void>;
}

/**
 * Loaded at the first event that needs it; later imports give the same module.
 */
const vendor = () => import('@react-native-firebase/analytics');

const vendorForm: Analytics = {
  logScreenView: async (screenName) => {
    const { getAnalytics, logEvent } = await vendor();
    await logEvent(getAnalytics(), 'screen_view', { screen_name: screenName, screen_class: screenName });
  },
  logEvent: async (eventName, parameters) => {
    const { getAnalytics, logEvent } = await vendor();
    await logEvent(getAnalytics(), eventName, { ...parameters });
  },
};

/**
 * Asked anew at each call, and the demo form is imported only when chosen.
 */
const chosen = async () => (playsOutsideServices() ? (await import('./analytics.web')).analytics : vendorForm);

export const analytics: Analytics = {
  logScreenView: async (screenName) => (await chosen()).logScreenView(screenName),
  logEvent: async (eventName, parameters) => (await chosen()).logEvent(eventName, parameters),
};
