/*
 * Follows a receipt from the camera or a file through its reading and confirmation to the history.
 * The demo centre decides how a reading ends, and a queued failure or a chosen result must be in
 * place before the receipt is sent. Most tests first pass through openCamera, which signs a guest
 * in and ends at the shutter; photograph or a file then leads to the reading, and register
 * confirms it. The requests recorded at the centre show what the app really sent.
 */
import type { Page } from '@playwright/test';

import { expect, openApp, test } from './support/test';
import type { DemoCentre } from './support/test';

// Chromium shows a test picture as the camera and accepts the question for it by itself, so no
// device and no prompt can stop a run.
test.use({
  launchOptions: {
    executablePath: process.env.CHROMIUM || undefined,
    args: ['--use-fake-device-for-media-stream', '--use-fake-ui-for-media-stream'],
  },
  permissions: ['camera'],
});

const startLink = '/#centre-demo://scan-receipts';

const signIn = async (page: Page) => {
  await page.getByLabel('E-mail').fill('marta@exemplo.pt');
  await page.getByRole('button', { name: 'Continuar' }).click();
  await page.getByLabel('Palavra-passe', { exact: true }).fill('Centro2026!');
  await page.getByRole('button', { name: 'Continuar' }).click();
};

/** A guest who follows the link is led to the rewards tab, and from its scan button by the sign-in to the camera. */
const openCamera = async (page: Page) => {
  await openApp(page, startLink);
  await page.getByText('Digitalizar talão').last().click();
  await signIn(page);
  await page.getByRole('checkbox', { name: 'Não mostrar novamente' }).click();
  await page.getByRole('button', { name: 'Continuar' }).click();
  await expect(page.getByTestId('shutter')).toBeVisible();
};

const photograph = async (page: Page) => {
  const shutter = page.getByTestId('shutter');
  await expect(shutter).toBeVisible();
  await expect(async () => {
    // Gone since the last look, it has done its work.
    if (await shutter.isVisible()) await shutter.click({ timeout: 1000 });
    // The limits of one second keep each try short, so that toPass can press again if a click came
    // before the camera was ready.
    await expect(shutter).toHaveCount(0, { timeout: 1000 });
  }).toPass();
  // The reading takes requests of its own after the shutter has gone, hence the longer wait.
  await expect(page.getByRole('heading', { name: 'Talão lido' })).toBeVisible({ timeout: 15_000 });
};

/**
 * Sets how the next receipt will be read, whatever picture is sent. It has to be awaited before
 * the sending, or the receipt could arrive first.
 */
const nextReading = (centre: DemoCentre, next: string) =>
  fetch(`${centre.url}/control/receipts`, {
    method: 'POST',
    headers: { 'content-type': 'application/json' },
    body: JSON.stringify({ next }),
  });

/**
 * Screens further down may stay in the page with a button of the same name, so the last one is
 * pressed. Exact keeps longer names from matching.
 */
const register = (page: Page) => page.getByRole('button', { name: 'Registar talão', exact: true }).last().click();

test('a guest signs in, photographs a receipt and finds it in the history', async ({ page, centre }) => {
  await openCamera(page);
  // Refused for its session, the photograph is sent once more with a new one.
  await centre.expire({ visitor: true });
  // The network is gone for a moment while the receipt is read, and again when it is confirmed.
  await centre.answer('zel', 'fetch_info', [{ status: 502 }, { status: 502 }]);
  // The failures of the reading are borne without a word, while this one raises a dialog. The test
  // closes it and registers again, which then succeeds.
  await centre.answer('zel', 'change_status', [{ status: 502 }]);
  await photograph(page);
  await expect(page.getByLabel('Valor')).toHaveValue('12,40€');
  await register(page);
  await page.getByRole('dialog').getByRole('button').last().click();
  await register(page);
  await expect(page.getByRole('heading', { name: 'Talão registado' })).toBeVisible();

  const [{ body }] = await centre.requests('zel', 'scan');
  // Comparing the list of keys checks their order too, and allows no further field.
  expect(Object.keys(body as object)).toEqual([
    'scan_type',
    'shopping_center_id',
    'customer_email',
    'terms_accepted',
    'terms_type',
    'receipt_document',
    'customer_name',
    'customer_phone',
  ]);
  expect(body).toMatchObject({ customer_email: 'marta@exemplo.pt', receipt_document: { type: 'image/jpeg' } });

  await page.getByText('Ver histórico').click();
  await expect(page.getByText('12,40€')).toBeVisible();
  // The receipt just registered must not be among the refused ones, where an older one gives its
  // reason when opened.
  await page.getByRole('tab', { name: 'Recusados' }).click();
  await expect(page.getByText('12,40€')).toHaveCount(0);
  await page.getByRole('button', { name: /Calçada Nova/ }).click();
  await expect(page.getByText('A fotografia não está legível.')).toBeVisible();
});

