/*
 * Runs the storage operations and three slices of the app store against a mocked device storage
 * and keychain, and checks both what the getters return and what lies under the raw keys. Single
 * calls are made to fail, lag or answer wrongly by one-time mock answers, while the rest keep
 * working on the mocks' own contents. Raw reads by `stored` join the same queue as the operations,
 * so they also see writes that nobody awaited. The contents are cleared before each test, but the
 * app store is one shared instance that keeps its state.
 */
import AsyncStorage from '@react-native-async-storage/async-storage';
import * as Keychain from 'react-native-keychain';

import { appStore } from '@/store/appStore';
import { AutomatedLocksActions, AutomatedLocksSelectors } from '@/store/automatedLocks/automatedLocksSlice';
import { QUVAConfigType } from '@/store/config/configTypes';
import { LoyaltyActions, LoyaltySelectors } from '@/store/loyalty/loyaltySlice';
import type { QUVAVisitor } from '@/store/quva/bookingRecords';
import type { ParkingQRCode } from '@/store/storeCarLocation/carLocationRecords';
import type { UserSlice } from '@/store/user/userRecords';
import { LocalStorage } from '@/store/storage/LocalStorage';
import { LocalStorageKey } from '@/store/storage/localStorageKeys';
import { SecureStorage } from '@/store/storage/SecureStorage';
import { inOrder } from '@/store/storage/storageQueue';
import { StoreCarLocationActions, StoreCarLocationSelectors } from '@/store/storeCarLocation/storeCarLocationSlice';

/**
 * `jest.mocked` changes the type only and replaces nothing; it works because both modules are
 * mocks already.
 */
const device = jest.mocked(AsyncStorage);
const keychain = jest.mocked(Keychain);

/** What the device holds under a key once everything asked of it so far is done. */
const stored = (key: string) => inOrder(key, () => AsyncStorage.getItem(key));
/**
 * A missing entry becomes the text `null`, which parses to null. Broken JSON throws and fails the
 * test.
 */
const storedRecord = async (key: string) => JSON.parse((await stored(key)) ?? 'null');

/** The next write takes longer than all that follows. */
const slowNextWrite = () => {
  // Fetched before the one-time version is set, so that the delayed write still ends in the mock's
  // normal storing. Otherwise the value would be lost and not merely late.
  const write = device.setItem.getMockImplementation()!;
  device.setItem.mockImplementationOnce(async (...entry) => {
    // Runs on the real clock: 30 ms is far more than mocked calls need, so whatever does not queue
    // behind this write overtakes it.
    await new Promise((resolve) => setTimeout(resolve, 30));
    return write(...entry);
  });
};

beforeEach(async () => {
  await AsyncStorage.clear();
  // Clearing the plain storage does not touch the keychain, so its two entries for the visitor are
  // reset separately.
  await Promise.all(['USER_STATE', 'USER_TOKEN'].map((service) => Keychain.resetGenericPassword({ service })));
  // Forgets the recorded calls, including those of the clean-up above, and keeps the
  // implementations. One-time answers are kept too, so a test has to use up those it sets.
  jest.clearAllMocks();
});

