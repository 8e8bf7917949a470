import { appStore } from '@/store/appStore';
import { BaseModalActions, BaseModalSelectors } from '@/store/baseModal/baseModalSlice';
import { BaseModal } from '@/store/baseModal/baseModalTypes';
import { ConfigActions, ConfigSelectors } from '@/store/config/configSlice';
import { QUVAConfigType } from '@/store/config/configTypes';
import type { RemoteConfiguration } from '@/store/config/remoteConfiguration';
import { DataActions, DataSelectors } from '@/store/data/dataSlice';
import { DialogActions, DialogSelectors } from '@/store/dialog/dialogSlice';
import { Dialogs } from '@/store/dialog/dialogTypes';
import { MapActions, MapSelectors } from '@/store/map/mapSlice';
import { MapStateActionType } from '@/store/map/mapTypes';
import { NetInfoActions, NetInfoSelectors } from '@/store/netInfo/netInfoSlice';
import { PaymentMethodType, ProfileType } from '@/store/quva/paymentTypes';
import { QUVAActions, QUVASelectors } from '@/store/quva/quvaSlice';
import type { UserAccumulator } from '@/store/dealsAndRewards/rewardRecords';
import type { QUVABooking } from '@/store/quva/bookingRecords';
import type { LoginUserResponse, User, UserCoupon } from '@/store/user/userRecords';
import { UserActions, UserSelectors } from '@/store/user/userSlice';
import { VantorHubAuthTokenDataMapper } from '@/store/vantorHub/VantorHubAuthTokenDataMapper';

const { dispatch, getState } = appStore;

const booking = (uuid: string) => ({ uuid }) as QUVABooking;

describe('configuration', () => {
  test('without a document the app still has tabs, a menu and colours', () => {
    const state = getState();
    expect(ConfigSelectors.mainTabs(state)).toEqual([]);
    expect(ConfigSelectors.mainMenu(state)).toEqual([]);
    expect(ConfigSelectors.themeConfig(state)).toMatchObject({
      action_color: '#000000',
      secondary_color: '#FFFFFF',
      deals_carousel_item_text_secondary_color: '#989898',
    });
    expect(ConfigSelectors.generalConfig(state)).toBeUndefined();
    expect(ConfigSelectors.personalShopperPremiumConfig(state)).toBeUndefined();
    // The same lists every time, or every reader would draw again.
    expect(ConfigSelectors.mainTabs(state)).toBe(ConfigSelectors.mainTabs(state));
  });

  test('a section is found by its kind of service, and a second document replaces the first', () => {
    const premium = { quva_service_id: 7 };
    dispatch(ConfigActions.setFirebaseConfig({ obru: {}, personal_shopper: { premium }, queue_christmas: {} }));
    expect(ConfigSelectors.quvaConfig(getState(), QUVAConfigType.PERSONAL_SHOPPER_PREMIUM)).toBe(premium);
    expect(ConfigSelectors.quvaConfig(getState(), QUVAConfigType.PERSONAL_SHOPPER)).toBeUndefined();
    expect(ConfigSelectors.quvaConfig(getState(), QUVAConfigType.QUEUE_CHRISTMAS)).toBeUndefined();

    const next: RemoteConfiguration = { tabs: [{ id: '1', name: 'Home' }] };
    dispatch(ConfigActions.setFirebaseConfig(next));
    expect(ConfigSelectors.firebaseConfig(getState())).toBe(next);
    expect(ConfigSelectors.obruConfig(getState())).toBeUndefined();
  });
});

test('the device counts as offline only when a report says so', () => {
  const reports = [{ isConnected: false }, { isConnected: null }, { isConnected: true }, {}];
  expect(NetInfoSelectors.isNetworkConnected(getState())).toBe(true);
  const answers = reports.map((report) => {
    dispatch(NetInfoActions.update(report));
    return NetInfoSelectors.isNetworkConnected(getState());
  });
  expect(answers).toEqual([false, true, true, true]);
});

test('one dialog and one base modal are open at a time, without anything of the one before', () => {
  dispatch(DialogActions.showTutorialDialog({ title: 'Hello', icon: 1 }));
  dispatch(DialogActions.showMessageDialog({ title: 'Sorry' }));
  expect(DialogSelectors.dialogType(getState())).toBe(Dialogs.MESSAGE);
  expect(DialogSelectors.dialogProps(getState())).toEqual({ title: 'Sorry' });

  dispatch(BaseModalActions.showLoginBaseModal({ service: 'parking_spot' }));
  dispatch(BaseModalActions.showScanBaseModal());
  expect(BaseModalSelectors.baseModalType(getState())).toBe(BaseModal.SCAN);
  expect(BaseModalSelectors.baseModalProps(getState())).toBeUndefined();

  dispatch(DialogActions.hideDialog());
  expect(DialogSelectors.isShowingDialog(getState())).toBe(false);
  expect(BaseModalSelectors.isShowingBaseModal(getState())).toBe(true);
  const closed = DialogSelectors.state(getState());
  dispatch(DialogActions.hideDialog());
  expect(DialogSelectors.state(getState())).toBe(closed);
});

