/*
 * Takes visitors through the ways of signing in and watches each journey for credentials that turn
 * up where they should not. The extended `test` starts listening before a test's body and compares
 * afterwards what was logged, requested, stored or sent elsewhere with the credentials the
 * accounts back end received. Journeys start with openSignIn, go on through the enter helpers, and
 * check their success with expectSignedIn where a session is due. Codes and links come from the
 * centre's last message, so they are read only after the page shows that something was sent.
 */
import type { Page } from '@playwright/test';

import { expect, openApp, test as base } from './support/test';
import type { DemoCentre } from './support/test';

const accounts = 'vantor_hub_plazanet';

/** Everything that proves who the visitor is, as it went to the back ends. */
const credentialsSent = async (centre: DemoCentre): Promise<string[]> => {
  const fields = ['password', 'pin', 'tokenUser', 'token'];
  // Each request may carry credentials in its body, its authorization header or both. A missing
  // body yields undefined for each field, and the Bearer prefix is cut off so that the bare token
  // is what gets searched for.
  const sent = (await centre.requests(accounts)).flatMap(({ body, headers }) => [
    ...fields.map((field) => (body as Record<string, unknown> | undefined)?.[field]),
    headers.authorization?.replace('Bearer ', ''),
  ]);
  // Absent values are dropped and numbers become text; the set then counts a password that was
  // sent twice only once.
  return [...new Set(sent.filter(Boolean).map(String))];
};

/** No credential may end up where others can read it. */
const test = base.extend<{ noCredentialsLeft: void }>({
  noCredentialsLeft: [
    async ({ page, centre }, use) => {
      const seen: string[] = [];
      // Both listeners are attached before `use()`, which runs the test itself, so that nothing
      // from the first page load is missed. Addresses are decoded because a credential with
      // special characters would otherwise not be recognised in them.
      page.on('console', (message) => seen.push(message.text()));
      page.on('request', (request) => seen.push(decodeURIComponent(request.url())));
      await use();

      // The address and the local storage are read at the end, while the page is still open, and
      // so show what the journey leaves behind.
      seen.push(decodeURIComponent(page.url()), await page.evaluate(() => JSON.stringify(localStorage)));
      for (const outside of ['piwik', 'analytics', 'push', 'one_signal']) {
        seen.push(JSON.stringify(await centre.requests(outside)));
      }
      const credentials = await credentialsSent(centre);
      // With nothing collected the check below would pass without having compared anything, so at
      // least two different credentials must have been sent.
      expect(credentials.length).toBeGreaterThan(1);
      // A PIN reads like a year, so only the value itself counts, not a part of a date.
      const isIn = (text: string) => (credential: string) =>
        new RegExp(`(?<![\\w-])${credential.replace(/[^\w]/g, '\\$&')}(?![\\w-])`).test(text);
      // A credential counts only when no word character or hyphen touches it: 2026 is found in
      // `pin=2026` but not in `2026-05-01` or `12026`. Its special characters are escaped so that
      // they match literally, and a failure lists the values that were found.
      expect(credentials.filter((credential) => seen.some((text) => isIn(text)(credential)))).toEqual([]);
    },
    { auto: true },
  ],
});

/** The app follows one link a second, and every journey here begins with one. */
const untilNextLink = (page: Page) => page.waitForTimeout(1000);

const follow = async (page: Page, link: string) => {
  await untilNextLink(page);
  // Changing the hash leaves the loaded app running, so the link reaches it in its present state
  // and not through a fresh start.
  await page.evaluate((address) => {
    window.location.hash = address;
  }, link);
};

/** A confirmed e-mail leads to the sign-in. */
const openSignIn = async (page: Page, centre: DemoCentre, flowType = 'standard') => {
  // The confirmation is answered with success before the app opens, since the link below carries a
  // made-up token.
  await centre.answer(accounts, 'confirm_sign_up', [{ status: 204 }]);
  const flow = JSON.stringify({ initialNavigationRouteKey: null, flowType });
  const pairs = new URLSearchParams({
    token: 'T1',
    navigation_callback_key: 'USER_AUTH',
    navigation_callback_params: flow,
  });
  // URLSearchParams writes a space as a plus sign, which not every decoder turns back, so it
  // becomes %20. A real plus is already %2B at this point and stays as it is.
  await openApp(page, `/#centre-demo://user/validate?${pairs.toString().replace(/\+/g, '%20')}`);
  await page.getByRole('dialog').getByText('Continuar').click();
  await expect(page.getByRole('heading', { name: 'Iniciar sessão' })).toBeVisible();
};

