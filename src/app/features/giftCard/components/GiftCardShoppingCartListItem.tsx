/*
 * Shows one cart line with its prices broken down, and lets the user change the number of cards or
 * remove the line. Prices are derived from the props on every render and nothing is stored, so a
 * new quantity from the parent updates all the rows together.
 */
import { StyleSheet, View } from 'react-native';

import { TextLink } from '@/components/buttons/TextLink';
import { AppImage } from '@/components/image/AppImage';
import { AppText } from '@/components/text/AppText';
import { Colors } from '@/constants/Colors';
import { Images } from '@/constants/Images';
import { gaps } from '@/constants/spacing';
import { textStyles } from '@/constants/textStyles';
import { fillPlaceholders } from '@/services/texts';
import { useText } from '@/services/useText';

import { priceLine, writePrice } from '../services/giftCardPrices';
import { PackageKind } from '../services/giftCardRecords';
import { AddRemoveForm } from './AddRemoveForm';
import { PriceRow } from './PriceRow';

interface GiftCardShoppingCartListItemProps {
  /** From 0. */
  index: number;
  /**
   * Chooses the kind of package for the prices and also whether the row for boxes appears.
   */
  isPremium: boolean;
  quantity: number;
  /**
   * A number here, whereas the line being edited holds its amount as text.
   */
  amount: number;
  /** Lines of the cart; the only one cannot be removed. */
  numRequests: number;
  /**
   * Gets the new count, not the difference; the stepper does not go below 0.
   */
  setQuantity: (quantity: number, index: number) => void;
  /**
   * Offered only when the cart has more than one line.
   */
  onRemoveItem: (index: number) => void;
}

/** A line of the finished cart with its prices. */
export const GiftCardShoppingCartListItem = ({
  index,
  isPremium,
  quantity,
  amount,
  numRequests,
  setQuantity,
  onRemoveItem,
}: GiftCardShoppingCartListItemProps) => {
  const text = useText();
  // Index 0 is shown as request 1; the text also tells a screen reader which line a button belongs
  // to.
  const order = fillPlaceholders(text('gift_card_item_request_label'), { request: index + 1 });
  const kindOfPackage = isPremium ? PackageKind.PREMIUM : PackageKind.TRADITIONAL;
  // The subtotal is taken from the same calculation as its parts and not added up here, so the
  // pricing rule stays in one place.
  const { cards, fees, boxes, subtotal } = priceLine({ quantity, amount, kindOfPackage });

  return (
    <View style={styles.item}>
      <View style={styles.head}>
        <AppImage source={Images.icGiftCard} style={styles.icon} tintColor={Colors.amaranth} />
        <AppText accessibilityRole="header" style={styles.title}>
          {order}
        </AppText>
        {numRequests > 1 && (
          <TextLink
            accessibilityLabel={`${order}: ${text('gift_card_item_remove_label')}`}
            label={text('gift_card_item_remove_label')}
            onPress={() => onRemoveItem(index)}
          />
        )}
      </View>
      <PriceRow label={text('gift_card_shopping_cart_screen_item_label_1')} price={writePrice(cards)} />
      <PriceRow label={text('gift_card_shopping_cart_screen_item_label_2')} price={writePrice(fees)} />
      {isPremium && <PriceRow label={text('gift_card_shopping_cart_screen_item_label_3')} price={writePrice(boxes)} />}
      <PriceRow
        isBold
        label={text('gift_card_shopping_cart_screen_item_subtotal_label')}
        price={writePrice(subtotal)}
      />
      <AddRemoveForm
        numCards={quantity}
        onAddPress={() => setQuantity(quantity + 1, index)}
        onRemovePress={() => setQuantity(quantity - 1, index)}
        order={order}
        style={styles.stepper}
      />
    </View>
  );
};

/**
 * The title takes the free width and so pushes the remove link to the far edge. The stepper aligns
 * to the start because it would otherwise stretch across the item, with its buttons at opposite
 * ends.
 */
const styles = StyleSheet.create({
  item: { gap: gaps.tight, paddingVertical: gaps.normal },
  head: { minHeight: 44, flexDirection: 'row', alignItems: 'center', gap: gaps.tight },
  icon: { width: 24, height: 24 },
  title: { ...textStyles.subject, flex: 1 },
  stepper: { alignSelf: 'flex-start', gap: gaps.near, marginTop: gaps.tight },
});
