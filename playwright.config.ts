import { defineConfig } from '@playwright/test';

import { findBrowser } from './scripts/findBrowser.mjs';

// By this name, as journeys with a camera start a browser of their own. Where there is none, Playwright takes its own.
process.env.CHROMIUM = findBrowser() ?? '';

// Metro makes each screen when it is first opened, which takes its time.
const patience = process.env.METRO ? 4 : 1;

export default defineConfig({
  testDir: './e2e',
  testMatch: '**/*.spec.ts',
  outputDir: './test-results',
  timeout: 60_000 * patience,
  expect: { timeout: 10_000 * patience },
  fullyParallel: true,
  workers: 4,
  retries: process.env.CI ? 1 : 0,
  reporter: [['list']],
  use: {
    viewport: { width: 390, height: 844 },
    hasTouch: true,
    isMobile: true,
    locale: 'pt-PT',
    timezoneId: 'Europe/Lisbon',
    screenshot: 'only-on-failure',
    launchOptions: {
      executablePath: process.env.CHROMIUM || undefined,
      args: ['--disable-background-networking', '--disable-component-update', '--disable-sync', '--no-first-run'],
    },
  },
});
