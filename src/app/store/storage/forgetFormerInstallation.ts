import { keychain } from '@/platform/keychain';
import { keyValueStorage } from '@/platform/keyValueStorage';

import { SecureKey } from './secureKeys';
import { inOrder } from './storageQueue';

/**
 * An iPhone's keychain outlives the app: who installs it anew would be signed in as the visitor from before. The plain
 * storage goes with the app, and every start writes to it. So this has to run before the start writes anything. An app
 * that was updated finds its plain storage, and its visitor stays.
 */
export const forgetFormerInstallation = async (): Promise<void> => {
  // A storage that cannot be read, as on a locked phone, tells nothing.
  const isNew = await keyValueStorage.isEmpty().catch(() => false);
  if (!isNew) return;
  const remove = (key: string) => inOrder(key, () => keychain.resetGenericPassword(key)).catch(() => false);
  await Promise.all(Object.values(SecureKey).map(remove));
};
