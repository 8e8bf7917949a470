import { venueDocument } from '../venue/venue.mjs';
import { defineService } from './service.mjs';

/** The indoor map's maker has a kit of its own, so the configuration only hands on what opens the centre's map. */
const entry = {
  client_id: 'demo-map-client',
  client_secret: 'demo-map-secret',
  search_key: 'demo-map-search-key',
  search_secret: 'demo-map-search-secret',
  language: 'pt',
  venue_slug: 'centro-da-ribeira',
  script_url: '{origin}/services/mappedin/map.js',
};

export const indoorMap = defineService({ key: 'mappedin', entry, calls: {} });

/** The plan of the building, in the form that the app's own drawing of it reads. */
export const venueCall = {
  service: 'indoor_map',
  endpoint: 'venue',
  at: 'GET indoor-map',
  answer: (centre, { segments: [, , venue], headers, origin }) => {
    if (headers['x-client-id'] !== entry.client_id || headers['x-client-secret'] !== entry.client_secret) {
      return { status: 403, body: { error: 'The key does not open this map.' } };
    }
    return venue === entry.venue_slug
      ? { body: venueDocument(origin, centre.now()) }
      : { status: 404, body: { error: `There is no venue "${venue}".` } };
  },
};
