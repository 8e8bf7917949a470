import { demoCentre } from '@/platform/demoCentre';
import type { Push } from './push';

export type { Push };

/** Settles once the demo centre has given this device an id; tags and logins wait for it, as the vendor's do. */
let device: Promise<string | null> = Promise.resolve(null);

export const push: Push = {
  initialize: async (appId) => {
    device = demoCentre
      .post<{ id?: string }>('push/devices', { app_id: appId })
      .then(({ id }) => id ?? null)
      .catch(() => null);
  },
  requestPermission: async () => true,
  getDeviceId: () => device,
  addTag: async (key, value) => {
    await demoCentre.post('push/tags', { device_id: await device, key, value });
  },
  login: async (externalId) => {
    await demoCentre.post('push/login', { device_id: await device, external_id: externalId });
  },
};
