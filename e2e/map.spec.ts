/*
 * Takes a visitor by touch and keyboard through the map, the list of stores, their pages and the
 * directions between places. The helpers bring the map up, tap a place once its name has stopped
 * moving, and choose an end of the way through the search. Failures are queued at the demo centre
 * so that the next matching request meets them, and a retry after that gets through. Steps back
 * depend on the order in which cards, sheets and screens were opened, so a step added in between
 * shifts what a later goBack closes.
 */
import type { Page } from '@playwright/test';

import { findPressFaults } from './support/presses';
import { expect, openApp, test } from './support/test';

/**
 * Waiting for a name inside the drawing, and not just for the tab, makes sure that the venue is
 * loaded before a test touches it.
 */
const openMap = async (page: Page) => {
  await openApp(page);
  await page.getByRole('tablist').getByText('Mapa').tap();
  await expect(page.getByTestId('indoor-map').getByText('Praça Fresca')).toBeVisible();
};

/** The name of the place whose card is shown. */
const card = (page: Page) => page.getByTestId('map-card');

/** Names lie on the map and take no touches themselves; they are touched when the map has come to rest. */
const tapPlace = async (page: Page, name: string) => {
  const label = page.getByTestId('indoor-map').getByText(name);
  const place = async () => JSON.stringify(await label.boundingBox());
  // Two boxes measured 100 ms apart must be equal, otherwise toPass starts over. A map that still
  // glides from one spot to another fails the try, and the tap would have hit the place where the
  // name was.
  await expect(async () => {
    const before = await place();
    await page.waitForTimeout(100);
    expect(await place()).toBe(before);
  }).toPass();
  // Playwright normally waits until the element itself would receive the tap. The label lets
  // touches through to what lies beneath, so without force this would wait in vain.
  await label.tap({ force: true });
};

const choose = async (page: Page, field: string, text: string, place: string) => {
  await page.getByText(field).tap();
  // The visitor can type at once.
  await expect(page.getByLabel('Procurar no mapa')).toBeFocused();
  // The keys go to whatever has the focus, which is why the focus is checked first.
  await page.keyboard.type(text);
  await page.getByRole('button', { name: place }).tap();
};

test('from a store in the list to its page, to its place, and there without stairs', async ({ page }) => {
  await openApp(page);
  await page.getByRole('tablist').getByText('Lojas').tap();
  await page.getByText('Atelier Camélia').tap();
  await page.getByText('Aberto até 23:00').tap();
  await expect(page.getByText('10:00 - 23:00')).toBeVisible();
  // Names match without regard to case and in part, so without exact this would also fit the signs
  // in the list, named like "Café Alvorada: ver no mapa".
  await page.getByRole('button', { name: 'Ver no Mapa', exact: true }).tap();

  await expect(card(page)).toContainText('Atelier Camélia');
  // The floor button bears the name of the floor that is shown, so the map has moved to that of
  // the shop.
  await expect(page.getByRole('button', { name: 'Piso 1' })).toBeVisible();
  expect(await findPressFaults(page)).toEqual([]);
  await card(page).getByText('Direções').tap();
  await choose(page, 'De onde parte?', 'corte', 'Corte Certo');
  await expect(page.getByText('Ver passos')).toBeVisible();
  expect(await findPressFaults(page)).toEqual([]);
  await page.getByText('Ver passos').tap();
  await expect(page.getByText('Suba pelas escadas rolantes até: Piso 1')).toBeVisible();
  // The switch changes the way while its steps are open, and they must follow at once: the lift
  // takes the place of the escalators.
  await page.getByRole('switch').tap();
  await expect(page.getByText('Suba de elevador até: Piso 1')).toBeVisible();
  await expect(page.getByText(/escadas/)).toBeHidden();

  // Back hides the steps first; the sign at the lift leads to the floor on which the way goes on.
  await page.goBack();
  await tapPlace(page, '↑ Piso 1');
  await expect(page.getByRole('button', { name: 'Piso 1' })).toBeVisible();
  await page.goBack();
  await expect(page.getByText('Categorias')).toBeVisible();
});

