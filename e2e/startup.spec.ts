/*
 * Checks how the app starts: with a good, a broken, an unreachable and a too demanding
 * configuration, and how Back behaves from the first screen. Answers for the configuration are
 * prepared before the load that is to meet them.
 */
import type { Page } from '@playwright/test';

import { expect, openApp, test } from './support/test';

const configurationPath = '**/outside/remote-configuration/**';
const tabsOf = (page: Page) => page.getByRole('tablist').getByRole('tab');

test('opens on the first tab and takes Back as its own', async ({ page }) => {
  // Puts a page outside the app into the history, so that the last Back has somewhere to go.
  await page.goto('/site/novidades');
  await openApp(page);
  const tabs = tabsOf(page);
  await expect(tabs.first()).toBeVisible();

  await tabs.nth(1).click();
  await expect(tabs.nth(1)).toHaveAttribute('aria-selected', 'true');
  await page.goBack();
  await expect(tabs.first()).toHaveAttribute('aria-selected', 'true');
  // With nowhere left to go inside the app, Back leaves it.
  await page.goBack();
  await expect(page).toHaveURL(/\/site\/novidades$/);
});

test('says so when it cannot start, and starts from its last configuration without network', async ({
  page,
  centre,
}) => {
  // The JSON breaks off, and this holds for one answer: the reload below gets a good
  // configuration, which the app keeps for the start without network.
  await centre.answer('remote_configuration', 'fetch', [{ body: { value: '{"tabs":' } }]);
  await openApp(page);
  await expect(page.getByText('Ocorreu um erro :(')).toBeVisible();

  await page.reload();
  await expect(tabsOf(page).first()).toBeVisible();

  // Cuts off the configuration alone. The route stays in force across the reload.
  await page.route(configurationPath, (route) => route.abort());
  await page.reload();
  await expect(tabsOf(page).first()).toBeVisible();
});

test('an outdated build shows the way to the new one and nothing else', async ({ page, centre }) => {
  await centre.patchConfiguration({ _general: { min_android_version: '99.0.0' } });
  await openApp(page);
  await expect(page.getByText('Atualizar agora')).toBeVisible();
  await expect(tabsOf(page)).toHaveCount(0);
  // Being outdated has to stop the start before this request.
  expect(await centre.requests('secrets')).toEqual([]);
});
