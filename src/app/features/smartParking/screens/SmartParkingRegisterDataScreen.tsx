/*
 * Collects a plate, a payment method and billing details in one `RegistrationForm` and hands it to
 * `startRegistration`. Input goes through `change` or `changeBilling`, which build on the latest
 * form, so a saved registration that arrives late doesn't get lost among the edits. The payment
 * type is the exception: it lives in the store and is checked together with the form before the
 * button is enabled. Three country pickers write to separate fields, and two of them also clear a
 * value that belonged to the former country.
 */
import { useEffect, useState } from 'react';
import { StyleSheet } from 'react-native';

import { MainButton } from '@/components/buttons/MainButton';
import { ConsentCheckBox } from '@/components/form/ConsentCheckBox';
import { FormScreen } from '@/components/form/FormScreen';
import { AppText } from '@/components/text/AppText';
import { gaps } from '@/constants/spacing';
import { textStyles } from '@/constants/textStyles';
import { useText } from '@/services/useText';
import { ConfigSelectors } from '@/store/config/configSlice';
import { useAppDispatch, useAppSelector } from '@/store/hooks';
import { PaymentMethodType, type ProfileType } from '@/store/quva/paymentTypes';
import { QUVAActions, QUVASelectors } from '@/store/quva/quvaSlice';
import { UserSelectors } from '@/store/user/userSlice';

import { BusyCover } from '../components/BusyCover';
import { SmartParkingAddVehicleBox } from '../components/SmartParkingAddVehicleBox';
import { SmartParkingPaymentBox } from '../components/SmartParkingPaymentBox';
import { useBusy } from '../components/useBusy';
import { useCountryPicker } from '../components/useCountryPicker';
import { findCountry, prefixOptions } from '../services/countryOptions';
import { shapePlate } from '../services/numberPlates';
import {
  type BillingFields,
  emptyForm,
  isFormComplete,
  type RegistrationForm,
  restoreForm,
} from '../services/registrationForm';
import { readSavedRegistration, startRegistration } from '../store/registration';

