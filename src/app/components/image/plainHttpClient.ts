import axios, { type AxiosRequestConfig } from 'axios';

import { genericAPIErrorResponse, type APIResponse } from '@/services/apiResponse';

/** Fetches any address, without the base addresses, keys and tokens of the app's own back ends. */
const http = axios.create();

export const plainHttpClient = {
  get: async <Data = unknown>(request: AxiosRequestConfig): Promise<APIResponse<Data>> => {
    try {
      const { data } = await http.request<Data>({ method: 'GET', timeout: 30000, ...request });
      return { isSuccessful: true, data };
    } catch {
      return genericAPIErrorResponse();
    }
  },
};

export const getSVGData = (url: string): Promise<APIResponse<string>> =>
  plainHttpClient.get<string>({ url, responseType: 'text' });
