/*
 * Checks saving a pillar end to end, with the real store and local storage but a scripted wire and
 * a mocked navigation. The cases cover double presses, failed messages, a visitor who has moved
 * on, old dates and two saves that overlap. saveCarLocation remembers the pillar being saved in
 * its module, so each test has to wait for its saves to end; otherwise the next save of the same
 * pillar would return at once.
 */
import { navigationService } from '@/navigation/navigationService';
import { appStore } from '@/store/appStore';
import { ConfigActions } from '@/store/config/configSlice';
import type { RemoteConfiguration } from '@/store/config/remoteConfiguration';
import { DialogActions, DialogSelectors } from '@/store/dialog/dialogSlice';
import { LocalStorage } from '@/store/storage/LocalStorage';
import { StoreCarLocationActions, StoreCarLocationSelectors } from '@/store/storeCarLocation/storeCarLocationSlice';
import { wire } from '~/src/testing/wire';

import { smsService } from '../services/smsAPI';
import { saveCarLocation } from './saveCarLocation';

/**
 * The id holds "$&", which a plain string replacement would read as the matched text; the expected
 * message shows that it goes in unchanged. The date must not lie before today, or the saved record
 * would be dated anew and no longer equal this one.
 */
const pillar = { QRCodeId: 'B21', mappedinLocationId: 'p$&1', SMSText: 'Pilar B2.', date: '2031-03-01T10:00:00+00:00' };
const saved = () => StoreCarLocationSelectors.carLocation(appStore.getState());
let navigate: jest.SpyInstance;
let currentRoute: jest.SpyInstance;
/**
 * Has the shape that the saving looks for in the current route: it navigates on only if the pillar
 * in these parameters is the one it has saved.
 */
const formOf = (selectedParkingQRCode: object) => ({ name: 'form', key: 'form', params: { selectedParkingQRCode } });

beforeEach(() => {
  navigate = jest.spyOn(navigationService, 'navigate').mockImplementation(() => undefined);
  // spyOn returns a spy that is already in place, so calls counted in an earlier test could
  // otherwise carry over.
  navigate.mockClear();
  currentRoute = jest.spyOn(navigationService, 'getCurrentRoute').mockReturnValue(formOf(pillar));
  const document = {
    _general: { services: { sms_pro: { sender: 'Centre', endpoints: { send_sms: { url: '/sms' } } } } },
    shopping: { map_directions_to_url: 'app://map#/directions/to/{locationId}' },
    translations: { store_car_location_send_sms_screen_phone_input_invalid_error: 'Wrong number' },
  };
  appStore.dispatch(ConfigActions.setFirebaseConfig(document as unknown as RemoteConfiguration));
  appStore.dispatch(ConfigActions.setAwsSecretKeysConfig({ sms_api: 'http://sms.test', sms_api_key: 'k' }));
  appStore.dispatch(StoreCarLocationActions.clear());
  appStore.dispatch(DialogActions.hideDialog());
});

it('sends one SMS however often it is pressed, with the way to the car', async () => {
  // The second answer would be a failure: if a second SMS went out, the place would be taken back
  // and the checks below would notice.
  wire.on('POST', '/sms', { body: { code: '0' } }, { body: { code: 1 } });
  const save = () => appStore.dispatch(saveCarLocation(pillar, '+351912345678'));
  // Both presses start before either ends. The first marks its pillar before it waits for
  // anything, so the second finds the mark and returns.
  await Promise.all([save(), save()]);

  expect(wire.requests('/sms').map(({ body }) => body)).toEqual([
    { message: 'Pilar B2. app://map#/directions/to/p$&1', msisdn: '+351912345678', sender: 'Centre' },
  ]);
  expect(saved()).toEqual(pillar);
  expect(await LocalStorage.getCarLocation()).toEqual(pillar);
  expect(navigate).toHaveBeenCalledTimes(1);
});

it('takes the place back when the SMS could not be sent, and can be tried again', async () => {
  // The refusal answers the first try and the empty body the second, which gets through only if
  // the failed save has released the pillar.
  wire.on('POST', '/sms', { body: { code: 999 } }, { body: {} });
  await appStore.dispatch(saveCarLocation(pillar, '+3511'));
  expect(saved()).toBeUndefined();
  expect(await LocalStorage.getCarLocation()).toBeNull();
  expect(DialogSelectors.state(appStore.getState()).dialogProps).toMatchObject({ description: 'Wrong number' });
  expect(navigate).not.toHaveBeenCalled();

  await appStore.dispatch(saveCarLocation(pillar, '+351912345678'));
  expect(saved()).toEqual(pillar);
});

it('does not cover what the visitor has gone on to while the SMS was sent', async () => {
  wire.on('POST', '/sms', { body: {} });
  // A route without parameters matches no pillar, so the place stays saved but the confirmation is
  // not opened.
  currentRoute.mockReturnValue({ name: 'UserAuthLogin', key: 'x' });
  await appStore.dispatch(saveCarLocation(pillar, '+351912345678'));
  expect(saved()).toEqual(pillar);
  expect(navigate).not.toHaveBeenCalled();
});

it('dates a pillar anew whose list was loaded on an earlier day', async () => {
  // 86400000 milliseconds are one day, which puts the date on an earlier calendar day; a few hours
  // might still fall on today and leave it unchanged.
  await appStore.dispatch(saveCarLocation({ ...pillar, date: new Date(Date.now() - 86400000).toISOString() }));
  expect(Date.now() - Date.parse(saved()!.date)).toBeLessThan(60000);
  expect(await LocalStorage.getCarLocation()).toEqual(saved());
});

it.each([
  ['fails', { body: { code: 999 } }],
  ['arrives', { body: {} }],
])('keeps another pillar that was saved before an SMS %s', async (_case, answer) => {
  let answerSms = () => undefined as void;
  // Holds the answer back until answerSms is called. The promise runs its callback at once, so the
  // real resolver is in place before the first save starts.
  wire.on('POST', '/sms', { ...answer, after: new Promise<void>((resolve) => (answerSms = resolve)) });
  const first = appStore.dispatch(saveCarLocation(pillar, '+351912345678'));
  const other = { ...pillar, QRCodeId: 'C7' };
  // The visitor is now on the form of C7. Its save is not blocked, as the mark names B21, and it
  // becomes the latest one.
  currentRoute.mockReturnValue(formOf(other));
  await appStore.dispatch(saveCarLocation(other));
  expect(navigate).toHaveBeenCalledTimes(1);

  // Only now does the first save go on. As it is no longer the latest, a failure must not clear C7
  // and a success must not navigate a second time.
  answerSms();
  await first;
  expect(saved()).toEqual(other);
  expect(await LocalStorage.getCarLocation()).toEqual(other);
  expect(navigate).toHaveBeenCalledTimes(1);
});

// null becomes 0 and "sent" becomes NaN, which falls back to 0, so both count as sent. A status of
// 500 fails despite its code 0. The code 999 is not listed, because its outcome would also carry a
// message.
it.each([
  [{ body: { code: '0' } }, true],
  [{ body: {} }, true],
  [{ body: { code: null } }, true],
  [{ body: { code: 'sent' } }, true],
  [{ body: { code: 998 } }, false],
  [{ body: '' }, false],
  [{ status: 500, body: { code: 0 } }, false],
  [{ none: true }, false],
])('an SMS after %j counts as sent: %s', async (answer, isSuccessful) => {
  wire.on('POST', '/sms', answer);
  expect(await smsService.sendSMS('+351912345678', 'Olá')).toEqual({ isSuccessful });
});
