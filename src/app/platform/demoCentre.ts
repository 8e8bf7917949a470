import { Platform } from 'react-native';

import { buildValues } from '@/platform/buildValues';
import { fetchInTime } from '@/platform/fetchInTime';

/** Whether the demo centre plays the outside services: always in the browser, on a phone when its build says so. */
export const playsOutsideServices = () => Platform.OS === 'web' || buildValues?.OUTSIDE_SERVICES === 'demo';

/** The browser asks the address that it got the app from, unless the build names another one. */
const address = () => {
  const own = Platform.OS === 'web' && typeof window !== 'undefined' ? window.location?.origin : undefined;
  return own || buildValues?.DEMO_CENTRE_URL || '';
};

const read = async <Answer>(response: Response): Promise<Answer> => {
  if (!response.ok) throw new Error(`The demo centre answered ${response.status}`);
  return (await response.json()) as Answer;
};

export const demoCentre = {
  getAddress: address,
  get: <Answer>(path: string, headers?: Record<string, string>) =>
    fetchInTime(`${address()}/outside/${path}`, { headers }, read<Answer>),
  post: <Answer>(path: string, body: object) =>
    fetchInTime(
      `${address()}/outside/${path}`,
      { method: 'POST', headers: { 'Content-Type': 'application/json' }, body: JSON.stringify(body) },
      read<Answer>,
    ),
};
