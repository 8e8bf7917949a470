/*
 * Asks for the state of the borrowed pushchairs at once and then every 60000 ms, as long as the
 * store lists a trip. When the task removes one, `trips` changes and the effect starts over with
 * the shorter list, until an empty one sets no timer.
 */
import { useEffect } from 'react';

import { runUnseenFeatureTask } from '@/navigation/featureTasks';
import { AutomatedLocksSelectors } from '@/store/automatedLocks/automatedLocksSlice';
import { useAppDispatch, useAppSelector } from '@/store/hooks';
import { UserSelectors } from '@/store/user/userSlice';

const PERIOD = 60000;

/** Notices when a borrowed pushchair is given back; without one, nothing is asked. */
export const useFetchBookedBabyStrollersState = (): void => {
  const dispatch = useAppDispatch();
  const trips = useAppSelector(AutomatedLocksSelectors.babyStrollers);
  const areLoaded = useAppSelector(AutomatedLocksSelectors.isBabyStrollersLoaded);
  const user = useAppSelector(UserSelectors.user);

  // `areLoaded` and `user` are not read inside; they are listed so that a change of either asks
  // again at once.
  useEffect(() => {
    if (trips.length === 0) return undefined;
    const update = () => void dispatch(runUnseenFeatureTask('updateBookedBabyStrollersState', trips));
    update();
    const timer = setInterval(update, PERIOD);
    return () => clearInterval(timer);
  }, [dispatch, trips, areLoaded, user]);
};
