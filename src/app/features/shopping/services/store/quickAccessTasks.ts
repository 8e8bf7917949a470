import { navigateShoppingServicesList } from '@/navigation/navigate';
import { checkNetworkConnection } from '@/notices/checkNetworkConnection';
import { showGenericErrorDialog } from '@/notices/dialogs';
import { underLoading } from '@/notices/underLoading';
import type { APIResponse } from '@/services/apiResponse';
import type { RootState, StoreTask } from '@/store/appStore';
import { QUVAConfigType } from '@/store/config/configTypes';
import type { ShoppingService } from '@/store/shopping/shoppingRecords';
import { LocalStorage } from '@/store/storage/LocalStorage';

import { findServiceFeature } from '../findServiceFeature';
import { shoppingService } from '../shoppingService';

/**
 * The catalogue for the names and icons of the cards, or the device's own when there is none. It loads while the visitor
 * is elsewhere in the app, so it neither covers the app nor tells of a failure.
 */
export const loadQuickAccessServices = async (): Promise<APIResponse<ShoppingService[]>> => {
  const result = await shoppingService.fetchShoppingServices(false);
  if (result.isSuccessful && result.data) return result;
  const data = await LocalStorage.getShoppingServicesData();
  return { isSuccessful: data !== null, data: data ?? undefined };
};

/** Opens the list of all services at the first one, or tells the visitor why there is none. */
export const openShoppingServicesList = (): StoreTask<void> => (dispatch) => {
  const load = async () => {
    const { isSuccessful, data } = await dispatch(underLoading(() => shoppingService.fetchShoppingServices(false)));
    if (isSuccessful && data) {
      dispatch(
        navigateShoppingServicesList({
          data,
          selectedServiceId: data[0]?.id,
          selectedServiceTitle: data[0]?.title,
        }),
      );
    } else {
      dispatch(showGenericErrorDialog());
    }
  };
  dispatch(checkNetworkConnection(() => void load()));
};

const parkingSpot = [QUVAConfigType.PARKING_SPOT] as const;

/** The service that stands for the reserved parking spots. */
export const findParkingSpotService = (
  state: RootState,
  services: readonly ShoppingService[],
): ShoppingService | undefined => services.find(({ id }) => findServiceFeature(state, id, parkingSpot));
