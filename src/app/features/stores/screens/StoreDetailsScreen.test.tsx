/*
 * Opens the page of one store and then, with that page still mounted, the page of another, and
 * checks that the second replaces the first.
 */
import { act, screen } from '@testing-library/react-native';

import { openScreen } from '~/src/testing/openScreen';
import { configureStoreBackEnds } from '~/src/testing/storeBackEnds';
import { wire } from '~/src/testing/wire';
import { appStore } from '@/store/appStore';

import { navigateStoreDetails } from '../store/navigateStoreDetails';
import StoreDetailsScreen from './StoreDetailsScreen';

// The page waits for no map.
jest.mock('@mappedin/react-native-sdk', () => ({ getVenue: () => new Promise(() => {}) }));

const open = (id: number) => appStore.dispatch(navigateStoreDetails({ id }));

it('shows the store that is asked for while the page of another one is open', async () => {
  configureStoreBackEnds();
  // Builds the name from the id that was asked for, so "Store 2" can only appear if the page
  // really sent a request for store 2.
  wire.on('POST', '/store', ({ body }) => {
    const { storeId } = body as { storeId: string };
    return {
      body: [{ objectId: storeId, objectName: `Store ${storeId}`, scheduleList: [{ scheduleTypeList: [{}] }] }],
    };
  });

  await openScreen({ StoreDetails: StoreDetailsScreen }, () => open(1));
  expect(await screen.findByText('Store 1')).toBeTruthy();
  await act(async () => open(2));
  expect(await screen.findByText('Store 2')).toBeTruthy();
  // The second name alone would not prove that nothing of the first store was left on the page.
  expect(screen.queryByText('Store 1')).toBeNull();
});
