import fs from 'node:fs';
import path from 'node:path';
import { gzipSync } from 'node:zlib';

import { buildForBrowser, installPackages } from './prepare.mjs';

await installPackages();
const folder = await buildForBrowser();

// What a visitor waits for before the first text: the page and the scripts that it names.
const page = fs.readFileSync(path.join(folder, 'index.html'), 'utf8');
const scripts = [...page.matchAll(/<script[^>]+src="([^"]+)"/g)].map(([, address]) => path.join(folder, address));
const sizes = scripts.map((file) => fs.readFileSync(file)).map((text) => [text.length, gzipSync(text).length]);
const sum = (index) => Math.round(sizes.reduce((total, size) => total + size[index], 0) / 1000);
console.log(`First load: ${sum(0)} kB, compressed ${sum(1)} kB.`);
