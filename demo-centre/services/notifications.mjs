/*
 * Takes reminders from the app and keeps each under a fresh id in the centre's state until it is
 * cancelled, and answers analytics hits with an empty 204.
 */
import { randomUUID } from 'node:crypto';

import { expectedKey } from '../secrets.mjs';
import { defineService } from './service.mjs';

const key = 'one_signal';
const appId = 'demo-push-app';

/** Push notifications that the app asks for: reminders, to be sent at a time. */
export const notifications = defineService({
  key,
  entry: { app_id: appId },
  createState: () => ({ planned: new Map() }),
  refuse: (_centre, { headers }) =>
    headers.authorization === `Basic ${expectedKey(key)}`
      ? undefined
      : { status: 403, body: { errors: ['Unknown key'] } },
  calls: {
    send_notification: {
      method: 'POST',
      path: '/notifications',
      answer: (centre, { body }) => {
        // A request without a body fails here too, so what gets stored names this app.
        if (body?.app_id !== appId) return { status: 400, body: { errors: ['Unknown app'] } };
        const id = randomUUID();
        // The whole body is kept as it came.
        centre[key].planned.set(id, body);
        return { body: { id } };
      },
    },
    cancel_notification: {
      method: 'DELETE',
      path: '/notifications/{id}',
      // Map.delete tells whether the id was there, so cancelling twice answers 404 the second
      // time.
      answer: (centre, { parameters: { id } }) =>
        centre[key].planned.delete(id) ? { body: { success: true } } : { status: 404, body: { errors: ['Not found'] } },
    },
  },
});

/** Analytics hits; the list of requests keeps them. */
export const analyticsHits = defineService({
  key: 'piwik',
  addressInConfiguration: true,
  entry: { site_id: '1' },
  calls: { track: { method: 'GET', path: '/track', answer: () => ({ status: 204 }) } },
});