const goOn = (page: Page) => page.getByRole('button', { name: 'Continuar' }).click();

const enterEmail = async (page: Page, email: string) => {
  await page.getByLabel('E-mail').fill(email);
  await goOn(page);
};

const enterPassword = async (page: Page, password = 'Centro2026!') => {
  await page.getByLabel('Palavra-passe', { exact: true }).fill(password);
  await goOn(page);
};

const enterMobileNumber = async (page: Page, mobileNumber: string) => {
  await page.getByLabel('Número de telemóvel').fill(mobileNumber);
  await goOn(page);
};

/** The visitor is back on the tabs, and the app has asked for what is theirs. */
const expectSignedIn = async (page: Page, centre: DemoCentre) => {
  await expect(page.getByRole('tablist')).toBeVisible();
  await expect(page.getByRole('heading', { name: 'Iniciar sessão' })).toHaveCount(0);
  // Home asks again for what it shows; each call must carry the new session.
  const answers = (await centre.requests(accounts, 'fetch_user_coupons')).map(({ status }) => status);
  // The statuses are reduced to their distinct values. A single 401 among them would give two
  // values and no call at all an empty list, and both fail.
  expect([...new Set(answers)]).toEqual([200]);
};

/**
 * The exclamation marks assume that a message exists, so callers first wait for a sign of it on
 * the page.
 */
const lastMessage = async (centre: DemoCentre) => (await centre.messages()).at(-1)!;

test('signs in by password, forgiving what goes wrong on the way', async ({ page, centre }) => {
  await openSignIn(page, centre);
  await goOn(page);
  await expect(page.getByText('Preencha o e-mail ou o telemóvel')).toBeVisible();
  await enterEmail(page, 'marta@exemplo');
  await expect(page.getByLabel('E-mail')).toHaveAccessibleDescription('Este e-mail não parece válido');
  // The spaces around the address are deliberate; the login body checked at the end of this test
  // has to be without them.
  await page.getByLabel('E-mail').fill(' marta@exemplo.pt ');
  await page.keyboard.press('Enter');
  await expect(page.getByLabel('Palavra-passe', { exact: true })).toBeFocused();
  await enterPassword(page, 'Errada2026!');
  await expect(page.getByText('O e-mail ou a palavra-passe não estão corretos')).toBeVisible();

  // The browser drops just one login before it leaves, so the centre never sees that one, and the
  // notice has to speak of the connection.
  await page.route('**/login', (route) => route.abort(), { times: 1 });
  await enterPassword(page);
  await page.getByRole('dialog').getByText('Entendi').click();

  // The password was right all the same.
  await centre.answer(accounts, 'fetch_user', [{ status: 500, body: {} }]);
  // Going on without typing again shows that the password is still in its field after the notice
  // was closed.
  await goOn(page);
  await page.getByRole('dialog').getByText('Entendi').click();
  // A failure to load the profile must not be reported as a wrong password.
  await expect(page.getByText('O e-mail ou a palavra-passe não estão corretos')).toHaveCount(0);

  await goOn(page);
  await expectSignedIn(page, centre);
  // The first login to reach the centre is the one with the wrong password, made before the
  // connection was cut.
  const [first] = await centre.requests(accounts, 'login');
  expect(first.body).toEqual({ email: 'marta@exemplo.pt', password: 'Errada2026!' });
});

test('an unconfirmed e-mail is sent a new code', async ({ page, centre }) => {
  await openSignIn(page, centre);
  await enterEmail(page, 'rui@exemplo.pt');
  await enterPassword(page);
  await expect(page.getByText('Falta confirmar o seu e-mail.')).toBeVisible();
  await page.getByText('Reenviar e-mail de confirmação').click();
  await page.getByRole('dialog').getByText('Entendi').click();
  await expect(page.getByRole('heading', { name: 'Confirme o seu e-mail' })).toBeVisible();
  // The message is checked for its receiver and for a code of six word characters, not for a fixed
  // value.
  expect(await lastMessage(centre)).toMatchObject({ to: 'rui@exemplo.pt', code: expect.stringMatching(/^\w{6}$/) });
});

