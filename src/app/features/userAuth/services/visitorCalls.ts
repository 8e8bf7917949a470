import type { APIResponse } from '@/services/apiResponse';
import { type BackEnd, type CallRow, type ReadAnswer, readBody, runCall } from '@/services/runCall';
import { isSameId } from '@/services/texts';
import { appStore } from '@/store/appStore';
import type { UserAuth } from '@/store/user/userRecords';
import { UserSelectors } from '@/store/user/userSlice';

import { userService } from './userService';

const getSession = () => UserSelectors.auth(appStore.getState());

let renewal: Promise<unknown> | undefined;

/** Only a call to the user accounts renews a session that has ended. Calls that meet share it. */
const askAccount = async (token: string): Promise<void> => {
  renewal ??= appStore.dispatch(userService.fetchUser(token)).finally(() => {
    renewal = undefined;
  });
  await renewal;
};

/** Whether the visitor of a refused session has a new one; a guest and another visitor have not. */
const isRenewed = async ({ id, token = '' }: UserAuth): Promise<boolean> => {
  // Another call may have seen to it while this one was on its way.
  if (getSession()?.token === token) await askAccount(token);
  const now = getSession();
  return Boolean(now?.token) && now?.token !== token && isSameId(now?.id, id);
};

/**
 * `callsOf` for back ends that know a visitor by the session of their account but cannot renew it. A call that is refused
 * for its session has done nothing, a payment neither: it waits for the new session and is made once more.
 */
export const visitorCallsOf =
  (backEnd: BackEnd) =>
  <Arguments extends unknown[] = [], Data = unknown>(row: CallRow<Arguments>) =>
  async (...args: Arguments): Promise<APIResponse<Data>> => {
    const session = getSession();
    let isRefused = false;
    const read: ReadAnswer = (answer, isAccepted) => {
      isRefused = answer.status === 401;
      return (row.read ?? backEnd.read ?? readBody)(answer, isAccepted);
    };
    const call = () => runCall<Data, Arguments>(backEnd, { ...row, read }, ...args);
    const answer = await call();
    return isRefused && session?.token && (await isRenewed(session)) ? call() : answer;
  };
