/*
 * Keeps a file for each visitor with plates, payment methods, billing profiles, cards and stays,
 * and answers the parking calls from it. A stay has no end while the car is inside; passBarrier
 * opens it, then ends it, fixes its amount and has it charged. As the charge only records an
 * outcome and a time, describe shows it as waiting until the clock gets there. ofRecord and
 * ofSession find the record a call is about before its answer runs.
 */
import { randomUUID } from 'node:crypto';

import { martasParkingFile, newParkingFile } from '../../data/parking.mjs';
import { accept, key, refuse } from './envelope.mjs';
import { findVisitor, ofVisitor } from './visitors.mjs';

/** Visitors' cars, invoices, retail cards and stays in the car park. */

const second = 1000;
const minute = 60 * second;
const timeToCharge = 4 * second;

/** Euros without the dust of binary fractions. */
const euros = (amount) => Math.round(amount * 100) / 100;

/** Half an hour is free, then every half hour that has begun costs. */
const price = (minutes) => euros(Math.max(Math.ceil(minutes / 30) - 1, 0) * 0.6);

/**
 * A stay of 100 minutes has begun four half hours, the first of them free, so it costs 3 * 0.60 =
 * 1.80. One receipt takes off a euro and leaves 0.80; more discount than price gives 0, not a
 * credit.
 */
const priceOf = ({ start, discount = 0 }, until) => euros(Math.max(price((until - start) / minute) - discount, 0));

/**
 * Needs at least one visitor, the first of whom gets the prepared file. The used codes are shared
 * by all visitors, so a receipt cannot serve two of them.
 */
export const createParking = (centre, visitors) => ({
  files: new Map([[visitors[0].uuid, martasParkingFile(centre.now(), price)]]),
  usedCodes: new Set(),
});

/** What the car park keeps of a visitor. */
export const fileOf = (centre, visitor) => {
  const { files } = centre[key].parking;
  // Made at the first question and then kept, so callers may change the file they get and find the
  // change again.
  if (!files.has(visitor.uuid)) files.set(visitor.uuid, newParkingFile());
  return files.get(visitor.uuid);
};

export const byUuid = (entries, uuid) => entries.find((entry) => entry.uuid === uuid);

/** A call about one of the visitor's records in a list of the file. */
const ofRecord = (list, answer) =>
  ofVisitor((centre, request, visitor) => {
    const file = fileOf(centre, visitor);
    const record = byUuid(file[list], request.parameters.uuid);
    return record ? answer(file, record, request, centre) : refuse('not found');
  });

/** The one default of a list. */
export const makeDefault = (entries, chosen) => {
  // Compares by identity, so `chosen` has to be the entry from the list itself, not a copy. All
  // others lose the mark in the same pass.
  for (const entry of entries) entry.default = entry === chosen;
};

const sessionStates = { paid: 'finished', free: 'finished', refunded: 'finished', failed: 'payment_failed' };

const describe = (centre, file, session) => {
  // A missing end is the one sign that the car is still inside; the barrier and the list of cars
  // rely on it too.
  const isOngoing = session.end === undefined;
  const now = centre.now().getTime();
  const isSettled = !isOngoing && now >= session.settledAt;
  // While the car is inside, the amount grows with the clock. After that it is the one fixed at
  // the barrier.
  const amount = isOngoing ? priceOf(session, now) : session.amount;
  // The stay holds only uuids, so changes to a method or profile show in older stays too, and one
  // that is gone from the file shows as null.
  const method = byUuid(file.methods, session.method) ?? null;
  const profile = byUuid(file.profiles, session.profile) ?? null;
  const state = isOngoing ? 'ongoing' : isSettled ? sessionStates[session.outcome] : 'waiting_payment';
  return {
    uuid: session.uuid,
    state,
    license_plate: session.plate,
    license_plate_country_code: 'PT',
    started_at: new Date(session.start).toISOString(),
    ended_at: isOngoing ? null : new Date(session.end).toISOString(),
    amount: amount.toFixed(2),
    amount_net: (amount / 1.23).toFixed(2),
    amount_taxes: (amount - amount / 1.23).toFixed(2),
    rovanta_loyalty_card_discount_amount: session.discount ?? null,
    payment:
      isOngoing || session.outcome === 'free'
        ? null
        : { state: isSettled ? session.outcome : 'pending', payment_method: method },
    payment_method: method,
    billing_profile: profile,
    created_at: new Date(session.start).toISOString(),
    update_at: new Date(session.end ?? session.start).toISOString(),
  };
};

/** The newest first. */
const describeAll = (centre, file) =>
  [...file.sessions].sort((one, other) => other.start - one.start).map((session) => describe(centre, file, session));

