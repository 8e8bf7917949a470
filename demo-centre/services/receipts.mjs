/*
 * Takes uploaded receipts and walks them through scanning and scanned to validated or rejected,
 * with to_verify in between when the visitor asks the centre. Nothing runs in the background:
 * bringUpToDate moves the states on by the clock, and the calls that look up receipts, like the
 * desk, go through it first. Readings and purchases follow the number of uploads, so the same
 * order of uploads gives the same results. Validation and its reversal go through settle, which
 * keeps the visitor's balance in step.
 */
import { randomUUID } from 'node:crypto';

import { stores } from '../data/stores.mjs';
import { expectedKey, sharedToken } from '../secrets.mjs';
import { raiseBalance } from './loyal.mjs';
import { defineService } from './service.mjs';

/** Reads the receipts that visitors send, and lets the centre decide on those that it could not read for sure. */

const key = 'zel';
const day = 24 * 60 * 60 * 1000;
const readingTime = 2500;
/** How long the centre takes to look at a receipt itself. */
const decisionTime = 60_000;
const reasons = 13;

/** Ways that a reading can end. An error code stops a receipt where the campaign says so. */
const readings = {
  verified: { automatically_verified: true },
  not_verified: { automatically_verified: false },
  doubtful: { automatically_verified: false, automatic_verification_error: 'store_not_sure' },
  blocked: { automatically_verified: false, automatic_verification_error: 'already_sent' },
  unreadable: { automatically_verified: false, scanned_amount: null, store_name: null, store_logo_url: null },
  never: undefined,
};
/** The uploads take turns; what seldom happens comes on demand only. */
const turns = ['verified', 'not_verified', 'verified', 'doubtful', 'verified', 'unreadable'];

/** Where the receipts come from and what was spent, in turn. */
const purchases = [
  [116, 1240],
  [101, 4590],
  [134, 2385],
  [125, 6712],
  [127, 12999],
  [105, 3995],
];
/**
 * The number wraps round the six purchases: upload 7 gives index 1, so store 101 and an amount of
 * 4590.
 */
const boughtAt = (number) => {
  const [id, amount] = purchases[number % purchases.length];
  return { store: stores.find((store) => store.id === id), amount };
};

const accept = (data) => ({ body: { error_code: 0, data } });
/**
 * Neither answer sets an HTTP status; a caller tells a refusal by an error_code other than 0.
 */
const refuse = (text, code = 1) => ({ body: { error_code: code, data: null, error_message: text } });

const isSame = (one, other) => String(one ?? '').toLowerCase() === String(other ?? '').toLowerCase();

/**
 * Sessions belong to another service's state, so that service has to be part of the same centre.
 */
const readAccount = (centre, { headers }) => centre.vantor_hub_plazanet.sessions.get(headers.tokenuser);

/**
 * Checks the key first (403), then the session (401). The shared token passes without a session,
 * so the calls still compare the account's e-mail themselves.
 */
const checkKeys = (centre, request) => {
  if (request.headers['x-api-key'] !== expectedKey(key)) return { status: 403, body: { error: 'Unknown key' } };
  return request.headers.tokenuser === sharedToken || readAccount(centre, request)
    ? undefined
    : { status: 401, body: { error: 'The session is over' } };
};

/**
 * An unreadable receipt has no amount unless the visitor gave one, and then raises the balance by
 * 0.
 */
const count = (centre, receipt) => raiseBalance(centre, receipt.email, receipt.amount ?? 0);

/**
 * The old status must be looked at before it is overwritten. Validating a receipt of 1240 twice
 * takes 1240 off and adds it again, so it counts once.
 */
const settle = (centre, receipt, status, reason) => {
  // A decision can be taken back: what counted is taken off again.
  if (receipt.status === 'validated') raiseBalance(centre, receipt.email, -(receipt.amount ?? 0));
  // A reason left from an earlier rejection is cleared when the receipt is validated.
  Object.assign(receipt, { status, reject_reason: status === 'rejected' ? reason : undefined });
  if (status === 'validated') count(centre, receipt);
};

