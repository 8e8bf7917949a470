import { type RefObject, useState } from 'react';

import type { MapController, MapLocation } from '@/platform/indoorMap/mapRecords';
import { keyboard } from '@/platform/keyboard';
import { latestOnly } from '@/services/latestOnly';

/** What the one search bar is looking for. */
type Search = 'place' | 'start' | 'destination';

/** The search of the indoor map, and what it has found. */
export const useMapSearch = (mapView: RefObject<MapController | null>) => {
  const [search, setSearch] = useState<Search>();
  const [searchInput, setSearchInput] = useState('');
  const [searchResults, setSearchResults] = useState<MapLocation[]>([]);
  const [startSearch] = useState(latestOnly);

  const hideAnySearchView = () => {
    startSearch();
    setSearch(undefined);
    setSearchInput('');
    setSearchResults([]);
    mapView.current?.clearAllPolygonColors();
  };

  const findPlaces = async (text: string) => {
    const isLatest = startSearch();
    if (text === '') return;
    try {
      const found = (await mapView.current?.OfflineSearch.search(text)) ?? [];
      if (!isLatest()) return;
      setSearchResults(
        found
          .filter(({ type, score }) => type === 'MappedinLocation' && score > 1)
          .map(({ object }) => object as MapLocation),
      );
    } catch {
      // The places found before stay.
    }
  };

  return {
    search,
    searchInput,
    searchResults,
    showSearchView: () => setSearch((open) => open ?? 'place'),
    openSearch: setSearch,
    changeSearchInput: (text: string) => {
      setSearchInput(text);
      void findPlaces(text);
    },
    searchAnew: () => void findPlaces(searchInput),
    hideAnySearchView,
    /** The field lets go of the focus too, or the next press on it would open nothing. */
    leaveSearch: () => {
      hideAnySearchView();
      keyboard.dismiss();
    },
  };
};
