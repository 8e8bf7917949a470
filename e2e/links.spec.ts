/*
 * Opens the app by links in the address hash and judges the outcome by what the screen shows and
 * by the requests that the demo centre has recorded. Answers are queued at the centre before the
 * link that will use them, and are handed out in their order. Where something is to happen, the
 * tests poll for it; where nothing may happen, they wait a while before they look, since a late
 * request would otherwise pass unseen.
 */
import { expect, openApp, test } from './support/test';
import type { DemoCentre } from './support/test';

/**
 * Requests without an action_name fall out of the list, so toEqual([]) on the result means that no
 * named screen was tracked.
 */
const screenViews = async (centre: DemoCentre) =>
  (await centre.requests('piwik', 'track')).flatMap(({ query }) => query.action_name ?? []);

const accounts = 'vantor_hub_plazanet';

const mailed = (path: string, pairs: Record<string, string>) =>
  `/#centre-demo://user/${path}?${Object.entries(pairs)
    .map(([name, value]) => `${name}=${encodeURIComponent(value)}`)
    .join('&')}`;

/**
 * The record travels as a JSON string within one parameter. Its result is spread into the pairs of
 * mailed, whose encoding keeps the quotes, braces and any & from breaking up the query.
 */
const flow = (record: object) => ({
  navigation_callback_key: 'USER_AUTH',
  navigation_callback_params: JSON.stringify(record),
});

test('a link opens the app on its screen, with the tabs below', async ({ page, centre }) => {
  // The address is encoded here and once more by mailed: the + becomes %2B and then %252B. The
  // link must open its screen although one decoding still leaves an encoded address.
  await openApp(page, mailed('password/forgot', { email: encodeURIComponent('marta+centro@exemplo.pt'), token: 'T1' }));
  await expect.poll(() => screenViews(centre)).toContain('user_reset_password');
  await page.goBack();
  await expect(page.getByRole('tablist')).toBeVisible();
});

test('a link to a tab opens it also on the very first start, in place of the introduction', async ({ page }) => {
  // The link has a # of its own. The hash of a page runs from the first # to the end, so the
  // second one still belongs to the link.
  await page.goto('/#centre-demo://map#/location/');
  await expect(page.getByRole('tab', { name: 'Mapa' })).toHaveAttribute('aria-selected', 'true');
});

// The third link breaks two readers: %E0%A4%A ends in half an escape, on which decodeURIComponent
// throws, and %7B is a lone brace, which is no JSON. The last one has a token but none of the
// parameters that flow adds.
for (const [what, link] of [
  ['foreign', 'other-app://gift-card'],
  ['unknown', 'centre-demo://nowhere/at/all'],
  ['badly encoded', 'centre-demo://user/login/email?email=%E0%A4%A&navigation_callback_params=%7B'],
  ['without its flow', 'centre-demo://user/validate?token=T1'],
]) {
  test(`a link that is ${what} does nothing`, async ({ page, centre }) => {
    await openApp(page, `/#${link}`);
    await expect(page.getByRole('tablist')).toBeVisible();
    // There is no event to wait for when nothing should happen, so a stray request gets a second
    // to show up.
    await page.waitForTimeout(1000);
    expect(await screenViews(centre)).toEqual([]);
    expect(await centre.requests(accounts)).toEqual([]);
  });
}

test('a mailed link signs the visitor in, and leads to no page of its own choice', async ({ page, centre }) => {
  await centre.answer(accounts, 'confirm_login', [{ body: { id: '1', tokenUser: 'S1', isPlazanetUser: true } }]);
  await centre.answer(accounts, 'fetch_user', [{ body: { id: '1', email: 'marta@exemplo.pt' } }], true);
  await centre.answer(accounts, 'fetch_user_coupons', [{ body: [] }], true);
  // The flow in the link names a page outside the app. If the app followed it, a web_view screen
  // would be tracked.
  const foreign = { id: 'x', link: 'https://elsewhere.test/?phone=', serviceTitle: 'Prize' };
  await openApp(
    page,
    mailed('login/email', {
      token: 'T1',
      email: 'marta@exemplo.pt',
      ...flow({ initialNavigationRouteKey: null, flowType: 'christmas_queue', extraData: { data: foreign } }),
    }),
  );

  // The coupons are asked for late in the sign-in, so this request tells that the link's token was
  // accepted and the account read.
  await expect.poll(async () => (await centre.requests(accounts, 'fetch_user_coupons')).length).toBeGreaterThan(0);
  expect((await centre.requests(accounts, 'confirm_login'))[0].body).toMatchObject({ token: 'T1' });
  // A page opened just after the sign-in must have time to be tracked, or the check below would
  // pass too early.
  await page.waitForTimeout(800);
  expect(await screenViews(centre)).not.toContain('web_view');
  await expect(page.getByRole('tablist')).toBeVisible();
});

