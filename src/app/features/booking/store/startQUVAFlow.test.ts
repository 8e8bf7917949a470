/*
 * Follows the way into a booking through the real store, with the back end answered by `wire` and
 * navigation replaced by a spy, so that a screen counts as opened once its route name and params
 * are recorded. The flows run on after their dispatch returns, which is why the tests wait for a
 * route or a dialog before they judge. User, visitor, dialog and onboarding flags live in shared
 * stores and are reset before each test. Further tests cover how the visitor is found or created
 * and how cycling zones are told apart.
 */
import { waitFor } from '@testing-library/react-native';

import { configureBookings, unitDTO, zoneDTO } from '~/src/testing/bookings';
import { accepted } from '~/src/testing/parking';
import { maria, signIn } from '~/src/testing/userAccounts';
import { wire } from '~/src/testing/wire';
import { navigationService } from '@/navigation/navigationService';
import { appStore } from '@/store/appStore';
import { QUVAConfigType as Kind } from '@/store/config/configTypes';
import { DialogActions, DialogSelectors } from '@/store/dialog/dialogSlice';
import type { QUVAUnit } from '@/store/quva/bookingRecords';
import { QUVAActions, QUVASelectors } from '@/store/quva/quvaSlice';
import { LocalStorage } from '@/store/storage/LocalStorage';
import { UserActions } from '@/store/user/userSlice';

import { isQUVACyclingHubBicycleZone, isQUVACyclingHubScooterZone } from './bookingSections';
import type { EventSelection } from './fetchSpecialEventUnit';
import { quvaThunks } from './quvaThunks';
import { navigateCyclingHubHistory, startQUVAFlow } from './startQUVAFlow';

const { dispatch, getState } = appStore;
const service = { id: 5, serviceTitle: 'Fashion' };
const selection: EventSelection = {
  unit: { id: 7, name: 'Santa' } as QUVAUnit,
  unitsAllDays: ['2026-12-01', '2026-12-02'],
  unitsFreeDays: ['2026-12-02'],
};

const navigate = jest.spyOn(navigationService, 'navigate').mockImplementation(() => undefined);

/**
 * Clears earlier calls first, so that the first recorded one belongs to this start. It then waits,
 * since `start` returns before the stored flags are read and the flow has chosen its screen.
 */
const openedBy = async (start: () => void) => {
  navigate.mockClear();
  start();
  await waitFor(() => expect(navigate).toHaveBeenCalled());
  return navigate.mock.calls[0] as [string, Record<string, any>];
};

// Leaves nobody signed in and no visitor known; tests that need either set it themselves. The two
// flags cover both outcomes of the stored onboarding check: parking goes straight on, the cycling
// hub is introduced first.
beforeEach(async () => {
  configureBookings();
  dispatch(UserActions.logout());
  dispatch(QUVAActions.clearVisitor());
  dispatch(DialogActions.hideDialog());
  await LocalStorage.storeQUVAOnboardingShownState(Kind.PARKING_SPOT, true);
  await LocalStorage.storeQUVAOnboardingShownState(Kind.CYCLING_HUB, false);
});

// The same selection is passed for each kind, but the flow looks at it just for events. The
// cycling hub stops at its introduction because its flag is false, while the last three kinds do
// not depend on a stored flag.
it.each([
  [Kind.CYCLING_HUB, 'QUVAOnboarding'],
  [Kind.PARKING_SPOT, 'QUVABookingZones'],
  [Kind.PERSONAL_SHOPPER_PREMIUM, 'QUVAZonesList'],
  [Kind.OBRU, 'QUVAZonesList'],
  [Kind.CHRISTMAS, 'QUVABookingZones'],
])('a booking of %s goes on with %s for who is signed in', async (kind, route) => {
  signIn();
  const [name, params] = await openedBy(() => dispatch(startQUVAFlow(kind, true, service, false, selection)));
  expect(name).toBe(route);
  expect(params).toMatchObject({ navigationCallbackKey: 'QUVA', quvaConfigType: kind, bookNow: true, data: service });
});

it('an event takes its unit and days along, also through the sign-in', async () => {
  // The flow hands days on per unit: the plain list ['2026-12-02'] becomes [{ id: 7, dates:
  // ['2026-12-02'] }].
  const chosen = {
    unit: selection.unit,
    unitsAllDays: [{ id: 7, dates: selection.unitsAllDays }],
    unitsFreeDays: [{ id: 7, dates: selection.unitsFreeDays }],
  };
  // Started twice: signed out, the choice must wait in the callback params of the sign-in; signed
  // in, it reaches the booking screen together with the email.
  const start = () => dispatch(startQUVAFlow(Kind.CHRISTMAS, true, undefined, false, selection));
  const [signInRoute, signInParams] = await openedBy(start);
  expect(signInRoute).toBe('QUVAAuthLogin');
  expect(signInParams.navigationCallbackParams).toMatchObject({
    flowType: 'quva',
    extraData: { quvaConfigType: Kind.CHRISTMAS, bookNow: true, ...chosen },
  });
  signIn();
  expect((await openedBy(start))[1]).toMatchObject({ email: maria.email, ...chosen });
});

