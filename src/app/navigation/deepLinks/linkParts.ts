import {
  MAPPEDIN_DIRECTIONS_FROM_HASH,
  MAPPEDIN_DIRECTIONS_TO_HASH,
  MAPPEDIN_SET_LOCATION_HASH,
} from '@/constants/mapLinks';
import { decodeOrKeep } from '@/services/texts';
import { MapStateActionType } from '@/store/map/mapTypes';

/** A link split into its parts, each as the address names it: `protocol` with its ":", `hash` with its "#". */
export interface LinkParts {
  protocol: string;
  /** With the port, when the link has one. */
  host: string;
  pathname: string;
  query: Record<string, string | undefined>;
  hash: string;
  href: string;
}

/** By hand, because the usual parser takes the "+" of an e-mail address for a blank. */
const parseQuery = (search: string) =>
  Object.fromEntries(
    search
      .replace(/^\?/, '')
      .split('&')
      .filter(Boolean)
      .map((pair) => {
        const [name, ...value] = pair.split('=');
        return [decodeOrKeep(name), decodeOrKeep(value.join('='))];
      }),
  );

/** The parser's own error would repeat the link, which can hold a token. */
const readAddress = (link: string): URL => {
  try {
    return new URL(link);
  } catch {
    throw new TypeError('This text is no link.');
  }
};

/** Throws for a text that is no link. */
export const parseLink = (link: string): LinkParts => {
  const { protocol, host, pathname, search, hash } = readAddress(link);
  return { protocol, host, pathname, query: parseQuery(search), hash, href: link };
};

const mapLinks = [
  { start: MAPPEDIN_SET_LOCATION_HASH, action: MapStateActionType.SET_LOCATION },
  { start: MAPPEDIN_DIRECTIONS_FROM_HASH, action: MapStateActionType.DIRECTIONS_FROM },
  { start: MAPPEDIN_DIRECTIONS_TO_HASH, action: MapStateActionType.DIRECTIONS_TO },
];

/** What a map link asks for: a place and what to do with it; neither for a link of another form. */
export const extractLocationIdAndActionFromLink = ({
  hash,
}: Pick<LinkParts, 'hash'>): [placeId?: string, action?: MapStateActionType] => {
  const found = mapLinks.find(({ start }) => hash.startsWith(start));
  return found ? [hash.slice(found.start.length), found.action] : [undefined, undefined];
};
