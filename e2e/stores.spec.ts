import type { Page } from '@playwright/test';

import { expect, openApp, test } from './support/test';

const mapButtons = (page: Page) => page.getByRole('button', { name: /: ver no mapa$/i });

/** The first stores of the list, in the order in which keys and screen readers come to them. */
const firstStores = (page: Page, count: number) =>
  mapButtons(page).evaluateAll(
    (buttons, most) => buttons.slice(0, most).map((button) => button.getAttribute('aria-label')!.split(':')[0]),
    count,
  );

const openStores = async (page: Page) => {
  await openApp(page);
  await page.getByText('Ver todas as lojas').click();
  await expect(mapButtons(page).first()).toBeVisible();
};

test('a store is found by letter, by category and by name', async ({ page, centre }) => {
  await openStores(page);
  await expect.poll(() => firstStores(page, 3)).toEqual(['Atelier Camélia', 'Barro & Luz', 'Botão Dourado']);
  await page.getByText('Ordenação: A-Z').click();
  // One store has closed for good and is not listed.
  await expect.poll(() => firstStores(page, 3)).toEqual(['Trilho Desporto', 'Três Alfaiates', 'Tasca do Cais']);
  await page.getByText('Ordenação: Z-A').click();

  await page.getByTestId('header-icon-2').click();
  await page.getByRole('button', { name: /^Sabores/ }).click();
  await page.getByRole('checkbox', { name: /^Gelataria/ }).click();
  await page.getByRole('checkbox', { name: 'Supermercado' }).click();
  await page.getByText('Ver resultados').click();
  await expect
    .poll(() => firstStores(page, 9))
    .toEqual(['Gelados Brisa', 'Mercearia Aurora', 'Padaria da Vila', 'Praça Fresca']);
  await page.getByLabel('Limpar filtros').click();
  await expect(page.getByText('Filtros:')).toBeHidden();

  await page.getByTestId('header-icon').click();
  await expect(page.getByLabel('Procurar lojas')).toBeFocused();
  await page.keyboard.type('MAR');
  await expect.poll(() => firstStores(page, 9)).toEqual(['Mar e Arroz', 'Maré Alta', 'Pétala Perfumaria']);
  // The press counts for the store on which it began, though it could end the search.
  await page.getByRole('button', { name: /^Maré Alta Moda/ }).click();
  await expect
    .poll(async () => (await centre.requests('analytics')).map(({ body }) => body))
    .toContainEqual({ event_name: 'stores', parameters: { action: 'view', name: 101 } });
});

test('leaving the search field ends the search, its own buttons do not', async ({ page }) => {
  await openStores(page);
  await page.getByTestId('header-icon').click();
  await page.keyboard.type('mar');
  await page.keyboard.press('Enter');
  await page.getByText('Ordenação: A-Z').click();
  await expect.poll(() => firstStores(page, 9)).toEqual(['Pétala Perfumaria', 'Maré Alta', 'Mar e Arroz']);
  // On to the chip of the order, and to a store.
  await page.keyboard.press('Tab');
  await page.keyboard.press('Tab');
  await expect(page.getByLabel('Procurar lojas')).not.toBeFocused();
  expect(await firstStores(page, 9)).toHaveLength(3);

  await page.getByTestId('close-search').click();
  await expect(page.getByLabel('Procurar lojas')).toBeHidden();
  await expect.poll(() => firstStores(page, 1)).toEqual(['Trilho Desporto']);

  await page.getByTestId('header-icon').click();
  await page.keyboard.type('nowhere');
  await page.getByText('Nada encontrado').click();
  await expect.poll(() => firstStores(page, 1)).toEqual(['Trilho Desporto']);
});

test('the way back from the map leads to the same place in the list', async ({ page }) => {
  await openStores(page);
  const sign = page.getByRole('button', { name: 'Gelados Brisa: ver no mapa' });
  await expect(async () => {
    await page.mouse.move(200, 500);
    await page.mouse.wheel(0, 300);
    await expect(sign).toBeInViewport({ timeout: 300 });
  }).toPass();
  await page.waitForTimeout(500);
  const before = await sign.boundingBox();
  await sign.tap();
  await expect(page.getByTestId('map-card')).toContainText('Gelados Brisa');
  await page.getByRole('button', { name: 'Voltar' }).tap();
  await expect.poll(() => sign.boundingBox()).toEqual(before);

  // Behind the choice of categories the list begins at its top, and is left there.
  await page.getByTestId('header-icon-2').click();
  await page.getByRole('button', { name: 'Voltar' }).click();
  const firstSign = page.getByRole('button', { name: 'Atelier Camélia: ver no mapa' });
  await firstSign.tap();
  await expect(page.getByTestId('map-card')).toContainText('Atelier Camélia');
  await page.getByRole('button', { name: 'Voltar' }).tap();
  await expect(page.getByTestId('header-icon-2')).toBeVisible();
  await page.waitForTimeout(500);
  await expect(firstSign).toBeInViewport();
  await page.goBack();
  await expect(page.getByText('Ver todas as lojas')).toBeVisible();
});

