/*
 * Loads the first page of deals from the centre's site and shows them through BaseDealsCarousel.
 * useSectionLoad takes fetchDeals and returns the deals, the flags and a reload, which becomes the
 * retry action of the failure view. The cards lead to the details by id, and a snap to a card is
 * reported to tracking with the same id.
 */
import { memo } from 'react';

import { useSectionLoad } from '@/components/section/useSectionLoad';
import { MAIN_TAB_CONTENT_RESULTS_LIMIT } from '@/constants/content';
import {
  BaseDealsCarouselCommonStyles,
  BaseDealsCarouselItemBodyContainer,
  BaseDealsCarouselItemFooterContainer,
  BaseDealsCarouselItemFooterLeftContainer,
  BaseDealsCarouselItemFooterRightContainer,
  BaseDealsCarouselItemStoreLabel,
} from '@/features/deals/components/dealsCarouselParts';
import { WordPressDealTitleLabel } from '@/features/deals/components/DealTitleLabel';
import { WordPressDealValidUntilLabel } from '@/features/deals/components/DealValidUntilLabel';
import type { WordPressDeal } from '@/features/deals/services/dealRecords';
import { dealsService } from '@/features/deals/services/dealsService';
import { wordPressDealActions } from '@/features/deals/store/wordPressDealActions';
import { trackEvent, TrackingEventActions, TrackingEventCategories } from '@/navigation/analytics';
import { navigateWordPressDealsList } from '@/navigation/navigate';
import { formatExpiryDate } from '@/services/dates';
import { useAppDispatch } from '@/store/hooks';
import { LoadingTypes } from '@/store/loading/loadingTypes';

import { BaseDealsCarousel, type DealsCarouselConfig } from './BaseDealsCarousel';
import { BaseDealsCarouselItem, BaseDealsCarouselItemImage } from './BaseDealsCarouselItem';

/**
 * Passes neither a button nor renderSoldOutOverlay, so the card has a single press and no overlay.
 * memo spares it a new render from its parent while the deal object stays the same.
 */
const WordPressDealsCarouselItem = memo(({ item }: { item: WordPressDeal }) => {
  const dispatch = useAppDispatch();
  return (
    <BaseDealsCarouselItem onItemPress={() => dispatch(wordPressDealActions.navigateWordPressDealDetails(item.id))}>
      <BaseDealsCarouselItemStoreLabel>{item.storeName}</BaseDealsCarouselItemStoreLabel>
      <BaseDealsCarouselItemBodyContainer>
        <BaseDealsCarouselItemImage url={item.image} />
        <WordPressDealTitleLabel>{item.title}</WordPressDealTitleLabel>
      </BaseDealsCarouselItemBodyContainer>
      <BaseDealsCarouselItemFooterContainer>
        <BaseDealsCarouselItemFooterLeftContainer>
          <WordPressDealValidUntilLabel
            style={BaseDealsCarouselCommonStyles.validUntilLabel}
            value={formatExpiryDate(item.endDate)}
          />
        </BaseDealsCarouselItemFooterLeftContainer>
        <BaseDealsCarouselItemFooterRightContainer />
      </BaseDealsCarouselItemFooterContainer>
    </BaseDealsCarouselItem>
  );
});

/**
 * Stands outside the component, so the function keeps its identity from one render to the next. It
 * asks for page 1 alone, with the home tab's limit as the page size.
 */
const fetchDeals = () => dealsService.fetchWordPressDeals({ resultsPerPage: MAIN_TAB_CONTENT_RESULTS_LIMIT, page: 1 });

/** The deals of the centre's site on the home tab. */
export const WordPressDealsCarousel = ({ contentConfig }: { contentConfig: DealsCarouselConfig }) => {
  const dispatch = useAppDispatch();
  // Until there is data the list is empty, and the carousel then goes by isLoading and hasFailed
  // from state to choose what to show.
  const {
    data: deals = [],
    reload,
    ...state
  } = useSectionLoad(fetchDeals, LoadingTypes.FETCH_WORDPRESS_DEALS_CAROUSEL);

  // onSnapToItem closes over the same deals array that the carousel gets, so the index it receives
  // fits deals[index].
  return (
    <BaseDealsCarousel
      {...state}
      contentConfig={contentConfig}
      data={deals}
      keyExtractor={({ id }) => id}
      renderItem={(item) => <WordPressDealsCarouselItem item={item} />}
      onRetry={reload}
      onSeeAllPress={() => dispatch(navigateWordPressDealsList())}
      onSnapToItem={(index) =>
        trackEvent({
          eventCategory: TrackingEventCategories.WORDPRESS_DEALS,
          eventAction: TrackingEventActions.LIST_VIEW,
          eventName: deals[index].id,
        })
      }
    />
  );
};
