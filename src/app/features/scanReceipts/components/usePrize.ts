/*
 * Builds the level and limit texts of a prize and compares the visitor's balance with the limit
 * that the visitor's own accumulator holds for that level.
 */
import { fillPlaceholders } from '@/services/texts';
import { useText } from '@/services/useText';
import { ConfigSelectors } from '@/store/config/configSlice';
import type { AccumulatorLevel } from '@/store/dealsAndRewards/rewardRecords';
import { useAppSelector } from '@/store/hooks';

import { convertScanReceiptsUserAccumulatorsCardListValue } from '../services/accumulatorAmount';
import { findCampaignAccumulator } from '../store/campaigns';

/** What a prize's card says, and whether the visitor has reached it: without a balance to tell, every prize counts. */
export const usePrize = ({ level, limit }: AccumulatorLevel, campaignId?: string) => {
  const text = useText();
  // Without the first check, a missing campaignId would match a campaign whose id is missing too.
  const campaign = useAppSelector(ConfigSelectors.scanReceiptsConfig)?.campaigns?.find(
    ({ id }) => campaignId !== undefined && id === campaignId,
  );
  const accumulator = useAppSelector((state) => findCampaignAccumulator(state, campaign));
  // This limit decides whether the prize is reached; the one passed in is only written on the
  // card. A level that the accumulator doesn't list counts as 0.
  const ownLimit = accumulator?.levels?.find((one) => one.level === level)?.limit ?? 0;

  // With a limit of 50, a balance of 49 is not enough and 50 is. Without an accumulator the
  // comparison is 0 >= 0, hence true.
  return {
    isReached: (accumulator?.balance ?? 0) >= ownLimit,
    levelText: fillPlaceholders(text('scan_receipts_levels_prizes_list_item_level_label'), { level }),
    limitText: fillPlaceholders(text('scan_receipts_levels_prizes_list_item_limit_label'), {
      limit: convertScanReceiptsUserAccumulatorsCardListValue(limit, campaign?.accumulator_card),
    }),
  };
};
