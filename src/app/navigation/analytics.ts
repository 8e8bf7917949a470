/*
 * Reports screen views and user events to two receivers: the tracking server from the service
 * registry and the platform's analytics kit. The constants supply the names to report, and the two
 * exported functions translate one call into the form each receiver expects. Both requests are
 * started without waiting for either, and a rejected one is swallowed, so callers get no result
 * and cannot tell whether a report arrived. The tracking server is looked up anew for every hit,
 * so a changed configuration counts from the next report on.
 */
import axios from 'axios';

import { analytics } from '@/platform/analytics';
import { getPiwikAPIService, getUrl } from '@/services/serviceRegistry';

/** Names under which screens are reported. */
export const TrackingScreens = {
  STORES_LIST: 'stores_list',
  STORES_WITH_BOOKING_LIST: 'stores_with_booking_list',
  LIFESTYLE_ARTICLES_LIST: 'lifestyle_articles_list',
  FASHION_ARTICLES_LIST: 'fashion_articles_list',
  VANTOR_HUB_DEALS_LIST: 'vantor_hub_deals_list',
  PRODUCT_DISCOVERY: 'product_discovery',
  GENERIC_ERRORS: 'generic_errors',
  WORDPRESS_DEALS_LIST: 'wordpress_deals_list',
  EVENTS_LIST: 'events_list',
  WALKTHROUGH: 'walkthrough',
  USER_AUTH_LOGIN: 'auth_login',
  USER_AUTH_FORGOT_PASSWORD: 'auth_forgot_password',
  USER_AUTH_FORGOT_PASSWORD_CONFIRMATION: 'auth_forgot_password_confirmation',
  USER_AUTH_SIGN_UP: 'auth_sign_up',
  USER_AUTH_SIGN_UP_CONFIRMATION: 'auth_sign_up_confirmation',
  USER_AUTH_SIGN_UP_EMAIL_CODE_CONFIRMATION: 'auth_sign_up_email_code_confirmation',
  USER_AUTH_MOBILE_SIGN_UP: 'auth_mobile_sign_up',
  USER_AUTH_MOBILE_VERIFICATION_CODE: 'auth_mobile_verification_code',
  USER_SET_PIN: 'user_set_pin',
  USER_SET_PIN_CONFIRMATION: 'user_set_pin_confirmation',
  MAIN: 'main',
  WEB_VIEW: 'web_view',
  USER_PROFILE: 'user_profile',
  USER_EDIT_PROFILE: 'user_edit_profile',
  USER_EDIT_DATA: 'user_edit_data',
  USER_EDIT_NOTIFICATIONS: 'user_edit_notifications',
  USER_SETTINGS: 'user_settings',
  USER_CHANGE_EMAIL: 'user_change_email',
  USER_CONFIRM_CHANGE_EMAIL: 'user_confirm_change_email',
  USER_RESET_PASSWORD: 'user_reset_password',
  LOYALTY_COUPON_DETAILS: 'loyalty_coupon_details',
  LOYALTY_SHOPKEEPER_AUTH_LOGIN: 'loyalty_shopkeeper_auth_login',
  LOYALTY_SHOPKEEPER_AREA: 'loyalty_shopkeeper_area',
  LOYALTY_SHOPKEEPER_REDEEM_CAMERA: 'loyalty_shopkeeper_redeem_camera',
  LOYALTY_SHOPKEEPER_SWAP_CAMERA: 'loyalty_shopkeeper_swap_camera',
  LOYALTY_SHOPKEEPER_ENTER_QR_CODE: 'loyalty_shopkeeper_enter_qr_code',
  LOYALTY_SHOPKEEPER_RESULT: 'loyalty_shopkeeper_result',
  ARTICLE_DETAILS: 'article_details',
  VANTOR_HUB_DEAL_DETAILS: 'vantor_hub_deal_details',
  WORDPRESS_DEAL_DETAILS: 'wordpress_deal_details',
  STORE_DETAILS: 'store_details',
  GLOBAL_SEARCH: 'global_search',
  SHOPPING_INFO: 'shopping_info',
  BOOKING_SERVICES_LIST: 'booking_services_list',
  BOOKING_SERVICE_SCHEDULES: 'booking_service_schedules',
  BOOKING_CONFIRM: 'booking_confirm',
  BOOKING_SUCCESS: 'booking_success',
  SHOPPING_SERVICES_LIST: 'shopping_services_list',
  OTHER_SHOPPING_SERVICES_LIST: 'other_shopping_services_list',
  FEEDBACK_PAGE: 'feedback_page',
  MOVIE_DETAILS: 'movie_details',
  MOVIE_DETAILS_TRAILER: 'movie_details_trailer',
  EVENT_DETAILS: 'event_details',
  STORE_CAR_LOCATION_ONBOARDING: 'store_car_location_onboarding',
  STORE_CAR_LOCATION_CAMERA: 'store_car_location_camera',
  STORE_CAR_LOCATION_SAVE_LOCATION: 'store_car_location_save_location',
  STORE_CAR_LOCATION_SAVED_LOCATION: 'store_car_location_saved_location',
  STORE_CAR_LOCATION_SEND_SMS: 'store_car_location_send_sms',
  STORE_CAR_LOCATION_SENT_SMS: 'store_car_location_sent_sms',
  PLAN_YOUR_VISIT_DETAILS: 'plan_your_visit_details',
  BOOK_BABY_STROLLER_ONBOARDING: 'book_baby_stroller_onboarding',
  BOOK_BABY_STROLLER_CAMERA: 'book_baby_stroller_camera',
  BOOK_BABY_STROLLER_FORM: 'book_baby_stroller_form',
  BOOK_BABY_STROLLER_FORM_CODE: 'book_baby_stroller_form_code',
  BOOK_BABY_STROLLER_CONFIRM: 'book_baby_stroller_confirm',
  BOOK_BABY_STROLLER_SUCCESS: 'book_baby_stroller_success',
  SCAN_RECEIPTS_ONBOARDING: 'scan_receipts_onboarding',
  SCAN_RECEIPTS_FORM: 'scan_receipts_form',
  SCAN_RECEIPTS_CAMERA: 'scan_receipts_camera',
  SCAN_RECEIPTS_RESULT: 'scan_receipts_result',
  SCAN_RECEIPTS_SUBMITTED: 'scan_receipts_submitted',
  SCAN_RECEIPTS_LEVELS_CAMPAIGN: 'scan_receipts_levels_campaign',
  SCAN_RECEIPTS_LEVELS_PRIZES_LIST: 'scan_receipts_levels_prizes_list',
  SCAN_RECEIPTS_HISTORY: 'scan_receipts_history',
  EXCLUSIVE_CONTENT: 'exclusive_content',
  USER_PROMOTIONS_WALLET: 'user_promotions_wallet',
  PROMOTION_DETAILS: 'promotion_details',
  PROMOTION_QR_CODE_SCAN: 'promotion_qr_code_scan',
  LEVEL_UP: 'level_up',
  MISSION_FINISHED: 'mission_finished',
  CONTACTS: 'contacts',
  CONTACT_US: 'contact_us',
  TARZIO_LANDING_PAGE: 'tarzio_landing_page',
  GIFT_CARD_LANDING_PAGE: 'gift_card_landing_page',
  LANDING_PAGE: 'landing_page',
  SUB_MENU: 'sub_menu',
  ROVANTA_CODE: 'rovanta_code',
  ROVANTA_RESULT: 'rovanta_result',
  ROVANTA_PROMOTION_RESULT: 'rovanta_promotion_result',
  ROVANTA_LANDING_PAGE: 'rovanta_landing_page',
  ROVANTA_ASSOCIATE_CARD: 'rovanta_associate_card',
  QUVA_ONBOARDING: 'quva_onboarding',
  QUVA_AUTH_LOGIN: 'quva_auth_login',
  QUVA_BOOKING_HISTORY: 'quva_booking_history',
  QUVA_BOOKING_ZONES: 'quva_booking_zones',
  QUVA_BOOKING_ZONES_LIST: 'quva_booking_zones_list',
  QUVA_BOOKING_ZONES_CALENDAR: 'quva_booking_zones_calendar',
  QUVA_BOOKING_FORM: 'quva_booking_form',
  QUVA_BOOKING_MB_WAY: 'quva_booking_mb_way',
  QUVA_BOOKING_CREDIT_CARD: 'quva_booking_credit_card',
  QUVA_BOOKING_RESULT_SUCCESS: 'quva_booking_result_success',
  QUVA_BOOKING_RESULT_ERROR: 'quva_booking_result_error',
  QUVA_BOOKING_DETAILS: 'quva_booking_details',
  QUVA_BOOKING_DETAILS_CANCEL: 'quva_booking_details_cancel',
  QUVA_BOOKING_OPEN_GATE: 'quva_booking_open_gate',
  QUVA_BOOKING_OPEN_GATE_CAMERA: 'quva_booking_open_gate_camera',
  QUVA_BOOKING_INVOICE: 'quva_booking_invoice',
  SMART_PARKING_DASHBOARD: 'smart_parking_dashboard',
  SMART_PARKING_HISTORY: 'smart_parking_history',
  SMART_PARKING_ONBOARDING: 'smart_parking_onboarding',
  SMART_PARKING_REGISTER_DATA: 'smart_parking_register_data',
  SMART_PARKING_REGISTER_DATA_SUCCESS: 'smart_parking_register_data_success',
  SMART_PARKING_ADD_EDIT_VEHICLE: 'smart_parking_add_edit_vehicle',
  SMART_PARKING_ACTIVE_PARKING: 'smart_parking_active_parking',
  SMART_PARKING_BILLING_DATA: 'smart_parking_billing_data',
  SMART_PARKING_PAYMENT_METHOD: 'smart_parking_payment_method',
  SMART_PARKING_ADD_PAYMENT_METHOD: 'smart_parking_add_payment_method',
  SMART_PARKING_PAYMENT_METHOD_SUCCESS: 'smart_parking_payment_method_success',
  SMART_PARKING_CREDIT_CARD_PAYMENT: 'smart_parking_credit_card_payment',
  SMART_PARKING_REFRESH_PAYMENT_METHOD: 'smart_parking_refresh_payment_method',
  SMART_PARKING_ROVANTA_CARD_INFO: 'smart_parking_rovanta_card_info',
  SMART_PARKING_ADD_ROVANTA_CARD_SUCCESS: 'smart_parking_add_rovanta_card_success',
  SMART_PARKING_READ_DISCOUNT_CAMERA: 'smart_parking_read_discount_camera',
  SMART_PARKING_MB_WAY: 'smart_parking_mb_way',
  GIFT_CARD: 'gift_card',
  GIFT_CARD_SHIPPING_METHODS: 'gift_card_shipping_methods',
  GIFT_CARD_SHOPPING_CART: 'gift_card_shopping_cart',
  GIFT_CARD_PAYMENT_METHODS: 'gift_card_payment_methods',
  GIFT_CARD_PAYMENT: 'gift_card_payment',
  GIFT_CARD_SUCCESS: 'gift_card_success',
} as const;

