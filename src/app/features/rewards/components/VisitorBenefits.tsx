/*
 * Connects UserBenefitsCard to the store: it reads the user, the current mission and level and
 * both campaigns, and turns them into the strings and callbacks that the card takes. Without a
 * mission or level the values fall back to '0', which the card reads as not begun when there is
 * just one mission.
 */
import { startScanning, useRewardsCampaign } from '@/components/baseModals/useRewardsCampaign';
import { findAppCampaign } from '@/features/scanReceipts/store/campaigns';
import { navigateScanReceiptsHistory } from '@/navigation/navigate';
import { showDealAndRewardsBaseModal } from '@/notices/baseModals';
import { DealsAndRewardsSelectors } from '@/store/dealsAndRewards/dealsAndRewardsSlice';
import { useAppDispatch, useAppSelector } from '@/store/hooks';
import { UserSelectors } from '@/store/user/userSlice';

import { getUserAccumulatorProgessBar, getUserMissingBalance } from '../services/missionRules';
import { UserBenefitsCard } from './UserBenefitsCard';

interface VisitorBenefitsProps {
  homepage?: boolean;
}

/** The card of the signed-in visitor, with the newest mission whichever is looked at. */
export const VisitorBenefits = ({ homepage }: VisitorBenefitsProps) => {
  const dispatch = useAppDispatch();
  const user = useAppSelector(UserSelectors.user);
  // Progress bar and missing amount both come from this one mission, so they cannot disagree.
  const mission = useAppSelector(DealsAndRewardsSelectors.currentUserMission);
  const level = useAppSelector(DealsAndRewardsSelectors.currentUserLevel);
  // While there is no campaign a press on the scan bar does nothing.
  const scanned = useRewardsCampaign();
  // Needed for the receipt history alone; until it is found, that shortcut does nothing either.
  const campaignConfig = useAppSelector(findAppCampaign);

  return (
    <UserBenefitsCard
      barWidth={mission ? getUserAccumulatorProgessBar(mission) : '0'}
      homepage={homepage}
      level={String(level?.level ?? 0)}
      missing={mission ? getUserMissingBalance(mission) : '0'}
      navigateScan={() => scanned && dispatch(startScanning(scanned))}
      onInfoPress={() => dispatch(showDealAndRewardsBaseModal())}
      onReceiptsPress={() => campaignConfig && navigateScanReceiptsHistory({ campaignConfig })}
      user={user}
    />
  );
};