test('the map is asked anew by a request that repeats the last one', () => {
  dispatch(MapActions.directionsTo('shop'));
  const first = MapSelectors.updateKey(getState());
  dispatch(MapActions.directionsTo('shop'));
  expect(MapSelectors.updateKey(getState())).not.toBe(first);
  expect(MapSelectors.state(getState())).toMatchObject({
    locationId: 'shop',
    locationAction: MapStateActionType.DIRECTIONS_TO,
  });
});

test('stores that take bookings follow the list of stores', () => {
  const [books, other] = [
    { id: 1, name: 'Books', withBooking: true },
    { id: 2, name: 'Shoes', withBooking: false },
  ];
  dispatch(DataActions.setStores([books, other]));
  expect(DataSelectors.storesWithBooking(getState())).toEqual([books]);
  dispatch(DataActions.setStores([other]));
  expect(DataSelectors.stores(getState())).toEqual([other]);
  expect(DataSelectors.storesWithBooking(getState())).toEqual([]);
});

describe('the visitor', () => {
  const user: User = { id: '1', email: 'ana@example.com', fullName: 'Ana' };

  test('a token alone signs nobody in', () => {
    dispatch(UserActions.logout());
    dispatch(UserActions.setUserToken('token'));
    expect(UserSelectors.auth(getState())).toEqual({ token: 'token' });
    expect(UserSelectors.isUserLogged(getState())).toBe(false);
  });

  test('a sign-in keeps nothing of the visitor before, and of the sign-in result only the session', () => {
    dispatch(UserActions.setCoupons([{ couponId: '1' } as UserCoupon]));
    dispatch(UserActions.setAccumulators([{ id: 1 } as UserAccumulator]));
    const signIn: LoginUserResponse = { id: '1', token: 'new', phoneNumber: '912345678' };
    dispatch(UserActions.login(signIn, user));
    expect(UserSelectors.state(getState())).toEqual({
      user,
      auth: { id: '1', token: 'new' },
      coupons: [],
      loyaltyCoupons: [],
      accumulators: [],
    });
    expect(UserSelectors.isUserLogged(getState())).toBe(true);
    expect(UserSelectors.scanReceiptsAccumulators(getState())).toBe(UserSelectors.accumulators(getState()));

    dispatch(UserActions.update({ name: 'Ana' }));
    expect(UserSelectors.user(getState())).toEqual({ ...user, name: 'Ana' });
  });
});

test('the personal shopper shows the bookings of its five services, each booking once', () => {
  const [a, b, c] = [booking('a'), booking('b'), booking('c')];
  expect(QUVASelectors.quvaVisitorReservations(getState(), QUVAConfigType.PERSONAL_SHOPPER)).toEqual([]);
  dispatch(QUVAActions.setPersonalShopperWorkshopsVisitorReservationsAction([a, c]));
  dispatch(QUVAActions.setPersonalShopperPremiumVisitorReservationsAction([b, a]));
  dispatch(QUVAActions.setObruVisitorReservationsAction([booking('obru')]));
  expect(QUVASelectors.quvaVisitorReservations(getState(), QUVAConfigType.PERSONAL_SHOPPER)).toEqual([b, a, c]);
  expect(QUVASelectors.quvaVisitorReservations(getState(), QUVAConfigType.PERSONAL_SHOPPER_WORKSHOPS)).toEqual([a, c]);
  expect(QUVASelectors.quvaVisitorReservations(getState(), QUVAConfigType.SMART_PARKING)).toBeUndefined();

  dispatch(QUVAActions.setVisitorBillingProfile(ProfileType.BUSINESS));
  dispatch(QUVAActions.clearVisitor());
  expect(QUVASelectors.state(getState())).toMatchObject({
    visitorBillingProfileType: ProfileType.PERSONAL,
    visitorPaymentMethodType: PaymentMethodType.MBWAY,
    personalShopperPremiumVisitorReservations: [],
  });
});

test.each([
  [1_735_689_600_000, '2025-01-01T00:00:00.000Z'],
  ['2025-01-01T01:00:00+01:00', '2025-01-01T00:00:00.000Z'],
  ['soon', undefined],
])('a token that expires at %p is kept with %p', (expiresIn, expected) => {
  const body = { accessToken: 'a', expiresIn, tokenType: 'Bearer', scope: 'app' };
  expect(VantorHubAuthTokenDataMapper.mapDTOToModel(body)).toEqual({ ...body, expiresIn: expected });
});
