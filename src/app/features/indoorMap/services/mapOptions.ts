import type { MapOptions } from '@/platform/indoorMap/mapRecords';
import type { RootState } from '@/store/appStore';
import { ConfigSelectors } from '@/store/config/configSlice';

/** What opens the centre's map: the keys and the venue of the configuration. */
export const selectMapOptions = (state: RootState): MapOptions => {
  const service = ConfigSelectors.generalConfig(state)?.services?.mappedin;
  return { clientId: service?.client_id, clientSecret: service?.client_secret, venue: service?.venue_slug };
};

/** The big map also names the language of its texts, and shows the building as visitors of the web site see it. */
export const selectMapViewOptions = (state: RootState): MapOptions => ({
  ...selectMapOptions(state),
  language: ConfigSelectors.generalConfig(state)?.services?.mappedin?.language,
  perspective: 'Website',
});
