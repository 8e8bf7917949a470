import { useEffect, useEffectEvent, useRef, useState } from 'react';

import { useHasFocus } from '@/components/screen/useHasFocus';
import { fetchQUVAVisitorReservations } from '@/features/booking/store/fetchQUVAVisitorReservations';
import { settle } from '@/navigation/settle';
import type { StoreTask } from '@/store/appStore';
import type { QUVAConfigType } from '@/store/config/configTypes';
import { useAppDispatch, useAppSelector } from '@/store/hooks';
import { LoadingActions, LoadingSelectors } from '@/store/loading/loadingSlice';
import { type LoadingKey, LoadingTypes } from '@/store/loading/loadingTypes';
import type { QUVABooking } from '@/store/quva/bookingRecords';
import { QUVASelectors } from '@/store/quva/quvaSlice';

/** What the visitor did on the screen before needs a while to show in the back end's list. */
const BACK_END_PAUSE = 3000;
const REFRESH = [LoadingTypes.REFRESH_QUVA_HISTORY, 'refresh'] as const;

/** Any load that succeeds, also the regular one, stores all lists anew: whether one did shows in each of them. */
const getList = QUVASelectors.parkingSpotVisitorReservations;

/** After a failure gives the list that was there, and still is. */
const load =
  (key: LoadingKey, subKey?: string): StoreTask<Promise<QUVABooking[] | undefined>> =>
  async (dispatch, getState) => {
    const former = getList(getState());
    const visitorUuid = QUVASelectors.visitor(getState())?.uuid ?? '';
    return (await dispatch(fetchQUVAVisitorReservations(visitorUuid, key, subKey))) ? undefined : former;
  };

/** The same after a while, unless that is under way already. */
const refresh = (): StoreTask<Promise<QUVABooking[] | undefined>> => async (dispatch, getState) => {
  const [key, subKey] = REFRESH;
  if (LoadingSelectors.isLoading(getState(), key)) return undefined;
  const waitAndFetch = async () => {
    await settle(BACK_END_PAUSE);
    return dispatch(load(key, subKey));
  };
  return (await dispatch(LoadingActions.load(key, waitAndFetch(), subKey))).value;
};

/**
 * Loads the visitor's bookings for a list of them, and once more, unseen, each time that the visitor comes back to it.
 * Tells when that has failed, until any load succeeds: the newest booking may be missing.
 */
export const useFreshReservations = (quvaConfigType?: QUVAConfigType) => {
  const dispatch = useAppDispatch();
  const hasFocus = useHasFocus();
  const wasLeft = useRef(false);
  const [former, setFormer] = useState<QUVABooking[]>();
  const hasFailed = useAppSelector((state) => getList(state) === former);

  const reload = async () => setFormer(await dispatch(load(LoadingTypes.FETCH_QUVA_HISTORY)));
  const loadNow = useEffectEvent(() => void reload());
  useEffect(() => loadNow(), [quvaConfigType]);

  const refreshUnseen = useEffectEvent(async () => {
    const unrefreshed = await dispatch(refresh());
    if (unrefreshed) setFormer(unrefreshed);
  });
  useEffect(() => {
    if (!hasFocus) return undefined;
    if (wasLeft.current) void refreshUnseen();
    return () => {
      wasLeft.current = true;
    };
  }, [hasFocus]);

  return { hasFailed, reload: () => void reload() };
};
