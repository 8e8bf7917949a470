/*
 * Works out free times and prices of units, and keeps the bookings that the app's calls and the
 * desk make. The lists of services, zones and units are built once at load, while bookings live in
 * the centre's state. A booking stores its times, when its payment is decided and how, but not its
 * state: stateOf derives that from the clock at each question, so no timer is needed. New bookings
 * pass findRefusal, priceOf and decidePayment in that order; later calls reach theirs through
 * ofBooking.
 */
import { randomInt, randomUUID } from 'node:crypto';

import { isEveryDayAlike, isOpenDuring } from '../../data/content.mjs';
import { reservables } from '../../data/reservables.mjs';
import { accept, key, readAccount, refuse } from './envelope.mjs';
import { answerOf, refusalOf } from './mbWay.mjs';
import { findVisitor, ofVisitor } from './visitors.mjs';

/** Zones, units, their free times and the bookings. */

const minute = 60_000;
const hour = 60 * minute;
const day = 24 * hour;

/** How long a payment request waits for its answer. */
const paymentTime = 5 * minute;
/** How far ahead slots are planned. */
const plannedDays = 45;

/** These codes pay a whole booking, as often as one likes. */
const coupons = ['RIBEIRA', 'PRESENTE'];

/**
 * Keeps the order of reservables, because the zones below find their service by index. Where there
 * is neither channel nor extra price, the spread adds nothing and extra_info is absent, not null.
 */
const services = reservables.map(({ id, type, isFree = false, hourlyPrice = 0, channel, extraPrice }) => ({
  id,
  shopping_center: { lumo_id: 'ribeira', name: 'Centro da Ribeira' },
  service_type: type,
  is_free: isFree ? 'free' : 'paid',
  slot_cost: hourlyPrice,
  slot_duration: 60,
  vat: 23,
  ...((channel || extraPrice) && {
    extra_info: { exclusive_channel_id: channel ?? null, additional_price_value: extraPrice ?? null },
  }),
}));

const zones = reservables.flatMap((service, index) =>
  service.zones.map(({ id, name }) => ({ id, name, service: services[index] })),
);

/** Each unit with what the app is told of it, `body`, and how it is booked. */
const units = reservables.flatMap((service) =>
  service.zones.flatMap((zone) =>
    zone.units.map((unit) => ({
      ...unit,
      hourlyPrice: service.hourlyPrice ?? 0,
      body: {
        id: unit.id,
        name: unit.name,
        status: 'active',
        in_service: true,
        remote_id: `${zone.id}-${unit.id}`,
        map_id: unit.map,
        zone: zones.find(({ id }) => id === zone.id),
      },
    })),
  ),
);

/**
 * Compares as text, since ids from a path or query are strings while the code itself passes
 * numbers: 111 and "111" are the same unit.
 */
const hasId = (id) => (one) => String(one.id) === String(id);

/** The same number from 0 to 99 for the same unit at the same time, so that the centre looks used but stays itself. */
const chanceOf = (...parts) =>
  [...parts.join('-')].reduce((sum, letter) => Math.imul(sum ^ letter.charCodeAt(0), 0x01000193) >>> 0, 0x811c9dc5) %
  100;

/**
 * The order of the tests matters. Booked at 10:00 for 12:00 to 14:00 with a payment approved after
 * 8 seconds, it is pending until 10:00:08, then paid, started from 12:00 and finished from 14:00
 * sharp. If the payment is not approved, it turns canceled at the moment of decision, which also
 * frees the unit, because countBookings leaves canceled ones out.
 */
const stateOf = ({ isCanceled, decidedAt, isPaid, start, end }, time) => {
  if (isCanceled) return 'canceled';
  if (time < decidedAt) return 'pending';
  if (!isPaid) return 'canceled';
  if (time >= end) return 'finished';
  return time >= start ? 'started' : 'paid';
};

