import axios from 'axios';

import { visitorCallsOf } from '@/features/userAuth/services/visitorCalls';
import type { ReadAnswer } from '@/services/runCall';
import { getAppId, getQUVAAPI, getQUVAAPIKey, getQUVAAPIService, getUserToken } from '@/services/serviceRegistry';

/** What every answer of the reservable-services back end is wrapped in. */
export interface QUVAEnvelope {
  /** Only the number 0 is a success. */
  error_code?: number;
  data?: unknown;
  error_message?: { non_field_errors?: string[] } | null;
}

/** The data of a refused call is kept as well; an accepted answer without a body is none, and has no status either. */
export const readEnvelope: ReadAnswer = ({ data: body, status }, isAccepted) => {
  if (!isAccepted) return { isSuccessful: false, status };
  const envelope = body as QUVAEnvelope | null | undefined;
  if (typeof envelope !== 'object' || envelope === null) return { isSuccessful: false };
  return { isSuccessful: envelope.error_code === 0, data: envelope.data, status };
};

/** Makes a call of the reservable-services back end, which books services and runs the car park. */
export const quvaCall = visitorCallsOf({
  http: axios.create(),
  getService: getQUVAAPIService,
  getBase: getQUVAAPI,
  getHeaders: ({ authorization_header: authorization }) => ({
    'x-api-key': getQUVAAPIKey(),
    'app-id': getAppId(),
    tokenUser: getUserToken(),
    ...(authorization && { Authorization: authorization }),
  }),
  read: readEnvelope,
});
