import { keyValueStorage } from '@/platform/keyValueStorage';
import { secureEntry } from '@/store/storage/secureEntry';
import { inOrder } from '@/store/storage/storageQueue';

/**
 * The forms in which values are kept, and what a reader makes of them. A reader never fails: a missing key, a storage
 * that fails and a value that makes no sense all read as the missing value. Texts are made before an operation is
 * queued, so that what is written is the value as it was handed over.
 */

type ReadText = (key: string) => Promise<string | null>;

const readPlain: ReadText = (key) => inOrder(key, () => keyValueStorage.getItem(key));

const parseModel = <Value>(text: string | null): Value | null => {
  try {
    return text === null ? null : (JSON.parse(text) as Value | null);
  } catch {
    return null;
  }
};

export const _getString = (key: string, read = readPlain): Promise<string | null> => read(key).catch(() => null);

export const _getBoolean = async (key: string): Promise<boolean> => (await _getString(key)) === 'true';

export const _getNumber = async (key: string): Promise<number | null> => {
  const text = await _getString(key);
  return text === null ? null : Number(text);
};

export const _getModel = async <Value>(key: string, read = readPlain): Promise<Value | null> =>
  parseModel<Value>(await _getString(key, read));

export const storeText = (key: string, text: string): Promise<void> =>
  inOrder(key, () => keyValueStorage.setItem(key, text));

export const storeValue = (key: string, value: boolean | number): Promise<void> => storeText(key, String(value));

export const storeModel = async (key: string, value: object): Promise<void> => storeText(key, JSON.stringify(value));

export const removeValue = (key: string): Promise<void> => inOrder(key, () => keyValueStorage.removeItem(key));

/** For who cannot mend a failure: completes when the operation has ended, done or not. */
export const attempt = async (operation: Promise<unknown>): Promise<void> => {
  await operation.catch(() => undefined);
};

/** For writers whose callers neither wait nor learn of a failure. */
export const withoutWaiting = async (operation: Promise<void>): Promise<void> => void attempt(operation);

/**
 * Changes a record, list or map in one step, so that no change made meanwhile gets lost. `change` gets what is stored,
 * or null, and gives what is to be stored instead; null removes the key, and the same object leaves it as it is.
 * Completes when the step is done; a failed write leaves the former value and is not reported.
 */
export const updateModel = <Value extends object>(
  key: string,
  change: (current: Value | null) => Value | null,
): Promise<void> =>
  inOrder(key, async () => {
    const current = parseModel<Value>(await keyValueStorage.getItem(key).catch(() => null));
    const next = change(current);
    if (next === null) {
      await keyValueStorage.removeItem(key);
    } else if (next !== current) {
      await keyValueStorage.setItem(key, JSON.stringify(next));
    }
  }).catch(() => undefined);

/** Reads a secret; one that an earlier version left in the plain storage moves to the secure one. */
export const readSecret: ReadText = (key) =>
  inOrder(key, async () => {
    const secret = await secureEntry.read(key);
    if (secret !== null) {
      return secret;
    }
    const plainText = await keyValueStorage.getItem(key);
    if (plainText !== null && (await secureEntry.write(key, plainText).catch(() => false))) {
      await keyValueStorage.removeItem(key).catch(() => undefined);
    }
    return plainText;
  });

export const storeSecret = (key: string, text: string): Promise<void> =>
  inOrder(key, async () => {
    if (!(await secureEntry.write(key, text))) {
      throw new Error(`The secure storage did not take ${key}`);
    }
  });

export const removeSecret = (key: string): Promise<void> =>
  inOrder(key, async () => {
    try {
      const isRemoved = await secureEntry.remove(key);
      // Some platforms also answer false when there was nothing to remove.
      if (!isRemoved && (await secureEntry.read(key)) !== null) {
        throw new Error(`The secure storage did not let go of ${key}`);
      }
    } finally {
      await keyValueStorage.removeItem(key);
    }
  });