/** A unit is taken from when it is booked, not only from when it is paid. */
const countBookings = (centre, unit, start, end) =>
  centre[key].bookings.filter(
    (booking) =>
      booking.unit === unit &&
      booking.start < end &&
      booking.end > start &&
      stateOf(booking, centre.now().getTime()) !== 'canceled',
  ).length;

/** Other visitors have taken one unit in four for a few hours of each day. */
const isTakenByOthers = (unit, start, end) => {
  // With this switch on, no other visitors are made up, here or in slotsOf, so only real bookings
  // fill a unit.
  if (isEveryDayAlike) return false;
  // Goes through each UTC day that the span touches, starting from the midnight before its start,
  // so a span across midnight is checked against both days.
  for (let morning = Math.floor(start / day) * day; morning < end; morning += day) {
    const chance = chanceOf(unit.id, morning / day);
    // The three hours begin between 10:00 and 17:00 UTC. A chance of 13 is below 25 and gives 10 +
    // 13 % 8 = 15, so the unit is taken from 15:00 to 18:00.
    const from = morning + (10 + (chance % 8)) * hour;
    if (chance < 25 && start < from + 3 * hour && end > from) return true;
  }
  return false;
};

/**
 * A unit with fixed times can hold several bookings at once, up to its places. One without them
 * belongs to a single booking at a time, and any overlap rules it out; spans that only touch, one
 * ending as the next starts, do not overlap.
 */
const isFree = (centre, unit, start, end) => {
  if (!isOpenDuring(start, end)) return false;
  return unit.times
    ? unit.places > countBookings(centre, unit, start, end)
    : !isTakenByOthers(unit, start, end) && !countBookings(centre, unit, start, end);
};

/** What is left of the day of a unit that is booked for any span of time, by the hour. */
const hoursOf = (centre, unit, morning) =>
  Array.from({ length: 24 }, (_, index) => morning + index * hour)
    .filter((start) => start > centre.now().getTime() && isFree(centre, unit, start, start + hour))
    .map((start) => ({
      slot_start: new Date(start).toISOString().slice(11, 19),
      duration: 60,
      available_bookings: 1,
    }));

/** The slots of a unit on a day, "YYYY-MM-DD", that are still ahead, with the places that are left. */
const slotsOf = (centre, unit, date) => {
  const morning = Date.parse(`${date}T00:00:00Z`);
  // Without fixed times there is no list of days or duration to read either, so every free hour
  // counts as a slot.
  if (!unit.times) return hoursOf(centre, unit, morning);
  // Days are numbered as getUTCDay does, with 0 for Sunday.
  if (!unit.days.includes(new Date(morning).getUTCDay())) return [];
  return unit.times
    .map((time) => ({ time, start: Date.parse(`${date}T${time}:00Z`) }))
    .filter(({ start }) => start > centre.now().getTime() && isOpenDuring(start, start + unit.duration * minute))
    .map(({ time, start }) => {
      // Made-up visitors fill part of the places, the same number each time one asks. With 4
      // places and a chance of 50 it is floor(0.5 * 5) = 2; even a chance of 99 gives 4, never
      // more than there are.
      const taken = isEveryDayAlike ? 0 : Math.floor((chanceOf(unit.id, start) / 100) * (unit.places + 1));
      // Real bookings come on top of the made-up ones, and together they can exceed the places,
      // hence the floor of 0 below.
      const booked = countBookings(centre, unit, start, start + unit.duration * minute);
      return {
        slot_start: `${time}:00`,
        duration: unit.duration,
        available_bookings: Math.max(unit.places - taken - booked, 0),
      };
    });
};

const hasPlaces = ({ available_bookings: places }) => places > 0;

/**
 * A fixed price of the unit wins over the hourly one. 90 minutes at 2.50 an hour cost 3.75, of
 * which 3.05 net and 0.70 tax. The tax is the difference of the two rounded amounts, not rounded
 * from the rate, so that net and tax add up to the amount.
 */
const priceOf = (unit, start, end) => {
  const amount = unit.price ?? Math.round(((end - start) / hour) * unit.hourlyPrice * 100) / 100;
  const net = Math.round((amount / 1.23) * 100) / 100;
  return { amount, amount_net: net, vat_rate: 23, amount_taxes: Math.round((amount - net) * 100) / 100 };
};

