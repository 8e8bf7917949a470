/*
 * Reads a secret with one request to the demo centre, passing the access id and key as headers;
 * the region plays no part.
 */
import { demoCentre } from '@/platform/demoCentre';
import type { SecretsStore, SecretsStoreAccess } from './secretsStore';

export type { SecretsStore, SecretsStoreAccess };

export const secretsStore: SecretsStore = {
  getSecret: async (name, { accessId, accessKey }) =>
    (
      await demoCentre.get<{ value?: string }>(`secrets/${encodeURIComponent(name)}`, {
        'x-access-id': accessId,
        'x-access-key': accessKey,
      })
    ).value,
};
