/*
 * Keeps, reads and deletes credentials by service name, and turns what the library returns into
 * booleans, a plain record or null.
 */
import * as Keychain from 'react-native-keychain';

export interface GenericPassword {
  username: string;
  password: string;
}

/** The phone's secure storage: one user name and one secret a service name. */
export const keychain = {
  setGenericPassword: async (service: string, username: string, password: string): Promise<boolean> =>
    Boolean(await Keychain.setGenericPassword(username, password, { service })),
  getGenericPassword: async (service: string): Promise<GenericPassword | null> => {
    // The library gives false when the service has no entry, which callers get as null.
    const found = await Keychain.getGenericPassword({ service });
    return found ? { username: found.username, password: found.password } : null;
  },
  resetGenericPassword: (service: string): Promise<boolean> => Keychain.resetGenericPassword({ service }),
};
