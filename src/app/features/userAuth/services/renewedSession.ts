interface Renewal {
  old: string;
  current: string;
}

let renewal: Renewal | undefined;

/**
 * Runs a call whose arguments hold a session that a newer one of the same visitor has replaced. What counts is the time
 * in which the request is put together, and that is over when the call gives its promise.
 */
export const withRenewedSession = <Result>(sessions: Renewal, call: () => Result): Result => {
  renewal = sessions;
  try {
    return call();
  } finally {
    renewal = undefined;
  }
};

/** A request's body with the session that counts now; any other token stays. */
export const renewSessionIn = (body: unknown): unknown => {
  if (!renewal || typeof body !== 'object' || body === null) return body;
  const { old, current } = renewal;
  return Object.fromEntries(Object.entries(body).map(([field, value]) => [field, value === old ? current : value]));
};
