/*
 * Turns the accumulators in the user store into small cards: an empty or absent list draws
 * nothing, one record gives a single padded card, and several give a CardRow. A card hands its
 * record to useAccumulatorCard, which returns the written amounts, the background colour and the
 * press action. The width function and the two size constants feed the cards, the row and the
 * exported list helpers alike, so changing one of them moves the drawing and the layout arithmetic
 * together.
 */
import { Dimensions, type StyleProp, StyleSheet, View, type ViewStyle } from 'react-native';
import { shallowEqual } from 'react-redux';

import { PressArea } from '@/components/buttons/PressArea';
import { AppImage } from '@/components/image/AppImage';
import { CardRow } from '@/components/list/CardRow';
import { measureListItemLayout } from '@/components/list/measureListItemLayout';
import { AppText } from '@/components/text/AppText';
import { BundledImages } from '@/constants/BundledImages';
import { Colors } from '@/constants/Colors';
import { fonts } from '@/constants/fonts';
import { renderStringWithEmbeddedLinks } from '@/services/texts';
import { useText } from '@/services/useText';
import type { UserAccumulator } from '@/store/dealsAndRewards/rewardRecords';
import { useAppSelector } from '@/store/hooks';
import { UserSelectors } from '@/store/user/userSlice';

import { useAccumulatorCard } from './useAccumulatorCard';

/**
 * Used for the card and for its background picture, which therefore fills the card from top to
 * bottom.
 */
export const SCAN_RECEIPTS_USER_ACCUMULATORS_SMALL_CARD_LIST_ITEM_HEIGHT = 85;
/**
 * Besides the space between cards, this is also the padding around the row and the single card.
 */
export const SCAN_RECEIPTS_USER_ACCUMULATORS_SMALL_CARD_LIST_ITEM_SEPARATOR_WIDTH = 20;

/**
 * Reads the window anew at each call, so a render after a resize or rotation gets the new width.
 */
export const getScanReceiptsUserAccumulatorsSmallCardListItemWidth = (): number => {
  const { width } = Dimensions.get('window');
  // The two branches meet at 375, where 375 - 60 is 315 as well. A window of 320 gives cards of
  // 260, while one of 800 still gives 315.
  return width >= 375 ? 315 : width - 60;
};

export const renderScanReceiptsUserAccumulatorsSmallCardListItemSeparator = () => <View style={styles.gap} />;

/**
 * The type alone is not unique within a visitor's list; the list below appends the index to it.
 */
export const scanReceiptsUserAccumulatorsSmallCardListItemKeyExtractor = ({ type }: Pick<UserAccumulator, 'type'>) =>
  type;

/**
 * Position follows from the index alone, so the data is ignored. This holds as long as the cards
 * share one width and one separator.
 */
export const scanReceiptsUserAccumulatorsSmallCardListItemLayout = (_data: unknown, index: number) =>
  measureListItemLayout(
    getScanReceiptsUserAccumulatorsSmallCardListItemWidth(),
    SCAN_RECEIPTS_USER_ACCUMULATORS_SMALL_CARD_LIST_ITEM_SEPARATOR_WIDTH,
    index,
  );

interface SmallCardProps {
  style?: StyleProp<ViewStyle>;
  /**
   * Without a limit the hook writes the balance in its place, so both figures of the card agree.
   */
  data: Pick<UserAccumulator, 'type' | 'balance' | 'limit'>;
}

