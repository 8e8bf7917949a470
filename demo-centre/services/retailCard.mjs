/*
 * Links a retail card to an account in three steps that build on each other. The request sends a
 * code to the visitor and returns a nonce, verify exchanges both for a token, and associate
 * exchanges the token for the link. The card number travels with the code and the token, so the
 * number linked at the end is the one named at the start.
 */
import { digitCode, done, forVisitor, giveCode, linkToken, refusal, takeCode } from './accountCalls.mjs';

/** The retail card: a code proves that the visitor holds it. Numbers that end in 00 belong to nobody. */

const isKnown = (number) => /^(185|225)\d{10}$/.test(number) && !number.endsWith('00');
const forCardHolder = (answer) => forVisitor(answer, 'userToken');

export const retailCardCalls = {
  cartao_rovanta_request: {
    method: 'POST',
    answer: forCardHolder((centre, { body, origin }, account) => {
      const { cartaoRovantaNumber: number } = body;
      if (!isKnown(number)) return refusal(400, 'invalid_card', 'There is no such card.');
      const nonce = linkToken();
      // The code leaves by message alone, while the nonce goes back to the caller; verify needs
      // both.
      const code = giveCode(centre, 'card', account, digitCode(), { number, nonce });
      // Of a phone number the last three digits are shown, so 912345678 becomes *** *** 678; an
      // e-mail address is shown whole.
      const contact = account.phoneNumber ? `*** *** ${account.phoneNumber.slice(-3)}` : account.email;
      centre.sendMessage(
        {
          kind: account.phoneNumber ? 'sms' : 'mail',
          to: account.phoneNumber ? `${account.countryCode} ${account.phoneNumber}` : account.email,
          text: `Cartão Rovanta: o seu código é ${code}.`,
          code,
        },
        origin,
      );
      return { body: { nonce, contact } };
    }),
  },
  cartao_rovanta_verify: {
    method: 'POST',
    answer: forCardHolder((centre, { body }, account) => {
      // A right code does not do for another account or another request's nonce.
      const isRight = (one) => one.account === account && one.data.nonce === body.nonceToken;
      const found = takeCode(centre, 'card', body.twoFactorCode, isRight);
      if (!found) return refusal(400, 'invalid_token', 'The code is wrong, used or too old.');
      // Handing on found.data keeps the number with the token, where associate compares it.
      return { body: { token: giveCode(centre, 'card link', account, linkToken(), found.data) } };
    }),
  },
  cartao_rovanta_associate: {
    method: 'POST',
    answer: forCardHolder((centre, { body }, account) => {
      const isRight = (one) => one.account === account && one.data.number === body.cartaoRovantaNumber;
      if (!takeCode(centre, 'card link', body.cartaoRovantaToken, isRight)) {
        return refusal(400, 'invalid_token', 'The card was not proved.');
      }
      account.associatedRovantaCardNumber = body.cartaoRovantaNumber;
      return { status: 201, body: { cartaoRovantaNumber: body.cartaoRovantaNumber } };
    }),
  },
  cartao_rovanta_remove: {
    method: 'DELETE',
    answer: forCardHolder((_centre, { body }, account) => {
      // The caller must name the linked card, so an outdated number does not remove a newer link.
      if (account.associatedRovantaCardNumber !== body.cartaoRovantaNumber) {
        return refusal(400, 'invalid_card', 'The card is not linked.');
      }
      delete account.associatedRovantaCardNumber;
      return done;
    }),
  },
};
