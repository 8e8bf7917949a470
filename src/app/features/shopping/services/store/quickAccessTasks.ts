import { navigateShoppingServicesList } from '@/navigation/navigate';
import { checkNetworkConnection } from '@/notices/checkNetworkConnection';
import { showGenericErrorDialog } from '@/notices/dialogs';
import { underLoading } from '@/notices/underLoading';
import type { RootState, StoreTask } from '@/store/appStore';
import { QUVAConfigType } from '@/store/config/configTypes';
import type { ShoppingService } from '@/store/shopping/shoppingRecords';

import { findServiceFeature } from '../findServiceFeature';
import { shoppingService } from '../shoppingService';

/** Hands the catalogue over, or tells the visitor why there is none. */
export const loadQuickAccessServices =
  (goOn: (services: ShoppingService[]) => void): StoreTask<void> =>
  (dispatch) => {
    const load = async () => {
      const { isSuccessful, data } = await dispatch(underLoading(() => shoppingService.fetchShoppingServices(false)));
      if (isSuccessful && data) goOn(data);
      else dispatch(showGenericErrorDialog());
    };
    dispatch(checkNetworkConnection(() => void load()));
  };

/** Opens the list of all services at the first one. */
export const openShoppingServicesList = (): StoreTask<void> => (dispatch) =>
  dispatch(
    loadQuickAccessServices((services) =>
      dispatch(
        navigateShoppingServicesList({
          data: services,
          selectedServiceId: services[0]?.id,
          selectedServiceTitle: services[0]?.title,
        }),
      ),
    ),
  );

const parkingSpot = [QUVAConfigType.PARKING_SPOT] as const;

/** The service that stands for the reserved parking spots. */
export const findParkingSpotService = (
  state: RootState,
  services: readonly ShoppingService[],
): ShoppingService | undefined => services.find(({ id }) => findServiceFeature(state, id, parkingSpot));
