import { calendar } from '@/platform/calendar';
import type { RootState, StoreTask } from '@/store/appStore';
import { QUVAConfigType } from '@/store/config/configTypes';
import type { QUVABooking, QUVAUnit } from '@/store/quva/bookingRecords';

import { getServiceGroup } from '../services/serviceGroups';
import { getServiceKind } from '../services/serviceKinds';
import { isQUVACyclingHubBicycleZone, isQUVACyclingHubScooterZone } from './bookingSections';

/** What a booking is of, in a word or two. */
export const getTypeName = (state: RootState, kind: QUVAConfigType | undefined, unit: QUVAUnit): string => {
  if (kind !== QUVAConfigType.CYCLING_HUB) return getServiceKind(kind).typeName ?? '';
  if (isQUVACyclingHubBicycleZone(state, unit.zone)) return 'Estacionar Bicicletas';
  return isQUVACyclingHubScooterZone(state, unit.zone) ? 'Estacionar Trotinetes' : '';
};

/** Saves a booking in the visitor's calendar; tells whether that worked. */
export const addBookingToCalendar =
  (kind: QUVAConfigType | undefined, { unit, startDate, endDate }: QUVABooking): StoreTask<Promise<boolean>> =>
  async (_dispatch, getState) => {
    // The units of events have names that say it all.
    const title =
      getServiceGroup(kind) === 'event' ? unit.name : `${getTypeName(getState(), kind, unit)}: ${unit.name}`;
    try {
      await calendar.saveEvent({
        title,
        startDate: new Date(startDate).toISOString(),
        endDate: new Date(endDate).toISOString(),
      });
      return true;
    } catch {
      return false;
    }
  };
