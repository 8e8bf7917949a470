/*
 * Builds a page that lists bookings with buttons to shift their times, and below them buttons that
 * make new ones. As each button's value is the complete JSON body, one click listener serves both
 * kinds and reloads the page after the post.
 */
import { escape, webPage } from './webPage.mjs';

const look = `
  button { margin: 8px 4px 0 0; padding: 10px 16px; border: 1px solid #ccd5d7; border-radius: 12px; background: #fff; font: inherit; }
  section { margin: 16px 0; padding: 16px; border: 1px solid #e4e9ea; border-radius: 12px; background: #fff; }`;

const press = `
  document.addEventListener('click', async (event) => {
    const button = event.target.closest('button');
    if (!button) return;
    await fetch('/control/bookings', { method: 'POST', headers: { 'content-type': 'application/json' }, body: button.value });
    location.reload();
  });`;

const button = (label, value) => `<button value="${escape(JSON.stringify(value))}">${label}</button>`;

/**
 * A booking's state must be a key here, or the page shows "undefined" in its place.
 */
const states = { paid: 'por começar', started: 'em curso', pending: 'à espera do pagamento' };

const timeOf = (date) => new Date(date).toLocaleString('pt-PT', { dateStyle: 'short', timeStyle: 'short' });

/**
 * Times are sent in minutes relative to now: a start of -59 with a length of 60 leaves one minute
 * until the end.
 */
const describe = ({ booking, name, email, state, start, end }) => `
<section>
<b>${escape(name)}</b> <small>${escape(email)}, ${states[state]}, de ${timeOf(start)} a ${timeOf(end)}</small>
${button('Começa já', { booking, startsIn: 0, minutes: 60 })}
${button('Começa daqui a um minuto', { booking, startsIn: 1, minutes: 60 })}
${button('Acaba daqui a um minuto', { booking, startsIn: -59, minutes: 60 })}
</section>`;

/**
 * These buttons send only the unit, without booking, startsIn or minutes.
 */
const examples = [
  [111, 'Lugar de estacionamento'],
  [2101, 'Sala de reunião'],
  [3101, 'Secretária'],
  [4101, 'Cacifo de bicicleta'],
];

/** A desk for whoever tries the app by hand and cannot wait for a booking to start or to end. */
export const bookingsPage = (bookings) =>
  webPage(
    'Reservas',
    `<style>${look}</style><h1>Reservas</h1>${bookings.map(describe).join('')}
<h1>Nova reserva da Marta, a começar agora</h1>
${examples.map(([unit, name]) => button(name, { unit })).join(' ')}
<script>${press}</script>`,
  );