for (const [email, why] of [
  ['ines@exemplo.pt', 'is refused for it'],
  ['sofia@exemplo.pt', 'comes from the old site'],
]) {
  test(`an account without a mobile number that ${why} is asked for one`, async ({ page, centre }) => {
    await openSignIn(page, centre);
    await enterEmail(page, email);
    await enterPassword(page);
    await expect(page.getByText('Indique o seu número de telemóvel.')).toBeVisible();
    // Coupons are asked for once a session is in use, so an empty list shows that the account is
    // held back until it has a number.
    expect(await centre.requests(accounts, 'fetch_user_coupons')).toEqual([]);
  });
}

test('a number that cannot be registered on this phone leads to the mailed link', async ({ page, centre }) => {
  await openSignIn(page, centre);
  await enterEmail(page, 'ines@exemplo.pt');
  await enterPassword(page);
  await page.getByLabel('Número de telemóvel').fill('912000333');
  await page.getByRole('button', { name: 'Registar número' }).click();
  await page.getByRole('dialog').getByText('Entrar sem palavra-passe').click();
  await expect(page.getByText('Ligação de acesso enviada')).toBeVisible();

  // The link is followed in the app that is already open, so the sign-in has to finish from the
  // middle of the registration.
  await follow(page, (await lastMessage(centre)).link!);
  await expectSignedIn(page, centre);
});

test('signs in by SMS, once another code may be asked for', async ({ page, centre }) => {
  await openSignIn(page, centre);
  // Six seconds keep the countdown to a single digit, as the pattern below expects, and still
  // leave time to see it run.
  const unlockTime = new Date(Date.now() + 6000).toISOString();
  // Only the first request for a code is refused, so the one made after the wait sends the SMS.
  await centre.answer(accounts, 'login_mobile', [{ status: 400, body: { errors: { Unlock_Time: [unlockTime] } } }]);
  await enterMobileNumber(page, '912345678');

  const lock = page.getByRole('dialog').filter({ hasText: 'Aguarde um momento' });
  await expect(lock.getByText(/^Pedir novo código em \d s$/)).toBeVisible();
  // The exact name does not match while seconds are still attached to it, so this click waits
  // until the countdown is over.
  await lock.getByText('Pedir novo código', { exact: true }).click();
  await expect(page.getByRole('heading', { name: 'Código de verificação' })).toBeVisible();
  await expect(lock).toHaveCount(0);

  const { code } = await lastMessage(centre);
  await expect(page.getByTestId('otp-input')).toBeFocused();
  // The keys go to whatever has the focus, which is why the focus on the code field is checked
  // first.
  await page.keyboard.type(code!);
  await page.getByRole('button', { name: 'Confirmar' }).click();
  await expectSignedIn(page, centre);
});

test('signs in by PIN', async ({ page, centre }) => {
  await openSignIn(page, centre);
  await enterMobileNumber(page, '913000111');
  const entry = page.getByTestId('otp-input');
  const enter = page.getByRole('button', { name: 'Entrar' });
  // Three digits are one too few, so the button has to stay disabled; the fourth one enables it.
  await entry.fill('202');
  await expect(enter).toBeDisabled();
  await entry.fill('2027');
  await enter.click();
  await expect(page.getByText('O PIN não está correto')).toBeVisible();
  await entry.fill('2026');
  await enter.click();
  await expectSignedIn(page, centre);
  // An account with a PIN is not to be sent an SMS as well, so no code may have been requested.
  expect(await centre.requests(accounts, 'login_mobile')).toEqual([]);
});

