/*
 * Loads a limited number of platform deals and feeds them to BaseDealsCarousel as price-tag cards.
 * The deal's own rules decide whether its card carries a save button or a sold-out overlay.
 * Presses on the card and on the button dispatch separate actions, one for the details and one for
 * the coupon, and a snap to a card is reported to tracking.
 */
import { memo } from 'react';
import { StyleSheet } from 'react-native';

import { ActionButton } from '@/components/buttons/ActionButton';
import { useSectionLoad } from '@/components/section/useSectionLoad';
import { MAIN_TAB_CONTENT_RESULTS_LIMIT } from '@/constants/content';
import { fonts } from '@/constants/fonts';
import {
  BaseDealsCarouselItemBodyContainer,
  BaseDealsCarouselItemStoreLabel,
} from '@/features/deals/components/dealsCarouselParts';
import { VantorHubDealTitleLabel } from '@/features/deals/components/DealTitleLabel';
import { SAVE_BUTTON_HEIGHT, VantorHubDealCardFooter } from '@/features/deals/components/VantorHubDealCardFooter';
import type { VantorHubDeal } from '@/features/deals/services/dealRecords';
import { useSaveCouponName } from '@/features/deals/components/useSaveCouponName';
import { getDealImage, vantorHubDealCanBeApplied, vantorHubDealSoldOut } from '@/features/deals/services/dealRules';
import { dealsService } from '@/features/deals/services/dealsService';
import { vantorHubDealActions } from '@/features/deals/store/vantorHubDealActions';
import { ExclusiveContentBadge } from '@/features/exclusiveContent/components/ExclusiveContentBadge';
import { trackEvent, TrackingEventActions, TrackingEventCategories } from '@/navigation/analytics';
import { navigateVantorHubDealsList } from '@/navigation/navigate';
import { useText } from '@/services/useText';
import { ConfigSelectors } from '@/store/config/configSlice';
import { useAppDispatch, useAppSelector } from '@/store/hooks';
import { LoadingTypes } from '@/store/loading/loadingTypes';

import { BaseDealsCarousel, type DealsCarouselConfig } from './BaseDealsCarousel';
import { BaseDealsCarouselItem, BaseDealsCarouselItemImage } from './BaseDealsCarouselItem';

/**
 * useSaveCouponName is a hook although it stands inside the JSX, so it must stay unconditional. It
 * takes the deal and gives the spoken name, while the visible label does not depend on the deal.
 */
const VantorHubDealSaveCouponButton = ({ item, onPress }: { item: VantorHubDeal; onPress: () => void }) => {
  const text = useText();
  const color = useAppSelector((state) => ConfigSelectors.themeConfig(state).action_color);
  return (
    <ActionButton
      accessibilityLabel={useSaveCouponName(item)}
      color={color}
      label={text('deal_list_item_save_coupon_button')}
      labelStyle={styles.saveLabel}
      onPress={onPress}
      style={styles.saveButton}
    />
  );
};

/**
 * memo compares the item by reference, so a card whose deal object is unchanged is not rendered
 * again when a snap moves the dots.
 */
const VantorHubDealsCarouselItem = memo(({ item }: { item: VantorHubDeal }) => {
  const dispatch = useAppDispatch();
  // The overlay lets touches through, so a sold-out card still opens its details.
  const isSoldOut = vantorHubDealSoldOut(item);
  // A sold-out deal gets no button even if its coupon could be applied. The value goes to the
  // button and to the footer's hasSaveButton alike, since the button lies over the card and the
  // footer has to be told of it.
  const canBeSaved = useAppSelector(vantorHubDealCanBeApplied(item)) && !isSoldOut;

  return (
    <BaseDealsCarouselItem
      button={
        canBeSaved && (
          <VantorHubDealSaveCouponButton
            item={item}
            onPress={() => dispatch(vantorHubDealActions.applyCouponHere(item))}
          />
        )
      }
      onItemPress={() => dispatch(vantorHubDealActions.navigateVantorHubDealDetails(item))}
      renderSoldOutOverlay={isSoldOut}
    >
      <BaseDealsCarouselItemStoreLabel>{item.storeName}</BaseDealsCarouselItemStoreLabel>
      <BaseDealsCarouselItemBodyContainer>
        <BaseDealsCarouselItemImage url={getDealImage(item)} />
        <VantorHubDealTitleLabel item={item} />
        {item.isExclusive && <ExclusiveContentBadge rounded style={styles.badge} />}
      </BaseDealsCarouselItemBodyContainer>
      <VantorHubDealCardFooter hasSaveButton={canBeSaved} item={item} />
    </BaseDealsCarouselItem>
  );
});

/** The platform's deals on the home tab. */
export const VantorHubDealsCarousel = ({ contentConfig }: { contentConfig: DealsCarouselConfig }) => {
  const dispatch = useAppDispatch();
  // The carousel takes deals and reload under other prop names, so they are picked out here; the
  // rest, with isLoading and hasFailed, is spread into it.
  const {
    data: deals = [],
    reload,
    ...state
  } = useSectionLoad(
    dealsService.fetchVantorHubDeals({ limitResults: MAIN_TAB_CONTENT_RESULTS_LIMIT }),
    LoadingTypes.FETCH_VANTOR_HUB_DEALS_CAROUSEL,
  );

  // The index comes from snapping through this same deals array, so it fits deals[index]. The key
  // has to be text, hence String(), while tracking gets the id as it is.
  return (
    <BaseDealsCarousel
      {...state}
      contentConfig={contentConfig}
      data={deals}
      keyExtractor={({ promotionId }) => String(promotionId)}
      renderItem={(item) => <VantorHubDealsCarouselItem item={item} />}
      onRetry={reload}
      onSeeAllPress={() => dispatch(navigateVantorHubDealsList())}
      onSnapToItem={(index) =>
        trackEvent({
          eventCategory: TrackingEventCategories.VANTOR_HUB_DEALS,
          eventAction: TrackingEventActions.LIST_VIEW,
          eventName: deals[index].promotionId,
        })
      }
    />
  );
};

/**
 * The button's left and bottom count from the card's edges, since BaseDealsCarouselItem renders it
 * beside the press area and not inside.
 */
const styles = StyleSheet.create({
  badge: { position: 'absolute', top: 9, right: 26 },
  saveButton: {
    position: 'absolute',
    left: 16,
    bottom: 11,
    height: SAVE_BUTTON_HEIGHT,
    paddingVertical: 0,
    paddingHorizontal: 16,
  },
  saveLabel: { ...fonts.lato.bold, fontSize: 14, lineHeight: 17 },
});