/**
 * What the parameter list does not name stays in `booking`, among it the fields that stateOf
 * needs; start and end are put back for it. The answer is written field by field, so inner ones
 * such as lockCode do not reach the app.
 */
const describe = (centre, { unit, visitor, start, end, request, amount, openedAt, ...booking }) => ({
  uuid: booking.uuid,
  unit: unit.body,
  visitor,
  payment_method: request.payment_method,
  payment_params: request.payment_params,
  ...Object.fromEntries(
    ['name', 'vat_number', 'address', 'locality', 'postal_code', 'country_code', 'email', 'phone_number'].map(
      (field) => [`invoice_${field}`, request[`invoice_${field}`] ?? null],
    ),
  ),
  start_date: new Date(start).toISOString(),
  end_date: new Date(end).toISOString(),
  state: stateOf({ ...booking, start, end }, centre.now().getTime()),
  amount,
  last_device_interaction: openedAt
    ? { created_at: new Date(openedAt).toISOString(), device_type: 'app', interaction_type: 'open' }
    : null,
});

/** Marta has been here before: long enough ago that nobody asks her about it, and she comes again next week. */
export const createBookings = (centre, [marta]) => {
  // Noon UTC of the current day, so that these bookings begin on the hour whenever the demo
  // starts.
  const noon = Math.floor(Date.now() / day) * day + 12 * hour;
  // decidedAt 0 with isPaid means decided long ago, so such a booking is never pending. `more` is
  // spread last and can override any field, as isCanceled does below.
  const booking = (unitId, daysFromNow, hours, more) => {
    const unit = units.find(hasId(unitId));
    const start = noon + daysFromNow * day;
    const end = start + hours * hour;
    return {
      uuid: randomUUID(),
      unit,
      visitor: marta,
      start,
      end,
      decidedAt: 0,
      isPaid: true,
      request: { payment_method: 'mbway', payment_params: { phone_number: marta.phone_number } },
      amount: priceOf(unit, start, end).amount,
      ...more,
    };
  };
  return [booking(111, -20, 3), booking(2101, -12, 1), booking(112, -9, 2, { isCanceled: true }), booking(121, 6, 2)];
};

/** A call about one booking, for the visitor who made it; `answer` gets the booking as third argument. */
const ofBooking = (answer) => (centre, request) => {
  // An unknown uuid and a booking whose visitor is not found for this request get the same answer,
  // so the reply does not tell them apart.
  const booking = centre[key].bookings.find(({ uuid }) => uuid === request.parameters.uuid);
  return booking && findVisitor(centre, request, booking.visitor.uuid)
    ? answer(centre, request, booking)
    : refuse('booking not found');
};

const isInState = (centre, booking, ...states) => states.includes(stateOf(booking, centre.now().getTime()));

/** What speaks against a booking, in the words that the app knows. */
const findRefusal = (centre, visitor, unit, start, end, phoneNumber) => {
  const now = centre.now().getTime();
  // The app's first offer lies a few minutes ahead; a visitor may take their time over the form.
  if (!(start < end) || start < now - 15 * minute) return 'outside of working hours';
  // The checks run from the times to the visitor to the unit, and only the first refusal is told.
  // The text differs from the one above, because the app tells the two apart by their words.
  if (!isOpenDuring(start, end)) return 'outside of working hours exception';
  const isUnpaid = (booking) => booking.visitor === visitor && isInState(centre, booking, 'pending');
  // Only a pending payment blocks. Once it is decided, either way, the visitor can book again.
  if (centre[key].bookings.some(isUnpaid)) return 'previous unpaid booking exists';
  if (!isFree(centre, unit, start, end)) return 'unit already has a booking';
  // Gives undefined for all phone endings but two, and that is what lets the booking through.
  return refusalOf(phoneNumber);
};

