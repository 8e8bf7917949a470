/*
 * Checks how the billing, session and payment result screens treat late or failed answers, and
 * where Back leads from them. Each test sets the answers on `wire`, opens a route through the real
 * navigation and then compares form fields, requests or the name of the open route. Modals and
 * dialogs are read from the store rather than from the rendered tree. The store is shared, so each
 * test starts with cleared parking data and no dialog.
 */
import { act, fireEvent, screen, waitFor } from '@testing-library/react-native';

import { openScreen } from '~/src/testing/openScreen';
import { accepted, configureParking, refused, signInToParking } from '~/src/testing/parking';
import { wire } from '~/src/testing/wire';
import {
  navigateSmartParkingActiveParking,
  navigateSmartParkingBillingData,
  navigateSmartParkingMBWay,
  navigateSmartParkingPaymentMethodSuccess,
  navigateSmartParkingReadDiscountCodeCamera,
} from '@/navigation/navigate';
import { navigationService } from '@/navigation/navigationService';
import type { CountryCodeBaseModalProps } from '@/notices/baseModalProps';
import { backButton } from '@/platform/backButton';
import { appStore } from '@/store/appStore';
import { BaseModalSelectors } from '@/store/baseModal/baseModalSlice';
import { QUVAConfigType } from '@/store/config/configTypes';
import { DialogActions, DialogSelectors } from '@/store/dialog/dialogSlice';
import { QUVAActions } from '@/store/quva/quvaSlice';
import { SmartParkingActions } from '@/store/smartParking/smartParkingSlice';

import SmartParkingActiveParkingScreen from './SmartParkingActiveParkingScreen';
import SmartParkingBillingDataScreen from './SmartParkingBillingDataScreen';
import SmartParkingPaymentMethodSuccessScreen from './SmartParkingPaymentMethodSuccessScreen';

/**
 * Only these routes are backed by the screens under test here. For others, such as the dashboard,
 * the tests look at the route name alone.
 */
const screens = {
  SmartParkingBillingData: SmartParkingBillingDataScreen,
  SmartParkingActiveParking: SmartParkingActiveParkingScreen,
  SmartParkingPaymentMethodSuccess: SmartParkingPaymentMethodSuccessScreen,
};
const profilesPath = '/visitor_billing_profiles/v1';
const profile = {
  uuid: 'b1',
  profile_type: 'personal',
  name: 'Maria Reis',
  email: 'maria@example.com',
  vat_number: '1',
  address: 'Rua Nova, 1',
  country_code: 'PT',
};
const openRoute = () => navigationService.getCurrentRoute()?.name;

beforeEach(() => {
  configureParking({
    translations: {
      smart_parking_dashboard_save: 'Save',
      no_internet_placeholder_button: 'Again',
      smart_parking_register_data_screen_billing_data_name: 'Name',
      smart_parking_billing_data_screen_address_label: 'Address',
      smart_parking_billing_data_screen_postal_code_label: 'Postal code',
      smart_parking_register_data_screen_country: 'Country',
    },
  });
  signInToParking();
  appStore.dispatch(SmartParkingActions.clearSmartParking());
  appStore.dispatch(DialogActions.hideDialog());
});

test('billing data that arrives late fills what was not typed yet, and is not wiped out', async () => {
  // The executor of a promise runs at once, so `answer` is already the real resolver when the test
  // calls it. The empty function only gives the variable a value and a type before that.
  let answer = () => {};
  const after = new Promise<void>((resolve) => (answer = resolve));
  // The first answer is held back until `answer()` is called, which leaves time to type into a
  // form that is still loading.
  wire.on('GET', profilesPath, { ...accepted([profile]), after }, accepted([profile]));
  wire.on('PUT', '/edit_visitor_billing_profiles/v1/b1', refused, accepted(profile));
  await openScreen(screens, () => navigateSmartParkingBillingData());
  // Pressed while the data is still on its way, so nothing may be sent. The count of requests
  // further down proves it.
  await fireEvent.press(screen.getByText('Save'));
  await fireEvent.changeText(screen.getByLabelText('Name'), 'Maria');
  await act(async () => answer());
  // The address was still empty and takes the loaded value. The name already typed stays 'Maria',
  // which is checked after the first save.
  await waitFor(() => expect(screen.getByLabelText('Address').props.value).toBe('Rua Nova, 1'));

  await fireEvent.press(screen.getByText('Save'));
  // The first PUT is refused: a dialog appears, the form stays open and keeps its input.
  await waitFor(() => expect(DialogSelectors.isShowingDialog(appStore.getState())).toBe(true));
  expect(openRoute()).toBe('SmartParkingBillingData');
  expect(screen.getByLabelText('Name').props.value).toBe('Maria');

  await fireEvent.press(screen.getByText('Save'));
  await waitFor(() => expect(openRoute()).toBe('SmartParkingDashboard'));
  const sent = wire.requests('/edit_visitor_billing_profiles/v1/b1').map(({ body }) => body);
  // Save was pressed three times but only two requests went out, as the press during loading sent
  // none.
  expect(sent).toHaveLength(2);
  // The typed name and the loaded address go out together, so saving doesn't blank the fields the
  // visitor left alone.
  expect(sent[1]).toMatchObject({ name: 'Maria', address: 'Rua Nova, 1', profile_type: 'personal' });
  await act(async () => navigationService.goBack());
  // Back from the dashboard reaches Main, so the saved form no longer lies between them.
  expect(openRoute()).toBe('Main');
});

