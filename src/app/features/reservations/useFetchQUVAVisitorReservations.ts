import { useEffect } from 'react';

import { runUnseenFeatureTask } from '@/navigation/featureTasks';
import { useAppDispatch, useAppSelector } from '@/store/hooks';
import { LoadingTypes } from '@/store/loading/loadingTypes';
import { QUVASelectors } from '@/store/quva/quvaSlice';
import { UserSelectors } from '@/store/user/userSlice';

const PERIOD = 60000;
const LOOK_UP_PERIOD = 15000;

/** Keeps in view what the visitor has under way. Each time that the visitor's record is stored, all begins anew. */
export const useFetchQUVAVisitorReservations = (): void => {
  const dispatch = useAppDispatch();
  const visitor = useAppSelector(QUVASelectors.visitor);
  const isSignedIn = useAppSelector(UserSelectors.isUserLogged);
  const user = useAppSelector(UserSelectors.user);

  useEffect(() => {
    if (visitor || !isSignedIn || !user) return undefined;
    // The record comes with the account, and with neither when the start's call failed.
    const lookUp = () => void dispatch(runUnseenFeatureTask('fetchVisitor', user, false));
    const timer = setInterval(lookUp, LOOK_UP_PERIOD);
    return () => clearInterval(timer);
  }, [dispatch, isSignedIn, user, visitor]);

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
