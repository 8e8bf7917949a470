/*
 * Shows until when a deal is valid, as a small caption above a value. Three layers build on each
 * other: the base takes both texts, the next fills in the translated caption, and the last reads
 * the end from the deal's record. A change in the base therefore shows in all of them.
 */
import { type StyleProp, type TextStyle, View, type ViewStyle } from 'react-native';

import { AppText } from '@/components/text/AppText';
import { useText } from '@/services/useText';

import type { DealOrCoupon } from '../services/dealRecords';
import { getDealEnd } from '../services/dealRules';
import { dealLabelStyles } from './dealLabelStyles';
import { useDealColors } from './useDealColors';

interface ValueLabelProps {
  style?: StyleProp<ViewStyle>;
  useListItemStyle?: boolean;
  /**
   * This and `valueStyle` come last in their lists of styles, so they can override even the
   * colour.
   */
  titleStyle?: StyleProp<TextStyle>;
  valueStyle?: StyleProp<TextStyle>;
}

interface BaseDealValidUntilLabelProps extends ValueLabelProps {
  title?: string;
  value?: string;
}

export const BaseDealValidUntilLabel = ({
  style,
  useListItemStyle = false,
  title,
  titleStyle,
  value,
  valueStyle,
}: BaseDealValidUntilLabelProps) => {
  const colors = useDealColors(useListItemStyle);
  return (
    <View style={style}>
      <AppText numberOfLines={1} style={[dealLabelStyles.caption, { color: colors.caption }, titleStyle]}>
        {title}
      </AppText>
      <AppText numberOfLines={1} style={[dealLabelStyles.value, { color: colors.value }, valueStyle]}>
        {value ?? ''}
      </AppText>
    </View>
  );
};

/** `value` is the date as it is to be read. */
export const WordPressDealValidUntilLabel = (props: Omit<BaseDealValidUntilLabelProps, 'title'>) => {
  const text = useText();
  return <BaseDealValidUntilLabel {...props} title={text('deal_list_item_valid_until_label')} />;
};

/**
 * The end comes from the deal rules as a text ready to be read; nothing is formatted here.
 */
export const VantorHubDealValidUntilLabel = ({ item, ...props }: ValueLabelProps & { item: DealOrCoupon }) => (
  <WordPressDealValidUntilLabel {...props} value={getDealEnd(item)} />
);
