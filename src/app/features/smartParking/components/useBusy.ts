import { useRef, useState } from 'react';

/** Runs one piece of work at a time, so that a second tap does not send a request again, and tells while it runs. */
export const useBusy = (): [isBusy: boolean, run: (work: () => Promise<unknown>) => Promise<void>] => {
  const [isBusy, setIsBusy] = useState(false);
  const isRunning = useRef(false);

  const run = async (work: () => Promise<unknown>) => {
    if (isRunning.current) return;
    isRunning.current = true;
    setIsBusy(true);
    try {
      await work();
    } finally {
      isRunning.current = false;
      setIsBusy(false);
    }
  };

  return [isBusy, run];
};
