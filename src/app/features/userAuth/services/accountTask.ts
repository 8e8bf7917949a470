import type { APIResponse } from '@/services/apiResponse';
import type { StoreTask } from '@/store/appStore';

import { VantorHubGenericErrorResponseMapper } from './accountErrors';
import { plazanetRequestHandler } from './plazanetRequestHandler';

const { makeRequest, processAPIResponse } = plazanetRequestHandler;

/**
 * Makes a task of a call to the user accounts: `accountTask(vantorHubPlazanetAPI.login, toSignIn)`. The platform's token
 * and the visitor's session are renewed on the way when they have run out.
 */
export const accountTask =
  <Arguments extends unknown[], Body, Model>(
    call: (...args: Arguments) => Promise<APIResponse<Body>>,
    mapSuccess: (body?: Body) => Model | undefined,
  ) =>
  (...args: Arguments): StoreTask<Promise<APIResponse<Model>>> =>
    makeRequest(async (upToDate) =>
      processAPIResponse(await call(...upToDate(args)), mapSuccess, VantorHubGenericErrorResponseMapper.mapDTOToModel),
    );
