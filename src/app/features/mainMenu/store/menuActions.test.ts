/*
 * Tests openMyAccount and openMenuItem against the real appStore, with `navigate` of the
 * navigation service replaced by a spy that records what would have been opened. The hook here
 * clears just the spy between tests; configuration put into the store stays until another dispatch
 * replaces it, so the order of the steps matters.
 */
import { waitFor } from '@testing-library/react-native';

import { setFeatureTaskLoaders } from '@/navigation/featureTasks';
import { navigationService } from '@/navigation/navigationService';
import type { MessageDialogProps } from '@/notices/dialogProps';
import { appStore } from '@/store/appStore';
import { ConfigActions } from '@/store/config/configSlice';
import type { RemoteConfiguration } from '@/store/config/remoteConfiguration';
import { DialogSelectors } from '@/store/dialog/dialogSlice';
import type { ShoppingService } from '@/store/shopping/shoppingRecords';
import type { VisitorLicensePlate } from '@/store/smartParking/parkingRecords';
import { SmartParkingActions } from '@/store/smartParking/smartParkingSlice';
import { LocalStorage } from '@/store/storage/LocalStorage';

import { openMenuItem } from './openMenuItem';
import { openMyAccount } from './openMyAccount';

/**
 * Does nothing when called, as the tests render no navigator that could take the call.
 */
const navigate = jest.spyOn(navigationService, 'navigate').mockImplementation(() => undefined);
/**
 * The double cast lets a partial object pass as a whole configuration. With no argument,
 * `footfall` is undefined: a centre that offers neither parking nor the card.
 */
const configure = (footfall?: object) =>
  appStore.dispatch(ConfigActions.setFirebaseConfig({ footfall } as unknown as RemoteConfiguration));

// mockClear forgets the calls but keeps the empty implementation.
beforeEach(() => navigate.mockClear());

test('the account offers what the centre has and what the visitor has registered', () => {
  // Reads the route params of the latest call, because one test opens the account several times
  // without clearing the spy.
  const offered = () => {
    appStore.dispatch(openMyAccount());
    const { subItems } = navigate.mock.lastCall?.[1] as { subItems: { type: string }[] };
    return subItems.map(({ type }) => type);
  };
  configure();
  expect(offered()).toEqual(['edit_profile', 'consents']);

  // Parking is on, but an empty list of plates does not count as registered, so just the card
  // entry joins.
  configure({ show_smart_parking: true, show_rovanta_feature: true });
  appStore.dispatch(SmartParkingActions.setLicensePlates([]));
  expect(offered()).toEqual(['edit_profile', 'associate_rovanta_card', 'consents']);

  appStore.dispatch(SmartParkingActions.setLicensePlates([{ uuid: '1' } as VisitorLicensePlate]));
  expect(offered()).toEqual(['edit_profile', 'associate_rovanta_card', 'payment_methods', 'billing_data', 'consents']);
});

test('the services of the cache, each in its part of the list', async () => {
  const term = { slug: 'x' };
  // Service 1 passes the check of category and visibility, 2 fails on `isVisible`, and 3 and 4
  // each have one other category.
  const [bookable, hidden, info, highlighted] = [
    { id: 1, bookingCategory: term, isVisible: true },
    { id: 2, bookingCategory: term, isVisible: false },
    { id: 3, infoCategory: term },
    { id: 4, highlightedCategory: term },
  ] as unknown as ShoppingService[];

  await LocalStorage.storeShoppingServicesData([bookable, hidden, info, highlighted]);
  await appStore.dispatch(openMenuItem({ name: '', type: 'services' }));
  expect(navigate).toHaveBeenCalledWith(
    'ShoppingServicesShortList',
    expect.objectContaining({
      data: [bookable],
      otherServicesData: [info],
      highlightedData: highlighted,
      personalShopperData: [],
    }),
  );
});

test('services that could not be loaded are said to be so, and asked for again', async () => {
  // Nothing in the cache makes openServices go on to the fetch task.
  await LocalStorage.storeShoppingServicesData(null as never);
  const service = { id: 1, infoCategory: { slug: 'x' } } as unknown as ShoppingService;
  // The first call fails and later ones succeed, so the retry gets through.
  const fetchShoppingServices = jest
    .fn()
    .mockResolvedValueOnce({ isSuccessful: false })
    .mockResolvedValue({ isSuccessful: true, data: [service] });
  setFeatureTaskLoaders({ fetchShoppingServices: async () => () => fetchShoppingServices });
  const translations = { general_not_loaded_title_label: 'Not loaded', no_internet_placeholder_button: 'Try again' };
  appStore.dispatch(ConfigActions.setFirebaseConfig({ translations } as unknown as RemoteConfiguration));

  await appStore.dispatch(openMenuItem({ name: '', type: 'services' }));
  expect(navigate).not.toHaveBeenCalled();
  const dialog = DialogSelectors.dialogProps(appStore.getState()) as MessageDialogProps;
  expect(dialog).toMatchObject({ title: 'Not loaded', actionButtonLabel: 'Try again' });

  dialog.onActionButtonPress?.();
  // The press handler returns before the second load is done, hence the wait.
  await waitFor(() => expect(navigate).toHaveBeenCalled());
  expect(navigate.mock.lastCall?.[1]).toMatchObject({ otherServicesData: [service] });
  expect(DialogSelectors.isShowingDialog(appStore.getState())).toBe(false);
});

// Products needs both a `shopping` value and a URL, and rewards needs `subitems`. "constructor" is
// a name that plain objects inherit, which must not pass for a menu type.
test.each([
  { type: 'products' },
  { type: 'products', shopping: 'x' },
  { type: 'rewards' },
  { type: 'booking' },
  { type: 'constructor' },
])('%j leads nowhere', (item) => {
  appStore.dispatch(openMenuItem({ name: '', ...item }));
  expect(navigate).not.toHaveBeenCalled();
});
