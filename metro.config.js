const { getDefaultConfig } = require('expo/metro-config');
const path = require('node:path');

const config = getDefaultConfig(__dirname);
const below = (folder) => new RegExp(`^${path.join(__dirname, folder).replace(/[\\/.]/g, '\\$&')}[\\\\/].*`);

// The code reader of the camera is a WebAssembly file that the app serves itself.
config.resolver.assetExts.push('wasm');

// Neither builds nor the demo centre take part in a bundle.
config.resolver.blockList = ['dist', 'demo-centre', 'test-results', 'android', 'ios'].map(below);

module.exports = config;
