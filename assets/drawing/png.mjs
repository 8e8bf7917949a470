/*
 * Turns a rendered picture into a PNG whose pixels are one-byte palette places. Control starts in
 * pngOf, which counts the colours, takes or chooses a palette, gives each colour its nearest entry
 * and writes the chunks itself. With too many colours, or too great an error, it returns the
 * renderer's own PNG instead. A colour travels as [red, green, blue, alpha, count], its first
 * three values multiplied by alpha until the palette is written.
 */
import zlib from 'node:zlib';

/**
 * Writes drawn pictures as small PNG files: flat drawings need no more than 256 colours, which makes their files a
 * third as large. What would show bands stays as it was.
 */

const crcTable = Array.from({ length: 256 }, (_, index) => {
  let value = index;
  for (let bit = 0; bit < 8; bit += 1) {
    value = value & 1 ? 0xedb88320 ^ (value >>> 1) : value >>> 1;
  }
  return value;
});
const crc = (bytes) => {
  let value = 0xffffffff;
  for (const byte of bytes) {
    value = crcTable[(value ^ byte) & 255] ^ (value >>> 8);
  }
  // Bit operations give signed numbers; the shift makes the result unsigned, since writeUInt32BE
  // throws on a negative one.
  return (value ^ 0xffffffff) >>> 0;
};
/**
 * The 12 extra bytes are length, name and checksum, four each. The length counts the data alone,
 * while the checksum covers name and data.
 */
const chunk = (name, data) => {
  const block = Buffer.alloc(data.length + 12);
  block.writeUInt32BE(data.length, 0);
  block.write(name, 4, 'latin1');
  data.copy(block, 8);
  block.writeUInt32BE(crc(block.subarray(4, data.length + 8)), data.length + 8);
  return block;
};

/**
 * Weighted square of the difference: green off by 10 gives 300, blue off by 10 only 100.
 */
const distance = (first, second) => {
  const [red, green, blue, alpha] = [0, 1, 2, 3].map((at) => first[at] - second[at]);
  return red * red * 2 + green * green * 3 + blue * blue + alpha * alpha * 3;
};
const nearest = (colour, palette) => {
  let [best, least] = [0, Infinity];
  for (let index = 0; index < palette.length; index += 1) {
    const far = distance(colour, palette[index]);
    if (far < least) {
      [best, least] = [index, far];
    }
  }
  return [best, least];
};

/** The colours that stand for all: first the frequent ones that differ, then drawn to the middle of what they stand for. */
const choosePalette = (colours, size) => {
  const palette = [];
  // Each pass lowers the distance a newcomer must keep from the entries so far. Colours come most
  // frequent first, and one already chosen has distance 0, so even the last pass cannot take it
  // twice.
  for (const apart of [300, 60, 0]) {
    for (const colour of colours) {
      if (palette.length < size && (palette.length === 0 || nearest(colour, palette)[1] > apart)) {
        palette.push(colour.slice(0, 4));
      }
    }
  }
  for (let round = 0; round < 3; round += 1) {
    const sums = palette.map(() => [0, 0, 0, 0, 0]);
    for (const colour of colours) {
      const sum = sums[nearest(colour, palette)[0]];
      // Values are weighted by pixel count, and the fifth place sums the counts: 100 on three
      // pixels and 200 on one become 500 / 4 = 125.
      colour.forEach((value, at) => (sum[at] += at < 4 ? value * colour[4] : value));
    }
    sums.forEach((sum, index) => {
      if (sum[4]) {
        palette[index] = sum.slice(0, 4).map((value) => Math.round(value / sum[4]));
      }
    });
  }
  return palette;
};

/** The file of a rendered drawing. */
export const pngOf = (rendered) => {
  const { width, height, pixels } = rendered;
  const counts = new Map();
  for (let at = 0; at < pixels.length; at += 4) {
    const key = pixels.readUInt32BE(at);
    counts.set(key, (counts.get(key) ?? 0) + 1);
  }
  const colours = [...counts]
    .sort(([, first], [, second]) => second - first)
    .map(([key, count]) => [key >>> 24, (key >>> 16) & 255, (key >>> 8) & 255, key & 255, count]);
  if (colours.length > 12000) {
    return rendered.asPng();
  }
  // Up to 256 colours are their own palette, so every distance is 0 and the picture stays exact.
  const palette = colours.length <= 256 ? colours : choosePalette(colours, 256);
  const places = new Map();
  let wrong = 0;
  for (const colour of colours) {
    const [index, far] = nearest(colour, palette);
    // Without the unsigned shift a red of 128 or more would make the key negative, and the lookup
    // by readUInt32BE below would miss it.
    places.set(((colour[0] << 24) | (colour[1] << 16) | (colour[2] << 8) | colour[3]) >>> 0, index);
    wrong += far * colour[4];
  }
  // The mean error per pixel decides: green off by 1 everywhere gives 3 and passes, red off by 2
  // gives 8 and does not.
  if (wrong / (width * height) > 6) {
    return rendered.asPng();
  }
  // Every row begins with one byte for its filter, left at 0 for none; hence width + 1 here and
  // the + 1 below.
  const rows = Buffer.alloc((width + 1) * height);
  for (let y = 0, at = 0; y < height; y += 1) {
    for (let x = 0; x < width; x += 1, at += 4) {
      rows[y * (width + 1) + 1 + x] = places.get(pixels.readUInt32BE(at));
    }
  }
  const header = Buffer.alloc(13);
  header.writeUInt32BE(width, 0);
  header.writeUInt32BE(height, 4);
  // Eight bits per pixel, colour type 3 for a palette; the last three bytes stay 0.
  header.set([8, 3], 8);
  // PNG wants colours not multiplied by alpha: 64 at alpha 128 becomes 128. Alpha 0 would divide
  // by zero, so it gives black.
  const straight = palette.map(([red, green, blue, alpha]) =>
    [red, green, blue].map((value) => (alpha ? Math.min(255, Math.round((value * 255) / alpha)) : 0)),
  );
  return Buffer.concat([
    Buffer.from([137, 80, 78, 71, 13, 10, 26, 10]),
    chunk('IHDR', header),
    chunk('PLTE', Buffer.from(straight.flat())),
    ...(palette.some(([, , , alpha]) => alpha < 255)
      ? [chunk('tRNS', Buffer.from(palette.map(([, , , alpha]) => alpha)))]
      : []),
    chunk('IDAT', zlib.deflateSync(rows, { level: 9, memLevel: 9 })),
    chunk('IEND', Buffer.alloc(0)),
  ]);
};
