import { type GenericPassword, keychain } from '@/platform/keychain';
import { SecureKey } from '@/store/storage/secureKeys';
import { inOrder } from '@/store/storage/storageQueue';

const ENTRY = SecureKey.SAVED_SIGN_IN;

/** E-mail and password of the last sign-in by password, in the phone's keychain. No operation fails. */
export const savedSignIn = {
  read: (): Promise<GenericPassword | null> =>
    inOrder(ENTRY, () => keychain.getGenericPassword(ENTRY)).catch(() => null),
  /** Replaces what was there. */
  write: async (email: string, password: string): Promise<void> => {
    await savedSignIn.remove();
    await inOrder(ENTRY, () => keychain.setGenericPassword(ENTRY, email, password)).catch(() => false);
  },
  remove: async (): Promise<void> => {
    await inOrder(ENTRY, () => keychain.resetGenericPassword(ENTRY)).catch(() => false);
  },
};
