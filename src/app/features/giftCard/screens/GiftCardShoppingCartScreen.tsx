/*
 * Shows the cards line by line with the price of the whole order, and lets the visitor change
 * quantities or remove lines before paying. The lines from the route are the starting value of a
 * local cart. Each change replaces that cart, from which the prices are worked out anew on the
 * next render. The button sends the changed cart on together with the delivery data, which passes
 * through untouched.
 */
import { Fragment, useState } from 'react';
import { StyleSheet, View } from 'react-native';
import { useSafeAreaInsets } from 'react-native-safe-area-context';

import { MainButton } from '@/components/buttons/MainButton';
import { FormScreen } from '@/components/form/FormScreen';
import { PaymentStatusStamp } from '@/components/payment/PaymentStatusStamp';
import { AppText } from '@/components/text/AppText';
import { SpokenAsOne } from '@/components/text/SpokenAsOne';
import { Colors } from '@/constants/Colors';
import { defaultActionButtonHeight } from '@/constants/sizes';
import { gaps } from '@/constants/spacing';
import { textStyles } from '@/constants/textStyles';
import { DashedLine } from '@/features/booking/components/DashedLine';
import { navigateGiftCardPaymentsMethods } from '@/navigation/navigate';
import { useScreenParams } from '@/navigation/useScreenParams';
import { useText } from '@/services/useText';
import { PaymentState } from '@/store/quva/paymentTypes';

import { GiftCardShoppingCartListItem } from '../components/GiftCardShoppingCartListItem';
import { PriceRow } from '../components/PriceRow';
import { useRemovedNotice } from '../components/useRemovedNotice';
import { changeLine, removeLine } from '../services/cartRules';
import { priceOrder, writePrice } from '../services/giftCardPrices';
import { PackageKind } from '../services/giftCardRecords';

const texts = 'gift_card_shopping_cart_screen';
const FOOTER_HEIGHT = defaultActionButtonHeight + 30;

/** What the cards cost, before they are paid. */
const GiftCardShoppingCartScreen = () => {
  // Splitting off the lines leaves all other parameters in delivery. Email, NIF and phone number
  // thus reach the payment step without being named here, and so would a field added later.
  const { cartItems, ...delivery } = useScreenParams<'GiftCardShoppingCart'>();
  const { sendOtherAddress, otherAddress, shippingName } = delivery;
  const text = useText();
  const { bottom } = useSafeAreaInsets();
  // The route's lines count only for the first render; later changes stay in this state and are
  // not written back to the parameters.
  const [cart, setCart] = useState(cartItems);
  const { notice, tellRemoved } = useRemovedNotice(FOOTER_HEIGHT + bottom);
  // Both results are cents. Two premium cards of 50 euros, shipped, make 10000 + 200 + 300 + 350 =
  // 10850, written as "108,50", with 2 × 23 = 46 cents of VAT. The shipping fee is the start of
  // the sum, so it counts once per order and not per line.
  const { total, vat } = priceOrder(cart, sendOtherAddress);

  const remove = (index: number) => {
    setCart(removeLine(cart, index));
    tellRemoved(index);
  };

  // Dashes stand between lines, not before the first. A new quantity replaces just that field of
  // its line, so amount and kind of package stay. The recipient's block appears only for shipped
  // orders, as the address fields are empty texts otherwise. The VAT row is for information:
  // priceOrder works it out separately and does not add it to the total.
  return (
    <View style={styles.screen}>
      <FormScreen
        title={text(`${texts}_header_bar_label`)}
        miniTitle={text('gift_card_shipping_methods_screen_header_bar_mini_label')}
        footer={
          <MainButton
            label={text(`${texts}_button_label`)}
            onPress={() => navigateGiftCardPaymentsMethods({ ...delivery, cartItems: cart })}
          />
        }
      >
        <View style={styles.head}>
          <AppText accessibilityRole="header" style={styles.title}>
            {text(`${texts}_title`)}
          </AppText>
          <PaymentStatusStamp state={PaymentState.FAILED} />
        </View>
        {cart.map(({ quantity, amount, kindOfPackage }, index) => (
          <Fragment key={index}>
            {index > 0 && <DashedLine />}
            <GiftCardShoppingCartListItem
              amount={amount}
              index={index}
              isPremium={kindOfPackage === PackageKind.PREMIUM}
              numRequests={cart.length}
              onRemoveItem={remove}
              quantity={quantity}
              setQuantity={(count, position) => setCart(changeLine(cart, position, { quantity: count }))}
            />
          </Fragment>
        ))}
        {sendOtherAddress && (
          <View style={styles.block}>
            <AppText style={textStyles.sectionTitle}>{text(`${texts}_shipping_subtitle`)}</AppText>
            <SpokenAsOne style={styles.recipient}>
              <AppText style={styles.name}>{shippingName}</AppText>
              <AppText style={textStyles.label}>{text(`${texts}_shipping_value`)}</AppText>
            </SpokenAsOne>
            <AppText style={textStyles.label}>
              {`${otherAddress.street}, ${otherAddress.zipCode} ${otherAddress.city}`}
            </AppText>
          </View>
        )}
        <View style={styles.block}>
          <AppText style={textStyles.sectionTitle}>{text(`${texts}_resume_subtitle`)}</AppText>
          <PriceRow isBold label={text(`${texts}_total_label`)} price={writePrice(total)} />
          <PriceRow label={text(`${texts}_iva_label`)} price={writePrice(vat)} />
        </View>
      </FormScreen>
      {notice}
    </View>
  );
};

const styles = StyleSheet.create({
  screen: { flex: 1 },
  head: { flexDirection: 'row', alignItems: 'center', justifyContent: 'space-between', gap: gaps.near },
  title: { ...textStyles.heading, flexShrink: 1 },
  block: {
    gap: gaps.tight,
    marginTop: gaps.normal,
    padding: gaps.normal,
    borderRadius: 12,
    backgroundColor: Colors.gray10,
  },
  recipient: { flexDirection: 'row', justifyContent: 'space-between', gap: gaps.normal },
  name: { ...textStyles.name, flexShrink: 1 },
});

export default GiftCardShoppingCartScreen;
