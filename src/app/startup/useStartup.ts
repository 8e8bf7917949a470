import { useEffect, useState } from 'react';

import { network } from '@/platform/network';
import { useAppDispatch } from '@/store/hooks';
import { NetInfoActions } from '@/store/netInfo/netInfoSlice';
import type { AppInitializationError } from './AppInitializationError';
import { runStartup } from './runStartup';

export interface Startup {
  /** The splash screen may go. */
  isReady: boolean;
  error?: AppInitializationError;
}

/** Runs the start-up sequence once. An error shows at once; the app itself also waits for the network's first report. */
export const useStartup = (): Startup => {
  const dispatch = useAppDispatch();
  const [isNetworkKnown, setNetworkKnown] = useState(false);
  const [outcome, setOutcome] = useState<{ error?: AppInitializationError }>();

  useEffect(() => {
    const readNetwork = async () => {
      try {
        dispatch(NetInfoActions.update(await network.getState()));
      } catch {
        // A network that cannot be asked about counts as connected.
      }
      setNetworkKnown(true);
    };
    const start = async () => setOutcome({ error: await dispatch(runStartup()) });

    void readNetwork();
    void start();
  }, [dispatch]);

  return { isReady: Boolean(outcome && (outcome.error || isNetworkKnown)), error: outcome?.error };
};
