/*
 * Books parking spots, a photograph and a workshop by touch, from the first link or list to the
 * confirmation. Small helpers bring a page to the booking screen, choose a unit and pay; the tests
 * then look both at the screen and at what the demo centre has recorded. Prepared answers and the
 * centre's clock bring about the cases that are hard to meet by chance: lost answers, a push
 * service that fails and an app closed during the payment.
 */
import type { Page } from '@playwright/test';

import { expect, openApp, test } from './support/test';

const signIn = async (page: Page, email = 'marta@exemplo.pt') => {
  // A locator is looked up anew at each tap, so one constant serves the e-mail step and the
  // password step.
  const goOn = page.getByRole('button', { name: 'Continuar', exact: true });
  await page.getByLabel('E-mail').fill(email);
  await goOn.tap();
  await page.getByLabel('Palavra-passe', { exact: true }).fill('Centro2026!');
  await goOn.tap();
};

/**
 * Units are radio buttons, so their state can be read as checked or disabled.
 */
const unit = (page: Page, name: string) => page.getByRole('radio', { name });

/** From a link through the introduction and the sign-in to the booking screen. */
const openParking = async (page: Page, email?: string) => {
  // The app's own link travels in the hash of a normal address.
  await openApp(page, '/#centre-demo://parking-spot');
  await page.getByText('Saltar').tap();
  await signIn(page, email);
  await expect(unit(page, 'Lugar A1')).toBeVisible();
};

const choose = async (page: Page, name: string) => {
  await unit(page, name).tap();
  await page.getByRole('button', { name: 'Continuar' }).tap();
  // What it costs is known before anybody pays.
  await expect(page.getByText('€1.5')).toBeVisible();
};

const phone = (page: Page) => page.getByLabel('Número de telemóvel');
const pay = (page: Page) => page.getByRole('button', { name: 'Pagar agora' }).tap();

test('a guest books a parking spot, signs in on the way, pays, and is reminded in time', async ({ page, centre }) => {
  await openApp(page, '/#centre-demo://parking-spot');
  const next = page.getByRole('button', { name: 'Seguinte' });
  await next.tap();
  await next.tap();
  await page.getByRole('button', { name: 'Reservar', exact: true }).tap();
  await signIn(page);
  // Nothing is chosen yet, so there is no way on.
  await expect(page.getByRole('button', { name: 'Continuar' })).toBeDisabled();
  await choose(page, 'Lugar A1');
  await pay(page);
  await expect(page.getByRole('dialog', { name: 'Aprove no MB WAY' })).toBeFocused();
  // The approval takes its time in the centre, hence a wait far longer than for a change on the
  // screen.
  await expect(page.getByRole('button', { name: 'Ver reserva' })).toBeVisible({ timeout: 20_000 });

  const [booking] = await centre.requests('quva', 'book');
  // The test types no number: it has to come from the visitor's account, with the country code in
  // front.
  expect(booking!.body).toMatchObject({ payment_method: 'mbway', payment_params: { phone_number: '+351912345678' } });
  await expect.poll(() => centre.requests('one_signal', 'send_notification')).not.toHaveLength(0);
  await page.getByRole('button', { name: 'Voltar ao início' }).tap();
  await expect(page.getByRole('tab', { name: 'Início' })).toBeVisible();
});

test('the way back from a booking leads past its introduction', async ({ page }) => {
  await openParking(page);
  // One step back has to reach the start page, although the introduction and the sign-in came in
  // between.
  await page.goBack();
  await expect(page.getByRole('tab', { name: 'Início' })).toBeVisible();
});

test('whoever closes the app during the payment is reminded all the same', async ({ page, centre }) => {
  const notifications = { minutes_before_show_booking_will_end_notification: 10 };
  // Cleared with null before it is set, so that the ten minutes below are the one entry and
  // nothing from before remains beside it.
  await centre.patchConfiguration({ parking_spot: { notifications: null } });
  await centre.patchConfiguration({ parking_spot: { notifications } });
  await openParking(page);
  await choose(page, 'Lugar A1');
  await pay(page);
  await expect(page.getByText('Aprove no MB WAY')).toBeVisible();
  // A page of the same server outside the app: the app's code stops here while the payment is
  // still waiting.
  await page.goto('/site/termos');
  // One minute passes for the centre while nobody has the app open.
  await centre.setClock(new Date(Date.now() + 60_000).toISOString());

  // At first the push service is out of order.
  await centre.answer('one_signal', 'send_notification', [{ status: 503 }]);
  const asked = async () => (await centre.requests('one_signal', 'send_notification')).map(({ status }) => status);
  await page.goto('/');
  // The whole list is compared, so a start may ask once and no more. The failed request is made
  // again at the next start, which gives 503 and then 200.
  await expect.poll(asked).toEqual([503]);
  await page.reload();
  await expect.poll(asked).toEqual([503, 200]);
});

