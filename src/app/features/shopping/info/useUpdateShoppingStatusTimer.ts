import { useEffect } from 'react';

import { useAppDispatch } from '@/store/hooks';

import { updateShoppingStatus } from './store/updateShoppingStatus';

const PERIOD = 60000;

/** Lets the centre close and open by the clock, for as long as the component is there. */
export const useUpdateShoppingStatusTimer = (): void => {
  const dispatch = useAppDispatch();
  useEffect(() => {
    const timer = setInterval(() => dispatch(updateShoppingStatus()), PERIOD);
    return () => clearInterval(timer);
  }, [dispatch]);
};
