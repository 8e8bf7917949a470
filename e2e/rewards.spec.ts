/*
 * Plays a visitor's rewards through the app: reaching a level, saving and using coupons, and
 * linking a loyalty card. Each test goes through openRewards, after setting up the clock or
 * answers that must be in place before the first request. atTheTill acts for the shop and changes
 * the centre behind the app's back, so a test then changes tabs or pages to see whether the app
 * notices. Other steps are refused or lose their answer through `centre.answer`, and the app has
 * to end up showing what really happened.
 */
import type { Page } from '@playwright/test';

import { expect, openApp, test } from './support/test';
import type { DemoCentre } from './support/test';

const accounts = 'vantor_hub_plazanet';

const tab = (page: Page, name: string) => page.getByRole('tablist').getByText(name, { exact: true });

const signIn = async (page: Page) => {
  await page.getByLabel('E-mail').fill('marta@exemplo.pt');
  await page.getByRole('button', { name: 'Continuar' }).click();
  await page.getByLabel('Palavra-passe', { exact: true }).fill('Centro2026!');
  await page.getByRole('button', { name: 'Continuar' }).click();
};

/** From the page that guests see in the rewards tab. */
const openRewards = async (page: Page) => {
  await openApp(page);
  await tab(page, 'Vantagens').click();
  await page.getByText('Entrar', { exact: true }).click();
  await signIn(page);
  // Waiting for the missions shows that the sign-in is complete, so callers can go on without a
  // wait of their own.
  await expect(page.getByText('As suas missões')).toBeVisible();
};

/**
 * The call goes from the test process straight to the centre, so the page neither sees it nor
 * slows it with its clock. The type allows either a purchase by amount or the taking of a coupon,
 * sent along with the visitor's e-mail.
 */
const atTheTill = (centre: DemoCentre, what: { amount: number } | { takesCoupon: true }) =>
  fetch(`${centre.url}/control/till`, {
    method: 'POST',
    headers: { 'content-type': 'application/json' },
    body: JSON.stringify({ email: 'marta@exemplo.pt', ...what }),
  });

const swipe = async (page: Page) => {
  const knob = (await page.getByTestId('swipe-knob').boundingBox())!;
  await page.mouse.move(knob.x + 20, knob.y + 20);
  await page.mouse.down();
  await page.mouse.move(knob.x + 260, knob.y + 20, { steps: 10 });
  await page.mouse.up();
};

/**
 * A swipe does not use the coupon yet; it opens the dialog that holds this button, so swipe has to
 * come first.
 */
const useNow = (page: Page) => page.getByRole('dialog').getByRole('button', { name: 'Usar agora' });

test('a guest signs in from the rewards tab and reaches a level; its reward is shown at the till until it ends', async ({
  page,
  centre,
}) => {
  // Installed before the app loads, so that the jump in time near the end also reaches the timers
  // the app sets at its start.
  await page.clock.install();
  await openRewards(page);
  await expect(page.getByText('Ainda tem 5 dias')).toBeVisible();

  // The purchase is made while another tab is open, so that coming back to the rewards is what
  // brings up the new level.
  await tab(page, 'Lojas').click();
  await atTheTill(centre, { amount: 25 });
  // With a new token the tab below could ask for its own reward again, in place of the new level's.
  await centre.expire({ platform: true });
  // The expired token forces a new request, and holding its answer back by 500 ms widens the gap
  // in which the two requests for a reward could meet.
  await centre.answer('vantor_hub_plazanet_auth', 'request_token', [{ delay: 500 }]);
  await tab(page, 'Vantagens').click();
  await expect(page.getByText('Chegou a um novo nível!')).toBeVisible();
  // A pattern is used because the button's accessible name may hold more than the title of the
  // reward.
  await page.getByRole('button', { name: /Bilhete de cinema/ }).click();
  await expect(page.getByText('Uma sessão à sua escolha')).toBeVisible();

  // Refused once: the coupon is made all the same, and no second one for the next try.
  await swipe(page);
  // Queued after the swipe and before the confirmation, this refusal is used up by the first try;
  // the next one reaches the centre's normal answer.
  await centre.answer(accounts, 'use_coupon', [{ status: 400, body: { errors: { 1: ['?'] } } }]);
  await useNow(page).click();
  await expect(page.getByText('Não foi possível usar o cupão')).toBeVisible();
  await expect(page.getByText('Na minha carteira')).toBeVisible();
  await page.getByRole('alert').getByRole('button', { name: 'Fechar' }).click();
  await swipe(page);
  // Two quick presses must count as one, or the coupon might be used or made twice.
  await useNow(page).dblclick();
  await expect(page.getByText('MIRADOURO-2026')).toBeVisible();
  // Two tries, the second of them pressed twice, still leave a single coupon made.
  expect(await centre.requests(accounts, 'generate_coupon')).toHaveLength(1);

  // Pages that were opened earlier can stay in the DOM with their headers, so the last back button
  // is the one to press.
  await page.getByTestId('header-back').last().click();
  await page
    .getByRole('button', { name: /Cinema Miradouro.*Bilhete de cinema/ })
    .first()
    .click();
  await expect(page.getByText('MIRADOURO-2026')).toBeVisible();
  // The page's clock jumps 91 minutes while the centre's is not set here. The coupon's page has to
  // close on the phone's own time, without a tap.
  await page.clock.fastForward('01:31:00');
  await expect(page.getByText('As suas missões')).toBeVisible();
  await expect(page.getByText('MIRADOURO-2026')).toHaveCount(0);
});

