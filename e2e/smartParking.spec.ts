/*
 * Plays parking without a ticket from the home screen: joining with MB WAY or a card, paying what
 * is open, discounts on a running session, and leaving. The e-mail address decides where a test
 * begins, since joao comes to the registration form and marta to her vehicles. The demo centre
 * supplies barrier passages, prepared answers and a clock of its own, while the page runs in real
 * time and has to find out about changes by asking. What a test prepares at the centre must
 * therefore be in place before the step that asks for it.
 */
import type { Page } from '@playwright/test';

import { findPressFaults } from './support/presses';
import { expect, openApp, test } from './support/test';
import type { DemoCentre } from './support/test';

const entry = 'Parque sem bilhete';

/**
 * Playwright refuses to click when several elements match, so those that are not visible are
 * dropped. Where two are visible at once, the caller still has to choose, as with last().
 */
const button = (page: Page, name: string) => page.getByRole('button', { name, exact: true }).filter({ visible: true });

const signIn = async (page: Page, email: string) => {
  await page.getByRole('dialog').getByText('Iniciar sessão').click();
  await page.getByLabel('E-mail').fill(email);
  await button(page, 'Continuar').click();
  await page.getByLabel('Palavra-passe', { exact: true }).fill('Centro2026!');
  await button(page, 'Continuar').click();
};

/** From the home to where smart parking begins for this visitor, who has read the introduction before. */
const openParking = async (page: Page, email: string) => {
  // An init script runs before the page's own scripts on each load, so the mark is there at the
  // first start and after a reload. It has to be added before openApp.
  await page.addInitScript(() => localStorage.setItem('SMART_PARKING_ONBOARDING_SHOWN_V2', 'true'));
  await openApp(page);
  await button(page, entry).click();
  await signIn(page, email);
};

/**
 * marta already takes part, so the sign-in ends at her vehicles instead of the registration form.
 */
const openDashboard = async (page: Page) => {
  await openParking(page, 'marta@exemplo.pt');
  await expect(page.getByRole('heading', { name: 'Os meus veículos' })).toBeVisible();
};

/** Phones answer a few seconds after they were asked: the centre's clock runs ahead. */
const letPhoneAnswer = (centre: DemoCentre) => centre.setClock(new Date(Date.now() + 20_000).toISOString());

const acceptTerms = (page: Page) => page.getByRole('checkbox', { name: /^Li e aceito/ }).click();

const enterCard = async (page: Page, number: string) => {
  // The card form lives in a frame of its own, which locators on the page do not reach. The frame
  // is returned for a bank's confirmation, which appears in it too.
  const form = page.frameLocator('iframe');
  await form.getByLabel('Número do cartão').fill(number);
  await form.getByLabel('Nome no cartão').fill('Marta Figueira');
  await form.getByLabel('Validade').fill('1230');
  await form.getByLabel('CVV').fill('123');
  await form.getByText('Guardar cartão').click();
  return form;
};

test('takes part with MB WAY: a refused plate, an interrupted approval, and the car is registered', async ({
  page,
  centre,
}) => {
  await centre.patchConfiguration({ footfall: { show_rovanta_feature: false } });
  // Opened without openParking, because this visitor has not seen the introduction and has to pass
  // its two buttons.
  await openApp(page);
  await button(page, entry).click();
  await button(page, 'Seguinte').click();
  await button(page, 'Começar').click();
  await signIn(page, 'joao@exemplo.pt');

  // Typed key by key, as the field puts in the dashes itself: AB12CD is later read back as
  // AB-12-CD.
  await page.getByLabel('Matrícula').pressSequentially('BX47TR');
  await page.getByLabel('Nome do veículo').fill('Polo');
  await page.getByLabel('Número de telemóvel').fill('913000199');
  await acceptTerms(page);
  await button(page, 'Continuar').click();
  await expect(page.getByText(/^Não foi possível registar esta matrícula/)).toBeVisible();
  // pressSequentially adds to what is there, so the refused plate has to be removed first.
  await page.getByLabel('Matrícula').fill('');
  await page.getByLabel('Matrícula').pressSequentially('AB12CD');
  // Only the plate was changed: name, number and accepted terms have to survive the refusal.
  await button(page, 'Continuar').click();

  // Nobody answers on this phone, and the app is closed meanwhile.
  await expect(page.getByText('+351 913000199')).toBeVisible();
  await page.reload();
  // No sign-in and no introduction this time: both have to be remembered across the reload.
  await button(page, entry).click();
  await expect(page.getByLabel('Matrícula')).toHaveValue('AB-12-CD');
  // The number is all that is entered anew. The terms are not ticked again, and the button has to
  // work all the same.
  await page.getByLabel('Número de telemóvel').fill('913000111');
  await button(page, 'Continuar').click();
  // Shows that the new request is on its way, so the clock moves after it and not before.
  await expect(page.getByText('+351 913000111')).toBeVisible();
  await letPhoneAnswer(centre);

  // The centre has jumped ahead, but the page learns of the approval only when it next asks, in
  // real time. Hence the longer wait.
  await expect(page.getByRole('heading', { name: 'Meio de pagamento ativo' })).toBeVisible({ timeout: 15_000 });
  await button(page, 'Continuar').click();
  await expect(page.getByRole('heading', { name: 'Os meus veículos' })).toBeVisible();
  await expect(page.getByText('AB-12-CD')).toBeVisible();
});

