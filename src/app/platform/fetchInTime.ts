const longestWait = 10000;

/** Start-up waits for these answers behind the splash screen, so a server that stays silent counts as unreachable. */
export const fetchInTime = async (address: string, options: RequestInit): Promise<Response> => {
  const abort = new AbortController();
  const timer = setTimeout(() => abort.abort(), longestWait);
  try {
    return await fetch(address, { ...options, signal: abort.signal });
  } finally {
    clearTimeout(timer);
  }
};
