/*
 * Keeps each token as a JSON record under its own key of the secure storage. Every operation takes
 * its turn in the queue of that key, so a read sees the write asked for before it, and a failure
 * in the queue becomes undefined or false.
 */
import type { VantorHubAuthTokenData } from '@/store/vantorHub/vantorHubRecords';
import { secureEntry } from '@/store/storage/secureEntry';
import { SecureKey } from '@/store/storage/secureKeys';
import { inOrder } from '@/store/storage/storageQueue';

const getRecord = <Value>(key: string): Promise<Value | undefined> =>
  inOrder(key, async () => {
    const text = await secureEntry.read(key);
    // A stored null counts as nothing stored. Broken JSON throws here, and the catch below turns
    // that into undefined too.
    return text === null ? undefined : ((JSON.parse(text) as Value | null) ?? undefined);
  }).catch(() => undefined);

const setRecord = (key: string, value: object): Promise<boolean> => {
  // Serialised before queueing, so later changes to `value` do not reach the write.
  const text = JSON.stringify(value);
  return inOrder(key, () => secureEntry.write(key, text)).catch(() => false);
};

const deleteRecord = (key: string): Promise<boolean> => inOrder(key, () => secureEntry.remove(key)).catch(() => false);

const { USER_ACCOUNTS_TOKEN, DEALS_TOKEN } = SecureKey;

/** The platform's bearer tokens, in the phone's secure storage. No operation rejects. */
export const SecureStorage = {
  getVantorHubPlazanetAuthTokenData: () => getRecord<VantorHubAuthTokenData>(USER_ACCOUNTS_TOKEN),
  setVantorHubPlazanetAuthTokenData: (data: VantorHubAuthTokenData) => setRecord(USER_ACCOUNTS_TOKEN, data),
  deleteVantorHubPlazanetAuthTokenData: () => deleteRecord(USER_ACCOUNTS_TOKEN),
  getVantorHubAuthTokenData: () => getRecord<VantorHubAuthTokenData>(DEALS_TOKEN),
  setVantorHubAuthTokenData: (data: VantorHubAuthTokenData) => setRecord(DEALS_TOKEN, data),
  deleteVantorHubAuthTokenData: () => deleteRecord(DEALS_TOKEN),
};
