export interface MovieDTO {
  /** In the list; the details answer calls it `ID`. */
  id?: number | string;
  ID?: number | string;
  poster?: string;
  post_title?: string;
  categories?: string[] | false;
}

export interface MovieDetailsDTO extends MovieDTO {
  duration?: string;
  movie_button?: string;
  /** "Youtube_token" or "Vimeo_token" */
  trailer_type?: string;
  trailer_id?: string | number;
  trailer?: string;
  post_link?: string;
  description?: string;
  movie_actor?: string[] | false;
  movie_country?: string[] | false;
  movie_director?: string[] | false;
  original_title?: string;
}

export interface Movie {
  id: string;
  image?: string;
  title: string;
  categories: string[];
}

/** The service that plays a trailer. */
export const MovieDetailsTrailerType = { YOUTUBE: 'YOUTUBE', VIMEO: 'VIMEO' } as const;
export type TrailerType = (typeof MovieDetailsTrailerType)[keyof typeof MovieDetailsTrailerType];

export interface MovieDetails extends Movie {
  duration: string;
  buyTicketsLink?: string;
  trailerType: TrailerType;
  trailerId: string;
  trailerLink: string;
  /** The public page. */
  shareLink: string;
  /** May hold HTML character references. */
  synopsis: string;
  actors: string[];
  countries: string[];
  directors: string[];
  originalTitle: string;
}
