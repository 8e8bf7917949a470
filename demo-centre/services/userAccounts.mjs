/*
 * Plays the back end for visitors' accounts, with its state under one key of the centre: accounts,
 * codes, sessions and the waiting time of each phone number. Signing up, signing in and changing
 * an address or number mostly take two calls: the first leaves a code and sends it out by mail or
 * SMS, the second takes the code and acts on its account. Sessions map a token to the account
 * object itself, so an edit shows at once in each of them, and other back ends look visitors up in
 * the same map.
 */
import { randomBytes } from 'node:crypto';

import { visitors } from '../data/visitors.mjs';
import { expectedKey } from '../secrets.mjs';
import {
  digitCode,
  done,
  forVisitor,
  giveCode,
  key,
  letterCode,
  linkToken,
  refusal,
  sameText,
  takeCode,
} from './accountCalls.mjs';
import { benefitCalls } from './benefits.mjs';
import { retailCardCalls } from './retailCard.mjs';
import { defineService, requireKey } from './service.mjs';
import { hasToken } from './tokens.mjs';

/** The visitors' accounts: sign-up, the four ways to sign in, profile and coupons. */

const timeBetweenSms = 60_000;

const wrongCode = () => refusal(400, 'invalid_token', 'The code is wrong, used or too old.');

/** The call that signs in by PIN names the prefix without its "+". */
const samePrefix = (one, other) => String(one).replace('+', '') === String(other).replace('+', '');
const fromBase64 = (text) => Buffer.from(text, 'base64').toString('utf8');

const findByEmail = (state, email) => state.accounts.find((account) => sameText(account.email, email));
/**
 * An account without a number is passed over first; otherwise a request without one would match
 * it, as undefined equals undefined.
 */
const findByPhone = (state, countryCode, phoneNumber) =>
  state.accounts.find(
    (account) =>
      account.phoneNumber && account.phoneNumber === phoneNumber && samePrefix(account.countryCode, countryCode),
  );

/** The address that the app gave for a mail, with the token that makes it work. */
const linkWith = (uri, token) => (uri ? `${uri}${uri.includes('?') ? '&' : '?'}token=${token}` : undefined);

const startSession = (centre, account) => {
  const tokenUser = randomBytes(24).toString('base64url');
  centre[key].sessions.set(tokenUser, account);
  return tokenUser;
};

const signInAnswer = (centre, account) => ({
  body: {
    id: account.id,
    tokenUser: startSession(centre, account),
    countryCode: account.countryCode,
    phoneNumber: account.phoneNumber,
    isPlazanetUser: Boolean(account.phoneNumber),
  },
});

/**
 * Compares by identity, so the object in the map must be the one in accounts. JavaScript allows
 * deleting the current entry while it walks a Map and skips none of the rest.
 */
const endSessions = (centre, account) => {
  const { sessions } = centre[key];
  for (const [token, owner] of sessions) if (owner === account) sessions.delete(token);
};

/**
 * The wait belongs to the number, whatever the account or purpose: a code to sign in also holds
 * back one to register the same number.
 */
const sendSms = (centre, { origin }, purpose, account, countryCode, phoneNumber) => {
  const state = centre[key];
  const to = `${countryCode} ${phoneNumber}`;
  const now = centre.now().getTime();
  // With an SMS at 0 ms the number unlocks at 60000: a request at 58999 is refused, one at 59000
  // goes through. A number without an entry gets 0 and doesn't wait.
  const unlock = state.nextSms.get(to) ?? 0;
  // The app counts whole seconds, so its button wakes up to one second early.
  if (now < unlock - 1000) return refusal(400, 'unlock_time', new Date(unlock).toISOString());
  // Comes after the wait check, so a refused request makes no new code. The number travels with
  // the code as its data, which takeSmsCode and the registration of a number read back.
  const code = giveCode(centre, purpose, account, digitCode(), { countryCode, phoneNumber });
  state.nextSms.set(to, now + timeBetweenSms);
  centre.sendMessage({ kind: 'sms', to, text: `Centro da Ribeira: o seu código é ${code}.`, code }, origin);
  return { body: { unlock_time: new Date(now + timeBetweenSms).toISOString(), token: linkToken() } };
};