/**
 * The union of the values above, such as 'main' or 'web_view', not of the keys. It depends on "as
 * const"; without that the values would widen to string and the union would accept any text.
 */
export type TrackingScreen = (typeof TrackingScreens)[keyof typeof TrackingScreens];

/**
 * The value is what gets reported, as e_c to the tracking server and as the event's own name to
 * the analytics kit. Changing one therefore starts a new series in the reports. A value need not
 * follow its key: EDIT_PROFILE is sent as 'user_profile', the same text as a screen name, but the
 * two travel in different fields.
 */
export const TrackingEventCategories = {
  TABS: 'tabs',
  AUTHENTICATION_FLOW: 'authentication_flow',
  VANTOR_HUB_DEALS: 'vantor_hub_deals',
  WORDPRESS_DEALS: 'wordpress_deals',
  COUPONS: 'coupons',
  GLOBAL_SEARCH: 'global_search',
  EVENTS: 'events',
  EDIT_PROFILE: 'user_profile',
  STORES: 'stores',
  STORES_WITH_BOOKING: 'stores_with_booking',
  MESSENGER: 'messenger',
  LIFESTYLE: 'lifestyle',
  FASHION: 'fashion',
  MAP: 'map',
  MOVIES: 'movies',
} as const;

/**
 * Derived from the values, so a new entry above extends it by itself. TrackingEvent takes plain
 * strings, so this type restricts only code that asks for it.
 */
