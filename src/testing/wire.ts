export interface WireRequest {
  method: string;
  url: string;
  /** Without the query. */
  path: string;
  query: Record<string, string>;
  /** Names in lower case. */
  headers: Record<string, string>;
  /** Parsed when it is JSON. */
  body: unknown;
}

export interface WireAnswer {
  status?: number;
  /** A text is sent as it stands, everything else as JSON. */
  body?: unknown;
  headers?: Record<string, string>;
  /** The connection breaks. */
  none?: boolean;
  /** Nothing comes until this settles. */
  after?: Promise<unknown>;
}

type Answerer = WireAnswer | ((request: WireRequest) => WireAnswer);

let answerers: { method: string; path: string | RegExp; answers: Answerer[] }[] = [];
let requests: WireRequest[] = [];

// As they are now: a test that loads all modules anew would otherwise mix two kinds of them.
const { Headers, Response, URL } = globalThis;

const parse = (text: string): unknown => {
  try {
    return JSON.parse(text);
  } catch {
    return text || undefined;
  }
};

const readRequest = async (input: Request | string | URL, options: RequestInit = {}): Promise<WireRequest> => {
  const isRequest = typeof input === 'object' && 'headers' in input;
  const url = new URL(isRequest ? input.url : String(input));
  const headers = new Headers(isRequest ? input.headers : options.headers);
  return {
    method: (isRequest ? input.method : (options.method ?? 'GET')).toUpperCase(),
    url: url.href,
    path: url.pathname,
    query: Object.fromEntries(url.searchParams),
    headers: Object.fromEntries([...headers.entries()].map(([name, value]) => [name.toLowerCase(), value])),
    body: parse(isRequest ? await input.text() : String(options.body ?? '')),
  };
};

const aborted = (signal?: AbortSignal | null) =>
  new Promise<never>((_resolve, reject) => {
    const abort = () => reject(Object.assign(new Error('Aborted'), { name: 'AbortError' }));
    if (signal?.aborted) abort();
    signal?.addEventListener('abort', abort);
  });

const answerRequest = async (input: Request | string | URL, options?: RequestInit): Promise<Response> => {
  const signal = options?.signal ?? (typeof input === 'object' && 'signal' in input ? input.signal : undefined);
  const request = await readRequest(input, options);
  requests.push(request);
  const found = answerers.find(
    ({ method, path }) =>
      method === request.method && (typeof path === 'string' ? path === request.path : path.test(request.path)),
  );
  const answerer = found && (found.answers.length > 1 ? found.answers.shift() : found.answers[0]);
  const answer = typeof answerer === 'function' ? answerer(request) : answerer;
  if (answer?.after) await Promise.race([answer.after, aborted(signal)]);
  if (!answer || answer.none) throw new TypeError('Network request failed');

  const { status = 200, body, headers } = answer;
  const text = body === undefined ? null : typeof body === 'string' ? body : JSON.stringify(body);
  return new Response(text, { status, headers: { 'Content-Type': 'application/json', ...headers } });
};

/**
 * The network of a test: every request of the app ends here, whichever client sends it. What no answer is given for
 * breaks off like a request without network.
 *
 *   wire.on('POST', '/users/login', { status: 401 }, { body: { id: '7' } }); // one after the other, the last one stays
 *   expect(wire.requests('/users/login')).toHaveLength(2);
 */
export const wire = {
  on: (method: string, path: string | RegExp, ...answers: Answerer[]) => {
    answerers = [{ method, path, answers }, ...answerers];
  },
  requests: (path?: string | RegExp) =>
    requests.filter((request) => !path || (typeof path === 'string' ? path === request.path : path.test(request.path))),
  reset: () => {
    answerers = [];
    requests = [];
  },
  /** Needed again only after a test has loaded all modules anew. */
  install: () =>
    Object.defineProperty(globalThis, 'fetch', { value: answerRequest, configurable: true, writable: true }),
};

wire.install();
beforeEach(wire.reset);
