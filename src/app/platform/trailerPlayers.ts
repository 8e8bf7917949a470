import { buildValues } from '@/platform/buildValues';
import { demoCentre, playsOutsideServices } from '@/platform/demoCentre';

/** Addresses of the services that play trailers; the paths of their players are put behind. */
export const trailerPlayers = {
  getAddresses: (): { youtube: string; vimeo: string } => {
    if (playsOutsideServices()) {
      const address = `${demoCentre.getAddress()}/site/trailers/`;
      return { youtube: address, vimeo: address };
    }
    return { youtube: buildValues?.YOUTUBE_PLAYER_URL ?? '', vimeo: buildValues?.VIMEO_PLAYER_URL ?? '' };
  },
};
