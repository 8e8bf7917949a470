/*
 * Lays out prize cards in a horizontal row, each with picture, title and level. The row passes the
 * campaign id on to each card, which asks the usePrize hook whether its level is reached and how
 * to word it. The cards have no press action.
 */
import { memo } from 'react';
import { StyleSheet } from 'react-native';

import { ImageOrSvg } from '@/components/image/ImageOrSvg';
import { CardRow } from '@/components/list/CardRow';
import { AppText } from '@/components/text/AppText';
import { SpokenAsOne } from '@/components/text/SpokenAsOne';
import { Colors } from '@/constants/Colors';
import { Shadows } from '@/constants/Shadows';
import { SIDE_MARGIN } from '@/constants/spacing';
import { textStyles } from '@/constants/textStyles';
import type { AccumulatorLevel } from '@/store/dealsAndRewards/rewardRecords';

import { usePrize } from './usePrize';

/**
 * Used for the card's style and for the width given to CardRow. The two must agree, or the row
 * would reckon with other positions than the cards have.
 */
export const SCAN_RECEIPTS_LEVELS_PRIZES_HORIZONTAL_LIST_ITEM_WIDTH = 165;

interface PrizeProps {
  item: AccumulatorLevel;
  campaignId?: string;
}

export const ScanReceiptsLevelsPrizesHorizontalListItem = memo(function ScanReceiptsLevelsPrizesHorizontalListItem({
  item,
  campaignId,
}: PrizeProps) {
  const { isReached, levelText } = usePrize(item, campaignId);

  // A prize that is not reached yet is dimmed as a whole, picture included.
  return (
    <SpokenAsOne style={[styles.card, !isReached && styles.notReached]}>
      <ImageOrSvg url={item.image} imageStyle={styles.picture} svgWidth={108} svgHeight={108} />
      <AppText numberOfLines={2} style={styles.title}>
        {item.title}
      </AppText>
      <AppText numberOfLines={1} style={styles.level}>
        {levelText}
      </AppText>
    </SpokenAsOne>
  );
});

/** The first prizes of a campaign, side by side. */
export const ScanReceiptsLevelsPrizesHorizontalList = ({
  data,
  campaignId,
}: {
  /**
   * Shown in full and in the given order, so the parent does the choosing. The level serves as key
   * and must not occur twice.
   */
  data: readonly AccumulatorLevel[];
  campaignId?: string;
}) => (
  <CardRow
    cardWidth={SCAN_RECEIPTS_LEVELS_PRIZES_HORIZONTAL_LIST_ITEM_WIDTH}
    contentContainerStyle={styles.row}
    data={data}
    gap={10}
    inset={SIDE_MARGIN}
    isOnlyRead
    keyExtractor={({ level }) => String(level)}
    renderItem={(item) => <ScanReceiptsLevelsPrizesHorizontalListItem campaignId={campaignId} item={item} />}
  />
);

/**
 * The fixed height keeps cards level whatever the length of their titles. Of the 197, 20 go to
 * padding and 108 to the picture; a title of two lines takes 36, which leaves 33 for the level and
 * the spaces between.
 */
const styles = StyleSheet.create({
  // Leaves the cards their shadows.
  row: { paddingVertical: 8 },
  card: {
    ...Shadows.dp4,
    width: SCAN_RECEIPTS_LEVELS_PRIZES_HORIZONTAL_LIST_ITEM_WIDTH,
    height: 197,
    alignItems: 'center',
    justifyContent: 'space-between',
    padding: 10,
    borderRadius: 8,
    backgroundColor: Colors.white1,
  },
  notReached: { opacity: 0.4 },
  picture: { width: 108, height: 108, borderRadius: 8 },
  title: { ...textStyles.name, lineHeight: 18, textAlign: 'center' },
  level: { ...textStyles.caption },
});
