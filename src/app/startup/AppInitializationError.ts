/** Why start-up stopped. */
export enum AppInitializationError {
  OUTDATED_VERSION = 'OUTDATED_VERSION',
  CRITICAL = 'CRITICAL',
}
