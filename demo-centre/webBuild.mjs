import fs from 'node:fs';
import path from 'node:path';
import { pipeline } from 'node:stream';
import { gzipSync } from 'node:zlib';

const types = {
  '.css': 'text/css; charset=utf-8',
  '.html': 'text/html; charset=utf-8',
  '.ico': 'image/x-icon',
  '.jpeg': 'image/jpeg',
  '.jpg': 'image/jpeg',
  '.js': 'text/javascript; charset=utf-8',
  '.json': 'application/json; charset=utf-8',
  '.map': 'application/json; charset=utf-8',
  '.mp4': 'video/mp4',
  '.pdf': 'application/pdf',
  '.png': 'image/png',
  '.svg': 'image/svg+xml',
  '.ttf': 'font/ttf',
  '.txt': 'text/plain; charset=utf-8',
  '.wasm': 'application/wasm',
  '.woff2': 'font/woff2',
};
const compressible = /\.(css|html|js|json|map|svg|ttf|txt|wasm)$/;

/** Compressed files by path, with the version that they were made of. */
const compressed = new Map();

const compress = (file, version) => {
  const known = compressed.get(file);
  if (known?.version === version) return known.content;
  const content = gzipSync(fs.readFileSync(file));
  compressed.set(file, { version, content });
  return content;
};

/** The file of a folder under an address, or nothing; an address cannot leave the folder. */
export const fileBelow = (folder, address) => {
  let name;
  try {
    name = decodeURIComponent(address);
  } catch {
    return undefined;
  }
  const file = path.join(folder, path.normalize(`/${name}`));
  return !name.includes('\0') && fs.statSync(file, { throwIfNoEntry: false })?.isFile() ? file : undefined;
};

export const sendFile = (request, response, file, caching) => {
  const { mtimeMs, size } = fs.statSync(file);
  const version = `"${size.toString(36)}-${Math.round(mtimeMs).toString(36)}"`;
  const extension = path.extname(file).toLowerCase();
  const headers = {
    'content-type': types[extension] ?? 'application/octet-stream',
    'cache-control': caching,
    etag: version,
    vary: 'accept-encoding',
  };
  if (request.headers['if-none-match'] === version) {
    response.writeHead(304, headers).end();
    return;
  }
  const zipped = compressible.test(extension) && /\bgzip\b/.test(request.headers['accept-encoding'] ?? '');
  const content = zipped ? compress(file, version) : undefined;
  response.writeHead(200, {
    ...headers,
    ...(zipped && { 'content-encoding': 'gzip' }),
    'content-length': content?.length ?? size,
  });
  if (request.method === 'HEAD') response.end();
  else if (content) response.end(content);
  // Also when the reader goes away in the middle, or a new build takes the file: nothing stays open, nothing fails.
  else pipeline(fs.createReadStream(file), response, () => undefined);
};

/** Names with the hash of their content never change; everything else is asked for again. */
const isLasting = (file) => /[.-][0-9a-f]{16,}\.[^/]+$/.test(file);

export const serveWebBuild = (folder, request, response) => {
  const { pathname } = new URL(request.url, 'http://localhost');
  const isPage = !path.basename(pathname).includes('.');
  const file = fileBelow(folder, pathname) ?? (isPage ? fileBelow(folder, 'index.html') : undefined);
  if (file) {
    sendFile(request, response, file, isLasting(file) ? 'public, max-age=31536000, immutable' : 'no-cache');
    return;
  }
  response.writeHead(404, { 'content-type': 'text/plain; charset=utf-8' });
  response.end(isPage ? 'There is no browser build yet: "npm start" makes one.' : 'Not found');
};
