/*
 * Keeps the payment methods in a visitor's parking file and moves them from pending to active,
 * canceled or deleted. No timer does this: settleAll compares the centre's clock with the time of
 * asking whenever a call reads the methods, so it has to run before an answer is built. A phone
 * number is settled by its own answer, a card by authorizeCard, and both end in settle, which also
 * picks the default.
 */
import { randomBytes, randomUUID } from 'node:crypto';

import { accept, key, refuse } from './envelope.mjs';
import { answerOf } from './mbWay.mjs';
import { byUuid, charge, fileOf, makeDefault, ofSession } from './parking.mjs';
import { ofVisitor } from './visitors.mjs';

/** How visitors pay for parking: MB WAY numbers and cards. */

const longestWait = 10 * 60_000;

/** The first method that works pays for parking until another one is chosen. */
const settle = (file, method, isApproved) => {
  // Approval becomes the default unless an active default exists; a default in any other state
  // does not hold the place.
  method.state = isApproved ? 'active' : 'canceled';
  if (isApproved && !file.methods.some((one) => one.default && one.state === 'active'))
    makeDefault(file.methods, method);
};

/** Lets phones answer that were asked, and forgets what nobody has answered. */
const settleAll = (centre, file) => {
  // One reading of the clock serves the whole pass, so all methods are judged at the same moment.
  const now = centre.now().getTime();
  for (const method of file.methods) {
    const asked = centre[key].payments.requests.get(method.uuid);
    // Methods without a remembered request keep their state, and a settled or deleted one is never
    // settled again here.
    if (method.state !== 'pending' || !asked) continue;
    const { isAnswered, isApproved, after } = answerOf(method.params?.phone_number);
    if (method.payment_method_type === 'mbway' && isAnswered && now >= asked.time + after) {
      // An answer that is due goes before the ten-minute limit, so a late look at an approved
      // number still makes it active.
      settle(file, method, isApproved);
    } else if (now >= asked.time + longestWait) settle(file, method, false);
  }
  return file;
};

/**
 * Turns the argument order round: answers get the file first, then the request, then the centre.
 */
const ofFile = (answer) =>
  ofVisitor((centre, request, visitor) => answer(settleAll(centre, fileOf(centre, visitor)), request, centre));

/**
 * Searches the visitor's own file, so a uuid from another visitor's file is refused like an
 * unknown one.
 */
const ofMethod = (answer) =>
  ofFile((file, request) => {
    const method = byUuid(file.methods, request.parameters.uuid);
    return method ? answer(file, method) : refuse('payment method not found');
  });

const addMethod = (centre, file, type, fields) => {
  const method = { uuid: randomUUID(), payment_method_type: type, state: 'pending', default: false, ...fields };
  file.methods.push(method);
  // The entry holds the same file and method objects, not copies, so authorizeCard changes what
  // the visitor's list shows.
  centre[key].payments.requests.set(method.uuid, { time: centre.now().getTime(), file, method });
  return method;
};

export const createPayments = () => ({ requests: new Map(), cards: new Map() });

/**
 * What the card gateway tells once a card was entered: the method works or not. Of the card only the last figures come
 * here.
 */
export const authorizeCard = (centre, transaction, { isApproved, lastFigures }) => {
  const { cards, requests } = centre[key].payments;
  const request = requests.get(cards.get(transaction));
  // An unknown transaction finds no request and ends here too. A second report about the same card
  // returns false, because the first one ended the pending state.
  if (request?.method.state !== 'pending') return false;
  request.method.display_hints = { display_name: `•••• ${lastFigures}` };
  settle(request.file, request.method, isApproved);
  return true;
};

/**
 * ofVisitor reads the parameter visitor_uuid, so the placeholder must keep this name.
 */
const methodsPath = '/visitors/{visitor_uuid}/payment-methods';

export const paymentCalls = {
  /** Without those that are gone, so that their numbers can be added again. */
  fetch_payment_method: {
    method: 'GET',
    path: methodsPath,
    answer: ofFile((file) =>
      accept(file.methods.filter(({ state }) => ['pending', 'active', 'suspended'].includes(state))),
    ),
  },
  create_payment_method_mbway: {
    method: 'POST',
    path: `${methodsPath}/mbway`,
    answer: ofFile((file, { body }, centre) => {
      const { phone_number: number, country_code: prefix } = body ?? {};
      // Digits alone, six or more: 912345678 passes, +351912345678 does not, as the prefix comes
      // in its own field.
      if (!/^\d{6,}$/.test(number) || !prefix) return refuse('invalid phone number');
      return accept(
        addMethod(centre, file, 'mbway', {
          params: { phone_number: number, country_code: prefix },
          display_hints: { display_name: number },
        }),
      );
    }),
  },
  create_payment_method_credit_card: {
    method: 'POST',
    path: `${methodsPath}/card`,
    answer: ofFile((file, _request, centre) => {
      const method = addMethod(centre, file, 'cc', { display_hints: { display_name: '' } });
      const transaction = randomUUID();
      centre[key].payments.cards.set(transaction, method.uuid);
      // The authorization details go into a copy, so later lists of methods do not show the
      // transaction.
      return accept({
        ...method,
        authorization_info: { transaction_id: transaction, form_context: randomBytes(24).toString('base64') },
      });
    }),
  },
  authorization_status_payment_method: {
    method: 'POST',
    path: `${methodsPath}/{uuid}/authorization`,
    answer: ofMethod((_file, method) => accept(method)),
  },
  default_payment_method: {
    method: 'POST',
    path: `${methodsPath}/{uuid}/default`,
    answer: ofMethod((file, method) => {
      if (method.state !== 'active') return refuse('payment method is not active');
      makeDefault(file.methods, method);
      return accept(method);
    }),
  },
  delete_payment_method: {
    method: 'DELETE',
    path: `${methodsPath}/{uuid}`,
    answer: ofMethod((_file, method) => {
      // The record stays in the file and is filtered out when listed. Leaving the pending state
      // also keeps a late card report from reviving it.
      Object.assign(method, { state: 'deleted', default: false });
      return accept(method);
    }),
  },
  /** Charged again, the stay waits for its payment from now on. */
  retry_payment: {
    method: 'POST',
    path: '/parking/sessions/{uuid}/payment',
    answer: ofSession((centre, { body }, { file, session }) => {
      // This call does not come through ofFile, so it settles the methods itself; otherwise a
      // number approved meanwhile would still count as pending.
      const method = byUuid(settleAll(centre, file).methods, body?.payment_method_uuid);
      if (method?.state !== 'active') return refuse('payment method is not active');
      // The outcome is set before it takes effect: a failure counts once the clock has reached
      // settledAt.
      if (session.outcome !== 'failed' || centre.now().getTime() < session.settledAt) return refuse('nothing to pay');
      session.method = method.uuid;
      charge(centre, session, method, method.payment_method_type === 'mbway' ? answerOf('').after : undefined);
      return accept({});
    }),
  },
};
