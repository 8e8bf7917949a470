/*
 * Runs the steps of a receipt campaign against the real store, with the network answered by
 * `wire`: the form is prepared, a receipt is uploaded and read, then confirmed. Each test begins
 * with the campaigns configured and a visitor signed in, and changes from there what it needs.
 * Later tests lean on the same campaign and the same filled form, so a change to either constant
 * moves many expectations at once. Results are judged by what reaches the form, by the requests
 * sent, and by the screen or dialog that ends the flow.
 */
import { navigationService } from '@/navigation/navigationService';
import { appStore } from '@/store/appStore';
import { ConfigActions } from '@/store/config/configSlice';
import type { ScanReceiptsCampaignConfig, ScanReceiptsFlow } from '@/store/data/receiptRecords';
import { DialogActions, DialogSelectors } from '@/store/dialog/dialogSlice';
import { LocalStorage } from '@/store/storage/LocalStorage';
import { UserActions } from '@/store/user/userSlice';
import { configureUserAccounts, maria, signIn } from '~/src/testing/userAccounts';
import { wire, type WireAnswer } from '~/src/testing/wire';

import { ScanReceiptsStatus } from '../services/scanReceiptRecords';
import { getScanReceiptsUserCurrentLevel } from './campaigns';
import { confirmReceipt, isFormComplete } from './confirmReceipt';
import { readReceipt } from './readReceipt';
import { startScanReceiptsFlow, storeScanReceiptsUserData } from './startScanReceiptsFlow';

/**
 * The hidden tax number is marked as required on purpose: a field that isn't shown must not hold
 * the form back. Of the two faults, `blurred` lets a receipt go on, while the empty entry for
 * `twice` stops it, because `canGoOn` wants an explicit true for a listed code.
 */
const campaign: ScanReceiptsCampaignConfig = {
  id: 'a',
  campaign_id: 'a',
  scan_type: 'receipt',
  login_required: true,
  form: {
    fields: { name: { show: true, required: true }, vat: { show: false, required: true } },
    consent_items: [
      { id: 'terms', required: false },
      { id: 'news', required: false },
    ],
    terms_version: '2',
    automatic_verification_errors: { blurred: { can_send_to_sc_verification: true }, twice: {} },
  },
};
const { terms_version: termsVersion } = campaign.form!;
const endpoints = {
  scan: { url: '/scan' },
  fetch_info: { url: '/receipts/{id}' },
  change_status: { url: '/receipts/{id}/status' },
};

/**
 * The endpoints carry an `{id}` that is filled in before the request, so receipt 7 is answered
 * under `/receipts/7`.
 */
const configure = (...campaigns: ScanReceiptsCampaignConfig[]) => {
  configureUserAccounts({
    scan_receipts: { campaigns },
    _general: { services: { zel: { endpoints, shopping_center_id: 'c' } } } as never,
  });
  appStore.dispatch(ConfigActions.setAwsSecretKeysConfig({ zel_api: 'http://receipts.test', zel_api_key: 'key' }));
};

/**
 * Gives the form handed to `onReady`, or undefined when the flow ended before calling it. The
 * onboarding is switched off because with it `onReady` would not be called here.
 */
const start = async (campaignId = 'a') => {
  const onReady = jest.fn<void, [ScanReceiptsFlow]>();
  await appStore.dispatch(startScanReceiptsFlow(campaignId, false, onReady));
  return onReady.mock.calls[0]?.[0].filledForm;
};

/**
 * Differs from the signed-in account in each field, so anything taken over by mistake shows up.
 * The consent `gone` is not among the campaign's items and has to be dropped, while `news` may
 * stay.
 */
const stored = {
  fields: { email: 'rui@example.com', name: 'Rui', phone: '919191919', vat: '123456789' },
  consents: ['gone', 'news'],
  terms_version: '2',
};

// Signing in again matters because some tests log out or change the account, and the store is
// shared by them all. Campaign `b` differs from `a` in its `campaign_id` alone, and `open` also
// lets go of the sign-in.
beforeEach(() => {
  configure(campaign, { ...campaign, campaign_id: 'b' }, { ...campaign, campaign_id: 'open', login_required: false });
  signIn();
});

test('the first receipt starts from the account', async () => {
  expect(await start()).toEqual({
    fields: { email: maria.email, name: 'Maria Reis', phone: '912345678', vat: '' },
    consents: [],
    terms_version: termsVersion,
  });
});

// The account has no phone number here, so the field must come out empty and not as the stored
// 919191919.
test('a later one keeps tax number and consents, and nothing of who sent the one before', async () => {
  await storeScanReceiptsUserData('a', stored);
  signIn({ ...maria, phoneNumber: undefined });
  expect(await start()).toEqual({
    fields: { email: maria.email, name: 'Maria Reis', phone: '', vat: '123456789' },
    consents: ['news'],
    terms_version: '2',
  });
  // Agreed to for another campaign, or to other terms.
  expect((await start('b'))?.consents).toEqual([]);
  // The campaign still counts as joined, so it is the terms version alone, 1 against 2, that
  // empties the consents.
  await storeScanReceiptsUserData('a', { ...stored, terms_version: '1' });
  expect((await start())?.consents).toEqual([]);
  expect(await LocalStorage.getScanReceiptsParticipatedCampaignsMap()).toEqual({ a: true });
});

