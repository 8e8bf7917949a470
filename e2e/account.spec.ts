/*
 * Follows a visitor's account through the app in a real browser: editing details, a new password,
 * deletion, collected benefits and a new e-mail address. The tests act on the page by its
 * Portuguese labels and use the demo centre as the other side, to read its messages and recorded
 * requests, prepare failures or end a session. Signing in comes first and ends on the menu, from
 * where the settings are opened with a code.
 */
import type { Page } from '@playwright/test';

import { expect, openApp, test } from './support/test';
import type { DemoCentre } from './support/test';

const accounts = 'vantor_hub_plazanet';

/**
 * Several buttons may carry the same name at once, and a click on more than one match is an error,
 * so the last in the document is taken.
 */
const press = (page: Page, name: string) => page.getByRole('button', { name, exact: true }).last().click();
/**
 * Searching inside the dialog keeps a button of the same name on the page behind it out of reach.
 */
const pressInDialog = (page: Page, name: string) => page.getByRole('dialog').getByRole('button', { name }).click();
const goBack = (page: Page) => page.getByTestId('header-back').last().click();

const openMenu = (page: Page) => page.getByRole('tablist').getByText('Menu', { exact: true }).click();

const signIn = async (page: Page) => {
  await openMenu(page);
  await press(page, 'Iniciar sessão');
  await page.getByLabel('E-mail').fill('marta@exemplo.pt');
  await press(page, 'Continuar');
  await page.getByLabel('Palavra-passe', { exact: true }).fill('Centro2026!');
  await press(page, 'Continuar');
  await expect(page.getByText('A minha conta')).toBeVisible();
};

/** A browser knows no finger, so the centre sends a code. */
const openSettings = async (page: Page, centre: DemoCentre) => {
  // Counted before the settings are asked for. Without the count, the last message could be an
  // older one, and its code would be typed in.
  const sent = (await centre.messages()).length;
  await page.getByText('A minha conta').click();
  await press(page, 'Editar perfil');
  await expect.poll(async () => (await centre.messages()).length).toBeGreaterThan(sent);
  await page.getByLabel('Código de verificação').fill((await centre.messages()).at(-1)!.code!);
  await press(page, 'Confirmar');
  await expect(page.getByText('Dados pessoais')).toBeVisible();
};

test('details are edited: left without saving they are as before, saved they are there after the next start', async ({
  page,
  centre,
}) => {
  await openApp(page);
  await signIn(page);
  await openSettings(page, centre);

  await press(page, 'Dados pessoais');
  await page.getByLabel('Localidade').fill('Braga');
  await goBack(page);
  await pressInDialog(page, 'Sair sem guardar');
  await press(page, 'Dados pessoais');
  // Porto is what the account had before, so Braga was dropped in the app, and the empty list
  // below shows that it was not sent either.
  await expect(page.getByLabel('Localidade')).toHaveValue('Porto');
  expect(await centre.requests(accounts, 'edit_user')).toEqual([]);

  // The blank at the end is deliberate: the request further down must carry the surname without
  // it.
  await page.getByLabel('Apelido').fill('Ribeiro ');
  await page.getByLabel('Código postal').fill('');
  // Typed key by key, so that the field corrects the text as it grows: the x is dropped and the
  // hyphen put in, which turns 4700x034 into 4700-034.
  await page.getByLabel('Código postal').pressSequentially('4700x034');
  await expect(page.getByLabel('Código postal')).toHaveValue('4700-034');
  await goBack(page);
  await pressInDialog(page, 'Guardar alterações');
  await pressInDialog(page, 'Entendi');
  await expect(page.getByText('marta@exemplo.pt')).toBeVisible();
  await goBack(page);
  await expect(page.getByRole('button', { name: 'Editar perfil', exact: true })).toBeVisible();

  await page.reload();
  await openMenu(page);
  await expect(page.getByText('Marta Ribeiro', { exact: true })).toBeVisible();
  // The first request on record is this save, as none had been made before it. It also has to
  // carry choices that the test left alone, such as the newsletter.
  const [{ body }] = await centre.requests(accounts, 'edit_user');
  expect(body).toMatchObject({
    surname: 'Ribeiro',
    locality: 'Porto',
    postalCode: '4700-034',
    newsletter: true,
    smsUnsubscribe: false,
  });
});

