import axios from 'axios';

import { push } from '@/platform/push';
import type { APIResponse } from './apiResponse';
import { genericAPIErrorResponse } from './apiResponse';
import { callsOf } from './runCall';
import { getOneSignalAPI, getOneSignalAPIKey, getOneSignalAPIService } from './serviceRegistry';

interface SendNotificationDTO {
  id?: string;
}

export interface ScheduledNotification {
  notificationId?: string;
}

export const mapSendNotificationResponse = (data?: SendNotificationDTO): ScheduledNotification => ({
  notificationId: data?.id,
});

const http = axios.create();
http.interceptors.request.use((request) => {
  request.headers.set('Authorization', `Basic ${getOneSignalAPIKey()}`);
  return request;
});

const call = callsOf({ http, getService: getOneSignalAPIService, getBase: getOneSignalAPI });

export const oneSignalRestAPI = {
  sendNotification: call<[title: string, message: string, deviceId: string, sendTime: string], SendNotificationDTO>({
    endpoint: 'send_notification',
    method: 'POST',
    body: (title, message, deviceId, sendTime) => ({
      app_id: getOneSignalAPIService()?.app_id,
      include_aliases: { onesignal_id: [deviceId] },
      headings: { en: title },
      contents: { en: message },
      send_after: sendTime,
      target_channel: 'push',
    }),
  }),
  cancelNotification: call<[notificationId: string]>({
    endpoint: 'cancel_notification',
    method: 'DELETE',
    path: (id) => ({ id }),
    query: () => ({ app_id: getOneSignalAPIService()?.app_id }),
  }),
};

/** A push that is tapped opens its link as any other: the phone hands it to the app, and it goes the way of deep links. */
export const oneSignalService = {
  /** Fails without a push entry in the configuration. What the visitor answers is not waited for. */
  initializeOneSignal: () => {
    const appId = getOneSignalAPIService()!.app_id!;
    void push
      .initialize(appId)
      .then(() => push.requestPermission(true))
      .catch(() => undefined);
  },

  /** Sends a push to this very device at a later time (ISO date-time in UTC). */
  sendNotification: async (
    title: string,
    message: string,
    sendTime: string,
  ): Promise<APIResponse<ScheduledNotification>> => {
    try {
      const deviceId = await push.getDeviceId();
      if (!deviceId) return await genericAPIErrorResponse();
      const { isSuccessful, data } = await oneSignalRestAPI.sendNotification(title, message, deviceId, sendTime);
      return isSuccessful ? { isSuccessful, data: mapSendNotificationResponse(data) } : await genericAPIErrorResponse();
    } catch {
      return genericAPIErrorResponse();
    }
  },

  cancelNotification: async (notificationId: string): Promise<APIResponse> => {
    const { isSuccessful } = await oneSignalRestAPI.cancelNotification(notificationId);
    return { isSuccessful };
  },
};

/** What this device's visitor did last, and when, for the centre's campaigns. */
export type PushTag = 'login' | 'register' | 'dealrewards';

/** Marks the device with the current time in whole seconds. Nobody waits for it, and no failure matters. */
export const addPushTag = (tag: PushTag): void => {
  void push.addTag(tag, String(Math.floor(Date.now() / 1000))).catch(() => undefined);
};

/** Tells the push service whose device this is. */
export const loginPush = (userId?: string | number | null): void => {
  // Phones take a text only.
  void push.login(String(userId ?? '')).catch(() => undefined);
};
