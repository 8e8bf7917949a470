/**
 * Carries out what is asked of a key one after another, in the order in which it was asked for. A read so sees every
 * write before it, also those whose caller did not wait, and a change of a stored value cannot lose another. Keys do not
 * wait for each other: a slow keychain holds up nothing else.
 */
const lastOperations = new Map<string, Promise<unknown>>();

export const inOrder = <Result>(key: string, operation: () => Promise<Result>): Promise<Result> => {
  const result = (lastOperations.get(key) ?? Promise.resolve()).then(operation);
  lastOperations.set(
    key,
    result.catch(() => undefined),
  );
  return result;
};