/**
 * Settles at once how the payment will end, and when. Free services and coupons are paid
 * immediately. An approving phone gives paid after 8 seconds; one ending in 00 is turned down
 * after the same 8 seconds; one ending in 99 never answers, so the booking stays pending for the
 * full five minutes and then counts as canceled.
 */
const decidePayment = (now, { payment_method: method, payment_params: params }, isFreeOfCharge) => {
  if (isFreeOfCharge || method === 'coupon') return { decidedAt: now, isPaid: true };
  const { isAnswered, isApproved, after } = answerOf(params?.phone_number);
  return { decidedAt: now + (isAnswered ? after : paymentTime), isPaid: Boolean(isApproved) };
};

/**
 * Runs without a pause from the checks to the push, so no other request can take the unit in
 * between. Keep it free of await, or two visitors could both pass isFree for the same hour.
 */
const book = (centre, request) => {
  const { body } = request;
  const visitor = findVisitor(centre, request, body?.visitor_uuid ?? '');
  const unit = units.find(hasId(body?.unit_id));
  if (!visitor || !unit) return refuse('unknown visitor or unit');
  const code = body.payment_params?.coupon_code;
  if (body.payment_method === 'coupon' && !coupons.includes(code)) return refuse('coupon is not usable');

  // A missing or malformed date becomes NaN, which findRefusal catches, since a comparison with
  // NaN is false and its test is negated.
  const [start, end] = [Date.parse(body.start_date), Date.parse(body.end_date)];
  const refusal = findRefusal(centre, visitor, unit, start, end, body.payment_params?.phone_number);
  if (refusal) return refuse(refusal);

  const { amount } = priceOf(unit, start, end);
  const isFreeOfCharge = unit.body.zone.service.is_free === 'free';
  // The request is kept whole, because describe reads the payment and invoice fields back from it.
  const booking = {
    uuid: randomUUID(),
    unit,
    visitor,
    start,
    end,
    request: body,
    amount: isFreeOfCharge ? 0 : amount,
    ...decidePayment(centre.now().getTime(), body, isFreeOfCharge),
  };
  centre[key].bookings.push(booking);
  return accept(describe(centre, booking));
};

const listDeskBookings = (centre) => {
  const now = centre.now().getTime();
  return centre[key].bookings
    .filter(({ end, isCanceled }) => end > now && !isCanceled)
    .map((booking) => ({
      booking: booking.uuid,
      email: booking.visitor.email,
      unit: booking.unit.id,
      name: booking.unit.name,
      state: stateOf(booking, now),
      start: new Date(booking.start).toISOString(),
      end: new Date(booking.end).toISOString(),
    }));
};

/** Makes a paid booking for a visitor, or moves one that there is; its times count in minutes from now. */
const setBooking = (
  centre,
  { booking: uuid, email = 'marta@exemplo.pt', unit: unitId, startsIn = 0, minutes = 60 },
) => {
  // Gives a text when something is wrong and undefined when all went well. A negative startsIn is
  // allowed: -10 with 60 minutes makes a booking that began ten minutes ago and ends in fifty, so
  // it is started at once and its gate or lock can be tried.
  if (!Number.isFinite(startsIn) || !(minutes > 0)) return 'Give "startsIn" and "minutes" as numbers.';
  const start = centre.now().getTime() + startsIn * minute;
  const times = { start, end: start + minutes * minute };
  if (uuid) {
    const known = centre[key].bookings.find((booking) => booking.uuid === uuid);
    if (!known) return 'There is no such booking.';
    // Changes only the times; uuid, unit, amount and payment stay. Neither this nor the push below
    // asks isFree or the opening hours, so the desk can place bookings that a visitor could not.
    Object.assign(known, times);
    return undefined;
  }
  const unit = units.find(hasId(unitId));
  const visitor = centre[key].visitors.find((one) => one.email === email);
  if (!unit || !visitor) return 'Give the "unit" by its id, and the "email" of somebody who has used the services.';
  centre[key].bookings.push({
    uuid: randomUUID(),
    unit,
    visitor,
    ...times,
    decidedAt: 0,
    isPaid: true,
    request: { payment_method: 'mbway', payment_params: { phone_number: visitor.phone_number } },
    amount: priceOf(unit, times.start, times.end).amount,
  });
  return undefined;
};

