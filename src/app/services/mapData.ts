import type { APIResponse } from './apiResponse';

/**
 * Turns the body of a successful answer into the app's own records. A result without a body and an unsuccessful one
 * stay as they are; a body that cannot be read makes the call unsuccessful.
 */
export const mapData = async <Body, Model>(
  call: Promise<APIResponse<Body>>,
  map: (body: Body) => Model,
): Promise<APIResponse<Model>> => {
  const result = await call;
  const { isSuccessful, data } = result;
  if (!isSuccessful || data === undefined || data === null || data === '') return result as APIResponse<never>;
  try {
    return { ...result, data: map(data) };
  } catch {
    return { isSuccessful: false };
  }
};