test('a place is found with a wrong letter, by touch and in the lists', async ({ page }) => {
  await openMap(page);
  await page.getByLabel('Procurar no mapa').tap();
  await expect(page.getByText('O que procura?')).toBeVisible();
  // The search lies over them.
  await expect(page.getByRole('button', { name: 'Piso 0' })).toHaveCount(0);
  // The word lacks both the accent and the a between t and l, and must still lead to Pétala.
  await page.getByLabel('Procurar no mapa').fill('petla');
  await page.getByRole('button', { name: 'Pétala Perfumaria' }).tap();
  await expect(card(page)).toContainText('Pétala Perfumaria');

  await tapPlace(page, 'Espuma & Sal');
  await expect(card(page)).toContainText('Espuma & Sal');
  // Back closes the card only; the steps below go on with the same map.
  await page.goBack();
  await expect(card(page)).toBeHidden();

  // A place of points only has its markers until another one is chosen.
  const markers = page.getByTestId('indoor-map').locator('svg[width="30"]');
  await page.getByRole('button', { name: 'Serviços', exact: true }).tap();
  // The header of the sheet has the same name as the button that opened it. A locator is looked up
  // anew at each use and a tap fails on two matches, so only one of the two may be there at a
  // time.
  const sheetHeader = page.getByRole('button', { name: 'Serviços', exact: true });
  await sheetHeader.tap();
  // A folded sheet may keep its entries in the page, so the check asks whether they are on the
  // screen and not whether they exist.
  await expect(page.getByText('Balcão de informações')).not.toBeInViewport();
  await sheetHeader.tap();
  // The pattern fixes only the start of the name, since the button may hold more text after it.
  await page.getByRole('button', { name: /^Desfibrilhador/ }).tap();
  await expect(markers).toHaveCount(2);
  await page.getByLabel('Procurar no mapa').fill('fresca');
  await page.getByRole('button', { name: 'Praça Fresca' }).tap();
  await expect(card(page)).toContainText('Praça Fresca');
  await expect(markers).toHaveCount(0);
  await card(page).getByRole('button', { name: 'Fechar' }).tap();

  await page.getByRole('button', { name: 'Categorias', exact: true }).tap();
  await page.getByRole('button', { name: /^Lazer/ }).tap();
  await page.getByRole('button', { name: /^Livros/ }).tap();
  await page.getByRole('button', { name: /^Livraria Folha Solta/ }).tap();
  await expect(card(page)).toContainText('Piso 1');
  await card(page).getByText('Detalhes').tap();
  await expect(page.getByText('+351 220 000 134')).toBeVisible();
});

test('a second tap on a sign chooses no other shop; a shop that is asked for lies over the directions', async ({
  page,
}) => {
  const tab = (name: string) => page.getByRole('tablist').getByText(name);
  const sign = (name: string) => page.getByRole('button', { name: `${name}: ver no mapa` });
  await openMap(page);
  await tab('Lojas').tap();
  // The spot is measured while the list is still shown. Both taps go there, though the map lies
  // under the second one.
  const { x, y } = (await sign('Café Alvorada').boundingBox())!;
  // However long a tap takes here, the second one comes soon after the first.
  await page.clock.install();
  // The clock can only jump forward, so a moment a minute ahead is surely not past for the page.
  // From then on its time moves by runFor alone, and the second tap comes 200 ms after the first
  // however long the test takes.
  await page.clock.pauseAt(Date.now() + 60_000);
  for (let taps = 0; taps < 2; taps += 1) {
    // A tap by coordinates hits whatever lies there, without looking for the sign again. A shop
    // drawn under that point would be chosen if the second tap counted.
    await page.touchscreen.tap(x + 22, y + 22);
    await page.clock.runFor(200);
    await expect(card(page)).toContainText('Café Alvorada');
  }
  // With the clock still stopped, timers behind the next steps would not fire.
  await page.clock.resume();

  await card(page).getByText('Direções').tap();
  await expect(page.getByText('De onde parte?')).toBeVisible();
  await tab('Lojas').tap();
  await sign('Botão Dourado').tap();
  await expect(card(page)).toContainText('Botão Dourado');
  await expect(page.getByText('De onde parte?')).toBeHidden();
});

test('the Tab key gets past the search field, which opens with the first letter', async ({ page }) => {
  const field = page.getByLabel('Procurar no mapa');
  const floor = page.getByRole('button', { name: 'Piso 0' });
  await openMap(page);
  await page.getByRole('button', { name: 'Voltar' }).focus();
  await page.keyboard.press('Tab');
  await expect(field).toBeFocused();
  // One more stop lies between the field and the floor button, hence two presses. A field that
  // opened on focus would catch the visitor here.
  await page.keyboard.press('Tab');
  await page.keyboard.press('Tab');
  await expect(floor).toBeFocused();

  await page.keyboard.press('Enter');
  // The focus moves into the dialog and, after it closes, back to the button that opened it, so
  // who uses the keyboard does not lose the place.
  await expect(page.getByRole('dialog', { name: 'Escolher piso' })).toBeFocused();
  await page.goBack();
  await expect(floor).toBeFocused();

  await field.focus();
  await page.keyboard.type('p');
  await expect(page.getByRole('button', { name: 'Pétala Perfumaria' })).toBeVisible();
  // The rest is typed without touching the field again. If the opening search took the focus away,
  // the value would stay at "p".
  await page.keyboard.type('etla');
  await expect(field).toHaveValue('petla');
});

