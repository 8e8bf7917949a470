/**
 * Checks the app configuration against centre files that are made up for each case. The demo
 * centre's file is the base, each case changes a few fields, and the configuration module is
 * loaded anew with CENTRE pointing at the result. A case then expects either an error that names
 * the fault or the finished values.
 */
const fs = require('node:fs');
const os = require('node:os');
const path = require('node:path');

const folder = fs.mkdtempSync(path.join(os.tmpdir(), 'centre-'));
afterAll(() => fs.rmSync(folder, { recursive: true }));

/**
 * Half of what "vendor" needs: the Android file alone, and empty, already gets past the first
 * check to the message about the iOS file.
 */
const androidOnly = path.join(folder, 'android-only');
fs.mkdirSync(androidOnly);
fs.writeFileSync(path.join(androidOnly, 'google-services.json'), '');

const centres = path.join(__dirname, '..', 'centres');
const demo = JSON.parse(fs.readFileSync(path.join(centres, 'demo.json'), 'utf8'));

/** The project's configuration for a centre whose file differs from the demo's in these fields. */
const configure = (changes) => {
  const file = path.join(folder, 'centre.json');
  fs.writeFileSync(file, JSON.stringify({ ...demo, ...changes }));
  // The name is relative to centres/, so it climbs out of there into the temporary folder. Without
  // the module reset below, require would give back the configuration of an earlier case.
  process.env.CENTRE = path.relative(centres, file).replace(/\.json$/, '');
  jest.resetModules();
  return require('../app.config').default;
};

test.each([
  [{ scheme: undefined }, '"scheme" is missing.'],
  [{ remoteConfigurationKey: '' }, '"remoteConfigurationKey" is missing.'],
  [{ icon: './icon-of-nobody.png' }, 'The picture ./icon-of-nobody.png ("icon") does not exist.'],
  [{ permissionTexts: { ...demo.permissionTexts, camera: undefined } }, '"permissionTexts" has no text for "camera".'],
  [{ outsideServices: 'vendor' }, '"accountsFolder" must name a folder with google-services.json.'],
  [{ outsideServices: 'vendor', accountsFolder: androidOnly }, 'a folder with GoogleService-Info.plist.'],
])('a centre with %j is told what is wrong', (changes, fault) => {
  expect(() => configure(changes)).toThrow(fault);
});

test('the accounts of the outside services can lie anywhere', () => {
  const names = ['google-services.json', 'GoogleService-Info.plist'];
  for (const name of names) fs.writeFileSync(path.join(folder, name), '');
  const { android, ios } = configure({ outsideServices: 'vendor', accountsFolder: folder });
  expect([android.googleServicesFile, ios.googleServicesFile]).toEqual(names.map((name) => path.join(folder, name)));
});
