/*
 * Lays out one deal of the content site as a row, from the same base parts as the other deal rows.
 * Unlike the platform's row it dispatches nothing and has no overlay: a press hands the whole item
 * to the parent.
 */
import { memo } from 'react';

import { formatExpiryDate } from '@/services/dates';

import type { WordPressDeal } from '../services/dealRecords';
import {
  BaseDealListItem,
  BaseDealListItemAdditionalDetailsContainer,
  BaseDealListItemCommonStyles,
  BaseDealListItemDetailsContainer,
  BaseDealListItemImage,
  BaseDealListItemInnerContainer,
  BaseDealListItemStoreLabel,
} from './BaseDealListItem';
import { WordPressDealTitleLabel } from './DealTitleLabel';
import { WordPressDealValidUntilLabel } from './DealValidUntilLabel';

/**
 * The row is memoized with a shallow comparison, so a parent that passes a new `onItemPress` on
 * each render makes it render again.
 */
interface WordPressDealListItemProps {
  item: WordPressDeal;
  /**
   * Without it the row still takes the press, but nothing happens.
   */
  onItemPress?: (item: WordPressDeal) => void;
}

/** A deal of the centre's site as a row. */
export const WordPressDealListItem = memo(({ item, onItemPress }: WordPressDealListItemProps) => (
  <BaseDealListItem onItemPress={() => onItemPress?.(item)}>
    <BaseDealListItemInnerContainer>
      <BaseDealListItemImage url={item.image} />
      <BaseDealListItemDetailsContainer>
        <BaseDealListItemStoreLabel>{item.storeName}</BaseDealListItemStoreLabel>
        <WordPressDealTitleLabel style={BaseDealListItemCommonStyles.titleLabel} useListItemStyle>
          {item.title}
        </WordPressDealTitleLabel>
        <BaseDealListItemAdditionalDetailsContainer>
          <WordPressDealValidUntilLabel
            style={BaseDealListItemCommonStyles.validUntilLabel}
            useListItemStyle
            value={formatExpiryDate(item.endDate)}
          />
        </BaseDealListItemAdditionalDetailsContainer>
      </BaseDealListItemDetailsContainer>
    </BaseDealListItemInnerContainer>
  </BaseDealListItem>
));
