/*
 * Shows a signed-in visitor's standing in the rewards programme and keeps the data behind it
 * fresh. A change of user fetches the accumulators; when these change in the store, the current
 * mission is worked out from them and the coupons are fetched. Gaining focus fetches the coupons
 * once more and looks for a new level to celebrate.
 */
import { useEffect, useEffectEvent } from 'react';
import { StyleSheet, View } from 'react-native';

import { useHasFocus } from '@/components/screen/useHasFocus';
import { useNavigationEvents } from '@/components/screen/useNavigationEvents';
import { gaps, SIDE_MARGIN } from '@/constants/spacing';
import { VisitorBenefits } from '@/features/rewards/components/VisitorBenefits';
import { celebrateLevel } from '@/features/rewards/store/celebrateLevel';
import { fetchUserAccumulators, getUserCurrentMission } from '@/features/rewards/store/missionTasks';
import { userSession } from '@/features/userAuth/store/userSession';
import { DealsAndRewardsSelectors } from '@/store/dealsAndRewards/dealsAndRewardsSlice';
import { useAppDispatch, useAppSelector } from '@/store/hooks';
import { LoadingTypes } from '@/store/loading/loadingTypes';
import { UserSelectors } from '@/store/user/userSlice';

/**
 * Kept apart from UserBenefitsBanner so that its effects and focus listener exist only while
 * somebody is signed in; signing out unmounts them.
 */
const SignedInBenefits = () => {
  const dispatch = useAppDispatch();
  const hasFocus = useHasFocus();
  const user = useAppSelector(UserSelectors.user);
  const missions = useAppSelector(UserSelectors.accumulators);
  const level = useAppSelector(DealsAndRewardsSelectors.currentUserLevel);

  // Runs on mounting and whenever the store holds another user object, even if the email is the
  // same.
  useEffect(() => {
    void dispatch(fetchUserAccumulators(user?.email ?? '', LoadingTypes.FETCH_USER_ACCUMULATORS));
  }, [dispatch, user]);

  useEffect(() => {
    dispatch(getUserCurrentMission(missions));
    void dispatch(userSession.fetchUserCoupons());
  }, [dispatch, missions]);

  // Meanwhile the shop may have taken the coupon in use, or another phone may have used one.
  useNavigationEvents({ onFocus: () => void dispatch(userSession.fetchUserCoupons()) });

  // As an effect event it reads the level of the latest render without making it a dependency, so
  // a change of level alone does not start another look.
  const lookForNewLevel = useEffectEvent(() => void dispatch(celebrateLevel(level)));
  // Nothing is celebrated while another screen is in front; the return of focus runs the effect
  // again and makes up for it.
  useEffect(() => {
    if (hasFocus) lookForNewLevel();
  }, [hasFocus, missions]);

  return (
    <View style={styles.card}>
      <VisitorBenefits homepage />
    </View>
  );
};

/** How far the visitor has come in the rewards programme; nothing for a guest. */
export const UserBenefitsBanner = () => (useAppSelector(UserSelectors.isUserLogged) ? <SignedInBenefits /> : null);

const styles = StyleSheet.create({
  card: { marginTop: gaps.normal, marginHorizontal: SIDE_MARGIN, marginBottom: SIDE_MARGIN },
});
