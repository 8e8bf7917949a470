/*
 * Holds the visitor of the reservable services, their billing and payment choices, the ongoing
 * parking session and separate booking lists for the kinds of service. A setter carries a complete
 * value as its payload, and the reducer table names the field that takes it; clearing puts the
 * whole slice back to its start. Readers use a list's own selector or, when the kind is known only
 * at run time, `quvaVisitorReservations`, which looks the selector up in a table. The general
 * personal-shopper kind has no field of its own: its bookings are joined from five lists on
 * reading.
 */
import { QUVAConfigType } from '@/store/config/configTypes';
import { PaymentMethodType, ProfileType } from '@/store/quva/paymentTypes';
import { QUVATypes } from '@/store/quva/quvaTypes';
import type { QUVABooking, QUVAVisitor } from '@/store/quva/bookingRecords';
import type { ParkingSession } from '@/store/smartParking/parkingRecords';
import { sliceReducer } from '@/store/sliceReducer';

/** What is known of the visitor at the reservable-services back end. */
interface QUVAState {
  visitor: QUVAVisitor | null;
  /**
   * The template type accepts the plain texts "personal" and "business" as well as the enum
   * members, so a value that arrives as text needs no cast.
   */
  visitorBillingProfileType: `${ProfileType}`;
  visitorPaymentMethodType: `${PaymentMethodType}`;
  /**
   * Null when no session is known. It is a smart-parking session, not a booking, and is set apart
   * from the reservation lists.
   */
  ongoingParking: ParkingSession | null;
  /**
   * This list and those below start empty, so an empty list can mean that nothing was loaded yet
   * as well as that there are no bookings.
   */
  parkingSpotVisitorReservations: QUVABooking[];
  meetingPodsVisitorReservations: QUVABooking[];
  coWorkingVisitorReservations: QUVABooking[];
  cyclingHubVisitorReservations: QUVABooking[];
  personalShopperImageQueryVisitorReservations: QUVABooking[];
  personalShopperPremiumVisitorReservations: QUVABooking[];
  personalShopperColoringVisitorReservations: QUVABooking[];
  personalShopperImageQueryOnlineVisitorReservations: QUVABooking[];
  personalShopperWorkshopsVisitorReservations: QUVABooking[];
  christmasVisitorReservations: QUVABooking[];
  hospitalTeddoraVisitorReservations: QUVABooking[];
  obruVisitorReservations: QUVABooking[];
}

type Root = { quva: QUVAState };

/**
 * The type parameter keeps the literal type of the argument. Each creator thus has its own action
 * type, which `typeof QUVAActions` passes on to the reducer table; with a plain `string` the
 * creators could not be told apart by type.
 */
const setReservations =
  <Type extends string>(type: Type) =>
  (reservations: QUVABooking[]) => ({ type, payload: reservations });

export const QUVAActions = {
  // Null empties this field only: bookings, choices and the parking session stay. `clearVisitor`
  // is the action that resets those too.
  setVisitor: (visitor: QUVAVisitor | null) => ({ type: QUVATypes.SET_VISITOR, payload: visitor }),
  setParkingSpotVisitorReservations: setReservations(QUVATypes.SET_PARKING_SPOT_VISITOR_RESERVATIONS),
  setMeetingPodsVisitorReservations: setReservations(QUVATypes.SET_MEETING_PODS_VISITOR_RESERVATIONS),
  setCoWorkingVisitorReservations: setReservations(QUVATypes.SET_CO_WORKING_VISITOR_RESERVATIONS),
  setCyclingHubVisitorReservations: setReservations(QUVATypes.SET_CYCLING_HUB_VISITOR_RESERVATIONS),
  setPersonalShopperImageQueryVisitorReservationsAction: setReservations(
    QUVATypes.SET_PERSONAL_SHOPPER_IMAGE_QUERY_VISITOR_RESERVATIONS,
  ),
  setPersonalShopperPremiumVisitorReservationsAction: setReservations(
    QUVATypes.SET_PERSONAL_SHOPPER_PREMIUM_VISITOR_RESERVATIONS,
  ),
  setPersonalShopperColoringVisitorReservationsAction: setReservations(
    QUVATypes.SET_PERSONAL_SHOPPER_COLORING_VISITOR_RESERVATIONS,
  ),
  setPersonalShopperImageQueryOnlineVisitorReservationsAction: setReservations(
    QUVATypes.SET_PERSONAL_SHOPPER_IMAGE_QUERY_ONLINE_VISITOR_RESERVATIONS,
  ),
  setPersonalShopperWorkshopsVisitorReservationsAction: setReservations(
    QUVATypes.SET_PERSONAL_SHOPPER_WORKSHOPS_VISITOR_RESERVATIONS,
  ),
  setChrismasVisitorReservationsAction: setReservations(QUVATypes.SET_CHRISTMAS_VISITOR_RESERVATIONS),
  setHospitalTeddoraVisitorReservationsAction: setReservations(QUVATypes.SET_HOSPITAL_TEDDORA_VISITOR_RESERVATIONS),
  setObruVisitorReservationsAction: setReservations(QUVATypes.SET_OBRU_VISITOR_RESERVATIONS),
  setVisitorBillingProfile: (profileType: `${ProfileType}`) => ({
    type: QUVATypes.SET_VISITOR_BILLING_PROFILE_TYPE,
    payload: profileType,
  }),
  // Remembers only the kind of payment method, not the method's record, its uuid or its phone
  // number.
  setVisitorPaymentMethod: (methodType: `${PaymentMethodType}`) => ({
    type: QUVATypes.SET_VISITOR_PAYMENT_METHOD_TYPE,
    payload: methodType,
  }),
  setOngoingParking: (session: ParkingSession | null) => ({ type: QUVATypes.SET_ONGOING_PARKING, payload: session }),
  clearVisitor: () => ({ type: QUVATypes.CLEAR_VISITOR }),
};

