/*
 * Shows pieces of the interface kit at `/gallery` by answering the page's requests inside
 * Playwright. With `METRO` set, a small HTML shell loads a development bundle from the page's own
 * origin. Otherwise the gallery is bundled into a folder below the output folder, and the script
 * and its assets are served from there. Workers share that folder, and a result file beside it
 * tells them when the bundle is ready or why it failed.
 */
import { test, type Page } from '@playwright/test';
import { execFile } from 'node:child_process';
import fs from 'node:fs';
import path from 'node:path';
import { promisify } from 'node:util';

const root = path.resolve(__dirname, '..', '..');
/**
 * In milliseconds, so four minutes on top of the test's own timeout.
 */
const longestBuild = 240_000;
const pageOf = (script: string) => `<!doctype html><html><head><meta name="viewport" content="width=device-width">
<style>html,body{height:100%;overscroll-behavior:none}body{overflow:hidden;margin:0}#root{display:flex;height:100%;flex:1}</style></head>
<body><div id="root"></div><script src="${script}" defer></script></body></html>`;

const bundle = async (folder: string) => {
  const options = {
    platform: 'web',
    dev: 'false',
    'entry-file': 'e2e/gallery/index.tsx',
    'bundle-output': path.join(folder, 'gallery.js'),
    'assets-dest': folder,
  };
  const args = Object.entries(options).flatMap(([name, value]) => [`--${name}`, value]);
  await promisify(execFile)('npx', ['--no-install', 'expo', 'export:embed', ...args], {
    cwd: root,
    env: { ...process.env, CI: '1', EXPO_NO_TELEMETRY: '1' },
    maxBuffer: 1e8,
  });
};

/** Bundles the gallery once a run: of several workers the first one does it, and all share how it ended. */
const build = async (outputFolder: string) => {
  const folder = path.join(outputFolder, 'gallery');
  const result = path.join(outputFolder, 'gallery-failure.txt');
  fs.mkdirSync(outputFolder, { recursive: true });
  // Without `recursive`, mkdir fails where the folder exists, so it serves as the lock: one worker
  // gets true, the others go on to wait.
  const isFirst = await fs.promises.mkdir(folder).then(
    () => true,
    () => false,
  );
  if (isFirst) {
    const failure = await bundle(folder).then(
      () => '',
      (error) => `${error.message}\n${error.stdout}`,
    );
    // An empty file means success. The rename makes the result appear whole, so a waiting worker
    // cannot read a half-written failure.
    fs.writeFileSync(`${result}.part`, failure);
    fs.renameSync(`${result}.part`, result);
  }
  while (!fs.existsSync(result)) await new Promise((resolve) => setTimeout(resolve, 500));
  const failure = fs.readFileSync(result, 'utf8');
  if (failure) throw new Error(`The gallery cannot be bundled: ${failure}`);
  return folder;
};

/** Opens pieces of the interface kit without the app around them. */
export const openGallery = async (page: Page, outputFolder: string, file: string, piece?: string) => {
  if (process.env.METRO) {
    // Without its sockets a development page reloads again and again.
    await page.routeWebSocket(/\/(hot|message)$/, () => undefined);
    const options =
      'platform=web&dev=true&hot=false&lazy=true&transform.engine=hermes&transform.routerRoot=src%2Fapp&transform.reactCompiler=true&unstable_transformProfile=hermes-stable';
    const body = pageOf(`/e2e/gallery/index.bundle?${options}`);
    await page.route(/\/gallery(\?|$)/, (route) => route.fulfill({ contentType: 'text/html', body }));
  } else {
    // The build does not count as time of the journey that happens to need it first.
    const { timeout } = test.info();
    const start = Date.now();
    test.setTimeout(timeout + longestBuild);
    const folder = await build(outputFolder);
    // The limit counts from the start of the test: with 30 s allowed and 50 s of building, it
    // becomes 80 s.
    test.setTimeout(timeout + Date.now() - start);
    await page.route(/\/gallery(\?|$)/, (route) =>
      route.fulfill({ contentType: 'text/html', body: pageOf('/gallery.js') }),
    );
    // What the bundle folder lacks goes on to the server.
    await page.route(/\/(gallery\.js|assets\/)/, (route) => {
      const asked = path.join(folder, decodeURIComponent(new URL(route.request().url()).pathname));
      return fs.existsSync(asked) ? route.fulfill({ path: asked }) : route.continue();
    });
  }
  await page.goto(`/gallery?${new URLSearchParams({ file, ...(piece && { piece }) })}`);
};
