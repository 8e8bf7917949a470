/*
 * Takes orders for gift cards: checks the lines, tax number and phone, then numbers the order,
 * makes a payment reference and mails the buyer. The only state is the count of orders, from which
 * both number and reference follow.
 */
import { expectedKey, secretsDocument } from '../secrets.mjs';
import { defineService } from './service.mjs';

/** The shop that sells the centre's gift cards. */

const key = 'gift_card';

const refuse = (text) => ({ status: 400, body: { success: false, errors: [text], data: null } });

/** The last figure of a Portuguese tax number follows from the others. */
const isTaxNumber = (nif) => {
  if (!/^[1-9]\d{8}$/.test(nif)) return false;
  // Weights run from 9 down to 2. For 12345678 the sum is 156, the rest by 11 is 2, and 11 - 2
  // makes the last figure 9. Rests of 0 and 1 give 0, as 11 and 10 are not single figures.
  const rest = [...nif.slice(0, 8)].reduce((sum, figure, index) => sum + Number(figure) * (9 - index), 0) % 11;
  return Number(nif[8]) === (rest < 2 ? 0 : 11 - rest);
};

/** Numbers of nine figures are Portuguese: mobile ones begin with 9. */
const hasMBWay = (number) => /^\d{6,15}$/.test(number) && (number.length !== 9 || number.startsWith('9'));

const isLine = ({ quantity, amount, kindOfPackage }) =>
  Number.isInteger(quantity) && quantity >= 0 && amount >= 25 && amount <= 2500 && [1, 4].includes(kindOfPackage);

/**
 * Two cards of 50 in package 4 to another address cost 2 * (50 + 1 + 1.5) + 3.5 = 108.5.
 */
const priceOf = ({ cartItens, sendOtherAddress }) =>
  cartItens.reduce(
    (sum, { quantity, amount, kindOfPackage }) => sum + quantity * (amount + 1 + (kindOfPackage === 4 ? 1.5 : 0)),
    sendOtherAddress ? 3.5 : 0,
  );

export const giftCards = defineService({
  key,
  entry: { shopping_center_id: 'ribeira' },
  // Both keys must match; undefined lets the call go on.
  refuse: (_centre, { headers, origin }) =>
    headers.apikey === expectedKey(key) &&
    headers.apikeydirectorder === secretsDocument(origin).giftcardstore_api_key_direct_order
      ? undefined
      : { status: 403, body: { success: false, errors: ['Unknown key'] } },
  calls: {
    create_new_order: {
      method: 'POST',
      path: '/orders',
      answer: (centre, { body, origin }) => {
        const { cartItens: lines, email, nif, paymentOption, mbWayPhoneNumber = '' } = body ?? {};
        // A line may have quantity 0, but not all of them. An empty list passes every and fails
        // some.
        if (!Array.isArray(lines) || !lines.every(isLine) || !lines.some(({ quantity }) => quantity)) {
          return refuse('No cards');
        }
        if (!isTaxNumber(String(nif))) return refuse('O NIF indicado não é válido');
        const isMBWay = paymentOption === 'mbway';
        if (isMBWay && !hasMBWay(mbWayPhoneNumber.replace(/\s/g, ''))) return refuse('Número MbWay inválido');
        const state = centre[key];
        // Counted only after all checks, so a refused order uses up no number.
        state.orders += 1;
        // The first order gives 412007919, written "412 007 919".
        const reference = String(412_000_000 + state.orders * 7_919).replace(/(\d{3})(?=\d)/g, '$1 ');
        const data = { orderId: state.orders, entityMultiBanco: '21098', referenceMultiBanco: reference };
        const price = `${priceOf(body).toFixed(2).replace('.', ',')} €`;
        centre.sendMessage(
          {
            kind: 'mail',
            to: email,
            subject: 'A sua encomenda de cartões-presente',
            text: isMBWay
              ? `Recebemos a sua encomenda de ${price}. Aceite o pagamento na aplicação MB WAY.`
              : `Recebemos a sua encomenda de ${price}. Entidade ${data.entityMultiBanco}, referência ${reference}.`,
          },
          origin,
        );
        return { body: { success: true, errors: [], data } };
      },
    },
  },
  createState: () => ({ orders: 0 }),
});
