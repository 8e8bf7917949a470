import { guardExclusiveContent } from '@/features/exclusiveContent/store/guardExclusiveContent';
import { trackEvent, TrackingEventActions, type TrackingEventCategory } from '@/navigation/analytics';
import { underLoading } from '@/notices/underLoading';
import type { APIResponse } from '@/services/apiResponse';
import type { StoreTask } from '@/store/appStore';

interface DetailsRoad<Details> {
  id: string | number;
  /** A guest is asked to register instead. */
  isExclusive?: boolean;
  fetchDetails: StoreTask<Promise<APIResponse<Details>>>;
  open: (details: Details) => unknown;
  /** The view is reported under this category and the id. */
  eventCategory: TrackingEventCategory;
  /** Without it nothing happens when the details cannot be had: the visitor stays where the thing was pressed. */
  onFailure?: (answer: APIResponse<Details>) => unknown;
}

/** The one road from a pressed card or row to its page: the details load under the overlay, then the page opens. */
export const openDetails =
  <Details>({ id, isExclusive, fetchDetails, open, eventCategory, onFailure }: DetailsRoad<Details>): StoreTask<void> =>
  (dispatch) => {
    const loadAndOpen = async () => {
      const answer = await dispatch(underLoading(fetchDetails));
      if (answer.isSuccessful && answer.data) {
        trackEvent({ eventCategory, eventAction: TrackingEventActions.VIEW, eventName: id });
        open(answer.data);
      } else {
        onFailure?.(answer);
      }
    };
    dispatch(guardExclusiveContent(isExclusive, loadAndOpen));
  };
