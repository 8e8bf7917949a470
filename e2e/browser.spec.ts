/*
 * Tests what depends on the browser itself rather than on the app's screens: the swipe that goes
 * back in the history, the keyboard focus around dialogs, and the phone's frame on a wide screen
 * with its scroll bars. The browser is started with options that bring this behaviour out, and
 * touches are sent through its debugging protocol. The tests on a desk replace the phone's
 * settings with a wide window and a mouse, and reach the app through an iframe.
 */
import type { Page } from '@playwright/test';

import { openGallery } from './support/gallery';
import { findPressFaults } from './support/presses';
import { expect, openApp, setVisible, test } from './support/test';

test.use({
  launchOptions: {
    executablePath: process.env.CHROMIUM || undefined,
    // As on a phone, a finger drawn across a page goes back in the browser's history unless the page keeps it.
    args: ['--overscroll-history-navigation=1', '--disable-background-networking', '--no-first-run'],
    // With a mouse there are bars to scroll by.
    ignoreDefaultArgs: ['--hide-scrollbars'],
  },
});

/** A finger drawn to the right, as the browser gets it from a touch screen. `look` runs before it is lifted. */
const swipe = async (page: Page, from: { x: number; y: number }, distance: number, look?: () => Promise<void>) => {
  // Events made by a script in the page would not set off the browser's own gestures. Input
  // through the debugging protocol does, but it exists in Chromium alone.
  const browser = await page.context().newCDPSession(page);
  // Without a position the list of fingers is empty, as the end of a touch requires.
  const touch = (type: 'touchStart' | 'touchMove' | 'touchEnd', x?: number) =>
    browser.send('Input.dispatchTouchEvent', { type, touchPoints: x === undefined ? [] : [{ x, y: from.y }] });
  const steps = 20;
  await touch('touchStart', from.x);
  for (let step = 1; step <= steps; step += 1) {
    // Many small moves make a drag out of it: a distance of 350 from 20 goes in steps of 17.5 and
    // ends at 370.
    await touch('touchMove', from.x + (distance * step) / steps);
    await page.waitForTimeout(10);
  }
  await look?.();
  await touch('touchEnd');
};

test('a finger drawn to the right moves what it touches and never leaves the app', async ({ page }, info) => {
  // A page to go back to.
  await page.goto('/control/messages');
  await openApp(page);
  await expect(page.getByText('Ver todas as lojas')).toBeVisible();
  // Going back would lead to the messages page opened first, so an unchanged address proves that
  // the swipe stayed in the app.
  const address = page.url();
  for (const y of [200, 375, 500]) {
    await swipe(page, { x: 20, y }, 350);
    // The browser would go back after the finger is lifted, so the address is read a little later.
    await page.waitForTimeout(700);
    expect(page.url()).toBe(address);
  }

  await openGallery(page, info.project.outputDir, 'screens');
  const knob = page.getByTestId('swipe-knob').first();
  await knob.scrollIntoViewIfNeeded();
  // Measured after the scrolling, as the finger has to start in the middle of the knob.
  const box = (await knob.boundingBox())!;
  await swipe(page, { x: box.x + box.width / 2, y: box.y + box.height / 2 }, 250, async () => {
    // Checked while the finger is still down, since the knob may move again when let go. It
    // travels 250, and up to 50 of that may be lost before the knob follows.
    expect((await knob.boundingBox())!.x - box.x).toBeGreaterThan(200);
  });
  await page.waitForTimeout(700);
  expect(page.url()).toContain('/gallery');
});