test('a phone that closed the app during the approval has the car filled in when it is back', async ({
  page,
  centre,
}) => {
  await openParking(page, 'joao@exemplo.pt');
  await page.getByLabel('Matrícula').pressSequentially('AB12CD');
  await page.getByLabel('Nome do veículo').fill('Polo');
  await page.getByLabel('Número de telemóvel').fill('913000111');
  await acceptTerms(page);
  await button(page, 'Continuar').click();
  await expect(page.getByText('+351 913000111')).toBeVisible();
  // The approval falls due just before the reload, so the app has no chance to finish the
  // registration itself.
  await letPhoneAnswer(centre);
  await page.reload();

  // The method is approved by now: another registration would make a second one.
  await button(page, entry).click();
  await button(page, 'Adicionar veículo').click();
  await expect(page.getByLabel('Matrícula')).toHaveValue('AB-12-CD');
  // The name is not typed again either, yet "Polo" has to appear in the list.
  await button(page, 'Adicionar').click();
  await expect(page.getByText('Polo', { exact: true })).toBeVisible();
  await expect(page.getByText('Indique o seu NIF para ter faturas em seu nome')).toBeVisible();
  // Counts over both visits, before and after the reload: the approved method must be used again,
  // not created twice.
  expect(await centre.requests('quva', 'create_payment_method_mbway')).toHaveLength(1);
});

test('takes part with a card that its bank wants confirmed; no card reaches the app', async ({ page, centre }) => {
  await centre.patchConfiguration({ footfall: { show_rovanta_feature: false } });
  const seen: string[] = [];
  // Listens from before the app opens, so that messages from the start are collected too.
  page.on('console', (message) => seen.push(message.text()));
  await openParking(page, 'joao@exemplo.pt');
  await page.getByLabel('Matrícula').pressSequentially('AB12CD');
  await page.getByLabel('Nome do veículo').fill('Polo');
  await page.getByRole('radio', { name: 'Cartão bancário' }).click();
  expect(await findPressFaults(page)).toEqual([]);
  await acceptTerms(page);
  await button(page, 'Continuar').click();
  // This number makes the bank ask for a confirmation, unlike the one in the next test, where no
  // such step follows.
  const form = await enterCard(page, '4000123412343220');
  await form.getByText('Confirmar').click();

  await expect(page.getByText('Associou o meio de pagamento: cartão bancário.')).toBeVisible();
  await button(page, 'Continuar').click();
  await expect(page.getByText('AB-12-CD')).toBeVisible();
  // Without arguments requests() is not narrowed to one service, so the search covers what the
  // centre has recorded, next to the console and the local storage.
  seen.push(JSON.stringify(await centre.requests()), await page.evaluate(() => JSON.stringify(localStorage)));
  // Spaces are removed so that a number written in groups of four is found as well. Just the first
  // 12 of the 16 digits are looked for, so the last four may be shown.
  expect(seen.join().replace(/\s/g, '')).not.toContain('400012341234');
});

