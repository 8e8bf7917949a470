/*
 * Sends an SMS through a configured outside service and turns its answer into an outcome for the
 * app. The service, address, key and sender come from the service registry, and readSending judges
 * the answer by the code in its body as well as by the HTTP status.
 */
import axios from 'axios';

import { visitorCallsOf } from '@/features/userAuth/services/visitorCalls';
import type { APIResponse } from '@/services/apiResponse';
import type { ReadAnswer } from '@/services/runCall';
import { getAppId, getSMSProAPI, getSMSProAPIKey, getSMSProAPIService, getUserToken } from '@/services/serviceRegistry';
import { getText } from '@/services/useText';
import { appStore } from '@/store/appStore';

const SENT = 0;
const INVALID_PHONE = 999;

/** A whole number however it is sent; an answer that names no code is a good one. */
const readCode = (body: unknown): number =>
  typeof body === 'object' && body !== null
    ? Math.trunc(Number((body as { code?: unknown }).code)) || SENT
    : Number.NaN;

/**
 * A code of "0" or no code at all counts as sent, 998 does not. A refused call or a body that is
 * no object gives NaN, which equals nothing and so fails. Only 999 brings a message of its own.
 */
const readSending: ReadAnswer = ({ data }, isAccepted) => {
  const code = isAccepted ? readCode(data) : Number.NaN;
  if (code !== INVALID_PHONE) return { isSuccessful: code === SENT };
  const message = getText(appStore.getState(), 'store_car_location_send_sms_screen_phone_input_invalid_error');
  return { isSuccessful: false, message: message || undefined };
};

const call = visitorCallsOf({
  http: axios.create(),
  getService: getSMSProAPIService,
  getBase: getSMSProAPI,
  // A function, so that the key and the visitor's token can be read when a call is made, not when
  // the module loads.
  getHeaders: () => ({
    'accept-language': 'PT-pt',
    'x-api-key': getSMSProAPIKey(),
    'app-id': getAppId(),
    tokenUser: getUserToken(),
  }),
  read: readSending,
});

export const smsAPI = {
  sendSMS: call<[msisdn: string, message: string], never>({
    endpoint: 'send_sms',
    method: 'POST',
    body: (msisdn, message) => ({ message, msisdn, sender: getSMSProAPIService()?.sender }),
  }),
};

/** Sends an SMS to an international number, "+" first. The outcome's `message` is for the visitor. */
export const smsService = {
  sendSMS: (msisdn: string, message: string): Promise<APIResponse<never>> => smsAPI.sendSMS(msisdn, message),
};
