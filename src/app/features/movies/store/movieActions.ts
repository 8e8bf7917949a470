/*
 * Opens a film's details by handing openDetails one function that fetches the record and one that
 * shows it, so the screen receives the fetched details together with the films it was found among.
 */
import { openDetails } from '@/features/content/store/openDetails';
import { TrackingEventCategories } from '@/navigation/analytics';
import { navigationHelpers } from '@/navigation/navigationHelpers';

import type { Movie } from '../services/movieRecords';
import { moviesService } from '../services/moviesService';

export const movieActions = {
  /** `movies` are the films among which this one was found. */
  navigateMovieDetails: ({ id }: Pick<Movie, 'id'>, movies: Movie[]) =>
    openDetails({
      id,
      fetchDetails: () => moviesService.fetchMovieDetails(id),
      open: (data) => navigationHelpers.navigateMovieDetails({ data, movies }),
      eventCategory: TrackingEventCategories.MOVIES,
    }),
};