/**
 * Declared before `QUVASelectors` because the personal-shopper list and the table by kind read
 * these functions while the module loads.
 */
const reservations = {
  parkingSpotVisitorReservations: (state: Root) => state.quva.parkingSpotVisitorReservations,
  meetingPodsVisitorReservations: (state: Root) => state.quva.meetingPodsVisitorReservations,
  coWorkingVisitorReservations: (state: Root) => state.quva.coWorkingVisitorReservations,
  cyclingHubVisitorReservations: (state: Root) => state.quva.cyclingHubVisitorReservations,
  personalShopperImageQueryVisitorReservations: (state: Root) =>
    state.quva.personalShopperImageQueryVisitorReservations,
  personalShopperPremiumVisitorReservations: (state: Root) => state.quva.personalShopperPremiumVisitorReservations,
  personalShopperColoringVisitorReservations: (state: Root) => state.quva.personalShopperColoringVisitorReservations,
  personalShopperImageQueryOnlineVisitorReservations: (state: Root) =>
    state.quva.personalShopperImageQueryOnlineVisitorReservations,
  personalShopperWorkshopsVisitorReservations: (state: Root) => state.quva.personalShopperWorkshopsVisitorReservations,
  christmasVisitorReservations: (state: Root) => state.quva.christmasVisitorReservations,
  hospitalTeddoraVisitorReservations: (state: Root) => state.quva.hospitalTeddoraVisitorReservations,
  obruVisitorReservations: (state: Root) => state.quva.obruVisitorReservations,
};

/** The order counts: a booking that stands in several lists is shown at its first place. */
const personalShopperLists = [
  reservations.personalShopperImageQueryVisitorReservations,
  reservations.personalShopperPremiumVisitorReservations,
  reservations.personalShopperColoringVisitorReservations,
  reservations.personalShopperImageQueryOnlineVisitorReservations,
  reservations.personalShopperWorkshopsVisitorReservations,
];

/**
 * Being `Partial`, the table compiles even when a kind has no entry. A new kind with bookings must
 * be added here by hand, besides its field, start value, setter, selector and reducer entry;
 * otherwise `quvaVisitorReservations` returns undefined for it.
 */
const reservationsByKind: Partial<Record<QUVAConfigType, (state: Root) => QUVABooking[]>> = {
  [QUVAConfigType.PARKING_SPOT]: reservations.parkingSpotVisitorReservations,
  [QUVAConfigType.MEETING_PODS]: reservations.meetingPodsVisitorReservations,
  [QUVAConfigType.CO_WORKING]: reservations.coWorkingVisitorReservations,
  [QUVAConfigType.CYCLING_HUB]: reservations.cyclingHubVisitorReservations,
  [QUVAConfigType.PERSONAL_SHOPPER_IMAGE_QUERY]: reservations.personalShopperImageQueryVisitorReservations,
  [QUVAConfigType.PERSONAL_SHOPPER_PREMIUM]: reservations.personalShopperPremiumVisitorReservations,
  [QUVAConfigType.PERSONAL_SHOPPER_COLORING]: reservations.personalShopperColoringVisitorReservations,
  [QUVAConfigType.PERSONAL_SHOPPER_IMAGE_QUERY_ONLINE]: reservations.personalShopperImageQueryOnlineVisitorReservations,
  [QUVAConfigType.PERSONAL_SHOPPER_WORKSHOPS]: reservations.personalShopperWorkshopsVisitorReservations,
  [QUVAConfigType.CHRISTMAS]: reservations.christmasVisitorReservations,
  [QUVAConfigType.HOSPITAL_TEDDORA]: reservations.hospitalTeddoraVisitorReservations,
  [QUVAConfigType.OBRU]: reservations.obruVisitorReservations,
  // Joins the lists in their order, then the Set drops repeats and keeps the first place of each
  // booking: [a, b], [b, c] and three empty lists give [a, b, c]. The Set compares objects by
  // identity, not by uuid. `?? []` makes an absent list count as empty; without it, flatMap would
  // put an undefined among the bookings.
  [QUVAConfigType.PERSONAL_SHOPPER]: (state) => [...new Set(personalShopperLists.flatMap((list) => list(state) ?? []))],
};

