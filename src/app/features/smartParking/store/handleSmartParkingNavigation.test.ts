/*
 * Checks where a visitor lands on entering smart parking or on finishing its introduction.
 * `prepare` sets up sign-in, lists and storage for a case, the entry function runs against the
 * app's store, and `getOpened` reduces the outcome to one word or screen name. The later tests
 * script the back end as well, for visitors whose state the store alone cannot tell.
 */
import { accepted, configureParking, signInToParking } from '~/src/testing/parking';
import { maria } from '~/src/testing/userAccounts';
import { wire } from '~/src/testing/wire';
import { setFeatureTaskLoaders } from '@/navigation/featureTasks';
import { featureTaskLoaders } from '@/navigation/navigators/featureTaskLoaders';
import { navigationService } from '@/navigation/navigationService';
import { appStore } from '@/store/appStore';
import { BaseModalActions, BaseModalSelectors } from '@/store/baseModal/baseModalSlice';
import { QUVAConfigType } from '@/store/config/configTypes';
import { DialogActions, DialogSelectors } from '@/store/dialog/dialogSlice';
import { QUVAActions } from '@/store/quva/quvaSlice';
import type { VisitorPaymentMethod } from '@/store/smartParking/parkingRecords';
import { SmartParkingActions } from '@/store/smartParking/smartParkingSlice';
import { LocalStorage } from '@/store/storage/LocalStorage';
import { UserActions } from '@/store/user/userSlice';

import { finishSmartParkingOnboarding, handleSmartParkingNavigation } from './handleSmartParkingNavigation';

const { dispatch, getState } = appStore;
const kind = QUVAConfigType.SMART_PARKING;
const plate = { uuid: 'p', plateNumber: 'AA-00-AA' };
const method = (state: VisitorPaymentMethod['state'], isDefault: boolean): VisitorPaymentMethod => ({
  uuid: 'm',
  payment_method_type: 'mbway',
  state,
  default: isDefault,
});

interface Visit {
  isGuest?: boolean;
  isNew?: boolean;
  registeredAs?: string;
  /** The car park has not told yet what it knows of the visitor. */
  isUnknown?: boolean;
  plates?: (typeof plate)[];
  methods?: VisitorPaymentMethod[];
}

/**
 * Holds the last screen name passed to the mocked `navigate`; `prepare` resets it as its last
 * step, so nothing opened before counts.
 */
let opened: string | undefined;

const prepare = async ({ isGuest, isNew, registeredAs, isUnknown, plates = [], methods = [] }: Visit) => {
  configureParking();
  signInToParking();
  if (isGuest) dispatch(UserActions.logout());
  dispatch(BaseModalActions.hideBaseModal());
  dispatch(DialogActions.hideDialog());
  dispatch(SmartParkingActions.clearSmartParking());
  // Unset lists and empty lists mean different things here: unset makes the entry ask the back
  // end, empty says that the visitor is known to have nothing.
  if (!isUnknown) {
    dispatch(SmartParkingActions.setLicensePlates(plates));
    dispatch(SmartParkingActions.setPaymentMethods(methods));
  }
  await LocalStorage.storeQUVAOnboardingShownState(kind, !isNew);
  // Without `registeredAs` the record names Maria but says she is not registered. With another
  // address it says registered, but for somebody else, which must not let her in.
  await LocalStorage.setUserRegisterSmartParkingState({
    userEmail: registeredAs ?? maria.email,
    isRegistered: registeredAs !== undefined,
  });
  opened = undefined;
};

const getOpened = () => {
  // The dialog is looked at first, so a case that shows an error counts as such even if a screen
  // was opened too.
  if (DialogSelectors.isShowingDialog(getState())) return 'error';
  return opened ?? (BaseModalSelectors.isShowingBaseModal(getState()) ? 'sign-in' : 'nothing');
};

beforeEach(() => {
  // Replaces the real navigation, which would need a mounted navigator, and keeps just the name.
  jest.spyOn(navigationService, 'navigate').mockImplementation((name) => {
    opened = name;
  });
});

const [introduction, form, dashboard] = [
  'SmartParkingOnboarding',
  'SmartParkingRegisterData',
  'SmartParkingDashboard',
] as const;

