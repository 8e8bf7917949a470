import { buildForBrowser, installPackages } from './prepare.mjs';

await installPackages();
// A running Metro server gives the app as it is being written.
if (!process.env.METRO) process.env.WEB_BUILD = await buildForBrowser();

// The demo centre prints the address to open and runs until it is stopped.
await import('../demo-centre/server.mjs');
