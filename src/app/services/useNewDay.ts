import { useEffect, useEffectEvent, useRef, useState } from 'react';

import { appState } from '@/platform/appState';
import { whenIdle } from '@/platform/idle';
import { useAppSelector } from '@/store/hooks';
import { NetInfoSelectors } from '@/store/netInfo/netInfoSlice';

const getDay = () => new Date().toDateString();

/**
 * Runs when the app comes back to the foreground on another calendar day than the one that it shows: phones keep it for
 * weeks. Without a network it waits for one, as what is there is better than nothing.
 */
export const useNewDay = (onNewDay: () => void): void => {
  const isConnected = useAppSelector(NetInfoSelectors.isNetworkConnected);
  const [day, setDay] = useState(getDay);
  const shownDay = useRef(day);
  const run = useEffectEvent(onNewDay);

  useEffect(
    () =>
      appState.subscribe((state) => {
        // Nobody has listened to the network meanwhile: its report comes first.
        if (state === 'active') void whenIdle().then(() => setDay(getDay()));
      }),
    [],
  );

  useEffect(() => {
    if (!isConnected || day === shownDay.current) return;
    shownDay.current = day;
    run();
  }, [isConnected, day]);
};
