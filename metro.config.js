const { getDefaultConfig } = require('expo/metro-config');
const { createHash } = require('node:crypto');
const fs = require('node:fs');
const path = require('node:path');

const config = getDefaultConfig(__dirname);
const below = (folder) => new RegExp(`^${path.join(__dirname, folder).replace(/[\\/.]/g, '\\$&')}[\\\\/].*`);

// The code reader of the camera is a WebAssembly file that the app serves itself.
config.resolver.assetExts.push('wasm');

// Neither builds nor the demo centre take part in a bundle.
config.resolver.blockList = ['dist', 'demo-centre', 'test-results', 'android', 'ios'].map(below);

// What is built once is kept, and the values of the build stand in it: another centre, or a changed value, is another build.
const madeOf = ['app.config.ts', 'package.json', `centres/${process.env.CENTRE ?? 'demo'}.json`];
const buildValues = createHash('sha256').update(process.env.DEMO_CENTRE_URL ?? '');
for (const file of madeOf) buildValues.update(fs.readFileSync(path.join(__dirname, file)));
config.cacheVersion = buildValues.digest('hex');

module.exports = config;
