import { randomBytes, randomInt } from 'node:crypto';

/** What all calls to the visitors' accounts share, in whichever file they stand. */

export const key = 'vantor_hub_plazanet';
const codeLife = 15 * 60_000;

export const done = { status: 204 };

export const refusal = (status, code, text) => ({
  status,
  body: { status, errors: { [code]: [text] }, value: [{ errorCode: String(code), errorMessage: text }] },
});

const sessionOver = () => refusal(401, '10000', 'The session is over.');

/** Capitals do not matter in e-mails and codes. Blanks do: the app sends what it has checked. */
export const sameText = (one, other) => String(one ?? '').toLowerCase() === String(other ?? '').toLowerCase();

/** Without the signs that look alike. */
export const letterCode = () =>
  Array.from({ length: 6 }, () => 'ABCDEFGHJKLMNPQRSTUVWXYZ23456789'[randomInt(32)]).join('');
export const digitCode = () => String(randomInt(100_000, 1_000_000));
export const linkToken = () => randomBytes(16).toString('hex').toUpperCase();

/** Codes work once, for one purpose, and a new one replaces those before it. */
export const giveCode = (centre, purpose, account, code, data) => {
  const state = centre[key];
  state.codes = state.codes.filter((one) => one.purpose !== purpose || one.account !== account);
  state.codes.push({ purpose, account, code, data, until: centre.now().getTime() + codeLife });
  return code;
};

export const takeCode = (centre, purpose, code, isRight = () => true) => {
  const state = centre[key];
  const found = state.codes.find(
    (one) => one.purpose === purpose && sameText(one.code, code) && one.until > centre.now().getTime() && isRight(one),
  );
  if (found) state.codes = state.codes.filter((one) => one !== found);
  return found;
};

/** A call of a signed-in visitor; the field that carries the session token is not spelled the same everywhere. */
export const forVisitor =
  (answer, field = 'tokenUser') =>
  (centre, request) => {
    const account = centre[key].sessions.get(request.body?.[field]);
    return account ? answer(centre, request, account) : sessionOver();
  };
