/*
 * Runs two kinds of request side by side: a newer start outdates checks of its own kind only, and
 * a new visitor outdates only checks that named an owner.
 */
import { latestOnly } from './latestOnly';

it('lets only the newest answer of a kind count, and only for the visitor who asked', () => {
  let visitor: string | undefined = 'maria';
  const startCoupons = latestOnly();
  const startStores = latestOnly();

  const first = startCoupons(() => visitor);
  const stores = startStores();
  const second = startCoupons(() => visitor);
  expect([first(), second(), stores()]).toEqual([false, true, true]);

  visitor = 'rui';
  expect([second(), stores()]).toEqual([false, true]);
});
