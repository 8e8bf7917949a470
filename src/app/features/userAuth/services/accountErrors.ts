import type { APIResponse } from '@/services/apiResponse';

/** The body of a refused call. */
export interface VantorHubErrorBody {
  status?: number;
  /** Lists by error code. */
  errors?: Record<string, unknown[] | undefined>;
  value?: { errorCode?: string }[];
}

/** The platform's codes for what is wrong with an account or its session. */
export const AccountError = {
  /** Wrong e-mail or password at a sign-in; of every other call that the visitor's session has ended. */
  NOT_SIGNED_IN: '10000',
  WRONG_CREDENTIALS: '10001',
  EMAIL_NOT_CONFIRMED: '10002',
  NO_MOBILE_NUMBER: '10003',
} as const;

/** The platform's refusals reach the callers as they were sent. */
export const VantorHubGenericErrorResponseMapper = { mapDTOToModel: <Body>(body: Body): Body => body };

const bodyOf = ({ isSuccessful, data }: APIResponse): VantorHubErrorBody | undefined =>
  isSuccessful ? undefined : ((data as VantorHubErrorBody | null) ?? undefined);

/** Why a sign-in was refused: an `AccountError`. */
export const getSignInErrorCode = (result: APIResponse): string | undefined => {
  const [code] = Object.keys(bodyOf(result)?.errors ?? {});
  return code;
};

/**
 * From when another SMS code can be asked for, when a call was refused because it came too early: an empty text without
 * a time. Nothing when it was refused for another reason.
 */
export const getUnlockTime = (result: APIResponse): string | undefined => {
  const entry = Object.entries(bodyOf(result)?.errors ?? {}).find(([key]) => key.toLowerCase() === 'unlock_time');
  return entry && String(entry[1]?.[0] ?? '');
};

/** Whether the platform no longer accepts the visitor's session. */
export const isSessionDead = (result: APIResponse): boolean =>
  result.status === 401 && String(bodyOf(result)?.value?.[0]?.errorCode) === AccountError.NOT_SIGNED_IN;

/** Whether a change of the password was refused because the current one is wrong. */
export const isWrongPassword = (result: APIResponse): boolean =>
  !isSessionDead(result) && [result.status, bodyOf(result)?.status].includes(401);
