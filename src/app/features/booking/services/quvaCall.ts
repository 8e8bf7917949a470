import axios from 'axios';

import { runUnseenFeatureTask } from '@/navigation/featureTasks';
import { callsOf, type ReadAnswer } from '@/services/runCall';
import { getAppId, getQUVAAPI, getQUVAAPIKey, getQUVAAPIService, getUserToken } from '@/services/serviceRegistry';
import { appStore } from '@/store/appStore';
import { UserSelectors } from '@/store/user/userSlice';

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

const http = axios.create();

let refusedToken: string | undefined;

/**
 * This back end cannot renew a visitor's session that has ended. A call to the user accounts does, so that the next try
 * works; once for each session, as it may be refused for another reason.
 */
http.interceptors.response.use((answer) => {
  const token = UserSelectors.auth(appStore.getState())?.token;
  if (answer.status === 401 && token && token !== refusedToken) {
    refusedToken = token;
    void appStore.dispatch(runUnseenFeatureTask('fetchUserData'));
  }
  return answer;
});

/** Makes a call of the reservable-services back end, which books services and runs the car park. */
export const quvaCall = callsOf({
  http,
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
