/*
 * Lists the accumulators of the user from the store, one coloured card for each, or a placeholder
 * when there are none. A card gets its figures, colour and press handler from `useAccumulatorCard`
 * and puts them into translated texts. The amount goes through the text twice: first as plain
 * strings, to count its characters and choose a font size, then as elements, to set the limit in
 * bold.
 */
import { FlatList, StyleSheet, useWindowDimensions, View } from 'react-native';
import { useSafeAreaInsets } from 'react-native-safe-area-context';

import { PressArea } from '@/components/buttons/PressArea';
import { AppImage } from '@/components/image/AppImage';
import { NothingToShow } from '@/components/placeholders/NothingToShow';
import { AppText } from '@/components/text/AppText';
import { BundledImages } from '@/constants/BundledImages';
import { Colors } from '@/constants/Colors';
import { fonts } from '@/constants/fonts';
import { SIDE_MARGIN } from '@/constants/spacing';
import { useAccumulatorCard } from '@/features/scanReceipts/components/useAccumulatorCard';
import { fillPlaceholders, renderStringWithEmbeddedLinks } from '@/services/texts';
import { useText } from '@/services/useText';
import type { UserAccumulator } from '@/store/dealsAndRewards/rewardRecords';
import { useAppSelector } from '@/store/hooks';
import { UserSelectors } from '@/store/user/userSlice';

/**
 * A least height only: a card grows when its texts need more.
 */
const SCAN_RECEIPTS_USER_ACCUMULATORS_BIG_CARD_LIST_ITEM_HEIGHT = 200;
/**
 * Serves both as the gap between two cards and as the padding around the list, so a change moves
 * both.
 */
const SCAN_RECEIPTS_USER_ACCUMULATORS_BIG_CARD_LIST_ITEM_SEPARATOR_HEIGHT = 20;

/**
 * Kept outside the component so that the list gets the same function at each render; a new one
 * each time would count as another component type and mount the separators again. `styles` is
 * declared further down, which works because this runs only at rendering.
 */
const renderScanReceiptsUserAccumulatorsBigCardListItemSeparator = () => <View style={styles.gap} />;

/**
 * Upper bound for `fitAmount`. In a width of 300, 20 characters give 300 / (20 * 0.48) = 31.25,
 * while 10 characters would give 62.5 and are held at 41. An empty amount divides by zero, which
 * gives Infinity and so 41 too.
 */
const LARGEST_AMOUNT = 41;
/** Width of a figure, as a part of the font size. */
const FIGURE_WIDTH = 0.48;

/** The font size at which an amount stands on one line: a browser doesn't shrink a text by itself. */
const fitAmount = (amount: string, width: number) => Math.min(LARGEST_AMOUNT, width / (amount.length * FIGURE_WIDTH));

/** How far the visitor has come with their receipts; a press offers to write to the campaign. */
const ScanReceiptsUserAccumulatorsBigCardListItem = ({ data }: { data: UserAccumulator }) => {
  const text = useText();
  // Follows the window, so a rotation sizes the card's background and the amount anew. The
  // background is a square of this side; the amount has a further margin less on both sides, for
  // the padding of the card.
  const side = useWindowDimensions().width - 2 * SIDE_MARGIN;
  const { balance, limit, backgroundColor, offerContact } = useAccumulatorCard(data);
  const cardText = (name: string) => text(`scan_receipts_user_accumulators_big_card_list_item_${name}_label`);
  const amounts = (token: string) => (token === 'limit' ? limit : balance);
  // The same text as the one drawn below, but with strings for its tokens: an element has no
  // length that could be counted. Both passes must treat tokens alike, with `limit` as the limit
  // and whatever else as the balance, or the font size would be worked out for another text.
  const amount = renderStringWithEmbeddedLinks(cardText('amount'), (_key, token) => amounts(token)).join('');

  // The two pictures are positioned absolutely and come before the texts, so they take no room and
  // lie behind them. The card cuts off what reaches over its edge, since the square background can
  // be taller than the card.
  return (
    <PressArea onPress={offerContact} style={[styles.card, { backgroundColor }]}>
      <AppImage
        fit="cover"
        source={{ uri: BundledImages.scanReceiptsBigCardBackground }}
        style={[styles.background, { width: side, height: side }]}
      />
      <AppImage source={{ uri: BundledImages.scanReceiptsBigCardImage }} style={styles.picture} />
      <AppText numberOfLines={1} style={[styles.amount, { fontSize: fitAmount(amount, side - 2 * SIDE_MARGIN) }]}>
        {renderStringWithEmbeddedLinks(cardText('amount'), (key, token) =>
          token === 'limit' ? (
            <AppText key={key} style={styles.limit}>
              {limit}
            </AppText>
          ) : (
            balance
          ),
        )}
      </AppText>
      <AppText numberOfLines={3} style={styles.description}>
        {fillPlaceholders(cardText('description'), { limit })}
      </AppText>
    </PressArea>
  );
};

/** Everything that the visitor has collected with receipts. */
export const UserProfileScanReceiptsAccumulatorsTab = () => {
  // Joins the bottom padding of the list, so that the last card can be scrolled clear of the
  // system's strip.
  const { bottom } = useSafeAreaInsets();
  const accumulators = useAppSelector(UserSelectors.accumulators);

  return (
    <FlatList
      contentContainerStyle={[styles.list, { paddingBottom: SIDE_MARGIN + bottom }]}
      data={accumulators}
      ItemSeparatorComponent={renderScanReceiptsUserAccumulatorsBigCardListItemSeparator}
      // Two missions of a visitor can be of one type.
      keyExtractor={({ type }, index) => `${type}${index}`}
      ListEmptyComponent={<NothingToShow reason="nothingThere" />}
      renderItem={({ item }) => <ScanReceiptsUserAccumulatorsBigCardListItem data={item} />}
    />
  );
};

/**
 * `flexGrow` lets the placeholder of an empty list fill the tab. The line height of the amount
 * stays at 50 when its font shrinks, so a long figure doesn't change the height of its row.
 */
const styles = StyleSheet.create({
  list: { flexGrow: 1, padding: SCAN_RECEIPTS_USER_ACCUMULATORS_BIG_CARD_LIST_ITEM_SEPARATOR_HEIGHT },
  gap: { height: SCAN_RECEIPTS_USER_ACCUMULATORS_BIG_CARD_LIST_ITEM_SEPARATOR_HEIGHT },
  card: {
    overflow: 'hidden',
    minHeight: SCAN_RECEIPTS_USER_ACCUMULATORS_BIG_CARD_LIST_ITEM_HEIGHT,
    padding: SIDE_MARGIN,
    borderRadius: 10,
  },
  background: { position: 'absolute', top: 0, left: 0 },
  picture: { position: 'absolute', right: 0, bottom: 0, width: 82, height: 65 },
  amount: { ...fonts.lato.regular, lineHeight: 50, color: Colors.white1 },
  limit: fonts.lato.bold,
  description: { ...fonts.lato.regular, marginTop: 12, fontSize: 20, lineHeight: 26, color: Colors.white1 },
});
