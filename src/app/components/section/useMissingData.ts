import { useEffect, useEffectEvent, useRef, useState } from 'react';

import { useNavigationEvents } from '@/components/screen/useNavigationEvents';
import type { StoreTask } from '@/store/appStore';
import { useAppDispatch, useAppSelector } from '@/store/hooks';
import { NetInfoSelectors } from '@/store/netInfo/netInfoSlice';

/**
 * For what is asked for once, when the app starts, and was never had because that failed: asks again when what shows it
 * comes into view, and when the network returns. Tells whether it is about to ask.
 */
export const useMissingData = (isMissing: boolean, ask: () => StoreTask<Promise<unknown>>): boolean => {
  const dispatch = useAppDispatch();
  const isConnected = useAppSelector(NetInfoSelectors.isNetworkConnected);
  const wasConnected = useRef(isConnected);
  const [isAsking, setAsking] = useState(isMissing && isConnected);

  const askIfMissing = async () => {
    if (isMissing && isConnected) {
      setAsking(true);
      await dispatch(ask()).catch(() => undefined);
    }
    setAsking(false);
  };
  useNavigationEvents({ onFocus: () => void askIfMissing() });

  const askAfterReturn = useEffectEvent(askIfMissing);
  useEffect(() => {
    if (isConnected && !wasConnected.current) void askAfterReturn();
    wasConnected.current = isConnected;
  }, [isConnected]);

  return isAsking;
};
