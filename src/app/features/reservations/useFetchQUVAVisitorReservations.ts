/*
 * Runs one of two timers, depending on whether the store holds a visitor. Signed in without one,
 * it asks for the record with growing pauses; as soon as the record arrives, that timer is cleared
 * and a steady poll of reservations and parking sessions takes over. Leaving the screen or losing
 * the record stops either.
 */
import { useEffect } from 'react';

import { runUnseenFeatureTask } from '@/navigation/featureTasks';
import { useAppDispatch, useAppSelector } from '@/store/hooks';
import { LoadingTypes } from '@/store/loading/loadingTypes';
import { QUVASelectors } from '@/store/quva/quvaSlice';
import { UserSelectors } from '@/store/user/userSlice';

const PERIOD = 60000;
const FIRST_LOOK_UP = 15000;

/** Keeps in view what the visitor has under way. Each time that the visitor's record is stored, all begins anew. */
export const useFetchQUVAVisitorReservations = (): void => {
  const dispatch = useAppDispatch();
  const visitor = useAppSelector(QUVASelectors.visitor);
  const isSignedIn = useAppSelector(UserSelectors.isUserLogged);
  const user = useAppSelector(UserSelectors.user);

  useEffect(() => {
    if (visitor || !isSignedIn || !user) return undefined;
    // The record comes with the account, and with neither when the start's call failed.
    let pause = FIRST_LOOK_UP;
    // Waits 15 seconds, then 30, then 60 from there on. Each run puts its successor into `timer`,
    // so the cleanup clears the one that is pending.
    const lookUp = () => {
      void dispatch(runUnseenFeatureTask('fetchVisitor', user, false));
      pause = Math.min(2 * pause, PERIOD);
      timer = setTimeout(lookUp, pause);
    };
    let timer = setTimeout(lookUp, pause);
    return () => clearTimeout(timer);
  }, [dispatch, isSignedIn, user, visitor]);

  // Depends on the record as an object, not on its uuid: a new object with equal fields also
  // restarts the poll.
  useEffect(() => {
    if (!visitor) return undefined;
    const refresh = () => {
      const { FETCH_QUVA_HISTORY } = LoadingTypes;
      void dispatch(runUnseenFeatureTask('fetchQUVAVisitorReservations', visitor.uuid, FETCH_QUVA_HISTORY));
      void dispatch(runUnseenFeatureTask('refreshParkingSessions'));
    };
    refresh();
    void dispatch(runUnseenFeatureTask('fetchVisitorLicensePlates'));
    void dispatch(runUnseenFeatureTask('fetchVisitorPaymentMethods'));
    const timer = setInterval(refresh, PERIOD);
    return () => clearInterval(timer);
  }, [dispatch, visitor]);
};
