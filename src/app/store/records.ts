import type {
  ParkingSessionState,
  PaymentMethodState,
  PaymentMethodType,
  PaymentState,
  ProfileType,
} from '@/store/quva/paymentTypes';

/**
 * The records that the slices hold and local storage keeps. Types only: the features that fetch them map them, and
 * a field that a back end may leave out is optional.
 */

/* The visitor's account */

export interface User {
  id: string;
  email: string;
  name?: string;
  surname?: string;
  gender?: 'Male' | 'Female' | 'NotInformed';
  maritalStatus?: 'Single' | 'Married' | 'Divorced' | 'Widowed';
  postalCode?: string;
  locality?: string;
  /** YYYY-MM-DD */
  dateOfBirth?: string;
  /** National number, without the dialling prefix. */
  phoneNumber?: string;
  /** Dialling prefix with its "+". */
  countryCode?: string;
  newsletter?: boolean;
  smsUnsubscribe?: boolean;
  active?: boolean;
  hasPin?: boolean;
  associatedRovantaCardNumber?: string;
  businessUnitIdExternal?: string | number;
  fullName: string;
}

/** The session: the account id and the token that back ends receive. */
export interface UserAuth {
  id?: string;
  token?: string;
}

/** The result of a sign-in or of a step of mobile registration. */
export interface LoginUserResponse {
  id: string;
  token: string;
  countryCode?: string;
  phoneNumber?: string;
  /** False while the account's mobile number still has to be registered. */
  isPlazanetUser?: boolean;
  phoneAlreadyExists?: boolean;
}

/** A coupon as the user accounts send it; fields beyond these stay in it. */
export interface UserCoupon {
  couponId: string;
  promotionId?: string;
  status?: 'Valid' | 'Used' | 'Redeemed' | 'Refunded';
  /** UTC date-time */
  couponEndDate?: string;
  useRewardDateTime?: string;
  /** Minutes after `useRewardDateTime` during which a used coupon counts as active. */
  minutesToExpire?: number;
  title?: string;
  storeName?: string;
  emissionDate?: string;
  isRovantaCardPromotion?: boolean;
  exclusiveChanelId?: string | number;
  useRewardId?: string;
  missionIdExternal?: string | number;
  [field: string]: unknown;
}

/** A coupon of the loyalty-coupon programme. */
export interface UserLoyaltyCoupon {
  couponCode: string;
  /** Prize draw, offer, scratch card. */
  couponType: '1' | '2' | '3';
  state: 'ACTIVE' | 'AWARDED' | 'USED' | 'EXPIRED';
  title?: string;
  description?: string;
  image?: string;
  couponExpiryDate?: string;
  prizeDrawDate?: string;
  userId?: string | number;
}

/** The whole `user` slice, which is also what the device remembers of a signed-in visitor. */
export interface UserSlice {
  user?: User;
  auth?: UserAuth;
  coupons: UserCoupon[];
  loyaltyCoupons: UserLoyaltyCoupon[];
  accumulators: UserAccumulator[];
}

/** When a visitor was last asked for missing profile data; `lastDateAsked` is empty before the first time. */
export interface UserAskInfo {
  id: string;
  firstLogin: boolean;
  firstLoginDate: string;
  lastDateAsked: string;
}

/** Bearer token of one of the platform's back ends. */
export interface VantorHubAuthTokenData {
  accessToken: string;
  /** ISO 8601, UTC with milliseconds */
  expiresIn?: string;
  tokenType?: string;
  scope?: string;
}

/* Loyalty */

export interface AccumulatorLevel {
  /** From 1; 0 stands for no level reached yet. */
  level: number;
  image: string;
  title: string;
  description: string;
  /** Amount in cents at which the level is reached. */
  limit: number;
  rewardId: string;
}

/** A loyalty mission: what the visitor has spent, and the levels to reach with it. */
export interface UserAccumulator {
  id: number;
  type: string;
  /** Cents */
  balance: number;
  limit: number;
  timesReachedLimit: number;
  levels: AccumulatorLevel[];
  expirationDate: string;
  startDate: string;
  name: string;
  /** A visitor without an accumulator of their own sees a template. */
  accumulatorValidator: 'without_accumulator' | 'with_accumulator';
}

export interface RewardPromotion {
  promotionId: string;
  promotionTitle?: string;
  position?: number;
  soldOut?: boolean;
  mktInfoStoreId?: string | number;
  /** 1 marks a promotion for holders of the retail card. */
  exclusiveChanelType?: number;
}

/** The reward of one level, as the user accounts send it. */
export interface UserReward {
  rewardId: string;
  promotions?: RewardPromotion[];
  /** One entry a mission. */
  associationDateTime?: string[];
  daysToExpire?: number;
  warningDaysToExpire?: number;
}

export interface GeneratedCoupon {
  code: string;
  externalCouponCode?: string;
  extenalCouponImage?: string;
}

/** A level reward close to its end, and whose it is; both texts are empty when there is none. */
export interface ExpiringReward {
  endDate: string;
  userEmail: string;
}