/** What hangs on everything that has a lock. */
const listLocks = () =>
  units
    .filter(({ times, body }) => !times && body.zone.service.service_type === 'lock')
    .map(({ id, name, body }) => ({ id, name: `${body.zone.name}, ${name}`, link: String(id) }));

/** For whoever cannot wait until a booking starts or ends. */
export const bookingDesk = { list: listDeskBookings, set: setBooking, listLocks };

/**
 * A unit without a list of days is refused just like an unknown one.
 */
const listOf = (found) => (found ? accept(found) : refuse('not found'));

export const bookingCalls = {
  fetch_service_zones: {
    method: 'GET',
    path: '/services/{id}/zones',
    answer: (_centre, { parameters: { id } }) => accept(zones.filter(({ service }) => hasId(id)(service))),
  },
  fetch_service_free_units: {
    method: 'GET',
    path: '/services/{id}/free-units',
    answer: (centre, { parameters: { id }, query }) => {
      const [start, end] = [Date.parse(query.start_datetime), Date.parse(query.end_datetime)];
      // Negated so that a missing or unreadable date, which parses to NaN, is refused as well.
      if (!(start < end)) return refuse('a start and a later end are needed');
      return accept(
        units
          .filter(({ body }) => hasId(id)(body.zone.service))
          .filter((unit) => isFree(centre, unit, start, end))
          .map(({ body }) => body),
      );
    },
  },
  fetch_zone_units: {
    method: 'GET',
    path: '/zones/{id}/units',
    answer: (_centre, { parameters: { id } }) =>
      accept(units.filter(({ body }) => hasId(id)(body.zone)).map(({ body }) => body)),
  },
  fetch_dates_with_slots: {
    method: 'GET',
    path: '/zones/{id}/dates',
    answer: (centre, { query }) => {
      const unit = units.find(hasId(query.unit_id));
      const first = Date.parse(`${query.start_date}T00:00:00Z`);
      // Without an end date the span is the whole planning time.
      const last = query.end_date ? Date.parse(`${query.end_date}T00:00:00Z`) : first + plannedDays * day;
      if (!unit || !(last >= first)) return refuse('unknown unit or days');
      // Both ends count: from the 1st to the 3rd is a difference of 2 and gives 3 dates. The cap
      // keeps a far end date from asking for more than 46.
      const count = Math.min((last - first) / day, plannedDays) + 1;
      const dates = Array.from({ length: count }, (_, index) =>
        new Date(first + index * day).toISOString().slice(0, 10),
      );
      // For "free" a day needs a slot with places left. Otherwise a fully booked day is listed
      // too, as long as it has slots ahead.
      const isListed = (slots) => (query.availability_type === 'free' ? slots.some(hasPlaces) : slots.length > 0);
      return accept(dates.filter((date) => isListed(slotsOf(centre, unit, date))));
    },
  },
  fetch_unit_free_slots: {
    method: 'GET',
    path: '/units/{id}/slots',
    answer: (centre, { parameters: { id }, query }) => {
      const unit = units.find(hasId(id));
      // The shape is checked because ask_date is pasted into the texts that slotsOf parses.
      if (!unit || !/^\d{4}-\d\d-\d\d$/.test(query.ask_date)) return refuse('unknown unit or day');
      return accept(slotsOf(centre, unit, query.ask_date).filter(hasPlaces));
    },
  },
  /** The one call without keys. */
  fetch_available_dates: {
    method: 'GET',
    path: '/public/units/{id}/dates',
    answer: (_centre, { parameters: { id } }) => listOf(units.find(hasId(id))?.days),
  },
  fetch_cost_estimate: {
    method: 'GET',
    path: '/units/{id}/price',
    answer: (_centre, { parameters: { id }, query }) => {
      const unit = units.find(hasId(id));
      const [start, end] = [Date.parse(query.start_date), Date.parse(query.end_date)];
      return unit && start < end ? accept(priceOf(unit, start, end)) : refuse('unknown unit or time');
    },
  },
  validate_coupon: {
    method: 'GET',
    path: '/coupons/{coupon_code}',
    // An unusable coupon is still an accepted call; the answer lies in `usable`.
    answer: (_centre, { parameters }) => accept({ usable: coupons.includes(parameters.coupon_code) }),
  },
  book: { method: 'POST', path: '/bookings', answer: book },
  fetch_visitor_reservations: {
    method: 'GET',
    path: '/visitors/{uuid_or_email}/bookings',
    answer: ofVisitor(
      (centre, _request, visitor) =>
        accept(
          centre[key].bookings
            .filter((booking) => booking.visitor === visitor)
            .map((booking) => describe(centre, booking)),
        ),
      'uuid_or_email',
    ),
  },
  fetch_booking_details: {
    method: 'GET',
    path: '/bookings/{uuid}',
    answer: ofBooking((centre, _request, booking) => accept(describe(centre, booking))),
  },
  cancel_booking: {
    method: 'POST',
    path: '/bookings/{uuid}/cancel',
    answer: ofBooking((centre, _request, booking) => {
      // Possible only between the decided payment and the start: a pending, started or finished
      // booking is refused.
      if (!isInState(centre, booking, 'paid')) return refuse('booking cannot be canceled');
      booking.isCanceled = true;
      return accept();
    }),
  },
  change_booking_unit: {
    method: 'POST',
    path: '/bookings/{uuid}/unit',
    answer: ofBooking((centre, { body }, booking) => {
      const unit = units.find(hasId(body?.unit_id));
      // The booking itself still counts here, so asking for the unit it already holds is refused
      // if that unit takes one booking at a time.
      if (!unit || !isFree(centre, unit, booking.start, booking.end)) return refuse('unit already has a booking');
      booking.unit = unit;
      return accept();
    }),
  },
  open_parking_gate: {
    method: 'POST',
    path: '/bookings/{uuid}/gate',
    answer: ofBooking((centre, _request, booking) => {
      if (!isInState(centre, booking, 'started')) return refuse('booking has not started');
      // Shown by describe as the last device interaction.
      booking.openedAt = centre.now().getTime();
      return accept();
    }),
  },
  /** Sends the code that opens the lock. */
  request_open_lock: {
    method: 'POST',
    path: '/bookings/{uuid}/lock/request',
    answer: ofBooking((centre, request, booking) => {
      if (!isInState(centre, booking, 'started')) return refuse('booking has not started');
      // The upper bound is exclusive, so the code runs from 1000 to 9999 and has four digits. It
      // is text, as the strict comparison in confirm_open_lock needs the pin to be. Asking again
      // replaces the earlier code.
      booking.lockCode = String(randomInt(1000, 10_000));
      const account = readAccount(centre, request);
      centre.sendMessage(
        {
          kind: 'sms',
          to: `${account.countryCode} ${account.phoneNumber}`,
          text: `Centro da Ribeira: o código para abrir é ${booking.lockCode}.`,
          code: booking.lockCode,
        },
        request.origin,
      );
      return accept();
    }),
  },
  confirm_open_lock: {
    method: 'POST',
    path: '/bookings/{uuid}/lock',
    answer: ofBooking((centre, { body }, booking) => {
      // The first test matters: with no code asked for, a missing pin would equal the missing code
      // and open the lock.
      if (!booking.lockCode || body?.pin !== booking.lockCode) return refuse('wrong code');
      // Each code opens once; the next opening needs a new request.
      booking.lockCode = undefined;
      booking.openedAt = centre.now().getTime();
      return accept();
    }),
  },
  generate_invoice_document: {
    method: 'GET',
    path: '/bookings/{uuid}/invoice',
    answer: ofBooking((_centre, { origin }, booking) => accept({ document: `${origin}/site/faturas/${booking.uuid}` })),
  },
};
