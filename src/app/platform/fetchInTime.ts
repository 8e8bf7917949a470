/** Milliseconds that start-up waits for one answer. */
export const longestWait = 10000;

/**
 * Start-up waits for these answers behind the splash screen, so a server that stays silent counts as unreachable, also
 * one that breaks off within its answer: `read` belongs to the wait.
 */
export const fetchInTime = async <Answer>(
  address: string,
  options: RequestInit,
  read: (response: Response) => Promise<Answer>,
): Promise<Answer> => {
  const abort = new AbortController();
  const timer = setTimeout(() => abort.abort(), longestWait);
  try {
    return await read(await fetch(address, { ...options, signal: abort.signal }));
  } finally {
    clearTimeout(timer);
  }
};
