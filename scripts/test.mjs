import { buildForBrowser, installPackages, prepareBrowser, runPackage } from './prepare.mjs';

installPackages();

const steps = {
  types: () => runPackage(['tsc', '--noEmit']),
  linter: () => runPackage(['eslint', '.', '--max-warnings', '0', '--cache', '--cache-location', 'node_modules/.cache/eslint']),
  'rules and components': () => runPackage(['jest', '--silent']),
  journeys: () => {
    const browser = prepareBrowser();
    const build = buildForBrowser();
    return runPackage(['playwright', 'test'], { env: { ...process.env, CHROMIUM: browser, WEB_BUILD: build } });
  },
};

const failed = [];
for (const [name, step] of Object.entries(steps)) {
  console.log(`\n== ${name}`);
  if (step() !== 0) failed.push(name);
}
console.log(failed.length ? `\nFailed: ${failed.join(', ')}` : '\nAll passed.');
process.exit(failed.length ? 1 : 0);
