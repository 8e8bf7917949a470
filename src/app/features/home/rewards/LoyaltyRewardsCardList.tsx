/*
 * Loads the rewards on offer and shows them as a row of cards, with a button to the visitor's
 * profile below for those who are signed in and have the feature switched on. One computed height
 * holds the cards, the button and the loading or empty state alike, so the page below does not
 * jump when the answer arrives.
 */
import { StyleSheet, View } from 'react-native';

import { CardRow } from '@/components/list/CardRow';
import { MainContentTabSectionTitle } from '@/components/section/MainContentTabSectionTitle';
import { useSectionLoad } from '@/components/section/useSectionLoad';
import { Colors } from '@/constants/Colors';
import { SectionState } from '@/features/content/components/SectionState';
import { kuporaService } from '@/features/loyaltyCoupons/services/kuporaService';
import { navigateUserProfile } from '@/navigation/navigate';
import { useText } from '@/services/useText';
import { ConfigSelectors } from '@/store/config/configSlice';
import { useAppSelector } from '@/store/hooks';
import { LoadingTypes } from '@/store/loading/loadingTypes';
import { UserSelectors } from '@/store/user/userSlice';

import {
  LOYALTY_REWARDS_CARD_LIST_BUTTON_HEIGHT,
  LOYALTY_REWARDS_CARD_LIST_ITEM_HEIGHT,
  LOYALTY_REWARDS_CARD_LIST_ITEM_SEPARATOR_WIDTH as gap,
  LOYALTY_REWARDS_CARD_LIST_ITEM_WIDTH,
} from './loyaltyRewardsCardSizes';
import { LoyaltyRewardsCardListButton } from './LoyaltyRewardsCardListButton';
import { LoyaltyRewardsCardListItem } from './LoyaltyRewardsCardListItem';

/** What the loyalty-coupon programme gives away at the moment. */
export const LoyaltyRewardsCardList = () => {
  // Data is undefined until a load has succeeded; the default of an empty list lets the length
  // checks below work without a guard.
  const text = useText();
  // The programme refuses for want of a list: there is nothing to see, and nothing to try again.
  const { data = [], isLoading } = useSectionLoad(
    kuporaService.fetchLoyaltyRewards,
    LoadingTypes.FETCH_LOYALTY_REWARDS_CARD_LIST,
  );
  // The flag must be exactly true: a missing features configuration gives undefined, which hides
  // the button just as false does.
  const hasButton = useAppSelector(
    (state) =>
      UserSelectors.isUserLogged(state) &&
      ConfigSelectors.featuresConfig(state)?.promotional_platform_loyalty_coupons === true,
  );
  // From top to bottom: a gap, the cards, a gap, and with the button also its height and a closing
  // gap. That makes the card height plus two gaps for a guest, or card height, button height and
  // three gaps with the button. A change to the spacing of the cards has to be made here too.
  const height =
    LOYALTY_REWARDS_CARD_LIST_ITEM_HEIGHT + 2 * gap + (hasButton ? LOYALTY_REWARDS_CARD_LIST_BUTTON_HEIGHT + gap : 0);

  // SectionState gets the same height as the box and is told whether there are cards. The button
  // appears only along with cards, although its room is reserved as soon as hasButton is true. The
  // keys are positions in the list, so a reward that moves does not keep its key.
  return (
    <View style={styles.section}>
      <MainContentTabSectionTitle
        titleColor={Colors.mineShaft1}
        titleLabel={text('loyalty_rewards_card_list_header_label')}
      />
      <View style={{ height }}>
        {data.length > 0 && (
          <>
            <CardRow
              cardWidth={LOYALTY_REWARDS_CARD_LIST_ITEM_WIDTH}
              contentContainerStyle={styles.cards}
              data={data}
              gap={gap}
              inset={gap}
              isOnlyRead
              keyExtractor={(_, index) => String(index)}
              renderItem={(item) => <LoyaltyRewardsCardListItem item={item} />}
            />
            {hasButton && <LoyaltyRewardsCardListButton onPress={() => navigateUserProfile()} />}
          </>
        )}
        <SectionState height={height} isEmpty={data.length === 0} isLoading={isLoading} />
      </View>
    </View>
  );
};

/**
 * The vertical padding of the cards is the two gaps counted in the height above.
 */
const styles = StyleSheet.create({
  section: { paddingTop: 20 },
  cards: { paddingVertical: gap },
});
