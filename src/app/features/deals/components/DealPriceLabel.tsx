/*
 * Shows what a deal offers in money: either the old and the new price, or how much is taken off.
 * The last component makes that choice by the deal's own rules and hands its props on unchanged.
 * Figures and prices come ready from the deal rules; here they are only set in type, small and to
 * the left in a list, larger or to the right elsewhere. The two forms must accept the same props,
 * since either may be drawn for any deal.
 */
import { type StyleProp, StyleSheet, View, type ViewStyle } from 'react-native';

import { AppText } from '@/components/text/AppText';
import { speakPrices, SpokenAsOne } from '@/components/text/SpokenAsOne';
import { fonts } from '@/constants/fonts';
import { useText } from '@/services/useText';

import type { DealOrCoupon } from '../services/dealRecords';
import { getDealPrices, getDiscountFigure, vantorHubDealHasNewPriceLabel } from '../services/dealRules';
import { dealLabelStyles } from './dealLabelStyles';
import { useDealColors } from './useDealColors';

interface DealPriceLabelProps {
  style?: StyleProp<ViewStyle>;
  /**
   * True in a row of a list. It selects the colours as well as the sizes and the alignment.
   */
  useListItemStyle?: boolean;
  /** False where it does not stand on a card to press. */
  isInButton?: boolean;
  item: DealOrCoupon;
}

/** How much a deal takes off. */
export const VantorHubDealDiscountLabel = ({ style, useListItemStyle = false, item }: DealPriceLabelProps) => {
  const text = useText();
  const colors = useDealColors(useListItemStyle);
  // False in a list, and React Native skips a false entry in a list of styles.
  const aligned = !useListItemStyle && dealLabelStyles.alignedRight;
  // May be missing. Both lines are then drawn without any words, and the label keeps its place in
  // the layout.
  const discount = getDiscountFigure(item);

  // The figure is a text within a text: it has its own size but stays on one line with the prefix
  // and the suffix, and takes its colour from the outer text.
  return (
    <View style={style}>
      <AppText numberOfLines={1} style={[dealLabelStyles.caption, { color: colors.caption }, aligned]}>
        {discount ? text('deal_list_item_discount_up_to_label') : ''}
      </AppText>
      <AppText numberOfLines={1} style={[dealLabelStyles.value, { color: colors.value }, aligned]}>
        {discount?.prefix}
        <AppText style={useListItemStyle ? styles.figure : styles.largeFigure}>{discount?.figure}</AppText>
        {discount?.suffix}
      </AppText>
    </View>
  );
};

/** What a thing cost before, struck through, and what it costs now. */
export const VantorHubDealNewPriceLabel = ({
  style,
  useListItemStyle = false,
  isInButton = true,
  item,
}: DealPriceLabelProps) => {
  const text = useText();
  const colors = useDealColors(useListItemStyle);
  // Each price comes as two texts, so that the cents can be set smaller. They are joined for
  // speech with nothing between them, so a decimal sign has to be part of one of the two already.
  const { before, now } = getDealPrices(item);
  // One colour for both prices and, through `colors.value`, for the line that strikes out the old
  // one.
  const color = { color: colors.value };

  // On the screen the prices are several pieces of text, and the line through the old one cannot
  // be heard. `SpokenAsOne` therefore gets a single label that names both prices.
  return (
    <View style={[!useListItemStyle && styles.alignedRight, style]}>
      <AppText style={[dealLabelStyles.caption, { color: colors.caption }]}>
        {text('deal_list_item_new_price_label')}
      </AppText>
      <SpokenAsOne
        isInButton={isInButton}
        label={speakPrices(`${before.euros}${before.cents} €`, `${now.euros}${now.cents} €`)}
        style={useListItemStyle ? styles.sideBySide : styles.alignedRight}
      >
        <View style={styles.before}>
          <AppText numberOfLines={1} style={[styles.oldPrice, color]}>
            € {before.euros}
            <AppText style={styles.smallCents}>{before.cents}</AppText>
          </AppText>
          <View style={[styles.strike, { backgroundColor: colors.value }]} />
        </View>
        <AppText numberOfLines={1} style={[styles.newPrice, color]}>
          €{now.euros}
          <AppText style={styles.cents}>{now.cents}</AppText>
        </AppText>
      </SpokenAsOne>
    </View>
  );
};

/** The price or the discount, whichever a deal has. */
export const VantorHubDealPriceLabel = (props: DealPriceLabelProps) =>
  vantorHubDealHasNewPriceLabel(props.item) ? (
    <VantorHubDealNewPriceLabel {...props} />
  ) : (
    <VantorHubDealDiscountLabel {...props} />
  );

const styles = StyleSheet.create({
  figure: { fontSize: 18, lineHeight: 20 },
  largeFigure: { fontSize: 28, lineHeight: 32 },
  alignedRight: { alignItems: 'flex-end' },
  sideBySide: { flexDirection: 'row', alignItems: 'baseline', gap: 6 },
  before: { justifyContent: 'center' },
  strike: { position: 'absolute', left: 0, right: 0, height: 1 },
  oldPrice: { ...fonts.lato.regular, fontSize: 13, lineHeight: 18 },
  smallCents: { fontSize: 10 },
  newPrice: { ...fonts.lato.bold, fontSize: 18, lineHeight: 22 },
  cents: { fontSize: 13 },
});