test('a link opens the map at its place, also after the venue had to be loaded again', async ({ page, centre }) => {
  // Only one failure is queued, so the first load of the venue fails and the retry succeeds.
  await centre.answer('indoor_map', 'venue', [{ status: 500 }]);
  await openApp(page, '/#centre-demo://map#/location/fraldario');
  // The link waits until the app stands.
  await expect(page.getByText('Não foi possível abrir o mapa.')).toBeVisible({ timeout: 30_000 });
  await page.getByText('Tentar novamente').tap();
  // The place from the link must outlast the failed load; no second link is sent.
  await expect(card(page)).toContainText('Amamentação e fraldário');

  // Links that follow each other within a second count as one.
  await page.waitForTimeout(1000);
  // The id parking-B1-2 is shown as "Pilar B1, piso -2". The link gives only the end of the way,
  // so the app still asks for its start.
  await page.goto('/#centre-demo://map#/directions/to/parking-B1-2');
  await expect(page.getByText('Pilar B1, piso -2').first()).toBeVisible();
  await expect(page.getByText('De onde parte?')).toBeVisible();
});

test('a card keeps its head in reach, and leaves when a place is asked for that the map lacks', async ({ page }) => {
  // The route must stand before the map asks for its venue. Each description gets 200 times 19
  // characters, 3800 in all, put in right after its opening quote so that the JSON stays valid.
  await page.route('**/outside/indoor-map/**', async (route) => {
    const answer = await route.fetch();
    const venue = await answer.text();
    await route.fulfill({
      response: answer,
      body: venue.replaceAll('"description":"', `"description":"${'Muito para contar. '.repeat(200)}`),
    });
  });
  await openMap(page);
  await tapPlace(page, 'Praça Fresca');
  // An element beyond the edge of the screen still counts as visible, so only the viewport check
  // shows that the long text has not pushed the head away.
  await expect(card(page).getByText('Praça Fresca', { exact: true })).toBeInViewport();
  await expect(card(page).getByText('Detalhes')).toBeInViewport();
  await expect(card(page).getByRole('button', { name: 'Fechar' })).toBeInViewport();

  // If the old card stayed, it would look like the answer to the new link.
  await page.goto('/#centre-demo://map#/location/nowhere');
  await expect(card(page)).toBeHidden();
});

test('the page of a store does without what cannot be had', async ({ page, centre }) => {
  const openStore = async (name: string) => {
    await page.getByRole('tablist').getByText('Lojas').tap();
    await page.getByLabel(`${name}: ver no mapa`).scrollIntoViewIfNeeded();
    await page.getByText(name).tap();
  };
  const mapButton = page.getByRole('button', { name: 'Ver no Mapa', exact: true });

  // Details that never come: the phone still knows the name and the place.
  await openApp(page);
  // Queued after the start and before the store is opened, this failure meets the first request
  // for details; the retry below gets the real ones.
  await centre.answer('vort', 'fetch_store_details', [{ status: 500 }]);
  await openStore('Barro & Luz');
  await expect(page.getByText('Não foi possível carregar o resto da informação.')).toBeVisible();
  await expect(mapButton).toBeVisible();
  await page.getByText('Tentar novamente').tap();
  await expect(page.getByText('+351 220 000 112')).toBeVisible();
  // Who looks it up on the map comes back here.
  await mapButton.tap();
  await expect(card(page)).toContainText('Barro & Luz');
  await page.getByRole('button', { name: 'Voltar' }).tap();
  await expect(page.getByText('+351 220 000 112')).toBeVisible();
  await page.goBack();

  // No map.
  await page.reload();
  await centre.answer('indoor_map', 'venue', [{ status: 500 }]);
  await openStore('Barro & Luz');
  await expect(page.getByText('+351 220 000 112')).toBeVisible();
  // Having no button proves something only once the page has its details, so the phone number is
  // awaited first.
  await expect(mapButton).toHaveCount(0);
});
