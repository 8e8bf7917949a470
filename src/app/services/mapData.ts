import { reportFailure } from '@/platform/reportFailure';

import type { APIResponse } from './apiResponse';

/**
 * Turns the body of a successful answer into the app's own records. An answer without a body has no data, an
 * unsuccessful one stays as it is; a body that cannot be read, such as the page of a hotel's network, makes the call
 * unsuccessful.
 */
export const mapData = async <Body extends object, Model>(
  call: Promise<APIResponse<Body>>,
  map: (body: Body) => Model,
): Promise<APIResponse<Model>> => {
  const result: APIResponse = await call;
  const { isSuccessful, data } = result;
  if (!isSuccessful) return result as APIResponse<never>;
  if (data === undefined || data === null || data === '') return { ...result, data: undefined };
  try {
    if (typeof data !== 'object') throw new TypeError('The answer is no record.');
    return { ...result, data: map(data as Body) };
  } catch (error) {
    reportFailure('Reading an answer', error);
    return { isSuccessful: false };
  }
};
