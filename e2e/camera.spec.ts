/*
 * Tests the code reader in the gallery with a camera that shows one fixed code. The camera
 * consists of browser arguments, so it is made before the tests and handed over at launch. One
 * test measures the pause between reads and watches for requests to other hosts, the other refuses
 * the permission.
 */
import { fakeCamera } from './support/fakeCamera';
import { openGallery } from './support/gallery';
import { expect, test } from './support/test';

const code = 'https://centro.example/lugar/42';
const camera = fakeCamera(code);

test.use({
  launchOptions: { executablePath: process.env.CHROMIUM || undefined, args: camera.args },
});

test('a code in view is read with the app’s own reader, at most once in 1500 ms', async ({ page, context }, info) => {
  await context.grantPermissions(['camera']);
  const strangers: string[] = [];
  page.on('request', (request) => {
    const { protocol, hostname } = new URL(request.url());
    // Addresses such as data or blob have no host and are left out.
    if (protocol.startsWith('http') && hostname !== 'localhost') strangers.push(request.url());
  });

  await openGallery(page, info.project.outputDir, 'screens', 'code reader');
  await expect(page.getByTestId('reads')).toContainText(`1: ${code}`, { timeout: 20_000 });

  // The code stays in view: the page itself takes the time between the next two reads.
  const pause = await page.getByTestId('reads').evaluate(
    (reads) =>
      new Promise<number>((resolve) => {
        const times: number[] = [];
        // Watching starts after the first read, so the two times belong to later ones.
        new MutationObserver(() => {
          times.push(performance.now());
          if (times.length === 2) resolve(times[1] - times[0]);
        }).observe(reads, { childList: true });
      }),
  );
  // 100 ms less than the pause, as drawing may delay either read.
  expect(pause).toBeGreaterThan(1400);
  expect(strangers).toEqual([]);
});

test('a refused camera is told in a dialog that can be closed', async ({ page, context }, info) => {
  await context.clearPermissions();
  await openGallery(page, info.project.outputDir, 'screens', 'code reader');

  const dialog = page.getByRole('dialog');
  await expect(dialog).toBeVisible({ timeout: 20_000 });
  await dialog.getByTestId('dialog-close').click();
  await expect(dialog).toHaveCount(0);
});
