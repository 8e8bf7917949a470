import { mailbox } from './mailbox.mjs';

const done = { status: 204 };
const wrong = (error) => ({ status: 400, body: { error } });

const isRecord = (value) => value !== null && typeof value === 'object' && !Array.isArray(value);

const keepPatch = (patches, body) => {
  if (!isRecord(body)) return wrong('Give a JSON merge patch.');
  patches.push(body);
  return done;
};

/** Calls for tests and for trying failures by hand. */
const calls = {
  /** The requests so far, in order. */
  'GET requests': (centre) => ({ body: centre.requests }),
  'DELETE requests': (centre) => {
    centre.requests = [];
    return done;
  },
  /** The next answers of one call of a service, or of all its calls where no endpoint is named. */
  'POST answers': (centre, { body }) => {
    const { service, endpoint, answers, stay = false } = body ?? {};
    if (typeof service !== 'string' || !Array.isArray(answers) || !answers.length || !answers.every(isRecord)) {
      return wrong('Give a service and a list of answers.');
    }
    centre.answers.push({ service, endpoint, answers: [...answers], stay });
    return done;
  },
  /** Tokens given so far are refused from now on. */
  'POST expire': (centre, { body }) => {
    const { platform, deals, visitor } = body ?? {};
    if (platform) centre.vantor_hub_plazanet_auth.tokens.clear();
    if (deals) centre.vantor_hub_auth.tokens.clear();
    if (visitor) centre.vantor_hub_plazanet.sessions.clear();
    return done;
  },
  /** Mails and SMS that the centre "sent"; a browser shows them as a mailbox. */
  'GET messages': ({ messages }, { headers }) =>
    headers.accept?.includes('text/html') ? mailbox(messages) : { body: messages },
  /** Sets the centre's time, which then runs on. */
  'PUT clock': (centre, { body }) => {
    const time = Date.parse(body?.now);
    if (Number.isNaN(time)) return wrong('Give the time as "now".');
    centre.clockOffset = time - Date.now();
    return done;
  },
  'PATCH configuration': (centre, { body }) => keepPatch(centre.configurationPatches, body),
  'PATCH secrets': (centre, { body }) => keepPatch(centre.secretsPatches, body),
  /** Everything as at the start. */
  'POST reset': (centre) => {
    centre.reset();
    return done;
  },
};

export const control = (centre, request) => {
  const name = `${request.method} ${request.segments.slice(1).join('/')}`;
  if (Object.hasOwn(calls, name)) return calls[name](centre, request);
  return { status: 404, body: { error: `No such call; there are: ${Object.keys(calls).join(', ')}.` } };
};