export type TrackingEventCategory = (typeof TrackingEventCategories)[keyof typeof TrackingEventCategories];

/**
 * Sent as e_a to the tracking server and as the "action" parameter to the analytics kit, where it
 * details an event named after the category.
 */
export const TrackingEventActions = {
  CLICK: 'click',
  LOGIN: 'login',
  LOGIN_FOR_APPLY_COUPON: 'login_for_apply_coupon',
  REGISTER: 'register',
  REGISTER_FOR_APPLY_COUPON: 'register_for_apply_coupon',
  APPLY: 'apply',
  SEARCH: 'search',
  VIEW: 'view',
  LIST_VIEW: 'list_view',
  EDIT: 'edit',
  ADD_TO_FAVOURITES: 'add_to_favourites',
  REMOVE_FROM_FAVOURITES: 'remove_from_favourites',
  ADD_TO_CALENDAR: 'add_to_calendar',
  SHARE_TO_APP: 'share_to_app',
  WATCH_VIDEO: 'watch_video',
  SCREEN_TIME: 'screen_time',
} as const;

/**
 * Every field may be left out. A missing one is passed on as undefined and then does not appear in
 * the hit's query, so { eventCategory: 'messenger', eventAction: 'click' } yields e_c and e_a but
 * neither e_n nor e_v.
 */