/** A call about one stay, for whoever is signed in as its visitor. */
export const ofSession = (answer) => (centre, request) => {
  for (const [visitorId, file] of centre[key].parking.files) {
    const session = byUuid(file.sessions, request.parameters.uuid);
    // The signed-in visitor is checked against the file's owner. If that fails, the search goes on
    // and ends in the same refusal as an unknown stay.
    if (session && findVisitor(centre, request, visitorId)) return answer(centre, request, { file, session });
  }
  return refuse('parking session not found');
};

/** Charges a stay that has ended; the outcome shows a few seconds later. A card that ends in 0341 has no money on it. */
export const charge = (centre, session, method, time = timeToCharge) => {
  // Without a method the first test is already false, so its display name is not read and the
  // charge fails.
  const works = method?.state === 'active' && !method.display_hints.display_name.endsWith('0341');
  session.settledAt = centre.now().getTime() + time;
  session.outcome = works ? 'paid' : 'failed';
};

/** Every car that could pass the barrier, and whether it is inside. */
const listCars = (centre) =>
  [...centre[key].parking.files.values()].flatMap((file) =>
    file.plates.map(({ plate_number: plate, name }) => ({
      plate,
      name,
      isParked: file.sessions.some((session) => session.plate === plate && session.end === undefined),
    })),
  );

/**
 * A registered car passes the barrier, for the control calls: it enters, or it leaves and is charged. `minutes` is how
 * long it has been inside already, `fails` refuses the charge. Gives what is wrong, if anything.
 */
const passBarrier = (centre, { plate, minutes = 0, fails = false }) => {
  // Looks for the plate exactly as it was registered; samePlate is not used here.
  const file = [...centre[key].parking.files.values()].find(({ plates }) =>
    plates.some(({ plate_number: number }) => number === plate),
  );
  if (!file) return `No visitor has registered "${plate}"; there are: ${listCars(centre).map((car) => car.plate)}.`;
  const now = centre.now().getTime();
  const parked = file.sessions.find((session) => session.plate === plate && session.end === undefined);
  if (!parked) {
    // Entering with 45 minutes puts the start that far back, so leaving right away costs one half
    // hour, 0.60.
    const start = now - minutes * minute;
    // The defaults are read on entering and stay with this stay, even if the visitor chooses
    // others before leaving. Without a default they are undefined.
    const [method, profile] = [file.methods, file.profiles].map((list) => list.find((entry) => entry.default)?.uuid);
    file.sessions.push({ uuid: randomUUID(), plate, start, method, profile });
    return undefined;
  }
  parked.end = now;
  // The amount must be fixed before the charge, because only a stay that costs something is
  // charged. One that costs 0 is settled as free at once, even with `fails`.
  parked.amount = priceOf(parked, now);
  if (parked.amount) charge(centre, parked, fails ? undefined : byUuid(file.methods, parked.method));
  else Object.assign(parked, { outcome: 'free', settledAt: now });
  return undefined;
};

export const barrier = { listCars, passBarrier };

/**
 * Case, spaces and hyphens do not count: "aa-12 bc" and "AA12BC" are the same plate.
 */
const samePlate = (one, other) =>
  [one, other].map((plate) => String(plate).replace(/[\s-]/g, '').toUpperCase()).reduce((a, b) => a === b);

/** A car belongs to one visitor only. */
const isFree = (centre, plate) => !listCars(centre).some((car) => samePlate(car.plate, plate));

const profileFields = [
  'name',
  'vat_number',
  'address',
  'locality',
  'postal_code',
  'country_code',
  'email',
  'phone_number',
  'profile_type',
];

const writeProfile = (centre, profile, body) => {
  // Only the listed fields are taken over, so a body cannot set uuid, id or default. A field that
  // is left out keeps its value, while null overwrites it.
  for (const field of profileFields) if (body?.[field] !== undefined) profile[field] = body[field];
  profile.updated_at = centre.now().toISOString();
  return profile;
};

const visitorPath = '/visitors/{visitor_uuid}';
const platePath = `${visitorPath}/plates`;
const profilePath = `${visitorPath}/billing`;

/** A call that answers differently by method. */
const byMethod = (path, answers) => ({
  path,
  // A method without an answer of its own gets 405.
  answer: (centre, request) => answers[request.method]?.(centre, request) ?? { status: 405, body: { error: 'No' } },
});

