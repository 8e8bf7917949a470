import { type ComponentType, useEffect, useImperativeHandle, useRef, useState } from 'react';
import { View } from 'react-native';

import { playsOutsideServices } from '@/platform/demoCentre';

import type { MapController, MapOptions, MapVenue, MapViewProps, MiniMapProps } from './mapRecords';

interface MapForm {
  MiMapView: ComponentType<MapViewProps>;
  MiMiniMap: ComponentType<MiniMapProps>;
  getVenue: (options: MapOptions) => Promise<MapVenue>;
}

/** The maker's kit is large: nothing of it runs before a real centre's map opens. */
const loadForm = async (): Promise<MapForm> =>
  playsOutsideServices()
    ? import('./indoorMap.web')
    : ((await import('@mappedin/react-native-sdk')) as unknown as MapForm);

const useForm = () => {
  const [form, setForm] = useState<MapForm>();
  useEffect(() => {
    void loadForm().then(setForm);
  }, []);
  return form;
};

interface KitMapProps extends MapViewProps {
  Map: MapForm['MiMapView'];
}

/** Whichever map is told to look somewhere, the kit turns the one that came last: so the one that is told comes last. */
const KitMap = ({ Map, ref, ...rest }: KitMapProps) => {
  const kitRef = useRef<MapController>(null);
  useImperativeHandle(ref, () => {
    const map = kitRef.current;
    if (!map) return map as never;
    const { focusOn } = map.Camera;
    map.Camera.focusOn = (targets) => {
      Object.assign(map.constructor, { instance: map });
      return focusOn(targets);
    };
    return map;
  }, []);
  return <Map {...rest} ref={kitRef} />;
};

/** The centre's indoor map. */
export const MiMapView = (props: MapViewProps) => {
  const form = useForm();
  if (!form) return <View style={props.style} />;
  return playsOutsideServices() ? <form.MiMapView {...props} /> : <KitMap {...props} Map={form.MiMapView} />;
};

/** A small still map with one place on it. */
export const MiMiniMap = (props: MiniMapProps) => {
  const form = useForm();
  return form ? <form.MiMiniMap {...props} /> : <View style={props.style} />;
};

/** What the map knows of the building, without a map. */
export const getVenue = async (options: MapOptions): Promise<MapVenue> => (await loadForm()).getVenue(options);
