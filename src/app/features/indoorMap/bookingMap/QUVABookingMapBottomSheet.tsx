/*
 * Draws a bottom sheet with an indoor map and moves that map to one bookable unit. useVenueMap
 * supplies the floors, the places and the load state of the map view behind the ref. When the
 * places, the wanted id or the update key change, an effect looks the unit up, switches to its
 * floor, colours its polygon and then points the camera at it. The floor button opens a dialog
 * whose choice goes to the same map view.
 */
import { useEffect, useEffectEvent, useRef, useState } from 'react';
import { StyleSheet, useWindowDimensions, View } from 'react-native';
import { useSafeAreaInsets } from 'react-native-safe-area-context';

import { Loading } from '@/components/loading/Loading';
import { BaseBottomSheet } from '@/components/sheet/BaseBottomSheet';
import { AppText } from '@/components/text/AppText';
import { Colors } from '@/constants/Colors';
import { headerBarHeight, loadingPlaceholderStyle } from '@/constants/sizes';
import { SIDE_MARGIN } from '@/constants/spacing';
import { textStyles } from '@/constants/textStyles';
import { showSelectOptionDialog } from '@/notices/dialogs';
import { MiMapView } from '@/platform/indoorMap/indoorMap';
import type { MapController } from '@/platform/indoorMap/mapRecords';
import { latestOnly } from '@/services/latestOnly';
import { fillPlaceholders } from '@/services/texts';
import { useText } from '@/services/useText';
import { QUVAConfigType } from '@/store/config/configTypes';
import { useAppDispatch, useShallowEqualAppSelector } from '@/store/hooks';

import { MapErrorPlaceHolder } from '../components/MapErrorPlaceHolder';
import { SdkV4MapFloorSelectionButton } from '../components/SdkV4MapFloorSelectionButton';
import { useVenueMap } from '../components/useVenueMap';
import { selectMapViewOptions } from '../services/mapOptions';

interface QUVABookingMapBottomSheetProps {
  quvaConfigType?: QUVAConfigType;
  show: boolean;
  /** The place to show: the map's own id of it, or the one that other back ends have. */
  locationId?: string;
  unitName: string;
  /** A new one shows the same place again. */
  updateKey: number;
  onDismiss: () => void;
}

/** What a unit is called, by the service that it belongs to. */
const unitLabels: Partial<Record<QUVAConfigType, string>> = {
  [QUVAConfigType.PARKING_SPOT]: 'quva_parking_spot_booking_units_list_item_name_label',
  [QUVAConfigType.MEETING_PODS]: 'quva_meeting_pods_booking_units_list_item_name_label',
  [QUVAConfigType.CO_WORKING]: 'quva_co_working_booking_units_list_item_name_label',
  [QUVAConfigType.CYCLING_HUB]: 'quva_cycling_hub_booking_units_list_item_name_label',
};

/** The places follow the floors after a moment, so that the map has drawn itself before it moves. */
const placesDelay = 500;

