/*
 * Holds the three documents that configure the app: the remote configuration, the build values and
 * the back-end secrets. Each has an action that stores it whole, and selectors then read single
 * sections out of the remote configuration. Until that document is set, section selectors give
 * undefined, while tabs, menu and theme fall back to constants. Reservable services can also be
 * read by kind through `quvaConfig`, which gives undefined for a kind without an entry in
 * `quvaSections`.
 */
import { Colors } from '@/constants/Colors';
import type { BuildValues } from '@/platform/buildValues';
import { ConfigTypes, QUVAConfigType } from '@/store/config/configTypes';
import type {
  MainMenuItemConfig,
  MainTabConfig,
  RemoteConfiguration,
  SecretsDocument,
  ThemeConfig,
} from '@/store/config/remoteConfiguration';
import { sliceReducer } from '@/store/sliceReducer';

/** What makes the app one centre's app. Each part arrives once, at start-up, and stays as it is while the app runs. */
interface ConfigState {
  /**
   * Undefined until the document is set, which is why every selector that looks inside it goes
   * through `?.`.
   */
  firebase?: RemoteConfiguration;
  env?: BuildValues;
  awsSecretKeys?: SecretsDocument;
}

/**
 * Names just the part of the root state that the selectors touch; the reducer has to be mounted
 * under `config` for them to find it.
 */
type Root = { config: ConfigState };

export const ConfigActions = {
  setFirebaseConfig: (document: RemoteConfiguration) => ({ type: ConfigTypes.SET_FIREBASE_CONFIG, payload: document }),
  setEnvConfig: (values: BuildValues) => ({ type: ConfigTypes.SET_ENV_CONFIG, payload: values }),
  setAwsSecretKeysConfig: (secrets: SecretsDocument) => ({ type: ConfigTypes.SET_AWS_SECRET_KEYS, payload: secrets }),
};

/** For the screens that show before a document is there, and for what a document leaves out. */
export const builtInTheme: ThemeConfig = {
  gradient_top_color: Colors.black,
  gradient_bottom_color: Colors.black,
  action_color: Colors.black,
  secondary_color: Colors.white1,
  deals_carousel_title_color: Colors.white1,
  deals_carousel_see_all_color: Colors.white1,
  deals_carousel_pagination_dot_color: Colors.white1,
  deals_carousel_item_card_background_color: Colors.white1,
  deals_carousel_item_text_primary_color: Colors.black,
  deals_carousel_item_text_secondary_color: Colors.dustyGray2,
  scan_receipts_background_color: Colors.black,
  scan_receipts_submitted_screen_button_color: Colors.black,
};

// One list for every call, so that nothing draws again because of it.
const noTabs: MainTabConfig[] = [];
/**
 * Shared by all readers in the same way, so it must not be changed in place: an entry pushed into
 * it would show up for every later reader whose document has no menu.
 */
const noMenu: MainMenuItemConfig[] = [];

/**
 * Makes a selector for one top-level section. The key's type carries over to the result, so
 * `section('theme')` is typed as a theme or undefined, and a key that RemoteConfiguration lacks
 * does not compile. The selector hands out the stored object itself, not a copy, so its result
 * stays the same reference until another document is set.
 */
const section =
  <Key extends keyof RemoteConfiguration>(key: Key) =>
  (state: Root): RemoteConfiguration[Key] =>
    state.config.firebase?.[key];

/**
 * Goes one level deeper than `section`: `personalShopperSection('premium')` reads
 * `config.firebase.personal_shopper.premium`. A missing document, a missing `personal_shopper` or
 * a missing part all end in undefined, so a reader cannot tell these cases apart.
 */
const personalShopperSection =
  <Key extends keyof NonNullable<RemoteConfiguration['personal_shopper']>>(key: Key) =>
  (state: Root) =>
    state.config.firebase?.personal_shopper?.[key];

/**
 * Built once when the module loads, so each selector keeps its identity between calls. They stand
 * apart from ConfigSelectors because `quvaSections` refers to them as well, before that object
 * exists.
 */
