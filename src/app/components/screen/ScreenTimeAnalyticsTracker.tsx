import { useEffect, useEffectEvent } from 'react';

import { useHasFocus } from '@/components/screen/useHasFocus';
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
  const hasFocus = useHasFocus();

  const report = useEffectEvent((startTime: number) =>
    trackEvent({
      eventCategory,
      eventAction: TrackingEventActions.SCREEN_TIME,
      eventName,
      eventValue: nowInSeconds() - startTime,
    }),
  );

  useEffect(() => {
    if (!hasFocus) return undefined;
    const startTime = nowInSeconds();
    // A closed screen is gone before it could be told that it lost the focus.
    return () => report(startTime);
  }, [hasFocus]);

  return null;
};
