/*
 * Drives the app's panels as a visitor does: each test draws the notices, opens a panel through
 * the store and presses what it shows. The store tells which panel is open, the wire records what
 * was sent, and feature tasks such as the unlocking of a lock are replaced or loaded as the test
 * needs. Covered are the panels for sign-in, scanning, invoices, strollers, locked phone numbers
 * and missing profile data.
 */
import { NavigationContainer } from '@react-navigation/native';
import { createNativeStackNavigator } from '@react-navigation/native-stack';
import DateTimePicker, { type DateTimePickerEvent } from '@react-native-community/datetimepicker';
import { act, fireEvent, screen, waitFor } from '@testing-library/react-native';

import { renderNotices, run } from '~/src/testing/Notices';
import { configureUserAccounts, maria, signIn } from '~/src/testing/userAccounts';
import { wire } from '~/src/testing/wire';
import { featureTaskLoaders } from '@/navigation/navigators/featureTaskLoaders';
import { setFeatureTaskLoaders } from '@/navigation/featureTasks';
import { navigationService } from '@/navigation/navigationService';
import { showBabyStrollerModal, showLoginBaseModal, showScanBaseModal } from '@/notices/baseModals';
import { appStore } from '@/store/appStore';
import { AutomatedLocksActions, AutomatedLocksSelectors } from '@/store/automatedLocks/automatedLocksSlice';
import { BaseModalActions, BaseModalSelectors } from '@/store/baseModal/baseModalSlice';
import { LocalStorage } from '@/store/storage/LocalStorage';

// The date picker draws nothing here, but the mock keeps the props it was given, through which a
// test picks a date.
jest.mock('@react-native-community/datetimepicker', () => ({ __esModule: true, default: jest.fn(() => null) }));

const press = (text: string) => fireEvent.press(screen.getByText(text));
/**
 * Undefined means that no panel is open.
 */
const openKind = () => BaseModalSelectors.baseModalType(appStore.getState());

const translations = {
  scan_base_modal_title: 'Scan',
  scan_base_modal_checkbox_label: 'Do not show again',
  scan_base_modal_button_label: 'Go on',
  invoice_register_modal_button: 'Register the invoice',
  register_to_smart_parking_dialog_description_label: 'Needs an account',
  register_to_hospital_teddora_dialog_title_label: 'Teddy hospital',
  generic_error_dialog_title_label: 'Something went wrong',
  generic_error_dialog_button: 'OK',
  login_mobile_error_modal_button_disable_label: 'Wait {duration} s',
  login_mobile_error_modal_button_enable_label: 'New code',
  user_gender_options: [
    { id: 'Male', name: 'Male' },
    { id: 'Female', name: 'Female' },
    { id: 'NotInformed', name: 'I would rather not say' },
  ],
  user_edit_profile_modal_male: 'He',
  user_edit_profile_modal_female: 'She',
  user_edit_profile_modal_step_1: 'Step 1',
  user_edit_profile_modal_step_2: 'Step 2',
  edit_profile_screen_birth_date_input_hint: 'Date of birth',
  user_edit_profile_modal_next_label: 'Next',
  user_edit_profile_modal_send_label: 'Send',
  user_edit_profile_modal_send_success_label: 'Thank you',
};

beforeEach(() => configureUserAccounts({ translations }));

// A service with a title of its own shows that title. For gift_card there is none, so the general
// explanation takes its place.
test('the sign-in panel names the services it knows and explains itself for every other one', async () => {
  await renderNotices();
  await run(showLoginBaseModal('hospital_teddora'));
  expect(screen.getByText('Teddy hospital')).toBeTruthy();
  await run(showLoginBaseModal('gift_card'));
  expect(screen.queryByText('Teddy hospital')).toBeNull();
  expect(screen.getByText('Needs an account')).toBeTruthy();
});

// The scan panel belongs to the screen it was opened on, the invoice question to the app as a
// whole. Both are opened on Camera and then put through a change of screens.
test('a panel is out of sight under another screen and closes with its own, a question of the app does neither', async () => {
  const Stack = createNativeStackNavigator();
  await renderNotices(
    <NavigationContainer ref={navigationService.ref}>
      <Stack.Navigator>
        <Stack.Screen name="Tabs">{() => null}</Stack.Screen>
        <Stack.Screen name="Camera">{() => null}</Stack.Screen>
        <Stack.Screen name="Store">{() => null}</Stack.Screen>
      </Stack.Navigator>
    </NavigationContainer>,
  );
  const go = (step: () => void) => act(async () => step());

  await go(() => navigationService.push('Camera'));
  await run(showScanBaseModal());
  // Store now covers Camera: the panel is hidden but still open, as going back shows. Leaving
  // Camera itself closes it.
  await go(() => navigationService.push('Store'));
  expect(screen.queryByText('Go on')).toBeNull();
  await go(navigationService.goBack);
  expect(screen.getByText('Go on')).toBeVisible();
  await go(navigationService.goBack);
  expect(openKind()).toBeUndefined();

  await go(() => navigationService.push('Camera'));
  await run(BaseModalActions.showInvoiceRegistrationModal());
  await go(() => navigationService.push('Store'));
  expect(screen.getByText('Register the invoice')).toBeVisible();
  // Even with Camera gone from the stack the question stays, as it is not bound to that screen.
  await go(() => navigationService.reset({ index: 0, routes: [{ name: 'Tabs' }] }));
  expect(screen.getByText('Register the invoice')).toBeVisible();
});