test('an open dialog has the keys to itself, and gives them back', async ({ page, context, centre }) => {
  await openApp(page);
  await page.getByText('Menu', { exact: true }).click();
  await page.getByText('Iniciar sessão').first().click();
  await page.getByLabel('E-mail').fill('marta@exemplo.pt');
  await page.getByRole('button', { name: 'Continuar' }).click();
  await page.getByLabel('Palavra-passe', { exact: true }).fill('Centro2025!');
  const goOn = page.getByRole('button', { name: 'Continuar' });
  expect(await findPressFaults(page)).toEqual([]);

  // Without a network the sign-in fails, which opens the dialog that this test needs.
  await context.setOffline(true);
  await goOn.press('Enter');
  const dialog = page.getByRole('dialog');
  await expect(dialog).toBeFocused();
  const focused: string[] = [];
  for (let press = 0; press < 6; press += 1) {
    await page.keyboard.press('Tab');
    focused.push(
      await page.evaluate(() => document.activeElement!.closest('[role="dialog"], #root')?.role ?? 'browser'),
    );
  }
  // After the last button come the browser's own, then the dialog's again.
  expect([...new Set(focused)].sort()).toEqual(['browser', 'dialog']);
  await page.keyboard.press('Escape');
  await expect(dialog).toHaveCount(0);
  // Whoever uses the keyboard goes on from the button that opened the dialog.
  await expect(goOn).toBeFocused();

  // The network returns while the page is hidden. While the app waits for an answer it takes no second press.
  await setVisible(page, false);
  await context.setOffline(false);
  await setVisible(page, true);
  // The delay of a second leaves time for the second Enter while the first is still unanswered.
  await centre.answer('vantor_hub_plazanet', 'login', [{ status: 500, delay: 1000 }]);
  await goOn.press('Enter');
  await goOn.press('Enter');
  await expect(goOn).toBeFocused();
  await expect(dialog).toBeFocused();
  // The attempt without a network never reached the centre, so one request means that the second
  // Enter was ignored.
  expect(await centre.requests('vantor_hub_plazanet', 'login')).toHaveLength(1);
});

test.describe('on a desk', () => {
  test.use({ viewport: { width: 1280, height: 900 }, isMobile: false, hasTouch: false });

  test('the app stands in a phone’s frame, which takes the links and Back, and is there again after a reload', async ({
    page,
  }) => {
    const phone = page.frameLocator('iframe[title="Centro Demo"]');
    const stroller = phone.getByText('Braços livres');
    const home = phone.getByText('Ver todas as lojas');
    const goBack = () => page.evaluate(() => history.back());

    await openApp(page, '/#centre-demo://baby-stroller/B2');
    await expect(stroller).toBeVisible();
    expect((await page.locator('iframe').boundingBox())!.width).toBe(412);
    // The outer page hands the link to the app and clears it from its own address. Otherwise the
    // reload at the end would open the stroller again instead of the start page.
    expect(new URL(page.url()).hash).toBe('');
    await goBack();
    await expect(home).toBeVisible();

    // The app follows one link a second.
    await page.waitForTimeout(1000);
    // The same link as before, this time to an app that is already running.
    await page.evaluate(() => {
      window.location.hash = 'centre-demo://baby-stroller/B2';
    });
    await expect(stroller).toBeVisible();
    await page.reload();
    await expect(home).toBeVisible();
    await expect(stroller).toHaveCount(0);
  });

  test('bars to scroll by take nothing from the cards, and a press on one ends no search', async ({ page }) => {
    const phone = page.frameLocator('iframe[title="Centro Demo"]');
    await openApp(page);
    const cutOff = await phone
      .getByText('Calçada Nova')
      .first()
      .evaluate((card) => {
        let row = card;
        // Climbs from the card to the row that scrolls sideways. Without such a row the climb runs
        // out of parents and the test fails.
        while (getComputedStyle(row).overflowX !== 'auto') row = row.parentElement!;
        // What a scroll bar covers is missing from the inner height: a bar of 15 in a row without
        // room for it would give 15 here.
        return row.scrollHeight - row.clientHeight;
      });
    expect(cutOff).toBe(0);

    await phone.getByText('Ver todas as lojas').click();
    await phone.getByTestId('header-icon').click();
    // Goes to whatever has the focus, so the search field must have taken it when the icon was
    // pressed.
    await page.keyboard.type('a');
    const frame = (await page.locator('iframe').boundingBox())!;
    // The mouse works in coordinates of the outer page, hence the frame's box. Five pixels from
    // the right edge lies the scroll bar; a press low on it scrolls the list.
    await page.mouse.click(frame.x + frame.width - 5, frame.y + frame.height - 100);
    await expect(phone.getByText('Atelier Camélia')).not.toBeInViewport();
    await expect(phone.getByLabel('Procurar lojas')).toBeFocused();
  });
});
