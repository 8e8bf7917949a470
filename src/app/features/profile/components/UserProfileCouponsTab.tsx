/*
 * Lists the deals the visitor has saved, split by splitCoupons into a valid and an expired
 * section. The coupons come from the store and are split again on each render against the current
 * time, so a coupon can change section while the tab is open. Pressing a valid one fetches the
 * deal's details and opens them along with the saved coupon. If that fails, some reward coupons
 * open the promotion page instead. With no coupons at all, a placeholder with a button to the
 * deals list takes the list's place.
 */
import { SectionList, StyleSheet, View } from 'react-native';
import { useSafeAreaInsets } from 'react-native-safe-area-context';

import { AppText } from '@/components/text/AppText';
import { Colors } from '@/constants/Colors';
import { fonts } from '@/constants/fonts';
import { openDetails } from '@/features/content/store/openDetails';
import {
  BASE_DEAL_LIST_ITEM_SEPARATOR_HEIGHT,
  renderBaseDealListItemSeparator,
} from '@/features/deals/components/BaseDealListItem';
import { VantorHubDealListItem } from '@/features/deals/components/VantorHubDealListItem';
import { dealsService } from '@/features/deals/services/dealsService';
import { isCouponUsable } from '@/features/rewards/services/couponRules';
import { TrackingEventCategories } from '@/navigation/analytics';
import {
  navigatePromotionDetails,
  navigateVantorHubDealDetails,
  navigateVantorHubDealsList,
} from '@/navigation/navigate';
import { isAnswerLost } from '@/services/apiResponse';
import { useNow } from '@/services/useNow';
import { useText } from '@/services/useText';
import { useAppDispatch, useAppSelector } from '@/store/hooks';
import type { UserCoupon } from '@/store/user/userRecords';
import { UserSelectors } from '@/store/user/userSlice';

import { splitCoupons } from '../services/splitCoupons';
import { UserProfileNoResultsPlaceholder } from './UserProfileNoResultsPlaceholder';

/**
 * Overrides the coupon button of the shared deal row, so that pressing it in this list has no
 * effect.
 */
const doNothing = () => undefined;

/** The deals that the visitor has saved: first what is still good, then what is not. */
export const UserProfileCouponsTab = () => {
  const dispatch = useAppDispatch();
  const text = useText();
  const now = useNow();
  const { bottom } = useSafeAreaInsets();
  const coupons = useAppSelector(UserSelectors.coupons);
  const { valid, expired } = splitCoupons(coupons, now);

  const openCoupon = (coupon: UserCoupon) => {
    const id = coupon.promotionId ?? '';
    dispatch(
      openDetails({
        id,
        fetchDetails: dealsService.fetchVantorHubDealDetails(id),
        // The saved coupon travels with the fetched deal, so the details screen knows which coupon
        // it was opened from.
        open: (data) => navigateVantorHubDealDetails({ data, userCouponData: coupon }),
        eventCategory: TrackingEventCategories.VANTOR_HUB_DEALS,
        // The promotion page is opened when three things hold: isAnswerLost is false for the
        // answer, the coupon has a useRewardId, and it is still usable. The clock is read afresh
        // here because time has passed since the render and the press, and the coupon may have run
        // out meanwhile.
        onFailure: (answer) => {
          // The hub knows no promotions of rewards.
          if (isAnswerLost(answer) || !coupon.useRewardId || !isCouponUsable(coupon, Date.now())) return;
          const { promotionId, emissionDate, isRovantaCardPromotion: isRovanta } = coupon;
          navigatePromotionDetails({ promotionId, emissionDate, fromWallet: true, isRovanta });
        },
      }),
    );
  };

  // This return has to stay below the hooks, as React needs the same hooks to run on each render.
  if (coupons.length === 0) {
    return (
      <UserProfileNoResultsPlaceholder
        buttonLabel={text('user_profile_screen_show_coupons_button')}
        description={text('user_profile_screen_coupons_list_empty_label')}
        onButtonPress={() => dispatch(navigateVantorHubDealsList({}))}
      />
    );
  }
  // The valid section is always passed, even when empty, and has no header. The expired one is
  // added only when it has coupons, since its band would otherwise head nothing. With no valid and
  // three expired coupons, the band comes first and drops its top margin, because the list's own
  // top padding already makes that space. The keys are coupon ids, not promotion ids, so two
  // coupons for one promotion stay apart.
  return (
    <SectionList
      contentContainerStyle={[styles.list, { paddingBottom: BASE_DEAL_LIST_ITEM_SEPARATOR_HEIGHT + bottom }]}
      ItemSeparatorComponent={renderBaseDealListItemSeparator}
      keyExtractor={({ couponId }) => couponId}
      renderItem={({ item, section }) => (
        <VantorHubDealListItem
          disabled={section.key === 'EXPIRED'}
          item={item}
          overrideOnCouponButtonPress={doNothing}
          overrideOnItemPress={openCoupon}
        />
      )}
      renderSectionHeader={({ section }) =>
        section.key === 'EXPIRED' ? (
          <View style={[styles.band, valid.length > 0 && styles.bandUnderCoupons]}>
            <AppText ellipsizeMode="tail" numberOfLines={1} style={styles.bandLabel}>
              {text('user_profile_screen_coupons_list_expired_section_label')}
            </AppText>
          </View>
        ) : null
      }
      sections={[{ key: 'VALID', data: valid }, ...(expired.length > 0 ? [{ key: 'EXPIRED', data: expired }] : [])]}
      stickySectionHeadersEnabled={false}
    />
  );
};

/**
 * The band's margins and the list's padding reuse the separator height, so the spaces around the
 * band match those between the rows.
 */
const styles = StyleSheet.create({
  list: { paddingTop: BASE_DEAL_LIST_ITEM_SEPARATOR_HEIGHT },
  band: {
    height: 43,
    alignItems: 'center',
    justifyContent: 'center',
    marginBottom: BASE_DEAL_LIST_ITEM_SEPARATOR_HEIGHT,
    backgroundColor: Colors.gallery,
  },
  bandUnderCoupons: { marginTop: BASE_DEAL_LIST_ITEM_SEPARATOR_HEIGHT },
  bandLabel: { ...fonts.lato.regular, fontSize: 11, color: Colors.dustyGray2, textTransform: 'uppercase' },
});
