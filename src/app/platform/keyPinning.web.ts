import type { PinnedDomain } from './keyPinning';

export type { PinnedDomain };

/** A page cannot pin keys: the browser alone decides which certificates it trusts. */
export const keyPinning = {
  apply: async (_domains: Record<string, PinnedDomain>) => undefined,
};