// Ticking the box stores nothing by itself. Leaving by the back button drops the tick, and only
// "Go on" writes it to the storage.
test('only the button of the scan panel remembers whether it was enough', async () => {
  await renderNotices();
  await run(showScanBaseModal());
  await fireEvent.press(screen.getByRole('checkbox'));
  await fireEvent.press(screen.getByTestId('header-back'));
  expect(openKind()).toBeUndefined();
  expect(await LocalStorage.getReceiptsScanModaShownState()).toBe(false);

  await run(showScanBaseModal());
  await fireEvent.press(screen.getByRole('checkbox'));
  await press('Go on');
  expect(openKind()).toBeUndefined();
  expect(await LocalStorage.getReceiptsScanModaShownState()).toBe(true);
});

// Confirming gives a function that the store runs, hence the two layers in the mock. The first try
// is refused, the second brings the trip that is kept with the lock.
test('a refused unlock keeps the stroller panel, and the next full swipe counts', async () => {
  const confirmPin = jest
    .fn()
    .mockReturnValueOnce(async () => ({ isSuccessful: false }))
    .mockReturnValueOnce(async () => ({ isSuccessful: true, data: { tripId: 'trip' } }));
  setFeatureTaskLoaders({ confirmPin: async () => confirmPin });
  // Starts from an empty list, so that the end of the test finds only the stroller unlocked here.
  appStore.dispatch(AutomatedLocksActions.setBabyStrollers([]));
  await renderNotices();
  await run(showBabyStrollerModal({ lockId: 'lock', phone: '912345678', pin: '1234' }));
  // Drags the knob from 0 to 400, far enough to count as a full swipe. The empty act at the end
  // lets the promises that the release started go on.
  const swipe = async () => {
    const knob = screen.getByTestId('swipe-knob');
    await fireEvent(knob, 'responderGrant', { nativeEvent: { pageX: 0 } });
    await fireEvent(knob, 'responderMove', { nativeEvent: { pageX: 400 } });
    await fireEvent(knob, 'responderRelease', { nativeEvent: { pageX: 400 } });
    await act(async () => undefined);
  };

  // The refusal shows an error over the panel, which stays open. Once the error is dismissed, the
  // knob must accept a swipe again.
  await swipe();
  expect(await screen.findByText('Something went wrong')).toBeTruthy();
  expect(openKind()).toBe('BABY_STROLLER');
  await press('OK');
  await swipe();
  await waitFor(() => expect(openKind()).toBeUndefined());
  expect(confirmPin.mock.calls).toEqual([
    ['lock', '912345678', '1234'],
    ['lock', '912345678', '1234'],
  ]);
  expect(AutomatedLocksSelectors.babyStrollers(appStore.getState())).toEqual([{ lockId: 'lock', tripId: 'trip' }]);
});

// The answer never comes, so the panel stays in the middle of its request.
test('a lock that takes its time gets the code once', async () => {
  const confirmPin = jest.fn(() => () => new Promise<never>(() => undefined));
  setFeatureTaskLoaders({ confirmPin: async () => confirmPin });
  await renderNotices();
  await run(showBabyStrollerModal({ lockId: 'lock', phone: '912345678', pin: '1234' }));
  // The handler is taken once and called twice within one act, so both calls come from the same
  // drawing. A guard that relied on state redrawn in between would let the second through.
  const { onAccessibilityAction: activate } = screen.getByTestId('swipe-knob').props;
  await act(async () => {
    activate();
    activate();
  });
  expect(confirmPin).toHaveBeenCalledTimes(1);
});

