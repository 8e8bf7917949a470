/*
 * Opens a WordPress deal from its id alone, by giving the shared openDetails the fetch, the screen
 * to open and the category under which it is tracked.
 */
import { openDetails } from '@/features/content/store/openDetails';
import { TrackingEventCategories } from '@/navigation/analytics';
import { navigationHelpers } from '@/navigation/navigationHelpers';

import { dealsService } from '../services/dealsService';

export const wordPressDealActions = {
  navigateWordPressDealDetails: (id: string) =>
    openDetails({
      id,
      fetchDetails: () => dealsService.fetchWordPressDealDetails(id),
      open: (data) => navigationHelpers.navigateWordPressDealDetails({ data }),
      eventCategory: TrackingEventCategories.WORDPRESS_DEALS,
    }),
};
