import { useRef, useState } from 'react';
import { StyleSheet, View } from 'react-native';

import { MainButton } from '@/components/buttons/MainButton';
import { ConsentCheckBox } from '@/components/form/ConsentCheckBox';
import { FormScreen } from '@/components/form/FormScreen';
import { PhoneNumberInput } from '@/components/form/PhoneNumberInput';
import { useFieldScroll } from '@/components/form/useFieldScroll';
import { AppImage } from '@/components/image/AppImage';
import { Loading } from '@/components/loading/Loading';
import { AppText } from '@/components/text/AppText';
import { Colors } from '@/constants/Colors';
import { Images } from '@/constants/Images';
import { defaultActionButtonHeight, loadingPlaceholderStyle } from '@/constants/sizes';
import { gaps } from '@/constants/spacing';
import { textStyles } from '@/constants/textStyles';
import { navigateGiftCardPayment } from '@/navigation/navigate';
import { useScreenParams } from '@/navigation/useScreenParams';
import { checkNetworkConnection } from '@/notices/checkNetworkConnection';
import { keyboard } from '@/platform/keyboard';
import { getGiftCardAPIService } from '@/services/serviceRegistry';
import { useText } from '@/services/useText';
import { ConfigSelectors } from '@/store/config/configSlice';
import { useAppDispatch, useAppSelector } from '@/store/hooks';
import { UserSelectors } from '@/store/user/userSlice';

import { GiftCardShippingMethodItem } from '../components/GiftCardShippingMethodItem';
import { PersonFields } from '../components/PersonFields';
import { useCentrePhoneCountry } from '../components/useCentrePhoneCountry';
import { usePersonForm } from '../components/usePersonForm';
import { countCards, priceOrder, writeShortPrice } from '../services/giftCardPrices';
import type { GiftCardOrderRequest } from '../services/giftCardRecords';
import { emptyPerson, findPersonErrors, isPersonFilled, type PersonForm } from '../services/personForm';
import { beforeOrder, orderGiftCards } from '../store/orderGiftCards';

const texts = 'gift_card_payment_methods_screen';

/** Portugal, as the shop numbers countries. */
const COUNTRY = 180;

