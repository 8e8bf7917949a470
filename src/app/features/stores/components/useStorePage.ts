import { useEffect, useEffectEvent, useState } from 'react';

import { selectMapOptions } from '@/features/indoorMap/services/mapOptions';
import { getVenue } from '@/platform/indoorMap/indoorMap';
import type { MapLocation } from '@/platform/indoorMap/mapRecords';
import { isSameId } from '@/services/texts';
import { DataSelectors } from '@/store/data/dataSlice';
import { useAppDispatch, useAppSelector, useShallowEqualAppSelector } from '@/store/hooks';
import { LoadingActions } from '@/store/loading/loadingSlice';
import { LoadingTypes } from '@/store/loading/loadingTypes';

import type { StoreDetails } from '../services/storeRecords';
import { storeService } from '../services/storeService';

interface Loaded {
  details?: StoreDetails;
  places: MapLocation[];
}

/**
 * What the page of a store shows: its details and its place on the map, which is found by its name. Where the details
 * cannot be had, the directory on the phone still knows the store.
 */
export const useStorePage = (id: string) => {
  const dispatch = useAppDispatch();
  const mapOptions = useShallowEqualAppSelector(selectMapOptions);
  const knownStore = useAppSelector((state) => DataSelectors.stores(state)?.find((store) => isSameId(store.id, id)));
  const [loaded, setLoaded] = useState<Loaded>();
  const [attempt, setAttempt] = useState(0);

  const load = useEffectEvent(async (): Promise<Loaded> => {
    const [{ value: result }, venue] = await Promise.all([
      dispatch(LoadingActions.load(LoadingTypes.FETCH_STORES, storeService.fetchStore(id))),
      getVenue(mapOptions).catch(() => undefined),
    ]);
    return { details: result.isSuccessful ? result.data : undefined, places: venue?.locations ?? [] };
  });

  useEffect(() => {
    let isCurrent = true;
    void load().then((result) => isCurrent && setLoaded(result));
    return () => {
      isCurrent = false;
    };
  }, [attempt]);

  const name = (loaded?.details ?? knownStore)?.name;
  return {
    isLoading: loaded === undefined,
    details: loaded?.details,
    knownStore,
    name,
    place: name ? loaded?.places.find((place) => place.name?.toLowerCase() === name.toLowerCase()) : undefined,
    reload: () => {
      setLoaded(undefined);
      setAttempt(attempt + 1);
    },
  };
};
