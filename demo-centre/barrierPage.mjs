/*
 * Builds a page with two buttons per car, chosen by whether it is parked. Each button carries its
 * whole request as JSON in its value; the page's script posts that to /control/parking and
 * reloads, so the list shows the new state.
 */
import { escape, webPage } from './webPage.mjs';

const look = `
  button { display: block; width: 100%; margin: 12px 0; padding: 14px 20px; border: 1px solid #ccd5d7; border-radius: 12px; background: #fff; font: inherit; text-align: left; }
  button small { display: inline; }`;

const press = `
  document.addEventListener('click', async (event) => {
    const button = event.target.closest('button');
    if (!button) return;
    await fetch('/control/parking', { method: 'POST', headers: { 'content-type': 'application/json' }, body: button.value });
    location.reload();
  });`;

/**
 * The JSON is full of double quotes, which would end the value attribute if they were not escaped.
 * What is in more, such as minutes: 120, joins the plate in the request.
 */
const row = (car, label, more) =>
  `<button value="${escape(JSON.stringify({ plate: car.plate, ...more }))}"><b>${escape(car.plate)}</b> ${label} <small>${escape(car.name ?? '')}</small></button>`;

/** The barrier of the car park, for whoever tries the app by hand: each press drives a car in or out. */
export const barrierPage = (cars) =>
  webPage(
    'Cancela',
    `<style>${look}</style><h1>Cancela do parque</h1>
${cars
  .map((car) =>
    car.isParked
      ? row(car, 'sai e paga') + row(car, 'sai, mas o pagamento falha', { fails: true })
      : row(car, 'entra agora') + row(car, 'entrou há duas horas', { minutes: 120 }),
  )
  .join('')}
<script>${press}</script>`,
  );