/** What time has brought: readings that are done, and the centre's decisions. */
const bringUpToDate = (centre) => {
  const state = centre[key];
  const now = centre.now().getTime();
  for (const receipt of state.receipts) {
    const reading = readings[receipt.reading];
    // The reading "never" has no entry value, so such a receipt stays in scanning however much
    // time passes.
    if (receipt.status === 'scanning' && reading && now >= receipt.time + readingTime) receipt.status = 'scanned';
    if (receipt.status === 'to_verify' && now >= receipt.sentAt + decisionTime) {
      // Every second one is refused, each time for the next reason.
      state.decisions += 1;
      // The counter is raised first: decision 1 validates, 2 rejects with reason 1, 4 with reason
      // 2, 26 with reason 13, and 28 starts again at 1. Decisions from the desk do not move it.
      if (state.decisions % 2) settle(centre, receipt, 'validated');
      else settle(centre, receipt, 'rejected', ((state.decisions / 2 - 1) % reasons) + 1);
    }
  }
  return state.receipts;
};

/**
 * What the visitor sees of a receipt. Later spreads win: the reading can blank the amount and
 * store with null, and a correction then replaces them. Until the scan is over, these fields are
 * left out altogether.
 */
const record = ({ origin }, receipt) => {
  const { store, status } = receipt;
  const isRead = status !== 'scanning';
  return {
    id: receipt.id,
    uuid: receipt.uuid,
    status,
    ...(isRead && {
      scanned_amount: receipt.amount,
      store_name: receipt.storeName ?? store?.name ?? null,
      store_logo_url: store ? `${origin}/outside/storage/files/public/stores/${store.id}.png` : null,
      ...readings[receipt.reading],
    }),
    // What the visitor has corrected counts from then on.
    ...(receipt.isCorrected && { scanned_amount: receipt.amount, store_name: receipt.storeName }),
    scanned_at: new Date(receipt.time).toISOString(),
    reject_reason: receipt.reject_reason ?? null,
  };
};

/**
 * Names the first field that is absent or falsy, so terms_accepted: false is reported as missing
 * too.
 */
const missing = (body) =>
  ['scan_type', 'shopping_center_id', 'customer_email', 'terms_accepted', 'terms_type', 'receipt_document'].find(
    (field) => !body?.[field],
  );

