/**
 * Draws the pictures of the app into assets/images, assets/native-images and assets/app: `node assets/draw-pictures.mjs`,
 * or with names of pictures to draw only these.
 */
import fs from 'node:fs';
import { createRequire } from 'node:module';
import path from 'node:path';

import { Resvg } from '@resvg/resvg-js';

import { box, colour, draw, glyph, svg } from './drawing/art.mjs';
import { icons, ownIcons, tintedPictures } from './drawing/icons.mjs';
import { illustrations, nativePictures, widePictures } from './drawing/illustrations.mjs';
import { mark } from './drawing/mark.mjs';
import { pngOf } from './drawing/png.mjs';

const require = createRequire(import.meta.url);
/** Icons are shown up to 96 points large on screens with three pixels a point. */
const iconPixels = 288;

const symbol = (name, filled) =>
  [...(filled ? [] : [`${name}-outline-rounded`, `${name}-outline`]), `${name}-rounded`, name]
    .map((each) => glyph('material-symbols', each))
    .find(Boolean);

const drawIcon = (entry, pixels) => {
  const [, marks, name] = entry.match(/^([!^]*)(.+)$/);
  const picture = name.startsWith('own:')
    ? { body: ownIcons[name.slice('own:'.length)], width: 24, height: 24 }
    : symbol(name, marks.includes('!'));
  if (!picture?.body) {
    throw new Error(`No icon ${name}`);
  }
  const { body, width, height } = picture;
  const { x, y, width: shapeWidth, height: shapeHeight } = new Resvg(svg(width, height, body)).getBBox();
  if (marks.includes('^')) {
    const cropped = svg(shapeWidth * 10, shapeHeight * 10, body, `${x} ${y} ${shapeWidth} ${shapeHeight}`);
    return draw(cropped, Math.round((pixels * shapeWidth) / Math.max(shapeWidth, shapeHeight)));
  }
  // The set leaves a margin of a twelfth; the app's icons fill their box, unless a shape is larger.
  const reach = Math.max(
    ...[
      [x, shapeWidth, width],
      [y, shapeHeight, height],
    ].map(([from, size, all]) => Math.max(all / 2 - from, from + size - all / 2)),
  );
  const half = Math.max(width * (10 / 24), reach);
  return draw(
    svg(half * 2, half * 2, body, `${width / 2 - half} ${height / 2 - half} ${half * 2} ${half * 2}`),
    pixels,
  );
};

/** The image library that the framework's own tools bring along. */
const jpegOf = async (png) => {
  const Jimp = require('jimp-compact');
  const picture = await Jimp.read(png);
  return picture.background(0xffffffff).quality(88).getBufferAsync('image/jpeg');
};

const wanted = process.argv.slice(2);
const isWanted = (key) => wanted.length === 0 || wanted.includes(key);
const write = (folder, name, content) => fs.writeFileSync(path.join(import.meta.dirname, folder, name), content);

for (const [key, entry] of Object.entries({ ...icons, ...tintedPictures })) {
  if (isWanted(key) && !widePictures[key]) {
    write('images', `${key}.png`, pngOf(drawIcon(entry, iconPixels)));
  }
}
for (const [key, { width, height, pixels, content, jpeg }] of Object.entries({ ...illustrations, ...widePictures })) {
  if (isWanted(key)) {
    const drawing = draw(svg(width, height, content), pixels);
    write('images', `${key}.${jpeg ? 'jpg' : 'png'}`, jpeg ? await jpegOf(drawing.asPng()) : pngOf(drawing));
  }
}
for (const [name, { width, height, pixels, content }] of Object.entries(nativePictures)) {
  if (isWanted(name)) {
    write('native-images', `${name}.png`, pngOf(draw(svg(width, height, content), pixels)));
  }
}

/** What the phone shows of the app before it runs: the mark, in parts of the picture as wide as each place allows. */
const appPictures = {
  icon: { pixels: 1024, part: 0.66, ground: '#FCFCFC' },
  'icon-foreground': { pixels: 1024, part: 0.5 },
  splash: { pixels: 720, part: 0.8 },
};
for (const [name, { pixels, part, ground }] of Object.entries(appPictures)) {
  if (isWanted(name)) {
    const size = pixels * part;
    const body = mark((pixels - size) / 2, (pixels - size) / 2, size, colour.ink, '#2C8C9E');
    write(
      'app',
      `${name}.png`,
      pngOf(draw(svg(pixels, pixels, (ground ? box(0, 0, pixels, pixels, 0, ground) : '') + body), pixels)),
    );
  }
}
