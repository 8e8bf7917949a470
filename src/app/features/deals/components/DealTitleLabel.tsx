/*
 * Draws the title of a deal, in one size for lists and a larger, centred one elsewhere. The base
 * label takes a ready text; the variant for records finds the text first and then hands over to
 * it.
 */
import { type StyleProp, StyleSheet, type TextStyle } from 'react-native';

import { AppText } from '@/components/text/AppText';
import { fonts } from '@/constants/fonts';
import { ConfigSelectors } from '@/store/config/configSlice';
import { useAppSelector } from '@/store/hooks';

import type { DealOrCoupon } from '../services/dealRecords';
import { getVantorHubDealTitle } from '../services/dealRules';
import { useDealColors } from './useDealColors';

interface DealTitleLabelProps {
  style?: StyleProp<TextStyle>;
  useListItemStyle?: boolean;
}

/** Two lines at most, always with the room for both. */
export const BaseDealTitleLabel = ({
  style,
  useListItemStyle = false,
  children,
}: DealTitleLabelProps & { children?: string }) => (
  <AppText
    numberOfLines={2}
    style={[useListItemStyle ? styles.inList : styles.large, { color: useDealColors(useListItemStyle).value }, style]}
  >
    {children}
  </AppText>
);

/**
 * These deals bring their title as plain text, so the base label serves as it is.
 */
export const WordPressDealTitleLabel = BaseDealTitleLabel;

/**
 * `item` is taken out of the props, so only what the base label knows is passed on.
 */
export const VantorHubDealTitleLabel = ({ item, ...props }: DealTitleLabelProps & { item: DealOrCoupon }) => {
  // The title may depend on the translations, so a change of them draws the label again.
  const translations = useAppSelector(ConfigSelectors.translationsConfig);
  return <BaseDealTitleLabel {...props}>{getVantorHubDealTitle(translations, item)}</BaseDealTitleLabel>;
};

/**
 * Each height is exactly two lines: 2 × 18 = 36 and 2 × 24 = 48. Change it together with
 * `lineHeight`.
 */
const styles = StyleSheet.create({
  // Any more height, and a browser shows the tips of a third line.
  inList: { ...fonts.lato.bold, height: 36, marginBottom: 4, fontSize: 14, lineHeight: 18 },
  large: { ...fonts.lato.bold, height: 48, fontSize: 18, lineHeight: 24, textAlign: 'center' },
});
