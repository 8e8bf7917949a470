/*
 * Runs the project's checks one after another and ends with 1 if one failed, otherwise 0. Each
 * step resolves to an exit code; a failing one is noted and the next still runs, so one run
 * reports them all.
 */
import { buildForBrowser, installPackages, prepareBrowser, runPackage, runScript } from './prepare.mjs';

await installPackages();

const steps = {
  layout: () => runPackage(['prettier', '--check', '--log-level', 'warn', '--cache', '.']),
  types: () => runScript('types'),
  linter: () => runScript('lint'),
  'rules and components': () => runScript('test:unit', '--silent'),
  journeys: async () => {
    await prepareBrowser();
    const build = await buildForBrowser();
    return runPackage(['playwright', 'test'], { env: { ...process.env, WEB_BUILD: build } });
  },
};

const failed = [];
for (const [name, step] of Object.entries(steps)) {
  console.log(`\n== ${name}`);
  if ((await step()) !== 0) failed.push(name);
}
console.log(failed.length ? `\nFailed: ${failed.join(', ')}` : '\nAll passed.');
process.exit(failed.length ? 1 : 0);
