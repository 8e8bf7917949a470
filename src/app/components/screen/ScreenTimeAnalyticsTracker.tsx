import { useRef } from 'react';

import { NavigationEventsListener } from '@/components/screen/NavigationEventsListener';
import { TrackingEventActions, trackEvent } from '@/navigation/analytics';
import type { TrackingEventCategory } from '@/navigation/analytics';

interface ScreenTimeAnalyticsTrackerProps {
  eventCategory: TrackingEventCategory;
  /** Id of what the screen shows. */
  eventName?: string | number;
}

const nowInSeconds = () => Math.floor(Date.now() / 1000);

/** Reports how long the screen that holds it was looked at, each time it is left or covered. */
export const ScreenTimeAnalyticsTracker = ({ eventCategory, eventName }: ScreenTimeAnalyticsTrackerProps) => {
  const startTime = useRef<number>(undefined);

  const start = () => {
    startTime.current = nowInSeconds();
  };

  const report = () => {
    const end = nowInSeconds();
    trackEvent({
      eventCategory,
      eventAction: TrackingEventActions.SCREEN_TIME,
      eventName,
      eventValue: end - (startTime.current ?? end),
    });
  };

  return <NavigationEventsListener onFocus={start} onBlur={report} />;
};