describe('an event without a unit at hand', () => {
  const inService = unitDTO(2001, { zone: 201, service: { id: 20 } });
  // No selection is passed, so unit and days have to be fetched: the zones of service 20, then the
  // units of zone 201, then its dates.
  const start = () => dispatch(startQUVAFlow(Kind.CHRISTMAS, true, service));
  const shownTitle = () => (DialogSelectors.dialogProps(getState()) as { title?: string } | undefined)?.title;

  // Runs after the outer setup and replaces its configuration, adding the two titles by which the
  // dialogs are told apart.
  beforeEach(() => {
    configureBookings({
      translations: { quva_event_nothing_bookable_title_label: 'Later', generic_error_dialog_title_label: 'Sorry' },
    });
    signIn();
    wire.on('GET', '/fetch_service_zones/20', accepted([zoneDTO(201, { id: 20 })]));
    wire.on('GET', '/fetch_zone_units/201', accepted([unitDTO(2000, { in_service: false }), inService]));
    // Two answers for one path, in the order of the requests: the first becomes the free days, the
    // second all days.
    wire.on('GET', '/fetch_dates_with_slots/201', accepted(['2026-12-02']), accepted(['2026-12-01', '2026-12-02']));
  });

  // Unit 2000 comes first in the list but is out of service, so 2001 is taken.
  it('is booked with the first one in service', async () => {
    const [route, params] = await openedBy(start);
    expect(route).toBe('QUVABookingZones');
    expect(params).toMatchObject({
      unit: { id: 2001 },
      unitsFreeDays: [{ id: 2001, dates: ['2026-12-02'] }],
      unitsAllDays: [{ id: 2001, dates: ['2026-12-01', '2026-12-02'] }],
    });
  });

  it.each([
    ['when there is none', accepted([]), 'Later'],
    ['when nobody can tell', { status: 503 }, 'Sorry'],
  ])('cannot be booked %s, and the visitor knows why', async (_case, units, title) => {
    // Takes the place of the units prepared above. An empty list is a valid answer and gives
    // "Later"; a 503 leaves the question open and gives "Sorry".
    wire.on('GET', '/fetch_zone_units/201', units);
    navigate.mockClear();
    start();
    // The dialog marks the end of the flow; checking for navigation earlier would pass before
    // anything had happened.
    await waitFor(() => expect(shownTitle()).toBe(title));
    expect(navigate).not.toHaveBeenCalled();
  });
});

it('the details of a service come first when they are asked for, without a sign-in', async () => {
  const [name] = await openedBy(() => dispatch(startQUVAFlow(Kind.PARKING_SPOT, true, service, true)));
  expect(name).toBe('ShoppingServicesListDetails');
  // Without a service there are no details to show, so the flow goes on to the sign-in although
  // they were asked for.
  const [without] = await openedBy(() => dispatch(startQUVAFlow(Kind.PARKING_SPOT, true, undefined, true)));
  expect(without).toBe('QUVAAuthLogin');
});

it('the bookings of the cycling hub open for who has booked before', async () => {
  // Without a visitor id the history turns into a new booking, which meets the hub's introduction
  // as its flag is false.
  expect((await openedBy(() => dispatch(navigateCyclingHubHistory())))[0]).toBe('QUVAOnboarding');
  dispatch(QUVAActions.setVisitor({ uuid: 'v1', email: maria.email }));
  expect((await openedBy(() => dispatch(navigateCyclingHubHistory())))[0]).toBe('QUVABookingHistory');
});

describe('the visitor at the back end', () => {
  const visitor = { uuid: 'v1', email: maria.email, phone_number: '+351912345678' };

  // The last column is the number of visitors created. Of two found the first is used; an empty
  // answer and a failed search both lead to one creation.
  it.each([
    ['is found', accepted([visitor, { ...visitor, uuid: 'v2' }]), 0],
    ['is made known', accepted([]), 1],
    ['is made known after a failed search too', { status: 500 }, 1],
  ])('%s', async (_case, found, created) => {
    signIn();
    wire.on('GET', /fetch_visitor/, found);
    wire.on('POST', '/create_visitor', accepted(visitor));
    await dispatch(quvaThunks.fetchVisitor(maria));
    expect(QUVASelectors.visitor(getState())).toMatchObject({ uuid: 'v1', phoneNumber: '+351912345678' });
    // With `created` at 0 the expected list is empty, which also proves that no creation was sent.
    expect(wire.requests('/create_visitor').map(({ body }) => body)).toEqual(
      Array(created).fill({
        email: maria.email,
        phone_number: '+351912345678',
        shopping_center_lumo_id: 'the centre',
        external_id: maria.id,
      }),
    );
  });

  it('stays unknown when the answer comes after a sign-out', async () => {
    signIn();
    // Replaced by the promise's `resolve` as soon as the answer is set up, so the test decides
    // when the back end replies.
    let answer = () => undefined as void;
    wire.on('GET', /fetch_visitor/, {
      ...accepted([visitor]),
      after: new Promise<void>((resolve) => (answer = resolve)),
    });
    const search = dispatch(quvaThunks.fetchVisitor(maria));
    dispatch(UserActions.logout());
    answer();
    // The search has to finish before the check, or a visitor stored late would go unnoticed.
    await search;
    expect(QUVASelectors.visitor(getState())).toBeNull();
  });

  it('is not looked for when nobody is signed in any more', async () => {
    // An answer lies ready, so a search that stored its result would show up as a visitor.
    wire.on('GET', /fetch_visitor/, accepted([visitor]));
    await dispatch(quvaThunks.fetchVisitor(maria));
    expect(QUVASelectors.visitor(getState())).toBeNull();
  });
});

test('bicycles and scooters are parked each in the zone that the centre names', () => {
  configureBookings({ cycling_hub: { booking_zones: { bicycle_zone_id: 41, scooter_zone_id: 42 } } } as object);
  // Gives the pair [bicycle, scooter] for a zone id; 43 is named for neither and has to fail both.
  const parks = (id: number) => [
    isQUVACyclingHubBicycleZone(getState(), { id }),
    isQUVACyclingHubScooterZone(getState(), { id }),
  ];
  expect([41, 42, 43].map(parks)).toEqual([
    [true, false],
    [false, true],
    [false, false],
  ]);
});