/**
 * The spread offers the single-list selectors under their own names. They return the stored array
 * itself, so a component that selects one does not redraw while that list is unchanged.
 */
export const QUVASelectors = {
  ...reservations,
  // A component that selects the whole slice redraws when any field changes; the narrower
  // selectors avoid that.
  state: (state: Root) => state.quva,
  visitor: (state: Root) => state.quva.visitor,
  visitorBillingProfileType: (state: Root) => state.quva.visitorBillingProfileType,
  visitorPaymentMethodType: (state: Root) => state.quva.visitorPaymentMethodType,
  visitorOngoingParking: (state: Root) => state.quva.ongoingParking,
  /**
   * The bookings of a kind of service; nothing for a kind without a list. PERSONAL_SHOPPER joins its five lists into
   * a new one at every call: select it with `useShallowEqualAppSelector`.
   */
  quvaVisitorReservations: (state: Root, kind: QUVAConfigType): QUVABooking[] | undefined =>
    reservationsByKind[kind]?.(state),
};

/**
 * Also the state after `clearVisitor`, so the next visitor starts with personal billing and MBWAY.
 * The same arrays come back at each reset: they must not be changed in place, or the start value
 * would change with them.
 */
const initialState: QUVAState = {
  visitor: null,
  visitorBillingProfileType: ProfileType.PERSONAL,
  visitorPaymentMethodType: PaymentMethodType.MBWAY,
  ongoingParking: null,
  parkingSpotVisitorReservations: [],
  meetingPodsVisitorReservations: [],
  coWorkingVisitorReservations: [],
  cyclingHubVisitorReservations: [],
  personalShopperImageQueryVisitorReservations: [],
  personalShopperPremiumVisitorReservations: [],
  personalShopperColoringVisitorReservations: [],
  personalShopperImageQueryOnlineVisitorReservations: [],
  personalShopperWorkshopsVisitorReservations: [],
  christmasVisitorReservations: [],
  hospitalTeddoraVisitorReservations: [],
  obruVisitorReservations: [],
};

/**
 * A field name as the entry means that the payload becomes that field's value. Setter, entry and
 * selector must agree on the field, since two lists of the same type could be swapped without a
 * type error.
 */
export default sliceReducer<QUVAState, typeof QUVAActions>(initialState, {
  [QUVATypes.SET_VISITOR]: 'visitor',
  [QUVATypes.SET_PARKING_SPOT_VISITOR_RESERVATIONS]: 'parkingSpotVisitorReservations',
  [QUVATypes.SET_MEETING_PODS_VISITOR_RESERVATIONS]: 'meetingPodsVisitorReservations',
  [QUVATypes.SET_CO_WORKING_VISITOR_RESERVATIONS]: 'coWorkingVisitorReservations',
  [QUVATypes.SET_CYCLING_HUB_VISITOR_RESERVATIONS]: 'cyclingHubVisitorReservations',
  [QUVATypes.SET_PERSONAL_SHOPPER_IMAGE_QUERY_VISITOR_RESERVATIONS]: 'personalShopperImageQueryVisitorReservations',
  [QUVATypes.SET_PERSONAL_SHOPPER_PREMIUM_VISITOR_RESERVATIONS]: 'personalShopperPremiumVisitorReservations',
  [QUVATypes.SET_PERSONAL_SHOPPER_COLORING_VISITOR_RESERVATIONS]: 'personalShopperColoringVisitorReservations',
  [QUVATypes.SET_PERSONAL_SHOPPER_IMAGE_QUERY_ONLINE_VISITOR_RESERVATIONS]:
    'personalShopperImageQueryOnlineVisitorReservations',
  [QUVATypes.SET_PERSONAL_SHOPPER_WORKSHOPS_VISITOR_RESERVATIONS]: 'personalShopperWorkshopsVisitorReservations',
  [QUVATypes.SET_CHRISTMAS_VISITOR_RESERVATIONS]: 'christmasVisitorReservations',
  [QUVATypes.SET_HOSPITAL_TEDDORA_VISITOR_RESERVATIONS]: 'hospitalTeddoraVisitorReservations',
  [QUVATypes.SET_OBRU_VISITOR_RESERVATIONS]: 'obruVisitorReservations',
  [QUVATypes.SET_VISITOR_BILLING_PROFILE_TYPE]: 'visitorBillingProfileType',
  [QUVATypes.SET_VISITOR_PAYMENT_METHOD_TYPE]: 'visitorPaymentMethodType',
  [QUVATypes.SET_ONGOING_PARKING]: 'ongoingParking',
  // Drops the billing and payment choices and the parking session along with the visitor and the
  // bookings.
  [QUVATypes.CLEAR_VISITOR]: () => initialState,
});