export interface TrackingEvent {
  /**
   * The analytics kit needs a name for each event, so a missing category becomes an empty string
   * there, while the hit simply lacks e_c.
   */
  eventCategory?: string;
  eventAction?: string;
  /** Usually an id, a label or an e-mail address. */
  eventName?: string | number;
  /**
   * Zero is a real value and is reported: it is passed on without a truthiness test and arrives as
   * e_v=0.
   */
  eventValue?: number;
}

/**
 * Being async matters here: an exception thrown while looking up the service or building the
 * address also turns into a rejection, which the catch in the tracker handles like a failed
 * request.
 */
const sendHit = async (parameters: Record<string, string | number | undefined>) => {
  const service = getPiwikAPIService();
  // Without a configured service or a track endpoint nothing is sent and the promise resolves, so
  // a missing server is no error.
  if (service?.endpoints.track) {
    // The fixed parameters follow the spread, so a caller cannot override them. The random number
    // makes every address different, which keeps a cache from answering in the server's place.
    // Axios leaves out parameters that are undefined.
    await axios.get(getUrl(service.base_url ?? '', service.endpoints.track.url), {
      timeout: service.timeout,
      params: { ...parameters, idsite: service.site_id, rec: 1, apiv: 1, rand: Math.random() },
    });
  }
};

/** The centre's own analytics server. A lost hit must never disturb what the visitor is doing. */
export const piwikTracker = {
  track: (parameters: Record<string, string | number | undefined>): void => {
    // Not awaited, so the caller goes on at once; the catch keeps a failure from surfacing as an
    // unhandled rejection.
    sendHit(parameters).catch(() => undefined);
  },
};

export const trackScreenView = ({ screenPath }: { screenPath?: readonly string[] }): void => {
  // The path runs from the outer screen to the inner one: ['main', 'home'] becomes 'main/home'. A
  // missing or empty path gives an empty name, and the view is still reported.
  const screenName = screenPath?.join('/') ?? '';
  piwikTracker.track({ action_name: screenName });
  // Has a catch of its own, so the failure of one receiver does not touch the other.
  analytics.logScreenView(screenName).catch(() => undefined);
};

export const trackEvent = ({ eventCategory, eventAction, eventName, eventValue }: TrackingEvent): void => {
  // Here the category is one parameter among four, whereas the analytics kit below takes it as the
  // event's name and gets the other three as parameters.
  piwikTracker.track({ e_c: eventCategory, e_a: eventAction, e_n: eventName, e_v: eventValue });
  analytics
    .logEvent(eventCategory ?? '', { action: eventAction, name: eventName, value: eventValue })
    .catch(() => undefined);
};
