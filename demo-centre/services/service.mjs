/**
 * One back end.
 *
 * key         its key in the configuration's service table, and its place below /services/
 * calls       by endpoint key: {method?, path?, answer(centre, request), more?}; a path may hold {placeholders},
 *             `more` are further fields of the endpoint in the configuration
 * entry       further fields of its configuration entry
 * refuse      gives an answer to a request that it does not let in
 * createState what it remembers, kept in the centre under its key
 */
export const defineService = ({ key, calls, ...service }) => {
  const table = Object.entries(calls).map(([endpoint, { method, path = `/${endpoint}`, answer }]) => {
    const names = [...path.matchAll(/{(\w+)}/g)].map(([, name]) => name);
    const pattern = path
      .split(/{\w+}/)
      .map((text) => text.replace(/[.*+?^${}()|[\]\\]/g, '\\$&'))
      .join('([^/]*)');
    return { endpoint, method, names, pattern: new RegExp(`^${pattern}$`), answer };
  });
  return {
    key,
    ...service,
    endpoints: Object.fromEntries(
      Object.entries(calls).map(([endpoint, { path = `/${endpoint}`, more }]) => [endpoint, { url: path, ...more }]),
    ),
    /** The call at a place, with what stands for the placeholders. */
    find: (method, place) => {
      for (const call of table) {
        const match = (!call.method || call.method === method) && call.pattern.exec(place);
        if (match) {
          return { ...call, parameters: Object.fromEntries(call.names.map((name, index) => [name, match[index + 1]])) };
        }
      }
      return undefined;
    },
  };
};

/** Lets only requests with the back end's key in. */
export const requireKey = (header, key) => (_centre, request) =>
  request.headers[header] === key ? undefined : { status: 403, body: { error: 'Unknown key' } };