test('a reward that was reached anew can be chosen on the rewards tab, whichever level was looked at before', async ({
  page,
  centre,
}) => {
  await openRewards(page);
  // Looking at level 1 first gives the app a choice it could wrongly hold on to when the next
  // level is reached.
  await page.getByRole('tab', { name: 'Nível 1' }).click();
  await expect(page.getByRole('button', { name: /Sumo natural grande/ })).toBeVisible();
  await tab(page, 'Lojas').click();
  await atTheTill(centre, { amount: 25 });
  await tab(page, 'Vantagens').click();
  // The new level's page is left without choosing a reward, so the choice must still be open on
  // the tab itself.
  await page.getByRole('button', { name: 'Ver as minhas vantagens' }).click();
  await expect(page.getByText('Chegou a um novo nível!')).toHaveCount(0);
  await expect(page.getByRole('button', { name: /Bilhete de cinema/ })).toBeVisible();
});

test('a saved coupon is in the wallet after a restart, and can be used from there', async ({ page, centre }) => {
  await openRewards(page);
  await page.getByRole('button', { name: /Sumo natural grande/ }).click();
  // The coupon is made, though the app does not hear of it.
  await centre.answer(accounts, 'generate_coupon', [{ status: 504 }]);
  await page.getByRole('button', { name: 'Guardar na carteira' }).click();
  await expect(page.getByText('Não foi possível guardar o cupão')).toBeVisible();
  await page.getByRole('button', { name: 'Guardar na carteira' }).click();
  await expect(page.getByText('O cupão está na sua carteira.')).toBeVisible();

  // It also stands among the saved deals in the profile.
  await page.getByTestId('header-back').last().click();
  await tab(page, 'Início').click();
  await page.getByRole('heading', { name: 'Ofertas das lojas' }).scrollIntoViewIfNeeded();
  // The accessible name joins the deal and its action, so the pattern picks the save button of
  // this one deal.
  await page.getByRole('button', { name: /Ténis de caminhada.*: Guardar cupão/ }).click();
  await page.getByText('Ver os meus cupões').click();
  await page
    .getByRole('button', { name: /Sumo natural grande/ })
    .last()
    .click();
  await expect(page.getByText('o sumo é feito na hora')).toBeVisible();

  // There is no second sign-in after the reload, so both the session and the saved coupon have to
  // survive it.
  await page.reload();
  await page.getByRole('button', { name: 'Os meus cupões' }).first().click();
  await page.getByRole('button', { name: /Sumo natural grande/ }).click();
  await expect(page.getByText('o sumo é feito na hora')).toBeVisible();
  await swipe(page);
  await useNow(page).click();
  await expect(page.getByText('Está tudo pronto, Marta.')).toBeVisible();
  // Five minutes start at 05:00 and show 04:59 a second later, so both leading digits are
  // accepted.
  await expect(page.getByText(/^0[45]:\d\d$/).last()).toBeVisible();
});

