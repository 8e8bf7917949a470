import { parseLink } from '@/navigation/deepLinks/linkParts';
import type { LinkParts } from '@/navigation/deepLinks/linkParts';
import type { DeepLinkConfig } from '@/store/config/remoteConfiguration';

/** Names of the app's links in the configuration, which says how each of them looks; they are tried in this order. */
export const DEEP_LINK_KEYS = [
  'store_car_location',
  'navigate_map',
  'change_email',
  'book_baby_stroller',
  'validate_user',
  'scan_receipts',
  'parking_spot',
  'meeting_pods',
  'co_working',
  'cycling_hub',
  'cycling_hub_reservations',
  'forgot_password',
  'login_email',
  'gift_card',
  'feedbackFashion',
  'feedbackHospitalTeddora',
] as const;

export type DeepLinkKey = (typeof DEEP_LINK_KEYS)[number];

export interface LinkMatch {
  parsedUrl: LinkParts;
  match: RegExpMatchArray;
}

type LinkCallback = (link: LinkMatch) => void;

let routes: { configuration: DeepLinkConfig; callback: LinkCallback }[] = [];

/** Which links the app answers to, and with what. */
export const deepLinkRouter = {
  reset: (): void => {
    routes = [];
  },

  addRoute: (configuration: DeepLinkConfig | undefined, callback: LinkCallback): void => {
    if (configuration) {
      routes.push({ configuration, callback });
    }
  },

  /** Runs every route that fits the link, in their order. */
  evaluate: (link: string): void => {
    const parsedUrl = parseLink(link);
    routes.forEach(({ configuration: { scheme, host, path_regex: pathRegex }, callback }) => {
      if (parsedUrl.protocol !== `${scheme}:` || parsedUrl.host !== host) {
        return;
      }
      const match = parsedUrl.pathname.match(new RegExp(pathRegex ?? ''));
      if (match) {
        callback({ parsedUrl, match });
      }
    });
  },
};