test('pays with another card what could not be charged', async ({ page, centre }) => {
  // One prepared answer covers one call: the first attempt is refused, and the later one with the
  // new card goes through.
  await centre.answer('quva', 'retry_payment', [{ body: { error_code: 1, data: null } }]);
  await openDashboard(page);
  await page.getByText('Por pagar').first().click();
  await button(page, 'Pagar agora').click();
  await page.getByRole('dialog').getByText('Usar outro meio').click({ timeout: 15_000 });

  await page.getByRole('radio', { name: 'Cartão bancário' }).click();
  await button(page, 'Continuar').click();
  // The first look at whether the card works fails: the bank has accepted it all the same.
  await centre.answer('quva', 'authorization_status_payment_method', [{ status: 502 }]);
  await enterCard(page, '4111111111111111');
  await expect(page.getByRole('heading', { name: 'Meio de pagamento ativo' })).toBeVisible();
  // The refused attempt and the one with the new card make two. It is polled because the second
  // may follow after the heading is shown.
  await expect.poll(async () => (await centre.requests('quva', 'retry_payment')).length).toBe(2);
  // Here too the centre's clock moves only after the payment has been asked for.
  await letPhoneAnswer(centre);
  await button(page, 'Continuar').click();
  await expect(page.getByRole('heading', { name: 'Últimas visitas' })).toBeVisible();
  await expect(page.getByText('Por pagar')).toHaveCount(0);
});

test('counts a discount on the running session, and ends with it', async ({ page, centre }) => {
  // 65 minutes are one hour and five, which the dashboard shows as 1h05. The car has to be inside
  // before the dashboard loads.
  await centre.passBarrier({ plate: 'BX-47-TR', minutes: 65 });
  await openDashboard(page);
  await page.getByText('1h05').filter({ visible: true }).last().click();
  await expect(page.getByText('Tempo de estacionamento')).toBeVisible();
  expect(await findPressFaults(page)).toEqual([]);
  await button(page, 'Usar um desconto').click();
  // Without a camera the code is typed.
  await page.getByLabel('Código do talão').fill('123');
  await button(page, 'Aplicar').click();
  await expect(page.getByText('Este código não é válido ou já foi usado.')).toBeVisible();
  // As it is printed.
  await page.getByLabel('Código do talão').fill('5 601234 567890');
  await button(page, 'Aplicar').click();
  await expect(page.getByText('O desconto já conta neste estacionamento.')).toBeVisible();
  await expect(page.getByText('Desconto aplicado')).toBeVisible();
});

test('a session that ends meanwhile is renewed unseen: the parking stays in view, and the discount counts', async ({
  page,
  centre,
}) => {
  await centre.passBarrier({ plate: 'BX-47-TR', minutes: 65 });
  await openDashboard(page);
  await page
    .getByText(/^1h0\d$/)
    .filter({ visible: true })
    .last()
    .click();
  await button(page, 'Usar um desconto').click();
  await page.getByLabel('Código do talão').fill('5601234567890');
  // Ends the session after the code is typed, so that applying it is the step that has to renew
  // the sign-in. A sign-in form in between would fail the checks below.
  await centre.expire({ visitor: true });
  await button(page, 'Aplicar').click();
  await expect(page.getByText('O desconto já conta neste estacionamento.')).toBeVisible();
  await expect(page.getByText('Tempo de estacionamento')).toBeVisible();
  await expect(page.getByText('Desconto aplicado')).toBeVisible();
});

test('leaves the programme once everything is paid', async ({ page }) => {
  await openDashboard(page);
  await expect(page.getByText('Clio')).toBeVisible();
  expect(await findPressFaults(page)).toEqual([]);
  await page.getByText('Deixar de estacionar sem bilhete').click();
  await button(page, 'Sair do programa').click();
  // An open payment bars the way out, so the same two presses are repeated after paying.
  await expect(page.getByText('Ainda não é possível sair')).toBeVisible();
  await button(page, 'Voltar').last().click();

  await page.getByText('Por pagar').first().click();
  await button(page, 'Pagar agora').click();
  await expect(page.getByText('+351 912345678', { exact: true })).toBeVisible();
  // letPhoneAnswer is not used here, so the phone answers in real time and the wait is longer.
  await expect(page.getByRole('heading', { name: 'Estacionamento pago' })).toBeVisible({ timeout: 20_000 });
  await button(page, 'Continuar').click();
  await page.getByText('Deixar de estacionar sem bilhete').click();
  await button(page, 'Sair do programa').click();
  await expect(page.getByRole('tablist')).toBeVisible();
  await button(page, entry).click();
  // The entry no longer leads to the vehicles, which shows that the visitor has really left.
  await expect(page.getByText('Entre sem bilhete')).toBeVisible();
});
