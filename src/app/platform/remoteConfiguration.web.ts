/*
 * Serves one remote parameter from the demo centre in two steps: a fetch puts the answer aside,
 * and activating makes it the one that reads return. Callers therefore have to fetch, then
 * activate, then read. Each answer also goes to storage, and a later fetch that fails falls back
 * on that copy.
 */
import { demoCentre } from '@/platform/demoCentre';
import { keyValueStorage } from '@/platform/keyValueStorage';
import type { RemoteConfiguration } from './remoteConfiguration';

export type { RemoteConfiguration };

const copyKey = 'REMOTE_CONFIGURATION_COPY';
const copyLife = 12 * 60 * 60 * 1000;

interface Copy {
  parameter: string;
  value: string;
  time: number;
}

let fetched: Copy | undefined;
let active: Copy | undefined;

/**
 * A copy serves only the parameter it was fetched for and only under 12 hours: one of 11 hours
 * counts, one of exactly 12 does not. A negative age, after the clock was set back, rules it out
 * too.
 */
const storedCopy = async (parameter: string): Promise<Copy | undefined> => {
  try {
    const copy = JSON.parse((await keyValueStorage.getItem(copyKey)) ?? 'null') as Copy | null;
    const age = Date.now() - (copy?.time ?? 0);
    return copy?.parameter === parameter && age >= 0 && age < copyLife ? copy : undefined;
  } catch {
    return undefined;
  }
};

export const remoteConfiguration: RemoteConfiguration = {
  fetch: async (parameter) => {
    try {
      const { value } = await demoCentre.get<{ value?: string }>(
        `remote-configuration/${encodeURIComponent(parameter)}`,
      );
      fetched = { parameter, value: value ?? '', time: Date.now() };
      // The app starts from what it holds; the copy is for a later start without network.
      void keyValueStorage.setItem(copyKey, JSON.stringify(fetched)).catch(() => undefined);
    } catch (error) {
      fetched = await storedCopy(parameter);
      if (!fetched) throw error;
    }
  },
  activate: async () => {
    active = fetched;
  },
  getString: async (parameter) => (active?.parameter === parameter ? active.value : ''),
};
