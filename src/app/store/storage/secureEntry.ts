import { keychain } from '@/platform/keychain';

/** Every entry holds one text: the service name is its key, and the user name says nothing. */
const USER_NAME = 'VALUE';

export const secureEntry = {
  read: async (key: string): Promise<string | null> => (await keychain.getGenericPassword(key))?.password ?? null,
  write: (key: string, text: string): Promise<boolean> => keychain.setGenericPassword(key, USER_NAME, text),
  remove: (key: string): Promise<boolean> => keychain.resetGenericPassword(key),
};
