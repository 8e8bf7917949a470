import fs from 'node:fs';
import path from 'node:path';
import { fileURLToPath } from 'node:url';

const root = path.dirname(path.dirname(fileURLToPath(import.meta.url)));
const file = `centres/${process.env.CENTRE ?? 'demo'}.json`;
const centre = JSON.parse(fs.readFileSync(path.join(root, file), 'utf8'));

if (!centre.demoConfiguration) {
  throw new Error(`${file}: "demoConfiguration" must name the folder with the configuration to serve.`);
}

/**
 * Whose app is played for: the key under which it asks for its configuration, the folder that this one lies in, and how
 * links into the app begin.
 */
export const playedCentre = {
  key: centre.remoteConfigurationKey,
  configuration: path.resolve(root, centre.demoConfiguration),
  scheme: centre.scheme,
};