/** Whom the cards are billed to and how they are paid. The order goes out from here. */
const GiftCardPaymentsMethodsScreen = () => {
  const params = useScreenParams<'GiftCardPaymentsMethods'>();
  const { cartItems, sendOtherAddress, otherAddress } = params;
  const dispatch = useAppDispatch();
  const text = useText();
  const user = useAppSelector(UserSelectors.user);
  const config = useAppSelector(ConfigSelectors.giftCardConfig);
  const mbWayCountry = useCentrePhoneCountry();
  const { scrollRef, placeField, showField } = useFieldScroll();

  const recipient: PersonForm = {
    name: params.shippingName,
    nif: params.shippingNif,
    email: params.shippingEmail,
    street: otherAddress.street,
    city: otherAddress.city,
    zipCode: otherAddress.zipCode,
    phoneNumber: params.shippingMobilePhone,
  };
  const form = usePersonForm({
    ...recipient,
    name: recipient.name || (user?.fullName ?? ''),
    email: recipient.email || (user?.email ?? ''),
    phoneNumber: recipient.phoneNumber || (user?.phoneNumber ?? ''),
  });
  const { person, setPerson, setErrors } = form;
  const [isMBWay, setIsMBWay] = useState(true);
  const [mbWayPhoneNumber, setMBWayPhoneNumber] = useState('');
  const [isMBWayWrong, setIsMBWayWrong] = useState(false);
  const [usesShippingData, setUsesShippingData] = useState(true);
  const [hasAgreed, setHasAgreed] = useState(false);
  const [isRunning, setIsRunning] = useState(false);
  const hasStarted = useRef(false);

  const terms = config?.terms_and_condition_payment_form;
  const total = writeShortPrice(priceOrder(cartItems, sendOtherAddress).total);
  const isFilled =
    isPersonFilled(person) &&
    (hasAgreed || !terms) &&
    (!isMBWay || mbWayPhoneNumber !== '') &&
    countCards(cartItems) > 0;

  const toggleShippingData = () => {
    setPerson(usesShippingData ? emptyPerson : recipient);
    setUsesShippingData(!usesShippingData);
    setErrors({});
  };

  const order = async () => {
    const { name, email, nif, phoneNumber, street, zipCode, city } = person;
    const request: GiftCardOrderRequest = {
      cartItens: cartItems,
      name,
      email: email.trim(),
      nif,
      phoneNumber,
      country: COUNTRY,
      shoppingCenterId: getGiftCardAPIService()?.shopping_center_id,
      paymentOption: isMBWay ? 'mbway' : 'multibanco',
      address: { street, zipCode, city },
      sendOtherAddress,
      mbWayPhoneNumber,
      ...(sendOtherAddress && {
        otherAddress: { street: otherAddress.street, zipCode: otherAddress.zipCode, city: otherAddress.city },
      }),
    };
    const { isSuccessful, data, message } = await dispatch(orderGiftCards(request));
    if (isSuccessful && data) {
      navigateGiftCardPayment({
        data,
        mbWayPhoneNumber,
        mbWayPrefixPhoneNumber: mbWayCountry.prefix,
        mbWayPaymentMethod: isMBWay,
        giftCardCost: total,
      });
    } else if (message?.includes('NIF')) {
      setErrors({ nif: true });
      showField('person');
    } else if (message?.includes('MbWay')) {
      setIsMBWayWrong(true);
      showField('mbWay');
    }
  };

  const run = async () => {
    if (hasStarted.current) return;
    hasStarted.current = true;
    setIsRunning(true);
    await order();
    setIsRunning(false);
    hasStarted.current = false;
  };

  const pay = () => {
    keyboard.dismiss();
    const found = findPersonErrors(person);
    setErrors(found);
    if (found.email || found.zipCode) {
      showField('person');
      return;
    }
    dispatch(checkNetworkConnection(() => void dispatch(beforeOrder(() => void run()))));
  };

  return (
    <FormScreen
      title={text(`${texts}_header_bar_label`)}
      miniTitle={text(`${texts}_header_bar_mini_label`)}
      scrollRef={scrollRef}
      footer={
        isRunning ? (
          <View style={styles.running}>
            <Loading show animateShowing={false} handleAndroidBackPress={false} style={loadingPlaceholderStyle} />
          </View>
        ) : (
          <MainButton
            isEnabled={isFilled}
            label={`${text(isMBWay ? `${texts}_mb_way_button_label` : `${texts}_multibanco_button_label`)} • ${total}€`}
            onPress={pay}
          />
        )
      }
    >
      <View style={styles.methods}>
        <GiftCardShippingMethodItem
          accessibilityLabel="MB WAY"
          image={Images.imgMBWay}
          isSelected={isMBWay}
          onPress={() => setIsMBWay(true)}
        />
        <GiftCardShippingMethodItem
          accessibilityLabel="Multibanco"
          image={Images.icMultibanco}
          isSelected={!isMBWay}
          onPress={() => setIsMBWay(false)}
        />
      </View>
      <View onLayout={placeField('mbWay')} style={styles.method}>
        {isMBWay ? (
          <PhoneNumberInput
            errorText={isMBWayWrong ? text(`${texts}_mb_way_phone_number_input_invalid_error`) : undefined}
            hint={text(`${texts}_mobile_number_input_hint`)}
            isInvalid={isMBWayWrong}
            onChangeText={(value) => {
              if (value !== mbWayPhoneNumber) setIsMBWayWrong(false);
              setMBWayPhoneNumber(value);
            }}
            phoneCountry={mbWayCountry}
            testID="mb-way-number"
            value={mbWayPhoneNumber}
          />
        ) : (
          <>
            <View style={styles.multibancoHead}>
              <AppText style={textStyles.subject}>{text(`${texts}_multibanco_title`)}</AppText>
              <AppImage source={Images.icInfo} style={styles.icon} tintColor={Colors.gray80} />
            </View>
            <AppText style={textStyles.body}>{text(`${texts}_multibanco_description`)}</AppText>
          </>
        )}
      </View>
      <PersonFields
        form={form}
        head={
          sendOtherAddress &&
          config?.shipping_data_form && (
            <ConsentCheckBox
              isTicked={usesShippingData}
              item={config.shipping_data_form}
              onPress={toggleShippingData}
            />
          )
        }
        onLayout={placeField('person')}
        subtitle={text(`${texts}_shipping_address_subtitle`)}
        title={text(`${texts}_shipping_address_title`)}
      />
      {terms && (
        <View style={styles.terms}>
          <ConsentCheckBox isTicked={hasAgreed} item={terms} onPress={() => setHasAgreed(!hasAgreed)} />
        </View>
      )}
    </FormScreen>
  );
};

const styles = StyleSheet.create({
  methods: { flexDirection: 'row', justifyContent: 'space-between', marginHorizontal: -4 },
  method: { marginVertical: gaps.wide },
  multibancoHead: { flexDirection: 'row', alignItems: 'center', gap: gaps.tight },
  icon: { width: 18, height: 18 },
  terms: { marginTop: gaps.wide },
  running: { height: defaultActionButtonHeight },
});

export default GiftCardPaymentsMethodsScreen;
