/*
 * Tries two pieces of the gallery's "forms" file by using them: a page embedded in the app and the
 * input for a code. Each test opens its piece by name, acts on it and reads the outcome from the
 * piece itself.
 */
import { openGallery } from './support/gallery';
import { expect, test } from './support/test';

test('a page shown in the app reports back, and the app decides about its links', async ({ page }, info) => {
  await openGallery(page, info.project.outputDir, 'forms', 'web view');
  const reports = page.getByTestId('reports');
  const shown = page.frameLocator('iframe');
  await expect(reports).toHaveText(/start:about:srcdoc height:\d+$/);

  // Refused: the page stays.
  await shown.getByText('fora').click();
  await expect(reports).toHaveText(/link:https:\/\/exemplo\.pt\/fora$/);
  await expect(shown.getByText('Uma página')).toBeVisible();

  // Allowed: it loads in place although the link asks for a window of its own.
  await shown.getByText('dentro').click();
  await expect(reports).toHaveText(/link:\S+\/gallery start:\S+\/gallery height:\d+$/);
  expect(page.context().pages()).toHaveLength(1);
});

test('a tap on a box of a code clears the code from there, and the next characters follow', async ({ page }, info) => {
  await openGallery(page, info.project.outputDir, 'forms', 'codes');
  const code = page.getByTestId('otp-input').first();
  await expect(code).toHaveValue('12a');
  const { width } = (await code.boundingBox())!;
  // A sixth of the width is one box, so 1.5 of them is the middle of the second: at 300 pixels, x
  // is 75. The code is cut from that box on, "12a" to "1".
  await code.click({ position: { x: (width / 6) * 1.5, y: 20 } });
  await expect(code).toHaveValue('1');
  await page.keyboard.type('b3456');
  await expect(code).toHaveValue('1b3456');
  // The sixth character completes the code, and the input gives up the focus.
  await expect(code).not.toBeFocused();
});
