/*
 * Draws one deal or coupon as a pressable row, with a coupon button and a sold-out label laid over
 * it. The row and its button choose alike: a callback from the parent wins, otherwise a store
 * action is dispatched. Whether the button shows depends on a store rule about the item and on
 * `disabled`, while the sold-out label follows its own prop alone.
 */
import { memo } from 'react';
import { StyleSheet, View } from 'react-native';

import { PressArea } from '@/components/buttons/PressArea';
import { AppImage } from '@/components/image/AppImage';
import { AppText } from '@/components/text/AppText';
import { Colors } from '@/constants/Colors';
import { fonts } from '@/constants/fonts';
import { Images } from '@/constants/Images';
import { ExclusiveContentIcon } from '@/features/exclusiveContent/components/ExclusiveContentIcon';
import { useText } from '@/services/useText';
import { ConfigSelectors } from '@/store/config/configSlice';
import { useAppDispatch, useAppSelector } from '@/store/hooks';

import type { DealOrCoupon } from '../services/dealRecords';
import { getDealImage, isVantorHubDealItem, vantorHubDealCanBeApplied } from '../services/dealRules';
import { vantorHubDealActions } from '../store/vantorHubDealActions';
import {
  BASE_DEAL_LIST_ITEM_HEIGHT,
  BASE_DEAL_LIST_ITEM_IMAGE_WIDTH,
  BaseDealListItem,
  BaseDealListItemAdditionalDetailsContainer,
  BaseDealListItemCommonStyles,
  BaseDealListItemDetailsContainer,
  BaseDealListItemImage,
  BaseDealListItemInnerContainer,
  BaseDealListItemStoreLabel,
} from './BaseDealListItem';
import { VantorHubDealPriceLabel } from './DealPriceLabel';
import { VantorHubDealTitleLabel } from './DealTitleLabel';
import { VantorHubDealValidUntilLabel } from './DealValidUntilLabel';
import { useSaveCouponName } from './useSaveCouponName';

/**
 * The type parameter lets a caller with a narrower item type get that same type back in its
 * callbacks.
 */
interface VantorHubDealListItemProps<Item extends DealOrCoupon> {
  item: Item;
  disabled?: boolean;
  /**
   * Independent of `disabled`: it only draws the label, so a parent that wants the row blocked as
   * well passes both.
   */
  showSoldOutOverlay?: boolean;
  /** In place of opening the deal. */
  overrideOnItemPress?: (item: Item) => void;
  /** In place of saving the deal as a coupon. */
  overrideOnCouponButtonPress?: (item: Item) => void;
}

/**
 * List keys are strings, hence the conversion. Two entries with the same promotion in one list
 * would get the same key.
 */
export const vantorHubDealListItemKeyExtractor = ({ promotionId }: DealOrCoupon): string => String(promotionId);

/**
 * Kept apart from its export because `memo` drops the type parameter, which the cast there
 * restores. Props are compared shallowly, so a parent that passes new callbacks on each render
 * makes the row render again.
 */
const VantorHubDealListItemView = <Item extends DealOrCoupon>({
  item,
  disabled = false,
  showSoldOutOverlay = false,
  overrideOnItemPress,
  overrideOnCouponButtonPress,
}: VantorHubDealListItemProps<Item>) => {
  const text = useText();
  const saveName = useSaveCouponName(item);
  const dispatch = useAppDispatch();
  // The hook has to stay left of `&&`: after `!disabled` it would be skipped for disabled rows,
  // and the order of hooks would change whenever `disabled` does.
  const canBeApplied = useAppSelector(vantorHubDealCanBeApplied(item)) && !disabled;
  const buttonColor = useAppSelector((state) => ConfigSelectors.themeConfig(state).action_color);

  const open = () =>
    overrideOnItemPress ? overrideOnItemPress(item) : dispatch(vantorHubDealActions.navigateVantorHubDealDetails(item));
  // Without an override, an item that `isVantorHubDealItem` turns down is not saved and the press
  // does nothing.
  const save = () => {
    if (overrideOnCouponButtonPress) overrideOnCouponButtonPress(item);
    else if (isVantorHubDealItem(item)) dispatch(vantorHubDealActions.applyCouponHere(item));
  };

  // The sold-out label takes no touches, so a press on it reaches the row beneath.
  return (
    <BaseDealListItem
      disabled={disabled}
      onItemPress={open}
      renderOverlay={
        <>
          {canBeApplied && (
            <PressArea
              accessibilityLabel={saveName}
              onPress={save}
              style={[styles.couponButton, { backgroundColor: buttonColor }]}
            >
              <AppImage source={Images.icCouponFilled} style={styles.couponIcon} tintColor={Colors.white1} />
            </PressArea>
          )}
          {showSoldOutOverlay && (
            <View pointerEvents="none" style={styles.soldOut}>
              <AppText style={styles.soldOutLabel}>{text('deal_list_item_sold_out_label')}</AppText>
            </View>
          )}
        </>
      }
    >
      <BaseDealListItemInnerContainer>
        <BaseDealListItemImage url={getDealImage(item)} />
        <BaseDealListItemDetailsContainer>
          <BaseDealListItemStoreLabel>{item.storeName}</BaseDealListItemStoreLabel>
          <VantorHubDealTitleLabel item={item} style={BaseDealListItemCommonStyles.titleLabel} useListItemStyle />
          <BaseDealListItemAdditionalDetailsContainer>
            <VantorHubDealValidUntilLabel
              item={item}
              style={BaseDealListItemCommonStyles.validUntilLabel}
              useListItemStyle
            />
            <VantorHubDealPriceLabel item={item} style={styles.price} useListItemStyle />
          </BaseDealListItemAdditionalDetailsContainer>
        </BaseDealListItemDetailsContainer>
      </BaseDealListItemInnerContainer>
      {isVantorHubDealItem(item) && item.isExclusive && <ExclusiveContentIcon style={styles.crown} />}
    </BaseDealListItem>
  );
};

/** A deal of the platform, or a visitor's coupon of one, as a row. */
export const VantorHubDealListItem = memo(VantorHubDealListItemView) as typeof VantorHubDealListItemView;

/**
 * The button is centred by its height: in a row 100 high, (100 - 34) / 2 leaves 33 above and
 * below. Its left corners have a radius of 17, half of 34, so that side is a half circle while the
 * right side lies flat on the row's edge. The sold-out box is only as wide as the picture.
 */
const styles = StyleSheet.create({
  crown: { position: 'absolute', top: 10, left: 10 },
  price: { flex: 1, justifyContent: 'space-between', marginBottom: 10 },
  couponButton: {
    position: 'absolute',
    top: (BASE_DEAL_LIST_ITEM_HEIGHT - 34) / 2,
    right: 0,
    width: 32,
    height: 34,
    alignItems: 'center',
    justifyContent: 'center',
    borderTopLeftRadius: 17,
    borderBottomLeftRadius: 17,
  },
  couponIcon: { width: 18, height: 18 },
  soldOut: {
    position: 'absolute',
    top: 0,
    left: 0,
    width: BASE_DEAL_LIST_ITEM_IMAGE_WIDTH,
    height: BASE_DEAL_LIST_ITEM_HEIGHT,
    alignItems: 'center',
    justifyContent: 'center',
  },
  soldOutLabel: {
    ...fonts.lato.ultraBold,
    fontSize: 20,
    textTransform: 'uppercase',
    color: Colors.black,
    opacity: 0.4,
    transform: [{ rotate: '-45deg' }],
  },
});
