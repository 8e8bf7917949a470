import type { MapOptions, MapVenue } from './mapRecords';
import { loadVenue } from './drawn/drawnVenue';

export { DrawnMapView as MiMapView } from './drawn/DrawnMapView';
export { DrawnMiniMap as MiMiniMap } from './drawn/DrawnMiniMap';

export const getVenue = (options: MapOptions): Promise<MapVenue> => loadVenue(options);
