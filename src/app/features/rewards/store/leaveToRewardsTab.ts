import { navigateMain, navigateRewardsTab } from '@/navigation/navigate';
import type { StoreTask } from '@/store/appStore';
import { ConfigSelectors } from '@/store/config/configSlice';

/** The way out of the screens that belong to the rewards tab; a centre without that tab still lets its visitors out. */
export const leaveToRewardsTab = (): StoreTask<void> => (dispatch, getState) => {
  const hasTab = ConfigSelectors.mainTabs(getState()).some(
    ({ content }) => content && !Array.isArray(content) && content.type === 'user_rewards',
  );
  if (hasTab) dispatch(navigateRewardsTab());
  else navigateMain();
};