/** A signed-in member of shop staff; a validation adds `name` and `store`. */
export interface LoyaltyShopkeeper {
  id: string;
  tokenExpiryDate: string;
  name?: string;
  store?: string;
}

export interface LoyaltyShopkeeperValidation {
  name: string;
  store: string;
  isExpired?: boolean;
}

/* Stores */

export interface StoreCategoryEntry {
  category: string;
  subCategory?: string[];
}

export interface Store {
  id: string | number;
  image?: string;
  name: string;
  showOpeningStatus?: boolean;
  openingStatusMotive?: string;
  categories?: StoreCategoryEntry[];
  /** Set by the task that loads the directory. */
  withBooking?: boolean;
}

/** A filter category of stores, deals, articles and events. */
export interface Category {
  id: string;
  name: string;
  parentCategoryId?: string;
  subCategories: string[];
}

export interface StoreOpeningHours {
  id: string | number;
  scheduleId?: string | number;
  days: string[];
  startHour?: string;
  endHour?: string;
  startDay?: string;
  endDay?: string;
  label?: string;
}

/* The centre */

export interface ShoppingInfoLocation {
  /** Name of a built-in picture. */
  icon?: 'icBus' | 'icTrain' | 'icCar';
  title?: string;
  description?: string;
}

export interface ShoppingInfoOpeningHoursBlock {
  title?: string;
  openingHoursEntries: string[];
  /** May hold HTML. */
  additionalNote?: string;
}

export interface ShoppingInfoContactEntry {
  type: string;
  value: string;
}

export interface ShoppingInfoContactBlock {
  title?: string;
  contactEntries: ShoppingInfoContactEntry[];
}

export interface ShoppingInfoSpecialHours {
  /** ISO 8601, the day's local midnight */
  startDay: string;
  endDay: string;
  startHour?: string;
  endHour?: string;
  isClosedAllDay?: boolean;
}

export interface ShoppingInfoWeeklyHours {
  /** English three-letter names */
  weekDays: string[];
  startHour?: string;
  endHour?: string;
  isClosedAllDay?: boolean;
}

export interface ShoppingInfo {
  locationTitle?: string;
  locationList: ShoppingInfoLocation[];
  openingHoursTitle?: string;
  openingHoursList: ShoppingInfoOpeningHoursBlock[];
  contactsTitle?: string;
  contactsList: ShoppingInfoContactBlock[];
  /** Finished lines, in the language of the texts at the time of the fetch. */
  centerHoursList: string[];
  centerSpecialHoursList: ShoppingInfoSpecialHours[];
  centerWeeklyHoursList: ShoppingInfoWeeklyHours[];
  mapLocation?: string;
  siteUrl?: string;
}

/** Today's hours of the centre, HH:mm. */
export interface ShoppingOpeningHours {
  startHour: string;
  endHour: string;
}

/** A term of the content site; its presence tells that a service belongs to the group. */
export interface ContentTerm {
  slug?: string;
  name?: string;
  [field: string]: unknown;
}

export interface ShoppingServiceAdditionalInfo {
  /** "store", "location", "amenity", "phone", "link", "email" or "text" */
  type: string;
  label?: string;
  mappedinLocationId?: string;
  url?: string;
  phone?: string;
  email?: string;
  text?: string;
}

export interface ShoppingService {
  id: number;
  icon?: string | null;
  title: string;
  isExclusive: boolean;
  bookingCategory?: ContentTerm;
  infoCategory?: ContentTerm;
  highlightedCategory?: ContentTerm;
  singleCategory?: ContentTerm;
  workCategory?: ContentTerm;
  familyCategory?: ContentTerm;
  parkingCategory?: ContentTerm;
  fashionCategory?: ContentTerm;
  christmasCategory?: ContentTerm;
  hospitalTeddoraCategory?: ContentTerm;
  personalShopperCategory?: ContentTerm;
  obruCategory?: ContentTerm;
  description?: string;
  serviceTitle?: string;
  highlight_card_label?: string;
  highlight_image?: string;
  image?: string;
  additionalInfos: ShoppingServiceAdditionalInfo[];
  link?: string;
  /** Opening `link` first asks a signed-out visitor to sign in. */
  loginActive: boolean;
  isVisible?: boolean;
  mobileOrder?: number;
}

export interface WordPressBanner {
  id: string;
  image?: string;
  link?: string;
}

/* Car location and baby strollers */

/** A pillar of the car park; the saved car location is one of them, unchanged. */
export interface ParkingQRCode {
  QRCodeId: string;
  mappedinLocationId?: string;
  SMSText?: string;
  pillar?: string | number;
  floor?: string | number;
  zone?: string | number;
  /** When the list was loaded: ISO 8601 to the second with the local offset */
  date: string;
}

/** A saved car location that feedback may be asked for. */
export interface CarLocationStartDate {
  date: string;
  asked: boolean;
  userId: string;
}

/** A borrowed baby stroller. */
export interface BabyStrollerTrip {
  lockId: string;
  tripId: string;
}

/** A returned baby stroller that feedback may be asked for. */
export interface BabyStrollerFeedbackRecord extends BabyStrollerTrip {
  userId: string;
  date: string;
  asked: boolean;
}

