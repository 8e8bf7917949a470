/**
 * Puts the font files of the app into assets/fonts: `node assets/make-fonts.mjs`.
 *
 * File names are face names, by which Android finds them. Lato comes in its second version, whose packages carry only
 * the web's form of the files: each table is unpacked into a plain font file, nothing else changes.
 *
 * assets/fonts/web holds what the browser build loads: the same faces cut down to the letters of western Europe.
 * assets/fonts/android holds the Lato of the Android build, with all its letters. iOS takes the files as they are.
 */
import fs from 'node:fs';
import { createRequire } from 'node:module';
import path from 'node:path';
import zlib from 'node:zlib';

import subsetFont from 'subset-font';

const require = createRequire(import.meta.url);
const folder = path.join(import.meta.dirname, 'fonts');

const latoFaces = {
  'Lato-LightItalic': 'lato-light-italic',
  'Lato-Light': 'lato-light',
  'Lato-Regular': 'lato-normal',
  'Lato-Medium': 'lato-medium',
  'Lato-Semibold': 'lato-semibold',
  'Lato-Bold': 'lato-bold',
  'Lato-Black': 'lato-black',
};

const otherFaces = {
  'Oswald-ExtraLight': 'oswald/200ExtraLight/Oswald_200ExtraLight',
  'Oswald-Light': 'oswald/300Light/Oswald_300Light',
  'Oswald-Regular': 'oswald/400Regular/Oswald_400Regular',
  'Oswald-Medium': 'oswald/500Medium/Oswald_500Medium',
  'Oswald-Bold': 'oswald/700Bold/Oswald_700Bold',
  'Montserrat-Regular': 'montserrat/400Regular/Montserrat_400Regular',
  'Montserrat-Medium': 'montserrat/500Medium/Montserrat_500Medium',
  'Montserrat-SemiBold': 'montserrat/600SemiBold/Montserrat_600SemiBold',
  'Montserrat-Bold': 'montserrat/700Bold/Montserrat_700Bold',
};

/** WOFF 1 keeps the tables of a font file as they are, each packed for itself. */
const unpackWoff = (woff) => {
  const count = woff.readUInt16BE(12);
  const tables = Array.from({ length: count }, (_, index) => {
    const at = 44 + 20 * index;
    const [offset, packedLength, length] = [4, 8, 12].map((field) => woff.readUInt32BE(at + field));
    const packed = woff.subarray(offset, offset + packedLength);
    return {
      tag: woff.subarray(at, at + 4),
      checksum: woff.subarray(at + 16, at + 20),
      length,
      data: packedLength < length ? zlib.inflateSync(packed) : packed,
    };
  });

  const largestPower = 2 ** Math.floor(Math.log2(count));
  const header = Buffer.alloc(12 + 16 * count);
  woff.copy(header, 0, 4, 8);
  header.writeUInt16BE(count, 4);
  header.writeUInt16BE(largestPower * 16, 6);
  header.writeUInt16BE(Math.log2(largestPower), 8);
  header.writeUInt16BE((count - largestPower) * 16, 10);

  let offset = header.length;
  const parts = [header];
  tables.forEach(({ tag, checksum, length, data }, index) => {
    const at = 12 + 16 * index;
    tag.copy(header, at);
    checksum.copy(header, at + 4);
    header.writeUInt32BE(offset, at + 8);
    header.writeUInt32BE(length, at + 12);
    const padding = Buffer.alloc((4 - (length % 4)) % 4);
    parts.push(data, padding);
    offset += length + padding.length;
  });
  return Buffer.concat(parts);
};

const lettersIn = (...ranges) =>
  ranges.flatMap(([first, last]) =>
    Array.from({ length: last - first + 1 }, (_, at) => String.fromCodePoint(first + at)),
  );
const westernLetters = lettersIn([0x20, 0x7e], [0xa0, 0xff], [0x2010, 0x2027], [0x2030, 0x203a]).concat([
  ...'ŒœŠšŽžŸ€™−',
]);
const allLetters = lettersIn([0x20, 0x52f], [0x1e00, 0x1fff], [0x2000, 0x22ff], [0xfb00, 0xfb06]);

/** Changes a table of a font file in place. */
const changeTable = (font, tag, change) => {
  const count = font.readUInt16BE(4);
  const entry = Array.from({ length: count }, (_, index) => 12 + 16 * index).find(
    (at) => font.toString('latin1', at, at + 4) === tag,
  );
  const [start, length] = [font.readUInt32BE(entry + 8), font.readUInt32BE(entry + 12)];
  change(font.subarray(start, start + length));
  let checksum = 0;
  for (let at = start; at < start + length; at += 4) {
    checksum = (checksum + (at + 4 <= font.length ? font.readUInt32BE(at) : 0)) >>> 0;
  }
  font.writeUInt32BE(checksum, entry + 4);
};

/** Lato's licence reserves its name for the whole font: a cut one is called "Text" wherever a name is shown. */
const giveOwnName = (names) => {
  const texts = names.readUInt16BE(4);
  const shownNames = [1, 3, 4, 6, 16];
  for (let record = 6; record < 6 + 12 * names.readUInt16BE(2); record += 12) {
    if (shownNames.includes(names.readUInt16BE(record + 6))) {
      const text = names.subarray(texts + names.readUInt16BE(record + 10)).subarray(0, names.readUInt16BE(record + 8));
      for (const [from, to] of [
        ['Lato', 'Text'],
        ['\0L\0a\0t\0o', '\0T\0e\0x\0t'],
      ]) {
        for (let at = text.indexOf(from, 0, 'latin1'); at >= 0; at = text.indexOf(from, at, 'latin1')) {
          text.write(to, at, 'latin1');
        }
      }
    }
  }
};

/** Lato comes with two heights. iOS takes the right one; elsewhere texts would stand too high in their lines. */
const centreInLine = (metrics) => metrics.writeUInt16BE(metrics.readUInt16BE(62) & ~(1 << 7), 62);

const cut = async (face, letters, target) => {
  const font = Buffer.from(
    await subsetFont(fs.readFileSync(path.join(folder, `${face}.ttf`)), letters.join(''), {
      targetFormat: 'sfnt',
      noHinting: true,
      keepFeatures: ['kern', 'mark', 'ccmp'],
    }),
  );
  if (face in latoFaces) {
    changeTable(font, 'name', giveOwnName);
    changeTable(font, 'OS/2', centreInLine);
  }
  fs.mkdirSync(path.join(folder, target), { recursive: true });
  fs.writeFileSync(path.join(folder, target, `${face}.ttf`), font);
};

for (const [face, source] of Object.entries(latoFaces)) {
  const woff = fs.readFileSync(require.resolve(`lato-font/fonts/${source}/${source}.woff`));
  fs.writeFileSync(path.join(folder, `${face}.ttf`), unpackWoff(woff));
  await cut(face, allLetters, 'android');
}
for (const [face, source] of Object.entries(otherFaces)) {
  fs.copyFileSync(require.resolve(`@expo-google-fonts/${source}.ttf`), path.join(folder, `${face}.ttf`));
}
for (const face of Object.keys({ ...latoFaces, ...otherFaces })) {
  await cut(face, westernLetters, 'web');
}
