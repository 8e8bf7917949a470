/** What every service call ends in; no call throws. Ask `isSuccessful` first, then `data`. */
export interface APIResponse<Data = unknown> {
  isSuccessful: boolean;
  /** The answer; of an unsuccessful call the back end's error body, where its client reads one. */
  data?: Data;
  /** HTTP status, from the clients of the platform. */
  status?: number;
  message?: string;
}

/** The result of a call without a usable answer. */
export const genericAPIErrorResponse = async (): Promise<APIResponse<never>> => ({ isSuccessful: false });