test('a booking whose answer is lost is found and paid, not made twice', async ({ page, centre }) => {
  await openParking(page);
  await choose(page, 'Lugar A1');
  // The centre carries out the booking but answers with 502, so to the app it looks like a
  // failure. Sending it again would make a second one; the count at the end rules that out.
  await centre.answer('quva', 'book', [{ done: true, status: 502 }]);
  await pay(page);
  await expect(page.getByText('Aprove no MB WAY')).toBeVisible();
  await expect(page.getByRole('button', { name: 'Ver reserva' })).toBeVisible({ timeout: 20_000 });
  expect(await centre.requests('quva', 'book')).toHaveLength(1);
});

test('a refused payment books nothing, and the visitor tries again where they were', async ({ page }) => {
  await openParking(page);
  await choose(page, 'Lugar A2');
  // The demo centre refuses the payment for this number and accepts the one that ends in 678.
  await phone(page).fill('912345600');
  await pay(page);
  await page.getByRole('button', { name: 'Tentar novamente' }).tap({ timeout: 20_000 });

  // The choice has to survive the refusal, so the visitor goes on without choosing again.
  await expect(unit(page, 'Lugar A2')).toHaveAttribute('aria-checked', 'true');
  await page.getByRole('button', { name: 'Continuar' }).tap();
  await phone(page).fill('912345678');
  await pay(page);
  await expect(page.getByRole('button', { name: 'Ver reserva' })).toBeVisible({ timeout: 20_000 });
});

test('a spot that somebody else has taken meanwhile is told and shown', async ({ page, browser, baseURL }) => {
  await openParking(page);
  await choose(page, 'Lugar B1');

  // A context has its own storage and session, so João is a second visitor at the same time.
  // Tapping needs a context with touch.
  const phoneOfJoao = await browser.newContext({ baseURL, hasTouch: true });
  const quicker = await phoneOfJoao.newPage();
  await openParking(quicker, 'joao@exemplo.pt');
  await choose(quicker, 'Lugar B1');
  // With this coupon the booking is confirmed directly: no number, no approval.
  await quicker.getByLabel('Código de cupão').fill('RIBEIRA');
  await quicker.getByRole('button', { name: 'Confirmar reserva' }).tap();
  await expect(quicker.getByRole('button', { name: 'Ver reserva' })).toBeVisible({ timeout: 20_000 });
  await phoneOfJoao.close();

  // B1 was free when it was chosen here. That it is gone shows when paying, and the list must then
  // have it disabled while B2 can still be taken.
  await pay(page);
  await expect(page.getByText('Alguém reservou isto há instantes')).toBeVisible();
  await expect(unit(page, 'Lugar B1')).toBeDisabled();
  await choose(page, 'Lugar B2');
});

test('a guest meets Santa from the list of services', async ({ page, centre }) => {
  await openApp(page);
  await page.getByRole('button', { name: 'Serviços', exact: true }).tap();
  await page.getByRole('button', { name: 'Fotografia com o Pai Natal' }).tap();
  // The same name stands on the service's page and on its introduction, so this locator is tapped
  // twice.
  const book = page.getByRole('button', { name: 'Marcar fotografia' });
  await book.tap();
  await expect(page.getByText('Como funciona')).toBeVisible();
  await book.tap();
  await signIn(page);

  await page.getByRole('button', { name: 'Continuar' }).tap();
  await page.getByRole('button', { name: 'Confirmar' }).tap();
  await expect(page.getByText('Ho, ho, ho!')).toBeVisible({ timeout: 20_000 });
  // No unit was picked on the screen, so the app itself has to send the right one.
  expect((await centre.requests('quva', 'book'))[0]!.body).toMatchObject({ unit_id: 2001 });
});

test('a workshop shows its places and is booked from the list of services', async ({ page, centre }) => {
  await openApp(page);
  await page.getByRole('button', { name: 'Serviços', exact: true }).tap();
  await page.getByRole('button', { name: 'Oficinas do terraço' }).tap();
  // From the list to the service's own page, and from there to its workshops.
  const book = page.getByRole('button', { name: 'Marcar', exact: true });
  await book.tap();
  await expect(page.getByText('Ainda não tem marcações')).toBeVisible();
  await book.tap();
  await signIn(page);

  const workshop = page.getByRole('button', { name: 'Barro para começar' });
  // The number of free places changes with the bookings, so any digit will do.
  await expect(workshop).toContainText(/Lugares livres: \d/);
  await workshop.tap();
  await expect(page.getByText('Mãos no barro')).toBeVisible();
  await page.getByRole('button', { name: 'Reservar lugar' }).tap();
  await page.getByRole('button', { name: 'Confirmar reserva' }).tap();
  await expect(page.getByText('Barro para começar: lugar reservado')).toBeVisible({ timeout: 20_000 });
  // Waiting starts before the tap; a download that began earlier than the wait would be missed.
  const download = page.waitForEvent('download');
  await page.getByRole('button', { name: 'Guardar no calendário' }).tap();
  expect((await download).suggestedFilename()).toMatch(/\.ics$/);
  // The notice lies over the buttons for a while.
  await page.getByTestId('snackbar-close').tap();
  // 2210 is the unit of the workshop that was tapped, not of the service around it.
  expect((await centre.requests('quva', 'book'))[0]!.body).toMatchObject({ unit_id: 2210 });
});