/** Who has used a code need not wait for the next one. */
const takeSmsCode = (centre, purpose, code, isRight) => {
  const found = takeCode(centre, purpose, code, isRight);
  // The key must be built just as sendSms builds it. A code from a sign-in mail has no data, so it
  // clears no wait.
  if (found?.data) centre[key].nextSms.delete(`${found.data.countryCode} ${found.data.phoneNumber}`);
  return found;
};

const sendSignUpMail = (centre, { body, origin }, account) => {
  // One value serves as both the code and the token in the link, so confirm_sign_up accepts it
  // either way.
  const code = giveCode(centre, 'sign_up', account, body.useTwoFactorToken ? letterCode() : linkToken());
  centre.sendMessage(
    {
      kind: 'mail',
      to: account.email,
      subject: 'Confirme o seu e-mail',
      text: `Olá ${account.name || ''}, confirme o seu e-mail para começar.`,
      code,
      link: linkWith(body.uri, code),
    },
    origin,
  );
};

const sendLinkMail = (centre, { body, origin }, purpose, account, subject, text, data) => {
  const token = giveCode(centre, purpose, account, linkToken(), data);
  // A change of address goes to the new one, so that opening the mail proves it can be reached.
  const to = data?.newEmail ?? account.email;
  centre.sendMessage({ kind: 'mail', to, subject, text, link: linkWith(body.uri, token) }, origin);
};

/** What the other back ends know a visitor's things by is the e-mail: they go along with a new one. */
const moveBelongings = (centre, from, to) => {
  const { accumulators } = centre.loyal;
  // The old entry is taken out before the new one is written: if just the capitals of an address
  // change, both keys are the same and the other order would lose the entry.
  const own = accumulators[from.toLowerCase()];
  delete accumulators[from.toLowerCase()];
  if (own) accumulators[to.toLowerCase()] = own;
  for (const record of [...centre.zel.receipts, ...centre.quva.visitors]) {
    if (sameText(record.email, from)) record.email = to;
  }
};

/**
 * Sign-up and edit_user copy only these from a request, so a body can't set id, active or
 * isConfirmed. A field that is left out stays as it was, while false or an empty text is stored.
 */
const profileFields = [
  'name',
  'surname',
  'gender',
  'maritalStatus',
  'phoneNumber',
  'postalCode',
  'locality',
  'dateOfBirth',
  'newsletter',
  'smsUnsubscribe',
];

