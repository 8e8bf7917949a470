/*
 * Shows the deals page by page in a list that can be filtered, with a strip of receipt
 * accumulators after it. The list calls back for its pages, categories, rows and loading view, and
 * the fetches go through the store. Whether the strip is drawn, and whether the rows leave space
 * for it, is worked out here from campaigns, accumulators and the state of the filter.
 */
import { useState } from 'react';
import { StyleSheet, View } from 'react-native';
import { useSafeAreaInsets } from 'react-native-safe-area-context';

import { Loading } from '@/components/loading/Loading';
import { useWaitingSign } from '@/components/loading/useWaitingSign';
import { AppText } from '@/components/text/AppText';
import { Colors } from '@/constants/Colors';
import { loadingPlaceholderStyle } from '@/constants/sizes';
import { textStyles } from '@/constants/textStyles';
import { ArticlesList } from '@/features/content/components/ArticlesList';
import { useExclusiveChannel } from '@/features/exclusiveContent/services/useExclusiveChannel';
import {
  SCAN_RECEIPTS_USER_ACCUMULATORS_SMALL_CARD_LIST_ITEM_HEIGHT,
  SCAN_RECEIPTS_USER_ACCUMULATORS_SMALL_CARD_LIST_ITEM_SEPARATOR_WIDTH,
  ScanReceiptsUserAccumulatorsSmallCardList,
} from '@/features/scanReceipts/components/ScanReceiptsUserAccumulatorsSmallCardList';
import { hasScanReceiptsCampaignsWithAccumulator } from '@/features/scanReceipts/store/campaigns';
import { useText } from '@/services/useText';
import { useAppDispatch, useAppSelector } from '@/store/hooks';
import { UserSelectors } from '@/store/user/userSlice';

import type { VantorHubDeal } from '../services/dealRecords';
import { vantorHubDealSoldOut } from '../services/dealRules';
import { pageVantorHubDeals } from '../store/pageVantorHubDeals';
import { vantorHubDealActions } from '../store/vantorHubDealActions';
import { BASE_DEAL_LIST_ITEM_SEPARATOR_HEIGHT, renderBaseDealListItemSeparator } from './BaseDealListItem';
import { useDealsTutorial } from './useDealsTutorial';
import { VantorHubDealListItem, vantorHubDealListItemKeyExtractor } from './VantorHubDealListItem';

interface VantorHubDealsListProps {
  /**
   * Also decides whether the bottom safe area is added to the strip and to the space under the
   * rows.
   */
  withNavHeaderBar: boolean;
  /** Shows only what belongs to this channel. */
  exclusiveChannelId?: string | number;
}

/** The platform's deals, and over their foot what the visitor has collected with receipts. */
export const VantorHubDealsList = ({ withNavHeaderBar, exclusiveChannelId }: VantorHubDealsListProps) => {
  const text = useText();
  const dispatch = useAppDispatch();
  const insets = useSafeAreaInsets();
  // Stays undefined when the hook yields no channel, and goes to the fetch like that.
  const channel = useExclusiveChannel(exclusiveChannelId)?.vantor_hub_deals_channel_id;
  // Asked once, when the list mounts: campaigns that change later have no effect until it mounts
  // again.
  const [hasCampaigns] = useState(() => dispatch(hasScanReceiptsCampaignsWithAccumulator('default')));
  // The selector returns a boolean, so the list renders again only when the accumulators go from
  // none to some or back, not on each change among them.
  const hasAccumulators = useAppSelector((state) => (UserSelectors.scanReceiptsAccumulators(state) ?? []).length > 0);
  const [isFilterOpen, setFilterOpen] = useState(false);
  // Passed uncalled, so React runs it once and keeps the function it returns. Calling it in the
  // body instead would make a new pager on every render.
  const [fetchPage] = useState(pageVantorHubDeals);
  useDealsTutorial();

  const bottomInset = withNavHeaderBar ? insets.bottom : 0;
  // Lets the last row scroll clear of the strip. With a strip of 100 and an inset of 34, the rows
  // end 134 higher; without campaigns or accumulators nothing is added. The space stays while the
  // filter hides the strip.
  const stripSpace = hasCampaigns && hasAccumulators ? STRIP_HEIGHT + bottomInset : 0;

  // A sold-out deal gets both the label and `disabled`, which also takes away its coupon button.
  // The categories action yields bare data, so it is wrapped here in the result shape that the
  // list expects.
  return (
    <View style={styles.screen}>
      <ArticlesList<VantorHubDeal>
        withNavHeaderBar={withNavHeaderBar}
        header={text('deals_list_screen_header_label')}
        keyExtractor={vantorHubDealListItemKeyExtractor}
        renderItem={({ item }) => (
          <VantorHubDealListItem
            disabled={vantorHubDealSoldOut(item)}
            item={item}
            showSoldOutOverlay={vantorHubDealSoldOut(item)}
          />
        )}
        ItemSeparatorComponent={renderBaseDealListItemSeparator}
        contentContainerStyle={[styles.rows, { paddingBottom: 2 * BASE_DEAL_LIST_ITEM_SEPARATOR_HEIGHT + stripSpace }]}
        fetch={(page, categoryIds) => dispatch(fetchPage(page, categoryIds, channel))}
        fetchCategories={async () => ({
          isSuccessful: true,
          data: await dispatch(vantorHubDealActions.fetchVantorHubDealCategories()),
        })}
        onSearchVisibilityChange={setFilterOpen}
        renderListLoading={(isLoading) => <DealsLoading isLoading={isLoading} />}
      />
      {hasCampaigns && !isFilterOpen && (
        <ScanReceiptsUserAccumulatorsSmallCardList contentContainerStyle={{ paddingBottom: 20 + bottomInset }} />
      )}
    </View>
  );
};

/**
 * The loading view follows `isLoading` at once, while the words wait for `useWaitingSign`. They
 * take no touches.
 */
const DealsLoading = ({ isLoading }: { isLoading: boolean }) => {
  const text = useText();
  const hasSign = useWaitingSign(isLoading);
  return (
    <>
      <Loading
        show={isLoading}
        animateShowing={false}
        handleAndroidBackPress={false}
        style={[loadingPlaceholderStyle, styles.loading]}
      />
      {hasSign && (
        <View pointerEvents="none" style={styles.loadingTexts}>
          <AppText style={styles.loadingLabel}>{text('deals_list_screen_loading_label')}</AppText>
        </View>
      )}
    </>
  );
};

/**
 * May stand below the list that uses it, since it is read only on render, when the module has
 * already run.
 */
const STRIP_HEIGHT =
  SCAN_RECEIPTS_USER_ACCUMULATORS_SMALL_CARD_LIST_ITEM_HEIGHT +
  SCAN_RECEIPTS_USER_ACCUMULATORS_SMALL_CARD_LIST_ITEM_SEPARATOR_WIDTH;

/**
 * The loading words start 48 below the middle of the screen rather than on it.
 */
const styles = StyleSheet.create({
  screen: { flex: 1 },
  rows: { paddingTop: BASE_DEAL_LIST_ITEM_SEPARATOR_HEIGHT, paddingHorizontal: 0 },
  loading: { backgroundColor: Colors.alabaster },
  loadingTexts: { position: 'absolute', top: '50%', left: 20, right: 20, marginTop: 48 },
  loadingLabel: { ...textStyles.caption, textAlign: 'center' },
});
