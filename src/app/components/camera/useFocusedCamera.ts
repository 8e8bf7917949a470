import { useCallback, useEffect, useRef, useState } from 'react';

const START_DELAY = 750;

/** Whether the camera is on: from 750 ms after its screen gains the focus until the screen loses it. */
export const useFocusedCamera = () => {
  const [isOn, setIsOn] = useState(false);
  const timer = useRef<ReturnType<typeof setTimeout>>(undefined);

  const resumeCamera = useCallback(() => {
    clearTimeout(timer.current);
    timer.current = setTimeout(() => setIsOn(true), START_DELAY);
  }, []);

  const pauseCamera = useCallback(() => {
    clearTimeout(timer.current);
    setIsOn(false);
  }, []);

  useEffect(() => () => clearTimeout(timer.current), []);

  return { isOn, resumeCamera, pauseCamera };
};