const calls = {
  sign_up: {
    method: 'POST',
    answer: (centre, request) => {
      const { email, password, ...fields } = request.body ?? {};
      if (!email || !password) return refusal(400, 'invalid_data', 'An e-mail and a password are needed.');
      const state = centre[key];
      if (findByEmail(state, email)) return refusal(409, 'already_exists', 'The account exists.');
      // The account starts without isConfirmed, so login refuses it with 10002 until it has been
      // confirmed.
      const account = { id: String(++state.lastId), email, password, active: true };
      for (const field of profileFields) if (fields[field] !== undefined) account[field] = fields[field];
      state.accounts.push(account);
      sendSignUpMail(centre, request, account);
      return { status: 201, body: {} };
    },
  },
  resend_confirm_sign_up: {
    method: 'PUT',
    answer: (centre, request) => {
      const account = findByEmail(centre[key], request.body?.email);
      if (!account || account.isConfirmed) return refusal(400, 'not_found', 'No account waits for its confirmation.');
      sendSignUpMail(centre, request, account);
      return done;
    },
  },
  confirm_sign_up: {
    method: 'PUT',
    answer: (centre, { body }) => {
      const found = takeCode(centre, 'sign_up', body?.token);
      if (!found) return wrongCode();
      found.account.isConfirmed = true;
      return { body: { id: found.account.id, tokenUser: startSession(centre, found.account) } };
    },
  },
  login: {
    method: 'POST',
    answer: (centre, { body }) => {
      const account = findByEmail(centre[key], body?.email);
      if (!account) return refusal(400, '10000', 'No such account.');
      // The order decides which code the caller sees: a wrong password hides that the mail is
      // unconfirmed, and the missing number comes last. Accounts from the old site get in without
      // a number.
      if (account.password !== body.password) return refusal(400, '10001', 'The password is wrong.');
      if (!account.isConfirmed) return refusal(400, '10002', 'The e-mail is not confirmed.');
      if (!account.phoneNumber && !account.isFromOldSite)
        return refusal(400, '10003', 'No mobile number is registered.');
      return signInAnswer(centre, account);
    },
  },
  login_email: {
    method: 'PUT',
    answer: (centre, request) => {
      const account = findByEmail(centre[key], request.body?.email);
      if (!account) return refusal(400, '10000', 'No such account.');
      sendLinkMail(
        centre,
        request,
        'login',
        account,
        'A sua ligação de acesso',
        'Abra a ligação para entrar na sua conta.',
      );
      return done;
    },
  },
  login_mobile: {
    method: 'PUT',
    answer: (centre, request) => {
      const { countryCode, phoneNumber } = request.body ?? {};
      const account = findByPhone(centre[key], countryCode, phoneNumber);
      if (!account) return refusal(400, '10000', 'No such account.');
      return sendSms(centre, request, 'login', account, countryCode, phoneNumber);
    },
  },
  confirm_login: {
    method: 'POST',
    answer: (centre, { body }) => {
      // login_email and login_mobile both leave their code under the purpose 'login', so this call
      // completes either.
      const found = takeSmsCode(centre, 'login', body?.token);
      return found ? signInAnswer(centre, found.account) : wrongCode();
    },
  },
  validate_user_has_pin: {
    method: 'GET',
    path: '/has_pin/{countryCode}/{phoneNumber}',
    // Both parts of the path come as Base64: KzM1MQ== stands for +351. An unknown number answers
    // false, just like an account without a PIN.
    answer: (centre, { parameters: { countryCode, phoneNumber } }) => ({
      body: { hasPin: Boolean(findByPhone(centre[key], fromBase64(countryCode), fromBase64(phoneNumber))?.pin) },
    }),
  },
  login_pin: {
    method: 'POST',
    answer: (centre, { body }) => {
      const account = findByPhone(centre[key], body?.countryCode, body?.phoneNumber);
      // An account without a PIN is refused before the comparison, since a body without one would
      // otherwise equal it.
      if (!account?.pin || account.pin !== body.pin) return refusal(400, '10001', 'The PIN is wrong.');
      return signInAnswer(centre, account);
    },
  },
  set_pin: {
    method: 'PUT',
    answer: forVisitor((centre, { body }, account) => {
      if (!/^\d{4}$/.test(body.pin)) return refusal(400, 'invalid_pin', 'A PIN has four digits.');
      account.pin = body.pin;
      return done;
    }),
  },
  /** Says nothing about whether the address has an account. */
  forgot_password: {
    method: 'PUT',
    answer: (centre, request) => {
      const account = findByEmail(centre[key], request.body?.email);
      if (account) {
        const text = 'Abra a ligação para definir uma nova palavra-passe.';
        sendLinkMail(centre, request, 'password', account, 'Nova palavra-passe', text);
      }
      return done;
    },
  },
  reset_password: {
    method: 'PUT',
    answer: (centre, { body }) => {
      // The token alone isn't enough: the e-mail in the request must belong to the account that
      // the token was given for.
      const found = takeCode(centre, 'password', body?.token, ({ account }) => sameText(account.email, body.email));
      if (!found) return wrongCode();
      found.account.password = body.password;
      endSessions(centre, found.account);
      return done;
    },
  },
  reset_password_loggedin: {
    method: 'PUT',
    answer: forVisitor((centre, { body }, account) => {
      if (account.password !== body.currentPassword) return { status: 400, body: { status: 401 } };
      account.password = body.password;
      // Ends the old sessions before it starts the new one; the other way round, the fresh token
      // would be deleted too.
      endSessions(centre, account);
      return { body: { tokenUser: startSession(centre, account) } };
    }),
  },
  mobile_verify: {
    method: 'POST',
    answer: forVisitor((centre, { body }, account) => {
      const owner = findByPhone(centre[key], body.countryCode, body.phoneNumber);
      return { body: { id: account.id, phoneAlreadyExists: Boolean(owner) && owner !== account } };
    }),
  },
  mobile_register: {
    method: 'POST',
    answer: forVisitor((centre, request, account) => {
      const { countryCode, phoneNumber } = request.body;
      if (!/^\d{6,}$/.test(phoneNumber)) return refusal(400, 'invalid_phone', 'That is no mobile number.');
      // The number stays apart until its code comes back, so the visitor keeps the old one
      // meanwhile and a resend knows where to go.
      account.pendingPhone = { countryCode, phoneNumber };
      return sendSms(centre, request, 'mobile', account, countryCode, phoneNumber);
    }),
  },
  mobile_resend_register_confirmation: {
    method: 'PUT',
    answer: forVisitor((centre, request, account) => {
      // The first code for a number that is registered already may never have been asked for.
      const { countryCode, phoneNumber } = account.pendingPhone ?? account;
      if (!phoneNumber) return refusal(400, 'invalid_phone', 'No number waits for its confirmation.');
      return sendSms(centre, request, 'mobile', account, countryCode, phoneNumber);
    }),
  },
  mobile_register_confirmation: {
    method: 'POST',
    answer: forVisitor((centre, { body }, account) => {
      const found = takeSmsCode(centre, 'mobile', body.token, (one) => one.account === account);
      if (!found) return wrongCode();
      // A number belongs to one account: the last that proved to have it.
      const owner = findByPhone(centre[key], found.data.countryCode, found.data.phoneNumber);
      // Must come before the assignment: when visitors confirm a number that is already theirs,
      // owner is account, and deleting afterwards would wipe it.
      if (owner) delete owner.phoneNumber;
      Object.assign(account, found.data, { isConfirmed: true });
      delete account.pendingPhone;
      return signInAnswer(centre, account);
    }),
  },
  fetch_user: {
    method: 'POST',
    answer: forVisitor((_centre, _request, account) => {
      // Whatever isn't named here goes out with the rest, so a new private field on an account
      // must be added to this list. The PIN is shown only as hasPin.
      const {
        password: _password,
        pin,
        pendingPhone: _pending,
        isConfirmed: _confirmed,
        isFromOldSite: _old,
        ...shown
      } = account;
      return { body: { ...shown, hasPin: Boolean(pin) } };
    }),
  },
  edit_user: {
    method: 'PUT',
    answer: forVisitor((_centre, { body }, account) => {
      for (const field of profileFields) if (body[field] !== undefined) account[field] = body[field];
      return done;
    }),
  },
  set_user_newsletter: {
    method: 'PUT',
    answer: forVisitor((_centre, { body }, account) => {
      account.newsletter = body.newsletter;
      return done;
    }, 'tokenUSer'),
  },
  change_email: {
    method: 'PUT',
    answer: forVisitor((centre, request, account) => {
      const { newEmail } = request.body;
      if (findByEmail(centre[key], newEmail))
        return refusal(409, 'already_exists', 'Another account has this address.');
      const text = 'Abra a ligação para confirmar o novo endereço.';
      sendLinkMail(centre, request, 'email', account, 'Confirme o novo e-mail', text, { newEmail });
      return done;
    }),
  },
  /** The token of the mail is proof enough: the app has signed the visitor out by now. */
  confirm_change_email: {
    method: 'PUT',
    answer: (centre, { body }) => {
      const found = takeCode(centre, 'email', body?.code, ({ data }) => sameText(data.newEmail, body.newEmail));
      if (!found) return wrongCode();
      // Runs while the account still has its old address, which is the key to the belongings.
      moveBelongings(centre, found.account.email, found.data.newEmail);
      found.account.email = found.data.newEmail;
      return done;
    },
  },
  anonymize_user: {
    method: 'PUT',
    answer: forVisitor((centre, _request, account) => {
      endSessions(centre, account);
      // Replaces the array instead of changing it, so hold no reference to the old one. The
      // sessions end as well, because they would keep the account object in use.
      centre[key].accounts = centre[key].accounts.filter((one) => one !== account);
      return { body: {} };
    }),
  },
  ...benefitCalls,
  ...retailCardCalls,
  /** Somebody without an account agreed to be reached. */
  simple_register: {
    method: 'POST',
    answer: (_centre, { body }) =>
      body?.email ? { status: 201, body: {} } : refusal(400, 'invalid_data', 'An e-mail is needed.'),
  },
};

const knowsKey = requireKey('apikey', expectedKey(key));

export const userAccounts = defineService({
  key,
  calls,
  refuse: (centre, request) =>
    knowsKey(centre, request) ??
    (hasToken(centre, 'vantor_hub_plazanet_auth', request)
      ? undefined
      : { status: 401, body: { status: 401, title: 'Unauthorized' } }),
  // The accounts and lastId that the calls use must come from visitors, as nothing here creates
  // them. nextSms holds times in milliseconds by prefix and number.
  createState: (centre) => ({ ...visitors(centre.now()), codes: [], sessions: new Map(), nextSms: new Map() }),
});
