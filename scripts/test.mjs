import { buildForBrowser, installPackages, prepareBrowser, runPackage } from './prepare.mjs';

await installPackages();

const steps = {
  layout: () => runPackage(['prettier', '--check', '--log-level', 'warn', '--cache', '.']),
  types: () => runPackage(['tsc', '--noEmit']),
  linter: () =>
    runPackage(['eslint', '.', '--max-warnings', '0', '--cache', '--cache-location', 'node_modules/.cache/eslint']),
  'rules and components': () => runPackage(['jest', '--silent']),
  journeys: async () => {
    const browser = await prepareBrowser();
    const build = await buildForBrowser();
    return runPackage(['playwright', 'test'], { env: { ...process.env, CHROMIUM: browser, WEB_BUILD: build } });
  },
};

const failed = [];
for (const [name, step] of Object.entries(steps)) {
  console.log(`\n== ${name}`);
  if ((await step()) !== 0) failed.push(name);
}
console.log(failed.length ? `\nFailed: ${failed.join(', ')}` : '\nAll passed.');
process.exit(failed.length ? 1 : 0);