// The last column is the number of seconds that the button counts down. An empty time gives the
// full minute, a time 3000 ms ahead gives 3, and one that is past or unreadable gives 0, which
// leaves the button open at once.
test.each([
  ['without a time for a minute', '', 60],
  ['until the time that is told', new Date(Date.now() + 3000).toISOString(), 3],
  ['not at all after that time', '2020-01-01T00:00:00Z', 0],
  ['not at all when the time cannot be read', 'soon', 0],
])('a number is locked %s', async (_name, unlockTime, seconds) => {
  // The table is built before the tests run, so real time has passed since. Setting the clock to
  // exactly 3000 ms before the unlock time makes the countdown start at 3 again.
  jest.useFakeTimers({ now: seconds === 3 ? new Date(unlockTime).getTime() - 3000 : undefined });
  const onResendCodePress = jest.fn();
  await renderNotices();
  await run(BaseModalActions.showLoginMobileErrorModal({ unlockTime, onResendCodePress }));
  if (seconds > 0) {
    // A press on the waiting button must do nothing, which the check after the countdown confirms.
    await press(`Wait ${seconds} s`);
    // The clock moves one second per act, so that each second is drawn before the next one passes.
    for (let second = 0; second < seconds; second += 1) await act(async () => jest.advanceTimersByTime(1000));
  }
  expect(onResendCodePress).not.toHaveBeenCalled();
  await press('New code');
  expect(onResendCodePress).toHaveBeenCalledTimes(1);
  expect(openKind()).toBeUndefined();
  jest.useRealTimers();
});

describe('missing profile data', () => {
  // Signs in with a profile that lacks the given fields and opens the panel: ['gender'] gives
  // Maria with gender undefined and her date of birth kept. The app's own loaders are set, as the
  // sending is tested down to the wire.
  const open = async (missing: ('gender' | 'dateOfBirth')[]) => {
    setFeatureTaskLoaders(featureTaskLoaders);
    signIn({ ...maria, ...Object.fromEntries(missing.map((field) => [field, undefined])) });
    await renderNotices();
    await run(BaseModalActions.showAskExtraInfoModal());
  };
  const sent = () => wire.requests('/edit_user').map(({ body }) => body);

  // The wire refuses the first request with 500 and accepts the second with 204.
  test('both are asked in two steps; a refusal keeps the answers for the next try', async () => {
    wire.on('PUT', '/edit_user', { status: 500 }, { status: 204 });
    await open(['gender', 'dateOfBirth']);
    expect(screen.getByText('Step 1')).toBeTruthy();
    // Without a choice "Next" does not move on.
    await press('Next');
    expect(screen.getByText('Step 1')).toBeTruthy();
    await press('He');
    await press('Next');
    expect(screen.getByText('Step 2')).toBeTruthy();

    // The date may be left out: the first request carries an empty dateOfBirth. The gender from
    // step 1 is in both requests, so the refusal did not lose it.
    await press('Send');
    expect(await screen.findByText('Something went wrong')).toBeTruthy();
    await press('OK');
    await fireEvent.press(screen.getByRole('button', { name: /^Date of birth/ }));
    // The props of the latest drawing, as earlier ones may hold an outdated handler.
    const { onChange, maximumDate } = jest.mocked(DateTimePicker).mock.lastCall![0];
    expect(maximumDate!.getTime()).toBeLessThanOrEqual(Date.now());
    // Months count from 0, so this is 9 January 1985: the field shows 09/01/1985 and the request
    // carries 1985-01-09.
    await act(async () => onChange!({ type: 'set' } as DateTimePickerEvent, new Date(1985, 0, 9)));
    expect(screen.getByDisplayValue('09/01/1985')).toBeTruthy();
    await press('Send');
    expect(await screen.findByText('Thank you')).toBeTruthy();
    expect(sent()).toMatchObject([
      { email: maria.email, gender: 0, dateOfBirth: '', tokenUser: 'session-1' },
      { email: maria.email, gender: 0, dateOfBirth: '1985-01-09', tokenUser: 'session-1' },
    ]);
  });

  // "Send" comes up when "Next" is pressed, so the second tap of a double tap can land on it.
  test('who taps twice on the way to the second step has not answered it yet', async () => {
    wire.on('PUT', '/edit_user', { status: 204 });
    await open(['gender', 'dateOfBirth']);
    await press('He');
    // The taps share one place and lie 150 ms apart, from 1000 to 1150. The second must send
    // nothing, while a separate press afterwards does.
    const tap = (timestamp: number) => ({ nativeEvent: { pageX: 100, pageY: 200, timestamp } });
    await fireEvent.press(screen.getByRole('button', { name: 'Next' }), tap(1000));
    await fireEvent.press(screen.getByRole('button', { name: 'Send' }), tap(1150));
    expect(sent()).toEqual([]);
    await press('Send');
    expect(await screen.findByText('Thank you')).toBeTruthy();
  });

  // With one field missing there are no steps. The gender goes out as its place in the options, 2
  // for the third, and the known date of birth is sent along unchanged.
  test('what the profile has is neither asked nor changed', async () => {
    wire.on('PUT', '/edit_user', { status: 204 });
    await open(['gender']);
    expect(screen.queryByText('Step 1')).toBeNull();
    await press('I would rather not say');
    await press('Send');
    expect(await screen.findByText('Thank you')).toBeTruthy();
    expect(sent()).toMatchObject([{ gender: 2, dateOfBirth: maria.dateOfBirth }]);
  });
});
