/*
 * Follows a parked car from saving its place to finding it on the map and forgetting it. The place
 * comes once from a code before the camera and once from a link, and in the second case an SMS
 * leads back to it. The camera's code is fixed for the whole file, as it is part of the browser's
 * start.
 */
import type { Page } from '@playwright/test';

import { fakeCamera } from './support/fakeCamera';
import { expect, openApp, test } from './support/test';

/**
 * The slash and the query must not disturb the reading: B21 is pillar B2 on floor -1.
 */
const camera = fakeCamera('https://centro.exemplo/B21/?origem=pilar');

test.use({ launchOptions: { executablePath: process.env.CHROMIUM || undefined, args: camera.args } });

const button = (page: Page, name: string) => page.getByRole('button', { name, exact: true });

/** As a tap on a link does; the app follows one a second. */
const follow = async (page: Page, hash: string) => {
  await page.waitForTimeout(1000);
  await page.evaluate((next) => {
    window.location.hash = next;
  }, hash);
};

const expectWayTo = (page: Page, pillar: string) =>
  expect(page.getByText(pillar, { exact: true }).last()).toBeVisible({ timeout: 20_000 });

test('the car is saved at a pillar, found again on the map, and forgotten', async ({ page, context }) => {
  await context.grantPermissions(['camera']);
  await openApp(page);
  await button(page, 'Guardar onde estacionei').tap();
  await button(page, 'Saltar').tap();
  // The button comes once the camera has read the code, hence the long wait.
  await button(page, 'Guardar lugar').tap({ timeout: 20_000 });
  await button(page, 'Voltar ao início').tap();

  await button(page, 'Ir até ao meu carro').tap();
  await expectWayTo(page, 'Pilar B2, piso -1');

  // The place has to outlast a new start of the app.
  await page.reload();
  await button(page, 'Esquecer lugar').tap();
  await page.getByRole('dialog').getByRole('button', { name: 'Esquecer lugar' }).tap();
  await expect(page.frameLocator('iframe').getByText('Como correu?')).toBeVisible();
  await page.goBack();
  await expect(button(page, 'Guardar onde estacionei')).toBeVisible();
});

test('the link of a pillar leads to the saving, and the link in the SMS back to the car', async ({ page, centre }) => {
  const pillar = '#centre-demo://car-location/C22';
  await openApp(page, `/${pillar}`);
  await button(page, 'Saltar').tap();
  // An SMS needs a number, which is why saving leads to the sign-in this time.
  await page.getByRole('radio', { name: 'App e SMS' }).tap();
  await button(page, 'Guardar lugar').tap();
  await page.getByLabel('E-mail').fill('marta@exemplo.pt');
  await button(page, 'Continuar').tap();
  await page.getByLabel('Palavra-passe', { exact: true }).fill('Centro2026!');
  await button(page, 'Continuar').tap();

  // Back where the visitor was, with the number of the account; the SMS fails first.
  await centre.answer('sms_pro', 'send_sms', [{ status: 500 }]);
  await button(page, 'Guardar lugar').tap();
  await page.getByRole('dialog').getByRole('button').last().tap();
  // The prepared failure is used up, so the same button now succeeds.
  await button(page, 'Guardar lugar').tap();
  await expect(page.getByText('Lugar guardado')).toBeVisible();

  const { to, address } = (await centre.messages()).at(-1)!;
  expect(to).toBe('+351912345678');
  // Following the hash alone keeps the app running. C22 must come back as pillar C2 on floor -2.
  await follow(page, new URL(String(address)).hash);
  await expectWayTo(page, 'Pilar C2, piso -2');

  // Who knows the introduction is at the saving at once.
  await follow(page, pillar);
  await expect(button(page, 'Guardar lugar')).toBeVisible();
});
