import { barrierPage } from './barrierPage.mjs';
import { bookingsPage } from './bookingsPage.mjs';
import { codesPage } from './codesPage.mjs';
import { pillars } from './data/content.mjs';
import { mailbox } from './mailbox.mjs';
import { outside } from './outside.mjs';
import { playedCentre } from './playedCentre.mjs';
import { tillPage } from './tillPage.mjs';
import { strollerStations } from './services/automatedLocks.mjs';
import { till } from './services/till.mjs';
import { bookingDesk } from './services/quva/bookings.mjs';
import { barrier } from './services/quva/parking.mjs';
import { receiptDesk } from './services/receipts.mjs';
import { services } from './services/services.mjs';

const done = { status: 204 };
const wrong = (error) => ({ status: 400, body: { error } });

const isRecord = (value) => value !== null && typeof value === 'object' && !Array.isArray(value);

/** Endpoints by service, those of the outside services too. */
const endpointsOf = new Map(services.map(({ key, endpoints }) => [key, Object.keys(endpoints)]));
for (const { service, endpoint } of outside.calls) {
  endpointsOf.set(service, [...(endpointsOf.get(service) ?? []), endpoint]);
}

const isStatus = (status) => Number.isInteger(status) && status >= 200 && status < 600;

/** What is wrong with prepared answers, or nothing. */
const findFault = ({ service, endpoint, answers }) => {
  const endpoints = endpointsOf.get(service);
  if (!endpoints) return `There is no service "${service}"; there are: ${[...endpointsOf.keys()].join(', ')}.`;
  if (endpoint !== undefined && !endpoints.includes(endpoint)) {
    return `"${service}" has no endpoint "${endpoint}"; it has: ${endpoints.join(', ')}.`;
  }
  if (!Array.isArray(answers) || !answers.length || !answers.every(isRecord)) return 'Give a list of answers.';
  if (!answers.every(({ status = 200 }) => isStatus(status))) return 'A status is a number from 200 to 599.';
  if (!answers.every(({ delay = 0 }) => delay >= 0)) return 'A delay is a number of milliseconds.';
  return undefined;
};

const latestTime = Date.UTC(9999, 0);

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
  /**
   * The next answers of one call of a service, or of all its calls where no endpoint is named: {status?, body?} in place of
   * the real one, {delay?} before it, {none?} for a dropped connection. With {done?} the call is carried out all the same
   * and at once: only its answer is late, another one or lost.
   */
  'POST answers': (centre, { body }) => {
    const fault = findFault(body ?? {});
    if (fault) return wrong(fault);
    const { service, endpoint, answers, stay = false } = body;
    centre.answers.push({ service, endpoint, answers: [...answers], stay });
    return done;
  },
  /** Tokens given so far are refused from now on. */
  'POST expire': (centre, { body }) => {
    const { platform, deals, visitor } = body ?? {};
    if (!platform && !deals && !visitor) return wrong('Say which tokens: "platform", "deals" or "visitor", each true.');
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
    const time = typeof body?.now === 'string' ? Date.parse(body.now) : NaN;
    if (!(time < latestTime)) return wrong('Give the time as "now", such as "2031-03-01T10:00:00Z".');
    centre.clockOffset = time - Date.now();
    return done;
  },
  /** The cars that the car park knows; a browser shows them before the barrier. */
  'GET parking': (centre, { headers }) => {
    const cars = barrier.listCars(centre);
    return headers.accept?.includes('text/html') ? barrierPage(cars) : { body: cars };
  },
  /** A car passes the barrier: {plate, minutes?, fails?}. */
  'POST parking': (centre, { body }) => {
    const fault = barrier.passBarrier(centre, body ?? {});
    return fault ? wrong(fault) : done;
  },
  /** What is booked and not over; a browser shows a desk where bookings start and end at a press. */
  'GET bookings': (centre, { headers }) => {
    const bookings = bookingDesk.list(centre);
    return headers.accept?.includes('text/html') ? bookingsPage(bookings) : { body: bookings };
  },
  /** Somebody has booked {email?, unit}, or a booking moves {booking}: {startsIn?, minutes?} from now. */
  'POST bookings': (centre, { body }) => {
    const fault = bookingDesk.set(centre, body ?? {});
    return fault ? wrong(fault) : done;
  },
  /** The receipts that visitors have sent. */
  'GET receipts': (centre) => ({ body: receiptDesk.list(centre) }),
  /** How the next upload is read: {next}. What the centre decides on a receipt: {id, status, reason?}. */
  'POST receipts': (centre, { body }) => {
    const fault = receiptDesk.decide(centre, body ?? {});
    return fault ? wrong(fault) : done;
  },
  /** The codes of the car park, of the pushchair stations and of all other locks; a browser shows them to be scanned or printed. */
  'GET codes': (centre, { headers }) => {
    const stations = strollerStations.list(centre).map((one) => ({ ...one, name: `Estação ${one.id}` }));
    const places = pillars.map(({ floor, pillar }) => ({
      name: `Pilar ${pillar}, piso ${floor}`,
      link: `${playedCentre.scheme}://car-location/${pillar}${-floor}`,
    }));
    return headers.accept?.includes('text/html')
      ? codesPage(stations, places, bookingDesk.listLocks())
      : { body: { strollers: stations, pillars: places, locks: bookingDesk.listLocks() } };
  },
  /** Gives a borrowed pushchair back: {lock}; without one, all of them. */
  'POST strollers': (centre, { body }) => {
    const fault = strollerStations.giveBack(centre, body ?? {});
    return fault ? wrong(fault) : done;
  },
  /** What the visitors have spent; a browser shows a till where they can spend more. */
  'GET till': (centre, { headers }) => {
    const customers = till.listCustomers(centre);
    return headers.accept?.includes('text/html') ? tillPage(customers) : { body: customers };
  },
  /** Somebody pays, or shows a coupon that the shop takes: {email, amount} in euros, or {email, takesCoupon: true}. */
  'POST till': (centre, { body }) => {
    const fault = till.serve(centre, body ?? {});
    return fault ? wrong(fault) : done;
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
