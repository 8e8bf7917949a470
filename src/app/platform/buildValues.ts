import Constants from 'expo-constants';

/** What the build of this centre's app fixes before any configuration is fetched. */
export interface BuildValues {
  /** Name of the remote configuration parameter that holds the centre's document. */
  FIREBASE_REMOTE_CONFIG_KEY: string;
  APP_VERSION: string;
  /** Scheme of the links that open the app. */
  APP_CUSTOM_SCHEME: string;
  /** Whether a phone talks to the vendors' services or to the demo centre that plays them. */
  OUTSIDE_SERVICES?: 'vendor' | 'demo';
  DEMO_CENTRE_URL?: string;
  /** Domain of the product-discovery pages; each centre is a sub-domain of it. */
  PRODUCT_DISCOVERY_DOMAIN?: string;
  /** Address of the centre's website, without a slash at its end. */
  WEBSITE_URL?: string;
  /** Page of the centre's website that generated coupons lead to. */
  COUPON_REDIRECT_URL?: string;
  /** Address of the payment gateway's script for cards. */
  CARD_WIDGET_URL?: string;
  /** Whether the build carries the key without which Android shows no map. */
  HAS_ANDROID_MAPS?: boolean;
  /** Addresses of the services that play film trailers, each with a slash at its end. */
  YOUTUBE_PLAYER_URL?: string;
  VIMEO_PLAYER_URL?: string;
}

const withoutFunctions = (values: object) =>
  Object.fromEntries(Object.entries(values).filter(([, value]) => typeof value !== 'function'));

const extra = Constants.expoConfig?.extra;

/** Nothing when the build carries none: the app cannot start then. */
export const buildValues = extra ? (withoutFunctions(extra) as unknown as BuildValues) : undefined;
