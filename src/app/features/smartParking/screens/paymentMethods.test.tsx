/*
 * Checks the list of payment methods: which one is ticked, when it can be changed and who may
 * delete one. `open` puts the methods and an optional parked session into the store before the
 * screen is shown. `changes` then tells what was sent to the car park, while biometrics are
 * replaced by mocks that agree unless a test says otherwise.
 */
import { act, fireEvent, screen, waitFor } from '@testing-library/react-native';

import { openScreen } from '~/src/testing/openScreen';
import { accepted, configureParking, refused, signInToParking } from '~/src/testing/parking';
import { wire } from '~/src/testing/wire';
import { getIconName } from '@/constants/iconNames';
import { Images } from '@/constants/Images';
import { navigateSmartParkingPaymentMethods } from '@/navigation/navigate';
import { biometrics } from '@/platform/biometrics';
import { appStore } from '@/store/appStore';
import { DialogActions, DialogSelectors } from '@/store/dialog/dialogSlice';
import type { VisitorPaymentMethod } from '@/store/smartParking/parkingRecords';
import { SmartParkingActions } from '@/store/smartParking/smartParkingSlice';

import SmartParkingPaymentMethodScreen from './SmartParkingPaymentMethodScreen';

/**
 * The uuid also serves as the display name, so the card '2222' is found on screen as '•••• 2222'
 * and in request paths as '2222'.
 */
const card = (uuid: string, isDefault: boolean): VisitorPaymentMethod => ({
  uuid,
  payment_method_type: 'cc',
  state: 'active',
  default: isDefault,
  display_hints: { display_name: uuid },
});
const methods = [card('1111', true), card('2222', false)];
/**
 * Paths of all requests but GETs, in the order sent. An empty list means that the car park was
 * asked to change nothing.
 */
const changes = () =>
  wire
    .requests()
    .filter(({ method }) => method !== 'GET')
    .map(({ path }) => path);
const findMethod = (name: string) => screen.findByRole('radio', { name });
const edit = () => fireEvent.press(screen.getByLabelText(getIconName(Images.icEditOutline)!));
/**
 * The icon name and the method make up the label, so this finds the trash button of the second
 * card alone.
 */
const trashLabel = `${getIconName(Images.icTrash)} •••• 2222`;

const open = (isParked: boolean) => {
  appStore.dispatch(SmartParkingActions.setPaymentMethods(methods));
  // One ongoing session stands for a parked car, an empty list for none.
  appStore.dispatch(SmartParkingActions.setParkingSession(isParked ? [{ uuid: 's1', state: 'ongoing' }] : []));
  return openScreen({ SmartParkingPaymentMethod: SmartParkingPaymentMethodScreen }, navigateSmartParkingPaymentMethods);
};

beforeEach(() => {
  configureParking({
    translations: { smart_parking_payment_method_screen_default_payment_error: 'Not changed' },
  });
  signInToParking();
  appStore.dispatch(DialogActions.hideDialog());
  jest.spyOn(biometrics, 'isAvailable').mockResolvedValue(true);
  jest.spyOn(biometrics, 'ask').mockResolvedValue(true);
});

test('while a car is parked, what pays for it stays as it is', async () => {
  await open(true);
  await fireEvent.press(await findMethod('•••• 2222'));
  await edit();
  // Lets the biometric answer arrive. Checking for the missing trash button earlier would prove
  // nothing, as it could still appear.
  await act(async () => undefined);
  // The owner was asked and agreed, so it is the parked car and not the biometric check that keeps
  // the trash button away.
  expect(biometrics.ask).toHaveBeenCalled();
  expect(screen.queryByLabelText(trashLabel)).toBeNull();
  expect(changes()).toEqual([]);
});

test('another method pays from now on, unless the car park refuses it', async () => {
  // The first attempt is refused and the second accepted, so one test covers both.
  wire.on('POST', '/default_payment_method/v1/2222', refused, accepted());
  wire.on('GET', '/fetch_payment_method/v1', accepted([card('1111', false), card('2222', true)]));
  await open(false);
  await fireEvent.press(await findMethod('•••• 2222'));
  await waitFor(() =>
    expect(DialogSelectors.dialogProps(appStore.getState())).toMatchObject({ description: 'Not changed' }),
  );
  // After the refusal the tick is still on the former default, in line with what the car park
  // holds.
  expect(await findMethod('•••• 1111')).toBeChecked();
  await fireEvent.press(await findMethod('•••• 2222'));
  // The list fetched after the change has its defaults swapped, and the tick must move with it.
  await waitFor(async () => expect(await findMethod('•••• 2222')).toBeChecked());
  expect(await findMethod('•••• 1111')).not.toBeChecked();
});

test('only the owner of the phone takes a method out', async () => {
  wire.on('DELETE', '/delete_payment_method/v1/2222', accepted());
  wire.on('GET', '/fetch_payment_method/v1', accepted([methods[0]]));
  // Holds for one question only. The first press on edit is turned down, and the second falls back
  // to the mock that agrees.
  jest.spyOn(biometrics, 'ask').mockResolvedValueOnce(false);
  await open(false);
  await edit();
  await act(async () => undefined);
  expect(screen.queryByLabelText(trashLabel)).toBeNull();
  await edit();
  await fireEvent.press(await screen.findByLabelText(trashLabel));
  await waitFor(() => expect(screen.queryByText('•••• 2222')).toBeNull());
  // Exactly one change went out, so the refused biometric check sent nothing.
  expect(changes()).toEqual(['/delete_payment_method/v1/2222']);
});
