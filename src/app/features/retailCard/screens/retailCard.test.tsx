/*
 * Runs linking, unlinking and opening the retail card from the visitor's side: the screens are
 * real, while `wire` answers the requests and keeps what was sent. `beforeEach` sets a faked
 * clock, the texts and a signed-in user, and each test then lays down its answers before it opens
 * the screen. Where a request has several answers they are used in turn, so their order is part of
 * the test. Results are read from the current route and from the bodies of the requests.
 */
import { act, fireEvent, screen, waitFor } from '@testing-library/react-native';

import { openScreen } from '~/src/testing/openScreen';
import { configureUserAccounts, maria, signIn } from '~/src/testing/userAccounts';
import { wire } from '~/src/testing/wire';
import { navigateRovantaAssociateCard } from '@/navigation/navigate';
import { navigationService } from '@/navigation/navigationService';
import { links } from '@/platform/links';
import { appStore } from '@/store/appStore';

import { openRovantaApp } from '../store/openRovantaApp';
import RovantaAssociateCardScreen from './RovantaAssociateCardScreen';
import RovantaCodeScreen from './RovantaCodeScreen';

/**
 * Thirteen figures beginning with 185, so it passes `validCardNumber` and the form lets it be
 * sent.
 */
const cardNumber = '1850000000017';
const registration = { licensePlate: 'AA-11-BB', paymentMethod: 'mbway' } as const;
const screens = { RovantaAssociateCard: RovantaAssociateCardScreen, RovantaCode: RovantaCodeScreen };

/**
 * Without params the screen opens as if no registration for parking had led to it, which decides
 * where a successful linking ends.
 */
const open = (params: Parameters<typeof navigateRovantaAssociateCard>[0] = {}) =>
  openScreen(screens, () => navigateRovantaAssociateCard(params));

const bodies = (path: string) => wire.requests(path).map(({ body }) => body);
const routeName = () => navigationService.getCurrentRoute()?.name;
const press = (label: string) => fireEvent.press(screen.getByText(label));

beforeEach(() => {
  // `advanceTimers` lets the faked clock run on with real time, so `waitFor` and pending promises
  // do not hang; the tests still jump ahead by hand where a wait is long.
  jest.useFakeTimers({ advanceTimers: true });
  configureUserAccounts({
    _general: {
      network: { access_id: '', access_key: '', access_name: '' },
      services: {},
      rovanta_schema: 'card://',
      rovanta_android_play_store_link: 'http://store.test/android',
      rovanta_ios_app_store_link: 'http://store.test/ios',
    },
    translations: {
      smart_parking_register_data_screen_next: 'Next',
      book_baby_stroller_form_code_screen_next: 'Confirm',
      book_baby_stroller_form_code_screen_button_label: 'Again',
      smart_parking_associate_rovanta_card_screen_input_title: 'Number',
      rovanta_card_modal_error_hint_label: 'Unknown number',
      rovanta_card_association_code_screen_error_label: 'Wrong code',
      rovanta_card_modal_remove_button_label: 'Remove card',
      rovanta_card_remove_modal_button_label: 'Yes',
    },
  });
  signIn();
});
afterEach(() => jest.useRealTimers());

/**
 * Ends only when the code screen shows its 'Again' button, so `enterCode` may follow directly.
 */
const askForCode = async () => {
  await fireEvent.changeText(screen.getByLabelText('Number'), cardNumber);
  await press('Next');
  await waitFor(() => expect(screen.getByText('Again')).toBeTruthy());
};

const enterCode = async (code: string) => {
  await fireEvent.changeText(screen.getByTestId('otp-input'), code);
  await press('Confirm');
};

test('links a card with the code that came last', async () => {
  // The three answers match the three requests below: a refused number, the first code and the
  // repeated one. Only the first code's answer names a contact.
  wire.on(
    'POST',
    '/cartao_rovanta_request',
    { status: 400, body: {} },
    { body: { nonce: 'first', contact: '*78' } },
    { body: { nonce: 'second' } },
  );
  wire.on('POST', '/cartao_rovanta_verify', { status: 400, body: {} }, { body: { token: 'proof' } });
  wire.on('POST', '/cartao_rovanta_associate', { body: {} });
  await open();
  await fireEvent.changeText(screen.getByLabelText('Number'), cardNumber);
  await press('Next');
  await waitFor(() => expect(screen.getByText('Unknown number')).toBeTruthy());
  await askForCode();

  await enterCode('aaaaaa');
  await waitFor(() => expect(screen.getByText('Wrong code')).toBeTruthy());
  // Passes 61 seconds in steps of one, each in its own `act`, so that a render can set the next
  // timer before the clock moves on. A single long jump would not give it that chance.
  for (let second = 0; second <= 60; second += 1) await act(() => jest.advanceTimersByTimeAsync(1000));
  await press('Again');
  await waitFor(() => expect(bodies('/cartao_rovanta_request')).toHaveLength(3));
  // The count of three is reached as soon as the request is out. These 10 ms let its answer
  // arrive, so that the next code is sent with 'second' and not with 'first'.
  await act(() => jest.advanceTimersByTimeAsync(10));
  await enterCode('bbbbbb');

  await waitFor(() => expect(routeName()).toBe('RovantaAssociationResult'));
  // Each code must travel with the nonce of its own request: 'aaaaaa' with 'first', 'bbbbbb' with
  // 'second'.
  expect(bodies('/cartao_rovanta_verify')).toEqual([
    { userToken: 'session-1', nonceToken: 'first', twoFactorCode: 'aaaaaa' },
    { userToken: 'session-1', nonceToken: 'second', twoFactorCode: 'bbbbbb' },
  ]);
  expect(bodies('/cartao_rovanta_associate')).toEqual([
    { userToken: 'session-1', cartaoRovantaNumber: cardNumber, cartaoRovantaToken: 'proof' },
  ]);
});

