/** What every service call ends in; no call throws. Ask `isSuccessful` first, then `data`. */
export interface APIResponse<Data = unknown> {
  isSuccessful: boolean;
  /** The answer; of an unsuccessful call the back end's error body, where its client reads one. */
  data?: Data;
  /** HTTP status, from clients whose callers tell a refusal from a lost answer; absent when no readable answer came. */
  status?: number;
  message?: string;
}

/** The result of a call without a usable answer. */
export const genericAPIErrorResponse = async (): Promise<APIResponse<never>> => ({ isSuccessful: false });

/**
 * Whether nobody knows what came of a call: its answer was lost, cannot be read, or tells of a fault of the back end. What
 * it asked for may have been done all the same. A refusal is certain. Only for clients that hand on the status.
 */
export const isAnswerLost = ({ isSuccessful, status }: APIResponse): boolean =>
  !isSuccessful && (status === undefined || status >= 500);

/**
 * Whether the back end has looked at what was asked and said no, so that the visitor may be told what is wrong with it. Of
 * that a lost answer tells nothing, nor does a session that has ended. Only for clients that hand on the status.
 */
export const isRefused = (response: APIResponse): boolean =>
  !response.isSuccessful && !isAnswerLost(response) && response.status !== 401;
