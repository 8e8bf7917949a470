import type { Page } from '@playwright/test';
import fs from 'node:fs';
import path from 'node:path';

import { openGallery } from './support/gallery';
import { expect, test } from './support/test';

const files = fs
  .readdirSync(path.join(__dirname, 'gallery'))
  .filter((file) => file.endsWith('.tsx') && file !== 'index.tsx')
  .map((file) => file.replace('.tsx', ''));

/** Runs in the page: what went wrong with the pieces on it. */
const findFaults = (width: number) => {
  const isCutOrScrolled = (element: Element, piece: Element) => {
    for (let holder = element.parentElement; holder && holder !== piece; holder = holder.parentElement) {
      if (getComputedStyle(holder).overflowX !== 'visible') return true;
    }
    return false;
  };

  return [...document.querySelectorAll('[data-testid="piece"]')].flatMap((piece) => {
    const elements = [...piece.querySelectorAll('*')].filter((element) => element.getBoundingClientRect().height > 0);
    const tooWide = elements.filter((element) => {
      const { left, right } = element.getBoundingClientRect();
      return (left < -1 || right > width + 1) && !isCutOrScrolled(element, piece);
    });
    // A picture that did not load leaves its box empty.
    const hasLostPictures = !!piece.querySelector('[data-expoimage]:empty');
    return [
      ...(hasLostPictures ? [`without a picture: ${piece.parentElement?.textContent}`] : []),
      ...(elements.length ? [] : [`nothing drawn: ${piece.parentElement?.textContent}`]),
      ...tooWide.map((element) => `too wide: ${(element.textContent || element.outerHTML).slice(0, 80)}`),
    ];
  });
};

/** Waits until the pictures in view are there and what slides or fades in has arrived. */
const settle = async (page: Page) => {
  await page
    .getByTestId(/^pieces?$/)
    .first()
    .waitFor();
  await page.waitForTimeout(500);
  await page.waitForFunction(() =>
    [...document.images].every((image) => image.complete || image.getBoundingClientRect().top > window.innerHeight),
  );
};

const show = (page: Page, piece: string) =>
  page.evaluate((name) => (window as unknown as { showPiece: (name: string) => void }).showPiece(name), piece);

for (const file of files) {
  test(`the pieces of "${file}" are drawn and fit the width`, async ({ page }, info) => {
    const phone = page.viewportSize()!;
    const faults: string[] = [];
    const look = async (name: string) => {
      await settle(page);
      // On a busy machine pictures are put into their boxes late, and those of a list one after the other.
      let found: string[] = [];
      const find = async () => (found = await page.evaluate(findFaults, phone.width));
      await expect
        .poll(find, { timeout: 5000 })
        .toEqual([])
        .catch(() => undefined);
      faults.push(...found.map((fault) => `${name}: ${fault}`));
      await page.screenshot({ path: info.outputPath(`${name.replace(/\W+/g, '-')}.png`) });
    };

    await openGallery(page, info.project.outputDir, file);
    await settle(page);
    const height = await page.getByTestId('pieces').evaluate(({ scrollHeight }) => scrollHeight);
    const links = await page.getByTestId('links').getByRole('link').allTextContents();

    // High enough for all of them in one picture.
    await page.setViewportSize({ ...phone, height });
    await look(file);

    await page.setViewportSize(phone);
    for (const name of links) {
      // What the piece before it has opened closes first.
      await show(page, 'none');
      await expect(page.getByTestId('piece')).toHaveCount(0);
      await show(page, name);
      await look(name);
    }
    expect(faults).toEqual([]);
  });
}
