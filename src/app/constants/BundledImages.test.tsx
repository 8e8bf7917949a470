/*
 * Checks the table of native picture names against the files in the assets folder, by the naming
 * rule of the platform that the tests run for.
 */
import fs from 'node:fs';
import path from 'node:path';

import { BundledImages } from '@/constants/BundledImages';
import { IS_IOS } from '@/constants/platform';

it('names the resources as the native builds do, which copy them from one folder', () => {
  const files = fs.readdirSync(path.join(__dirname, '../../../assets/native-images'));
  const resources = files.map((file) => file.replace('.png', ''));
  // `ScanReceiptsBannerImage` splits into four capitalised words and becomes
  // `scan_receipts_banner_image`. Digits in a file name would be dropped by this pattern.
  const inThisBuild = IS_IOS
    ? resources
    : resources.map((name) =>
        name
          .match(/[A-Z][a-z]+/g)
          ?.join('_')
          .toLowerCase(),
      );

  expect(Object.values(BundledImages).sort()).toEqual(inThisBuild.sort());
  // A new picture needs this number raised as well as an entry in the table.
  expect(resources).toHaveLength(8);
});