/** One form for the car, the way to pay and the invoices of a visitor who is new to smart parking. */
const SmartParkingRegisterDataScreen = () => {
  const dispatch = useAppDispatch();
  const text = useText();
  const user = useAppSelector(UserSelectors.user);
  const config = useAppSelector(ConfigSelectors.smartParkingConfig);
  // Comparing with `true` turns a missing config or a missing flag into false, so the box is
  // hidden until the config asks for it.
  const hasRetainerBox = useAppSelector(ConfigSelectors.footfallConfig)?.show_retainer_box === true;
  const paymentType = useAppSelector(QUVASelectors.visitorPaymentMethodType);
  // The initializer runs once, so a user who changes in the store later doesn't overwrite what has
  // been typed.
  const [form, setForm] = useState(() =>
    emptyForm(findCountry(text('smart_parking_register_data_screen_country_code')), user),
  );
  const [isRetainerTicked, setRetainerTicked] = useState(false);
  const [retainer, setRetainer] = useState('');
  const [plateError, setPlateError] = useState('');
  const [isBusy, run] = useBusy();

  // The updater form lets several calls in one event add up. The merge is shallow: billing fields
  // lie two levels down and need `changeBilling`.
  const change = (changes: Partial<RegistrationForm>) => setForm((current) => ({ ...current, ...changes }));
  // Writes to the billing entry of the profile type chosen at that moment. A name typed for one
  // type leaves the entry of the other alone, and is there again when the visitor switches back.
  const changeBilling = (changes: Partial<BillingFields>) =>
    setForm((current) => ({
      ...current,
      billing: { ...current.billing, [current.profileType]: { ...current.billing[current.profileType], ...changes } },
    }));

  // Restores a saved registration when the screen opens. `isOpen` turns false on unmount, so an
  // answer that comes after it changes neither the store nor the form.
  useEffect(() => {
    let isOpen = true;
    const restore = async () => {
      const saved = await dispatch(readSavedRegistration());
      if (!isOpen) return;
      // Also runs when nothing was saved, because the type in the store may come from another
      // screen. MB WAY is then the start.
      dispatch(QUVAActions.setVisitorPaymentMethod(saved?.paymentMethodData?.type ?? PaymentMethodType.MBWAY));
      // `restoreForm` gets the form as it is when the saved data arrives, including what was typed
      // while waiting.
      if (saved) setForm((current) => restoreForm(current, saved));
    };
    void restore();
    return () => {
      isOpen = false;
    };
  }, [dispatch]);

  // `shapePlate` gets the former plate as well as the new text, together with the country. The
  // error goes first, as it was about the former plate.
  const changePlate = (plate: string) => {
    setPlateError('');
    setForm((current) => ({ ...current, plate: shapePlate(current.plate, plate, current.plateCountry) }));
  };

  const choosePlateCountry = useCountryPicker({
    showSearch: true,
    onChoose: (plateCountry) => {
      setPlateError('');
      // A plate is shaped for its country, so another country empties it. With 'AA-00-AA' under
      // PT, choosing PT again keeps the plate, while choosing ES leaves ''.
      setForm((current) => ({
        ...current,
        plateCountry,
        plate: plateCountry.code === current.plateCountry?.code ? current.plate : '',
      }));
    },
  });

  const chooseBillingCountry = useCountryPicker({
    showSearch: true,
    onChoose: (billingCountry) => {
      // A tax number belongs to its country.
      if (billingCountry.code !== form.billingCountry?.code) changeBilling({ nif: '' });
      // Both calls use updaters, so this one builds on the form whose `nif` may just have been
      // cleared and doesn't bring the old number back.
      change({ billingCountry });
    },
  });

  const choosePrefix = useCountryPicker({
    options: prefixOptions,
    showSearch: true,
    onChoose: (prefixCountry) => change({ prefixCountry }),
  });

  // The type is kept twice, in the form to pick the billing entry and in the store, so both must
  // be changed together.
  const chooseProfileType = (profileType: `${ProfileType}`) => {
    change({ profileType });
    dispatch(QUVAActions.setVisitorBillingProfile(profileType));
  };

  // `startRegistration` answers about the plate alone: false puts the message at the plate field,
  // true clears it. The screen doesn't navigate here itself.
  const goOn = () =>
    run(async () => {
      const isPlateAccepted = await dispatch(startRegistration(form));
      setPlateError(isPlateAccepted ? '' : text('smart_parking_invalid_plate_label'));
    });

  // The fields on show follow the profile type, so switching it swaps all three at once.
  const { name, email, nif } = form.billing[form.profileType];
  // Undefined when any level of the config is missing, and the consent box isn't drawn then.
  const terms = config?.terms_form?.consent_item;

  return (
    <>
      <FormScreen
        title={text('smart_parking_register_data_screen_title')}
        miniTitle={text('smart_parking_register_data_screen_mini_title')}
        footer={
          <MainButton
            isEnabled={isFormComplete(form, paymentType)}
            label={text('smart_parking_register_data_screen_next')}
            onPress={goOn}
          />
        }
      >
        <AppText accessibilityRole="header" style={styles.title}>
          {text('smart_parking_register_data_screen_add_vehicle')}
        </AppText>
        <SmartParkingAddVehicleBox
          errorLicensePlate={plateError}
          hasRetainerBox={hasRetainerBox}
          isCheckBoxChecked={isRetainerTicked}
          numberPlateEditable
          onCheckBoxPress={() => setRetainerTicked((isTicked) => !isTicked)}
          onPlateTextChanged={changePlate}
          onRetainerTextChanged={setRetainer}
          onVehicleNameTextChanged={(vehicleName) => change({ vehicleName })}
          plate={form.plate}
          retainer={retainer}
          selectedCountry={form.plateCountry}
          showCountriesDialog={choosePlateCountry}
          vehicleName={form.vehicleName}
        />
        <AppText accessibilityRole="header" style={[styles.title, styles.secondTitle]}>
          {text('smart_parking_register_data_screen_payment_method')}
        </AppText>
        <SmartParkingPaymentBox
          email={email}
          isCheckBoxChecked={form.isBillingTicked}
          name={name}
          nif={nif}
          onCheckBoxPress={() => change({ isBillingTicked: !form.isBillingTicked })}
          onCountryChange={(prefixCountry) => change({ prefixCountry })}
          onEmailChanged={(next) => changeBilling({ email: next })}
          onNameChanged={(next) => changeBilling({ name: next })}
          onNifChanged={(next) => changeBilling({ nif: next })}
          onPhoneNumberChanged={(phoneNumber) => change({ phoneNumber })}
          onProfileTypePress={chooseProfileType}
          phoneNumber={form.phoneNumber}
          profileTypeSelected={form.profileType}
          retryPayment={false}
          selectedCodeCountry={form.billingCountry}
          selectedCountry={form.prefixCountry}
          showCountriesCodeDialog={chooseBillingCountry}
          showCountriesDialog={choosePrefix}
          style={styles.paymentBox}
        />
        {terms && (
          <ConsentCheckBox
            isTicked={form.areTermsAccepted}
            item={terms}
            onPress={() => change({ areTermsAccepted: !form.areTermsAccepted })}
          />
        )}
      </FormScreen>
      <BusyCover isBusy={isBusy} />
    </>
  );
};

export default SmartParkingRegisterDataScreen;

const styles = StyleSheet.create({
  title: { ...textStyles.sectionTitle, marginBottom: gaps.tight },
  secondTitle: { marginTop: gaps.wide },
  paymentBox: { marginBottom: gaps.wide },
});
