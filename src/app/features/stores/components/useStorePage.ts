/*
 * Asks for the details of a store and for the venue of the map side by side and keeps both answers
 * in local state. Name and place are worked out from them at each render, so they fill in as the
 * answers arrive. A reload raises a counter, which makes the effect ask for both again.
 */
import { useEffect, useEffectEvent, useState } from 'react';

import { selectMapOptions } from '@/features/indoorMap/services/mapOptions';
import { getVenue } from '@/platform/indoorMap/indoorMap';
import type { MapLocation } from '@/platform/indoorMap/mapRecords';
import type { APIResponse } from '@/services/apiResponse';
import { isSameId } from '@/services/texts';
import { DataSelectors } from '@/store/data/dataSlice';
import { useAppDispatch, useAppSelector, useShallowEqualAppSelector } from '@/store/hooks';
import { LoadingActions } from '@/store/loading/loadingSlice';
import { LoadingTypes } from '@/store/loading/loadingTypes';

import type { StoreDetails } from '../services/storeRecords';
import { storeService } from '../services/storeService';

/**
 * What the page of a store shows: its details and its place on the map, which is found by its name and may come later.
 * Where the details cannot be had, the directory on the phone still knows the store.
 */
export const useStorePage = (id: string) => {
  const dispatch = useAppDispatch();
  const mapOptions = useShallowEqualAppSelector(selectMapOptions);
  const knownStore = useAppSelector((state) => DataSelectors.stores(state)?.find((store) => isSameId(store.id, id)));
  const [answer, setAnswer] = useState<APIResponse<StoreDetails>>();
  const [places, setPlaces] = useState<MapLocation[]>([]);
  const [attempt, setAttempt] = useState(0);

  // As an effect event it reads the latest id without making the effect depend on it.
  const fetchDetails = useEffectEvent(() =>
    dispatch(LoadingActions.load(LoadingTypes.FETCH_STORES, storeService.fetchStore(id))),
  );
  const fetchVenue = useEffectEvent(() => getVenue(mapOptions));

  // Runs at the start and after a reload, but not when only the id changes: the caller must mount
  // the hook anew for another store, as StorePage does by its key.
  useEffect(() => {
    // Turned off by the cleanup, so an answer that comes after a reload or after leaving the page
    // is dropped.
    let isCurrent = true;
    void fetchDetails().then(({ value }) => isCurrent && setAnswer(value));
    // When the venue cannot be had, places stays empty and the page simply has no map.
    fetchVenue().then(
      ({ locations }) => isCurrent && setPlaces(locations),
      () => undefined,
    );
    return () => {
      isCurrent = false;
    };
  }, [attempt]);

  // A failed answer is still an answer: isLoading ends, details stay undefined and the known store
  // takes over.
  const details = answer?.isSuccessful ? answer.data : undefined;
  const name = (details ?? knownStore)?.name;
  return {
    isLoading: answer === undefined,
    details,
    knownStore,
    name,
    place: name ? places.find((place) => place.name?.toLowerCase() === name.toLowerCase()) : undefined,
    reload: () => {
      // Without an answer the page counts as loading again; the places found so far stay until the
      // venue answers anew.
      setAnswer(undefined);
      setAttempt(attempt + 1);
    },
  };
};
