/*
 * Shows the reward with its end date when it belongs to the signed-in visitor, and leads to the
 * rewards tab on a press. When the given reward has no end date, an effect looks on the device and
 * puts a matching one into the store.
 */
import { useEffect } from 'react';

import { navigateRewardsTab } from '@/navigation/navigate';
import { isSameEmail } from '@/services/texts';
import type { StoreTask } from '@/store/appStore';
import type { ExpiringReward } from '@/store/dealsAndRewards/rewardRecords';
import { DealsAndRewardsActions, DealsAndRewardsSelectors } from '@/store/dealsAndRewards/dealsAndRewardsSlice';
import { useAppDispatch, useAppSelector } from '@/store/hooks';
import { LocalStorage } from '@/store/storage/LocalStorage';
import { UserSelectors } from '@/store/user/userSlice';

import { ExpiringRewardItem } from './ExpiringRewardItem';

interface ExpiringRewardBannerProps {
  expiringRewardDate: ExpiringReward;
}

/** Puts the reward that the device remembers back into the store, when it is this visitor's. */
const recallExpiringReward = (): StoreTask<Promise<void>> => async (dispatch, getState) => {
  const kept = await LocalStorage.getExpiringRewardDate();
  // Read after the wait for the storage, so a reward that reached the store meanwhile is seen and
  // not overwritten by the kept one.
  const isKnown = DealsAndRewardsSelectors.expiringReward(getState()).endDate !== '';
  if (!isKnown && kept && isSameEmail(kept.userEmail, UserSelectors.user(getState())?.email)) {
    dispatch(DealsAndRewardsActions.setExpiringReward(kept));
  }
};

/** Reminds a visitor of a reward that they have reached and not chosen yet. */
export const ExpiringRewardBanner = ({ expiringRewardDate }: ExpiringRewardBannerProps) => {
  const dispatch = useAppDispatch();
  const isSignedIn = useAppSelector(UserSelectors.isUserLogged);
  const email = useAppSelector((state) => UserSelectors.user(state)?.email);
  const isMissing = expiringRewardDate.endDate === '';

  // `email` is among the dependencies because the recall compares it: if the user's data arrives
  // later or another visitor signs in, the device is asked again.
  useEffect(() => {
    if (isMissing && isSignedIn) void dispatch(recallExpiringReward());
  }, [dispatch, email, isMissing, isSignedIn]);

  // The owner is checked here as well, so a reward left in the store by another account is not
  // shown.
  return isSignedIn && isSameEmail(expiringRewardDate.userEmail, email) ? (
    <ExpiringRewardItem date={expiringRewardDate.endDate} onPress={() => dispatch(navigateRewardsTab())} />
  ) : null;
};
