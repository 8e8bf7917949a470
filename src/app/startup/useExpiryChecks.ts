import { runUnseenFeatureTask } from '@/navigation/featureTasks';
import { useEffect } from 'react';

import { dayjs } from '@/services/dates';
import type { StoreTask } from '@/store/appStore';
import { useAppDispatch } from '@/store/hooks';
import { LocalStorage } from '@/store/storage/LocalStorage';
import { StoreCarLocationActions } from '@/store/storeCarLocation/storeCarLocationSlice';

const checkInterval = 60000;

/** A car is not looked for longer than a day. */
export const forgetOldCarLocation = (): StoreTask<Promise<void>> => async (dispatch) => {
  const carLocation = await LocalStorage.getCarLocation();
  if (carLocation?.date && dayjs().isAfter(dayjs(carLocation.date).add(1, 'day'))) {
    dispatch(StoreCarLocationActions.clear());
  }
};

/** Any request of the visitor's renews an old sign-in; their coupons are worth asking for anyway. */
export const renewOldSignIn = (): StoreTask<Promise<void>> => async (dispatch) => {
  const expireDate = await LocalStorage.getUserTokenExpireDate();
  if (expireDate && dayjs(expireDate).isBefore(dayjs())) await dispatch(runUnseenFeatureTask('fetchUserCoupons'));
};

/** Both checks start anew whenever the component that uses them is drawn again. */
export const useExpiryChecks = (): void => {
  const dispatch = useAppDispatch();

  useEffect(() => {
    const timers = [forgetOldCarLocation, renewOldSignIn].map((check) =>
      setInterval(() => void dispatch(check()), checkInterval),
    );
    return () => timers.forEach(clearInterval);
  });
};
