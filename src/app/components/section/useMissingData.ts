import { useEffect, useEffectEvent, useRef, useState } from 'react';

import { useNavigationEvents } from '@/components/screen/useNavigationEvents';
import type { StoreTask } from '@/store/appStore';
import { useAppDispatch, useAppSelector } from '@/store/hooks';
import { NetInfoSelectors } from '@/store/netInfo/netInfoSlice';

/** Milliseconds. A dead spot has often passed by then. */
const FURTHER_TRY = 5000;

/**
 * For what is asked for once and was never had because that failed: asks again when what shows it comes into view, when
 * the network returns, and one single time by itself: a back end that is down must not be asked by all phones for ever.
 * Tells whether it is about to ask.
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

  const askUnasked = useEffectEvent(askIfMissing);
  useEffect(() => {
    if (isConnected && !wasConnected.current) void askUnasked();
    wasConnected.current = isConnected;
  }, [isConnected]);

  const isLeftMissing = isMissing && isConnected && !isAsking;
  const hasFurtherTry = useRef(true);
  useEffect(() => {
    if (!isLeftMissing || !hasFurtherTry.current) return undefined;
    // Used up also when somebody else asks first: several that show the same would each try in turn.
    hasFurtherTry.current = false;
    const timer = setTimeout(() => void askUnasked(), FURTHER_TRY);
    return () => clearTimeout(timer);
  }, [isLeftMissing]);

  return isAsking;
};
