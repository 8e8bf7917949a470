/**
 * The centre's configuration document, as far as the app reads it. Types only; the document comes from outside, so
 * every section may be missing. What a single feature reads stands in a `configSections.ts` in its folder.
 */

export interface EndpointConfig {
  /** Path appended to the base address; parameters stand in braces. */
  url: string;
  /** Day names of the centre-information back end to week days, 0 for Sunday. */
  day_name_map?: Record<string, number>;
  /** Names of the places from which a visitor registers, one a service. */
  source?: Record<string, string>;
}

/** How one back end is addressed. The fields after `timeout` belong to single back ends. */
export interface ServiceConfig {
  base_url?: string;
  endpoints: Record<string, EndpointConfig>;
  /** Milliseconds */
  timeout?: number;
  shopping_center_id?: string | number;
  authorization_header?: string;
  accumulator_type?: string;
  sender?: string;
  client_id?: string;
  client_secret?: string;
  centerIds?: (string | number)[];
  app_id?: string;
  api_key?: string;
  share_link_url?: string;
  site_id?: string | number;
  search_key?: string;
  search_secret?: string;
  language?: string;
  venue_slug?: string;
  script_url?: string;
}

export interface PinningDomainConfig {
  domain: string;
  pins: string[];
  expirationDate?: string;
}

export interface NetworkConfig {
  pinning_domains?: PinningDomainConfig[];
  access_id: string;
  access_key: string;
  /** Name of the secret; back ends receive it as the app's id. */
  access_name: string;
}

export interface GeneralConfig {
  services: Record<string, ServiceConfig>;
  network: NetworkConfig;
  min_android_version?: string;
  min_ios_version?: string;
  min_app_version_to_force_logout?: string;
  moment_date_locale?: string;
  android_play_store_link?: string;
  ios_app_store_link?: string;
  main_header_storage_image_url?: string;
  horizontal_header_storage_image_url?: string;
  phone_prefix?: string;
  shopping_storage_image_url?: string;
  store_car_location_feedback_form_url?: string;
  app_tutorial_to_show?: string;
  rovanta_schema?: string;
  rovanta_android_play_store_link?: string;
  rovanta_ios_app_store_link?: string;
  /** Whole address of the products page, for a centre whose page lies elsewhere than on the common domain. */
  product_discovery_url?: string;
}

/** Colour texts. */
export interface ThemeConfig {
  gradient_top_color: string;
  gradient_bottom_color: string;
  action_color: string;
  secondary_color: string;
  deals_carousel_title_color: string;
  deals_carousel_see_all_color: string;
  deals_carousel_pagination_dot_color: string;
  deals_carousel_item_card_background_color: string;
  deals_carousel_item_text_primary_color: string;
  deals_carousel_item_text_secondary_color: string;
  scan_receipts_background_color: string;
  scan_receipts_submitted_screen_button_color: string;
}

/** A section of a home tab, or the one screen that a tab shows; the fields depend on the type. */
export interface TabContentConfig {
  type: string;
  [field: string]: any;
}

export interface MainTabConfig {
  id: string;
  name: string;
  firebase_storage_icon_url?: string;
  content?: TabContentConfig[] | TabContentConfig;
}

export interface MainMenuItemConfig {
  name: string;
  type: string;
  shopping?: string;
  subitems?: { name: string; type: string }[];
}

export interface WalkthroughConfig {
  pages: { id: string; image: string }[];
}

export interface StartupWebViewConfig {
  url: string;
  header_image_url?: string;
  show_after_app_opened_count: number;
  show_after_seconds: number;
}

export interface FeaturesConfig {
  footfall?: boolean;
  promotional_platform?: boolean;
  promotional_platform_user?: boolean;
  promotional_platform_loyalty_coupons?: boolean;
}

export interface DeepLinkConfig {
  scheme?: string;
  host?: string;
  path_regex?: string;
}

export interface ExclusiveChannelConfig {
  id: string | number;
  name: string;
  content_sections?: { type: string }[];
  events_channel_id?: string | number;
  lifestyle_articles_channel_id?: string | number;
  fashion_articles_channel_id?: string | number;
  vantor_hub_deals_channel_id?: string | number;
  /** Counts as true when absent. */
  filter_exclusive_shopping_services?: boolean;
}

/** Something that a visitor agrees to by ticking a box; its text can carry links to documents. */
export interface ConsentItem {
  id: string;
  required?: boolean;
  string: string;
  links?: Record<string, ConsentLink> | readonly ConsentLink[];
}

export interface ConsentLink {
  label: string;
  url: string;
}

/** Ties a feature to the entry of the services catalogue that stands for it. */
export interface CatalogueServiceSection {
  shopping_service_id?: number;
}

/** When and for how long a kind of service can be booked. */
export interface BookingZonesConfig {
  /** HH:mm on the device's clock */
  start_hour: string;
  end_hour: string;
  start_time_input_interval_minutes: number;
  end_time_input_interval_minutes: number;
  book_now_delay_minutes: number;
  show_unavailable_units?: boolean;
}

/** A kind of reservable service. */
export interface QUVASection extends CatalogueServiceSection {
  quva_service_id?: number;
  booking_zones?: BookingZonesConfig;
  booking_details?: { can_extend_booking?: boolean };
  /** Whole minutes before the start or the end of a booking. */
  notifications?: {
    minutes_before_show_booking_reminder_start_notification?: number;
    minutes_before_show_booking_will_start_notification?: number;
    minutes_before_show_booking_will_end_notification?: number;
  };
}

export interface PersonalShopperSection extends CatalogueServiceSection {
  image_query?: QUVASection;
  premium?: QUVASection;
  coloring?: QUVASection;
  image_query_online?: QUVASection;
  workshops?: QUVASection;
}

export interface RemoteConfiguration {
  _general?: GeneralConfig;
  /** Text by key; a few keys hold a list or a map of texts. */
  translations?: Record<string, unknown>;
  theme?: ThemeConfig;
  tabs?: MainTabConfig[];
  main_menu?: MainMenuItemConfig[];
  walkthrough?: WalkthroughConfig;
  startup_web_view?: StartupWebViewConfig;
  features?: FeaturesConfig;
  deeplinks?: Record<string, DeepLinkConfig>;
  call_phone_floating_button?: { type?: string; phone_number?: string };
  exclusive_channels?: { channels?: ExclusiveChannelConfig[] };
  book_baby_stroller?: CatalogueServiceSection;
  parking_spot?: QUVASection;
  meeting_pods?: QUVASection;
  co_working?: QUVASection;
  cycling_hub?: QUVASection;
  personal_shopper?: PersonalShopperSection;
  christmas?: QUVASection;
  hospital_teddora?: QUVASection;
  obru?: QUVASection;
}

type BackEndSecret =
  | 'quva'
  | 'locks'
  | 'zel'
  | 'loyal'
  | 'sms'
  | 'lumo'
  | 'vort'
  | 'capacity'
  | 'giftcardstore'
  | 'onesignal'
  | 'vantorhub'
  | 'promotional';

/** Base addresses, keys and credentials of the back ends. */
export type SecretsDocument = Partial<
  Record<
    | `${BackEndSecret}_api`
    | `${BackEndSecret}_api_key`
    | 'giftcardstore_api_key_direct_order'
    | 'promotional_client_id'
    | 'promotional_client_secret'
    | 'vantorhubauth_api'
    | 'vantorhubauth_client_id'
    | 'vantorhubauth_client_secret'
    | 'token',
    string
  >
>;