describe('order', () => {
  test('a read sees the write before it, also one that nobody waited for', async () => {
    slowNextWrite();
    // Resolves at once although the write needs 30 ms. Without the queue the read below would find
    // nothing and give null.
    await LocalStorage.setGlobalSearchFilter('PRODUCTS');
    await expect(LocalStorage.getGlobalSearchFilter()).resolves.toBe('PRODUCTS');
  });

  test('changes of one map at the same time all survive', async () => {
    slowNextWrite();
    // Builds on the map it is given. If all three calls read before the first write was done, each
    // would start from null and only one entry would be left.
    const add = (id: string) =>
      LocalStorage.updateQUVANotificationsMap(QUVAConfigType.PARKING_SPOT, (map) => ({ ...map, [id]: 'booking' }));
    await Promise.all([add('1'), add('2'), add('3')]);
    await expect(LocalStorage.getQUVANotificationsMap(QUVAConfigType.PARKING_SPOT)).resolves.toEqual({
      1: 'booking',
      2: 'booking',
      3: 'booking',
    });

    // An emptied map goes, an unchanged one is not written again.
    device.setItem.mockClear();
    await LocalStorage.updateQUVANotificationsMap(QUVAConfigType.PARKING_SPOT, (map) => map);
    expect(device.setItem).not.toHaveBeenCalled();
    await LocalStorage.updateQUVANotificationsMap(QUVAConfigType.PARKING_SPOT, () => null);
    expect(await stored('PARKING_SPOT_NOTIFICATIONS_MAP')).toBeNull();
  });

  test('a failed write reaches those who wait for it, keeps the old value and holds nobody up', async () => {
    await LocalStorage.storeTabImages({ home: 'old' });
    device.setItem.mockRejectedValueOnce(new Error('full'));
    await expect(LocalStorage.storeTabImages({ home: 'new' })).rejects.toThrow('full');
    device.setItem.mockRejectedValueOnce(new Error('full'));
    // The same failure as before, but this operation is wrapped in `withoutWaiting`, so the caller
    // hears nothing of it.
    await expect(LocalStorage.storeUserTokenExpireDate('2025-01-01')).resolves.toBeUndefined();
    // Both reads queue behind a failed write of their key, so they also show that the queue goes
    // on after a rejection. The date is null because nothing was stored before the write that
    // failed.
    await expect(LocalStorage.getTabImages()).resolves.toEqual({ home: 'old' });
    await expect(LocalStorage.getUserTokenExpireDate()).resolves.toBeNull();
  });
});

describe('reading', () => {
  // What the device answers, and what the getter has to make of it. The absent entry must stay
  // first in each table: its expected value is used again for a read that fails.
  type Case = [string | null, unknown];
  const flags: Case[] = [
    [null, false],
    ['true', true],
    ['TRUE', false],
    ['1', false],
  ];
  // The conversion follows `Number`: blanks around the digits do not matter, an empty text is 0,
  // and a word is NaN, not null.
  const numbers: Case[] = [
    [null, null],
    ['', 0],
    [' 12 ', 12],
    ['many', NaN],
  ];
  // Broken JSON and a stored null both come out as null, while an empty list stays a list.
  const records: Case[] = [
    [null, null],
    ['{oops', null],
    ['null', null],
    ['[]', []],
  ];

  // The getters are handed over without their object, which works because they are arrow functions
  // that do not use `this`.
  test.each([
    ['flag', LocalStorage.getWalkthroughShownState, flags],
    ['number', LocalStorage.getAppOpenedCount, numbers],
    ['record', LocalStorage.getStores, records],
  ])('a %s makes the best of what it finds', async (_form, read: () => Promise<unknown>, cases) => {
    for (const [text, expected] of cases) {
      device.getItem.mockResolvedValueOnce(text);
      expect(await read()).toEqual(expected);
    }
    device.getItem.mockRejectedValueOnce(new Error('broken'));
    // A rejected read has to give the same as an absent entry: false for the flag, null for number
    // and record.
    expect(await read()).toBe(cases[0][1]);
  });
});

