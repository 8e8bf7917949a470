/*
 * Fetches films from WordPress and turns its posts into the records the app works with. Both calls
 * hand mapData the pending answer and a mapper. The casts only tell the compiler which shape to
 * expect, so the mappers read the fields through the outside-data helpers. The details mapper
 * builds on the list mapper.
 */
import { defaultValueToStringOrUndefined } from '@/features/content/services/contentValues';
import { wordPressAPI } from '@/features/content/services/wordPressAPI';
import type { APIResponse } from '@/services/apiResponse';
import { mapData } from '@/services/mapData';
import { mapRecords, readText, readTexts } from '@/services/outsideData';

import {
  type Movie,
  type MovieDetails,
  type MovieDetailsDTO,
  MovieDetailsTrailerType,
  type MovieDTO,
} from './movieRecords';

const mapFetchMoviesResponse = (post: MovieDTO): Movie => ({
  id: readText(post.id) ?? '',
  image: readText(post.poster),
  title: readText(post.post_title) ?? '',
  categories: readTexts(post.categories),
});

/**
 * The spread has to come first: the details post carries its id under `ID`, and this later `id`
 * replaces the one the list mapper read. A trailer type other than exactly 'Vimeo_token', even a
 * missing one, becomes YOUTUBE.
 */
const mapFetchMovieDetailsResponse = (post: MovieDetailsDTO): MovieDetails => ({
  ...mapFetchMoviesResponse(post),
  id: readText(post.ID) ?? '',
  duration: readText(post.duration) ?? '',
  buyTicketsLink: defaultValueToStringOrUndefined(post.movie_button),
  trailerType: post.trailer_type === 'Vimeo_token' ? MovieDetailsTrailerType.VIMEO : MovieDetailsTrailerType.YOUTUBE,
  trailerId: readText(post.trailer_id) ?? '',
  trailerLink: readText(post.trailer) ?? '',
  shareLink: readText(post.post_link) ?? '',
  synopsis: readText(post.description) ?? '',
  actors: readTexts(post.movie_actor),
  countries: readTexts(post.movie_country),
  directors: readTexts(post.movie_director),
  originalTitle: readText(post.original_title) ?? '',
});

export const moviesService = {
  fetchMovies: () =>
    mapData(wordPressAPI.fetchMovies() as Promise<APIResponse<MovieDTO[]>>, (posts) =>
      mapRecords(posts, mapFetchMoviesResponse),
    ),
  fetchMovieDetails: (id: string) =>
    mapData(wordPressAPI.fetchMovieDetails(id) as Promise<APIResponse<MovieDetailsDTO>>, mapFetchMovieDetailsResponse),
};
