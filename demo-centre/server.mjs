import http from 'node:http';
import path from 'node:path';
import { fileURLToPath } from 'node:url';

import { createCentre } from './centre.mjs';
import { passToMetro, passUpgradeToMetro } from './metro.mjs';
import { serveWebBuild } from './webBuild.mjs';

/**
 * The demo centre: every back end of one invented shopping centre, and the app's browser build.
 *
 * CENTRE     name of the file in `centres` whose configuration is served (demo)
 * PORT       port to listen on, 0 for any free one (4100)
 * WEB_BUILD  folder with the exported browser build (dist/web)
 * OPEN_EVERY_DAY  1: holidays have the usual hours and nobody else books, so that journeys can be walked on any day
 * METRO      address of a running Metro server, which then serves the app instead (http://localhost:8081)
 */

const root = path.dirname(path.dirname(fileURLToPath(import.meta.url)));
const port = Number(process.env.PORT ?? 4100);
const webBuild = path.resolve(root, process.env.WEB_BUILD ?? path.join('dist', 'web'));
const metro = process.env.METRO ? new URL(process.env.METRO) : undefined;

const centre = createCentre({
  onMessage: ({ kind, to, text, code, address }) =>
    console.log(
      [`[${kind}] ${to}: ${text}`, code && `  code ${code}`, address && `  open ${address}`].filter(Boolean).join('\n'),
    ),
});

const server = http.createServer(async (request, response) => {
  try {
    if (await centre.answer(request, response)) return;
    if (metro) passToMetro(metro, request, response);
    else serveWebBuild(webBuild, request, response);
  } catch (error) {
    console.error(`${request.method} ${request.url}:`, error);
    if (!response.headersSent) response.writeHead(500, { 'content-type': 'application/json' });
    response.end(JSON.stringify({ error: 'The demo centre failed; its console says why.' }));
  }
});
if (metro) server.on('upgrade', (request, socket, head) => passUpgradeToMetro(metro, request, socket, head));

server.on('error', (error) => {
  console.error(error.code === 'EADDRINUSE' ? `Port ${port} is taken; choose another one with PORT.` : error);
  process.exit(1);
});
server.listen(port, () => console.log(`The demo centre is open: http://localhost:${server.address().port}`));

for (const signal of ['SIGINT', 'SIGTERM', 'SIGHUP']) process.on(signal, () => process.exit(0));
