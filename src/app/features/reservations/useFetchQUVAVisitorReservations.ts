import { useEffect } from 'react';

import { runUnseenFeatureTask } from '@/navigation/featureTasks';
import { useAppDispatch, useAppSelector } from '@/store/hooks';
import { LoadingTypes } from '@/store/loading/loadingTypes';
import { QUVASelectors } from '@/store/quva/quvaSlice';

const PERIOD = 60000;

/** Keeps in view what the visitor has under way. Each time that the visitor's record is stored, all begins anew. */
export const useFetchQUVAVisitorReservations = (): void => {
  const dispatch = useAppDispatch();
  const visitor = useAppSelector(QUVASelectors.visitor);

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
