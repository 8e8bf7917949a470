import { hubDeals, siteDeals } from './data/deals.mjs';
import { stores } from './data/stores.mjs';
import { escape, webPage } from './webPage.mjs';

/** The page of a deal, whole for the browser, or the part that the app shows under a head of its own. */

const steps = ['Passe pela loja até ao fim do prazo.', 'Diga que viu a oferta na aplicação do centro.', 'Aproveite.'];

const textOf = (deal, store) => `
${deal.text.startsWith('<') ? deal.text : `<p>${escape(deal.text)}</p>`}
<h2>Como aproveitar</h2>
<ol>${steps.map((step) => `<li>${step}</li>`).join('')}</ol>
<h2>A loja</h2>
${
  store
    ? `<p>${escape(store.name)}, piso ${store.floor}. Todas as novidades na <a href="/site/lojas/${store.id}">página da loja</a>,
ou ligue para <a href="tel:+351220000${store.id}">220 000 ${store.id}</a>.</p>`
    : '<p>Centro da Ribeira, balcão de informações.</p>'
}
<p><small>As ofertas são limitadas ao stock existente e não acumulam com outras campanhas em vigor.</small></p>`;

const style = `<style>
  h2 { font-size: 18px; margin: 24px 0 4px; }
  ol { margin: 0; padding-left: 20px; }
  a { color: #1f7a8c; }
</style>`;

/** What the app shows stands on its own ground, and ends where its text ends. */
const partStyle = '<style>body { background: #fff; } main { padding: 0 20px 24px; }</style>';

export const dealPage = (id, { app }) => {
  const deal = [...siteDeals, ...hubDeals].find((one) => String(one.id) === id);
  if (!deal) return undefined;
  const store = stores.find((one) => one.id === deal.store);
  if (app) return webPage(deal.title, style + partStyle + textOf(deal, store));
  return webPage(
    deal.title,
    `${style}<img class="wide" src="/outside/storage/files/public/deals/${deal.picture}.png" alt="">
<h1>${escape(deal.title)}</h1>${textOf(deal, store)}`,
  );
};
