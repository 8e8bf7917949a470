/*
 * Follows a film from the server's answer to the address of its trailer: `wire` supplies the
 * answer, `moviesService` turns it into a record, and `getTrailerUrl` builds the address.
 */
import { configureContentSite } from '~/src/testing/contentSite';
import { wire } from '~/src/testing/wire';

import { getTrailerUrl } from './getTrailerUrl';
import { moviesService } from './moviesService';

// Jest lifts this call above the imports, so `getTrailerUrl` already sees these addresses.
jest.mock('@/platform/trailerPlayers', () => ({
  trailerPlayers: { getAddresses: () => ({ youtube: 'https://y.test/', vimeo: 'https://v.test/' }) },
}));

// Slashes in an id are encoded and cannot change the path. Without a type YouTube is taken, and a
// numeric id becomes text.
it.each([
  ['Vimeo_token', 'a/../b', 'https://v.test/video/a%2F..%2Fb?transparent=0'],
  ['Youtube_token', 'Ab-1_', 'https://y.test/embed/Ab-1_?enablejsapi=1&rel=0&modestbranding=1&autoplay=1'],
  [undefined, 7, 'https://y.test/embed/7?enablejsapi=1&rel=0&modestbranding=1&autoplay=1'],
])('a trailer of %s plays at its service', async (trailerType, trailerId, expected) => {
  configureContentSite();
  const film = { ID: 3, post_title: 'Ponte', trailer_type: trailerType, trailer_id: trailerId, movie_actor: false };
  wire.on('GET', '/fetch_movie_details/3', { body: film });
  const { data } = await moviesService.fetchMovieDetails('3');
  expect(data).toMatchObject({ id: '3', buyTicketsLink: undefined, actors: [] });
  expect(getTrailerUrl(data!.trailerType, data!.trailerId)).toBe(expected);
});
