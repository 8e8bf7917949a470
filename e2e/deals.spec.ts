/*
 * Walks through the deals in a browser: a list is opened from its section, then a deal in it, and
 * the outcome is read from the page. The `centre` fixture plays the other side: tests end sessions
 * on it, line up a failing answer and ask which requests arrived. Whatever a test sets on it has
 * to be awaited before the press that is meant to meet it.
 */
import type { Page } from '@playwright/test';

import { findPressFaults } from './support/presses';
import { expect, openApp, test } from './support/test';

/**
 * Searches from the parent of the heading, because other sections may carry a button with the same
 * label and Playwright refuses to click an ambiguous match.
 */
const seeAll = async (page: Page, title: string) => {
  const heading = page.getByRole('heading', { name: title });
  await heading.scrollIntoViewIfNeeded();
  await heading.locator('..').getByRole('button', { name: 'Ver tudo' }).click();
};

test('a guest signs in to save a deal, stands before it again and finds the coupon in the profile', async ({
  page,
  centre,
}) => {
  await openApp(page);
  await seeAll(page, 'Ofertas das lojas');
  await page.getByText('Ver ofertas').click();
  await expect(page.getByRole('button', { name: 'Ténis de caminhada' }).last()).toBeVisible();
  expect(await findPressFaults(page)).toEqual([]);
  // The app's token for the deals runs out in between.
  await centre.expire({ deals: true });
  await page.getByText('Romances portugueses').last().click();

  const save = page.getByRole('button', { name: 'Guardar cupão' }).last();
  await expect(page.getByText('299 cupões guardados')).toBeVisible();
  await save.click();
  await page.getByText('Entrar ou criar conta').click();
  await page.getByLabel('E-mail').fill('marta@exemplo.pt');
  await page.getByRole('button', { name: 'Continuar' }).click();
  await page.getByLabel('Palavra-passe', { exact: true }).fill('Centro2026!');
  await page.getByRole('button', { name: 'Continuar' }).click();

  await expect(page.getByText('299 cupões guardados')).toBeVisible();
  // Signing in leads back to the deal but must not save it: the count still reads 299 and no
  // request to apply the coupon has gone out.
  expect(await centre.requests('vantor_hub', 'apply_coupon')).toEqual([]);
  // The visitor's session ends: the first press saves the coupon all the same.
  await centre.expire({ visitor: true });
  // A locator is looked up again at each use, so `save` still finds the button after the sign-in
  // has redrawn the page.
  await save.click();
  await page.getByText('Ver os meus cupões').click();
  await page.getByRole('button', { name: 'Romances portugueses' }).last().click();
  await expect(page.getByText('O seu código')).toBeVisible();
  await page.goBack();
  await expect(page.getByText('Editar perfil')).toBeVisible();
});

test('the deals are filtered by category, and one that is sold out cannot be opened', async ({ page, centre }) => {
  await openApp(page);
  await seeAll(page, 'Ofertas das lojas');
  await page.getByText('Ver ofertas').click();
  await page.getByTestId('header-icon').last().click();
  await page.getByRole('checkbox', { name: 'Tecnologia' }).click();
  await page.getByText('Ver resultados').click();
  await expect(page.getByRole('button', { name: 'Máquinas fotográficas' })).toBeVisible();

  const soldOut = page.getByRole('button', { name: 'Auscultadores sem fios' }).last();
  await expect(soldOut).toBeDisabled();
  // Without `force` the click would wait for the button to become enabled and time out. That this
  // press opened nothing is proved by the request count at the end.
  await soldOut.click({ force: true });
  // One failing answer is lined up: the first press below meets the 500, the second gets the
  // details.
  await centre.answer('vantor_hub', 'fetch_deal_details', [{ status: 500 }]);
  await page.getByRole('button', { name: 'Máquinas fotográficas' }).click();
  await page.getByText('Entendi').click();
  await page.getByRole('button', { name: 'Máquinas fotográficas' }).click();
  await expect(page.getByText('tarde de iniciação à fotografia')).toBeVisible();
  // The failed request and the repeated one. A third would mean that the sold-out deal had been
  // fetched too.
  expect(await centre.requests('vantor_hub', 'fetch_deal_details')).toHaveLength(2);
});

test("a deal of the centre's site is as high as its page, whose links leave the app", async ({ page, context }) => {
  await openApp(page);
  await seeAll(page, 'Promoções do centro');
  await page.getByRole('button', { name: 'Prato do dia' }).last().click();

  const frame = page.locator('iframe');
  const content = page.frameLocator('iframe');
  await expect(content.getByText('De segunda a sexta')).toBeVisible();
  const textHeight = await content.locator('body').evaluate((body) => body.scrollHeight);
  // Keeps the comparison below from passing on a page that is still empty.
  expect(textHeight).toBeGreaterThan(300);
  // The frame gets its height only after the page in it has been measured, hence the polling.
  await expect.poll(async () => (await frame.boundingBox())?.height).toBe(textHeight);

  // Starts waiting before the click and is awaited after it; started later, it could miss the new
  // page.
  const store = context.waitForEvent('page');
  await content.getByRole('link', { name: 'página da loja' }).click();
  await expect((await store).getByRole('heading', { name: 'Tasca do Cais' })).toBeVisible();
  await expect(content.getByText('De segunda a sexta')).toBeVisible();
});
