const { IOSConfig, withDangerousMod } = require('expo/config-plugins');
const fs = require('node:fs');
const path = require('node:path');

/** The pictures to copy; file names are the names on iOS, in upper camel case. */
const folder = path.join(__dirname, '..', 'native-images');

const pictures = () =>
  fs
    .readdirSync(folder)
    .filter((file) => file.endsWith('.png'))
    .map((file) => path.basename(file, '.png'));

const androidName = (name) => name.replace(/(?<!^)[A-Z]/g, '_$&').toLowerCase();

const copyToAndroid = (config) =>
  withDangerousMod(config, [
    'android',
    (androidConfig) => {
      // Without a density of its own a picture would be enlarged on loading.
      const target = path.join(androidConfig.modRequest.platformProjectRoot, 'app/src/main/res/drawable-nodpi');
      fs.mkdirSync(target, { recursive: true });
      for (const name of pictures()) {
        fs.copyFileSync(path.join(folder, `${name}.png`), path.join(target, `${androidName(name)}.png`));
      }
      return androidConfig;
    },
  ]);

const copyToIos = (config) =>
  withDangerousMod(config, [
    'ios',
    (iosConfig) => {
      const catalogue = path.join(IOSConfig.Paths.getSourceRoot(iosConfig.modRequest.projectRoot), 'Images.xcassets');
      for (const name of pictures()) {
        const target = path.join(catalogue, `${name}.imageset`);
        fs.mkdirSync(target, { recursive: true });
        fs.copyFileSync(path.join(folder, `${name}.png`), path.join(target, `${name}.png`));
        const contents = {
          images: [{ idiom: 'universal', filename: `${name}.png` }],
          info: { version: 1, author: 'xcode' },
        };
        fs.writeFileSync(path.join(target, 'Contents.json'), `${JSON.stringify(contents, null, 2)}\n`);
      }
      return iosConfig;
    },
  ]);

/** Copies the pictures that the app addresses by resource name into the native projects. */
module.exports = (config) => copyToIos(copyToAndroid(config));