describe('keys', () => {
  test('each operation keeps its own key', async () => {
    await LocalStorage.storeMainHeaderLogoUrl('main');
    await LocalStorage.storeHorizontalHeaderLogoUrl('horizontal');
    expect(await stored('MAIN_HEADER_LOGO_URL')).toBe('main');
    expect(await stored('HORIZONTAL_HEADER_LOGO_URL')).toBe('horizontal');
    // Adding or dropping a key fails here until the number is adapted. It counts entries, so two
    // names that share one key text would still pass as two.
    expect(Object.values(LocalStorageKey)).toHaveLength(43);
  });

  test('each kind of reservable service has the keys that phones already hold', async () => {
    // Also holds kinds without keys, such as OBRU. Storing does nothing for them, which the exact
    // comparison of all keys below confirms.
    const kinds = Object.values(QUVAConfigType);
    for (const kind of kinds) {
      await LocalStorage.storeQUVATutorialShownState(kind, true);
      await LocalStorage.storeQUVAOnboardingShownState(kind, true);
      await LocalStorage.storeQUVANotificationsMap(kind, { id: kind });
    }
    // The maps are stored without waiting, and `getAllKeys` below does not queue. Reading each map
    // first makes sure that its write is done.
    await Promise.all(kinds.map(LocalStorage.getQUVANotificationsMap));
    // Written out and not derived from `quvaStorageKeys`, so that a renamed key fails: phones
    // would no longer find what they hold under the old name. Ten names with two flags and one map
    // each make 30 keys.
    const names = [
      'CO_WORKING',
      'CYCLING_HUB',
      'MEETING_PODS',
      'PARKING_SPOT',
      'PERSONAL_SHOPPER',
      'PERSONAL_SHOPPER_COLORING',
      'PERSONAL_SHOPPER_IMAGE_QUERY_ONLINE',
      'PERSONAL_SHOPPER_PREMIUM',
      'PERSONAL_SHOPPER_WORKSHOP',
      'SMART_PARKING',
    ];
    // Flags and map of this one kind differ in their prefix: PERSONAL_SHOPPER_TUTORIAL_SHOWN, but
    // PERSONAL_SHOPPER_IMAGE_QUERY_NOTIFICATIONS_MAP.
    const mapNames = names.map((name) => (name === 'PERSONAL_SHOPPER' ? 'PERSONAL_SHOPPER_IMAGE_QUERY' : name));
    expect([...(await AsyncStorage.getAllKeys())].sort()).toEqual(
      [
        ...names.flatMap((name) => [`${name}_TUTORIAL_SHOWN`, `${name}_ONBOARDING_SHOWN_V2`]),
        ...mapNames.map((name) => `${name}_NOTIFICATIONS_MAP`),
      ].sort(),
    );
    await expect(LocalStorage.getQUVAOnboardingShownState(QUVAConfigType.PERSONAL_SHOPPER)).resolves.toBe(true);
    // True was stored for this kind in the loop above, and it still reads false because there is
    // no key to keep it.
    await expect(LocalStorage.getQUVATutorialShownState(QUVAConfigType.OBRU)).resolves.toBe(false);
    await expect(LocalStorage.getQUVANotificationsMap(QUVAConfigType.CHRISTMAS)).resolves.toBeNull();
  });
});

