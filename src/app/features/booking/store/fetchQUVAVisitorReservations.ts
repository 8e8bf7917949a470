/*
 * Loads a visitor's bookings once and spreads them over the store's lists, one for each kind in a
 * fixed table. The configuration links a kind to a service id, and a booking goes where its unit's
 * service matches. The answer is used only while the same account and visitor are still in place.
 * After the lists are set, reminders are started for each kind, and last comes the check for ended
 * bookings.
 */
import { latestOnly } from '@/services/latestOnly';
import type { StoreTask } from '@/store/appStore';
import { QUVAConfigType } from '@/store/config/configTypes';
import { LoadingActions } from '@/store/loading/loadingSlice';
import type { LoadingKey } from '@/store/loading/loadingTypes';
import type { QUVABooking } from '@/store/quva/bookingRecords';
import { QUVAActions, QUVASelectors } from '@/store/quva/quvaSlice';
import { UserSelectors } from '@/store/user/userSlice';

import { BookingStatus } from '../services/quvaRecords';
import { quvaService } from '../services/quvaService';
import { followBookings } from './bookingReminders';
import { getBookingSection } from './bookingSections';
import { checkFinishedReservations } from './checkFinishedReservations';

/**
 * A kind that is not in this table gets neither a list nor reminders from a load.
 */
const listSetters = [
  [QUVAConfigType.PARKING_SPOT, QUVAActions.setParkingSpotVisitorReservations],
  [QUVAConfigType.MEETING_PODS, QUVAActions.setMeetingPodsVisitorReservations],
  [QUVAConfigType.CO_WORKING, QUVAActions.setCoWorkingVisitorReservations],
  [QUVAConfigType.CYCLING_HUB, QUVAActions.setCyclingHubVisitorReservations],
  [QUVAConfigType.PERSONAL_SHOPPER_IMAGE_QUERY, QUVAActions.setPersonalShopperImageQueryVisitorReservationsAction],
  [QUVAConfigType.PERSONAL_SHOPPER_PREMIUM, QUVAActions.setPersonalShopperPremiumVisitorReservationsAction],
  [QUVAConfigType.PERSONAL_SHOPPER_COLORING, QUVAActions.setPersonalShopperColoringVisitorReservationsAction],
  [
    QUVAConfigType.PERSONAL_SHOPPER_IMAGE_QUERY_ONLINE,
    QUVAActions.setPersonalShopperImageQueryOnlineVisitorReservationsAction,
  ],
  [QUVAConfigType.PERSONAL_SHOPPER_WORKSHOPS, QUVAActions.setPersonalShopperWorkshopsVisitorReservationsAction],
  [QUVAConfigType.CHRISTMAS, QUVAActions.setChrismasVisitorReservationsAction],
  [QUVAConfigType.HOSPITAL_TEDDORA, QUVAActions.setHospitalTeddoraVisitorReservationsAction],
  [QUVAConfigType.OBRU, QUVAActions.setObruVisitorReservationsAction],
] as const;

/**
 * Typed as plain strings so that any state the back end sends can be looked up; bookings in other
 * states stay out of the lists.
 */
const listedStates: string[] = Object.values(BookingStatus);

/** Whether a booking is of the service that the centre's configuration names for a kind. */
export const isOfService = (booking: QUVABooking, serviceId?: number): boolean =>
  serviceId !== undefined && booking.unit.zone.service.id === serviceId;

const startFetch = latestOnly();

/**
 * Loads all bookings of the visitor, each into the list of its kind, and may then ask about one that has ended. A failed
 * load changes nothing; tells whether it has succeeded.
 */
export const fetchQUVAVisitorReservations =
  (visitorUuid: string, loadingKey: LoadingKey, subKey?: string): StoreTask<Promise<boolean>> =>
  async (dispatch, getState) => {
    // Joins account and visitor, so a change of either gives a different owner. With neither
    // present it still yields a comparable text.
    const getOwner = () => `${UserSelectors.auth(getState())?.id} ${QUVASelectors.visitor(getState())?.uuid}`;
    // Has to be taken before the first await; later, a sign-out during the call would go
    // unnoticed.
    const isCurrent = startFetch(getOwner);
    const call = quvaService.fetchVisitorReservations(visitorUuid);
    const { value } = await dispatch(LoadingActions.load(loadingKey, call, subKey));
    // An outdated answer is dropped without touching the lists, but still reports true, since the
    // call itself succeeded.
    if (!value.isSuccessful || !isCurrent()) return value.isSuccessful;

    const bookings = value.data ?? [];
    const listed = bookings.filter(({ state }) => listedStates.includes(state));
    // Lists without a match are set too, to an empty one, so that bookings gone from the answer
    // also vanish from the store.
    for (const [kind, setReservations] of listSetters) {
      const serviceId = getBookingSection(getState(), kind)?.quva_service_id;
      const reservations = listed.filter((booking) => isOfService(booking, serviceId));
      dispatch(setReservations(reservations));
      // Not awaited: the load does not wait for the reminders.
      void dispatch(followBookings(kind, reservations));
    }
    // Gets the unfiltered bookings, not just the listed states. It is awaited, so a question it
    // opens is there when the load resolves.
    await dispatch(checkFinishedReservations(bookings));
    return true;
  };
