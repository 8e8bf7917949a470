import { useState } from 'react';

import { storeCarLocationThunks } from '@/features/carLocation/store/storeCarLocationThunks';
import type { StoreTask } from '@/store/appStore';
import { QUVAConfigType } from '@/store/config/configTypes';
import { DataSelectors } from '@/store/data/dataSlice';
import { useAppDispatch } from '@/store/hooks';
import type { QUVABooking, QUVAUnit } from '@/store/quva/bookingRecords';

type BookedUnit = Pick<QUVAUnit, 'mapId' | 'name'>;

const isQUVABooking = (value: Pick<QUVABooking, 'unit'> | BookedUnit): value is Pick<QUVABooking, 'unit'> =>
  'unit' in value;

/**
 * Where a unit lies on the indoor map. A parking spot names the code on its pillar, which knows the place; an unknown
 * code may be the place itself.
 */
export const findUnitPlace =
  (quvaConfigType: QUVAConfigType | undefined, mapId?: string): StoreTask<Promise<string | undefined>> =>
  async (dispatch, getState) => {
    if (quvaConfigType !== QUVAConfigType.PARKING_SPOT) return mapId;
    const stored = DataSelectors.parkingQRCodes(getState());
    const codes = stored?.length ? stored : (await dispatch(storeCarLocationThunks.fetchParkingQRCodes())).data;
    const code = codes?.find(({ QRCodeId }) => QRCodeId === mapId);
    return code ? code.mappedinLocationId : mapId;
  };

const closed = { mapLocationId: undefined as string | undefined, mapUnitName: '', isMapBottomSheetShown: false };

/** Opens and closes the sheet that shows where a bookable unit is. */
export const useQUVABookingMapBottomSheet = (quvaConfigType?: QUVAConfigType) => {
  const dispatch = useAppDispatch();
  const [sheet, setSheet] = useState(() => ({ ...closed, mapUpdateKey: Math.random() }));

  return {
    ...sheet,
    showMapBottomSheet: async (booked: Pick<QUVABooking, 'unit'> | BookedUnit): Promise<void> => {
      const { mapId, name } = isQUVABooking(booked) ? booked.unit : booked;
      const mapLocationId = await dispatch(findUnitPlace(quvaConfigType, mapId));
      setSheet({ mapLocationId, mapUnitName: name, isMapBottomSheetShown: true, mapUpdateKey: Math.random() });
    },
    hideMapBottomSheet: () => setSheet((shown) => ({ ...shown, isMapBottomSheetShown: false })),
  };
};
