/*
 * Adds the parameters of the two film screens to the shared `RouteParams` by declaration merging.
 */
import type { Movie, MovieDetails, TrailerType } from './services/movieRecords';

declare module '@/navigation/routeParams' {
  interface RouteParams {
    MovieDetails: { data: MovieDetails; movies: Movie[] };
    MovieDetailsTrailer: { trailerType: TrailerType; trailerId: string };
  }
}
