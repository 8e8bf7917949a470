import { trailerPlayers } from '@/platform/trailerPlayers';

import { MovieDetailsTrailerType, type TrailerType } from './movieRecords';

/** The page that plays a trailer; none for a service that the app does not know. */
export const getTrailerUrl = (trailerType: TrailerType, trailerId: string): string | undefined => {
  const { youtube, vimeo } = trailerPlayers.getAddresses();
  const id = encodeURIComponent(trailerId);
  switch (trailerType) {
    case MovieDetailsTrailerType.YOUTUBE:
      return `${youtube}embed/${id}?enablejsapi=1&rel=0&modestbranding=1&autoplay=1`;
    case MovieDetailsTrailerType.VIMEO:
      return `${vimeo}video/${id}?transparent=0`;
    default:
      return undefined;
  }
};
