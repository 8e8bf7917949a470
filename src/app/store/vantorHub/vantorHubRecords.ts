/** Bearer token of one of the platform's back ends. */
export interface VantorHubAuthTokenData {
  accessToken: string;
  /** ISO 8601, UTC with milliseconds */
  expiresIn?: string;
  tokenType?: string;
  scope?: string;
}
