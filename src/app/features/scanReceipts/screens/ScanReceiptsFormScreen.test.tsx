/*
 * Checks when the form lets go of its pictures. File deletion is replaced by a list of addresses,
 * and the test shows one picture in the cache directory, then one outside it, and then leaves.
 */
import { act } from '@testing-library/react-native';

import { openScreen } from '~/src/testing/openScreen';
import { navigateMain, navigateScanReceiptsFormFromCamera } from '@/navigation/navigate';

import ScanReceiptsFormScreen from './ScanReceiptsFormScreen';

jest.mock('react-native-pdf', () => ({ __esModule: true, default: () => null }));
/**
 * Filled by the mocked delete, so its entries are the files that would be gone, in order.
 */
const mockDeleted: string[] = [];
jest.mock('expo-file-system', () => ({
  Paths: { cache: { uri: 'file:///caches/' } },
  // A regular function, as an arrow function can't be called with `new`. The object it returns
  // becomes the result of that call.
  File: function File(uri: string) {
    return { delete: () => mockDeleted.push(uri) };
  },
}));

it('keeps the receipt while it is shown; then the app’s copy goes, but never the file that the visitor chose', async () => {
  // One campaign object and one filled form serve both pictures, so the second replaces the first
  // within the same form instead of starting a new one.
  const campaignConfig = { id: 'a', campaign_id: 'a' };
  const filledForm = { fields: { email: 'a@b.pt', name: '', phone: '', vat: '' }, consents: [] };
  const show = (pictureUri: string) =>
    act(async () => navigateScanReceiptsFormFromCamera({ campaignConfig, filledForm, pictureUri }));
  await openScreen({ ScanReceiptsForm: ScanReceiptsFormScreen }, () => undefined);

  await show('file:///caches/receipt.jpg');
  expect(mockDeleted).toEqual([]);
  // Replacing the picture releases the first; leaving releases the second, which is not deleted as
  // it lies outside the cache.
  await show('file:///documents/receipt.pdf');
  await act(async () => navigateMain());
  expect(mockDeleted).toEqual(['file:///caches/receipt.jpg']);
});
