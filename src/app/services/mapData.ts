import type { APIResponse } from './apiResponse';

/**
 * Turns the body of a successful answer into the app's own records. A result without a body and an unsuccessful one
 * stay as they are; a body that cannot be read, such as the page of a hotel's network, makes the call unsuccessful.
 */
export const mapData = async <Body extends object, Model>(
  call: Promise<APIResponse<Body>>,
  map: (body: Body) => Model,
): Promise<APIResponse<Model>> => {
  const result: APIResponse = await call;
  const { isSuccessful, data } = result;
  if (!isSuccessful || data === undefined || data === null || data === '') return result as APIResponse<never>;
  if (typeof data !== 'object') return { isSuccessful: false };
  try {
    return { ...result, data: map(data as Body) };
  } catch {
    return { isSuccessful: false };
  }
};
