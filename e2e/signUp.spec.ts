/*
 * Walks through account creation and sign-in as a visitor sees them, with a demo centre that
 * records requests and hands out the codes it has sent. The tests start at a tab or a booking that
 * needs an account, go through the forms, and end where the visitor wanted to be. Page and centre
 * are shared state: the configuration has to be patched before the app opens, and a code can be
 * read only once its message exists. The helpers therefore wait for a form before they ask for its
 * code.
 */
import type { Page } from '@playwright/test';

import { expect, openApp, test } from './support/test';
import type { DemoCentre } from './support/test';

const accounts = 'vantor_hub_plazanet';

/**
 * An exact name is needed because Playwright otherwise matches parts of names regardless of case:
 * "Palavra-passe" would also find "Repetir palavra-passe".
 */
const field = (page: Page, name: string) => page.getByRole('textbox', { name, exact: true });
const press = (page: Page, name: string) => page.getByRole('button', { name, exact: true }).click();
/**
 * Reads the messages once, without waiting, and fails if there are none. Callers first make sure
 * that the code's form is there.
 */
const lastCode = async (centre: DemoCentre) => (await centre.messages()).at(-1)!.code!;

/** The last two steps of a new account. */
const registerNumber = async (page: Page, centre: DemoCentre) => {
  await field(page, 'Número de telemóvel').fill('960000001');
  await press(page, 'Registar número');
  // The argument of fill is evaluated before fill waits for its field. Without this line lastCode
  // could still return the code from the e-mail.
  await expect(field(page, 'Código de verificação')).toBeVisible();
  await field(page, 'Código de verificação').fill(await lastCode(centre));
  await press(page, 'Confirmar código');
};

/** The service's page lies right above the tabs: none of the account forms is left. */
const expectService = async (page: Page) => {
  // An empty page would pass this check too, so the back button below has to prove that a screen
  // is there.
  await expect(page.getByRole('textbox')).toHaveCount(0);
  // While one screen closes over the next there are two.
  await expect(page.getByTestId('header-back')).toHaveCount(1);
  await expect(page.getByTestId('header-back')).toBeVisible();
};

/** The service behind the second tab is for signed-in visitors. */
const askForService = (page: Page) => page.getByRole('tablist').getByText('Hospital').click();

/** Opens the sign-in that the service asks for. */
const openSignIn = async (page: Page, centre: DemoCentre) => {
  // Comes before openApp, so that the app already starts with the tab that leads to the service.
  await centre.patchConfiguration({
    tabs: [
      { id: 'home', name: 'Início', content: [] },
      { id: 'hospital', name: 'Hospital', content: { type: 'navigate_action', navigate_to: 'hospital_teddora' } },
    ],
  });
  await openApp(page);
  await askForService(page);
  await press(page, 'Iniciar sessão');
};

/**
 * Fills in the form with faults on purpose and corrects them, so callers get a form that was sent
 * with valid passwords. Whether the account is new depends on the e-mail address.
 */
const signUp = async (page: Page, email: string) => {
  await page.getByText('Criar conta').click();
  // The trailing space has to be gone in the request: the first test expects "Rita".
  await field(page, 'Nome').fill('Rita ');
  await field(page, 'Apelido').fill('Melo');
  await field(page, 'E-mail').fill(email);
  // Seven characters, one too few, and different from the repetition below, so a single press
  // brings up both messages.
  await field(page, 'Palavra-passe').fill('Ribeira');
  await field(page, 'Repetir palavra-passe').fill('Ribeira2026!');
  const submit = page.getByRole('button', { name: 'Criar conta', exact: true });
  await page.getByRole('checkbox', { name: /termos/ }).click();
  // One of the two consents is not enough to free the button.
  await expect(submit).toBeDisabled();
  // Without a pointer: the link opens its page, the box is ticked.
  await page.getByRole('link', { name: 'política de privacidade' }).press('Enter');
  await expect(page.frameLocator('iframe').getByText('Política de privacidade')).toBeVisible();
  // Nothing is filled in again after this, so the form has to keep its fields while the privacy
  // page is open.
  await page.goBack();
  await page.getByRole('checkbox', { name: /privacidade/ }).press('Space');
  await submit.click();
  await expect(page.getByText(/pelo menos 8 caracteres/)).toBeVisible();
  await expect(page.getByText('As palavras-passe não são iguais')).toBeVisible();
  // The repetition already holds these 12 characters, so correcting this one field settles both
  // complaints.
  await field(page, 'Palavra-passe').fill('Ribeira2026!');
  await submit.click();
};

test('a new visitor confirms e-mail and mobile number, and goes on with the service', async ({ page, centre }) => {
  await openSignIn(page, centre);
  await signUp(page, ' rita@exemplo.pt ');

  // The mask keeps the first and last letter before the @: "rita" is expected with three stars,
  // "marta" further down with four.
  await expect(page.getByText('r***a@exemplo.pt')).toBeVisible();
  // The list is read once, which works because the masked address above appears after the form was
  // sent.
  const [{ body }] = await centre.requests(accounts, 'sign_up');
  expect(body).toEqual({
    email: 'rita@exemplo.pt',
    password: 'Ribeira2026!',
    name: 'Rita',
    surname: 'Melo',
    newsletter: false,
    uri: '',
    smsUnsubscribe: false,
    useTwoFactorToken: true,
  });
  expect((await centre.requests('piwik', 'track')).map(({ query }) => query.e_a)).toContain('register');

  // Who goes back and sends the same form again still has a good code.
  await page.goBack();
  await press(page, 'Criar conta');
  const code = field(page, 'Confirme o seu e-mail');
  await code.fill('WRONG1');
  await press(page, 'Confirmar');
  await page.getByRole('dialog').getByText('Entendi').click();
  // Typed in lower case, so the code has to be accepted whatever the case of its letters.
  await code.fill((await lastCode(centre)).toLowerCase());
  await press(page, 'Confirmar');

  // Who comes back to the code that has done its work goes on with it again.
  await expect(field(page, 'Número de telemóvel')).toBeVisible();
  await page.goBack();
  // No code is typed before this press: it relies on what the field has kept.
  await press(page, 'Confirmar');
  await registerNumber(page, centre);

  await press(page, 'Continuar');
  await expectService(page);
  await page.goBack();
  await expect(page.getByTestId('header-back')).toHaveCount(0);
  await askForService(page);
  // Signed in by now, so nothing stands between the tab and the service.
  await expectService(page);
  // The sign-in has to outlive a reload, as the service opens below without any form.
  await page.reload();
  await askForService(page);
  await expectService(page);
});