/** What the visitor has collected, of how much; a press offers to write to the campaign. */
export const ScanReceiptsUserAccumulatorsSmallCardListItem = ({ style, data }: SmallCardProps) => {
  const text = useText();
  const { balance, limit, backgroundColor, offerContact } = useAccumulatorCard(data);

  // The label is one text with embedded tokens: the token "limit" becomes a nested bold text, and
  // any other token is replaced by the plain balance. A translation can thus put the two amounts
  // in either order. The background is drawn first, then the picture, then the text, so that later
  // ones lie on top.
  return (
    <PressArea onPress={offerContact} style={[styles.card, { backgroundColor }, style]}>
      <AppImage
        fit="cover"
        source={{ uri: BundledImages.scanReceiptsSmallCardBackground }}
        style={[styles.background, { width: getScanReceiptsUserAccumulatorsSmallCardListItemWidth() }]}
      />
      <AppImage source={{ uri: BundledImages.scanReceiptsSmallCardImage }} style={styles.picture} />
      <AppText numberOfLines={2} style={styles.amount}>
        {renderStringWithEmbeddedLinks(
          text('scan_receipts_user_accumulators_small_card_list_item_amount_label'),
          (key, token) =>
            token === 'limit' ? (
              <AppText key={key} style={styles.limit}>
                {limit}
              </AppText>
            ) : (
              balance
            ),
        )}
      </AppText>
    </PressArea>
  );
};

/** Lies over the lower edge of its parent. */
export const ScanReceiptsUserAccumulatorsSmallCardList = ({
  contentContainerStyle,
}: {
  contentContainerStyle?: StyleProp<ViewStyle>;
}) => {
  // The shallow comparison goes through the array's entries, so a new array holding the same
  // records causes no render.
  const accumulators = useAppSelector(UserSelectors.scanReceiptsAccumulators, shallowEqual);
  // Despite its name, `only` is the first of however many there are. With three records it holds
  // the first and `others` two, and the row then gets the full `accumulators` list, not `others`.
  const [only, ...others] = accumulators ?? [];

  if (!only) return null;
  return (
    <View style={styles.strip} pointerEvents="box-none">
      {others.length ? (
        <CardRow
          cardWidth={getScanReceiptsUserAccumulatorsSmallCardListItemWidth()}
          contentContainerStyle={[styles.row, contentContainerStyle]}
          data={accumulators}
          gap={SCAN_RECEIPTS_USER_ACCUMULATORS_SMALL_CARD_LIST_ITEM_SEPARATOR_WIDTH}
          // Two missions of a visitor can be of one type.
          keyExtractor={(item, index) => `${scanReceiptsUserAccumulatorsSmallCardListItemKeyExtractor(item)}${index}`}
          renderItem={(item) => <ScanReceiptsUserAccumulatorsSmallCardListItem data={item} />}
        />
      ) : (
        <View style={[styles.single, contentContainerStyle]}>
          <ScanReceiptsUserAccumulatorsSmallCardListItem data={only} />
        </View>
      )}
    </View>
  );
};

/**
 * The picture is 68 wide and the text starts at 60, so their boxes overlap by 8. The clipped
 * overflow is what gives the absolutely placed background the card's rounded corners.
 */
const styles = StyleSheet.create({
  gap: { width: SCAN_RECEIPTS_USER_ACCUMULATORS_SMALL_CARD_LIST_ITEM_SEPARATOR_WIDTH },
  strip: { position: 'absolute', right: 0, bottom: 0, left: 0 },
  row: { paddingVertical: SCAN_RECEIPTS_USER_ACCUMULATORS_SMALL_CARD_LIST_ITEM_SEPARATOR_WIDTH },
  single: { padding: SCAN_RECEIPTS_USER_ACCUMULATORS_SMALL_CARD_LIST_ITEM_SEPARATOR_WIDTH },
  card: {
    height: SCAN_RECEIPTS_USER_ACCUMULATORS_SMALL_CARD_LIST_ITEM_HEIGHT,
    justifyContent: 'center',
    paddingLeft: 60,
    paddingRight: 16,
    borderRadius: 10,
    overflow: 'hidden',
  },
  background: {
    position: 'absolute',
    top: 0,
    left: 0,
    height: SCAN_RECEIPTS_USER_ACCUMULATORS_SMALL_CARD_LIST_ITEM_HEIGHT,
  },
  picture: { position: 'absolute', bottom: 0, left: 0, width: 68, height: 65 },
  amount: { ...fonts.lato.regular, fontSize: 16, lineHeight: 22, color: Colors.white1 },
  limit: { ...fonts.lato.bold },
});
