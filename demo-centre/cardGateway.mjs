/*
 * Answers the requests of a pretend card gateway. The widget script replaces the page's payment
 * form with card fields and posts them to /gateway/cards. That call either settles the card at
 * once through authorizeCard or sends the browser to a bank page, where the customer's choice
 * settles it. Nothing is kept between these steps here: transaction, return address and last
 * figures travel in the query.
 */
import { authorizeCard } from './services/quva/payments.mjs';
import { escape, webPage } from './webPage.mjs';

/**
 * Plays the gateway that cards are entered at. Its script draws the form into the app's page, so that no card ever
 * reaches the app; and what is asked here is written down nowhere.
 */

const scriptOf = (origin) => `(() => {
  const script = document.currentScript;
  const form = document.querySelector('form.paymentSPG');
  const config = JSON.parse(form.getAttribute('spg-config'));
  const style = JSON.parse(form.getAttribute('spg-style'));
  const transaction = new URL(script.src).searchParams.get('id');
  const fields = [
    ['number', 'Número do cartão', 'cc-number', 'numeric', 19],
    ...(config.hideCardholderName ? [] : [['holder', 'Nome no cartão', 'cc-name', 'text', 60]]),
    ['expiry', 'Validade (MM/AA)', 'cc-exp', 'numeric', 5],
    ['cvv', 'CVV', 'cc-csc', 'numeric', 4],
  ];
  for (const [weight, name] of [[400, 'Regular'], [700, 'Bold']]) {
    const font = new FontFace('Lato', 'url(${origin}/site/fonts/Lato-' + name + '.ttf)', { weight });
    font.load().then(() => document.fonts.add(font));
  }
  document.body.style.cssText = 'margin:0;padding:8px 20px;font:16px Lato,system-ui,sans-serif;background:' + style.color.body.background + ';color:' + style.color.body.text;
  form.noValidate = true;
  form.innerHTML = '<h1 style="font-size:22px">Dados do cartão</h1>' + fields.map(([name, label, complete, mode, length]) =>
    '<label style="display:block;margin:16px 0;font-size:14px">' + label +
    '<input name="' + name + '" autocomplete="' + complete + '" inputmode="' + mode + '" maxlength="' + length + '" ' +
    'style="display:block;box-sizing:border-box;width:100%;height:52px;margin-top:6px;padding:0 16px;border:1px solid #ccc;border-radius:8px;font:inherit"></label>').join('') +
    '<p role="alert" style="min-height:22px;color:#b00020"></p>' +
    '<button style="width:100%;height:55px;border:0;border-radius:30px;font:inherit;font-weight:700;color:#fff;background:' + style.color.primary + '">Guardar cartão</button>';
  const grouped = (text, size, sign) => (text.replace(/\\D/g, '').match(new RegExp('.{1,' + size + '}', 'g')) || []).join(sign);
  form.elements.number.addEventListener('input', ({ target }) => { target.value = grouped(target.value, 4, ' '); });
  form.elements.expiry.addEventListener('input', ({ target }) => { target.value = grouped(target.value, 2, '/').slice(0, 5); });
  form.addEventListener('submit', async (event) => {
    event.preventDefault();
    const card = Object.fromEntries(new FormData(form));
    const problem = !/^(\\d{4} ?){4}$/.test(card.number) ? 'O número do cartão tem 16 algarismos.'
      : !/^(0[1-9]|1[0-2])\\/\\d\\d$/.test(card.expiry) ? 'Indique a validade como no cartão: MM/AA.'
      : !/^\\d{3,4}$/.test(card.cvv) ? 'O CVV são os três algarismos no verso.' : '';
    form.querySelector('[role=alert]').textContent = problem;
    if (problem) return;
    form.querySelector('button').disabled = true;
    const answer = await fetch(${JSON.stringify(`${origin}/gateway/cards`)}, {
      method: 'POST',
      headers: { 'content-type': 'application/json' },
      body: JSON.stringify({ ...card, transaction, redirectUrl: config.redirectUrl }),
    });
    // In place of the form: the browser's Back belongs to the app around it.
    window.location.replace((await answer.json()).next);
  });
})();`;

/** How a card's bank answers, told by its last figures: 0002 refuses it, 3220 wants it confirmed on a page of its own. */
const addCard = (centre, { body, origin }) => {
  const { number = '', transaction, redirectUrl } = body ?? {};
  // The form groups the figures with spaces, so these go first: "1234 5678 9012 3220" gives
  // "3220".
  const lastFigures = String(number).replace(/\D/g, '').slice(-4);
  if (lastFigures === '3220') {
    // On this way authorizeCard is not called yet; that waits for the bank page. The names
    // transaction, return and card are the ones that takeDecision reads.
    const query = new URLSearchParams({ transaction, return: redirectUrl, card: lastFigures });
    return { body: { next: `${origin}/gateway/bank?${query}` } };
  }
  // Approved or refused, the browser goes on to the same address; the outcome is handed only to
  // authorizeCard.
  authorizeCard(centre, transaction, { isApproved: lastFigures !== '0002', lastFigures });
  return { body: { next: redirectUrl } };
};

/**
 * The address holds a query whose parts are joined by "&", so it is escaped for the attribute. The
 * label goes in as it is and must be plain text or ready markup.
 */
const button = (address, label) =>
  `<p><a href="${escape(address)}" style="display:block;padding:16px;border-radius:30px;background:#17323a;color:#fff;text-align:center;text-decoration:none">${label}</a></p>`;

/** The bank asks its customer before the card counts. */
const askCustomer = ({ query, origin }) => {
  // Passes the whole query on, since the decision needs the transaction and the return address as
  // well as the card shown here.
  const answer = (decision) => `${origin}/gateway/bank/${decision}?${new URLSearchParams(query)}`;
  return webPage(
    'Banco do Rio',
    `<h1>Banco do Rio</h1><p>O Centro da Ribeira quer guardar o seu cartão terminado em ${escape(query.card)}.</p>
${button(answer('sim'), 'Confirmar')}${button(answer('nao'), 'Recusar')}`,
  );
};

/**
 * Makes the handler for one fixed decision, so that both links of the bank page share the same
 * steps.
 */
const takeDecision =
  (isApproved) =>
  (centre, { query }) => {
    // The card is settled before the redirect is answered, so the decision has been handed over
    // when the browser returns to the app's page.
    authorizeCard(centre, query.transaction, { isApproved, lastFigures: query.card });
    return { status: 302, headers: { location: query.return } };
  };

/**
 * Keys are the method and the path after its first segment. They must match the addresses built
 * above, such as /gateway/bank/sim for "GET bank/sim".
 */
const calls = {
  'GET assets/js/widget.js': (_centre, { origin }) => ({
    headers: { 'content-type': 'text/javascript; charset=utf-8' },
    body: scriptOf(origin),
  }),
  'POST cards': addCard,
  'GET bank': (_centre, request) => askCustomer(request),
  'GET bank/sim': takeDecision(true),
  'GET bank/nao': takeDecision(false),
};

/**
 * Finds the handler by method and path and returns its answer. The segments gateway, bank, sim of
 * a GET become "GET bank/sim"; a name that is not in the table, also a known path with another
 * method, gets 404.
 */
export const cardGateway = (centre, request) => {
  const name = `${request.method} ${request.segments.slice(1).join('/')}`;
  return Object.hasOwn(calls, name) ? calls[name](centre, request) : { status: 404, body: { error: 'Not found' } };
};
