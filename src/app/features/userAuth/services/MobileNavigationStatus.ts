/** Why the screen for the mobile number is open; its `type` parameter. */
export const MobileNavigationStatus = {
  /** The password was right, but the account has no mobile number yet. */
  LOGIN: 'login',
  /** A new account gets its first number. */
  REGISTER: 'register',
  /** A signed-in visitor changes the number. */
  CHANGE: 'change',
} as const;
