/*
 * Lists the visitor's coupons under two tabs and opens the promotion of the one that is pressed.
 * The coupons are read from the store, and a fetch is dispatched when the screen opens. At each
 * render filterCoupons picks and orders those of the selected tab, measured against the current
 * time. The store directory adds logo and name to each row, and the current mission and reward go
 * along to the details.
 */
import { useEffect, useState } from 'react';
import { StyleSheet, View } from 'react-native';

import { PressArea } from '@/components/buttons/PressArea';
import { AppImage } from '@/components/image/AppImage';
import { HeaderBar } from '@/components/screen/HeaderBar';
import { ScreenStatusBar } from '@/components/screen/ScreenStatusBar';
import { AppText } from '@/components/text/AppText';
import { Colors, ScreenColors } from '@/constants/Colors';
import { Images } from '@/constants/Images';
import { gaps, SIDE_MARGIN } from '@/constants/spacing';
import { textStyles } from '@/constants/textStyles';
import { userSession } from '@/features/userAuth/store/userSession';
import { navigatePromotionDetails } from '@/navigation/navigate';
import { useScreenParams } from '@/navigation/useScreenParams';
import { FlashList } from '@/platform/FlashList';
import { useNow } from '@/services/useNow';
import { useText } from '@/services/useText';
import { DealsAndRewardsSelectors } from '@/store/dealsAndRewards/dealsAndRewardsSlice';
import { useAppDispatch, useAppSelector } from '@/store/hooks';
import type { UserCoupon } from '@/store/user/userRecords';
import { UserSelectors } from '@/store/user/userSlice';

import { EmptyState } from '../components/EmptyState';
import { PromotionWalletListItem } from '../components/PromotionWalletListItem';
import { useStoreFinder } from '../components/useStoreFinder';
import { type BenefitsFilter, BenefitsFilters } from '../services/benefits';
import { filterCoupons } from '../services/couponRules';

/**
 * The order here is the order of the tabs. The label is just the end of a text key: archive
 * becomes deals_and_rewards_wallet_screen_filter_archive, so a new entry needs a text of that
 * name.
 */
const filters = [
  { filter: BenefitsFilters.AVAILABLE, icon: Images.icUnlocked, label: 'available' },
  { filter: BenefitsFilters.ARCHIVE, icon: Images.icArchive, label: 'archive' },
];

/**
 * Kept outside the screen so that it stays the same component between renders. Made inside, it
 * would be a new type each time, and React would mount every gap afresh.
 */
const Gap = () => <View style={styles.gap} />;

/** The visitor's coupons: those that can be used, and those that were. */
const UserPromotionsWalletScreen = () => {
  const { tab = BenefitsFilters.AVAILABLE } = useScreenParams<'UserPromotionsWallet'>();
  const dispatch = useAppDispatch();
  const text = useText();
  // Decides which unused coupons are still listed. One whose end equals now is kept, and it drops
  // out with the first render that brings a later now.
  const now = useNow();
  const findStore = useStoreFinder();
  // filterCoupons takes the last coupon for the newest and turns the order round, so do not sort
  // beforehand. The reversal works on the copy that filtering makes and leaves the store's array
  // as it was.
  const coupons = useAppSelector(UserSelectors.coupons);
  // Only the ids are selected, so other changes to the mission or reward cause no render. Without
  // a current one the id is undefined, and the details are opened that way.
  const missionId = useAppSelector((state) => DealsAndRewardsSelectors.currentUserMission(state)?.id);
  const rewardId = useAppSelector((state) => DealsAndRewardsSelectors.currentUserReward(state)?.rewardId);
  // The tab parameter counts as the first value only. If it changes while the screen stays
  // mounted, the selection remains where the visitor has put it.
  const [selected, setSelected] = useState<BenefitsFilter>(tab);

  useEffect(() => {
    void dispatch(userSession.fetchUserCoupons());
  }, [dispatch]);

  // The details receive ids and the emission date, not the coupon itself. Mission and reward are
  // the current ones from the store, not the missionIdExternal and useRewardId that a coupon may
  // carry.
  const onItemPress = ({ promotionId, emissionDate, isRovantaCardPromotion }: UserCoupon) =>
    navigatePromotionDetails({
      promotionId,
      emissionDate,
      fromWallet: true,
      isRovanta: isRovantaCardPromotion,
      missionId,
      rewardId,
    });

  // Not every coupon need have a store that findStore knows; logo and name are then undefined. The
  // selected tab is passed on because a row depends on the list it stands in.
  const renderItem = ({ item }: { item: UserCoupon }) => {
    const store = findStore(item.mktInfoStoreId);
    return (
      <PromotionWalletListItem
        claimedAt={item.emissionDate}
        filter={selected}
        item={item}
        onPress={onItemPress}
        storeLogo={store?.image}
        storeName={store?.name}
      />
    );
  };

  // The list has the selected tab as its key, so a switch mounts a new list that starts at the
  // top, instead of keeping the scroll position of the other one.
  return (
    <View style={styles.screen}>
      <ScreenStatusBar />
      <HeaderBar title={text('deals_and_rewards_screen_section_button_label')} />
      <View accessibilityRole="tablist" style={styles.switch}>
        {filters.map(({ filter, icon, label }) => {
          // Drives the look and also aria-selected, so that a screen reader learns of the
          // selection as well. Icon and text share one colour, which has to stand out from the
          // ground of selectedChoice.
          const isSelected = filter === selected;
          const color = isSelected ? Colors.gray0 : Colors.gray80;
          return (
            <PressArea
              key={filter}
              accessibilityRole="tab"
              aria-selected={isSelected}
              onPress={() => setSelected(filter)}
              style={[styles.choice, isSelected && styles.selectedChoice]}
            >
              <AppImage source={icon} style={styles.icon} tintColor={color} />
              <AppText numberOfLines={1} style={[textStyles.name, { color }]}>
                {text(`deals_and_rewards_wallet_screen_filter_${label}`)}
              </AppText>
            </PressArea>
          );
        })}
      </View>
      <FlashList
        key={selected}
        contentContainerStyle={styles.list}
        data={filterCoupons(coupons, selected, now)}
        ItemSeparatorComponent={Gap}
        keyExtractor={({ couponId }) => couponId}
        ListEmptyComponent={<EmptyState title={text('deals_and_rewards_wallet_screen_no_results_title')} />}
        renderItem={renderItem}
      />
    </View>
  );
};

export default UserPromotionsWalletScreen;

const styles = StyleSheet.create({
  screen: { flex: 1, backgroundColor: ScreenColors.main },
  switch: {
    flexDirection: 'row',
    margin: SIDE_MARGIN,
    marginBottom: 0,
    padding: 4,
    borderWidth: 1,
    borderColor: Colors.gray20,
    borderRadius: 28,
  },
  choice: {
    flex: 1,
    flexDirection: 'row',
    alignItems: 'center',
    justifyContent: 'center',
    height: 44,
    borderRadius: 22,
  },
  selectedChoice: { backgroundColor: Colors.gray100 },
  icon: { width: 20, height: 20, marginRight: gaps.tight },
  list: { padding: SIDE_MARGIN },
  gap: { height: gaps.near },
});
