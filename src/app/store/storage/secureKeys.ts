import { LocalStorageKey } from './localStorageKeys';

/**
 * Every entry that the app keeps in the phone's keychain. Each belongs here: a keychain outlives the app, and only these
 * are cleared when it is installed anew.
 */
export const SecureKey = {
  /** E-mail and password of the last sign-in by password. */
  SAVED_SIGN_IN: 'user_login',
  USER_STATE: LocalStorageKey.USER_STATE,
  USER_TOKEN: LocalStorageKey.USER_TOKEN,
  USER_TOKEN_EMAIL: 'USER_TOKEN_EMAIL',
  VISITOR_DATA_ASIDE: 'VISITOR_DATA_ASIDE',
  USER_ACCOUNTS_TOKEN: 'VANTOR_HUB_PLAZANET_AUTH_TOKEN_DATA',
  DEALS_TOKEN: 'VANTOR_HUB_AUTH_TOKEN_DATA',
} as const;
