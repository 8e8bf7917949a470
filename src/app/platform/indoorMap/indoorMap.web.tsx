import { type ComponentType, useEffect, useEffectEvent, useState } from 'react';
import { View } from 'react-native';

import { loadVenue } from './drawn/drawnVenue';
import type { MapOptions, MapVenue, MapViewProps } from './mapRecords';

export { DrawnMiniMap as MiMiniMap } from './drawn/DrawnMiniMap';

/** The large map comes with what moves it, which nothing else needs: it is loaded when the first one opens. */
export const MiMapView = (props: MapViewProps) => {
  const [loaded, setLoaded] = useState<{ Map: ComponentType<MapViewProps> }>();
  const fail = useEffectEvent(() => props.onVenueLoadError?.({ error: { name: 'MapNotLoaded' } }));

  useEffect(() => {
    let isCurrent = true;
    import('./drawn/DrawnMapView').then(
      ({ DrawnMapView }) => isCurrent && setLoaded({ Map: DrawnMapView }),
      () => isCurrent && fail(),
    );
    return () => {
      isCurrent = false;
    };
  }, []);

  return loaded ? <loaded.Map {...props} /> : <View style={props.style} />;
};

export const getVenue = (options: MapOptions): Promise<MapVenue> => loadVenue(options);
