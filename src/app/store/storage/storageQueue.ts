/**
 * Carries the device's storage operations out one after another, in the order in which they were asked for. A read so
 * sees every write before it, also those whose caller did not wait, and a change of a stored value cannot lose another.
 */
let lastOperation: Promise<unknown> = Promise.resolve();

export const inOrder = <Result>(operation: () => Promise<Result>): Promise<Result> => {
  const result = lastOperation.then(operation);
  lastOperation = result.catch(() => undefined);
  return result;
};
