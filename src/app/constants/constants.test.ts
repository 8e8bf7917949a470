/*
 * Guards the constant tables against slips that the type checker lets through: wrong counts, a
 * changed order, missing files and unsuitable animations. Part of it reads the assets folder and
 * the source text of `Images.ts` from disk. The counts are fixed, so whoever adds a colour,
 * country, picture or animation has to change the number here too.
 */
import fs from 'node:fs';
import path from 'node:path';

import { Animations } from '@/constants/Animations';
import { Colors, hexToRgbA } from '@/constants/Colors';
import { Countries } from '@/constants/Countries';
import { Images } from '@/constants/Images';

const assets = path.join(__dirname, '../../../assets');

describe('colours', () => {
  // The last row has digits in mixed case: `fe`, `dA` and `13` are 254, 218 and 19.
  test.each([
    [Colors.white1, 0.7, 'rgba(255, 255, 255, 0.7)'],
    [Colors.transparent, 0.8, 'rgba(0, 0, 0, 0.8)'],
    ['#fedA13', 1, 'rgba(254, 218, 19, 1)'],
  ])('%s with opacity %s', (color, opacity, expected) => {
    expect(hexToRgbA(color, opacity)).toBe(expected);
  });

  it('has every colour, the ones with odd values too', () => {
    expect(Object.keys(Colors)).toHaveLength(169);
    // A name does not vouch for its value: `tundora_40Pct` ends in the alpha `4D`, which is 77 of
    // 255, about 30%. The values are pinned as they are.
    expect(Colors).toMatchObject({ balticSea_100Pct: '#1D1C2180', tundora_40Pct: '#4343434D', gray100: '#171717' });
  });
});

describe('countries', () => {
  // Takes the first match, so for a prefix that several countries share the order of the table
  // decides.
  const first = (field: 'phone_prefix' | 'code', value: string) =>
    Countries.find((country) => country[field] === value)?.name;

  it('stand in an order that decides which one a shared prefix finds', () => {
    expect(Countries).toHaveLength(235);
    expect(['+1', '+7', '+44', '+351', '+590'].map((prefix) => first('phone_prefix', prefix))).toEqual([
      'Canada',
      'Kazakhstan',
      'Guernsey',
      'Portugal',
      'Guadeloupe',
    ]);
    // NFD parts a letter from its accent and the accents are then removed, so a name such as Åland
    // sorts as Aland.
    const plain = Countries.map(({ name }) => name.normalize('NFD').replace(/\p{M}/gu, ''));
    expect(plain).toEqual([...plain].sort((one, other) => one.localeCompare(other, 'en')));
  });

  it('have a code of their own and its flag', () => {
    expect(new Set(Countries.map(({ code }) => code)).size).toBe(235);
    expect(Countries.find(({ code }) => code === 'PT')).toEqual({
      name: 'Portugal',
      phone_prefix: '+351',
      code: 'PT',
      emoji: '🇵🇹',
    });
  });
});

describe('pictures and animations', () => {
  const folder = path.join(assets, 'images');
  const files = fs.readdirSync(folder).filter((file) => !file.endsWith('.md'));

  it('give every key a picture and every picture a key', () => {
    const table = fs.readFileSync(path.join(__dirname, 'Images.ts'), 'utf8');
    // Reads the file names out of the source text, since the imported table no longer shows them
    // reliably.
    const named = [...table.matchAll(/images\/([\w.]+)'/g)].map(([, file]) => file);
    expect(Object.keys(Images)).toHaveLength(359);
    // Keys may share a picture, hence the set: 359 keys stand for 356 files.
    expect([...new Set(named)].sort()).toEqual(files.sort());
    expect(files).toHaveLength(356);
  });

  it('are of the kind that their names say', () => {
    // The first four bytes of each kind in hex. A JPEG whose fourth byte differs, as with an Exif
    // header, counts as wrong.
    const kinds = { png: '89504e47', jpg: 'ffd8ffe0' };
    const wrong = files.filter((file) => {
      const kind = fs.readFileSync(path.join(folder, file)).subarray(0, 4).toString('hex');
      // An extension other than these two finds no entry, so such a file is reported too.
      return kind !== kinds[file.split('.')[1] as keyof typeof kinds];
    });
    expect(wrong).toEqual([]);
  });

  it('loop: an animation has layers that last to its end', () => {
    const documents = Object.values(Animations) as unknown as { op: number; layers: { op: number }[] }[];
    expect(documents).toHaveLength(7);
    for (const { op, layers } of documents) {
      // `every` is true for an empty list, so an animation without layers has to be caught first.
      expect(layers.length).toBeGreaterThan(0);
      expect(layers.every((layer) => layer.op === op)).toBe(true);
    }
  });
});
