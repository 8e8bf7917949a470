import MiniSearch from 'minisearch';

import type { MapLocation, MapSearchResult } from '../mapRecords';

/** "Pétala" and "petala" are the same word. */
const plain = (word: string) => word.normalize('NFD').replace(/\p{M}/gu, '').toLowerCase();

/** Words of four letters and more may hold a wrong one. */
const forgivingLength = 4;

/** Finds places by the beginnings of the words of their names and categories, the likeliest first. */
export const createPlaceSearch = (locations: MapLocation[]) => {
  const index = new MiniSearch<{ id: string; name: string; categories: string }>({
    fields: ['name', 'categories'],
    processTerm: plain,
    searchOptions: {
      boost: { name: 4 },
      combineWith: 'AND',
      prefix: true,
      fuzzy: (term) => (term.length < forgivingLength ? false : 1),
    },
  });
  const byId = new Map(locations.map((location) => [location.id, location]));
  index.addAll(
    locations.map(({ id, name, categories }) => ({
      id,
      name: name ?? '',
      categories: categories?.map((category) => category.name).join(' ') ?? '',
    })),
  );

  return (text: string): MapSearchResult[] =>
    // What was found at all scores above 1, as the maker's search does it.
    index.search(text).map(({ id, score }) => ({ type: 'MappedinLocation', score: 1 + score, object: byId.get(id) }));
};
