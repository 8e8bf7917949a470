/*
 * Tells for one service id of the catalogue whether the visitor has something going on there. The
 * id is matched against the configuration sections in the order of the table, and only the row
 * that matches looks into its own part of the store. When that row finds no use, the answer is
 * undefined and later rows with the same id are not tried. The result follows from the state and
 * the time passed in.
 */
import type { RootState } from '@/store/appStore';
import { AutomatedLocksSelectors } from '@/store/automatedLocks/automatedLocksSlice';
import { ConfigSelectors } from '@/store/config/configSlice';
import { QUVAConfigType } from '@/store/config/configTypes';
import type { QUVABooking } from '@/store/quva/bookingRecords';
import { ParkingSessionState } from '@/store/quva/paymentTypes';
import { QUVASelectors } from '@/store/quva/quvaSlice';
import { SmartParkingSelectors } from '@/store/smartParking/smartParkingSlice';
import { StoreCarLocationSelectors } from '@/store/storeCarLocation/storeCarLocationSlice';

import { getActiveBookings } from './bookingWindow';

/**
 * Only a booking carries its kind and record, because several kinds share that use.
 */
type ActiveService =
  { use: 'booking'; kind: QUVAConfigType; booking: QUVABooking } | { use: 'carLocation' | 'babyStroller' | 'parking' };

interface Row {
  /**
   * A missing section or id gives undefined, which never equals the number looked for, so the row
   * is passed over.
   */
  getSection: (state: RootState) => { shopping_service_id?: number } | undefined;
  findUse: (state: RootState, now: number) => ActiveService | undefined;
}

const booked = (kind: QUVAConfigType): Row => ({
  getSection: (state) => ConfigSelectors.quvaConfig(state, kind),
  findUse: (state, now) => {
    // The list comes sorted by start, so its first entry is the next booking; an empty list leaves
    // undefined, which is handed on as no use.
    const [booking] = getActiveBookings(QUVASelectors.quvaVisitorReservations(state, kind), now);
    return booking && { use: 'booking', kind, booking };
  },
});

/** Which service of the catalogue is which, and whether the visitor uses it; of two with one id, the first counts. */
const rows: Row[] = [
  booked(QUVAConfigType.CYCLING_HUB),
  booked(QUVAConfigType.MEETING_PODS),
  booked(QUVAConfigType.CO_WORKING),
  booked(QUVAConfigType.PARKING_SPOT),
  {
    getSection: ConfigSelectors.storeCarLocationConfig,
    findUse: (state) => (StoreCarLocationSelectors.hasCarLocation(state) ? { use: 'carLocation' } : undefined),
  },
  {
    getSection: ConfigSelectors.bookBabyStrollerConfig,
    findUse: (state) => (AutomatedLocksSelectors.babyStrollers(state).length > 0 ? { use: 'babyStroller' } : undefined),
  },
  booked(QUVAConfigType.PERSONAL_SHOPPER_IMAGE_QUERY),
  booked(QUVAConfigType.PERSONAL_SHOPPER_PREMIUM),
  booked(QUVAConfigType.PERSONAL_SHOPPER_COLORING),
  booked(QUVAConfigType.PERSONAL_SHOPPER_IMAGE_QUERY_ONLINE),
  booked(QUVAConfigType.PERSONAL_SHOPPER_WORKSHOPS),
  {
    getSection: ConfigSelectors.smartParkingConfig,
    // One ongoing session among several is enough; an undefined list counts as no use.
    findUse: (state) =>
      SmartParkingSelectors.parkingSession(state)?.some((session) => session.state === ParkingSessionState.ONGOING)
        ? { use: 'parking' }
        : undefined,
  },
  booked(QUVAConfigType.CHRISTMAS),
  booked(QUVAConfigType.HOSPITAL_TEDDORA),
];

/** What the visitor uses now or soon of a service in the catalogue; of several bookings, the next one. */
export const findActiveService = (state: RootState, serviceId: number, now: number): ActiveService | undefined =>
  rows.find(({ getSection }) => getSection(state)?.shopping_service_id === serviceId)?.findUse(state, now);
