/*
 * Builds one centre held in memory and the function that answers HTTP requests for it. The first
 * segment of the address picks a room; calls to back ends and outside services go through
 * answerCall, which writes them down and lets answers prepared by a test step in before the real
 * ones. The rooms work on one shared centre object, which the control calls change and reset fills
 * anew.
 */
import path from 'node:path';
import { fileURLToPath } from 'node:url';

import { cardGateway } from './cardGateway.mjs';
import { readConfiguration } from './configuration.mjs';
import { control } from './control.mjs';
import { outside } from './outside.mjs';
import { playedCentre } from './playedCentre.mjs';
import { readRequest } from './request.mjs';
import { secretsDocument } from './secrets.mjs';
import { services } from './services/services.mjs';
import { site } from './site.mjs';

const folder = path.dirname(fileURLToPath(import.meta.url));
/**
 * Above this count the oldest record goes for each new one, so a long run does not fill the
 * memory.
 */
const mostRequests = 5000;

/** Applies a JSON merge patch: records are merged, null removes, all else replaces. */
const mergePatch = (target, patch) => {
  // An array, a plain value or null replaces the target whole; only records are merged. {a: 1, b:
  // {c: 2}} patched with {a: null, b: {d: 3}} gives {b: {c: 2, d: 3}}.
  if (patch === null || typeof patch !== 'object' || Array.isArray(patch)) return patch;
  // The target is copied, not changed, so the same patches can be laid over a document again and
  // again.
  const merged = target && typeof target === 'object' && !Array.isArray(target) ? { ...target } : {};
  for (const [key, value] of Object.entries(patch)) {
    if (value === null) delete merged[key];
    else merged[key] = mergePatch(merged[key], value);
  }
  return merged;
};

const pause = (time) => new Promise((resolve) => setTimeout(resolve, time));

/**
 * A string goes out as plain text, a missing body as an empty reply without a content type,
 * anything else as JSON. Given headers come last and so replace these defaults.
 */
const send = (response, { status = 200, body, headers }) => {
  const text = typeof body === 'string' ? body : body === undefined ? '' : JSON.stringify(body);
  response.writeHead(status, {
    ...(text && {
      'content-type': typeof body === 'string' ? 'text/plain; charset=utf-8' : 'application/json; charset=utf-8',
    }),
    'cache-control': 'no-store',
    ...headers,
  });
  response.end(text);
};

/**
 * An answer with a file function writes the response itself; its status and body are not looked at
 * here.
 */
const reply = (response, given) => (given.file ? given.file(response) : send(response, given));

/** A phone and a page from another port may ask as well, but not for what the control calls know. */
const openToAll = (request, response) => {
  response.setHeader('access-control-allow-origin', '*');
  response.setHeader('access-control-allow-methods', 'GET, POST, PUT, PATCH, DELETE, OPTIONS');
  // The asked names are echoed because "*" does not cover the authorization header in browsers.
  response.setHeader('access-control-allow-headers', request.headers['access-control-request-headers'] ?? '*');
  response.setHeader('access-control-max-age', '600');
};