describe('what carries a token', () => {
  const state = { auth: { id: '1', token: 'secret' }, coupons: [], loyaltyCoupons: [], accumulators: [] } as UserSlice;

  test('never reaches the plain storage, and goes when the visitor signs out', async () => {
    await LocalStorage.storeUserState(state);
    await LocalStorage.storeUserToken('secret');
    await expect(LocalStorage.getUserState()).resolves.toEqual(state);
    await expect(LocalStorage.getUserToken()).resolves.toBe('secret');
    // Both reads above waited for the writes, so an empty list means that nothing went to the
    // plain storage, not that a write is still to come.
    expect(await AsyncStorage.getAllKeys()).toEqual([]);
    expect(keychain.setGenericPassword).toHaveBeenCalledWith('VALUE', JSON.stringify(state), { service: 'USER_STATE' });

    await LocalStorage.removeUserState();
    await expect(LocalStorage.getUserState()).resolves.toBeNull();
    // There is nothing left to remove, and that counts as success.
    await expect(LocalStorage.removeUserState()).resolves.toBeUndefined();
  });

  test('moves out of the plain storage where an earlier version left it', async () => {
    await AsyncStorage.setItem('USER_STATE', JSON.stringify(state));
    // Lets the move fail once. The first read returns the state and leaves the plain copy, the
    // second moves it, and the third finds it in the keychain alone.
    keychain.setGenericPassword.mockRejectedValueOnce(new Error('locked'));
    await expect(LocalStorage.getUserState()).resolves.toEqual(state);
    expect(await stored('USER_STATE')).not.toBeNull();

    await expect(LocalStorage.getUserState()).resolves.toEqual(state);
    expect(await stored('USER_STATE')).toBeNull();
    await expect(LocalStorage.getUserState()).resolves.toEqual(state);
  });

  test('a refused write or removal is no success', async () => {
    // The keychain can refuse by resolving with false instead of rejecting. The operation has to
    // turn that into an error, whose message names the key.
    keychain.setGenericPassword.mockResolvedValueOnce(false);
    await expect(LocalStorage.storeUserState(state)).rejects.toThrow('USER_STATE');
    // Puts an entry in place, so that the refusal below concerns a removal that has something to
    // remove.
    await LocalStorage.storeUserState(state);
    keychain.resetGenericPassword.mockResolvedValueOnce(false);
    await expect(LocalStorage.removeUserState()).rejects.toThrow('USER_STATE');
  });

  test('platform tokens come back as they were kept, and no failure escapes', async () => {
    const data = { accessToken: 'a', expiresIn: '2025-01-01T00:00:00.000Z', tokenType: 'Bearer', scope: 'app' };
    await expect(SecureStorage.getVantorHubAuthTokenData()).resolves.toBeUndefined();
    // An older record goes first, so that the read below proves that a second write replaces it.
    await expect(SecureStorage.setVantorHubAuthTokenData({ accessToken: 'old' })).resolves.toBe(true);
    await expect(SecureStorage.setVantorHubAuthTokenData(data)).resolves.toBe(true);
    await expect(SecureStorage.getVantorHubAuthTokenData()).resolves.toEqual(data);
    // The two tokens have keys of their own: storing one does not make the other appear.
    await expect(SecureStorage.getVantorHubPlazanetAuthTokenData()).resolves.toBeUndefined();

    // The cast allows an answer with nothing but the password, the one field that
    // `secureEntry.read` looks at.
    keychain.getGenericPassword.mockResolvedValueOnce({ password: '{oops' } as never);
    await expect(SecureStorage.getVantorHubAuthTokenData()).resolves.toBeUndefined();
    keychain.setGenericPassword.mockRejectedValueOnce(new Error('locked'));
    await expect(SecureStorage.setVantorHubAuthTokenData(data)).resolves.toBe(false);
    keychain.resetGenericPassword.mockRejectedValueOnce(new Error('locked'));
    await expect(SecureStorage.deleteVantorHubAuthTokenData()).resolves.toBe(false);
  });
});

test('signing out takes the last booking’s visitor and invoice data along', async () => {
  await LocalStorage.storeQUVALastBookingVisitorData({ uuid: '1', email: 'ana@example.com' } as QUVAVisitor);
  await LocalStorage.storeQUVAInvoiceData({ name: 'Ana' });
  // Both stores above resolve before the device has written. The removals have to wait behind
  // them, or the data would be back after signing out.
  await LocalStorage.removeQUVALastBookingData();
  await expect(LocalStorage.getQUVALastBookingVisitorData()).resolves.toBeNull();
  await expect(LocalStorage.getQUVAInvoiceData()).resolves.toBeNull();
});

