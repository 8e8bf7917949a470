/*
 * Matches a request to one entry of a table by its method and path, and lets that entry answer
 * from the centre's data. An answer returns a body, a status with a body, or a function that
 * writes a file to the response. The push calls share the map of devices from createState, which
 * they expect in centre.outside.
 */
import { randomUUID } from 'node:crypto';

import { parameterName, secretsAccess } from './secrets.mjs';
import { venueCall } from './services/indoorMap.mjs';
import { fileBelow, sendFile } from './webBuild.mjs';

/** The outside services that a phone reaches through its vendors' kits, in the demo centre's plain form. */

const notFound = { status: 404, body: { error: 'Not found' } };

const calls = [
  {
    service: 'remote_configuration',
    endpoint: 'fetch',
    at: 'GET remote-configuration',
    // The segments are outside, remote-configuration and the name, so the name is the third.
    answer: (centre, { segments: [, , name], origin }) => {
      if (name === parameterName) return { body: { value: JSON.stringify(centre.configuration(origin)) } };
      console.warn(
        `An app asks for the configuration "${name}", but here is that of "${parameterName}". Start with the CENTRE that the app was built with.`,
      );
      return notFound;
    },
  },
  {
    service: 'secrets',
    endpoint: 'read',
    at: 'GET secrets',
    answer: (centre, { segments: [, , name], headers, origin }) => {
      const { id, key } = secretsAccess;
      if (headers['x-access-id'] !== id || headers['x-access-key'] !== key) {
        return { status: 403, body: { error: 'The key does not open this secret.' } };
      }
      return name === secretsAccess.name ? { body: { value: JSON.stringify(centre.secrets(origin)) } } : notFound;
    },
  },
  {
    service: 'storage',
    endpoint: 'address',
    at: 'GET storage/address',
    // Gives no file, just the address under which the files call below serves it. Each part of the
    // path is encoded by itself, so the slashes between them stay.
    answer: (centre, { query, origin }) =>
      query.path && fileBelow(centre.storage, query.path)
        ? {
            body: { url: `${origin}/outside/storage/files/${query.path.split('/').map(encodeURIComponent).join('/')}` },
          }
        : notFound,
  },
  {
    service: 'storage',
    endpoint: 'files',
    at: 'GET storage/files',
    answer: (centre, { incoming, segments }) => {
      // The first three segments are outside, storage and files; the rest is the path.
      const file = fileBelow(centre.storage, segments.slice(3).map(encodeURIComponent).join('/'));
      return file ? { file: (response) => sendFile(incoming, response, file, 'public, max-age=3600') } : notFound;
    },
  },
  {
    service: 'push',
    endpoint: 'devices',
    at: 'POST push/devices',
    answer: (centre) => {
      const id = randomUUID();
      centre.outside.devices.set(id, { tags: {} });
      return { body: { id } };
    },
  },
  {
    service: 'push',
    endpoint: 'tags',
    at: 'POST push/tags',
    answer: (centre, { body }) => {
      // A missing body or unknown id finds no device; nothing is stored and the reply stays the
      // same.
      const device = centre.outside.devices.get(body?.device_id);
      if (device) device.tags[body.key] = body.value;
      return { body: {} };
    },
  },
  {
    service: 'push',
    endpoint: 'login',
    at: 'POST push/login',
    answer: (centre, { body }) => {
      const device = centre.outside.devices.get(body?.device_id);
      if (device) device.externalId = body.external_id;
      return { body: {} };
    },
  },
  venueCall,
  { service: 'analytics', endpoint: 'events', at: 'POST analytics', answer: () => ({ body: {} }) },
];

export const outside = {
  calls,
  createState: () => ({ devices: new Map() }),
  find: ({ method, segments }) => {
    // The slash at the end makes whole segments match: storage/address takes storage/address/ but
    // not storage/addresses/. HEAD finds the entry of GET.
    const place = `${method === 'HEAD' ? 'GET' : method} ${segments.slice(1).join('/')}/`;
    return calls.find(({ at }) => place.startsWith(`${at}/`)) ?? { service: 'outside', answer: () => notFound };
  },
};
