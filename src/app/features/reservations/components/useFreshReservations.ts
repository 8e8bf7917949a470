import { useEffect, useEffectEvent, useRef } from 'react';

import { useHasFocus } from '@/components/screen/useHasFocus';
import { fetchQUVAVisitorReservations } from '@/features/booking/store/fetchQUVAVisitorReservations';
import { settle } from '@/navigation/settle';
import type { StoreTask } from '@/store/appStore';
import type { QUVAConfigType } from '@/store/config/configTypes';
import { useAppDispatch } from '@/store/hooks';
import { LoadingActions, LoadingSelectors } from '@/store/loading/loadingSlice';
import { LoadingTypes } from '@/store/loading/loadingTypes';
import { QUVASelectors } from '@/store/quva/quvaSlice';

/** What the visitor did on the screen before needs a while to show in the back end's list. */
const BACK_END_PAUSE = 3000;
const REFRESH = [LoadingTypes.REFRESH_QUVA_HISTORY, 'refresh'] as const;

const load = (): StoreTask<void> => (dispatch, getState) => {
  const visitorUuid = QUVASelectors.visitor(getState())?.uuid ?? '';
  void dispatch(fetchQUVAVisitorReservations(visitorUuid, LoadingTypes.FETCH_QUVA_HISTORY));
};

const refresh = (): StoreTask<void> => (dispatch, getState) => {
  const [key, subKey] = REFRESH;
  if (LoadingSelectors.isLoading(getState(), key)) return;
  const waitAndFetch = async () => {
    await settle(BACK_END_PAUSE);
    const visitorUuid = QUVASelectors.visitor(getState())?.uuid ?? '';
    await dispatch(fetchQUVAVisitorReservations(visitorUuid, key, subKey));
  };
  void dispatch(LoadingActions.load(key, waitAndFetch(), subKey));
};

/** Loads the visitor's bookings for a list of them, and once more, unseen, each time that the visitor comes back to it. */
export const useFreshReservations = (quvaConfigType?: QUVAConfigType): void => {
  const dispatch = useAppDispatch();
  const hasFocus = useHasFocus();
  const wasLeft = useRef(false);

  const loadNow = useEffectEvent(() => dispatch(load()));
  useEffect(() => loadNow(), [quvaConfigType]);

  const refreshUnseen = useEffectEvent(() => dispatch(refresh()));
  useEffect(() => {
    if (!hasFocus) return undefined;
    if (wasLeft.current) refreshUnseen();
    return () => {
      wasLeft.current = true;
    };
  }, [hasFocus]);
};