test("a used coupon shows its code for its five minutes, though its answer was lost and the phone's clock is wrong", async ({
  page,
  centre,
}) => {
  // The phone is ten minutes fast.
  await centre.setClock(new Date(Date.now() - 600_000).toISOString());
  await openRewards(page);
  await page.getByRole('button', { name: /Sumo natural grande/ }).click();
  await expect(page.getByText('o sumo é feito na hora')).toBeVisible();
  // The coupon is used at the centre while the app gets a 504, so the app has to find out for
  // itself that the five minutes are running.
  await centre.answer(accounts, 'use_coupon', [{ status: 504, done: true }]);
  await swipe(page);
  await useNow(page).click();
  // Say the centre has 12:00 and the phone 12:10. A coupon that ends at 12:05 would be long over
  // by the phone's clock, so a countdown of four minutes and some seconds proves that the
  // difference is allowed for.
  await expect(page.getByText(/^04:\d\d$/).last()).toBeVisible();

  // The way back to it stands above the tabs, also after a restart.
  const banner = page.getByRole('button', { name: /Sumo da Época.*Sumo natural grande.*0[34]:\d\d/ }).first();
  await page.getByTestId('header-back').last().click();
  await expect(banner).toBeVisible();
  await page.reload();
  await banner.click();
  await expect(page.getByText('Está tudo pronto, Marta.')).toBeVisible();

  // It goes once the shop has taken the coupon.
  await page.getByTestId('header-back').last().click();
  await banner.click();
  // The shop takes the coupon while its page is open, so the banner has to be gone on the way back
  // without a restart.
  await atTheTill(centre, { takesCoupon: true });
  await page.getByTestId('header-back').last().click();
  await expect(banner).toHaveCount(0);
});

test('the last day of a coupon is the same wherever it is shown, in summer too', async ({ page, centre }) => {
  // The coupon's end is given as the last second of 31 July in UTC. Where summer time is an hour
  // ahead, as in Portugal, that is already 00:59:59 on 1 August, so a plain conversion to local
  // time would show a day too many.
  const coupon = { couponId: 'C-1', promotionId: 'P-311', status: 'Valid', title: 'Ténis', emissionDate: '2031-06-01' };
  await centre.answer(
    accounts,
    'fetch_user_coupons',
    [{ body: [{ ...coupon, couponEndDate: '2031-07-31T23:59:59Z' }] }],
    true,
  );
  await openRewards(page);
  await page.getByRole('button', { name: 'Os meus cupões' }).first().click();
  await expect(page.getByText('Até 31/07/2031')).toBeVisible();
  await page.getByRole('button', { name: /Ténis/ }).click();
  // The list stays in the DOM beneath the coupon's page and is counted too, so two matches mean
  // that both places show the same date.
  await expect(page.getByText('Até 31/07/2031')).toHaveCount(2);
});

test('a promotion for card holders leads through linking the card; the card can be taken off again', async ({
  page,
  centre,
}) => {
  await openRewards(page);
  await page.getByRole('button', { name: /Pão da semana/ }).click();
  // The first number is unknown to the centre. The dialog has to stay open with its message, so
  // that the second number can be typed into the same field.
  await page.getByLabel('Número do cartão').fill('1850000000000');
  await page.getByRole('dialog').getByRole('button', { name: 'Continuar' }).click();
  await expect(page.getByText('Não encontramos este número.')).toBeVisible();
  await page.getByLabel('Número do cartão').fill('1850000000017');
  await page.getByRole('dialog').getByRole('button', { name: 'Continuar' }).click();

  await expect(page.getByText('Confirme o cartão')).toBeVisible();
  // The code is read only once the confirmation page is up, because before that the last message
  // could be missing or an older one.
  const { code } = (await centre.messages()).at(-1)!;
  await page.getByTestId('otp-input').fill(code!);
  // The card is linked and later taken off, though the app does not hear of it.
  await centre.answer(accounts, 'cartao_rovanta_associate', [{ status: 504, done: true }]);
  await page.getByRole('button', { name: 'Continuar' }).click();
  // Although the answer was a 504, the page must report the card as linked, which the app can only
  // know by asking again.
  await expect(page.getByText('O cartão está associado à sua conta')).toBeVisible();
  await page.getByRole('button', { name: 'Continuar' }).click();

  await expect(page.getByText('Enviar para o cartão')).toBeVisible();
  await expect(page.getByText('Pão da semana para quem tem cartão')).toBeVisible();
  // Who cannot drag the knob presses it.
  await page.getByTestId('swipe-knob').press('Enter');
  await expect(page.getByText('A vantagem está no seu cartão')).toBeVisible();
  await page.getByRole('button', { name: 'Fechar' }).click();

  await tab(page, 'Mais').click();
  await page.getByText('Cartão Rovanta').last().click();
  // The field holds the second number typed above, which shows that the card was really kept with
  // the account.
  await expect(page.getByLabel('Número do cartão')).toHaveValue('1850000000017');
  // The failure is queued before the removal is confirmed, and the offer to link another card must
  // still follow.
  await centre.answer(accounts, 'cartao_rovanta_remove', [{ status: 504, done: true }]);
  await page.getByRole('button', { name: 'Remover cartão' }).click();
  await page.getByRole('button', { name: 'Remover', exact: true }).click();
  await page.getByRole('button', { name: 'Associar outro cartão' }).click();
  await expect(page.getByText('Associe o seu cartão')).toBeVisible();
});
