/*
 * Checks through the app's store and storage that a parked car's place is dropped after a day.
 */
import { appStore } from '@/store/appStore';
import { LocalStorage } from '@/store/storage/LocalStorage';
import type { ParkingQRCode } from '@/store/storeCarLocation/carLocationRecords';
import { forgetOldCarLocation } from './useExpiryChecks';

const hoursAgo = (hours: number) => new Date(Date.now() - hours * 3600000).toISOString();

it.each([
  [23, true],
  [25, false],
])('keeps the place of a car saved %d hours ago: %s', async (hours, isKept) => {
  await LocalStorage.storeCarLocation({ floor: '-1', date: hoursAgo(hours) } as ParkingQRCode, new Date(), '');
  await appStore.dispatch(forgetOldCarLocation());
  // Reads the storage, not the state: clearing has to reach the saved record too.
  expect((await LocalStorage.getCarLocation()) !== null).toBe(isKept);
});