test('signs in by a mailed link', async ({ page, centre }) => {
  await openSignIn(page, centre);
  await enterEmail(page, 'marta@exemplo.pt');
  await page.getByText('Entrar sem palavra-passe').click();
  const notice = page.getByText('Ligação de acesso enviada');
  await expect(notice).toBeVisible();

  // The wait for the new window starts before the tap that opens it, as the event could otherwise
  // be over before anyone listens.
  const mailbox = page.waitForEvent('popup');
  await page.getByText('Abrir e-mail').click();
  // The link of openSignIn was followed only moments ago, and a second one within the same second
  // would be ignored.
  await untilNextLink(page);
  await (await mailbox).getByText('Abrir na aplicação').click();
  // expectSignedIn reads the list of requests just once and fails on an empty one, so the first
  // request is awaited here.
  await expect.poll(async () => (await centre.requests(accounts, 'fetch_user_coupons')).length).toBeGreaterThan(0);
  await expectSignedIn(page, centre);
  await expect(notice).toBeHidden();
});

test('a mailed link goes on with an event, but says nothing about its unit and price', async ({ page, centre }) => {
  await openSignIn(page, centre);
  await enterEmail(page, 'marta@exemplo.pt');
  await page.getByText('Entrar sem palavra-passe').click();
  await expect(page.getByText('Ligação de acesso enviada')).toBeVisible();

  const link = (await lastMessage(centre)).link!;
  // The number 999 marks everything the link claims about the unit, so that any use of it can be
  // recognised in the requests later.
  const unit = { id: 999, zone: { id: 999, service: { id: 999, paymentType: 'free' } } };
  const extraData = { quvaConfigType: 'CHRISTMAS', unit, unitsAllDays: [], unitsFreeDays: [] };
  const flow = encodeURIComponent(JSON.stringify({ flowType: 'quva', extraData }));
  // Only the value of this one parameter is exchanged, up to the next ampersand. The token in
  // front of or behind it stays valid, so the sign-in itself still works.
  await follow(page, link.replace(/(?<=navigation_callback_params=)[^&]*/, flow));
  await expect(page.getByRole('heading', { name: 'Fotografia com o Pai Natal' })).toBeVisible();
  // Free slots must have been asked for first, or the search for 999 would pass simply because no
  // request had been made yet.
  await expect.poll(async () => (await centre.requests('quva', 'fetch_unit_free_slots')).length).toBeGreaterThan(0);
  expect((await centre.requests('quva')).filter((request) => request.path.includes('999'))).toEqual([]);
});

test('sets a new password by a mailed link, and signs in with it', async ({ page, centre }) => {
  await openSignIn(page, centre);
  await enterEmail(page, 'marta@exemplo.pt');
  await page.getByText('Esqueceu-se da palavra-passe?').click();
  await page.getByText('Enviar ligação').click();
  await expect(page.getByRole('heading', { name: 'Consulte o seu e-mail' })).toBeVisible();

  await follow(page, (await lastMessage(centre)).link!);
  const password = page.getByLabel('Palavra-passe', { exact: true });
  await expect(password).toBeFocused();
  // This entry has 11 characters, so the rule must fail on something other than its length. The
  // repetition differs only in the case of its first letter, and both messages have to appear
  // together.
  await password.fill('Ribeira2027');
  await page.getByLabel('Repetir palavra-passe').fill('ribeira2027');
  await page.getByText('Guardar palavra-passe').click();
  await expect(page.getByText(/^Use pelo menos 8 caracteres/)).toBeVisible();
  await expect(page.getByText('As palavras-passe não são iguais')).toBeVisible();

  // The text ends in a space and the rest is typed key by key. A field that trimmed its value
  // while typing would lose that space, and the two entries would no longer be equal.
  await password.fill('Ribeira com vista ao mar ');
  await password.pressSequentially('2027?');
  await page.getByLabel('Repetir palavra-passe').fill('Ribeira com vista ao mar 2027?');
  await page.getByText('Guardar palavra-passe').click();
  await page.getByRole('dialog').getByText('Continuar').click();
  await expect(page.getByRole('tablist')).toBeVisible();

  // Signing in once more from the start shows that the centre has really taken the new password,
  // spaces included.
  await openSignIn(page, centre);
  await enterEmail(page, 'marta@exemplo.pt');
  await enterPassword(page, 'Ribeira com vista ao mar 2027?');
  await expectSignedIn(page, centre);
});