// For `open` a missing user ends the flow early; `a` passes because `login_required` is true. An
// unknown id finds no campaign, so nothing is opened.
test('a guest gets to the form only where the campaign asks for a sign-in, which the form sees to', async () => {
  appStore.dispatch(UserActions.logout());
  expect(await start('open')).toBeUndefined();
  expect(await start('a')).toBeDefined();
  expect(await start('unknown')).toBeUndefined();
});

test('what the campaign requires and shows has to be there', () => {
  expect(isFormComplete(campaign, stored)).toBe(true);
  expect(isFormComplete(campaign, { ...stored, fields: { ...stored.fields, vat: '' } })).toBe(true);
  expect(isFormComplete(campaign, { ...stored, fields: { ...stored.fields, name: '' } })).toBe(false);
  expect(isFormComplete(campaign, { ...stored, fields: { ...stored.fields, email: '' } })).toBe(false);
  // A consent item without a `required` value counts as required, since `isFormComplete` excuses
  // an item just for an explicit false. The stored consents lack `terms`, so the form is
  // incomplete.
  const strict = { ...campaign, form: { ...campaign.form, consent_items: [{ id: 'terms' }] } };
  expect(isFormComplete(strict, stored)).toBe(false);
});

// A balance that equals a limit belongs to the next level: 200 meets the limit of level 1 and
// gives level 2. Past the last limit, as with 900 over 800, the last level stays.
test.each([
  [0, 1],
  [200, 2],
  [900, 2],
])('with a balance of %p the visitor collects for level %p', (balance, level) => {
  const levels = [200, 800].map((limit, index) => ({ level: index + 1, limit })) as never[];
  expect(getScanReceiptsUserCurrentLevel({ balance, levels })?.level).toBe(level);
  expect(getScanReceiptsUserCurrentLevel({ balance, levels: [] })).toBeUndefined();
});

describe('a reading', () => {
  // The looks are a second apart, so with real timers the longest reading would take half a
  // minute.
  beforeEach(() => jest.useFakeTimers());
  afterEach(() => jest.useRealTimers());

  // The number 0 as `error_code` marks success. The refused upload further down sends the text '0'
  // instead, which does not pass.
  const answer = (receipt: object): WireAnswer => ({ body: { error_code: 0, data: { id: '7', ...receipt } } });
  const scanning = answer({ status: 'scanning' });
  const scanned = answer({ status: 'scanned', scanned_amount: 1240 });

  // One fewer than the five failures in a row that end the reading.
  const failedLooks = Array<WireAnswer>(4).fill({ none: true });

  // The reading is started without awaiting it, since it can't finish until the clock moves. The
  // 31 seconds cover thirty looks with a second after each.
  const read = async (given: ScanReceiptsCampaignConfig = campaign) => {
    const result = readReceipt(given, 'file:///caches/receipt.jpg', stored.fields);
    await jest.advanceTimersByTimeAsync(31_000);
    return result;
  };

  // The columns are the answer to the upload, the answers to the looks, how many looks are
  // expected, and whether the receipt can be used. When looks outnumber answers the last one
  // repeats, which is how a single `scanning` serves thirty. In the row of ten, four failures, one
  // `scanning` that resets the count, four more failures and `scanned` add up without ever
  // reaching five in a row.
  test.each<[string, WireAnswer, WireAnswer[], number, boolean]>([
    ['that is done at once', answer({}), [scanned], 1, true],
    ['that takes a while', answer({}), [scanning, scanning, scanned], 3, true],
    ['that never ends', answer({}), [scanning], 30, false],
    ['that nobody can look at for a moment', answer({}), [...failedLooks, scanning, ...failedLooks, scanned], 10, true],
    ['that breaks off', answer({}), [...failedLooks, { none: true }, scanned], 5, false],
    ['of a receipt that counts already', answer({}), [answer({ status: 'validated' })], 1, false],
    [
      'with a fault that the centre can look at',
      answer({}),
      [answer({ status: 'scanned', automatic_verification_error: 'blurred' })],
      1,
      true,
    ],
    [
      'with a fault that nobody knows',
      answer({}),
      [answer({ status: 'scanned', automatic_verification_error: 'new' })],
      1,
      true,
    ],
    [
      'with a fault that ends it',
      answer({}),
      [answer({ status: 'scanned', automatic_verification_error: 'twice' })],
      1,
      false,
    ],
    ['that was refused', { body: { error_code: '0', data: { id: '7' } } }, [scanned], 0, false],
  ])('%s', async (_name, upload, looks, count, isUsable) => {
    wire.on('POST', '/scan', upload);
    wire.on('GET', '/receipts/7', ...looks);
    expect(Boolean(await read())).toBe(isUsable);
    // The number of looks proves that reading stops as soon as it is decided, and that a refused
    // upload leads to none.
    expect(wire.requests('/receipts/7')).toHaveLength(count);
  });

  // The ending is matched whatever its case, and a name without one falls back to the general
  // type.
  test.each([
    ['file:///caches/receipt.JPG', 'image/jpeg'],
    ['content://files/bill.pdf', 'application/pdf'],
    ['content://files/4711', 'application/octet-stream'],
  ])('is asked for with the kind of the file (%s)', async (uri, type) => {
    const append = jest.spyOn(FormData.prototype, 'append');
    // A failed upload ends `readReceipt` before any waiting, so it can be awaited without moving
    // the fake clock.
    wire.on('POST', '/scan', { status: 500 });
    await readReceipt(campaign, uri, stored.fields);
    // Picked out before `mockRestore`, which also clears the recorded calls.
    const [, file] = append.mock.calls.find(([name]) => name === 'receipt_document') ?? [];
    append.mockRestore();
    expect(file).toEqual({ uri, name: uri.split('/').at(-1), type });
  });

  // The same fault stops a receipt in the table above; without a list, `canGoOn` lets every fault
  // pass.
  test('with a fault goes on where the campaign has no list of them', async () => {
    wire.on('POST', '/scan', answer({}));
    wire.on('GET', '/receipts/7', answer({ status: 'scanned', automatic_verification_error: 'twice' }));
    const form = { ...campaign.form, automatic_verification_errors: undefined };
    expect(await read({ ...campaign, form })).toBeDefined();
  });
});

