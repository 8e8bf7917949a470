/*
 * Records the view of a store, under a category of its own when the store can be booked, and then
 * opens its details.
 */
import { TrackingEventActions, TrackingEventCategories, trackEvent } from '@/navigation/analytics';
import { navigationHelpers } from '@/navigation/navigationHelpers';
import type { StoreTask } from '@/store/appStore';
import type { Store } from '@/store/data/storeRecords';

export const navigateStoreDetails =
  ({ id, withBooking }: Pick<Store, 'id' | 'withBooking'>): StoreTask<void> =>
  () => {
    trackEvent({
      eventCategory: withBooking ? TrackingEventCategories.STORES_WITH_BOOKING : TrackingEventCategories.STORES,
      eventAction: TrackingEventActions.VIEW,
      eventName: id,
    });
    // The id of a store may be a number; the route gets it as text.
    navigationHelpers.navigateStoreDetails({ id: String(id) });
  };
