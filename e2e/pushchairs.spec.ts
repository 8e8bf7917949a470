/*
 * Plays the loan of a pushchair from the scan of a station to its return, with a fake camera in
 * place of a real one. The PIN typed into the app is read from the messages of the demo centre,
 * which also plays the lock and takes the pushchair back. The station's link feeds both the camera
 * and the address of the second test, so both ways must lead to the same lock.
 */
import type { Page } from '@playwright/test';

import { fakeCamera } from './support/fakeCamera';
import { expect, openApp, test } from './support/test';

const station = 'centre-demo://baby-stroller/B2';
const camera = fakeCamera(station);

// The camera is set by arguments of the browser, so it must be ready before launch and stays the
// same for the whole file. With || a CHROMIUM that is set but empty counts as not set.
test.use({ launchOptions: { executablePath: process.env.CHROMIUM || undefined, args: camera.args } });

const button = (page: Page, name: string) => page.getByRole('button', { name, exact: true });

const signIn = async (page: Page) => {
  await page.getByLabel('E-mail').fill('marta@exemplo.pt');
  await button(page, 'Continuar').tap();
  await page.getByLabel('Palavra-passe', { exact: true }).fill('Centro2026!');
  await button(page, 'Continuar').tap();
};

/** From one end to the other, as a thumb does it. */
const swipeToOpen = async (page: Page) => {
  const words = page.getByRole('dialog').getByText('Deslize para abrir', { exact: true });
  // The position is measured once, so the dialog has to be at rest by then.
  await page.waitForTimeout(500);
  const { y, height } = (await words.boundingBox())!;
  // The touchscreen of Playwright can only tap, so the swipe is sent through the DevTools
  // protocol, which ties this helper to Chromium.
  const touch = await page.context().newCDPSession(page);
  // A touchEnd has to come with no points, so leaving out x sends an empty list.
  const send = (type: 'touchStart' | 'touchMove' | 'touchEnd', x?: number) =>
    touch.send('Input.dispatchTouchEvent', { type, touchPoints: x ? [{ x, y: y + height / 2 }] : [] });
  await send('touchStart', 45);
  // The finger moves in small steps as a real one would: 60, 75 and so on up to 360, the last step
  // not beyond 370.
  for (let x = 60; x <= 370; x += 15) await send('touchMove', x);
  await send('touchEnd');
};

test('a guest borrows a pushchair with the camera, and the app notices when it is back', async ({
  page,
  centre,
  context,
}) => {
  await context.grantPermissions(['camera']);
  await openApp(page);
  await button(page, 'Leve um carrinho de bebé emprestado').tap();
  await button(page, 'Saltar').tap();
  await signIn(page);

  // The camera reads the station by itself.
  await button(page, 'Receber PIN').tap({ timeout: 20_000 });
  const entry = page.getByLabel('Qual é o PIN?');
  await expect(entry).toBeVisible();
  // The latest message holds the PIN. It is read only after the entry field has appeared, when the
  // PIN has been asked for.
  const pin = (await centre.messages()).at(-1)!.code!;
  // The wrong PIN must never be the right one by chance: 1111 is tried, or 2222 if the real one is
  // 1111.
  await entry.fill(pin === '1111' ? '2222' : '1111');
  await button(page, 'Continuar').tap();
  await page.getByRole('dialog').getByRole('button').last().tap();
  await expect(page.getByRole('dialog')).toHaveCount(0);

  await entry.fill(pin);
  await button(page, 'Continuar').tap();
  // The lock got the PIN or not: the answer is lost, and only a look at it can tell.
  await centre.answer('automated_locks', 'confirm_pin', [{ status: 502 }]);
  await swipeToOpen(page);
  await expect(page.getByText(/^Não tivemos resposta do cadeado/)).toBeVisible();
  await button(page, 'Entendi').tap();
  // The lost answer was queued once, so this swipe gets a real one.
  await swipeToOpen(page);
  await expect(page.getByText('Bom passeio!')).toBeVisible();
  await button(page, 'Fechar').tap();
  await expect(button(page, 'Tem um carrinho de bebé consigo 1')).toBeVisible();

  await centre.giveStrollersBack();
  // The new start must find the loan ended and offer a pushchair again in place of the one in use.
  await page.reload();
  await expect(button(page, 'Leve um carrinho de bebé emprestado')).toBeVisible();
});

test('the code on a station opens the app at its lock', async ({ page }) => {
  await openApp(page, `/#${station}`);
  await expect(page.getByText('Braços livres')).toBeVisible();
  await page.goBack();
  await page.waitForTimeout(1000);
  // Setting the hash inside the page sends the link to the running app without loading it anew.
  await page.evaluate(() => {
    window.location.hash = 'centre-demo://baby-stroller/nowhere';
  });
  await expect(page.getByRole('dialog')).toBeVisible();
});
