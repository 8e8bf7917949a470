/*
 * Takes a mobile number with its country prefix and makes an MB WAY payment method of it. The
 * button starts a chain that finds the visitor, creates the method for them and hands it to the MB
 * WAY screen. A failure at either step ends in the same dialog. The chain goes through useBusy,
 * whose flag drives the cover over the form.
 */
import { useState } from 'react';
import { StyleSheet } from 'react-native';

import { MainButton } from '@/components/buttons/MainButton';
import { FormScreen } from '@/components/form/FormScreen';
import { AppImage } from '@/components/image/AppImage';
import { Images } from '@/constants/Images';
import { gaps } from '@/constants/spacing';
import { navigateSmartParkingMBWay } from '@/navigation/navigate';
import { returnHere } from '@/navigation/returnHere';
import { keyboard } from '@/platform/keyboard';
import { useText } from '@/services/useText';
import { QUVAConfigType } from '@/store/config/configTypes';
import { useAppDispatch } from '@/store/hooks';
import { PaymentMethodType } from '@/store/quva/paymentTypes';

import { BusyCover } from '../components/BusyCover';
import { MobileField } from '../components/MobileField';
import { useBusy } from '../components/useBusy';
import { useCountryPicker } from '../components/useCountryPicker';
import { findCountry, prefixOptions } from '../services/countryOptions';
import { isWholeMobile } from '../services/registrationForm';
import { findVisitor } from '../store/findVisitor';
import { createPaymentMethod, showMethodRefused } from '../store/newPaymentMethod';

/** Adds a mobile number that pays by MB WAY. */
const SmartParkingAddPaymentScreen = () => {
  const dispatch = useAppDispatch();
  const text = useText();
  const [phoneNumber, setPhoneNumber] = useState('');
  // The function runs on the first render only, so the country from the texts is just a starting
  // value and does not overwrite a later choice.
  const [country, setCountry] = useState(() => findCountry(text('smart_parking_register_data_screen_country_code')));
  const showCountries = useCountryPicker({ options: prefixOptions, onChoose: setCountry });
  const [isBusy, run] = useBusy();
  // Empty if no country was found.
  const countryCode = country?.phone_prefix ?? '';

  const add = async () => {
    // Taken before the first await, while the press is still being handled, and not after answers
    // that may come much later.
    const wayBack = returnHere();
    const visitor = await dispatch(findVisitor());
    const method =
      visitor &&
      (await dispatch(
        createPaymentMethod({ visitorId: visitor.uuid, type: PaymentMethodType.MBWAY, countryCode, phoneNumber }),
      ));
    // Reached without a visitor, in which case no method was asked for, and after a refusal. The
    // number stays in the field for another try.
    if (!method) {
      keyboard.dismiss();
      dispatch(showMethodRefused());
      return;
    }
    // The phone is joined for display only: "+351" and "912000000" give "+351 912000000", while
    // createPaymentMethod got the two apart. Without retryPayment the next screen has the method
    // itself approved and pays no session.
    navigateSmartParkingMBWay({
      ...wayBack,
      quvaConfigType: QUVAConfigType.SMART_PARKING,
      phone: `${countryCode} ${phoneNumber}`,
      paymentMethodResponse: method,
      fromRegister: false,
    });
  };

  return (
    <>
      <FormScreen
        title={text('smart_parking_add_payment_method_screen_title')}
        footer={
          <MainButton
            isEnabled={isWholeMobile(phoneNumber, country)}
            label={text('smart_parking_register_data_screen_next')}
            onPress={() => run(add)}
          />
        }
      >
        <AppImage source={Images.imgMBWayAuthorized} style={styles.logo} />
        <MobileField
          country={country}
          onChangeText={setPhoneNumber}
          onCountryChange={setCountry}
          onCountryPress={showCountries}
          value={phoneNumber}
        />
      </FormScreen>
      <BusyCover isBusy={isBusy} />
    </>
  );
};

export default SmartParkingAddPaymentScreen;

const styles = StyleSheet.create({
  logo: { width: 200, height: 100, alignSelf: 'center', marginVertical: gaps.wide },
});
