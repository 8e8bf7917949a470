import type { Page } from '@playwright/test';

import { expect, openApp, test } from './support/test';
import type { DemoCentre } from './support/test';

const screenViews = async (centre: DemoCentre) =>
  (await centre.requests('piwik', 'track')).flatMap(({ query }) => query.action_name ?? []);

const tab = (page: Page, name: string) => page.getByRole('tablist').getByText(name, { exact: true });

const follow = (page: Page, link: string) =>
  page.evaluate((address) => {
    window.location.hash = address;
  }, link);

test('tabs, screens above them and the way back', async ({ page, centre }) => {
  await openApp(page);
  await tab(page, 'Lojas').click();
  await follow(page, 'centre-demo://gift-card');
  await expect.poll(() => screenViews(centre)).toEqual(['main_stores_tab', 'gift_card_landing_page']);
  await expect(tab(page, 'Lojas')).toBeHidden();

  // Back leaves the screen, then the second tab for the first one.
  await page.goBack();
  await expect(tab(page, 'Lojas')).toBeVisible();
  await page.goBack();
  await expect
    .poll(() => screenViews(centre))
    .toEqual(['main_stores_tab', 'gift_card_landing_page', 'main_stores_tab', 'main_home_tab']);

  // The other analytics service hears the same, presses on tabs included.
  const others = (await centre.requests('analytics')).map(({ body }) => body);
  expect(others).toContainEqual({ event_name: 'tabs', parameters: { action: 'click', name: 'Lojas' } });
  expect(others).toContainEqual({
    event_name: 'screen_view',
    parameters: { screen_name: 'main_home_tab', screen_class: 'main_home_tab' },
  });
});

const doubleTaps = test.extend({
  singleTaps: async ({ page }, run) => {
    await page.addInitScript(() =>
      window.addEventListener('click', (click) => Object.defineProperty(click, 'detail', { value: 2 }), true),
    );
    await run();
  },
});

doubleTaps('who taps twice on the way home does not press the tab that comes up there', async ({ page }) => {
  await page.clock.install();
  /** However slow the machine is, what follows comes a second later and at one moment. */
  const stopClock = async () => page.clock.pauseAt((await page.evaluate(() => Date.now())) + 1000);
  await openApp(page, '/#centre-demo://car-location/C22');
  await page.getByRole('button', { name: 'Saltar' }).tap();
  // Both buttons lie in one place: at once, this would be a second tap too.
  await page.clock.fastForward(1000);
  await page.getByRole('button', { name: 'Guardar lugar' }).tap();

  const home = page.getByRole('button', { name: 'Voltar ao início' });
  await expect(home).toBeVisible();
  await stopClock();
  const { x, y, width, height } = (await home.boundingBox())!;
  await home.tap();
  await expect(home).toBeHidden();
  await page.touchscreen.tap(x + width / 2, y + height / 2);
  await page.clock.resume();
  await page.waitForTimeout(500);
  await expect(page.getByRole('tab', { name: 'Início' })).toHaveAttribute('aria-selected', 'true');

  await stopClock();
  await page.touchscreen.tap(x + width / 2, y + height / 2);
  await page.clock.resume();
  await expect(page.getByRole('tab', { name: 'Mapa' })).toHaveAttribute('aria-selected', 'true');
});

test('a screen whose file is out of reach can be asked for again, and the rest of the app goes on', async ({
  page,
}) => {
  await openApp(page);
  // What links do is a file of its own, loaded with the first link.
  const handlers = page.waitForResponse(/deepLinkRoutes/);
  const map = page.waitForResponse(/DrawnMapView/);
  await follow(page, 'centre-demo://map');
  await (await handlers).finished();
  await (await map).finished();
  // Links that follow each other within a second count as one.
  await page.waitForTimeout(1200);

  const scripts = /\.(js|bundle)(\?|$)/;
  await page.route(scripts, (route) => route.abort());
  await follow(page, 'centre-demo://user/password/forgot?email=marta%40exemplo.pt&token=1');
  await expect(page.getByText('Oops!')).toBeVisible();

  await page.unroute(scripts);
  await page.getByRole('button').last().click();
  await expect(page.getByText('Oops!')).toBeHidden();

  await page.goBack();
  await expect(tab(page, 'Lojas')).toBeVisible();
});
