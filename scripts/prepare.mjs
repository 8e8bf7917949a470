import { spawn, spawnSync } from 'node:child_process';
import { createHash } from 'node:crypto';
import fs from 'node:fs';
import path from 'node:path';
import { fileURLToPath } from 'node:url';

import { findBrowser, findOnPath } from './findBrowser.mjs';

/** What `npm start` and `npm test` both need: packages, the browser build, a browser. Node.js alone runs this file. */

export const root = path.dirname(path.dirname(fileURLToPath(import.meta.url)));
const isWindows = process.platform === 'win32';

let running;
let isStopped = false;

/**
 * Runs a command to its end and gives its exit code. The command gets a process group of its own, so that everything it
 * starts in turn can be ended with it.
 */
const run = (command, args, options = {}) =>
  new Promise((resolve) => {
    const stdio = ['ignore', 'inherit', 'inherit'];
    running = spawn(command, args, { cwd: root, stdio, detached: !isWindows, shell: isWindows, ...options });
    running.on('error', () => resolve(1));
    running.on('exit', (code) => {
      running = undefined;
      if (isStopped) process.exit(1);
      resolve(code ?? 1);
    });
  });

export const runPackage = (args, options) => run('npx', ['--no-install', ...args], options);

/** Runs one of the scripts in `package.json`. */
export const runScript = (name, ...args) => run('npm', ['run', '--silent', name, '--', ...args]);

const stop = () => {
  if (!running) process.exit(0);
  isStopped = true;
  if (isWindows) running.kill();
  else process.kill(-running.pid);
};
for (const signal of ['SIGINT', 'SIGTERM', 'SIGHUP']) process.on(signal, stop);

// npm passes a signal on to its shell alone, which ends without a word to what runs in it.
if (process.env.npm_lifecycle_event) {
  const parent = process.ppid;
  const watch = setInterval(() => {
    if (process.ppid === parent) return;
    clearInterval(watch);
    stop();
  }, 300);
  watch.unref();
}

const hashOf = (files) => {
  const hash = createHash('sha256');
  for (const file of files) hash.update(path.relative(root, file)).update(fs.readFileSync(file));
  return hash.digest('hex');
};

const readStamp = (file) => (fs.existsSync(file) ? fs.readFileSync(file, 'utf8') : '');

/** Installs the packages unless those of the current lock file are there. */
export const installPackages = async () => {
  const stamp = path.join(root, 'node_modules', '.installed');
  const wanted = hashOf([path.join(root, 'package-lock.json')]);
  if (readStamp(stamp) === wanted) return;
  console.log('Installing packages ...');
  if ((await run('npm', ['ci', '--no-audit', '--no-fund', '--loglevel=error'])) !== 0) process.exit(1);
  fs.writeFileSync(stamp, wanted);
};

const filesBelow = (folder) =>
  fs.readdirSync(folder, { withFileTypes: true }).flatMap((entry) => {
    const file = path.join(folder, entry.name);
    return entry.isDirectory() ? filesBelow(file) : [file];
  });

/**
 * Lets the browser compile the first script while it loads, not function by function as it runs: nearly all of it is
 * called before the first screen shows.
 */
const compileWhileLoading = (folder) => {
  const page = fs.readFileSync(path.join(folder, 'index.html'), 'utf8');
  for (const [, address] of page.matchAll(/<script[^>]+src="([^"]+\/index-[^"]+)"/g)) {
    const file = path.join(folder, address);
    fs.writeFileSync(file, `//# allFunctionsCalledOnLoad\n${fs.readFileSync(file, 'utf8')}`);
  }
};

/** Exports the browser build into `dist/web`, unless nothing that it is made of has changed. */
export const buildForBrowser = async () => {
  const folder = path.join(root, 'dist', 'web');
  const stamp = path.join(root, 'dist', 'web.stamp');
  const sources = ['src', 'assets', 'centres', 'public'].map((name) => path.join(root, name)).filter(fs.existsSync);
  const single = [
    'index.ts',
    'app.config.ts',
    'babel.config.js',
    'metro.config.js',
    'package-lock.json',
    'scripts/prepare.mjs',
  ];
  const wanted = hashOf([...sources.flatMap(filesBelow).sort(), ...single.map((name) => path.join(root, name))]);
  if (readStamp(stamp) === `${wanted}${process.env.CENTRE ?? ''}` && fs.existsSync(folder)) return folder;
  console.log('Building for the browser ...');
  // A build that breaks off leaves nothing that counts as finished.
  fs.rmSync(stamp, { force: true });
  const args = ['expo', 'export', '--platform', 'web', '--output-dir', folder];
  const environment = { ...process.env, CI: '1', EXPO_NO_TELEMETRY: '1' };
  if ((await runPackage(args, { env: environment })) !== 0) process.exit(1);
  compileWhileLoading(folder);
  fs.writeFileSync(stamp, `${wanted}${process.env.CENTRE ?? ''}`);
  return folder;
};

/** Installs a Chromium for the journeys where there is none. */
export const prepareBrowser = async () => {
  if (findBrowser()) return;
  console.log('Installing a browser for the journeys ...');
  if (findOnPath('apt-get')) {
    const asRoot = process.getuid?.() === 0 ? [] : ['sudo'];
    // Waits in the terminal itself, where a password can be asked for.
    const apt = (...args) => {
      const [command, ...rest] = [...asRoot, 'apt-get', ...args];
      spawnSync(command, rest, { stdio: 'inherit', env: { ...process.env, DEBIAN_FRONTEND: 'noninteractive' } });
    };
    apt('update', '-qq');
    apt('install', '-y', '-qq', 'chromium', 'fonts-noto-color-emoji');
    if (findBrowser()) return;
  }
  await runPackage(['playwright', 'install', 'chromium']);
};