/* Reservable services */

export interface QUVAVisitor {
  uuid: string;
  email: string;
  /** Dialling prefix and number in one text. */
  phoneNumber?: string;
  /** Kept with the visitor of the last booking when they opted in. */
  newsletter?: boolean;
}

export interface QUVAShoppingCenter {
  lumoId?: string | number;
  name?: string;
}

export interface QUVAService {
  id: number;
  shoppingCenter: QUVAShoppingCenter;
  type: 'parking' | 'lock';
  paymentType: 'free' | 'paid';
  slotCost?: number;
  /** Minutes */
  slotDuration?: number;
  vat?: number;
  exclusiveChannelId?: string | number;
  extraPriceValue: string;
}

export interface QUVAZone {
  id: number;
  name: string;
  service: QUVAService;
  availableUnits: number;
}

export interface QUVAUnit {
  id: number;
  name: string;
  status?: string;
  inService?: boolean;
  remoteId?: string | number;
  /** For parking spots the id of the code on their pillar. */
  mapId?: string;
  zone: QUVAZone;
  isAvailable: boolean;
}

export interface QUVADeviceInteraction {
  createdAt: string;
  deviceType?: string;
  interactionType: string;
}

export interface QUVABooking {
  uuid: string;
  unit: QUVAUnit;
  visitor: QUVAVisitor;
  paymentMethod?: string;
  paymentParams?: { coupon_code?: string; phone_number?: string };
  invoiceName?: string;
  invoiceVat?: string;
  invoiceAddress?: string;
  invoiceLocality?: string;
  invoicePostalCode?: string;
  invoiceCountry?: string;
  invoiceEmail?: string;
  invoicePhoneNumber?: string;
  /** ISO 8601 */
  startDate: string;
  endDate: string;
  /** "paid", "locked", "started", "finished", "canceled" or another state of the back end */
  state: string;
  amount?: number;
  lastDeviceInteraction?: QUVADeviceInteraction;
}

/** Invoice data of the last booking that asked for one. */
export interface QUVAInvoiceData {
  name?: string;
  vat?: string;
  address?: string;
  postalCode?: string;
  city?: string;
  country?: string;
}

/** Notification id to booking uuid, one entry a scheduled reminder. */
export type QUVANotificationsMap = Record<string, string>;

/** A booking that the visitor was already asked about. */
export interface AskedReservation {
  uuid: string;
}

/* Smart parking */

export interface VisitorLicensePlate {
  uuid: string;
  plateNumber: string;
  countryCode?: string;
  name?: string;
}

export interface VisitorBillingProfile {
  id?: string | number;
  uuid?: string;
  profileType?: `${ProfileType}`;
  default?: boolean;
  name?: string;
  vatNumber?: string;
  address?: string;
  locality?: string;
  postalCode?: string;
  countryCode?: string;
  email?: string;
  phoneNumber?: string;
  createdAt?: string;
  updatedAt?: string;
}

/** Kept exactly as the back end sends it. */
export interface VisitorPaymentMethod {
  uuid: string;
  payment_method_type: `${PaymentMethodType}`;
  state: `${PaymentMethodState}`;
  default?: boolean;
  params?: { phone_number?: string; country_code?: string };
  display_hints?: { display_name?: string };
  /** Only in the answer that creates a card. */
  authorization_info?: { form_context: string; transaction_id: string };
}

export interface ParkingSession {
  uuid: string;
  state: `${ParkingSessionState}`;
  licensePlate?: string;
  licensePlateCountryCode?: string;
  startedAt?: string;
  endedAt?: string;
  /** Euros */
  amount?: number | string;
  amountNet?: number | string;
  amountTaxes?: number | string;
  rovantaDiscountAmount?: number | string;
  payment?: { state: `${PaymentState}`; payment_method?: VisitorPaymentMethod };
  paymentMethod?: VisitorPaymentMethod;
  billingProfile?: VisitorBillingProfile;
  invoice?: unknown;
  visitor?: unknown;
  isSuccessful?: unknown;
  createdAt?: string;
  updatedAt?: string;
}

export interface RovantaCard {
  uuid: string;
  [field: string]: unknown;
}

export interface SmartParkingRegisterState {
  userEmail: string;
  isRegistered: boolean;
}

/** A smart-parking registration in progress. */
export interface SmartParkingDataRegister {
  licensePlate?: { name?: string; plateNumber?: string; countryCode?: string };
  billingData?: {
    isChecked?: boolean;
    profileType?: `${ProfileType}`;
    name?: string;
    vatNumber?: string;
    countryCode?: string;
    email?: string;
  };
  paymentMethodData?: { type?: `${PaymentMethodType}`; phoneNumber?: string; countryPrefix?: string };
}

/* Receipt campaigns */

export interface ScanReceiptsFilledForm {
  fields: { email: string; name: string; phone: string; vat: string };
  consents: (string | number)[];
  terms_version?: string | number;
}

/** Campaign id to true for every campaign in which a receipt was submitted on this device. */
export type ScanReceiptsParticipatedCampaignsMap = Record<string, true>;
