import { spawn } from 'node:child_process';

import { buildForBrowser, installPackages, root } from './prepare.mjs';

installPackages();
const build = buildForBrowser();

// The demo centre prints the address to open and runs until it is stopped.
const centre = spawn(process.execPath, ['demo-centre/server.mjs'], {
  cwd: root,
  stdio: 'inherit',
  env: { ...process.env, WEB_BUILD: build },
});
for (const signal of ['SIGINT', 'SIGTERM', 'SIGHUP']) process.on(signal, () => centre.kill(signal));
process.on('exit', () => centre.kill());
centre.on('exit', (code) => process.exit(code ?? 0));
