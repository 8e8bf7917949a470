/*
 * Lets the visitor choose between picking the cards up and having them sent, and gathers the
 * recipient's data for the second case. The chosen tile and the consent are state of this screen,
 * while the person's fields live in the form that usePersonForm returns. Pressing the button
 * checks that form, turns the typed amounts into numbers and hands cart and delivery on to the
 * shopping cart. No order is placed here.
 */
import { useState } from 'react';
import { StyleSheet, View } from 'react-native';

import { MainButton } from '@/components/buttons/MainButton';
import { ConsentCheckBox } from '@/components/form/ConsentCheckBox';
import { FormScreen } from '@/components/form/FormScreen';
import { useFieldScroll } from '@/components/form/useFieldScroll';
import { AppText } from '@/components/text/AppText';
import { Images } from '@/constants/Images';
import { gaps } from '@/constants/spacing';
import { textStyles } from '@/constants/textStyles';
import { navigateGiftCardShoppingCart } from '@/navigation/navigate';
import { useScreenParams } from '@/navigation/useScreenParams';
import { keyboard } from '@/platform/keyboard';
import { useText } from '@/services/useText';
import { ConfigSelectors } from '@/store/config/configSlice';
import { useAppSelector } from '@/store/hooks';
import { UserSelectors } from '@/store/user/userSlice';

import { GiftCardShippingMethodItem } from '../components/GiftCardShippingMethodItem';
import { PersonFields } from '../components/PersonFields';
import { PickUpPoint } from '../components/PickUpPoint';
import { usePersonForm } from '../components/usePersonForm';
import { readAmount } from '../services/cartRules';
import { emptyPerson, findPersonErrors, isPersonFilled } from '../services/personForm';

const texts = 'gift_card_shipping_methods_screen';

/** How the cards get to the visitor: picked up at the centre, or sent. */
const GiftCardShippingMethodsScreen = () => {
  const { cartItems } = useScreenParams<'GiftCardShippingMethods'>();
  const text = useText();
  const user = useAppSelector(UserSelectors.user);
  // Without the footfall configuration or its option this is false: the two tiles are not drawn
  // and picking up is all that remains.
  const canSend = Boolean(useAppSelector(ConfigSelectors.footfallConfig)?.show_gift_card_other_address_option);
  const consentItem = useAppSelector(ConfigSelectors.giftCardConfig)?.booking_form?.consent_item;
  const { scrollRef, placeField, showField } = useFieldScroll();
  const [isShipped, setIsShipped] = useState(false);
  // Known data of the visitor is filled in beforehand. A missing value has to become an empty
  // text, since isPersonFilled compares with '' and would take undefined for a filled field.
  const form = usePersonForm({
    ...emptyPerson,
    name: user?.fullName ?? '',
    email: user?.email ?? '',
    phoneNumber: user?.phoneNumber ?? '',
  });
  const { person, setErrors } = form;
  // Kept outside of the person form, so a tick survives a change to picking up and back.
  const [hasConsent, setHasConsent] = useState(false);

  // Both conditions are needed: should the option vanish from the configuration while the shipping
  // tile is chosen, the order falls back to being picked up.
  const sendOtherAddress = canSend && isShipped;
  // Each of the person's fields has to hold something, the NIF included. Consent is demanded only
  // where the configuration has an item for it; otherwise there would be no box to tick.
  const isFilled = isPersonFilled(person) && (hasConsent || !consentItem);

  const goOn = () => {
    keyboard.dismiss();
    // Picking up yields no errors, and storing that empty result also clears marks left by an
    // earlier try. When shipping, "1234-56" is marked because it has seven characters instead of
    // eight.
    const found = sendOtherAddress ? findPersonErrors(person) : {};
    setErrors(found);
    // These two are the errors that findPersonErrors reports. The name 'person' has to match the
    // one given to placeField below.
    if (found.email || found.zipCode) {
      showField('person');
      return;
    }
    // The form may hold prefilled or typed data even when the cards are picked up. Taking
    // emptyPerson instead keeps that data out of the order.
    const { name, email, nif, phoneNumber, street, city, zipCode } = sendOtherAddress ? person : emptyPerson;
    // From here on amounts are numbers: "30.5" goes on as 30. An entry without leading digits
    // would become NaN, so the cart has to be complete before it gets here.
    navigateGiftCardShoppingCart({
      cartItems: cartItems.map((line) => ({ ...line, amount: readAmount(line.amount) })),
      sendOtherAddress,
      otherAddress: { city, street, zipCode },
      shippingName: name,
      shippingEmail: email,
      shippingNif: nif,
      shippingMobilePhone: phoneNumber,
    });
  };

  // The button waits for filled fields only when shipping. A malformed email or zip code does not
  // disable it, but is shown once it is pressed.
  return (
    <FormScreen
      title={text(`${texts}_header_bar_label`)}
      miniTitle={text(`${texts}_header_bar_mini_label`)}
      scrollRef={scrollRef}
      footer={
        <MainButton isEnabled={!sendOtherAddress || isFilled} label={text(`${texts}_button_label`)} onPress={goOn} />
      }
    >
      {canSend && (
        <>
          <View style={styles.methods}>
            <GiftCardShippingMethodItem
              image={Images.icStoreHouse}
              isSelected={!isShipped}
              label={text(`${texts}_center_label`)}
              onPress={() => setIsShipped(false)}
            />
            <GiftCardShippingMethodItem
              image={Images.icFlagBox}
              isSelected={isShipped}
              label={text(`${texts}_shipping_label`)}
              onPress={() => setIsShipped(true)}
            />
          </View>
          <AppText style={styles.note}>
            {text(isShipped ? `${texts}_shipping_mini_label` : `${texts}_center_mini_label`)}
          </AppText>
        </>
      )}
      {sendOtherAddress ? (
        <PersonFields
          form={form}
          onLayout={placeField('person')}
          subtitle={text(`${texts}_address_subtitle_label`)}
          title={text(`${texts}_address_title_label`)}
        >
          {consentItem && (
            <ConsentCheckBox isTicked={hasConsent} item={consentItem} onPress={() => setHasConsent(!hasConsent)} />
          )}
        </PersonFields>
      ) : (
        <PickUpPoint />
      )}
    </FormScreen>
  );
};

const styles = StyleSheet.create({
  methods: { flexDirection: 'row', justifyContent: 'space-between', marginHorizontal: -4 },
  note: { ...textStyles.caption, marginTop: gaps.normal, marginBottom: gaps.wide, textAlign: 'center' },
});

export default GiftCardShippingMethodsScreen;
