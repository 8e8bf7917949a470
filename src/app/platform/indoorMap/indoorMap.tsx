import { type ComponentType, useEffect, useState } from 'react';
import { View } from 'react-native';

import { playsOutsideServices } from '@/platform/demoCentre';

import type { MapOptions, MapVenue, MapViewProps, MiniMapProps } from './mapRecords';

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

/** The centre's indoor map. */
export const MiMapView = (props: MapViewProps) => {
  const form = useForm();
  return form ? <form.MiMapView {...props} /> : <View style={props.style} />;
};

/** A small still map with one place on it. */
export const MiMiniMap = (props: MiniMapProps) => {
  const form = useForm();
  return form ? <form.MiMiniMap {...props} /> : <View style={props.style} />;
};

/** What the map knows of the building, without a map. */
export const getVenue = async (options: MapOptions): Promise<MapVenue> => (await loadForm()).getVenue(options);