/** One living centre: what its back ends remember, and the answers to everything that is asked of it. */
export const createCentre = ({ onMessage }) => {
  const centre = {
    storage: path.join(folder, 'storage'),
    // An offset rather than a fixed time: a clock that was set runs on with the real one.
    now: () => new Date(Date.now() + centre.clockOffset),
    /** "Sends" a mail or an SMS; a link into the app is also given as an address of the browser build. */
    sendMessage: ({ link, ...message }, origin) => {
      const sent = {
        time: centre.now().toISOString(),
        ...message,
        ...(link && { link, address: `${origin}/#${link}` }),
      };
      centre.messages.push(sent);
      onMessage(sent);
    },
    // Patches apply in the order they came, over a document built anew, so a later one wins and
    // emptying the list undoes them all.
    configuration: (origin) =>
      centre.configurationPatches.reduce(mergePatch, readConfiguration(playedCentre.configuration, origin)),
    secrets: (origin) => centre.secretsPatches.reduce(mergePatch, secretsDocument(origin)),
    /** Everything as at the start. */
    reset: () => {
      centre.requests = [];
      centre.answers = [];
      centre.messages = [];
      centre.configurationPatches = [];
      centre.secretsPatches = [];
      centre.clockOffset = 0;
      // The clock is back at zero by now, since createState gets the centre and can ask it for the
      // time.
      for (const service of services) centre[service.key] = service.createState?.(centre) ?? {};
      centre.outside = outside.createState();
    },
  };
  centre.reset();

  /** The next answer that a test has put in for this call. */
  const takePreparedAnswer = ({ service, endpoint }) => {
    // An entry without an endpoint fits each call of its service. The earliest fitting entry wins,
    // even over a later one that names the endpoint.
    const index = centre.answers.findIndex(
      (entry) => entry.service === service && (entry.endpoint === undefined || entry.endpoint === endpoint),
    );
    if (index < 0) return undefined;
    const entry = centre.answers[index];
    const answer = entry.answers[0];
    // Answers are used up from the front. Of [500, 201] the second call takes 201 and removes the
    // entry; with stay, 201 is given from then on.
    if (entry.answers.length > 1) entry.answers.shift();
    else if (!entry.stay) centre.answers.splice(index, 1);
    return answer;
  };

  /** Answers a call of a back end or of an outside service, and writes it down. */
  const answerCall = async (request, response, call, answer) => {
    const record = {
      time: centre.now().toISOString(),
      service: call.service,
      endpoint: call.endpoint,
      method: request.method,
      path: request.path,
      query: request.query,
      headers: request.headers,
      body: request.body,
      status: 0,
    };
    // Written down before it is answered, so a dropped call is listed too, with status 0.
    centre.requests.push(record);
    if (centre.requests.length > mostRequests) centre.requests.shift();

    const prepared = takePreparedAnswer(call);
    // Carried out before the delay, so its effects can be seen while the answer is still waiting.
    const done = prepared?.done ? await answer() : undefined;
    if (prepared?.delay) await pause(prepared.delay);
    if (prepared?.none) {
      response.destroy();
      return;
    }
    const isWhole = prepared && (prepared.status !== undefined || prepared.body !== undefined);
    // A prepared status or body replaces the real answer. Otherwise the result from above is used,
    // so that a call marked as done does not run twice.
    const given = isWhole ? { status: prepared.status, body: prepared.body } : (done ?? (await answer()));
    record.status = given.status ?? 200;
    reply(response, given);
  };

  const rooms = {
    control: async (request, response) => send(response, await control(centre, request)),
    site: (request, response) => reply(response, site(request, centre)),
    gateway: (request, response) => send(response, cardGateway(centre, request)),
    outside: (request, response) => {
      const call = outside.find(request);
      return answerCall(request, response, call, () => call.answer(centre, request));
    },
    services: (request, response) => {
      const [, key = '', ...rest] = request.segments;
      const service = services.find((one) => one.key === key);
      const call = service?.find(request.method, `/${rest.join('/')}`);
      // Unknown back ends and endpoints come through here as well, so their 404s are also written
      // down. A refusal goes before the call's own answer.
      return answerCall(request, response, { service: key, endpoint: call?.endpoint }, () => {
        if (!service) return { status: 404, body: { error: `There is no back end "${key}".` } };
        if (!call) return { status: 404, body: { error: `"${key}" has no ${request.method} /${rest.join('/')}.` } };
        return (
          service.refuse?.(centre, request, call) ?? call.answer(centre, { ...request, parameters: call.parameters })
        );
      });
    },
  };

  return {
    /** Whether the request was for the centre; the app itself is served elsewhere. */
    answer: async (incoming, response) => {
      const room = incoming.url.split(/[/?]/)[1];
      // Only own keys count, so an address such as /constructor finds no room. With false the
      // response is untouched and the caller can still answer.
      if (!Object.hasOwn(rooms, room)) return false;
      if (room !== 'control') openToAll(incoming, response);
      // A browser's preflight ends here, unrecorded; for control it carries no permission to ask
      // from elsewhere.
      if (incoming.method === 'OPTIONS') {
        response.writeHead(204).end();
        return true;
      }
      const request = await readRequest(incoming);
      if (request.error) send(response, { status: 400, body: { error: request.error } });
      else await rooms[room](request, response);
      return true;
    },
  };
};
