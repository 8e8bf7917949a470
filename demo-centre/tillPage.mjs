/*
 * Draws an HTML page with a heading and a row of buttons for each customer. A button carries its
 * whole request as JSON in its value; one click listener for the page posts that value as it
 * stands and, when the answer is good, reloads so that the sums are drawn anew.
 */
import { escape, webPage } from './webPage.mjs';

const look = `
  h2 { margin: 24px 0 8px; font-size: 19px; }
  button { margin: 0 8px 8px 0; padding: 10px 20px; border: 1px solid #ccd5d7; border-radius: 12px; background: #fff; font: inherit; }`;

const press = `
  document.addEventListener('click', async (event) => {
    const button = event.target.closest('button');
    if (!button) return;
    const answer = await fetch('/control/till', { method: 'POST', headers: { 'content-type': 'application/json' }, body: button.value });
    if (answer.ok) location.reload();
    else button.textContent = 'Não há cupão em uso';
  });`;

const amounts = [10, 25, 100];

/**
 * The JSON has double quotes of its own and stands between double quotes, so it goes through
 * escape before it enters the attribute.
 */
const button = (wish, label) => `<button value="${escape(JSON.stringify(wish))}">${label}</button>`;

const euros = (amount) => amount.toLocaleString('pt-PT', { style: 'currency', currency: 'EUR' });

/** A till for whoever tries the app by hand: each press is a purchase, or takes the coupon that is being shown. */
export const tillPage = (customers) =>
  webPage(
    'Caixa',
    `<style>${look}</style><h1>Caixa de uma loja</h1>
${customers
  .map(
    ({ email, name, spent }) =>
      `<h2>${escape(name)}, ${euros(spent)} na missão</h2>${amounts
        .map((amount) => button({ email, amount }, `Gasta ${amount} €`))
        .join('')}${button({ email, takesCoupon: true }, 'Mostra o cupão')}`,
  )
  .join('')}
<script>${press}</script>`,
  );
