/** What is pinned of a domain, in the form that the phones' pinning takes. */
export interface PinnedDomain {
  includeSubdomains: boolean;
  publicKeyHashes: string[];
  expirationDate?: string;
}

export const keyPinning = {
  /** Resolves once connections to the domains are accepted only with one of their keys. */
  apply: async (domains: Record<string, PinnedDomain>): Promise<void> => {
    const { initializeSslPinning } = await import('react-native-ssl-public-key-pinning');
    await initializeSslPinning(domains);
  },
};