describe('slices that keep the device in step', () => {
  const { dispatch, getState } = appStore;
  const pillar: ParkingQRCode = { QRCodeId: 'P1', date: '2025-01-01T10:00:00+00:00' };

  test('a saved car location notes each save of a signed-in visitor, and clearing it removes it', async () => {
    const now = new Date('2025-01-01T10:05:00.000Z');
    await LocalStorage.storeCarLocation(pillar, now, '');
    expect(await storedRecord('CAR_LOCATION')).toEqual(pillar);
    expect(await stored('CAR_LOCATION_START_DATE')).toBeNull();

    // A list that cannot be parsed reads as null, so the next save starts a new list and is not
    // held up by the old text.
    await AsyncStorage.setItem('CAR_LOCATION_START_DATE', '{oops');
    await Promise.all([
      LocalStorage.storeCarLocation(pillar, now, '1'),
      LocalStorage.storeCarLocation(pillar, now, '1'),
    ]);
    const entry = { date: now.toISOString(), asked: false, userId: '1' };
    // Two saves with the same date and user stay two entries; nothing merges them. The raw read
    // waits for the notes, which `storeCarLocation` itself does not await.
    expect(await storedRecord('CAR_LOCATION_START_DATE')).toEqual([entry, entry]);

    dispatch(StoreCarLocationActions.set(pillar));
    expect(StoreCarLocationSelectors.hasCarLocation(getState())).toBe(true);
    // The state is cleared even though the device fails, and the entry stays behind. The second
    // `clear` finds the state empty already and still has to try the removal again.
    device.removeItem.mockRejectedValueOnce(new Error('broken'));
    dispatch(StoreCarLocationActions.clear());
    expect(StoreCarLocationSelectors.hasCarLocation(getState())).toBe(false);
    expect(await stored('CAR_LOCATION')).not.toBeNull();
    dispatch(StoreCarLocationActions.clear());
    expect(await stored('CAR_LOCATION')).toBeNull();
  });

  test('borrowed strollers are stored at every change', async () => {
    const key = 'BABY_STROLLER_LOCK_TRIPS';
    const trip = (lockId: string, tripId: string) => ({ lockId, tripId });
    dispatch(AutomatedLocksActions.setBabyStrollers([trip('a', '1')]));
    dispatch(AutomatedLocksActions.setBabyStrollersLoaded(true));
    dispatch(AutomatedLocksActions.addBabyStroller(trip('a', '2')));
    dispatch(AutomatedLocksActions.addBabyStroller(trip('b', '3')));
    expect(await storedRecord(key)).toEqual([trip('a', '1'), trip('a', '2'), trip('b', '3')]);

    // Removal goes by lock and not by trip: of a/1, a/2 and b/3, both trips of lock a go at once.
    dispatch(AutomatedLocksActions.removeBabyStroller({ lockId: 'a' }));
    expect(AutomatedLocksSelectors.babyStrollers(getState())).toEqual([trip('b', '3')]);
    expect(await storedRecord(key)).toEqual([trip('b', '3')]);

    dispatch(AutomatedLocksActions.clearBabyStrollers());
    expect(await stored(key)).toBeNull();
    // Clearing empties the list but leaves the loaded mark true: no strollers is a known result,
    // not a list still to be read.
    expect(AutomatedLocksSelectors.state(getState())).toEqual({ babyStrollersLoaded: true, babyStrollers: [] });
  });

  test('shop staff stay signed in over a restart, with what the last validation said of them', async () => {
    const session = { id: '7', tokenExpiryDate: '2025-01-01T00:00:00.000Z' };
    // Hydrating only fills the state and must not write to the device; the login below does.
    dispatch(LoyaltyActions.hydrateShopkeeper(session));
    expect(await stored('LOYALTY_SHOPKEEPER')).toBeNull();

    // Holds up the write of the login. If the one after the validation could overtake it, the
    // device would end with the session that lacks name and store.
    slowNextWrite();
    dispatch(LoyaltyActions.loginShopkeeper(session));
    dispatch(LoyaltyActions.updateShopkeeperAfterValidation({ name: 'Rui', store: 'Books', isExpired: false }));
    // `isExpired` came with the validation but belongs neither to the state nor to the stored
    // record.
    const merged = { ...session, name: 'Rui', store: 'Books' };
    expect(LoyaltySelectors.shopkeeper(getState())).toEqual(merged);
    expect(await storedRecord('LOYALTY_SHOPKEEPER')).toEqual(merged);

    dispatch(LoyaltyActions.logoutShopkeeper());
    expect(LoyaltySelectors.isShopkeeperLogged(getState())).toBe(false);
    expect(await stored('LOYALTY_SHOPKEEPER')).toBeNull();
  });
});