test('billing data that could not be loaded cannot be saved over', async () => {
  wire.on('GET', profilesPath, { status: 503 }, accepted([profile]));
  wire.on('PUT', '/edit_visitor_billing_profiles/v1/b1', accepted(profile));
  await openScreen(screens, () => navigateSmartParkingBillingData());
  const retry = await screen.findByText('Again');
  // While loading has failed there is no Save button. Otherwise an empty form could replace the
  // data the car park holds.
  expect(screen.queryByText('Save')).toBeNull();
  await fireEvent.press(retry);
  await waitFor(() => expect(screen.getByLabelText('Name').props.value).toBe('Maria Reis'));
  await fireEvent.press(screen.getByText('Save'));
  await waitFor(() => expect(openRoute()).toBe('SmartParkingDashboard'));
  // The profile exists, so saving must edit it and not create a second one with a POST.
  expect(wire.requests(profilesPath).map(({ method }) => method)).not.toContain('POST');
});

test('who has no billing data gets the empty form, however the car park says so', async () => {
  // Having no data can come as null as well as an empty list, which the next test uses. Neither
  // may be taken for a failed request.
  wire.on('GET', profilesPath, accepted(null));
  await openScreen(screens, () => navigateSmartParkingBillingData());
  await waitFor(() => expect(wire.requests(profilesPath)).toHaveLength(1));
  // Lets the pending promises and their renders finish. Without it the checks could pass on the
  // state before the answer was handled.
  await act(async () => {});
  expect(screen.getByLabelText('Name')).toBeTruthy();
  expect(screen.queryByText('Again')).toBeNull();
});

test('the country of an invoice takes out the dash that Portugal has put into a postal code', async () => {
  wire.on('GET', profilesPath, accepted([]));
  await openScreen(screens, () => navigateSmartParkingBillingData());
  // A function, so each check finds the field anew and sees its current props.
  const code = () => screen.getByLabelText('Postal code');
  await fireEvent.changeText(code(), '28013');
  // Portugal writes four digits, a dash and three digits, eight characters in all. '28013'
  // therefore gets its dash after the fourth digit and becomes '2801-3'.
  expect(code().props).toMatchObject({ value: '2801-3', maxLength: 8 });
  await fireEvent.press(screen.getByLabelText(/^Country/));
  // The country list is a modal whose props lie in the store, so the test chooses Spain by calling
  // the handler with the matching option.
  const { options, onOptionPress } = BaseModalSelectors.baseModalProps(
    appStore.getState(),
  ) as CountryCodeBaseModalProps;
  await act(async () =>
    onOptionPress(
      options.find(({ country }) => country.code === 'ES')!,
      0,
    ),
  );
  // The dash came from the Portuguese format and not from the visitor, so it goes with the
  // country, and so does the length limit.
  expect(code().props.value).toBe('28013');
  expect(code().props.maxLength).toBeUndefined();
});

test.each([
  ['a paid stay', { success: true, refreshPayment: true, retryPayment: true }, 'SmartParkingDashboard'],
  ['a method that may work', { success: false, isUnconfirmed: true }, 'SmartParkingPaymentMethod'],
])('Back from %s leads on, not to what was approved', async (_name, result, next) => {
  // Puts the MB WAY screen below the result. An ordinary step back would land there, on an
  // approval that is already over.
  await openScreen(screens, () => {
    navigateSmartParkingMBWay({ quvaConfigType: QUVAConfigType.SMART_PARKING });
    navigateSmartParkingPaymentMethodSuccess(result);
  });
  await act(async () => void backButton.press());
  expect(openRoute()).toBe(next);
});

// Goes one step further than the table above: after Back has led to the methods, another step must
// reach the dashboard, not the result or the MB WAY screen.
test('Back from the methods after an unconfirmed one does not lead to its result again', async () => {
  await openScreen(screens, () => {
    navigateSmartParkingMBWay({ quvaConfigType: QUVAConfigType.SMART_PARKING });
    navigateSmartParkingPaymentMethodSuccess({ success: false, isUnconfirmed: true, refreshPayment: true });
  });
  await act(async () => void backButton.press());
  expect(openRoute()).toBe('SmartParkingPaymentMethod');
  await act(async () => navigationService.goBack());
  expect(openRoute()).toBe('SmartParkingDashboard');
});

test('a car that leaves closes its session, but not what was opened above it', async () => {
  const session = { uuid: 's1', state: 'ongoing' as const };
  appStore.dispatch(QUVAActions.setOngoingParking(session));
  await openScreen(screens, () => {
    navigateSmartParkingActiveParking({});
    navigateSmartParkingReadDiscountCodeCamera();
  });
  await act(async () => {
    // Null stands for a car that has left. The session screen is covered by the camera at this
    // point, so the camera must stay open.
    appStore.dispatch(QUVAActions.setOngoingParking(null));
  });
  expect(openRoute()).toBe('SmartParkingReadDiscountCodeCamera');
  await act(async () => navigationService.goBack());
  // The session screen comes into view by going back, and only then gives way to the dashboard.
  // That takes a moment, hence the wait.
  await waitFor(() => expect(openRoute()).toBe('SmartParkingDashboard'));
  // Not to the session that is over, which would lead to the dashboard again.
  await act(async () => navigationService.goBack());
  expect(openRoute()).toBe('Main');
});

test("the next session doesn't show the discount of the one before", async () => {
  appStore.dispatch(QUVAActions.setOngoingParking({ uuid: 's1', state: 'ongoing' }));
  await openScreen(screens, () => navigateSmartParkingActiveParking({ discountApplied: true }));
  await act(async () => navigateSmartParkingActiveParking({}));
  // The second call names no discount, so the param must be an explicit false and not the true of
  // the session before.
  expect(navigationService.getCurrentRoute()?.params).toMatchObject({ discountApplied: false });
});
