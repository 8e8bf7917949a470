/*
 * Drives the vehicle sheet through what it renders, against the app's store, its local storage and
 * answers queued for each request. The cases cover a form filled from an unfinished registration,
 * the ways that adding a car can end, and a removal that is refused before it succeeds. Store,
 * storage and the close mock outlive a single test, so they are reset before each.
 */
import { fireEvent, render, screen, waitFor } from '@testing-library/react-native';

import { accepted, configureParking, refused, signInToParking } from '~/src/testing/parking';
import { Phone } from '~/src/testing/Phone';
import { maria } from '~/src/testing/userAccounts';
import { wire } from '~/src/testing/wire';
import { DEFAULT_COUNTRY_CODE } from '@/constants/Countries';
import { appStore } from '@/store/appStore';
import { DialogActions, DialogSelectors } from '@/store/dialog/dialogSlice';
import { SmartParkingActions, SmartParkingSelectors } from '@/store/smartParking/smartParkingSlice';
import { LocalStorage } from '@/store/storage/LocalStorage';

import { findCountry } from '../services/countryOptions';
import { AddEditVehicle } from './AddEditVehicle';

const platesPath = '/visitor_license_plates/v1';
/**
 * The car as the server sends it, in snake case; the store holds the plate as plateNumber.
 */
const polo = { uuid: 'p1', plate_number: 'AB-12-CD', name: 'Polo' };
const onClosePress = jest.fn();

/**
 * Opens the sheet for a new car; the removal test renders its own, with a car and a visitor.
 */
const open = () =>
  render(
    <Phone>
      <AddEditVehicle addVehicle onClosePress={onClosePress} />
    </Phone>,
  );
const add = () => fireEvent.press(screen.getByText('Add'));

beforeEach(async () => {
  // The tests find fields and buttons by these texts, so a text and its queries must change
  // together.
  configureParking({
    translations: {
      smart_parking_register_data_screen_country_code: DEFAULT_COUNTRY_CODE,
      smart_parking_register_data_screen_plate: 'Plate',
      smart_parking_register_data_screen_vehicle_name: 'Name',
      smart_parking_dashboard_add: 'Add',
      smart_parking_dashboard_remove_vehicle: 'Remove',
      smart_parking_invalid_plate_label: 'Another account?',
    },
  });
  signInToParking();
  appStore.dispatch(SmartParkingActions.clearSmartParking());
  // A dialog left open by one case would otherwise be taken for the result of the next.
  appStore.dispatch(DialogActions.hideDialog());
  await LocalStorage.removeUserSmartParkingDataRegister();
  onClosePress.mockClear();
});

// One press on Add must send two posts in order, first the plate and then the billing profile.
test('what a first registration still lacks is filled in, and its billing data comes along', async () => {
  await LocalStorage.setUserSmartParkingDataRegister({
    userEmail: maria.email,
    licensePlate: { name: 'Polo azul', plateNumber: 'AB-12-CD', countryCode: findCountry(DEFAULT_COUNTRY_CODE) },
    billingData: { isChecked: true, profileType: 'business', name: 'Reis, Lda.', vatNumber: '508', email: 'a@reis.pt' },
  });
  wire.on('POST', platesPath, accepted(polo));
  wire.on('POST', '/visitor_billing_profiles/v1', accepted());
  await open();
  // The stored data arrives after mounting. A press before that would find the button disabled, as
  // plate and name are still empty.
  await waitFor(() => expect(screen.getByLabelText('Plate').props.value).toBe('AB-12-CD'));
  await add();
  await waitFor(() => expect(onClosePress).toHaveBeenCalled());
  const sent = wire.requests().filter(({ method }) => method === 'POST');
  expect(sent.map(({ body }) => body)).toEqual([
    { plate_number: 'AB-12-CD', country_code: 'PT', name: 'Polo azul' },
    expect.objectContaining({ name: 'Reis, Lda.', vat_number: '508', profile_type: 'business' }),
  ]);
  // Nothing unfinished may remain once both are sent, or the next new car would start with this
  // one's data.
  await expect(LocalStorage.getUserSmartParkingDataRegister()).resolves.toBeNull();
});

// Each row gives the answer to the post, the plates that a later read returns, and the one flag
// expected to turn true. In the last row the post ends in a 502, but the list already holds the
// plate, so the car counts as registered.
test.each([
  ['a plate that is refused is to be looked at', refused, [], { isPlateWrong: true }],
  ['without a network nothing is said about the plate', { none: true }, [], { isDialogShown: true }],
  ['a car whose answer was lost is registered all the same', { status: 502 }, [polo], { isClosed: true }],
])('%s', async (_name, answer, plates, expected) => {
  wire.on('POST', platesPath, answer);
  wire.on('GET', platesPath, accepted(plates));
  await open();
  await fireEvent.changeText(screen.getByLabelText('Plate'), 'AB12CD');
  await fireEvent.changeText(screen.getByLabelText('Plate'), 'AB-12-CD');
  await fireEvent.changeText(screen.getByLabelText('Name'), 'Polo');
  await add();
  // Reads the three signs together, so a case also fails when a second one appears, such as a
  // dialog along with a closed sheet.
  const seen = () => ({
    isPlateWrong: screen.queryByText('Another account?') !== null,
    isDialogShown: DialogSelectors.isShowingDialog(appStore.getState()),
    isClosed: onClosePress.mock.calls.length > 0,
  });
  await waitFor(() =>
    expect(seen()).toEqual({ isPlateWrong: false, isDialogShown: false, isClosed: false, ...expected }),
  );
});

// The first delete is refused and the second gets the row's answer. Where no answer comes, the
// plate's absence from the list read afterwards is what counts as proof.
test.each([
  ['says so', accepted(polo)],
  ['has done so without an answer', { none: true }],
])('a car leaves the list only when the car park %s', async (_name, answer) => {
  const vehicle = { uuid: 'p1', plateNumber: 'AB-12-CD', name: 'Polo' };
  wire.on('DELETE', '/edit_visitor_license_plates/v1/p1', refused, answer);
  wire.on('GET', platesPath, accepted([]));
  appStore.dispatch(SmartParkingActions.setLicensePlates([vehicle]));
  await render(
    <Phone>
      <AddEditVehicle
        addVehicle={false}
        onClosePress={onClosePress}
        vehicle={vehicle}
        visitor={{ uuid: 'v1', email: maria.email }}
      />
    </Phone>,
  );
  const remove = () => fireEvent.press(screen.getByText('Remove'));
  await remove();
  await waitFor(() => expect(DialogSelectors.isShowingDialog(appStore.getState())).toBe(true));
  // A refusal changes nothing: the car stays in the store and the sheet stays open until the
  // second press.
  expect(SmartParkingSelectors.licensePlates(appStore.getState())).toEqual([vehicle]);
  expect(onClosePress).not.toHaveBeenCalled();
  await remove();
  await waitFor(() => expect(onClosePress).toHaveBeenCalled());
  expect(SmartParkingSelectors.licensePlates(appStore.getState())).toEqual([]);
});
