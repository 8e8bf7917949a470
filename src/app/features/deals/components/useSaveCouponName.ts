import { ConfigSelectors } from '@/store/config/configSlice';
import { useAppSelector } from '@/store/hooks';
import { useText } from '@/services/useText';

import type { DealOrCoupon } from '../services/dealRecords';
import { getVantorHubDealTitle } from '../services/dealRules';

/** What a screen reader says for the button that saves a deal's coupon: each deal of a list has the same one. */
export const useSaveCouponName = (item: DealOrCoupon): string => {
  const text = useText();
  const translations = useAppSelector(ConfigSelectors.translationsConfig);
  const deal = [item.storeName, getVantorHubDealTitle(translations, item)].filter(Boolean).join(', ');
  return `${deal}: ${text('deal_list_item_save_coupon_button')}`;
};