export const parkingCalls = {
  check_plate_availability: {
    method: 'GET',
    path: `${platePath}/availability`,
    answer: ofVisitor((centre, { query }) =>
      isFree(centre, query.plate_number) ? accept({}) : refuse('plate already registered'),
    ),
  },
  edit_visitor_license_plates: byMethod(`${platePath}/{uuid}`, {
    PUT: ofRecord('plates', (_file, plate, { body }) => accept(Object.assign(plate, { name: body?.name }))),
    DELETE: ofRecord('plates', (file, plate) => {
      // Filters into a new list by identity. Stays keep their plate as text and remain in the
      // file.
      file.plates = file.plates.filter((one) => one !== plate);
      return accept(plate);
    }),
  }),
  visitor_license_plates: byMethod(platePath, {
    GET: ofVisitor((centre, _request, visitor) => accept(fileOf(centre, visitor).plates)),
    POST: ofVisitor((centre, { body }, visitor) => {
      const { plate_number: number, country_code: country, name } = body ?? {};
      // A missing number gets the same refusal as one that is taken.
      if (!number || !isFree(centre, number)) return refuse('plate already registered');
      const plate = { uuid: randomUUID(), plate_number: number, country_code: country, name };
      fileOf(centre, visitor).plates.push(plate);
      return accept(plate);
    }),
  }),

  default_visitor_billing_profiles: {
    method: 'POST',
    path: `${profilePath}/{uuid}/default`,
    answer: ofRecord('profiles', (file, profile) => {
      makeDefault(file.profiles, profile);
      return accept(profile);
    }),
  },
  edit_visitor_billing_profiles: {
    method: 'PUT',
    path: `${profilePath}/{uuid}`,
    answer: ofRecord('profiles', (_file, profile, { body }, centre) => accept(writeProfile(centre, profile, body))),
  },
  visitor_billing_profiles: byMethod(profilePath, {
    GET: ofVisitor((centre, _request, visitor) => accept(fileOf(centre, visitor).profiles)),
    POST: ofVisitor((centre, { body }, visitor) => {
      const { profiles } = fileOf(centre, visitor);
      // The first profile becomes the default, so that a stay has one to bill to.
      const profile = { id: profiles.length + 1, uuid: randomUUID(), default: profiles.length === 0 };
      profiles.push(writeProfile(centre, profile, body));
      return accept(profile);
    }),
  }),

  fetch_parking_sessions: {
    method: 'GET',
    path: '/parking/sessions',
    answer: (centre, request) => {
      const visitor = findVisitor(centre, request, request.query.visitor_uuid);
      return visitor ? accept(describeAll(centre, fileOf(centre, visitor))) : refuse('visitor not found');
    },
  },
  change_parking_session_billing_profile: {
    method: 'POST',
    path: '/parking/sessions/{uuid}/billing',
    answer: ofSession((centre, { body }, { file, session }) => {
      // The profile has to be in the file that holds the stay, so one of another visitor is
      // refused.
      if (!byUuid(file.profiles, body?.billing_profile_uuid)) return refuse('billing profile not found');
      session.profile = body.billing_profile_uuid;
      return accept(describe(centre, file, session));
    }),
  },
  /** Receipts of the centre's stores carry a code that starts with 560; each counts once. */
  apply_discount_code: {
    method: 'POST',
    path: '/parking/sessions/{uuid}/discount',
    answer: ofSession((centre, { body }, { file, session }) => {
      const code = String(body?.barcode ?? '');
      const { usedCodes } = centre[key].parking;
      // Thirteen digits in all, and only while the car is inside, since leaving fixes the amount.
      if (!/^560\d{10}$/.test(code) || usedCodes.has(code) || session.end !== undefined) return refuse('invalid code');
      // Marked as used only after all checks, so a refused attempt does not spend the receipt.
      usedCodes.add(code);
      session.discount = (session.discount ?? 0) + 1;
      return accept(describe(centre, file, session));
    }),
  },

  confirm_rovanta_cards: {
    method: 'POST',
    path: `${visitorPath}/cards/{uuid}/confirm`,
    answer: ofRecord('cards', (_file, card) => accept(card)),
  },
  delete_rovanta_cards: {
    method: 'DELETE',
    path: `${visitorPath}/cards/{uuid}`,
    answer: ofRecord('cards', (file, card) => {
      file.cards = file.cards.filter((one) => one !== card);
      return accept(card);
    }),
  },
  fetch_rovanta_cards: byMethod(`${visitorPath}/cards`, {
    GET: ofVisitor((centre, _request, visitor) => accept(fileOf(centre, visitor).cards)),
    POST: ofVisitor((centre, { body }, visitor) => {
      const card = { uuid: randomUUID(), card_number: body?.card_number };
      fileOf(centre, visitor).cards.push(card);
      return accept(card);
    }),
  }),
};
