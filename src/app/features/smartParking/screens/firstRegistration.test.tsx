/*
 * Walks through the end of a first registration, from an approved or unconfirmed payment method to
 * the screen that follows. The real store and navigation are used, `wire` supplies the answers of
 * the car park, and fake timers replace waiting. As the store is shared between tests, parking
 * data and dialogs are cleared before each one.
 */
import { act, fireEvent, screen } from '@testing-library/react-native';

import { openScreen } from '~/src/testing/openScreen';
import { accepted, configureParking, signInToParking } from '~/src/testing/parking';
import { wire } from '~/src/testing/wire';
import { setFeatureTaskLoaders } from '@/navigation/featureTasks';
import { navigateSmartParkingMBWay, navigateSmartParkingPaymentMethodSuccess } from '@/navigation/navigate';
import { featureTaskLoaders } from '@/navigation/navigators/featureTaskLoaders';
import { navigationService } from '@/navigation/navigationService';
import { appStore } from '@/store/appStore';
import { QUVAConfigType } from '@/store/config/configTypes';
import { DialogActions, DialogSelectors } from '@/store/dialog/dialogSlice';
import { SmartParkingActions } from '@/store/smartParking/smartParkingSlice';
import { LocalStorage } from '@/store/storage/LocalStorage';

import SmartParkingMBWayScreen from './SmartParkingMBWayScreen';
import SmartParkingPaymentMethodSuccessScreen from './SmartParkingPaymentMethodSuccessScreen';

/**
 * Starts as pending. The tests spread it and set `state` to 'active' where the car park is to
 * report an approval.
 */
const method = { uuid: 'm1', payment_method_type: 'mbway' as const, state: 'pending' as const };
const car = { plateNumber: 'AA-00-AA', countryCode: 'PT', name: 'Polo' };
const platesPath = '/visitor_license_plates/v1';

const openRoute = () => navigationService.getCurrentRoute();
/**
 * Moves the fake clock by seconds, so `pass(5.1)` is 5100 ms. The async variant lets promises
 * settle between timers, and `act` applies the renders they cause.
 */
const pass = (seconds: number) => act(async () => jest.advanceTimersByTimeAsync(seconds * 1000));
const getDialog = () => DialogSelectors.dialogProps(appStore.getState()) as Record<string, unknown> | undefined;

beforeEach(() => {
  // Comes before a screen is opened, so that the timers the screen starts are fake ones too.
  jest.useFakeTimers();
  setFeatureTaskLoaders(featureTaskLoaders);
  configureParking({
    footfall: { show_rovanta_feature: true },
    translations: {
      smart_parking_vehicle_missing_dialog_description_label: '{licensePlate} is missing',
      smart_parking_register_data_success_screen_primary_continue_label: 'Go on',
    },
  });
  signInToParking();
  appStore.dispatch(SmartParkingActions.clearSmartParking());
  appStore.dispatch(DialogActions.hideDialog());
});
afterEach(() => jest.useRealTimers());

test('a car that could not be registered is told, and the way goes on once the car park has it', async () => {
  wire.on('POST', '/authorization_status_payment_method/v1/m1', accepted({ ...method, state: 'active' }));
  // The answers are used in turn: two failures and then success. The first goes to the attempt
  // made after the approval, the other two to the presses on the dialog button.
  wire.on('POST', platesPath, { status: 503 }, { none: true }, accepted({ uuid: 'p1', plate_number: car.plateNumber }));
  wire.on('GET', platesPath, accepted([]));
  await openScreen({ SmartParkingMBWay: SmartParkingMBWayScreen }, () =>
    navigateSmartParkingMBWay({
      quvaConfigType: QUVAConfigType.SMART_PARKING,
      paymentMethodResponse: method,
      fromRegister: true,
      licensePlateData: { uuid: 'v1', ...car },
    }),
  );
  await pass(5.1);
  // Reads the handler from the store at each call, so the second try uses the button of the dialog
  // then on show and not that of the first.
  const tryAgain = () =>
    act(async () => {
      (getDialog()?.onActionButtonPress as () => void)();
      await jest.advanceTimersByTimeAsync(100);
    });
  // The method itself was approved, so its result screen is open with `success: true`. The missing
  // car is told in a dialog above it.
  expect(openRoute()).toMatchObject({ name: 'SmartParkingPaymentMethodSuccess', params: { success: true } });
  expect(getDialog()?.description).toBe('AA-00-AA is missing');
  await tryAgain();
  expect(getDialog()?.description).toBe('AA-00-AA is missing');

  await tryAgain();
  expect(DialogSelectors.isShowingDialog(appStore.getState())).toBe(false);
  expect(openRoute()).toMatchObject({ name: 'RovantaAssociateCard', params: { licensePlate: 'AA-00-AA' } });
  // One automatic attempt and two retries make three. A further request would mean the car was
  // sent again after it had been accepted.
  expect(wire.requests(platesPath).filter((request) => request.method === 'POST')).toHaveLength(3);
});

test('an approval that nobody could confirm is looked up before another method is made', async () => {
  // Stored before the screen opens, so the onboarding counts as already shown and the way can end
  // at the dashboard.
  await LocalStorage.storeQUVAOnboardingShownState(QUVAConfigType.SMART_PARKING, true);
  wire.on('GET', platesPath, accepted([]));
  wire.on('GET', '/fetch_payment_method/v1', accepted([{ ...method, state: 'active' }]));
  await openScreen({ SmartParkingPaymentMethodSuccess: SmartParkingPaymentMethodSuccessScreen }, () =>
    navigateSmartParkingPaymentMethodSuccess({ success: false, isUnconfirmed: true, fromRegister: true }),
  );
  await fireEvent.press(screen.getByText('Go on'));
  await pass(1);
  // The route was opened with `success: false`, yet the lookup finds the method active. Going on
  // therefore leads to the dashboard and not back to a choice of methods.
  expect(openRoute()?.name).toBe('SmartParkingDashboard');
});