test('stores and products under one text; a late answer does not refill a cleared search', async ({ page, centre }) => {
  await openApp(page);
  await page.getByRole('tablist').getByText('Pesquisa').click();
  const field = page.getByPlaceholder('Procurar lojas e produtos');
  await expect(field).toBeFocused();
  await page.keyboard.type('bicicleta');
  // Without stores the products come forward by themselves.
  const bicycle = page.getByText('Bicicleta de cidade');
  await expect(bicycle).toBeVisible();
  // And again with the next text, after a look at the stores that there are not.
  await page.getByRole('button', { name: 'Lojas', exact: true }).first().click();
  await expect(bicycle).toBeHidden();
  await expect(page.getByText('Nada encontrado')).toBeVisible();
  await field.fill('biciclet');
  await expect(bicycle).toBeVisible();

  // A failed search is no "nothing found".
  await centre.answer('products', 'fetch_products', [{ status: 500 }]);
  await field.fill('bicicl');
  await expect(page.getByText('Não foi possível carregar')).toBeVisible();
  await page.getByText('Tentar novamente').click();
  await expect(bicycle).toBeVisible();

  await field.fill('farmácia');
  await expect(page.getByText('0 Produtos')).toBeVisible();
  await field.fill('mar');
  await page.getByText('3 Lojas').click();
  await expect.poll(() => firstStores(page, 9)).toEqual(['Mar e Arroz', 'Maré Alta', 'Pétala Perfumaria']);

  await centre.forgetRequests();
  await centre.answer('products', 'fetch_products', [{ delay: 1000 }]);
  const answer = page.waitForResponse(/services\/products/);
  await field.fill('casa');
  await expect.poll(() => centre.requests('products')).toHaveLength(1);
  await page.getByLabel('Limpar pesquisa').click();
  await (await answer).finished();
  await page.waitForTimeout(300);
  await expect(mapButtons(page)).toHaveCount(0);

  // The stores wait for no product.
  await centre.answer('products', 'fetch_products', [{ delay: 600_000 }]);
  await field.fill('mar');
  await expect.poll(() => firstStores(page, 9)).toEqual(['Mar e Arroz', 'Maré Alta', 'Pétala Perfumaria']);
});

test('what a failed first start left out comes later; then a failure leaves what was there', async ({
  page,
  centre,
}) => {
  await centre.answer('vort', 'fetch_stores', [{ status: 500 }], true);
  await centre.answer('word_press', 'fetch_shopping_info', [{ status: 500 }, { status: 500 }]);
  await openApp(page);
  await page.getByRole('tablist').getByText('Lojas').click();
  // Home, behind this tab, lacks its own part of the same.
  const shown = (text: string) => page.getByText(text).last();
  await expect(shown('Não foi possível carregar')).toBeVisible();
  // Start-up and the tab both ask.
  await page.waitForLoadState('networkidle');
  await centre.reset();
  await shown('Tentar novamente').click();
  await expect(mapButtons(page).first()).toBeVisible();
  await page.getByRole('tablist').getByText('Início').click();
  await expect(page.getByText(/\d\dH00 > \d\dH00/).first()).toBeVisible();

  await centre.answer('vort', 'fetch_stores', [{ none: true }], true);
  await page.reload();
  await page.getByRole('tablist').getByText('Lojas').click();
  await expect.poll(() => firstStores(page, 2)).toEqual(['Atelier Camélia', 'Barro & Luz']);
});

test('a long directory draws only what is in view, behind another screen too', async ({ page, centre }) => {
  const stores = Array.from({ length: 500 }, (_, objectId) => ({ objectId, objectName: `Loja ${objectId}` }));
  await centre.answer('vort', 'fetch_stores', [{ body: stores }]);
  await openApp(page);
  await page.getByRole('tablist').getByText('Lojas').click();
  await expect(mapButtons(page).first()).toBeVisible();
  await page.getByRole('tablist').getByText('Início').click();
  await page.getByText('Ver todas as lojas').click();
  await expect(page.getByTestId('header-icon-2')).toBeVisible();

  await page.waitForTimeout(500);
  expect(await page.getByLabel(/: ver no mapa$/i).count()).toBeLessThan(100);

  // Where the list stands whenever a scroll has ended.
  await page.evaluate(() =>
    document.addEventListener(
      'scrollend',
      ({ target }) => {
        if (target instanceof HTMLElement) document.body.dataset.scrolledTo = String(target.scrollTop);
      },
      true,
    ),
  );

  // The Tab key comes to a store's card, then to its button, then to the next store.
  const names = stores.map(({ objectName }) => objectName).sort();
  await mapButtons(page).first().focus();
  for (const name of names.slice(1, 60)) {
    await page.keyboard.press('Tab');
    await page.keyboard.press('Tab');
    await expect(page.locator(':focus')).toHaveAttribute('aria-label', new RegExp(`^${name}:`));
  }

  // The browser drops a scrolling key in the last moments of a smooth scroll, so each one waits for the end of the last.
  const scrolledTo = () => page.evaluate(() => Number(document.body.dataset.scrolledTo ?? 0));
  const pageDown = async () => {
    const before = await scrolledTo();
    await page.keyboard.press('PageDown');
    await expect.poll(scrolledTo).toBeGreaterThan(before + 300);
  };

  // Other keys scroll from there, also where the store with the focus is out of view,
  for (let times = 0; times < 6; times += 1) await pageDown();

  // and after a press beside the stores.
  const [first] = await firstStores(page, 1);
  await page.mouse.click(5, 500);
  await pageDown();
  await expect.poll(() => firstStores(page, 1)).not.toEqual([first]);
});
