import type { Page } from '@playwright/test';
import { execFile } from 'node:child_process';
import fs from 'node:fs';
import path from 'node:path';
import { promisify } from 'node:util';

const root = path.resolve(__dirname, '..', '..');
const pageOf = (script: string) => `<!doctype html><html><head><meta name="viewport" content="width=device-width">
<style>html,body{height:100%}body{overflow:hidden;margin:0}#root{display:flex;height:100%;flex:1}</style></head>
<body><div id="root"></div><script src="${script}" defer></script></body></html>`;

/** Bundles the gallery once a run; of several workers the first one does it and the others wait. */
const build = async (outputFolder: string) => {
  const folder = path.join(outputFolder, 'gallery');
  const script = path.join(folder, 'gallery.js');
  fs.mkdirSync(outputFolder, { recursive: true });
  try {
    fs.mkdirSync(folder);
  } catch {
    while (!fs.existsSync(`${script}.done`)) await new Promise((resolve) => setTimeout(resolve, 500));
    return folder;
  }
  const options = { platform: 'web', dev: 'false', 'entry-file': 'e2e/gallery/index.tsx', 'bundle-output': script, 'assets-dest': folder };
  const args = Object.entries(options).flatMap(([name, value]) => [`--${name}`, value]);
  await promisify(execFile)('npx', ['--no-install', 'expo', 'export:embed', ...args], {
    cwd: root,
    env: { ...process.env, CI: '1', EXPO_NO_TELEMETRY: '1' },
    maxBuffer: 1e8,
  });
  fs.writeFileSync(`${script}.done`, '');
  return folder;
};

/** Opens pieces of the interface kit without the app around them. */
export const openGallery = async (page: Page, outputFolder: string, file: string, piece?: string) => {
  if (process.env.METRO) {
    // Without its sockets a development page reloads again and again.
    await page.routeWebSocket(/\/(hot|message)$/, () => undefined);
    const options = 'platform=web&dev=true&hot=false&lazy=true&transform.engine=hermes&transform.routerRoot=src%2Fapp&transform.reactCompiler=true&unstable_transformProfile=hermes-stable';
    const body = pageOf(`/e2e/gallery/index.bundle?${options}`);
    await page.route(/\/gallery(\?|$)/, (route) => route.fulfill({ contentType: 'text/html', body }));
  } else {
    const folder = await build(outputFolder);
    await page.route(/\/gallery(\?|$)/, (route) =>
      route.fulfill({ contentType: 'text/html', body: pageOf('/gallery.js') }),
    );
    await page.route(/\/(gallery\.js|assets\/)/, (route) => {
      const asked = path.join(folder, decodeURIComponent(new URL(route.request().url()).pathname));
      return fs.existsSync(asked) ? route.fulfill({ path: asked }) : route.continue();
    });
  }
  await page.goto(`/gallery?${new URLSearchParams({ file, ...(piece && { piece }) })}`);
};