// With the introduction seen, a car or an active method is enough, default or not; a suspended
// method is not, even as the default. An earlier registration on this phone leads in before any
// list is asked for, so it works while the car park fails.
test.each<[string, Visit, string]>([
  ['a guest who was never here', { isGuest: true, isNew: true }, introduction],
  ['a guest', { isGuest: true, isUnknown: true }, 'sign-in'],
  ['a visitor who is new', {}, form],
  ['somebody else took part on this phone', { registeredAs: 'rui@example.com' }, form],
  ['a visitor while the car park fails', { isUnknown: true }, 'error'],
  ['who took part before, also then', { isUnknown: true, registeredAs: maria.email }, dashboard],
  ['a visitor with a car', { plates: [plate] }, dashboard],
  ['a visitor with an active method', { methods: [method('active', false)] }, dashboard],
  ['a visitor with a suspended method', { methods: [method('suspended', true)] }, form],
])('%s', async (_name, visit, expected) => {
  await prepare(visit);
  await dispatch(handleSmartParkingNavigation());
  expect(getOpened()).toBe(expected);
  // Reaching the dashboard also records the registration: the visitor with a car starts as not
  // registered and is stored as registered afterwards.
  if (expected === dashboard) {
    await expect(LocalStorage.getUserRegisterSmartParkingState()).resolves.toEqual({
      userEmail: maria.email,
      isRegistered: true,
    });
  }
});

// This way in is stricter: the active method that is not the default leads to the form here, but
// to the dashboard in the table above. `isNew` stores the introduction as not shown, so the check
// at the end proves that finishing it was saved.
test.each<[string, Visit, string]>([
  ['a guest', { isGuest: true, isNew: true }, 'sign-in'],
  ['a visitor while the car park fails', { isNew: true, isUnknown: true }, 'error'],
  ['an active method that is not the default', { isNew: true, methods: [method('active', false)] }, form],
  ['a method that pays', { isNew: true, methods: [method('active', true)] }, dashboard],
])('after the introduction: %s', async (_name, visit, expected) => {
  await prepare(visit);
  await dispatch(finishSmartParkingOnboarding());
  expect(getOpened()).toBe(expected);
  await expect(LocalStorage.getQUVAOnboardingShownState(kind)).resolves.toBe(true);
});

test('a car park that has nothing to say of a visitor has answered, too', async () => {
  await prepare({ isUnknown: true });
  // A successful answer without data leaves the lists unset but still counts as an answer, so the
  // form opens and not the error dialog.
  wire.on('GET', '/visitor_license_plates/v1', accepted(null));
  wire.on('GET', '/fetch_payment_method/v1', accepted(null));
  await dispatch(handleSmartParkingNavigation());
  expect(getOpened()).toBe(form);
});

// In the first two rows the visitor and both lists are missing, so all must be fetched. In the
// last row the lists are loaded and empty, and just the leftover draft makes the entry look again.
test.each([
  ['the start could not tell who the visitor is', handleSmartParkingNavigation, false],
  ['the visitor comes from the introduction', finishSmartParkingOnboarding, false],
  ['the method was approved after its wait was left', handleSmartParkingNavigation, true],
])('nobody registers twice because %s', async (_name, enter, isLoaded) => {
  await prepare({ isUnknown: !isLoaded });
  if (isLoaded) await LocalStorage.setUserSmartParkingDataRegister({ userEmail: maria.email });
  else dispatch(QUVAActions.setVisitor(null));
  // With no visitor in the store, the record is fetched through a feature task, which needs its
  // loaders registered.
  setFeatureTaskLoaders(featureTaskLoaders);
  wire.on('GET', /fetch_visitor/, accepted([{ uuid: 'v1', email: maria.email }]));
  wire.on('GET', '/visitor_license_plates/v1', accepted([]));
  // With no plates, this method alone decides. It has to be active and the default, since the way
  // from the introduction accepts nothing less.
  wire.on('GET', '/fetch_payment_method/v1', accepted([method('active', true)]));
  await dispatch(enter());
  expect(getOpened()).toBe(dashboard);
  // `prepare` does not touch the draft; left behind, it would make a later case ask the back end
  // again.
  await LocalStorage.removeUserSmartParkingDataRegister();
});
