import coerce from 'semver/functions/coerce';
import gte from 'semver/functions/gte';

/** Reads "3.10" or "v4" as versions too. A text without a number counts as too old on either side. */
export const isRecentEnough = (version?: string, minimum?: string): boolean => {
  const [own, least] = [coerce(version), coerce(minimum)];
  return own !== null && least !== null && gte(own, least);
};

/** Like above, but the threshold has to be a full version; without one nothing is reached. */
export const hasReachedThreshold = (version?: string, threshold?: string): boolean => {
  const own = coerce(version);
  try {
    return own !== null && gte(own, threshold!);
  } catch {
    return false;
  }
};
