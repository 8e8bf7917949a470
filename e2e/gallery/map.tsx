/*
 * Shows the button that points to a place on the map, and the booking map sheet in two states.
 * `BookingMap` takes what the sheet displays from a hook: opening hands the unit of the given type
 * to `showMapBottomSheet`, and dismissing goes through `hideMapBottomSheet`. One piece opens its
 * sheet upon mounting, the other waits for a press on the button.
 */
import { useEffect } from 'react';
import { View } from 'react-native';

import { OverlayHost } from '@/components/overlay/OverlayHost';
import { MainButton } from '@/components/buttons/MainButton';
import { QUVABookingMapBottomSheet } from '@/features/indoorMap/bookingMap/QUVABookingMapBottomSheet';
import { useQUVABookingMapBottomSheet } from '@/features/indoorMap/bookingMap/useQUVABookingMapBottomSheet';
import { PlaceOnMap } from '@/features/indoorMap/components/PlaceOnMap';
import { AppNotices } from '@/startup/AppNotices';
import { QUVAConfigType } from '@/store/config/configTypes';
import type { Piece } from './piece';

/**
 * The keys also set the type of `BookingMap`'s prop, so a further configuration type needs its
 * unit here before a piece can use it.
 */
const units = {
  [QUVAConfigType.PARKING_SPOT]: { name: 'B1', mapId: 'B12' },
  [QUVAConfigType.MEETING_PODS]: { name: 'Foz', mapId: 'sala-foz' },
};

const BookingMap = ({ type, opens = false }: { type: keyof typeof units; opens?: boolean }) => {
  const { mapLocationId, mapUnitName, mapUpdateKey, isMapBottomSheetShown, showMapBottomSheet, hideMapBottomSheet } =
    useQUVABookingMapBottomSheet(type);
  // `void` drops the result, so the effect and the press share one function that returns nothing.
  const show = () => void showMapBottomSheet(units[type]);
  useEffect(() => {
    if (opens) show();
    // Opens once, as a screen does that is asked for a place at once.
    // eslint-disable-next-line react-hooks/exhaustive-deps
  }, []);

  return (
    <OverlayHost>
      <View style={{ flex: 1, padding: 20 }}>
        <MainButton label="Ver no mapa" onPress={show} />
      </View>
      <QUVABookingMapBottomSheet
        locationId={mapLocationId}
        onDismiss={hideMapBottomSheet}
        quvaConfigType={type}
        show={isMapBottomSheetShown}
        unitName={mapUnitName}
        updateKey={mapUpdateKey}
      />
      <AppNotices />
    </OverlayHost>
  );
};

const pieces: Piece[] = [
  {
    name: 'placeOnMap',
    draw: () => (
      <PlaceOnMap buttonLabel="Ver no mapa" onPress={() => undefined} placeId="fraldario" title="Sala de amamentação" />
    ),
  },
  { name: 'bookingMap', alone: true, draw: () => <BookingMap opens type={QUVAConfigType.PARKING_SPOT} /> },
  { name: 'bookingMapLater', alone: true, draw: () => <BookingMap type={QUVAConfigType.MEETING_PODS} /> },
];

export default pieces;
