/*
 * Makes a new payment method for a visitor and sends it on to be approved, together with the
 * parking session it should pay for. `goOn` finds the visitor, creates the method under that
 * visitor's uuid and then opens the card form or the MB WAY screen. If either request gives
 * nothing, a dialog is shown and the form stays open with its input. The chosen type lives in the
 * store, while the phone number and its country are local state.
 */
import { useEffect, useState } from 'react';
import { StyleSheet, View } from 'react-native';

import { MainButton } from '@/components/buttons/MainButton';
import { FormScreen } from '@/components/form/FormScreen';
import { AppText } from '@/components/text/AppText';
import { DEFAULT_COUNTRY_CODE } from '@/constants/Countries';
import { gaps } from '@/constants/spacing';
import { textStyles } from '@/constants/textStyles';
import { navigateSmartParkingMBWay } from '@/navigation/navigate';
import { returnHere } from '@/navigation/returnHere';
import { useScreenParams } from '@/navigation/useScreenParams';
import { showGenericErrorDialog } from '@/notices/dialogs';
import { useText } from '@/services/useText';
import { QUVAConfigType } from '@/store/config/configTypes';
import { useAppDispatch, useAppSelector } from '@/store/hooks';
import { PaymentMethodState, PaymentMethodType } from '@/store/quva/paymentTypes';
import { QUVAActions, QUVASelectors } from '@/store/quva/quvaSlice';
import { SmartParkingSelectors } from '@/store/smartParking/smartParkingSlice';

import { BusyCover } from '../components/BusyCover';
import { SmartParkingPaymentBox } from '../components/SmartParkingPaymentBox';
import { useBusy } from '../components/useBusy';
import { useCountryPicker } from '../components/useCountryPicker';
import { findCountry, prefixOptions } from '../services/countryOptions';
import { isWholeMobile } from '../services/registrationForm';
import { findVisitor } from '../store/findVisitor';
import { createPaymentMethod, openCardForm, showMethodRefused } from '../store/newPaymentMethod';

/** Takes another payment method, which then pays for the stay that could not be charged. */
const SmartParkingRefreshPaymentMethodScreen = () => {
  const { parkingSessionUuid } = useScreenParams<'SmartParkingRefreshPaymentMethod'>();
  const dispatch = useAppDispatch();
  const text = useText();
  const type = useAppSelector(QUVASelectors.visitorPaymentMethodType);
  const methods = useAppSelector(SmartParkingSelectors.paymentMethods);
  const [phoneNumber, setPhoneNumber] = useState('');
  // The initializer runs on the first render alone. The country may be undefined, which is why
  // `countryCode` below falls back to an empty string.
  const [country, setCountry] = useState(() => findCountry(DEFAULT_COUNTRY_CODE));
  const showCountries = useCountryPicker({ options: prefixOptions, showSearch: true, onChoose: setCountry });
  const [isBusy, run] = useBusy();
  const countryCode = country?.phone_prefix ?? '';

  // The type is read from the store, which outlives this screen, so a choice made elsewhere could
  // still be there. Each opening therefore starts with MB WAY.
  useEffect(() => {
    dispatch(QUVAActions.setVisitorPaymentMethod(PaymentMethodType.MBWAY));
  }, [dispatch]);

  // Runs inside `run` from `useBusy`, whose `isBusy` drives the cover over the form. The steps
  // can't change places: the method needs the visitor's uuid, and both next screens need the
  // method.
  const goOn = async () => {
    // Taken before the first await, while this is still the screen on which the button was
    // pressed.
    const wayBack = returnHere();
    const visitor = await dispatch(findVisitor());
    if (!visitor) {
      dispatch(showGenericErrorDialog());
      return;
    }
    const method = await dispatch(createPaymentMethod({ visitorId: visitor.uuid, type, countryCode, phoneNumber }));
    if (!method) {
      // No method came back, so there is nothing to approve. The visitor can change the number or
      // the type and press again.
      dispatch(showMethodRefused());
      return;
    }
    // `wayBack` is spread first, so the fields named here win over any of the same name in it.
    // `parkingSessionUuid` ties the new method to the stay.
    const purpose = { ...wayBack, fromRegister: false, parkingSessionUuid, paymentMethodResponse: method };
    // The two ways name the renewal differently: `refreshPayment` for the card form,
    // `refreshMethodPayment` for MB WAY. For MB WAY the phone is joined with a space, so '+351'
    // and '912345678' give '+351 912345678'.
    if (type === PaymentMethodType.CREDIT_CARD) {
      openCardForm(method, { ...purpose, refreshPayment: true });
    } else {
      navigateSmartParkingMBWay({
        ...purpose,
        quvaConfigType: QUVAConfigType.SMART_PARKING,
        phone: `${countryCode} ${phoneNumber}`,
        refreshMethodPayment: true,
      });
    }
  };

  // The button waits for a whole mobile number while MB WAY is chosen; with another type the phone
  // doesn't count. The notice about suspended methods needs at least one in that state, and is
  // left out while the list is undefined.
  return (
    <>
      <FormScreen
        title={text('smart_parking_payment_method_refresh_screen_title')}
        footer={
          <MainButton
            isEnabled={type !== PaymentMethodType.MBWAY || isWholeMobile(phoneNumber, country)}
            label={text('smart_parking_register_data_screen_next')}
            onPress={() => run(goOn)}
          />
        }
      >
        <AppText style={styles.subtitle}>{text('smart_parking_payment_method_refresh_screen_subtitle')}</AppText>
        {methods?.some(({ state }) => state === PaymentMethodState.SUSPENDED) && (
          <View style={styles.suspended}>
            <AppText style={textStyles.subject}>{text('smart_parking_refresh_payment_screen_title_1')}</AppText>
            <AppText style={textStyles.body}>{text('smart_parking_refresh_payment_screen_title_2')}</AppText>
          </View>
        )}
        <SmartParkingPaymentBox
          onCountryChange={setCountry}
          onPhoneNumberChanged={setPhoneNumber}
          phoneNumber={phoneNumber}
          retryPayment
          selectedCountry={country}
          showCountriesDialog={showCountries}
          style={styles.box}
        />
      </FormScreen>
      <BusyCover isBusy={isBusy} />
    </>
  );
};

export default SmartParkingRefreshPaymentMethodScreen;

const styles = StyleSheet.create({
  subtitle: { ...textStyles.lead },
  suspended: { marginTop: gaps.wide, gap: 4 },
  box: { marginTop: gaps.wide },
});
