/*
 * Posts screen views and events to the demo centre, with a screen view under the same name and
 * parameters as the Firebase form gives it.
 */
import { demoCentre } from '@/platform/demoCentre';
import type { Analytics } from './analytics';

export type { Analytics };

export const analytics: Analytics = {
  logScreenView: async (screenName) => {
    await demoCentre.post('analytics/events', {
      event_name: 'screen_view',
      parameters: { screen_name: screenName, screen_class: screenName },
    });
  },
  logEvent: async (eventName, parameters) => {
    await demoCentre.post('analytics/events', { event_name: eventName, parameters });
  },
};