test('a booking goes on with the new account that it asked for', async ({ page, centre }) => {
  await openApp(page, '/#centre-demo://parking-spot');
  await page.getByText('Saltar').click();
  await signUp(page, 'rita@exemplo.pt');
  // Holds the test until the sign-up has gone through, because lastCode does not wait for a
  // message.
  await expect(field(page, 'Confirme o seu e-mail')).toBeVisible();
  await field(page, 'Confirme o seu e-mail').fill(await lastCode(centre));
  await press(page, 'Confirmar');
  await registerNumber(page, centre);
  await press(page, 'Continuar');
  await expect(page.getByRole('heading', { name: 'Reservar lugar' })).toBeVisible();
});

test('who has an account already is led to the sign-in, and on from there', async ({ page, centre }) => {
  await openSignIn(page, centre);
  await signUp(page, 'marta@exemplo.pt');
  // Filtering by the masked address ties the dialog to this account, not just to some failure.
  const dialog = page.getByRole('dialog').filter({ hasText: 'm****a@exemplo.pt' });
  await dialog.getByText('Entendi').click();

  await field(page, 'E-mail').fill('marta@exemplo.pt');
  await press(page, 'Continuar');
  await field(page, 'Palavra-passe').fill('Centro2026!');
  await press(page, 'Continuar');
  await expectService(page);
});

test('a mobile number is registered with the code that came by SMS', async ({ page, centre }) => {
  // Has to come before the app opens, so that the countdown runs on the clock that fastForward
  // moves.
  await page.clock.install();
  await openSignIn(page, centre);
  await field(page, 'E-mail').fill('sofia@exemplo.pt');
  await press(page, 'Continuar');
  await field(page, 'Palavra-passe').fill('Centro2026!');
  await press(page, 'Continuar');

  // Another visitor's number.
  await field(page, 'Número de telemóvel').fill('912345678');
  // all() takes the boxes that are there at that moment. The fill above has already waited for the
  // form.
  for (const box of await page.getByRole('checkbox').all()) await box.click();
  await press(page, 'Registar número');
  await page.getByRole('dialog').getByText('Usar outro número').click();
  await expect(field(page, 'Número de telemóvel')).toHaveValue('');
  await field(page, 'Número de telemóvel').fill('960000002');
  await press(page, 'Registar número');

  const code = field(page, 'Código de verificação');
  await code.fill('000000');
  // Kept for later: after the resend lastCode returns the second code.
  const firstCode = await lastCode(centre);
  await press(page, 'Confirmar código');
  await page.getByRole('dialog').getByText('Entendi').click();

  // The end of the name is left open, so the same locator holds whether or not more text follows
  // these words.
  const resend = page.getByRole('button', { name: /^Reenviar código/ });
  await expect(resend).toBeDisabled();
  // Centre and page keep separate clocks, so both move on by 61 seconds. Date.now() here is the
  // test's own time, not the page's.
  await centre.setClock(new Date(Date.now() + 61_000).toISOString());
  await page.clock.fastForward(61_000);
  await resend.click();
  await page.getByRole('dialog').getByText('Continuar').click();
  await expect(resend).toBeDisabled();

  // The second code replaces the first, which has to be refused from now on.
  await code.fill(firstCode);
  await press(page, 'Confirmar código');
  await page.getByRole('dialog').getByText('Entendi').click();
  await code.fill(await lastCode(centre));
  await press(page, 'Confirmar código');
  await press(page, 'Continuar');
  await expectService(page);
  // The list holds one entry, so the number that was already taken must not have got as far as
  // this request.
  expect((await centre.requests(accounts, 'mobile_register')).map(({ body }) => body)).toEqual([
    expect.objectContaining({ countryCode: '+351', phoneNumber: '960000002', smsUnsubscribe: false }),
  ]);
});

test('a visitor signs in with a code by SMS, also with the second one', async ({ page, centre }) => {
  await page.clock.install();
  await openSignIn(page, centre);
  await field(page, 'Número de telemóvel').fill('912345678');
  await press(page, 'Continuar');

  const code = field(page, 'Código de verificação');
  // The form has to be open before the clocks move, or its countdown would begin after the jump.
  await expect(code).toBeVisible();
  await centre.setClock(new Date(Date.now() + 61_000).toISOString());
  await page.clock.fastForward(61_000);
  await press(page, 'Reenviar código');
  // Closed before the code is read, as lastCode could otherwise still pick up the first one.
  await page.getByRole('dialog').getByText('Entendi').click();
  await code.fill(await lastCode(centre));
  await press(page, 'Confirmar');
  await expectService(page);
});