const sections = {
  generalConfig: section('_general'),
  translationsConfig: section('translations'),
  walkthroughConfig: section('walkthrough'),
  startupWebViewConfig: section('startup_web_view'),
  featuresConfig: section('features'),
  globalSearchConfig: section('global_search'),
  storesConfig: section('stores'),
  footfallConfig: section('footfall'),
  shoppingConfig: section('shopping'),
  shoppingServicesConfig: section('shopping_services'),
  callPhoneFloatingButtonConfig: section('call_phone_floating_button'),
  planYourVisitConfig: section('plan_your_visit'),
  loyaltyRewardsConfig: section('loyalty_rewards'),
  exclusiveChannelsConfig: section('exclusive_channels'),
  scanReceiptsConfig: section('scan_receipts'),
  storeCarLocationConfig: section('store_car_location'),
  bookBabyStrollerConfig: section('book_baby_stroller'),
  vantorHubAuthConfig: section('vantor_hub_auth'),
  vantorHubUserConfig: section('vantor_hub_user'),
  parkingSpotConfig: section('parking_spot'),
  meetingPodsConfig: section('meeting_pods'),
  coWorkingConfig: section('co_working'),
  cyclingHubConfig: section('cycling_hub'),
  personalShopperConfig: section('personal_shopper'),
  personalShopperImageQueryConfig: personalShopperSection('image_query'),
  personalShopperPremiumConfig: personalShopperSection('premium'),
  personalShopperColoringConfig: personalShopperSection('coloring'),
  personalShopperImageQueryOnlineConfig: personalShopperSection('image_query_online'),
  personalShopperWorkshopsConfig: personalShopperSection('workshops'),
  smartParkingConfig: section('smart_parking'),
  christmasConfig: section('christmas'),
  queueChristmasConfig: section('queue_christmas'),
  hospitalTeddoraConfig: section('hospital_teddora'),
  queueHospitalTeddoraConfig: section('queue_hospital_teddora'),
  obruConfig: section('obru'),
  giftCardConfig: section('gift_card'),
};

/** Kinds without an entry have no section that is read by kind. */
const quvaSections = {
  [QUVAConfigType.PARKING_SPOT]: sections.parkingSpotConfig,
  [QUVAConfigType.MEETING_PODS]: sections.meetingPodsConfig,
  [QUVAConfigType.CO_WORKING]: sections.coWorkingConfig,
  [QUVAConfigType.CYCLING_HUB]: sections.cyclingHubConfig,
  [QUVAConfigType.SMART_PARKING]: sections.smartParkingConfig,
  [QUVAConfigType.PERSONAL_SHOPPER_IMAGE_QUERY]: sections.personalShopperImageQueryConfig,
  [QUVAConfigType.PERSONAL_SHOPPER_PREMIUM]: sections.personalShopperPremiumConfig,
  [QUVAConfigType.PERSONAL_SHOPPER_COLORING]: sections.personalShopperColoringConfig,
  [QUVAConfigType.PERSONAL_SHOPPER_IMAGE_QUERY_ONLINE]: sections.personalShopperImageQueryOnlineConfig,
  [QUVAConfigType.PERSONAL_SHOPPER_WORKSHOPS]: sections.personalShopperWorkshopsConfig,
  [QUVAConfigType.CHRISTMAS]: sections.christmasConfig,
  [QUVAConfigType.HOSPITAL_TEDDORA]: sections.hospitalTeddoraConfig,
  [QUVAConfigType.OBRU]: sections.obruConfig,
} satisfies Partial<Record<QUVAConfigType, (state: Root) => unknown>>;

/**
 * The section selectors are spread in first, so a name written out below would win over a section
 * of the same name.
 */
export const ConfigSelectors = {
  ...sections,
  state: (state: Root) => state.config,
  firebaseConfig: (state: Root) => state.config.firebase,
  envConfig: (state: Root) => state.config.env,
  awsSecretKeys: (state: Root) => state.config.awsSecretKeys,
  // The fallback covers a missing list only. A document with `tabs: []` yields its own empty list.
  mainTabs: (state: Root) => state.config.firebase?.tabs ?? noTabs,
  mainMenu: (state: Root) => state.config.firebase?.main_menu ?? noMenu,
  // The theme is taken whole: `builtInTheme` steps in when the document has no theme, but a theme
  // that lacks a single colour is returned without it.
  themeConfig: (state: Root) => state.config.firebase?.theme ?? builtInTheme,
  /** The section of a kind of reservable service. */
  quvaConfig: (state: Root, kind: QUVAConfigType | undefined) =>
    (quvaSections as Partial<Record<string, (typeof quvaSections)[keyof typeof quvaSections]>>)[kind ?? '']?.(state),
};

const initialState: ConfigState = { firebase: undefined, env: undefined, awsSecretKeys: undefined };

/**
 * Each entry names the state field that its action's payload goes to. The documents have separate
 * fields, so none of them has to wait for another to arrive.
 */
export default sliceReducer<ConfigState, typeof ConfigActions>(initialState, {
  [ConfigTypes.SET_FIREBASE_CONFIG]: 'firebase',
  [ConfigTypes.SET_ENV_CONFIG]: 'env',
  [ConfigTypes.SET_AWS_SECRET_KEYS]: 'awsSecretKeys',
});
