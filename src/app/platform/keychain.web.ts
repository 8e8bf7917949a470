import type { GenericPassword } from './keychain';

export type { GenericPassword };

const key = (service: string) => `keychain:${service}`;

/** A browser has no keychain: credentials survive a reload and end with the tab. */
export const keychain = {
  setGenericPassword: async (service: string, username: string, password: string) => {
    window.sessionStorage.setItem(key(service), JSON.stringify({ username, password }));
    return true;
  },
  getGenericPassword: async (service: string): Promise<GenericPassword | null> =>
    JSON.parse(window.sessionStorage.getItem(key(service)) ?? 'null'),
  resetGenericPassword: async (service: string) => {
    window.sessionStorage.removeItem(key(service));
    return true;
  },
};
