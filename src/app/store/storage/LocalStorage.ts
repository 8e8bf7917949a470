/*
 * Ties storage keys to the form in which their values are kept: text, number, flag or JSON record,
 * so that callers handle neither keys nor parsing. The methods hold no state of their own; they
 * pick a key and pass it to the helpers of storedValues. Session state and token take the secret
 * helpers, the other values the plain ones. The store and get of one value must name the same key
 * and matching helpers, because the type argument of a getter is a claim that is gone at run time.
 * Operations on reservable services first look their key up by kind.
 */
import type { QUVAConfigType } from '@/store/config/configTypes';
import type { ImageAddresses } from '@/store/nav/navSlice';
import type { BabyStrollerFeedbackRecord, BabyStrollerTrip } from '@/store/automatedLocks/strollerRecords';
import type { ScanReceiptsFilledForm, ScanReceiptsParticipatedCampaignsMap } from '@/store/data/receiptRecords';
import type { Category, Store, StoreOpeningHours } from '@/store/data/storeRecords';
import type { ExpiringReward, KnownLevel } from '@/store/dealsAndRewards/rewardRecords';
import type { LoyaltyShopkeeper } from '@/store/loyalty/shopkeeperRecords';
import type {
  AskedReservation,
  QUVAInvoiceData,
  QUVANotificationsMap,
  QUVAReminderNote,
  QUVAVisitor,
} from '@/store/quva/bookingRecords';
import type { ShoppingInfo, ShoppingService } from '@/store/shopping/shoppingRecords';
import type { SmartParkingRegisterState, UserSmartParkingDataRegister } from '@/store/smartParking/parkingRecords';
import type { CarLocationStartDate, ParkingQRCode } from '@/store/storeCarLocation/carLocationRecords';
import type { UserAskInfo, UserSlice } from '@/store/user/userRecords';
import { LocalStorageKey as Key, quvaStorageKeys } from '@/store/storage/localStorageKeys';
import {
  _getBoolean,
  _getModel,
  _getNumber,
  _getString,
  readSecret,
  removeSecret,
  removeValue,
  storeModel,
  storeSecret,
  storeText,
  storeValue,
  updateModel,
  withoutWaiting,
} from '@/store/storage/storedValues';

/**
 * Receives what is stored now, or null when there is nothing to read, and returns what shall be
 * stored instead. Returning null removes the entry, and returning the given value unaltered writes
 * nothing. A change should therefore build a new list or map, as `storeCarLocation` does, and not
 * alter the one it was given.
 */
type Change<Value> = (current: Value | null) => Value | null;

/**
 * One settled promise, shared by the operations that find no key for a kind and so have nothing to
 * wait for.
 */
const nothing = Promise.resolve();

/**
 * Everything that the device remembers between two starts, one typed operation a key.
 *
 * Getters never fail: what cannot be read is false for a flag and null for everything else. Of the others, most
 * complete when the device has done the work, and fail when it could not; those wrapped in `withoutWaiting` complete
 * at once. Whoever changes a list or map takes its `update...`, because a read followed by a write can lose a change.
 */
