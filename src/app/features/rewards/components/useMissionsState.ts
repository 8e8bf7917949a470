import { DealsAndRewardsSelectors } from '@/store/dealsAndRewards/dealsAndRewardsSlice';
import { useAppSelector } from '@/store/hooks';
import { LoadingSelectors } from '@/store/loading/loadingSlice';
import { LoadingTypes } from '@/store/loading/loadingTypes';
import { UserSelectors } from '@/store/user/userSlice';

/** Whether the visitor's missions are there. Everybody has one, if only one to begin: an empty list tells nothing yet. */
export const useMissionsState = (): 'known' | 'waiting' | 'failed' =>
  useAppSelector((state) => {
    if (UserSelectors.accumulators(state).length > 0) return 'known';
    const isLoading = LoadingSelectors.isLoading(state, LoadingTypes.FETCH_USER_ACCUMULATORS);
    return DealsAndRewardsSelectors.hasMissionFailure(state) && !isLoading ? 'failed' : 'waiting';
  });