// A validated receipt sends neither field, whatever was typed. For the centre, '12,5' becomes 1250
// cents, while a dash or blank counts as not read and is left out.
test.each([
  ['validated', '99,00', 'Other', { status: 'validated' }],
  ['to_verify', '12,5', 'Café', { status: 'to_verify', amount: '1250', store: 'Café' }],
  ['to_verify', '-', '-', { status: 'to_verify' }],
  ['to_verify', '', ' ', { status: 'to_verify' }],
])('confirmed as %s with %p and %p', async (status, value, store, sent) => {
  const show = jest.spyOn(navigationService, 'navigate').mockImplementation(() => undefined);
  // The first confirmation gets data and succeeds. The second gets null, so `confirmReceipt` goes
  // on to ask for the receipt itself.
  wire.on('POST', '/receipts/7/status', { body: { error_code: 0, data: {} } }, { body: { error_code: 0, data: null } });
  const confirm = () =>
    appStore.dispatch(
      confirmReceipt(campaign, stored, { id: '7', status: status as ScanReceiptsStatus.VALIDATED, value, store }),
    );
  await confirm();
  const body = Object.fromEntries(new URLSearchParams(String(wire.requests('/receipts/7/status')[0].body)));
  expect(body).toEqual({
    status: sent.status,
    ...('amount' in sent && {
      verification_sugested_amount: sent.amount,
      verification_suggested_merchant_name: sent.store,
    }),
  });
  // An answer that says nothing of the receipt is no success, while nothing else does either.
  await confirm();
  // Two confirmations but a single navigation: the second must not show a result.
  expect(show.mock.calls.map(([, params]) => (params as { type: string }).type)).toEqual([
    status === 'validated' ? 'success' : 'success_to_validade',
  ]);
  show.mockRestore();
});

// When the change of status fails, the status that the receipt really has decides the end. So
// `to_verify` leads to its own success although `validated` was asked for, and `scanned` keeps the
// visitor on the form with a dialog.
test.each([
  ['validated', 'success'],
  ['to_verify', 'success_to_validade'],
  ['scanned', undefined],
  ['rejected', 'error'],
  ['canceled', 'error'],
])('a receipt that is %p after its confirmation failed ends in %p, or can be confirmed again', async (status, type) => {
  const show = jest.spyOn(navigationService, 'navigate').mockImplementation(() => undefined);
  wire.on('POST', '/receipts/7/status', { status: 502 });
  wire.on('GET', '/receipts/7', { body: { error_code: 0, data: { id: '7', status } } });
  const receipt = { id: '7', status: ScanReceiptsStatus.VALIDATED, value: '-', store: '-' } as const;
  await appStore.dispatch(confirmReceipt(campaign, stored, receipt));
  if (type) {
    expect(show).toHaveBeenCalledWith(
      'ScanReceiptsResult',
      expect.objectContaining({ type, campaignConfig: campaign }),
    );
  } else {
    expect(show).not.toHaveBeenCalled();
    expect(DialogSelectors.isShowingDialog(appStore.getState())).toBe(true);
    // The store outlives this test, so the dialog is closed again for the next one.
    appStore.dispatch(DialogActions.hideDialog());
  }
  show.mockRestore();
});