/** Shows where a bookable unit is. It stays mounted while it is closed, so that the venue loads once. */
export const QUVABookingMapBottomSheet = ({
  quvaConfigType,
  show,
  locationId,
  unitName,
  updateKey,
  onDismiss,
}: QUVABookingMapBottomSheetProps) => {
  const text = useText();
  const dispatch = useAppDispatch();
  const { height } = useWindowDimensions();
  const { top, bottom } = useSafeAreaInsets();
  const options = useShallowEqualAppSelector(selectMapViewOptions);
  const mapView = useRef<MapController>(null);
  const { mapKey, maps, locations, selectedMap, loadError, isReady, reports, reloadMap } = useVenueMap(
    mapView,
    placesDelay,
  );
  // Passed as the initial state, so that one guard lasts as long as the component. A guard made
  // anew at each render could not know of a run that an earlier render had started.
  const [startFocusing] = useState(latestOnly);

  // An effect event reads the newest places and id whenever it runs, while the effect below alone
  // decides what makes it run again.
  const focusPlace = useEffectEvent(async () => {
    if (locationId === undefined) return;
    // The map's own ids are searched through before any external one. With the places { id: 'a',
    // externalId: '7' } and { id: '7' }, the id '7' finds the second, although the first comes
    // earlier in the list.
    const place =
      locations.find(({ id }) => id === locationId) ?? locations.find(({ externalId }) => externalId === locationId);
    const polygon = place?.polygons?.[0];
    // Nothing is found while the places are still loading; the effect runs again when they arrive.
    // A place without a polygon leaves the map as it is.
    if (!polygon) return;
    // Taken before the wait, so that a later run can outdate this one while the floor is changing.
    const isLatest = startFocusing();
    // The polygon may lie on another floor than the one shown, so the colour and the camera wait
    // for the change of floor.
    await mapView.current?.setMap(polygon.map);
    // If another place was asked for during the wait, going on would colour this one and pull the
    // camera back to it.
    if (!isLatest()) return;
    mapView.current?.setPolygonColor(polygon, Colors.mineShaft3);
    void mapView.current?.Camera.focusOn({ polygons: [polygon] });
  });
  // The update key is not read by the handler; it is listed so that a new one moves the map even
  // if the place is the same. The void keeps the promise from being returned to React as a
  // cleanup.
  useEffect(() => void focusPlace(), [locations, locationId, updateKey]);

  const chooseFloor = () => {
    // The dialog gets plain options: a floor named "Ground" with the short name "G" reads "Ground
    // (G)".
    const floors = maps.map(({ id, name, shortName }) => ({ id, name: `${name} (${shortName})` }));
    dispatch(
      showSelectOptionDialog({
        title: text('map_screen_select_floor_label'),
        options: floors,
        selectedOption: floors.find(({ id }) => id === selectedMap?.id),
        // The dialog hands back one of its options, so the floor that the map needs is looked up
        // again by id.
        onOptionPress: (chosen) => {
          const floor = maps.find(({ id }) => id === chosen.id);
          if (floor) void mapView.current?.setMap(floor);
        },
      }),
    );
  };

  // Undefined without a service, or for one that has no entry in the table; the line for the unit
  // then stays empty.
  const unitLabel = quvaConfigType && unitLabels[quvaConfigType];
  // A changed mapKey makes React mount a new map view. The loading layer is drawn last and covers
  // the rest, so it also has to give way on an error, or it could hide the placeholder and its
  // retry button.
  return (
    <BaseBottomSheet height={height - headerBarHeight - top} onDismiss={onDismiss} show={show}>
      <AppText accessibilityRole="header" numberOfLines={1} style={styles.title}>
        {text('quva_booking_map_bottom_sheet_map_label')}
      </AppText>
      <AppText numberOfLines={1} style={styles.unit}>
        {unitLabel && fillPlaceholders(text(unitLabel), { unit: unitName })}
      </AppText>
      <View style={[styles.map, { marginBottom: bottom + 48 }]}>
        <MiMapView key={mapKey} ref={mapView} {...reports} options={options} style={StyleSheet.absoluteFill} />
        {loadError !== undefined && <MapErrorPlaceHolder onButtonPress={reloadMap} style={StyleSheet.absoluteFill} />}
        <View pointerEvents="box-none" style={styles.floors}>
          <SdkV4MapFloorSelectionButton onPress={chooseFloor} selectedMap={selectedMap} />
        </View>
        <Loading
          animateShowing={false}
          handleAndroidBackPress={false}
          show={!isReady && loadError === undefined}
          style={[loadingPlaceholderStyle, styles.loading]}
        />
      </View>
    </BaseBottomSheet>
  );
};

const styles = StyleSheet.create({
  title: { ...textStyles.heading, marginHorizontal: SIDE_MARGIN },
  unit: { ...textStyles.lead, marginBottom: 16, marginHorizontal: SIDE_MARGIN },
  map: { flex: 1, marginHorizontal: SIDE_MARGIN, overflow: 'hidden', borderRadius: 8 },
  floors: { position: 'absolute', top: 20, right: 20, left: 20 },
  loading: { backgroundColor: Colors.white1 },
});