test('with a new password the visitor stays signed in, also when the session ends', async ({ page, centre }) => {
  await openApp(page);
  await signIn(page);
  await openSettings(page, centre);
  await press(page, 'Alterar palavra-passe');
  // A wrong current password comes first. Afterwards just this field is filled again, so the form
  // has to keep the new password through the refusal.
  await page.getByLabel('Palavra-passe atual').fill('Centro2025!');
  await page.getByLabel('Nova palavra-passe', { exact: true }).fill('Ribeira2027!');
  await page.getByLabel('Repetir nova palavra-passe').fill('Ribeira2027!');
  await press(page, 'Guardar palavra-passe');
  await expect(page.getByText('A palavra-passe atual não está correta')).toBeVisible();
  await page.getByLabel('Palavra-passe atual').fill('Centro2026!');
  await press(page, 'Guardar palavra-passe');
  await pressInDialog(page, 'Entendi');

  await centre.expire({ visitor: true });
  await page.reload();
  await openMenu(page);
  // The sign-in at the start is on record too, with the old password. The last one must be the
  // app's own, made after the session ended, with the new password.
  await expect
    .poll(async () => (await centre.requests(accounts, 'login')).at(-1))
    .toMatchObject({ body: { password: 'Ribeira2027!' }, status: 200 });
  await expect(page.getByText('Marta Figueira', { exact: true })).toBeVisible();
});

test('a deletion that fails is told; one that works takes the account away', async ({ page, centre }) => {
  await openApp(page);
  await signIn(page);
  await openSettings(page, centre);
  // One prepared failure serves one request, so the second deletion below gets the centre's normal
  // answer.
  await centre.answer(accounts, 'anonymize_user', [{ status: 500, body: {} }]);
  await press(page, 'Eliminar conta');
  await pressInDialog(page, 'Eliminar a minha conta');
  await expect(page.getByText('Não foi possível concluir o pedido')).toBeVisible();
  await pressInDialog(page, 'Entendi');

  // After the failure the visitor is signed out. That the same password still works shows that the
  // account was kept.
  await signIn(page);
  await openSettings(page, centre);
  await press(page, 'Eliminar conta');
  await pressInDialog(page, 'Eliminar a minha conta');
  await expect(page.getByText('Boas-vindas ao Centro da Ribeira')).toBeVisible();
  await expect(page.getByRole('dialog')).toHaveCount(0);
});

test('the profile shows what the visitor has collected, opens a coupon, and changes the e-mail', async ({
  page,
  centre,
}) => {
  // Set before the app starts. The menu tab has to stay in the list, because signing in begins
  // there.
  await centre.patchConfiguration({
    tabs: [
      {
        id: 'home',
        name: 'Início',
        content: [{ type: 'user_benefits' }, { type: 'scan_receipts_banner', campaign_id: 'ribeira-niveis' }],
      },
      { id: 'menu', name: 'Menu', content: { type: 'menu' } },
    ],
  });
  await openApp(page);
  await signIn(page);
  await page.getByRole('tablist').getByText('Início').click();
  await page.getByText('Está cada vez mais perto').click();
  await expect(page.getByRole('tab', { name: 'Níveis' })).toHaveAttribute('aria-selected', 'true');
  await expect(page.getByText('Nível 2').first()).toBeVisible();

  await page.getByRole('tab', { name: 'Cupões' }).click();
  await page.getByText('Café e pastel de nata por 1,50 €').click();
  await expect(page.getByText('NATA26')).toBeVisible();
  await goBack(page);

  await press(page, 'Alterar e-mail');
  await page.getByLabel('Novo e-mail').fill('marta.figueira@exemplo.pt');
  await press(page, 'Pedir confirmação');
  await pressInDialog(page, 'Entendi');
  const { link } = (await centre.messages()).at(-1)!;
  // The link from the message goes into the hash of the open page, so the running app receives it
  // without a new start.
  await page.evaluate((address) => {
    window.location.hash = address;
  }, link!);
  await expect(page.getByText('E-mail alterado')).toBeVisible();

  // The new address ends the old sign-in. No e-mail is typed here: the field has to be filled
  // already when the visitor goes on.
  await pressInDialog(page, 'Iniciar sessão');
  await press(page, 'Continuar');
  await page.getByLabel('Palavra-passe', { exact: true }).fill('Centro2026!');
  await press(page, 'Continuar');
  // Nothing that was collected is lost with the old address.
  await expect(page.getByText(/^[1-9]\d* de 300 €$/)).toBeVisible();
});
