/*
 * Starts the app with a visitor already signed in through stored state, so that the panel for a
 * missing profile detail comes up by itself, then lets the first save fail and the second succeed.
 */
import { expect, openApp, test } from './support/test';

const visitor = { id: '900', email: 'rita@exemplo.pt', name: 'Rita', surname: 'Melo', dateOfBirth: '1990-05-01' };

test('an error lies readable over the panel that raised it, and the panel goes on', async ({ page, centre }) => {
  // The order matters: the first press on Guardar gets the 500, the second the 204.
  await centre.answer('vantor_hub_plazanet', 'edit_user', [{ status: 500 }, { status: 204 }]);
  await centre.answer('vantor_hub_plazanet', 'fetch_user', [{ body: visitor }], true);
  await centre.answer('vantor_hub_plazanet', 'fetch_user_coupons', [{ body: [] }], true);
  // A visitor who is still signed in, lacks a gender in the profile, and was asked for it long ago.
  await page.addInitScript((user) => {
    // This function runs inside the page before the app's own scripts and sees nothing of the test
    // but its argument. The visitor has no gender, which is what the panel asks for.
    const state = { user, auth: { id: user.id, token: 'session' }, coupons: [], loyaltyCoupons: [], accumulators: [] };
    const asked = '2025-01-01T00:00:00.000Z';
    // The state is JSON within JSON: password is itself a string that has to be parsed again.
    sessionStorage.setItem(
      'keychain:USER_STATE',
      JSON.stringify({ username: 'VALUE', password: JSON.stringify(state) }),
    );
    // The first start of an installation restores nobody.
    localStorage.setItem('LATEST_FIREBASE_CONFIG_KEY', 'demo_centre');
    localStorage.setItem('FORCE_USER_LOGOUT', 'true');
    localStorage.setItem(
      'USER_ASKED_INFO',
      JSON.stringify([{ id: user.id, firstLogin: true, firstLoginDate: asked, lastDateAsked: asked }]),
    );
  }, visitor);
  await openApp(page);

  // Panel and error are both dialogs and open together, so each is told apart by its text.
  const panel = page.getByRole('dialog').filter({ hasText: 'Com que género se identifica?' });
  await panel.getByText('Feminino').click();
  await panel.getByText('Guardar').click();

  const error = page.getByRole('dialog').filter({ hasText: 'Atenção' });
  await expect(error.getByText('Não foi possível concluir o pedido.')).toBeVisible();
  // A click reaches only what nothing covers.
  await error.getByText('Entendi').click();
  await expect(error).toHaveCount(0);

  await panel.getByText('Guardar').click();
  await expect(page.getByText('Que bom! Já nos conhecemos melhor.')).toBeVisible();
  // The first request is the failed one. The second must carry the choice, Feminino as 1, along
  // with the unchanged e-mail and date of birth.
  const [, second] = await centre.requests('vantor_hub_plazanet', 'edit_user');
  expect(second?.body).toMatchObject({ email: visitor.email, gender: 1, dateOfBirth: visitor.dateOfBirth });

  await page.goBack();
  await expect(page.getByRole('dialog')).toHaveCount(0);
  await expect(page.getByText('Início')).toBeVisible();
});
