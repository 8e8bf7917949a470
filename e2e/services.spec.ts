/*
 * Leads visitors who have not signed in from the list of services to details, booking, a queue or
 * the map. Each test opens the app anew and moves by visible names, mostly through tapText. Two of
 * them make the centre answer late or fail, to see what the pages still show.
 */
import type { Page } from '@playwright/test';

import { expect, openApp, test } from './support/test';

/**
 * The same words can stand in several places at once; the last match is taken, where strict
 * matching would refuse to tap.
 */
const tapText = (page: Page, text: string) => page.getByText(text, { exact: true }).last().tap();

test('a service leads from the catalogue through its details to its booking', async ({ page }) => {
  await openApp(page);
  // The services stand above the other sections that have more to show, but load later.
  await expect(page.getByText('Salas de reunião').first()).toBeAttached();
  await page.getByRole('button', { name: 'Ver tudo' }).first().tap();
  await expect(page.getByRole('button', { name: 'Mais serviços do centro' })).toBeVisible();
  await tapText(page, 'Salas de reunião');
  await tapText(page, 'Saltar');
  await expect(page.getByText('Salas silenciosas para duas a seis pessoas')).toBeVisible();
  await page.getByRole('button', { name: 'Reservar', exact: true }).tap();
  // Who books says who they are first.
  await expect(page.getByLabel('E-mail')).toBeVisible();
});

test('the selection of the list follows the last tap, not the last answer', async ({ page, centre }) => {
  await openApp(page);
  await page.getByRole('button', { name: 'Serviços', exact: true }).tap();
  await expect(page.getByText('Uma hora com quem conhece todas as lojas')).toBeVisible();
  // The answers differ in their excerpt alone, so the text on the page tells which of them was
  // used.
  const answer = (text: string) => ({ ID: 1, post_title: 'x', post_excerpt: text });
  // Answers are handed out in the order of the calls: the first tap gets the one that is 1.5
  // seconds late, the second the immediate one.
  await centre.answer('word_press', 'fetch_shopping_service_details', [
    { body: answer('Uma resposta atrasada'), delay: 1500 },
    { body: answer('A resposta certa') },
  ]);
  await tapText(page, 'Consulta de imagem');
  await tapText(page, 'Compras acompanhadas');
  await expect(page.getByText('A resposta certa')).toBeVisible({ timeout: 10_000 });
  // A check for absence passes at once, so the late answer first needs time to arrive; without
  // this wait the next line would prove nothing.
  await page.waitForTimeout(1000);
  await expect(page.getByText('Uma resposta atrasada')).toHaveCount(0);

  // With the details failing, the text expected below cannot come from this call, so the page has
  // to fall back on what it already had.
  await centre.answer('word_press', 'fetch_shopping_service_details', [{ status: 500 }]);
  await tapText(page, 'Consulta de imagem');
  await expect(page.getByText('Descubra que cortes e tecidos lhe ficam bem.')).toBeVisible();
});

test('an event lists its queue also when nothing can be booked', async ({ page, centre }) => {
  // Set before the app opens, so that even an early request for the zones meets the failure.
  await centre.answer('quva', 'fetch_service_zones', [{ status: 500 }], true);
  await openApp(page);
  await page.getByRole('tab', { name: 'Mais' }).tap();
  await tapText(page, 'Fotografia com o Pai Natal');
  await page.getByRole('button', { name: 'Fila de hoje' }).tap();
  // The queue is a document of its own inside the iframe, which a search on the page itself does
  // not reach.
  await expect(page.frameLocator('iframe').getByText('Está na fila')).toBeVisible();

  await page.goBack();
  await page.getByRole('button', { name: 'Foto com o Pai Natal' }).tap();
  await page.getByRole('button', { name: 'Marcar fotografia' }).tap();
  // The failed zones come up only here, when a booking is tried; the event and its queue worked
  // without them.
  await expect(page.getByRole('dialog')).toBeVisible();
});

test('a service without booking shows where it is', async ({ page }) => {
  await openApp(page);
  await page.getByRole('tab', { name: 'Menu' }).tap();
  await page.getByRole('button', { name: 'Serviços', exact: true }).first().tap();
  await page.getByRole('button', { name: 'Mais serviços do centro' }).tap();
  await page.getByRole('button', { name: 'Balcões de informações', exact: true }).tap();
  await page.getByRole('button', { name: 'Balcão de moda, piso 1' }).tap();
  // The selected state is checked because the tab's name alone is there whichever tab is open.
  await expect(page.getByRole('tab', { name: 'Mapa' })).toHaveAttribute('aria-selected', 'true');
});
