import fs from 'node:fs';
import path from 'node:path';

import { playedCentre } from './playedCentre.mjs';
import { secretsAccess } from './secrets.mjs';
import { services } from './services/services.mjs';

const readFolder = (folder) =>
  fs
    .readdirSync(folder)
    .filter((name) => name.endsWith('.json'))
    .sort()
    .map((name) => {
      try {
        return [path.basename(name, '.json'), JSON.parse(fs.readFileSync(path.join(folder, name), 'utf8'))];
      } catch (error) {
        throw new Error(`${path.join(folder, name)}: ${error.message}`);
      }
    });

/** The entry of a back end: where its calls lie, and what else the app wants to know of it. */
const serviceEntry = (service, origin) => ({
  ...(service.addressInConfiguration && { base_url: `${origin}/services/${service.key}` }),
  timeout: 15000,
  ...service.entry,
  endpoints: service.endpoints,
});

/**
 * The configuration document: each file of the folder is the section of its name, each file of `translations`
 * a part of the texts. Read anew for each start of an app, so that a changed file needs no restart.
 */
export const readConfiguration = (folder, origin) => {
  const { general, ...sections } = Object.fromEntries(readFolder(folder));
  const texts = Object.assign({}, ...readFolder(path.join(folder, 'translations')).map(([, part]) => part));
  const document = {
    _general: {
      ...general,
      network: {
        pinning_domains: [],
        access_id: secretsAccess.id,
        access_key: `v1-${secretsAccess.key}`,
        access_name: secretsAccess.name,
      },
      services: Object.fromEntries(services.map((service) => [service.key, serviceEntry(service, origin)])),
    },
    ...sections,
    translations: texts,
  };
  // Pages of the centre itself lie on the address that was asked, and links open the app that asked.
  const text = JSON.stringify(document).replaceAll('{origin}', origin).replaceAll('{scheme}', playedCentre.scheme);
  return JSON.parse(text);
};