test('a sign-in link that is refused says so', async ({ page, centre }) => {
  // No answer is queued for confirm_login here, so the refusal is the demo centre's own reply to
  // this token.
  await openApp(page, mailed('login/email', { token: 'old', ...flow({ flowType: 'standard' }) }));
  await expect(page.getByText('Erro ao fazer login, tente novamente')).toBeVisible();
  // A refused token must stop the sign-in before an account is asked for.
  expect(await centre.requests(accounts, 'fetch_user')).toEqual([]);
  await page.getByRole('dialog').getByText('Entendi').click();

  // So does one whose account cannot be read.
  await centre.answer(accounts, 'confirm_login', [{ body: { id: '1', tokenUser: 'S1', isPlazanetUser: true } }]);
  await centre.answer(accounts, 'fetch_user', [{ status: 500, body: {} }]);
  // Without the pause the next link could count as a repeat of the first one and be dropped.
  await page.waitForTimeout(1000);
  await page.goto(mailed('login/email', { token: 'T1', ...flow({ flowType: 'standard' }) }));
  await expect(page.getByText('Erro ao fazer login, tente novamente')).toBeVisible();
});

test('a confirmed e-mail leads on to the mobile number, a refused one to a new mail', async ({ page, centre }) => {
  const link = mailed('validate', { token: 'T1', email: 'rui@exemplo.pt', ...flow({ flowType: 'standard' }) });
  // One answer is queued for two uses of the link. The first takes it and leads on; the second, at
  // the end, gets the demo centre's own reply and lands on generic_errors.
  await centre.answer(accounts, 'confirm_sign_up', [{ body: { id: '2', tokenUser: 'S2' } }]);
  await openApp(page, link);
  // The message may have either role; the last one in the document is taken, and its last button.
  const dialog = page.getByRole('dialog').or(page.getByRole('alert')).last();
  await dialog.getByRole('button').last().click();
  await expect.poll(() => screenViews(centre)).toContain('auth_mobile_sign_up');

  // A link counts once: a reload only opens the app.
  await page.reload();
  await expect(page.getByRole('tablist')).toBeVisible();
  expect(await centre.requests(accounts, 'confirm_sign_up')).toHaveLength(1);

  await page.waitForTimeout(1000);
  await page.goto(link);
  await expect.poll(() => screenViews(centre)).toContain('generic_errors');
});

test('a mailed link asks before it takes the place of who is signed in', async ({ page, centre }) => {
  const link = (token: string) => mailed('login/email', { token, ...flow({ flowType: 'standard' }) });
  // The token sent with each fetch_user shows whose session the app used, which the screen alone
  // would not tell.
  const signedIn = async () =>
    (await centre.requests(accounts, 'fetch_user')).map(({ body }) => (body as { tokenUser?: string }).tokenUser);
  const [marta, joao] = ['1', '2'].map((id) => ({ body: { id, tokenUser: `S${id}`, isPlazanetUser: true } }));
  // The answers go by order and not by token: the first confirmation gets S1, any later one S2.
  await centre.answer(accounts, 'confirm_login', [marta, joao, joao]);
  await centre.answer(accounts, 'fetch_user', [{ body: { id: '1', email: 'marta@exemplo.pt' } }], true);
  await centre.answer(accounts, 'fetch_user_coupons', [{ body: [] }], true);
  await openApp(page, link('T1'));
  await expect.poll(async () => (await centre.requests(accounts, 'fetch_user_coupons')).length).toBeGreaterThan(0);

  // The e-mail that the link names proves nothing.
  await page.waitForTimeout(1000);
  // The link names the address of the account that is signed in, yet its token belongs to another.
  // The app has to ask all the same.
  await page.goto(`${link('T2')}&email=marta%40exemplo.pt`);
  await page.getByRole('dialog').getByText('Ficar nesta conta').click();
  await expect(page.getByRole('dialog')).toHaveCount(0);
  expect(await signedIn()).not.toContain('S2');

  await page.waitForTimeout(1000);
  await page.goto(link('T3'));
  await page.getByRole('dialog').getByText('Mudar de conta', { exact: true }).click();
  await expect.poll(signedIn).toContain('S2');
});
