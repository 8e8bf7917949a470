import { useNavigation } from '@react-navigation/native';
import { useState } from 'react';
import { StyleSheet, View } from 'react-native';
import { useSafeAreaInsets } from 'react-native-safe-area-context';

import { MainButton } from '@/components/buttons/MainButton';
import { FormScreen } from '@/components/form/FormScreen';
import { AppImage } from '@/components/image/AppImage';
import { AppText } from '@/components/text/AppText';
import { Colors } from '@/constants/Colors';
import { Images } from '@/constants/Images';
import { defaultActionButtonHeight } from '@/constants/sizes';
import { gaps } from '@/constants/spacing';
import { textStyles } from '@/constants/textStyles';
import { navigateGiftCardShippingMethods } from '@/navigation/navigate';
import { useScreenParams } from '@/navigation/useScreenParams';
import { useText } from '@/services/useText';

import { BoldText } from '../components/BoldText';
import { GiftCardListItem } from '../components/GiftCardListItem';
import { useRemovedNotice } from '../components/useRemovedNotice';
import { changeLine, isCartComplete, newLine, removeLine } from '../services/cartRules';
import { type GiftCardDraftItem, PackageKind } from '../services/giftCardRecords';

const FOOTER_HEIGHT = defaultActionButtonHeight + 70;

/** Puts the cart together: so many cards of this value, in this box. */
const GiftCardScreen = () => {
  const text = useText();
  const { bottom } = useSafeAreaInsets();
  const navigation = useNavigation();
  const { cartItems = [newLine] } = useScreenParams<'GiftCard'>();
  const [cart, setCart] = useState(cartItems);
  const { notice, tellRemoved } = useRemovedNotice(FOOTER_HEIGHT + bottom);
  const isComplete = isCartComplete(cart);

  const change = (index: number, change: Partial<GiftCardDraftItem>) => setCart(changeLine(cart, index, change));
  const remove = (index: number) => {
    setCart(removeLine(cart, index));
    tellRemoved(index);
  };
  const goOn = () => {
    // Who looks up the counter on the map comes back to screens that are built anew.
    navigation.setParams({ cartItems: cart } as never);
    navigateGiftCardShippingMethods({ cartItems: cart });
  };

  return (
    <View style={styles.screen}>
      <FormScreen
        title={text('gift_card_screen_header_bar_label')}
        footer={
          <>
            <MainButton isEnabled={isComplete} label={text('gift_card_screen_button_label')} onPress={goOn} />
            <View style={styles.info}>
              <AppImage source={Images.icInfo} style={styles.infoIcon} tintColor={Colors.gray80} />
              <AppText style={styles.infoText}>{text('gift_card_screen_info_label')}</AppText>
            </View>
          </>
        }
      >
        <BoldText style={textStyles.lead} word={text('gift_card_screen_title_word_bold')}>
          {text('gift_card_screen_title')}
        </BoldText>
        {cart.map(({ quantity, amount, kindOfPackage }, index) => (
          <GiftCardListItem
            // Lines have nothing of their own but their place, and keep nothing that could go astray.
            key={index}
            amount={amount}
            index={index}
            numRequests={cart.length}
            onRemoveItem={remove}
            quantity={quantity}
            setAmount={(value, position) => change(position, { amount: value })}
            setQuantity={(count, position) => change(position, { quantity: count })}
            setToggleActive={(isActive, position) =>
              change(position, { kindOfPackage: isActive ? PackageKind.PREMIUM : PackageKind.TRADITIONAL })
            }
            style={styles.line}
            toggleActive={kindOfPackage === PackageKind.PREMIUM}
          />
        ))}
        {(isComplete || cart.length > 1) && (
          <MainButton
            icon={Images.icAdd}
            label={text('gift_card_screen_new_order_button_label')}
            look="plain"
            onPress={() => setCart([...cart, newLine])}
            style={styles.add}
          />
        )}
      </FormScreen>
      {notice}
    </View>
  );
};

const styles = StyleSheet.create({
  screen: { flex: 1 },
  line: { marginTop: 44 },
  add: { marginTop: gaps.normal },
  info: { flexDirection: 'row', alignItems: 'center', justifyContent: 'center', gap: 6, marginTop: gaps.near },
  infoIcon: { width: 16, height: 16 },
  infoText: { ...textStyles.caption, flexShrink: 1 },
});

export default GiftCardScreen;