test('a card that could not be linked is linked by another press, without the code, which counts once', async () => {
  wire.on('POST', '/cartao_rovanta_request', { body: { nonce: 'n' } });
  // A second check of the code would get the 400. Reaching the result screen therefore shows that
  // the second press used the token 'proof' again.
  wire.on('POST', '/cartao_rovanta_verify', { body: { token: 'proof' } }, { status: 400, body: {} });
  wire.on('POST', '/cartao_rovanta_associate', { none: true }, { body: {} });
  await open();
  await askForCode();
  await enterCode('aaaaaa');
  await waitFor(() => expect(bodies('/cartao_rovanta_associate')).toHaveLength(1));
  // Leaves the failed attempt time to finish before the button is pressed again.
  await act(() => jest.advanceTimersByTimeAsync(400));
  await press('Confirm');
  await waitFor(() => expect(routeName()).toBe('RovantaAssociationResult'));
});

// With no answer to the linking, `linkCard` reads the account and compares its card number with
// the one sent. The same number counts as linked; undefined differs from it, so the visitor stays
// on the code screen.
test.each([
  ['is linked when the account has it', cardNumber, 'RovantaAssociationResult'],
  ['is not when the account has none', undefined, 'RovantaCode'],
])('a card whose linking was not answered %s', async (_, associatedRovantaCardNumber, end) => {
  wire.on('POST', '/cartao_rovanta_request', { body: { nonce: 'n' } });
  wire.on('POST', '/cartao_rovanta_verify', { body: { token: 'proof' } });
  wire.on('POST', '/cartao_rovanta_associate', { none: true });
  wire.on('POST', '/fetch_user', { body: { ...maria, associatedRovantaCardNumber } });
  await open();
  await askForCode();
  await enterCode('aaaaaa');
  // Asks for at least one reading of the account rather than exactly one, since the number of
  // readings is not what this test is about.
  await waitFor(() => expect(wire.requests('/fetch_user')).not.toHaveLength(0));
  // Gives a navigation time to happen, which matters most for the case that expects none: checked
  // at once, 'RovantaCode' would pass too early.
  await act(() => jest.advanceTimersByTimeAsync(400));
  expect(routeName()).toBe(end);
});

test('ends at the registration for parking that it began with, and not at an earlier one', async () => {
  wire.on('POST', '/cartao_rovanta_request', { body: { nonce: 'n' } });
  wire.on('POST', '/cartao_rovanta_verify', { body: { token: 'proof' } });
  wire.on('POST', '/cartao_rovanta_associate', { body: {} });
  await open(registration);
  await askForCode();
  await enterCode('aaaaaa');
  await waitFor(() => expect(routeName()).toBe('SmartParkingRegisterDataSuccess'));
  // `rovantaCard: true` is what `endRegistration` adds to the plate and the payment method it was
  // given.
  expect(navigationService.getCurrentRoute()?.params).toMatchObject({ ...registration, rovantaCard: true });

  // The screen is still open below.
  await act(async () => navigateRovantaAssociateCard({}));
  // The second round has neither plate nor payment method, so `endRegistration` gives false and
  // the general result screen follows. Values kept from the first round would lead to the parking
  // screen again.
  await askForCode();
  await enterCode('aaaaaa');
  await waitFor(() => expect(routeName()).toBe('RovantaAssociationResult'));
});

test('takes a linked card off the account, which the back end does without a word', async () => {
  // Signs in again over the user of `beforeEach`, this time with a card on the account, so that
  // the button for removing it is there.
  signIn({ ...maria, associatedRovantaCardNumber: cardNumber });
  // The refusal must leave the visitor on the screen. The 204 brings no data, and `unlinkCard`
  // accepts it by its status alone.
  wire.on('DELETE', '/cartao_rovanta_remove', { status: 400, body: {} }, { status: 204 });
  const remove = async () => {
    await press('Remove card');
    await act(() => jest.advanceTimersByTimeAsync(400));
    await press('Yes');
    await act(() => jest.advanceTimersByTimeAsync(400));
  };
  await open();
  await remove();
  expect(routeName()).toBe('RovantaAssociateCard');
  await remove();
  await waitFor(() => expect(routeName()).toBe('RovantaAssociationResult'));
  // Index 1 is the second request, the one that succeeded; index 0 was refused.
  expect(bodies('/cartao_rovanta_remove')[1]).toEqual({ userToken: 'session-1', cartaoRovantaNumber: cardNumber });
});

// The last case rejects the question itself, which `openRovantaApp` takes as a no and so turns to
// the store. Either store address is accepted, because the choice between them depends on the
// platform the tests run as.
test.each([
  ['is installed', async () => true, /^card:/],
  ['is not installed', async () => false, /^http:\/\/store\.test\/(ios|android)$/],
  ['cannot be asked for', () => Promise.reject(new Error('No')), /^http:\/\/store\.test/],
])("the card's own app, when it %s", async (_, canOpen, address) => {
  jest.spyOn(links, 'canOpen').mockImplementation(canOpen);
  // Opening fails in each case, yet the dispatch below must still resolve: a rejection that got
  // through would fail the test.
  const opened = jest.spyOn(links, 'open').mockRejectedValue(new Error('No app'));
  await appStore.dispatch(openRovantaApp());
  expect(opened).toHaveBeenCalledTimes(1);
  expect(opened.mock.calls[0][0]).toMatch(address);
  jest.restoreAllMocks();
});