export const LocalStorage = {
  // Start-up
  storeLatestFirebaseConfigKey: (key: string) => storeText(Key.LATEST_FIREBASE_CONFIG_KEY, key),
  getLatestFirebaseConfigKey: () => _getString(Key.LATEST_FIREBASE_CONFIG_KEY),
  storeMainHeaderLogoUrl: (url: string) => storeText(Key.MAIN_HEADER_LOGO_URL, url),
  getMainHeaderLogoUrl: () => _getString(Key.MAIN_HEADER_LOGO_URL),
  storeHorizontalHeaderLogoUrl: (url: string) => storeText(Key.HORIZONTAL_HEADER_LOGO_URL, url),
  getHorizontalHeaderLogoUrl: () => _getString(Key.HORIZONTAL_HEADER_LOGO_URL),
  storeMainHeaderLogoRatio: (ratio: number) => storeValue(Key.MAIN_HEADER_LOGO_RATIO, ratio),
  // Text that is no number reads as NaN and an empty text as 0, so a caller that calculates with
  // the ratio has to check for more than null.
  getMainHeaderLogoRatio: () => _getNumber(Key.MAIN_HEADER_LOGO_RATIO),
  storeTabImages: (images: ImageAddresses) => storeModel(Key.TAB_IMAGES, images),
  getTabImages: () => _getModel<ImageAddresses>(Key.TAB_IMAGES),
  storeWalkthroughPageImages: (images: ImageAddresses) => storeModel(Key.WALKTHROUGH_PAGE_IMAGES, images),
  getWalkthroughPageImages: () => _getModel<ImageAddresses>(Key.WALKTHROUGH_PAGE_IMAGES),
  storeMoreListImages: (images: ImageAddresses) => storeModel(Key.MORE_LIST_IMAGES, images),
  getMoreListImages: () => _getModel<ImageAddresses>(Key.MORE_LIST_IMAGES),
  // Writes the count it is given and adds nothing itself. The getter gives null as long as no
  // count was kept, so the caller decides where counting begins.
  storeAppOpenedCount: (count: number) => storeValue(Key.APP_OPENED_COUNT, count),
  getAppOpenedCount: () => _getNumber(Key.APP_OPENED_COUNT),
  // Completes before the device has written, so a failure does not reach the caller. A getter
  // called right afterwards still waits behind the write and sees the new flag.
  storeForceUserLogout: (isDone: boolean) => withoutWaiting(storeValue(Key.FORCE_USER_LOGOUT, isDone)),
  getForceUserLogout: () => _getBoolean(Key.FORCE_USER_LOGOUT),
  storeForceOnboarding: (isDone: boolean) => withoutWaiting(storeValue(Key.FORCE_ONBOARDING, isDone)),
  getForceOnboarding: () => _getBoolean(Key.FORCE_ONBOARDING),

  // What was shown once
  storeWalkthroughShownState: (isShown: boolean) => storeValue(Key.IS_WALKTHROUGH_SHOWN, isShown),
  // Only the exact text `true` counts; `TRUE` and `1` give false. A flag that was never stored and
  // one that cannot be read look the same: not shown yet.
  getWalkthroughShownState: () => _getBoolean(Key.IS_WALKTHROUGH_SHOWN),
  storeFootfallTutorialShownState: (isShown: boolean) => storeValue(Key.IS_FOOTFALL_TUTORIAL_SHOWN, isShown),
  getFootfallTutorialShownState: () => _getBoolean(Key.IS_FOOTFALL_TUTORIAL_SHOWN),
  storeDealsListTutorialShownState: (isShown: boolean) => storeValue(Key.IS_DEALS_LIST_TUTORIAL_SHOWN, isShown),
  getDealsListTutorialShownState: () => _getBoolean(Key.IS_DEALS_LIST_TUTORIAL_SHOWN),
  storeStoreCarLocationOnboardingShownState: (isShown: boolean) =>
    storeValue(Key.IS_STORE_CAR_LOCATION_ONBOARDING_SHOWN, isShown),
  getStoreCarLocationOnboardingShownState: () => _getBoolean(Key.IS_STORE_CAR_LOCATION_ONBOARDING_SHOWN),
  // The method says onboarding and the key says tutorial. What counts is that setter and getter
  // share the key: changing it in one of them alone would make the getter miss what the setter
  // wrote.
  storeBabyStrollerOnboardingShownState: (isShown: boolean) => storeValue(Key.BABY_STROLLER_TUTORIAL_SHOWN, isShown),
  getBabyStrollerOnboardingShownState: () => _getBoolean(Key.BABY_STROLLER_TUTORIAL_SHOWN),
  // The other shown flags of this group wait for the device; this one does not, so after a failed
  // write the getter goes on giving the former value without anybody having been told.
  setReceiptsScanModalShownState: (isShown: boolean) =>
    withoutWaiting(storeValue(Key.SCAN_RECEIPTS_MODAL_SHOWN, isShown)),
  getReceiptsScanModaShownState: () => _getBoolean(Key.SCAN_RECEIPTS_MODAL_SHOWN),

  // The visitor
  storeUserState: async (state: UserSlice) => storeSecret(Key.USER_STATE, JSON.stringify(state)),
  // `readSecret` also finds a state that still lies in the plain storage, returns it and moves it
  // to the keychain. When the keychain refuses the move, the plain copy stays, and a later read
  // tries again.
  getUserState: () => _getModel<UserSlice>(Key.USER_STATE, readSecret),
  // Rejects when the keychain declines, so that signing out can tell that the session is still
  // there. Removing a state that does not exist succeeds.
  removeUserState: () => removeSecret(Key.USER_STATE),
  // Token and expiry date are two entries in two places, the token in the keychain and the date in
  // the plain storage. They are written and removed separately and without a word about failures,
  // so a reader has to cope with one being there without the other.
  storeUserToken: (token: string) => withoutWaiting(storeSecret(Key.USER_TOKEN, token)),
  getUserToken: () => _getString(Key.USER_TOKEN, readSecret),
  removeUserToken: () => withoutWaiting(removeSecret(Key.USER_TOKEN)),
  storeUserTokenExpireDate: (date: string) => withoutWaiting(storeText(Key.USER_TOKEN_EXPIRE_DATE, date)),
  getUserTokenExpireDate: () => _getString(Key.USER_TOKEN_EXPIRE_DATE),
  removeUserTokenExpireDate: () => withoutWaiting(removeValue(Key.USER_TOKEN_EXPIRE_DATE)),
  storeUserCurrentLevel: (level: KnownLevel) => withoutWaiting(storeModel(Key.USER_CURRENT_LEVEL, level)),
  getUserCurrentLevel: () => _getModel<KnownLevel>(Key.USER_CURRENT_LEVEL),
  storeExpiringRewardDate: (reward: ExpiringReward) => withoutWaiting(storeModel(Key.EXPIRING_REWARD_DATE, reward)),
  getExpiringRewardDate: () => _getModel<ExpiringReward>(Key.EXPIRING_REWARD_DATE),
  storeUserAskInfo: (list: UserAskInfo[]) => withoutWaiting(storeModel(Key.USER_ASKED_INFO, list)),
  getUserAskInfo: () => _getModel<UserAskInfo[]>(Key.USER_ASKED_INFO),
  // Each change works on what the one before it left, so calls made at the same moment do not
  // overwrite each other: from [a], one call adding b and one adding c end with [a, b, c]. Unlike
  // `storeUserAskInfo` it is not wrapped in `withoutWaiting`, so the caller has to deal with a
  // rejection.
  updateUserAskInfo: (change: Change<UserAskInfo[]>) => updateModel(Key.USER_ASKED_INFO, change),
  storeLoyaltyShopkeeper: (shopkeeper: LoyaltyShopkeeper) => storeModel(Key.LOYALTY_SHOPKEEPER, shopkeeper),
  getLoyaltyShopkeeper: () => _getModel<LoyaltyShopkeeper>(Key.LOYALTY_SHOPKEEPER),
  removeLoyaltyShopkeeper: () => removeValue(Key.LOYALTY_SHOPKEEPER),

  // Content that is shown before it is fetched again
  storeStores: (stores: Store[]) => storeModel(Key.STORES, stores),
  // Null means that nothing usable is kept, whereas an empty list is a result that was kept.
  // Callers should not treat the two alike.
  getStores: () => _getModel<Store[]>(Key.STORES),
  storeStoreCategories: (categories: Category[]) => storeModel(Key.STORE_CATEGORIES, categories),
  getStoreCategories: () => _getModel<Category[]>(Key.STORE_CATEGORIES),
  storeStoresOpeningHours: (hours: StoreOpeningHours[]) => storeModel(Key.STORES_OPENING_HOURS, hours),
  getStoresOpeningHours: () => _getModel<StoreOpeningHours[]>(Key.STORES_OPENING_HOURS),
  storeShoppingInfo: (info: ShoppingInfo) => storeModel(Key.SHOPPING_INFO, info),
  getShoppingInfo: () => _getModel<ShoppingInfo>(Key.SHOPPING_INFO),
  storeShoppingServicesData: (services: ShoppingService[]) =>
    withoutWaiting(storeModel(Key.SHOPPING_SERVICES, services)),
  getShoppingServicesData: () => _getModel<ShoppingService[]>(Key.SHOPPING_SERVICES),
  setGlobalSearchFilter: (filter: 'STORES' | 'PRODUCTS') =>
    withoutWaiting(storeText(Key.GLOBAL_SEARCH_FILTER_SELECTED, filter)),
  // The setter admits two texts, but what comes back is typed as any string or null, so it has to
  // be compared before it is used as a filter.
  getGlobalSearchFilter: () => _getString(Key.GLOBAL_SEARCH_FILTER_SELECTED),

  // Car location and baby strollers
  /** Saves where the car is and, for a signed-in visitor, notes when, so that feedback can be asked for. */
  storeCarLocation: (location: ParkingQRCode, date: Date, userId: string): Promise<void> => {
    // An entry without a user could not be matched to a visitor later, so none is made. The
    // location itself is saved either way.
    if (userId !== '') {
      // `toISOString` writes UTC whatever the phone's time zone: 10:05 UTC ends in T10:05:00.000Z.
      // The date has to be valid, since an invalid one throws here, before either write has begun,
      // and straight at the caller because the method is not async.
      const entry: CarLocationStartDate = { date: date.toISOString(), asked: false, userId };
      // Goes through the update so that two saves at the same moment leave two entries. The array
      // check covers null as well as a stored record that is no list; in both cases a new list
      // begins with this entry. The call is not awaited, so the promise that the method returns
      // speaks for the location only.
      void LocalStorage.updateCarLocationsStartDate((list) => (Array.isArray(list) ? [...list, entry] : [entry]));
    }
    // One location replaces the other, while the start dates above pile up, one for each save by a
    // signed-in visitor.
    return storeModel(Key.CAR_LOCATION, location);
  },
  getCarLocation: () => _getModel<ParkingQRCode>(Key.CAR_LOCATION),
  // Leaves the start dates alone, so the entries for feedback outlive the location they were noted
  // with.
  removeCarLocation: () => removeValue(Key.CAR_LOCATION),
  storeCarLocationsStartDate: (list: CarLocationStartDate[]) => storeModel(Key.CAR_LOCATION_START_DATE, list),
  getCarLocationsStartDate: () => _getModel<CarLocationStartDate[]>(Key.CAR_LOCATION_START_DATE),
  updateCarLocationsStartDate: (change: Change<CarLocationStartDate[]>) =>
    updateModel(Key.CAR_LOCATION_START_DATE, change),
  storeBabyStrollerTrips: (trips: BabyStrollerTrip[]) => storeModel(Key.BABY_STROLLER_LOCK_TRIPS, trips),
  getBabyStrollerTrips: () => _getModel<BabyStrollerTrip[]>(Key.BABY_STROLLER_LOCK_TRIPS),
  // Deletes the entry, so the getter gives null afterwards and not an empty list. The feedback
  // records under BABY_STROLLER_DATE stay.
  removeBabyStrollerTrips: () => removeValue(Key.BABY_STROLLER_LOCK_TRIPS),
  storeBabyStrollersDate: (list: BabyStrollerFeedbackRecord[]) => storeModel(Key.BABY_STROLLER_DATE, list),
  getBabyStrollersDate: () => _getModel<BabyStrollerFeedbackRecord[]>(Key.BABY_STROLLER_DATE),
  updateBabyStrollersDate: (change: Change<BabyStrollerFeedbackRecord[]>) =>
    updateModel(Key.BABY_STROLLER_DATE, change),

  // Reservable services
  storeQUVAInvoiceData: (data: QUVAInvoiceData) => withoutWaiting(storeModel(Key.QUVA_INVOICE_DATA, data)),
  getQUVAInvoiceData: () => _getModel<QUVAInvoiceData>(Key.QUVA_INVOICE_DATA),
  storeQUVALastBookingVisitorData: (visitor: QUVAVisitor) =>
    withoutWaiting(storeModel(Key.QUVA_LAST_BOOKING_VISITOR_DATA, visitor)),
  getQUVALastBookingVisitorData: () => _getModel<QUVAVisitor>(Key.QUVA_LAST_BOOKING_VISITOR_DATA),
  /** Part of signing out: whoever holds the phone next must not see the former visitor's bookings and invoice data. */
  removeQUVALastBookingData: async (): Promise<void> => {
    // The two removals run side by side. If one fails, the promise rejects, but the other is not
    // stopped. A store that is still under way cannot bring the data back, because the removal of
    // the same key waits behind it.
    await Promise.all([removeValue(Key.QUVA_LAST_BOOKING_VISITOR_DATA), removeValue(Key.QUVA_INVOICE_DATA)]);
  },
  /** By the uuid of their booking. */
  getQUVAReminderNotes: () => _getModel<Record<string, QUVAReminderNote>>(Key.QUVA_REMINDER_NOTES),
  // The notes have no plain store operation, so that writing them takes a change of what is there:
  // {a: n1} becomes {a: n1, b: n2} by returning a copy with b added.
  updateQUVAReminderNotes: (change: Change<Record<string, QUVAReminderNote>>) =>
    updateModel(Key.QUVA_REMINDER_NOTES, change),
  storeFinishedReservationsFeedbackAsked: (list: AskedReservation[]) =>
    withoutWaiting(storeModel(Key.FEEDBACK_RESERVATION, list)),
  getFinishedReservationsFeedbackAsked: () => _getModel<AskedReservation[]>(Key.FEEDBACK_RESERVATION),
  updateFinishedReservationsFeedbackAsked: (change: Change<AskedReservation[]>) =>
    updateModel(Key.FEEDBACK_RESERVATION, change),
  // The element type is that of the feedback list above, and only the key INVOICE_REGISTRATION
  // tells the two apart. The compiler would not notice if they were swapped.
  storeFinishedReservationsAsked: (list: AskedReservation[]) =>
    withoutWaiting(storeModel(Key.INVOICE_REGISTRATION, list)),
  getFinishedReservationsAsked: () => _getModel<AskedReservation[]>(Key.INVOICE_REGISTRATION),
  updateFinishedReservationsAsked: (change: Change<AskedReservation[]>) =>
    updateModel(Key.INVOICE_REGISTRATION, change),

  // By kind of reservable service. A kind without keys remembers nothing: its flags read false, its map null.
  storeQUVATutorialShownState: async (kind: QUVAConfigType, isShown: boolean): Promise<void> => {
    // The optional access covers a kind without an entry in `quvaStorageKeys` as well as an entry
    // without this key. The method resolves in both cases, so callers may pass any kind without
    // asking first.
    const key = quvaStorageKeys[kind]?.tutorialShown;
    return key ? storeValue(key, isShown) : nothing;
  },
  getQUVATutorialShownState: async (kind: QUVAConfigType): Promise<boolean> => {
    const key = quvaStorageKeys[kind]?.tutorialShown;
    // The false for a kind without a key stays false even after `storeQUVATutorialShownState(kind,
    // true)`. Whoever shows a tutorial until this reads true would show it to such a kind's
    // visitors each time.
    return key ? _getBoolean(key) : false;
  },
  storeQUVAOnboardingShownState: async (kind: QUVAConfigType, isShown: boolean): Promise<void> => {
    // Tutorial and onboarding are flags under separate keys; setting one says nothing about the
    // other.
    const key = quvaStorageKeys[kind]?.onboardingShown;
    return key ? storeValue(key, isShown) : nothing;
  },
  getQUVAOnboardingShownState: async (kind: QUVAConfigType): Promise<boolean> => {
    const key = quvaStorageKeys[kind]?.onboardingShown;
    return key ? _getBoolean(key) : false;
  },
  storeQUVANotificationsMap: async (kind: QUVAConfigType, map: QUVANotificationsMap): Promise<void> => {
    const key = quvaStorageKeys[kind]?.notificationsMap;
    // Resolves while the write may still be running, and replaces the whole map. To add or drop
    // single bookings, `updateQUVANotificationsMap` keeps what others have changed meanwhile.
    return key ? withoutWaiting(storeModel(key, map)) : nothing;
  },
  getQUVANotificationsMap: async (kind: QUVAConfigType): Promise<QUVANotificationsMap | null> => {
    const key = quvaStorageKeys[kind]?.notificationsMap;
    // Null also stands for a map that was never stored or was removed, so callers need a fallback
    // such as an empty map.
    return key ? _getModel<QUVANotificationsMap>(key) : null;
  },
  updateQUVANotificationsMap: async (kind: QUVAConfigType, change: Change<QUVANotificationsMap>): Promise<void> => {
    const key = quvaStorageKeys[kind]?.notificationsMap;
    // For a kind without a key the change is not even called, so it must not carry work that has
    // to happen in any case. With a key but no map yet it gets null, and spreading null adds
    // nothing: `{ ...null, x: 'booking' }` is a map of one entry.
    return key ? updateModel(key, change) : nothing;
  },
  removeQUVANotificationsMap: async (kind: QUVAConfigType): Promise<void> => {
    const key = quvaStorageKeys[kind]?.notificationsMap;
    return key ? withoutWaiting(removeValue(key)) : nothing;
  },

  // Smart parking
  setUserRegisterSmartParkingState: (state: SmartParkingRegisterState) =>
    storeModel(Key.SMART_PARKING_REGISTER_STATE, state),
  getUserRegisterSmartParkingState: () => _getModel<SmartParkingRegisterState>(Key.SMART_PARKING_REGISTER_STATE),
  setUserSmartParkingDataRegister: (data: UserSmartParkingDataRegister) =>
    storeModel(Key.SMART_PARKING_USER_DATA_REGISTER, data),
  getUserSmartParkingDataRegister: () => _getModel<UserSmartParkingDataRegister>(Key.SMART_PARKING_USER_DATA_REGISTER),
  // Takes away the data only. The register state beside it stays until `removeFormData`.
  removeUserSmartParkingDataRegister: () => withoutWaiting(removeValue(Key.SMART_PARKING_USER_DATA_REGISTER)),

  /** What forms, orders and the rewards tab know of the visitor outlasts a sign-out, but not the account. */
  removeFormData: async (): Promise<void> => {
    // The list is kept by hand. A key that is missing here survives, as the map of participated
    // campaigns does, so a new key whose content belongs to the account has to be added.
    const keys = [
      Key.SMART_PARKING_REGISTER_STATE,
      Key.SMART_PARKING_USER_DATA_REGISTER,
      Key.SCAN_RECEIPTS_FILLED_FORM,
      Key.EXPIRING_REWARD_DATE,
      Key.USER_CURRENT_LEVEL,
      Key.OPEN_GIFT_CARD_ORDERS,
    ];
    // `map` passes index and list along with the key, so `removeValue` has to go on ignoring
    // further arguments. One failure rejects the whole, though the other removals still run.
    await Promise.all(keys.map(removeValue));
  },

  // Receipt campaigns
  storeScanReceiptsFilledForm: (form: ScanReceiptsFilledForm) => storeModel(Key.SCAN_RECEIPTS_FILLED_FORM, form),
  getScanReceiptsFilledForm: () => _getModel<ScanReceiptsFilledForm>(Key.SCAN_RECEIPTS_FILLED_FORM),
  storeScanReceiptsParticipatedCampaignsMap: (map: ScanReceiptsParticipatedCampaignsMap) =>
    storeModel(Key.SCAN_RECEIPTS_PARTICIPATED_CAMPAIGNS_MAP, map),
  getScanReceiptsParticipatedCampaignsMap: () =>
    _getModel<ScanReceiptsParticipatedCampaignsMap>(Key.SCAN_RECEIPTS_PARTICIPATED_CAMPAIGNS_MAP),
  updateScanReceiptsParticipatedCampaignsMap: (change: Change<ScanReceiptsParticipatedCampaignsMap>) =>
    updateModel(Key.SCAN_RECEIPTS_PARTICIPATED_CAMPAIGNS_MAP, change),

  // Gift cards
  /** Orders that the shop may have, until it is known: by the time they went out, the account that they are from. */
  getOpenGiftCardOrders: () => _getModel<Record<string, string>>(Key.OPEN_GIFT_CARD_ORDERS),
  // Settling one order means returning a copy of the map without its time. Returning null drops
  // the entry with all orders in it.
  updateOpenGiftCardOrders: (change: Change<Record<string, string>>) => updateModel(Key.OPEN_GIFT_CARD_ORDERS, change),
};
