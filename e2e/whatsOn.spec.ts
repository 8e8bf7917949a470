/*
 * Walks through the home tab's content as a visitor would: articles, events, films, the festival,
 * the footfall chart and an exclusive page. Each journey opens the app against the demo centre,
 * and some first tell the centre to fail a call, change its configuration or set its clock. Most
 * checks read what is on the page; a few look at the recorded requests, a downloaded file or the
 * clipboard. Small helpers open a section's full list, sign in and reach into embedded web pages.
 */
import type { Page } from '@playwright/test';
import fs from 'node:fs';

import { findPressFaults } from './support/presses';
import { expect, openApp, test } from './support/test';

const site = 'word_press';

/** Opens the whole list behind a section of the home tab. */
const seeAll = async (page: Page, title: string) => {
  // Several sections can have a button of this name, so it is looked up within the parent of this
  // heading.
  const heading = page.getByRole('heading', { name: title });
  await heading.scrollIntoViewIfNeeded();
  await heading.locator('..').getByRole('button', { name: 'Ver tudo' }).click();
};

/**
 * Expects the sign-in form to be open already. The form has two steps, and the same button
 * confirms first the address and then the password.
 */
const signIn = async (page: Page) => {
  await page.getByLabel('E-mail').fill('marta@exemplo.pt');
  await page.getByRole('button', { name: 'Continuar' }).click();
  await page.getByLabel('Palavra-passe', { exact: true }).fill('Centro2026!');
  await page.getByRole('button', { name: 'Continuar' }).click();
};

/**
 * A locator is resolved anew at each use, so this means whichever iframe is last in the document
 * at that moment.
 */
const webPage = (page: Page) => page.frameLocator('iframe').last();

test('an article is found by its category, page after page, also when one fails', async ({ page, centre }) => {
  await openApp(page);
  await seeAll(page, 'Para ler com calma');
  await expect(page.getByRole('button', { name: 'Cinco ideias para um domingo sem pressa' }).last()).toBeVisible();
  // The fixture checks only where a journey ends, so the list is checked here, before the journey
  // leaves it.
  expect(await findPressFaults(page)).toEqual([]);

  // Set only once the first articles are in sight, so that the failure meets a later page of the
  // list and not its opening.
  await centre.answer(site, 'fetch_lifestyle_articles', [{ status: 500 }]);
  const oldest = page.getByRole('button', { name: 'Cheiros que sabem a casa' });
  // Wheel events go to whatever lies under the mouse, so it has to be over the list first.
  await page.mouse.move(200, 500);
  // One turn of the wheel may not reach the end, as the list grows while it loads. Scrolling is
  // repeated until the retry button shows.
  await expect(async () => {
    await page.mouse.wheel(0, 3000);
    await expect(page.getByText('Tentar novamente')).toBeVisible({ timeout: 500 });
  }).toPass();
  await page.getByText('Tentar novamente').click();
  await expect(async () => {
    await page.mouse.wheel(0, 3000);
    await expect(oldest).toBeVisible({ timeout: 500 });
  }).toPass();

  await page.getByTestId('header-icon').last().click();
  await page.getByRole('checkbox', { name: 'Sabores' }).click();
  await page.getByText('Ver resultados').click();
  await expect(oldest).toHaveCount(0);
  await page.getByRole('button', { name: 'Uma tábua de queijos' }).click();
  await expect(webPage(page).getByText('Tire-os do frio uma hora antes')).toBeVisible();
  // The newest request shows that a filter starts again at page 1 rather than going on from the
  // page reached before. Query values are recorded as text.
  const asked = await centre.requests(site, 'fetch_lifestyle_articles');
  expect(asked.at(-1)?.query).toEqual({ per_page: '20', page: '1', categories: '11' });

  await page.goBack();
  // The chosen category has to outlast the visit to the article.
  await expect(page.getByTestId('remove-category-11')).toBeVisible();
});

test('an event goes into the calendar with its last day, and to friends', async ({ page, context, centre }) => {
  await context.grantPermissions(['clipboard-read', 'clipboard-write']);
  // A browser without a share sheet, whatever this one has.
  await page.addInitScript(() => Object.defineProperty(navigator, 'share', { value: undefined }));
  await openApp(page);
  await seeAll(page, 'O que se passa por cá');

  // Listening starts before the click; a quick download could otherwise be over before anyone
  // waits for it.
  const download = page.waitForEvent('download');
  await page.getByRole('button', { name: 'Oficina de cerâmica: adicionar ao calendário' }).click();
  const file = fs.readFileSync(await (await download).path(), 'utf8');
  // Gives a local date as YYYYMMDD. Days beyond the end of a month roll over: on 30 May,
  // `inDays(4)` asks for 34 May and gets 3 June, ending in 0603.
  const inDays = (days: number) => {
    const now = new Date();
    const day = new Date(now.getFullYear(), now.getMonth(), now.getDate() + days);
    return [day.getFullYear(), day.getMonth() + 1, day.getDate()].map((part) => String(part).padStart(2, '0')).join('');
  };
  expect(file).toContain(`DTSTART;VALUE=DATE:${inDays(4)}`);
  // In a calendar file the end date is exclusive: an event whose last day is five days from now
  // ends on day six.
  expect(file).toContain(`DTEND;VALUE=DATE:${inDays(6)}`);

  await page.getByRole('button', { name: 'Oficina de cerâmica: partilhar' }).click();
  await expect(page.getByText('Link copiado')).toBeVisible();
  expect(await page.evaluate(() => navigator.clipboard.readText())).toBe(`${centre.url}/site/eventos/403`);
});

