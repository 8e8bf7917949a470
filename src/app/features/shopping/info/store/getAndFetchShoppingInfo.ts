/*
 * Loads the centre's information from the device and then from the site, and passes both through
 * one helper into the store.
 */
import { reportFailure } from '@/platform/reportFailure';
import type { APIResponse } from '@/services/apiResponse';
import type { StoreTask } from '@/store/appStore';
import type { ShoppingInfo } from '@/store/shopping/shoppingRecords';
import { ShoppingActions } from '@/store/shopping/shoppingSlice';
import { LocalStorage } from '@/store/storage/LocalStorage';

import { shoppingService } from '../../services/shoppingService';
import { updateShoppingStatus } from './updateShoppingStatus';

/**
 * The order matters: updateShoppingStatus reads the record back from the store.
 */
const show =
  (info: ShoppingInfo): StoreTask =>
  (dispatch) => {
    dispatch(ShoppingActions.setInfo(info));
    dispatch(updateShoppingStatus());
  };

/** Shows what the device remembers of the centre's information, then what the site says now. Either is a success. */
export const getAndFetchShoppingInfo = (): StoreTask<Promise<APIResponse>> => async (dispatch) => {
  try {
    const storedInfo = await LocalStorage.getShoppingInfo();
    if (storedInfo) dispatch(show(storedInfo));

    const { isSuccessful, data: info } = await shoppingService.fetchShoppingInfo();
    if (!isSuccessful || !info) return { isSuccessful: storedInfo !== null };
    dispatch(show(info));
    // Not awaited, and a failed write is ignored, since the record is already shown.
    LocalStorage.storeShoppingInfo(info).catch(() => undefined);
    return { isSuccessful: true };
  } catch (error) {
    // An error counts as a failure even when the stored copy is on the screen by then.
    reportFailure('Loading the information of the centre', error);
    return { isSuccessful: false };
  }
};
