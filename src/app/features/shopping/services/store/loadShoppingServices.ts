import { LocalStorage } from '@/store/storage/LocalStorage';

import { shoppingService } from '../shoppingService';

/** Fetches the whole catalogue and keeps it on the device, where the menu and the links look services up. */
export const loadShoppingServices = async () => {
  const result = await shoppingService.fetchShoppingServices(false);
  if (result.isSuccessful && result.data) void LocalStorage.storeShoppingServicesData(result.data);
  return result;
};