export const receipts = defineService({
  key,
  entry: { shopping_center_id: 'ribeira' },
  refuse: checkKeys,
  calls: {
    scan: {
      method: 'POST',
      path: '/receipts',
      // All checks come before the counters move, so a refused upload uses up no turn, and neither
      // does it use up the reading that the desk has ordered.
      answer: (centre, request) => {
        const { body } = request;
        const absent = missing(body);
        if (absent) return refuse(`${absent} is missing`);
        if (!/^(image\/|application\/pdf)/.test(body.receipt_document.type)) return refuse('not a picture or PDF', 2);
        if (!isSame(readAccount(centre, request)?.email, body.customer_email)) return refuse('not this visitor', 3);
        const state = centre[key];
        // One number picks both the reading and the purchase. Upload 0 is verified with 1240 from
        // store 116; upload 5 is unreadable and gets neither store nor amount.
        const number = state.uploads;
        state.uploads += 1;
        // A reading ordered by the desk holds for one upload. That upload is still counted, so it
        // replaces its turn rather than delaying it.
        const reading = state.next ?? turns[number % turns.length];
        state.next = undefined;
        const { store, amount } = boughtAt(number);
        // The id is a string because it is compared strictly with the placeholder from the path;
        // the first upload gets "9101".
        const receipt = {
          id: String(++state.lastId),
          uuid: randomUUID(),
          email: body.customer_email,
          scanType: body.scan_type,
          status: 'scanning',
          reading,
          time: centre.now().getTime(),
          ...(reading !== 'unreadable' && { store, amount }),
        };
        state.receipts.push(receipt);
        return accept({ id: receipt.id });
      },
    },
    fetch_info: {
      method: 'GET',
      path: '/receipts/{id}',
      answer: (centre, request) => {
        const receipt = bringUpToDate(centre).find(({ id }) => id === request.parameters.id);
        // Somebody else's receipt gets the same answer as an unknown id, so the reply does not
        // tell that it exists.
        return receipt && isSame(readAccount(centre, request)?.email, receipt.email)
          ? accept(record(request, receipt))
          : refuse('no such receipt');
      },
    },
    fetch_user_receipts: {
      method: 'GET',
      path: '/centres/{id}/visitors/{email}/receipts/{scanType}',
      answer: (centre, request) => {
        const { email, scanType } = request.parameters;
        if (!isSame(readAccount(centre, request)?.email, email)) return refuse('not this visitor', 3);
        const own = bringUpToDate(centre).filter((one) => isSame(one.email, email) && one.scanType === scanType);
        return accept(own.map((one) => record(request, one)));
      },
    },
    change_status: {
      method: 'POST',
      path: '/receipts/{id}/status',
      answer: (centre, request) => {
        const {
          status,
          verification_sugested_amount: amount,
          verification_suggested_merchant_name: storeName,
        } = request.body ?? {};
        const receipt = bringUpToDate(centre).find(({ id }) => id === request.parameters.id);
        if (!receipt || !isSame(readAccount(centre, request)?.email, receipt.email)) return refuse('no such receipt');
        // A receipt is sent on once: after this call it is validated or to_verify, and a second
        // call is refused.
        if (receipt.status !== 'scanned') return refuse('already sent');
        // The visitor can claim a receipt directly if its reading was verified; the others have to
        // go to the centre. The lookup cannot fail, since "scanned" is reached only with a reading
        // that has a value.
        if (status === 'validated' && readings[receipt.reading].automatically_verified) {
          settle(centre, receipt, 'validated');
        } else if (status === 'to_verify') {
          // A missing or zero amount keeps the one that was read, and a missing name keeps the
          // store's.
          const corrected = {
            amount: amount ? Number(amount) : receipt.amount,
            storeName: storeName ?? receipt.store?.name,
          };
          // Sets sentAt, from which bringUpToDate counts the minute to the decision. The balance
          // stays as it is until then.
          Object.assign(receipt, corrected, { isCorrected: true, status: 'to_verify', sentAt: centre.now().getTime() });
        } else return refuse('not possible');
        return accept(record(request, receipt));
      },
    },
  },
  // Past receipts as days from now, index into the purchases, status and reason. Their status is
  // set without settle, so creating them raises no balance.
  createState: (centre) => {
    const now = centre.now().getTime();
    const earlier = [
      [-24, 2, 'validated'],
      [-17, 1, 'rejected', 3],
      [-9, 3, 'validated'],
      [-6, 5, 'rejected', 1],
      [-3, 4, 'validated'],
    ].map(([days, purchase, status, reason], index) => ({
      id: String(9001 + index),
      uuid: randomUUID(),
      email: 'marta@exemplo.pt',
      scanType: 'receipt',
      reading: 'verified',
      status,
      reject_reason: reason,
      time: now + days * day,
      ...boughtAt(purchase),
    }));
    // New ids go on from 9100, clear of the earlier ones at 9001 to 9005.
    return { receipts: earlier, uploads: 0, decisions: 0, lastId: 9100 };
  },
});

const decisions = ['validated', 'rejected'];

/** For whoever plays the centre. */
export const receiptDesk = {
  // Shows the planned reading as well, even while the receipt is still in scanning.
  list: (centre) =>
    bringUpToDate(centre).map(({ id, email, status, reading, amount, store, storeName, reject_reason: reason }) => ({
      id,
      email,
      status,
      reading,
      amount,
      store: storeName ?? store?.name,
      reason,
    })),
  /** Says what is wrong with the order, or nothing. */
  decide: (centre, { next, id, status, reason = 1 }) => {
    // An order for the next reading is handled alone; an id or status sent with it is ignored.
    if (next !== undefined) {
      // Looks for the name, not the value, as "never" is a valid choice whose value is undefined.
      if (!Object.hasOwn(readings, next)) return `Readings end in one of these: ${Object.keys(readings).join(', ')}.`;
      centre[key].next = next;
      return undefined;
    }
    // The id may come as a number: 9101 finds the receipt "9101".
    const receipt = bringUpToDate(centre).find((one) => one.id === String(id));
    if (!receipt) return 'Say how the next receipt is read ("next"), or name a receipt by its "id".';
    if (!decisions.includes(status)) return `The centre decides on one of these: ${decisions.join(', ')}.`;
    if (!(Number.isInteger(reason) && reason >= 1 && reason <= reasons))
      return `A reason is a number up to ${reasons}.`;
    // Any status may be decided on, even scanning or an earlier decision; settle corrects the
    // balance.
    settle(centre, receipt, status, reason);
    return undefined;
  },
};
