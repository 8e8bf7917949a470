import { Colors } from '@/constants/Colors';
import { ConfigSelectors } from '@/store/config/configSlice';
import { useAppSelector } from '@/store/hooks';

/** The two looks of a deal's texts: that of lists and pages, and that of the cards, in the centre's colours. */
export const useDealColors = (useListItemStyle: boolean): { caption: string; value: string } => {
  const theme = useAppSelector(ConfigSelectors.themeConfig);
  return useListItemStyle
    ? { caption: Colors.dustyGray2, value: Colors.mineShaft1 }
    : {
        caption: theme.deals_carousel_item_text_secondary_color,
        value: theme.deals_carousel_item_text_primary_color,
      };
};
