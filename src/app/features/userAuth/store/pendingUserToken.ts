import { isSameEmail } from '@/services/texts';
import { LocalStorage } from '@/store/storage/LocalStorage';
import { secureEntry } from '@/store/storage/secureEntry';
import { SecureKey } from '@/store/storage/secureKeys';
import { inOrder } from '@/store/storage/storageQueue';

const OWNER_ENTRY = SecureKey.USER_TOKEN_EMAIL;

/**
 * The sign-in token of an account whose mobile number is still to be registered, and the e-mail that it belongs to:
 * with the token alone, one visitor's number could end up on another's account.
 */
export const pendingUserToken = {
  read: (): Promise<string | null> => LocalStorage.getUserToken(),
  store: (token: string): Promise<void> => LocalStorage.storeUserToken(token),
  /** Whoever opens the mobile registration with a token says whose it is. */
  storeOwner: async (email: string): Promise<void> => {
    await inOrder(OWNER_ENTRY, () => secureEntry.write(OWNER_ENTRY, email)).catch(() => false);
  },
  /** Before the registration opens without a token of its own: only the same visitor may go on with the kept one. */
  keepOnlyFor: async (email: string): Promise<void> => {
    const owner = await inOrder(OWNER_ENTRY, () => secureEntry.read(OWNER_ENTRY)).catch(() => null);
    if (!isSameEmail(owner, email)) await pendingUserToken.remove();
  },
  remove: async (): Promise<void> => {
    await LocalStorage.removeUserToken();
    await inOrder(OWNER_ENTRY, () => secureEntry.remove(OWNER_ENTRY)).catch(() => false);
  },
};
