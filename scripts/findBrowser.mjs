import fs from 'node:fs';
import path from 'node:path';

export const findOnPath = (name) => {
  const folders = (process.env.PATH ?? '').split(path.delimiter);
  return folders.map((folder) => path.join(folder, name)).find((file) => fs.existsSync(file));
};

/** The Chromium that is installed, for the journeys; nothing where there is none. */
export const findBrowser = () =>
  process.env.CHROMIUM ||
  ['chromium', 'chromium-browser', 'google-chrome', 'google-chrome-stable'].map(findOnPath).find(Boolean);
