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
