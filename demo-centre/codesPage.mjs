/*
 * Draws a page of QR codes in three groups, each entry with its name and, where they apply, a link
 * and a button. The codes of a group are drawn side by side in time, the groups one after the
 * other. The script in the page hands the button's value to the control calls and then loads the
 * page again, so the button goes once the pushchair is back.
 */
import QRCode from 'qrcode';

import { escape, webPage } from './webPage.mjs';

const look = `
  .codes { display: grid; grid-template-columns: repeat(auto-fill, minmax(150px, 1fr)); gap: 16px; margin: 16px 0 32px; }
  article { padding: 12px; border: 1px solid #e4e9ea; border-radius: 12px; background: #fff; text-align: center; break-inside: avoid; }
  svg { display: block; width: 100%; }
  a, button { display: block; width: 100%; box-sizing: border-box; margin: 8px 0 0; padding: 10px; border: 1px solid #ccd5d7; border-radius: 12px; background: #fff; color: inherit; font: inherit; text-decoration: none; }
  @media print { a, button { display: none; } }`;

const press = `
  document.addEventListener('click', async (event) => {
    const button = event.target.closest('button');
    if (!button) return;
    const body = JSON.stringify({ lock: button.value });
    await fetch('/control/strollers', { method: 'POST', headers: { 'content-type': 'application/json' }, body });
    location.reload();
  });`;

/**
 * Only a link with "://" can be opened in the app; a bare code is just shown. The button's value
 * is the id that is sent as the lock.
 */
const article = async ({ name, link, isOut, id }) => `
<article>
${await QRCode.toString(link, { type: 'svg', margin: 2 })}
<b>${escape(name)}</b>
${link.includes('://') ? `<a href="/#${escape(link)}">Abrir na aplicação</a>` : ''}
${isOut ? `<button value="${escape(id)}">Devolver o carrinho</button>` : ''}
</article>`;

/**
 * The title goes in unescaped, so it has to be fixed text.
 */
const group = async (title, entries) =>
  `<h1>${title}</h1><div class="codes">${(await Promise.all(entries.map(article))).join('')}</div>`;

/** The codes on the pushchair stations, on the pillars of the car park and on what is booked, to print or to hold before a camera. */
export const codesPage = async (stations, pillars, locks) =>
  webPage(
    'Códigos',
    `<style>${look}</style>
${await group('Carrinhos de bebé', stations)}
${await group('Pilares do estacionamento', pillars)}
${await group('Salas, secretárias e cacifos', locks)}
<script>${press}</script>`,
  );
