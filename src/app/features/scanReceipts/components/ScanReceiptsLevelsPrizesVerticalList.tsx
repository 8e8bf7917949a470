/*
 * Lays out prize cards in a column, each with picture, title, level and a starred line for the
 * limit. As in the horizontal row, usePrize turns a level and the campaign id into the texts and
 * the reached state. The card height and the gap are fixed, which lets the list know each position
 * without measuring.
 */
import { FlatList, StyleSheet, View } from 'react-native';

import { AppImage } from '@/components/image/AppImage';
import { ImageOrSvg } from '@/components/image/ImageOrSvg';
import { measureListItemLayout } from '@/components/list/measureListItemLayout';
import { AppText } from '@/components/text/AppText';
import { SpokenAsOne } from '@/components/text/SpokenAsOne';
import { Colors } from '@/constants/Colors';
import { Images } from '@/constants/Images';
import { Shadows } from '@/constants/Shadows';
import { gaps, SIDE_MARGIN } from '@/constants/spacing';
import { textStyles } from '@/constants/textStyles';
import type { AccumulatorLevel } from '@/store/dealsAndRewards/rewardRecords';

import { usePrize } from './usePrize';

/**
 * Serves both the card's style and getItemLayout, so a card that grew with its content would no
 * longer match the positions the list works with.
 */
export const SCAN_RECEIPTS_LEVELS_PRIZES_VERICAL_LIST_ITEM_HEIGHT = 102;
/**
 * Also the height of the separator. With it, the third card starts 2 * (102 + 10) = 224 below the
 * first.
 */
const GAP = 10;

export const ScanReceiptsLevelsPrizesVerticalListItem = ({
  item,
  campaignId,
}: {
  item: AccumulatorLevel;
  campaignId?: string;
}) => {
  const { isReached, levelText, limitText } = usePrize(item, campaignId);
  // Star and limit text share this colour; an unreached card is dimmed on top of it.
  const color = isReached ? Colors.mySin : Colors.alto3;

  return (
    <SpokenAsOne style={[styles.card, !isReached && styles.notReached]}>
      <ImageOrSvg url={item.image} imageStyle={styles.picture} svgWidth={70} svgHeight={70} />
      <View style={styles.texts}>
        <AppText numberOfLines={2} style={styles.title}>
          {item.title}
        </AppText>
        <AppText numberOfLines={1} style={styles.level}>
          {levelText}
        </AppText>
        <View style={styles.limit}>
          <AppImage source={Images.icStar} style={styles.star} tintColor={color} />
          <AppText numberOfLines={1} style={[styles.limitText, { color }]}>
            {limitText}
          </AppText>
        </View>
      </View>
    </SpokenAsOne>
  );
};

/** All prizes of a campaign, one below the other. */
export const ScanReceiptsLevelsPrizesVerticalList = ({
  data,
  campaignId,
}: {
  /**
   * The list does not scroll by itself, so a screen that may get more prizes than fit has to
   * scroll around it. Levels are the keys here too and must be unique.
   */
  data: readonly AccumulatorLevel[];
  campaignId?: string;
}) => (
  <FlatList
    contentContainerStyle={styles.list}
    data={data}
    getItemLayout={(_, index) =>
      measureListItemLayout(SCAN_RECEIPTS_LEVELS_PRIZES_VERICAL_LIST_ITEM_HEIGHT, GAP, index)
    }
    ItemSeparatorComponent={Gap}
    keyExtractor={({ level }) => String(level)}
    renderItem={({ item }) => <ScanReceiptsLevelsPrizesVerticalListItem campaignId={campaignId} item={item} />}
    scrollEnabled={false}
    showsVerticalScrollIndicator={false}
  />
);

/**
 * Can stand below the list that uses it, since the name is read when the list renders, after the
 * module has been evaluated.
 */
const Gap = () => <View style={styles.gap} />;

/**
 * The texts get a fixed height of 74, which leaves 14 above and below in a card of 102. Within it
 * the automatic margin pushes the limit line to the bottom, so that it sits at the same place
 * under titles of one line and of two.
 */
const styles = StyleSheet.create({
  list: { paddingHorizontal: SIDE_MARGIN, paddingBottom: gaps.normal },
  gap: { height: GAP },
  card: {
    ...Shadows.dp4,
    height: SCAN_RECEIPTS_LEVELS_PRIZES_VERICAL_LIST_ITEM_HEIGHT,
    flexDirection: 'row',
    alignItems: 'center',
    gap: gaps.normal,
    paddingHorizontal: gaps.normal,
    borderRadius: 8,
    backgroundColor: Colors.white1,
  },
  notReached: { opacity: 0.4 },
  picture: { width: 70, height: 70, borderRadius: 8 },
  texts: { flex: 1, height: 74 },
  title: { ...textStyles.name, lineHeight: 18, color: Colors.victoria },
  level: { ...textStyles.caption },
  limit: { flexDirection: 'row', alignItems: 'center', gap: 4, marginTop: 'auto' },
  star: { width: 14, height: 14 },
  limitText: { ...textStyles.caption },
});
