/*
 * Runs four booking journeys in the browser against a demo centre, which each test seeds, steers
 * and questions through the `centre` fixture. Three tests place their booking with `centre.book`
 * before they sign in; the one about reminders books through the pages themselves. Failures are
 * queued with `centre.answer` just before the step that is to meet them, so the order of these
 * calls matters. Where time has to pass, the page's clock is installed before the app opens, and
 * page and centre are then moved together by letPass.
 */
import type { Page } from '@playwright/test';

import { fakeCamera } from './support/fakeCamera';
import { findPressFaults } from './support/presses';
import { type DemoCentre, expect, openApp, test } from './support/test';

const parkingSpot = 111;
const meetingRoom = 2101;
/**
 * The camera is given the same constant that the room test books, so the scanned room and the
 * booked one cannot drift apart.
 */
const camera = fakeCamera(String(meetingRoom));

// An empty CHROMIUM counts as unset because of `||`, and Playwright then starts its own browser.
test.use({ launchOptions: { executablePath: process.env.CHROMIUM || undefined, args: camera.args } });

/**
 * Hidden matches are dropped because Playwright refuses to tap when a name fits more than one
 * element.
 */
const button = (page: Page, name: string) => page.getByRole('button', { name, exact: true }).filter({ visible: true });
const tab = (page: Page, name: string) => page.getByRole('tablist').getByText(name, { exact: true });

const signIn = async (page: Page) => {
  await page.getByLabel('E-mail').fill('marta@exemplo.pt');
  await button(page, 'Continuar').tap();
  await page.getByLabel('Palavra-passe', { exact: true }).fill('Centro2026!');
  await button(page, 'Continuar').tap();
};

/** Opens a booking of Marta's from the bar above the tabs, which names the services in use. */
const openBooking = async (page: Page, service: string) => {
  await openApp(page);
  await tab(page, 'Vantagens').tap();
  await page.getByText('Entrar', { exact: true }).tap();
  await signIn(page);
  await button(page, service).last().tap();
};

/** Time passes for the phone and for the centre alike; a countdown needs every second of it. */
const letPass = async (
  page: Page,
  centre: DemoCentre,
  minutes: number,
  go: 'fastForward' | 'runFor' = 'fastForward',
) => {
  // The start is read from the page, whose clock may already have been moved. At 10:00 on the
  // page, 5 minutes set the centre to 10:05 before the page runs its 300,000 ms, so requests sent
  // on the way meet a centre that is already there.
  const now = await page.evaluate(() => Date.now());
  await centre.setClock(new Date(now + minutes * 60_000).toISOString());
  // With fastForward a due timer fires once at most; with runFor it fires as often as it is due,
  // 300 times for a one-second timer over 5 minutes.
  await page.clock[go](minutes * 60_000);
};

const swipeToOpen = async (page: Page) => {
  // The knob is gripped 20 px inside its corner and dragged 260 px to the right. The ten steps
  // produce moves in between, as a finger would, instead of one jump.
  const knob = (await page.getByTestId('swipe-knob').boundingBox())!;
  await page.mouse.move(knob.x + 20, knob.y + 20);
  await page.mouse.down();
  await page.mouse.move(knob.x + 280, knob.y + 20, { steps: 10 });
  await page.mouse.up();
};

test('a parking spot from the days before to the open barrier and its end', async ({ page, centre }) => {
  await page.clock.install();
  await centre.book({ unit: parkingSpot, startsIn: 5, minutes: 20 });
  await openBooking(page, 'Lugar reservado');
  await expect(page.getByText('Começa daqui a')).toBeVisible();
  await expect(button(page, 'Cancelar reserva')).toBeVisible();
  expect(await findPressFaults(page)).toEqual([]);

  // The booking starts in 5 minutes, so this lands on its start and the countdown has to turn from
  // beginning to ending.
  await letPass(page, centre, 5, 'runFor');
  await expect(page.getByText('Termina daqui a')).toBeVisible();
  await expect(button(page, 'Cancelar reserva')).toHaveCount(0);
  // Only one failure is queued, so the first opening fails and the second gets the centre's normal
  // answer.
  await centre.answer('quva', 'open_parking_gate', [{ status: 500 }]);
  await swipeToOpen(page);
  await button(page, 'Estou em frente à cancela').tap();
  await page.getByRole('dialog').getByRole('button').last().tap();

  // One swipe is enough for the second try.
  await swipeToOpen(page);
  await button(page, 'Estou em frente à cancela').tap();
  await expect(page.getByText('Está aberto')).toBeVisible();
  await expect.poll(async () => (await centre.messages()).at(-1)?.text).toContain('pilar A1');

  await page.goBack();
  await expect(page.getByText('Termina daqui a')).toBeVisible();
  // These 20 minutes are the whole length of the booking. Its page has to close by itself, and the
  // bar may keep the entry until the further minute below has passed.
  await letPass(page, centre, 20);
  await expect(page.getByText('As suas missões')).toBeVisible();
  await letPass(page, centre, 1);
  await expect(button(page, 'Lugar reservado')).toHaveCount(0);
});

