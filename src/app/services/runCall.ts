import type { AxiosInstance, AxiosResponse, Method } from 'axios';

import { reportMissing } from '@/platform/reportFailure';
import type { ServiceConfig } from '@/store/config/remoteConfiguration';

import { type APIResponse, genericAPIErrorResponse } from './apiResponse';
import { requireSecrets } from './secretsDocument';
import { getUrl } from './serviceRegistry';
import type { PlaceholderValues } from './texts';

/** Makes the service result of an answer, whatever its status. `isAccepted`: the status is one that the row accepts. */
export type ReadAnswer = (answer: AxiosResponse, isAccepted: boolean) => APIResponse<unknown>;

/** Keeps the body of an accepted answer only. */
export const readBody: ReadAnswer = ({ data }, isAccepted) =>
  isAccepted ? { isSuccessful: true, data } : { isSuccessful: false };

/** Keeps body and status also of refused calls, for clients whose callers read error bodies. */
export const readBodyAndStatus: ReadAnswer = ({ data, status }, isAccepted) => ({
  isSuccessful: isAccepted,
  data,
  status,
});

type Headers = Record<string, string | undefined>;

/** A family of calls that share an HTTP instance, an address and headers. All getters are asked anew at each call. */
export interface BackEnd {
  http: AxiosInstance;
  getService: () => ServiceConfig | undefined;
  /** Left out where the service entry itself holds the address. */
  getBase?: () => string | undefined;
  getHeaders?: (service: ServiceConfig) => Headers;
  /** `readBody` when left out. */
  read?: ReadAnswer;
}

/** One call of a client, told by what differs from the others. */
export interface CallRow<Arguments extends unknown[]> {
  /** Key of the service entry's endpoints. */
  endpoint: string;
  method: Method;
  /** Values of the path's placeholders. */
  path?: (...args: Arguments) => PlaceholderValues;
  query?: (...args: Arguments) => object | URLSearchParams;
  /** A plain record travels as JSON, URLSearchParams and FormData as forms. Absent fields are left out. */
  body?: (...args: Arguments) => unknown;
  headers?: (...args: Arguments) => Headers;
  /** Statuses that count as success; all from 200 to 299 when left out. */
  success?: readonly number[];
  read?: ReadAnswer;
}

const isAccepted = (status: number, success?: readonly number[]) =>
  success ? success.includes(status) : status >= 200 && status < 300;

const failWithoutAddress = (endpoint: string) => {
  reportMissing(`the address of the call "${endpoint}"`);
  return genericAPIErrorResponse();
};

/** Sends the call of a row. Every outcome is a result: a missing address, a time-out or no network too. */
export const runCall = async <Data, Arguments extends unknown[]>(
  backEnd: BackEnd,
  row: CallRow<Arguments>,
  ...args: Arguments
): Promise<APIResponse<Data>> => {
  try {
    const service = backEnd.getService();
    const path = service?.endpoints?.[row.endpoint]?.url;
    if (!service || path === undefined) return await failWithoutAddress(row.endpoint);
    if (backEnd.getBase && !backEnd.getBase()) await requireSecrets();
    const base = backEnd.getBase ? backEnd.getBase() : service.base_url;
    // Half an address would ask the page's own server in the browser.
    if (!base) return await failWithoutAddress(row.endpoint);

    const answer = await backEnd.http.request({
      url: getUrl(base, path, row.path?.(...args)),
      method: row.method,
      params: row.query?.(...args),
      data: row.body?.(...args),
      headers: { ...backEnd.getHeaders?.(service), ...row.headers?.(...args) },
      timeout: service.timeout,
      validateStatus: () => true,
      // No back end takes part in it, and looking for its cookie would hold back each request in the browser.
      xsrfCookieName: '',
    });
    const read = row.read ?? backEnd.read ?? readBody;
    return read(answer, isAccepted(answer.status, row.success)) as APIResponse<Data>;
  } catch {
    return genericAPIErrorResponse();
  }
};

/**
 * Binds rows to their back end, so that a client reads as a table:
 * `const call = callsOf(backEnd); export const api = { login: call<[email: string], LoginDTO>({ endpoint: 'login', ... }) }`.
 */
export const callsOf =
  (backEnd: BackEnd) =>
  <Arguments extends unknown[] = [], Data = unknown>(row: CallRow<Arguments>) =>
  (...args: Arguments): Promise<APIResponse<Data>> =>
    runCall<Data, Arguments>(backEnd, row, ...args);
