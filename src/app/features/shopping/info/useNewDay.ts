import { useEffect, useEffectEvent, useRef, useState } from 'react';

import { appState } from '@/platform/appState';
import { whenIdle } from '@/platform/idle';
import { useAppSelector } from '@/store/hooks';
import { NetInfoSelectors } from '@/store/netInfo/netInfoSlice';

import { shoppingService } from '../services/shoppingService';

const getDay = () => new Date().toDateString();

let question: Promise<boolean> | undefined;

/** Asked once for all who want to know: where no call gets through, phones often say that they are connected. */
const isCentreInReach = () => {
  if (!question) {
    const asked = shoppingService
      .fetchShoppingInfo()
      .then(({ isSuccessful }) => isSuccessful)
      .finally(() => {
        if (question === asked) question = undefined;
      });
    question = asked;
  }
  return question;
};

/**
 * Runs when the app comes back to the foreground on another calendar day than the one that it shows: phones keep it for
 * weeks. While the centre is out of reach nothing runs, as what is there is better than nothing; the next return tries
 * again.
 */
export const useNewDay = (onNewDay: () => void): void => {
  const isConnected = useAppSelector(NetInfoSelectors.isNetworkConnected);
  const [returned, setReturned] = useState(() => ({ day: getDay() }));
  const shownDay = useRef(returned.day);
  const run = useEffectEvent((day: string) => {
    if (day === shownDay.current) return;
    shownDay.current = day;
    onNewDay();
  });

  useEffect(
    () =>
      appState.subscribe((state) => {
        if (state !== 'active') return;
        // Asked where the visitor was before, perhaps without a network.
        question = undefined;
        // Nobody has listened to the network meanwhile: its report comes first.
        void whenIdle().then(() => setReturned({ day: getDay() }));
      }),
    [],
  );

  useEffect(() => {
    if (!isConnected || returned.day === shownDay.current) return;
    void isCentreInReach().then((isInReach) => isInReach && run(returned.day));
  }, [isConnected, returned]);
};
