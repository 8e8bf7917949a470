/**
 * Adds an optional rewards section to the remote configuration's type; readers must expect it, or
 * its address, to be absent.
 */
declare module '@/store/config/remoteConfiguration' {
  interface RemoteConfiguration {
    loyalty_rewards?: { learn_more_url?: string };
  }
}

/**
 * Makes this a module, so that the declaration extends the existing one.
 */
export {};
