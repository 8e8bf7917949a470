import axios from 'axios';

import { visitorCallsOf } from '@/features/userAuth/services/visitorCalls';
import type { ReadAnswer } from '@/services/runCall';
import {
  getAppId,
  getAutomatedLocksAPI,
  getAutomatedLocksAPIKey,
  getAutomatedLocksAPIService,
  getUserToken,
} from '@/services/serviceRegistry';

/** What every answer of the locks' back end is wrapped in; only the code 0 is a success. */
export interface LockEnvelope<Data = unknown> {
  error_code?: number;
  data?: Data | null;
}

const isEnvelope = (body: unknown): body is LockEnvelope => typeof body === 'object' && body !== null;

/** An accepted answer that cannot be read is none, and has no status either. */
const readEnvelope: ReadAnswer = ({ data: body, status }, isAccepted) => {
  if (!isAccepted) return { isSuccessful: false, status };
  return isEnvelope(body) ? { isSuccessful: body.error_code === 0, data: body.data, status } : { isSuccessful: false };
};

/** The state of a lock is told by the whole answer, also by a refusal. */
const readWhole: ReadAnswer = ({ data: body }, isAccepted) =>
  isAccepted && isEnvelope(body) ? { isSuccessful: true, data: body } : { isSuccessful: false };

const call = visitorCallsOf({
  http: axios.create(),
  getService: getAutomatedLocksAPIService,
  getBase: getAutomatedLocksAPI,
  getHeaders: () => ({ 'x-api-key': getAutomatedLocksAPIKey(), 'app-id': getAppId(), tokenUser: getUserToken() }),
  read: readEnvelope,
});

const ofLock = (lockId: string) => ({ lock_id: lockId });

/** The locks that the pushchairs stand in. */
export const automatedLocksAPI = {
  decodeQRCode: call<[qrcode: string], { tag?: string }>({
    endpoint: 'decode_qr_code',
    method: 'GET',
    query: (qrcode) => ({ qrcode }),
  }),
  requestUnlock: call<[lockId: string, phone: string], { pin?: string }>({
    endpoint: 'request_unlock',
    method: 'POST',
    path: ofLock,
    headers: () => ({ 'accept-language': 'PT-pt' }),
    body: (_lockId, phone) => ({ phone }),
  }),
  checkPin: call<[lockId: string, phone: string, pin: string]>({
    endpoint: 'check_pin',
    method: 'POST',
    path: ofLock,
    body: (_lockId, phone, pin) => ({ phone, pin }),
  }),
  confirmPin: call<[lockId: string, phone: string, pin: string], { trip_id: string }>({
    endpoint: 'confirm_pin',
    method: 'POST',
    path: ofLock,
    body: (_lockId, phone, pin) => ({ phone, pin }),
  }),
  getState: call<[lockId: string, tripId: string], LockEnvelope<{ state?: string }>>({
    endpoint: 'get_state',
    method: 'GET',
    path: (lockId, tripId) => ({ lock_id: lockId, trip_id: tripId }),
    read: readWhole,
  }),
};
