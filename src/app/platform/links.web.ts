import { browserHistory } from '@/platform/browserHistory';
import { buildValues } from '@/platform/buildValues';
import type { LinkEvent } from './links';

export type { LinkEvent };

const listeners = new Set<(event: LinkEvent) => void>();
const tell = (url: string) => listeners.forEach((listener) => listener({ url }));

const anyLink = /^[a-z][a-z0-9+.-]*:/i;
/** Links that would run inside the page instead of opening something. */
const runsInPage = /^\s*(javascript|data|vbscript|blob):/i;

/** Few browsers have a maps app to hand a place to; a map on the web shows it to all. */
const toWebAddress = (url: string) => {
  const [, latitude, longitude] = /^geo:(-?[\d.]+),(-?[\d.]+)/i.exec(url) ?? [];
  return latitude && longitude
    ? `https://www.openstreetmap.org/?mlat=${latitude}&mlon=${longitude}#map=17/${latitude}/${longitude}`
    : url;
};

/**
 * The address of the page is the link that opened the app. A page cannot be opened by a scheme of its own, so a link
 * of that kind is written behind the "#" of the address and counts alone. It is taken out of there at once: it may carry
 * a token, and a reload would follow it again.
 */
const takeLink = (): string | null => {
  const { hash, href, pathname, search } = window.location;
  const fragment = hash.slice(1);
  if (/^[a-z][a-z0-9+.-]*:\/\//i.test(fragment)) {
    window.history.replaceState(window.history.state, '', pathname + search);
    return fragment;
  }
  return pathname === '/' && !search && !fragment ? null : href;
};

/** Taken before the page adds entries of its own to the history, which would keep the address. */
const openingLink = takeLink();

const isOwnLink = (url: string) =>
  Boolean(buildValues?.APP_CUSTOM_SCHEME) && url.toLowerCase().startsWith(`${buildValues?.APP_CUSTOM_SCHEME}://`);

export const links = {
  getInitialLink: async () => takeLink() ?? openingLink,
  subscribe: (listener: (event: LinkEvent) => void) => {
    browserHistory.listen({ onFragment: () => tell(takeLink() ?? window.location.href) });
    listeners.add(listener);
    return () => {
      listeners.delete(listener);
    };
  },
  open: async (link: string) => {
    const url = toWebAddress(link);
    if (!anyLink.test(url) || runsInPage.test(url)) throw new Error('Not a link that can be opened');
    if (isOwnLink(url)) {
      // A phone hands the app's own links back to it.
      tell(url);
    } else if (/^https?:/i.test(url)) {
      window.open(url, '_blank', 'noopener');
    } else {
      window.location.assign(url);
    }
  },
  canOpen: async (url: string) => /^(https?|mailto|tel|sms):/i.test(url),
};