test('a file that was read in part is corrected; one that cannot be read leads back', async ({ page, centre }) => {
  await openCamera(page);
  const sendFile = async () => {
    await page.getByRole('button', { name: 'Ficheiros' }).click();
    // The wait is set up before the click that raises the event, which would be missed otherwise.
    // The first click opens a choice whose own button has the same name, so the second click takes
    // the last.
    const chooser = page.waitForEvent('filechooser');
    await page.getByRole('button', { name: 'Ficheiros' }).last().click();
    await (await chooser).setFiles({ name: 'receipt.png', mimeType: 'image/png', buffer: Buffer.from('no picture') });
  };
  await nextReading(centre, 'unreadable');
  await sendFile();
  // A dash stands where no amount could be read, and the visitor can write over it.
  await expect(page.getByLabel('Valor')).toHaveValue('-', { timeout: 15_000 });
  await page.getByLabel('Valor').fill('45,9');
  await page.getByLabel('Loja', { exact: true }).fill('Maré Alta');
  await register(page);
  await expect(page.getByRole('heading', { name: 'Talão enviado' })).toBeVisible();
  // The typed 45,9 is sent as 4590: the missing decimal is filled up, and the amount goes out in
  // cents as a string. With toEqual no other field may go along.
  expect((await centre.requests('zel', 'change_status'))[0].body).toEqual({
    status: 'to_verify',
    verification_sugested_amount: '4590',
    verification_suggested_merchant_name: 'Maré Alta',
  });

  // Unlike the unreadable receipt, a blocked one offers nothing to correct and leaves only the way
  // back.
  await nextReading(centre, 'blocked');
  await page.getByText('Registar outro talão').click();
  await expect(page.getByTestId('shutter')).toBeVisible();
  await sendFile();
  await expect(page.getByText('Não foi possível ler este talão.')).toBeVisible({ timeout: 15_000 });
  await page.getByTestId('header-back').last().click();
  await expect(page.getByRole('tablist').last()).toBeVisible();
});

test('after a receipt of another campaign than that of the app, the history is that of its own', async ({
  page,
  centre,
}) => {
  await openCamera(page);
  // Starting from the front page, the test reaches the camera through another campaign. The
  // visitor is still signed in, so no form comes in between.
  await page.goto('/');
  await page.getByText('Está cada vez mais perto').click();
  await page.getByText('Registar talão').last().click();
  await page.getByRole('button', { name: 'Continuar' }).last().click();
  await photograph(page);
  await register(page);
  await page.getByText('Ver histórico').click();
  await expect(page.getByText('12,40€')).toBeVisible();
  // The history may have been asked for before, so the last request counts. Its path must end in
  // the campaign of this receipt.
  expect((await centre.requests('zel', 'fetch_user_receipts')).at(-1)?.path).toMatch(/levels_receipt$/);
});

test('the receipts tab leads a guest to the sign-in and on, also without a rewards tab', async ({ page, centre }) => {
  const receipts = { type: 'scan_receipts', campaign_id: 'ribeira-premeia' };
  // The tabs must be replaced before the app starts and reads them. With only these two, the
  // rewards tab through which the other tests lead a guest is gone.
  await centre.patchConfiguration({
    tabs: [
      { id: 'home', name: 'Início', content: [] },
      { id: 'receipts', name: 'Talões', content: receipts },
    ],
  });
  await openApp(page);
  await page.getByRole('tab', { name: 'Talões' }).click();
  await page.getByRole('dialog').getByText('Iniciar sessão').click();
  await signIn(page);
  // The sign-in leads straight on to the camera's page; the tab is not pressed a second time.
  await expect(page.getByRole('heading', { name: 'Fotografe o talão' })).toBeVisible();
});
