/*
 * Plays the locks of the pushchair stations, with their state kept in memory under the service's
 * key. A scanned link is turned into a lock's id, an unlock request sends a PIN by SMS, and
 * confirming that PIN starts a trip, whose state can then be asked for. A trip ends when the
 * pushchair is given back through `strollerStations` or when the longest trip has passed.
 */
import { randomInt } from 'node:crypto';

import { playedCentre } from '../playedCentre.mjs';
import { expectedKey, sharedToken } from '../secrets.mjs';
import { defineService } from './service.mjs';

/** The stations where pushchairs are borrowed: each has a lock, whose code is a link that also opens the app. */

const key = 'automated_locks';
const hour = 3600000;

/** Who forgets to give a pushchair back is not reminded for ever. */
const longestTrip = 4 * hour;

/**
 * Success or failure stands in `error_code`, 0 meaning success; neither answer sets a status
 * itself.
 */
const accept = (data = {}) => ({ body: { error_code: 0, data } });
const refuse = (code) => ({ body: { error_code: code, data: null } });
const unknownLock = refuse(1);
const wrongPin = refuse(2);
const lockIsOpen = refuse(3);

/**
 * The list of stations and the decoding of a scanned code both use this, so the links they know
 * agree.
 */
const linkOf = (lockId) => `${playedCentre.scheme}://baby-stroller/${lockId}`;

const readLock = (centre, { parameters }) => centre[key].locks.find(({ id }) => id === parameters.lock_id);

/**
 * An overdue trip stays on the lock but no longer counts, so after exactly four hours the lock can
 * be asked for again.
 */
const isOut = (centre, lock) => Boolean(lock.trip) && centre.now() - lock.trip.start < longestTrip;

/** The calls of one lock, for a phone that is at it. */
const atLock = (answer) => (centre, request) => {
  const lock = readLock(centre, request);
  return lock ? answer(centre, lock, request) : unknownLock;
};

/**
 * The PIN counts only with the phone that asked for it. The code is kept as text and compared
 * strictly, so a number in the body does not match.
 */
const hasPin = (lock, body) => Boolean(lock.pin) && lock.pin.phone === body?.phone && lock.pin.code === body?.pin;

/** What a person does at the stations: the control calls and their page use it. */
export const strollerStations = {
  list: (centre) =>
    centre[key].locks.map((lock) => ({ id: lock.id, link: linkOf(lock.id), isOut: isOut(centre, lock) })),
  /** Gives a pushchair back, or all of them; answers what is wrong, or nothing. */
  giveBack: (centre, { lock: id }) => {
    // Without an id all locks are meant; an unknown id leaves none and leads to the message.
    const locks = centre[key].locks.filter((lock) => id === undefined || lock.id === id);
    if (!locks.length)
      return `There is no lock "${id}"; there are: ${centre[key].locks.map((lock) => lock.id).join(', ')}.`;
    for (const lock of locks) delete lock.trip;
    return undefined;
  },
};

export const automatedLocks = defineService({
  key,
  // The key is checked before the session. The shared token passes too, so a visitor need not be
  // signed in. Node gives header names in small letters, hence `tokenuser`.
  refuse: (centre, { headers }) => {
    if (headers['x-api-key'] !== expectedKey(key)) return { status: 403, body: { error: 'Unknown key' } };
    const isKnown = headers.tokenuser === sharedToken || centre.vantor_hub_plazanet.sessions.has(headers.tokenuser);
    return isKnown ? undefined : { status: 401, body: { error: 'The session is over' } };
  },
  // One counter serves all locks, so trip ids do not repeat between them.
  createState: () => ({ locks: ['B1', 'B2', 'B3', 'B4'].map((id) => ({ id })), trips: 0 }),
  calls: {
    decode_qr_code: {
      method: 'GET',
      path: '/codes',
      answer: (centre, { query }) => {
        const lock = centre[key].locks.find(({ id }) => linkOf(id) === query.qrcode);
        return lock ? accept({ tag: lock.id }) : unknownLock;
      },
    },
    request_unlock: {
      method: 'POST',
      path: '/locks/{lock_id}/unlock',
      answer: atLock((centre, lock, { body, origin }) => {
        if (isOut(centre, lock)) return lockIsOpen;
        if (!/^\+\d{8,15}$/.test(body?.phone ?? '')) return refuse(4);
        // The upper bound is excluded: codes run from 1000 to 9999 and have four digits.
        const code = String(randomInt(1000, 10000));
        // A new request replaces the earlier PIN of this lock, whichever phone asked for it.
        lock.pin = { phone: body.phone, code };
        const text = `Centro da Ribeira: o PIN do seu carrinho de bebé é ${code}.`;
        centre.sendMessage({ kind: 'sms', to: body.phone, text, code }, origin);
        // The PIN itself travels only in the message; the field is left blank here.
        return accept({ pin: '' });
      }),
    },
    check_pin: {
      method: 'POST',
      path: '/locks/{lock_id}/pin',
      answer: atLock((_centre, lock, { body }) => (hasPin(lock, body) ? accept() : wrongPin)),
    },
    confirm_pin: {
      method: 'POST',
      path: '/locks/{lock_id}/open',
      answer: atLock((centre, lock, { body }) => {
        if (!hasPin(lock, body)) return wrongPin;
        centre[key].trips += 1;
        lock.trip = { id: `V${centre[key].trips}`, start: centre.now() };
        // A PIN opens once: confirming it again is refused as wrong, whereas checking it does not
        // use it up.
        delete lock.pin;
        return accept({ trip_id: lock.trip.id });
      }),
    },
    get_state: {
      method: 'GET',
      path: '/locks/{lock_id}/trips/{trip_id}',
      answer: atLock((centre, lock, { parameters }) =>
        accept({ state: lock.trip?.id === parameters.trip_id && isOut(centre, lock) ? 'o' : 'c' }),
      ),
    },
  },
});