test('a guest signs in for an exclusive article, and is back at the list to open it', async ({ page }) => {
  await openApp(page);
  await seeAll(page, 'Moda e estilo');
  const article = page.getByRole('button', { name: 'A nova coleção, um dia antes de todos' }).last();
  await article.click();
  await page.getByRole('dialog').getByText('Iniciar sessão').click();
  await signIn(page);
  // Back at the list, not at the home tab: the next click needs the article in sight again.
  await expect(page.getByTestId('header-icon')).toBeVisible();
  await article.click();
  await expect(webPage(page).getByText('Dez lojas de moda abrem às 9h')).toBeVisible();
});

test('the festival page leads through the sign-in to its own page, and back', async ({ page }) => {
  await openApp(page);
  const banner = page.getByRole('button', { name: 'Tárzio, o festival da Ribeira' });
  await banner.scrollIntoViewIfNeeded();
  await banner.click();
  const reserve = page.getByRole('button', { name: 'Reservar a minha pulseira' });
  await reserve.click();
  await signIn(page);
  await expect(webPage(page).getByText('em nome de marta@exemplo.pt')).toBeVisible();

  // The second time there is no sign-in in between, as the visitor is known by now. The page is
  // then left by the header's own button, and the browser's way back still has to lead on to the
  // tabs.
  await page.goBack();
  await reserve.click();
  await expect(webPage(page).getByText('em nome de marta@exemplo.pt')).toBeVisible();
  await page.getByTestId('header-back').last().click();
  await expect(reserve).toBeVisible();
  await page.goBack();
  await expect(page.getByRole('tablist')).toBeVisible();
});

test('a film shows its trailer, and the next film lies above it', async ({ page }) => {
  await openApp(page);
  const film = page.getByRole('button', { name: 'Operação Sardinha' }).first();
  await film.scrollIntoViewIfNeeded();
  await film.click();
  await expect(page.getByText('Um cardume atrevido contra a maior rede do mar.')).toBeVisible();
  await page.getByRole('button', { name: 'Ver trailer' }).click();
  await expect(webPage(page).getByText('Cinema Miradouro apresenta')).toBeVisible();
  await page.goBack();

  const next = page.getByRole('button', { name: 'A Ponte de Papel' }).last();
  await next.scrollIntoViewIfNeeded();
  await next.click();
  await expect(page.getByText('a casa da família já não é a mesma — nem elas.')).toBeVisible();
  // One step back leads to the first film, not past it to the home tab.
  await page.goBack();
  await expect(page.getByRole('heading', { name: 'Operação Sardinha' })).toBeVisible();
});

test('the visit is planned by the usual footfall, once all of it is there', async ({ page, centre }) => {
  // Page and centre have to agree on the moment, and the page's clock must be set before the app
  // loads. The day is a Wednesday, which the chart then offers as `Quarta-feira`, and the year
  // gives the comparison of 2025 with 2026.
  await page.clock.install({ time: new Date('2026-05-13T15:30:00+01:00') });
  await centre.setClock('2026-05-13T15:30:00+01:00');
  await openApp(page);
  // The home tab asks for a lot at first.
  await expect(page.getByText('Aberto')).toBeVisible({ timeout: 30_000 });
  // The yearly figures fail for the first opening, which ends in a dialog to be dismissed. The
  // second opening has to ask again and show the chart.
  await centre.answer('footfall_chart', 'fetch_people_footfall_yearly_chart_data', [{ status: 500 }]);
  await page.getByText('Ver mais').first().click();
  await page.getByRole('dialog').getByText('Entendi').click();

  await page.getByText('Ver mais').first().click();
  await page.getByRole('button', { name: 'Quarta-feira' }).click();
  await page.getByRole('dialog').getByText('Sábado').click();
  await page.getByRole('tab', { name: 'Ano' }).click();
  await expect(page.getByText('2025 vs 2026')).toBeVisible();
  await page.getByRole('tab', { name: 'Dia', exact: true }).click();
  // The chosen Saturday survives the change to the year and back.
  await expect(page.getByRole('button', { name: 'Sábado' })).toBeVisible();

  await page.getByText('Lojas: sem dados').click();
  await page.getByRole('dialog').getByText('Entendi').click();
  await page.getByRole('radio', { name: 'Praça Fresca' }).last().click();
  await expect(page.getByText('Ao domingo, o balcão de peixe encerra às 13:00.').last()).toBeVisible();
});

test('a guest on the exclusive page can sign in there, also after the dialog is closed', async ({ page, centre }) => {
  const content = { type: 'exclusive_content', exclusive_channel_id: 'clube' };
  // The tabs are replaced before the app opens, so that it starts on the exclusive page as its one
  // tab.
  await centre.patchConfiguration({ tabs: [{ id: 'club', name: 'Clube', content }] });
  await openApp(page);
  // Closing the dialog must not leave the guest stranded: the page behind it has a sign-in button
  // of its own, and signing in there brings up the content.
  await page.getByRole('dialog').getByRole('button', { name: 'Fechar' }).click();
  await page.getByRole('button', { name: 'Iniciar sessão' }).click();
  await signIn(page);
  await expect(page.getByText('Só para quem é do clube')).toBeVisible();
});