test('a booking is extended in its last minute, though it ends while the visitor pays', async ({ page, centre }) => {
  await page.clock.install();
  // It began 57 minutes ago. The 3 minutes that pass on the payment page take it to minute 60, so
  // payment starts when the original time is used up.
  await centre.book({ unit: parkingSpot, startsIn: -57 });
  await openBooking(page, 'Lugar reservado');
  await button(page, 'Prolongar').tap();
  await expect(button(page, 'Pagar agora')).toBeVisible();
  await letPass(page, centre, 3);
  await button(page, 'Pagar agora').tap();
  await expect(page.getByText('Aprove no MB WAY')).toBeVisible();
  // 0.2 minutes are 12 seconds, in which the approval can come through; under the installed clock
  // they have to be let pass by hand.
  await letPass(page, centre, 0.2);

  await button(page, 'Ver reserva').tap();
  await expect(page.getByText('Termina daqui a')).toBeVisible();
  expect(await centre.requests('one_signal', 'send_notification')).not.toHaveLength(0);
  await page.goBack();
  await expect(tab(page, 'Início')).toBeVisible();
});

test('nobody is reminded of a booking that was canceled', async ({ page, centre }) => {
  await openApp(page, '/#centre-demo://parking-spot');
  await page.getByText('Saltar').tap();
  await signIn(page);
  await page.getByRole('radio', { name: 'Lugar A1' }).tap();
  await button(page, 'Continuar').tap();
  await page.getByLabel('Código de cupão').fill('RIBEIRA');
  await button(page, 'Confirmar reserva').tap();
  await button(page, 'Ver reserva').tap();

  await button(page, 'Cancelar reserva').tap();
  // The first confirmation fails and its notice is closed, so the whole cancellation is gone
  // through twice.
  await centre.answer('quva', 'cancel_booking', [{ status: 500 }]);
  await page.getByRole('dialog').getByRole('button', { name: 'Cancelar reserva' }).tap();
  await page.getByRole('dialog').getByRole('button').last().tap();
  await button(page, 'Cancelar reserva').tap();
  await page.getByRole('dialog').getByRole('button', { name: 'Cancelar reserva' }).tap();
  await expect(page.getByText('Reserva cancelada')).toBeVisible();
  const reminders = await centre.requests('one_signal', 'send_notification');
  // Without this check, no reminders and no cancellations would count as a match. With two
  // reminders sent, exactly two cancellations are awaited.
  expect(reminders).not.toHaveLength(0);
  await expect.poll(() => centre.requests('one_signal', 'cancel_notification')).toHaveLength(reminders.length);
});

test('a room opens with its code and that of the SMS, at the second try', async ({ page, centre, context }) => {
  await context.grantPermissions(['camera']);
  await centre.book({ unit: meetingRoom });
  await openBooking(page, 'Salas de reunião');
  const openWith = async (change: (code: string) => string) => {
    // Counting first keeps the SMS of an earlier try from being taken for the new one.
    const codes = (await centre.messages()).length;
    // The camera reads the room by itself.
    await expect.poll(async () => (await centre.messages()).length, { timeout: 20_000 }).toBe(codes + 1);
    await page.getByLabel('Escreva o código').fill(change((await centre.messages()).at(-1)!.code!));
    await button(page, 'Seguinte').tap();
  };
  await swipeToOpen(page);
  await button(page, 'Ler o código QR').tap();
  // The code is wrong whatever was sent: 1111 becomes 2222, and anything else becomes 1111.
  await openWith((code) => (code === '1111' ? '2222' : '1111'));
  await expect(page.getByText('Não foi possível abrir')).toBeVisible();

  await button(page, 'Tentar novamente').tap();
  await openWith((code) => code);
  await expect(page.getByText('Está aberto')).toBeVisible();
  await button(page, 'Voltar ao início').tap();
  await expect(tab(page, 'Início')).toBeVisible();
});
